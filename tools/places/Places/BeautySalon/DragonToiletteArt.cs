/*
 * Paints bathroom and dressing-table things on a Skia canvas from SVG outlines and simple shapes.
 * Apart from the pearls and the bubble's film, the public pieces first move the origin to the spot
 * where they stand, so their numbers are local and a negative y is up. The private helpers move
 * nothing for their caller and rely on the origin that it has set. Nothing is remembered between
 * calls; a flag picks the fresh or the spent look. Painting order is depth: whatever is drawn
 * later covers what came before, so statements can't be swapped freely.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What one needs to be beautiful, in the sizes that a dragon takes.</summary>
static class DragonToiletteArt
{
    static readonly SKColor Gold = Hex("F2B64A"), Enamel = Hex("FFF4EC");

    /// <summary>A bath on golden feet, 320 wide, with a shower like a sunflower; (x, y) is where it stands.</summary>
    public static void SunflowerBath(this SKCanvas canvas, float x, float y, SKColor color, bool isFull)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, -4, 140);
        using var pipe = Svg("M128-60V-262Q128-292 98-292Q66-292 66-262");
        canvas.Rod(pipe, 12, Gold);
        canvas.Body("M-80-40Q-130-40-118-12Q-122 4-96 0Q-84-2-96-16Z", Gold);
        canvas.Body("M80-40Q130-40 118-12Q122 4 96 0Q84-2 96-16Z", Gold);
        // The dark inside goes down first, then the foam, then the front wall. The wall hides the
        // near half of this oval, which is what makes the bath look hollow.
        canvas.Oval(0, -132, 152, 26, color.Mix(Shadow, 0.45f));
        if (isFull) Foam(canvas);
        canvas.Body("M-156-134Q-148-26-70-18H70Q148-26 156-134Q120-112 0-112T-156-134Z", color);
        using var rim = Svg("M-154-134Q-120-112 0-112T154-134");
        canvas.ShapeLine(rim, 18, color.Mix(Shadow, 0.2f));
        // The same rim again, 3 higher and 4 thinner. Where it runs level, the enamel ends 4 below
        // the line and the dark one 9 below, so 5 of shade show underneath and none on top.
        using (canvas.At(0, -3)) canvas.ShapeLine(rim, 14, Enamel);
        using var gleam = Svg("M-126-100Q-118-56-84-44");
        canvas.ShapeLine(gleam, 10, White.WithAlpha(140), blur: 2);
        Ladder(canvas);
        // From here to the end of the method the origin is the shower head, for the falling water
        // too.
        using var head = canvas.At(66, -244);
        // Halves all heights that follow, so the ring of petals, 32 in radius, is seen as an oval
        // 16 high to each side.
        canvas.Scale(1, 0.5f);
        for (var i = 0; i < 12; i++)
        {
            // Twelve petals at 30 degrees close the full circle; another count needs another
            // angle.
            var petal = OnCircle(0, 0, 32, i * 30);
            canvas.Ball(petal.X, petal.Y, 12, Hex("FFE27A"), Gold);
        }
        canvas.Ball(0, 6, 27, Hex("C8804A"), Hex("6A3450"));
        if (!isFull) return;
        // Heights are still halved here: 46 to 130 means 23 to 65 below the head. The factor 1.2
        // spreads the water, so that a jet starting at 22 ends at 26.4.
        foreach (var drop in (int[])[-22, -8, 8, 22]) canvas.Straight(drop, 46, drop * 1.2f, 130, 4, White.WithAlpha(170));
    }

    /// <summary>For those who aren't dragons.</summary>
    static void Ladder(SKCanvas canvas)
    {
        using var place = canvas.At(-104, 4, turn: 9);
        // Rungs at -22, -52, -82, -112 and -142, all below the top of the rails at -166. The rails
        // come after them and cover their ends.
        for (var rung = -22; rung > -160; rung -= 30) canvas.Rod(0, rung, 50, rung, 8, Enamel);
        foreach (var side in (int[])[0, 50]) canvas.Rod(side, 0, side, -166, 9, Gold);
    }

    static void Foam(SKCanvas canvas)
    {
        canvas.Heap(-4, -112, 290, White, Hex("F4C4E4"));
        foreach (var (x, y, radius) in ((int, int, int)[])[(-112, -186, 20), (-60, -226, 28), (6, -214, 17), (-138, -228, 12)])
            canvas.SoapBubble(x, y, radius);
        using var spill = Svg("M-120-128Q-126-86-104-84Q-92-60-76-84Q-54-88-58-122Z");
        canvas.RoundedShape(spill, 12, White, Hex("FBDCEC"));
    }

    /// <summary>It carries every colour that there is, but never for long.</summary>
    public static void SoapBubble(this SKCanvas canvas, float x, float y, float radius)
    {
        // The film is painted in the caller's coordinates, before the origin moves. Alpha climbs
        // from 10 to 215 over the four colours, so the middle lets the background through.
        canvas.Glow(x, y, radius, White.WithAlpha(10), Hex("B8F4FF", 50), Hex("FF9AD8", 150), Hex("FFF0A0", 215));
        // The highlights are written for a bubble of radius 100. At radius 20 the arc of 76
        // shrinks to 15.2 and its width of 13 to 2.6.
        using var place = canvas.At(x, y, scale: radius / 100);
        canvas.Arc(76, 190, 70, 13, White.WithAlpha(230));
        canvas.Arc(76, 20, 40, 9, Hex("9AF0E0", 200));
    }

    /// <summary>A golden case with its cap beside it, 190 high. Used up, it has nothing left to give.</summary>
    public static void TallLipstick(this SKCanvas canvas, float x, float y, SKColor color, bool isUsedUp)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(10, 0, 64);
        if (isUsedUp) canvas.Body("M-24-92V-108Q-6-116 4-108Q16-104 24-110V-92Z", color);
        else
        {
            canvas.Body("M-24-92V-150Q-22-190 10-196Q24-194 24-176V-92Z", color);
            canvas.Body("M-22-148Q-20-186 10-194Q18-170-22-148Z", color.Lighter(0.35f));
        }
        // The sleeve covers the foot of the stick, and the case then covers the foot of the
        // sleeve. They overlap by 6 and by 4, so no gap shows between the parts.
        canvas.Across("M-29-64V-98H29V-64Z", "FFF6C8 F6C25A B86A3C");
        canvas.Across("M-38 0V-62Q-38-68-32-68H32Q38-68 38-62V0Q0 10-38 0Z", "6AD8B8 238A78 15506A");
        canvas.Box(new(-38, -46, 38, -38), 2, GoldThread, Gold);
        // The cap stands upright beside the case, or lies almost flat with its top to the left. It
        // is painted last, since lying down it reaches across the front of the case.
        using var cap = isUsedUp ? canvas.At(78, -16, -86) : canvas.At(68, 8);
        canvas.Across("M-27 0V-66Q-26-84 0-84T27-66V0Q0 8-27 0Z", "FFF6C8 F6C25A B86A3C");
        canvas.Straight(-15, -62, -15, -10, 6, White.WithAlpha(150));
    }

    /// <summary>A tall candle on a golden dish, with a rose of wax at its foot.</summary>
    public static void RoseCandle(this SKCanvas canvas, float x, float y, SKColor wax, bool isLit)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, 0, 70);
        canvas.Oval(0, -6, 70, 15, Gold.Mix(Shadow, 0.4f));
        canvas.Oval(-1, -10, 69, 13, Hex("FFE08A"));
        // The spent candle shares only shadow and dish with the lit one; it returns before flame,
        // leaves and rose.
        if (!isLit)
        {
            MeltedCandle(canvas, wax);
            return;
        }
        // The pillar has fixed colours. While the candle burns, the wax colour goes into the rose
        // alone.
        canvas.Across("M-33-12V-128H33V-12Q0 2-33-12Z", "FFF6F0 FFD4D4 FF9CB0 C85A8C");
        // Lifts everything about the flame by 30, so the molten top at -102 lands on -132 and
        // hides the pillar's edge at -128.
        using (canvas.At(0, -30))
        {
            canvas.Glow(0, -136, 90, Hex("FFF6B0"), Hex("FFC860", 130), Hex("FF9A60", 0));
            canvas.Body("M-35-102V-74Q-30-62-25-74Q-21-88-16-76V-52Q-10-42-5-54V-76Q2-86 8-74Q14-64 19-76Q24-84 27-70Q33-60 35-74V-102Z", Hex("FFE4E0")); // it runs
            canvas.Oval(0, -102, 35, 10, Hex("FFF8F0"));
            canvas.Oval(0, -101, 26, 6.5f, Hex("FFC48A"));
            canvas.Rod(0, -100, 0, -114, 5, Hex("6A3450"));
            using (var flame = Svg("M2-164C-26-130-20-106 0-104C20-106 22-132 2-164Z")) canvas.Shape(flame, Colors("FF9A3C FFD04C FFFBE0"));
            canvas.Oval(0, -118, 6, 11, White, blur: 2);
        }
        foreach (var side in (int[])[-1, 1]) canvas.Body($"M{side * 10}-14Q{side * 34}-44 {side * 58}-20Q{side * 36}-2 {side * 10}-14Z", Hex("4CB87A"));
        WaxRose(canvas, 0, -30, 29, wax.Mix(Hex("E0305C"), 0.6f));
    }

    /// <summary>Petal on petal, from the outer ones to the bud.</summary>
    static void WaxRose(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // Outer ring first, so that each smaller ring lies on the one before. At size 29 the outer
        // petals sit 14.5 from the middle and the inner ones 2.9.
        foreach (var (count, reach, radius, tone) in ((int, float, float, float)[])[(5, 0.5f, 0.58f, 0), (4, 0.27f, 0.46f, 0.16f), (3, 0.1f, 0.33f, 0.05f)])
            for (var i = 0; i < count; i++)
            {
                // The last term turns the rings against each other: they begin at 40, 20 and 0
                // degrees.
                var petal = OnCircle(x, y, size * reach, i * 360f / count - 60 + count * 20);
                // Each petal brings its own shade, which falls on the petals already painted and
                // parts them from one another.
                canvas.Disc(petal.X + 1, petal.Y + 1.6f, size * radius, color.Mix(Shadow, 0.42f));
                canvas.Ball(petal.X, petal.Y, size * radius, color.Lighter(0.4f + tone), color.Mix(Shadow, 0.1f));
            }
        using var bud = canvas.At(x, y, scale: size / 100);
        canvas.Arc(17, 200, 250, 9, color.Mix(Shadow, 0.4f));
    }

    /// <summary>Hardly more than its own puddle.</summary>
    static void MeltedCandle(SKCanvas canvas, SKColor wax)
    {
        // Puddle, stump, then the pale runs over both; the dish beneath is already there.
        canvas.Soft("M-54-10Q-58-20-36-19Q-20-24 0-20Q30-24 44-17Q64-12 50-5Q30 4 4-1Q-36 4-54-10Z", wax.Lighter(0.2f), 4);
        canvas.Body("M-30-12L-33-44Q-20-40-6-52Q12-66 32-58L30-12Q0-2-30-12Z", wax.Lighter(0.4f));
        canvas.Soft("M-33-44Q-20-40-6-52Q12-66 32-58Q34-46 28-40Q22-30 18-42Q10-48 4-36Q0-14-7-18Q-14-22-12-34Q-20-36-24-30Q-32-30-33-44Z", wax.Lighter(0.7f), 3);
        using var wick = Svg("M2-54Q-2-68 14-74");
        canvas.Rod(wick, 6, Hex("4A2840"));
    }

    /// <summary>Pearls along a line in SVG notation.</summary>
    public static void PearlString(this SKCanvas canvas, string line, float radius)
    {
        // The line is in the caller's coordinates, as nothing is moved here. A path measure starts
        // with the first contour and stays on it, so the line should be one unbroken stroke.
        using var cord = Svg(line);
        using var way = new SKPathMeasure(cord);
        // A step of 1.9 radii is a little less than a pearl's width, so neighbours touch. A line
        // of 100 with radius 10 gets pearls at 0, 19, 38, 57, 76 and 95. The radius must be above
        // 0, as it drives the loop.
        for (var along = 0f; along < way.Length; along += radius * 1.9f)
        {
            way.GetPosition(along, out var pearl);
            canvas.Oval(pearl.X + radius * 0.4f, pearl.Y + radius * 0.9f, radius, radius * 0.5f, Shadow.WithAlpha(70), blur: 4);
            canvas.Ball(pearl.X, pearl.Y, radius, White, Hex("E8A8B8"));
        }
    }

    /// <summary>Scent for a dragon; (x, y) is where the flacon stands. The outline of its glass is 100 high.</summary>
    public static void ScentFlacon(this SKCanvas canvas, float x, float y, float height, string outline, SKColor scent)
    {
        // 140 is about the height of glass, neck and stopper together, so a height of 70 halves
        // every number below.
        using var place = canvas.At(x, y, scale: height / 140);
        canvas.GroundShadow(8, 0, 46);
        using var glass = Svg(outline);
        canvas.RoundedShape(glass, 12, scent.Lighter(0.82f), scent.Lighter(0.5f));
        // The scent is a plain box, wider than the glass, and the clip gives it the shape of the
        // flacon. It stands 62 high in a glass of 100, and the oval at -62 is its surface.
        using (canvas.Inside(glass))
        {
            canvas.Box(new(-80, -62, 80, 10), 0, scent.Lighter(0.25f), scent, scent.Mix(Shadow, 0.35f));
            canvas.Oval(0, -62, 70, 7, scent.Lighter(0.6f));
            canvas.Oval(34, -20, 16, 60, scent.Lighter(0.5f).WithAlpha(120), blur: 6);
        }
        canvas.Straight(-21, -76, -27, -20, 7, White.WithAlpha(170));
        canvas.Across("M-15-98H15V-112H-15Z", "FFF6C8 F6C25A B86A3C");
        canvas.Ball(0, -126, 18, scent.Lighter(0.75f), scent);
        canvas.Oval(-6, -133, 6, 4, White);
    }
}
