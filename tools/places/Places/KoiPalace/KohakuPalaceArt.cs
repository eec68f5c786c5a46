/*
 * Paints a palace of three storeys from the foundation up, each wall followed by the roof that
 * hides its top. KohakuPalace sets up separate coordinates for the two upper storeys, so that
 * walls, roof, holes and fish tilt together when isShut is set. CarpScaleRoof works in a fixed
 * space that it stretches to the size asked for, and GiltEdge gives roofs and gable the same rim.
 * A Hole is painted over a finished roof, so it has to come after it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A palace that wears the coat of a white and red carp: scales for tiles, fins for eaves.</summary>
static class KohakuPalaceArt
{
    static readonly SKColor Plum = Hex("5A2458"), Lacquer = Hex("D8382E"), Gold = Hex("FFCE62"), Plaster = Hex("FFF4E2");

    /// <summary>A roof of scales; (x, y) is the middle of its lower edge.</summary>
    public static void CarpScaleRoof(this SKCanvas canvas, float x, float y, float width, float height, int coat)
    {
        using var place = canvas.At(x, y);
        // The shapes are made for a roof 200 wide and 100 high. For 470 by 84 the factors are 2.35
        // and 0.84, and strokes are stretched with them, so the rim is thinner where it runs flat.
        canvas.Scale(width / 200, height / 100);
        using var below = Svg("M-92-26Q-66 12-40 14H40Q66 12 92-26L62 34H-62Z");
        using var roof = Svg("M-100-58Q-92-14-58 0Q0 12 58 0Q92-14 100-58Q84-40 68-50Q50-64 46-100H-46Q-50-64-68-50Q-84-40-100-58Z");
        // This repeats the lower curve of the roof, left open so that the gilt follows only the
        // eaves; change both together.
        using var eaves = Svg("M-100-58Q-92-14-58 0Q0 12 58 0Q92-14 100-58");
        canvas.Shape(below, Plum, Hex("A83E52"));
        canvas.Shape(roof, Plaster);
        using (canvas.Inside(roof))
        {
            Scales(canvas, coat, width / 200);
            using (canvas.At(-6, -9)) canvas.ShapeLine(roof, 16, Plum.WithAlpha(90), blur: 6);
        }
        canvas.GiltEdge(eaves, 7);
    }

    /// <summary>Where tiles have fallen off, one sees the rafters.</summary>
    static void Hole(SKCanvas canvas, float x, float y, float size, float turn)
    {
        // The shape is about 55 wide, so a size of 50 leaves it unscaled and 62 makes it roughly
        // 68 wide.
        using var place = canvas.At(x, y, turn, size / 50);
        using var hole = Svg("M-27-6L-20-17L-6-14L4-20L20-15L28-2L20 6L24 15L6 18L-4 13L-18 18L-22 6Z");
        canvas.Shape(hole, Hex("2A1238"));
        using (canvas.Inside(hole))
            foreach (var rafter in (int[])[-13, 4, 20]) canvas.Straight(rafter - 4, -24, rafter, 24, 5, Hex("B88070"));
        using (canvas.At(-1, -1)) canvas.ShapeLine(hole, 2.5f, Hex("F4C8B0", 170));
    }

    public static void GiltEdge(this SKCanvas canvas, SKPath edge, float width)
    {
        canvas.ShapeLine(edge, width, Hex("B8623A"));
        // The gold is narrower and 2 higher, so a dark edge stays visible below it.
        using (canvas.At(0, -2)) canvas.ShapeLine(edge, width * 0.6f, Gold);
    }

    static void Scales(SKCanvas canvas, int coat, float size)
    {
        const int rows = 7;
        // Dividing by the horizontal stretch keeps the scales 11 apart on any roof: at 2.35 a step
        // is about 4.7 and a row has 45 scales. The extra ones at the ends are cut off by the
        // clip.
        var step = 11 / size;
        // Rows go from the eaves upwards, so each covers the upper half of the one beneath and
        // leaves its round ends showing.
        for (var row = rows; row >= 0; row--)
            for (var i = -(int)(100 / step) - 1; i <= 100 / step + 1; i++)
            {
                float x = (i + row % 2 * 0.5f) * step, y = -102 + row * 15;
                // Every fifth scale in a row is pale, and coat shifts the pattern: with coat 1,
                // row 0 has them at i = -6, -1, 4 and so on. Comparing with zero works for
                // negative sums too.
                var tile = (i + row + coat) % 5 == 0 ? Hex("FFA46A") : GreatCarpArt.CarpRed;
                var color = tile.Mix(Plum, Math.Clamp(0.06f + x / 500, 0, 0.3f));
                canvas.Box(Around(x, y, step * 0.96f, 30), step / 2, color.Mix(Plum, 0.3f), color, color.Lighter(0.35f));
            }
    }

    /// <summary>460 wide and as high. Shy as it is, it has shut its gates for so long that its roofs gave way; still somebody looks out.</summary>
    public static void KohakuPalace(this SKCanvas canvas, float x, float y, bool isShut)
    {
        using var place = canvas.At(x, y, scale: 0.95f);
        Foundation(canvas);
        canvas.Box(new(-172, -186, 172, -82), 2, Hex("C9909C"), Plaster, Hex("F4D8C4"));
        foreach (var middle in (int[])[-142, -94, 94, 142]) PaperWindow(canvas, Around(middle, -128, 36, 58), isShut);
        foreach (var post in (int[])[-170, -118, -68, 68, 118, 170]) canvas.Rod(post, -180, post, -86, 9, Lacquer);
        Gate(canvas, isShut);
        if (isShut) canvas.EyesInTheDark(94, -128, 34);
        canvas.CarpScaleRoof(0, -176, 470, 84, coat: 1);
        if (isShut) foreach (var (holeX, holeY, size, turn) in ((int, int, int, int)[])[(-146, -202, 62, 8), (128, -220, 54, -14)]) Hole(canvas, holeX, holeY, size, turn);
        // The roof below reaches up to -260, so a foot at -250 lets this storey grow out of it
        // without a gap.
        using (canvas.At(0, -250, isShut ? -3 : 0))
        {
            Storey(canvas, 0, 104, 62, isShut);
            canvas.CarpScaleRoof(0, -54, 330, 68, coat: 3);
            if (isShut) Hole(canvas, 66, -82, 56, 6);
        }
        using (canvas.At(isShut ? 14 : 0, isShut ? -358 : -364, isShut ? 11 : 0))
        {
            Storey(canvas, 0, 62, 54, isShut);
            canvas.CarpScaleRoof(0, -44, 220, 50, coat: 5);
            canvas.Rod(-50, -94, isShut ? 12 : 50, -94, 9, Gold);
            GoldenFish(canvas, -1);
            if (isShut) Hole(canvas, 36, -70, 44, 20); // the other one stood here
            else GoldenFish(canvas, 1);
        }
        // It sits on the lowest roof and must follow it; outside the tilted blocks, it stays
        // upright.
        Gable(canvas);
    }

    static void Foundation(SKCanvas canvas)
    {
        using var wall = Svg("M-238 0Q-206-30-196-84H196Q206-30 238 0Q0 14-238 0Z");
        canvas.Body(wall, Hex("C9B4CC"));
        using (canvas.Inside(wall))
        {
            // The fixed seed repeats the same stones each time; an added Next call would change
            // all that follow.
            var chance = new Random(3);
            for (var row = 0; row < 5; row++)
                for (var x = -250 + row % 2 * 20; x < 250; x += 42)
                {
                    var lit = Hex("F6E6E4", (byte)chance.Next(60, 170));
                    canvas.Box(Around(x + chance.Next(8), -76 + row * 19, 36, 15), 6, lit, Hex("9A7AA6", 90));
                }
        }
        canvas.Box(new(-206, -92, 206, -80), 5, Hex("FFF4E0"), Hex("C99CA0"));
        for (var step = 0; step < 6; step++)
        {
            // Steps are 15 apart but 16 high, so each overlaps the one before and no seam shows.
            float half = 52 + step * 6, top = -84 + step * 15;
            canvas.Box(new(-half, top, half, top + 16), 3, Hex("FFF6E4"), Hex("E8C8BC"), Hex("A87C98"));
        }
    }

    static void Storey(SKCanvas canvas, float foot, float half, float height, bool isShut)
    {
        canvas.Box(new(-half, foot - height, half, foot), 2, Hex("C9909C"), Plaster);
        // A half width of 104 gives three windows, at -58, 0 and 58; 62 gives two, at -29 and 29.
        // Below 30 there are none.
        var count = (int)(half / 30);
        for (var i = 0; i < count; i++)
            PaperWindow(canvas, Around((i - (count - 1) / 2f) * 58, foot - height * 0.42f, 42, height * 0.5f), isShut);
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * half, foot - height, side * half, foot, 8, Lacquer);
        canvas.Rod(-half - 12, foot - 4, half + 12, foot - 4, 6, Lacquer);
    }

    static void PaperWindow(SKCanvas canvas, SKRect window, bool isShut)
    {
        if (!isShut) canvas.BoxGlow(window, 3, 8, Hex("FFB03E", 210));
        canvas.Box(window, 3, isShut ? Colors("6E5084 4A3266") : Colors("FFFBD4 FFDC74 FFA648"));
        var wood = Hex("A8443C", 190);
        foreach (var bar in (int[])[-10, 0, 10]) canvas.Straight(window.MidX + bar, window.Top, window.MidX + bar, window.Bottom, 1.8f, wood);
        canvas.Straight(window.Left, window.MidY, window.Right, window.MidY, 1.8f, wood);
    }

    static void Gate(SKCanvas canvas, bool isShut)
    {
        SKRect door = new(-54, -166, 54, -84);
        if (!isShut)
        {
            canvas.BoxGlow(door, 4, 16, Hex("FFC04E", 230));
            canvas.Body("M-24-84H24L36 6H-36Z", Lacquer);
            foreach (var side in (int[])[-1, 1]) canvas.Straight(side * 20, -84, side * 31, 5, 3, Gold);
        }
        canvas.Box(door, 4, isShut ? Colors("7A3A5A 542650") : Colors("FFF0A0 FFFDE4 FFD070"));
        if (!isShut) canvas.TasselLantern(0, -160, 46, Hex("F0503E"));
        foreach (var side in (int[])[-1, 1])
        {
            // This moves nothing; it is there so that the mirroring for one wing is undone before
            // the next.
            using var wing = canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.Body(isShut ? "M2-164H52V-84H2Z" : "M54-164L82-156V-78L54-84Z", Lacquer);
            for (var y = -150; y < -90; y += 18) canvas.Disc(isShut ? 40 : 68, y, 3.6f, Gold);
            if (isShut) canvas.Ball(12, -122, 7, Hex("FFE9A0"), Hex("A8603A"));
        }
    }

    static void Gable(SKCanvas canvas)
    {
        using var arch = Svg("M-92-168Q-62-172-46-198Q-24-226 0-226Q24-226 46-198Q62-172 92-168Q60-156 40-164H-40Q-60-156-92-168Z");
        using var rim = Svg("M-92-168Q-62-172-46-198Q-24-226 0-226Q24-226 46-198Q62-172 92-168");
        canvas.Body(arch, Lacquer);
        canvas.GiltEdge(rim, 11);
        canvas.Ball(0, -190, 15, Hex("FFFBD8"), Hex("E89A3A"));
    }

    static void GoldenFish(SKCanvas canvas, int side)
    {
        // Set on the top roof's ridge, 4 short of its full end at 50, and mirrored by side, so the
        // two fish face each other.
        using var place = canvas.At(side * 46, -94);
        canvas.Scale(side, 1);
        canvas.Body("M-16 4Q-20-12-6-16Q6-20 4-32Q-8-38-10-46Q2-46 8-40Q14-48 24-46Q22-34 14-30Q20-8 4 4Z", Gold);
        canvas.Disc(-9, -6, 2.4f, Plum);
    }
}
