/*
 * Judges one rendered Ogg file by numbers alone. The constructor decodes it and works out each
 * figure at once; Complaints then holds the figures against fixed limits and the wanted loudness,
 * and ToString prints them under the columns of Heading. Samples are interleaved stereo, so
 * lengths and indexes are halved to get frames.
 */
namespace Velmora.Tools;

/// <summary>What can be told of a finished file without ears.</summary>
sealed class Measurement
{
    public const string Heading =
        "file                                          s   peak   LUFS lead ms end dB  seam range   % of power in 0-120-500-2k-6k-22k Hz";

    static readonly double[] BandEdges = [120, 500, 2000, 6000];

    readonly string name;
    readonly bool isMusic, loop;
    readonly float[] samples;
    readonly double peak, loudness, leadMilliseconds, end, seam, range;
    readonly double[] bands;

    public Measurement(string file, bool isMusic, bool loop)
    {
        name = Path.GetFileNameWithoutExtension(file);
        (this.isMusic, this.loop) = (isMusic, loop);
        samples = Ogg.Read(file);
        var top = samples.Max(Math.Abs);
        peak = Decibels(Sound.TruePeak(samples));
        loudness = Sound.Loudness(samples, whole: isMusic || loop);
        // The index is halved as an integer, so either channel of a frame gives the same time.
        leadMilliseconds = Array.FindIndex(samples, s => Math.Abs(s) >= top * .02) / 2 * 1000.0 / Sound.Rate;
        // Both channels count towards Rate / 100, so this is the last 5 ms.
        end = Decibels(samples.TakeLast(Sound.Rate / 100).Max(Math.Abs));
        // Zero where a figure does not apply keeps SEAM and RANGE quiet in Complaints. The helpers
        // read samples and loop, which must be set by now.
        seam = loop ? SeamBend() : 0;
        range = isMusic ? Range() : 0;
        bands = PowerByBand();
    }

    double Seconds => samples.Length / 2 / (double)Sound.Rate;

    /// <summary>What is wrong with it. A loop must have its exact length.</summary>
    public IEnumerable<string> Complaints(double wantedLoudness, double loopSeconds)
    {
        if (loop && samples.Length / 2 != (int)Math.Round(loopSeconds * Sound.Rate)) yield return $"LENGTH is not {loopSeconds:0.0000} s";
        if (!isMusic && !loop && Seconds > 4) yield return "LENGTH";
        if (peak > -2) yield return "PEAK";
        if (Math.Abs(loudness - wantedLoudness) > .5) yield return $"LOUDNESS is not {wantedLoudness}";
        if (!isMusic && !loop && leadMilliseconds > 12) yield return "LEAD";
        if (!loop && end > -35) yield return "END";
        if (seam >= 3) yield return "SEAM";
        if (range > 4) yield return "RANGE";
        if (isMusic && (bands[0] > 30 || bands[1] > 55)) yield return "SPECTRUM";
    }

    public override string ToString() =>
        $"{name,-40} {Seconds,6:0.00} {peak,6:0.0} {loudness,6:0.0} {leadMilliseconds,7:0.0} {end,6:0} {seam,5:0.0} {range,5:0.0}   "
        + $"{string.Join(" ", bands.Select(b => b.ToString("0.0")))}";

    /// <summary>The bend of the wave where the end meets the start, against the median bend around it: a click has 3 and more.</summary>
    double SeamBend()
    {
        var frames = samples.Length / 2;
        // Bends are taken from the left channel. Those from -4 to 2 are left out, so that a click
        // cannot raise the median it is compared with.
        var near = Enumerable.Range(-2205, 4410).Where(i => i is < -4 or > 2).Select(Bend).Order().ToArray();
        // Bends at -2 and -1 span the seam itself. The floor of 1e-4 keeps near silence from
        // turning tiny bends into huge ratios.
        return Enumerable.Range(-4, 6).Max(Bend) / Math.Max(near[near.Length / 2], 1e-4);

        double Bend(int i) => Math.Abs(At(i) - 2 * At(i + 1) + At(i + 2));
        float At(int i) => samples[2 * ((i + frames) % frames)];
    }

    /// <summary>Decibels between its softest and its loudest five seconds: music that plays behind a game keeps its distance from it.</summary>
    double Range()
    {
        var stretches = Sound.LoudnessOver(samples, 5);
        // Dropping 70 values means that a piece with an end must yield more than 70, or this
        // throws.
        return stretches.Max() - (loop ? stretches : stretches[..^70]).Min();     // an end may fade away
    }

    double[] PowerByBand()
    {
        // The filters work in place, and the samples must stay whole.
        var rest = (float[])samples.Clone();
        double total = Power(rest), before = total;
        var shares = new List<double>();
        foreach (var edge in BandEdges)
        {
            Biquad.HighPass(edge).Apply(rest);
            Biquad.HighPass(edge).Apply(rest);
            var now = Power(rest);
            // What a filter took away is the share of its band: if 10 falls to 7 at the first
            // edge, that band has 30 %. The rest goes on to the next edge, so the shares add up to
            // 100.
            shares.Add(100 * (before - now) / total);
            before = now;
        }
        return [.. shares, 100 * before / total];

        static double Power(float[] samples) => samples.Sum(s => (double)s * s);
    }

    /// <summary>
    /// The tiny addend keeps the logarithm finite: zero gives -180 dB.
    /// </summary>
    static double Decibels(double value) => 20 * Math.Log10(value + 1e-9);
}
