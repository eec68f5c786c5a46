/*
 * Draws a slide around the point below its middle, in units that make it 200 wide and are scaled
 * to the width asked for. GardenSlide calls Tower, Chute and Roof inside one Sunlit block;
 * isAsleep swaps the single chute for two pieces and leaves the roof out.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A slide with a little roof. Asleep, its chute has broken in two, and roof and rungs are gone.</summary>
static class GardenSlideArt
{
    /// <summary>(x, y) is the ground below its middle.</summary>
    public static void GardenSlide(this SKCanvas canvas, float x, float y, float width, bool isAsleep)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.GroundShadow(-50, 0, 48);
        canvas.GroundShadow(70, 0, 40);
        canvas.Sunlit(new(-104, -200, 112, 8), isAsleep, () =>
        {
            canvas.Straight(42, -46, 42, -2, 10, Hex("2C88C8"));
            Tower(canvas, isAsleep);
            if (isAsleep)
            {
                Chute(canvas, "M-36-116C-8-115 4-94 16-72");
                Chute(canvas, "M40-12Q76-30 98-10");
            }
            else
            {
                Chute(canvas, "M-36-116C14-114 18-64 46-36C60-22 74-16 96-16");
                Roof(canvas);
            }
        });
        if (isAsleep) canvas.Climber("M-100 4Q-90-50-72-80Q-60-110-74-140", 12, LeafageArt.Ivy);
    }

    static void Tower(SKCanvas canvas, bool isWorn)
    {
        // Of five rungs only 0 and 3 stay on the worn tower, at y -18 and -81. The left ends move
        // in by 4 per rung, after the post that leans from x -94 to -74.
        for (var rung = 0; rung < 5; rung++)
            if (!isWorn || rung is 0 or 3) canvas.Straight(-90 + rung * 4, -18 - rung * 21, -40, -18 - rung * 21, 9, Hex("FFE6A8"));
        foreach (var (foot, top) in new[] { (-94, -74), (-38, -38) })
        {
            canvas.Straight(foot, -2, top, isWorn ? -138 : -160, 12, Hex("2C88C8"));
            canvas.Straight(foot - 2, -4, top - 2, isWorn ? -138 : -160, 5, Hex("7FD8FF"));
        }
        canvas.Straight(-76, -116, -34, -116, 13, Hex("FFD78A"));
    }

    static void Chute(SKCanvas canvas, string way)
    {
        using var line = Svg(way);
        // Painted from the far rim to the near one, each band offset by its own down: -13 moves up
        // by 13 and right by 6.5, 8 moves down by 8 and left by 4. Later bands cover the edges of
        // earlier ones.
        foreach (var (down, width, color) in new[] { (-13, 10, "D8385E"), (-4, 22, "FFB62E"), (-6, 12, "FFE27A"), (8, 13, "E8406A"), (6, 5, "FF94AC") })
        {
            using var part = canvas.At(-down * 0.5f, down);
            canvas.ShapeLine(line, width, Hex(color));
        }
    }

    static void Roof(SKCanvas canvas)
    {
        using var roof = Svg("M-104-150Q-72-160-56-192Q-40-160-10-150Q-56-138-104-150Z");
        canvas.RoundedShape(roof, 6, Colors("FFE27A FF9A3C"));
        canvas.Disc(-56, -194, 7, Colors("FF94AC E8406A"));
    }
}
