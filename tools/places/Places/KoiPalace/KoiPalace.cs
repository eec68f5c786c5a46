/*
 * Paints a lake scene in fixed scene coordinates: the constructor registers lights, objects and
 * glimmers under numeric ids, and an id shared by a light and an object ties the two together. An
 * object's delegate receives isWorn and draws either the neglected or the restored state inside
 * the box given with it. Screen paints the whole background once into InGold. DrawLand shows that
 * picture muted, and the lights uncover the same picture in full colour, so the two match point
 * for point. Positions repeat between background, boxes, lights and objects, so whatever moves in
 * one has to move in the others.
 */
using static Velmora.Places.GreatCarpArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A folding screen of gold leaf and deep blue: carps as large as boats swim in one long bend from the landing, through the gate of the
/// moon, to a palace that is too ashamed to open. One of them is the ferry.
/// </summary>
sealed class KoiPalace : Place
{
    static readonly SKColor Plum = Hex("4A1A5A"), Lacquer = Hex("D8382E"), Gold = Hex("FFCE62"), Jade = Hex("3FA58C"), Deep = Hex("1C3F9C");

    /// <summary>
    /// Recorded on first use and then replayed, since DrawLand and the lights draw the same picture
    /// again and again. Screen must therefore depend on nothing that changes while the scene runs,
    /// because a later change would not reach the recording.
    /// </summary>
    static readonly Lazy<SKPicture> InGold = new(() => NightRevealArt.Recorded(Screen));

    public KoiPalace()
    {
        // Each entry uncovers a round patch of the golden picture near the object with the same
        // id. Id 8 is missing because PalaceLight uncovers far more, and id 4 has no light of its
        // own here.
        foreach (var (id, x, y, reach) in ((int, int, int, int)[])
            [(1, 290, 900, 330), (2, 276, 1150, 300), (3, 660, 910, 330), (5, 838, 1300, 330), (6, 780, 540, 330), (7, 590, 1150, 380)])
            Light(id, canvas => canvas.Reveal(x, y, reach, White, InGold.Value));
        Light(8, PalaceLight);
        // A second light for id 1: the loop has already given it a patch of gold, and this adds a
        // warm glow at the same centre, with half the reach.
        Light(1, canvas => canvas.Glow(290, 900, 165, Hex("FFF3B8", 170)));
        Object(8, new(188, 262, 648, 754), (canvas, isWorn) =>
        {
            using var faded = canvas.Weathered(isWorn);
            // 418 is the middle of the box from 188 to 648, and the foot at 746 stays 8 above its
            // lower edge. PalaceLight centres its rays and reflection on the same 418.
            canvas.KohakuPalace(418, 746, isWorn);
        });
        Object(6, new(640, 332, 918, 738), Flags);
        Object(1, new(184, 786, 396, 1020), MoonFountain);
        Object(3, new(524, 772, 796, 1040), WaterGate);
        Object(2, new(172, 1068, 380, 1230), Lotus);
        Object(7, new(386, 1040, 792, 1262), Grandmother);
        Object(4, new(172, 1276, 328, 1462), BambooGreeting);
        Object(5, new(760, 1136, 918, 1466), FishLantern);
        Glimmer(5, 826, 1250, 60, Hex("FFE9A0"));
        Glints(0, 44, (420, 820), (130, 1110), (620, 1090), (860, 920), (500, 950), (570, 1296));
    }

    /// <summary>
    /// Both points lie on the blue runner of the landing, which spans y 1470 to 1524. If Landing
    /// moves its runner or deck, these have to follow.
    /// </summary>
    public override SKPoint[] Feet => [new(446, 1502), new(668, 1502)];

    public override SceneAir Air => SceneAir.Petals;

    /// <summary>Silver leaf that has gone dark, until the palace opens.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        // The filter works on the finished recording, so tarnished and golden leaf have identical
        // outlines. Drawing the land by other means would make the edges jump wherever a light
        // uncovers InGold.
        using var tarnish = new SKPaint { ColorFilter = ColorChange.Mute(0.34f, 0.40f, 0.50f, 0.86f) };
        canvas.DrawPicture(InGold.Value, tarnish);
        using var dusk = new SKPaint { BlendMode = SKBlendMode.Screen };
        // Both boxes are gathered in a layer, and Screen blending applies when the layer is
        // restored, so the dusk can brighten the leaf but not darken it. They meet at y 620 with
        // the same colour and alpha 170, which hides the seam; from there the tint fades out both
        // ways.
        canvas.SaveLayer(dusk);
        canvas.Box(new(-20, -240, 1100, 620), 0, Hex("2C2C8C", 0), Hex("4C34A0", 90), Hex("E0607C", 170));
        canvas.Box(new(-20, 620, 1100, 1000), 0, Hex("E0607C", 170), Hex("A8509C", 70), Hex("8C4C9C", 30), Hex("5C3C9C", 0)); // in the lake as well
        canvas.Restore();
    }

    /// <summary>
    /// Paints from back to front, so the order is the depth. The water starts at 590 and covers
    /// both the end of the sky at 620 and the foot of the mountain at 640. Islets and leaves lie on
    /// the water, the landing comes after the ferry, and the last clouds and irises frame the
    /// foreground.
    /// </summary>
    static void Screen(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 620, Colors("F8C262 FFDC86 FFEDB0 FFE6B0"));
        Mountain(canvas);
        canvas.GoldLeafCloud(new(-300, -420, 1400, -60), new(-300, -160, 470, 92), new(690, -140, 1400, 120), new(-300, 0, 250, 190));
        Pine(canvas, 84, 520, -0.8f);
        Water(canvas);
        canvas.GoldLeafCloud(new(700, 520, 1300, 610), new(850, 570, 1240, 690), new(620, 560, 900, 622));
        canvas.GoldLeafCloud(new(-200, 480, 190, 590), new(-200, 540, 300, 640), new(-160, 610, 120, 700));
        // The gap between this islet, which ends near x 620, and the next, which starts near 704,
        // is the passage under the water gate. The gate's posts stand at 564 and 756, one on each
        // islet, so shores and gate have to move together.
        Islet(canvas, "M146 1010C140 976 196 964 262 972S390 954 466 962S626 964 620 1010C618 1044 546 1046 480 1038S360 1054 286 1048S152 1046 146 1010Z");
        Islet(canvas, "M704 1014C702 978 752 968 806 970S930 940 1160 930V1066C1010 1050 960 1036 880 1040S706 1048 704 1014Z");
        LotusBed(canvas);
        Pine(canvas, 1010, 866, 1);
        canvas.GoldLeafCloud(new(930, 860, 1300, 960), new(1000, 920, 1300, 1040));
        canvas.GoldLeafCloud(new(-200, 1040, 110, 1130), new(-200, 1100, 60, 1200));
        // Has to come before Landing: the ferry's rope starts at (810, 1596), on the pile that
        // Landing draws at x 810 from 1540 to 1624, and the pile then covers the rope's end as if
        // it were tied there.
        FerryCarp(canvas);
        Landing(canvas);
        canvas.GoldLeafCloud(new(900, 1640, 1400, 1740), new(980, 1700, 1400, 1830));
        canvas.ScreenIrises(60, 2010, 340, 4);
        // With the mirroring inside, a local x lands at 1090 minus x, so 60 becomes 1030. The
        // block's end undoes the move and the mirroring, which the clouds below rely on.
        using (canvas.At(1090, 0))
        {
            canvas.Scale(-1, 1); // its leaves lean towards the water as well
            canvas.ScreenIrises(60, 2000, 310, 4);
        }
        canvas.GoldLeafCloud(new(-300, 1960, 300, 2070), new(-300, 2020, 420, 2300));
        canvas.GoldLeafCloud(new(900, 1960, 1400, 2060), new(1000, 2000, 1400, 2300));
    }

    /// <summary>The apologies of thirty years are on their way at last; some fly, some take the ferry line.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using var flight = Svg("M470 560Q60 440 210 270T560 170T960 190");
        using var way = new SKPathMeasure(flight);
        for (var i = 0; i < 15; i++)
        {
            // The share runs from 1/15 to 15/15, so no bird sits on the start of the path and the
            // last is exactly at its end. Odd birds hang 30 lower, sizes grow from 0.5 to 1.13
            // along the way, and the turns repeat as -18, -4 and 10 degrees, which keeps the line
            // from looking stamped.
            way.GetPosition(way.Length * (i + 1) / 15, out var spot);
            PaperBird(canvas, spot.X, spot.Y + i % 2 * 30, 0.5f + i * 0.045f, i % 3 * 14 - 18);
        }
        // Boats lower in the picture are nearer and so larger: y 914 gives a size of about 0.6,
        // and y 1670 about 1.5. A y of 400 or less would leave nothing to draw, or turn the boat
        // over.
        foreach (var (x, y) in ((int, int)[])
            [(466, 914), (856, 926), (1030, 1600), (180, 1670)])
            PaperBoat(canvas, x, y, size: (y - 400) / 850f);
    }

    static void PaperBird(SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size);
        // The two darker wings go first, so that the white body and the near wing cover their
        // roots.
        canvas.Body("M-8 0L-58-14L-20 14Z", Hex("E8C8DC"));
        canvas.Body("M-10 4L-34-62L22 0Z", Hex("F4E0E8"));
        canvas.Body("M-20 14L20-4L58-34L50-18L24 16Z", White);
        canvas.Body("M-4 6L30-66L26 8Z", White);
        canvas.Disc(20, -20, 6, CarpRed);
    }

    static void PaperBoat(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, 0, size);
        canvas.Oval(0, 4, 44, 9, Hex("0C1A58", 120), blur: 3);
        canvas.Glow(0, -24, 60, Hex("FFD070", 210));
        canvas.Body("M-18-8L0-46L18-8Z", Hex("FFF0C8"));
        canvas.Body("M-50-18L-22-8H22L50-18L30 8H-30Z", White);
        canvas.Disc(0, 0, 5, CarpRed);
    }

    static void Mountain(SKCanvas canvas)
    {
        using var mountain = Svg("M380 640Q610 500 740 262Q766 226 800 232Q834 226 862 264Q980 490 1240 640Z");
        // A jagged lower edge with straight sides well outside the slopes. It needs the clip to
        // the mountain below; without it the snow would show as a white block in the sky.
        using var snow = Svg("M600 200H1000V372H924Q894 366 880 346Q860 392 834 352Q808 410 782 350Q754 394 734 344Q712 372 684 362H600Z");
        canvas.Shape(mountain, Colors("5C7CC8 86A8D4 E8DCB8 FFE6B0"));
        using var inside = canvas.Inside(mountain);
        canvas.Shape(snow, White, Hex("FFF3DC"));
    }

    static void Water(SKCanvas canvas)
    {
        canvas.Box(new(-10, 590, 1090, 2200), 0, Colors("BFE9D6 58BFC8 2C86C4 2459AE 1C3F9C 182E80 141F62"));
        for (var i = 0; i < 12; i++)
        {
            // The twelve currents start close together, from x 380 to 622 at y 740, and spread to
            // between 200 and 1630 at y 2300, so the lake seems to widen towards the viewer.
            // Widths cycle through 8, 17 and 26, and light and dark strands alternate.
            using var current = Svg($"M{380 + i * 22} 740Q{960 + i * 30} 860 {560 + i * 44} 1100T{-260 + i * 150} 1700T{200 + i * 130} 2300");
            canvas.ShapeLine(current, 8 + i % 3 * 9, i % 2 == 0 ? Hex("8FF0EC", 44) : Hex("142A80", 40), blur: 5);
        }
        foreach (var (way, width, coat) in ((string, int, string)[])
        [
            ("M60 740Q170 850 60 1000", 84, "FFFFFF FF5A2A"),
            ("M990 1130Q1070 1220 1046 1440", 96, "FFF8EC 4456B8"),
        ])
            canvas.GreatCarp(way, width, Colors(coat), Hex("5CB4E0", 34));
    }

    /// <summary>Low and mossy, for whatever stands in the lake.</summary>
    static void Islet(SKCanvas canvas, string shore)
    {
        using var moss = Svg(shore);
        // The same outline is stacked from the bottom up: shadow, bright waterline, two tones of
        // bank, then the moss at its true place. Of each lower copy just the strip below the next
        // one stays visible, which makes a bank about 21 high. Another order would bury the moss.
        using (canvas.At(6, 34)) canvas.ShapeLine(moss, 22, Hex("0C1A58", 90), blur: 12);
        using (canvas.At(0, 24)) canvas.ShapeLine(moss, 10, Hex("D8FFFA", 150), blur: 2);
        using (canvas.At(0, 21)) canvas.Shape(moss, Colors("A08CB8 8A76AC 6A5894"));
        using (canvas.At(0, 10)) canvas.Shape(moss, Colors("BCA8CC A08CB8"));
        canvas.Shape(moss, Colors("C4E69A 8CCF8C 58B08A"));
        // The clip keeps the inner half of the stroke, so a width of 12 leaves a light rim of 6
        // and nothing spills onto the bank.
        using var inside = canvas.Inside(moss);
        canvas.ShapeLine(moss, 12, Hex("F0FFC0", 130), blur: 4);
    }

    /// <summary>It leaves room for somebody large.</summary>
    static void LotusBed(SKCanvas canvas)
    {
        // No entry has an x between 396 and 744: Grandmother is drawn around 566, and a leaf there
        // would lie beneath her and her rings.
        foreach (var (x, y, width) in ((int, int, int)[])
            [(134, 1176, 100), (140, 1256, 130), (396, 1252, 110), (300, 1284, 96), (744, 1268, 130), (850, 1292, 116)])
            canvas.LotusLeaf(x, y, width, Hex("4CC09A"));
    }

    static void PalaceLight(SKCanvas canvas)
    {
        // A reach of 4200 goes far beyond the picture, so the whole screen turns golden, while the
        // other lights uncover 300 to 380.
        canvas.Reveal(418, 600, 4200, White, InGold.Value);
        // The rectangle fits the rays: 418 minus and plus 410 gives 8 and 828, and 500 minus 410
        // gives 90. Its lower edge at 600 cuts them off near the shore, so that they do not run
        // across the lake.
        using (canvas.Inside(new SKRect(8, 90, 828, 600))) canvas.Rays(418, 500, 410, 20, White.WithAlpha(190));
        canvas.LampReflection(418, 764, Hex("FFEFA8"));
    }

    static void Landing(SKCanvas canvas)
    {
        using var deck = Svg("M-80 1326H916Q940 1326 948 1346L990 1530Q992 1556 966 1556H-80Z");
        foreach (var x in (int[])[90, 330, 570, 810, 950]) canvas.Rod(x, 1540, x, 1624, 30, Lacquer.Mix(Plum, 0.5f));
        using (canvas.At(14, 44)) canvas.ShapeLine(deck, 20, Hex("0C1A58", 150), blur: 12);
        using (canvas.At(0, 22)) canvas.Shape(deck, Hex("7A2A52"), Hex("4A1850"));
        canvas.Shape(deck, Colors("D85A54 A03450 6E2452"));
        using (canvas.Inside(deck))
        {
            for (var i = -14; i < 16; i++)
            {
                canvas.Straight(500 + i * 58, 1320, 500 + i * 70, 1560, 3, Plum.WithAlpha(110));
                canvas.Straight(504 + i * 58, 1320, 504 + i * 70, 1560, 2, Hex("FFB08A", 60));
            }
            canvas.Oval(300, 1370, 420, 26, Hex("FFD8B0", 90), blur: 22);
            using var runner = Svg("M-80 1470H1080V1524H-80Z");
            canvas.Shape(runner, Hex("4A6AD0"), Hex("2A3C9C"));
            canvas.GiltEdge(runner, 6);
            // 1497 is the middle of the runner, between 1470 and 1524.
            for (var x = -20; x < 1000; x += 36) canvas.Disc(x, 1497, 4, Gold);
        }
        // Drawn after the clip has ended, so the gilding keeps its full width and covers the cut
        // ends of runner and joints.
        canvas.GiltEdge(deck, 8);
    }

    /// <summary>It waits under its parasol until somebody wants to cross.</summary>
    static void FerryCarp(SKCanvas canvas)
    {
        canvas.GreatCarp("M216 1830Q440 1712 700 1800Q900 1870 1080 2060", 236, Colors("FFF8EC F4512E"), Deep.WithAlpha(16));
        using var rope = Svg("M810 1596Q850 1680 700 1770");
        canvas.Rod(rope, 9, Hex("F4D08A"));
        using var place = canvas.At(610, 1774, 10);
        using var cloth = Svg("M-96-98Q0-126 96-98Q84 0 96 102Q0 128-96 102Q-84 0-96-98Z");
        canvas.Shape(cloth, Colors("7A9AF4 3458C8 3050BC 1C2C84"));
        // Clipped to the cloth, a stroke shows half its width: 13 of gold here, then 7 of red over
        // the outer part, which leaves a gold band of 6 inside a red hem. Swapped, the gold would
        // hide the red.
        using (canvas.Inside(cloth)) canvas.ShapeLine(cloth, 26, Gold);
        using (canvas.Inside(cloth)) canvas.ShapeLine(cloth, 14, Lacquer);
        canvas.Oval(22, 30, 84, 80, Hex("1A1450", 170), blur: 12);
        // Sixteen panels of 22.5 degrees close the circle. Each is slightly wider than that at its
        // rim, so no gap shows, and the even count lets red and cream alternate all the way round.
        for (var i = 0; i < 16; i++)
        {
            using var part = canvas.At(0, 0, i * 22.5f);
            canvas.Body("M0 0L-18-86Q0-98 18-86Z", i % 2 == 0 ? CarpRed : Hex("FFF4DC"));
        }
        canvas.OvalLine(0, 0, 58, 58, 5, Gold);
        canvas.Ball(0, 0, 13, Hex("FFF0A0"), Hex("D88A3A"));
    }

    /// <summary>An old pine, cut into clouds. It leans to the side that the sign of its size says.</summary>
    static void Pine(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y);
        // The size's sign mirrors the width alone; the height takes its absolute value, so the
        // tree stays upright. A size of -0.8 gives a tree at 0.8 of full size that leans the other
        // way, still rooted at (x, y).
        canvas.Scale(size, MathF.Abs(size));
        canvas.MossGardenRock(-6, 10, 150);
        using var trunk = Svg("M0 0Q-30-50 0-90Q40-130 0-180");
        canvas.Rod(trunk, 20, Hex("8A5068"));
        foreach (var pad in (SKRect[])[new(-130, -120, 10, -70), new(-20, -170, 120, -100), new(-90, -220, 70, -160)])
            canvas.Leafage(pad, 17, Hex("3A9C84"));
    }

    /// <summary>The old flagpole was a needle that somebody misses; this one is of bamboo, and the palace itself holds the other end.</summary>
    static void Flags(SKCanvas canvas, bool isWorn)
    {
        using var faded = canvas.Weathered(isWorn);
        using (canvas.Dimmed(isWorn ? Hex("788CB4") : White)) canvas.MossGardenRock(880, 706, 74);
        if (isWorn) canvas.Rod(889, 474, 918, 560, 11, Hex("9ADB7A")); // its upper half has snapped
        canvas.Rod(888, 698, 888, isWorn ? 468 : 352, 13, Hex("9ADB7A"));
        // The rope's far end at (644, 532) touches the palace's side, and its near end is tied 14
        // below the top of the pole, 366 against 352, or 482 against 468 once snapped. A change to
        // the pole's height has to be repeated here.
        using var rope = Svg(isWorn ? "M644 532Q760 690 886 482" : "M644 532Q770 500 886 366");
        canvas.ShapeLine(rope, 4, Plum);
        using var way = new SKPathMeasure(rope);
        foreach (var (i, color) in Colors("FFB43A F4512E 3FA58C FF8FB0 3458C8").Index())
        {
            if (isWorn && i is 0 or 2 or 4) continue; // the wind has them
            // The knots sit at 0.13, 0.32, 0.51, 0.70 and 0.89 of the rope, measured along its
            // length, so they stay evenly spaced on the sagging rope too. When worn, just the
            // second and fourth remain, at the places they have in the full row.
            way.GetPosition(way.Length * (0.13f + i * 0.19f), out var knot);
            // The remainder is taken after the multiplication, so the added turns are 0, 13, 6, 19
            // and 12 degrees, and the flags fly at 62 to 81 without looking ruled.
            using var flag = canvas.At(knot.X, knot.Y, isWorn ? 0 : 62 + i * 13 % 20);
            canvas.ClothCarp(0, 0, (isWorn ? 1.2f : 1) + i * 0.12f, color, isWorn);
        }
        if (!isWorn) canvas.Ball(888, 348, 14, Hex("FFF0A0"), Hex("E08A2C"));
    }

    static void MoonFountain(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(290, 1010);
        canvas.GroundShadow(0, 2, 60);
        // The block fades the basin and the moon alone. It ends before the nightcap is drawn, so
        // the cap keeps its full colours on the sleeping moon.
        using (canvas.Weathered(isWorn))
        {
            canvas.Body("M-46 2Q-16-10-24-40H24Q16-10 46 2Q0 14-46 2Z", Hex("F4DCCB"));
            canvas.Body("M-100-62Q-92-26-40-24H40Q92-26 100-62Q0-40-100-62Z", Hex("F4DCCB"));
            canvas.Oval(0, -62, 100, 15, Hex("FFF4E0"));
            canvas.Oval(0, -61, 88, 11, isWorn ? Hex("8E7694") : Hex("3FB0D8"));
            canvas.Body("M36-212Q-18-234-60-192Q-98-140-62-92Q-24-46 44-70Q-12-82-20-132Q-22-184 36-212Z", Hex("FFD35E"));
            using var eye = Svg("M-66-142Q-54-130-42-140M-44-104Q-34-98-26-106");
            canvas.ShapeLine(eye, 4, Hex("9C5A3A"));
            canvas.Oval(-60, -118, 11, 7, Hex("FF8A6A", 120), blur: 3);
        }
        if (isWorn)
        {
            canvas.Soft("M-70-180Q-62-250 6-256Q74-254 74-176Q62-206 40-212Q-8-190-44-152Z", Hex("5A78D8"), 9); // a moon sleeps by day
            canvas.Limb("M-72-176Q-34-196-8-226", 17, Hex("FFF4E0"));
            canvas.Ball(74, -170, 15, White, Hex("E8D8E8"));
            return;
        }
        // The streams run from the moon's upper tip down to the water in the basin at about -62.
        // Each is drawn twice, a wide blue line and then a narrow white core. The worn state has
        // returned by now, so a sleeping moon pours nothing.
        foreach (var way in (string[])["M34-210Q64-196 60-64", "M30-208Q48-180 42-72"])
        {
            using var stream = Svg(way);
            canvas.ShapeLine(stream, 13, Hex("7FDDF4", 190));
            canvas.ShapeLine(stream, 5, White.WithAlpha(235));
        }
        canvas.Oval(52, -62, 28, 7, White.WithAlpha(210));
    }

    /// <summary>As round as the moon, for young carps to leap through. A letter was pushed under it, and then lost courage.</summary>
    static void WaterGate(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(660, 1030);
        using var faded = canvas.Weathered(isWorn);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.GroundShadow(side * 96, 0, 32);
            canvas.Body($"M{side * 96 - 26} 0L{side * 96 - 20}-44H{side * 96 + 20}L{side * 96 + 26} 0Z", Hex("C9B4CC"));
            canvas.Rod(side * 96, -40, side * 96, -196, 20, Lacquer);
        }
        if (isWorn)
        {
            canvas.Disc(0, -100, 84, Colors("B4566A 74305E"));
            // The joints reach 72 above and below the middle of the doors. At x 48 that is a
            // little beyond the disc's edge, but the ring drawn afterwards covers the overshoot.
            foreach (var x in (int[])[-48, -24, 0, 24, 48]) canvas.Straight(x, -172, x, -28, x == 0 ? 6 : 2, Plum);
            foreach (var x in (int[])[-14, 14]) canvas.OvalLine(x, -100, 9, 11, 4, Gold);
        }
        canvas.OvalLine(0, -100, 86, 86, 24, Lacquer.Mix(Plum, 0.4f));
        canvas.OvalLine(-2, -102, 86, 86, 17, Lacquer);
        canvas.OvalLine(-3, -104, 88, 88, 4, Gold);
        canvas.CarpScaleRoof(0, -190, 270, 62, coat: 4);
        if (isWorn) canvas.Thing("love-letter", 10, -22, 62, turn: -8, shadow: 3);
        else Leap(canvas);
    }

    /// <summary>
    /// Works in the gate's own coordinates, so WaterGate has to have moved the canvas to its foot
    /// first. It is called after ring and roof, which puts the carp in front of them.
    /// </summary>
    static void Leap(SKCanvas canvas)
    {
        canvas.GreatCarp("M-44-84Q-30-152 14-126Q40-108 42-66", 36, Colors("FFFFFF F4512E"), White.Clear());
        foreach (var (x, y, size) in ((int, int, int)[])[(-62, -58, 5), (58, -40, 6), (28, -34, 4), (66, -72, 4), (44, -20, 5)])
            canvas.Ball(x, y, size, White, Hex("7FDDF4"));
    }

    static void Lotus(SKCanvas canvas, bool isWorn)
    {
        using var faded = canvas.Weathered(isWorn);
        canvas.LotusLeaf(276, 1192, 196, Jade);
        using var place = canvas.At(276, 1200, scale: 0.94f);
        if (!isWorn) canvas.Glow(0, -50, 110, Hex("FFF3B0", 200), Hex("FFE08A", 0));
        using var petal = Svg("M0 0C-32-28-28-74 0-102C28-74 32-28 0 0Z");
        // Outer petals come first, and the shorter inner ones lie over them. The second number
        // stretches a petal from its base. When worn, turns shrink to a fifth, 74 degrees to about
        // 15, so the same petals close into a bud.
        foreach (var (turn, length) in ((int, float)[])[(74, 1), (50, 1.12f), (25, 1.2f), (0, 1.24f), (60, 0.8f), (34, 0.84f), (0, 0.82f)])
            foreach (var side in (int[])[-1, 1])
            {
                using var leaning = canvas.At(0, 0, side * turn * (isWorn ? 0.2f : 1), length);
                canvas.Shape(petal, Hex("FFB0C4"), Hex("FFFAF0"), Hex("FFE39A"));
            }
    }

    /// <summary>Before, only her rings are there, and the glasses that she forgot: the one thing she ever did.</summary>
    static void Grandmother(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(566, 1218, scale: 0.9f);
        foreach (var ring in (int[])[0, 1, 2]) canvas.OvalLine(20, 0, 110 + ring * 32, 10 + ring * 6, 3, White.WithAlpha((byte)(200 - ring * 55)));
        if (isWorn)
        {
            using (canvas.Dimmed(Hex("8090B0"))) canvas.LotusLeaf(20, -8, 150, Jade);
            using (canvas.At(20, 42)) Glasses(canvas);
            return;
        }
        // The layer holds nothing but the carp while the water colour is laid over her, which
        // keeps that step apart from the lake and leaves already painted. The colour grows denser
        // from y 8 to 56, so she fades with depth.
        canvas.SaveLayer();
        canvas.CarpFromTheSide("M-180-82C-110-50-40-10 40-24S126-48 158-80", 132);
        StandingArt.Over(canvas, new(-260, 8, 260, 100), Gradients.Down(8, 56, [Hex("3C9CD0", 150), Hex("2464B0", 235)])); // she lies in the water
        canvas.Restore();
        // The ovals are centred on the waterline at y 8, and the clip keeps their lower halves, so
        // the ripples pass in front of her and not across her back.
        using (canvas.Inside(new SKRect(-300, 8, 300, 80)))
            foreach (var (i, half) in ((int[])[128, 172, 216]).Index())
                canvas.OvalLine(-6, 8, half, 14 + i * 9, 4, White.WithAlpha((byte)(220 - i * 60)));
        using var head = canvas.At(-108, -70, turn: 8, scale: 1.12f);
        canvas.Ball(-16, -66, 23, White, Hex("C9B0D0"));
        canvas.Rod(-48, -76, 16, -66, 5, Gold);
        canvas.Body("M-66-22Q-62-56-16-58Q34-56 44-14Q20-38-16-36T-66-22Z", Hex("F4ECFA")); // her hair
        // Moves the lenses, which Glasses draws at (-36, -64) and (36, -64), onto the eyes below
        // at (-58, -4) and (14, -4). Shift the eyes and this offset has to follow.
        using (canvas.At(-22, 60)) Glasses(canvas);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 36 - 22, -4, 14, 16, Ink);
            canvas.Disc(side * 36 - 27, -10, 5.5f, White);
            canvas.Disc(side * 36 - 17, 4, 2.6f, White.WithAlpha(220));
        }
        using SKPath smile = Svg("M-48 26Q-30 42-10 28"), whiskers = Svg("M-52 28Q-70 40-64 62M-4 30Q10 44 2 64");
        canvas.ShapeLine(whiskers, 5, Hex("FFD9A0"));
        canvas.ShapeLine(smile, 5, Hex("C04860"));
    }

    static void Glasses(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Disc(side * 36, -64, 27, White.WithAlpha(60));
            canvas.OvalLine(side * 36, -64, 27, 27, 6, Hex("D8923A"));
            canvas.OvalLine(side * 36 - 1, -65, 27, 27, 3, Hex("FFE38A"));
        }
        canvas.Straight(-9, -68, 9, -68, 5, Hex("E8AC4A"));
    }

    static void BambooGreeting(SKCanvas canvas, bool isWorn)
    {
        using var faded = canvas.Weathered(isWorn);
        using var place = canvas.At(250, 1450);
        canvas.GroundShadow(0, 0, 66);
        if (isWorn)
        {
            LastYearsBamboo(canvas);
            return;
        }
        canvas.Thing("pine-decoration", 0, -80, 182);
        canvas.Body("M0-28Q-14 10-34 18L-22-4Q-14-20 0-28Q14-20 22-4L34 18Q14 10 0-28Z", Lacquer);
        canvas.Body("M0-30Q-40-64-50-30Q-40 2 0-30Q40-64 50-30Q40 2 0-30Z", Lacquer);
        canvas.Ball(0, -30, 10, Hex("FFF0A0"), Hex("D88A3A"));
    }

    /// <summary>Nobody took it in, and nobody watered it.</summary>
    static void LastYearsBamboo(SKCanvas canvas)
    {
        // The stalks start at -24, below the pot's rim at -44. The pot is drawn after them and
        // hides their lower ends.
        foreach (var (x, length, turn) in ((int, int, int)[])[(2, 134, 1), (-25, 100, -7), (27, 74, 10)])
        {
            using var stalk = canvas.At(x, -24, turn);
            canvas.Rod(0, 0, 0, -length, 29, Hex("D8C860"));
            // The limit leaves the top of a stalk free of joints: a length of 134 gets them at
            // -32, -66 and -100, a length of 100 gets two, and 74 gets one.
            for (var y = -32; y > 20 - length; y -= 34) canvas.Rod(-14, y, 14, y, 5, Hex("A88C3C"));
            using var cut = canvas.At(0, -length, -32);
            canvas.Oval(0, 0, 19, 13, Hex("FFF0C0"));
            canvas.Oval(0, 1, 11, 7, Hex("7A5A48"));
        }
        foreach (var (x, y, turn, size) in ((int, int, int, float)[])[(-40, -92, 24, 1.1f), (-44, -60, 52, 1), (16, -122, -34, 1), (42, -66, -30, 1.1f), (44, -44, -62, 1), (46, -2, -84, 0.8f), (-44, 2, 80, 0.7f)])
        {
            using var leaf = canvas.At(x, y, turn, size);
            canvas.Body("M0-4Q14 18 2 46Q-13 20 0-4Z", Hex("B8A048"));
        }
        canvas.Body("M-46-44H46L38 2Q0 12-38 2Z", Hex("D89A5C"));
        canvas.Rod(-42, -26, 42, -26, 9, Lacquer);
        canvas.Body("M-6-26Q-4 2-22 18L-10 20Q8 0 6-26ZM2-26Q10-6 30 6L34-4Q18-14 10-28Z", Lacquer); // its bow came undone
    }

    static void FishLantern(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(898, 1458, 30);
        canvas.Rod(898, 1456, 898, 1142, 15, Lacquer.Mix(Plum, 0.5f));
        canvas.Rod(822, 1152, 912, 1152, 10, Gold);
        // The pole and its arm are already drawn and keep their colours; fading starts with the
        // lantern.
        using var faded = canvas.Weathered(isWorn);
        using var place = canvas.At(832, 1236, isWorn ? -16 : 0);
        if (!isWorn) canvas.Glow(0, 0, 100, Hex("FFD070", 240), Hex("FF9A60", 0));
        canvas.Straight(0, -84, 0, -46, 4, Gold);
        canvas.Body("M30 0Q58-44 80-40Q70-10 72 4Q74 22 82 40Q56 40 30 8Z", CarpRed);
        canvas.Body("M-20-40Q0-74 34-60Q26-46 30-30Z", CarpRed);
        using var paper = Svg("M-66 4Q-56-46-4-48Q46-44 54 2Q44 46-4 50Q-54 48-66 4Z");
        canvas.Shape(paper, isWorn ? Colors("E8806A B84A4A") : Colors("FF8A4A FFE08A FFF6C8 FFB25A"));
        using (canvas.Inside(paper))
        {
            canvas.Oval(-2, -44, 40, 24, CarpRed.WithAlpha(210), blur: 5);
            // The ribs are 60 high above and below the middle, more than the paper, so the clip
            // ends them exactly at its outline.
            foreach (var rib in (int[])[-34, -14, 6, 26, 42]) canvas.OvalLine(rib - 20, 0, 24, 60, 2, Hex("9C2038", 90));
        }
        canvas.Body("M-4 14Q22 14 26 36Q6 44-8 26Z", CarpRed);
        canvas.Disc(-38, -8, 12, White);
        canvas.Disc(-40, -7, 7, Ink);
        foreach (var x in (int[])[-8, 0, 8]) canvas.Straight(0, 50, x, isWorn && x > 0 ? 62 : 84, 4, Gold);
    }
}
