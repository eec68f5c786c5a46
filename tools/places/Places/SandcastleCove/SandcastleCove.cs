/*
 * Sets up a merge place in a sea cave: its landscape at night, the same landscape at sunrise, a
 * festive layer and eight objects. Land paints the cave for both times of day. DrawLand passes it
 * through a dark colour filter, and Sunrise records it once with tint, tide, shadows and wall for
 * the light registered in the constructor. Each object has a method that draws it in scene
 * coordinates, where isWorn true means its neglected look and false the restored one. Positions
 * are plain numbers repeated between objects, shadows and feet, so moving something usually means
 * changing several of them.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A cave with a beach in it, an hour before the sun comes up. Where a crab builds his castle every morning, all of the beach belongs to
/// it: the tide goes round, and the first light falls in through the gate.
/// </summary>
sealed class SandcastleCove : Place
{
    /// <summary>
    /// Sky, clouds, sea rock and the water's gradient all meet at this height.
    /// </summary>
    const float Horizon = 610;
    /// <summary>
    /// Used twice: Roof opens the rock along it, and Sunbeams keeps its light out of it.
    /// </summary>
    const string Skylight = "M150 60Q170-60 330-66T600-10Q640 90 540 140T300 168T150 60Z";
    const string SeaGate = "M176 900Q130 640 250 490T590 372T890 520Q990 680 950 900Z";
    /// <summary>
    /// Sand fills it and Sunrise tints it. TideMarks repeats its stretch along the sea as a string
    /// of its own, so a new shoreline has to go into both.
    /// </summary>
    const string Beach = "M-60 880Q60 806 240 822T560 806Q700 806 736 856Q760 934 850 928Q926 930 936 1020T980 1210Q1016 1400 900 1490T600 1590T250 1596T-60 1640Z";

    static readonly SKColor[] Sea = Colors("1B9AC8 22B4CC 4CD2CC 3CC4CC 2AB0C8 44C6CA 8CE6D2 B4F0DA 7CDCD0 3CB8C4 2A9CB8");
    /// <summary>
    /// DrawFestive picks one by the number of the lantern, so there must be at least as many as
    /// lanterns.
    /// </summary>
    static readonly SKColor[] Pennants = Colors("FF6B5E 1FB5B0 8A5CE8 FF6B5E FFC94A");
    static readonly SKColor Coral = Hex("FF6B5E"), Teal = Hex("1FB5B0"), Gold = Hex("FFC94A"), Rock = Hex("F0A068");

    /// <summary>Its light comes in low, over the sea.</summary>
    static readonly SKPoint Sun = new(898, 588);

    /// <summary>
    /// Four rows of five, for red, green, blue and alpha, each ending in an offset. White becomes
    /// about 0.31, 0.58, 0.83, and black keeps a little blue from the 0.13. Alpha passes unchanged,
    /// so soft edges stay soft.
    /// </summary>
    static readonly SKColorFilter BeforeDawn = SKColorFilter.CreateColorMatrix(
        [0.2f, 0.06f, 0.06f, 0, -0.01f, 0.1f, 0.36f, 0.1f, 0, 0.02f, 0.1f, 0.24f, 0.36f, 0, 0.13f, 0, 0, 0, 1, 0]);

    /// <summary>So much sand would stay yellow in the deepest night; as blue as the sea, it would be lost before it.</summary>
    static readonly SKColorFilter MoonlitSand = ColorChange.Mute(0.42f, 0.8f, 0.79f, 0.88f);

    /// <summary>What stands in that light: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
    [
        (238, 1120, 70, 170), (786, 1150, 26, 150), (640, 1262, 56, 130), (812, 1316, 70, 120), (846, 1452, 54, 120), (312, 1500, 52, 170), (544, 1500, 46, 170),
    ];

    /// <summary>
    /// Recorded at the first request and then replayed for every instance, since the field is
    /// static. A change in what it draws afterwards would not show.
    /// </summary>
    static readonly Lazy<SKPicture> Sunrise = new(() => NightRevealArt.Recorded(canvas =>
    {
        Land(canvas, isDay: true);
        // Multiplying by white changes nothing, so the surroundings of the sun keep their colours
        // and everything turns rosier and darker with distance.
        using (var rosy = new SKPaint { BlendMode = SKBlendMode.Multiply })
        {
            rosy.Shader = SKShader.CreateRadialGradient(Sun, 1500, Colors("FFFFFF FFF0E0 FFD4C4 F0C4DC C0B4F4"), [0.2f, 0.3f, 0.55f, 0.72f, 1], SKShaderTileMode.Clamp);
            // The tint has two parts that meet at 840: the full width above, and just the beach
            // below. Overlapping them would multiply twice and leave a dark band.
            canvas.DrawRect(0, SceneFrame.Top, 1080, 840 - SceneFrame.Top, rosy);
            using var beach = Svg(Beach); // the sea keeps its own colour
            using var below = canvas.Inside(new SKRect(0, 840, 1080, SceneFrame.Bottom));
            canvas.DrawPath(beach, rosy);
        }
        // After the tint, or the water would be reddened too. It covers the dry ditch that Land
        // has drawn in the same place.
        Moat(canvas);
        using (canvas.Inside(new SKRect(0, 820, 1080, SceneFrame.Bottom)))
            canvas.LightFan(Sun, 1150, Hex("F0602C"), (92, 0), (100, 70), (108, 10), (116, 80), (124, 20), (133, 90), (142, 20), (150, 80), (160, 10), (170, 50), (178, 0));
        // These shadows come from Standing and belong to the recorded picture. They don't follow
        // an object or a guest whose position is changed elsewhere.
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Sun, x, y, half, length, Hex("8A2E6A"));
        canvas.BeachWall();
        Shallows(canvas);
    }));

    public SandcastleCove()
    {
        // The picture is asked for inside the callback, so nothing is recorded before the light is
        // first drawn.
        Light(5, canvas => canvas.DrawPicture(Sunrise.Value));
        Glints(0, 46, (1000, 1070), (960, 940), (420, 1760), (760, 1810), (560, 1700));
        // The castle is registered directly, not through Put, because it brings its own night
        // colours in GrandSandcastle.
        Object(5, new(183, 262, 822, 962), GrandSandcastle);
        Put(7, new(752, 320, 918, 860), RoyalKite, face: new(740, 300, 930, 560)); // without its long line
        Put(2, new(390, 800, 622, 1098), DoorShell);
        Put(4, new(165, 900, 404, 1146), ArchitectCrab);
        Put(1, new(640, 850, 916, 1166), StripedParasol);
        Put(3, new(550, 1120, 728, 1282), CoolWatermelon);
        Put(8, new(722, 1180, 916, 1328), BeachTurtle);
        Put(6, new(768, 1300, 924, 1462), BeachBall);
    }

    /// <summary>
    /// Wraps the drawing in the look for the dark, with one tint for all seven that come this way.
    /// A missing face is handed on as null.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw, SKRect? face = null) =>
        Object(id, box, WaitingLooks.InTheDark(draw, Hex("A8C6E0")), face: face);

    /// <summary>
    /// The last two entries of Standing are the shadows for these spots and start 6 higher. Move
    /// them together.
    /// </summary>
    public override SKPoint[] Feet => [new(312, 1506), new(544, 1506)];

    public override void DrawLand(SKCanvas canvas)
    {
        // Everything up to Restore goes into a layer, and the filter is applied to that layer as a
        // whole. The moon, its beams and its pool of light follow after Restore and so keep their
        // full brightness.
        using var night = new SKPaint { ColorFilter = BeforeDawn };
        canvas.SaveLayer(night);
        Land(canvas, isDay: false);
        Shallows(canvas);
        canvas.Restore();
        canvas.Glow(300, 40, 150, Hex("E8FCFF", 220), Hex("B0E8FF", 90), Hex("B0E8FF", 0));
        canvas.Disc(300, 40, 46, Hex("F8FFF4"));
        canvas.SeaBeams(new(270, -420), 1640, Hex("B8F4FF", 90), (75, 5), (83, 6), (90, 3)); // the moon, too, looks at what has happened
        canvas.Oval(480, 1010, 420, 130, Hex("A0ECFF", 70), blur: 50);
    }

    static void Land(SKCanvas canvas, bool isDay)
    {
        // From far to near. The dome covers the whole scene, so it has to be first; the openings
        // are cut into it, and water, sand, light and rocks are laid over their lower edges.
        canvas.GrottoDome(new(150, -70, 610, 170), new(560, 700), 900);
        Roof(canvas, isDay);
        Gate(canvas, isDay);
        Water(canvas);
        Sand(canvas);
        Sunbeams(canvas, isDay ? Hex("FFC890", 30) : Hex("FFE9A0", 74));
        Boulders(canvas);
        Tracks(canvas);
        canvas.PicnicTerrace(756, 1214);
    }

    /// <summary>He has something to build again: a lantern for every guest, and strings of what the tide brought.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The string starts and ends at the pegs, which are drawn after it and cover its ends.
        SKPoint[] pegs = [new(118, 186), new(668, 186)];
        canvas.ShellString(pegs[0], pegs[1], 46);
        foreach (var peg in pegs) canvas.Ball(peg.X, peg.Y, 13, Gold.Lighter(0.5f), Hex("C8703A"));
        // The index is both the lantern's shape and its flag, so the five places show the five
        // different castles. A sixth would need another colour in Pennants.
        foreach (var (shape, (x, y, width)) in new[] { (70, 1296, 84), (1014, 846, 66), (944, 1724, 84), (146, 1816, 84), (62, 1180, 58) }.Index())
            canvas.SandLantern(x, y, width, shape, Pennants[shape]);
    }

    static void Roof(SKCanvas canvas, bool isDay)
    {
        // The view is cut to a copy of the outline moved up and to the left, so the thickness of
        // the rock shows along the lower right side.
        canvas.GrottoWindow(Skylight, new(-10, -26), () =>
        {
            canvas.Backcloth(-100, 170, Colors(isDay ? "58B0F0 A8D4F8 FFD8D0" : "2A5AC0 4A88D8 80C0E8"));
            if (isDay) canvas.Cumulus(500, 110, 200, Hex("FFF0E0"), Hex("FF9CA8"));
            else NightSky(canvas);
        });
        SKColor leaf = Hex("6CC060"), bloom = Hex("FF7C9C");
        // After the window, so that the climbers hang across the opening.
        foreach (var way in new[]
        {
            "M600 60Q640 130 622 200T650 330", "M560 130Q580 190 566 250", "M640 10Q700 90 690 180T712 250",
            "M160 80Q120 150 134 220T112 330", "M210 140Q196 190 206 240",
        })
            canvas.Climber(way, 30, leaf, bloom);
    }

    /// <summary>
    /// Here the view moves left and down, and the rock's thickness shows at the top and right. The
    /// callback draws in scene coordinates and is cut to the opening by GrottoWindow.
    /// </summary>
    static void Gate(SKCanvas canvas, bool isDay) => canvas.GrottoWindow(SeaGate, new(-16, 16), () =>
    {
        using (var sky = Strokes.Fill(360, Horizon, Colors(isDay ? "6C9CF0 B898F0 FF8CAC FF9050 FFB040" : "2A5AC0 4C8CDC 8CC8F0 B8E4F4"))) canvas.DrawRect(0, 300, 1080, 400, sky);
        // Clouds and the rock in the sea are placed a few units below Horizon. The sea is painted
        // after them and cuts them off in a straight line.
        canvas.Cumulus(790, Horizon + 4, 300, isDay ? Hex("FFF0D0") : Hex("A8D0F0"), isDay ? Hex("FF8C98") : Hex("5C90CC"));
        canvas.Cumulus(250, Horizon + 4, 240, isDay ? Hex("FFE4D8") : Hex("A8D0F0"), isDay ? Hex("E88CB8") : Hex("5C90CC"));
        if (isDay)
        {
            canvas.Glow(Sun.X, Sun.Y, 170, Hex("FFB838"), Hex("FF9A48", 130), Hex("FF9A50", 0));
            canvas.Disc(Sun.X, Sun.Y, 58, Hex("FFFFF0"), Hex("FFF4B0"));
        }
        Stack(canvas, 236, 0.5f);
        using (var sea = SeaPaint()) canvas.DrawRect(0, Horizon, 1080, 400, sea);
        WaterArt.Glitter(canvas, new(150, Horizon, 950, 840), 70);
        // What follows is the sun's reflection, which the night doesn't have.
        if (!isDay) return;
        var random = new Random(9);
        // 33 rows of three strokes. They scatter by about 25 to each side at the horizon and by
        // about 83 at the lowest row, so the path widens towards the viewer.
        for (var y = Horizon + 3; y < 840; y += 7)
            for (var i = 0; i < 3; i++) // the sun's way over the water
                canvas.Oval(Sun.X + random.Between(-1, 1) * (24 + (y - Horizon) * 0.26f), y, random.Between(8, 34), 2.6f, Hex("FFE89A", 220));
    });

    static void NightSky(SKCanvas canvas)
    {
        // The seed is fixed, so the stars don't jump between drawings.
        var random = new Random(2);
        for (var i = 0; i < 40; i++) canvas.Disc(random.Next(150, 640), random.Next(-60, 160), random.Between(1, 3.4f), White);
    }

    /// <summary>A rock that stands alone in the sea.</summary>
    static void Stack(SKCanvas canvas, float x, float size)
    {
        // The outline is drawn around a foot at (0, 0) and then shrunk by size.
        using var place = canvas.At(x, Horizon + 6, scale: size);
        canvas.Across("M-60 0Q-40-60-46-110Q-30-140 10-136Q44-130 40-80Q44-30 60 0Z", "FFE0A8 F4B080 B87890");
        canvas.Across("M-50-104Q-30-146 10-142Q48-136 44-100Q20-110 6-96T-50-104Z", "C8E888 6CBB7C");
    }

    /// <summary>All water has its colour from its distance.</summary>
    static SKPaint SeaPaint() => Strokes.Fill(Horizon, SceneFrame.Bottom, Sea);

    static void Water(SKCanvas canvas)
    {
        using SKPath water = Svg("M640 800H944Q1040 866 1140 960V2300H-60V1500H600Z"), foot = Svg("M950 846Q1040 880 1140 960");
        // The clip keeps the blurred shade along the rock inside the water; the bright line comes
        // after it and may lie on both.
        using (canvas.Inside(water))
        {
            // SeaPaint measures its gradient in scene heights, from Horizon to the bottom of the
            // frame. This water and the sea in the gate therefore have the same colour at the same
            // height.
            using (var paint = SeaPaint()) canvas.DrawPath(water, paint);
            canvas.LightNet(900, 2200, 84, Hex("F4FFF0", 110));
            canvas.ShapeLine(foot, 60, Hex("7A3A70", 120), blur: 16);
        }
        canvas.ShapeLine(foot, 5, Hex("F4FFF4", 170));
    }

    static void Sand(SKCanvas canvas)
    {
        using var beach = Svg(Beach);
        using (var open = Svg("M172 700H1140V2300H-60V1300H172Z")) // on the left the beach ends at the rock
        using (canvas.Inside(open))
        {
            // Three strokes along the shore, from wide and faint to narrow and white. The sand is
            // filled over them, so just the outer half of each remains: 45, 17 and 5.5 units of
            // surf.
            canvas.ShapeLine(beach, 90, Hex("D8FFF0", 150), blur: 18);
            canvas.ShapeLine(beach, 34, White.WithAlpha(120), blur: 5);
            canvas.ShapeLine(beach, 11, White);
        }
        canvas.Shape(beach, Colors("E89A66 FFD894 FFDFA0 FFD28C F8B474"));
        using var clip = canvas.Inside(beach);
        // Now inside the beach, where the inner half of the stroke darkens the sand next to the
        // water.
        canvas.ShapeLine(beach, 64, Hex("C87858", 120), blur: 12);
        var random = new Random(4);
        // Ripples from y = 850 down to 1617. Their half width grows from 60 to 178, which makes
        // the lower ones look nearer.
        for (var i = 0; i < 60; i++)
        {
            float x = random.Next(1080), y = 850 + i * 13, half = 60 + i * 2;
            canvas.Oval(x, y, half, half * 0.09f, Hex("FFF6D0", 90), blur: 6);
            canvas.Oval(x + 20, y + half * 0.14f, half, half * 0.07f, Hex("D88060", 30), blur: 6);
        }
        canvas.Glow(-80, 1240, 460, Hex("B0508C", 84), Hex("C86078", 40), Hex("C05A80", 0)); // the cave's own shade
        canvas.Glow(120, 1640, 520, Hex("B85888", 66), Hex("C86078", 0));
        canvas.Glow(960, 1440, 360, Hex("C86478", 56), Hex("C86078", 0));
        canvas.Oval(470, 960, 380, 130, Hex("FFFAD0", 170), blur: 40);
        canvas.Oval(520, 1270, 300, 120, Hex("FFF6C8", 120), blur: 50);
        TideMarks(canvas);
        using var dry = Strokes.Fill(800, 1000, Hex("D89068"));
        // Both times of day get the dry ditch; in Sunrise the Moat is laid over it later.
        Ditch(canvas, Hex("FFF3CC"), dry);
    }

    /// <summary>How far the sea has come on other days.</summary>
    static void TideMarks(SKCanvas canvas)
    {
        using var shore = Svg("M856 928Q926 930 936 1020T980 1210Q1016 1400 900 1490T600 1590T250 1596T-60 1640");
        foreach (var reach in new[] { 0.95f, 0.9f, 0.82f })
        {
            // The shift keeps the point (240, 1060) in place while the shoreline shrinks towards
            // it. At 0.9 the shift is (24, 106), and the shore's point (936, 1020) moves to about
            // (866, 1024).
            using var place = canvas.At(240 * (1 - reach), 1060 * (1 - reach), scale: reach);
            using (canvas.At(-2, -5)) canvas.ShapeLine(shore, 7, Hex("C87858", 50), blur: 2);
            canvas.ShapeLine(shore, 4, Hex("FFF8DC", 170), blur: 1);
        }
    }

    /// <summary>
    /// Puts (460, 880) of the ditch's outline at (496, 906) and stretches around it. Ditch and Moat
    /// share this, so water and sparkles fit the banks. The caller disposes the result, which also
    /// undoes the scale and the shift made after it.
    /// </summary>
    static SKAutoCanvasRestore AtMoat(SKCanvas canvas)
    {
        var place = canvas.At(496, 906);
        canvas.Scale(1.18f, 1.24f);
        canvas.Translate(-460, -880);
        return place;
    }

    /// <summary>Around the castle, from the sea to the sea. Without the tide it is dry.</summary>
    static void Ditch(SKCanvas canvas, SKColor rim, SKPaint bed)
    {
        using var place = AtMoat(canvas);
        using SKPath way = Svg("M196 792Q140 850 150 904Q184 1006 460 1006Q720 1006 790 934L800 896L738 868Q734 886 718 904Q660 958 460 958Q240 956 210 896Q204 850 240 792Z"),
            banks = Svg("M176 822Q140 856 150 904Q184 1006 460 1006Q720 1006 786 930M732 866Q734 888 718 904Q660 958 460 958Q240 956 210 896Q204 860 228 826");
        // The blur is set on the caller's paint and stays there; both callers pass one made for
        // this call.
        bed.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5); // its ends dissolve in the sea
        canvas.DrawPath(way, bed);
        // The banks get a layer of their own because DstOut erases whatever lies beneath it.
        // Without the layer, the two soft ovals at the mouths would cut holes into the sand as
        // well.
        canvas.SaveLayer();
        canvas.ShapeLine(banks, 24, rim.WithAlpha(90), blur: 7);
        canvas.ShapeLine(banks, 9, rim);
        using var washedAway = new SKPaint { BlendMode = SKBlendMode.DstOut, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14) };
        canvas.DrawOval(196, 816, 74, 36, washedAway);
        canvas.DrawOval(768, 884, 62, 44, washedAway);
        canvas.Restore();
    }

    /// <summary>The tide has come in, and goes round.</summary>
    static void Moat(SKCanvas canvas)
    {
        // The same outline again, now with white foam for banks and the sea's own gradient as its
        // bed.
        using (var sea = SeaPaint()) Ditch(canvas, White, sea);
        using var place = AtMoat(canvas);
        // Two bright patches lie where the ditch meets the sea, so the joins look like shallow
        // water.
        foreach (var (x, y) in ((int, int)[])[(206, 806), (786, 884)]) canvas.Oval(x, y, 50, 24, Hex("9CF0E4", 150), blur: 14);
        foreach (var (x, y, half) in ((int, int, int)[])[(270, 978, 30), (370, 988, 24), (580, 984, 34), (690, 956, 22), (182, 896, 10)])
            canvas.Straight(x - half, y, x + half, y, 4, White.WithAlpha(190));
    }

    /// <summary>They begin at the lower rim of the skylight.</summary>
    static void Sunbeams(SKCanvas canvas, SKColor light)
    {
        using var hole = Svg(Skylight);
        // Beams are kept below y = 60 and, by the next line, off the view through the hole.
        // Disposing this clip lifts both limits, as the second was added on top of it.
        using var below = canvas.Inside(new SKRect(0, 60, 1080, 1400));
        canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
        canvas.SeaBeams(new(250, -420), 1640, light, (68, 4), (76, 6), (85, 5), (93, 3));
    }

    static void Boulders(SKCanvas canvas)
    {
        // In the order of painting: within each heap the rocks go from higher to lower on the
        // canvas, so nearer ones overlap those behind.
        foreach (var (x, y, width) in ((int, int, int)[])
        [
            (130, 846, 90), (70, 862, 130), (0, 900, 190), (86, 926, 80), (966, 858, 80), (1020, 890, 130), (1076, 960, 170), (10, 1130, 110),
            (1060, 1330, 100), (1030, 1362, 60),
        ])
            canvas.GrottoBoulder(x, y, width, Rock);
    }

    /// <summary>Somebody large has come out of the sea, and has sat down.</summary>
    static void Tracks(SKCanvas canvas)
    {
        // The prints shrink from 108 to 84 on their way to the castle and lean to alternate sides,
        // like steps. They belong to Land and are there day and night.
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(426, 1392, 108, 8), (428, 1272, 96, -8), (474, 1172, 84, 6)])
            canvas.GiantFootprint(x, y, size, turn, "FFF6D0 B8685C E8A674");
        foreach (var (x, y, radius) in ((int, int, int)[])[(170, 1500, 22), (820, 1450, 18), (700, 1180, 13), (120, 1200, 16)])
            canvas.Scallop(x, y, radius, Hex("FFA890"));
    }

    /// <summary>
    /// Drawn last in both pictures, so in Sunrise it also lies in front of the beach wall.
    /// </summary>
    static void Shallows(SKCanvas canvas)
    {
        foreach (var (x, y, turn) in ((int, int, int)[])[(110, 1420, 10), (300, 1740, 60), (800, 1690, 20)]) Starfish(canvas, x, y, turn);
        // The same shoal with the same numbers, moved right and down and painted dark, is its
        // shadow on the ground.
        using (canvas.At(10, 26)) canvas.Shoal(640, 1780, 170, 11, Hex("1C8AA0", 90));
        canvas.Shoal(640, 1780, 170, 11, Hex("FF8A4C"));
        // The four shrubs share this one sequence, so reordering them changes their shapes.
        var random = new Random(3);
        foreach (var (x, y, width) in ((int, int, int)[])
            [(1050, 1700, 220), (940, 1760, 130), (20, 1790, 260), (150, 1850, 130), (1040, 1960, 330), (60, 2080, 360), (960, 2140, 240)])
        {
            canvas.OvalLine(x, y, width * 0.56f, width * 0.1f, 5, White.WithAlpha(190));
            canvas.GrottoBoulder(x, y, width, Rock.Mix(Coral, 0.3f));
        }
        foreach (var (x, y, size) in ((int, int, int)[])[(1050, 1600, 120), (30, 1670, 140), (1050, 1800, 170), (50, 1920, 180)])
            canvas.Shrub(x, y, size, Hex("B8F0A0"), Hex("1C7C84"), "cherry-blossom", random);
    }

    static void Starfish(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        using var star = Star(0, 0, 24, 0.42f);
        // The shift is made inside the turned canvas, so the shadow's direction turns with the
        // starfish.
        using (canvas.At(3, 7)) canvas.RoundedShape(star, 14, Sunlight.Plum.WithAlpha(70));
        canvas.RoundedShape(star, 14, Hex("FFB08A"), Coral);
    }

    static void GrandSandcastle(SKCanvas canvas, bool isWorn)
    {
        // The castle's foot is at (502, 925), and at this scale its 470 by 490 become about 630 by
        // 657.
        using var place = canvas.At(502, 925, scale: 1.34f);
        if (!isWorn)
        {
            canvas.CrabsCastle(0, 0);
            return;
        }
        // Just the ruin goes through the moonlight filter, as one layer, so overlapping pieces are
        // coloured once. The whole castle above is drawn in its plain colours.
        using var night = new SKPaint { ColorFilter = MoonlitSand };
        canvas.SaveLayer(night);
        canvas.SatOnCastle(0, 0);
        canvas.Restore();
    }

    static void RoyalKite(SKCanvas canvas, bool isWorn)
    {
        // Everything below, FallenKite included, is written 60 to the left of and 6 above its
        // place: the post at 816 stands at 876 in the scene.
        using var aside = canvas.At(60, 6);
        canvas.WaterRings(816, 842, 40);
        canvas.GrottoBoulder(816, 846, 66, Rock);
        canvas.Rod(816, 812, 816, 752, 11, Hex("D89A62"));
        // Post, rock and rings are common to both looks. Worn, the kite has no taut line, so the
        // method ends here.
        if (isWorn)
        {
            FallenKite(canvas);
            return;
        }
        using var line = Svg("M816 764Q836 640 772 518");
        canvas.ShapeLine(line, 3, White);
        using var place = canvas.At(780, 418, turn: 10);
        KiteCloth(canvas);
    }

    /// <summary>It leans on its post, with one corner in the sea.</summary>
    static void FallenKite(SKCanvas canvas)
    {
        canvas.WaterRings(740, 832, 24);
        // The clip ends at the water's surface, so the dipped corner disappears. It has to come
        // before the turn, or its edge would tilt with the kite.
        using (canvas.Inside(new SKRect(680, 600, 940, 832)))
        using (canvas.At(794, 764, turn: 40, scale: 0.9f))
        using (canvas.Weathered(true))
        {
            KiteCloth(canvas);
            canvas.Thing("spider-web", -26, 0, 60);
        }
        using var line = Svg("M818 758Q850 770 856 800T884 836");
        canvas.ShapeLine(line, 3, White);
    }

    static void KiteCloth(SKCanvas canvas)
    {
        // The tail goes first, so that the cloth covers its upper end.
        using var tail = Svg("M0 98Q30 130 4 160T20 220");
        canvas.ShapeLine(tail, 4, Gold);
        foreach (var (x, y) in ((int, int)[])[(17, 128), (2, 166), (18, 206)])
        {
            // Each bow is two triangles that meet in the knot at (x, y), a point close to the
            // tail's curve.
            using var bow = Svg($"M{x} {y}l-18-10v20zl18-10v20z");
            canvas.RoundedShape(bow, 4, Gold.Lighter(0.3f), Gold);
        }
        foreach (var (outline, color) in new[]
        {
            ("M0-100L-66-24H0Z", "A774F4"), ("M0-100L66-24H0Z", "FF7CA0"), ("M-66-24L0 100V-24Z", "FF7CA0"), ("M66-24L0 100V-24Z", "8450D8"),
        })
        {
            using var panel = Svg(outline);
            canvas.Shape(panel, Hex(color).Lighter(0.3f), Hex(color));
        }
        canvas.Thing("crown", 0, -22, 62, shadow: 3);
    }

    static void ArchitectCrab(SKCanvas canvas, bool isWorn)
    {
        // Enlarges the whole group. The crab's foot at (234, 1112) lands at about (227, 1146), the
        // lower edge of the object's box.
        using var larger = canvas.At(-44, -144, scale: 1.16f);
        using (canvas.Weathered(isWorn)) Plan(canvas, 322, 1070, isBegun: isWorn);
        if (isWorn)
        {
            // A pale heap of sand with a smaller dark oval on it makes the hole.
            canvas.Oval(228, 1086, 62, 24, Hex("FFEBB8"));
            canvas.Oval(228, 1080, 46, 17, Hex("6A3450"));
            // Helmet draws its brim about 100 above its origin, where the crab's head is. At scale
            // 1.5 that is 150, so an origin at 1236 brings the brim down to 1086, onto the hole.
            using var lid = canvas.At(240, 1236, turn: -7, scale: 1.5f); // nobody else shall have his hole
            Helmet(canvas);
            return;
        }
        using var place = canvas.At(234, 1112);
        canvas.Thing("pencil", -74, -128, 62, turn: 20, shadow: 2);
        canvas.RoundCrab(Hex("FF5A78"));
        canvas.CrabClaw(Hex("FF5A78"), isRight: true);
        // The helmet follows the crab because it sits on the head.
        Helmet(canvas);
    }

    static void Helmet(SKCanvas canvas)
    {
        canvas.Soft("M-30-108Q-28-136 0-138Q28-136 30-108Q0-100-30-108Z", Hex("FFC93E"), 7);
        canvas.Soft("M-38-108Q0-116 38-108Q40-100 32-100Q0-106-32-100Q-40-100-38-108Z", Hex("FFDB70"), 3);
    }

    /// <summary>It leans on two sticks. Before the architect comes, it has slipped, and shows one tower only.</summary>
    static void Plan(SKCanvas canvas, float x, float foot, bool isBegun)
    {
        using var place = canvas.At(x, foot, turn: 5);
        canvas.GroundShadow(0, 0, 40);
        foreach (var side in new[] { -30, 30 }) canvas.Rod(side, 0, side * 0.7f, -150, 7, Hex("D89A62"));
        // The upright plan uses a move by nothing, so one variable serves both cases and is
        // disposed at the end. The sticks were drawn before and don't slip along.
        using var slipped = isBegun ? canvas.At(14, 12, turn: -13) : canvas.At(0, 0);
        canvas.Box(Around(0, -96, 104, 88), 5, Hex("5AA0F4"), Hex("2E62C8"));
        using var castle = Svg(isBegun
            ? "M-38-62V-92H-24V-108L-16-122L-8-108V-96"
            : "M-38-62V-92H-24V-108L-16-122L-8-108V-100H8V-108L16-122L24-108V-92H38V-62ZM-7-62V-74A7 7 0 0 1 7-74V-62");
        canvas.ShapeLine(castle, 3, White);
    }

    /// <summary>The castle's front door. Who knocks at it can hear the sea.</summary>
    static void DoorShell(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(502, 950, scale: 1.1f);
        Bridge(canvas, isWorn);
        if (isWorn) canvas.Oval(64, 104, 76, 14, Sunlight.Plum.WithAlpha(120), blur: 7);
        // Just the shell, its ring and the crack fade. The bridge and the shadow are already
        // drawn, and the bridge has a worn look of its own.
        using var faded = canvas.Weathered(isWorn);
        // The ring and the crack are drawn in the shell's coordinates, so they tilt and fall with
        // it.
        using var fallen = isWorn ? canvas.At(52, 102, turn: 24, scale: 0.8f) : canvas.At(0, 0, scale: 0.8f);
        canvas.GreatScallop(isWorn ? Coral : Hex("FF6C90"));
        canvas.OvalLine(0, -52, 15, 17, 8, Gold.Mix(Sunlight.Plum, 0.3f));
        canvas.OvalLine(-1, -53, 15, 17, 5, Gold.Lighter(0.3f));
        canvas.Ball(0, -70, 10, Gold.Lighter(0.6f), Gold.Mix(Sunlight.Plum, 0.2f));
        if (!isWorn) return;
        using var crack = Svg("M-30-140L-8-104L-26-76L-12-60");
        canvas.ShapeLine(crack, 6, Sunlight.Plum);
    }

    /// <summary>Driftwood over the moat: the nearer a board, the broader.</summary>
    static void Bridge(SKCanvas canvas, bool isWorn)
    {
        // The shadow under the boards and the two side beams belong to the finished bridge; the
        // worn one is loose boards.
        if (!isWorn)
        {
            canvas.Outline("M-44 14H46L104 150H-96Z", Sunlight.Plum.WithAlpha(90));
            foreach (var side in (int[])[-1, 1]) canvas.Outline(FormattableString.Invariant($"M{side * 36} 4H{side * 28}L{side * 62} 140H{side * 80}Z"), Hex("B87850"), Hex("8A5044"));
        }
        // Eight boards. The position advances by the current depth before that depth grows: y goes
        // 6, 18.2, about 32, while deep goes 10, 11.3, about 12.8. Swapping the two updates would
        // widen the gaps.
        for (float step = 0, y = 6, deep = 10; step < 8; step++, y += deep * 1.22f, deep *= 1.13f)
        {
            // Skipping still advances y and deep, so boards 1, 3 and 6 lie where they would in the
            // whole bridge.
            if (isWorn && step is not (1 or 3 or 6)) continue;
            float half = 42 + y * 0.36f, foot = half + deep * 0.32f, edge = deep * 0.34f;
            // Laid boards shift by -2, 0 or 2 and tilt by less than a degree, which looks
            // handmade. Washed ones turn by -7, 3 and 18 degrees.
            using var board = canvas.At(step % 3 * 2 - 2, y, turn: isWorn ? step * 5 - 12 : step % 3 * 0.8f - 0.8f);
            var wood = step % 3 == 1 ? Hex("DCA474") : Hex("F0BE88");
            canvas.Outline(FormattableString.Invariant($"M{-foot} {deep - 1}H{foot}V{deep + edge}H{-foot}Z"), wood.Mix(Sunlight.Plum, 0.45f));
            canvas.Outline(FormattableString.Invariant($"M{-half} 0H{half}L{foot} {deep}H{-foot}Z"), wood.Lighter(0.3f), wood);
        }
    }

    static void StripedParasol(SKCanvas canvas, bool isWorn)
    {
        // Opened before the towel, so that cloth and parasol fade together. Worn, the parasol is
        // drawn without its cloth.
        using var faded = canvas.Weathered(isWorn);
        Towel(canvas);
        canvas.Parasol(786, 1160, 244, Hex("8A62EE"), hasCloth: !isWorn);
    }

    static void Towel(SKCanvas canvas)
    {
        using var towel = Svg("M746 1110H880L906 1162H752Z");
        canvas.RoundedShape(towel, 6, Coral.Lighter(0.4f), Coral);
        using var clip = canvas.Inside(towel);
        // Stripes are 26 apart at the top and 30 at the bottom, following the towel as it widens
        // towards the viewer. They overshoot its edges and are cut by the clip.
        for (var i = 0; i < 6; i++) canvas.Straight(764 + i * 26, 1100, 764 + i * 30, 1170, 9, Hex("FFF8EA"));
    }

    static void CoolWatermelon(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(640, 1256, scale: 0.96f);
        canvas.Oval(4, 8, 84, 24, Sunlight.Plum.WithAlpha(100), blur: 6);
        canvas.Oval(0, 0, 74, 22, isWorn ? Hex("C88A6C") : Hex("3CC4D0"));
        // The stones at the back go before the melon and those in front after it, so that it sits
        // inside the ring.
        foreach (var (x, y) in ((int, int)[])[(-66, -4), (-36, -14), (38, -14), (66, -4)]) canvas.GrottoBoulder(x, y, 34, Rock);
        if (isWorn)
        {
            using var rind = Svg("M-52-30Q-40 12 4 10T54-36Q30-16 2-16T-52-30Z");
            canvas.RoundedShape(rind, 8, Hex("F4E8C8"), Hex("F0C0A8"), Hex("84A878"));
            canvas.Thing("ant", 10, -34, 46);
        }
        else
        {
            Melon(canvas);
            canvas.Thing("sunglasses", -8, -66, 84, turn: -6, shadow: 2);
        }
        foreach (var (x, y, width) in ((int, int, int)[])[(-56, 20, 38), (-20, 28, 42), (22, 28, 36), (56, 20, 40)]) canvas.GrottoBoulder(x, y, width, Rock);
    }

    static void Melon(SKCanvas canvas)
    {
        canvas.Ball(0, -52, 60, Hex("B4F08C"), Hex("1E8A5C"));
        // A square of 120 with corners of 60 is the melon's own circle. The stripes bulge most
        // halfway down and run past the top, where the clip cuts them.
        using var clip = canvas.Inside(Around(0, -52, 120, 120), 60);
        foreach (var side in new[] { -48, -22, 4, 30, 52 })
        {
            using var stripe = Svg($"M{side * 0.2f} -110Q{side * 1.3f} -54 {side * 0.3f} 6");
            canvas.ShapeLine(stripe, 9, Hex("147050", 150));
        }
    }

    static void BeachBall(SKCanvas canvas, bool isWorn)
    {
        // The numbers below are offset by (598, 156): the ball's shadow at (248, 1298) is at (846,
        // 1454) in the scene.
        using var aside = canvas.At(598, 156);
        canvas.GroundShadow(248, 1298, 70);
        // The radius is about 75.5 at this scale. The full ball has its middle at 1224 and the
        // flat one, squeezed to 0.42, at 1268, so both touch the ground near 1300.
        using var place = canvas.At(248, isWorn ? 1268 : 1224, turn: isWorn ? 0 : -24, scale: 1.18f);
        // After the move and the scale, so it flattens the ball around its own middle.
        if (isWorn) canvas.Scale(1.05f, 0.42f);
        using var faded = canvas.Weathered(isWorn);
        canvas.Disc(0, 0, 64, White);
        foreach (var (outline, color) in new[]
        {
            ("M0-50Q-80-40-56 32Q-40 56-24 60Q-60-10 0-50Z", Coral), ("M0-50Q-10 10 4 64Q40 62 50 40Q50-20 0-50Z", Teal), ("M0-50Q50-50 64-8Q60-50 20-62Z", Gold),
        })
        {
            using var gore = Svg(outline);
            canvas.Shape(gore, color);
        }
        // A translucent ball over the coloured panels gives them one common shading.
        canvas.Ball(0, 0, 64, White.WithAlpha(50), Sunlight.Plum.WithAlpha(140));
        canvas.Disc(0, -50, 9, White);
    }

    /// <summary>He left for lunch in spring.</summary>
    static void BeachTurtle(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(818, 1312);
        // Worn, there is a mound with the lines of a shell and a pair of eyes, and the turtle
        // isn't drawn at all.
        if (isWorn)
        {
            canvas.GroundShadow(4, -2, 78);
            using SKPath mound = Svg("M-84 0Q-70-88 2-90T84 0Q0 14-84 0Z"), shell = Svg("M-48-20L-28-62H30L52-20M-28-62L-36-78M30-62L42-76M0-62V-18");
            canvas.Body(mound, Hex("9A6A70")); // the tide has wetted it
            canvas.ShapeLine(shell, 5, Hex("E8B8A0", 170));
            canvas.EyesInTheDark(-62, -16, 50);
            return;
        }
        canvas.RoundTurtle(Hex("3FAE8C"), Hex("A4DC6A"));
        canvas.Soft("M-98-76Q-78-68-57-76Q-53-68-58-64L-82-40L-97-64Q-102-70-98-76Z", Coral, 4); // a napkin
    }
}
