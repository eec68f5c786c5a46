/*
 * Draws one figure per public method, with x = 0 as its middle and y = 0 as the ground, so heights
 * are negative. Parts are painted from back to front, and what holds or covers something has to
 * come after it. Heads are drawn in a space of their own that AtHead opens, where Features adds
 * eyes, brows and mouth and applies the current Faces.Mood. Margot is built in layers that can be
 * used alone: WholeMargot adds feet to Margot, and Margot calls MargotsHead.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who has a word to say but never stays to look on. Only whom an advert shows has feet.</summary>
static class Callers
{
    static readonly SKColor Cream = Hex("FFF8EE"), Red = Hex("F0406C"), Silk = Hex("8A5CF0");

    /// <summary>Express post. He has been on his way since Tuesday.</summary>
    public static void Presto(SKCanvas canvas)
    {
        SKColor skin = Hex("FFC684"), shell = Hex("C8688C"), cap = Hex("3A80F0");
        canvas.Soft("M-64-10Q-62-32-40-36H56Q90-30 108-8Q110 0 98 0H-54Q-64 0-64-10Z", skin, 9);
        canvas.SoftOval(42, -84, 50, 54, shell, 14);
        using (var spiral = Svg("M84-60Q60-38 34-52Q8-72 26-98Q46-116 64-100Q76-84 62-74Q50-70 48-82"))
            canvas.ShapeLine(spiral, 7, shell.Mix(Hex("5A1A50"), 0.4f));
        // Painted over the front of the shell, so that the shell sits behind the back.
        canvas.Soft("M-34-110Q-38-70-50-20H44Q28-70 26-110Z", skin, 11);
        canvas.Limb("M-34-82Q-6-66 34-34", 9, Hex("9A5440"));
        // Comes after the strap and hides the part of it that runs behind the envelope.
        using (canvas.At(-15, -52, turn: -9)) Letter(canvas);
        // Stays in force to the end of the method, so the numbers from here on count from the
        // middle of the head.
        using var head = canvas.AtHead(turn: -4, x: -6, y: -122);
        // Only the left feeler is written down; Twice supplies the right one. Both come before the
        // head, which covers their roots.
        canvas.Twice(() =>
        {
            canvas.Limb("M-36-32Q-46-50-50-68", 9, skin);
            canvas.SoftOval(-51, -72, 10, 10, skin.Mix(shell, 0.35f), 5);
        });
        canvas.Soft("M-54 2Q-54-48 0-48Q54-48 54 2Q52 42 0 42Q-52 42-54 2Z", skin, 12);
        canvas.Features(new(Hex("3E8CE0")) { Brows = Hex("A85C3C"), BrowTilt = 14, Smile = 13, Laugh = 11, Gaze = new(0.14f, 0) });
        // Nested in the head's space, so the cap tilts with it. The badge at -56 ends up at -14 -
        // 0.74 * 56, about -55 from the middle of the head.
        using var worn = canvas.At(0, -14, scale: 0.74f);
        canvas.PeakedCap(cap, Hex("2A4AA0"));
        canvas.SoftBox(Around(0, -56, 27, 18), 3, Cream, 3);
        using var flap = Svg("M-12-63L0-54L12-63");
        canvas.ShapeLine(flap, 2.6f, Red);
    }

    /// <summary>
    /// Drawn around its own middle, so the caller decides on place and tilt. The seal comes last
    /// because it covers the tip of the flap.
    /// </summary>
    static void Letter(SKCanvas canvas)
    {
        canvas.SoftBox(Around(0, 0, 54, 36), 5, Cream, 5);
        using var flap = Svg("M-25-15L0 5L25-15");
        canvas.ShapeLine(flap, 2.6f, Hex("D8B8A4"));
        canvas.SoftOval(0, 4, 7, 7, Red, 4);
    }

    /// <summary>The hotel's porter, who has kept the soup warm for forty years.</summary>
    public static void Pepe(SKCanvas canvas)
    {
        SKColor coat = Hex("4E40A0"), beak = Hex("FF9A30");
        canvas.Twice(() => canvas.SoftOval(-23, -7, 21, 9, beak, 5));
        canvas.Soft("M-40-104Q-62-60-52-34Q-44-10 0-10Q44-10 52-34Q62-60 40-104Z", coat, 12);
        canvas.SoftOval(0, -48, 38, 36, Cream, 9);
        canvas.Limb("M-44-82Q-62-66-58-44", 19, coat);
        using (canvas.AtHead(turn: 3, y: -122))
        {
            canvas.Soft("M-56 4Q-58-50 0-50Q58-50 56 4Q52 44 0 44Q-52 44-56 4Z", coat, 12);
            canvas.Soft("M0-24Q-16-40-34-30Q-54-14-46 12Q-34 38 0 38Q34 38 46 12Q54-14 34-30Q16-40 0-24Z", Cream, 7);
            // With a Smile of 0 no mood draws a mouth, and the beak below takes its place. A
            // BrowWidth of 0 holds only in some moods: worried or surprised he gets brows 4 wide,
            // grumpy 4.5.
            canvas.Features(new(Hex("5C8CF0")) { BrowWidth = 0, Smile = 0, EyeSize = 13 });
            canvas.Soft("M-14 13Q0 2 14 13Q10 26 0 28Q-10 26-14 13Z", beak, 5);
            using var cap = canvas.At(7, -37, turn: 7);
            canvas.Oval(0, 3, 34, 6, Hex("3B1450", 110), blur: 3);
            canvas.Soft("M-31-24Q0-38 31-24L34-3Q0 9-34-3Z", Red, 7);
            canvas.Soft("M-34-9Q0 4 34-9V-1Q0 12-34-1Z", GoldThread, 3);
            canvas.SoftOval(0, -32, 5.5f, 5, GoldThread, 3);
        }
        // Has to follow the head: the chin reaches down to about -78 and would cover the top of
        // the bow, which begins at -84.
        canvas.Twice(() => canvas.Soft("M0-72L-22-84V-60Z", Red, 4));
        canvas.SoftOval(0, -72, 6, 6.5f, Red.Lighter(0.2f), 3);
        // Drawn before the arm, whose end at (66, -72) overlaps the plate from below and so seems
        // to carry it.
        using (canvas.At(62, -84))
        {
            canvas.Soft("M-22 0Q-22-24 0-24Q22-24 22 0Z", GoldThread, 6);
            canvas.SoftOval(0, -27, 5, 4, GoldThread, 2);
            canvas.SoftBox(Around(0, 3, 52, 7), 3, Hex("8A5448"), 3);
        }
        canvas.Limb("M44-80Q58-56 66-72", 18, coat);
    }

    /// <summary>The court of the reef: eight arms, one verdict, and a wig that was made for somebody smaller.</summary>
    public static void Otto(SKCanvas canvas)
    {
        SKColor skin = Hex("FF9E58"), blush = Hex("F4587E"), wig = Hex("F4F0FF");
        // The pairs go from back to front, and each nearer one takes more of the skin's colour, so
        // that they stand apart where they cross.
        canvas.Twice(() => Arm(canvas, "M-20-58Q-84-52-84-92Q-84-110-70-108", 17, blush));
        canvas.Twice(() => Arm(canvas, "M-16-60Q-50-70-62-54T-94-56", 18, blush.Mix(skin, 0.25f)));
        canvas.Twice(() => Arm(canvas, "M-12-60Q-34-52-34-10", 20, blush.Mix(skin, 0.4f)));
        // Sits at the end of the raised right arm, which is the mirror image of the path above and
        // ends at (70, -108). Whoever bends that arm has to move this too.
        using (canvas.At(73, -113, turn: 18, scale: 0.85f)) Gavel(canvas);
        using (canvas.AtHead(y: -116))
        {
            canvas.Soft("M-40 34Q-46 22-56 6Q-72-70 0-72Q72-70 56 6Q46 22 40 34Q30 48 0 48Q-30 48-40 34Z", skin, 14);
            canvas.Oval(0, 40, 34, 12, blush.WithAlpha(130), blur: 7);
            canvas.Features(new(Hex("9A5AE0"))
            {
                EyeSize = 14, EyesApart = 22, Brows = Hex("B83A5C"), BrowWidth = 6, BrowTilt = -9, Smile = 11, Smirk = -7,
                Cheeks = Hex("FF4C78", 130),
            });
            // The ring is centred on the right eye, so 22 has to equal EyesApart. It also leaves
            // room for surprise, when the eye grows from 14 to about 16 of the ring's 20.
            canvas.OvalLine(22, 1, 19, 20, 3.4f, GoldThread);
            using (var chain = Svg("M40 8Q54 26 42 46")) canvas.ShapeLine(chain, 2.4f, GoldThread);
            canvas.Oval(0, -44, 40, 8, Hex("3B1450", 80), blur: 4);
            // The side curls are mirrored; the three after them close the gap in the middle and
            // lie on top.
            canvas.Twice(() =>
            {
                foreach (var (x, y) in ((int, int)[])[(-46, -32), (-44, -48), (-32, -62), (-13, -71)]) canvas.SoftOval(x, y, 13, 11, wig, 6);
            });
            foreach (var (x, y) in ((int, int)[])[(-22, -52), (22, -52), (0, -57)]) canvas.SoftOval(x, y, 14, 11, wig, 6);
        }
        canvas.Twice(() => canvas.Soft("M0-70L-15-67L-17-38L-3-40Z", Cream, 4));
    }

    /// <summary>
    /// Uses one path twice: as the arm itself and as the line on which the suckers sit. Their size
    /// and spacing grow with the width.
    /// </summary>
    static void Arm(SKCanvas canvas, string way, float width, SKColor skin)
    {
        canvas.Limb(way, width, skin);
        using var middle = Svg(way);
        using var suckers = Strokes.Line(width * 0.36f, Hex("FFD2C0", 210));
        // A dash this short is hardly more than a point, so round line ends turn it into a dot.
        // For an arm 20 wide the dots are 7.2 across and 14.1 apart.
        suckers.PathEffect = SKPathEffect.CreateDash([0.1f, width * 0.7f], 0);
        canvas.DrawPath(middle, suckers);
    }

    /// <summary>
    /// Its origin lies on the handle, where the arm holds it, and the caller turns and shrinks it
    /// from there.
    /// </summary>
    static void Gavel(SKCanvas canvas)
    {
        canvas.Limb("M0 26V-14", 7, Hex("C07A50"));
        canvas.SoftBox(Around(0, -20, 44, 22), 5, Hex("A8604A"), 5);
        foreach (var x in (int[])[-13, 13]) canvas.SoftBox(Around(x, -20, 5, 23), 2, GoldThread, 2);
    }

    /// <summary>
    /// Shared by body, feet and head, so that the separately drawn pieces match.
    /// </summary>
    public static readonly SKColor MargotsWool = Hex("F2E6FC"), MargotsSkin = Hex("CDB6EA");

    /// <summary>The star. She does not fetch.</summary>
    public static void Margot(SKCanvas canvas)
    {
        // The wool ends about 7 above the ground, which leaves room for the feet that WholeMargot
        // puts beneath it.
        canvas.Curls(0, -48, 52, 34, MargotsWool);
        canvas.Soft("M-34-84Q0-62 34-84L36-70Q0-46-36-70Z", Silk, 5);
        canvas.SoftOval(0, -58, 8, 9, GoldThread, 4);
        using var head = canvas.AtHead(turn: -5, y: -118);
        canvas.MargotsHead();
    }

    /// <summary>On her own feet: elsewhere she has other legs.</summary>
    public static void WholeMargot(SKCanvas canvas)
    {
        // The feet come first, so that the wool of the body hangs over them.
        canvas.Twice(() =>
        {
            canvas.SoftOval(-25, -6, 13, 7, MargotsSkin, 4);
            canvas.Curls(-23, -18, 15, 9, MargotsWool);
        });
        Margot(canvas);
    }

    /// <summary>With her crown, without which nobody has ever seen her.</summary>
    public static void MargotsHead(this SKCanvas canvas, bool isOffended = false)
    {
        SKColor wool = MargotsWool, skin = MargotsSkin;
        canvas.Soft("M-45 0Q-46-44 0-44Q46-44 45 0Q42 30 26 38Q0 46-26 38Q-42 30-45 0Z", skin, 10);
        canvas.SoftOval(0, 24, 23, 16, skin.Lighter(0.45f), 6);
        // When she is offended, Smile is 0 and Features leaves the mouth out; the downturned one
        // is drawn further below.
        canvas.Features(new(Hex("E0508C"))
        {
            EyesApart = 21, Brows = Hex("8A5CA8"), BrowWidth = 3.5f, BrowTilt = isOffended ? 16 : -6, Smile = isOffended ? 0 : 11, Smirk = -9, MouthY = 28, HasLashes = true,
        });
        if (isOffended)
        {
            foreach (var x in (int[])[-21, 21]) // she has seen enough
            {
                // Laid over an open eye that Features has already drawn from -11 to 13. The lid
                // covers -16 to 0 and leaves the lower half looking out. The 21 in the loop has to
                // match EyesApart.
                canvas.Oval(x, -8, 13, 8, skin.Mix(Sunlight.Plum, 0.12f));
                canvas.Straight(x - 12, -1, x + 12, -1, 3, Hex("32163C"));
            }
            using var mouth = Svg("M-9 34Q0 24 9 34");
            canvas.ShapeLine(mouth, 3.4f, Hex("7C1A3C"));
        }
        canvas.SoftOval(0, 16, 8.5f, 6, Hex("4A2050"), 3);
        canvas.Twice(() => canvas.Curls(-53, 12, 19, 31, wool));
        canvas.Curls(0, -50, 40, 27, wool);
        using var crown = canvas.At(6, -74, turn: 8);
        canvas.Soft("M-23 0L-28-27L-12-14L0-34L12-14L28-27L23 0Q0 8-23 0Z", GoldThread, 5);
        foreach (var x in (int[])[-12, 0, 12]) canvas.SoftOval(x, -4, 3.5f, 4, Red, 2);
    }

    /// <summary>Wool that was cut into a ball.</summary>
    public static void Curls(this SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, SKColor wool)
    {
        // Fills the gaps between the curls, which sit on two rings and in the middle.
        canvas.Oval(x, y, halfWidth, halfHeight, wool);
        foreach (var (share, count) in ((float, int)[])[(0.88f, 11), (0.45f, 6), (0, 1)])
            for (var i = 0; i < count; i++)
            {
                // A point on a circle, stretched to the ball's shape by the half sizes. The first
                // curl of a ring is at the top: for the body, at -48 - 0.88 * 34, about -78.
                var curl = OnCircle(0, 0, share, i * 360f / count - 90);
                // Curls keep their size on any ball, so the wool reaches past the given half
                // sizes; this matters most on small ones such as the feet.
                canvas.SoftOval(x + curl.X * halfWidth, y + curl.Y * halfHeight, 13, 12, wool, 6);
            }
    }

    /// <summary>Bruno, while somebody steals the square's bouquets.</summary>
    public static void Constable(SKCanvas canvas)
    {
        SKColor uniform = Hex("2F86F0"), navy = Hex("2A3C90");
        canvas.Soft("M-26-92Q-46-80-49-50Q-48-24 0-24Q48-24 49-50Q46-80 26-92Z", uniform, 10);
        canvas.Soft("M-17-92H17L4-62H-4Z", Cream, 3);
        canvas.Soft("M-4-82H4L7-52L0-44L-7-52Z", navy, 3);
        using (var badge = Star(26, -58, 11, 0.55f)) canvas.RoundedShape(badge, 2, GoldThread);
        canvas.Limb("M37-78Q56-66 56-40", 21, uniform);
        using (canvas.AtHead(turn: 3))
        {
            canvas.BrunosFace();
            canvas.PeakedCap(uniform, navy);
            using var star = Star(0, -56, 10, 0.55f);
            canvas.RoundedShape(star, 2, GoldThread);
        }
        // Stem and bloom come before the left arm and hand, so that the fingers close over the
        // stem.
        canvas.Limb("M-58-60Q-64-84-66-104", 5, Hex("4CA85C"));
        canvas.Soft("M-66-102Q-86-106-81-134L-73-124L-66-138L-59-124L-51-134Q-46-106-66-102Z", Red, 6);
        canvas.Limb("M-37-78Q-56-44-60-62", 21, uniform);
        canvas.Hand(-61, -69, Friends.BrunosSkin);
    }

    /// <summary>Jasper, who steals them.</summary>
    public static void Thief(SKCanvas canvas)
    {
        SKColor stripe = Hex("4A3A8C");
        using (var jersey = Svg("M-24-90Q-52-84-58-40V-10H58V-40Q52-84 24-90Z"))
        {
            canvas.Soft(jersey, Cream, 10);
            // Cuts the stripes off at the jersey's outline, as they run from -70 to 70 and the
            // jersey is at most 58 wide to each side. A stripe sags by half of the 16: the one at
            // -76 hangs down to -68.
            using var inside = canvas.Inside(jersey);
            foreach (var y in (int[])[-76, -56, -36]) canvas.Limb($"M-70 {y}Q0 {y + 16} 70 {y}", 9, stripe);
        }
        using (canvas.AtHead(turn: 5, y: -126)) canvas.JaspersFace();
        // Tied after the head is drawn, so that the cloth lies over the chin.
        canvas.Soft("M-22-88Q0-74 22-88L26-78Q0-60-26-78Z", Red, 4);
        canvas.Soft("M20-80L42-70L34-58L18-70Z", Red, 4);
    }
}
