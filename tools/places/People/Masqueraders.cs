/*
 * Paints six full-length figures, one to each public method, working from the back forward: what
 * hangs or stands behind the body first, then the body and the head, then any arm or hand that has
 * to lie over them. Each head is drawn in a space of its own, opened with AtHead, and where that
 * scope closes decides whether later numbers count from the head or from the body. MagnifiedEye,
 * Blade, Frill and Fan draw single props for the figures. Apart from the canvas, the figures share
 * a few fixed colours.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who dresses up for it: the guests of the fancy dress ball, and two from the beach.</summary>
static class Masqueraders
{
    static readonly SKColor Cream = Hex("FFF8EE"), Red = Hex("F0406C"), Coal = Hex("38223C"), Sun = Hex("FFC93C"), Sky = Hex("3FA8F6");

    /// <summary>Three balls in the air, and a fourth that nobody has seen since Tuesday.</summary>
    public static void Clown(SKCanvas canvas)
    {
        SKColor skin = Hex("FFD2B4"), left = Sky, right = Sun;
        foreach (var side in (int[])[-1, 1])
        {
            // The trousers take the colours crosswise: at side -1 the box spans -31 to -3 and gets
            // the right half's colour, so each leg contrasts with the half of the suit above it.
            canvas.SoftBox(new(side * 17 - 14, -36, side * 17 + 14, -9), 6, side < 0 ? right : left, 6);
            canvas.SoftOval(side * 24, -6, 24, 10, Red, 6);
        }
        using (var suit = Svg("M-24-90Q-48-76-50-46Q-46-22 0-22Q46-22 50-46Q48-76 24-90Z"))
        {
            // The whole suit is filled with one colour first, then a plain shape from x = 0 is
            // laid over its right half. The clip cuts that shape to the curve of the suit, so only
            // the seam in the middle needs exact numbers.
            canvas.Soft(suit, left, 11);
            using var inside = canvas.Inside(suit);
            canvas.Soft("M0-96H60V-10H0Z", right, 9);
        }
        foreach (var y in (int[])[-58, -38]) canvas.SoftOval(0, y, 8, 8, Red, 4);
        foreach (var (x, y, color) in ((int, int, SKColor)[])[(-84, -168, Red), (78, -178, Hex("48C07A")), (90, -126, Hex("9A6CF0"))])
            canvas.SoftOval(x, y, 12, 12, color, 6);
        canvas.Limb("M-36-76Q-62-66-76-90", 19, right);
        canvas.Limb("M36-76Q62-66 76-94", 19, left);
        canvas.SoftOval(-79, -101, 11, 10, Cream, 4);
        canvas.SoftOval(79, -105, 11, 10, Cream, 4);
        // The square of i lifts the ends of the ruff: its middle puff lies at -78, the outer ones
        // at x = -36 and 36 lie at -85.2. It follows the arms, so it also covers the shoulders.
        for (var i = -3; i <= 3; i++) canvas.SoftOval(i * 12, -78 - i * i * 0.8f, 12, 12, Cream, 5);
        // This scope stays open until the method returns, so all numbers below count from the
        // tilted head.
        using var head = canvas.AtHead(turn: -6);
        canvas.Twice(() =>
        {
            foreach (var (x, y, size) in ((int, int, int)[])[(-49, -24, 18), (-56, -3, 18), (-50, 18, 16), (-40, -38, 14)])
                canvas.SoftOval(x, y, size, size, Hex("FF7A3C"), 8);
        });
        // The make-up is handed over as a callback, which lets Head lay it among its own layers.
        // Drawn after this call, the same cream ovals would cover the eyes and the mouth.
        canvas.Head(skin, new(Hex("3E9CD0"))
        {
            Brows = Hex("3A62C8"), BrowWidth = 5, BrowTilt = 16, Smile = 17, Laugh = 13, MouthY = 25, Cheeks = Hex("FF5C78", 0),
        }, makeUp: () =>
        {
            canvas.Twice(() => canvas.SoftOval(-20, 0, 18, 23, Cream, 5));
            canvas.SoftOval(0, 30, 30, 14, Cream, 5);
        });
        canvas.Twice(() => canvas.Disc(-37, 20, 6, Hex("FF7C9C")));
        canvas.SoftOval(0, 15, 12, 11, Red, 5);
        canvas.Oval(-4, 11, 3.5f, 2.5f, White.WithAlpha(220));
        // Nested in the head's space, so the hat's 12 degrees come on top of the head's -6, and
        // the hat follows if the head is turned further.
        using var hat = canvas.At(12, -44, turn: 12, scale: 0.8f);
        canvas.Soft("M-24 2L0-50L24 2Q0 12-24 2Z", Hex("9A6CF0"), 8);
        foreach (var (x, y) in ((int, int)[])[(-9, -6), (9, -12), (-2, -26)]) canvas.Disc(x, y, 4, Sun);
        canvas.SoftOval(0, -51, 9, 9, Sun, 4);
    }

    /// <summary>He has found a clue. It is marmalade.</summary>
    public static void Detective(SKCanvas canvas)
    {
        SKColor coat = Hex("D8A266"), skin = Hex("F2BC94"), felt = Hex("8C6248"), hair = Hex("6A3A2C");
        // Kept in a variable because two places need it: the head itself and the enlarged eye
        // behind the glass, which must have the same colour and gaze.
        Face face = new(Hex("4A9A5C")) { Brows = hair, BrowWidth = 6, BrowTilt = -4, Smile = 10, Smirk = -10, Gaze = new(0.1f, 0.05f) };
        canvas.Legs(15, -32, 24, Hex("5C5488"), Coal);
        canvas.Soft("M-25-92Q-42-78-42-50L-48-20Q0-8 48-20L42-50Q42-78 25-92Z", coat, 11);
        canvas.Soft("M-10-90H10L0-58Z", Cream, 3);
        canvas.Soft("M-4-84H4L5-68L0-60L-5-68Z", Red, 2);
        canvas.Straight(0, -56, 2, -14, 3, coat.Darker(0.25f));
        foreach (var y in (int[])[-30, -62]) canvas.Twice(() => canvas.SoftOval(-13, y, 4, 4, felt, 2));
        canvas.Soft("M-43-52Q0-40 43-52L44-42Q0-29-44-42Z", felt, 4);
        canvas.SoftBox(Around(0, -41, 17, 14), 3, GoldThread, 3);
        canvas.Twice(() => canvas.Soft("M0-62L-30-98L-42-80L-24-74L-28-64Z", coat.Lighter(0.15f), 5));
        canvas.Limb("M-34-76Q-60-60-54-42", 20, coat);
        canvas.SoftBox(Around(-56, -28, 26, 32), 3, Hex("4A7CE0"), 4);
        canvas.SoftBox(Around(-56, -28, 17, 21), 2, Cream, 2);
        foreach (var y in (int[])[-34, -28, -22]) canvas.Straight(-61, y, -51, y, 2, felt);
        // Follows the notebook, so that the fingers lie over its edge.
        canvas.Hand(-48, -38, skin);
        using (canvas.AtHead(turn: 4))
        {
            canvas.Twice(() => canvas.Soft("M-42-34Q-54-14-47 6Q-39 2-37-12Z", hair, 4));
            canvas.Head(skin, face, jaw: 4);
            // A blurred shadow on the forehead, laid before the hat so that the crown and brim
            // cover its upper part and only the soft lower edge falls on the face.
            canvas.Oval(0, -20, 42, 7, Hex("3B1450", 90), blur: 3);
            canvas.Soft("M-38-28Q-42-76-20-78Q0-68 20-78Q42-76 38-28Q0-14-38-28Z", felt, 9);
            canvas.Soft("M-39-42Q0-28 39-42L40-28Q0-14-40-28Z", Hex("4C3A52"), 3);
            canvas.Soft("M-62-36Q-48-34-38-28Q0-16 38-28Q48-34 62-36Q62-18 40-15Q0-8-40-15Q-62-18-62-36Z", felt.Lighter(0.12f), 6);
            canvas.Gloss("M-27-50Q-27-64-16-69", 6);
            // Has to be called while the head's space is still open, since the glass is placed by
            // numbers that count from the head.
            MagnifiedEye(canvas, skin, face);
        }
        // The raised arm waits until the head's scope has closed: its numbers count from the body,
        // and it must lie over the handle of the glass.
        canvas.Limb("M34-76Q62-64 58-78", 20, coat);
        canvas.Hand(52, -87, skin);
    }

    /// <summary>
    /// Shows the face a second time, larger, through a round window over one eye. The caller passes
    /// the skin and face it has just drawn, so that both views agree.
    /// </summary>
    static void MagnifiedEye(SKCanvas canvas, SKColor skin, Face face)
    {
        const float x = 22, y = 5, radius = 26;
        canvas.Limb("M38 25L48 40", 9, Hex("8A4A3C"));
        // The corner radius is half the side of the box, which makes the clip a circle of radius
        // 26.
        using (canvas.Inside(Around(x, y, radius * 2, radius * 2), radius))
        {
            // Covers the eye of ordinary size, which would otherwise show wherever the larger
            // drawing leaves a gap.
            canvas.Oval(x, y, radius, radius, skin);
            // Scaling by 1.6 about the origin would push the eye out of the glass, so the shift
            // takes back 0.6 of its position: 22 * 1.6 - 13.2 is 22 again, and 5 * 1.6 - 3 is 5.
            // If the scale changes, both factors must stay at the scale less one.
            using var closer = canvas.At(-x * 0.6f, -y * 0.6f, scale: 1.6f);
            // The with expression makes a changed copy, so the brows lose their width here while
            // the caller's face keeps them.
            canvas.Head(skin, face with { BrowWidth = 0 });
            canvas.Oval(x, y, radius, radius, Hex("C8F0FF", 40));
        }
        // The rim is drawn after the clip has closed, or its outer half would be cut off. The gold
        // line of 4 on the darker one of 6.5 leaves 1.25 of dark edge on either side.
        canvas.OvalLine(x, y, radius, radius, 6.5f, Hex("B8742C"));
        canvas.OvalLine(x, y, radius, radius, 4, GoldThread);
        canvas.Gloss("M4 0Q8-12 18-15", 5, 220);
    }

    /// <summary>You didn't see him. That was the idea.</summary>
    public static void Ninja(SKCanvas canvas)
    {
        SKColor cloth = Hex("4C4A94"), dark = Hex("34306C"), skin = Hex("F4C49C");
        // The sword comes before everything else, so the body hides its middle and only the ends
        // stick out behind him.
        canvas.Limb("M-62-112L44-30", 9, Coal);
        canvas.Limb("M-66-115L-46-100", 12, Red);
        canvas.SoftOval(-43, -97, 10, 10, GoldThread, 4);
        canvas.Limb("M14-36Q36-34 38-14", 25, dark);
        canvas.Limb("M-14-36Q-44-34-36-12", 25, cloth);
        canvas.SoftOval(-42, -7, 18, 9, dark, 5);
        canvas.SoftOval(44, -7, 18, 9, dark, 5);
        canvas.Soft("M-24-92Q-42-76-36-42Q-20-26 0-26Q20-26 36-42Q42-76 24-92Z", cloth, 10);
        canvas.Soft("M-20-92H20L2-58H-4Z", dark, 4);
        canvas.Soft("M-36-54Q0-42 36-54V-42Q0-30-36-42Z", Red, 4);
        canvas.Soft("M14-42L30-20L18-16L8-38Z", Red, 4);
        using (canvas.AtHead(turn: -5))
        {
            // The loose ends of the headband go under the hood, which covers the place where they
            // start.
            canvas.Limb("M40-26Q62-40 76-28Q86-22 94-32", 11, Red);
            canvas.Limb("M42-24Q60-24 68-10Q74-2 84-6", 11, Red);
            canvas.Soft("M-52 2Q-56-54 0-56Q56-54 52 2Q50 34 28 44Q0 50-28 44Q-50 34-52 2Z", cloth, 13);
            using (var opening = Svg("M-47-12Q-44-22-30-22H30Q44-22 47-12Q48 10 40 17Q0 7-40 17Q-48 10-47-12Z"))
            {
                // A complete head is drawn, but the clip lets only the strip around the eyes
                // through. That is why the mouth needs no care here, and why the hood must be
                // there first.
                using (canvas.Inside(opening))
                {
                    canvas.Head(skin, new(Hex("8A5CF0"))
                    {
                        EyeSize = 13.5f, Brows = Coal, BrowWidth = 6, BrowTilt = -14, Smile = 0, Gaze = new(-0.2f, 0),
                    });
                    // The line follows the edge of the opening while the clip is still on, so only
                    // its inner half remains and looks like the hood's shadow on the skin.
                    canvas.ShapeLine(opening, 7, Hex("3B1450", 120), blur: 3);
                }
            }
            canvas.Gloss("M-34 28Q0 20 34 28", 4, 50);
            canvas.Soft("M-53-26Q0-46 53-26L52-14Q0-32-52-14Z", Red, 4);
            canvas.SoftBox(Around(0, -30, 32, 14), 4, Hex("D8DCF0"), 4);
            using var star = Star(0, -30, 5.5f, 0.4f);
            canvas.RoundedShape(star, 1, dark);
            canvas.Gloss("M-34-40Q-20-50-4-50", 6, 80);
        }
        canvas.Limb("M30-76Q52-62 20-54", 18, cloth);
        canvas.Limb("M-30-76Q-64-72-72-52", 18, cloth);
        // The raised finger is a short limb that starts inside the hand; the hand comes next and
        // hides its lower end.
        canvas.Limb("M12-60V-72", 7, skin);
        canvas.Hand(12, -56, skin);
        canvas.Hand(-74, -46, skin);
        // Blade draws around the origin, so this scope alone decides where the star is and how far
        // it has turned.
        using var thrown = canvas.At(-82, -36, turn: 20);
        Blade(canvas);
    }

    static void Blade(SKCanvas canvas)
    {
        // Four points, each 20 from the middle, with the notches between them at 6, so it can be
        // turned about its centre.
        canvas.Soft("M0-20L6-6L20 0L6 6L0 20L-6 6L-20 0L-6-6Z", Hex("D8DCF0"), 4);
        canvas.Disc(0, 0, 4, Hex("5A5488"));
    }

    /// <summary>Home before supper, whatever happens to the moon.</summary>
    public static void Superhero(SKCanvas canvas)
    {
        SKColor suit = Sky, skin = Hex("A66844"), hair = Hex("38223C"), cape = Red;
        canvas.Soft("M-22-94Q-70-74-96-28Q-84-30-78-18Q-62-22-52-8Q-36-16-22-8Q0-14 22-8Q38-16 46-10Q40-60 22-94Z", cape, 12);
        canvas.Twice(() =>
        {
            // Only the left leg and boot are spelled out; Twice provides the other one.
            canvas.SoftBox(new(-29, -40, -6, -10), 6, suit, 6);
            canvas.Soft("M-31-24Q-18-18-5-24L-5-6Q-5 0-11 0H-30Q-36 0-34-7Z", Sun, 5);
        });
        canvas.Soft("M-24-92Q-40-78-34-50L-33-34Q0-22 33-34L34-50Q40-78 24-92Z", suit, 10);
        canvas.Soft("M-34-46Q0-36 34-46V-36Q20-28 8-24H-8Q-20-28-34-36Z", Sun, 4);
        canvas.SoftOval(0, -67, 17, 15, Sun, 5);
        using (var star = Star(0, -67, 12, 0.5f)) canvas.RoundedShape(star, 2, Red);
        canvas.Limb("M-30-77Q-60-66-46-50", 17, suit);
        canvas.SoftOval(-38, -45, 11, 10, Sun, 4);
        canvas.Limb("M30-77Q64-76 70-118", 17, suit);
        canvas.Limb("M68-106L71-124", 19, Sun);
        canvas.SoftOval(72, -136, 13, 12, Sun, 5);
        canvas.Gloss("M66-140Q72-144 78-141", 3, 160);
        // The collar repeats the cape's colour in front of the neck, which ties the cape behind
        // the body to the shoulders.
        canvas.Soft("M-26-90Q0-74 26-90L30-80Q0-62-30-80Z", cape, 5);
        using var head = canvas.AtHead(turn: 4);
        // The two bunches of hair are placed before the head, which covers their inner halves; the
        // fringe and the hair bands follow after it.
        canvas.Twice(() => canvas.SoftOval(-38, -46, 24, 23, hair, 9));
        // The mask goes in as make-up, so that it lies on the skin without hiding the eyes. The
        // brows get no width.
        canvas.Head(skin, new(Hex("B8642C")) { Brows = hair, BrowWidth = 0, Smile = 14, Laugh = 11, Smirk = -6, HasLashes = true }, makeUp: () =>
            canvas.Soft("M0-12Q-20-22-47-18Q-50 4-36 18Q-16 22-6 10H6Q16 22 36 18Q50 4 47-18Q20-22 0-12Z", Red, 5));
        canvas.Soft("M-48-6Q-52-46 0-48Q52-46 48-6Q40-26 0-34Q-40-26-48-6Z", hair, 6);
        canvas.Twice(() => canvas.SoftOval(-30, -37, 7, 6, Sun, 3));
    }

    /// <summary>The floor is still warm.</summary>
    public static void Dancer(SKCanvas canvas)
    {
        SKColor dress = Hex("F03C5C"), skin = Hex("D8946A"), hair = Hex("3A2038"), frill = Hex("FFB43C");
        foreach (var x in (int[])[-20, 10]) canvas.SoftOval(x, -4, 13, 6, Coal, 4);
        canvas.Soft("M-22-62Q-34-40-78-30Q-74-12-52-8Q-20 0 14-6Q54-4 66-20Q52-40 22-62Z", dress, 11);
        Frill(canvas, "M-73-25Q-40-6 0-10Q40-8 62-22", frill);
        Frill(canvas, "M-56-34Q-30-20 0-24Q32-22 48-34", dress.Lighter(0.25f));
        canvas.Soft("M-20-90Q-30-76-23-58Q0-48 23-58Q30-76 20-90Q0-74-20-90Z", dress, 8);
        // The spots are placed by hand and not mirrored, so that the dress looks printed and not
        // folded down the middle.
        foreach (var (x, y) in ((int, int)[])[(-12, -64), (2, -60), (13, -68), (-18, -46), (6, -42), (26, -44), (-4, -34)])
            canvas.Disc(x, y, 3, Cream);
        canvas.Limb("M-24-77Q-54-62-28-52", 14, skin);
        canvas.Limb("M24-77Q64-84 66-128", 14, skin);
        // The fan opens around its own origin, which is put next to the palm; the hand is drawn
        // afterwards and covers the point where the blades meet.
        using (canvas.At(68, -136, turn: 14)) Fan(canvas, frill, dress);
        canvas.Hand(67, -134, skin);
        canvas.Twice(() => canvas.SoftOval(-26, -79, 13, 10, frill, 5));
        using var head = canvas.AtHead(turn: -8);
        canvas.SoftOval(-10, -54, 23, 18, hair, 8);
        canvas.Head(skin, new(Hex("3C9C6C")) { Brows = hair, BrowTilt = -2, Smile = 13, Laugh = 9, Smirk = -4, HasLashes = true });
        canvas.PartedHair(hair);
        canvas.Blossom(-36, -36, 15, Hex("FF5C8C"));
        canvas.Twice(() => canvas.SoftOval(-47, 24, 6, 8, GoldThread, 3));
    }

    /// <summary>
    /// Sets a row of ovals along a path at equal distances, measured along the curve. They stand 13
    /// apart and are wider than that, so they overlap into one ruffle.
    /// </summary>
    static void Frill(SKCanvas canvas, string way, SKColor color)
    {
        using var line = Svg(way);
        using var measure = new SKPathMeasure(line);
        // GetPosition holds a distance beyond the end at the end and still succeeds, so the
        // comparison with Length is what stops the loop. On a path of length 100 the ovals sit at
        // 0, 13 and so on to 91; a path without length gives none.
        for (var at = 0f; measure.GetPosition(at, out var place) && at <= measure.Length; at += 13)
            canvas.SoftOval(place.X, place.Y, 10, 8, color, 4);
    }

    static void Fan(SKCanvas canvas, SKColor cloth, SKColor edge)
    {
        // Seven blades from -66 to 66 degrees. Those at -44, 0 and 44 divide evenly by 44 and take
        // the edge colour, the other four the cloth, so the colours alternate and both outer
        // blades are cloth.
        for (var turn = -66; turn <= 66; turn += 22)
        {
            using var blade = canvas.At(0, 0, turn);
            canvas.Soft("M-2 0L-11-40Q0-48 11-40L2 0Z", turn % 44 == 0 ? edge : cloth, 4);
        }
    }

    /// <summary>He has been up since the first wave, and will be until the last.</summary>
    public static void Surfer(SKCanvas canvas)
    {
        SKColor skin = Hex("D89868"), hair = Hex("FFD468"), sea = Hex("2FB0EC"), foam = Hex("F4FCFF"), shorts = Hex("FF7A4C");
        // The wave is the backdrop, so it is finished with its streaks and crest before the board
        // and the rider are put on it.
        canvas.Soft("M-100-2Q-108-88-64-122Q-30-144 6-132Q-22-126-30-104Q-14-40 40-16Q70-4 106-4Q104 3 90 3H-84Q-98 4-100-2Z", sea, 13);
        foreach (var way in (string[])["M-84-14Q-86-74-54-104", "M-62-12Q-64-58-42-82"])
        {
            using var line = Svg(way);
            canvas.ShapeLine(line, 5, Hex("9CE4FF", 170));
        }
        foreach (var (x, y, size) in ((int, int, int)[])[(-74, -116, 11), (-56, -130, 13), (-34, -138, 14), (-12, -136, 12), (6, -130, 9)])
            canvas.SoftOval(x, y, size, size, foam, 5);
        // Board and rider share this space, so the tilt of -9 degrees applies to both and his feet
        // stay on the board.
        using (canvas.At(14, -16, turn: -9))
        {
            canvas.Soft("M-80-2Q-40-12 20-10Q70-10 88-18Q76 6 20 9Q-50 12-80-2Z", Hex("FFE04C"), 6);
            canvas.Limb("M-54 0Q0-4 60-6", 4, Red);
            canvas.Limb("M-12-34Q-34-26-28-8", 17, skin);
            canvas.Limb("M12-34Q34-28 30-10", 17, skin);
            canvas.SoftOval(-32, -5, 13, 6, skin, 4);
            canvas.SoftOval(35, -8, 13, 6, skin, 4);
            canvas.Soft("M-30-52H30L38-28Q24-18 10-26L0-36L-10-26Q-24-18-38-28Z", shorts, 7);
            canvas.Soft("M-22-90Q-36-76-30-48Q0-38 30-48Q36-76 22-90Z", Hex("2FC4A8"), 9);
            canvas.Soft("M-34-68Q0-58 34-68V-58Q0-48-33-58Z", Cream, 3);
            canvas.Limb("M28-77Q56-74 74-90", 15, skin);
            canvas.Hand(79, -94, skin);
            canvas.Limb("M-28-77Q-56-72-68-54", 15, skin);
            canvas.Hand(-72, -49, skin);
            canvas.Twice(() => canvas.SoftOval(-29, -77, 11, 10, Hex("2FC4A8"), 4));
            // Counts from the tilted board, not from the ground: the head's 6 degrees partly undo
            // the board's -9.
            using var head = canvas.AtHead(turn: 6, y: -122);
            canvas.Twice(() => canvas.Soft("M-34-34Q-62-20-58 8L-64 22Q-50 26-42 14Z", hair, 7));
            canvas.Head(skin, new(Hex("3EA8E0"))
            {
                Brows = Hex("C88A3C"), BrowWidth = 5.5f, BrowTilt = 6, Smile = 15, Laugh = 12, Smirk = 4,
            }, jaw: 2);
            canvas.Soft("M-50 2Q-60-48-10-56Q2-66 20-58Q62-48 50 2Q42-8 40-20Q30-12 20-24Q8-8-8-22Q-20-8-34-20Q-44-12-50 2Z", hair, 7);
            canvas.Gloss("M-34-32Q-20-46-2-47M16-46Q30-42 38-32", 5);
        }
        // This spray is drawn after the tilted space has closed, so it lies level along the water
        // and in front of the board.
        foreach (var (x, y, size) in ((int, int, int)[])[(-62, -2, 13), (-40, -1, 11), (-80, 0, 9), (40, 0, 9), (62, -2, 12), (84, -4, 9)])
            canvas.SoftOval(x, y, size, size * 0.8f, foam, 4);
    }
}
