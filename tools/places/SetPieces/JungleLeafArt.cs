/*
 * Builds large leaves from a few numbers and sets them together into palms, seen from the side or
 * from above. JungleLeaf draws one leaf as two halves in a space where it is 100 long; Half traces
 * the outline, Edge finds points on it, and Rib gives the bent middle line that both rest on.
 * CoconutPalm and PalmFromAbove only choose length, turn, droop and colour for each JungleLeaf, so
 * a change to Rib or Edge reshapes every leaf and palm.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>How a large leaf is cut. Half its width and the depth of its cuts are shares of its length.</summary>
record JungleLeafCut(float HalfWidth, float Depth, int Lobes)
{
    /// <summary>
    /// In the outline, Depth works on the half-width: a palm leaf is cut back to 1 - 0.72 = 0.28 of
    /// it between lobes, a banana leaf only to 0.88.
    /// </summary>
    public static readonly JungleLeafCut Banana = new(0.2f, 0.12f, 9), Monstera = new(0.42f, 0.5f, 6), Palm = new(0.2f, 0.72f, 15);
}

/// <summary>The large leaves of hot countries, and the palm that wears them.</summary>
static class JungleLeafArt
{
    static readonly SKColor Sun = Hex("F4FF8A"), Night = Hex("0C3C78");

    /// <summary>A leaf that grows upwards from (x, y) unless it is turned, and hangs over by its droop, in shares of its length.</summary>
    public static void JungleLeaf(
        this SKCanvas canvas, float x, float y, float length, float turn, float droop, SKColor color, JungleLeafCut cut)
    {
        using var place = canvas.At(x, y, turn, length / 100);
        foreach (var side in (int[])[-1, 1])
        {
            using var half = Half(droop, cut, side);
            // Side -1 is the left half of an upright leaf and is tinted light, the right half
            // dark, which makes the fold along the rib visible.
            var tone = color.Mix(side < 0 ? Sun : Night, 0.2f);
            canvas.RoundedShape(half, 1.6f, tone.Mix(Sun, 0.3f), tone, tone.Mix(Night, 0.3f));
            for (var i = 1; i < cut.Lobes; i++)
            {
                // A vein leaves the rib at i / Lobes and ends 0.6 of a lobe further on, at 0.8 of
                // the reach, so it slants towards the tip.
                SKPoint rib = Rib(droop, i / (float)cut.Lobes), edge = Edge(droop, cut, (i + 0.6f) / cut.Lobes, side * 0.8f);
                canvas.Straight(rib.X, rib.Y, edge.X, edge.Y, 0.7f, Sun.WithAlpha(70));
            }
        }
        // Drawn last to cover the seam between the halves; it stops at 10 / 10.5, just short of
        // the tip.
        using var middle = Polyline([.. Enumerable.Range(0, 11).Select(i => Rib(droop, i / 10.5f))]);
        canvas.ShapeLine(middle, 2, color.Mix(Sun, 0.6f));
    }

    /// <summary>A palm with its foot at (x, y) and its crown at the tip.</summary>
    public static void CoconutPalm(this SKCanvas canvas, float x, float y, SKPoint tip, float frond, bool isWithered, SKColor? leaves = null)
    {
        canvas.GroundShadow(x, y, frond * 0.4f);
        const int rings = 15;
        var bark = Hex("D89A6C");
        for (var i = 0; i <= rings; i++)
        {
            var rise = i / (float)rings;
            var radius = frond * (0.15f - 0.07f * rise);
            // The trunk is a pile of balls that shrink from 0.15 to 0.08 of a frond. Halfway up, x
            // has already gone 0.5 * 1.5 = 0.75 of its way, so the trunk leans early and then
            // straightens.
            canvas.Ball(float.Lerp(x, tip.X, rise * (2 - rise)), float.Lerp(y - radius, tip.Y, rise), radius, bark.Lighter(0.25f), bark.Mix(Shadow, 0.5f));
        }
        foreach (var turn in (int[])[-20, 24, -58, 62, -100, 104, -136, 132, 0])
        {
            // Zero points upwards. Withered fronds all end up at 90 degrees or more: -20 becomes
            // -10 - 90 = -100, and 0 becomes 90, since CopySign counts it as positive.
            var (spread, droop) = isWithered ? (turn * 0.5f + MathF.CopySign(90, turn), 0.1f) : (turn * 0.84f, 0.55f);
            var green = (isWithered ? Hex("FFC060") : leaves ?? Hex("35B45C")).Mix(Night, MathF.Abs(turn) / 500f);
            canvas.JungleLeaf(tip.X, tip.Y, frond * (isWithered ? 0.8f : 1), spread, MathF.CopySign(droop, turn), green, JungleLeafCut.Palm);
        }
        if (isWithered) return;
        foreach (var (aside, down) in ((float, float)[])[(-0.14f, 0.08f), (0.15f, 0.1f), (0.01f, 0.16f)])
            canvas.Ball(tip.X + aside * frond, tip.Y + down * frond, frond * 0.11f, Hex("E8A070"), Hex("6C2C4C"));
    }

    /// <summary>
    /// Goes out along the lobes, from notch to notch, then back down the rib from tip to base, so
    /// the two halves meet exactly on that line.
    /// </summary>
    static SKPath Half(float droop, JungleLeafCut cut, int side)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(Rib(droop, 0));
        for (var i = 0; i < cut.Lobes; i++) outline.CubicTo(At(i + 0.3f, 1 + cut.Depth / 3), At(i + 1.1f, 1 + cut.Depth / 3), At(i + 1, 1 - cut.Depth));
        for (var i = 10; i >= 0; i--) outline.LineTo(Rib(droop, i / 10f));
        return outline.Detach();

        SKPoint At(float lobe, float reach) => Edge(droop, cut, lobe / cut.Lobes, side * reach);
    }

    /// <summary>
    /// Way runs from 0 at the base to 1 at the tip. A droop of 0.55 puts the tip at (55, -67)
    /// instead of (0, -100); a negative droop bends it to the left.
    /// </summary>
    static SKPoint Rib(float droop, float way) =>
        new(droop * 100 * way * way, -100 * way + 60 * MathF.Abs(droop) * way * way * way);

    static SKPoint Edge(float droop, JungleLeafCut cut, float way, float aside)
    {
        SKPoint rib = Rib(droop, way), along = Rib(droop, way + 0.02f) - Rib(droop, way - 0.02f);
        // Widest at about 0.37 of the way and zero at both ends. Clamp is needed because the last
        // lobe asks for points beyond 1, and Max because the sine of MathF.PI comes out just below
        // zero, which would make the root NaN.
        var swell = MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(Math.Clamp(way, 0, 1), 0.7f))));
        var reach = aside * 100 * cut.HalfWidth * swell / along.Length;
        return new(rib.X - along.Y * reach, rib.Y + along.X * reach);
    }

    /// <summary>The crown of a palm as birds know it, with its shadow on sand or water.</summary>
    public static void PalmFromAbove(this SKCanvas canvas, float x, float y, float radius, SKColor color, SKColor shadow)
    {
        foreach (var isShadow in (bool[])[true, false])
        {
            // SrcIn keeps the shape of the layer and swaps its colours for the shadow's. As the
            // whole crown is one layer, overlapping leaves do not darken the shadow twice.
            using var shade = new SKPaint { ColorFilter = isShadow ? SKColorFilter.CreateBlendMode(shadow.WithAlpha(84), SKBlendMode.SrcIn) : null, ImageFilter = isShadow ? SKImageFilter.CreateBlur(radius * 0.02f, radius * 0.02f) : null };
            canvas.SaveLayer(new(x - radius * 1.6f, y - radius * 1.6f, x + radius * 1.8f, y + radius * 1.8f), shade);
            var aside = isShadow ? radius * 0.2f : 0;
            // Ten leaves stand 36 degrees apart, long and short by turns. The x % 36 turns the
            // crown by its place, so x = 100 gives 28 degrees, the same at each drawing.
            for (var i = 0; i < 10; i++)
                canvas.JungleLeaf(x + aside, y + aside * 1.3f, radius * (i % 2 == 0 ? 1 : 0.86f), i * 36 + x % 36, i % 2 == 0 ? 0.16f : -0.16f, color.Mix(Hex("0C5C6C"), i % 3 * 0.12f), JungleLeafCut.Palm);
            canvas.Restore();
        }
        foreach (var (side, down) in ((float, float)[])[(-0.05f, 0.02f), (0.06f, 0.04f), (0, -0.06f)]) canvas.Ball(x + side * radius, y + down * radius, radius * 0.06f, Hex("F0B47C"), Hex("7C4048"));
    }
}
