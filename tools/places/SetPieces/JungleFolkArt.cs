/*
 * Paints the animals and stone figures of a jungle scene straight onto an SKCanvas, where y grows
 * downwards, so what stands on the ground has negative y. Each method lays its shapes from back to
 * front, which makes the order of calls the order of depth: a call moved up or down goes behind or
 * in front of its neighbours. The leopard is put together from LeopardTail, LeopardFace and
 * Rosettes, and her tail can also be drawn alone, as can the macaw's. Nothing is kept between
 * calls but the shared colours; the stone head and the cup change with the flag they are given.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Neighbours of the parrots. Each stands on the origin.</summary>
static class JungleFolkArt
{
    /// <summary>
    /// Night is the pupil in all the eyes here, but also the inside of the empty cup and the dark
    /// that the stone is mixed with, so a new value shows on several figures.
    /// </summary>
    static readonly SKColor Fur = Hex("FFB43C"), Cream = Hex("FFF0CC"), Rosette = Hex("7C3440"), Night = Hex("3C1C4C"), Scarlet = Hex("F83C5C");

    /// <summary>She sits, 220 high, and looks at us.</summary>
    public static void Leopard(this SKCanvas canvas)
    {
        canvas.GroundShadow(8, 0, 92);
        using var back = Svg("M-40-140Q-66-60-56-4H64Q104-50 66-104Q44-146 8-156Z");
        canvas.Body(back, Fur);
        // The rosette at (80, -30) has its centre about on the edge of the back and reaches to x =
        // 80 + 13 * 0.8 = 90.4, so it needs Inside to keep it on the fur.
        using (canvas.Inside(back)) Rosettes(canvas, 13, (42, -112), (70, -84), (34, -82), (62, -50), (38, -44), (80, -30), (12, -128));
        canvas.Oval(-20, -92, 27, 46, Cream, blur: 3);
        canvas.Body("M20-6Q22-26 52-24Q82-22 80-4Q50 6 20-6Z", Fur.Lighter(0.15f));
        foreach (var x in (int[])[-40, -4])
        {
            // T mirrors the control point before it, so x - 22 becomes x + 22 and the paw comes
            // out even on both sides. The two paws overlap by about 3, and the second one lies on
            // top.
            canvas.Body($"M{x - 17}-84Q{x - 13}-40 {x - 19}-14Q{x - 22} 4 {x} 4T{x + 19}-14Q{x + 13}-40 {x + 17}-84Q{x}-98 {x - 17}-84Z", Fur.Lighter(0.1f));
            foreach (var toe in (int[])[-6, 6]) canvas.Straight(x + toe, -8, x + toe, 0, 3, Rosette.WithAlpha(150));
            Rosettes(canvas, 5, (x - 5, -62), (x + 6, -44), (x - 6, -30));
        }
        LeopardTail(canvas, "M74-16Q104 2 66 8Q10 14-34 8T-92-8"); // round her paws
        // The head's place holds until the method ends, so whatever is added below is moved and
        // turned with the head.
        using var head = canvas.At(-20, -158, turn: -4);
        LeopardFace(canvas);
    }

    /// <summary>All that is seen of her while she hides.</summary>
    public static void HiddenLeopardTail(this SKCanvas canvas) => LeopardTail(canvas, "M-40-18Q-92-2-112-26T-126-84");

    /// <summary>Spotted like the rest of her, with a dark tip.</summary>
    static void LeopardTail(SKCanvas canvas, string way)
    {
        // The direction of the path matters: it has to start at the root, because the dark tip
        // goes on its last 14 units.
        using var tail = Svg(way);
        canvas.Rod(tail, 20, Fur.Lighter(0.05f));
        using var measure = new SKPathMeasure(tail);
        // Spots come every 15 units and stop 26 before the end, clear of the tip. A tail of length
        // 200 gets 11 of them, at 14 to 164; one of length 40 or less gets none.
        for (var (along, i) = (14f, 0); along < measure.Length - 26; along += 15, i++)
        {
            measure.GetPosition(along, out var spot);
            // The term i % 2 * 2 - 1 gives -1, 1, -1 and so on, which throws the spots by turns to
            // (-2, -3.5) and (2, 3.5) from the middle line.
            canvas.Oval(spot.X + (i % 2 * 2 - 1) * 2, spot.Y + (i % 2 * 2 - 1) * 3.5f, 4.5f, 4, Rosette);
        }
        using var end = new SKPathBuilder();
        measure.GetSegment(measure.Length - 14, measure.Length, end, true);
        using var tip = end.Detach();
        canvas.Rod(tip, 20, Rosette);
    }

    /// <summary>It sits 100 high, and looks at us.</summary>
    public static void SittingFrog(this SKCanvas canvas)
    {
        SKColor skin = Hex("5CCC6C"), belly = Hex("F4F0A8");
        canvas.GroundShadow(0, 0, 50);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Body($"M{side * 16}-6Q{side * 26}-46 {side * 46}-36T{side * 44}-4Q{side * 30} 4 {side * 16}-6Z", skin);
            canvas.Oval(side * 42, -2, 15, 6, skin.Lighter(0.15f));
        }
        // The body goes between the hind legs, which it partly covers, and the front legs, which
        // stand before it.
        canvas.Body("M-28-10Q-32-56 0-58T28-10Q0 6-28-10Z", skin);
        canvas.Oval(0, -24, 18, 20, belly, blur: 2);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 17, -32, side * 15, -4, 10, skin);
            canvas.Oval(side * 16, 0, 12, 5, skin.Lighter(0.15f));
            // These are the bulges of the eyes. They come before the head so that it hides their
            // lower part, while the eyes themselves have to wait until after it.
            canvas.Ball(side * 21, -88, 15, skin);
        }
        canvas.Body("M-42-62Q-42-88 0-88T42-62Q36-42 0-42T-42-62Z", skin.Lighter(0.08f));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Disc(side * 21, -89, 10, White);
            canvas.Disc(side * 20, -88, 6.5f, Night);
            // The 2 is taken off after the mirroring, so the glints lie at -22 and 18, both to the
            // left of their pupils, as if from one light. The other faces here do the same.
            canvas.Disc(side * 20 - 2, -91, 2.4f, White);
        }
        using var smile = Svg("M-24-62Q0-48 24-62");
        canvas.ShapeLine(smile, 4, Night);
    }

    /// <summary>
    /// Draws around (0, 0), so the caller has to move the canvas to the middle of the head first.
    /// The ears come before the skull, which covers their inner edges.
    /// </summary>
    static void LeopardFace(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Ball(side * 45, -40, 21, Fur, Rosette);
            canvas.Disc(side * 43, -36, 11, Hex("FFA8A0"));
        }
        canvas.Oval(2, 8, 58, 44, Rosette.WithAlpha(110), blur: 6);
        canvas.Body("M-64 4Q-64-52 0-52T64 4Q58 44 0 44T-64 4Z", Fur.Lighter(0.1f));
        Rosettes(canvas, 6, (0, -40), (-16, -34), (16, -34), (-50, 6), (50, 6), (-46, 20), (46, 20));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 13, 20, 19, 16, Cream);
            canvas.Oval(side * 27, -8, 15, 17, Cream);
            canvas.Disc(side * 25, -6, 12, Hex("50C480"), Hex("1C8068"));
            canvas.Oval(side * 24, -6, 6, 9, Night);
            canvas.Disc(side * 24 - 4, -11, 4, White);
        }
        using SKPath nose = Svg("M-9 6Q0 2 9 6Q6 16 0 17Q-6 16-9 6Z"), smile = Svg("M-15 23Q-6 32 0 22Q6 32 15 23");
        canvas.Shape(nose, Hex("F0607C"));
        canvas.ShapeLine(smile, 4, Night);
    }

    /// <summary>He sits on a swing, 150 high, and holds on to ropes that hang 52 to each side.</summary>
    public static void SwingingMonkey(this SKCanvas canvas)
    {
        SKColor coat = Hex("A85C3C"), skin = Hex("FFD2A4");
        using var tail = Svg("M24-10Q78 0 82-34T104-56Q118-40 102-30");
        canvas.Rod(tail, 12, coat);
        canvas.Body("M-34-6Q-42-64 0-74T34-6Q0 10-34-6Z", coat);
        canvas.Oval(0, -28, 22, 27, skin, blur: 2);
        foreach (var side in (int[])[-1, 1])
        {
            using SKPath arm = Svg($"M{side * 24}-58Q{side * 56}-50 {side * 53}-84"), leg = Svg($"M{side * 16}-6Q{side * 40}-14 {side * 34} 26");
            canvas.Rod(arm, 15, coat);
            // No rope is drawn here. A hand of radius 10 at 53 covers x from 43 to 63, so a rope
            // at 52 looks gripped if it is on the canvas before the monkey.
            canvas.Ball(side * 53, -88, 10, skin, coat);
            canvas.Rod(leg, 17, coat);
            canvas.Ball(side * 36, 30, 12, skin, coat);
            canvas.Ball(side * 44, -108, 18, coat);
            canvas.Disc(side * 44, -106, 10, skin);
        }
        canvas.Oval(0, -76, 34, 12, Night.WithAlpha(90), blur: 5);
        canvas.Body("M-44-104Q-44-150 0-150T44-104Q42-68 0-68T-44-104Z", coat.Lighter(0.06f));
        canvas.Body("M-9-146Q-18-164-2-166Q-6-158 4-160Q16-158 10-144Z", coat);
        // Two ovals and the muzzle below merge into one pale mask. The eyes need a loop of their
        // own afterwards: the muzzle reaches up to -88 - 19 = -107 and would cover the pupils,
        // which reach down to -101.
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 15, -112, 19, 21, skin);
        canvas.Oval(0, -88, 32, 19, skin);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 15, -112, 8.5f, 11, Night);
            canvas.Disc(side * 15 - 3, -116, 3.6f, White);
            canvas.Oval(side * 29, -94, 8, 5, Hex("FF8C80", 170), blur: 1.5f);
        }
        canvas.Oval(0, -99, 5, 3, coat.Mix(Night, 0.4f));
        canvas.Body("M-15-92Q0-88 15-92Q12-74 0-74T-15-92Z", Hex("9C2444"));
        canvas.Oval(0, -79, 7, 3.5f, Hex("FF8C94"));
    }

    /// <summary>
    /// Size is scaled to 0.8 across and 0.68 down from the centre, so 13 gives an oval of 10.4 by
    /// 8.84. Only sizes above 8 get the lighter heart; the 5 of the legs and the 6 of the face stay
    /// plain dots.
    /// </summary>
    static void Rosettes(SKCanvas canvas, float size, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
        {
            canvas.Oval(x, y, size * 0.8f, size * 0.68f, Rosette);
            if (size > 8) canvas.Oval(x + 1, y + 1, size * 0.36f, size * 0.28f, Hex("F08C3C"));
        }
    }

    /// <summary>It sits 210 high, and its tail hangs 100 below its feet.</summary>
    public static void Macaw(this SKCanvas canvas)
    {
        canvas.MacawTail();
        foreach (var x in (int[])[-12, 8]) canvas.Rod(x, -16, x - 4, 4, 9, Hex("8C7890"));
        canvas.Body("M-36-150Q-60-86-32-36Q-10-2 16-14Q56-50 46-114Q38-164 6-170Z", Scarlet);
        using var wing = Svg("M10-136Q62-132 54-66Q46-16 26 20Q-8-34-8-88Q-6-128 10-136Z");
        canvas.Body(wing, Hex("2C7CF0"));
        // The rows go from the lowest, y = -52, to the highest, so each overlaps the one below as
        // feathers do. A row has five ovals, x = -2 to 58, and climbs by 0.2 per unit; Inside
        // trims those that stick out.
        using (canvas.Inside(wing))
            foreach (var (y, color) in ((int, string)[])[(-52, "1CA08C"), (-66, "5CD47C"), (-82, "FFB02C"), (-98, "FFD848")])
                for (var x = -2; x < 60; x += 15) canvas.Oval(x, y - x * 0.2f, 9, 17, Hex(color));
        canvas.Body("M-8-118Q52-120 40-142Q26-154 4-144Z", Scarlet);
        canvas.Body("M-26-198Q-10-240 28-234Q14-224 18-214Q38-220 50-206Q32-202 26-180Z", Scarlet);
        // Each T takes its control point from the quarter before, so this round head, 86 by 84,
        // hangs on its first Q: one number changed there bends all the rest.
        canvas.Body("M-50-166Q-50-208-8-208T36-166T-8-124T-50-166Z", Scarlet);
        canvas.Body("M-44-146Q-66-142-60-124Q-42-122-32-140Z", Night);
        canvas.Oval(-26, -162, 23, 21, Cream);
        canvas.Body("M-40-184Q-86-184-80-130Q-64-150-38-146Q-28-166-40-184Z", Hex("FFD890"));
        canvas.Disc(-18, -168, 10, Night);
        canvas.Disc(-21, -172, 4, White);
    }

    public static void MacawTail(this SKCanvas canvas)
    {
        foreach (var (turn, color) in ((int, SKColor)[])[(-15, Hex("2C7CF0")), (3, Hex("FFC838")), (-6, Scarlet)])
        {
            // The feathers share one root at (16, -30) and are 130 long, so the one turned by 3
            // degrees ends at about y = 100. The red one is last and lies on top.
            using var feather = canvas.At(16, -30, turn);
            canvas.Body("M-12 0Q-14 90 0 130Q14 90 12 0Z", color);
        }
    }

    /// <summary>A head of stone, 210 high; it takes him all morning to smile.</summary>
    public static void StoneGrandpa(this SKCanvas canvas, bool isAsleep)
    {
        var stone = isAsleep ? Hex("847C80") : Hex("C8A4E8");
        // Both shades are derived from the stone, so cracks and highlights keep their contrast
        // whether he is asleep or awake.
        SKColor dark = stone.Mix(Night, 0.6f), lit = stone.Lighter(0.25f);
        canvas.GroundShadow(0, 0, 92);
        foreach (var side in (int[])[-1, 1]) canvas.Body($"M{side * 66}-150Q{side * 100}-150 {side * 94}-90Q{side * 92}-44 {side * 66}-50Z", stone);
        canvas.Body("M-66-196Q0-220 66-196Q80-110 78-44Q74 4 0 4T-78-44Q-80-110-66-196Z", stone);
        foreach (var (x, y) in ((int, int)[])[(-48, -176), (30, -184), (56, -60), (-60, -56), (-22, -10), (34, -12), (0, -178)]) canvas.Oval(x, y, 6, 4, dark.WithAlpha(70));
        foreach (var side in (int[])[-1, 1])
        {
            // The socket is drawn in both states. Asleep, a lid from -132 to -104 lies over it and
            // leaves a dark rim of 10 above and 2 below.
            canvas.Oval(side * 38, -122, 27, 20, dark);
            if (!isAsleep)
            {
                canvas.Oval(side * 38, -118, 19, 15, White);
                canvas.Disc(side * 36, -116, 10, Night);
                canvas.Disc(side * 36 - 4, -119, 3.5f, White);
                // Three beads under each eye step outwards by 13 and upwards by 4: x = 40, 53, 66
                // at y = -82, -86, -90, mirrored for the other side.
                for (var i = 0; i < 3; i++) canvas.Ball(side * (40 + i * 13), -82 - i * 4, 6, Hex("5CE0CC"), Hex("188C94"));
            }
            else canvas.Body($"M{side * 38 - 26}-132h52q-4 28-26 28t-26-28Z", stone);
        }
        if (isAsleep) canvas.Body("M-72-160Q0-176 72-160Q76-138 62-138Q34-144 18-134H-18Q-34-144-62-138Q-76-138-72-160Z", lit);
        else canvas.Body("M-74-146Q-48-186 0-164Q48-186 74-146Q74-134 62-138Q38-158 14-142H-14Q-38-158-62-138Q-74-134-74-146Z", Hex("34BCB0"));
        canvas.Body("M-13-146H13Q16-100 27-78Q24-64 0-64T-27-78Q-16-100-13-146Z", lit);
        // With y downwards, the sleeper's mouth has its middle above its corners and droops;
        // awake, the corners at -50 lie above the middle at -24, which makes the smile.
        using var mouth = Svg(isAsleep ? "M-36-26Q0-46 36-26" : "M-44-50Q-24-24 0-24T44-50");
        canvas.ShapeLine(mouth, 9, dark);
    }

    /// <summary>A cup for somebody who needs a ladder to the sugar; it is 200 wide.</summary>
    public static void GiantsCup(this SKCanvas canvas, bool isEmpty)
    {
        var glaze = isEmpty ? Hex("8C7C98") : Hex("FF6C94");
        using SKPath handle = Svg("M72-128Q132-140 122-88T54-44"), cup = Svg("M-90-150Q-90-40-44-12Q0 4 44-12Q90-40 90-150Z");
        // Both ends of the handle lie within the outline of the cup, so it has to be drawn first
        // for the cup to hide them.
        canvas.Rod(handle, 22, glaze);
        canvas.Body(cup, glaze);
        using (canvas.Inside(cup))
        {
            // The zigzag runs to 96 on each side while the cup is 90 at its widest, so Inside cuts
            // it off flush with the wall.
            using var band = Svg("M-96-96L-72-70L-48-88L-24-62L0-82L24-62L48-88L72-70L96-96");
            canvas.ShapeLine(band, 13, isEmpty ? Hex("B4A4B0") : Hex("FFE48C"));
            canvas.Oval(0, -22, 44, 6, White.WithAlpha(70), blur: 4);
        }
        canvas.Oval(0, -150, 91, 24, isEmpty ? Hex("B4A4B0") : Hex("FFF0C4"));
        // Rim, filling and gleam are ever smaller ovals over the flat top edge of the cup. Empty,
        // the second one is the dark inside and the gleam is left out.
        canvas.Oval(0, -148, 80, 18, isEmpty ? Night : Hex("2CA8D4"));
        if (!isEmpty) canvas.Oval(0, -144, 70, 12, Hex("94F0F4"));
    }
}
