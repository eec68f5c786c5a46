/*
 * Paints a moonlit tea valley and registers what can be lit or restored in it. The constructor
 * hands the base class drawing callbacks with numbers and areas, and an object's callback learns
 * through isWorn which of its two looks to draw. One Ground method paints the land for the night
 * view, the daylight picture and the golden night, so the three lie exactly over each other and
 * differ in sky and colour filter. The lights reveal parts of the two recorded pictures over the
 * night. Much is scattered by chance with fixed seeds, which keeps repeated drawings alike.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.NightRevealArt;
using static Velmora.Places.WaitingLooks;

namespace Velmora.Places;

/// <summary>
/// A valley of tea by moonlight. Stepping stones lead over the pond to the tea house; the guest has left, and the pond is as empty as a cup.
/// It fills again when the fountain sings, and a lantern tells whoever is shy that the gate is open.
/// </summary>
sealed class TeaGarden : Place
{
    /// <summary>
    /// The moon of the night view, and also the sun of the daylight sky, so light revealed there
    /// finds the sun in the moon's place.
    /// </summary>
    const float MoonX = 236, MoonY = 276;

    /// <summary>
    /// The larger moon of the golden night; its glow, disc and spots are all placed from this
    /// point.
    /// </summary>
    static readonly SKPoint BigMoon = new(338, 404);

    /// <summary>
    /// The empty and the full pond share this outline, so the water covers the bed exactly. It
    /// starts and closes at x -80, which keeps the straight closing side out of view on the left.
    /// </summary>
    const string Shore =
        "M-80 960Q120 880 400 884Q640 878 700 940Q740 1000 680 1060Q630 1120 706 1190Q790 1260 700 1330Q600 1380 420 1366Q260 1350 140 1330Q20 1310-80 1330Z";

    static readonly SKColor Jade = Hex("5DB57E"), Green = Hex("9CD06C"), Mist = Hex("F6FFEE"), Plum = Sunlight.Plum;

    /// <summary>
    /// Shared by the paper cranes and the slips on the bamboo. The slips take one colour each and
    /// get their positions from the index, so a sixth colour adds a sixth slip.
    /// </summary>
    static readonly SKColor[] Wishes = Colors("FF7A5E FFFFFF FFD24E FF8FB8 6FC8F0");

    /// <summary>From the bamboo around the sun, and over the mountains.</summary>
    static readonly (int X, int Y, int Size, int Turn)[] CranesAt =
    [
        (70, 690, 50, -52), (60, 540, 62, -58), (110, 380, 78, -46), (240, 220, 100, -30), (480, 130, 130, -14), (760, 130, 156, 2),
    ];

    /// <summary>What the late cherry has instead of blossom.</summary>
    static readonly string[] Twigs =
    [
        "M-92-172Q-122-176-146-206", "M-90-172Q-112-204-108-244", "M-66-162Q-74-200-62-236",
        "M-20-240Q-56-256-84-296", "M-21-244Q-40-290-34-336", "M-20-244Q4-286 22-330", "M-14-216Q24-240 48-284",
        "M88-218Q92-250 84-286", "M88-218Q118-232 132-268", "M76-196Q112-190 140-212", "M50-160Q82-154 108-166",
    ];

    /// <summary>
    /// The land draws its rows of tea on these hills and the festive view its flowers on the same
    /// ones, so a changed hill takes its flowers along.
    /// </summary>
    static readonly TeaHill
        Farthest = new(300, 520, 5, 7, 12, Hex("A9D9A8")),
        Right = new(930, 560, 9, 11, 12, Hex("7CC688")),
        FrontLeft = new(60, 1600, 4, 38, 10, Hex("3C9C74")),
        FrontRight = new(920, 1640, 5, 46, 9, Hex("46A870"));

    /// <summary>Every light shows the same land once more.</summary>
    static readonly Lazy<SKPicture> ByDaylight = new(() => Recorded(Land)), GoldenNight = new(() => Recorded(canvas =>
    {
        // The sky with the big moon is painted outside the golden layer, so its colours stay
        // unfiltered.
        RisenMoon(canvas);
        // Lighting multiplies by the first colour and then adds the second. White becomes full
        // red, 204 + 4 = 208 green and 184 + 16 = 200 blue, a warm tone.
        using var golden = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("F4CCB8"), Hex("180410")) };
        canvas.SaveLayer(golden);
        Ground(canvas);
        canvas.Restore();
        using var dusk = new SKPaint { BlendMode = SKBlendMode.Multiply };
        // White changes nothing when multiplied. The four colours are spread evenly, so the first
        // third of the radius, about 353 around the pond, stays as it is and the violet grows
        // outwards from there.
        dusk.Shader = SKShader.CreateRadialGradient(new(460, 1060), 1060, Colors("FFFFFF FFFFFF E0B0D0 A88CDC"), SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 800, 1080, SceneFrame.Bottom - 800, dusk);
    }));

    /// <summary>
    /// A light and an object with the same number belong together: 5 fills the pond and is the
    /// fountain, 3 is the lotus in both. Objects 7 and 8 have no light of their own here.
    /// </summary>
    public TeaGarden()
    {
        // the game lays them over each other in this order: what shows the empty pond comes before the full one
        Light(1, canvas =>
        {
            // First of all, because this picture brings its own sky and land and reaches 3600; the
            // daylight reveals after it would otherwise be covered.
            canvas.Reveal(540, 760, 3600, White, GoldenNight.Value);
            Reveal(canvas, 470, 800, 620);
            Reveal(canvas, 470, 1040, 760);
            canvas.Reveal(480, 1500, 440, Hex("FFF0D4"), ByDaylight.Value); // porcelain shines far
            // The shadows point away from (446, 800) in the tea house. Their places follow the
            // teapot, the bamboo, the lantern and the two points in Feet, so they have to move
            // along with those.
            foreach (var (x, y, half) in ((int, int, int)[])[(790, 1150, 120), (262, 1420, 60), (890, 1458, 20), (440, 1504, 40), (672, 1504, 40)])
                canvas.LongShadow(new(446, 800), x, y, half, 80, Hex("1C5A5A"));
        });
        Light(2, canvas => Reveal(canvas, 800, 1130, 360));
        Light(4, canvas =>
        {
            foreach (var (x, reach) in ((int, int)[])[(800, 420), (260, 380)]) // the small ones stand on both sides
                canvas.Reveal(x, 1440, reach, Hex("FFF2DA"), ByDaylight.Value);
            canvas.Oval(846, 1458, 150, 38, Hex("FFE08A", 150), blur: 22);
            canvas.Glow(838, 1300, 260, Hex("FFD890", 190), Hex("FFB070", 80), Hex("FFB070", 0));
            // The little lanterns are part of this light, not of the land, so the valley has none
            // until it is lit.
            SmallLanterns(canvas);
        });
        Light(6, canvas =>
        {
            Reveal(canvas, 800, 800, 300);
            canvas.CherryPetals(new(620, 850, 920, 960), 70);
        });
        Light(5, canvas =>
        {
            // Comes after the reveals, because the water is painted over whatever they show of the
            // empty bed.
            FullPond(canvas);
            canvas.LampReflection(364, 972, Hex("FFE48C", 210));
        });
        // Needs the full pond under it: the flower floats on the leaf that FullPond puts at (60,
        // 1130).
        Light(3, canvas => LotusFlower(canvas, 66, 1130, 0.52f));
        Object(6, new(650, 520, 920, 886), InTheDark(LateBlossom));
        Object(1, new(160, 346, 736, 968), MoonLit((canvas, isWorn) =>
        {
            // At 1.36 the roof's 416 become about 566, from 163 to 729, and the height of 440
            // reaches up to about 366. Both fit the area given above; a larger scale needs a
            // larger area.
            using var place = canvas.At(446, 964, scale: 1.36f);
            canvas.StrawHatTeaHouse(0, 0, isWorn);
        }));
        Filler(new(60, 870, 800, 980), canvas => canvas.MorningMist(420, 930, 380, 26, 80));
        Object(2, new(590, 846, 920, 1156), MoonLit(Teapot));
        Object(5, new(366, 880, 580, 1166), InTheDark((canvas, isWorn) =>
        {
            // Times the fountain's own scale of 1.18 this makes 0.99, so its inner measures are
            // nearly those of the scene.
            using var place = canvas.At(458, 1150, scale: 0.84f);
            canvas.TeaCupFountain(0, 0, isWorn);
        }));
        Object(8, new(164, 960, 364, 1140), InTheDark(Swan));
        Object(3, new(492, 1152, 692, 1310), InTheDark(PinkLotus));
        Object(7, new(164, 1136, 364, 1430), InTheDark(WhisperingBamboo));
        Object(4, new(772, 1150, 920, 1462), InTheDark(WelcomeLantern));
        // Sits at the lantern's x: WelcomeLantern hangs it at 842, which its scale and shift turn
        // into 838.
        Glimmer(4, 838, 1272, 72, Hex("FFE9A0"));
        Glints(5, 44, (90, 1000), (330, 1200), (560, 1000), (120, 1220));
    }

    /// <summary>What waits has an edge of silver.</summary>
    static Action<SKCanvas, bool> MoonLit(Action<SKCanvas, bool> draw) => InTheDark(draw, edge: EdgeOfLight(-3.5f, -3, Hex("FFF0D8", 170)));

    /// <summary>
    /// The daylight picture is recorded when it is first asked for and then reused, so further
    /// reveals cost no new drawing of the land.
    /// </summary>
    static void Reveal(SKCanvas canvas, float x, float y, float reach) => canvas.Reveal(x, y, reach, Hex("FFE4B0"), ByDaylight.Value);

    /// <summary>As soon as the lamps are lit, the moon comes as near as it can.</summary>
    static void RisenMoon(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 720, Colors("2A1C78 4A2C9C 8A3CAC D0509C F46C80 FF9068 FFB478"));
        // The seed keeps the stars in place from one drawing to the next.
        var chance = new Random(6);
        for (var i = 0; i < 70; i++) canvas.Disc(chance.Next(1080), chance.Next(-220, 330), chance.Between(1, 3), Hex("FFF4DC", (byte)chance.Next(110, 250)));
        canvas.Glow(BigMoon.X, BigMoon.Y, 560, Hex("FFD880"), Hex("FFB45C", 200), Hex("FF8A70", 80), Hex("FF70A0", 0));
        canvas.Disc(BigMoon.X, BigMoon.Y, 250, Hex("FFFEEC"), Hex("FFF6CC"), Hex("FFE08C"));
        // Offsets from the moon's middle. The farthest spot, (40, -190) with a half width of 22,
        // ends about 216 out, inside the disc of 250.
        foreach (var (x, y, half) in ((int, int, int)[])[(-120, -100, 42), (-176, -20, 26), (40, -190, 22), (-150, 90, 36), (100, -130, 30), (-50, -190, 16), (-70, 0, 24)])
            canvas.Disc(BigMoon.X + x, BigMoon.Y + y, half, Hex("F4C468", 100));
        // After the moon, whose lower edge is at 654, so that the mountains stand in front of it.
        Peaks(canvas, Colors("F49A9C D87AA8 A85CA8 E8889C"));
    }

    public override SKPoint[] Feet => [new(440, 1506), new(672, 1506)];

    public override SceneAir Air => SceneAir.Petals;

    /// <summary>
    /// The view before any light is on: a night sky of its own, then the mountains and the same
    /// ground as by day, each darkened through a filter, and last some moonlight over all of it.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 720, Colors("141C48 1E3468 34588C 8C7CA8 E89890 FFBC88"));
        canvas.Glow(1010, 640, 460, Hex("FFC890", 190), Hex("FF9C88", 80), Hex("FF9C88", 0));
        var chance = new Random(6);
        for (var i = 0; i < 60; i++) canvas.Disc(chance.Next(1080), chance.Next(-200, 260), chance.Between(1, 2.8f), Hex("FFF8DC", (byte)chance.Next(90, 230)));
        canvas.Glow(MoonX, MoonY, 400, Hex("FFF2D0", 190), Hex("E8D8D8", 70), Hex("E8D8D8", 0));
        canvas.Disc(MoonX, MoonY, 104, Hex("FFFEF0"), Hex("FFEDB4"));
        foreach (var (x, y, half) in ((int, int, int)[])[(-40, -24, 17), (32, 14, 24), (-16, 46, 13), (40, -48, 11)]) canvas.Disc(MoonX + x, MoonY + y, half, Hex("EED8A0", 150));
        // The mountains and the ground get separate layers, because they are darkened by different
        // filters.
        Nightly(SKColorFilter.CreateLighting(Hex("FFC4B4"), Hex("02041A")), () => Peaks(canvas, Colors("8C80B4 6470B0 4C60A4 7C78B0")));
        Nightly(ColorChange.Mute(0.56f, 0.38f, 0.5f, 0.66f), () => Ground(canvas));
        // The three soft ovals are collected in a layer and added to the picture on Restore, so
        // they can brighten the dark land but not darken it.
        using var moonlight = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(moonlight);
        canvas.Oval(330, 1120, 330, 70, Hex("A8C0D0", 70), blur: 50);
        canvas.Oval(340, 1600, 300, 120, Hex("C8C8D8", 56), blur: 80);
        canvas.Oval(1010, 800, 300, 70, Hex("E08060", 90), blur: 50);
        canvas.Restore();

        // Draws into a layer of its own and filters the finished layer once on Restore. Without
        // it, draw would paint in daylight colours straight onto the night.
        void Nightly(SKColorFilter light, Action draw)
        {
            using var night = new SKPaint { ColorFilter = light };
            canvas.SaveLayer(night);
            draw();
            canvas.Restore();
        }
    }

    /// <summary>
    /// The daylight scene. Ground is kept apart from Sky because the two night views put the same
    /// ground under skies of their own.
    /// </summary>
    static void Land(SKCanvas canvas)
    {
        Sky(canvas);
        Ground(canvas);
    }

    /// <summary>
    /// Works from back to front. The foreground hills come before the bowl, which covers them; moss
    /// and pond are clipped to its inside, and the rim goes on afterwards to cover the cut edge.
    /// </summary>
    static void Ground(SKCanvas canvas)
    {
        Hills(canvas);
        Garden(canvas);
        Foreground(canvas);
        canvas.GardenBowl();
        using (canvas.Inside(GardenBowlArt.Inside))
        {
            Moss(canvas);
            EmptyPond(canvas);
        }
        canvas.BowlRim();
        // The layer multiplies, so its white top leaves the picture at 1560 unchanged and the
        // violet below deepens towards the bottom without a visible edge.
        using var shade = new SKPaint { BlendMode = SKBlendMode.Multiply }; // the light stays in the bowl
        canvas.SaveLayer(shade);
        canvas.Box(new(0, 1560, 1080, SceneFrame.Bottom), 0, White, Hex("D8BCE4"), Hex("A088D0"), Hex("6C58A8"));
        canvas.Restore();
    }

    /// <summary>The tea is in flower, the wishes have folded themselves and fly, and the largest cup waits for tonight's guest.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var hill in (TeaHill[])[Farthest, Right]) canvas.TeaFlowers(hill, foot: 712);
        using (new SKAutoCanvasRestore(canvas))
        {
            // The front hills lie behind the bowl, but these flowers are drawn after it. Cutting
            // the bowl's outline out keeps them off it, and the restore at the end of the block
            // frees the canvas for the cranes.
            canvas.ClipPath(GardenBowlArt.Outline, SKClipOperation.Difference, antialias: true);
            foreach (var hill in (TeaHill[])[FrontLeft, FrontRight]) canvas.TeaFlowers(hill, SceneFrame.Bottom);
        }
        // There are six cranes and five colours, so the remainder gives the last crane the first
        // colour again.
        foreach (var (i, (x, y, size, turn)) in CranesAt.Index()) canvas.PaperCrane(x, y, size, turn, Wishes[i % Wishes.Length]);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-160, 620, Colors("3E9A94 7CC4AE C6E8C2 FFF6D2 FFF0C4"));
        canvas.Rays(MoonX, MoonY, 1000, 12, Hex("FFFBDC", 56));
        canvas.Glow(MoonX, MoonY, 480, Hex("FFFDE6", 240), Hex("FFF4B8", 120), Hex("FFF4B8", 0));
        Peaks(canvas, Colors("A5DCBC 8ACBB0 6DB8A0 8CCBAE"));
    }

    /// <summary>
    /// Takes four colours, one for each mountain in the order of the list. Zip stops at the shorter
    /// side, so a missing colour would silently leave out a mountain. The mist follows to veil
    /// their feet.
    /// </summary>
    static void Peaks(SKCanvas canvas, SKColor[] colors)
    {
        (int, int, int, int)[] peaks = [(620, 270, 250, 360), (810, 120, 330, 520), (1020, 210, 320, 460), (40, 340, 300, 320)];
        foreach (var ((x, y, width, height), color) in peaks.Zip(colors)) canvas.MistPeak(x, y, width, height, color);
        foreach (var (x, y, half, height, alpha) in ((int, int, int, int, byte)[])[(860, 330, 380, 26, 200), (660, 430, 420, 30, 200), (60, 470, 330, 26, 190), (700, 530, 700, 80, 230)])
            canvas.MorningMist(x, y, half, height, alpha);
    }

    static void Hills(SKCanvas canvas)
    {
        // Mist goes between the hills, not over both: the first bank veils the far hill and is
        // then partly covered by the right one.
        canvas.TeaRows(Farthest);
        canvas.MorningMist(600, 690, 560, 70, 230);
        canvas.TeaRows(Right);
        canvas.MorningMist(260, 800, 620, 80, 240);
    }

    static void Garden(SKCanvas canvas)
    {
        using var lawn = Svg("M-80 850Q200 800 420 812Q700 820 860 800Q1000 790 1160 820V2240H-80Z");
        canvas.Shape(lawn, Hex("DDF2A6"), Green, Hex("55B07C"), Hex("2F8A72"));
        canvas.MorningMist(760, 812, 620, 26, 220);
        var chance = new Random(27);
        for (var i = 0; i < 70; i++)
        {
            // Each round moves 11 down, from 850 to 1609, and the tufts grow from 14 to about 28,
            // so nearer grass is larger and covers what is behind it. Light and dark patches take
            // turns.
            float x = chance.Next(1080), y = 850 + i * 11, half = chance.Next(40, 110);
            canvas.Oval(x, y, half, half * 0.16f, i % 2 == 0 ? Hex("F6FFB4", 90) : Hex("1F7A70", 46), blur: 8);
            canvas.GrassTuft(chance.Next(1080), y, 14 + i * 0.2f, Hex("5DB868"), chance);
        }
        foreach (var mound in (SKRect[])
            [new(880, 800, 950, 860), new(1040, 790, 1160, 900), new(-60, 770, 70, 850), new(950, 1100, 1140, 1230), new(-90, 1270, 90, 1390)])
            canvas.Leafage(mound, mound.Height * 0.17f, Jade);
        OpenGate(canvas);
    }

    /// <summary>What grows in the bowl.</summary>
    static void Moss(SKCanvas canvas)
    {
        // Covers the garden that was painted under the bowl; the caller's clip keeps it inside.
        canvas.Box(new(-60, 840, 1140, 1580), 0, Hex("C8E88C"), Green, Hex("6CC07C"), Hex("4CA87C"));
        var chance = new Random(27);
        for (var i = 0; i < 70; i++)
        {
            float x = chance.Next(1080), y = 880 + i * 10, half = chance.Next(40, 110);
            canvas.Oval(x, y, half, half * 0.2f, i % 2 == 0 ? Hex("F6FFB4", 100) : Hex("1F7A70", 50), blur: 8);
            canvas.GrassTuft(chance.Next(1080), y, 14 + i * 0.2f, Hex("5DB868"), chance);
        }
        foreach (var mound in (SKRect[])[new(950, 960, 1140, 1090), new(980, 1130, 1180, 1270), new(-60, 1330, 90, 1440), new(880, 880, 980, 950)]) canvas.Leafage(mound, mound.Height * 0.17f, Jade);
        // Carries on the path whose first three stones Shoreline lays: the sizes go 90, 104, 118
        // there and 130, 170 here, larger as they come nearer.
        SteppingStones(canvas, (556, 1424, 130), (560, 1516, 170));
        canvas.Drift(new(700, 1360, 800, 1420), 9, White, Hex("FFE68A"));
        canvas.Drift(new(230, 1440, 350, 1490), 9, White, Hex("FFE68A"));
    }

    /// <summary>Gates like that, says Hana. A path leads through it, up to the tea.</summary>
    static void OpenGate(SKCanvas canvas)
    {
        using var place = canvas.At(996, 908);
        var wood = Hex("B06A4E");
        using (var path = Svg("M-44 2Q-46-18-20-36Q4-54-14-76Q-24-90-4-106H3Q-8-92 4-78Q28-54 14-34Q10-18 44 2Q30 16 0 16T-44 2Z"))
        {
            canvas.ShapeLine(path, 7, Hex("3E9460", 130), blur: 3);
            canvas.Shape(path, Hex("FFF8DC"), Hex("F6DFAE"), Hex("E0BA8A"));
            canvas.GrassFringe(path, Green);
        }
        canvas.GroundShadow(0, 2, 74);
        // Both wings come from one outline, with side as the sign of x.
        foreach (var side in (int[])[-1, 1])
        {
            using var wing = Svg($"M{side * 50}-6L{side * 92} 12V-82L{side * 50}-94Z");
            canvas.Body(wing, Hex("D89A6A"));
            // The planks follow the slant of the wing: at 64 they run from about -84 to -0.4, at
            // 78 from about -80 to 5.
            foreach (var plank in (int[])[64, 78]) canvas.Straight(side * plank, -88 + (plank - 50) * 0.3f, side * plank, (plank - 50) * 0.4f - 6, 2.5f, wood);
            canvas.Rod(side * 50, 0, side * 50, -124, 13, wood);
        }
        canvas.Rod(-58, -116, 58, -116, 9, wood);
        // Fits the tea house roof onto the gate: its eaves at -190 shrink to about -80 and land
        // near -112, by the crossbeam at -116, and its 416 become 208. It comes last, since shift
        // and scale would also act on anything drawn after it.
        canvas.Translate(0, -32);
        canvas.Scale(0.5f, 0.42f);
        canvas.StrawHatRoof();
    }

    /// <summary>The guest left it like a cup: with rings, and a last sip.</summary>
    static void EmptyPond(SKCanvas canvas)
    {
        using var bed = Svg(Shore);
        canvas.Shape(bed, Hex("A98C74"), Hex("D8BC8C"), Hex("E6CF9E"));
        using (canvas.Inside(bed))
        {
            // Strokes centred on the shore, of which the clip leaves the inner half: 75, 48, 25
            // and 9 wide. They overlap, so the rings darken towards the edge.
            foreach (var (width, color) in ((int, SKColor)[])
                [(150, Hex("8A9A5A", 60)), (96, Hex("7E8A50", 70)), (50, Hex("6A6A4A", 90)), (18, Plum.WithAlpha(80))])
                canvas.ShapeLine(bed, width, color, blur: 2);
            CrackedMud(canvas);
            using var sip = Svg("M300 1132C296 1104 352 1112 384 1094C430 1078 452 1100 496 1092C548 1078 600 1088 622 1108C660 1112 668 1138 632 1146"
                + "C600 1150 590 1170 540 1164C500 1158 486 1176 436 1168C398 1172 380 1152 348 1154C322 1154 302 1148 300 1132Z");
            // The broad stroke lies under the water, which covers its inner half and leaves a damp
            // border about 17 wide.
            canvas.ShapeLine(sip, 34, Hex("8A7454", 190), blur: 5);
            canvas.Shape(sip, Hex("C8ECD0"), Hex("86C8B4"), Hex("5AA8A0"));
            canvas.Oval(520, 1112, 64, 5, White.WithAlpha(150), blur: 2);
        }
        // Outside the clip, because the bank reaches over both sides of the shore and has to cover
        // the cut edge of the bed.
        Shoreline(canvas, bed);
        var chance = new Random(8);
        foreach (var (x, y, size) in ((int, int, int)[])[(64, 936, 34), (98, 942, 20), (424, 938, 22), (70, 1130, 46), (116, 1140, 26)])
            canvas.MossGardenRock(x, y, size);
        foreach (var (x, y) in ((int, int)[])[(30, 940), (22, 1138), (640, 1128)])
            for (var blade = -16; blade <= 16; blade += 8) canvas.GrassTuft(x + blade, y, chance.Next(34, 70), Hex("B89A4E"), chance);
    }

    /// <summary>
    /// Lays out a grid of jittered corners first and then joins neighbours, so cracks that meet
    /// share the same point. The caller's clip trims what goes past the pond.
    /// </summary>
    static void CrackedMud(SKCanvas canvas)
    {
        var chance = new Random(4);
        var corners = new SKPoint[11, 19];
        // The step is added before row goes up, so it uses the height of the row just done: 846,
        // 870, 897.4. The rows grow taller and wider downwards, which makes the mud seem to lie
        // flat.
        for (var (row, y) = (0, 846f); row < 11; y += 24 + row * 3.4f, row++)
        for (var i = 0; i < 19; i++)
        {
            float width = 44 + row * 4, height = 24 + row * 3.4f;
            corners[row, i] = new(
                300 + (i - 9) * width + chance.Between(-0.4f, 0.4f) * width,
                y + ((i + row) % 2 == 0 ? 0.18f : -0.18f) * height + chance.Between(-0.34f, 0.34f) * height);
        }
        // One less than the corners in each direction, because the loop also reads the next column
        // and the next row.
        for (var row = 0; row < 10; row++)
        for (var i = 0; i < 18; i++)
        {
            if (chance.Next(6) > 0) Crack(corners[row, i], corners[row, i + 1]);
            // Joins rows at every second corner, which makes staggered cells like bricks. About
            // one in six of the cracks along a row is left out above, so that some cells run
            // together.
            if ((i + row) % 2 == 0) Crack(corners[row, i], corners[row + 1, i]);
        }

        void Crack(SKPoint from, SKPoint to) // wide where it began, and never straight
        {
            // The sway grows with the length: a crack 50 long may bend up to 8 sideways at its two
            // inner points. The ends stay exact, so that cracks still meet.
            var reach = SKPoint.Distance(from, to) * 0.16f;
            SKPoint Between(float share) => new(
                float.Lerp(from.X, to.X, share) + chance.Between(-reach, reach), float.Lerp(from.Y, to.Y, share) + chance.Between(-reach, reach) * 0.7f);
            using var line = Polyline([from, Between(0.3f), Between(0.65f), to]);
            var width = chance.Between(2.2f, 7.5f);
            // A pale line a little lower, drawn first, looks like the lit lip of the crack. The
            // shift grows with the width, so that it isn't hidden under a wide one.
            using (canvas.At(1, width * 0.7f)) canvas.ShapeLine(line, 3, Hex("FFF0CC", 130));
            canvas.ShapeLine(line, width, Hex("6E4A42", 150));
        }
    }

    static void FullPond(SKCanvas canvas)
    {
        // A light calls this directly, outside the clip that Ground sets for the empty pond, so it
        // has to clip to the bowl itself.
        using var bowl = canvas.Inside(GardenBowlArt.Inside);
        using var water = Svg(Shore);
        canvas.Shape(water, Hex("B4E8D0"), Hex("82D0BE"), Hex("4FB4A8"), Hex("2F9098"));
        using (canvas.Inside(water))
        {
            canvas.Oval(440, 960, 240, 56, Hex("7A6A5E", 120), blur: 16);
            var chance = new Random(5);
            for (var i = 0; i < 60; i++)
            {
                // Runs from 0 at the far shore to almost 1, and moves the ripples from 856 to
                // about 1230 while they grow longer and thicker.
                var near = i / 60f;
                var half = (16 + 34 * near) * chance.Between(0.5f, 1.2f);
                canvas.Oval(chance.Next(-20, 780), 856 + near * 380, half, 1.5f + 2 * near, Mist.WithAlpha((byte)chance.Next(70, 190)));
            }
            canvas.MorningMist(120, 880, 330, 22, 210);
        }
        // The water has covered the inner half of the bank and the first stones, so they are drawn
        // again. The same outline and seed put every rock back where it was.
        Shoreline(canvas, water);
        foreach (var (x, y, size) in ((int, int, int)[])[(60, 1130, 120), (460, 1080, 70), (520, 1180, 60), (40, 980, 70)])
            canvas.LotusLeaf(x, y, size, Hex("5DBB7C"));
    }

    /// <summary>
    /// The bank is built from strokes on one outline: a blurred shadow below, the sand, a bright
    /// line shifted up, and a dark one that is clipped to the inside as depth. Then rocks and
    /// stones go on top.
    /// </summary>
    static void Shoreline(SKCanvas canvas, SKPath shore)
    {
        using (canvas.At(0, 5)) canvas.ShapeLine(shore, 24, Hex("2C7A56", 130), blur: 5);
        canvas.ShapeLine(shore, 15, Hex("D6C496"));
        using (canvas.At(-1, -3)) canvas.ShapeLine(shore, 6, Hex("FBF0CC"));
        using (canvas.Inside(shore)) using (canvas.At(0, 10)) canvas.ShapeLine(shore, 18, Hex("1B5A66", 90), blur: 6);
        using var edge = new SKPathMeasure(shore);
        var chance = new Random(11);
        // Walks along the shore in steps of 20 to 119 and sets a rock at each stop. Those at x -40
        // or less are skipped as out of view.
        for (var way = 0f; way < edge.Length; way += chance.Next(20, 120))
        {
            edge.GetPosition(way, out var spot);
            // Rocks grow with their nearness: the factor is 0.8 at y 880 and 1.25 at y 1375.
            if (spot.X > -40) canvas.MossGardenRock(spot.X, spot.Y, chance.Next(26, 60) * spot.Y / 1100);
        }
        SteppingStones(canvas, (380, 1226, 90), (470, 1300, 104), (556, 1370, 118));
    }

    /// <summary>Worn smooth, with moss where nobody steps.</summary>
    static void SteppingStones(SKCanvas canvas, params (int X, int Y, int Size)[] stones)
    {
        // The stones are laid first, all at once; the loop then goes over them again for light,
        // specks and moss.
        canvas.MossGardenStones(stones);
        foreach (var (x, y, size) in stones)
        {
            using var place = canvas.At(x, y, scale: size / 100f);
            using var top = Svg("M-50 0A50 18 0 0 1 50 0A50 18 0 0 1-50 0Z");
            using (canvas.Inside(top))
            {
                canvas.Oval(14, 9, 46, 13, Hex("8C6A94", 70), blur: 7);
                canvas.Oval(-14, -8, 34, 8, Hex("FFF8EC", 210), blur: 5);
                // Seeded by its place, so a stone keeps its specks at each drawing while another
                // one gets its own: (380, 1226) uses 1606. Moving a stone changes them.
                var chance = new Random(x + y);
                for (var i = 0; i < 16; i++) canvas.Oval(chance.Next(-42, 43), chance.Next(-14, 15), chance.Between(1, 2.6f), 1, Hex("A88498", 130));
            }
            foreach (var (turn, half) in new[] { (160, 9), (196, 7), (138, 6), (20, 7) })
            {
                // A point on a circle of 47, pressed to 0.38 of its height, about 18, which is the
                // half height of the stone's top. So the moss sits on the rim.
                var edge = OnCircle(0, 0, 47, turn);
                canvas.Oval(edge.X, edge.Y * 0.38f + 2, half, half * 0.44f, Hex("4E8E54"));
                canvas.Oval(edge.X - 1, edge.Y * 0.38f, half * 0.7f, half * 0.26f, Hex("82BC62"));
            }
        }
    }

    static void Foreground(SKCanvas canvas)
    {
        // The left hill and its mist come before the right one, which overlaps them.
        canvas.TeaRows(FrontLeft);
        canvas.MorningMist(420, 1760, 600, 90, 110);
        canvas.TeaRows(FrontRight);
        canvas.MorningMist(100, 1640, 420, 34, 130);
        canvas.Box(new(0, 1600, 1080, SceneFrame.Bottom), 0, Hex("0E5470", 0), Hex("0E5470", 120), Hex("123E66", 170)); // the sun isn't over the hill yet
    }

    static void LateBlossom(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(790, 880);
        canvas.GroundShadow(0, 0, 70);
        canvas.CherryWood(
            "M-30 4Q4-50-14-104Q-46-150-96-166L-92-180Q-40-170-6-134Q0-190-28-246L-14-250Q20-200 20-148Q52-180 84-224L96-216Q74-150 32-108Q10-50 36 4Z");
        canvas.RootedInMoss(40);
        // A worn tree shows bare twigs and a clock on two ribbons, and ends there; the clouds of
        // blossom would hide both.
        if (isWorn)
        {
            foreach (var twig in Twigs) canvas.BuddingTwig(twig);
            foreach (var side in (int[])[-9, 9]) canvas.Straight(-62, -164, -62 + side, -112, 4, Hex("FFE6B0"));
            canvas.Thing("alarm-clock", -62, -88, 70, shadow: 4);
            return;
        }
        SKRect[] crowns = [Around(-84, -186, 130, 84), Around(72, -212, 130, 96), Around(22, -150, 100, 56), Around(-14, -272, 170, 104)];
        foreach (var crown in crowns) canvas.CherryCloud(crown, 24);
    }

    /// <summary>It pours as long as somebody is thirsty.</summary>
    static void Teapot(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(790, 1146, scale: 1.42f);
        // Drawn inside the scale of 1.42, so the stone of 190 is about 270 wide in the scene.
        SteppingStones(canvas, (0, 2, 190));
        canvas.GoldSeamTeapot(0, 0, isWorn);
        if (isWorn) return;
        using SKPath tea = Svg("M-130-124Q-122-141-107-136Q-120-122-124-94Q-127-64-127 4H-137Q-138-78-135-104Q-133-120-129-125Z"), glint = Svg("M-124-128Q-131-103-132-8");
        canvas.Shape(tea, Hex("C8E45C"), Hex("A4CC40"), GoldSeamTeapotArt.Tea);
        canvas.ShapeLine(glint, 2.5f, Hex("FBFFD8", 220));
        // Rings where the stream ends, at (-132, 4). They fade as they widen, from an alpha of 255
        // at 14 to 110 at 40.
        foreach (var (half, alpha) in ((int, int)[])[(40, 110), (27, 170), (14, 255)]) canvas.OvalLine(-132, 4, half, half * 0.24f, 3, Hex("F6FFB0", (byte)alpha));
    }

    static void Swan(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn) canvas.RoseSwan(262, 1124, 196, isPlumed: true);
        else
        {
            // Moves hay and plume together to where the swan would be: the hay to (262, 1130), the
            // tip of the quill to (242, 1104).
            canvas.Translate(10, 104);
            canvas.Hay(252, 1026, 160);
            Plume(canvas, 232, 1000);
        }
    }

    /// <summary>(x, y) is the tip of its quill.</summary>
    static void Plume(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, 34);
        using var vane = Svg("M-3-18C-26-30-34-62-28-86L-20-78L-26-98C-20-124-4-140 14-148C26-124 28-92 22-66L13-72L18-52C14-34 8-24 3-18Z");
        using (canvas.At(4, 5)) canvas.ShapeLine(vane, 6, Plum.WithAlpha(120), blur: 3);
        canvas.Shape(vane, White, Hex("FFFDF8"), Hex("D8DCF4"));
        using var quill = Svg("M0 6Q-6-70 12-142");
        using (canvas.Inside(vane))
            for (var up = 24; up < 140; up += 9)
                foreach (var side in (int[])[-1, 1]) canvas.Straight(-3 + up * 0.06f, -up, -3 + up * 0.06f + side * 32, -up - 26, 2, Hex("8E96CC", 150));
        canvas.ShapeLine(quill, 5, Hex("F0C890"));
    }

    static void PinkLotus(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(600, 1284, scale: 0.76f);
        using var faded = canvas.Weathered(isWorn);
        canvas.LotusLeaf(-34, 8, 110, Hex("58B878"));
        canvas.LotusLeaf(46, 10, 96, Hex("7CCB7A"));
        if (isWorn) canvas.Rod(0, 0, 10, -50, 9, Hex("6FAE5E"));
        // The wilted flower hangs at the top of the bent stem, smaller and turned by 50. Its
        // middle petal comes last, to lie over the other two.
        if (!isWorn) LotusFlower(canvas, 0, 0, 1);
        else using (canvas.At(10, -46, 50, 0.7f)) foreach (var turn in (int[])[-12, 12, 0]) Petal(canvas, turn, 1);
    }

    static void LotusFlower(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        // The order makes the flower: long petals first as the back, shorter ones over them in
        // front. Length scales the whole petal, so 1.25 is 127.5 long and broader as well.
        foreach (var (turn, length) in ((int, float)[])
            [(-62, 1.1f), (62, 1.1f), (-36, 1.2f), (36, 1.2f), (0, 1.25f), (-84, 0.95f), (84, 0.95f), (-50, 0.9f), (50, 0.9f), (-20, 0.86f), (20, 0.86f)])
            Petal(canvas, turn, length);
    }

    static void Petal(SKCanvas canvas, int turn, float length)
    {
        // A petal grows upwards from (0, 0), so turning it about that point fans the petals out
        // from one heart.
        using var place = canvas.At(0, 0, turn, length);
        using var petal = Svg("M0 0C-32-28-28-74 0-102C28-74 32-28 0 0Z");
        using (canvas.At(3, 4)) canvas.Shape(petal, Hex("A82C78", 120), Hex("A82C78", 60));
        canvas.Soft(petal, Hex("FF82B4"), 11);
        // The shadow is drawn before this clip because it has to fall outside the petal; the
        // blurred colours after it must not.
        using var clip = canvas.Inside(petal);
        canvas.Oval(0, -8, 26, 40, Hex("FFF0D8", 210), blur: 12);
        canvas.Oval(0, -104, 20, 22, Hex("F0408C", 190), blur: 9);
        canvas.Oval(-8, -66, 5, 22, White.WithAlpha(150), blur: 4);
    }

    static void WhisperingBamboo(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(256, 1424, scale: 1.14f);
        // The stems are written around a foot at (247, 1284). This shift brings the foot to the
        // place set above, so the scale acts from the ground up.
        canvas.Translate(-247, -1284);
        using var faded = canvas.Weathered(isWorn);
        canvas.GroundShadow(247, 1284, 66);
        // Worn stems lean 1.6 times as far: -34 becomes -54.4.
        foreach (var (x, lean, height) in ((int, int, int)[])[(224, -34, 178), (272, 30, 164), (248, 2, 212)])
            canvas.BentBamboo(x, 1284, isWorn ? lean * 1.6f : lean, height, 13, isWorn ? Hex("E0B85A") : Hex("A4DE4E"), isWorn);
        if (!isWorn) foreach (var (i, color) in Wishes.Index())
        {
            // The product is taken before the remainder, so the slips hang 0, 23, 6, 29 and 12
            // lower, in an uneven row, while their tilt goes evenly from 12 to -12.
            using var wish = canvas.At(196 + i * 26, 1126 + i * 23 % 40, 12 - i * 6);
            canvas.Box(new(-8, 0, 9, 54), 2, Plum.WithAlpha(80));
            canvas.Box(new(-9, -2, 8, 51), 2, color.Lighter(0.3f), color);
        }
    }

    /// <summary>They stand all along the way, so that nobody who comes at night has to ask.</summary>
    static void SmallLanterns(SKCanvas canvas)
    {
        // Listed from far to near, so that a nearer lantern covers a farther one. Size follows y:
        // 0.67 at 1000 and 1.04 at 1566.
        foreach (var (x, y) in ((int, int)[])
            [(966, 1000), (1056, 1110), (1040, 1330), (40, 1370), (930, 1470), (150, 1474), (800, 1534), (310, 1546), (560, 1566)])
            SmallLantern(canvas, x, y, y / 1500f);
    }

    static void SmallLantern(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        // From here on, the light on the ground, the stick and the halo come before the paper
        // body, and the bright core goes over it.
        canvas.Oval(0, 2, 62, 19, Hex("FFD880", 130), blur: 10);
        canvas.Rod(0, 0, 0, -46, 5, Hex("9A5A48"));
        canvas.Glow(0, -56, 58, Hex("FFE49A", 200), Hex("FFB060", 80), Hex("FFB060", 0));
        canvas.SoftOval(0, -56, 17, 18, Hex("FF8A5A"), 5);
        canvas.Glow(0, -54, 15, Hex("FFFBD8"), Hex("FFE08A", 200), Hex("FFC060", 0));
        foreach (var cap in (int[])[-73, -39]) canvas.Box(Around(0, cap, 17, 5), 2, Hex("8A3A40"));
    }

    static void WelcomeLantern(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(898, 1458, scale: 1.2f);
        // Puts the foot of the post, (892, 1294), at the place set above; the lantern's hook at
        // (842, 1094) comes to (838, 1218).
        canvas.Translate(-892, -1294);
        canvas.GroundShadow(892, 1294, 30);
        canvas.Rod(892, 1292, 892, 1076, 15, Hex("B06A4E"));
        canvas.Rod(808, 1090, 912, 1090, 11, Hex("B06A4E"));
        // Opened after post and arm are drawn, so the fading takes in the lantern alone.
        using var faded = canvas.Weathered(isWorn);
        canvas.TasselLantern(842, 1094, 140, ShrineBuildings.Vermilion, !isWorn, glow: 62);
    }
}
