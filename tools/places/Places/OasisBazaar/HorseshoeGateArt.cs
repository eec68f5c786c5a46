/*
 * Paints a horseshoe arch with its pillars around an opening that is left free, so whatever the
 * canvas already holds shows through. HorseshoeGate first lines the inside of the opening, then
 * clips the opening away for the rest of its work: wall, stones, pillars and ornaments. Stones and
 * Pillar draw the right side only, in scene coordinates, and a mirrored canvas gives the left.
 * EightStarTiles also serves other scenery that needs a tiled surface.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A town gate in the shade, and through it the sunny place behind.</summary>
static class HorseshoeGateArt
{
    /// <summary>
    /// The same curve as the right side of the opening in HorseshoeGate, from the crown down to the
    /// impost. Change both together, or the stones leave the edge.
    /// </summary>
    const string RightHalf = "M540 30C640 170 810 200 930 310C1050 430 1050 600 984 700";
    const float Impost = 700;

    static readonly SKColor Tile = Hex("1E8C98"), Brick = Hex("B8446A"), Marble = Hex("C76C86");

    /// <param name="floor">Where the pillars stand.</param>
    public static void HorseshoeGate(this SKCanvas canvas, float floor)
    {
        using var opening = Svg("M96 2300V700C30 600 30 430 150 310C270 200 440 170 540 30" +
            "C640 170 810 200 930 310C1050 430 1050 600 984 700V2300Z");
        // Must come before the clip below, which shuts out the very area this paints.
        Thickness(canvas, opening);
        using var wall = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
        canvas.Backcloth(SceneFrame.Top, 1500, Colors("3A2468 5A2A72 7A3474"));
        canvas.EightStarTiles(new(-27, SceneFrame.Top, 1120, 700), 81, Hex("2C4F88"), Hex("B8688C"));
        // The clip hides the inner half of this stroke, so 88 remain outside, 5 more than the
        // widest line of the stones.
        canvas.ShapeLine(opening, 176, Shadow.WithAlpha(150), blur: 12);
        foreach (var side in new[] { 1, -1 })
        {
            using var half = canvas.At(540, 0);
            // With side -1 a point x lands on 1080 - x, so the pillar edge at 984 comes to 96.
            canvas.Scale(side, 1);
            canvas.Translate(-540, 0);
            Stones(canvas);
            Pillar(canvas, floor);
        }
        Medallion(canvas, 540, -24, 62);
        canvas.ShapeLine(opening, 10, Hex("FFD9A0"));
    }

    /// <summary>The sun reaches one side of the passage.</summary>
    static void Thickness(SKCanvas canvas, SKPath opening)
    {
        using var clip = canvas.Inside(opening);
        using var stone = Strokes.Line(52, White);
        stone.Shader = SKShader.CreateLinearGradient(
            new(0, 0), new(1080, 300), Colors("7A3A78 A04E7C F59A80 FFC08E"), SKShaderTileMode.Clamp);
        canvas.DrawPath(opening, stone);
        using var foot = Strokes.Fill(900, 1640, Shadow.Clear(), Shadow.WithAlpha(120));
        foot.Style = SKPaintStyle.Stroke;
        foot.StrokeWidth = 52;
        canvas.DrawPath(opening, foot);
    }

    /// <summary>Rose and cream by turns, each pointing at the middle of the arch.</summary>
    static void Stones(SKCanvas canvas)
    {
        // Starting at 539 instead of 540 lets the two mirrored halves overlap a little, so no seam
        // shows at the crown.
        using var clip = canvas.Inside(new SKRect(539, SceneFrame.Top, 1200, Impost));
        using var arch = Svg(RightHalf);
        canvas.ShapeLine(arch, 166, GoldThread.Mix(Brick, 0.35f));
        using var stones = Strokes.Line(148, Hex("EDB8A0"));
        stones.StrokeCap = SKStrokeCap.Butt;
        canvas.DrawPath(arch, stones);
        stones.Color = Brick;
        // The phase of 27 starts the path in the middle of a red dash. Its mirror image adds the
        // other half, which makes one whole keystone of 54.
        stones.PathEffect = SKPathEffect.CreateDash([54, 54], 27);
        canvas.DrawPath(arch, stones);
    }

    static void Pillar(SKCanvas canvas, float floor)
    {
        canvas.Box(new(984, Impost, 1120, floor), 0, Hex("54286C"), Hex("6A2E70"));
        using var shaft = Svg($"M996 {Impost}H1100V{floor}H996Z");
        canvas.Body(shaft, Marble, slant: 0);
        foreach (var y in new[] { Impost + 150, floor - 190 })
        {
            canvas.Box(new(990, y, 1100, y + 74), 8, Tile.Lighter(0.25f), Tile.Mix(Shadow, 0.2f));
            canvas.BoxLine(new(990, y, 1100, y + 74), 8, 6, GoldThread);
            Medallion(canvas, 1044, y + 37, 27);
        }
        foreach (var (y, inset) in new[] { (Impost - 20, 0), (Impost + 8, 10), (floor - 34, 10), (floor - 8, 0) })
            canvas.Box(new(980 + inset, y, 1120, y + 32), 12, Hex("FFD9B0"), Brick.Lighter(0.2f), Brick.Mix(Shadow, 0.3f));
    }

    static void Medallion(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Disc(x, y, radius, Tile.Lighter(0.25f), Tile.Mix(Shadow, 0.2f));
        using var star = EightPoints(x, y, radius * 0.9f);
        canvas.Shape(star, GoldThread.Lighter(0.3f), GoldThread, Hex("F0A04A"));
    }

    static SKPath EightPoints(float x, float y, float radius) =>
        Polygon([.. Enumerable.Range(0, 16).Select(i => OnCircle(x, y, radius * (i % 2 == 0 ? 1 : 0.74f), i * 22.5f))]);

    /// <summary>Rows of eight-pointed stars.</summary>
    public static void EightStarTiles(this SKCanvas canvas, SKRect area, float size, SKColor tile, SKColor star)
    {
        // The area bounds the middles of the tiles, not their edges, so they spill over by almost
        // half a tile; clip where that matters. A size of zero would never end the loop.
        for (var y = area.Top; y < area.Bottom; y += size)
        {
            for (var x = area.Left; x < area.Right; x += size)
            {
                canvas.Box(Around(x, y, size * 0.94f, size * 0.94f), size * 0.08f, tile);
                using var points = EightPoints(x, y, size * 0.38f);
                canvas.Shape(points, star);
                canvas.Disc(x, y, size * 0.13f, tile);
            }
        }
    }
}
