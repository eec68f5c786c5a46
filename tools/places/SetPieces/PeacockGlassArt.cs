using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A long hall of iron and glass, seen along its middle: all that leads away from the viewer runs towards the eye.</summary>
static class PeacockGlassArt
{
    /// <summary>The vault between the far end and the viewer. Radius and floor (below the eye) are those of the far end.</summary>
    public static void GlassVault(this SKCanvas canvas, SKPoint eye, float radius, float floor, SKColor iron)
    {
        using var end = Arch(radius, floor);
        using var place = canvas.At(eye.X, eye.Y);
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.ClipPath(end, SKClipOperation.Difference, antialias: true);
            canvas.Glow(0, 0, radius * 3.4f, iron.WithAlpha(40), iron.WithAlpha(70), iron.Mix(Shadow, 0.35f).WithAlpha(190));
            canvas.Rays(0, 0, radius * 4, 18, White.WithAlpha(70));
            for (var turn = 0; turn <= 180; turn += 20)
            {
                var far = OnCircle(0, 0, radius * 4, 180 + turn);
                canvas.Straight(0, 0, far.X, far.Y, 8, iron);
            }
        }
        for (var nearness = 2.5f; nearness > 1.1f; nearness /= 1.3f)
        {
            using var hoop = Arch(radius * nearness, floor * nearness);
            canvas.Rod(hoop, 13 * nearness, iron.Lighter(0.05f));
        }
        canvas.Rod(end, 26, iron);
        canvas.ShapeLine(end, 4, GoldThread);
    }

    /// <summary>A half-round window like a peacock's tail: the eyes of its feathers are coloured glass.</summary>
    public static void PeacockWindow(this SKCanvas canvas, SKPoint eye, float radius, SKColor iron, SKColor[] glass)
    {
        const float step = 20;
        using var place = canvas.At(eye.X, eye.Y, scale: radius / 100);
        using var feather = Svg("M0 0L-14-80A14.2 14.2 0 0 1 14-80Z");
        using var drop = Svg("M0-42C-5-56-10-66-10-78A10 10 0 0 1 10-78C10-66 5-56 0-42Z");
        for (var turn = -80f; turn <= 80; turn += step)
        {
            using var turned = canvas.At(0, 0, turn);
            var color = glass[(int)((turn + 80) / step) % 2];
            canvas.Shape(feather, White.WithAlpha(90), White.WithAlpha(0));
            canvas.Shape(drop, color.WithAlpha(240), color.Lighter(0.3f).WithAlpha(215));
            canvas.Disc(0, -78, 5.6f, glass[2], glass[2].Lighter(0.4f));
            canvas.Disc(0, -78, 2.6f, White, GoldThread);
            canvas.ShapeLine(drop, 0.9f, GoldThread);
            canvas.Straight(0, -42, 0, -20, 0.9f, iron);
            canvas.ShapeLine(feather, 1.6f, iron);
            canvas.Straight(-5, -86, -7.4f, -80, 1.1f, White.WithAlpha(190));
        }
    }

    /// <summary>Glazed tiles like scales, from the far end to the viewer; the colours run the same way.</summary>
    public static void ScaleTiles(this SKCanvas canvas, SKPoint eye, float radius, float floor, SKColor far, SKColor near)
    {
        const float nearest = 5.2f;
        using var place = canvas.At(eye.X, eye.Y);
        using var ground = Svg($"M{-radius} {floor}H{radius}L{radius * 6} {floor * 6}H{-radius * 6}Z");
        using var clip = canvas.Inside(ground);
        using var tile = Svg("M-50-50V0Q-48 42 0 56Q48 42 50 0V-50Z");
        using var rim = Svg("M-50 0Q-48 42 0 56Q48 42 50 0");
        var row = 0;
        for (var nearness = nearest; nearness > 0.9f; nearness /= 1.11f, row++)
        {
            var size = nearness * 0.8f;
            var color = far.Mix(near, MathF.Sqrt((nearness - 0.9f) / nearest));
            for (var column = -8; column <= 8; column++)
            {
                using var one = canvas.At((column + row % 2 * 0.5f) * 100 * size, floor * nearness, scale: size);
                canvas.Shape(tile, color.Mix(Shadow, 0.16f), color.Mix(Shadow, 0.1f), color.Lighter(0.12f));
                canvas.ShapeLine(rim, 1.8f, GoldThread.WithAlpha(95));
            }
        }
    }

    static SKPath Arch(float radius, float floor) => Svg($"M{-radius} {floor}V0A{radius} {radius} 0 0 1 {radius} 0V{floor}");
}
