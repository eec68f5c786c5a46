/*
 * Paints a cottage of two round houses around its doorstep, from back to front, so that each layer
 * covers the edges of what lies behind it. StrawCottage leads through it: first the side house,
 * then the main wall with its door and roof, then what lies on the roof, then the bushes. When
 * worn, holes in the straw take the place of honey and flowers, and Abandoned adds its things at
 * the very end.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A round house under a roof like a beehive, with a smaller one at its side.</summary>
static class StrawCottageArt
{
    static readonly SKColor Straw = Hex("F8BE4E"), Stone = Hex("EAD2AA"), Wood = Hex("A8683C"), Leaves = Hex("6DBB50");

    /// <summary>(x, y) is its doorstep. It is 455 wide and 475 high.</summary>
    public static void StrawCottage(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(75, 2, 240, 28, Shadow.WithAlpha(110), blur: 12);
        using (canvas.Fading(isWorn))
        {
            canvas.StonePillar(101, -330, 54, 125, Stone);
            RoundWall(canvas, new(115, -130, 237, 0));
            canvas.CottageWindow(183, -46, 36, 46, !isWorn, Wood);
            canvas.StrawDome(175, -104, 88, 104, 6, Straw);
            RoundWall(canvas, new(-145, -220, 145, 6));
            Door(canvas);
            foreach (var side in new[] { -91, 91 }) canvas.CottageWindow(side, -70, 50, 66, !isWorn, Wood);
            canvas.StrawDome(0, -168, 205, 268, 9, Straw);
            if (isWorn) HolesInRoof(canvas);
            if (!isWorn) Honey(canvas);
            canvas.CottageWindow(0, -236, 56, 64, !isWorn, Wood);
            foreach (var side in new[] { -102, 106 })
            {
                canvas.Leafage(Around(side, -18, 84, 54), 13, Leaves);
                if (!isWorn) canvas.Drift(Around(side, -22, 92, 44), 8, Colors("FF8FB8 FFFFFF FF6F9E"));
            }
        }
        // This comes after the Fading scope has closed, so the boards and the nest stay outside
        // it; Abandoned opens another one for its grass alone.
        if (isWorn) Abandoned(canvas);
    }

    static void RoundWall(SKCanvas canvas, SKRect box)
    {
        // The sides stop one bulge above the foot of the box and the control point lies one bulge
        // below it, so the middle of the curve just touches box.Bottom. The main wall is 290 wide:
        // its sides end at -23, the control point is at 35, and the lowest point is at 6.
        var bulge = box.Width * 0.1f;
        using var wall = Svg(
            $"M{box.Left} {box.Top}V{box.Bottom - bulge}Q{box.MidX} {box.Bottom + bulge} {box.Right} {box.Bottom - bulge}V{box.Top}Z");
        using var plaster = new SKPaint { IsAntialias = true };
        plaster.Shader = SKShader.CreateLinearGradient(
            new(box.Left, 0), new(box.Right, 0), Colors("FFF6DC FFE7B8 E8B88C B98078"), SKShaderTileMode.Clamp);
        canvas.DrawPath(wall, plaster);
        canvas.Shape(wall, Hex("8A3A5A", 150), Hex("8A3A5A", 20), Hex("8A3A5A", 0)); // the roof's shade
    }

    static void Door(SKCanvas canvas)
    {
        using var door = Svg("M-37 12V-80A37 37 0 0 1 37-80V12Z");
        canvas.RoundedShape(door, 12, Wood.Lighter(0.2f), Wood.Mix(Shadow, 0.3f));
        canvas.Shape(door, Colors("4FC4B0 2A8E96"));
        canvas.Disc(25, -36, 5, Colors("FFF0A0 E8A030"));
        foreach (var (x, y) in new[] { (-11, -74), (11, -74), (0, -55) }) // a piece of honeycomb
        {
            using var cell = Polygon([.. Enumerable.Range(0, 6).Select(i => OnCircle(x, y, 10.5f, i * 60 + 30))]);
            canvas.RoundedShape(cell, 3, Colors("FFF3A8 FFB63A"));
        }
    }

    /// <summary>Whoever lives like a bee has some left over: it runs down from the top.</summary>
    static void Honey(SKCanvas canvas)
    {
        using var honey = Svg("M-26-436Q0-450 26-436Q34-414 66-404Q104-396 106-372Q110-330 98-328Q86-328 84-356Q80-374 66-370Q56-366 58-336Q58-318 47-318T36-338Q36-362 18-362Q0-362-2-340Q-4-326-14-328T-24-350Q-26-368-42-364Q-54-360-54-314Q-54-286-67-286T-80-314Q-80-352-90-352Q-98-350-98-336Q-100-326-107-328Q-116-332-110-370Q-104-396-66-404Q-34-414-26-436Z");
        using (canvas.At(3, 8)) canvas.ShapeLine(honey, 6, Hex("7A3A2A", 120), blur: 5);
        canvas.Shape(honey, Colors("FFF6B0 FFD24A FFB42E F08E1E"));
        // The clip holds until the method ends. The line shifted up and to the left therefore
        // darkens only the inner right and lower rims, and the highlights can't run over the edge.
        using var clip = canvas.Inside(honey);
        using (canvas.At(-3, -4)) canvas.ShapeLine(honey, 6, Hex("E07A1A", 120), blur: 4);
        foreach (var (x, y, half, turn) in ((int, int, int, int)[])[(-70, -388, 26, -22), (0, -424, 14, 0), (-67, -306, 4, 90), (47, -336, 4, 90)])
            using (canvas.At(x, y, turn)) canvas.Oval(0, 0, half, 5, White.WithAlpha(210), blur: 1);
    }

    static void HolesInRoof(SKCanvas canvas)
    {
        using var holes = Svg("M-125-250L-95-282L-61-268L-67-230L-103-214L-121-226ZM77-330L109-346L129-318L117-288L85-292Z");
        canvas.RoundedShape(holes, 10, Hex("3A2244"), Hex("5A3A5C"));
        using var clip = canvas.Inside(holes);
        // The rafters are drawn across the whole roof, but the clip lets them show only inside the
        // two holes.
        for (var x = -145; x < 145; x += 24) canvas.Straight(x, -200, x + 20, -360, 6, Wood);
    }

    static void Abandoned(SKCanvas canvas)
    {
        canvas.BoardedUp(0, 12, 60, 215);
        // The nest belongs on the stone pillar, which also has x 101, so the two have to move
        // together.
        canvas.Thing("nest-with-eggs", 101, -462, 74);
        using var faded = canvas.Fading(true);
        // The fixed seed repeats the same tufts at each drawing; all five draw from this one
        // generator, so their order matters too.
        var chance = new Random(5);
        foreach (var (x, y) in new[] { (-145, -196), (45, -160), (155, -196), (-45, -372), (195, -114) })
            canvas.GrassTuft(x, y, 34, Hex("7C8A5C"), chance);
    }
}
