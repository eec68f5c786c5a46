/*
 * Draws one PNG for a score and its sound file: note bars in the upper 620 pixels, a spectrogram
 * in the 420 below. Draw paints the notes first, then moves the canvas origin down, so DrawSound
 * can work from its own zero. Both halves are 2400 pixels wide, but the notes are scaled by the
 * score's beats and the sound by its own length, so they line up only as far as the two lengths
 * agree. Transform turns each column's samples into frequencies in place.
 */
using SkiaSharp;

namespace Velmora.Tools;

/// <summary>A track on one sheet: its notes as bars, each instrument in its colour, and below them what really sounds.</summary>
static class ScorePicture
{
    /// <summary>
    /// Lowest and Highest are pitches as Sound.Pitch counts them, C2 to C7. Window has to stay a
    /// power of two, because Transform halves and doubles its way through it.
    /// </summary>
    const int Width = 2400, NotesHeight = 620, SoundHeight = 420, Lowest = 36, Highest = 96, Window = 4096;

    static readonly string[] Colors = ["#d23b2f", "#2458c8", "#128a4a", "#9a3bc0", "#c77700", "#5a6b7a", "#0c8f9c", "#8a5a2b", "#d04f90"];

    public static void Draw(Score score, string sound, string file)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, NotesHeight + SoundHeight));
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.White);
        DrawNotes(canvas, score);
        canvas.Translate(0, NotesHeight);
        DrawSound(canvas, Ogg.Read(sound));
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    static void DrawNotes(SKCanvas canvas, Score score)
    {
        using var letters = SKTypeface.FromFile(Path.Combine(Velmora.Engine.Assets.FindContent(), "fonts", "LilitaOne_400Regular.ttf"));
        using var paint = new SKPaint { IsAntialias = true };
        using var font = new SKFont(letters, 18);
        float X(double beat) => (float)(beat / score.Beats * Width);
        // Pitch 36 lands at 600, 66 at 320 and 96 at 40. Nothing is clamped, so a pitch beyond the
        // range is drawn outside this band.
        float Y(double pitch) => (float)(NotesHeight - 20 - (pitch - Lowest) / (Highest - Lowest) * (NotesHeight - 60));
        for (var bar = 0; bar < score.Chords.Count; bar++)
        {
            paint.Color = SKColor.Parse(bar % 8 == 0 ? "#808890" : bar % 4 == 0 ? "#c0c8d0" : "#e8ecf0");
            canvas.DrawLine(X(bar * score.Meter), 0, X(bar * score.Meter), NotesHeight, paint);
        }
        foreach (var (i, part) in score.Parts.Index())
        {
            var color = SKColor.Parse(Colors[i % Colors.Length]);
            paint.Color = color;
            canvas.DrawText(part.Name, 8 + i * 110, 16, SKTextAlign.Left, font, paint);
            foreach (var tone in part.Tones)
            {
                paint.Color = color.WithAlpha((byte)(part.Sings ? 255 : 110));
                // Drums share one row at the bottom edge, whatever their pitch.
                var y = part.IsDrum ? NotesHeight - 8 : Y(tone.Pitch);
                // The bar ends a pixel early so that repeated notes stay apart, and is at least
                // two pixels wide so that short ones stay visible.
                canvas.DrawRect(X(tone.Beat), y - 4, Math.Max(2, X(tone.End) - X(tone.Beat) - 1), part.Sings ? 8 : 4, paint);
            }
        }
    }

    /// <summary>Loudness over time and pitch: low below, 60 Hz to 12 kHz.</summary>
    static void DrawSound(SKCanvas canvas, float[] samples)
    {
        using var bitmap = new SKBitmap(Width, SoundHeight);
        var frames = samples.Length / 2;
        // Columns can run in parallel because each has its own arrays and writes only its own x.
        Parallel.For(0, Width, x =>
        {
            double[] real = new double[Window], imaginary = new double[Window];
            // The product passes the int range after about twenty seconds of sound, hence the
            // long. Subtracting Window keeps the last column's samples within the sound.
            var start = (long)x * (frames - Window) / Width;
            for (var i = 0; i < Window; i++)
                real[i] = (samples[2 * (start + i)] + samples[2 * (start + i) + 1]) * (.5 - .5 * Math.Cos(2 * Math.PI * i / Window));
            Transform(real, imaginary);
            for (var y = 0; y < SoundHeight; y++)
            {
                // Rows are spaced evenly by ratio: the top is 12000 Hz, the middle about 849 Hz
                // (bin 78), and the bottom just above 60 Hz.
                var hertz = 60 * Math.Pow(200, 1 - y / (double)SoundHeight);
                var bin = (int)(hertz * Window / Sound.Rate);
                var power = 20 * Math.Log10(Math.Sqrt(real[bin] * real[bin] + imaginary[bin] * imaginary[bin]) / Window + 1e-9);
                // -95 dB and less is black, -30 dB and more is brightest. The 1e-9 above keeps
                // silence from becoming the logarithm of zero.
                var light = (float)Math.Clamp((power + 95) / 65, 0, 1);
                bitmap.SetPixel(x, y, SKColor.FromHsl(250 - 200 * light, 80, 100 * light * .62f));
            }
        });
        canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);
    }

    static void Transform(double[] real, double[] imaginary)
    {
        // Puts the values in bit-reversed order, which the passes below rely on. k counts up from
        // the top bit: i = 1, 2, 3 gives 2048, 1024, 3072. The test i < k swaps each pair once,
        // not back again.
        for (int i = 1, k = 0; i < Window; i++)
        {
            var bit = Window >> 1;
            for (; (k & bit) != 0; bit >>= 1) k ^= bit;
            k ^= bit;
            if (i < k) (real[i], real[k]) = (real[k], real[i]);
        }
        // Each pass joins neighbouring transforms of half the size into one, from 2 up to Window,
        // so the sizes must grow in this order.
        for (var size = 2; size <= Window; size *= 2)
            for (var k = 0; k < size / 2; k++)
            {
                var (sine, cosine) = Math.SinCos(-2 * Math.PI * k / size);
                for (var i = k; i < Window; i += size)
                {
                    var other = i + size / 2;
                    var (r, m) = (real[other] * cosine - imaginary[other] * sine, real[other] * sine + imaginary[other] * cosine);
                    (real[other], imaginary[other]) = (real[i] - r, imaginary[i] - m);
                    (real[i], imaginary[i]) = (real[i] + r, imaginary[i] + m);
                }
            }
    }
}
