/*
 * Paints the larger concert instruments, each in a good and a worn state except the violin, which
 * has only one. The methods move the canvas to (x, y), draw from back to front around that point,
 * and give the canvas back when their using scopes end. A flag picks other colours, angles or
 * strings, and sometimes ends the drawing early. The mirror ball is the odd one: it computes its
 * tiles on a sphere through OnBall and colours them through Mirror.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What an orchestra needs. Everything stands with its foot at (x, y).</summary>
static class ConcertInstrumentsArt
{
    static readonly SKColor Gold = Hex("F2B448"), Chrome = Hex("B9BCE0"), Cream = Hex("FFF1D8"), Spruce = Hex("F0A24E");

    /// <summary>A copper drum, 250 wide and 230 high. Before, somebody lives in it.</summary>
    public static void KettleDrum(this SKCanvas canvas, float x, float y, bool isTorn)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(8, -2, 112, 16, Shadow.WithAlpha(150), blur: 9);
        // This scope ends before the tear and the mallets, so they are drawn on top and without
        // the dust.
        using (canvas.Dusty(isTorn))
        {
            foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 106, -150, side * 70, -8, 12, Gold);
            canvas.Across("M-112-158Q-116-30 0-26T112-158Z", "FFE0B0 F09A58 D0603E 7A2A40");
            canvas.Oval(-62, -104, 12, 34, White.WithAlpha(120), blur: 7);
            canvas.Rod(0, -40, 0, -4, 16, Gold);
            canvas.Oval(0, -152, 120, 37, Hex("A8602C"));
            canvas.Oval(0, -158, 120, 37, Gold);
            canvas.Oval(0, -160, 110, 31, Hex("C98A60"));
            using var skin = Svg("M-108-160A108 29 0 0 1 108-160A108 29 0 0 1-108-160Z");
            canvas.Shape(skin, Cream, Hex("FFDDBA"));
            // The screws sit on a circle of 120 that the factor 0.3 flattens to 36, close to the
            // rim's half axis of 37. Only angles between 30 and 150 are listed, which keeps them
            // on the front half.
            foreach (var degrees in (int[])[30, 59, 90, 121, 150])
            {
                var screw = OnCircle(0, 0, 120, degrees);
                canvas.Rod(screw.X, screw.Y * 0.3f - 150, screw.X * 0.98f, screw.Y * 0.3f - 112, 9, Gold);
            }
        }
        if (isTorn)
        {
            using var tear = Svg("M-62-162L-34-170L-18-182L4-172L34-180L42-166L74-160L40-152L26-140L2-149L-24-140L-30-154Z");
            canvas.Shape(tear, Hex("2A1C40"), Hex("5A3050"));
            canvas.Rod(12, -158, 58, -238, 9, Hex("E8A060")); // somebody played with all his heart
            canvas.Ball(60, -242, 13, Cream);
            return;
        }
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 96, -226, side * 22, -172, 8, Hex("E8A060"));
            canvas.Ball(side * 20, -172, 14, Hex("FF8A8A"));
        }
    }

    /// <summary>A guitar on its stand, 320 high. Out of tune, its strings have let go.</summary>
    public static void ConcertGuitar(this SKCanvas canvas, float x, float y, bool isOutOfTune)
    {
        // Drawn before the canvas is moved and turned, so the shadow stays level while the guitar
        // leans by 5 or 9 degrees.
        canvas.Oval(x + 6, y - 2, 70, 11, Shadow.WithAlpha(150), blur: 7);
        using var dust = canvas.Dusty(isOutOfTune);
        using var place = canvas.At(x, y, isOutOfTune ? 9 : 5);
        foreach (var side in (int[])[-1, 1]) canvas.Rod(0, -60, side * 56, -2, 9, Hex("7A4468"));
        canvas.Body("M-15-318Q0-326 15-318L11-268H-11Z", Hex("A8503C"));
        canvas.Box(new(-9, -272, 9, -150), 3, Colors("8A4A50 5A2A44"));
        // Five frets, from -262 to -202. They end above the body, whose top is near -202 and which
        // is painted later.
        for (var fret = -262; fret < -200; fret += 15) canvas.Straight(-8, fret, 8, fret, 2, Gold);
        const string body =
            "M0-202Q-54-206-52-166Q-50-142-46-132Q-74-108-72-72Q-68-16 0-16T72-72Q74-108 46-132Q50-142 52-166Q54-206 0-202Z";
        // The same outline a little to the right and lower, in a darker colour, gives the body its
        // thickness. It has to come before the bright one.
        using (canvas.At(5, 3)) canvas.Body(body, Hex("8A3A3C"));
        canvas.Body(body, Spruce);
        canvas.Disc(0, -134, 25, Hex("2A9A8C"));
        canvas.Disc(0, -134, 20, Hex("4A1E3C"), Hex("7A3440"));
        canvas.Box(Around(0, -62, 56, 12), 5, Colors("A8503C 6A2A3C"));
        foreach (var peg in (int[])[-312, -298, -284])
            foreach (var side in (int[])[-1, 1]) canvas.Ball(side * 17, peg, 5, Gold);
        using var strings = Svg(isOutOfTune
            ? "M-4-280L-4-62M5-62Q10-150 44-190T60-236Q40-250 44-226M0-62Q-30-110-56-150T-84-196Q-66-214-66-190"
            : "M-6-290V-62M-2-296V-62M2-296V-62M6-290V-62");
        canvas.ShapeLine(strings, 1.8f, Cream);
    }

    /// <summary>A violin with its bow, upright and 250 high.</summary>
    public static void OldViolin(this SKCanvas canvas, float x, float y, float turn = 0)
    {
        using var place = canvas.At(x, y, turn);
        // Scroll and pegs go first, so that the neck covers their lower end.
        Scroll(canvas);
        canvas.Box(new(-7, -214, 7, -90), 3, Colors("6A3450 3A1838"));
        const string body =
            "M0-156Q-46-160-44-122Q-42-106-30-100Q-18-84-32-70Q-54-62-54-36"
            + "Q-50 0 0 0T54-36Q54-62 32-70Q18-84 30-100Q42-106 44-122Q46-160 0-156Z";
        using (canvas.At(5, 3)) canvas.Body(body, Hex("7A2A34"));
        canvas.Body(body, Hex("E8743A"));
        canvas.Oval(-22, -128, 9, 15, White.WithAlpha(130), blur: 4);
        using var holes = Svg("M-20-94Q-12-98-14-86L-26-64Q-28-54-20-56M20-94Q12-98 14-86L26-64Q28-54 20-56");
        canvas.ShapeLine(holes, 4.5f, Hex("5A1E34"));
        canvas.Box(new(-7, -160, 7, -104), 3, Hex("3A1838"));
        canvas.Body("M-11-52H11L6-6H-6Z", Hex("5A2A4A"));
        canvas.Box(Around(0, -70, 32, 6), 3, Cream);
        // The strings fan out towards the bridge: the outer ones run from 4 to 6.4 off the middle.
        foreach (var tuned in (float[])[-4, -1.3f, 1.3f, 4]) canvas.Straight(tuned, -216, tuned * 1.6f, -46, 1.2f, Cream);
        canvas.Rod(74, -206, 44, 4, 6, Hex("A8503C"));
        canvas.Straight(82, -204, 54, 0, 3, Cream);
    }

    /// <summary>
    /// Expects the canvas already placed by OldViolin. The pegs start at the middle line, and the
    /// body painted after them hides those ends.
    /// </summary>
    static void Scroll(SKCanvas canvas)
    {
        foreach (var (side, peg) in ((int, float)[])[(-17, -222), (17, -228), (-17, -210), (17, -216)])
            canvas.Rod(0, peg, side, peg, 6, Hex("5A2A4A"));
        canvas.Body("M-7-206L-9-234A11 11 0 1 1 10-232L7-206Z", Hex("C85A38"));
        canvas.OvalLine(1, -240, 4, 4, 3, Hex("7A2A34"));
    }

    /// <summary>A microphone for great voices, 300 high.</summary>
    public static void GreatMicrophone(this SKCanvas canvas, float x, float y, bool isUnplugged)
    {
        canvas.Oval(x + 4, y, 56, 10, Shadow.WithAlpha(150), blur: 6);
        // The grille stays a string because Across takes its colours that way, while the band is
        // an array whose first colour also serves the knob on the stand.
        var (foot, stand, band, grille) = isUnplugged
            ? (Hex("5A3440"), Hex("9C5A44"), Colors("8A6A60 5A3C48"), "C07C58 9A5640 6E3C40 42283A")
            : (Hex("6A4A88"), Chrome, Colors("FFF3C0 F0B040 A8602C"), "FFFFFF D4D6F2 9A90C8 5A4488");
        canvas.Oval(x, y - 5, 50, 13, foot);
        canvas.Oval(x, y - 10, 50, 13, stand);
        using (canvas.At(x, y - 10, isUnplugged ? -9 : 0))
        {
            canvas.Rod(0, 0, 0, -190, 11, stand);
            canvas.Ball(0, -110, 11, isUnplugged ? band[0] : Gold);
            // Lies inside the turn of the stand, so the angles add up: unplugged, the head hangs
            // at -9 - 28 = -37 degrees.
            using var askew = canvas.At(0, -190, isUnplugged ? -28 : 8);
            canvas.Across("M-44-62Q-44-106 0-106T44-62V-34Q44 4 0 4T-44-34Z", grille);
            // Slots get shorter towards the sides to follow the round head: the middle one is 70
            // long, those at 30 only 43.
            foreach (var slot in (int[])[-30, -15, 0, 15, 30])
                canvas.Straight(slot, -86 + MathF.Abs(slot) * 0.5f, slot, -16 - MathF.Abs(slot) * 0.4f, 7, isUnplugged ? Hex("3A2030") : Hex("4A3470"));
            canvas.Box(Around(0, -50, 94, 15), 7, band);
        }
        if (isUnplugged) canvas.Cobweb(x - 26, y - 184, 72, 20);
    }

    /// <summary>A ball of mirrors; (x, y) is its middle. Before, many are blind or lost.</summary>
    public static void GreatMirrorBall(this SKCanvas canvas, float x, float y, float radius, bool isBlind)
    {
        const int tile = 12;
        // The fixed seed gives the same tiles at each drawing, so the ball does not flicker when
        // it is painted again.
        var chance = new Random(612);
        // The mount is drawn in a scope of its own, upright. The ball below gets a second one that
        // is turned by -8 degrees. Both are designed for a radius of 100 and scaled from there.
        using (canvas.At(x, y, scale: radius / 100))
        {
            var brass = isBlind ? Colors("C8A898 7A5470") : Colors("FFF0B0 F0B04A A8622C");
            canvas.OvalLine(0, -116, 8, 9, 5, brass[1]);
            canvas.Box(new(-17, -112, 17, -92), 6, brass);
        }
        using var place = canvas.At(x, y, -8, radius / 100);
        canvas.Disc(0, 0, 100, Hex("6A5AA0"), Hex("2A1848"));
        for (var south = -84; south < 84; south += tile)
        {
            // Rows near the poles get fewer tiles, so that these stay about equally wide. The row
            // from 48 to 60 has its middle at 54: 15 * 0.588 rounds to 9 tiles of 20 degrees. The
            // limit 0.3 keeps the count from falling towards zero.
            var pitch = 180f / MathF.Round(180 / tile * MathF.Max(0.3f, MathF.Cos((south + tile / 2) * MathF.PI / 180)));
            // The last tile has to end at 90. Stopping at 89 keeps a small rounding error in the
            // sum from starting one more there.
            for (var east = -90f; east < 89; east += pitch)
            {
                // Drawn before the test below, so a tile uses up one number whether it is shown or
                // not, and has the same spark in both states.
                var spark = chance.NextSingle();
                if (isBlind && spark < 0.16f) continue;
                // One degree is left free on each side, and the dark disc shows through as joints
                // two degrees wide.
                using var mirror = Polygon(
                    OnBall(east + 1, south + 1), OnBall(east + pitch - 1, south + 1),
                    OnBall(east + pitch - 1, south + tile - 1), OnBall(east + 1, south + tile - 1));
                canvas.Shape(mirror, Mirror(OnBall(east + pitch / 2, south + tile / 2), spark, isBlind));
            }
        }
        using var shade = new SKPaint { IsAntialias = true };
        var shine = White.WithAlpha(isBlind ? (byte)30 : (byte)150);
        shade.Shader = SKShader.CreateRadialGradient(
            new(-36, -44), 160, [shine, Hex("5A2A8A", 0), Hex("3A1468", 190)], SKShaderTileMode.Clamp);
        canvas.DrawCircle(0, 0, 100, shade);
    }

    /// <summary>
    /// Looks straight at a ball of radius 98, just inside the disc of 100. Both angles are in
    /// degrees from the middle: (0, 0) gives (0, 0), and (90, 0) gives (98, 0).
    /// </summary>
    static SKPoint OnBall(float east, float south)
    {
        var (lon, lat) = (east * MathF.PI / 180, south * MathF.PI / 180);
        return new(98 * MathF.Sin(lon) * MathF.Cos(lat), 98 * MathF.Sin(lat));
    }

    static SKColor Mirror(SKPoint middle, float spark, bool isBlind)
    {
        // Zero keeps the light colour and one is darkest. It grows to the right and down, as the
        // light comes from the upper left: the middle with a spark of 0.5 gets 0.42, and (60, 48)
        // gets 0.91.
        var shade = Math.Clamp(0.42f + (middle.X + middle.Y * 1.2f) / 240 + (spark - 0.5f) * 0.5f, 0, 1);
        if (isBlind) return Hex("A79CB8").Mix(Hex("4A3A60"), shade);
        // A spark lies below 1 and is not negative, so the index stays within the five colours:
        // 0.5 gives 498, and 498 % 5 = 3.
        var reflection = Colors("FFC6D8 B8F4E8 FFE9A0 C8D4FF FFFFFF")[(int)(spark * 997) % 5];
        return reflection.Mix(Hex("6A4AA8"), shade * 0.85f);
    }
}
