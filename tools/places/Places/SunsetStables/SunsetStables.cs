/*
 * Paints a hayfield at sunset and sets nine things on it, each with a look of its own while isWorn
 * is true. The constructor hands the things over through Put, which tints a worn one, and Brought
 * fits drawings made in other coordinates to their spots. DrawLand shows Distance and Ground
 * through dusk filters, while SunThroughTheGate uncovers an undimmed recording of the same two
 * methods, so a change to either shows in both lights. Scattered strokes come from Random with
 * fixed seeds and therefore fall in the same places at every drawing.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The last light of a day of haymaking, and the last load: the stable itself rides home on it.</summary>
sealed class SunsetStables : Place
{
    /// <summary>
    /// Field draws its hay rings as circles around (540, RingsY) and squashes them by Flatness so
    /// that they lie on the ground: a radius of 300 reaches 300 sideways but only 150 downwards, to
    /// y 950.
    /// </summary>
    const float RingsY = 800, Flatness = 0.5f;

    static readonly SKColor Plum = Sunlight.Plum, Straw = Hex("FFC85A"), Wood = Hex("C87A58");
    static readonly SKColor[] Stone = Colors("FFF0DC EBC4BE A878A8");
    static readonly SKColorFilter Silhouette = ColorChange.Mute(0.3f, 1.1f, 0.5f, 0.95f);

    /// <summary>Where clover grows in a corner, from the farthest to the nearest.</summary>
    static readonly (int X, int Y, int Turn)[] Leaves =
    [
        (4, 1618, 20), (104, 1688, -16), (-4, 1772, 40), (128, 1826, 10), (240, 1872, -24), (20, 1910, -8),
        (150, 1976, 28), (284, 2010, 6), (30, 2060, 14), (200, 2110, -18), (90, 2170, 30), (310, 2160, -6),
    ];

    /// <summary>As long as the stable is shut, it keeps the sun to itself.</summary>
    static readonly SKColorFilter
        DuskyField = Dull([0.66f, 0.06f, 0, 0, 0, 0.03f, 0.5f, 0.04f, 0, 0.02f, 0.12f, 0.16f, 0.56f, 0, 0.08f, 0, 0, 0, 1, 0]),
        DuskySky = Dull([0.96f, 0.08f, 0, 0, 0.02f, 0.04f, 0.84f, 0, 0, 0.02f, 0.16f, 0.06f, 0.7f, 0, 0.1f, 0, 0, 0, 1, 0]),
        DustyStable = SKColorFilter.CreateColorMatrix([0.86f, 0, 0, 0, 0, 0, 0.84f, 0, 0, 0.01f, 0, 0, 0.98f, 0, 0.05f, 0, 0, 0, 1, 0]),
        DustyYard = SKColorFilter.CreateColorMatrix([0.88f, 0, 0, 0, 0, 0, 0.84f, 0, 0, 0, 0, 0, 0.94f, 0, 0.03f, 0, 0, 0, 1, 0]);

    /// <summary>Where the light in the gate seems to come from.</summary>
    static readonly SKPoint Sun = new(540, 740);

    /// <summary>What the light meets on the yard: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
    [
        (220, 1016, 24, 60), (350, 968, 50, 60), (818, 1040, 72, 60), (614, 1246, 170, 150), (310, 1284, 86, 110), (864, 1240, 42, 80), (802, 1494, 90, 90),
        (610, 1464, 42, 80), (244, 1508, 48, 90), (438, 1512, 48, 90),
    ];

    static readonly SKImageFilter RosyEdge = WaitingLooks.EdgeOfLight(0, -4, Hex("FFB898", 220));

    /// <summary>
    /// Recorded at the first use and then kept for the whole class. What the two methods draw must
    /// not depend on one object's state, because the picture is not made a second time.
    /// </summary>
    static readonly Lazy<SKPicture> InTheSun = new(() => NightRevealArt.Recorded(canvas =>
    {
        Distance(canvas);
        Ground(canvas);
    }));

    /// <summary>
    /// Boxes are in the coordinates of the scene, not of the drawing inside. Whoever moves a thing
    /// has to change its box and its target together, and its entry in Standing too, or its long
    /// shadow stays behind.
    /// </summary>
    public SunsetStables()
    {
        Put(1, new(206, 262, 874, 924), Stable);
        // The first point is where the drawing's own shifts have left its foot. EveningSunflower
        // moves (250, 1228) by (-14, -248), which gives the (236, 980) named here, so the foot
        // lands on (220, 1020). The other calls of Brought are worked out in the same way.
        Put(4, new(164, 836, 294, 1036), (canvas, isWorn) => Brought(canvas, new(236, 980), new(220, 1020), 0.7f, () => EveningSunflower(canvas, isWorn)));
        Put(7, new(286, 868, 426, 984), (canvas, isWorn) => Brought(canvas, new(696, 1462), new(350, 972), 0.62f, () => SunBench(canvas, isWorn)));
        Put(6, new(676, 826, 918, 1066), (canvas, isWorn) => Brought(canvas, new(778, 1000), new(818, 1044), 0.74f, () => Tractor(canvas, isWorn), isMirrored: true));
        Put(9, new(408, 900, 808, 1264), Haystack);
        Put(3, new(802, 1126, 920, 1250), (canvas, isWorn) => Brought(canvas, new(347, 980), new(866, 1240), 0.74f, () => Apples(canvas, isWorn)));
        Put(2, new(160, 950, 440, 1304), (canvas, isWorn) => Brought(canvas, new(278, 1236), new(310, 1290), 1.3f, () => Horse(canvas, isWorn)));
        Put(5, new(688, 1254, 914, 1506), (canvas, isWorn) => Brought(canvas, new(807, 1224), new(802, 1498), 1.06f, () => Fountain(canvas, isWorn)));
        Put(8, new(548, 1330, 682, 1474), (canvas, isWorn) => Brought(canvas, new(852, 1470), new(610, 1468), 1, () => Toffee(canvas, isWorn)));
        Light(1, SunThroughTheGate);
        // These are the spots where the fountain's jets come down. Fountain draws them at 66 to
        // either side and 60 up; at scale 1.06 from (802, 1498) that is 70 to the side and y 1434.
        // They have to move with the fountain.
        foreach (var side in (int[])[-1, 1]) Splash(5, 802 + side * 70, 1434, 36);
        // The tractor is mirrored, so this point right of its foot at 818 lies left of the foot in
        // Tractor's own coordinates, at about (670, 899).
        Glimmer(6, 898, 969, 30, Hex("FFF0A0"), 0.3f);
    }

    /// <summary>
    /// The second filter of a composition works first: the dusk matrix shifts the colours, and Mute
    /// then acts on the result. Swapping them would give other tones.
    /// </summary>
    static SKColorFilter Dull(float[] dusk) => SKColorFilter.CreateCompose(ColorChange.Mute(0.58f), SKColorFilter.CreateColorMatrix(dusk));

    /// <summary>
    /// Canvas steps reach a point in reverse: it loses from, is mirrored if asked, is scaled, and
    /// is moved to its target. So from lands on to at any scale. The tractor's hay at (872, 922) is
    /// 94 right of and 78 above its foot; mirrored at 0.74 it ends 70 left and 58 above, near (748,
    /// 986).
    /// </summary>
    static void Brought(SKCanvas canvas, SKPoint from, SKPoint to, float scale, Action draw, bool isMirrored = false)
    {
        using var place = canvas.At(to.X, to.Y, scale: scale);
        if (isMirrored) canvas.Scale(-1, 1);
        canvas.Translate(-from.X, -from.Y);
        draw();
    }

    /// <summary>
    /// The thing is drawn into a layer, so that tint and edge of light act on its finished shape
    /// and not on each stroke. Without wear both filters are null and the layer changes nothing.
    /// The stable, id 1, has a dust tint of its own.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, (canvas, isWorn) =>
    {
        using var look = new SKPaint { ColorFilter = !isWorn ? null : id == 1 ? DustyStable : DustyYard, ImageFilter = isWorn ? RosyEdge : null };
        // The layer gets 100 more on each side than the box, which leaves room for the edge of
        // light and for strokes that reach out of the box.
        canvas.SaveLayer(box.Inset(-100), look);
        draw(canvas, isWorn);
        canvas.Restore();
    });

    /// <summary>
    /// Standing holds the same two spots, 6 higher, for the shadows of whoever stands here; change
    /// both together.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(244, 1514), new(438, 1518)];

    public override void DrawLand(SKCanvas canvas)
    {
        // Sky and field need different filters, hence two layers in turn with one paint. The
        // falloff comes after both and is not dulled by either.
        using var dusk = new SKPaint { ColorFilter = DuskySky };
        canvas.SaveLayer(dusk);
        Distance(canvas);
        canvas.Restore();
        dusk.ColorFilter = DuskyField;
        canvas.SaveLayer(dusk);
        Ground(canvas);
        canvas.Restore();
        canvas.Falloff(new(540, 600), 1500, "FFE0B8 FFC8A8 D498A8 8C80B8 6068AC 444C90");
    }

    static void Distance(SKCanvas canvas)
    {
        Sky(canvas);
        FarHills(canvas);
    }

    static void Ground(SKCanvas canvas)
    {
        Field(canvas);
        foreach (var (x, y, size) in ((int, int, int)[])[(60, 800, 66), (1010, 786, 60), (1054, 840, 80)]) RoundBale(canvas, x, y, size);
        // The corners go 330 lower than their own numbers say. They and the wagon come after the
        // field and the bales because they overlap them.
        using (canvas.At(0, 330)) CloverCorners(canvas);
        canvas.HayWagon();
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 680, Colors("2C2468 4A2C86 8E3A92 D84C84 FF7A68 FFB05A"));
        var chance = new Random(5);
        // Each star takes x, y and size from chance in this order. One more draw in the loop would
        // move all the stars after it.
        for (var star = 0; star < 46; star++)
            canvas.Glow(chance.Next(1080), SceneFrame.Top + chance.Next(400), chance.Next(3, 8), White, Hex("FFE0F0", 0));
        foreach (var (radius, alpha) in ((int, byte)[])[(680, 34), (560, 44), (445, 60)]) canvas.Disc(540, 500, radius, Hex("FFB060", alpha));
        canvas.Glow(540, 500, 560, Hex("FFE090", 220), Hex("FF9A60", 120), Hex("FF7A68", 0));
        canvas.Disc(540, 490, 350, Colors("FFF8C8 FFE27A FFB04A FF7A50"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(40, 640, 360), (1050, 630, 400), (250, 640, 190)])
            canvas.Cumulus(x, foot, width, Hex("FFD0A0"), Hex("D0507E"));
        // Each streak gets a smaller, darker one on its upper right. For (180, 330, 210) that is a
        // centre of about (243, 315) and a half width of 126, so it ends at 369, still within the
        // first one's 390.
        foreach (var (x, y, half) in ((int, int, int)[])
            [(180, 330, 210), (930, 260, 230), (860, 420, 170), (240, 470, 150), (120, 150, 160), (760, 110, 150)])
        {
            canvas.Oval(x, y, half, half * 0.07f, Hex("FFB890", 190), blur: 5);
            canvas.Oval(x + half * 0.3f, y - half * 0.07f, half * 0.6f, half * 0.06f, Hex("C8589A", 170), blur: 5);
        }
    }

    /// <summary>The herd is on its way home.</summary>
    static void FarHills(SKCanvas canvas)
    {
        canvas.Hill(new(600, 30, 1.2f), Hex("D8587A"), Hex("8A3A82"), edge: 5);
        Ridge crest = new(644, 26, 3.4f);
        // The horses come between the two hills, so the nearer hill covers whatever of them is
        // below its crest. Each is raised by 0.28 of its size from the crest at its own x, about
        // 24 for a size of 84.
        foreach (var (x, size) in ((int, int)[])[(66, 70), (142, 84), (228, 74), (872, 78), (962, 66)])
            canvas.Thing("horse", x, crest.At(x) - size * 0.28f, size, filter: Silhouette);
        canvas.Hill(crest, Hex("B8487E"), Hex("6E2F78"), edge: 5); // they run behind it
    }

    /// <summary>Mown in rings, and raked where the hay still lies.</summary>
    static void Field(SKCanvas canvas)
    {
        using var field = Svg("M-90 760Q240 690 540 692T1170 760V2300H-90Z");
        canvas.Shape(field, Colors("FFD474 FFB85E F58E62 C85C7C 7A3C86 4A2A72 3A2262"));
        // The field's upper edge sinks to about 742 at the sides of the scene, while stubble may
        // start at 730. The clip keeps those stalks, and the wide rings, out of the sky.
        using var clip = canvas.Inside(field);
        Stubble(canvas);
        using var flat = canvas.At(540, RingsY);
        canvas.Scale(1, Flatness);
        // Growing by 1.17 from 300, the radius gives 15 rings before it passes 3000. Even ones are
        // light and carry hay; at 1.08 times the radius the row lies about halfway to the next
        // ring.
        for (var (radius, ring) = (300f, 0); radius < 3000; radius *= 1.17f, ring++)
        {
            var light = Hex("FFF0A0", 70).Mix(Hex("FF4A86", 60), Math.Min(1, radius / 1700));
            canvas.OvalLine(0, 0, radius, radius, radius * 0.085f, ring % 2 == 0 ? light : Hex("A83A70", 44));
            if (ring % 2 == 0) HayRow(canvas, radius * 1.08f);
        }
    }

    static void Stubble(SKCanvas canvas)
    {
        var chance = new Random(9);
        for (var i = 0; i < 2600; i++)
        {
            // Stalks grow with nearness: about 3.5 high at y 730 and 17 at y 2030, with a
            // thickness in proportion.
            float x = chance.Next(1080), y = 730 + 1300 * chance.NextSingle(), height = (y - 400) / 95;
            canvas.Straight(x, y, x + chance.Next(-3, 4), y - height, height * 0.24f, i % 2 == 0 ? Hex("6A2468", 80) : Hex("FFC890", 95));
        }
    }

    /// <summary>
    /// Works inside the squashed space that Field has set up, so its circles turn into ovals there.
    /// The radius is also the seed, which gives rows of different radius their own scatter, yet the
    /// same one at each drawing.
    /// </summary>
    static void HayRow(SKCanvas canvas, float radius)
    {
        var chance = new Random((int)radius);
        var width = radius * 0.026f;
        var hay = Straw.Mix(Hex("E0708A"), Math.Clamp(radius / 3000, 0, 0.7f));
        canvas.OvalLine(0, width, radius, radius, width * 1.5f, Plum.WithAlpha(90));
        canvas.OvalLine(0, 0, radius, radius, width, hay.Mix(Plum, 0.2f));
        // A step of 260 / radius degrees is about 4.5 along the arc at any radius, so large rows
        // are as dense as small ones. Only half a turn is strewn with stalks.
        for (var turn = 0f; turn < 180; turn += 260 / radius)
        {
            var spot = OnCircle(0, chance.Next(-10, 8) * width / 14, radius, turn);
            // Skips stalks well outside the scene, which is 540 wide to either side of the middle.
            // It comes after the draw for spot, so a skipped stalk uses one random number and a
            // drawn one three.
            if (MathF.Abs(spot.X) > 600) continue;
            using var stalk = canvas.At(spot.X, spot.Y, turn + 90 + chance.Next(-40, 41));
            var tone = chance.Next(3) == 0 ? hay.Mix(Plum, 0.45f) : hay.Mix(Hex("FFF0B0"), 0.6f);
            canvas.Straight(-width * 0.6f, 0, width * 0.6f, 0, width * 0.09f + 1, tone);
        }
    }

    static void RoundBale(SKCanvas canvas, float x, float y, float size)
    {
        // The bale is drawn 100 high with its foot at 0, so size is its height in the scene. The
        // round face comes after the body and covers its left end.
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(6, 6, 66, 16, Plum.WithAlpha(130), blur: 7);
        canvas.Body("M-10-100H30Q66-96 66-50Q66-4 30 0H-10Z", Hex("E89A4C"));
        canvas.Ball(-10, -50, 50, Straw);
        for (var ring = 8; ring < 48; ring += 8) canvas.OvalLine(-10, -50, ring, ring, 2.4f, Hex("B8623C", 130));
    }

    static void CloverCorners(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // In both corners x counts inwards from the scene's edge; Scale(side, 1) mirrors the
            // right one. The leaf at (104, 1688) stays at x 104 on the left, but lands at 1080 -
            // 104 * 1.14, about 961, on the right.
            using var corner = canvas.At(540 - side * 540, side < 0 ? -190 : 0, scale: side < 0 ? 1.14f : 1);
            canvas.Scale(side, 1);
            using var shade = Svg("M-60 1590Q90 1600 130 1740Q240 1800 250 2300H-60Z");
            canvas.ShapeLine(shade, 30, Hex("2A2A6A", 120), blur: 14);
            canvas.Shape(shade, Colors("2E6E7E 2A3A70 2A2258"));
            foreach (var (x, y) in ((int, int)[])[(84, 1560), (196, 1716), (20, 1700)]) canvas.CloverBlossom(x, y, 92, Hex("F06AA8"));
            // The place in the list decides size, tone and luck: leaves grow from 150 to 249 and
            // turn bluer, every second one by an extra step, and the fourth has four leaflets. A
            // new entry before it would pass the luck on to another leaf.
            foreach (var (i, (x, y, turn)) in Leaves.Index())
                canvas.CloverLeaf(x, y, 150 + i * 9, turn, Hex("4EC682").Mix(Hex("2E5E9A"), i * 0.045f + i % 2 * 0.13f), i == 3 ? 4 : 3);
        }
    }

    /// <summary>The sun shines right through the stable: its light falls out of the gate, wider and wider, with the iron's shadow around it.</summary>
    static void SunThroughTheGate(SKCanvas canvas)
    {
        // The sunlit picture comes first, since it would cover the shadow, the fan and the long
        // shadows that follow.
        canvas.Reveal(540, 760, 1900, White, InTheSun.Value);
        // From here on nothing is drawn above y 846. Otherwise the blurred shadow of the iron,
        // which starts at 850, would spill upwards over the stable.
        using var yard = canvas.Inside(new SKRect(-90, 846, 1170, SceneFrame.Bottom));
        using (var iron = Svg("M478 850C400 1010 150 1150 130 1330C120 1500 330 1590 540 1590S960 1500 950 1330C930 1150 680 1010 602 850"))
            canvas.ShapeLine(iron, 110, Hex("6A2070", 120), blur: 34);
        // The fan and the shadows start from Sun at y 740, far below the disc that Sky draws at
        // 490. The angles mirror each other around 90, and the outermost, 46 and 134, end in 0.
        canvas.LightFan(Sun, 1130, Hex("E85A1C"),
            (46, 0), (56, 70), (65, 130), (74, 70), (82, 140), (90, 90), (98, 150), (106, 70), (115, 130), (124, 70), (134, 0));
        // Standing repeats by hand where things have their feet, 0 to 6 higher than the
        // constructor places them.
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Sun, x, y, half, length, Hex("8A2A6A"));
    }

    static void Stable(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(540, 908, scale: 1.28f);
        canvas.HorseshoeStable(0, 0, isWorn);
    }

    /// <summary>Agatha sits on what everybody looks for, and the sun sets behind her.</summary>
    static void Haystack(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(614, 1252, scale: 1.56f);
        // The old heap is a single layer of hay with a pole and a bird, and it returns before
        // Agatha and the needle are drawn.
        if (isWorn)
        {
            using (canvas.Weathered(true))
            {
                canvas.Rod(0, -15, 20, -215, 9, Wood);
                canvas.Hay(0, 0, 244, 2);
            }
            using (canvas.Weathered(true)) canvas.Thing("bird", 22, -230, 42);
            return;
        }
        canvas.GroundShadow(2, 1, 118);
        // The order makes her sit in the hay and not in front of it: the top heap is behind
        // Agatha, the small one covers her lower edge, and the two wide ones close the front. The
        // needle has to come last, or they would bury it.
        canvas.Hay(-3, -83, 130, 1.5f);
        using (canvas.At(-20, -126, scale: 0.54f)) canvas.Person("Agatha", 0, 0);
        canvas.Hay(-18, -107, 62, 1.2f); // it is soft
        canvas.Hay(-1, -41, 190, 1.8f);
        canvas.Hay(0, 0, 244, 2);
        Needle(canvas);
    }

    static void Needle(SKCanvas canvas)
    {
        using var place = canvas.At(40, -58, 14, 0.9f);
        canvas.Glow(0, -64, 40, White.WithAlpha(200), Hex("FFFBE0", 110), Hex("FFF6C0", 0));
        using SKPath steel = Svg("M-5.5-84Q0-98 5.5-84L3 50H-3Z"), thread = Svg("M0-80C-34-102-48-62-34-40S-66-26-70 6");
        canvas.Body(steel, Hex("DCE8FF"));
        // This dark line is the needle's eye. The thread starts inside it, at (0, -80), and is
        // drawn last so that it passes over the steel.
        canvas.Straight(0, -85, 0, -70, 3.2f, Plum);
        canvas.Spark(-2, -46, 20, White);
        canvas.ShapeLine(thread, 3.4f, Hex("E8285C"));
    }

    /// <summary>It brings the hay in, wherever the needle may be.</summary>
    static void Tractor(SKCanvas canvas, bool isWorn)
    {
        // The hood is handed over as a callback, so GrandfathersTractor decides when it is drawn,
        // and HorsesHood uses small numbers around the tractor instead of scene coordinates.
        canvas.GrandfathersTractor(778, 1000, 250, Hex("3AA8B0"), isWorn, it => HorsesHood(it, isWorn), hasApples: false, pipe: [Plum.Lighter(0.4f), Plum]);
        if (!isWorn) canvas.Hay(872, 922, 70);
    }

    /// <summary>It has lived among horses for so long.</summary>
    static void HorsesHood(SKCanvas canvas, bool isAsleep)
    {
        var paint = Hex("3AA8B0");
        canvas.Soft("M-104-132Q-108-164-94-168Q-80-156-80-130Z", paint.Lighter(0.15f), 5);
        using var hood = Svg("M-126-74V-112Q-126-136-100-136H14V-60H-112Q-126-60-126-74Z");
        canvas.Shape(hood, paint.Lighter(0.5f), paint.Lighter(0.1f), paint, paint.Mix(Plum, 0.35f));
        // Five locks, 16 apart, start at x -66 to -2. The path has no blanks before its minus
        // signs, so a positive number put in their place would run into the one before it.
        for (var i = 0; i < 5; i++) canvas.Limb($"M{i * 16 - 66}-138Q{i * 16 - 44}-132 {i * 16 - 46}-106", 13, Straw.Mix(Wood, i % 2 * 0.4f));
        if (isAsleep)
        {
            using var lid = Svg("M-100-104Q-90-94-80-104");
            canvas.ShapeLine(lid, 5, Plum);
        }
        else canvas.BrightEye(-90, -106, 10);
        using var smile = Svg("M-114-78Q-100-66-84-76");
        canvas.ShapeLine(smile, 4, Plum);
    }

    /// <summary>Before he comes, there are his cushion, his bowl and what he likes best.</summary>
    static void Toffee(SKCanvas canvas, bool isWorn)
    {
        // Both looks stand around (852, 1470), the point that Brought takes hold of. The dog is
        // drawn around 0 and needs its own place; the things that wait for him already use these
        // coordinates.
        if (!isWorn)
        {
            using var place = canvas.At(852, 1470, scale: 0.7f);
            canvas.SpottedDog();
            return;
        }
        canvas.GroundShadow(850, 1468, 62);
        canvas.Thing("bone", 850, 1408, 96, turn: -14);
        canvas.Body("M798 1426H902L914 1466Q850 1478 786 1466Z", Hex("6C84B4"));
        canvas.Oval(850, 1426, 52, 9, Hex("3C4880"));
        canvas.Thing("paw-prints", 850, 1450, 36);
    }

    static void EveningSunflower(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(-14, -248);
        if (!isWorn) canvas.Glow(250, 1060, 66, Hex("FFF0A0"), Hex("FFD060", 120), Hex("FFD060", 0));
        using var weathered = canvas.Weathered(isWorn);
        canvas.Sunflower(250, 1228, 226, isWorn);
    }

    static void Horse(SKCanvas canvas, bool isWorn)
    {
        using var yard = canvas.At(-154, 32);
        // The shadow serves the horse and the rail alike, so both have to stand near (432, 1204)
        // within this shift.
        canvas.GroundShadow(432, 1204, 108);
        if (isWorn)
        {
            HitchingRail(canvas);
            return;
        }
        using var place = canvas.At(432, 1208);
        canvas.FriendlyHorse(Hex("A84E3A"), Colors("FFE8C8 FFD8B0 FFF4E0 FFD8B0 FFE8C8 FFF4E0"), Hex("5A2444"), Hex("FFE4CC"));
        canvas.Thing("sunflower", 84, -216, 44);
    }

    /// <summary>A blanket and a carrot wait for her.</summary>
    static void HitchingRail(SKCanvas canvas)
    {
        // Only the wood and the carrot are weathered; blanket, strap and saddle are drawn outside
        // those blocks and keep their full colours. The saddle comes after the strap and hides its
        // upper end.
        using (canvas.Weathered(true))
        {
            foreach (var x in new[] { 345, 508 }) canvas.Rod(x, 1202, x, 1060, 18, Wood);
            canvas.Rod(328, 1082, 522, 1082, 16, Wood);
        }
        using var blanket = Svg("M376 1074Q434 1062 492 1074L498 1160Q434 1176 370 1160Z");
        canvas.Body(blanket, Hex("C8586E"));
        using (canvas.Inside(blanket))
            foreach (var y in new[] { 1128, 1144 }) canvas.Straight(360, y, 510, y, 6, Hex("F2CFA0"));
        using (var strap = Svg("M420 1090Q412 1130 418 1166")) canvas.ShapeLine(strap, 9, Plum);
        canvas.OvalLine(419, 1180, 14, 15, 7, Straw);
        canvas.Soft("M384 1072Q374 1034 394 1030Q420 1056 458 1048Q478 1014 494 1030Q500 1046 486 1076Q488 1118 462 1128Q446 1104 430 1104Q404 1118 390 1102Z", Hex("9A4E36"), 9);
        using (var seat = Svg("M400 1054Q426 1084 454 1076Q472 1062 482 1048")) canvas.ShapeLine(seat, 5, Plum.WithAlpha(150));
        using (canvas.Weathered(true)) canvas.Thing("carrot", 486, 1190, 60);
    }

    static void Fountain(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(807, 1224);
        canvas.GroundShadow(0, 0, 104);
        using var weathered = canvas.Weathered(isWorn);
        canvas.Box(new(-30, -128, 30, -30), 10, Stone);
        canvas.Box(new(-40, -126, 40, -110), 7, Stone);
        StoneHorse(canvas);
        // The basin comes after the pillar and the horse, because its front has to hide the
        // pillar's foot, which reaches down to -30 behind an edge at -68.
        canvas.Box(new(-102, -68, 102, 0), 26, Stone);
        canvas.GoldenHorseshoe(0, -8, 0.2f);
        canvas.Oval(0, -62, 98, 17, Stone[0]);
        canvas.Oval(0, -60, 86, 12, isWorn ? Hex("8A6A90") : Hex("3AA6D0"));
        if (isWorn)
        {
            canvas.Thing("bucket", -62, -88, 80);
            canvas.Climber("M92 0Q104-50 64-80Q-10-104 26-134Q56-160 20-204", 17, LeafageArt.Ivy);
            return;
        }
        // Reached only while the water runs. The spout is drawn after its jet and covers the blunt
        // start of it at 44.
        foreach (var side in (int[])[-1, 1])
        {
            using var jet = Svg($"M{side * 44}-98Q{side * 64}-98 {side * 66}-62");
            canvas.ShapeLine(jet, 15, Hex("7FDDF4", 190));
            canvas.ShapeLine(jet, 6, White.WithAlpha(230));
            canvas.OvalLine(side * 66, -60, 19, 5, 3, White);
            canvas.Rod(side * 28, -98, side * 44, -98, 12, Straw);
        }
    }

    /// <summary>As friendly as those who drink here.</summary>
    static void StoneHorse(SKCanvas canvas)
    {
        SKColor marble = Hex("E4DCE4"), locks = Hex("BCAEC4");
        using var stone = new SKPaint { ColorFilter = ColorChange.Mute(0.35f, 1.06f, 0.99f, 0.97f) };
        using var place = canvas.At(0, -152, scale: 0.94f);
        // One layer for locks and head, so that the filter brings them to the same stone tone.
        // Restore closes it before the shift of place ends.
        canvas.SaveLayer(stone);
        canvas.Soft("M-28-40H28Q32 10 46 30H-46Q-32 10-28-40Z", locks, 6);
        // The locks start at 16 from the middle, where the head drawn afterwards covers their
        // roots. Each of the four starts 9 lower than the last, and their tips move inwards from
        // 50 to 41.
        foreach (var side in (int[])[-1, 1])
            for (var i = 0; i < 4; i++) // waves, as a comb left them
                canvas.Limb($"M{side * 16} {i * 9 - 52}C{side * 50} {i * 12 - 52} {side * (28 + i * 3)} {i * 12 - 20} {side * (50 - i * 3)} {i * 12 - 10}", 12, locks.Mix(marble, i % 2 * 0.6f));
        canvas.FriendlyHorseHead(marble, [locks, marble, locks, marble], marble.Lighter(0.25f), isCarved: true);
        canvas.Restore();
    }

    static void Apples(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(-328, -2, scale: 0.8f);
        // The heap comes before the basket, which hides its lower part. The cobweb is drawn
        // outside the fading and stays clear.
        if (!isWorn) canvas.CiderAppleHeap(844, 1154, 126, 3, 20);
        using (canvas.Fading(isWorn)) canvas.Stand("basket", 844, 1228, 146);
        if (isWorn) canvas.Cobweb(808, 1084, 54);
    }

    /// <summary>From here one watches the sun go home.</summary>
    static void SunBench(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(696, 1462, scale: 0.86f);
        canvas.GroundShadow(0, 0, 112);
        using var weathered = canvas.Weathered(isWorn);
        var paint = Hex("38A8A4");
        if (isWorn)
        {
            BrokenBench(canvas, paint);
            return;
        }
        // Drawn from back to front: posts, back slats, seat, front legs, and the cloth over them
        // all.
        foreach (var x in new[] { -82, 82 }) canvas.Rod(x, -14, x, -128, 15, paint.Mix(Plum, 0.25f));
        foreach (var y in new[] { -122, -97, -72 }) canvas.SoftBox(new(-104, y - 10, 104, y + 10), 7, paint.Lighter(0.12f), 6);
        BenchSeat(canvas, paint);
        foreach (var side in new[] { -1, 1 }) BenchLeg(canvas, side, paint);
        canvas.Body("M-72-108Q-44-98-16-108Q-22-84-14-52Q-44-60-74-52Q-66-84-72-108Z", Hex("F0568A"));
    }

    static void BenchSeat(SKCanvas canvas, SKColor paint)
    {
        canvas.Soft("M-94-62H94L110-34H-110Z", paint.Lighter(0.4f), 5);
        // The two grooves widen with the seat. The division is between whole numbers, so y -53
        // adds 4 and y -44 adds 9, giving half lengths of 102 and 107.
        foreach (var y in new[] { -53, -44 }) canvas.Straight(-98 - (y + 62) / 2, y, 98 + (y + 62) / 2, y, 2.5f, paint.Mix(Plum, 0.4f));
        canvas.SoftBox(new(-112, -38, 112, -24), 6, paint, 5);
    }

    static void BenchLeg(SKCanvas canvas, int side, SKColor paint)
    {
        canvas.Rod(side * 98, -28, side * 98, -2, 17, paint.Mix(Plum, 0.1f));
        canvas.Limb($"M{side * 84}-84Q{side * 106}-88 {side * 106}-74V-40", 12, paint.Lighter(0.2f));
    }

    /// <summary>Somebody heavier than Agatha sat in its middle.</summary>
    static void BrokenBench(SKCanvas canvas, SKColor paint)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Turns each half by 15 degrees, in opposite directions, around its own outer foot at
            // 98, which therefore stays where it was.
            using var half = canvas.At(side * 98, 0, side * -15);
            canvas.Translate(side * -98, 0);
            using var splinters = Svg($"M{side * 160}-190H{side * 44}L{side * 36}-128L{side * 50}-120L{side * 36}-112L{side * 40}-102L{side * 26}-96L{side * 40}-88L{side * 28}-80L{side * 38}-70L{side * 20}-60L{side * 32}-50L{side * 14}-42L{side * 24}-32L{side * 12}-22V20H{side * 160}Z");
            // Slats and seat are drawn at full length in both halves, and this jagged edge cuts
            // them off. It comes no nearer to the middle than 12, which leaves a gap between the
            // halves.
            using var clip = canvas.Inside(splinters);
            canvas.Rod(side * 82, -14, side * 82, -128, 15, paint.Mix(Plum, 0.25f));
            // Each half has lost one upper slat: the left keeps -122, the right -97, and both keep
            // the lowest.
            foreach (var y in side < 0 ? new[] { -122, -72 } : [-97, -72]) canvas.SoftBox(new(-104, y - 10, 104, y + 10), 7, paint.Lighter(0.12f), 6);
            BenchSeat(canvas, paint);
            BenchLeg(canvas, side, paint);
        }
        var chance = new Random(3);
        foreach (var (x, size) in ((int, int)[])[(-6, 38), (14, 30)]) canvas.GrassTuft(x, 6, size, Hex("8CA04C"), chance);
    }

    /// <summary>Four thousand spoons have to hang somewhere.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var pole = 540 + side * 470;
            canvas.Rod(pole, 780, pole, 430, 14, Wood);
            using var rope = Svg($"M540 350Q{540 + side * 250} 560 {pole} 436");
            canvas.ShapeLine(rope, 5, Hex("FFE0A0"));
            using var measure = new SKPathMeasure(rope);
            // Both ropes start in the middle, so the first two twelfths stay empty there.
            // Measuring along the rope keeps the gaps even despite its bend. Steps 3, 6 and 9
            // carry lights and the six others spoons, on each side.
            for (var i = 3; i < 12; i++)
            {
                var spot = measure.GetPosition(measure.Length * i / 12);
                if (i % 3 == 0) LuckyLight(canvas, spot.X, spot.Y + 60);
                else canvas.Thing("spoon", spot.X, spot.Y + 28, 58, turn: 225);
            }
        }
    }

    static void LuckyLight(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y - 32, 70, White, Hex("FFF3B0", 190), Hex("FFD060", 0));
        canvas.GoldenHorseshoe(x, y, 0.28f);
    }
}
