/*
 * Paints carps along any curved path. SKPathMeasure turns the path into a spine, on which a spot
 * is given by its share of the length, 0 at the mouth and 1 at the tail, and by its distance to
 * the side. Outline builds the body from the spine and the profile in Half, while On sets the
 * canvas down at a spot so that fins, patches, scales and eyes bend with the fish. GreatCarp shows
 * it from above through a tint of water, CarpFromTheSide from its flank; both paint fins, body and
 * then markings clipped to the body.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Carps seen from above, as they swim under the surface.</summary>
static class GreatCarpArt
{
    public static readonly SKColor CarpRed = Hex("F4512E");

    static readonly SKColor Plum = Hex("4A1A5A");

    /// <summary>
    /// The way leads from its mouth to its tail. Its coat is the skin and the patches on it.
    /// Water is the colour above it, its alpha how deep it swims.
    /// </summary>
    public static void GreatCarp(this SKCanvas canvas, string way, float width, SKColor[] coat, SKColor water)
    {
        using var line = Svg(way);
        using var spine = new SKPathMeasure(line);
        using var body = Outline(spine, width);
        // Grown by 1.6 widths because fins reach beyond the body: the tail ends about 1.24 widths
        // behind its root. The layer below is bounded by this box.
        var box = body.Bounds.Inset(-width * 1.6f);

        // The shadow is painted before the layer opens, so the colour of the water does not tint
        // it.
        if (water.Alpha > 0) // one that leaps has left its shadow behind
            using (canvas.At(width * 0.2f, width * 0.45f)) canvas.ShapeLine(line, width * 0.6f, Hex("0C1A58", 110), blur: width * 0.16f);
        // SrcATop lays the water over the pixels that the fish has covered and leaves the rest of
        // the layer empty. It takes effect at the Restore below, so everything that should look
        // submerged has to be drawn before that.
        using var through = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(water, SKBlendMode.SrcATop) };
        canvas.SaveLayer(box, through);
        // Before the body, which covers the roots of the fins.
        Fins(canvas, spine, width, coat[0].Mix(coat[1], 0.3f));
        canvas.Shape(body, coat[0]);
        using (canvas.Inside(body)) Coat(canvas, spine, body, width, coat[1]);
        Face(canvas, spine, width);
        canvas.Restore();
    }

    /// <summary>
    /// One that shows its side, on its way from its mouth at the left to its tail: white, with red and black in round patches. Its head,
    /// which reaches to a third of it, has no face yet.
    /// </summary>
    public static void CarpFromTheSide(this SKCanvas canvas, string way, float width)
    {
        using var line = Svg(way);
        using var spine = new SKPathMeasure(line);
        using var body = Outline(spine, width);
        using SKPath fork = Svg("M-34 0Q22-12 58-74Q94-104 138-98Q112-62 76-4Q108 52 128 92Q84 92 54 62Q20 12-34 0Z"),
            back = Svg("M-70 14Q-58-40-14-50Q46-40 96 10Q20 22-70 14Z"), fin = Svg("M-14-8Q-22 40 18 74Q54 84 76 66Q66 30 26-8Z");
        SKColor veil = Hex("FF9C84"), ink = Hex("33264E");
        using (canvas.At(width * 0.1f, width * 0.4f)) canvas.ShapeLine(line, width * 0.5f, Hex("0C1A58", 120), blur: width * 0.14f);
        // These three fins come before the body and are partly hidden by it. The last one, after
        // the markings, lies on the flank that faces us.
        using (On(canvas, spine, 0.97f, 0, width * 0.54f)) Fin(canvas, fork, veil);
        using (On(canvas, spine, 0.5f, -0.4f, width)) Fin(canvas, back, veil);
        using (On(canvas, spine, 0.62f, 0.3f, width * 0.54f)) Fin(canvas, fin, veil);
        canvas.Shape(body, Hex("FFFCF6"), Hex("FFF0E4"));
        using (canvas.Inside(body))
        {
            foreach (var (along, aside, length, half, color) in ((float, float, int, int, SKColor)[])
                [(0.12f, -0.46f, 30, 24, CarpRed), (0.4f, -0.28f, 40, 31, CarpRed), (0.7f, -0.12f, 27, 24, CarpRed), (0.97f, 0, 15, 24, CarpRed),
                (0.56f, 0.16f, 14, 13, ink), (0.56f, -0.36f, 12, 9, ink), (0.84f, 0.02f, 10, 8, ink)])
                using (On(canvas, spine, along, aside, width)) canvas.Oval(0, 0, length, half, color);
            // A tenth of the width as a share of the length: 100 wide and 600 long gives 0.0167,
            // so 38 rows from 0.34 on. The rows keep their distance on a longer fish, which gets
            // more of them.
            var step = width * 0.1f / spine.Length;
            for (var row = 0; 0.34f + row * step < 0.97f; row++)
                for (var i = -4; i <= 4; i++)
                    using (On(canvas, spine, 0.34f + row * step, (i + row % 2 * 0.5f) * 0.14f * (1 - 0.5f * row * step), width))
                        canvas.Arc(9, 110, 140, 1.8f, Plum.WithAlpha(44));
            // The outline is stroked again, moved up, and the clip keeps what falls inside: a
            // shade along the belly. The next one, moved down, lights the back in the same way.
            // Both shifts are in the scene's directions, so the light does not turn with the fish.
            using (canvas.At(-width * 0.02f, -width * 0.14f)) canvas.ShapeLine(body, width * 0.14f, Plum.WithAlpha(70), blur: width * 0.07f);
            using (canvas.At(0, width * 0.05f)) canvas.ShapeLine(body, width * 0.05f, White.WithAlpha(190), blur: width * 0.02f);
        }
        using (On(canvas, spine, 0.38f, 0.2f, width * 0.68f)) Fin(canvas, fin, veil);
    }

    /// <summary>
    /// Down one side from mouth to tail and back along the other, which makes a closed outline of
    /// 98 points. At the mouth both sides meet, since Half is 0 there.
    /// </summary>
    static SKPath Outline(SKPathMeasure spine, float width)
    {
        // The power crowds the points at the round head: the first step is about 0.004 of the
        // length, the last about 0.03.
        float[] steps = [.. Enumerable.Range(0, 49).Select(i => MathF.Pow(i / 48f, 1.4f))];
        var back = steps.Reverse().Select(step => Spot(spine, step, -width * Half(step)));
        return Polygon([.. steps.Select(step => Spot(spine, step, width * Half(step))), .. back]);
    }

    /// <summary>Half of its width along its length: a round head, broad shoulders, a slender tail.</summary>
    static float Half(float along) => 0.04f * along + 0.5f * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(along, 0.52f))), 0.8f);

    /// <summary>
    /// Aside is in canvas units here, not in widths as in On. It is measured at right angles to the
    /// spine: where the fish's way leads to the right, above 0 is below the spine.
    /// </summary>
    static SKPoint Spot(SKPathMeasure spine, float along, float aside)
    {
        spine.GetPositionAndTangent(spine.Length * along, out var spot, out var ahead);
        return new(spot.X - ahead.Y * aside, spot.Y + ahead.X * aside);
    }

    /// <summary>At a spot of its body, x towards the tail, 100 units to its width.</summary>
    static SKAutoCanvasRestore On(SKCanvas canvas, SKPathMeasure spine, float along, float aside, float width)
    {
        spine.GetPositionAndTangent(spine.Length * along, out _, out var ahead);
        var spot = Spot(spine, along, aside * width);
        return canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)), width / 100);
    }

    static void Fins(SKCanvas canvas, SKPathMeasure spine, float width, SKColor color)
    {
        using var tail = Svg("M-30 0Q20-20 56-66Q92-82 124-72Q92-40 82-2Q92 36 116 74Q84 78 52 58Q18 18-30 0Z");
        using var fin = Svg("M0 0Q10 40 56 62Q72 66 76 54Q70 18 34-6Z");
        using (On(canvas, spine, 0.97f, 0, width)) Fin(canvas, tail, color);
        foreach (var (along, size) in ((float, float)[])[(0.24f, 1), (0.56f, 0.62f)])
            foreach (var side in (int[])[-1, 1])
            {
                using var place = On(canvas, spine, along, side * (Half(along) - 0.06f), width * size);
                // There is one fin path, drawn for the side where y is above 0; a scale of -1
                // mirrors it for the other.
                canvas.Scale(1, side);
                Fin(canvas, fin, color);
            }
    }

    static void Fin(SKCanvas canvas, SKPath fin, SKColor color)
    {
        canvas.Shape(fin, color.Lighter(0.4f).WithAlpha(235), color.WithAlpha(190));
        using var inside = canvas.Inside(fin);
        // Sixteen rays fan out from the fin's origin. They are 160 long, more than the fins need,
        // and the clip ends them at the edge, so a new fin shape should have its root near (0, 0).
        for (var turn = -60; turn <= 75; turn += 9)
        {
            var end = OnCircle(0, 0, 160, turn);
            canvas.Straight(0, 0, end.X, end.Y, 1.6f, White.WithAlpha(120));
        }
    }

    /// <summary>
    /// Expects the clip to the body that GreatCarp sets: patches and edge strokes go beyond the
    /// outline.
    /// </summary>
    static void Coat(SKCanvas canvas, SKPathMeasure spine, SKPath body, float width, SKColor patches)
    {
        foreach (var (along, aside, length, half) in ((float, float, int, int)[])
            [(0.1f, 0.02f, 26, 24), (0.3f, -0.14f, 54, 34), (0.42f, 0.16f, 40, 28), (0.64f, 0, 42, 26), (0.88f, 0, 22, 20)])
        {
            using var place = On(canvas, spine, along, aside, width);
            canvas.Oval(0, 0, length, half, patches, blur: 1);
            canvas.Oval(-6, -6, length * 0.7f, half * 0.6f, patches.Mix(Hex("FFB04A"), 0.45f), blur: 9);
        }
        var step = width * 0.075f / spine.Length;
        // Scales cover 0.22 to 0.92 of the length. A carp 70 wide or less goes without them.
        for (var row = 0; row * step < 0.7f && width > 70; row++)
            for (var i = -4; i <= 4; i++)
            {
                using var scale = On(canvas, spine, 0.22f + row * step, (i + row % 2 * 0.5f) * 0.11f * (1 - 0.7f * row * step), width);
                canvas.Arc(7, 110, 140, 1.2f, Plum.WithAlpha(54));
            }
        // A dark stroke moved up and to the left shades the lower right edge from within; the
        // light one after it, moved the other way, brightens the upper left.
        using (canvas.At(-width * 0.1f, -width * 0.12f)) canvas.ShapeLine(body, width * 0.2f, Plum.WithAlpha(120), blur: width * 0.07f);
        using (canvas.At(width * 0.02f, width * 0.03f)) canvas.ShapeLine(body, width * 0.07f, Hex("FFFBE0", 190), blur: width * 0.03f);
        // A row of ovals along the spine forms the fin on its back, highest at 0.48 with a half
        // height of 3 and down to about 2.1 at its ends.
        for (var along = 0.3f; along < 0.66f; along += 0.012f)
            using (On(canvas, spine, along, 0, width)) canvas.Oval(0, 0, 6, 3 - 5 * MathF.Abs(along - 0.48f), Hex("FFE0C0", 110));
    }

    static void Face(SKCanvas canvas, SKPathMeasure spine, float width)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var place = On(canvas, spine, 0.075f, side * 0.3f, width);
            canvas.Disc(0, 0, 6.5f, Ink);
            canvas.Disc(-2, -2, 2.2f, White);
            // Side flips the whisker, which starts nearer the middle of the head than the eye and
            // curls outwards past it.
            using var whisker = Svg($"M-16 {-side * 12}Q-30 {side * 4}-20 {side * 22}");
            canvas.ShapeLine(whisker, 3, Hex("FFE9C8"));
        }
    }
}
