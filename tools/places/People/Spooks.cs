/*
 * Paints a troll, a zombie and a vampire, each by a public method that stacks shapes from back to
 * front. Limbs that belong behind the head come before its scope is opened, those in front after
 * it has closed. Arm serves the zombie twice, once on each side of the head, and VampiresHead can
 * be drawn without the body. The three share only the canvas and a few fixed colours.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who is up at midnight. None of them would hurt a fly; one collects them.</summary>
static class Spooks
{
    static readonly SKColor Cream = Hex("FFF8EE"), Coal = Hex("38223C"), Red = Hex("E8305C"), VampiresSkin = Hex("E8DCFA");

    /// <summary>The bridge is his. Crossing costs a riddle, and he knows only one.</summary>
    public static void Troll(SKCanvas canvas)
    {
        SKColor skin = Hex("8CBC50"), fur = Hex("A8643C"), tuft = Hex("FF7A34"), wood = Hex("B87A4C");
        // The club is drawn before the arm and fist on that side, so that the fist closes over its
        // handle.
        using (canvas.At(70, -40, turn: 14))
        {
            canvas.Soft("M-6 40L-16-34Q-18-64 2-66Q22-62 17-34L7 40Z", wood, 9);
            foreach (var (x, y) in ((int, int)[])[(-6, -44), (8, -32), (-2, -18)]) canvas.SoftOval(x, y, 5, 5, wood.Darker(0.25f), 2);
        }
        canvas.Twice(() =>
        {
            canvas.SoftBox(new(-36, -34, -8, -6), 8, skin, 7);
            canvas.SoftOval(-25, -7, 21, 9, skin, 5);
            // The toes are in the callback with the foot, so both feet get them from one set of
            // numbers.
            foreach (var x in (int[])[-39, -28, -17]) canvas.Disc(x, -4, 3.4f, Cream);
        });
        canvas.Soft("M-30-92Q-58-74-58-42Q-52-18 0-18Q52-18 58-42Q58-74 30-92Z", skin, 13);
        canvas.SoftOval(2, -50, 30, 22, skin.Lighter(0.35f), 8);
        // The fur hangs over the belly drawn before it, and the strap that follows covers part of
        // its upper edge.
        canvas.Soft("M-58-46Q0-28 58-46L54-28L42-14L32-24L20-8L6-20L-8-6L-20-20L-34-8L-42-22L-54-24Z", fur, 7);
        canvas.Soft("M-44-88Q-10-70 34-40L44-50Q10-82-26-94Z", fur.Lighter(0.15f), 5);
        canvas.Limb("M42-76Q72-66 70-44", 24, skin);
        canvas.SoftOval(70, -36, 13, 12, skin, 5);
        canvas.Limb("M-42-76Q-80-72-80-96", 24, skin);
        canvas.SoftOval(-80, -106, 13, 12, skin, 5);
        using var head = canvas.AtHead(turn: -5, y: -120);
        foreach (var (way, width) in ((string, int)[])[("M-8-42Q-20-54-14-68", 16), ("M8-42Q18-56 30-60", 15), ("M0-42Q2-60 10-74", 18)])
            canvas.Limb(way, width, tuft);
        // The ears come before the skull, which hides their roots.
        canvas.Twice(() =>
        {
            canvas.Soft("M-42-16Q-70-40-88-26Q-84 8-46 16Z", skin, 7);
            canvas.Soft("M-50-8Q-68-22-78-18Q-72 2-50 8Z", Hex("F08C7C", 150), 3);
        });
        canvas.Soft("M-50-6Q-48-48 0-48Q48-48 50-6Q62 16 46 32Q28 46 0 46Q-28 46-46 32Q-62 16-50-6Z", skin, 12);
        canvas.Features(new(Hex("E8902C"))
        {
            EyesApart = 21, Brows = tuft, BrowWidth = 8, BrowTilt = 12, Smile = 19, MouthY = 31, Cheeks = Hex("E8703C", 110),
        });
        // The tusks follow the features because they rise from the mouth and must cover its line.
        canvas.Twice(() => canvas.Soft("M-19 33L-14 16L-8 35Z", Cream, 3));
        canvas.SoftOval(0, 15, 17, 13, skin.Mix(Hex("E8703C"), 0.35f), 6);
        canvas.Oval(-6, 9, 5, 3, White.WithAlpha(150), blur: 1);
        // The toadstool grows on the head: its scope lies within the head's, so its -24 degrees
        // add to the head's -5.
        using var toadstool = canvas.At(-32, -40, turn: -24);
        canvas.SoftBox(Around(0, -4, 9, 15), 3, Cream, 3);
        canvas.Soft("M-15-8Q-13-26 0-26Q13-26 15-8Q0-2-15-8Z", Red, 5);
        foreach (var (x, y) in ((int, int)[])[(-6, -13), (5, -18)]) canvas.Disc(x, y, 2.8f, Cream);
    }

    /// <summary>Up since 1874. He only wants to know who moved his slippers.</summary>
    public static void Zombie(SKCanvas canvas)
    {
        SKColor skin = Hex("96CCBC"), jacket = Hex("7C5CB4"), trousers = Hex("4C5C8C"), hair = Hex("4A3A50");
        canvas.SoftBox(new(-30, -36, -6, -10), 5, trousers, 6);
        // One trouser leg ends in rags at about -20, and the bare shin is placed after it from -24
        // down, so the two overlap and no gap opens at the knee. That foot has no shoe, unlike the
        // other.
        canvas.Soft("M6-38H30V-20L24-26L18-17L12-25L6-18Z", trousers, 5);
        canvas.SoftBox(new(10, -24, 26, -6), 5, skin, 4);
        canvas.Soft("M-34-14H-5Q0 0-8 0H-32Q-40-2-34-14Z", Coal, 5);
        canvas.SoftOval(20, -5, 15, 7, skin, 4);
        canvas.Soft("M-24-92Q-42-78-41-48L-44-28L-34-20L-24-30L-12-20L0-29L12-19L24-30L36-22L42-34L41-48Q42-78 24-92Z", jacket, 11);
        canvas.Soft("M-13-92H13L4-34H-4Z", Cream, 4);
        canvas.Soft("M-4-84H5L8-54L1-44L-6-54Z", Red, 3);
        canvas.SoftBox(Around(-25, -42, 17, 15), 3, Hex("F0A83C"), 3);
        foreach (var y in (int[])[-47, -37]) canvas.Straight(-36, y, -31, y, 2, Cream);
        // The far arm goes before the head and in a darker sleeve; the near one follows after the
        // head's scope has closed. Together they give the figure its depth.
        Arm(canvas, 12, -22, jacket.Darker(0.08f), skin);
        using (canvas.AtHead(turn: 9, x: 2, y: -126))
        {
            canvas.Head(skin, new(Hex("F0B43C"))
            {
                EyeSize = 13, Brows = hair, BrowWidth = 5, BrowTilt = 18, Smile = 13, Laugh = 9, Smirk = 8,
                Gaze = new(-0.15f, -0.1f), Cheeks = Hex("8A5CB4", 120),
            }, jaw: 4);
            // The ragged hair has an outer and an inner edge in one outline, so it frames the face
            // without covering it.
            canvas.Soft(
                "M-48 0Q-58-34-36-42L-40-58L-20-48L-12-66L2-50L18-64L22-47L42-54L38-40Q56-32 48 0" +
                "Q42-12 38-24L24-14L16-26L0-18L-12-28L-26-16L-36-24Q-42-12-48 0Z", hair, 6);
            canvas.Limb("M26-22L42-6", 3, Hex("5A7C84"));
            // Each stitch moves 6 right and 6 down, the same slant as the seam, which falls 16
            // over a width of 16.
            foreach (var i in (int[])[0, 1, 2]) canvas.Straight(26 + i * 6, -12 + i * 6, 34 + i * 6, -20 + i * 6, 3, Hex("5A7C84"));
            canvas.SoftBox(Around(9, 29.5f, 6, 6), 1.5f, skin.Darker(0.3f), 1); // one tooth short
        }
        Arm(canvas, -6, -4, jacket, skin);
    }

    /// <summary>Stretched out towards whatever is for breakfast.</summary>
    static void Arm(SKCanvas canvas, float x, float y, SKColor sleeve, SKColor skin)
    {
        // The arm is drawn in the body's numbers, and x and y only shift it as a whole: 12 and -22
        // for the far arm, -6 and -4 for the near one.
        using var place = canvas.At(x, y);
        canvas.Limb("M62-74L84-78", 13, skin);
        // The sleeve covers the start of the bare forearm, and the torn cuff then covers the
        // sleeve's round end.
        canvas.Limb("M-16-72Q30-66 58-74", 21, sleeve);
        canvas.Soft("M52-86L72-88L66-80L74-75L67-70L70-62L54-63Z", sleeve, 4);
        // One finger is drawn three times, each a little further right and down; the back of the
        // hand follows and hides where they begin.
        foreach (var (right, down) in ((int, int)[])[(0, 0), (5, 3), (10, 8)])
        {
            using var finger = canvas.At(right, down);
            canvas.Limb("M82-82Q96-80 92-66", 6.5f, skin);
        }
        canvas.SoftOval(85, -78, 10, 9, skin, 4);
    }

    /// <summary>Tomato. It has always been tomato.</summary>
    public static void Vampire(SKCanvas canvas)
    {
        SKColor cape = Hex("4A3680"), lining = Red, skin = VampiresSkin, suit = Hex("54487C");
        canvas.Soft("M-22-94Q-64-70-84-18L-70-24L-58-8L-44-18L-28-4L0-12L28-4L44-18L54-8L58-20Q54-66 22-94Z", cape, 12);
        // The lining is the cape's shape drawn slightly smaller, so that a dark rim remains around
        // the red. The collar below works in the same way.
        canvas.Soft("M-22-90Q-54-64-70-30L-58-18L-44-26L-28-14L0-20L28-14L42-26L48-24Q44-66 22-90Z", lining, 9);
        canvas.Legs(13, -34, 21, suit.Darker(0.15f), Coal);
        canvas.Soft("M-23-92Q-35-78-33-50L-35-26Q0-14 35-26L33-50Q35-78 23-92Z", suit, 10);
        canvas.Soft("M-14-92H14L3-46H-3Z", Cream, 4);
        canvas.Twice(() => canvas.Soft("M0-76L-15-84V-68Z", lining, 3));
        foreach (var y in (int[])[-40, -30]) canvas.Disc(0, y, 3, GoldThread);
        canvas.Twice(() =>
        {
            canvas.Soft("M-12-80Q-34-84-42-100L-68-122Q-66-90-44-72Q-26-64-12-74Z", cape, 7);
            canvas.Soft("M-16-82Q-34-88-42-100L-60-114Q-58-92-42-80Q-28-72-16-78Z", lining, 5);
        });
        canvas.Limb("M-29-76Q-58-70-66-52", 17, suit);
        // A fold of the cape falls over the sleeve, so it has to come between the arm and the
        // hand.
        canvas.Soft("M-60-66Q-78-64-94-38L-84-20Q-74-38-62-44Z", cape, 7);
        canvas.Hand(-70, -48, skin);
        using (canvas.AtHead(turn: 5)) canvas.VampiresHead();
        canvas.Limb("M29-76Q56-62 62-78", 17, suit);
        // In the glass's own space the straw comes first, then the glass, then the juice, which is
        // narrower and starts lower so that the rim stays free. The hand follows outside and grips
        // it.
        using (canvas.At(68, -94, turn: 8))
        {
            canvas.Limb("M4-8L12-36L20-38", 4, Hex("5CC8FF"));
            canvas.Soft("M-13-20H13L9 14H-9Z", Hex("DCF2FF"), 4);
            canvas.Soft("M-11.5-10H11.5L8.5 12H-8.5Z", Hex("FF4A3C"), 5);
            canvas.SoftOval(-12, -19, 8, 8, Hex("FFD83C"), 3);
        }
        canvas.Hand(64, -84, skin);
    }

    /// <summary>On a tile there is no room for the cape.</summary>
    public static void VampiresHead(this SKCanvas canvas)
    {
        // Places nothing itself: the caller opens the space, as Vampire does with AtHead, and the
        // head is drawn around that origin.
        SKColor skin = VampiresSkin, hair = Hex("3A2454");
        canvas.Twice(() => canvas.Soft("M-40-6Q-52-24-64-24Q-62 4-42 14Z", skin, 5));
        canvas.Head(skin, new(Hex("E8305C"))
        {
            Brows = hair, BrowWidth = 6, BrowTilt = -9, Smile = 13, Laugh = 8, Smirk = -6, Cheeks = Hex("FF7CA8", 120),
        });
        // The fangs come after the head, or the open mouth would cover them.
        canvas.Twice(() => canvas.Soft("M-11 22L-8 33L-4 23Z", White, 1));
        // The hairline dips to a point in the middle, at -10, and covers the top of the skull, so
        // it must follow the head.
        canvas.Soft("M-48 2Q-56-50 0-53Q56-50 48 2Q44-14 36-26Q18-34 0-10Q-18-34-36-26Q-44-14-48 2Z", hair, 8);
        canvas.Gloss("M-36-30Q-24-43-8-45M14-44Q30-40 38-28", 5, 90);
    }
}
