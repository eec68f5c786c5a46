/*
 * Paints a round embroidery hoop lying flat, first empty and then sewn. QuiltHoop draws the frame,
 * the linen and the pencilled plan; SewnQuilt lays coloured patches and a felt road over the same
 * disc, without a frame, so it belongs on top of the first. Both move to (X, Y), flatten, clip to
 * Disc and turn by Turn before walking through Patches, and so the wool lands exactly on its drawn
 * squares.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>An island that is a round frame for needlework. In it lies what the whole story has sewn: a town to play on, with a road around its square.</summary>
static class QuiltHoopArt
{
    /// <summary>
    /// The linen reaches from x 4 to 1076, and from y about 948 to 1576, since 536 * 0.585 is 314.
    /// </summary>
    public const float X = 540, Y = 1262, HalfWidth = 536, Flatness = 0.585f;

    const float Patch = 126;

    /// <summary>
    /// The road's middle line has radius 362 and its centre is 50 off the middle of the cloth. Its
    /// outer edge is therefore at most 50 + 362 + 39 = 451 away, well inside 536.
    /// </summary>
    const float Road = 362, RoadFoot = 50, RoadWidth = 78;

    static readonly SKColor[] Wool = Colors("FF98B0 FFC094 C4A4F8 FFD898 98C4F8 FFACD0");

    /// <summary>The frame with its linen, on which somebody has drawn what is still to be sewn.</summary>
    public static void QuiltHoop(this SKCanvas canvas)
    {
        using (var place = canvas.At(X, Y + 34))
        {
            canvas.Scale(1, Flatness);
            canvas.Oval(0, 84, HalfWidth + 66, HalfWidth + 50, Hex("0C1458", 150), blur: 26);
            canvas.OvalLine(0, 60, HalfWidth + 34, HalfWidth + 34, 12, Hex("C8F0FF", 150));
        }
        // Fourteen discs, the lowest and darkest first; each higher one leaves a strip of the last
        // in sight, and together they look like a thick wooden rim.
        for (var down = 52; down >= 0; down -= 4)
        {
            using var ring = canvas.At(X, Y + down);
            canvas.Scale(1, Flatness);
            canvas.Disc(0, 0, HalfWidth + 30, Hex("F0B070").Mix(Hex("6A3474"), 0.35f + down * 0.012f));
        }
        // Flatten first, turn later: the cloth then turns within its own plane instead of tilting
        // the flat oval.
        using var flat = canvas.At(X, Y);
        canvas.Scale(1, Flatness);
        canvas.Disc(0, 0, HalfWidth + 30, Hex("FFD89A"), Hex("F0A868"));
        canvas.OvalLine(0, 0, HalfWidth + 20, HalfWidth + 20, 5, Hex("FFF4D0", 200));
        canvas.OvalLine(0, 0, HalfWidth + 10, HalfWidth + 10, 4, Hex("9A5068", 170));
        canvas.Disc(0, 0, HalfWidth, Hex("F4D8EC"), Hex("D8B4E4"));
        using var cloth = canvas.Inside(Disc());
        canvas.RotateDegrees(Turn);
        foreach (var (x, y, _) in Patches())
        {
            using var square = Svg($"M{x} {y}h{Patch}v{Patch}h{-Patch}Z");
            canvas.Stitch(square, 3, Hex("8A6CC0", 130));
        }
        canvas.OvalLine(0, RoadFoot, Road, Road, RoadWidth, Hex("B496D0"));
        foreach (var side in (int[])[-1, 1]) canvas.OvalLine(0, RoadFoot, Road + side * RoadWidth / 2, Road + side * RoadWidth / 2, 4, Hex("8A6CC0", 110));
    }

    const float Turn = 38;

    /// <summary>All patches in their colours, each with its seam of gold.</summary>
    public static void SewnQuilt(this SKCanvas canvas)
    {
        using var flat = canvas.At(X, Y);
        canvas.Scale(1, Flatness);
        using (canvas.Inside(Disc()))
        {
            using var turned = canvas.At(0, 0, Turn);
            // Two rounds, because a patch drawn after its neighbour's seam would cover half of it.
            foreach (var (x, y, number) in Patches()) Sewn(canvas, x, y, number);
            foreach (var (x, y, _) in Patches())
            {
                // Left and top edges only, so a shared seam is sewn once. The outermost right and
                // bottom edges stay bare, but they lie beyond the clip.
                using var corner = Svg($"M{x} {y + Patch}V{y}H{x + Patch}");
                canvas.ShapeLine(corner, 12, Hex("A0306C", 70), blur: 4);
                canvas.Stitch(corner, 4, Hex("FFE8A8", 190));
            }
            FeltRoad(canvas);
        }
        canvas.Glow(0, 0, HalfWidth, Hex("7A3CA0", 0), Hex("7A3CA0", 20), Hex("6A2C98", 90));
    }

    /// <summary>One drives around the lady.</summary>
    static void FeltRoad(SKCanvas canvas)
    {
        // From wide to narrow: shadow 90, pale border 86, felt 72, which leaves 7 of border on
        // each side.
        canvas.OvalLine(0, RoadFoot + 6, Road, Road, RoadWidth + 12, Hex("6A2C88", 70));
        canvas.OvalLine(0, RoadFoot, Road, Road, RoadWidth + 8, Hex("FFE6C8"));
        canvas.OvalLine(0, RoadFoot, Road, Road, RoadWidth - 6, Hex("9C84DC"));
        using var middle = new SKPathBuilder();
        middle.AddCircle(0, RoadFoot, Road);
        using var line = middle.Detach();
        canvas.Stitch(line, 8, Hex("FFF0D0"));
    }

    static void Sewn(SKCanvas canvas, float x, float y, int number)
    {
        // Number is never negative, so the remainder is a valid index. Along a row it alternates
        // between two wools, 0 and 3 in the first, and the next row moves on to 1 and 4.
        var wool = Wool[number % Wool.Length].Mix(Hex("D070A8"), 0.22f);
        var box = SKRect.Create(x, y, Patch, Patch);
        canvas.Box(box, 5, wool.Mix(Hex("B04C98"), 0.24f));
        using var stitches = new SKPathBuilder();
        const float stitch = 14;
        // Twelve rows of nine V-shaped stitches. The last row starts at 121 and dips to 130, past
        // the 126 of the patch, hence the clip below.
        for (var row = y; row < y + Patch; row += 11)
            for (var column = x; column < x + Patch - 1; column += stitch)
            {
                stitches.MoveTo(column + 2, row);
                stitches.LineTo(column + stitch / 2, row + 9);
                stitches.LineTo(column + stitch - 2, row);
            }
        using var knit = stitches.Detach();
        using (canvas.Inside(box)) canvas.ShapeLine(knit, 6, wool);
    }

    static IEnumerable<(float X, float Y, int Number)> Patches()
    {
        // Ten by ten patches reach 630 from the middle on each side, more than the 536 of the
        // linen, so no turn can leave a bare corner.
        const int half = 5;
        for (var row = -half; row < half; row++)
            for (var column = -half; column < half; column++)
                yield return (column * Patch, row * Patch, (row + half) * 13 + (column + half) * 3);
    }

    /// <summary>
    /// A new path at each call, in the units before flattening.
    /// </summary>
    static SKPath Disc()
    {
        using var disc = new SKPathBuilder();
        disc.AddCircle(0, 0, HalfWidth);
        return disc.Detach();
    }
}
