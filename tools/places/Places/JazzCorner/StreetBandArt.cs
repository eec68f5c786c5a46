/*
 * Draws drums, a microphone, a guitar and a saxophone as extensions of the canvas, each around its
 * own origin. The pictures are painted from back to front, so the order of the calls decides what
 * covers what. Where a method takes isWorn, the flag swaps or leaves out parts and the rest is
 * shared. Cymbal, Tub and Amplifier paint pieces in their caller's coordinates, and nothing but
 * the colours is kept between calls.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Instruments of a band that plays on the pavement; (0, 0) is the ground below their middle.</summary>
static class StreetBandArt
{
    static readonly SKColor Crimson = Hex("E23E52"), Brass = Hex("F4B24A"), Cobalt = Hex("3F7BF0"), Steel = Hex("C8C4E0");

    /// <summary>All that one drummer needs, 210 wide; broken, it has neither skin nor cymbals.</summary>
    public static void StreetDrums(this SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(0, -2, 104, 11, Shadow.WithAlpha(130), blur: 6);
        // Painted before the drums, so that the stands pass behind the tubs; a worn set keeps its
        // stands.
        foreach (var (x, y, lean) in new[] { (-84, -158, 9), (88, -180, -12) }) Cymbal(canvas, x, y, lean, isWorn);
        canvas.Ball(4, -72, 74, Brass.Lighter(0.6f), Brass.Mix(Shadow, 0.4f));
        canvas.Ball(4, -72, 67, Crimson.Lighter(0.3f), Crimson.Mix(Shadow, 0.3f));
        canvas.Ball(4, -72, 56, Hex("FFFDF0"), Hex("F4C8A0"));
        using SKPath star = Star(4, -72, 34, 0.5f), hole = Svg("M-18-104L8-92L30-100L22-74L34-52L6-58L-20-44L-14-72Z");
        if (isWorn) canvas.RoundedShape(hole, 3, Shadow, Hex("5A3A68"));
        else canvas.RoundedShape(star, 9, Cobalt.Lighter(0.3f), Cobalt);
        foreach (var side in new[] { -1, 1 }) canvas.Rod(4 + side * 58, -34, 4 + side * 74, -2, 7, Steel);
        // The legs start at -30, above the tub's lower edge at -26, so the tub painted next hides
        // their tops.
        foreach (var x in new[] { 62, 116 }) canvas.Rod(x, -30, x, -3, 6, Steel);
        Tub(canvas, new(54, -96, 124, -26), Cobalt);
        Tub(canvas, new(-108, -92, -42, -52), Crimson);
        canvas.Rod(-75, -52, -75, -4, 6, Steel);
        if (isWorn) return;
        canvas.Rod(-96, -98, -48, -116, 6, Hex("FFD090"));
        canvas.Rod(-62, -98, -28, -128, 6, Hex("FFD090"));
    }

    static void Cymbal(SKCanvas canvas, float x, float y, float lean, bool isMissing)
    {
        // The foot is at 0.94 of x, so the stand leans outwards: for x = -84 it rises from about
        // -79.
        canvas.Rod(x * 0.94f, -4, x, y, 5, Steel);
        using var place = canvas.At(x, y, lean);
        if (isMissing) return;
        canvas.Oval(0, 0, 44, 10, Hex("B8682E"));
        canvas.Oval(-1, -2, 43, 9, Brass);
        canvas.Oval(-8, -4, 24, 4, Hex("FFF6C0"));
        canvas.Disc(0, -6, 6, Hex("FFF0A8"), Brass);
    }

    static void Tub(SKCanvas canvas, SKRect box, SKColor color)
    {
        canvas.Box(box, 8, color.Lighter(0.35f), color, color.Mix(Shadow, 0.35f));
        // Each hoop is 8 high and centred 4 inside the box, so it ends flush with the edge. The
        // pale top has to follow, as it covers the middle of the upper hoop.
        foreach (var y in new[] { box.Top + 4, box.Bottom - 4 })
            canvas.Box(Around(box.MidX, y, box.Width + 6, 8), 4, Colors("FFFFFF A8A4CC"));
        canvas.Oval(box.MidX, box.Top, box.Width / 2, 7, Hex("FFF6E4"));
    }

    /// <summary>As old as the songs.</summary>
    public static void ChromeMicrophone(this SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(2, -4, 48, 9, Shadow.WithAlpha(130), blur: 5);
        canvas.Oval(0, -8, 40, 10, Hex("6A6A98"));
        canvas.Oval(-2, -11, 38, 8, Hex("DCE0F4"));
        var height = isWorn ? 62 : 138; // its stand has sunk
        // The rod runs 4 past the point where the head turns; the collar covers that end, so no
        // gap opens when the head tilts.
        canvas.Rod(0, -12, 0, -height - 4, 9, Hex("C4C8E4"));
        using var place = canvas.At(0, -height, isWorn ? -16 : -8);
        if (!isWorn) canvas.Glow(0, -54, 84, Hex("FFFBE0", 200), Hex("FFE8A0", 80), Hex("FFE8A0", 0));
        canvas.Box(new(-12, -14, 12, 8), 5, Colors("DCE0F4 7C80AC"));
        canvas.Box(new(-41, -112, 41, -2), 38, Colors("FFFFFF CCD4EC 7478A8"));
        canvas.Box(new(-32, -103, 32, -11), 30, Hex("4A4478"), Hex("2A2250"));
        // The outer bars are shorter to fit the round ends of the grille: at x = 0 from -98 to
        // -16, at x = 24 from -83.6 to -30.4.
        for (var x = -24; x <= 24; x += 12) canvas.Rod(x, -98 + MathF.Abs(x) * 0.6f, x, -16 - MathF.Abs(x) * 0.6f, 6, Hex("D4D8F0"));
        canvas.Box(new(-42, -66, 42, -48), 6, isWorn ? Colors("A08A98 6A5878") : [Crimson.Lighter(0.4f), Crimson]);
        if (isWorn) canvas.Thing("spider-web", -22, -88, 60);
    }

    /// <summary>It leans on its amplifier.</summary>
    public static void JazzGuitar(this SKCanvas canvas, SKColor varnish, bool isWorn)
    {
        canvas.Oval(0, -2, 84, 10, Shadow.WithAlpha(130), blur: 6);
        Amplifier(canvas, isWorn);
        using var place = canvas.At(24, -4, 9, 0.88f);
        if (isWorn) varnish = varnish.Mix(Hex("B88A70"), 0.2f);
        // Worn, only a stump up to -196 stays here; the piece from -252 to -204 is painted with
        // the head. The body later covers the lower end.
        canvas.Box(new(-8, isWorn ? -196 : -252, 8, -140), 3, Hex("A85A48"), Hex("5A2C48"));
        using (isWorn ? canvas.At(-40, -176, turn: -146) : canvas.At(0, 0)) // its neck has come off
        {
            // This shift acts before the turn: the break at -204 lands at -4, close to the pivot,
            // so the piece swings around its broken end and hangs down to the left.
            if (isWorn) canvas.Translate(0, 200);
            if (isWorn) canvas.Box(new(-8, -252, 8, -204), 3, Hex("A85A48"), Hex("5A2C48"));
            canvas.Body("M-13-248L-17-288Q0-298 17-288L13-248Z", varnish);
        }
        canvas.Body(
            "M-12-170Q-48-178-46-142Q-44-122-38-110Q-64-92-62-58Q-58-8 0-8Q58-8 62-58Q64-92 38-110Q30-124 42-136Q50-152 32-156Q16-158 12-170Z",
            varnish);
        using var holes = Svg("M-34-88Q-26-92-32-70T-30-46M34-88Q26-92 32-70T30-46");
        using var shine = Svg("M-34-146Q-36-126-26-112M-48-72Q-50-50-38-34");
        canvas.ShapeLine(holes, 5, Hex("1E2458"));
        canvas.ShapeLine(shine, 7, White.WithAlpha(150), blur: 1.5f);
        foreach (var y in new[] { -128, -104 }) canvas.Box(Around(0, y, 30, 12), 4, Hex("FFFBE8"), Brass);
        canvas.Box(Around(0, -56, 42, 9), 4, Hex("FFE9A8"), Hex("A8603C"));
        // x takes -4.5, -1.5, 1.5 and 4.5, which makes four strings; the factor 1.3 spreads them a
        // little at the bridge.
        for (var x = -4.5f; x <= 5; x += 3)
            if (!isWorn) canvas.Straight(x * 1.3f, -56, x, -268, 1.3f, Hex("FFF6DC"));
        if (!isWorn) return;
        using SKPath loose = Svg("M-5-60Q-10-150-24-196T-40-176M5-60Q24-140 40-166T26-206T50-226"), hole = Svg("M8-44L34-56L46-38L36-20L16-16L20-30Z");
        canvas.ShapeLine(loose, 3, Hex("F4E8D8"));
        canvas.RoundedShape(hole, 3, Hex("3A2048"));
    }

    /// <summary>170 high, with its bell to the right; its bow is the origin.</summary>
    public static void JazzSaxophone(this SKCanvas canvas)
    {
        SKColor gold = Hex("F8B23C"), deep = Hex("9A4A3A"), light = Hex("FFF6B8");
        using var tube = Svg("M-50-160L-30-168Q-12-170-10-148L4-44Q8-16 28-16Q50-18 50-50V-62");
        using var measure = new SKPathMeasure(tube);
        canvas.Soft("M-74-146L-50-166L-44-152L-68-138Z", Hex("4A2A58"), 3);
        // Ten coats of overlapping discs make the tube look round. The radius grows from 5.5 to
        // about 18.5 towards the bell, and each coat is smaller, lighter and further to the upper
        // left; at the wide end the last has a radius of about 3. Coats must stay the outer loop,
        // or dark discs would cover highlights already painted.
        for (var coat = 0; coat < 10; coat++)
            for (var way = 0f; way < measure.Length; way += 2)
            {
                measure.GetPosition(way, out var spot);
                var (radius, lit) = (5.5f + 13 * way / measure.Length, coat / 9f);
                var color = lit < 0.5f ? deep.Mix(gold, lit * 2) : gold.Mix(light, lit * 2 - 1);
                canvas.Disc(spot.X - radius * 0.34f * lit, spot.Y - radius * 0.2f * lit, radius * (1 - 0.84f * lit), color);
            }
        canvas.Across("M32-56Q32-78 12-98H92Q70-78 69-56Q50-48 32-56Z", "FFF0A0 FFC84A E88A2E 9A4A3A");
        canvas.Oval(52, -98, 41, 13, light);
        canvas.Oval(52, -97, 34, 9, Hex("8A3A3A"));
        canvas.Oval(50, -94, 24, 5, Hex("E89A3A"));
        canvas.Rod(4, -136, 17, -48, 4, Hex("FFE690"));
        for (var i = 0; i < 6; i++)
        {
            // The keys follow the slant of the tube, from (-9, -132) down to (2, -47).
            var (x, y) = (-9 + i * 2.2f, -132 + i * 17);
            canvas.Rod(x, y, x + 14, y + 1, 4, Hex("FFE690"));
            canvas.Disc(x + 1, y + 2, 8.5f, deep);
            canvas.Ball(x, y, 8, White, Hex("E8B8A0"));
        }
        foreach (var (x, y) in new[] { (28, -16), (50, -44) })
        {
            canvas.Disc(x + 1, y + 2, 11.5f, deep);
            canvas.Ball(x, y, 11, light, Hex("E8963A"));
        }
    }

    /// <summary>
    /// It reaches from -84 to 20 and must be painted before the guitar, which stands in front of
    /// it.
    /// </summary>
    static void Amplifier(SKCanvas canvas, bool isWorn)
    {
        canvas.Box(new(-84, -116, 20, -4), 10, Hex("FFDCA0"), Hex("D88A5A"), Hex("8A4A60"));
        canvas.Box(new(-74, -90, 10, -14), 6, Hex("7A4460"), Hex("4A2850"));
        canvas.Ball(-32, -52, 31, Hex("9A6A80"), Hex("3A2048"));
        canvas.Ball(-32, -52, 11, Hex("E8B890"), Hex("6A3A58"));
        for (var x = -64; x < 10; x += 18) canvas.Disc(x, -102, 5, isWorn ? Hex("6A4A60") : Crimson);
    }
}
