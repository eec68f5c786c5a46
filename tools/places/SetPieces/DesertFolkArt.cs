/*
 * Draws a camel and a sunbathing lizard at the origin of the canvas, so the caller has to move and
 * scale it beforehand. Bodies and legs are chains of (x, y, radius) joints that
 * JointedBodyArt.Coat joins into one outline; heads, fins and faces are paths and ovals on top.
 * Limbs on the far side come before the body in a darker tone, those on the near side after or
 * with it. Feet and heads are placed by numbers that match the ends of those chains.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who feels well in the sun.</summary>
static class DesertFolkArt
{
    static readonly SKColor Cream = Hex("FFE6C0"), Lips = Hex("8A3E3C");

    /// <summary>A camel on (0, 0), 250 wide and 265 high, that looks at us as if it knew something. Its humps are 200 high.</summary>
    public static void Camel(this SKCanvas canvas, SKColor coat, bool isTwoHumped = false)
    {
        (float X, float Radius)[] humps = isTwoHumped ? [(-66, 23), (14, 23)] : [(-28, 30)];
        canvas.GroundShadow(0, 0, 112);
        canvas.Limb("M-96-126Q-118-108-110-80", 8, coat);
        canvas.SoftOval(-109, -74, 8, 13, coat.Mix(Shadow, 0.35f), 4);
        SKColor shaded = coat.Mix(Sunlight.Plum, 0.24f), toes = coat.Mix(Shadow, 0.3f);
        // The far legs are a body of their own, so that they can be darker and lie behind the
        // trunk.
        using (var farLegs = JointedBodyArt.Coat(
            [(-56, -96, 20), (-46, -72, 12), (-58, -44, 8), (-52, -10, 7)], [(40, -96, 18), (42, -70, 11), (38, -44, 9.5f), (40, -10, 7)]))
            canvas.Soft(farLegs, shaded, 6);
        // The feet stand 2 to the right of where the far legs end, at -52 and 40. The near ones
        // below keep the same distance from -80 and 66, so a leg cannot be moved without its foot.
        foreach (var x in new[] { -50, 42 }) Foot(canvas, x, toes.Mix(Sunlight.Plum, 0.2f));
        // Trunk with neck, humps and near legs go into one outline, so that the shading runs over
        // all of them without seams.
        using (var body = JointedBodyArt.Coat(
        [
            [(-70, -118, 31), (-28, -116, 36), (34, -116, 33), (62, -118, 26), (90, -122, 18), (102, -148, 16), (99, -190, 15)],
            .. humps.Select(Hump),
            [(-76, -112, 27), (-70, -76, 15), (-86, -46, 9), (-80, -10, 7.5f)],
            [(58, -108, 25), (64, -74, 13), (65, -46, 10.5f), (66, -10, 7.5f)],
        ]))
        {
            canvas.Soft(body, coat, 10);
            // The clip ends with this block, before the body's path is released. It keeps the
            // shadow of the belly from spilling between the legs.
            using var clip = canvas.Inside(body);
            canvas.Oval(-6, -80, 50, 10, coat.Mix(Sunlight.Plum, 0.4f).WithAlpha(150), blur: 8);
        }
        foreach (var x in new[] { -78, 68 }) Foot(canvas, x, toes);
        // The neck's last joint is at (99, -190); the head's origin lies above it, and the jaw
        // reaches down far enough to cover the end of the neck.
        using var head = canvas.At(98, -208);
        Head(canvas, coat);

        // Subtracting 202 from the radius puts the top of a hump at y = -202 for any size: radius
        // 30 is centred at -172, radius 23 at -179. The smaller joints on both sides sink into the
        // back and give the hump its slopes.
        static (float, float, float)[] Hump((float X, float Radius) top) =>
            [(top.X - top.Radius * 1.2f, -128, top.Radius * 0.85f), (top.X, top.Radius - 202, top.Radius), (top.X + top.Radius * 1.2f, -128, top.Radius * 0.85f)];
    }

    /// <summary>Broad and soft, with two toes.</summary>
    static void Foot(SKCanvas canvas, float x, SKColor color)
    {
        foreach (var toe in new[] { -5, 7 }) canvas.SoftOval(x + toe, -5, 10, 7, color, 4);
    }

    /// <summary>It looks ahead, and at the player with one eye more than one would see.</summary>
    static void Head(SKCanvas canvas, SKColor coat)
    {
        foreach (var (x, y, turn) in new[] { (6, -46, 14), (-20, -40, -34) })
        {
            using var ear = canvas.At(x, y, turn);
            canvas.Soft("M-8 8Q-11-14 0-21Q11-14 8 8Z", coat, 4);
            canvas.Oval(0, -4, 3.4f, 8, Hex("FFB49A", 190), blur: 1);
        }
        canvas.Soft("M-20-12Q-24-46 6-48Q26-48 33-32Q54-31 64-16Q71 0 62 13Q50 24 32 19Q12 17-4 17Q-20 10-20-12Z", coat, 9);
        canvas.Soft("M36-27Q56-28 64-14Q71 1 61 13Q50 23 33 18Q22 2 36-27Z", coat.Mix(Cream, 0.6f), 7);
        canvas.Soft("M-16-42Q-16-60-4-54Q2-68 10-54Q22-58 18-42Q2-36-16-42Z", coat.Mix(Shadow, 0.3f), 4);
        // The far eye is first and narrower, the near one wider. Pupil and highlight are shares of
        // that half width, so they fit both eyes, and the pupil sits a little to the right, where
        // the camel is heading.
        foreach (var (x, half) in new[] { (29, 6), (7, 9) })
        {
            canvas.Oval(x, -22, half, 11, White);
            canvas.Oval(x + half * 0.25f, -19, half * 0.68f, 8, Ink);
            canvas.Oval(x + half * 0.02f, -22, half * 0.26f, 2.8f, White);
            // A heavy lid, 1.5 wider than the eye on each side so that no white shows at the
            // corners. Its lower edge passes at y = -25 in the middle, which leaves the eye about
            // half open.
            using var lid = Svg($"M{x - half - 1.5f}-22Q{x}-41 {x + half + 1.5f}-22Q{x}-28 {x - half - 1.5f}-22Z");
            canvas.Shape(lid, coat.Mix(Shadow, 0.28f));
        }
        using SKPath lashes = Svg("M-3-24L-9-28M-1-29L-6-35"), smile = Svg("M66 2Q56 11 46 7Q36 13 26 2"), lip = Svg("M58-1Q55 3 55 8");
        canvas.ShapeLine(lashes, 2.6f, Ink);
        canvas.ShapeLine(smile, 3.6f, Lips);
        canvas.ShapeLine(lip, 2.6f, Lips);
        canvas.Oval(57, -13, 3, 4.2f, Lips);
        canvas.Oval(12, 3, 9, 6, Hex("FF8F8A", 160), blur: 2);
    }

    /// <summary>A lizard, 190 wide and 90 high, that lies on whatever is at y = 0, holds its nose into the sun and lets its tail hang down.</summary>
    public static void BaskingLizard(this SKCanvas canvas, SKColor skin)
    {
        SKColor shaded = skin.Mix(Shadow, 0.35f), cream = Hex("FFF0A8"), glass = Hex("3A2458"), gold = Hex("FFB84A");
        // The spikes are painted before the body, which covers their bases; only the tips stand
        // out along head and back.
        foreach (var (x, y, turn) in new[] { (-36, -80, -28), (-24, -64, -34), (-12, -50, -24), (4, -44, -6), (20, -40, 4), (36, -34, 14), (52, -27, 22) })
            using (canvas.At(x, y, turn)) canvas.Soft("M-9 6L1-14L9 6Z", gold, 3);
        Leg(canvas, shaded, (-14, -14, 9), (-2, -2, 7), (-10, 5, 5.5f));
        // Three chains: the trunk, which runs on into the tail, the neck and the head. From (84,
        // 10) on, the tail has y above 0, so it hangs below the edge the lizard lies on and curls
        // back to the left.
        using (var body = JointedBodyArt.Coat(
            [(-28, -22, 17), (4, -22, 21), (36, -17, 17), (64, -10, 13), (84, 10, 10.5f), (88, 36, 8.5f), (79, 58, 7), (63, 62, 5.5f), (56, 51, 4.5f)],
            [(-24, -24, 18), (-38, -44, 14), (-46, -60, 16)],
            [(-48, -64, 21), (-64, -62, 18), (-92, -58, 11)]))
        {
            canvas.Soft(body, skin, 9);
            using var clip = canvas.Inside(body);
            using SKPath throat = Svg("M-106-52Q-80-44-56-48Q-36-34-24-12Q10 4 46 2V20H-60Z"), smile = Svg("M-104-53Q-78-44-54-50Q-48-53-46-59");
            // The throat's path runs beyond the body on purpose and is cut by the clip, so its
            // edge follows the outline of the head and belly exactly.
            canvas.Shape(throat, cream, cream.Mix(gold, 0.5f));
            canvas.ShapeLine(smile, 3.6f, Hex("1E6A5A"));
            foreach (var (x, y, size) in new[] { (-6, -34, 6), (12, -28, 7.5f), (30, -27, 6), (47, -18, 5), (-30, -54, 4.5f), (70, -8, 4) })
                canvas.Oval(x, y, size, size * 0.8f, shaded.WithAlpha(150));
        }
        Leg(canvas, skin, (32, -14, 14), (16, -6, 9), (28, 6, 7));
        Leg(canvas, skin, (-28, -16, 11), (-38, -2, 8), (-52, 5, 6.5f));
        canvas.Oval(-98, -62, 2, 2.6f, Hex("1E6A5A"));
        canvas.Oval(-50, -56, 7, 5, Hex("FF8F8A", 170), blur: 1.5f);
        canvas.Straight(-84, -74, -34, -70, 4.5f, glass);
        // The far lens is narrower than the near one, for a head turned slightly towards us. The
        // glint is measured in shares of the width, so it keeps its place on both. No eyes are
        // drawn behind the dark glass.
        foreach (var (x, width) in new[] { (-83, 15), (-59, 27) })
        {
            canvas.SoftBox(Around(x, -69, width, 20), 7.5f, glass, 4);
            canvas.Straight(x - width * 0.22f, -71, x + width * 0.02f, -75, 3.2f, White.WithAlpha(210));
        }
    }

    /// <summary>From the hip to a foot with three toes, which point to the left.</summary>
    static void Leg(SKCanvas canvas, SKColor skin, params (float X, float Y, float Radius)[] joints)
    {
        // The last joint is the foot, and its radius sizes the toes. At least one joint is needed,
        // or the index throws.
        var (x, y, size) = joints[^1];
        // The square of toe pulls the outer toes back: with size 7 the middle one lies about 10.5
        // to the left of the foot, the others 9.1 and 8.2. The leg is painted afterwards and
        // covers the roots of the toes.
        foreach (var toe in new[] { -0.7f, 0.1f, 0.9f }) canvas.SoftOval(x - size * (1.5f - toe * toe * 0.4f), y + toe * size * 0.8f, size * 0.75f, size * 0.42f, skin, 2.5f);
        using var leg = JointedBodyArt.Coat(joints);
        canvas.Soft(leg, skin, 5);
    }
}
