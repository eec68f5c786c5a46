/*
 * Draws one bent cane with its leaves, in three passes: darker tufts behind, the jointed cane, and
 * brighter tufts in front. The local functions At and Tuft serve these passes, so leaves and
 * joints follow the same curve.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Bamboo that makes itself heard.</summary>
static class BambooOrganArt
{
    static readonly SKColor Cane = Hex("A6D85E");

    /// <summary>A cane that grows from (x, y) and bends towards its tip. Its narrow leaves hang in tufts; a dry one has lost most of them.</summary>
    public static void BentBamboo(this SKCanvas canvas, float x, float y, float lean, float height, float width, SKColor leaf, bool isDry)
    {
        const int joints = 7;
        (float Share, int Side)[] tufts = [(0.44f, -1), (0.54f, 1), (0.66f, -1), (0.76f, 1), (0.86f, -1), (0.94f, 1), (1, 0)];
        // A dry cane keeps tufts at 0.54, 0.86 and the tip. With two blades to a side instead of
        // four, that makes 8 blades in each pass instead of 32.
        if (isDry) tufts = [tufts[1], tufts[4], tufts[6]];
        foreach (var (share, side) in tufts) Tuft(At(share - 0.04f), side, leaf.Mix(Hex("14505E"), 0.5f), 1.12f);
        for (var joint = 0; joint < joints; joint++)
        {
            // Each joint stops after nine tenths of its share, which leaves a notch before the
            // next. The cast keeps joint / joints from being a division of whole numbers, which
            // would give 0.
            SKPoint from = At(joint / (float)joints), to = At((joint + 0.9f) / joints);
            canvas.Rod(from.X, from.Y, to.X, to.Y, width * (1 - joint * 0.07f), Cane);
        }
        foreach (var (i, (share, side)) in tufts.Index()) Tuft(At(share), side, leaf.Mix(Hex("1E8A5E"), i % 3 * 0.16f), 1);

        SKPoint At(float share) => new(x + lean * share * share, y - height * share);

        void Tuft(SKPoint spot, int side, SKColor color, float size)
        {
            // Leaves are drawn for a cane 14 wide and scale with its width. The tip has side 0: no
            // twig, and blades to both sides.
            using var twig = canvas.At(spot.X, spot.Y, scale: size * width / 14);
            if (side != 0) canvas.Straight(0, 0, side * 17, -9, 2.6f, Cane.Mix(Hex("14505E"), 0.2f));
            foreach (var turn in isDry ? (int[])[150, 176] : [72, 104, 138, 170])
                foreach (var way in side == 0 ? (int[])[-1, 1] : [side])
                {
                    using var place = canvas.At(side * 16, -9, way * turn, turn is 72 or 170 ? 0.8f : 1);
                    using var blade = Svg("M0 2Q-8-16-5-28Q-3-42 2-56Q7-40 6-26Q6-12 0 2Z");
                    canvas.Shape(blade, color.Lighter(0.35f), color);
                }
        }
    }
}
