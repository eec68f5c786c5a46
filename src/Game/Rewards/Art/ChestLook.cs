/*
 * Paints the parts of a large chest for ChestFigure: body, closed lid, lining of the opened lid,
 * and the coins or cushion inside. The trim picks the ornaments, and Planks also brings a flat lid
 * and wood in place of gold on straps, bands and the lining's edge. PaintBody and PaintLid share
 * Wall for the surface with its seams and straps, then lay a Band over it. Heights count downwards
 * from the mouth at 0, so the lid lies at negative ones and the body mostly at positive ones.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Rewards;

/// <summary>
/// Stitches goes without seams and straps, Leaves adds a vine to the strapped chest, and Planks
/// makes the crate.
/// </summary>
public enum ChestTrim { Straps, Stitches, Leaves, Planks }

/// <summary>The dye of a large chest and what adorns it. It is painted around the middle of its mouth.</summary>
public sealed record ChestLook(Skin Dye, ChestTrim Trim = ChestTrim.Straps)
{
    public static readonly ChestLook Velvet = new(
        Skin.Violet with { Top = Hex("D66BD8"), Bottom = Hex("9A32AC"), Lip = Hex("701F8C"), Rim = Hex("42105A") }, ChestTrim.Stitches);
    public static readonly ChestLook Leafy = new(Skin.Green, ChestTrim.Leaves);
    public static readonly Skin Wood = Skin.Yellow with
    {
        Top = Hex("F0B872"), Bottom = Hex("CE8A44"), Lip = Hex("B87333"), Rim = Hex("6E3B14"),
    };

    /// <summary>
    /// From light to dark. Rivet takes the second by its index, so at least two have to stay.
    /// </summary>
    internal static readonly SKColor[] Gold = Colors("FFF6A8 FFCB3A F0961A");
    internal static readonly SKColor GoldEdge = Hex("8F4506");

    bool IsCrate => Trim == ChestTrim.Planks;

    /// <summary>
    /// The highest point, -104 for the crate and -176 for the dome, is repeated in PaintLid as the
    /// top of its wall; both have to change together.
    /// </summary>
    string LidOutline =>
        IsCrate ? "M-232 0V-58L-204-104H204L232-58V0Z" : "M-226 0V-50C-226-150-170-176-90-176H90C170-176 226-150 226-50V0Z";

    internal void PaintBody(SKCanvas canvas)
    {
        // The feet span 200 to 244 and come first, so that the body, which ends at 222, covers
        // their upper half.
        foreach (var x in (int[])[-176, 176]) Plate(canvas, Around(x, 222, 84, 44), 18);
        using var body = Svg("M-224 0H224L212 200Q210 222 186 222H-186Q-210 222-212 200Z");
        Wall(canvas, body, Dye.Bottom.Lighter(0.12f), Dye.Lip, 0, 222);
        if (Trim == ChestTrim.Stitches) canvas.Stitches(new(-188, 52, 188, 198), 22, GoldThread);
        if (Trim == ChestTrim.Leaves) Vine(canvas, 150);
        // Has to come before the lock, whose shield begins at -14 and lies on top of the band.
        Band(canvas, new(-242, -12, 242, 34));
        if (IsCrate) Label(canvas);
        else Lock(canvas);
    }

    internal void PaintLid(SKCanvas canvas)
    {
        using var lid = Svg(LidOutline);
        Wall(canvas, lid, Dye.Top, Dye.Bottom, IsCrate ? -104 : -176, 0);
        using (canvas.Inside(lid)) canvas.Oval(-30, IsCrate ? -96 : -156, 170, 22, White.WithAlpha(120), blur: 5);
        if (Trim == ChestTrim.Stitches) canvas.Stitches(new(-192, -148, 192, -52), 48, GoldThread);
        if (Trim == ChestTrim.Stitches) canvas.GoldStar(0, -102, 44);
        if (Trim == ChestTrim.Leaves) Vine(canvas, -104);
        Band(canvas, new(-240, -40, 240, -4));
    }

    /// <summary>The lid thrown back, seen from inside.</summary>
    internal void PaintLining(SKCanvas canvas)
    {
        using var edge = Svg("M-214-14L-240-196Q-244-236-200-236H200Q244-236 240-196L214-14Z");
        using var lining = Svg("M-186-24L-208-184Q-210-206-186-206H186Q210-206 208-184L186-24Z");
        canvas.ShapeLine(edge, 14, IsCrate ? Wood.Rim : GoldEdge);
        canvas.Shape(edge, IsCrate ? [Wood.Top, Wood.Bottom] : Gold);
        canvas.ShapeLine(lining, 8, Dye.Rim);
        canvas.Shape(lining, Dye.Rim, Dye.Lip, Dye.Top);
        canvas.Stitches(new(-176, -184, 176, 10), 20, White.WithAlpha(110));
    }

    internal static void PaintTreasure(SKCanvas canvas)
    {
        canvas.Box(new(-216, -30, 216, 20), 14, Hex("5A2A08"));
        // The highest row comes first, so that the lower and fuller rows overlap it.
        foreach (var (row, coins) in ((int, int)[])[(2, 3), (1, 6), (0, 8)])
        {
            for (var i = 0; i < coins; i++)
            {
                // Centres the row: three coins lie at -50, 0 and 50. Dividing by 2f matters, as
                // eight coins begin 3.5 steps to the left. The turns look random but are fixed:
                // -25, 12 and -1 for the first three.
                using var place = canvas.At((i - (coins - 1) / 2f) * 50, -8 - row * 27 - i % 2 * 7, turn: i * 37 % 50 - 25);
                canvas.Coin(0, 0, 74);
            }
        }
        canvas.Spark(-110, -74, 30, White);
        canvas.Spark(132, -48, 22, White);
    }

    /// <summary>A quilted cushion, on which everything lies that isn't money.</summary>
    internal void PaintCushion(SKCanvas canvas)
    {
        SKColor silk = Dye.Top.Lighter(0.72f), seam = Dye.Top.Mix(silk, 0.35f);
        canvas.Box(new(-216, -30, 216, 20), 14, Dye.Rim);
        using var cushion = Svg("M-212 24Q-226-52-150-66Q0-96 150-66Q226-52 212 24Z");
        canvas.ShapeLine(cushion, 8, Dye.Lip);
        canvas.Shape(cushion, White, silk, seam);
        // The seams are longer than the cushion is high and have to be cut. The sparks wait until
        // the block has ended, since they stick out above it.
        using (canvas.Inside(cushion))
        {
            // The two lines of a pair cross halfway, at x and -30, which is where the buttons are
            // set.
            for (var x = -280; x <= 280; x += 70)
            {
                canvas.Straight(x - 50, -90, x + 50, 30, 5, seam);
                canvas.Straight(x + 50, -90, x - 50, 30, 5, seam);
            }
            for (var x = -210; x <= 210; x += 70) canvas.Disc(x, -30, 9, Gold);
            canvas.Oval(0, -74, 130, 9, White.WithAlpha(200), blur: 5);
        }
        foreach (var (x, y, size) in ((int, int, int)[])[(-110, -80, 32), (24, -84, 34), (136, -68, 26)]) canvas.Spark(x, y, size, Hex("FFE88A"));
    }

    void Wall(SKCanvas canvas, SKPath outline, SKColor light, SKColor dark, float top, float bottom)
    {
        canvas.ShapeLine(outline, 16, Dye.Rim);
        canvas.Shape(outline, light, dark);
        // Holds to the end of the method, since seams and straps overshoot the outline: a crate's
        // strap reaches 196 + 31 = 227, its body only 224.
        using var clip = canvas.Inside(outline);
        // Seams begin 62 below the top and stop 20 before the bottom: 62, 116 and 170 on the body,
        // -114 and -60 on a domed lid.
        for (var y = top + 62; Trim != ChestTrim.Stitches && y < bottom - 20; y += 54)
        {
            canvas.Straight(-240, y, 240, y, 5, Dye.Rim.WithAlpha(IsCrate ? (byte)170 : (byte)80));
            canvas.Straight(-240, y + 5, 240, y + 5, 3, White.WithAlpha(50));
        }
        // A top of 0 or more tells the body from a lid. The shadow starts at 30, just under the
        // body's band, and fades out at 74.
        if (top >= 0) canvas.Box(new(-240, 30, 240, 74), 0, Dye.Rim.WithAlpha(130), Dye.Rim.WithAlpha(0));
        if (Trim == ChestTrim.Stitches) return;
        foreach (var x in IsCrate ? [-196, 196] : (int[])[-140, 140]) Strap(canvas, x, top, bottom);
    }

    void Strap(SKCanvas canvas, float x, float top, float bottom)
    {
        canvas.Box(new(x - 31, top - 9, x + 31, bottom + 9), 0, IsCrate ? Wood.Rim : GoldEdge);
        canvas.Box(new(x - 25, top - 9, x + 25, bottom + 9), 0, IsCrate ? [Wood.Top, Wood.Bottom] : Gold);
        // Gives 66, 124 and 182 on the body, -110 and -52 on a domed lid.
        for (var y = top + 66; y < bottom - 16; y += 58) Rivet(canvas, x, y);
    }

    void Band(SKCanvas canvas, SKRect box)
    {
        canvas.Box(box, 16, IsCrate ? Wood.Rim : GoldEdge);
        canvas.Box(box.Inset(6), 11, IsCrate ? [Wood.Top.Lighter(0.2f), Wood.Bottom] : Gold);
        foreach (var x in (int[])[-212, 212]) Rivet(canvas, x, box.MidY);
    }

    static void Plate(SKCanvas canvas, SKRect box, float radius)
    {
        canvas.Box(box, radius, GoldEdge);
        canvas.Box(box.Inset(6), radius - 5, Gold);
    }

    static void Rivet(SKCanvas canvas, float x, float y)
    {
        // The bright disc sits 2 higher than the dark one, which leaves an edge of 4.5 below and
        // 0.5 above.
        canvas.Disc(x, y + 1, 9, GoldEdge);
        canvas.Disc(x, y - 1, 6.5f, White, Gold[1]);
    }

    static void Lock(SKCanvas canvas)
    {
        using var shield = Svg("M-46-14H46V52C46 84 20 100 0 110C-20 100-46 84-46 52Z");
        canvas.ShapeLine(shield, 26, GoldEdge);
        canvas.RoundedShape(shield, 14, Gold);
        canvas.Disc(0, 32, 17, Hex("5A2A08"));
        canvas.Box(new(-8, 32, 8, 76), 6, Hex("5A2A08"));
    }

    static void Label(SKCanvas canvas)
    {
        canvas.Disc(0, 126, 70, Wood.Rim);
        canvas.Disc(0, 124, 64, Skin.Ivory.Top, Skin.Ivory.Bottom);
        canvas.Thing("carrot", 0, 122, 98, shadow: 3);
    }

    static void Vine(SKCanvas canvas, float y)
    {
        using var place = canvas.At(0, y);
        using var stem = Svg("M-218 14C-150-50-90 46 0 0C90-46 150 50 218-14");
        using var leaf = Svg("M0 0C-26-16-24-48 0-64C24-48 26-16 0 0Z");
        canvas.ShapeLine(stem, 17, Skin.Green.Rim);
        canvas.ShapeLine(stem, 8, Hex("C9F77A"));
        // Each leaf has its place from the middle of the stem, with the second number growing
        // downwards, and its turn. Unturned it points up, so 140 to 200 lets it hang.
        foreach (var (x, up, turn) in ((int, int, int)[])
        [
            (-186, -8, -40), (-92, 8, 200), (-60, 12, 20), (66, -12, 160), (98, -6, 24), (190, 8, 140),
        ])
        {
            using var on = canvas.At(x, up, turn, 0.86f);
            canvas.ShapeLine(leaf, 10, Skin.Green.Rim);
            canvas.Shape(leaf, Hex("E4FFA8"), Hex("7BDD4E"));
            canvas.Straight(0, -6, 0, -44, 3, Skin.Green.Lip);
        }
    }
}
