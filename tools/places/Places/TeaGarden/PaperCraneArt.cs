/*
 * Draws a folded paper crane as nine flat shapes, far wing first and near wing last, so that later
 * folds cover the edges of earlier ones; the shades are all mixed from the one paper colour.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class PaperCraneArt
{
    /// <summary>Folded from one sheet, some 150 wide at size 100.</summary>
    public static void PaperCrane(this SKCanvas canvas, float x, float y, float size, float turn, SKColor paper)
    {
        // The outlines are written for size 100, so size 50 draws them at half scale, turned about
        // (x, y).
        using var place = canvas.At(x, y, turn, size / 100);
        var shade = Sunlight.Plum;
        Fold("M-8 2L-46-66L22-4Z", paper.Mix(shade, 0.24f)); // its far wing
        Fold("M-12 2L-78-26L-24 16Z", paper.Mix(shade, 0.1f));
        Fold("M-12 2L-78-26L-18 4Z", paper.Lighter(0.3f));
        Fold("M14 2L62-42L26 14Z", paper.Mix(shade, 0.08f));
        Fold("M62-42L80-24L54-34Z", paper.Mix(shade, 0.2f));
        Fold("M-26 12L0-10L28 10L2 26Z", paper.Mix(shade, 0.16f));
        Fold("M-26 12L0-10L2 26Z", paper);
        Fold("M-16 8L14-82L26 8Z", paper.Lighter(0.55f));
        Fold("M8 10L14-82L26 8Z", paper.Lighter(0.12f));

        void Fold(string outline, SKColor color)
        {
            using var side = Svg(outline);
            canvas.RoundedShape(side, 2, color.Lighter(0.12f), color);
        }
    }
}
