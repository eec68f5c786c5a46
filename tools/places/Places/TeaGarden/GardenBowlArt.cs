/*
 * Draws a large bowl from one profile, At, which gives the half width and height for a share of
 * the way down; On turns that into a spot on the outer wall. GardenBowl has to come before what
 * grows in the bowl, since its last slice fills the whole mouth, and BowlRim after it, so that the
 * lip lies in front.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A tea bowl that is large enough for a garden with a pond: broken once, and mended with gold.</summary>
static class GardenBowlArt
{
    const float X = 540, Y = 1204, HalfWidth = 596, Flatness = 0.585f, Height = 640;

    static readonly SKColor Indigo = Hex("4866B4"), Gold = Hex("FFD060");

    /// <summary>Its inside, for what grows in it.</summary>
    public static readonly SKPath Inside = Mouth(0);

    /// <summary>All of it, as it is seen.</summary>
    public static readonly SKPath Outline = Silhouette();

    /// <summary>The wall below its rim, painted with waves.</summary>
    public static void GardenBowl(this SKCanvas canvas)
    {
        canvas.Oval(X + 20, 2050, 330, 46, Hex("0A3050", 190), blur: 24);
        // From the bottom up, so that each oval leaves only the lower edge of the last one in
        // sight. The wall drawn next hides the upper part of this foot.
        for (var down = 2052; down >= 1960; down -= 2) canvas.Oval(X, down, 178, 40, Hex("E8E0D8").Mix(Hex("5A6CA0"), (down - 1960) / 150f));
        // Goes from the bottom to the rim for the same reason. Silhouette takes the same 81 steps,
        // so Outline matches this wall, though without the foot.
        for (var step = 80; step >= 0; step--)
        {
            var (half, y) = At(step / 80f);
            using var paint = new SKPaint { IsAntialias = true };
            paint.Shader = SKShader.CreateLinearGradient(new(X - half, 0), new(X + half, 0), Colors("FFF8E4 FFFDF4 F4ECDC C8CCD4 7C98B8"), [0, 0.2f, 0.5f, 0.8f, 1], SKShaderTileMode.Clamp);
            canvas.DrawOval(X, y, half, half * Flatness, paint);
        }
        using (canvas.Inside(Outline)) canvas.Box(new(-60, 1500, 1140, 2000), 0, Hex("5A6CA8", 0), Hex("5A6CA8", 30), Hex("4A5498", 100));
        for (var row = 0; row < 5; row++)
            for (var turn = -90 + row % 2 * 5; turn <= 90; turn += 10) Wave(canvas, turn, 0.11f + row * 0.055f);
        foreach (var (down, width) in ((float, float)[])[(0.055f, 13), (0.075f, 4), (0.4f, 5), (0.42f, 11)])
        {
            using var band = Polyline([.. Enumerable.Range(-18, 37).Select(i => On(i * 5, down))]);
            canvas.ShapeLine(band, width, Indigo.WithAlpha(220));
        }
        for (var turn = -60; turn <= 60; turn += 12)
        {
            var (spot, next) = (On(turn, 0.49f), On(turn + 5, 0.49f));
            using var place = canvas.At(spot.X, spot.Y);
            // The width of 5 degrees on the wall narrows each blossom towards the sides: about
            // 1.35 times in the middle, 0.62 at 60.
            canvas.Scale((next.X - spot.X) / 34, 1);
            canvas.Blossom(0, 0, 21, turn % 24 == 0 ? Hex("FF8CB0") : Indigo.Lighter(0.3f));
        }
        // The invariant format keeps the decimal point in every culture; a comma would break the
        // path. The seam point (4, 17) means 4 degrees and 0.17 down, which On puts at about (581,
        // 1657).
        using var seams = Svg(string.Join("", Seams.Select(seam => "M" + string.Join("L", seam.Select(spot => FormattableString.Invariant($"{On(spot.X, spot.Y / 100).X} {On(spot.X, spot.Y / 100).Y}"))))));
        canvas.ShapeLine(seams, 15, Hex("A86830", 130), blur: 3);
        canvas.ShapeLine(seams, 9, Hex("E0A040"));
        using (canvas.At(-1.5f, -1.5f)) canvas.ShapeLine(seams, 4, Hex("FFF0A8"));
    }

    /// <summary>Where it has been broken: an angle from the middle, and how far down in hundredths.</summary>
    static readonly SKPoint[][] Seams =
    [
        [new(-34, 0), new(-27, 13), new(-33, 27), new(-22, 42), new(-27, 66)], [new(-27, 13), new(-12, 22), new(4, 17), new(16, 30), new(12, 52), new(22, 74)],
        [new(16, 30), new(36, 24), new(47, 0)], [new(-22, 42), new(-4, 54), new(12, 52)],
    ];

    /// <summary>Its lip goes all around what stands in it.</summary>
    public static void BowlRim(this SKCanvas canvas)
    {
        using SKPath outer = Mouth(0), inner = Mouth(26);
        // The clip lets the blurred shadow fall only inwards from the lip.
        using (canvas.Inside(outer)) canvas.ShapeLine(inner, 34, Hex("0E4A58", 120), blur: 12);
        canvas.ShapeLine(outer, 30, Hex("8CA4C0"));
        canvas.ShapeLine(outer, 24, Hex("FFF4DC"));
        using (canvas.At(0, -4)) canvas.ShapeLine(outer, 7, White);
        using (canvas.At(0, 11)) canvas.ShapeLine(outer, 4, Gold);
    }

    static void Wave(SKCanvas canvas, float turn, float down)
    {
        var (middle, side) = (On(turn, down), On(turn + 5, down));
        var half = MathF.Abs(side.X - middle.X);
        // Waves shrink towards the sides. In the top row the one at -80 is still 11 in half width
        // and drawn, while the one at 80 has under 7 and is left out.
        if (half < 9) return;
        using var place = canvas.At(middle.X, middle.Y);
        canvas.Scale(half / 50, 0.92f);
        // The largest arc comes first, or it would cover the smaller ones.
        for (var ring = 3; ring > 0; ring--)
        {
            using var arc = Svg($"M{-16 * ring} 0A{16 * ring} {12 * ring} 0 0 1 {16 * ring} 0Z");
            canvas.Shape(arc, ring % 2 == 1 ? Indigo.Lighter(0.16f).WithAlpha(210) : Hex("F6F4F0"));
        }
    }

    static SKPath Mouth(float inwards)
    {
        using var oval = new SKPathBuilder();
        oval.AddOval(Around(X, Y, 2 * (HalfWidth - inwards), 2 * (HalfWidth - inwards) * Flatness));
        return oval.Detach();
    }

    static SKPath Silhouette()
    {
        using var ovals = new SKPathBuilder();
        for (var step = 0; step <= 80; step++)
        {
            var (half, y) = At(step / 80f);
            ovals.AddOval(Around(X, y, 2 * half, 2 * half * Flatness));
        }
        // The ovals overlap and run the same way round, so the path fills as one shape without
        // holes.
        return ovals.Detach();
    }

    /// <summary>
    /// The power keeps the wall steep near the rim and draws it in below: the half width is 596 at
    /// 0, about 523 at 0.5 and 262 at 1, where y is 1844.
    /// </summary>
    static (float Half, float Y) At(float down) => (HalfWidth * (1 - 0.56f * MathF.Pow(down, 2.2f)), Y + Height * down);

    /// <summary>A spot on its outside.</summary>
    static SKPoint On(float turn, float down)
    {
        var (half, y) = At(down);
        // Turn 0 faces the viewer and 90 is the right edge, where front is 0 and the spot is no
        // lower than the slice's middle.
        var (side, front) = MathF.SinCos(float.DegreesToRadians(turn));
        return new(X + half * side, y + half * Flatness * front);
    }
}
