namespace Velmora.Tools;

/// <summary>One music track: a loop of chords with parts that play over them. The README explains the notation.</summary>
sealed class Score(string name)
{
    readonly List<Part> parts = [];
    double tempo = 100;

    public string Name => name;

    public double Loudness => -20;

    public List<string> Chords { get; } = [];

    public double Seconds => Frames / (double)Sound.Rate;

    int MicrosecondsPerBeat => (int)Math.Round(60e6 / tempo);

    int Frames => (int)Math.Round(Chords.Count * 4 * MicrosecondsPerBeat / 1e6 * Sound.Rate);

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
                case "chords": score.Chords.AddRange(line[7..].Split('|', StringSplitOptions.TrimEntries)); break;
                case "part": score.parts.Add(new Part(score, words)); break;
                default: score.parts[^1].Lines.Add(words); break;
            }
        }
        return score;
    }

    /// <summary>Each part is rendered alone, set to its loudness and folded into the loop; then they are summed.</summary>
    public float[] Render()
    {
        var stems = new float[parts.Count][];
        Parallel.For(0, parts.Count, new ParallelOptions { MaxDegreeOfParallelism = 4 }, i => stems[i] = Render(parts[i], seed: 7 + i));
        var mix = new float[Frames * 2];
        foreach (var stem in stems)
            for (var i = 0; i < mix.Length; i++) mix[i] += stem[i];
        return Sound.Level(mix, Loudness, whole: true);
    }

    float[] Render(Part part, int seed)
    {
        var samples = SoundFont.Render(part.ToMidi(MicrosecondsPerBeat, tempo, new Random(seed)), Chords.Count * 4 + 10);
        var keepLowEndClear = Biquad.HighPass(part.Name == "bass" ? 38 : part.IsDrum ? 45 : 170);
        keepLowEndClear.Apply(samples);
        keepLowEndClear.Apply(samples);
        Biquad.Peak(280, -2.5, .8).Apply(samples);      // less mud
        (part.IsSharp ? Biquad.Peak(3000, -7, .5) : Biquad.Peak(5200, 4, .5)).Apply(samples);    // reeds and winds rounder, the rest airier
        var loop = Sound.Fold(samples, Frames);
        var gain = (float)Sound.Gain(-24 + part.Level - Sound.Loudness(loop, whole: true));
        for (var i = 0; i < loop.Length; i++) loop[i] *= gain;
        return loop;
    }
}
