/*
 * Draws the fountain in units of its own, in which it is about 200 wide and its foot is at (0, 0).
 * BirdFountain sets that scale, stacks bowls, column and stone bird inside Sunlit, and then adds
 * either Nest or Water, depending on isAsleep. Those two are painted afterwards because they lie
 * over the finished stone.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Two stone bowls under a stone bird. Dry, the upper one holds a nest.</summary>
static class BirdFountainArt
{
    static readonly SKColor[] Stone = Colors("FFF4E4 E6CFD2 B59AC0");

    /// <summary>(x, y) is the middle of its foot.</summary>
    public static void BirdFountain(this SKCanvas canvas, float x, float y, float width, bool isAsleep)
    {
        canvas.GroundShadow(x, y, width * 0.54f);
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.Sunlit(new(-110, -250, 110, 20), isAsleep, () =>
        {
            // From the ground up, so that the upper bowl covers the top of the column at -128 and
            // the bird covers the neck it sits on.
            Bowl(canvas, -46, 98, 46, isAsleep);
            canvas.Box(new(-15, -128, 15, -44), 8, Stone);
            Bowl(canvas, -126, 54, 30, isAsleep);
            canvas.Box(new(-11, -146, 11, -128), 5, Stone);
            Songbird(canvas, 2, -162, 0.9f, Stone);
        });
        if (isAsleep) Nest(canvas);
        else Water(canvas);
    }

    static void Bowl(SKCanvas canvas, float rim, float half, float depth, bool isDry)
    {
        // The lower bowl's rim at -46 and depth of 46 bring its floor to 0, on the ground; a
        // change to one needs the other.
        var (bulge, foot, floor) = (half * 0.9f, half * 0.3f, rim + depth);
        using var body = Svg($"M{-half} {rim}Q{-bulge} {floor} {-foot} {floor}H{foot}Q{bulge} {floor} {half} {rim}Z");
        canvas.RoundedShape(body, 4, Stone);
        canvas.Oval(0, rim, half + 5, half * 0.23f, Stone[0]);
        canvas.Oval(0, rim + 1, half - 4, half * 0.18f, isDry ? Hex("8C7690") : Hex("3FA8E0"));
        if (!isDry) canvas.Oval(-half * 0.2f, rim - 1, half * 0.6f, half * 0.08f, Hex("C8F4FF"));
    }

    static void Water(SKCanvas canvas)
    {
        // The first stream starts at the stone bird's beak, whose tip is at 2 - 66 * 0.9, about
        // -57; the rest fall from the upper bowl. GardenHouse sets its splashes by the lower ends.
        foreach (var way in new[]
        {
            "M-56-186Q-82-188-74-50", "M-50-126Q-56-122-50-50", "M-24-118Q-28-90-26-46",
            "M50-126Q74-118 76-50", "M24-118Q32-100 32-46",
        })
        {
            using var stream = Svg(way);
            canvas.ShapeLine(stream, 11, Hex("7FDCFF", 190));
            canvas.ShapeLine(stream, 4, White.WithAlpha(230));
        }
        Songbird(canvas, 92, -58, 0.72f, Colors("7FD4FF 3B8CF0 5A55D0"));
        canvas.FlowerBed(new(-92, 4), new(92, 4), 34, Hex("5FC05C"), Colors("FF6F9E FFFFFF FFD24E"));
    }

    /// <summary>
    /// The coat needs three colours, since its entries 0 to 2 are read by index.
    /// </summary>
    static void Songbird(SKCanvas canvas, float x, float y, float size, SKColor[] coat)
    {
        using var place = canvas.At(x, y, scale: size);
        using var beak = Svg("M-36-44L-66-28L-34-18Z");
        using var body = Svg("M-42-30Q-42-54-18-54Q6-54 10-32Q20-14 62-26Q54 6 22 14Q-6 24-26 8Q-42-6-42-30Z");
        using var wing = Svg("M-8-16Q14-24 46-8Q26 12 4 6Q-10 0-8-16Z");
        canvas.RoundedShape(beak, 3, Colors("FFD24A F2953C"));
        canvas.Shape(body, coat);
        canvas.Oval(-20, -8, 13, 15, coat[0].Lighter(0.5f), blur: 3);
        canvas.RoundedShape(wing, 3, coat[1], coat[2]);
        canvas.Disc(-24, -35, 4, Ink);
        canvas.Disc(-25.3f, -36.5f, 1.4f, White);
    }

    static void Nest(SKCanvas canvas)
    {
        using (canvas.At(-46, -42, turn: -4, scale: 1.25f))
        {
            // The middle egg comes last to lie in front, and the straw after it hides the eggs'
            // undersides.
            foreach (var x in new[] { -15, 15, 0 })
            {
                canvas.Oval(x, -18, 8, 10, Hex("4E9CC0"));
                canvas.Oval(x - 1, -19, 7, 9, Hex("A8E6F0"));
            }
            using var straw = Svg("M-34-18Q-30 4 0 4Q30 4 34-18Q0-2-34-18Z");
            canvas.RoundedShape(straw, 6, Colors("EDBE7C A8744A"));
            for (var i = -3; i <= 3; i++) canvas.Straight(i * 9 - 7, -3, i * 11 + 5, -10, 2, Hex("7E5238"));
        }
        canvas.Climber("M80 4Q30-10 14-50Q20-90-10-110", 14, LeafageArt.Ivy);
    }
}
