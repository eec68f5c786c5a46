/*
 * Draws a penguin, a snowman and a deer from vector shapes, with the ground near y = 0 and up as
 * negative y. Each figure is painted from back to front, so the order of calls decides what hides
 * what. Snowman is put together from Head and Hat, which lets it come apart; Deer ends with
 * DeerHead, whose origin lies inside the head and not on the ground. Nothing is remembered between
 * calls.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who likes the cold. Each stands on (0, 0).</summary>
static class WinterFolkArt
{
    /// <summary>
    /// Deer and DeerHead share these, so that the head matches the body it is set on.
    /// </summary>
    static readonly SKColor Coat = Hex("D8935A"), Cream = Hex("FFEED8"), Antler = Hex("8A5A4A");

    /// <summary>A penguin in a waistcoat, 145 high to the top of his head, who carries a tray at (-58, -76), or salutes.</summary>
    public static void Penguin(this SKCanvas canvas, SKColor waistcoat, bool hasTray = true)
    {
        SKColor feathers = Hex("4E2C98"), orange = Hex("FF8A3C");
        canvas.GroundShadow(2, 0, 50);
        foreach (var x in new[] { -20, 20 }) canvas.SoftOval(x, -6, 20, 8, orange, 5);
        // This wing comes before the body, which covers its shoulder. The other wing is drawn last
        // and lies in front.
        canvas.Limb("M36-74Q62-62 56-34", 18, feathers);
        canvas.Soft("M-43-32Q-52-92 0-96Q52-92 43-32Q30-5 0-5Q-30-5-43-32Z", feathers, 10);
        canvas.Soft("M-31-30Q-38-84 0-86Q38-84 31-30Q18-9 0-9Q-18-9-31-30Z", Hex("F4EAFF"), 6);
        canvas.Soft("M-46-52Q-48-92 0-94Q48-92 46-52Q24-38 4-34L0-42L-4-34Q-24-38-46-52Z", waistcoat, 7);
        canvas.Soft("M-12-90H12L0-66Z", Hex("F4EAFF"), 3);
        foreach (var y in new[] { -60, -49 }) canvas.Disc(0, y, 3.2f, GoldThread);
        using (canvas.At(0, -112, scale: 0.86f))
        {
            canvas.Soft("M-50 0Q-50-44 0-46Q50-44 50 0Q46 38 0 38Q-46 38-50 0Z", feathers, 10);
            canvas.Soft("M0-14Q-12-30-30-26Q-46-14-42 8Q-30 32 0 32Q30 32 42 8Q46-14 30-26Q12-30 0-14Z", Hex("F4EAFF"), 6);
            canvas.Features(new(Hex("7C5CE8")) { BrowWidth = 0, Smile = 0 });
            canvas.Soft("M-12 11Q0 2 12 11L0 24Z", orange, 4);
        }
        // The chin ends near -112 + 38 * 0.86 = -79 and the bow tie spans -87 to -69, so it has to
        // follow the head to lie over it. It is outside the head's block and thus not scaled.
        foreach (var side in new[] { -1, 1 }) canvas.Soft($"M0-78L{side * 15}-87V-69Z", Hex("2E1C5C"), 4);
        canvas.Disc(0, -78, 4, GoldThread);
        if (!hasTray)
        {
            // For the salute the wing rises to -124, beside the head, and the return skips the
            // tray.
            canvas.Limb("M-34-74Q-70-78-52-124", 17, feathers);
            return;
        }
        canvas.Limb("M-34-76Q-52-60-58-70", 17, feathers);
        canvas.SoftOval(-60, -77, 30, 6, Hex("DCD6EA"), 4);
    }

    /// <summary>Two balls with a hat, a scarf and arms of twigs, 185 high. In the worst of the cold he loses his head.</summary>
    public static void Snowman(this SKCanvas canvas, SKColor scarf, bool isApart)
    {
        var snow = Hex("F2EEFF");
        canvas.GroundShadow(4, 0, 58);
        // Each arm is one path of three strokes, a twig with two side shoots. The inner ends at 40
        // lie within the ball, 54 wide to each side, which is drawn next and hides them.
        foreach (var side in new[] { -1, 1 })
            canvas.Limb($"M{side * 40}-66L{side * 76}-92M{side * 62}-82L{side * 64}-102M{side * 64}-83L{side * 82}-78", 6, Hex("7A4E4A"));
        canvas.SoftOval(0, -46, 54, 49, snow, 20);
        foreach (var y in new[] { -64, -46, -28 }) canvas.Disc(0, y, 4.5f, Hex("4A3A6E"));
        if (!isApart)
        {
            // The head reaches down to -84 and the ball up to -95, so they overlap; the scarf then
            // covers the joint.
            Head(canvas, 0, -118);
            canvas.Limb("M16-86Q34-70 28-46", 15, scarf);
            canvas.Limb("M-29-90Q0-76 30-91", 16, scarf);
            Hat(canvas, 2, -146, -6);
            return;
        }
        // Without a head the hat sinks onto the ball, whose top is at -95. The scarf is left out,
        // so its colour has no effect here.
        Hat(canvas, -6, -92, -12);
        // Scaled by 0.9 the head is about 31 from middle to chin, so at -30 it rests on the ground
        // beside the body.
        using var fallen = canvas.At(74, -30, 24, 0.9f);
        Head(canvas, 0, 0);
    }

    static void Head(SKCanvas canvas, float x, float y)
    {
        canvas.SoftOval(x, y, 37, 34, Hex("F2EEFF"), 14);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(x + side * 13, y - 6, 4.5f, 5.5f, Ink);
            canvas.Oval(x + side * 23, y + 7, 6, 4, Hex("FFA8B8", 170), blur: 1);
        }
        canvas.Soft($"M{x - 3} {y - 2}L{x + 26} {y + 7}L{x - 2} {y + 9}Z", Hex("FF8A3C"), 4);
        using var smile = Svg($"M{x - 12} {y + 14}Q{x} {y + 22} {x + 12} {y + 14}");
        canvas.ShapeLine(smile, 3, Hex("6A4A7A"));
    }

    /// <summary>
    /// (x, y) is where the crown meets the brim, and the hat tilts around it. The brim comes last
    /// to cover the lower edge of crown and band.
    /// </summary>
    static void Hat(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.SoftBox(new(-22, -36, 22, 2), 6, Hex("4E4490"), 7);
        canvas.SoftBox(new(-22, -10, 22, 0), 3, Hex("E8425A"), 3);
        canvas.SoftOval(0, 2, 35, 7, Hex("4E4490"), 4);
    }

    /// <summary>A deer that turns its head to us, 235 high and 150 wide.</summary>
    public static void Deer(this SKCanvas canvas, SKColor scarf)
    {
        canvas.GroundShadow(0, 0, 66);
        // The far legs are mixed with plum and drawn first, so that they recede behind the body.
        using (var farLegs = JointedBodyArt.Coat(
            [(-24, -88, 17), (-18, -62, 10), (-28, -38, 6), (-24, -8, 5.5f)], [(30, -88, 16), (31, -62, 9), (30, -38, 6.5f), (30, -8, 5.5f)]))
            canvas.Soft(farLegs, Coat.Mix(Sunlight.Plum, 0.22f), 5);
        canvas.Soft("M-54-112Q-74-132-66-146Q-52-146-42-124Z", Cream, 5);
        // The first chain runs from the rump along the back and up the neck; the other two are the
        // near legs. One path joins them without seams between the parts.
        using (var body = JointedBodyArt.Coat(
            [(-36, -102, 27), (0, -98, 25), (36, -104, 26), (47, -130, 18), (51, -156, 16)],
            [(-42, -96, 24), (-38, -64, 12), (-52, -38, 6.5f), (-47, -8, 6)],
            [(44, -94, 20), (47, -64, 10), (47, -38, 7.5f), (47, -8, 6)]))
            canvas.Soft(body, Coat, 8);
        // One hoof for each leg, 1 to the right of where its chain ends: -47, -24, 30, 47. Move
        // them together with the legs.
        foreach (var x in new[] { -46, -23, 31, 48 }) canvas.SoftOval(x, -4, 9, 6, Hex("5E3A4A"), 3);
        foreach (var (x, y) in new[] { (-44, -112), (-28, -120), (-30, -102), (-12, -114), (4, -106), (6, -121) }) canvas.Oval(x, y, 5, 4, Cream);
        canvas.Limb("M62-120Q74-100 68-78", 13, scarf);
        canvas.Limb("M26-126Q50-108 74-128", 16, scarf);
        // This has to stay close to the last joint of the neck, (51, -156), or the head comes off.
        using var head = canvas.At(52, -160);
        canvas.DeerHead();
    }

    /// <summary>With antlers, 105 high above and 25 below the origin.</summary>
    public static void DeerHead(this SKCanvas canvas)
    {
        // Antlers and ears go first, so that the skull covers their roots.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Limb($"M{side * 12}-32Q{side * 30}-54 {side * 24}-84M{side * 23}-54L{side * 44}-74M{side * 26}-68L{side * 10}-82", 8, Antler);
            using var ear = canvas.At(side * 37, -18, side * 22);
            canvas.SoftOval(0, 0, 19, 10, Coat, 5);
            canvas.Oval(0, 2, 11, 5, Hex("F7B0A0"));
        }
        canvas.Soft("M-30-12Q-32-44 0-45Q32-44 30-12Q24 26 0 27Q-24 26-30-12Z", Coat, 9);
        canvas.SoftOval(0, 10, 20, 15, Cream, 5);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 17, -11, 6.5f, 8.5f, Ink);
            // The glint is shifted left in both eyes, not mirrored: the eyes are at -17 and 17,
            // the glints at -19 and 15. So both seem lit from the same side.
            canvas.Disc(side * 17 - 2, -14, 2.6f, White);
            canvas.Oval(side * 24, 3, 6, 4, Hex("FF8F9C", 150), blur: 1);
        }
        canvas.SoftOval(0, 3, 8.5f, 6.5f, Hex("6A3444"), 3);
        using var smile = Svg("M-7 15Q0 21 7 15");
        canvas.ShapeLine(smile, 3, Hex("7A3444"));
    }
}
