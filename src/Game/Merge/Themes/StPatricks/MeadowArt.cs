/*
 * Paints the scenery of this theme. Register hands the painters over: Hill and Banner for the
 * place, Patch for the cloth's squares, and Strip with a cloud and a pot of gold for the progress
 * arch. They paint from back to front, so the order of the calls decides what covers what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Lucky Meadow as a place: a picnic quilt on a hill with sheep, under a rainbow.</summary>
static class MeadowArt
{
    static readonly SKColor[] Grass = Colors("93DE66 3FAE62"), Petals = Colors("FF8FB8 FFFFFF FFD65A");
    static readonly SKColor Leaves = Hex("71CA64");

    public static void Register(MergeLook look)
    {
        PropArt.AddPlace(look, Hill, Banner);
        PlaceArt.AddCloth(look, 5, 5, Patch, "shamrock");
        PlaceArt.AddArch(look, Strip, canvas => canvas.Cloud(0, 20, 220, White), canvas => canvas.PotOfGold(0, 6, 150));
    }

    static void Hill(SKCanvas canvas)
    {
        // The fixed seed gives the same scene at each painting. Sky, meadow and scattered flowers
        // draw from it in turn, so an added or moved call changes the random parts after it.
        var random = new Random(17);
        canvas.DaySky(420, 220, Colors("4E7BF5 7FD0FF E9FFF0"), random);
        canvas.Hill(new(440, 26, 2), Hex("9ADCC8"), Hex("86D49A"), edge: 5);
        foreach (var (x, y, size) in new[] { (330, 478, 84), (385, 484, 64), (700, 470, 76), (752, 480, 92) })
            canvas.Stand("deciduous-tree", x, y, size, haze: Hex("B4E7F7", 70));
        canvas.Hill(new(500, 16, 4.4f), Grass[0], Grass[1], edge: 10);
        canvas.Meadow(540, Leaves, Petals, random);

        canvas.Stand("ewe", 560, 545, 118, Grass[0]);
        canvas.Stand("ewe", 420, 560, 84, Grass[0], mirrored: true);
        canvas.Stand("ewe", 680, 562, 72, Grass[0]);
        canvas.Bush(10, 1930, 300, Leaves, Petals[0]);
        canvas.Bush(1070, 1930, 300, Leaves, Petals[2]);
        // Sixteen things 68 apart, from x 30 to 1050; 0, 4, 8 and 12 are blossoms, the rest
        // shamrocks.
        for (var i = 0; i < 16; i++)
            canvas.Thing(
                i % 4 == 0 ? "blossom" : "shamrock", 30 + i * 68, 1620 + random.Next(230), 34 + random.Next(18), random.Next(-30, 30));
    }

    static void Banner(SKCanvas canvas)
    {
        canvas.Box(new(-400, -190, 400, 120), 0, Colors("55A8FA B8ECFF F2FFF0"));
        canvas.Cloud(-300, -110, 220, White.WithAlpha(230));
        canvas.Cloud(320, -70, 180, White.WithAlpha(230));
        canvas.Rainbow(0, 130, 330, 300, 14);
        canvas.Oval(-260, 170, 380, 110, Hex("8FDC78"));
        canvas.Oval(270, 180, 400, 112, Hex("7BD368"));
        canvas.Oval(0, 226, 520, 116, Hex("56C060"));
        canvas.Stand("ewe", -290, 150, 130, Hex("56C060"), mirrored: true);
        canvas.Stand("ewe", 300, 156, 104, Hex("56C060"));
        // x serves twice, as the place and as the last argument, where Hill passes a random
        // number, so the four clovers get different values.
        foreach (var (x, size) in new[] { (-372, 54), (-190, 46), (196, 52), (372, 44) }) canvas.Thing("four-leaf-clover", x, 164, size, x);
    }

    static void Strip(SKCanvas canvas)
    {
        const float band = 17;
        // Rainbow paints six bands inwards from the radius it gets. Adding three bands, 51, puts
        // the middle of the rainbow on ProgressBoard.Radius, with 51 of colour on either side.
        var (radius, foot) = (ProgressBoard.Radius + new Vector2(3 * band), ProgressBoard.StripSize.Y / 2);
        canvas.Rainbow(0, foot, radius.X, radius.Y, band);
    }

    /// <summary>Padded cloth: honey with checks, cream with dots.</summary>
    static void Patch(SKCanvas canvas, SKRect patch, bool isHoney)
    {
        canvas.Box(patch, 0, Hex("E8C486"));
        canvas.Box(patch.Inset(2), 16, isHoney ? Colors("FFEBB8 FBDC9A") : Colors("FFFDF4 FFF1D6"));
        // Steps are 18, 54, 90 and so on, up to Prop.Side and not the patch's own size. For honey
        // one pass draws a column and a row; cream needs the inner loop for its grid of dots.
        for (var step = 18; step < Prop.Side; step += 36)
        {
            if (isHoney)
            {
                canvas.Straight(patch.Left + step, patch.Top, patch.Left + step, patch.Bottom, 16, White.WithAlpha(48));
                canvas.Straight(patch.Left, patch.Top + step, patch.Right, patch.Top + step, 16, White.WithAlpha(48));
                continue;
            }
            for (var down = 18; down < Prop.Side; down += 36) canvas.Disc(patch.Left + step, patch.Top + down, 3.5f, Hex("F2D9A8", 130));
        }
        canvas.DashedBox(patch.Inset(11), 12, 2.5f, Hex("D9A95E", 150));
    }
}
