/*
 * Paints the furniture and pupils of the school as extension methods on the canvas, each around
 * its own origin, so that the caller moves, turns and scales them. A bool chooses between the
 * waiting and the finished look of the bus and the telescope. Each method paints from back to
 * front, and later shapes hide the rough ends of earlier ones. The bus reuses BackRowOwl for its
 * passengers, and Wheel, Roll and Pencil serve only the bus or the telescope.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a school by night needs. Each thing stands on the origin.</summary>
static class NightSchoolThingsArt
{
    static readonly SKColor Wood = Hex("E09A5C"), Sunflower = Hex("FFBE34"), Plum = Hex("5B4AC0"), Paper = Hex("FFF4DC");

    /// <summary>A bus with pupils at its windows, 330 wide and 215 high. Without wheels, it waits on logs.</summary>
    public static void NightSchoolBus(this SKCanvas canvas, bool isGrounded)
    {
        var glass = isGrounded ? Colors("5A5488 3A2468") : Colors("FFFBD8 FFC94A");
        canvas.Oval(8, 0, 172, 15, Shadow.WithAlpha(150), blur: 8);
        // Logs come before the body, which hides their upper part; wheels come after it, near the
        // end, because they stand in front.
        foreach (var x in (int[])[-96, 94])
            if (isGrounded) canvas.Rod(x - 34, -14, x + 30, -14, 30, Wood.Mix(Shadow, 0.2f));
        canvas.Body("M-160-48V-146Q-160-200-110-200H80Q116-200 126-158L136-118Q164-112 164-82V-48Q164-30 146-30H-142Q-160-30-160-48Z", Sunflower);
        canvas.Body("M-160-160Q-158-208-110-208H80Q114-208 126-160Z", Paper);
        foreach (var y in (int[])[-56, -46]) canvas.Straight(-158, y, 162, y, 3, Hex("A8502C", 150));
        canvas.Straight(-158, -160, 126, -160, 5, Hex("C87828"));
        canvas.Oval(-20, -197, 96, 5, White.WithAlpha(190), blur: 3);
        canvas.Box(new(-160, -78, 164, -64), 4, Plum.Lighter(0.25f), Plum);
        foreach (var x in (int[])[-124, -68, -12])
        {
            var pane = Around(x, -122, 44, 52);
            canvas.Box(pane.Inset(-5), 17, Plum.Lighter(0.25f), Plum);
            canvas.Box(pane, 13, glass);
            // A passenger at scale 0.3 reaches from about -146 to -73, lower than the window, so
            // the clip has to cut it off. It ends with each turn of the loop, also when the turn
            // is left early.
            using var clip = canvas.Inside(pane, 13);
            if (isGrounded) continue;
            // The colour hangs on the window's x, so a window that is moved falls through to the
            // last colour unless its case moves too.
            var feathers = Hex(x switch { -124 => "F08CB0", -68 => "5C8CE0", _ => "B8784C" });
            using (canvas.At(x, -96, turn: x == -68 ? 6 : -4, scale: 0.3f)) canvas.BackRowOwl(0, 0, feathers, isEager: false);
        }
        canvas.Box(new(24, -150, 68, -36), 14, Plum.Lighter(0.3f), Plum);
        canvas.Box(new(31, -142, 61, -88), 9, glass);
        using var windscreen = Svg("M82-148H106Q114-148 118-130L122-104H82Z");
        canvas.ShapeLine(windscreen, 9, Plum);
        // The glass covers the inner half of the line of 9, which leaves a frame of about 4.5
        // around it.
        canvas.Shape(windscreen, glass);
        // The door and the windscreen, right of 20, get a shorter gleam than the three windows.
        foreach (var x in (int[])[-130, -74, -18, 40, 92]) canvas.Straight(x - 6, x > 20 ? -116 : -104, x + 6, -138, 5, White.WithAlpha(isGrounded ? (byte)50 : (byte)130));
        canvas.Ball(60, -74, 4, Sunflower.Lighter(0.5f), Sunflower);
        foreach (var (x, color) in ((int, string)[])[(-142, "FF5468"), (-122, "FFA02C")]) canvas.Ball(x, -172, 7, isGrounded ? Hex("8C7C98") : Hex(color));
        foreach (var side in (int[])[-156, 156]) canvas.Rod(side - 14, -34, side + 14, -34, 13, Hex("D8D4F0"));
        if (!isGrounded)
        {
            // The glow has to come before the lamp, or it would wash over it.
            canvas.Glow(152, -86, 44, Hex("FFF0A0"));
            foreach (var x in (int[])[-96, 94]) Wheel(canvas, x);
        }
        canvas.Ball(151, -86, 14, isGrounded ? Hex("7C78A8") : Hex("FFFBD8"));
    }

    static void Wheel(SKCanvas canvas, float x)
    {
        // The clip keeps the disc of 40 inside a box, as the dark arch around a wheel of 32. The
        // wheel's middle is 32 above the ground, so it just touches it.
        using (canvas.Inside(Around(x, -54, 90, 48))) canvas.Disc(x, -32, 40, Hex("9A4C48"));
        canvas.Ball(x, -32, 32, Hex("5A3C7C"));
        canvas.Ball(x, -32, 16, Paper);
    }

    /// <summary>A telescope of rolled-up homework on three pencils, 250 wide and 290 high. It looks to the upper right.</summary>
    public static void HomeworkTelescope(this SKCanvas canvas, bool isAsleep)
    {
        canvas.Oval(8, 2, 110, 13, Shadow.WithAlpha(140), blur: 7);
        foreach (var (foot, color) in ((int, string)[])[(14, "3CB8E0"), (-88, "F0508C"), (94, "FFBE34")])
            Pencil(canvas, new(0, -176), new(foot, 0), Hex(color));
        // The tube turns about a point close to where the pencils meet. With y pointing down, -47
        // lifts its right end to the sky and 16 lets it sink.
        using var tube = canvas.At(0, -184, isAsleep ? 16 : -47);
        // The rolls overlap by 16 and 14, narrow to wide, so that each seems to slide into the
        // next.
        Roll(canvas, -128, -40, 22);
        Roll(canvas, -56, 44, 32);
        Roll(canvas, 30, 132, 44);
        canvas.Oval(132, 0, 14, 44, Wood);
        canvas.Oval(133, 0, 10, 36, isAsleep ? Hex("4A4478") : Hex("A4F4FF"));
        canvas.Thing("star", 80, 4, 54, turn: 20);
        // Drawn last, this band hides the seam between the rolls and the tops of the pencils.
        canvas.Box(new(-14, -37, 8, 37), 6, Hex("FF8CB8"), Hex("E0407C"), Hex("8A2860"));
    }

    /// <summary>Ruled paper.</summary>
    static void Roll(SKCanvas canvas, float left, float right, float half)
    {
        canvas.Box(new(left, -half, right, half), 7, Paper.Mix(Shadow, 0.1f), White, Paper, Paper.Mix(Shadow, 0.25f), Paper.Mix(Shadow, 0.5f));
        // Six lines, from -0.7 to 0.7 of the half height, so they lie further apart on a thicker
        // roll: 6 at a half of 22, 12 at 44.
        for (var y = -0.7f; y < 0.9f; y += 0.28f) canvas.Straight(left + 6, y * half, right - 6, y * half, 2, Hex("6A8CF0", 130));
    }

    static void Pencil(SKCanvas canvas, SKPoint top, SKPoint point, SKColor color)
    {
        // The shaft ends at 86 % of the way. For the foot at 14 that is (12, -25), and the
        // sharpened end fills the rest.
        var tip = top + new SKPoint((point.X - top.X) * 0.86f, (point.Y - top.Y) * 0.86f);
        // From thin to thick: each wider rod covers the start of the one before, which makes the
        // steps of a sharpened point.
        canvas.Rod(tip.X, tip.Y, point.X, point.Y - 4, 8, Hex("5A3C7C"));
        canvas.Rod(tip.X, tip.Y, (tip.X + point.X) / 2, (tip.Y + point.Y) / 2, 15, Hex("FFD8A0"));
        canvas.Rod(top.X, top.Y, tip.X, tip.Y, 19, color);
    }

    /// <summary>An old school bench, seen from behind, 240 wide and 150 high; who sits on it is drawn first.</summary>
    public static void BackRowBench(this SKCanvas canvas)
    {
        foreach (var x in (int[])[-92, 92]) canvas.Rod(x, -16, x, -150, 15, Wood.Mix(Shadow, 0.3f));
        // The boards are 29 high and 38 apart, so whoever was drawn before shows through a gap of
        // 9.
        foreach (var y in (int[])[-150, -112]) canvas.Box(new(-108, y, 108, y + 29), 10, Wood.Lighter(0.35f), Wood, Wood.Mix(Shadow, 0.25f));
        foreach (var x in (int[])[-104, 104]) canvas.Rod(x, -4, x, -40, 19, Wood.Mix(Shadow, 0.15f));
        using SKPath seat = Svg("M-104-78H104L122-46H-122Z"), boards = Svg("M-110-67H110M-116-56H116");
        canvas.RoundedShape(seat, 6, Wood.Mix(Shadow, 0.2f), Wood.Lighter(0.35f), Wood.Lighter(0.5f));
        canvas.ShapeLine(boards, 2.5f, Wood.Mix(Shadow, 0.35f));
        canvas.Box(new(-124, -48, 124, -28), 8, Wood.Lighter(0.2f), Wood.Mix(Shadow, 0.35f));
    }

    /// <summary>An eager pupil, 150 high, who knows the answer.</summary>
    /// <param name="isPerched">All of it is seen, down to its feet; otherwise it sits behind something.</param>
    /// <param name="isEager">It puts its wing up.</param>
    public static void BackRowOwl(this SKCanvas canvas, float x, float y, SKColor feathers, bool isPerched = false, bool isEager = true)
    {
        using var place = canvas.At(x, y);
        SKColor dark = feathers.Mix(Shadow, 0.3f), face = feathers.Lighter(0.72f);
        // Three feathers fan out from one shoulder. They come before the body, which covers their
        // roots.
        if (isEager) foreach (var (turn, length) in ((int, int)[])[(-58, 66), (-38, 84), (-18, 84)])
            using (canvas.At(-60, -72, turn)) canvas.Body($"M-15 20Q-20 {-length * 0.6f} 0 {-length}Q20 {-length * 0.6f} 15 20Z", feathers.Lighter(0.06f));
        foreach (var side in (int[])[-1, 1]) canvas.Body($"M{side * 20}-132Q{side * 44}-140 {side * 62}-168Q{side * 72}-130 {side * 58}-100Z", dark);
        // Both endings lead from (62, 10) back to (-62, 10), where the outline began. Perched, the
        // body is rounded off at 40; otherwise it runs on to 76, for something in front to hide.
        var below = isPerched ? "Q50 40 0 40Q-50 40-62 10" : "Q62 50 52 76H-52Q-62 50-62 10";
        if (isPerched) canvas.Oval(6, 42, 56, 12, Shadow.WithAlpha(130), blur: 7);
        canvas.Body($"M-62 10C-78-40-74-110-52-130Q0-158 52-130C74-110 78-40 62 10{below}Z", feathers);
        canvas.Body(isPerched ? "M-40 8Q-50-56 0-58Q50-56 40 8Q28 32 0 32Q-28 32-40 8Z" : "M-40 10Q-50-56 0-58Q50-56 40 10Q36 50 0 56Q-36 50-40 10Z", face);
        if (isPerched)
            foreach (var foot in (int[])[-22, 22]) canvas.SoftOval(foot, 39, 16, 8, Hex("FFA040"), 4);
        foreach (var (row, count) in ((int, int)[])[(-34, 3), (-16, 4), (2, 3), (20, 4)])
            for (var i = 0; i < count; i++)
                using (canvas.At(i * 20 - count * 10 + 10, row)) canvas.Arc(8, 20, 140, 3, feathers.WithAlpha(170));
        // This wing stays folded, even if the owl is eager.
        canvas.Body("M60-66C80-50 82-10 66 10C50-6 46-40 60-66Z", dark);
        foreach (var side in (int[])[-1, 1])
        {
            // Each smaller disc sits 1 nearer to the middle than the last, which turns the gaze
            // slightly inwards.
            canvas.Disc(side * 27, -92, 32, face);
            canvas.Disc(side * 26, -92, 23, Hex("FFE27A"), Hex("FFA52E"));
            canvas.Disc(side * 25, -92, 15, Hex("2A1640"));
            // Side moves the eye but doesn't mirror the gleam: it is at the upper left in both, as
            // from one light.
            canvas.Disc(side * 25 - 5, -99, 5.5f, White);
            canvas.Disc(side * 25 + 5, -86, 2.5f, White);
            canvas.Oval(side * 46, -66, 10, 6, Hex("FF7AA8", 170), blur: 3);
        }
        // The beak comes after the eyes because their pale rims overlap in the middle.
        canvas.Body("M-10-82Q0-90 10-82Q8-64 0-58Q-8-64-10-82Z", Hex("FFA040"));
    }

    /// <summary>The teacher's desk, 210 wide and 100 high.</summary>
    public static void NightSchoolDesk(this SKCanvas canvas)
    {
        canvas.Oval(8, 2, 112, 13, Shadow.WithAlpha(150), blur: 7);
        canvas.Box(new(-80, -80, 80, -14), 4, Wood.Mix(Shadow, 0.72f), Wood.Mix(Shadow, 0.5f)); // where the teacher's feet are
        // The two chests run from -96 to -32 and from 32 to 96, and leave the dark space between
        // them open.
        foreach (var x in (int[])[-96, 32])
        {
            canvas.Box(SKRect.Create(x, -84, 64, 88), 8, Wood.Lighter(0.1f), Wood.Mix(Shadow, 0.35f));
            foreach (var y in (int[])[-70, -34])
            {
                canvas.Box(SKRect.Create(x + 7, y, 50, 30), 6, Wood.Lighter(0.45f), Wood);
                canvas.Ball(x + 32, y + 15, 5.5f, GoldThread);
            }
        }
        // The shadow below the edge has to be there before the top and its front board, which
        // cover its upper part.
        canvas.Oval(0, -78, 92, 7, Shadow.WithAlpha(120), blur: 5);
        using var top = Svg("M-88-124H88L108-90H-108Z");
        canvas.RoundedShape(top, 7, Wood.Lighter(0.2f), Wood.Lighter(0.5f), Wood.Lighter(0.65f));
        canvas.Box(new(-110, -93, 110, -77), 7, Wood.Lighter(0.35f), Wood.Mix(Shadow, 0.2f));
    }

    /// <summary>Thick books on top of each other, the lowest first; their pages look to the right.</summary>
    public static void SpellingDictionaries(this SKCanvas canvas, float width, params SKColor[] bindings)
    {
        canvas.Oval(8, 0, width * 0.56f, 14, Shadow.WithAlpha(150), blur: 7);
        foreach (var (i, binding) in bindings.Index())
        {
            // The remainder shifts the books without chance: -10, 4, -5, 9 for the first four.
            // They tilt by -2 and 2 in turn, and each lies 46 higher.
            using var place = canvas.At(i * 37 % 23 - 10, i * -46 - 23, i % 2 * 4 - 2);
            var book = Around(0, 0, width - i * 9, 46);
            canvas.Box(book, 12, binding.Lighter(0.35f), binding, binding.Mix(Shadow, 0.35f));
            canvas.Box(new(book.Left + 26, book.Top + 7, book.Right - 5, book.Bottom - 7), 6, White, Paper, Hex("D8A890"));
            for (var y = -8; y < 12; y += 6) canvas.Straight(book.Left + 34, y, book.Right - 10, y, 1.6f, Hex("B07868", 120));
            canvas.Box(new(book.Left + 9, book.Top + 3, book.Left + 15, book.Bottom - 3), 2, GoldThread);
            // The ribbon reaches 32 below the middle of a book 46 high, so it hangs over the one
            // beneath, which is already painted.
            canvas.Box(SKRect.Create(book.Right - 46, -2, 14, 34), 2, Urgent);
        }
    }

    /// <summary>What is left of an apple, as high as the size.</summary>
    public static void LastNightsApple(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, turn: 9, size / 100);
        // The core comes first, so that the peel at both ends covers its corners.
        canvas.Body("M-34-84Q-8-50-34-8Q0 8 34-8Q8-50 34-84Q0-98-34-84Z", Hex("FFEFC0"));
        canvas.Body("M-40-78Q-34-104 0-94Q34-104 40-78Q0-62-40-78Z", Hex("E8405C"));
        canvas.Body("M-38-14Q0-26 38-14Q30 8 0 4Q-30 8-38-14Z", Hex("E8405C"));
        canvas.Rod(0, -92, 8, -112, 6, Hex("8A5448"));
        foreach (var side in (int[])[-7, 8]) canvas.Oval(side, -46, 4, 8, Hex("7A3C3C"));
    }
}
