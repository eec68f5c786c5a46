namespace Velmora.Tools;

/// <summary>One music track: chords with parts that play over them, as a loop or as a piece with an end. The README explains the notation.</summary>
sealed class Score(string name)
{
    const double RingSeconds = 9;

    readonly List<Part> parts = [];
    double tempo = 100, swing = .5;
    int slowBars;

    public string Name => name;

    public double Loudness { get; private set; } = -20;

    public int Meter { get; private set; } = 4;

    /// <summary>One for each bar, or several with commas between them.</summary>
    public List<string> Chords { get; } = [];

    public IReadOnlyList<Part> Parts => parts;

    /// <summary>Otherwise it has an end.</summary>
    public bool IsLoop { get; private set; } = true;

    public double Beats => Chords.Count * Meter;

    public int MicrosecondsPerBeat => (int)Math.Round(60e6 / tempo);

    /// <summary>Of a loop this is the exact length.</summary>
    public double Seconds => Frames / (double)Sound.Rate;

    int Frames => (int)Math.Round(TimeOf(Beats) * MicrosecondsPerBeat / 1e6 * Sound.Rate);

    public static Score Read(string file)
    {
        var score = new Score(Path.GetFileNameWithoutExtension(file));
        foreach (var line in File.ReadLines(file))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words is [] or ["#", ..]) continue;
            switch (words[0])
            {
                case "tempo": score.tempo = double.Parse(words[1]); break;
                case "meter": score.Meter = int.Parse(words[1]); break;
                case "swing": score.swing = double.Parse(words[1]) / 100; break;
                case "loudness": score.Loudness = double.Parse(words[1]); break;
                case "ends": (score.IsLoop, score.slowBars) = (false, int.Parse(words[1])); break;
                case "chords": score.Chords.AddRange(line[7..].Split('|', StringSplitOptions.TrimEntries)); break;
                case "part": score.parts.Add(new Part(score, words)); break;
                default: score.parts[^1].Read(words); break;
            }
        }
        return score;
    }

    public string ChordNameAt(double beat)
    {
        var shares = Chords[Math.Min((int)(beat / Meter + 1e-6), Chords.Count - 1)].Split(',');
        return shares[(int)((beat / Meter + 1e-6) % 1 * shares.Length)];
    }

    public Chord ChordAt(double beat) => Chord.Parse(ChordNameAt(beat));

    /// <summary>When a beat sounds, in even beats: swung eighths come late, and an end is reached ever more slowly.</summary>
    public double TimeOf(double beat)
    {
        const double Slowdown = .5;
        double whole = Math.Floor(beat), share = beat - whole;
        var time = whole + (share < .5 ? share * 2 * swing : swing + (share - .5) * 2 * (1 - swing));
        double slow = slowBars * Meter, late = time - (Beats - slow);
        return late <= 0 || slow == 0 ? time : time + Slowdown * late * late / (2 * slow);
    }

    /// <summary>Each part is rendered alone, set to its loudness and folded into the loop; then they are summed.</summary>
    public float[] Render()
    {
        var stems = new float[parts.Count][];
        Parallel.For(0, parts.Count, new ParallelOptions { MaxDegreeOfParallelism = 4 }, i => stems[i] = Render(parts[i], seed: 7 + i));
        var mix = new float[stems.Max(stem => stem.Length)];
        foreach (var stem in stems)
            for (var i = 0; i < stem.Length; i++) mix[i] += stem[i];
        mix = Ride(mix);
        return Sound.Level(IsLoop ? mix : RingOut(mix), Loudness, whole: true);
    }

    float[] Render(Part part, int seed)
    {
        var samples = SoundFont.Render(part.ToMidi(new Random(seed)), TimeOf(Beats) + RingSeconds * 1e6 / MicrosecondsPerBeat);
        var keepLowEndClear = Biquad.HighPass(part.Name == "bass" ? 38 : part.IsDrum ? 45 : 170);
        keepLowEndClear.Apply(samples);
        keepLowEndClear.Apply(samples);
        Biquad.Peak(280, -2.5, .8).Apply(samples);      // less mud
        (part.IsSharp ? Biquad.Peak(3000, -7, .5) : Biquad.Peak(5200, 4, .5)).Apply(samples);    // reeds and winds rounder, the rest airier
        if (IsLoop) samples = Sound.Fold(samples, Frames);
        var gain = (float)Sound.Gain(-24 + part.Level - Sound.Loudness(samples, whole: true));
        for (var i = 0; i < samples.Length; i++) samples[i] *= gain;
        return samples;
    }

    /// <summary>A hand on the fader: full sections come down and thin ones up, because a game plays in front of them.</summary>
    float[] Ride(float[] samples)
    {
        const double Share = .8, Seconds = 5, StepsPerSecond = 10, Harmless = 4;
        const int Half = (int)(Seconds / 2 * Sound.Rate) * 2;
        // before its first bar a loop has its last; a piece that begins from silence is judged by what comes
        var around = Sound.LoudnessOver([.. IsLoop ? samples[^Half..] : samples[..Half], .. samples, .. samples[..Half]], Seconds);
        var last = (int)((Frames / (double)Sound.Rate - (IsLoop ? 0 : Seconds / 2)) * StepsPerSecond);     // what rings out is left to fade
        var usual = around[..last].Average();
        if (around[..last].Max() - around[..last].Min() < Harmless) return samples;
        return [.. samples.Select((sample, i) =>
        {
            var place = Math.Min(i / 2 / (double)Sound.Rate * StepsPerSecond, last);
            var here = double.Lerp(around[(int)place], around[Math.Min((int)place + 1, last)], place % 1);
            return sample * (float)Sound.Gain(Math.Clamp(usual - here, -6, 6) * Share);
        })];
    }

    /// <summary>Until the last tone can hardly be heard any more: that is all the breath before the next piece.</summary>
    static float[] RingOut(float[] samples)
    {
        const int Fade = Sound.Rate / 3;
        var limit = samples.Max(Math.Abs) * .005f;
        var last = (Array.FindLastIndex(samples, sample => Math.Abs(sample) > limit) / 2 + 1) * 2;
        return [.. samples.Take(last).Select((sample, i) => sample * Math.Min(1, (last - i) / 2 / (float)Fade))];
    }
}
