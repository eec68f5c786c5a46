/*
 * Draws a round, flattened hoop in two layers that share centre, flatness, turn, clip and grid of
 * patches, so that sewn patches fall exactly on the squares outlined on the linen. QuiltHoop
 * paints the shadow, the thick frame, the linen and the outlines. SewnQuilt paints only the
 * coloured patches, their seams and a darker rim, so it belongs on top of the hoop. The number of
 * a patch decides its wool and whether it may carry an emblem, and which.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>An island that is a round frame for needlework. What the whole story has sewn lies in it.</summary>
static class QuiltHoopArt
{
    /// <summary>
    /// The centre and half width are in canvas units. Flatness squeezes the height, so the cloth is
    /// 536 wide by half and about 314 high by half.
    /// </summary>
    public const float X = 540, Y = 1262, HalfWidth = 536, Flatness = 0.585f;

    const float Patch = 126;

    static readonly SKColor[] Wool = Colors("FF7C90 FFB070 B48CF4 FFD07C FF94BC 84B4FA");

    /// <summary>What each of the places is known for.</summary>
    static readonly string[] Emblems =
    [
        "strawberry", "honey-pot", "jack-o-lantern", "lotus", "gem-stone", "cupcake", "maple-leaf", "snowflake", "grapes", "castle",
        "teapot", "crown", "candy", "fox", "lollipop", "spiral-shell", "candle", "carrot", "tropical-fish", "mushroom", "bell",
        "rainbow", "sunflower", "cherry-blossom", "open-book", "violin", "butterfly", "pie", "birthday-cake", "balloon",
    ];

    /// <summary>The frame with its linen, on which somebody has drawn what is still to be sewn.</summary>
    public static void QuiltHoop(this SKCanvas canvas)
    {
        using (var place = canvas.At(X, Y + 34))
        {
            canvas.Scale(1, Flatness);
            canvas.Oval(0, 84, HalfWidth + 66, HalfWidth + 50, Hex("0C1458", 150), blur: 26);
            canvas.OvalLine(0, 60, HalfWidth + 34, HalfWidth + 34, 12, Hex("C8F0FF", 150));
        }
        // Fourteen discs, painted from 52 units down up to 0 and getting lighter on the way, build
        // up the thickness of the frame.
        for (var down = 52; down >= 0; down -= 4)
        {
            using var ring = canvas.At(X, Y + down);
            canvas.Scale(1, Flatness);
            canvas.Disc(0, 0, HalfWidth + 30, Hex("F0B070").Mix(Hex("6A3474"), 0.35f + down * 0.012f));
        }
        using var flat = canvas.At(X, Y);
        canvas.Scale(1, Flatness);
        canvas.Disc(0, 0, HalfWidth + 30, Hex("FFD89A"), Hex("F0A868"));
        canvas.OvalLine(0, 0, HalfWidth + 20, HalfWidth + 20, 5, Hex("FFF4D0", 200));
        canvas.OvalLine(0, 0, HalfWidth + 10, HalfWidth + 10, 4, Hex("9A5068", 170));
        canvas.Disc(0, 0, HalfWidth, Hex("F4D8EC"), Hex("D8B4E4"));
        // The clip is set after the squeeze, so a plain circle fits the flattened linen. It is
        // needed because the grid reaches past the rim.
        using var cloth = canvas.Inside(Disc());
        canvas.RotateDegrees(Turn);
        foreach (var (x, y, _) in Patches())
        {
            using var square = Svg($"M{x} {y}h{Patch}v{Patch}h{-Patch}Z");
            canvas.Stitch(square, 3, Hex("8A6CC0", 130));
            canvas.OvalLine(x + Patch / 2, y + Patch / 2, 26, 26, 3, Hex("8A6CC0", 60));
        }
    }

    const float Turn = 38;

    static readonly SKColorFilter Felt = ColorChange.Mute(0.9f, 1, 0.94f, 0.96f);

    /// <summary>All patches in their colours, each with its seam of gold.</summary>
    public static void SewnQuilt(this SKCanvas canvas)
    {
        using var flat = canvas.At(X, Y);
        canvas.Scale(1, Flatness);
        using (canvas.Inside(Disc()))
        {
            using var turned = canvas.At(0, 0, Turn);
            foreach (var (x, y, number) in Patches()) Sewn(canvas, x, y, number);
            // A second round, since a patch painted later would cover the seams of its neighbours.
            // Each patch gives only its left and upper side; the other two belong to the patches
            // next to it.
            foreach (var (x, y, _) in Patches())
            {
                using var corner = Svg($"M{x} {y + Patch}V{y}H{x + Patch}");
                canvas.ShapeLine(corner, 12, Hex("A0306C", 70), blur: 4);
                canvas.Stitch(corner, 5, Hex("FFD66A"));
            }
        }
        canvas.Glow(0, 0, HalfWidth, Hex("7A3CA0", 0), Hex("7A3CA0", 20), Hex("6A2C98", 90));
    }

    static void Sewn(SKCanvas canvas, float x, float y, int number)
    {
        var wool = Wool[number % Wool.Length].Mix(Hex("C0649C"), 0.36f);
        var box = SKRect.Create(x, y, Patch, Patch);
        canvas.Box(box, 5, wool.Mix(Hex("7A2C7C"), 0.22f));
        using var stitches = new SKPathBuilder();
        const float stitch = 14;
        // Nine stitches of 14 fill the 126 of a patch. The twelfth row starts at 121 and reaches
        // 130, so the knitting is clipped to the box below.
        for (var row = y; row < y + Patch; row += 11)
            for (var column = x; column < x + Patch - 1; column += stitch)
            {
                stitches.MoveTo(column + 2, row);
                stitches.LineTo(column + stitch / 2, row + 9);
                stitches.LineTo(column + stitch - 2, row);
            }
        using var knit = stitches.Detach();
        using (canvas.Inside(box)) canvas.ShapeLine(knit, 6, wool);
        // Where the middle of the patch lies once the quilt is turned. Emblems go only to odd
        // numbers at least 350 to the left or right: number 63, at column 3 and row -2, has its
        // middle at x = 464 and gets 63 % 30 = 3, the lotus.
        var middle = SKMatrix.CreateRotationDegrees(Turn).MapPoint(x + Patch / 2, y + Patch / 2);
        if (number % 2 == 0 || Math.Abs(middle.X) < 350) return; // things stand on the others
        // Turning back by the same angle sets the emblem upright, though it is still flattened
        // with the cloth.
        using var upright = canvas.At(x + Patch / 2, y + Patch / 2, -Turn);
        canvas.Oval(0, 0, 47, 47, wool.Lighter(0.5f).WithAlpha(200));
        canvas.Thing(Emblems[number % Emblems.Length], 0, 0, 70, filter: Felt);
    }

    static IEnumerable<(float X, float Y, int Number)> Patches()
    {
        const int half = 5;
        // Ten by ten patches reach 630 from the middle, enough to cover the circle of 536 at any
        // turn. The number grows by 3 along a row and by 13 from row to row, both odd, so odd and
        // even numbers alternate like a chessboard.
        for (var row = -half; row < half; row++)
            for (var column = -half; column < half; column++)
                yield return (column * Patch, row * Patch, (row + half) * 13 + (column + half) * 3);
    }

    static SKPath Disc()
    {
        using var disc = new SKPathBuilder();
        disc.AddCircle(0, 0, HalfWidth);
        return disc.Detach();
    }
}
