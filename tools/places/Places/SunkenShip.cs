/*
 * Paints an underwater scene in which a parked ship and seven smaller things can each be shown
 * worn or restored. The constructor registers every thing through Put, which pairs a box and a
 * drawing method with its lamp and the sand at its foot. DrawLand paints the ground through a blue
 * filter, and each lamp then reveals the same ground in full colour from one shared recording,
 * ByLamplight. Ground and Growth therefore run for both pictures and have to give the same result
 * each time. DrawFestive adds decoration whose coordinates fit the restored ship.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The last ledge before the deep. Here a captain who was always lost has parked his ship, between the lines.
/// </summary>
sealed class SunkenShip : Place
{
    /// <summary>
    /// The sand begins at Far and its gradient ends at Edge, where the steps into the deep start.
    /// Drift divides by their distance, so moving either one shifts the tone of every heap as well
    /// as the landscape.
    /// </summary>
    const float Far = 742, Edge = 1580;

    static readonly SKColor Gold = Hex("FFC54D"), Coral = Hex("FF7A5C"), Rose = Hex("FF8FB4"), Jade = Hex("2FB59A"), Lime = Hex("B6E46A"),
        Aqua = Hex("5FE0DC"), Rust = Hex("D9744A"), Night = Hex("0E2250");

    /// <summary>
    /// Static fields are initialised in the order they are written, so this line has to stay below
    /// the colours it uses. Above them, Buttons would hold only transparent defaults.
    /// </summary>
    static readonly SKColor[] Buttons = [Coral, Gold, Aqua, Rose, Lime], Sand = Colors("CDECB0 A8E2AA 86D2AA 6CBCB4 649EC0 6480BE");

    /// <summary>Without a lamp the deep is blue, and only what glows by itself has a colour.</summary>
    static readonly SKColorFilter Deep = SKColorFilter.CreateColorMatrix(
        [0.16f, 0.06f, 0, 0, 0, 0.04f, 0.4f, 0, 0, 0, 0, 0.16f, 0.46f, 0, 0.09f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// Milder than Deep: white becomes about 0.74 red, 0.86 green and full blue, since 1.1 is
    /// clamped. Worn things so stay readable in front of ground that Deep turns to 0.22, 0.44 and
    /// 0.71.
    /// </summary>
    static readonly SKColorFilter Unlit = SKColorFilter.CreateColorMatrix([0.74f, 0, 0, 0, 0, 0, 0.84f, 0, 0, 0.02f, 0, 0, 1, 0, 0.1f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// The shadow falls up and to the left and is light instead of dark, which gives worn things a
    /// thin bright rim against the deep.
    /// </summary>
    static readonly SKImageFilter PaleEdge = SKImageFilter.CreateDropShadow(-2, -3, 1, 1, Hex("9CF0E8", 170));

    /// <summary>Every lamp shows the same ground once more.</summary>
    static readonly Lazy<SKPicture> ByLamplight = new(() => NightRevealArt.Recorded(canvas =>
    {
        // Recorded once, when the first lamp asks for it, and without the Deep filter. Growth has
        // to be in it too, because the revealed ground is painted over the land and would
        // otherwise hide the reeds and sparks within a lamp's reach.
        Ground(canvas);
        Growth(canvas);
    }));

    /// <summary>
    /// The entries follow the lower edge of their boxes, from 880 for the ship to 1406 for Otto, so
    /// from far to near. The ids don't follow that order.
    /// </summary>
    public SunkenShip()
    {
        Put(1, new(162, 262, 742, 880), Ship, sand: [(560, 880, 176), (306, 884, 160), (712, 874, 36)]);
        Put(6, new(702, 664, 918, 920), Tenant, 300, Rose);
        Put(2, new(165, 858, 425, 1020), Railing, 260, Coral);
        Put(8, new(760, 940, 920, 1080), Shells, 260, Rose);
        Put(4, new(640, 886, 770, 1096), CabinKey, 260, Gold);
        Put(3, new(424, 924, 624, 1160), Compass, 300, Gold);
        Put(5, new(168, 1060, 440, 1322), Anchor, 400, Gold, (296, 1302, 126));
        Put(7, new(650, 1092, 918, 1406), Otto, 440, Coral);
        // The ship is put without a reach, so Put registers no lamp for id 1 and this call
        // supplies a larger one of its own.
        Light(1, ShipsLight);
        Glimmer(0, 140, 1720, 44, Hex("FFF6C0"));
        Glimmer(1, 298, 714, 54, Hex("FFE08A"), 0.5f);
    }

    public override SKPoint[] Feet => [new(404, 1508), new(606, 1512)];

    public override SceneAir Air => SceneAir.Underwater;

    public override void DrawLand(SKCanvas canvas)
    {
        // Only Ground goes through the filter. The beams and Growth come after Restore, so they
        // keep their own colours and seem to glow.
        using var deep = new SKPaint { ColorFilter = Deep };
        canvas.SaveLayer(deep);
        Ground(canvas);
        canvas.Restore();
        canvas.SeaBeams(new(150, -420), 1500, Hex("A8FFE4", 40), (62, 7), (74, 9));
        Growth(canvas);
    }

    /// <summary>
    /// Painted from back to front, each step covering the lower ends of the one before: water,
    /// vault, sand, deep, and last the chain that runs across all of them.
    /// </summary>
    static void Ground(SKCanvas canvas)
    {
        Depth(canvas);
        Garage(canvas);
        Plateau(canvas);
        Abyss(canvas);
        Chain(canvas);
    }

    /// <param name="reach">How far its own light shows the ground.</param>
    /// <param name="sand">Has drifted around its foot.</param>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw, float reach = 0, SKColor glow = default, params (int X, int Y, int Half)[] sand)
    {
        // A reach of 0 means no lamp, and glow is then unused.
        if (reach > 0)
            Light(id, canvas =>
            {
                // The light is centred just above the foot of the thing, not on its middle,
                // because it has to fall on the ground. For the anchor's box that is (304, 1282)
                // with a reach of 400.
                canvas.Reveal(box.MidX, box.Bottom - 40, reach, White, ByLamplight.Value);
                // Plus adds the tinted pool to the colours below instead of covering them, so it
                // can only brighten.
                using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
                canvas.SaveLayer(light);
                canvas.Oval(box.MidX, box.Bottom - 6, box.Width * 0.72f, box.Width * 0.24f, glow.WithAlpha(64), blur: 22);
                canvas.Restore();
            });
        Object(id, box, (canvas, isWorn) =>
        {
            // With both filters null the layer changes nothing, so a restored thing appears in the
            // colours it was drawn in. The box is widened by 90 on each side to leave room for
            // shadows, rims and heaps that overhang it.
            using var look = new SKPaint { ColorFilter = isWorn ? Unlit : null, ImageFilter = isWorn ? PaleEdge : null };
            canvas.SaveLayer(box.Inset(-90), look);
            draw(canvas, isWorn);
            canvas.Restore();
            // The sand belongs to the ground, so while the thing is worn it takes the ground's
            // filter and no pale rim. It is painted after the thing in order to bury its foot.
            look.ColorFilter = isWorn ? Deep : null;
            look.ImageFilter = null;
            canvas.SaveLayer(box.Inset(-90), look);
            foreach (var (x, y, half) in sand) Drift(canvas, x, y, half, light: id == 1 ? 0.94f : 0.5f);
            canvas.Restore();
        });
    }

    /// <summary>
    /// On a golden thread hang buttons, and the spoons that everybody learned to salute with. The neighbours bring light, and the log is open.
    /// </summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        Garland(canvas, new(118, 334), new(350, 312), 30);
        Garland(canvas, new(610, 378), new(898, 316), 56);
        foreach (var (x, y) in ((int, int)[])[(350, 312), (610, 378)]) canvas.Ball(x, y, 9, Gold); // tied to the mastheads
        canvas.LampFish(800, 536, 96, Coral, Lime);
        canvas.LampFish(950, 308, 120, Rose, Gold); // two hold the ends
        // Mirroring twice cancels out, so no save is needed. In between, x is negated: -74 puts
        // the fish at 74, facing the other way.
        canvas.Scale(-1, 1);
        canvas.LampFish(-74, 326, 100, Jade, Gold);
        canvas.Scale(-1, 1);
    }

    static void Garland(SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        // One knot for about every 52 units, rounded down: the first garland is 233 long and gets
        // 4 sections, the second 295 and gets 5. The ends must be at least 52 apart, otherwise
        // count is 0 and the share becomes 0 / 0.
        var count = (int)(SKPoint.Distance(from, to) / 52);
        // The term 4 * share * (1 - share) is 0 at both ends and 1 in the middle, so sag is the
        // deepest drop below the straight line.
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => i / (float)count).Select(share =>
            new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share)))];
        using var thread = Polyline(knots);
        canvas.ShapeLine(thread, 5, Gold);
        // The end knots stay bare. Odd knots get buttons and even ones spoons; i / 2 counts the
        // buttons, so knots 1 and 3 take Coral and Gold.
        for (var i = 1; i < count; i++)
            if (i % 2 == 0) canvas.Thing("spoon", knots[i].X, knots[i].Y + 28, 78, turn: 225, shadow: 4);
            else canvas.SewnButton(knots[i].X, knots[i].Y + 6, 25, Buttons[i / 2 % Buttons.Length]);
    }

    static void Depth(SKCanvas canvas)
    {
        canvas.Backcloth(-240, Far + 60, Colors("0A2654 0E4A78 12808E 34B8A2 A0E8B8"));
        canvas.Glow(400, 560, 560, Hex("D8FFD0", 170), Hex("8FF0C8", 80), Hex("7FE8C8", 0));
        // The kelp is rooted at Far + 20, or 762, a little below the wavy upper line of the sand,
        // which Plateau paints later and which hides the roots.
        using (canvas.ThroughWater(Hex("3FB8A8", 150)))
            foreach (var (x, height) in ((int, int)[])[(140, 420), (190, 300), (700, 380), (760, 520), (820, 440), (880, 300)])
                canvas.Kelp(x, Far + 20, height, Jade);
        canvas.Shoal(730, 330, 84, 13, Hex("6CE0C8"));
    }

    /// <summary>He had found her a place with a roof, so that she wouldn't get wet.</summary>
    static void Garage(SKCanvas canvas)
    {
        canvas.BasaltCeiling(x => Vault(x, 40), 46, Hex("0F3268"), Hex("2A8C9C"));
        canvas.BasaltCeiling(x => Vault(x, -40), 74, Hex("0C2858"), Hex("1C6E90"));
        // towards the ground the water takes the columns away
        canvas.Box(new(-20, 230, 1100, Far + 60), 0, Hex("24A09A", 0), Hex("34B8A2", 222), Hex("6CCCAC", 250), Hex("90DEB4"));
        using (canvas.ThroughWater(Hex("2A8CA0", 120)))
            foreach (var (x, height) in ((int, int)[])[(90, 250), (140, 330), (900, 330), (944, 420), (990, 300), (1040, 200)])
                canvas.Kelp(x, Far + 20, height, Jade);

        // The cube keeps the arch flat in the middle and steep at the sides. With lower at 40 it
        // hangs at 190 for x = 500 and comes down to 830 at x = 60 and x = 940.
        static float Vault(float x, float lower) => 150 + lower + MathF.Pow(MathF.Abs(x - 500) / 440, 3) * 640;
    }

    static void Plateau(SKCanvas canvas)
    {
        // One gradient serves the far and the near sand, so both agree in tone wherever they meet.
        using var sand = Strokes.Fill(Far, Edge, Sand);
        using SKPath far = Svg($"M-20 {Far}Q260 {Far - 30} 560 {Far}T1100 {Far - 20}V1030H-20Z");
        canvas.DrawPath(far, sand);
        ParkingBay(canvas);
        // The far sand stops at 1030, while the rim of the near floor wanders between 1024 and
        // 1056. The steps start 56 above that rim and are painted between the two, so they cover
        // the join.
        canvas.BasaltSteps(x => Brink(x) - 16, 60, 38, Hex("4CB0A4"), Hex("2A7C98"));
        using var near = new SKPathBuilder();
        near.MoveTo(-20, Edge + 80);
        // The 28 steps of 40 end exactly at 1100, so the right side drops straight down.
        for (var x = -20; x <= 1100; x += 40) near.LineTo(x, Brink(x) + 40);
        near.LineTo(1100, Edge + 80);
        using var floor = near.Detach();
        canvas.DrawPath(floor, sand);
        // Clipped to the floor, only the inner half of the wide blurred line remains, as a soft
        // shade along the rim.
        using (canvas.Inside(floor)) using (canvas.At(0, 4)) canvas.ShapeLine(floor, 26, Night.WithAlpha(90), blur: 12);
        Dunes(canvas);
    }

    /// <summary>
    /// Lies between 984 and 1016. Steps and floor both derive from it, so they follow the same
    /// wave.
    /// </summary>
    static float Brink(float x) => 1000 + MathF.Sin(x / 150) * 16;

    /// <summary>A part of her cargo went ashore.</summary>
    static void Dunes(SKCanvas canvas)
    {
        // The multiplication scatters x as 0, 419, 838, 177 and so on without a random generator,
        // so the blue and the lamplit ground match. Later heaps lie lower, are wider and overlap
        // earlier ones. The last y is 1526; with more than 18 heaps it would pass Edge and Drift
        // would read beyond Sand.
        for (var i = 0; i < 17; i++) Drift(canvas, i * 419 % 1080, 1030 + i * 31, 120 + i * 9);
        using (var floor = Svg($"M-20 996H1100V{Edge + 80}H-20Z"))
        using (canvas.Inside(floor)) canvas.LightNet(985, Edge + 160, 78, Hex("E4FFDC", 84));
        foreach (var (i, (x, y)) in new[] { (60, 1050), (884, 1470), (500, 1556) }.Index())
        {
            using var place = canvas.At(x, y, turn: i * 50 % 24 - 12);
            // Flattened, the button seems to lie on the ground instead of facing the viewer.
            canvas.Scale(1, 0.56f);
            canvas.SewnButton(0, 0, 16 + i * 3, Buttons[i % Buttons.Length].Mix(Night, 0.16f));
        }
        foreach (var (x, y, radius, color) in ((int, int, int, SKColor)[])[(50, 1204, 48, Gold), (1006, 1200, 52, Coral), (944, 1556, 58, Gold), (132, 1570, 56, Coral)])
        {
            // The lower rim reaches 0.16 of the radius below y, and the heap painted next covers
            // it, so the button looks half buried.
            canvas.SewnButton(x, y - radius * 0.84f, radius, color.Mix(Night, 0.12f));
            Drift(canvas, x, y, radius * 1.4f);
        }
    }

    /// <summary>Below lies the deep, and it isn't lonely.</summary>
    static void Abyss(SKCanvas canvas)
    {
        using var deep = Strokes.Fill(Edge, 2000, Colors("14386C 122A5C 141A4A"));
        // Starts where the near floor ends, at Edge + 80. The steps painted next begin higher up
        // and cover that seam.
        canvas.DrawRect(-20, Edge + 80, 1120, 800, deep);
        canvas.BasaltSteps(x => Edge - 14 + MathF.Sin(x / 170) * 20, 260, 84, Hex("2E78A4"), Hex("16306A"));
        canvas.BasaltSteps(x => Edge + 92 + MathF.Sin(x / 140 + 2) * 40, 330, 104, Hex("22568E"), Hex("141F54"));
    }

    /// <summary>"Parked", he always said, and he was right.</summary>
    static void ParkingBay(SKCanvas canvas)
    {
        using var lines = Svg("M-40 786H1120M176 786L92 960M1040 786L1180 960");
        canvas.ShapeLine(lines, 13, Hex("FDFFF4", 230));
        canvas.Rod(84, 880, 84, 650, 11, Hex("B8D8E0"));
        // From here on the origin is the top of the post, and it stays so until the method ends.
        // Anything in scene coordinates has to be painted before this line.
        using var sign = canvas.At(84, 650);
        canvas.Box(Around(0, 0, 92, 92), 20, White, Hex("CFEAF0"));
        canvas.Box(Around(0, 0, 78, 78), 14, Hex("4FA4F4"), Hex("2A62C8"));
        using var letter = Svg("M-14 28V-26H2Q20-26 20-10T2 6H-12");
        canvas.ShapeLine(letter, 12, White);
    }

    static void Chain(SKCanvas canvas)
    {
        using var toAnchor = Svg("M320 1066C230 1070 84 1140 100 1300S270 1570 490 1610S720 1800 760 2160V2700");
        canvas.AnchorChain(toAnchor, 560, 0.13f, Hex("C07A5A"));
    }

    static void Growth(SKCanvas canvas)
    {
        foreach (var (x, y, height, color) in ((int, int, int, SKColor)[])
        [
            (60, 960, 150, Lime), (1010, 980, 190, Aqua), (984, 1020, 120, Rose), (40, 1400, 190, Aqua), (1030, 1410, 210, Lime),
            (40, 1600, 190, Rose), (1040, 1600, 210, Aqua),
        ])
            canvas.GlowReeds(x, y, height, color);
        canvas.SeaSparks(new(0, Edge + 60, 1080, 2160), 60, Aqua);
        canvas.SeaSparks(new(0, -200, 1080, 300), 34, Lime);
        canvas.LampFish(230, 1830, 200, Hex("7A5CC8"), Hex("FFE48A"));
    }

    /// <summary>All of the deep sees that she is lit again.</summary>
    static void ShipsLight(SKCanvas canvas)
    {
        // The reveal stays outside the Plus layer: the lamplit ground should replace the blue one,
        // and adding both would wash it out.
        canvas.Reveal(450, 680, 760, White, ByLamplight.Value);
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(light);
        canvas.Glow(450, 640, 600, Hex("FFA850", 120), Hex("FF9A40", 48), Hex("FF9A40", 0));
        canvas.Rays(450, 600, 560, 14, Hex("FFD890", 50));
        canvas.Oval(450, 940, 420, 90, Hex("FF8A40", 90), blur: 34);
        foreach (var (x, width) in ((int, int)[])[(300, 66), (560, 44), (640, 36)]) // out of her windows
        {
            // Each beam widens 2.6 times on its way down and leans away from the middle at 450.
            // The window at 300 shifts by -45 and the one at 640 by 57.
            using var beam = Polygon(new(x - width, 900), new(x + width, 900), new(x + width * 2.6f + (x - 450) * 0.3f, 1500), new(x - width * 2.6f + (x - 450) * 0.3f, 1500));
            using var paint = Strokes.Fill(900, 1500, Hex("FFC060", 110), Hex("FFA050", 50), Hex("FFA050", 0));
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12);
            canvas.DrawPath(beam, paint);
        }
        canvas.Restore();
    }

    /// <summary>What has lain here for long has sand around its foot.</summary>
    static void Drift(SKCanvas canvas, float x, float y, float half, float light = 0)
    {
        using var heap = Svg($"M{x - half} {y + 8}Q{x - half * 0.7f} {y - half * 0.1f} {x - half * 0.4f} {y - half * 0.06f}T{x} {y - half * 0.12f}" +
            $"T{x + half * 0.5f} {y - half * 0.06f}T{x + half} {y + 8}Q{x} {y + 8 + half * 0.16f} {x - half} {y + 8}Z");
        // Finds the ground's own colour at this height, so that the heap blends in. At y = 880
        // depth is 0.82, which mixes the first tone with 82 percent of the second. Keep y from Far
        // to just below Edge, because at Edge itself the second index would be past the end of
        // Sand.
        var depth = (y - Far) / (Edge - Far) * (Sand.Length - 1);
        var tone = Sand[(int)depth].Mix(Sand[(int)depth + 1], depth % 1).Mix(Hex("FFFFCA"), light);
        canvas.Shape(heap, tone.Lighter(0.5f), tone, tone, tone.Clear());
    }

    static void Ship(SKCanvas canvas, bool wornOut)
    {
        canvas.Oval(460, 868, 250, 16, Night.WithAlpha(130), blur: 8);
        using (canvas.Weathered(wornOut))
        using (canvas.At(430, 886, scale: 1.2f)) canvas.MerryButton(0, 0, wornOut);
        // Painted after the ship and outside its weathering, so the kelp grows in front of the
        // hull and is gone once she is restored.
        if (wornOut) foreach (var (x, height) in ((int, int)[])[(230, 220), (266, 150), (590, 250), (632, 160)]) canvas.Kelp(x, 880, height, Jade);
    }

    static void Tenant(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        using var place = canvas.At(808, 912, scale: 0.86f);
        // This flag has the opposite sense to the others: true stands for the restored cabin.
        canvas.CaptainsCabin(0, 0, !wornOut);
    }

    static void Railing(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        canvas.CoralBalustrade(295, 1008, isBroken: wornOut, Coral, Rose);
    }

    static void Compass(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        // Declared after the weathering and therefore disposed before it, so the two scopes close
        // in the reverse order of opening.
        using var place = canvas.At(524, 1150);
        canvas.LunchCompass(0, 0, isBroken: wornOut);
    }

    /// <summary>A captain's key has a cork, so that it never sinks deeper than he does. It hangs in a frame like a ship's bell.</summary>
    static void CabinKey(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(705, 1086);
        canvas.Oval(0, 0, 66, 9, Night.WithAlpha(120), blur: 6);
        var wood = Hex("B8704A");
        canvas.Rod(-48, 0, -44, -180, 15, wood);
        if (wornOut) canvas.Rod(48, 0, 46, -84, 15, wood);
        else canvas.Rod(48, 0, 44, -180, 15, wood);
        if (wornOut)
        {
            // The right post now ends at -84 instead of -180, so the crossbar slopes from the
            // whole post down to the broken one.
            canvas.Rod(-58, -178, 54, -82, 14, wood);
            // Turned by -84 degrees, the shaft points right and slightly down. At scale 0.7 the
            // key reaches from -26 to about 73.
            using (canvas.At(-26, -8, turn: -84, scale: 0.7f)) HelmKey(canvas, Hex("C08A5C"));
            return;
        }
        canvas.Rod(-62, -182, 62, -182, 17, wood.Lighter(0.15f));
        canvas.Glow(0, -90, 90, Hex("FFF4B0", 150), Hex("FFF4B0", 0));
        // The cord comes before the key, so its lower end disappears behind the wheel.
        Cord(canvas, "M0-180V-150");
        using (canvas.At(0, -160, scale: 0.98f)) HelmKey(canvas, Gold);
    }

    /// <summary>It hangs from (0, 0), 142 long.</summary>
    static void HelmKey(SKCanvas canvas, SKColor metal)
    {
        for (var turn = 0; turn < 360; turn += 45)
        {
            // The extra 22.5 degrees keeps any handle from pointing straight up, which leaves a
            // gap for the cord.
            var handle = OnCircle(0, 36, 36, turn + 22.5f);
            canvas.Rod(0, 36, handle.X, handle.Y, 6, metal);
            canvas.Ball(handle.X, handle.Y, 6.5f, metal);
        }
        using (canvas.At(0, 36)) canvas.Hoop(24, 10, metal);
        canvas.Ball(0, 36, 9, metal);
        foreach (var bit in (int[])[112, 131]) canvas.Rod(4, bit, 27, bit, 13, metal);
        canvas.Rod(0, 70, 0, 136, 14, metal);
        canvas.Rod(-10, 76, 10, 76, 10, metal);
    }

    static void Cord(SKCanvas canvas, string way)
    {
        using var cord = Svg(way);
        canvas.Rod(cord, 7, Hex("FFF0D0"));
    }

    static void Anchor(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut) canvas.Glow(300, 1200, 150, Hex("FFF3C0", 170), Hex("FFE08A", 0));
        using (canvas.Weathered(wornOut))
            canvas.SunkenAnchor(300, 1300, 230, wornOut ? Rust : Hex("FFC23C"), isBound: false, ground: SKColors.Transparent);
        // Painted last and outside the weathering scope, so the bow lies on top of the anchor.
        if (!wornOut) Bow(canvas, 300, 1150);
    }

    static void Bow(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        // Multiplying each x by -1 or 1 mirrors the tail and the loop. The ball at the end covers
        // the point where all four meet.
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Body($"M0 0L{side * 18} 56L{side * 34} 44Z", Coral);
            canvas.Body($"M0 0Q{side * 20}-34 {side * 50}-26Q{side * 60} 0 {side * 48} 22Q{side * 20} 24 0 0Z", Coral);
        }
        canvas.Ball(0, 0, 12, Coral);
    }

    /// <summary>What he charged for a cabin.</summary>
    static void Shells(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        using var place = canvas.At(850, 1068, scale: 0.96f);
        canvas.Oval(6, 0, 74, 11, Night.WithAlpha(110), blur: 6);
        using SKPath cloth = Svg("M-54-90Q-62-66-66-40Q-72-10-66-2Q-74 6-62 6Q-30 2 0 4T62 6Q74 6 66-2Q72-10 66-40Q62-66 54-90Q44-70 0-70T-54-90Z"),
            folds = Svg("M-42-66Q-54-40-48-16M42-66Q54-40 48-16M-58-4L-40-12M58-4L40-12"),
            cuff = Svg("M-52-92Q-48-70 0-70T52-92");
        if (wornOut)
        {
            // Squeezes everything after it towards the foot at y = 0, so the sack loses height but
            // stays on the ground. The placement scope above undoes it.
            canvas.Scale(1.06f, 0.72f); // it has sunk together
            canvas.Oval(0, -92, 52, 24, Night);
            using (canvas.At(4, -118, turn: 9)) canvas.Thing("receipt", 0, 0, 82); // there's only the bill
            canvas.Body(cloth, Hex("F6DCB4"));
            canvas.ShapeLine(folds, 5, Night.WithAlpha(110), blur: 1);
            canvas.BentRod(cuff, 17, Hex("FFEFD2"));
            return;
        }
        canvas.Oval(0, -92, 54, 16, Hex("C89878"));
        canvas.Oval(0, -90, 46, 12, Hex("6A4450"));
        foreach (var (x, y, turn, color) in ((int, int, int, SKColor)[])[(-20, -84, -16, Aqua), (22, -84, 16, Gold), (0, -80, -2, Coral)])
            using (canvas.At(x, y, turn)) canvas.Scallop(0, 0, 42, color);
        // The cloth comes after the three shells and hides their lower parts, so they look out of
        // the opening. In the worn branch the bill is tucked in the same way.
        canvas.Body(cloth, Hex("F6DCB4"));
        canvas.ShapeLine(folds, 4, Hex("B07A5A", 120), blur: 1);
        canvas.BentRod(cuff, 17, Hex("FFEFD2"));
        using (canvas.At(0, -8)) canvas.Scallop(0, 0, 36, Rose); // it says what is in it
    }

    /// <summary>His luggage was here first.</summary>
    static void Otto(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Weathered(wornOut))
        {
            canvas.Parasol(786, 1386, 240, Coral, hasCloth: !wornOut, lean: 4);
            if (wornOut) canvas.StrappedCase(790, 1396, 140, Coral);
        }
        // The sunglasses stay outside the weathering scope. They and the case stand in for Otto
        // only while he is away, and the restored branch paints him in front of the parasol.
        if (wornOut) canvas.Thing("sunglasses", 790, 1286, 84, shadow: 3);
        else canvas.OttoOnHoliday(786, 1398, 228);
    }
}
