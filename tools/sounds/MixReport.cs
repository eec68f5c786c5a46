using System.Globalization;

namespace Velmora.Tools;

/// <summary>
/// A recorded mix, moment by moment: how loud the music is, how far it lies under the effects, and whether anything clicks.
/// </summary>
static class MixReport
{
    const int HeaderBytes = 44;

    /// <summary>Music is measured over so many seconds, as an ear would that notices it come and go.</summary>
    const double Stretch = 5;

    /// <summary>So many decibels music should lie under the effects.</summary>
    const double Least = 6, Most = 10;

    const double Silence = -60;

    public static void Print(string folder)
    {
        float[] mix = Read(Path.Combine(folder, "mix.wav")), music = Read(Path.Combine(folder, "music.wav"));
        var effects = new float[mix.Length];
        for (var i = 0; i < mix.Length; i++) effects[i] = mix[i] - music[i];
        var moments = Spans(Path.Combine(folder, "moments.txt"), mix.Length)
            .Where(moment => moment.End - moment.Start >= 1)
            .Select(moment => moment with { Effects = Sound.Loudness(Cut(effects, moment), whole: true) })
            .ToList();
        var rests = Spans(Path.Combine(folder, "pieces.txt"), mix.Length).Where(span => span.Name == "silence").ToList();
        var stretches = StretchesOf(music, moments, rests);
        Console.WriteLine("moment            s  effects   music under them, least and most   true peak");
        foreach (var moment in moments)
        {
            var under = stretches.Where(stretch => moment.Holds(stretch.Middle)).Select(stretch => stretch.Under).ToList();
            var peak = 20 * Math.Log10(Sound.TruePeak(Cut(mix, moment)));
            Console.WriteLine($"{moment.Name,-12} {moment.End - moment.Start,6:0} " + (under.Count == 0
                ? "       -"
                : $"{moment.Effects,8:0.0} {under.Average(),16:0.0} {under.Min(),7:0.0} {under.Max(),6:0.0} {peak,11:0.0}"));
        }
        var outside = stretches.Where(stretch => stretch.Under is < Least or > Most).ToList();
        var fitting = 100 - 100.0 * outside.Count / stretches.Count;
        Console.WriteLine($"{fitting:0.00} % of all stretches of {Stretch} s have their music {Least} to {Most} dB under the effects.");
        foreach (var second in outside.GroupBy(stretch => (int)stretch.Middle))
            Console.WriteLine($"    at {second.Key} s it is {second.Average(stretch => stretch.Under):0.0} dB");
        double seconds = mix.Length / 2 / (double)Sound.Rate, resting = rests.Sum(rest => rest.End - rest.Start);
        var alone = moments.Where(moment => moment.Effects < Silence).Sum(moment => moment.End - moment.Start);
        Console.WriteLine(
            $"Left out: {100 * resting / seconds:0.0} % of the time, in which the game had stopped its music itself, "
                + $"and {100 * alone / seconds:0.0} %, in which there was nothing but music.");
        foreach (var (at, size) in Clicks(mix)) Console.WriteLine($"a click at {at:0.000} s, {size:0.0} times what is around it");
    }

    static float[] Cut(float[] samples, Span span) =>
        samples[((int)(span.Start * Sound.Rate) * 2)..Math.Min((int)(span.End * Sound.Rate) * 2, samples.Length)];

    /// <summary>
    /// All the time in which both are there, five seconds at a time, ten times a second. The rest is passed over: what was before it meets
    /// what comes after. Effects come and go, so they count as loud as they usually are in that moment.
    /// </summary>
    static List<(double Middle, double Under)> StretchesOf(float[] music, List<Span> moments, List<Span> rests)
    {
        const int Blocks = (int)(Stretch * 10);
        var blocks = Sound.LoudnessOver(music, .1)
            .Select((loudness, i) => (At: i / 10.0, Music: PowerOf(loudness), Moment: moments.Find(moment => moment.Holds(i / 10.0))))
            .Where(block => block.Moment?.Effects > Silence && !rests.Exists(rest => rest.Start < block.At + .1 && rest.End > block.At))
            .Select(block => (block.At, block.Music, Effects: PowerOf(block.Moment!.Effects)))
            .ToList();
        return
        [
            .. Enumerable.Range(0, blocks.Count - Blocks + 1).Select(i => blocks.GetRange(i, Blocks))
                .Select(five => (five[Blocks / 2].At, 10 * Math.Log10(five.Sum(block => block.Effects) / five.Sum(block => block.Music)))),
        ];

        static double PowerOf(double loudness) => Math.Pow(10, loudness / 10);
    }

    /// <summary>Each line has the second from which on something was so, until the next.</summary>
    static IEnumerable<Span> Spans(string file, int samples)
    {
        var lines = File.ReadAllLines(file)
            .Select(line => line.Split(' ', 2))
            .Select(words => (At: double.Parse(words[0], CultureInfo.InvariantCulture), Name: words[1]))
            .ToList();
        return lines.Select(
            (line, i) => new Span(line.Name, line.At, i + 1 < lines.Count ? lines[i + 1].At : samples / 2 / (double)Sound.Rate, Silence));
    }

    /// <summary>A wave that breaks off bends far more sharply than all that is around it, before and after.</summary>
    static IEnumerable<(double At, double Size)> Clicks(float[] samples)
    {
        const int Near = 40;
        const double Sharp = .02, Times = 25;
        for (var i = Near * 2; i < samples.Length - Near * 2 - 4; i += 2)
        {
            var bend = Bend(i);
            if (bend < Sharp) continue;
            double around = 1e-4;
            for (var k = 4; k < Near; k++) around = Math.Max(around, Math.Max(Bend(i - 2 * k), Bend(i + 2 * k)));
            if (bend < Times / 10 * around || bend < Times * Typical(i)) continue;
            yield return (i / 2 / (double)Sound.Rate, bend / around);
            i += Near * 2;
        }

        double Bend(int i) => Math.Abs(samples[i] - 2 * samples[i + 2] + samples[i + 4]);

        double Typical(int i)
        {
            double sum = 0;
            for (var k = 4; k < Near; k++) sum += Bend(i - 2 * k) + Bend(i + 2 * k);
            return sum / (2 * (Near - 4)) + 1e-4;
        }
    }

    static float[] Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        var samples = new float[(bytes.Length - HeaderBytes) / 2];
        for (var i = 0; i < samples.Length; i++) samples[i] = BitConverter.ToInt16(bytes, HeaderBytes + 2 * i) / 32768f;
        return samples;
    }

    /// <param name="Effects">How loud they are.</param>
    sealed record Span(string Name, double Start, double End, double Effects)
    {
        public bool Holds(double second) => second >= Start && second < End;
    }
}
