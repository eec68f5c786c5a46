/*
 * Draws a bamboo fountain, either playing or silent, and a single leafy cane, both as extensions
 * of the canvas. BambooOrgan moves to its foot and paints water and stone from back to front. It
 * then gives each pipe a shifted space, in which Pipe and, while it plays, Jet draw upwards from
 * (0, 0). BentBamboo works without them: its local At turns a share of the height into a point on
 * the bend, and Tuft hangs leaves there.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Bamboo that makes itself heard.</summary>
static class BambooOrganArt
{
    static readonly SKColor Cane = Hex("A6D85E"), Stone = Hex("B5A6C4");

    /// <summary>A fountain whose pipes are as long as their notes are low; (x, y) is the middle of its foot, 180 wide.</summary>
    public static void BambooOrgan(this SKCanvas canvas, float x, float y, bool isSilent)
    {
        using var place = canvas.At(x, y);
        using var faded = canvas.Weathered(isSilent);
        if (isSilent) canvas.Oval(6, 0, 74, 13, Sunlight.Plum.WithAlpha(110), blur: 6);
        else
        {
            canvas.Oval(0, 8, 58, 13, Hex("1E6A80", 130), blur: 6);
            foreach (var half in (int[])[58, 84]) canvas.OvalLine(0, 4, half, half * 0.17f, 3, White.WithAlpha((byte)(280 - half * 2))); // it stands in the pond
        }
        canvas.Body("M-44 2L-34-34H34L44 2Q0 12-44 2Z", Stone);
        canvas.Body("M-90-74Q-84-30-40-24H40Q84-30 90-74Z", Stone);
        canvas.Oval(0, -74, 90, 18, Stone.Lighter(0.5f));
        canvas.Oval(0, -72, 78, 13, isSilent ? Hex("7A5A78") : Hex("5CC8C0"));
        for (var pipe = 0; pipe < 5; pipe++)
        {
            // The feet run from -48 to 48 and the heights fall from 132 to 64, so the longest pipe
            // is on the left.
            float foot = -48 + pipe * 24, height = 132 - pipe * 17;
            // Silent pipes lean by -8, 1, 10, -8 and 1. The space ends with each pass, so no lean
            // carries over to the next pipe.
            using var loose = canvas.At(foot, -70, isSilent ? pipe % 3 * 9 - 8 : 0);
            Pipe(canvas, height);
            if (!isSilent) Jet(canvas, height, pipe);
        }
        // Drawn outside the pipes' spaces and after them, so it stays level and crosses in front
        // even where they lean.
        canvas.Rod(-62, -108, 62, -108, 7, Hex("C88850"));
        if (isSilent)
        {
            canvas.Cobweb(50, -120, 44);
            return;
        }
        using var coral = SKColorFilter.CreateBlendMode(Hex("FF7A5E"), SKBlendMode.SrcIn);
        canvas.Thing("musical-notes", 52, -184, 62, turn: 10, filter: coral);
    }

    static void Pipe(SKCanvas canvas, float height)
    {
        canvas.Rod(0, 0, 0, -height, 19, Cane);
        foreach (var joint in (float[])[0.4f, 0.72f]) canvas.Straight(-9, -height * joint, 9, -height * joint, 3, Hex("5E9848"));
        canvas.Oval(0, -height - 6, 9, 5, Hex("4E7A48"));
    }

    /// <summary>Every second one falls to the other side.</summary>
    static void Jet(SKCanvas canvas, float height, int pipe)
    {
        var side = pipe % 2 == 0 ? -1 : 1;
        // It starts at the dark mouth that Pipe draws, 6 above the cane, and ends about level with
        // the pipe's foot, on the water in the bowl.
        using var water = Svg($"M0 {-height - 6}C{side * 4} {-height - 40} {side * 26} {-height - 30} {side * 28} -2");
        canvas.ShapeLine(water, 10, Hex("D4F2F4", 150), blur: 1.5f);
        canvas.ShapeLine(water, 4.5f, White.WithAlpha(230));
        canvas.OvalLine(side * 28, 0, 13, 4, 2.5f, White);
    }

    /// <summary>A cane that grows from (x, y) and bends towards its tip. Its narrow leaves hang in tufts; a dry one has lost most of them.</summary>
    public static void BentBamboo(this SKCanvas canvas, float x, float y, float lean, float height, float width, SKColor leaf, bool isDry)
    {
        const int joints = 7;
        (float Share, int Side)[] tufts = [(0.44f, -1), (0.54f, 1), (0.66f, -1), (0.76f, 1), (0.86f, -1), (0.94f, 1), (1, 0)];
        // What stays is one tuft on each side, at 0.54 and 0.86, and the one at the tip.
        if (isDry) tufts = [tufts[1], tufts[4], tufts[6]];
        // Darker, larger copies a little lower down come first, so that the cane covers them and
        // they look farther away.
        foreach (var (share, side) in tufts) Tuft(At(share - 0.04f), side, leaf.Mix(Hex("14505E"), 0.5f), 1.12f);
        for (var joint = 0; joint < joints; joint++)
        {
            // Each piece fills nine tenths of its seventh; the rest parts it from the next one.
            SKPoint from = At(joint / (float)joints), to = At((joint + 0.9f) / joints);
            canvas.Rod(from.X, from.Y, to.X, to.Y, width * (1 - joint * 0.07f), Cane);
        }
        foreach (var (i, (share, side)) in tufts.Index()) Tuft(At(share), side, leaf.Mix(Hex("1E8A5E"), i % 3 * 0.16f), 1);

        // The lean grows with the square of the share: halfway up it has reached a quarter, at the
        // tip all of it.
        SKPoint At(float share) => new(x + lean * share * share, y - height * share);

        void Tuft(SKPoint spot, int side, SKColor color, float size)
        {
            using var twig = canvas.At(spot.X, spot.Y, scale: size * width / 14);
            if (side != 0) canvas.Straight(0, 0, side * 17, -9, 2.6f, Cane.Mix(Hex("14505E"), 0.2f));
            // Blades are drawn pointing up, so a turn near 180 lets them hang. The tip has side 0:
            // it gets no twig, and its blades go both ways.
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
