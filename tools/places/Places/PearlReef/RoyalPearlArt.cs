using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Pearls, and the shells that they come from.</summary>
static class RoyalPearlArt
{
    static readonly SKColor Plum = Hex("4A2A86");

    /// <summary>It mirrors a little of every colour around it.</summary>
    public static void RoyalPearl(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Ball(x, y, radius, White, Hex("C49CE0"));
        canvas.Glow(x + radius * 0.34f, y + radius * 0.42f, radius * 0.5f, Hex("FFD9B8", 210), Hex("FFD9B8", 0));
        canvas.Glow(x - radius * 0.42f, y + radius * 0.36f, radius * 0.42f, Hex("B8F2EC", 150), Hex("B8F2EC", 0));
        canvas.Oval(x - radius * 0.34f, y - radius * 0.42f, radius * 0.24f, radius * 0.16f, White);
    }

    /// <summary>A scallop that lies as a terrace: (x, y) is its hinge, the farthest point. Its lip is thick enough to sit on.</summary>
    public static void ShellTerrace(this SKCanvas canvas, float x, float y, float half, float deep, float lip, string colors, SKColor rim)
    {
        const int layers = 6;
        canvas.Oval(x + 12, y + deep * 0.55f + lip + 10, half * 0.98f, deep * 0.52f, Hex("2A2C94", 150), blur: 22);
        var hollow = Hex(colors[..6]);
        canvas.Oval(x, y + 3, half, deep * 0.2f, hollow.Lighter(0.3f));
        canvas.Oval(x, y + 10, half * 0.99f, deep * 0.2f, hollow.Lighter(0.1f), blur: 5);
        for (var i = layers; i >= 0; i--)
        {
            using var lying = canvas.At(x, y + lip * i / layers, turn: 180);
            canvas.Scale(half / 500 * (1 - 0.006f * i), deep / 500);
            var tone = rim.Mix(Plum, 0.12f * i);
            canvas.GardenShell(500, i == 0 ? [.. Colors(colors), rim.Lighter(0.5f)] : [tone, tone], i == 0 ? (byte)84 : (byte)60);
        }
    }

    /// <summary>One half of a scallop as large as a garden, with its hinge at (0, 0); the colours run from there to its rim.</summary>
    public static void GardenShell(this SKCanvas canvas, float radius, SKColor[] colors, byte relief)
    {
        const int ribs = 8;
        const float turn = 89f / ribs;
        var half = radius * MathF.Tan(turn / 2 * MathF.PI / 180);
        using var rib = Svg($"M0 0L{-half} {-radius * 0.96f}Q{-half * 0.8f} {-radius * 1.03f} 0 {-radius * 1.03f}T{half} {-radius * 0.96f}Z");
        using SKPaint nacre = new() { IsAntialias = true }, fold = new() { IsAntialias = true };
        nacre.Shader = SKShader.CreateRadialGradient(new(0, 0), radius * 1.03f, colors, SKShaderTileMode.Clamp);
        fold.Shader = SKShader.CreateLinearGradient(
            new(-half, 0), new(half, 0), [White.WithAlpha(relief), White.Clear(), Plum.Clear(), Plum.WithAlpha(relief)], SKShaderTileMode.Clamp);
        for (var i = -ribs; i <= ribs; i++)
        {
            using var place = canvas.At(0, 0, i * turn);
            canvas.DrawPath(rib, nacre);
            canvas.DrawPath(rib, fold);
            foreach (var grown in (float[])[0.55f, 0.72f, 0.85f, 0.94f])
            {
                using var ring = Svg($"M{-half * grown} {-radius * grown * 0.96f}Q0 {-radius * grown * 1.06f} {half * grown} {-radius * grown * 0.96f}");
                canvas.ShapeLine(ring, radius * 0.006f, White.WithAlpha((byte)(relief * 0.8f)));
            }
        }
    }
}
