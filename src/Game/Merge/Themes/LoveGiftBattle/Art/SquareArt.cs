/*
 * Paints the surroundings of the Sweetheart Square board and hands them to the look as pictures.
 * Register is the way in: it passes Square and Banner as the place, Check as the painter of one
 * cloth cell, and Railing as a picture of its own. The painters keep no state and work from back
 * to front, so the order of their calls decides what covers what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Sweetheart Square as a place: a checked café cloth below a balcony among blossoms.</summary>
static class SquareArt
{
    static readonly SKColor[] Sky = Colors("6FC0FF C4E8FF FFE4EE"), Wall = Colors("FFF0DC FAD4B4");

    public static void Register(MergeLook look)
    {
        PropArt.AddPlace(look, Square, Banner);
        // The 6 and 7 repeat BoardRow and BoardCol of MergeActivity_LoveGiftBattle and have to
        // change with them.
        PlaceArt.AddCloth(look, 6, 7, Check, "red-heart", border: 28);
        Pictures.Add(look.Picture("Railing"), 700, 120, Railing, margin: 60);
    }

    static void Square(SKCanvas canvas)
    {
        canvas.Backcloth(0, 740, Sky);
        canvas.Cloud(120, 150, 280, White.WithAlpha(220));
        canvas.Cloud(960, 90, 240, White.WithAlpha(220));
        canvas.Box(new(150, 200, 930, 760), 0, Wall);
        canvas.Outline("M110 214L220 60H860L970 214Z", Colors("F2808A C8405A"));
        // y % 100 is 40 and 90 in turn, so rows start at x 210 or 260 and the bricks are
        // staggered. The rightmost starts at 860 and ends at 916, inside the wall's edge of 930.
        for (var y = 240; y < 740; y += 50)
            for (var x = 170 + y % 100; x < 880; x += 130) canvas.Box(new(x, y, x + 56, y + 20), 6, Hex("E8B08C", 70));
        // The doorway runs down to 900 so that the ground, painted later from 730, hides its
        // rounded lower end.
        canvas.Box(new(366, 326, 714, 900), 170, White);
        canvas.Box(new(384, 344, 696, 900), 156, Colors("8FD0F8 E4F6FF"));
        foreach (var x in new[] { 270, 734 })
        {
            canvas.Box(new(x, 400, x + 76, 720), 12, Colors("8FDCC0 4CB094"));
            for (var y = 424; y < 700; y += 26) canvas.Straight(x + 14, y, x + 62, y, 6, Hex("2E8A70", 120));
        }
        canvas.Box(new(0, 730, 1080, SceneFrame.Bottom), 0, Colors("F2D4C4 D9A8A4"));
        canvas.Stand("deciduous-tree@pink", 50, 770, 400);
        canvas.Stand("deciduous-tree@pink", 1030, 770, 400);
        // y % 124 is 28 and 90 in turn, so rows start at -96 or -34: shifted by half a stone, and
        // begun off the canvas to leave no gap at the left.
        for (var y = 1640; y < SceneFrame.Bottom; y += 62)
            for (var x = y % 124 - 124; x < 1080; x += 124) canvas.Box(new(x, y, x + 114, y + 52), 24, Colors("FBE4D8 E8BCB4"));
    }

    static void Banner(SKCanvas canvas)
    {
        canvas.Box(Around(0, 0, 800, 380), 0, Sky);
        canvas.Box(new(-400, 130, 400, 190), 0, Colors("F2D4C4 D9A8A4"));
        canvas.Stand("deciduous-tree@pink", -310, 160, 250);
        canvas.Stand("deciduous-tree@pink", 310, 160, 250);
        for (var stripe = 0; stripe < 10; stripe++)
            canvas.Box(new(-400 + stripe * 80, -240, -320 + stripe * 80, -136), 38, stripe % 2 == 0 ? Colors("FF8FB8 E8487E") : Wall);
    }

    static void Railing(SKCanvas canvas)
    {
        // Posts come before the rail, which then covers their tops.
        for (var x = -320; x <= 320; x += 64) canvas.Box(Around(x, 4, 30, 96), 15, Colors("FFFFFF E4C8C0"));
        canvas.BoxShadow(Around(0, -42, 700, 30), 14, 6, 5);
        canvas.Box(Around(0, -42, 700, 30), 14, Colors("FFFFFF F0D8CC"));
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, size) in new[] { (340, -56, 74), (296, -44, 56), (352, -4, 56), (312, 6, 44) })
                canvas.Thing(size > 60 ? "hibiscus" : "cherry-blossom", side * x, y, size, shadow: 3);
    }

    static void Check(SKCanvas canvas, SKRect square, bool isOther)
    {
        canvas.Box(square, 0, isOther ? Colors("FFE0E6 FFD2DC") : Colors("FFFFFF FFF6F4"));
        // Width bounds the lines in both directions, so the cell has to be as high as it is wide.
        for (var step = 12; step < square.Width; step += 24)
        {
            canvas.Straight(square.Left + step, square.Top, square.Left + step, square.Bottom, 2, Hex("F2A0B4", 36));
            canvas.Straight(square.Left, square.Top + step, square.Right, square.Top + step, 2, Hex("F2A0B4", 36));
        }
    }
}
