/*
 * Reads sound effects from a text file and renders each from its recipe. Render splits the recipe
 * into layers: sampled instruments are gathered as notes in one Midi and rendered together, while
 * other kinds go through BuiltSound straight into the same buffer. The mix then loses its lowest
 * tones and is either folded to the exact length of a loop or trimmed, and at last brought to its
 * loudness.
 */
using System.Text.RegularExpressions;

namespace Velmora.Tools;

/// <summary>One sound effect: layers of sampled instruments and of sounds built here. The README explains the notation.</summary>
sealed partial class Effect(string name, double loudness, string recipe)
{
    /// <summary>
    /// Program numbers by layer name. A name that isn't here goes to BuiltSound, which throws if it
    /// doesn't know it either.
    /// </summary>
    static readonly Dictionary<string, int> Instruments = new()
    {
        ["marimba"] = 12, ["glock"] = 9, ["celesta"] = 8, ["harp"] = 46, ["strings"] = 49, ["timpani"] = 47, ["clarinet"] = 71,
        ["pizz"] = 45,
        ["vibes"] = 11, ["kalimba"] = 108, ["oohs"] = 53, ["musicbox"] = 10, ["brass"] = 61, ["guitar"] = 24, ["flute"] = 73,
    };

    const double LongestSeconds = 6, Lead = .01;

    public string Name => name;

    public double Loudness => loudness;

    public bool IsFanfare => loudness >= -16;

    /// <summary>The effect that this one repeats.</summary>
    public string? SameAs => recipe[0] == '=' ? recipe[1..] : null;

    /// <summary>The exact length of an effect that loops; 0: it plays once.</summary>
    public int LoopMilliseconds { get; } = Loop().Match(recipe) is { Success: true } match ? int.Parse(match.Groups[1].Value) : 0;

    /// <summary>
    /// Each line holds name, loudness and recipe, parted by spaces, so a recipe can't contain any.
    /// Empty lines are skipped, and so are comments, whose '#' must stand alone as the first word.
    /// </summary>
    public static List<Effect> ReadAll(string file) =>
    [
        .. from line in File.ReadLines(file)
           let words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries)
           where words is not ([] or ["#", ..])
           select new Effect(words[0], double.Parse(words[1]), words[2]),
    ];

    /// <summary>
    /// Not for an effect with SameAs: its recipe has no layers to split.
    /// </summary>
    public float[] Render()
    {
        var samples = new float[(int)(LongestSeconds * Sound.Rate) * 2];
        var midi = new Midi(1_000_000);     // a beat is a second
        var channel = 0;
        // The loop entry is no layer; LoopMilliseconds has already read it.
        foreach (var layer in recipe.Split('+').Select(l => l.Split(':')).Where(l => l[0] != "loop"))
        {
            var sampled = Instruments.TryGetValue(layer[0], out var program);
            if (sampled) midi.Setup(channel, program, 0, 45);
            foreach (var text in layer[1].Split(','))
            {
                var match = Event().Match(text);
                if (!match.Success) throw new FormatException($"{name}: '{text}'?");
                double Number(int group, double other) => match.Groups[group].Success ? double.Parse(match.Groups[group].Value) : other;
                // With "C5@120-6~300" the note starts at 0.13 s, lead included, is lowered by 6
                // and lasts 0.3 s.
                var start = Number(3, 0) / 1000 + Lead;
                var volume = Sound.Gain(-Number(4, 0));
                var pitch = match.Groups[1].Value;
                // Sampled notes ignore a glide. Their velocity follows the root of the volume:
                // 0.25 gives 56.
                if (sampled)
                    midi.Note(channel, start, Number(5, 400) / 1000, Sound.Pitch(pitch), (int)Math.Clamp(112 * Math.Sqrt(volume), 1, 127));
                else
                    BuiltSound.Add(
                        samples,
                        layer[0],
                        Hertz(pitch),
                        Hertz(match.Groups[2].Success ? match.Groups[2].Value : pitch),
                        start,
                        volume,
                        Number(5, 250) / 1000);
            }
            // Each sampled layer has its own channel, so that its program doesn't replace
            // another's; built layers use none.
            if (sampled) channel++;
        }
        if (channel > 0) AddSampled(samples, SoundFont.Render(midi, LongestSeconds));
        Biquad.HighPass(70).Apply(samples);
        // A loop isn't trimmed, since its length must stay exact.
        return LoopMilliseconds > 0
            ? Sound.Level(Sound.Fold(samples, LoopMilliseconds * Sound.Rate / 1000), loudness, whole: true)
            : Sound.Level(Trim(samples), loudness, whole: false);
    }

    static void AddSampled(float[] samples, float[] notes)
    {
        Biquad.Peak(8000, -10, .5).Apply(notes);        // takes the sting out of the bells
        for (var i = 0; i < Math.Min(samples.Length, notes.Length); i++) samples[i] += notes[i] * 2.2f;
    }

    /// <summary>Cuts the silence around it, with short fades.</summary>
    static float[] Trim(float[] samples)
    {
        const int FadeIn = 20, FadeOut = Sound.Rate / 12;
        // The limits follow the peak, so quiet effects are cut like loud ones. In pure silence
        // both limits are 0, nothing is below them, and the whole length stays.
        var peak = samples.Max(Math.Abs);
        int first = 0, last = samples.Length / 2 - 1;
        while (Quieter(first, peak * .005f)) first++;
        while (Quieter(last, peak * .01f)) last--;
        // Steps back up to 20 frames, so that the fade-in falls before the attack.
        first = Math.Max(0, first - FadeIn);
        var cut = samples[(2 * first)..(2 * (last + 1))];
        // The fade-out takes at most a quarter of a short sound.
        int frames = cut.Length / 2, fadeOut = Math.Min(frames / 4, FadeOut);
        // i / 2 is the frame, so left and right fade alike.
        for (var i = 0; i < cut.Length; i++)
            cut[i] *= Math.Min(1, i / 2 / (float)FadeIn) * Math.Min(1, (frames - 1 - i / 2) / (float)fadeOut);
        return cut;

        bool Quieter(int frame, float limit) => Math.Abs(samples[2 * frame]) < limit && Math.Abs(samples[2 * frame + 1]) < limit;
    }

    /// <summary>
    /// Text that starts with a digit is a frequency already; a note name is converted, with pitch
    /// 69 at 440 Hz and 81 at 880.
    /// </summary>
    static double Hertz(string text) => char.IsDigit(text[0]) ? double.Parse(text) : 440 * Math.Pow(2, (Sound.Pitch(text) - 69) / 12.0);

    [GeneratedRegex(@"^([A-G][#b]?\d|\d+)(?:>([A-G][#b]?\d|\d+))?(?:@(\d+))?(?:-(\d+))?(?:~(\d+))?$")]
    private static partial Regex Event();

    /// <summary>
    /// Counts only at the very end of a recipe.
    /// </summary>
    [GeneratedRegex(@"\+loop:(\d+)$")]
    private static partial Regex Loop();
}
