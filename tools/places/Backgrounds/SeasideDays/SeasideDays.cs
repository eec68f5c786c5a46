/*
 * Composes five seaside pictures out of the drawing methods around it. Each entry in All pairs two
 * painters: the first lays a backcloth and builds the scene on it, the second paints further
 * things without a backcloth. Everything goes from back to front, as later strokes simply cover
 * earlier ones, so the order of calls is part of the picture. Chance comes only from generators
 * with fixed seeds, so a scene scatters its details the same way on each run.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>One day by the sea, from dawn to midnight, at five places that each have something to tell.</summary>
static class SeasideDays
{
    /// <summary>
    /// Static fields are set in the order they are written, so the colours below don't exist yet
    /// when this array is made. That works as long as the painters are only stored here and run
    /// later; one that ran at once would find Spectrum null.
    /// </summary>
    public static readonly Background[] All =
    [
        new(RainbowBay, Dune),
        new(GullsView, GullAndSail),
        new(SnailPier, SnailInBoat),
        new(WhaleTown, LanternsAndCat),
        new(NoonLight, GuestsAtNoon),
    ];

    static readonly SKColor Coral = Hex("FF6F66"), Teal = Hex("35BDB4"), Gold = Hex("FFC84E");

    /// <summary>
    /// The lengths matter: each row of seven huts takes the whole Spectrum by index, the beach ball
    /// needs its first five, and the parasols pick from Sweets with 0 to 4.
    /// </summary>
    static readonly SKColor[] Spectrum = Colors("FF7A8A FFA46A FFD25E 7CD48C 5CC4DC 7C98F0 C08CF0"), Sweets = Colors("FF6F66 FFB83E 35BDB4 FF8FB4 7C98F0");

    /// <summary>
    /// NightHorizon is read both by the night scene and by the noon that is laid over it, so the
    /// two seas meet at one height.
    /// </summary>
    const float EveningHorizon = 580, Waterline = 1350, NightHorizon = 740;

    /// <summary>
    /// The glow, the beam and the cut-out of the noon all start from this point. It lies 340 above
    /// the foot of the lighthouse in NoonLight, so moving the tower means moving it as well.
    /// </summary>
    static readonly SKPoint Lamp = new(540, 452);

    /// <summary>A rainbow came down at dawn, and went on as beach huts all around the bay.</summary>
    static void RainbowBay(SKCanvas canvas)
    {
        const float horizon = 690;
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("4C8CF0 6CB0F6 94C4F8 CCB4F0 FFA8C4 FFB898"));
        canvas.Rays(700, horizon - 10, 1200, 18, Hex("FFFBE0", 54));
        canvas.Glow(700, horizon - 10, 460, Hex("FFE8A8"), Hex("FFD090", 150), Hex("FFB0A0", 50), Hex("FFB0A0", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(960, 90, 560), (90, 190, 480), (400, -110, 420), (960, 700, 360), (260, 706, 300)])
            canvas.Billow(x, foot, width, Hex("FFFAF4"), Hex("E8A4CC"));
        // Its feet are 20 below the horizon, so the water painted next hides their ends.
        Rainbow(canvas, 560, horizon + 20, 430);
        canvas.OpenWater(horizon, Colors("FFB4A0 D4B4C8 80BCD4 3CB4CC 34B4C4 58CCC4 A4E8D0"), White.WithAlpha(100));
        canvas.LightRoad(700, horizon, 1300, 200, Hex("FFF4D0", 230));
        // The mirror line is where the rainbow's feet stand. The lambda's canvas hides the outer
        // one, and the drawing must go to that one.
        canvas.Reflection(horizon + 20, 100, canvas => Rainbow(canvas, 560, horizon + 20, 390), height: 1); // the bay has seen it, too
        using var beach = Svg("M-40 716Q120 712 190 724Q262 742 240 806Q196 890 222 1000Q236 1120 330 1196Q440 1264 600 1264Q770 1264 846 1186Q930 1100 900 990Q862 850 880 784Q906 736 1120 736V2200H-40Z");
        // Both foam lines are centred on the outline and come before the sand, which then covers
        // their inner half: of 60, about 30 stay visible on the water.
        canvas.ShapeLine(beach, 60, Hex("B8FFE8", 130), blur: 18);
        canvas.ShapeLine(beach, 18, White.WithAlpha(230), blur: 2);
        canvas.Shape(beach, Colors("FFD8B0 FCCC9C F6BA8C F4B288 F8BC8C FFCC9C FFD4A8"));
        using (canvas.Inside(beach))
        {
            canvas.SandHollows(1300, Hex("FFE8C4"), Hex("D08070"));
            // The same outline again, this time clipped to the inside, so the damp rim darkens
            // only the sand.
            canvas.ShapeLine(beach, 46, Hex("B86C64", 110), blur: 12);
        }
        (float X, float Foot, float Width)[] left = [(190, 740, 32), (160, 764, 46), (132, 802, 66), (110, 860, 88), (92, 950, 116), (100, 1090, 130), (124, 1352, 166)],
            right = [(928, 746, 30), (956, 770, 44), (982, 810, 62), (1000, 868, 84), (1010, 960, 112), (990, 1100, 130), (950, 1356, 170)];
        // The rows are listed from the far end to the near one, with growing feet and widths, so
        // each hut may cover the one behind it. The colours run in opposite directions: the
        // farthest hut on the left takes index 0, the farthest on the right index 6.
        foreach (var (i, (x, foot, width)) in left.Index()) canvas.BeachHut(x, foot, width, Spectrum[i], -1);
        foreach (var (i, (x, foot, width)) in right.Index()) canvas.BeachHut(x, foot, width, Spectrum[6 - i], 1);
        canvas.Falloff(new(640, 800), 1500, "FFFFFF FFFFFF FFFAF8 FCE4EC E0C0E4");
    }

    /// <summary>Where one lies and looks at it. The youngest hut is still of sand.</summary>
    static void Dune(SKCanvas canvas)
    {
        canvas.Pennants(new(540, -330), new(1110, 90), 75, 66, Spectrum);
        canvas.FestivalBalloon(180, 246, 156, Spectrum);
        // The hut is painted in its usual colours on a layer of its own, and the matrix recolours
        // that layer when Restore lays it down. White becomes about (1, 0.84, 0.62) and black
        // (0.26, 0.1, 0.04), so light and shade survive as tones of sand. Alpha is kept, so
        // nothing around the hut is tinted.
        using (var sand = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0.3f, 0.4f, 0.1f, 0, 0.26f, 0.24f, 0.4f, 0.1f, 0, 0.1f, 0.16f, 0.32f, 0.1f, 0, 0.04f, 0, 0, 0, 1, 0]) })
        {
            canvas.SaveLayer(sand);
            canvas.BeachHut(742, 1362, 92, Spectrum[2], 1);
            canvas.Restore();
        }
        canvas.DeckChair(740, 1530, 130, Teal, hasCloth: true);
        using (canvas.At(450, 1334, scale: 1.4f)) canvas.PeekingDog();
        // One generator serves all tussocks in turn, so adding or moving an entry changes the
        // grass of those after it.
        var chance = new Random(5);
        foreach (var (x, y, size) in ((int, int, int)[])[(24, 1700, 150), (1064, 1650, 170), (1010, 1850, 230), (60, 1880, 260), (250, 2010, 220), (900, 2060, 280), (40, 2140, 300)])
        {
            canvas.Tussock(x, y, size, chance);
            // The colour hangs on x: 24 is a multiple of 4 and gets pink, 1010 isn't and gets
            // violet. Shifting a tussock by a few units can change its flowers.
            canvas.FlowersInGrass(x + size * 0.2f, y + size * 0.04f, size * 0.9f, size * 0.26f, size * 0.12f, x % 4 == 0 ? Hex("FF86B0") : Hex("C89CF8"), Hex("8CC46C"));
        }
        canvas.SeaStar(470, 1880, 30, Coral, turn: 12);
        canvas.BeachBall(620, 1904, 28, Spectrum);
    }

    /// <summary>What a gull sees at noon: the sea washes up lace, and somebody has scattered sweets on the sand.</summary>
    static void GullsView(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1500, Colors("1058B4 1878CC 2098D8 2CB0D8 34BCD8"));
        // Negative distances lie out at sea. The bands go from deep water to shallow, each lighter
        // than the last and blurred into it.
        foreach (var (inland, width, color) in ((int, int, string)[])[(-520, 300, "20A0D8"), (-330, 260, "2CBCD8"), (-160, 230, "58D4D4"), (-50, 130, "98ECD8")])
            using (var depth = Shore(inland)) canvas.ShapeLine(depth, width, Hex(color, 200), blur: 55);
        foreach (var (x, y, half) in ((int, int, int)[])[(150, 330, 130), (420, 130, 90), (60, 760, 90), (560, 420, 70)])
            canvas.Oval(x, y, half, half * 0.6f, Hex("0C58A4", 120), blur: 26);
        // Crests fade with distance from the beach: at -980 the alpha is 130 - 81 = 49, at -280 it
        // is 130 - 23 = 107. The sum must stay between 0 and 255 to survive the cast.
        foreach (var inland in (int[])[-980, -860, -730, -610, -490, -380, -280])
            using (var swell = Shore(inland)) BrokenCrest(canvas, swell, 7, White.WithAlpha((byte)(130 + inland / 12)), 170);
        using var sand = Shore(0);
        canvas.Shape(sand, Colors("F0B47C F2B880 F0B078 F4B880"));
        // The clip keeps the tracks and the wet edge off the water.
        using (canvas.Inside(sand))
        {
            TrackedSand(canvas);
            canvas.ShapeLine(sand, 150, Hex("B4705C", 120), blur: 22);
        }
        // This comes after the sand, because the last line, at 0, runs along the sand's own edge
        // and has to lie on top of it.
        foreach (var (inland, width, alpha) in ((int, int, byte)[])[(-190, 9, 130), (-96, 13, 190), (0, 24, 250)])
            using (var foam = Shore(inland)) LaceOfFoam(canvas, foam, width, White.WithAlpha(alpha));
        canvas.SailFromAbove(250, 560, 1.5f, -32, Coral);
        canvas.Towel(960, 1010, 0.8f, 24, Teal);
        // The last number is an index into Sweets.
        foreach (var (x, y, radius, color) in ((int, int, int, int)[])[(980, 900, 92, 0), (770, 1170, 66, 2), (1000, 1250, 100, 4), (560, 1330, 78, 1)])
            canvas.ParasolFromAbove(x, y, radius, Sweets[color]);
        // Towels go before the large parasols, which may then cover them.
        canvas.Towel(700, 1900, 1.5f, -18, Hex("7C98F0"));
        canvas.Towel(390, 1870, 1.3f, 12, Coral);
        canvas.SwimRing(560, 2050, 74);
        canvas.ParasolFromAbove(960, 1960, 220, Sweets[0]);
        canvas.ParasolFromAbove(150, 1930, 160, Sweets[3]);
        canvas.ParasolFromAbove(330, 2150, 130, Sweets[1]);
        canvas.ParasolFromAbove(1050, 1640, 100, Sweets[2]);
    }

    /// <summary>
    /// The gull comes last, as it flies above everything. Its wings are 392 units wide, so 0.74
    /// makes it about 290.
    /// </summary>
    static void GullAndSail(SKCanvas canvas)
    {
        canvas.SailFromAbove(170, 130, 1.45f, 18, Gold);
        canvas.SailFromAbove(840, 100, 1, -24, Hex("FF8FB4"));
        canvas.GullFromAbove(250, 1300, 0.74f, -16);
    }

    /// <summary>A pier that has curled up like a snail to watch the sun go home.</summary>
    static void SnailPier(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, EveningHorizon, Colors("44208C 8430A0 C83C8C F4606C FF9450 FFCC68"));
        canvas.Rays(540, EveningHorizon - 30, 1200, 22, Hex("FFE890", 54));
        canvas.Glow(540, EveningHorizon - 30, 560, Hex("FFDC78"), Hex("FFB850", 170), Hex("FF8A50", 60), Hex("FF8A50", 0));
        // The sun's middle is 46 above the horizon and its radius 124, so it reaches 78 below. The
        // water painted later hides that part, and the sun seems to set.
        canvas.Disc(540, EveningHorizon - 46, 124, Hex("FFE890"), Hex("FFB83C"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(70, 210, 520), (1010, 190, 560), (980, -130, 420), (90, 590, 380), (1010, 600, 420)])
            canvas.Billow(x, foot, width, Hex("FFC088"), Hex("A03C90"));
        canvas.OpenWater(EveningHorizon, Colors("FFAC58 F08060 C45C80 8C4498 5840A0 4440A0 34348C"), Hex("FFC488", 110));
        canvas.LightRoad(540, EveningHorizon, 2000, 300, Hex("FFE8A0", 230));
        // The pier needs the finished water beneath it, and the boats after it lie in front.
        canvas.CurledPier(EveningHorizon);
        canvas.RowingBoat(700, 1902, 0.76f, Teal, isLit: false, turn: 3);
        canvas.RowingBoat(620, 2134, 1, Gold, isLit: false, turn: 3);
        foreach (var (x, y, size) in ((int, int, float)[])[(210, 450, 1.2f), (290, 410, 0.8f), (850, 480, 1)]) canvas.FarGull(x, y, size);
    }

    /// <summary>Somebody knows him, and comes for a visit.</summary>
    static void SnailInBoat(SKCanvas canvas)
    {
        using (canvas.At(200, 110, 6, 1.2f)) canvas.Dove(hasLetter: true);
        using var way = canvas.At(150, 1362); // to the pier
        // Mirrored after the move, so the boat turns around on the spot at x = 150 and its
        // passenger with it. The tilt of -3 is mirrored as well.
        canvas.Scale(-1, 1);
        // RowingBoat calls this between the inside of the boat and its hull, so the numbers are in
        // the boat's units and the hull hides whatever sits below its rim.
        canvas.RowingBoat(0, 0, 1.1f, Coral, isLit: true, turn: -3, () =>
        {
            using var seat = canvas.At(-10, -30, scale: 0.74f);
            canvas.RacingSnail();
        });
    }

    /// <summary>The town by the harbour was built on the back of a whale, who sleeps on.</summary>
    static void WhaleTown(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, Waterline, Colors("24246C 342C88 5C3C9C A0549C E87C94 FFB48C"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 330), 80);
        canvas.Glow(800, Waterline - 60, 620, Hex("FFE0A0", 230), Hex("FFA880", 120), Hex("FF9890", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(940, 300, 360), (110, 420, 320), (620, 920, 420), (1040, 930, 380)])
            canvas.Billow(x, foot, width, Hex("FFB8A0"), Hex("74489C"));
        // Recorded once and played twice, so the town and its reflection are sure to match.
        using var town = NightRevealArt.Recorded(canvas =>
        {
            using var place = canvas.At(0, Waterline - 934 * 0.86f, scale: 0.86f);
            canvas.SleepingWhale();
        });
        canvas.OpenWater(Waterline, Colors("F08C84 A04498 4838A8 2C3C9C 283890 243080 202C78"), Hex("FFB8B0", 70));
        // The reflection has to come after the water, which would cover it, and before the town.
        // The pale streak that follows the town lies along the line where the two meet.
        canvas.Reflection(Waterline, 100, canvas => canvas.DrawPicture(town), height: 0.72f);
        canvas.DrawPicture(town);
        canvas.Oval(396, Waterline + 4, 360, 7, Hex("FFE0D0", 170), blur: 4);
        foreach (var (x, y) in ((int, int)[])[(220, 1370), (320, 1388), (404, 1370), (510, 1390), (594, 1372)]) canvas.LampReflection(x, y, Hex("FFD070"));
    }

    /// <summary>Who comes home late finds a light, and one of the lanterns is the whale himself.</summary>
    static void LanternsAndCat(SKCanvas canvas)
    {
        foreach (var (x, y, size, color) in ((int, int, int, string)[])[(852, 74, 96, "F080B8"), (1010, 236, 110, "FFB850"), (700, -130, 80, "FF7A70")])
        {
            // Each string runs from the top edge of the scene to the lantern's y and is painted
            // first, so the lantern covers its end.
            canvas.Straight(x, SceneFrame.Top, x, y, 2.5f, Hex(color).Mix(Shadow, 0.5f));
            canvas.PaperLantern(x, y, size, Hex(color));
        }
        WhaleLantern(canvas, 16, 224);
        // The boats are listed from the farthest to the nearest, so a nearer one covers what it
        // overlaps.
        canvas.RowingBoat(930, 1362, 1.1f, Teal, isLit: true, turn: 2, () =>
        {
            using var seat = canvas.At(-14, -24, scale: 0.52f);
            canvas.SingingCat();
        });
        canvas.RowingBoat(850, 1522, 0.94f, Hex("FFB850"), isLit: true, turn: -3);
        canvas.RowingBoat(660, 1902, 0.76f, Coral, isLit: false, turn: 3);
        canvas.RowingBoat(400, 2134, 1, Teal, isLit: false, turn: 3);
        foreach (var (x, y, size) in ((int, int, int)[])
            [(40, 1606, 62), (1044, 1596, 58), (36, 1812, 72), (1046, 1806, 68), (180, 1896, 58), (920, 1900, 62), (140, 2130, 76), (880, 2126, 80)])
            canvas.LotusLight(x, y, size);
    }

    /// <summary>Of paper, 300 wide; (x, y) is its lower left corner.</summary>
    static void WhaleLantern(SKCanvas canvas, float x, float y)
    {
        const float size = 0.28f;
        canvas.Glow(x + 150, y - 70, 240, Hex("FFD080", 170), Hex("FF9C60", 70), Hex("FF9C60", 0));
        foreach (var aside in (int[])[60, 268]) canvas.Straight(x + aside, SceneFrame.Top, x + aside, y - 90, 2.5f, Hex("FFD8B0"));
        using var place = canvas.At(x, y - 934 * size, scale: size);
        canvas.SleepingWhale();
        // These numbers are in the whale's units: after scaling, the glow's middle is about 92
        // right of x and 38 above y, with a radius of 106.
        canvas.Glow(330, 800, 380, Hex("FFE9A0", 130), Hex("FFC070", 60), Hex("FFC070", 0)); // its candle
    }

    /// <summary>Where the light of this tower falls, it is noon.</summary>
    static void NoonLight(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, NightHorizon, Colors("101850 182468 20388C 3454A4 6478C0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 600), 110);
        foreach (var (x, foot, width) in ((int, int, int)[])[(60, 150, 460), (1030, 80, 520), (980, 740, 380), (80, 750, 420)])
            canvas.Billow(x, foot, width, Hex("7C94E0"), Hex("20347C"));
        canvas.OpenWater(NightHorizon, Colors("4C68B8 2C4C9C 24408C 1C3480 182C74 182C74"), Hex("9CBCF8", 60));
        canvas.RowingBoat(80, 1240, 0.9f, Hex("7C78E8"), isLit: true);
        canvas.RowingBoat(1000, 1010, 0.7f, Coral, isLit: true);
        // The day covers the night's water and boats wherever the beam falls, so it must follow
        // them; the island and the tower stand in front of both.
        LandAtNoon(canvas);
        canvas.Oval(540, 866, 198, 20, Hex("D8FFF4", 220), blur: 5);
        canvas.Ledge(540, 794, 196, 72, Hex("8CCC7C"), Colors("B8E88C 3C9C7C"));
        // The tower's own beams are switched off, since LandAtNoon has already painted one.
        using (canvas.At(540, 792, scale: 0.88f)) canvas.Lighthouse(isLit: true, hasBeams: false);
        canvas.Glow(Lamp.X, Lamp.Y, 300, Hex("FFF8C8", 200), Hex("FFD880", 80), Hex("FFD880", 0));
    }

    /// <summary>Whoever is awake bathes there. Beside it, even the clouds sleep.</summary>
    static void GuestsAtNoon(SKCanvas canvas)
    {
        using (canvas.Dimmed(Hex("A8B4F0"))) canvas.SleepingCloud(180, 196, 270);
        using (canvas.At(370, 1372, scale: 0.9f)) canvas.LeapingDolphin();
        using (canvas.At(690, 1510, scale: 0.76f))
        {
            canvas.Oval(0, 20, 130, 34, Hex("0D6E9E", 120), blur: 9);
            // This moves nothing. It only bounds the flattening below, so the ring becomes an oval
            // while the turtle keeps its shape.
            using (canvas.At(0, 0))
            {
                canvas.Scale(1, 0.4f); // it floats
                canvas.SwimRing(0, 0, 130);
            }
            canvas.RoundTurtle(Hex("FF9A5C"), Hex("7CCC70"));
        }
        foreach (var (x, y) in ((int, int)[])[(500, 1904), (580, 1908), (660, 2140)])
            using (canvas.At(x, y, scale: 0.74f)) canvas.PaddlingDuck(Gold);
    }

    /// <summary>
    /// Spectrum runs from the outside in, at steps of 18: for a radius of 430 the last band has
    /// 322. Bands are 20 wide, so neighbours overlap by 2 and leave no gap. They are painted opaque
    /// on a layer, which is then made translucent and blurred as a whole; translucent bands would
    /// show a seam at each overlap.
    /// </summary>
    static void Rainbow(SKCanvas canvas, float x, float y, float radius)
    {
        using var air = new SKPaint { Color = White.WithAlpha(165), ImageFilter = SKImageFilter.CreateBlur(5, 5) };
        using var place = canvas.At(x, y);
        canvas.Scale(1, 0.8f);
        canvas.SaveLayer(air);
        foreach (var (i, color) in Spectrum.Index()) canvas.Arc(radius - i * 18, 180, 180, 20, color);
        canvas.Restore();
    }

    /// <summary>A dog has been happy there.</summary>
    static void TrackedSand(SKCanvas canvas)
    {
        // Patches and grains draw from one generator, so changing the number of patches also moves
        // every grain.
        var chance = new Random(9);
        for (var i = 0; i < 60; i++)
            canvas.Oval(chance.Next(1080), chance.Next(600, 2200), chance.Next(40, 130), chance.Next(30, 90), i % 2 == 0 ? Hex("FFD8A0", 80) : Hex("D08C64", 60), blur: 26);
        for (var i = 0; i < 700; i++)
            canvas.Disc(chance.Next(1080), chance.Next(600, 2160), chance.Between(1, 3), i % 3 > 0 ? Hex("FFE4BC", 200) : Hex("B06C58", 130));
        // The run starts and ends beyond the sides of the picture, so the tracks seem to go on.
        using var run = Svg("M1100 760Q900 860 860 1040T620 1190Q420 1260 450 1500T260 1760Q160 1840 -40 1800");
        canvas.Tracks(run, 17, Hex("A86450", 130));
    }

    /// <summary>All land beyond a line that runs along the shore, so far inland.</summary>
    static SKPath Shore(float inland)
    {
        List<SKPoint> line = [];
        // With 0 inland the line falls from about (1728, 20) to (-972, 2270), well past both sides
        // of the picture.
        for (var along = -0.6f; along <= 1.9f; along += 0.01f)
        {
            // Two waves move the line by up to 66 either way. Their phase depends on the distance
            // inland, so lines far apart are no copies of each other, while the same distance
            // gives the same line again. (0.62, 0.78) is nearly of length 1 and square to the
            // shore, so inland counts roughly in units of the picture.
            var wash = inland + 46 * MathF.Sin(along * 13 + inland * 0.004f) + 20 * MathF.Sin(along * 31 + inland * 0.02f);
            line.Add(new(1080 - along * 1080 + wash * 0.62f, 560 + along * 900 + wash * 0.78f));
        }
        // Two corners far below close the line into an area that can be filled or used as a clip.
        return Polygon([.. line, new(-1200, 3400), new(2600, 3400)]);
    }

    /// <summary>It comes and goes along the line.</summary>
    static void BrokenCrest(SKCanvas canvas, SKPath line, float width, SKColor color, float length)
    {
        using var paint = Strokes.Line(width, color);
        // The inner effect works first: the line is cut into dashes, then their corners are
        // rounded. For 170 the pattern is 170 on, 119 off, 68 on, 187 off, which repeats after
        // 544. The alpha also sets where it starts, so crests of different strength don't break
        // side by side.
        paint.PathEffect = SKPathEffect.CreateCompose(SKPathEffect.CreateCorner(30), SKPathEffect.CreateDash([length, length * 0.7f, length * 0.4f, length * 1.1f], color.Alpha * 7));
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2);
        canvas.DrawPath(line, paint);
    }

    /// <summary>
    /// Lays the line itself and then strews bubbles along it, one for each half width: every 12
    /// units for a width of 24. The width must be above zero, or the walk would never advance. It
    /// is also the seed, so lines of different widths get patterns of their own.
    /// </summary>
    static void LaceOfFoam(SKCanvas canvas, SKPath edge, float width, SKColor thread)
    {
        canvas.ShapeLine(edge, width, thread, blur: 1);
        using var measure = new SKPathMeasure(edge);
        var chance = new Random((int)width);
        for (var along = 0f; along < measure.Length && measure.GetPosition(along, out var spot); along += width * 0.5f)
        {
            if (spot.Y is < SceneFrame.Top or > SceneFrame.Bottom) continue;
            // Bubbles drift up and to the left, which is out to sea, by at most 2.2 widths.
            var drift = width * chance.Between(0.1f, 2.2f);
            canvas.Disc(spot.X - drift * 0.6f, spot.Y - drift * 0.8f, width * chance.Between(0.12f, 0.5f), thread.WithAlpha((byte)(thread.Alpha * 0.8f)));
        }
    }

    /// <summary>All that is awake where the tower's light falls.</summary>
    static void LandAtNoon(SKCanvas canvas)
    {
        const float half = 21, softness = 1.6f;
        // Angles run clockwise from the right, so 90 points straight down. The haze reaches 7
        // degrees past the day on both sides, from 62 to 118, and softens its edge against the
        // night.
        canvas.LightFan(Lamp, 2100, Hex("38B0C0"), (0, 0), (90 - half - 7, 0), (90 - half, 110), (90, 130), (90 + half, 110), (90 + half + 7, 0), (360, 0));
        // The whole day is painted on a layer of its own, so that the cut below takes away only
        // the day and leaves the night underneath untouched.
        canvas.SaveLayer(null);
        canvas.OpenWater(NightHorizon, Colors("A8ECE4 40C4D4 20ACD0 24B4D0 40C8CC 74DCD0 A0E8D4"), White.WithAlpha(150));
        canvas.LightNet(1300, SceneFrame.Bottom, 50, White.WithAlpha(28));
        foreach (var (x, y, size, sail) in ((int, int, float, SKColor)[])[(470, 980, 0.8f, Coral), (640, 1130, 1.2f, Gold), (740, 1290, 1.5f, Hex("F080B8"))]) canvas.Dinghy(x, y, size, sail);
        // DstIn keeps what is already on the layer, in the measure of the new paint's alpha. The
        // gradient is opaque from 70.6 to 109.4 degrees and fades out at 69 and 111; beyond that
        // its clear ends go on, so the rest of the day vanishes, and dinghies are cut at the edge
        // of the light.
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        float[] turns = [90 - half, 90 - half + softness, 90 + half - softness, 90 + half];
        // The shader wants its stops as parts of a full turn, in rising order: 69 degrees becomes
        // about 0.192.
        fade.Shader = SKShader.CreateSweepGradient(Lamp, [White.Clear(), White, White, White.Clear()], [.. turns.Select(turn => turn / 360)]);
        canvas.DrawPaint(fade);
        canvas.Restore();
    }

    /// <summary>Far away, with wings like a bow. Its span is 70.</summary>
    static void FarGull(this SKCanvas canvas, float x, float y, float size, float turn = -6)
    {
        using var place = canvas.At(x, y, turn, size);
        using var wings = Svg("M-35-8Q-17-23 0-1Q17-23 35-8Q17-13 0 9Q-17-13-35-8Z");
        canvas.Shape(wings, White, Hex("C3CDEE"));
    }

    /// <summary>A rowing boat, 200 wide, that lies on the water at (x, y). At night it has a lantern.</summary>
    /// <param name="passenger">Draws who sits in it.</param>
    static void RowingBoat(this SKCanvas canvas, float x, float y, float size, SKColor color, bool isLit, float turn = 0, Action? passenger = null)
    {
        // The place is given back on both ways out, also when an unlit boat returns early.
        using var place = canvas.At(x, y, turn, size);
        canvas.Oval(6, 16, 98, 13, Shadow.WithAlpha(120), blur: 6);
        if (isLit) canvas.Oval(66, 40, 22, 34, Hex("FFD070", 130), blur: 9);
        using SKPath inside = Svg("M-104-44Q-60-66 0-62T104-54Q60-22 0-22T-104-44Z"), hull = Svg("M-108-48Q-60-22 0-22T108-58Q102 0 66 16H-62Q-98 4-108-48Z"),
            gunwale = Svg("M-108-48Q-60-22 0-22T108-58"), planks = Svg("M-101-22Q-60-2 0-2T102-28M-88-4Q-50 10 0 10T90-10");
        canvas.Shape(inside, color.Mix(Shadow, 0.7f), color.Mix(Shadow, 0.35f));
        foreach (var seat in (int[])[-44, 22]) canvas.Rod(seat, -58, seat + 8, -26, 12, Hex("F0B478"));
        // The passenger comes after the seats and before the hull, whose side hides the lower
        // part. It paints with the boat's turn and scale, and has to undo any change it makes to
        // the canvas, or the hull would shift too. Null leaves the boat empty.
        passenger?.Invoke();
        canvas.Shape(hull, color.Lighter(0.3f), color, color.Mix(Shadow, 0.4f));
        canvas.ShapeLine(planks, 2.5f, Shadow.WithAlpha(70));
        canvas.Rod(gunwale, 9, Hex("FFE4B8"));
        if (!isLit) return;
        canvas.Rod(78, -50, 84, -112, 6, Hex("C07A50"));
        canvas.FoxWoodsLantern(72, -62, 46, isLit: true);
        // The short arm comes after the lantern, so it lies over the top from which the lantern
        // hangs.
        canvas.Rod(84, -112, 70, -110, 5, Hex("C07A50"));
    }
}
