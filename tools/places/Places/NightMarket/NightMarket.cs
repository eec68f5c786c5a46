/*
 * Sets out a night scene that is recorded once as a picture and shown in two states. Harbour
 * paints sky, town, water and fan into moonlit; DrawLand shows that picture dimmed, and the lights
 * registered in the constructor work with the same picture, small pools around the stalls and the
 * whole of it in Moonrise. Stand registers the objects, whose drawing methods start from the
 * middle of their foot and take isWorn to choose between a shabby and a lively look. DrawFestive
 * adds floating lanterns.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A market on a folding fan that floats in the harbour of an old town. Tonight the town has no moon of its own: the wheel has to do.
/// </summary>
sealed class NightMarket : Place
{
    const float WheelX = 540, WheelFoot = 908, WheelRadius = 274;

    static readonly SKColor Lacquer = Hex("E2384C"), Amber = Hex("FFB23E"), Jade = Hex("2FC2A0"), Rose = Hex("FF7FA2");
    static readonly SKColor Wood = Hex("C9764E"), Bamboo = Hex("F0BE74"), Cream = Hex("FFF2DA");
    static readonly SKColor Paving = Hex("C8708E"), Dusk = Hex("1E4C7C"), Haze = Hex("3C92A4");
    /// <summary>
    /// Static fields are filled in the order they are written, and Papers copies the four colours
    /// at that moment. It has to stay below them, or it would hold empty, transparent colours.
    /// </summary>
    static readonly SKColor[] Papers = [Lacquer, Amber, Jade, Rose], Gold = Colors("FFE9A0 E09A3A");

    /// <summary>
    /// Gondola picks a rider by number % 5 and a lantern colour by number % 4, so a pair comes back
    /// after 20 cabins. Another count of riders changes who sits under which colour.
    /// </summary>
    static readonly string[] Riders = ["rabbit-face", "mouse-face", "cat-face", "dog-face", "frog"];

    /// <summary>What the town shows of itself once the moon is up.</summary>
    readonly SKPicture moonlit = NightRevealArt.Recorded(Harbour);

    static readonly (float X, float Y, float Width)[] Leaves =
    [
        (96, 1800, 130), (190, 1856, 90), (40, 1890, 150), (984, 1796, 130), (930, 1876, 120), (1060, 1880, 140),
        (240, 2020, 170), (800, 2010, 150),
    ];

    /// <summary>Lanterns on their way up.</summary>
    static readonly (float X, float Y, float Size)[] Wishes =
    [
        (900, 456, 44), (950, 300, 84), (760, 216, 44), (80, 250, 70), (200, 60, 60),
        (420, 40, 90), (560, -60, 60), (800, 30, 70), (980, 60, 100), (300, -120, 90), (720, -150, 110), (60, -60, 80),
    ];

    public NightMarket()
    {
        // The calls run roughly from the back of the fan to its front, by the height of the foot,
        // and not by position number. A stall that moves also needs its entry in Moonrise's list
        // of shadows changed, because that list repeats these places by hand.
        Stand(8, WheelX, WheelFoot, new(652, 640), MoonWheel);
        Stand(2, 792, 1030, new(336, 330), NoodleTent, scale: 0.75f, reach: 380);
        Stand(1, 212, 966, new(180, 264), StreetLantern, footing: 0.2f, scale: 1.06f);
        Stand(7, 278, 1226, new(180, 262), DartGame, wornTurn: -6, scale: 0.98f);
        Stand(5, 856, 1190, new(126, 164), LuckyDumplings, scale: 1.04f);
        Stand(3, 666, 1240, new(160, 170), MidnightNoodles, scale: 1.34f);
        Stand(4, 484, 1338, new(220, 212), TheCritic);
        Stand(6, 520, 1516, new(240, 206), JaspersBags, scale: 0.86f);
        Light(8, Moonrise); // over all the small lights
        // Hub and rim come from the same three constants that place and size the drawn wheel.
        // Stand draws that wheel at scale 1; another scale there would part the wheel from its
        // cabins, which know nothing of it.
        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(8, hub, rim, BigWheelArt.Cabins, new(-48, -30, 48, 78), (canvas, i) =>
        {
            // This multiplies what Gondola draws: its lantern of 36 comes out at about 78 and its
            // rider of 16 at about 35. Weigh a change against the box of -48, -30, 48, 78 given
            // above.
            canvas.Scale(2.17f);
            Gondola(canvas, i);
        });
        Price(8, 540, 800);
    }

    /// <summary>
    /// Moonrise ends its list of shadows with these same two spots, 40 to either side. Change both
    /// together, or the shadows would start from the wrong ground.
    /// </summary>
    public override SKPoint[] Feet => [new(262, 1496), new(796, 1500)];

    public override SKColor LightOnPeople => Hex("F4ECFC");

    /// <summary>Its drawing starts from the middle of its foot. Awake, it lights the paper around it.</summary>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw, float wornTurn = 0, float footing = 0.47f, float scale = 1, float reach = 260)
    {
        // Position 8 gets no pool of its own here, because the constructor gives it Moonrise as
        // its light.
        if (positionId != 8) Light(positionId, canvas => canvas.Reveal(x, y - 30, reach, Hex("FFE4B8"), moonlit));
        // The box stands on y and is centred on x, with the scale already in it. For the noodle
        // tent, 336 by 330 at 0.75 on (792, 1030), it runs from 666 to 918 and up to 782.5. The
        // drawing isn't clipped to it here, so size has to be kept in step with the art by hand.
        Object(positionId, new(x - size.Width / 2 * scale, y - size.Height * scale, x + size.Width / 2 * scale, y), WaitingLooks.InTheDark((canvas, isWorn) =>
        {
            using var place = canvas.At(x, y, scale: scale);
            // The shadow comes before the weathering and the worn turn, so it stays level on the
            // ground when the object above it tilts.
            canvas.Oval(4, 1, size.Width * footing, 9, Shadow.WithAlpha(130), blur: 6);
            using var weather = canvas.Weathered(isWorn);
            // The origin is the foot by now, so a worn object leans over on the spot instead of
            // swinging away from it.
            if (isWorn) canvas.RotateDegrees(wornTurn);
            draw(canvas, isWorn);
        }));
    }

    public override void DrawLand(SKCanvas canvas)
    {
        using var night = new SKPaint { ColorFilter = ColorChange.Mute(0.7f, 0.44f, 0.54f, 0.9f) };
        // The layer collects the whole picture, and the filter mutes the result when Restore puts
        // it down. The lantern string comes after that and so keeps its full colours.
        canvas.SaveLayer(night);
        canvas.DrawPicture(moonlit);
        canvas.Restore();
        canvas.LanternString(new(-20, 70), new(1100, 150), 70, 58, Papers);
    }

    /// <summary>The wheel shines on the whole town, and everything throws its shadow away from it.</summary>
    void Moonrise(SKCanvas canvas)
    {
        // The undimmed picture covers the dimmed land along with the lantern string on it. That is
        // why this method hangs the string again at its end, with the same numbers as DrawLand so
        // that the lanterns stay in place.
        canvas.DrawPicture(moonlit);
        using (var light = new SKPaint { BlendMode = SKBlendMode.Screen }) // warm light that leaves the evening its blue
        {
            // The glow is first painted into a layer of its own and then screened onto the town in
            // one go. Its last colour has no opacity, so the light ends at 720 without an edge.
            canvas.SaveLayer(light);
            canvas.Glow(WheelX, 546, 720, Hex("FFA850", 190), Hex("E8587C", 150), Hex("7A3CAC", 100), Hex("7A3CAC", 0));
            canvas.Restore();
        }
        canvas.Reveal(WheelX, 1090, 640, Hex("FFE4B8"), moonlit);
        // These are the feet of the objects, mostly 4 lower than in the constructor, with half the
        // width of what throws the shadow. The street lantern stands at 204 instead of 212,
        // because its pole is drawn 8 to the left of its foot. The last two entries are the spots
        // from Feet.
        foreach (var (x, y, half) in ((int, int, int)[])
            [(792, 1034, 112), (278, 1230, 68), (520, 1520, 92), (204, 968, 22), (856, 1194, 54), (666, 1244, 90), (484, 1342, 98), (262, 1496, 40), (796, 1500, 40)])
            canvas.LongShadow(new(WheelX, 700), x, y, half, 190, Hex("5A1C64"));
        using (canvas.At(WheelX, 1744, scale: 2.2f)) canvas.LampReflection(0, 0, Hex("FFE8A0"));
        canvas.LanternString(new(-20, 70), new(1100, 150), 70, 58, Papers);
    }

    /// <summary>
    /// It is static because the initializer of moonlit hands it over, where no instance member can
    /// be used yet. The steps go from far to near, and a later one covers what it overlaps.
    /// </summary>
    static void Harbour(SKCanvas canvas)
    {
        Sky(canvas);
        Town(canvas);
        Water(canvas);
        Neighbours(canvas);
        canvas.GiantFan(WheelX, 868);
        // The round platform is centred at 900, which is 32 below the fan's rivet at 868, just
        // where GiantFan centres its collar of sticks. The darker oval 12 lower makes its
        // thickness. Move fan and platform together, and WheelFoot with them.
        canvas.Oval(WheelX, 912, 250, 50, Gold[1].Mix(Shadow, 0.5f));
        canvas.Oval(WheelX, 900, 250, 50, Gold[1]);
        canvas.Oval(WheelX, 897, 236, 44, Gold[0]);
        Lotuses(canvas);
    }

    /// <summary>The town lets its wishes go: up into the sky and out on the water.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The tilt comes from the lantern's own x, so it lies between -8 and 8 degrees and is the
        // same at each drawing. A random tilt would make the lanterns jump.
        foreach (var (x, y, size) in Wishes) canvas.SkyLantern(x, y, size, turn: 8 * MathF.Sin(x));
        for (var i = 0; i < 14; i++)
        {
            // The lanterns stand 76 apart, from 50 to 1038. A sine and a step of 0, 56 or 112
            // scatter them in height: the first floats at 1800, the second at about 1885.
            float x = 50 + i * 76, y = 1800 + 36 * MathF.Sin(i * 2.2f) + i % 3 * 56;
            canvas.Oval(x, y + 26, 38, 9, Hex("FFD890", 200), blur: 3);
            canvas.SkyLantern(x, y, 54);
        }
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 760, Colors("0E2458 164A80 2A86A0 8CD0B4"));
        // A fixed seed puts the stars in the same places at each recording. A star takes its
        // numbers in turn for x, y, size and opacity, so one more draw in between would shift the
        // rest of the sky.
        var random = new Random(3);
        for (var i = 0; i < 90; i++)
            canvas.Disc(random.Next(1080), random.Next(-230, 480), random.Between(1.2f, 3.6f), White.WithAlpha((byte)random.Next(90, 240)));
        foreach (var (x, y, size) in new[] { (930, 450, 460), (560, 500, 520), (120, 330, 330) }) canvas.Cloud(x, y, size, Hex("7CC4CC", 44));
        canvas.Hill(new(560, 50, 2), Hex("3E94A6"), Hex("206488"), edge: 0);
    }

    /// <summary>House above house, the far ones in the haze.</summary>
    static void Town(SKCanvas canvas)
    {
        var random = new Random(8);
        for (var row = 0; row < 4; row++)
            for (var x = random.Next(-40, 20); x < 1120; x += 74 + row * 14)
            {
                // This is 0 in the middle and about 1 at the sides, where it lifts the houses by
                // 60, so the rows climb towards both edges. The first row stands at 640 in the
                // middle and at 580 where x is 0.
                var outside = MathF.Abs(x - 560) / 560;
                // Nearer rows are lower, wider and less hazy, with an opacity of 200, 160, 120 and
                // 80. A house is 10 to 16 wider than the step to the next, so rows close without
                // gaps. Next(3) leaves the fourth paper, Rose, out. More than six rows would take
                // the opacity below zero, and the cast to byte would wrap it round.
                canvas.SweptRoofHouse(x, 640 + row * 38 - outside * 60, 84 + row * 16, random.Next(1, 4),
                    Papers[random.Next(3)].Mix(Dusk, 0.5f), Haze.WithAlpha((byte)(200 - row * 40)));
            }
    }

    static void Water(SKCanvas canvas)
    {
        canvas.Box(new(-40, 770, 1120, SceneFrame.Bottom + 40), 0, Hex("64B4B4"), Hex("2F8A9C"), Hex("17507E"), Hex("0E2454"));
        canvas.Oval(540, 772, 700, 22, Hex("6CB0B4"), blur: 12);
        for (var i = 0; i < 8; i++) canvas.LampReflection(70 + i * 134, 1700, Papers[i % 4].Mix(Hex("FFD890"), 0.5f));
        WaterArt.Glitter(canvas, new(0, 780, 1080, SceneFrame.Bottom), 34);
    }

    static void Lotuses(SKCanvas canvas)
    {
        foreach (var (i, (x, y, width)) in Leaves.Index())
        {
            canvas.LotusLeaf(x, y, width, Jade.Mix(Dusk, 0.25f));
            // Flowers go by place in the list: leaves 0, 3 and 6 carry one. Putting a new leaf in
            // between moves the flowers behind it to other leaves.
            if (i % 3 == 0) canvas.Thing("lotus", x, y - 14, 124, shadow: 4);
        }
    }

    /// <summary>The houses to the left and right.</summary>
    static void Neighbours(SKCanvas canvas)
    {
        foreach (var (x, y, width, floors) in new[] { (24, 850, 230, 3), (1066, 870, 230, 3) })
        {
            canvas.Oval(x, y, width * 0.6f, 14, Shadow.WithAlpha(140), blur: 8);
            canvas.SweptRoofHouse(x, y, width, floors, x < 540 ? Jade.Mix(Dusk, 0.5f) : Lacquer.Mix(Dusk, 0.4f), Dusk.WithAlpha(40));
        }
    }

    /// <summary>
    /// Stand has already moved the origin to the wheel's foot, hence 0, 0. Moon is handed over as a
    /// drawing method, while the cabins are set up apart from this in the constructor.
    /// </summary>
    static void MoonWheel(SKCanvas canvas, bool isWorn) => canvas.BigWheel(0, 0, WheelRadius, isWorn, Lacquer, Moon, isTurning: true, shine: Hex("FF9A50", 150), stance: 0.58f);

    static void Moon(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.54f);
        if (!isWorn) canvas.Glow(0, 0, 160, Hex("FFE8A8"), Hex("FFC868", 150), Hex("FFA850", 0));
        canvas.Ball(0, 0, 100, Hex("FFFDE4"), isWorn ? Hex("C8A888") : Hex("FFC45E"));
        foreach (var (x, y, size) in new[] { (-62, -36, 17), (52, -58, 22), (-48, 58, 14), (20, 76, 9) })
            canvas.Oval(x, y, size, size * 0.86f, Hex("E8A04A", 90));
        // The same strokes make both faces. Worn, the eyes sag below their corners like closed
        // lids and the mouth bends down; awake, the eyes arch upwards and the mouth smiles.
        using var face = Svg(isWorn
            ? "M-52-8Q-36-2-20-8M20-8Q36-2 52-8M-14 34Q0 26 14 34"
            : "M-52-4Q-36-22-20-4M20-4Q36-22 52-4M-22 22Q0 46 22 22");
        canvas.ShapeLine(face, 7, Hex("8A4A50"));
        if (!isWorn) foreach (var x in new[] { -56, 56 }) canvas.Oval(x, 18, 16, 10, Hex("FF8A7A", 150), blur: 3);
    }

    static void Gondola(SKCanvas canvas, int number)
    {
        canvas.TasselLantern(0, -2, 36, Papers[number % 4]);
        canvas.Thing(Riders[number % 5], 0, 16, 16);
    }

    static void NoodleTent(SKCanvas canvas, bool isWorn)
    {
        canvas.Box(new(-140, -200, 140, -4), 8, isWorn ? Colors("5A3A60 40284E") : Colors("FFE9A0 FFB050 B85A44"));
        // The kitchen goes between the back wall and the counter, so the counter's front and top
        // are painted over whatever hangs too low.
        if (!isWorn) Kitchen(canvas);
        foreach (var x in new[] { -142, 142 }) canvas.Rod(x, -200, x, -4, 13, Wood);
        canvas.Box(new(-150, -84, 150, -2), 10, Wood.Lighter(0.25f), Wood, Wood.Mix(Shadow, 0.4f));
        for (var x = -120; x < 150; x += 40) canvas.Straight(x, -74, x, -8, 3, Wood.Mix(Shadow, 0.4f));
        canvas.Box(new(-160, -96, 160, -78), 8, Bamboo.Lighter(0.3f), Bamboo);
        TentRoof(canvas, isWorn);
        foreach (var x in new[] { -146, 146 }) canvas.TasselLantern(x, -170, 70, Lacquer, !isWorn);
        foreach (var x in isWorn ? [-84, 84] : new[] { -84, 0, 84 }) Stool(canvas, x);
    }

    /// <summary>The noodles hang there to dry, in loops.</summary>
    static void Kitchen(SKCanvas canvas)
    {
        // A loop is drawn from the outside in, with half at 15, 9 and 3. The wider it is the lower
        // it hangs, and half % 4 is 1 just for 9, which makes the middle strand the yellow one.
        foreach (var x in new[] { -108, -68, -28, 12 })
            for (var half = 15; half > 0; half -= 6)
            {
                using var loop = Svg($"M{x - half}-156V{-116 + half * 0.4f}Q{x}-{102 - half} {x + half} {-116 + half * 0.4f}V-156");
                canvas.ShapeLine(loop, 7, Hex("B8603C"));
                canvas.ShapeLine(loop, 4.4f, half % 4 == 1 ? Hex("FFD46A") : Hex("FFF4B8"));
            }
        Steam(canvas, 80, -136);
        canvas.Box(new(46, -132, 126, -90), 12, Hex("B8D4E8"), Hex("5A6CA0"));
        canvas.Box(new(40, -138, 132, -126), 6, Hex("E4F4FF"), Hex("8CA4CC"));
    }

    static void Noodle(SKCanvas canvas, int number, string curve)
    {
        using var noodle = Svg(curve);
        // Soup passes x as the number. It starts at -56 and goes up by 9, an odd step, so the
        // colours alternate; the test against 0 also holds for negative odd numbers, whose
        // remainder is -1.
        canvas.ShapeLine(noodle, 5.5f, number % 2 == 0 ? Hex("FFF4B8") : Hex("FFD46A"));
    }

    static void TentRoof(SKCanvas canvas, bool isWorn)
    {
        using var cloth = Svg("M0-322Q-50-246-168-206V-176H168V-206Q50-246 0-322Z");
        canvas.Box(new(-140, -180, 140, -146), 0, Shadow.WithAlpha(110), Shadow.Clear());
        canvas.Shape(cloth, White, Cream, Hex("F0BE9C"));
        using (canvas.Inside(cloth))
            for (var i = -3; i <= 3; i += 2)
            {
                // The red stripes are 48 wide at the hem and centred on -144, -48, 48 and 144,
                // with white cloth of the same width between them. They start above the peak and
                // end below the hem, and the clip cuts them to the roof.
                using var gore = Svg($"M0-330Q{i * 14 - 8}-250 {i * 48 - 24}-200V-170H{i * 48 + 24}V-200Q{i * 14 + 8}-250 0-330Z");
                canvas.Shape(gore, Lacquer.Lighter(0.35f), Lacquer, Lacquer.Mix(Shadow, 0.2f));
            }
        // The scallops have a radius of 24 and stand 48 apart, so they touch and carry the stripes
        // on: odd ones red, even ones cream. The worn roof lacks the one at 48.
        for (var i = -3; i <= 3; i++)
            if (!isWorn || i != 1) canvas.Disc(i * 48, -178, 24, i % 2 == 0 ? [Cream, Hex("F0BE9C")] : [Lacquer, Lacquer.Mix(Shadow, 0.3f)]);
        canvas.Ball(0, -322, 10, Gold[0], Gold[1]);
        if (!isWorn) return;
        using var hole = Svg("M60-250L84-236L74-222L92-206L58-210L50-228Z");
        canvas.Shape(hole, Shadow, Hex("5A3058"));
    }

    static void Stool(SKCanvas canvas, float x)
    {
        canvas.Oval(x + 4, 20, 32, 7, Shadow.WithAlpha(130), blur: 4);
        using var place = canvas.At(x, 18);
        // The back legs come first, darker and ending 7 higher than the front ones, which makes
        // the stool stand in depth.
        foreach (var side in new[] { -1, 1 }) canvas.Rod(side * 9, -44, side * 11, -7, 5, Wood.Mix(Shadow, 0.45f));
        foreach (var side in new[] { -1, 1 }) canvas.Rod(side * 17, -44, side * 22, 0, 7, Wood.Lighter(0.15f));
        canvas.Oval(0, -42, 29, 11, Lacquer.Mix(Shadow, 0.35f));
        canvas.Oval(0, -49, 29, 11, Lacquer.Lighter(0.35f));
        canvas.Oval(-4, -51, 18, 5, White.WithAlpha(80));
    }

    static void DartGame(SKCanvas canvas, bool isWorn)
    {
        foreach (var side in new[] { -1, 1 }) canvas.Rod(side * 34, -200, side * 62, -4, 11, Wood);
        canvas.Rod(-50, -40, 50, -40, 8, Wood);
        // The discs have to go from large to small, since each one covers the middle of the last
        // and leaves a ring.
        foreach (var (radius, color) in new[] { (84, Wood), (76, Cream), (60, Lacquer), (44, Cream), (28, Lacquer), (13, Amber) })
            canvas.Ball(0, -130, radius, color.Lighter(0.25f), color.Mix(Shadow, 0.14f));
        if (isWorn) Crack(canvas, "M10-212L-6-172L22-146L4-112L18-78L2-50");
        else Prizes(canvas);
    }

    static void Prizes(SKCanvas canvas)
    {
        // These points are where the tips stick. The board's middle is at (0, -130), so the first
        // dart sits in the amber centre and the other two, about 42 away, in the cream ring that
        // ends at 44.
        foreach (var (x, y, color) in new[] { (2, -130, Jade), (30, -160, Amber), (-34, -104, Dusk) }) Dart(canvas, x, y, color);
        canvas.Thing("teddy-bear", -62, -32, 78, shadow: 3);
        foreach (var (x, y, color) in new[] { (-34, -226, Jade), (34, -226, Amber), (0, -236, Rose) })
            canvas.Ball(x, y, 23, color.Lighter(0.5f), color.Mix(Shadow, 0.1f));
    }

    static void Crack(SKCanvas canvas, string line)
    {
        using var crack = Svg(line);
        canvas.ShapeLine(crack, 5, Shadow.WithAlpha(190));
    }

    static void Dart(SKCanvas canvas, float x, float y, SKColor color)
    {
        // The tip is the origin and the shaft runs away from it, so the turn leaves the tip where
        // it was put.
        using var place = canvas.At(x, y, 34);
        canvas.Rod(0, 0, 40, 0, 6, Cream);
        using var feathers = Svg("M28 0L38-13H58L50 0L58 13H38Z");
        canvas.RoundedShape(feathers, 3, color.Lighter(0.3f), color.Mix(Shadow, 0.2f));
    }

    static void StreetLantern(SKCanvas canvas, bool isWorn)
    {
        canvas.Box(new(-32, -22, 16, 2), 8, Hex("FFD2B0"), Paving);
        canvas.Rod(-8, -20, -8, -260, 13, Lacquer);
        canvas.Rod(-34, -250, 54, -250, 10, Lacquer);
        canvas.Rod(-8, -212, 16, -246, 7, Lacquer);
        // This holds the place of the lantern in both states: lying on its side near the foot of
        // the pole, or hanging from the arm. TasselLantern then draws at 0, 0 either way, unlit
        // when worn.
        using var fallen = isWorn ? canvas.At(14, -36, turn: -82) : canvas.At(32, -246);
        canvas.TasselLantern(0, 0, 114, Lacquer, !isWorn);
    }

    static void LuckyDumplings(SKCanvas canvas, bool isWorn)
    {
        // Nothing here takes this scale back; it lasts until Stand restores the canvas. With
        // Stand's 1.04 the art comes out at about 0.83.
        canvas.Scale(0.8f);
        canvas.Box(new(-58, -58, 58, 0), 18, Hex("E08A6A"), Hex("8A4060"));
        canvas.Box(new(-26, -42, 26, -12), 12, isWorn ? [Shadow] : Colors("FFF4B0 FF9A3A"));
        if (isWorn)
        {
            ColdSteamer(canvas);
            return;
        }
        // A tier is 38 high, the same as the distance between these two, so they stack without a
        // gap. The lower one goes first.
        foreach (var y in (int[])[-78, -116]) Tier(canvas, 0, y);
        canvas.Oval(0, -134, 64, 15, Hex("9A5A4A"));
        foreach (var (x, y) in new[] { (-22, -148), (24, -148), (-42, -134), (42, -134), (0, -132) }) Dumpling(canvas, x, y);
        using var above = canvas.At(2, -170, scale: 0.72f);
        Steam(canvas, 0, 0);
    }

    static void Tier(SKCanvas canvas, float x, float y, float turn = 0)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Box(Around(0, 0, 140, 38), 9, Bamboo.Lighter(0.45f), Bamboo, Wood);
        for (var slat = -60; slat <= 60; slat += 12) canvas.Straight(slat, -8, slat, 8, 3, Wood.WithAlpha(130));
        foreach (var edge in (int[])[-12, 12]) canvas.Straight(-64, edge, 64, edge, 5, Wood.WithAlpha(170));
    }

    /// <summary>The last one waits for a fire, under half a lid.</summary>
    static void ColdSteamer(SKCanvas canvas)
    {
        Tier(canvas, 0, -78);
        canvas.Oval(0, -96, 64, 15, Shadow);
        using (canvas.At(-10, -104, -8, 1.5f)) Dumpling(canvas, 0, 0, isCold: true);
        canvas.Thing("spider-web", 40, -112, 50);
        using var lid = canvas.At(52, -34, 68);
        canvas.Oval(0, 0, 66, 22, Wood.Mix(Shadow, 0.3f));
        canvas.Oval(0, -5, 66, 22, Bamboo.Lighter(0.2f));
        // Whole-number division gives heights of 8 and 14, close to the lid's own proportion of 66
        // to 22, so the rings lie flat on it.
        foreach (var size in (int[])[24, 44]) canvas.OvalLine(0, -5, size, size / 3, 3, Wood);
        canvas.Ball(0, -12, 9, Bamboo, Wood);
    }

    static void Steam(SKCanvas canvas, float x, float y)
    {
        using var curl = Svg("M-12 0Q-26-16-12-28T-12-52M14-4Q0-20 14-32T14-56");
        using var place = canvas.At(x, y);
        canvas.ShapeLine(curl, 9, White.WithAlpha(130), blur: 3);
    }

    static void Dumpling(SKCanvas canvas, float x, float y, bool isCold = false)
    {
        using var place = canvas.At(x, y);
        using var dough = Svg("M-27 10Q-28-14-6-22Q0-30 6-22Q28-14 27 10Q0 18-27 10Z");
        using var folds = Svg("M-2-22Q-12-14-14-4M2-22Q12-14 14-4M0-22V-8");
        canvas.RoundedShape(dough, 3, White, Hex("FFEBCB"), Hex("E8B48C"));
        canvas.ShapeLine(folds, 2.4f, Hex("D89A78", 190));
        foreach (var side in new[] { -1, 1 })
        {
            // A cold one sleeps: a short stroke from 5 to 11 takes the place of the round eye at
            // 8.
            if (isCold) canvas.Straight(side * 5, 3, side * 11, 3, 2.4f, Ink);
            else canvas.Disc(side * 8, 3, 2.6f, Ink);
            canvas.Oval(side * 15, 7, 4, 2.6f, Rose.WithAlpha(190));
        }
    }

    /// <summary>A night in a bowl: the egg is its moon.</summary>
    static void MidnightNoodles(SKCanvas canvas, bool isWorn)
    {
        foreach (var side in new[] { -1, 1 }) canvas.Rod(side * 52, -30, side * 60, -2, 9, Wood);
        canvas.Box(new(-78, -38, 78, -24), 7, Bamboo.Lighter(0.3f), Wood);
        canvas.Oval(0, -108, 72, 20, isWorn ? Hex("3A2050") : Hex("E88A3A"));
        if (!isWorn) Soup(canvas);
        // The bowl's front comes after the soup and hides what hangs below its rim.
        using var bowl = Svg("M-74-110Q0-76 74-110Q72-52 30-38H-30Q-72-52-74-110Z");
        canvas.RoundedShape(bowl, 6, Hex("4A7AE0"), Hex("2A3E9C"), Hex("2A1C60"));
        foreach (var (x, y, size) in new[] { (-44, -80, 8), (0, -66, 11), (42, -78, 8), (24, -52, 5), (-24, -54, 5) })
        {
            using var star = Star(x, y, size, 0.5f);
            canvas.RoundedShape(star, 2, Gold);
        }
        if (isWorn) Crack(canvas, "M34-98L20-84L34-74L18-58L24-46");
    }

    static void Soup(SKCanvas canvas)
    {
        for (var x = -56; x < 20; x += 9) Noodle(canvas, x, $"M{x}-98Q{x + 8}-128 {x + 26}-104T{x + 44}-98");
        canvas.Oval(34, -112, 23, 15, White);
        canvas.Oval(34, -112, 13, 9, Amber);
        canvas.Rod(-14, -110, 54, -158, 5, Lacquer);
        canvas.Rod(-24, -112, 40, -164, 5, Lacquer);
        Steam(canvas, -34, -128);
    }

    /// <summary>Lost things, found early.</summary>
    static void JaspersBags(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(1.05f);
        canvas.Box(new(-112, -12, 112, 4), 7, Jade.Mix(Dusk, 0.2f), Dusk);
        if (!isWorn)
        {
            Umbrella(canvas, 6, -112);
            // The mitten's cuff ends at about -86, while the green bag reaches up to -98. The bags
            // are painted later, so the mitten seems to stick out of one.
            using (canvas.At(-78, -92, -12)) Mitten(canvas);
            using (canvas.At(80, -104, 10)) BrunosHat(canvas);
        }
        if (isWorn)
        {
            using (canvas.At(72, -2, turn: 9)) // trodden flat
            {
                // The flattening has to happen inside this block, around the bag's foot, so that
                // the bag stays on the ground and the other two keep their shape.
                canvas.Scale(1.1f, 0.42f);
                Bag(canvas, 0, 90, Rose);
            }
            using (canvas.At(22, 0, turn: -5))
            {
                Bag(canvas, 0, 108, Amber);
                using var tear = Svg("M-46-114L-18-110L-26-90L-6-84L-16-62L6-52L-2-26L14-8L-8-22L-14-44L-32-52L-28-72L-46-80Z");
                canvas.Shape(tear, Shadow, Hex("5A3058"));
            }
            using (canvas.At(-14, -36, turn: -94)) Bag(canvas, 0, 92, Jade);
            return;
        }
        Bag(canvas, -72, 96, Jade);
        Bag(canvas, 74, 88, Rose);
        Bag(canvas, 0, 116, Amber);
    }

    static void Mitten(SKCanvas canvas)
    {
        var wool = Hex("FF5A70");
        canvas.Soft("M-18 0Q-48-14-46-34Q-38-48-16-24Z", wool, 5);
        canvas.Soft("M-25 6V-42Q-25-74 2-74T29-42V6Z", wool, 6);
        foreach (var y in (int[])[-22, -38]) canvas.Straight(-20, y, 24, y, 7, Cream);
    }

    /// <summary>He hasn't lost it yet.</summary>
    static void BrunosHat(SKCanvas canvas)
    {
        var felt = Hex("A8623C");
        canvas.Oval(0, -6, 62, 17, felt.Mix(Shadow, 0.35f));
        canvas.Oval(0, -10, 62, 16, felt.Lighter(0.2f));
        canvas.Soft("M-36-12Q-40-64-20-64Q0-54 20-64Q40-64 36-12Q0 2-36-12Z", felt, 6);
        using var band = Svg("M-36-20Q0-6 36-20");
        canvas.ShapeLine(band, 11, Lacquer);
    }

    /// <summary>Its handle hooks onto whoever passes.</summary>
    static void Umbrella(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, 6);
        canvas.Soft("M-20 20L-7-40H7L20 20Z", Hex("4A7AE0"), 5);
        using var hook = Svg("M0-38V-62Q0-82 16-82T32-64");
        canvas.BentRod(hook, 10, Bamboo);
    }

    static void Bag(SKCanvas canvas, float x, float height, SKColor color)
    {
        using var place = canvas.At(x, -2);
        // The minus signs stand in the text itself, so the numbers put behind them must stay
        // positive. The heart needs height * 0.45 to be above 11, which means a height of at least
        // 25; the bags here are 88 to 116 high.
        using var paper = Svg($"M-42-{height}H42L38 0H-38Z");
        using var side = Svg($"M24-{height}H42L38 0H26L34-{height / 2}Z");
        using var handle = Svg($"M-18-{height - 18}Q-18-{height + 22} 0-{height + 22}T18-{height - 18}");
        canvas.ShapeLine(handle, 5, color.Mix(Shadow, 0.4f));
        canvas.RoundedShape(paper, 5, color.Lighter(0.4f), color, color.Mix(Shadow, 0.2f));
        canvas.Shape(side, color.Mix(Shadow, 0.25f).WithAlpha(150));
        canvas.Disc(-4, height * -0.45f, 17, Cream);
        // The tip of the heart lies 11 below the middle of the cream disc, and the small letters
        // draw the rest relative to it. At a height of 100 the disc is at -45 and the tip at -34.
        using var heart = Svg($"M-4-{height * 0.45f - 11}l-11-12q-2-8 5-9q5 0 6 5q1-5 6-5q7 1 5 9Z");
        canvas.Shape(heart, color.Mix(Shadow, 0.2f));
    }

    /// <summary>The seat next to her is free.</summary>
    static void TheCritic(SKCanvas canvas, bool isWorn)
    {
        foreach (var side in new[] { -1, 1 }) canvas.Rod(side * 88, -40, side * 94, -2, 12, Wood);
        canvas.BoxGlow(new(-78, -44, 78, -8), 16, 12, Shadow.WithAlpha(110));
        canvas.Box(new(-108, -58, 108, -40), 8, Bamboo.Lighter(0.3f), Wood);
        foreach (var (x, color) in new[] { (-52, Lacquer), (54, Jade) }) canvas.Box(Around(x, -64, 86, 20), 10, color.Lighter(0.35f), color);
        // The bench is already drawn, so just the cat or the carton is mirrored. Their x of 50
        // lands at -50, on the red cushion, and the green one stays empty. Stand's restore ends
        // the mirroring.
        canvas.Scale(-1, 1); // she looks at whoever sits there
        if (!isWorn) using (canvas.At(50, -72, scale: 0.82f)) canvas.CriticCat();
        else using (canvas.At(50, -72)) CatsCarton(canvas);
    }

    /// <summary>No cat can pass one by.</summary>
    static void CatsCarton(SKCanvas canvas)
    {
        SKColor card = Hex("E8B078");
        canvas.Body("M-46-70L-64-96L-26-92L-20-70ZM46-70L66-92L28-94L20-70Z", card.Lighter(0.3f));
        // The ears go between the open flaps and the box, whose front then hides their lower ends.
        canvas.Body("M-34-74Q-38-100-32-112Q-20-104-13-90Q0-94 13-90Q20-104 32-112Q38-100 34-74Z", Hex("3A2450")); // her ears
        canvas.Box(new(-48, -78, 48, 0), 5, card.Lighter(0.25f), card, card.Mix(Shadow, 0.3f));
        canvas.Box(new(-36, -60, 36, -26), 15, Hex("24143C"));
        foreach (var x in new[] { -15, 15 })
        {
            canvas.Oval(x, -43, 11, 12, Hex("FFE85A"));
            canvas.Oval(x, -43, 3.5f, 10, Shadow);
        }
    }
}
