/*
 * Draws things for an airfield: a case, a parachute, a plane, a weather house and a fountain. Four
 * of them move the origin to the foot given as (x, y), while the two parachute methods use the
 * caller's coordinates and fit each other at the hem near y -104. Plane, house and fountain take a
 * flag for their sorry state; it goes to Weathered and also decides which parts are painted.
 * Propeller and Pool count on the origin and scale that their callers have set.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What one needs for a journey through the air.</summary>
static class PortThingsArt
{
    static readonly SKColor Cream = Hex("FFF0D4"), Gold = Hex("FFC24A"), Teal = Hex("2FA6B8"), Coral = Hex("F4586A");

    /// <summary>A case with two straps. (x, y) is the middle of its foot.</summary>
    public static void StrappedCase(this SKCanvas canvas, float x, float y, float width, SKColor leather)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        // The handle spans -81 to -63 and the body starts at -68, so the body, painted next, hides
        // its lower edge.
        canvas.BoxLine(Around(0, -72, 30, 18), 8, 6, leather.Mix(Sunlight.Plum, 0.5f));
        canvas.Body("M-50-58Q-50-68-40-68H40Q50-68 50-58V-10Q50 0 40 0H-40Q-50 0-50-10Z", leather);
        foreach (var side in (int[])[-28, 28])
        {
            canvas.Box(Around(side, -34, 10, 68), 2, leather.Mix(Sunlight.Plum, 0.45f));
            canvas.Box(Around(side, -44, 15, 12), 4, Gold);
        }
        canvas.Straight(-47, -46, 47, -46, 2.5f, Sunlight.Plum.WithAlpha(110));
    }

    /// <summary>They meet at (0, 0), below the cloth.</summary>
    public static void ParachuteLines(this SKCanvas canvas)
    {
        // Each line ends at 0.08 of its upper x: the outermost run from 98 to 7.84, which leaves a
        // narrow bunch at the bottom.
        foreach (var x in (int[])[-98, -66, -33, 0, 33, 66, 98]) canvas.Straight(x, -104, x * 0.08f, 0, 2.4f, Cream);
    }

    /// <summary>200 wide.</summary>
    public static void ParachuteCloth(this SKCanvas canvas)
    {
        using var canopy = Svg(
            "M-100-104Q-94-194 0-198Q94-194 100-104Q84-120 66-102Q50-116 33-100Q16-114 0-100"
            + "Q-16-114-33-100Q-50-116-66-102Q-84-120-100-104Z");
        using var clip = canvas.Inside(canopy);
        // The same shape is squeezed towards the middle and painted over itself, widest first.
        // What stays visible is yellow at the edges, then cream, then yellow in the middle.
        foreach (var (i, share) in ((float[])[1, 0.66f, 0.33f]).Index())
            using (canvas.At(0, 0))
            {
                // Scale changes the canvas itself; the enclosing At, though it moves nothing, is
                // there to undo it before the next share.
                canvas.Scale(share, 1);
                // Reaches past the canopy at the sides and below, and leaves the scalloped hem to
                // the clip.
                canvas.Body("M-101-90V-104Q-94-194 0-199Q94-194 101-104V-90Z", i % 2 == 0 ? Hex("FFB52E") : Cream);
            }
        canvas.Glow(-44, -176, 190, White.WithAlpha(170), White.Clear(), Sunlight.Plum.WithAlpha(150));
    }

    /// <summary>It looks to the right; its wheels stand at (x, y). Somebody has borrowed its propeller, and left a spoon.</summary>
    public static void SpoonPlane(this SKCanvas canvas, float x, float y, float width, bool isBroken)
    {
        canvas.GroundShadow(x, y, width * 0.3f);
        using var place = canvas.At(x, y, scale: width / 250);
        // Held until the method ends, so it spans the spoon or the propeller too.
        using var faded = canvas.Weathered(isBroken);
        canvas.Body("M-9-104Q-8-150 0-156Q8-150 9-104Z", Coral); // fin
        canvas.Body("M-52-112Q-56-124-44-124H44Q56-124 52-112Z", Coral.Mix(Sunlight.Plum, 0.16f));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 20, -44, side * 40, -16, 8, Cream);
            // Centre -16 and radius 16 put the bottom of the wheel at 0, on the ground.
            canvas.Ball(side * 42, -16, 16, Hex("5A4A8C"));
            canvas.Disc(side * 42, -16, 7, Cream);
            using var wing = canvas.At(0, 0);
            // The wing is drawn for the right side only, and a scale of -1 mirrors it to the left.
            // The wheels above use side in their coordinates and must stay outside this scale.
            canvas.Scale(side, 1);
            // In the mirrored frame -4 lifts both tips alike. When the plane is broken, the right
            // wing gets 17 instead and droops.
            using var bent = canvas.At(24, -66, isBroken && side > 0 ? 17 : -4);
            canvas.Body("M0-15Q60-19 92-14Q104-8 100 4Q96 12 84 12L0 17Z", Teal);
            canvas.Body("M70-16Q84-16 92-14Q104-8 100 4Q96 12 84 12L68 13Z", Cream);
        }
        canvas.Body("M-27-100Q-26-138 0-138Q26-138 27-100Z", Hex("7FD8EC"));
        canvas.Straight(0, -137, 0, -104, 4, Cream);
        // The nose comes after wings and cockpit because it covers the roots of both.
        canvas.Ball(0, -72, 42, Hex("FFD25E"));
        canvas.Ball(0, -70, 27, Cream);
        if (isBroken) canvas.Thing("spoon", 4, -70, 84, turn: -20);
        else Propeller(canvas);
    }

    static void Propeller(SKCanvas canvas)
    {
        canvas.OvalLine(0, -70, 50, 50, 3, Hex("FFF6DC", 90));
        // The blades run from 3 to 53 units from the hub, and the ball painted afterwards hides
        // their inner ends.
        using (canvas.At(0, -70, 28))
            foreach (var side in (int[])[-1, 1]) canvas.Oval(0, side * 28, 8, 25, Hex("FFFAEC", 235));
        canvas.Ball(0, -70, 11, Coral);
    }

    /// <summary>Who lives in it knows what the sky will do. (x, y) is the foot of its pole; it is 240 high.</summary>
    public static void WeatherHouse(this SKCanvas canvas, float x, float y, bool isWaiting)
    {
        canvas.GroundShadow(x, y, 34);
        using var place = canvas.At(x, y, scale: 1.1f);
        // Only the house is in this scope; the sign on the roof and whoever lives inside are
        // painted after it has closed.
        using (canvas.Weathered(isWaiting))
        {
            canvas.Rod(0, 0, 0, -70, 14, Cream);
            canvas.Body("M-54-74V-146L0-196L54-146V-74Z", Cream);
            canvas.Body("M-72-136L0-206L72-136Q66-122 54-130L0-180L-54-130Q-66-122-72-136Z", Teal);
            // Dark while waiting, as the ground for the eyes painted into it below; otherwise a
            // bright opening behind the bird.
            canvas.Body("M-36-74V-104Q-36-140 0-140Q36-140 36-104V-74Z", isWaiting ? Hex("3A2A5C") : Hex("A8E6F4"));
            canvas.Rod(-70, -70, 70, -70, 13, Hex("C8764E"));
        }
        canvas.Straight(0, -196, 0, -220, 5, Gold);
        canvas.Thing(isWaiting ? "cloud-with-rain" : "sun", 0, -232, 60);
        if (isWaiting) canvas.EyesInTheDark(0, -104, 56);
        else
            using (canvas.At(0, -76, scale: 0.94f)) canvas.CheerfulBird(Hex("4A8CF0"));
    }

    /// <summary>A pool with a target, in case somebody misses the runway. (x, y) is the middle of its foot; it is 230 wide.</summary>
    public static void TargetFountain(this SKCanvas canvas, float x, float y, bool isDry)
    {
        canvas.GroundShadow(x, y - 4, 112);
        using var place = canvas.At(x, y);
        using (canvas.Weathered(isDry)) Pool(canvas, isDry);
        // Hay takes the place of the water, and the early return skips every jet. The using
        // declaration still restores the canvas.
        if (isDry)
        {
            canvas.Hay(0, -54, 120);
            return;
        }
        // Reach is where a jet starts on the rim. For 92 the control point is 150 + 92 / 3 = 180
        // up, in whole numbers, and the curve itself climbs to about -125.
        foreach (var reach in (int[])[-92, -56, 56, 92])
        {
            using var jet = Svg($"M{reach}-70Q{reach * 0.8f}-{150 + Math.Abs(reach) / 3} 0-72");
            canvas.ShapeLine(jet, 10, Hex("8FE4F8", 150));
            canvas.ShapeLine(jet, 4, White.WithAlpha(235));
        }
        foreach (var reach in (int[])[-58, 58, -40, 40, -22, 22])
        {
            var wide = Math.Abs(reach);
            // The wider a jet, the lower its arch and the higher its end: reach 58 passes -207 and
            // ends at -158, reach 22 passes -225 and ends at -122. T mirrors the last control
            // point and keeps the bend smooth. The minus signs are part of the text, so the
            // numbers after them must stay positive.
            using var fall = Svg($"M0-72Q{reach * 0.1f}-{280 - wide} {reach * 0.6f}-{236 - wide / 2}T{reach}-{100 + wide}");
            canvas.ShapeLine(fall, 11, Hex("8FE4F8", 130));
            canvas.ShapeLine(fall, 4, White.WithAlpha(225));
        }
        canvas.Oval(0, -68, 34, 9, White.WithAlpha(210), blur: 3);
    }

    static void Pool(SKCanvas canvas, bool isDry)
    {
        using var bowl = Svg("M-114-70Q-112-14-66-4Q0 10 66-4Q112-14 114-70Z");
        canvas.Body(bowl, Cream);
        // The stripes are centred at -96, -32, 32 and 96 and are 32 wide at the top, which leaves
        // equal gaps of cream. They narrow to 26 at the foot with the bowl, and the clip trims the
        // outer ones.
        using (canvas.Inside(bowl))
            for (var stripe = -3; stripe <= 3; stripe += 2)
                canvas.Body($"M{stripe * 32 - 16}-80H{stripe * 32 + 16}L{stripe * 26 + 13} 12H{stripe * 26 - 13}Z", Coral);
        canvas.Oval(0, -70, 115, 31, Cream);
        canvas.Oval(0, -69, 101, 24, isDry ? Hex("A88CA4") : Hex("2FB0DC"));
        // Painted from the largest to the smallest, as each covers the middle of the one before.
        // Under water the colours are mixed with blue.
        foreach (var (share, color) in ((float, SKColor)[])[(0.78f, Cream), (0.52f, Coral), (0.26f, Cream)])
            canvas.Oval(0, -69, 101 * share, 24 * share, isDry ? color : color.Mix(Hex("5CD0EE"), 0.45f));
        for (var lamp = 0; lamp < 9; lamp++)
        {
            // Nine lamps at steps of 22.5 degrees span half a turn, from 0 to 180. The unit circle
            // is stretched to 108 by 27, which lies on the rim between the water (101 by 24) and
            // the outer edge (115 by 31).
            var spot = OnCircle(0, 0, 1, lamp * 22.5f);
            if (!isDry) canvas.Glow(spot.X * 108, -70 + spot.Y * 27, 15, Hex("FFE07A", 230));
            canvas.Ball(spot.X * 108, -70 + spot.Y * 27, 5.5f, isDry ? Hex("8C7AA0") : Hex("FFE27A"));
        }
    }
}
