/*
 * Draws four standing people, one method each, round an origin between the feet with y growing
 * downwards, so heights are negative. Shapes are painted back to front: shadow, legs or shoes,
 * clothes, then the head inside an AtHead scope, then whatever passes in front. Things they carry
 * have their own methods, and a hand painted after one seems to grip it. Each using scope undoes
 * its own move of the canvas, so a shape belongs inside or outside a scope according to what it
 * should tilt with.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who follows the thread from place to place.</summary>
static class Friends
{
    public static readonly SKColor BrunosSkin = Hex("C28058");

    static readonly SKColor Silver = Hex("CFCAE2"), Straw = Hex("FFCB5C");

    /// <summary>Brisk and warm. Her robe is hemmed with the gold thread, and every spell leaves a spoon.</summary>
    public static void Orla(SKCanvas canvas)
    {
        SKColor robe = Hex("2F9BF6"), skin = Hex("F8BA96"), hair = Hex("DAD6E6");
        canvas.GroundShadow(50);
        foreach (var x in (int[])[-16, 18]) canvas.SoftOval(x, -5, 15, 7, Hex("5A3C78"), 4);
        canvas.Soft("M-20-92Q-32-72-36-44L-48-12Q-24 0 0-3Q24 0 48-12L36-44Q32-72 20-92Z", robe, 11);
        canvas.Soft("M-8-80H8L19-7Q0-2-19-7Z", Hex("2A5CC6"), 5);
        // Follows the robe's lower edge about 9 higher: the middle of the robe is at -3 and the
        // middle of this line at -12. Reshape one and the other must follow.
        using (var hem = Svg("M-44-19Q-22-9 0-12Q22-9 44-19")) canvas.ShapeLine(hem, 4, GoldThread);
        canvas.Limb("M-26-76Q-44-66-54-78", 19, robe);
        canvas.Hand(-58, -85, skin);
        using (canvas.At(-70, -108, turn: -16, scale: 1.25f)) Spoon(canvas);
        canvas.Soft("M-31-86Q-18-66 0-64Q18-66 31-86Q0-98-31-86Z", Hex("4AB0FA"), 6);
        canvas.Disc(0, -70, 5, GoldThread);
        using (canvas.AtHead(turn: -4))
        {
            // The curls are mirrored, so three entries make six, and they come before the head so
            // that it hides their inner edges.
            foreach (var (x, y, size) in ((int, int, int)[])[(44, -10, 15), (49, 8, 13), (43, 24, 11)])
                canvas.Twice(() => canvas.SoftOval(x, y, size, size, hair, 6));
            canvas.Head(skin, new(Hex("3E8CE0")) { Brows = Hex("948AAE"), BrowTilt = 10, Smile = 12, Laugh = 9, HasLashes = true });
            canvas.Soft("M-47-2Q-48-40 0-44Q48-40 47-2Q40-20 20-26Q-8-10-34-20Q-44-14-47-2Z", hair, 6);
            using (canvas.At(0, -4)) WitchHat(canvas, robe);
        }
        // Drawn once the head's scope has closed, so the staff stands upright; the arm and hand
        // come after it, to hold it.
        canvas.Limb("M66-166V-4", 8, Hex("D98C5C"));
        canvas.SoftOval(66, -176, 13, 13, Hex("36B4FF"), 6);
        canvas.Oval(62, -181, 4.5f, 3.5f, White.WithAlpha(220));
        canvas.Limb("M26-76Q42-60 60-70", 19, robe);
        canvas.Hand(66, -72, skin);
    }

    /// <summary>
    /// Works in head space, like the hair below it. The shadow comes first, to fall on the hair,
    /// and the brim comes after cone and band, to cover the foot of one and the lower edge of the
    /// other.
    /// </summary>
    static void WitchHat(SKCanvas canvas, SKColor felt)
    {
        canvas.Oval(0, -20, 42, 7, Hex("3B1450", 90), blur: 3);
        canvas.Soft("M-39-30Q-30-62-14-76Q2-92 24-86Q38-82 37-70Q26-76 20-66Q26-48 39-30Q0-16-39-30Z", felt, 9);
        canvas.Soft("M-38-34Q0-22 38-34L40-25Q0-12-40-25Z", Hex("20407C"), 3);
        canvas.Soft("M-66-30Q-50-34-38-28Q0-14 38-28Q50-34 66-30Q68-18 42-15Q0-8-42-15Q-68-18-66-30Z", felt.Mix(White, 0.1f), 6);
        canvas.Gloss("M-24-44Q-18-62-6-72", 6);
        using var star = Star(2, -44, 9, 0.5f);
        canvas.RoundedShape(star, 2, GoldThread);
    }

    static void Spoon(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 16, Hex("FFF4B8", 170));
        canvas.Straight(0, 14, 0, -6, 4, Silver);
        canvas.SoftOval(0, -13, 7, 9.5f, Silver, 4);
    }

    /// <summary>Slow and easily moved; he has brought a pumpkin, to measure by.</summary>
    public static void Bruno(SKCanvas canvas)
    {
        SKColor shirt = Hex("3DB873"), denim = Hex("3A8CE8"), felt = Hex("8E5648");
        canvas.GroundShadow(56);
        canvas.Legs(19, -34, 32, denim, Hex("6E4238"));
        canvas.Soft("M-26-92Q-46-80-49-50Q-48-24 0-24Q48-24 49-50Q46-80 26-92Z", shirt, 10);
        canvas.Soft("M-24-72H24V-62Q42-58 48-46Q44-22 0-22Q-44-22-48-46Q-42-58-24-62Z", denim, 9);
        // The sign mirrors the strap: -1 runs it from (-21, -70) to (-25, -88), with its button at
        // (-19, -67).
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Straight(side * 21, -70, side * 25, -88, 8, denim);
            canvas.Disc(side * 19, -67, 3.4f, GoldThread);
        }
        canvas.SoftBox(Around(3, -49, 28, 17), 5, Hex("5CAEF8"), 3);
        using (canvas.AtHead(turn: 3))
        {
            canvas.BrunosFace();
            // Lifts everything that follows by 7, to seat the hat on the hair. It needs no undoing
            // of its own, since the AtHead scope restores the canvas, but shapes of the face must
            // stay before it.
            canvas.Translate(0, -7);
            canvas.Oval(0, -18, 42, 6, Hex("3B1450", 90), blur: 3);
            canvas.Soft("M-38-28Q-40-68-18-70Q0-62 18-70Q40-68 38-28Q0-14-38-28Z", felt, 9);
            canvas.Soft("M-39-38Q0-24 39-38L40-26Q0-12-40-26Z", Hex("D8504C"), 3);
            canvas.Soft("M-68-34Q-50-32-38-27Q0-14 38-27Q50-32 68-34Q66-16 40-14Q0-6-40-14Q-66-16-68-34Z", felt.Mix(White, 0.08f), 6);
            canvas.Gloss("M-26-46Q-26-58-16-62", 6);
            canvas.Limb("M24-30Q32-46 42-54", 3, Straw);
            foreach (var (x, y) in ((int, int)[])[(34, -51), (41, -47), (40, -58), (47, -54), (47, -62)]) canvas.SoftOval(x, y, 4, 5, Straw, 2);
        }
        Fork(canvas, 68);
        canvas.Limb("M37-78Q54-70 64-62", 21, shirt);
        canvas.Hand(68, -60, BrunosSkin);
        canvas.Limb("M-37-78Q-60-68-64-50", 21, shirt);
        Pumpkin(canvas, -55, -30);
        canvas.Hand(-54, -27, BrunosSkin);
    }

    /// <summary>Without a hat.</summary>
    public static void BrunosFace(this SKCanvas canvas)
    {
        var hair = Hex("3A2230");
        canvas.Head(BrunosSkin, new(Hex("8A4A24")) { Brows = hair, BrowWidth = 6.5f, BrowTilt = 12, Smile = 14 }, jaw: 7);
        // The lower edge is scalloped into a fringe and the crown is complete, so the head can be
        // shown bare as well as under the hat.
        canvas.Soft("M-47 0Q-56-40 0-42Q56-40 47 0Q41-2 40-14Q28-16 24-24Q14-16 4-24Q-6-16-16-24Q-26-14-40-14Q-41-2-47 0Z", hair, 5);
    }

    /// <summary>
    /// Writes x straight into the path data. For 68 the prongs stand at 55, 68 and 81, and the bar
    /// at -101 runs straight from 62 to 74. The heights need no separator before them because each
    /// starts with a minus sign.
    /// </summary>
    static void Fork(SKCanvas canvas, float x)
    {
        canvas.Limb($"M{x}-96V-3", 7, Hex("A86C50"));
        canvas.Limb($"M{x - 13}-122V-110Q{x - 13}-101 {x - 6}-101H{x + 6}Q{x + 13}-101 {x + 13}-110V-122M{x}-122V-97", 6, Silver);
    }

    static void Pumpkin(SKCanvas canvas, float x, float foot)
    {
        // The origin is the pumpkin's foot: its ovals are centred 14 above with a vertical size of
        // 14, so the scale makes it grow upwards from the ground line.
        using var place = canvas.At(x, foot, turn: -8, scale: 1.15f);
        // 0 comes last so that the middle segment overlaps both sides.
        foreach (var side in (int[])[-12, 12, 0]) canvas.SoftOval(side, -14, 11, 14, Hex("FF9A3C"), 6);
        canvas.Limb("M0-27Q0-33 5-35", 5, Hex("5E9A48"));
    }

    /// <summary>Done by Friday! Whatever she repairs also makes toast.</summary>
    public static void Zuri(SKCanvas canvas)
    {
        SKColor shirt = Hex("F0E6FA"), denim = Hex("3E8CE6"), skin = Hex("A66844"), hair = Hex("38223C"), felt = Hex("36AAF4");
        canvas.GroundShadow(46);
        canvas.Legs(18, -40, 23, denim, Hex("F2A93C"));
        foreach (var x in (int[])[-18, 18]) canvas.SoftBox(Around(x, -17, 27, 8), 4, Hex("8CC4FA"), 3);
        canvas.Soft("M-20-90Q-31-80-31-54V-42Q0-30 31-42V-54Q31-80 20-90Z", shirt, 8);
        canvas.Soft("M-19-74H19V-60Q30-58 31-48V-34Q16-26 0-28Q-16-26-31-34V-48Q-30-58-19-60Z", denim, 7);
        foreach (var side in (int[])[-1, 1]) canvas.Straight(side * 16, -72, side * 19, -88, 7, denim);
        // Has to come before the pocket, which hides the lower end: the slice reaches 10 below
        // -64, to about -54, while the pocket, 16 high round -51, begins at -59.
        Toast(canvas, -2, -64);
        canvas.SoftBox(Around(-2, -51, 25, 16), 6, Hex("EE4A74"), 3);
        canvas.Limb("M-27-78Q-52-68-46-56Q-42-48-32-46", 17, shirt);
        canvas.Limb("M26-78Q48-74 58-92", 17, shirt);
        using (canvas.AtHead(turn: 5))
        {
            foreach (var (x, y, size) in ((int, int, int)[])[(42, -16, 18), (53, 0, 17), (54, 18, 16), (42, 31, 14)])
                canvas.Twice(() => canvas.SoftOval(x, y, size, size, hair, 7));
            canvas.Head(skin, new(Hex("A4581E")) { Brows = hair, BrowTilt = -8, Smile = 14, Laugh = 11, Smirk = -6, HasLashes = true });
            canvas.Soft("M-48-4Q-50-40 0-42Q50-40 48-4Q44-16 36-22H-36Q-44-16-48-4Z", hair, 5);
            canvas.RoundCap(felt);
        }
        // The handle runs from 24 below to 22 above this point, so the hand painted next, at -99,
        // lands on it.
        Wrench(canvas, 62, -108);
        canvas.Hand(61, -99, skin);
    }

    static void Toast(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -8);
        canvas.Soft("M-9 10V-4Q-13-13-4-14H4Q13-13 9-4V10Z", Hex("E8A85C"), 3);
        canvas.Soft("M-6 10V-4Q-8-10-2-11H2Q8-10 6-4V10Z", Hex("FFE0A4"), 2);
    }

    static void Wrench(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: 12);
        canvas.Limb("M0 24V-22", 9, Silver);
        canvas.Soft("M-5-22Q-17-30-14-44Q-12-50-6-52V-38H6V-52Q12-50 14-44Q17-30 5-22Z", Silver, 5);
    }

    /// <summary>Captain of everything. Never lost: the map is.</summary>
    public static void Noor(SKCanvas canvas)
    {
        SKColor uniform = Hex("6450B0"), skin = Hex("DA986E"), hair = Hex("4A2438");
        canvas.GroundShadow(42);
        canvas.Legs(13, -38, 23, Hex("4C3C86"), Hex("33264C"));
        canvas.Soft("M-21-92Q-35-82-33-54L-36-28Q0-18 36-28L33-54Q35-82 21-92Z", uniform, 9);
        canvas.Soft("M-13-90H13L2-54H-2Z", Hex("F6F0FF"), 3);
        canvas.Soft("M-4-84H4L6-66L0-58L-6-66Z", Hex("F0507C"), 2);
        foreach (var y in (int[])[-48, -36]) foreach (var x in (int[])[-9, 9]) canvas.Disc(x, y, 3.4f, GoldThread);
        // This is the upper arm. The forearm starts close to where it ends but waits until the
        // head is done, because the salute passes in front.
        canvas.Limb("M27-78Q54-72 64-92", 17, uniform);
        using (canvas.AtHead(turn: -3))
        {
            canvas.Bob(hair);
            canvas.Head(skin, new(Hex("4E9A5C")) { Brows = hair, BrowTilt = -4, Smile = 12, Smirk = -9, Gaze = new(0.16f, -0.1f), HasLashes = true });
            canvas.Soft("M-48 0Q-52-36 0-40Q52-36 48 0Q44-12 32-22Q0-14-24-24Q-44-14-48 0Z", hair, 5);
            canvas.PeakedCap(Hex("4C3C90"), Hex("33264C"));
            // Both wings begin at x = 0, and the disc that follows covers the join.
            canvas.Twice(() => canvas.Soft("M0-54Q-10-66-24-64Q-18-52 0-50Z", GoldThread, 3));
            canvas.Disc(0, -56, 5, Hex("FFE9A8"));
        }
        canvas.Limb("M65-94L57-124", 15, uniform);
        using (canvas.At(50, -137, turn: 48)) canvas.SoftOval(0, 0, 13, 7, skin, 4); // her salute
        canvas.Limb("M-27-78Q-46-68-44-52", 17, uniform);
        Map(canvas, -50, -42);
        canvas.Hand(-41, -44, skin);
    }

    static void Map(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -8, scale: 1.15f);
        canvas.Soft("M-20-18L-7-23L7-17L20-22V14L7 19L-7 13L-20 18Z", Hex("FFF0C8"), 4);
        // T mirrors the last control point: (-4, -12) about (4, 0) gives (12, 12), so the route
        // bends one way and then the other.
        using var route = Svg("M-13 6Q-4-12 4 0T13-12");
        using var dashes = Strokes.Line(2.6f, Hex("E8507A"));
        dashes.PathEffect = SKPathEffect.CreateDash([3, 4], 0);
        canvas.DrawPath(route, dashes);
    }
}
