/*
 * Draws a leaf, a flower and a maize stalk, each in its own space of 100 units to its size or
 * height. The leaf takes its outline and the ends of its veins from one function of the angle, so
 * that they fit together. The stalk varies by random numbers seeded from its place, and so looks
 * the same each time it is drawn there.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What grows around pumpkins: their leaves, flowers and tendrils, and maize.</summary>
static class PumpkinPatchArt
{
    static readonly SKColor Light = Hex("E6F58C"), Night = Hex("14306E");

    /// <summary>A leaf that lies on the ground, as wide as its size. Its stalk comes from where it is turned to.</summary>
    public static void PumpkinLeaf(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Scale(1, 0.66f);
        // Squeezed but not yet turned, so the shadow falls to the lower right whichever way the
        // leaf points.
        canvas.Glow(5, 15, 60, Night.WithAlpha(190), Night.WithAlpha(150), Night.Clear());
        canvas.RotateDegrees(turn);
        using var leaf = Polygon([.. Enumerable.Range(0, 72).Select(i => Edge(i * 5))]);
        using (var paint = new SKPaint { IsAntialias = true })
        {
            paint.Shader = SKShader.CreateRadialGradient(
                new(0, 14), 60, [color.Mix(Light, 0.42f), color, color.Mix(Night, 0.36f)], SKShaderTileMode.Clamp);
            canvas.DrawPath(leaf, paint);
        }
        canvas.ShapeLine(leaf, 1.6f, color.Mix(Light, 0.4f).WithAlpha(70));
        for (var lobe = 0; lobe < 5; lobe++)
        {
            // The lobes point to -90, -18, 54, 126 and 198 degrees, and each vein ends at 86% of
            // the way out.
            var tip = Edge(lobe * 72 - 90);
            canvas.Straight(0, 16, tip.X * 0.86f, tip.Y * 0.86f, 1.8f, Light.WithAlpha(64));
        }
    }

    /// <summary>Five round lobes, and a notch where the stalk is.</summary>
    static SKPoint Edge(float degrees)
    {
        // The cosine runs at half of five times the angle, so its absolute value peaks every 72
        // degrees. At -90 it is 1 and the radius 50; at 90 it is 0 and the radius 37, which is the
        // notch. The square root makes the lobes broad and the notches narrow.
        var lobe = MathF.Abs(MathF.Cos((degrees + 90) * MathF.PI / 360 * 5));
        return OnCircle(0, 0, 50 * (0.74f + 0.26f * MathF.Sqrt(lobe)), degrees);
    }

    public static void PumpkinFlower(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        using var petal = Svg("M-10 0Q-34-30 0-56Q34-30 10 0Z");
        for (var turn = 0; turn < 360; turn += 72)
            using (canvas.At(0, 0, turn)) canvas.RoundedShape(petal, 4, Hex("FFF29A"), Hex("FFB52E"));
        canvas.Ball(0, 0, 13, Hex("FFF6B8"), Hex("E8802C"));
    }

    /// <summary>(x, foot) is where the stalk leaves the ground.</summary>
    public static void MaizeStalk(this SKCanvas canvas, float x, float foot, float height, SKColor color)
    {
        using var place = canvas.At(x, foot, scale: height / 100);
        // Each later call takes the next number of this sequence, so a call added in between
        // changes what follows it.
        var chance = new Random((int)(x * 3 + foot));
        using var blade = Svg("M0 4Q8-30 24-27Q40-22 46 12Q34-12 23-14Q10-12 0 4Z");
        canvas.Rod(0, 0, 1, -86, 3, color.Mix(Light, 0.2f));
        for (var i = 0; i < 11; i++)
        {
            // From the lowest blade to the highest, the joint climbs from 3 to 77 units and the
            // size falls from 1 to 0.55.
            using var joint = canvas.At(0, -3 - i * 7.4f, chance.Next(-34, 18), 1 - i * 0.045f);
            canvas.Scale(i % 2 == 0 ? 1 : -1, 1);
            canvas.Shape(blade, color.Mix(Light, 0.45f), color.Mix(Night, i % 2 == 0 ? 0.42f : 0.16f));
        }
        foreach (var turn in (int[])[-30, -14, 0, 13, 28])
            using (canvas.At(1, -84, turn + chance.Next(-6, 6))) canvas.Oval(0, -8, 0.9f, 8, color.Mix(Hex("FFD890"), turn < 0 ? 0.8f : 0.5f));
        // Next(2) gives 0 or 1, so about half of the stalks bear a cob.
        if (chance.Next(2) > 0) return;
        using var cob = canvas.At(5, -46, 18);
        canvas.Oval(0, -8, 4.4f, 11, Hex("FFC93C"));
        canvas.Oval(-1.5f, -10, 1.5f, 7, Hex("FFF2A0"));
        using var husk = Svg("M-6-8Q-8 6 0 8Q8 6 6-8Q2-2 0 2Q-2-2-6-8Z");
        canvas.Shape(husk, color.Mix(Light, 0.5f), color);
    }
}
