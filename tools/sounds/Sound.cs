namespace Velmora.Tools;

/// <summary>What all sounds here share: interleaved stereo samples at one rate, pitches, loudness.</summary>
static class Sound
{
    public const int Rate = 44100;

    /// <summary>"C4" is 60.</summary>
    public static int Pitch(string name) =>
        "C D EF G A B".IndexOf(name[0]) + (name.Contains('#') ? 1 : name.Contains('b') ? -1 : 0) + 12 * (name[^1] - '0' + 1);

    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    /// <summary>Loudness by ITU-R BS.1770: the gated average of a whole track, or the loudest 400 ms of an effect.</summary>
    public static double Loudness(float[] samples, bool whole)
    {
        var windows = Windows(samples, .4);
        if (!whole) return Units(windows.Max());
        var audible = windows.Where(p => Units(p) > -70).ToArray();
        if (audible.Length == 0) return -70;
        var gate = Units(audible.Average()) - 10;
        return Units(audible.Where(p => Units(p) > gate).Average());
    }

    /// <summary>How loud each stretch is, one every tenth of a second.</summary>
    public static double[] LoudnessOver(float[] samples, double seconds) => Array.ConvertAll(Windows(samples, seconds), Units);

    static double Units(double power) => -.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>The power that the ear hears.</summary>
    static double[] Windows(float[] samples, double seconds)
    {
        int steps = (int)Math.Round(seconds * 10), hop = Rate / 10, frames = Math.Max(samples.Length / 2, hop * steps), blocks = (frames + hop - 1) / hop;
        var power = new double[blocks];
        for (var channel = 0; channel < 2; channel++)
        {
            Biquad shelf = Biquad.EarShelf(), high = Biquad.HighPass(38.1355, .5003);
            for (var i = 0; i < samples.Length / 2; i++)
            {
                var heard = high.Next(shelf.Next(samples[2 * i + channel]));
                power[i / hop] += heard * heard;
            }
        }
        var windows = new double[blocks - steps + 1];
        var sum = power.Take(steps - 1).Sum();
        for (var i = 0; i < windows.Length; i++)
        {
            sum += power[i + steps - 1];
            windows[i] = Math.Max(0, sum) / (steps * (double)hop);
            sum -= power[i];
        }
        return windows;
    }

    /// <summary>What a loudspeaker reaches between the samples, too.</summary>
    public static double TruePeak(float[] samples)
    {
        const int Taps = 8, Between = 4;
        var loud = samples.Max(Math.Abs) * .7f;
        double top = 0;
        for (var i = Taps * 2; i < samples.Length - Taps * 2; i++)
        {
            top = Math.Max(top, Math.Abs(samples[i]));
            if (Math.Abs(samples[i]) < loud) continue;      // a peak has a high sample beside it
            for (var part = -Between + 1; part < Between; part++)
            {
                double sum = 0, shift = part / (double)Between;
                for (var k = -Taps; k <= Taps; k++)
                {
                    var x = Math.PI * (shift - k);
                    sum += samples[i + 2 * k] * (x == 0 ? 1 : Math.Sin(x) / x) * (.5 + .5 * Math.Cos(x / (Taps + 1)));
                }
                top = Math.Max(top, Math.Abs(sum));
            }
        }
        return top;
    }

    /// <summary>Brings a sound to its loudness, with a soft ceiling at -2 dB.</summary>
    public static float[] Level(float[] samples, double loudness, bool whole)
    {
        const double Knee = .6, Top = .8;
        var gain = Gain(loudness - Loudness(samples, whole));
        return Array.ConvertAll(samples, sample =>
        {
            double value = sample * gain, size = Math.Abs(value);
            return (float)(size > Knee ? Math.Sign(value) * (Knee + (Top - Knee) * Math.Tanh((size - Knee) / (Top - Knee))) : value);
        });
    }

    /// <summary>Folds a sound into a loop: what rings on after the end sounds over the beginning.</summary>
    public static float[] Fold(float[] samples, int frames)
    {
        var loop = new float[frames * 2];
        for (var i = 0; i < samples.Length; i++) loop[i % loop.Length] += samples[i];
        return loop;
    }
}
