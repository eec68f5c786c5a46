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
        int hop = Rate / 10, frames = Math.Max(samples.Length / 2, hop * 4), blocks = (frames + hop - 1) / hop;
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
        var windows = Enumerable.Range(0, blocks - 3)
            .Select(i => (power[i] + power[i + 1] + power[i + 2] + power[i + 3]) / (4.0 * hop))
            .ToArray();
        if (!whole) return Units(windows.Max());
        var audible = windows.Where(p => Units(p) > -70).ToArray();
        var gate = Units(audible.Average()) - 10;
        return Units(audible.Where(p => Units(p) > gate).Average());

        static double Units(double power) => -.691 + 10 * Math.Log10(power + 1e-12);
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
