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
        var moments = Spans(Path.Combine(folder, "moments.txt"), mix.Length).ToList();
        var rests = Spans(Path.Combine(folder, "pieces.txt"), mix.Length).Where(span => span.Name == "silence").ToList();
        var stretches = Sound.LoudnessOver(music, Stretch);
        int counted = 0, fitting = 0, resting = 0;
        Console.WriteLine("moment            s   music  effects   music under effects, most and least   true peak");
        foreach (var (name, start, end) in moments.Where(moment => moment.End - moment.Start >= Stretch))
        {
            var span = ((int)(start * Sound.Rate) * 2)..Math.Min((int)(end * Sound.Rate) * 2, mix.Length);
            double behind = Sound.Loudness(effects[span], whole: true), all = Sound.Loudness(music[span], whole: true);
            if (behind < Silence)
            {
                Console.WriteLine($"{name,-12} {end - start,6:0} {all,7:0.0}  nothing else is heard");
                continue;
            }
            var under = new List<double>();
            for (var i = (int)Math.Ceiling(start * 10); i <= (end - Stretch) * 10 && i < stretches.Length; i++)
            {
                if (rests.Exists(rest => rest.Start < i / 10.0 + Stretch && rest.End > i / 10.0)) resting++;
                else under.Add(behind - stretches[i]);
            }
            counted += under.Count;
            fitting += under.Count(difference => difference is >= Least and <= Most);
            var range = under.Count == 0 ? "" : $"{under.Max():0.0} {under.Min(),6:0.0}";
            Console.WriteLine(
                $"{name,-12} {end - start,6:0} {all,7:0.0} {behind,8:0.0} {behind - all,8:0.0} {range,19} {20 * Math.Log10(Sound.TruePeak(mix[span])),14:0.0}");
        }
        Console.WriteLine(
            $"{100.0 * fitting / counted:0.0} % of all stretches of {Stretch} s have their music {Least} to {Most} dB under the effects.");
        Console.WriteLine(
            $"Left out: {100.0 * resting / (counted + resting):0.0} %, in which the game had stopped its music itself, for a fanfare or a lament.");
        foreach (var (at, size) in Clicks(mix)) Console.WriteLine($"a click at {at:0.000} s, {size:0.0} times what is around it");
    }

    /// <summary>Each line has the second from which on something was so, until the next.</summary>
    static IEnumerable<(string Name, double Start, double End)> Spans(string file, int samples)
    {
        var lines = File.ReadAllLines(file)
            .Select(line => line.Split(' ', 2))
            .Select(words => (At: double.Parse(words[0], CultureInfo.InvariantCulture), Name: words[1]))
            .ToList();
        return lines.Select((line, i) => (line.Name, line.At, i + 1 < lines.Count ? lines[i + 1].At : samples / 2 / (double)Sound.Rate));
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
}
