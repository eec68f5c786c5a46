/*
 * Paints an empty room around one height, the line where wall meets floor. DrawRoom's order
 * counts: the panelling covers the foot of the wallpaper, the shade falls on the boards, and the
 * rug lies on top. The accent colours wallpaper and rug, while the wood keeps its own tones.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The indoor counterpart of sky and ground: wallpaper, panelling, floorboards and a rug.</summary>
static class RoomArt
{
    /// <summary>Floor is the height at which the wall ends.</summary>
    public static void DrawRoom(this SKCanvas canvas, SKColor accent, float floor)
    {
        Wallpaper(canvas, accent, floor);
        Panelling(canvas, floor);
        Floorboards(canvas, floor);
        canvas.Box(new(0, floor, 1080, floor + 120), 0, Ink.WithAlpha(90), Ink.Clear()); // the wall's shade
        Rug(canvas, accent, floor + 420);
    }

    static void Wallpaper(SKCanvas canvas, SKColor accent, float floor)
    {
        const float stripe = 47;
        canvas.Backcloth(0, floor, [.. Colors("F7C9A8 FBDDBE FFEED6").Select(color => color.Mix(accent, 0.14f))]);
        for (var column = 0; column < 12; column++)
        {
            var left = column * stripe * 2 - 10;
            canvas.Box(new(left, SceneFrame.Top, left + stripe, floor), 0, White.WithAlpha(64));
            // Even rows put the dot in the middle of the gap, odd rows on the next stripe. The bit
            // test also gives 1 for -3, where a remainder would give -1.
            for (var row = -3; row < 14; row++)
                canvas.Disc(left + stripe * (1.5f + (row & 1)), row * 86 + 40, 9, accent.WithAlpha(60));
        }
    }

    static void Panelling(SKCanvas canvas, float floor)
    {
        var wood = Hex("C99A6A");
        canvas.Box(new(0, floor - 190, 1080, floor), 0, Colors("FFF8EC EBD0AC"));
        canvas.Box(new(0, floor - 198, 1080, floor - 186), 0, wood);
        // Eight frames of 104 at steps of 136 run from 12 to 1068, which leaves equal margins.
        for (var i = 0; i < 8; i++) canvas.BoxLine(Around(64 + i * 136, floor - 100, 104, 130), 12, 5, Hex("D9B68C"));
        canvas.Box(new(0, floor - 14, 1080, floor + 2), 0, wood);
    }

    /// <summary>The gaps run towards one point far behind the wall, so the floor looks deep.</summary>
    static void Floorboards(SKCanvas canvas, float floor)
    {
        var gap = Hex("7A4A24", 120);
        canvas.Box(new(0, floor, 1080, SceneFrame.Bottom), 0, Colors("EDB878 B0703A"));
        // The lines are 70 apart at the wall and 240 at the bottom.
        for (var i = -14; i <= 14; i++) canvas.Straight(540 + i * 70, floor, 540 + i * 240, SceneFrame.Bottom, 4, gap);

        var y = floor;
        for (var row = 0; row < 11; row++)
        {
            // Rows get deeper towards the viewer: they end 34, 92 and 174 below the wall.
            y += 34 + row * 24;
            var board = 70 + 140 * (y - floor) / (1920 - floor);
            // A joint at every third board, moved by one board per row so that the ends do not
            // line up.
            for (var i = -9; i < 9; i++)
                if ((row + i) % 3 == 0) canvas.Straight(540 + i * board, y, 540 + (i + 1) * board, y, 4, gap);
        }
    }

    static void Rug(SKCanvas canvas, SKColor accent, float y)
    {
        using var place = canvas.At(540, y);
        // Comes after the move to the rug's middle, so the squash leaves that point in place; the
        // radius of 470 becomes about 197 in height.
        canvas.Scale(1, 0.42f); // a circle seen from the side
        canvas.Oval(0, 40, 470, 470, Ink.WithAlpha(70), blur: 14);
        canvas.Disc(0, 0, 470, accent.Darker(0.12f));
        canvas.Disc(0, 0, 420, accent.Lighter(0.25f));
        // With corners of half its width this box is a circle, between the discs of 420 and 300.
        canvas.DashedBox(Around(0, 0, 740, 740), 370, 12, Hex("FFF0D8"));
        canvas.Disc(0, 0, 300, accent.Lighter(0.5f));
    }
}
