/*
 * Computes simple sounds and mixes them into a stereo buffer whose samples alternate left and
 * right. Add picks a wave function by kind and calls it once per frame, in order, because pops and
 * noise carry phase or filter memory from one call to the next. The result is added equally to
 * both channels, so layers can overlap.
 */
namespace Velmora.Tools;

/// <summary>Small sounds made from sines and noise: struck bars and bells, pops, air and ticks.</summary>
static class BuiltSound
{
    // partials of a struck bar and of a bell, and how loud each is
    static readonly double[] BarRatios = [1, 3.93, 9.2], BarLevels = [1, .22, .06];
    /// <summary>
    /// Ratios and levels are paired by index, so both lists need the same length.
    /// </summary>
    static readonly double[] BellRatios = [1, 2.756, 5.404, 8.93], BellLevels = [1, .32, .14, .05];

    /// <summary>Adds one sound that glides from one frequency to another.</summary>
    public static void Add(float[] samples, string kind, double hertz, double toHertz, double start, double volume, double seconds)
    {
        int first = (int)(start * Sound.Rate), frames = (int)(seconds * Sound.Rate);
        // Bars and bells keep their first frequency and ignore the glide. The noise is seeded from
        // frequency and start, so the same recipe gives the same sound each time.
        Func<double, double, double, double> wave = kind switch
        {
            "bar" => (_, time, _) => Struck(hertz, time, seconds, BarRatios, BarLevels, decay: 9),
            "bell" => (_, time, _) => Struck(hertz, time, seconds, BellRatios, BellLevels, decay: 2.5),
            "pop" => Pop(),
            "air" => Noise(new Random((int)(hertz * 7 + start * 1000)), .5, done => Math.Pow(Math.Sin(Math.PI * Math.Pow(done, .6)), 2)),
            "tick" => Noise(new Random((int)(hertz * 7 + start * 1000)), .35, done => Math.Exp(-5 * done)),
            _ => throw new FormatException($"No instrument is called '{kind}'."),
        };
        for (var i = 0; i < frames && first + i < samples.Length / 2; i++)
        {
            double time = i / (double)Sound.Rate, done = i / (double)frames;
            // Rises over 1.5 ms and falls over the last 200 frames, as a sudden edge would click.
            // The glide below goes by ratio: from 400 to 800 Hz it passes 566 halfway.
            var soft = Math.Min(1, time / .0015) * Math.Min(1, (frames - i) / 200.0);
            var sample = (float)(wave(hertz * Math.Pow(toHertz / hertz, done), time, done) * soft * volume * .35);
            samples[2 * (first + i)] += sample;
            samples[2 * (first + i) + 1] += sample;
        }
    }

    static double Struck(double hertz, double time, double seconds, double[] ratios, double[] levels, double decay)
    {
        double sum = 0;
        // Leaves out partials from 18000 Hz up: a bell at 3000 Hz keeps 3000, 8268 and 16212 and
        // loses 26790. Higher partials also fade faster.
        for (var k = 0; k < ratios.Length && hertz * ratios[k] < 18000; k++)
            sum += levels[k] * Math.Sin(2 * Math.PI * hertz * ratios[k] * time) * Math.Exp(-time / seconds * (4.5 + k * decay));
        return sum;
    }

    static Func<double, double, double, double> Pop()
    {
        double phase = 0;
        return (hertz, _, done) =>
        {
            // Adds up the phase step by step, so the wave stays unbroken while the frequency
            // glides.
            phase += 2 * Math.PI * hertz / Sound.Rate;
            return (Math.Sin(phase) + .15 * Math.Sin(2 * phase)) * Math.Exp(-4 * done);
        };
    }

    /// <summary>Noise through a band that follows the frequency.</summary>
    static Func<double, double, double, double> Noise(Random dice, double damping, Func<double, double> envelope)
    {
        double low = 0, band = 0;
        return (hertz, _, done) =>
        {
            var step = 2 * Math.Sin(Math.PI * Math.Min(hertz, 10000) / Sound.Rate);
            var white = dice.NextDouble() * 2 - 1;
            low += step * band;
            band += step * (white - low - damping * 2 * band);
            return band * envelope(done) * 1.5;
        };
    }
}
