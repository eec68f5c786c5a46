/*
 * Draws the corn in two states that have no drawing code in common. ProudCorn builds it from the
 * back forwards: silk, cob with kernels, then arms and husks mirrored to both sides, and at last
 * the face through Face and a rosette. ShyCorn fades itself and closes the husk around a small
 * opening with two eyes, so its caller shouldn't weather it again.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>An ear of corn that knows what it is worth, and what it may win.</summary>
static class ProudCornArt
{
    static readonly SKColor Husk = Hex("74B650"), Gold = Hex("FFC638"), Ink = Hex("7A3420");

    /// <summary>It stands on (0, 0), 270 high, its hands on its hips.</summary>
    public static void ProudCorn(this SKCanvas canvas)
    {
        // The silk is painted first, so that the cob hides its roots.
        using var silk = Svg("M-8-232Q-16-254-34-248M0-234Q0-256 14-258M8-232Q20-250 38-240");
        canvas.ShapeLine(silk, 7, Hex("D8803C"));
        using var cob = Svg("M-46-40Q-62-160-36-208Q0-268 36-208Q62-160 46-40Q0-20-46-40Z");
        canvas.Body(cob, Hex("F09A2A"));
        // Every second row is shifted by 9, half a step, so rows have 7 and 6 kernels in turn. The
        // share of the darker colour grows with x, from about 0.01 at -54 to 0.69 at 54, which
        // rounds the cob; the clip trims the kernels at its edge.
        using (canvas.Inside(cob))
            for (var row = 0; row < 16; row++)
                for (var x = -54 + row % 2 * 9; x <= 54; x += 18)
                    canvas.Ball(x, -246 + row * 14, 9.4f, Gold.Lighter(0.55f), Gold.Mix(Hex("D8602C"), 0.35f + x / 160f));
        foreach (var side in (int[])[-1, 1])
        {
            // A move by nothing, used to save the canvas: it takes back the mirroring below before
            // the next side.
            using var half = canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.Body("M40-128Q98-128 92-84Q86-56 36-62Q66-78 66-92Q64-108 38-108Z", Husk); // an arm
            canvas.Body("M-6-4Q-2-70 56-112Q72-40 40-8Q16 6-6-4Z", side < 0 ? Husk.Lighter(0.15f) : Husk);
            using var ribs = Svg("M12-6Q18-62 50-98M28-6Q42-40 52-76M44-122Q82-118 82-86");
            canvas.ShapeLine(ribs, 2.5f, Husk.Lighter(0.55f).WithAlpha(170));
        }
        Face(canvas);
        canvas.PrizeRosette(0, -92, 22, Hex("F0447A"));
    }

    /// <summary>The same, before anybody praised it.</summary>
    public static void ShyCorn(this SKCanvas canvas)
    {
        using var faded = canvas.Weathered(wornOut: true);
        using var silk = Svg("M-4-204Q-22-236-44-220M0-206Q4-232-14-240M4-204Q24-230 44-212");
        canvas.ShapeLine(silk, 6, Hex("C8804A"));
        canvas.Body("M-50-8Q-72-150-6-224Q2-228 8-224Q72-150 50-8Q0 8-50-8Z", Husk.Mix(Shadow, 0.15f));
        canvas.Oval(0, -128, 42, 46, Gold);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 17, -128, 12, 15, White);
            // The pupils sit 3 further in and 5 lower than the whites, which gives the timid look.
            canvas.Oval(side * 14, -123, 6, 8, Ink);
            canvas.Straight(side * 10, -153, side * 27, -148, 4.5f, Ink);
        }
        // The two front leaves come after the face, and cover all but the opening between them.
        canvas.Body("M50-8Q78-86 62-140Q32-66-14-2Q20 6 50-8Z", Husk.Mix(Shadow, 0.1f));
        canvas.Body("M-50-8Q-78-90-62-142Q-20-66 34-2Q-16 8-50-8Z", Husk.Lighter(0.15f));
    }

    static void Face(SKCanvas canvas)
    {
        using var face = Svg("M-30-172Q-21-184-12-172M12-172Q21-184 30-172M-16-152Q0-136 16-152");
        canvas.ShapeLine(face, 5.5f, Ink);
        foreach (var x in (int[])[-32, 32]) canvas.Oval(x, -156, 9, 6, Hex("FF6A4A", 170), blur: 2);
    }
}
