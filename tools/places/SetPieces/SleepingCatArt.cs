/*
 * Draws a curled-up cat in layers: shadow, striped body, tail, head and, if she snores, the
 * letters above her. Everything shares one origin on the ground below her, and the head is not
 * moved to an origin of its own, so its numbers only fit this body. Shading is clipped to the
 * outlines, which lets stripes and blurs run past them.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SleepingCatArt
{
    static readonly SKColor Light = Hex("FFC878"), Fur = Hex("F6994A"), Stripe = Hex("CE6630"), Cream = Hex("FFF0D6");

    /// <summary>A ginger cat with glasses, curled up; she is 230 wide and lies on (x, y).</summary>
    public static void SleepingCat(this SKCanvas canvas, float x, float y, bool isSnoring = true)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(4, 0, 112, 9, Shadow.WithAlpha(130), blur: 6);
        using var body = Outlines.Svg("M-96 0Q-124-60-70-98Q0-132 66-104Q122-78 114-26Q108 2 80 2Z");
        canvas.Shape(body, Light, Fur, Stripe);
        using (canvas.Inside(body))
        {
            foreach (var back in (int[])[-16, 12, 40, 68, 94])
            {
                // Each stripe is a curved wedge that starts above the back at -136, where the clip
                // cuts it, and narrows to a point at -58.
                using var band = Outlines.Svg($"M{back - 12}-136Q{back + 16}-104 {back + 2}-58Q{back + 30}-104 {back + 10}-136Z");
                canvas.RoundedShape(band, 4, Stripe, Stripe.WithAlpha(190));
            }
            // The clip hides the outer half of this line, so only the inner half darkens the rim.
            canvas.ShapeLine(body, 14, Stripe.WithAlpha(130), blur: 6);
            canvas.Oval(-10, -108, 76, 14, Hex("FFF0C0", 190), blur: 9);
            canvas.Oval(46, -10, 70, 24, Stripe.Mix(Shadow, 0.3f).WithAlpha(150), blur: 10);
        }
        using var tail = Outlines.Svg("M104-30Q116-4 70-8T4-8");
        // The tail is one line drawn three times, each thinner and shifted up and left: dark edge,
        // fur, soft light.
        canvas.ShapeLine(tail, 29, Stripe.Mix(Shadow, 0.2f));
        using (canvas.At(-0.5f, -1.5f)) canvas.ShapeLine(tail, 24, Fur);
        using (canvas.At(-1, -6)) canvas.ShapeLine(tail, 8, Light.WithAlpha(190), blur: 2);
        foreach (var ring in (int[])[34, 56, 78]) canvas.Straight(ring, -19, ring + 5, 1, 6, Stripe.WithAlpha(200));
        canvas.Ball(4, -9.5f, 13, White, Cream.Mix(Fur, 0.25f));
        // The head follows the tail, whose pale tip lies at its edge and would otherwise cover it.
        Head(canvas);
        // The letters must stay the last step, because a quiet cat leaves here.
        if (!isSnoring) return;
        using var snores = Outlines.Svg("M74-122H88L74-106H88M96-150H116L96-128H116");
        canvas.ShapeLine(snores, 5, Cream);
    }

    static void Head(SKCanvas canvas)
    {
        using var ears = Outlines.Svg("M-104-62L-102-104L-70-80ZM-50-82L-22-104L-16-62Z");
        canvas.RoundedShape(ears, 10, Fur, Stripe);
        canvas.Shape(ears, Hex("FFB0A0"));
        canvas.Oval(-56, -40, 54, 43, Stripe.WithAlpha(150), blur: 6);
        using var head = Outlines.Svg("M-112-42Q-112-84-60-84T-8-42Q-8-2-60-2T-112-42Z");
        canvas.Shape(head, Light, Fur);
        using (canvas.Inside(head))
        {
            canvas.Oval(-72, -72, 34, 10, Hex("FFF0C0", 170), blur: 6);
            foreach (var cheek in (int[])[-100, -20]) canvas.Oval(cheek, -22, 12, 8, Hex("F0605A", 120), blur: 4);
            canvas.ShapeLine(head, 7, Stripe.WithAlpha(130), blur: 3);
        }
        using var whiskers = Outlines.Svg("M-90-20L-122-26M-90-15L-120-12M-32-20L0-26M-32-15L-2-12");
        canvas.ShapeLine(whiskers, 1.8f, Cream);
        using var marks = Outlines.Svg("M-74-80L-70-66M-60-82V-64M-46-80L-50-66");
        canvas.ShapeLine(marks, 7, Stripe.WithAlpha(190));
        foreach (var x in (float[])[-72, -50]) canvas.Oval(x, -20, 16, 13, Cream);
        canvas.Oval(-61, -29, 6, 4, Hex("E8607A"));
        // The first two curves sag in the middle and make closed eyes; the rest is the line under
        // the nose and the mouth.
        using var face = Outlines.Svg("M-94-42Q-84-32-74-42M-48-42Q-38-32-28-42M-61-26V-20M-61-20Q-68-12-75-17M-61-20Q-54-12-47-17");
        canvas.ShapeLine(face, 4, Hex("5A2A3A"));
        // The lenses are centred on the eyes, at -84 and -38.
        foreach (var x in (float[])[-84, -38]) canvas.OvalLine(x, -42, 18, 17, 4, Hex("9A4A1E"));
        // The bridge spans exactly the gap between lenses of radius 18: -84 + 18 = -66 and -38 -
        // 18 = -56. Another radius needs other ends here.
        canvas.Straight(-66, -44, -56, -44, 4, Hex("9A4A1E"));
    }
}
