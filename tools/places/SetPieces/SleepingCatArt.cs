using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SleepingCatArt
{
    static readonly SKColor Light = Hex("FFC878"), Fur = Hex("F6994A"), Stripe = Hex("CE6630"), Cream = Hex("FFF0D6");

    /// <summary>A ginger cat with glasses, curled up; she is 230 wide and lies on (x, y).</summary>
    public static void SleepingCat(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(4, 0, 112, 9, Shadow.WithAlpha(130), blur: 6);
        using var body = Outlines.Svg("M-96 0Q-124-60-70-98Q0-132 66-104Q122-78 114-26Q108 2 80 2Z");
        canvas.Shape(body, Light, Fur, Stripe);
        using (canvas.Inside(body))
        {
            using var bands = Outlines.Svg(
                "M-14-130Q6-100-2-66M12-130Q34-100 26-66M38-130Q62-100 54-66M64-130Q90-100 82-66M90-130Q118-100 110-66");
            canvas.ShapeLine(bands, 11, Stripe.WithAlpha(190));
            canvas.Oval(-20, -96, 60, 20, White.WithAlpha(80), blur: 12);
        }
        using var tail = Outlines.Svg("M104-30Q116-4 70-8T4-8");
        canvas.ShapeLine(tail, 28, Stripe);
        using (canvas.At(-1, -3)) canvas.ShapeLine(tail, 21, Fur.Lighter(0.12f));
        canvas.Disc(4, -10, 12, Cream);
        Head(canvas);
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
        using var marks = Outlines.Svg("M-74-80L-70-66M-60-82V-64M-46-80L-50-66");
        canvas.ShapeLine(marks, 7, Stripe.WithAlpha(190));
        foreach (var x in (float[])[-72, -50]) canvas.Oval(x, -20, 16, 13, Cream);
        canvas.Oval(-61, -29, 6, 4, Hex("E8607A"));
        using var face = Outlines.Svg("M-94-42Q-84-32-74-42M-48-42Q-38-32-28-42M-61-26V-20M-61-20Q-68-12-75-17M-61-20Q-54-12-47-17");
        canvas.ShapeLine(face, 4, Hex("5A2A3A"));
        foreach (var x in (float[])[-84, -38]) canvas.OvalLine(x, -42, 18, 17, 4, Hex("9A4A1E"));
        canvas.Straight(-66, -44, -56, -44, 4, Hex("9A4A1E"));
    }
}
