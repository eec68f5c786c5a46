/*
 * Draws a bakery on a canvas, open or closed by a single flag. LoafGableBakery moves the origin to
 * the given point, and the helpers then use fixed coordinates from there: x counts from the middle
 * of the house and y is negative above the ground. Later shapes cover earlier ones, so the order
 * of the calls sets the depth, from the hatch at the back to the oven in front. Loaf, Bun and
 * Pretzel draw at the origin instead, so their callers first place and shrink the canvas with At,
 * in a scope that ends before the next piece.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A bakery with the gable of a loaf, 470 wide and 480 high. Its oven is ninety and asleep, whatever happens.</summary>
static class LoafGableBakeryArt
{
    /// <summary>
    /// Glow fills the panes of an open bakery and Dark those of a closed one. Both arrays are
    /// shared by every call, so they must only be read.
    /// </summary>
    static readonly SKColor Blue = Hex("2F6FD0"), Crust = Hex("D98A3C"), Cream = Hex("FFF3DC"), Baked = Hex("8A3A28");
    static readonly SKColor[] Glow = Colors("FFF9CC FFD463 FF9F3E"), Dark = Colors("6A5A86 3E2A58");

    public static void LoafGableBakery(this SKCanvas canvas, float x, float y, bool isClosed)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, 0, 226);
        // The ground shadow is drawn before this and stays out of it. Using variables end in
        // reverse order, so this one ends before place does.
        using var faded = canvas.Dusty(isClosed);
        NightHatch(canvas, isClosed);
        Gable(canvas);
        foreach (var side in new[] { -1, 1 }) UpperWindow(canvas, side * 70, isClosed);
        Moon(canvas, isClosed);
        ShopWindow(canvas, isClosed);
        Door(canvas, isClosed);
        // Its ends repeat the sides of the wall in Gable, so a new width has to change both. It
        // follows the window and the door because it lies over their upper edges.
        canvas.Awning(-138, 138, -168, 40, Blue);
        if (isClosed) Boards(canvas);
        OldOven(canvas, isClosed);
        if (!isClosed) Snoring(canvas);
    }

    static void Gable(SKCanvas canvas)
    {
        using var slice = Svg("M-138 0V-250Q-168-270-166-324Q-160-426 0-426Q160-426 166-324Q168-270 138-250V0Z");
        canvas.Shape(slice, Hex("FFFBEC"), Hex("FFEBC4"), Hex("F6CE9C"));
        foreach (var (x, y, size) in new[] { (-104, -330, 9), (-84, -364, 6), (98, -352, 8), (116, -316, 5), (-18, -284, 6), (20, -206, 5), (-62, -312, 5) })
            canvas.Oval(x, y, size, size * 0.7f, Hex("E0A868", 130));
        // The lines below are centred on the outline, so the clip cuts off their outer half and
        // the house keeps its shape.
        using var clip = canvas.Inside(slice);
        // Widest first, or the narrow ones would be hidden. Halved by the clip, they reach 29, 22,
        // 17 and 5 inwards, which leaves the lightest crust outermost.
        foreach (var (width, color) in new[] { (58, Hex("F6C884", 150)), (44, Crust.Mix(Shadow, 0.12f)), (34, Crust.Lighter(0.12f)), (10, Crust.Lighter(0.4f)) })
            canvas.ShapeLine(slice, width, color);
    }

    static void UpperWindow(SKCanvas canvas, float x, bool isClosed)
    {
        canvas.CottageWindow(x, -210, 46, 74, !isClosed, Hex("FFFFFF"));
        // Shutters at both sides: for x = 70 they are centred on 31 and 109. Half the window is 23
        // wide and half a shutter 10, so a gap of 6 remains.
        foreach (var side in new[] { -1, 1 }) canvas.Box(Around(x + side * 39, -240, 20, 60), 5, Blue.Lighter(0.25f), Blue.Mix(Shadow, 0.2f));
        if (!isClosed) canvas.FlowerBed(new(x - 34, -198), new(x + 34, -198), 22, Hex("4FB870"), Colors("FF5F6E FFE27A"));
    }

    /// <summary>The sign of a bakery that never sleeps. It's also a croissant.</summary>
    static void Moon(SKCanvas canvas, bool isClosed)
    {
        // Goes beneath the opaque disc, so what shows is the ring between 44 and 74. It fades to
        // an alpha of 0 and has no hard rim.
        if (!isClosed) canvas.Glow(0, -350, 74, Hex("FFE27A", 220), Hex("FFD050", 90), Hex("FFD050", 0));
        canvas.Disc(0, -350, 44, isClosed ? Hex("6E6A98") : Hex("2F5CB8"), Hex("27336E"));
        canvas.OvalLine(0, -350, 44, 44, 6, Crust.Lighter(0.35f));
        canvas.Thing("croissant", 0, -350, 70, turn: -20, filter: isClosed ? null : ColorChange.Mute(1.2f, 1.7f, 1.6f, 1.2f)); // it shines
        foreach (var (x, y) in new[] { (-22, -372), (20, -330), (26, -368) }) canvas.Disc(x, y, 3, isClosed ? Hex("9A96B8") : Hex("FFF6C0"));
    }

    static void ShopWindow(SKCanvas canvas, bool isClosed)
    {
        var pane = new SKRect(-112, -126, 28, -32);
        // A negative inset grows the rectangle, so the frame stands out 9 around the pane. Its
        // lower edge at -23 disappears under the sill, which is drawn last.
        canvas.Box(pane.Inset(-9), 12, Blue.Lighter(0.3f), Blue.Mix(Shadow, 0.2f));
        canvas.Box(pane, 6, isClosed ? Dark : Glow);
        if (isClosed) canvas.Cobweb(-112, -126, 60);
        canvas.Straight(-112, -78, 28, -78, 5, Crust.Lighter(0.3f));
        if (!isClosed)
            foreach (var (i, bake) in ((Action<SKCanvas>[])[Loaf, Pretzel, Bun, Bun, Loaf, Pretzel]).Index())
            {
                // Three to a row, in two rows: i = 4 gives column 1 and row 1, so the second loaf
                // stands at (-42, -33), just above the pane's lower edge. At 0.4 a loaf is 40
                // wide, which fits the step of 44.
                using var shelf = canvas.At(-86 + i % 3 * 44, -81 + i / 3 * 48, scale: 0.4f);
                bake(canvas);
            }
        canvas.Box(new(-128, -32, 44, 0), 4, Blue.Lighter(0.15f), Blue.Mix(Shadow, 0.3f));
    }

    /// <summary>Like all that is baked here about 100 wide, and it lies at the origin.</summary>
    static void Loaf(SKCanvas canvas)
    {
        canvas.Oval(4, 0, 50, 7, Baked.WithAlpha(120), blur: 4);
        canvas.Body("M-50-26Q-52-66 0-68T50-26Q52 0 32 0H-32Q-52 0-50-26Z", Hex("F0A04A"));
        using var cuts = Svg("M-28-50Q-18-42-16-28M-4-56Q6-46 8-30M20-52Q30-42 32-28");
        canvas.ShapeLine(cuts, 9, Cream);
    }

    static void Bun(SKCanvas canvas)
    {
        canvas.Oval(4, 0, 42, 7, Baked.WithAlpha(120), blur: 4);
        canvas.Body("M-42-20Q-42-58 0-58T42-20Q42 0 24 0H-24Q-42 0-42-20Z", Hex("F0A040"));
        // The icing reaches 2 above the dough and stays 4 inside it at the sides, so it sits on
        // top like a cap.
        canvas.Body("M-38-34Q-30-60 0-60T38-34Q30-22 20-32Q10-18 0-30Q-12-18-20-32Q-30-22-38-34Z", Hex("FF9EB8"));
        canvas.Ball(0, -62, 10, Hex("F0405A"));
    }

    static void Pretzel(SKCanvas canvas)
    {
        canvas.Oval(4, 0, 40, 7, Baked.WithAlpha(120), blur: 4);
        // Three strands in one path: the crossed one, then the two sides. The sides start at its
        // feet and end at its upper bends, so those points have to move together.
        using var dough = Svg("M-26-10L16-46Q40-78 18-80Q4-80 0-66Q-4-80-18-80Q-40-78-16-46L26-10M-26-10Q-58-30-44-58Q-36-74-18-80M26-10Q58-30 44-58Q36-74 18-80");
        canvas.BentRod(dough, 15, Hex("C8703A"));
    }

    static void Door(SKCanvas canvas, bool isClosed)
    {
        canvas.Box(new(52, -132, 120, 0), 30, Cream, Hex("E4B48C"));
        canvas.Box(new(59, -124, 113, 0), 25, isClosed ? Blue.Mix(Shadow, 0.35f) : Hex("F0605A"), isClosed ? Blue.Mix(Shadow, 0.6f) : Hex("B8385A"));
        canvas.Disc(86, -88, 17, Cream);
        canvas.Disc(86, -88, 12, isClosed ? Dark : Glow);
        canvas.Disc(104, -52, 5, Hex("FFE9A0"), Hex("D98A2C"));
        canvas.Box(new(44, -8, 128, 6), 6, Cream, Hex("C99C98"));
    }

    static void Boards(SKCanvas canvas)
    {
        // 86 is the middle of the door. A board is 96 long and the door 68 wide, so about 14 stick
        // out at each end.
        foreach (var (y, turn) in new[] { (-66, -9), (-44, 7) })
        {
            using var board = canvas.At(86, y, turn);
            canvas.Box(Around(0, 0, 96, 17), 4, Hex("D9A878"), Hex("8E6058"));
        }
    }

    /// <summary>Where one gets a roll at three in the morning.</summary>
    static void NightHatch(SKCanvas canvas, bool isClosed)
    {
        // Begins 22 inside the wall's side at 138. Gable is drawn later and covers that strip, so
        // no gap opens between them.
        canvas.Box(new(116, -150, 226, 0), 6, Cream, Hex("F0C8A0"));
        using var roof = Svg("M110-200H196L238-140H110Z");
        canvas.Shingles(roof, 17, Blue);
        canvas.Box(new(152, -112, 210, -50), 7, Cream, Hex("E4B48C"));
        canvas.Box(new(158, -106, 204, -54), 4, isClosed ? Dark : Glow);
        // The clip repeats the rectangle and the corners of the pane above, which keeps the baker
        // behind the glass. Change them together.
        if (!isClosed)
            using (canvas.Inside(new SKRect(158, -106, 204, -54), 4))
            using (canvas.At(181, -72, scale: 0.34f)) canvas.NightBaker();
        canvas.Box(new(144, -54, 218, -42), 5, Crust.Lighter(0.3f), Crust);
    }

    static void OldOven(SKCanvas canvas, bool isClosed)
    {
        using var dome = Svg("M-234 0V-92Q-232-178-172-180Q-112-178-110-92V0Z");
        canvas.Across(dome.ToSvgPathData(), "F4A07C D9765A 9A4A5E");
        // Odd rows start half a brick later, at -225 instead of -240. Bricks overhang the dome and
        // are cut by this clip, which ends with the loops because the nightcap rises above the
        // dome.
        using (canvas.Inside(dome))
            for (var row = 0; row < 10; row++)
                for (var x = -240 + row % 2 * 15; x < -100; x += 30)
                    canvas.BoxLine(SKRect.Create(x, -182 + row * 18, 30, 18), 4, 2.4f, Hex("FFD8B8", 90));
        NightCap(canvas);
        using var lids = Svg("M-210-116Q-200-106-188-116M-158-116Q-146-106-136-116");
        canvas.ShapeLine(lids, 6, Hex("5A2440"));
        foreach (var x in new[] { -212, -132 }) canvas.Oval(x, -98, 11, 7, Hex("FF8E8A", 170), blur: 3);
        using var mouth = Svg("M-206-14V-50Q-204-84-172-84Q-140-84-138-50V-14Z");
        canvas.RoundedShape(mouth, 12, Hex("F6C8A0"), Hex("B0706C"));
        // The loaf inside is 54 wide in a mouth of 68, and it stands 1 above the lower edge.
        canvas.Shape(mouth, isClosed ? Dark : Colors("5A2440 FF7A2E FFD85A"));
        if (isClosed) canvas.Cobweb(-204, -78, 44);
        else using (canvas.At(-172, -15, scale: 0.54f)) Loaf(canvas);
    }

    static void Snoring(SKCanvas canvas)
    {
        // Each letter is drawn twice, and the wider white line leaves a rim of 2 around the blue
        // one. Rim and line grow with the size.
        using var letter = Svg("M-10-10H10L-10 10H10");
        foreach (var (x, y, size) in new[] { (-206, -274, 0.8f), (-190, -312, 1.1f), (-210, -356, 1.5f) })
        {
            using var place = canvas.At(x, y, turn: -12, size);
            canvas.ShapeLine(letter, 9, White);
            canvas.ShapeLine(letter, 5, Blue);
        }
    }

    static void NightCap(SKCanvas canvas)
    {
        using var cap = Svg("M-218-158Q-206-236-162-246Q-112-244-104-182Q-120-180-126-158Z");
        canvas.RoundedShape(cap, 6, Blue.Lighter(0.45f), Blue, Blue.Mix(Shadow, 0.25f));
        // The band comes after the cap to hide its lower edge at -158, and the ball covers the
        // tip.
        canvas.Box(new(-226, -172, -120, -150), 11, White, Hex("D8CCE8"));
        canvas.Ball(-108, -178, 14, White, Hex("C8BCE0"));
    }
}
