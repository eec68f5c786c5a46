using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>
/// What a ready-made picture can be cast in. Only its light and shade stay, spread over these colours from dark to bright.
/// </summary>
sealed class Material(SKColor[] ramp)
{
    public static readonly Material Sandstone = new(Colors("4E3018 9C7040 D2AA6E F6E2B4 FFFBEE"));
    public static readonly Material Amber = new(Colors("6A1C00 D8560A FF9418 FFC83E FFF2B0"));
    public static readonly Material Bronze = new(Colors("24140C 6A3C20 A86A3C DCA470 FFE8C8"));
    public static readonly Material Gold = new(Colors("7A3800 E8920A FFCE22 FFF07A FFFFFF"));

    /// <summary>How far a picture's usual difference between light and shade reaches on the ramp.</summary>
    const float Contrast = 0.17f;

    public void Cast(SKCanvas canvas, string name, float x, float y, float size, float turn = 0)
    {
        var (mean, spread) = BrightnessOf(name);
        byte[] alpha = new byte[256], red = new byte[256], green = new byte[256], blue = new byte[256];
        for (var level = 0; level < 256; level++)
        {
            var color = At(0.52f + (level / 255f - mean) / spread * Contrast);
            alpha[level] = (byte)level;
            red[level] = color.Red;
            green[level] = color.Green;
            blue[level] = color.Blue;
        }
        using var grey = ColorChange.Mute(0);
        using var dye = SKColorFilter.CreateTable(alpha, red, green, blue);
        using var filter = SKColorFilter.CreateCompose(dye, grey);
        canvas.Piece(name, x, y, size, turn, filter);
    }

    /// <summary>
    /// A white tooth and a dark mammoth shall look like the same stuff. Plain loops: the first picture is painted while its screen
    /// opens, and queries over numbers are compiled only then.
    /// </summary>
    static (float Mean, float Spread) BrightnessOf(string name)
    {
        const int Side = 32;
        using var small = new SKBitmap(Side, Side);
        small.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(small)) canvas.ThingIn(small.Info.Rect, name);
        float count = 0, sum = 0, squares = 0;
        foreach (var pixel in small.Pixels)
        {
            if (pixel.Alpha <= 250) continue;
            var level = (0.21f * pixel.Red + 0.72f * pixel.Green + 0.07f * pixel.Blue) / 255;
            count++;
            sum += level;
            squares += level * level;
        }
        if (count == 0) return (0.5f, 0.05f);
        var mean = sum / count;
        return (mean, MathF.Max(0.05f, MathF.Sqrt(MathF.Max(0, squares / count - mean * mean))));
    }

    SKColor At(float share)
    {
        var place = Math.Clamp(share, 0, 0.999f) * (ramp.Length - 1);
        return ramp[(int)place].Mix(ramp[(int)place + 1], place % 1);
    }
}
