/*
 * Draws one giant vine as an extension on the canvas, in a healthy and a worn state. LampVine
 * moves the origin to the foot and paints from back to front: shadow, two stems, fruit, leaves.
 * The flag isWorn picks the fruit, Shining for the glowing bunch or Sour for a small dull one, and
 * Crown follows in both cases so that its leaves cover the top of the fruit. No state is kept
 * between calls.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The oldest vine of the hill. It bears a single bunch, as large as a house, and every grape of it is a lamp.</summary>
static class LampVineArt
{
    /// <summary>
    /// Distance between neighbouring grapes in a row. The radius is 0.57 of it, about 30, so grapes
    /// 53 apart overlap and leave no gaps.
    /// </summary>
    const float Pitch = 53;

    static readonly SKColor Bark = Hex("A8705C"), Leaf = Hex("6CBC40"), Withered = Hex("A89A78");

    /// <summary>From the outermost grape to the innermost.</summary>
    static readonly SKColor[] Glass = Colors("6C34D4 A032D0 E03CB0 FF5C90 FF9A50");

    /// <summary>It hangs above (x, foot), 470 high and 280 wide with its leaves.</summary>
    public static void LampVine(this SKCanvas canvas, float x, float foot, bool isWorn)
    {
        using var place = canvas.At(x, foot);
        canvas.GroundShadow(-56, 6, 40);
        var bark = isWorn ? Bark.Mix(Hex("6A5C8C"), 0.5f) : Bark;
        foreach (var (way, width) in new[]
        {
            ("M-36 12C-50-76-114-104-122-190C-128-270-116-420-20-420Q10-420 4-380", 25f),
            ("M-66 14C-108-60-74-96-86-160C-94-210-130-220-126-290C-120-440 40-470 108-404", 17),
        })
        {
            using var stem = Svg(way);
            canvas.BentRod(stem, width, bark);
        }
        if (isWorn) Sour(canvas);
        else Shining(canvas);
        Crown(canvas, isWorn);
    }

    static void Shining(SKCanvas canvas)
    {
        int[] rows = [3, 4, 5, 4, 3, 2, 1];
        using var bunch = new SKPathBuilder();
        // The rear grapes go first so that the front ones cover them. A rear row has one grape
        // fewer and sits in the gaps: a row of 5 puts its front grapes at -106 to 106 and its rear
        // ones at -79.5 to 79.5.
        foreach (var behind in new[] { true, false })
            foreach (var (row, count) in rows.Index())
                for (var i = 0; i < count - (behind ? 1 : 0); i++)
                {
                    var aside = (i - (count - (behind ? 2 : 1)) / 2f) * Pitch;
                    var y = -364 + row * Pitch * 0.9f + MathF.Abs(aside) * -0.1f - (behind ? Pitch * 0.45f : 0);
                    Grape(canvas, aside, y, behind ? 0.16f : 0);
                    bunch.AddCircle(aside, y, Pitch * 0.57f);
                }
        using var grapes = bunch.Detach();
        // The last glow is clipped to the circles collected above, so the bunch lights up as one
        // body and the air around it stays dark.
        using var inside = canvas.Inside(grapes);
        using var lit = canvas.Shining();
        canvas.Glow(0, -250, 140, Hex("8C7040"), Hex("5C3418"), Hex("1C0806"), Hex("000000"));
    }

    static void Grape(SKCanvas canvas, float x, float y, float shade)
    {
        // Nearness to the heart of the bunch, as a position in Glass. The cap of 0.99 gives at
        // most 3.96, which keeps the index near + 1 within the five colours.
        var near = Math.Clamp(1.06f - new SKPoint(x, (y + 256) * 0.8f).Length / 150, 0, 0.99f) * (Glass.Length - 1);
        var color = Glass[(int)near].Mix(Glass[(int)near + 1], near % 1).Mix(Hex("4A2088"), shade);
        const float radius = Pitch * 0.57f;
        canvas.Disc(x, y, radius + 1.5f, color.Mix(Hex("3A1878"), 0.45f));
        canvas.Ball(x, y, radius, color.Lighter(0.3f), color.Mix(Hex("5A1C98"), 0.2f));
        canvas.Glow(x + 3, y + 7, radius * 0.82f, Hex("FFF0A0", 170), Hex("FFC070", 70), Hex("FF9080", 0));
        using (canvas.At(x - 10, y - 13, turn: -35)) canvas.Oval(0, 0, 8, 4.6f, White.WithAlpha(235));
    }

    /// <summary>What it has borne for years: enough for one wren.</summary>
    static void Sour(SKCanvas canvas)
    {
        canvas.GrapeBunch(2, -380, 120, VineyardArt.SourGrape.Mix(Hex("7C78A8"), 0.4f));
        canvas.Cobweb(-96, -372, 74);
    }

    static void Crown(SKCanvas canvas, bool isWorn)
    {
        // A worn vine keeps the leaves with index 1, 4 and 7, at 0.7 of their size.
        foreach (var (i, (x, y, size, turn)) in new[]
        {
            (-112, -330, 78, 214), (104, -398, 84, 128), (-92, -404, 92, 250), (70, -436, 92, 98), (-42, -432, 104, 300), (36, -420, 104, 62),
            (-4, -410, 110, 184), (-122, -190, 52, 250), (-70, -70, 50, 60),
        }.Index())
            if (!isWorn || i % 3 == 1) canvas.VineLeaf(x, y, isWorn ? size * 0.7f : size, turn, isWorn ? Withered : Leaf.Lighter(i % 2 * 0.1f));
    }
}
