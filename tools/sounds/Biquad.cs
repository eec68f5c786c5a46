namespace Velmora.Tools;

/// <summary>A second-order filter with its memory, for one channel.</summary>
struct Biquad(double b0, double b1, double b2, double a1, double a2)
{
    double x1, x2, y1, y2;

    public static Biquad HighPass(double hz, double q = .7071)
    {
        double k = Math.Tan(Math.PI * hz / Sound.Rate), a0 = 1 + k / q + k * k;
        return new(1 / a0, -2 / a0, 1 / a0, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }

    /// <summary>Lifts or lowers what lies around a frequency.</summary>
    public static Biquad Peak(double hz, double decibels, double q)
    {
        double g = Math.Pow(10, decibels / 40), w = 2 * Math.PI * hz / Sound.Rate, alpha = Math.Sin(w) / 2 / q, a0 = 1 + alpha / g;
        return new((1 + alpha * g) / a0, -2 * Math.Cos(w) / a0, (1 - alpha * g) / a0, -2 * Math.Cos(w) / a0, (1 - alpha / g) / a0);
    }

    /// <summary>The first stage of the loudness measure: the ear hears the upper half louder.</summary>
    public static Biquad EarShelf()
    {
        double k = Math.Tan(Math.PI * 1681.9745 / Sound.Rate),
            q = .70718,
            high = Math.Pow(10, 3.99984 / 20),
            band = Math.Pow(high, .49967),
            a0 = 1 + k / q + k * k;
        return new(
            (high + band * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - band * k / q + k * k) / a0, 2 * (k * k - 1) / a0,
            (1 - k / q + k * k) / a0);
    }

    public double Next(double x)
    {
        var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
        (x2, x1, y2, y1) = (x1, x, y1, y);
        return y;
    }

    /// <summary>Filters a whole stereo sound in place, starting from rest.</summary>
    public readonly void Apply(float[] samples)
    {
        for (var channel = 0; channel < 2; channel++)
        {
            var filter = this;
            for (var i = channel; i < samples.Length; i += 2) samples[i] = (float)filter.Next(samples[i]);
        }
    }
}
