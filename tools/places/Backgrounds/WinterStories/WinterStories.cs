/*
 * Paints five winter scenes and lists them in All as pairs: the first method of a pair lays a
 * Backcloth and builds the place, the second paints what is near, with no backdrop of its own.
 * Order is depth, from the farthest thing to the nearest. Larger objects are drawn in coordinates
 * of their own: At moves the canvas, a Translate or Scale may follow, and the end of the using
 * takes both back. The helpers for boot, door, cup and quilt are called from the scenes and keep
 * no state between calls.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Five fairy tales that begin behind a lit window: in a boot, in a teapot, in a fir, on the moon, and at home.</summary>
static class WinterStories
{
    public static readonly Background[] All =
    [
        new(BootHouse, SockLine) { SmallTop = 200 },
        new(FirHouse, Visitors) { SmallTop = 160 },
        new(TeapotVillage, CupTree),
        new(WindowSeat, Cushions),
        new(MoonVillage, WaitingSheep),
    ];

    /// <summary>Noon: giants have lost their boots, and somebody has put a roof on each.</summary>
    static void BootHouse(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 900, Colors("2880E0 5CB4F4 A8E0F4 FFECC0"));
        canvas.Rays(170, 480, 1300, 22, Hex("FFFCE0", 90));
        canvas.Glow(170, 480, 330, Hex("FFFCE0"), Hex("F4FCFF", 150), Hex("F4FCFF", 0));
        canvas.Disc(170, 480, 96, Hex("FFFBD0"), Hex("FFE888"));
        canvas.SnowField("M-60 820Q160 700 400 780T800 760T1140 800V2200H-60Z", "BCE4FC 8CC4FC 6CA8F4 5C90E8", Hex("3870E0"));
        LivedInBoot(canvas, 600, 1010, 0.7f, Colors("FF8C68 F04C48 C83454 94285C"), Colors("5CA8F4 3468CC"));
        canvas.SnowField("M-60 1090Q240 1010 560 1080T1140 1060V2200H-60Z", "C4E8FF 84C0FC 5898F4 4480E4 386CD4", Hex("3870E0"));
    }

    /// <summary>1130 high with its roof; (x, y) is the middle of its sole.</summary>
    static void LivedInBoot(SKCanvas canvas, float x, float y, float size, SKColor[] leather, SKColor[] roof)
    {
        using var place = canvas.At(x, y, scale: size);
        // The house is drawn around (540, 1216), the middle of its sole; this brings that point to
        // (x, y), and the scaling leaves it there. With size 0.7 at y = 1010 the roof's tip, drawn
        // at 110, lands at 1010 - 0.7 * 1106, about 236.
        canvas.Translate(-540, -1216);
        canvas.Oval(540, 1200, 470, 40, Hex("2C5CC8", 150), blur: 24);
        Boot(canvas, leather);
        foreach (var (left, top, width, height) in ((int, int, int, int)[])[(760, 600, 150, 170), (320, 1060, 130, 130)])
            canvas.CottageWindow(left, top, width, height, isLit: true, Hex("FFD8A0"));
        DoorWithStep(canvas, 680, 1140, 150, Hex("3CB8B8"));
        // The chimney comes before the roof, which covers its foot, and the snow then lies over
        // the roof. 830 is the chimney's middle and 150 its top, where the steam starts.
        canvas.Box(new(800, 150, 860, 300), 6, Hex("E8906C"), Hex("A85068"));
        canvas.Outline("M380 340L664 110L950 340Q664 380 380 340Z", roof);
        canvas.Outline("M470 268L664 100L860 268Q830 300 790 268Q750 320 700 274Q650 316 600 272Q550 316 520 276Q490 296 470 268Z", Colors("FFFFFF CCE4FF"));
        canvas.Steam(830, 150, 150);
    }

    /// <summary>All who live there are at home: there is light in every boot, and the socks are drying.</summary>
    static void SockLine(SKCanvas canvas)
    {
        SKColor[] wool = Colors("F0504C FFC040 2CB4A8 7C6CE8 FF8CB0");
        foreach (var (from, to) in ((SKPoint, SKPoint)[])[(new(-30, 150), new(430, -170)), (new(650, -170), new(1110, -60))])
        {
            canvas.Rope(from, to, 60);
            // Tells the ropes apart: the first starts at y = 150, so its places 1 and 2 stay
            // empty. Place 2 would hang at x = 123, and the bird sits at 116.
            for (var i = from.Y > 0 ? 3 : 1; i < 6; i++) // its lower end is for the bird
            {
                var share = i / 6f;
                // 240 * share * (1 - share) is the rope's sag: 0 at the ends and 60 in the middle,
                // the number that Rope gets, so the two change together. i * 47 % 20 - 10 gives
                // uneven turns without chance: -3, 4, -9, -2 and 5 for places 1 to 5. Odd places
                // hang larger, 1.4 against 1.1.
                using var peg = canvas.At(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + 240 * share * (1 - share), i * 47 % 20 - 10, 1.1f + i % 2 * 0.3f);
                // The rope's x shifts the first colour. -30 / 100 is cut to 0, so the first rope
                // begins at wool[3]; the second adds 6 and begins at wool[2]. A rope from x = -400
                // would make the index negative at i = 3.
                Sock(canvas, wool[(i + (int)from.X / 100) % wool.Length]);
            }
        }
        using (canvas.At(116, 112, scale: 0.96f)) canvas.CheerfulBird(Hex("FFC048"));
        canvas.SnowField("M-60 1800Q220 1770 460 1830T1140 1790V2200H-60Z", "FFFFFF B8DCFF 70ACF8 4480E4", Hex("3870E0"));
        canvas.SnowGlitter(1860, White);
        foreach (var (x, foot, height) in ((int, int, int)[])[(30, 1720, 320), (1060, 1730, 350), (980, 1830, 220)]) canvas.Fir(x, foot, height, Hex("2C8CA8"), Hex("F4FCFF"));
        LivedInBoot(canvas, 190, 1372, 0.3f, Colors("FFE080 FFB838 E88438 A85444"), Colors("F07C8C C84468"));
        LivedInBoot(canvas, 480, 1376, 0.34f, Colors("FF8C68 F04C48 C83454 94285C"), Colors("5CA8F4 3468CC"));
        LivedInBoot(canvas, 760, 1372, 0.3f, Colors("8CF0D0 2CB8A8 1C889C 1C5880"), Colors("FFB060 E07848"));
        using var guard = canvas.At(970, 1374, scale: 1.2f);
        canvas.Snowman(Hex("FFC048"), isApart: false);
    }

    /// <summary>Evening: the tallest fir of the wood has a tenant on every floor.</summary>
    static void FirHouse(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1000, Colors("083048 0C5460 24887C 7CC08C F4D890"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 500), 90);
        canvas.Glow(540, 950, 620, Hex("FFE8A0", 210), Hex("FFD080", 90), Hex("FFD080", 0));
        canvas.FarFirs(960, 260, Hex("2C7C7C"), Hex("8CBC94"));
        canvas.SnowField("M-60 1010Q240 930 540 1000T1140 980V2200H-60Z", "D8F4D0 84C8B8 3C8C94 1C5C78 10405C", Hex("0C4C5C"));
        using var place = canvas.At(540, 1340);
        // From here to the end of the method, what is drawn at (540, 1196), the door's foot, lands
        // at (540, 1340).
        canvas.Translate(-540, -1196);
        using (canvas.At(540, 1190))
        {
            // Widens the tree alone. The origin is at its foot, so it stays centred on 540;
            // windows and star come after the using and keep their shape.
            canvas.Scale(1.3f, 1);
            canvas.Fir(0, 0, 1060, Hex("085448"), Hex("C0F0D8"));
        }
        (int X, int Y, int Size)[] windows = [(540, 380, 62), (490, 560, 70), (610, 600, 62), (420, 790, 80), (560, 800, 84), (690, 800, 74), (390, 1046, 90), (690, 1046, 90)];
        foreach (var (x, y, size) in windows) canvas.CottageWindow(x, y, size, size * 1.2f, isLit: true, Hex("C87C50"));
        DoorWithStep(canvas, 540, 1196, 116, Hex("F05C50"));
        // The glow goes behind the star and shares its centre. 120 depends on the tree: its foot
        // is at 1190 and it is 1060 high, which puts its tip near 130.
        canvas.Glow(540, 120, 260, Hex("FFF0A0", 210), Hex("FFD860", 0));
        using var star = Star(540, 120, 84, 0.5f);
        canvas.RoundedShape(star, 16, Hex("FFF4A8"), Hex("FFB838"));
    }

    /// <summary>They have seen the star, and somebody has brought a light.</summary>
    static void Visitors(SKCanvas canvas)
    {
        SKColor needles = Hex("1C8C64"), snow = Hex("D4F8E4");
        (SKPoint Root, SKPoint Tip)[] boughs = [(new(-40, -60), new(340, 50)), (new(-40, 70), new(190, 190)), (new(1120, -70), new(750, 50)), (new(1120, 60), new(900, 190))];
        foreach (var (i, (root, tip)) in boughs.Index())
        {
            canvas.FirBough(root, tip, 96, needles, snow);
            // Baubles hang at the middle of a bough and near its tip, on threads 60 long. The cap
            // goes last, at y - 27, on the upper edge of a ball of radius 27.
            foreach (var share in (float[])[0.5f, 0.84f])
            {
                if (i == 0 && share > 0.5f) continue; // there is the swing
                float x = float.Lerp(root.X, tip.X, share), y = float.Lerp(root.Y, tip.Y, share) + 64;
                canvas.Straight(x, y - 60, x, y, 3, GoldThread);
                canvas.Ball(x, y, 27, Hex(i % 2 == 0 ? "FF8C6C" : "FFE890"), Hex(i % 2 == 0 ? "B0284C" : "D87C30"));
                canvas.Box(Around(x, y - 27, 16, 10), 3, GoldThread);
            }
        }
        canvas.Straight(262, 30, 262, 74, 3, GoldThread);
        // Thread, ring and bird fit by number: the thread ends at 74, the ring reaches from 134 -
        // 62 = 72 down to 196, and the bird is placed at 194.
        canvas.OvalLine(262, 134, 62, 62, 9, GoldThread);
        using (canvas.At(262, 194)) canvas.CheerfulBird(Hex("FF8C6C"));
        canvas.SnowField("M-60 1780Q220 1820 460 1800T1140 1770V2200H-60Z", "E4FFE8 8CD0C0 3C94A0 1C5C7C", Hex("0C4C5C"));
        canvas.SnowGlitter(1830, Hex("ECFFE8"));
        using (var way = Svg("M430 2160C560 2040 480 1900 560 1780C640 1640 500 1540 540 1400")) canvas.Tracks(way, 24, Hex("0C4C64", 150));
        foreach (var (x, foot, height) in ((int, int, int)[])[(40, 1740, 400), (1050, 1720, 420), (150, 1830, 250), (20, 1960, 340), (1066, 1980, 360)])
            canvas.Fir(x, foot, height, needles, snow);
        canvas.Glow(780, 1300, 220, Hex("FFD880", 190), Hex("FFB860", 0));
        using (canvas.At(240, 1368, scale: 1.3f)) canvas.Hedgehog();
        using (canvas.At(880, 1368, scale: 1.3f)) canvas.Chipmunk();
        canvas.FoxWoodsLantern(760, 1372, 120, isLit: true);
    }

    /// <summary>Dawn: whoever lives in the pot puts the kettle on, and that makes the clouds.</summary>
    static void TeapotVillage(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 960, Colors("7060D4 B088E8 F09CC8 FFBCA8 FFE0A8"));
        canvas.Glow(200, 560, 480, Hex("FFF0C0", 230), Hex("FFD0A0", 110), Hex("FFD0A0", 0));
        canvas.SnowField("M-60 880Q200 800 460 860T1140 840V2200H-60Z", "FFD8DC F0A8D4 C088E0 9474D4 7060C4");
        // Steam from the spout, which TeapotHouse, shifted by 1340 - 1102 = 238, puts at about
        // (1010, 928). The clouds start there and grow from 130 to 420 wide as they rise; the pot
        // is painted after them and stands in front.
        foreach (var (x, foot, width) in ((int, int, int)[])[(1020, 900, 130), (1040, 800, 200), (1010, 660, 230), (930, 560, 230), (1000, 440, 340), (860, 290, 420)])
            canvas.Billow(x, foot, width, Hex("FFF0E8"), Hex("E898D0"));
        using (canvas.At(520, 1340)) TeapotHouse(canvas);
        CupHouse(canvas, 104, 1368, 1.1f, Hex("FFB87C"));
        CupHouse(canvas, 984, 1368, 1.1f, Hex("A890F4"));
        canvas.SnowField("M-60 1480Q220 1400 520 1470T1140 1420V2200H-60Z", "F0B8EC BC88E8 9070D8 6C54C0");
        // y moves first, by 0.74 of the old half, and then half grows by 1.13: 1409 with 92, then
        // about 1477 with 104. Growing steps and sizes make the path come nearer. With the two
        // swapped, the saucers would lie further apart.
        for (var (y, half) = (1409f, 92f); y < 2160; y += half * 0.74f, half *= 1.13f)
        {
            using var saucer = canvas.At(530 + 90 * MathF.Sin(y / 130), y);
            canvas.Scale(1, 0.34f);
            canvas.Disc(0, half * 0.24f, half, Hex("8C58B8", 150));
            canvas.Disc(0, 0, half, Colors("FFFCFC E4D4F8"));
            canvas.OvalLine(0, 0, half * 0.8f, half * 0.8f, half * 0.1f, Hex("5CCCC8"));
            canvas.Disc(0, 0, half * 0.44f, Colors("D8C0EC F4E8FC"));
        }
    }

    /// <summary>The middle of its door step is the origin; its windows are its eyes.</summary>
    static void TeapotHouse(SKCanvas canvas)
    {
        // Moves (520, 1102), the foot of the door, to the origin. Handle and spout come before the
        // body, which hides where they join it.
        canvas.Translate(-520, -1102);
        canvas.Oval(520, 1110, 360, 40, Hex("7C50B8", 150), blur: 20);
        canvas.Curve("M270 760C60 690 60 1000 290 990", 64, Hex("2C90A8"));
        canvas.Curve("M264 752C70 690 70 980 284 976", 36, Hex("6CD8D0"));
        canvas.Outline("M770 980C960 950 900 750 1010 690L920 640C830 700 840 800 760 830Z", Hex("8CE8DC"), Hex("3CA4B8"));
        canvas.Outline("M200 860C200 680 330 590 520 590S840 680 840 860C840 1020 710 1100 520 1100S200 1020 200 860Z", Colors("C8FCE8 74DCD0 3CA8BC 2C7CAC"));
        canvas.Outline("M330 640Q350 530 520 520Q690 530 710 640Q520 680 330 640Z", Colors("FFFCF8 E0D8FC"));
        canvas.Ball(520, 492, 44, Hex("FFB090"), Hex("D85C80"));
        foreach (var (x, y, size) in ((int, int, int)[])[(340, 966, 96), (700, 966, 96)]) canvas.CottageWindow(x, y, size, size * 1.2f, isLit: true, Hex("FFE0C0"));
        DoorWithStep(canvas, 520, 1102, 126, Hex("F07080"));
    }

    /// <summary>In this country it is cups that grow on trees.</summary>
    static void CupTree(SKCanvas canvas)
    {
        foreach (var (way, width) in ((string, int)[])[("M336 10Q390 50 440 40", 11), ("M774 2Q720 40 660 30", 11), ("M-40-130Q140-60 350 20", 26), ("M70-90Q110 0 200 90", 16), ("M1120-150Q940-50 760 10", 26), ("M980-70Q960 20 890 110", 16)])
            canvas.SnowyBranch(way, width, Hex("A8608C"), Hex("FFF4F8"));
        (int X, int Y, float Size, string Glaze)[] cups =
            [(340, 26, 0.9f, "FF9C8C"), (60, -76, 1, "FFD078"), (770, 16, 0.9f, "A890F4"), (894, 116, 1, "FF9CC0"), (1020, -80, 1, "7CE0D4")];
        foreach (var (x, y, size, glaze) in cups)
        {
            using var place = canvas.At(x, y, x % 30 - 15, size);
            canvas.OvalLine(0, 26, 15, 18, 9, Hex(glaze).Mix(Shadow, 0.2f));
            Cup(canvas, Hex(glaze));
        }
        using (canvas.At(190, 66, scale: 1.4f))
        {
            // The mouse comes before the cup, whose front hides its lower part. isInhabited leaves
            // out the oval of the opening, which would be painted across the mouse.
            using (canvas.At(2, 74, scale: 0.62f)) canvas.HungryMouse();
            Cup(canvas, Hex("7CE0D4"), isInhabited: true);
        }
        canvas.SnowGlitter(1500, Hex("FFECF8"));
        using var host = canvas.At(804, 1372, scale: 1.2f);
        canvas.Hedgehog(isWaving: true);
    }

    /// <summary>It hangs from the bough by its handle at the origin.</summary>
    static void Cup(SKCanvas canvas, SKColor glaze, bool isInhabited = false)
    {
        canvas.Body("M-36 40Q-46 96-4 104Q46 100 40 44Q2 28-36 40Z", glaze);
        if (!isInhabited) canvas.Oval(2, 44, 38, 10, glaze.Lighter(0.6f));
    }

    /// <summary>Dusk: from inside, where it is warm, the snow is a story that somebody else is in.</summary>
    static void WindowSeat(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("8C3850 B45048 D87C50 B45850 7C3858 4C2450"));
        foreach (var x in (int[])[290, 540, 790]) canvas.Box(Around(x, 1600, 220, 300), 16, Hex("C86C5C"), Hex("8C4058")); // panels below the sill
        using (var opening = Svg("M160 1330V730A380 380 0 0 1 920 730V1330Z"))
        {
            // The frame is stroked along the opening's edge, half of it inside. The view painted
            // next covers the inner half, so 32 of the 64 remain to be seen.
            canvas.ShapeLine(opening, 90, Hex("5C2848", 130), blur: 20);
            canvas.ShapeLine(opening, 64, Hex("F0B474"));
            // Clips to the opening until the closing brace, so snow and bars may be drawn past its
            // edge, and the frost keeps the inner half of its line.
            using var view = canvas.Inside(opening);
            canvas.Backcloth(330, 900, Colors("142468 2444A0 4C74D0 F0A0A0 FFC8A0"));
            canvas.Stars(new(160, 360, 920, 700), 50);
            canvas.Ball(710, 560, 60, Hex("FFF8D8"), Hex("FFD090"));
            canvas.SnowField("M-60 850Q300 770 560 840T1140 800V2200H-60Z", "C8DCFF 7CA8F0 4C7CD8");
            canvas.SnowField("M-60 1060Q300 980 600 1060T1140 1020V2200H-60Z", "C0D8FF 7CA8F4 5480E0 4468CC");
            foreach (var (x, y, height) in ((int, int, int)[])[(230, 960, 260), (860, 930, 240), (460, 880, 130), (640, 870, 110)])
                canvas.Fir(x, y, height, Hex("2C6C9C"), Hex("C8D4FF"));
            canvas.Cottage(360, 1010, 200, Hex("E8606C"), isLivedIn: true);
            canvas.Cottage(730, 1000, 210, Hex("F08C5C"), isLivedIn: true);
            canvas.Cottage(530, 1230, 280, Hex("D85078"), isLivedIn: true);
            canvas.ShapeLine(opening, 90, Hex("E8ECFF", 150), blur: 26); // frost
            canvas.Rod(540, 330, 540, 1340, 24, Hex("F0B474"));
            foreach (var y in (int[])[720, 1030]) canvas.Rod(150, y, 930, y, 24, Hex("F0B474"));
        }
        foreach (var side in (int[])[-1, 1])
        {
            using var place = canvas.At(540, 0);
            // The curtain is drawn for the right side, with x counted from the middle of the
            // picture; a side of -1 mirrors it to the left. At has to come first, or the mirror
            // would stand at x = 0 instead of 540.
            canvas.Scale(side, 1);
            using var curtain = Svg("M600-300H250C300 100 330 560 470 800C400 1060 390 1500 400 2200H600Z");
            canvas.ShapeLine(curtain, 30, Hex("4C1C48", 150), blur: 16);
            canvas.Shape(curtain, Colors("E8506C C83458 A82850 7C2048"));
            // The folds are gathered at the tie: 330, 400 and 470 at the top become 500, 523 and
            // 546 at y = 800, where fold / 3 is a whole-number division. The tie is painted after
            // the clip has ended, over the folds and past the curtain's edge.
            using (canvas.Inside(curtain))
                foreach (var fold in (int[])[60, 130, 200])
                    canvas.Curve($"M{270 + fold} -300C{320 + fold} 200 {360 + fold / 2} 600 {480 + fold / 3} 800C{430 + fold / 2} 1100 {410 + fold} 1400 {410 + fold} 2200", 26, Hex("6C1840", 110));
            canvas.Curve("M440 790Q520 850 600 810", 34, Hex("FFD070"));
        }
    }

    /// <summary>The cat has the best seat, and the bear keeps watch.</summary>
    static void Cushions(SKCanvas canvas)
    {
        // An open line, so that it can also be stroked as folds and as trimming; the outline below
        // adds V-300H-40Z to close it. The tassels hang where its curves meet, at (180, 60), (440,
        // 10), (640, 10) and (900, 60), and have to move with it.
        const string hem = "M-40 150Q80 190 180 60Q320 130 440 10Q540 60 640 10Q760 130 900 60Q1000 190 1120 150";
        canvas.Outline($"{hem}V-300H-40Z", Colors("E8506C C83458 8C2450"));
        for (var up = 44; up < 320; up += 44)
            using (canvas.At(0, -up)) canvas.Curve(hem, 9, Hex("6C1840", 80));
        canvas.Curve(hem, 18, Hex("FFD070"));
        foreach (var (x, y) in ((int, int)[])[(180, 60), (440, 10), (640, 10), (900, 60)])
        {
            canvas.Ball(x, y + 8, 17, Hex("FFE8A0"), Hex("D08838"));
            canvas.Across($"M{x - 12} {y + 22}H{x + 12}L{x + 18} {y + 78}H{x - 18}Z", "FFE8A0 FFC050 B86C38");
        }
        canvas.Box(new(90, 1310, 990, 1376), 20, Hex("FFD49C"), Hex("B8704C")); // the sill
        using (canvas.At(300, 1324, scale: 1.25f)) canvas.SleepingCat(0, 0, isSnoring: false);
        canvas.ButtonBear(820, 1330, 170, hasBothEyes: true);
        Quilt(canvas);
    }

    /// <summary>Midnight: the moon is a valley, and they have just put out the street lamps.</summary>
    static void MoonVillage(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("0C0C40 141C68 20389C 2C50B8 4C54C0 6C48B0 4C349C 34288C"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 1300), 190);
        canvas.Glow(480, 830, 660, Hex("8CB4FC", 170), Hex("5C80E8", 90), Hex("5C80E8", 0));
        // Sky, stars and glow keep to the picture; moon, valley and village are drawn 280 higher
        // than they appear.
        using var lower = canvas.At(0, 280);
        using var moon = Svg("M640 250A470 470 0 1 0 960 900A390 390 0 1 1 640 250Z");
        canvas.Shape(moon, Colors("FFE488 FFC45C F4944C D0686C"));
        using (canvas.Inside(moon))
        {
            canvas.ShapeLine(moon, 26, Hex("FFF8D0", 190), blur: 9);
            foreach (var (x, y, half) in ((int, int, int)[])[(170, 620, 44), (220, 840, 56), (340, 1040, 40), (330, 400, 34), (560, 1130, 34)])
                canvas.Oval(x, y, half, half * 0.86f, Hex("D87840", 130), blur: 5);
        }
        // This is the centre of the moon's inner arc, whose radius is 390, so OnCircle with 392 or
        // 388 sets a foot on the valley's ground. 90 degrees is straight down: the house at 76
        // stands at about (764, 1015), and at 1295 with the shift of 280. Only the place follows
        // the arc, and houses and trees stay upright. Another arc in the moon's path needs another
        // centre here.
        using var valley = canvas.At(670, 639);
        canvas.Arc(394, 34, 118, 40, Hex("D8DCFF"));
        foreach (var (turn, height) in ((int, int)[])[(150, 150), (100, 190), (58, 190), (34, 130)])
        {
            var spot = OnCircle(0, 0, 392, turn);
            canvas.Fir(spot.X, spot.Y, height, Hex("3C6CA8"), Hex("D8E4FF"));
        }
        foreach (var (turn, width, roof) in ((int, int, string)[])[(140, 150, "F0606C"), (44, 150, "A868E0"), (76, 230, "F0606C")])
        {
            var spot = OnCircle(0, 0, 388, turn);
            canvas.Cottage(spot.X, spot.Y, width, Hex(roof), isLivedIn: true);
        }
    }

    /// <summary>They can't sleep either, and count themselves.</summary>
    static void WaitingSheep(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])[(44, 30, 34), (186, -90, 40), (316, 96, 30), (800, 90, 40), (900, -60, 28), (1020, 150, 36)])
            canvas.HangingStar(x, y, size);
        // This one floats among the stars, with no ground to take a shadow; the last one gets a
        // tinted shadow instead.
        using (canvas.At(186, 168, -14, 1.3f)) canvas.WoollySheep(shadow: SKColors.Transparent);
        (int X, int Foot, int Width)[] clouds =
            [(80, 1700, 520), (1000, 1690, -560), (540, 1830, 620), (160, 1960, 640), (920, 1980, -700), (500, 2140, 800), (60, 2240, 700), (1040, 2260, -700)];
        foreach (var (x, foot, width) in clouds) canvas.Billow(x, foot, width, Hex("F0C8F8"), Hex("5C40B0"));
        using var first = canvas.At(520, 1318, 8, 1.4f);
        canvas.WoollySheep(shadow: Hex("A0486C", 150));
    }

    /// <summary>Its toe points to the left, and its sole is at 1216.</summary>
    static void Boot(SKCanvas canvas, SKColor[] leather)
    {
        canvas.Outline("M120 1110H920V1190Q920 1216 890 1216H740V1190H600Q560 1216 520 1216H180Q120 1206 120 1110Z", Hex("C88458"), Hex("7C4460"));
        canvas.Outline("M440 370H890C900 600 870 760 890 900C910 1000 914 1080 910 1140H150C96 1090 120 980 210 930C310 880 430 900 446 770C460 640 444 500 440 370Z", leather);
        // Shares the back edge of the upper and shades it with the last colour of leather, so
        // callers put their darkest there. An empty array would fail here.
        canvas.Outline("M700 370H890C900 600 870 760 890 900C910 1000 914 1080 910 1140H820C850 900 760 760 760 600Z", leather[^1].Clear(), leather[^1].WithAlpha(150));
        canvas.Oval(230, 990, 70, 26, White.WithAlpha(90), blur: 12);
        for (var y = 480; y < 900; y += 74) canvas.Curve($"M456 {y}L590 {y + 56}M590 {y}L456 {y + 56}", 18, Hex("FFF0D0"));
        // 42 leaves 2 when divided by 4, so x % 4 switches between 0 and 2, and the tufts between
        // 356 and 364. They come last and cover the boot's upper edge at 370.
        for (var x = 420; x <= 920; x += 42) canvas.Ball(x, 356 + x % 4 * 4, 42, Hex("FFFCF4"), Hex("C8C8F0"));
    }

    /// <summary>A door with a round top; (x, y) is the middle of its foot.</summary>
    static void DoorWithStep(SKCanvas canvas, float x, float y, float width, SKColor paint)
    {
        var opening = new SKRect(x - width / 2, y - width * 1.9f, x + width / 2, y);
        canvas.Glow(x, y - width, width * 1.6f, Hex("FFE0A0", 130), Hex("FFD080", 0));
        canvas.Box(opening, width / 2, Hex("FFE8C0"), Hex("D89870"));
        // The corner radius shrinks by the same 0.12 as the edge, from 0.5 to 0.38 of the width,
        // so the lit frame is equally wide all round the arch.
        canvas.Box(opening.Inset(width * 0.12f), width * 0.38f, paint.Lighter(0.3f), paint.Mix(Shadow, 0.25f));
        // A panel with square corners fills out the door's rounded foot; the step, painted last,
        // covers the lower edge of both.
        canvas.Box(Around(x, y - width * 0.2f, width * 0.9f, width * 0.5f), 0, paint.Mix(Shadow, 0.2f));
        canvas.Disc(x + width * 0.2f, y - width * 0.7f, width * 0.06f, GoldThread);
        canvas.Box(Around(x, y, width * 1.3f, width * 0.18f), 8, White, Hex("B8C0F0"));
    }

    static void Sock(SKCanvas canvas, SKColor wool)
    {
        using var sock = Svg("M-18 0H18V52Q20 62 34 68L50 74Q66 86 54 98Q34 106 8 94Q-18 84-18 60Z");
        canvas.Shape(sock, wool.Lighter(0.2f), wool, wool.Mix(Shadow, 0.2f));
        // The stripes run from -24 to 24, past a leg that ends at 18 on either side, and the clip
        // trims them. The cuff comes after the clip and may stick out.
        using (canvas.Inside(sock))
            foreach (var y in (int[])[26, 46]) canvas.Straight(-24, y, 24, y, 9, Hex("FFF6E4"));
        canvas.Box(Around(0, 4, 42, 18), 7, Hex("FFFCF0"), Hex("E8D0E0"));
    }

    /// <summary>A cup upside down, 150 wide, with a light in it; (x, y) is the middle of its foot.</summary>
    static void CupHouse(SKCanvas canvas, float x, float y, float size, SKColor glaze)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Oval(8, 0, 92, 14, Hex("7C50B8", 150), blur: 8);
        canvas.Curve("M56-44Q112-50 104-84T46-106", 17, glaze.Mix(Shadow, 0.2f));
        canvas.Body("M-76 0Q-72-96-44-130H44Q72-96 76 0Q0 18-76 0Z", glaze);
        canvas.Outline("M-78-2Q0 16 78-2L76-16Q0 2-76-16Z", Hex("FFF6EC"));
        canvas.CottageWindow(-34, -50, 30, 36, isLit: true, Hex("FFF0DC"));
        DoorWithStep(canvas, 22, 4, 38, Hex("8C5CC8"));
        canvas.SnowHeap(0, -118, 124, 44);
    }

    /// <summary>It lies on the bench before the window: everybody has given a patch.</summary>
    static void Quilt(SKCanvas canvas)
    {
        using var quilt = Svg("M-60 1786Q540 1740 1140 1786V2200H-60Z");
        canvas.ShapeLine(quilt, 30, Hex("4C1C48", 150), blur: 14);
        using (canvas.Inside(quilt))
        {
            var cloth = Colors("F08C5C 3CA0A8 FFC868 D84C68 F4E0C8 7C64C8 F0A8A0");
            // Rows are 84, 100, 116 and 132 high and begin at 1740, 1824, 1924 and 2040; a fifth
            // would begin at 2172, past the limit. The first begins above the quilt's curved edge,
            // which lies at 1763 in the middle, and the clip trims it.
            for (var (row, top) = (0, 1740f); top < 2170; row++)
            {
                var height = 84 + row * 16f;
                for (var i = -5; i < 5; i++)
                {
                    // far is the near of the row before, so the corners of two rows meet. Ten
                    // patches run from -80 to 1160, and the smallest spread, 0.87, draws them in
                    // to about 1 and 1079, just the width of the picture; fewer or narrower
                    // patches would leave gaps at the sides.
                    float near = 1 + row * 0.13f, far = near - 0.13f, left = 540 + i * 124, size = 124;
                    using var patch = Polygon(Spot(left, far, top), Spot(left + size, far, top), Spot(left + size, near, top + height), Spot(left, near, top + height));
                    // i + 5 keeps the index from going negative. Steps of 1 across and 3 down are
                    // no multiples of 7, so patches that share a side differ in colour.
                    var color = cloth[(i + 5 + row * 3) % cloth.Length];
                    canvas.Shape(patch, color.Lighter(0.12f), color.Mix(Shadow, 0.16f));
                    using (canvas.Inside(patch)) canvas.ShapeLine(patch, 14, Hex("5C2450", 90), blur: 5);
                }
                top += height;
            }
            canvas.Shape(quilt, Hex("5C2458", 0), Hex("5C2458", 60), Hex("4C1C50", 190));
        }
        canvas.ShapeLine(quilt, 9, Hex("FFE8C0"));

        static SKPoint Spot(float x, float spread, float y) => new(540 + (x - 540) * spread, y);
    }
}
