/*
 * Sets up a farm in two states, blue before dawn and golden in the morning, and what stands, moves
 * and lights up on it. The constructor registers objects, lights and movements, whose drawing code
 * runs later. Farm paints the land for both states: DrawLand sends it through a dark colour
 * filter, and Morning reveals the recorded ByMorning over it. Both versions have to match to the
 * pixel, so chance in here comes from fixed seeds. Positions are in the coordinates of the whole
 * scene, and several are repeated as plain numbers, so a thing that moves takes its box, shadow
 * and movement along.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A farm that bees have laid out: six-sided meadows, and honeycomb where the land steps down. It's the blue hour before dawn; the
/// morning begins behind the farmhouse as soon as its lamps are lit.
/// </summary>
sealed class HoneyFarm : Place
{
    /// <summary>
    /// Shared by the cow, her tail, its pivot and what she left behind; PotX likewise ties the pot
    /// to its shadow and the spilt honey.
    /// </summary>
    const int CowX = 822, CowFoot = 1350, PotX = 530;

    const float CowSize = 0.8f, HouseX = 560, HouseFoot = 872, HouseSize = 1.31f;

    static readonly SKColor Grass = Hex("8CC84A"), Straw = Hex("F0B548");
    static readonly SKPoint Dawn = new(560, 560);

    /// <summary>
    /// Static fields are set from top to bottom, so these two must stay above Terraces, which
    /// copies Yard and Breakfast.
    /// </summary>
    static readonly CombTerrace Yard = Terrace(545, 872, 92, "E4EC6E 94CA48") with { Half = 470, Depth = 136 },
        Breakfast = Terrace(560, 1196, 88, "F0EE86 B4D450");

    /// <summary>From the farthest to the nearest: neighbours fit, but each lies at its own height.</summary>
    static readonly CombTerrace[] Terraces =
    [
        Terrace(-70, 830, 90, "D0E060 86C04A"), Terrace(1160, 840, 90, "D0E060 86C04A"), Yard,
        Terrace(110, 1054, 96, "DCEC6A 7EC246"), Terrace(1010, 1078, 74, "E6DC74 A8C850"), Breakfast,
        Terrace(110, 1336, 70, "BCA0E8 7E5CC0"), Terrace(1010, 1344, 84, "CCE862 6CBA48"), Terrace(560, 1474, 84, "C4E45E 62B446"),
        Terrace(110, 1606, 80, "7CC24C 46984E"), Terrace(1010, 1616, 80, "A88CE0 6E4CB4"),
    ];

    /// <summary>What is left of all colours before the sun is up.</summary>
    static readonly SKColorFilter BeforeDawn = SKColorFilter.CreateColorMatrix(
        [0.36f, 0.08f, 0.06f, 0, 0, 0.06f, 0.4f, 0.1f, 0, 0.01f, 0.12f, 0.22f, 0.32f, 0, 0.09f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// Recorded when Morning first asks for it and then kept for all instances, so the farm isn't
    /// painted anew while the light spreads.
    /// </summary>
    static readonly Lazy<SKPicture> ByMorning = new(() => NightRevealArt.Recorded(canvas =>
    {
        MorningSky(canvas);
        Farm(canvas);
        canvas.Falloff(new(Dawn.X, 860), 1240, "FFFFFF FFFFFF FFE0D0 D09CE4");
    }));

    /// <summary>What the sun behind the house finds in its way: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
    [
        (560, 880, 170, 110), (272, 927, 22, 110), (818, 952, 90, 80), (238, 1126, 66, 110), (PotX, 1246, 112, 130),
        (776, CowFoot, 92, 110), (722, 1488, 56, 100), (326, 1484, 48, 140),
    ];

    public HoneyFarm()
    {
        // The flag isWorn picks between two looks: true draws what is there while the object
        // waits, false the restored one. Drawing happens in scene coordinates and should stay
        // within the box given here.
        Put(1, new(255, 260, 915, 890), (canvas, isWorn) =>
        {
            using var place = canvas.At(HouseX, HouseFoot, scale: HouseSize);
            canvas.StrawCottage(0, 0, isWorn);
        });
        Put(2, new(166, 532, 370, 936), Sunflower);
        Put(8, new(754, 452, 918, 640), Rooster);
        Put(7, new(708, 786, 918, 960), Tractor);
        Filler(new(740, 940, 940, 1130), BreakfastSign);
        Put(3, new(162, 900, 455, 1140), Bee);
        Put(4, new(410, 936, 718, 1262), HoneyPot);
        Put(5, new(660, 1124, 920, 1364), Cow);
        Put(6, new(650, 1376, 798, 1496), Sheep);
        Light(1, Morning);
        Light(3, canvas =>
        {
            // Leaves out the two terraces at 1606 and 1616.
            foreach (var terrace in Terraces.Where(terrace => terrace.Y < 1500)) // the nearer ones hide some of it
                using (canvas.At(0, 0))
                {
                    // Terraces runs from far to near, so what follows this one in the array was
                    // painted over it. Cutting those tops out of the clip keeps honey from running
                    // across a nearer meadow. The cuts add up, which is why each terrace has its
                    // own scope.
                    foreach (var nearer in Terraces.SkipWhile(other => other != terrace).Skip(1))
                        using (var top = Polygon(nearer.Corners())) canvas.ClipPath(top, SKClipOperation.Difference, antialias: true);
                    canvas.HoneyInComb(terrace);
                }
        });
        Light(4, SpiltHoney);
        Movements();
    }

    /// <summary>What waits has an edge of the first light, which comes from behind the house.</summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) =>
        Object(id, box, WaitingLooks.InTheDark(draw, Hex("C0BCE4"), WaitingLooks.EdgeOfLight((HouseX - box.MidX) / 90, -4, Hex("FFD0A8", 190))));

    /// <summary>
    /// Expects two colours in grass, far and near. The usual half of 300 lets columns 450 apart
    /// interlock: the terrace at 110 has its front edge end at 260, just where the left tip of the
    /// one at 560 lies.
    /// </summary>
    static CombTerrace Terrace(float x, float y, float drop, string grass) => new(x, y, 300, 98, drop, Colors(grass)[0], Colors(grass)[1]);

    /// <summary>
    /// The first place has its shadow in Standing, at (326, 1484); change them together.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(326, 1486), new(520, 1512)];

    void Movements()
    {
        // The first number is the id from Put: smoke belongs to the house and the tractor, and the
        // bee and the tail below follow 3 and 5 in the same way.
        Smoke(1, 692, 270, radius: 30);
        Smoke(7, 777, 808, radius: 12, height: 46);
        // The bee is drawn here and not in Bee, which only adds her shadow and her trail.
        Moving(3, new(262, 914, 466, 1120), Motion.Bob(12, 1.6f), canvas =>
        {
            using var place = canvas.At(352, 1006, 6, 0.66f);
            canvas.Scale(-1, 1);
            canvas.BusyBee();
        });
        // The pivot has to sit at the root of the tail. CowTail starts at (-100, -140); mirrored
        // and scaled by 0.8 that is 80 to the right of CowX and 112 above CowFoot, so 82 and 112
        // fit.
        Moving(5, new(876, 1200, 956, 1320), Motion.Sway(new(CowX + 82, CowFoot - 112), 9, 2.2f), canvas =>
        {
            using var place = canvas.At(CowX, CowFoot, scale: CowSize);
            canvas.Scale(-1, 1); // she looks after the breakfast
            canvas.CowTail();
        }, isBehind: true);
        // Starts of 0, 0.3 and 0.6 keep the chicks from hopping in step. None of the objects above
        // has the id 0.
        foreach (var (x, y, start) in new[] { (612, 1548, 0), (660, 1556, 0.3f), (708, 1550, 0.6f) })
            Moving(0, new(x - 40, y - 75, x + 40, y + 12), Motion.Bob(7, 0.8f, start), canvas => canvas.Stand("baby-chick", x, y, 54));
    }

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 700, Colors("141C54 26347C 4C58A0 9C80B0 F0A494 FFCC94"));
        // One seed serves both stars and dew, in this order, so another number of stars also moves
        // the dew.
        var chance = new Random(12);
        for (var i = 0; i < 70; i++) canvas.Disc(chance.Next(1080), chance.Next(-220, 430), 1 + chance.NextSingle() * 2.2f, White.WithAlpha(190));
        canvas.Glow(Dawn.X, 700, 620, Hex("FFE4A8", 240), Hex("FFB088", 110), Hex("FFB088", 0));
        // The filter works on the finished layer, not on single strokes, so Farm can paint in its
        // daytime colours. White comes out as about 0.50 red, 0.57 green and 0.75 blue: darker,
        // and bluish. The sky stays outside the layer because it has night colours of its own.
        using var blue = new SKPaint { ColorFilter = BeforeDawn };
        canvas.SaveLayer(blue);
        Farm(canvas);
        canvas.Restore();
        using (var glow = new SKPaint { BlendMode = SKBlendMode.Screen })
        {
            // Under Screen black changes nothing, so the glow fades out at its radius of 700 and
            // leaves no edge.
            glow.Shader = SKShader.CreateRadialGradient(new(Dawn.X, 700), 700, Colors("B86C40 683830 281418 000000"), SKShaderTileMode.Clamp);
            canvas.DrawRect(0, SceneFrame.Top, 1080, 1700, glow);
            // The same paint goes on with a new mode and shader. Multiply leaves white as it is,
            // so the darkening starts unseen at 1180 and grows towards the front.
            glow.BlendMode = SKBlendMode.Multiply;
            glow.Shader = SKShader.CreateLinearGradient(new(0, 1180), new(0, 2060), Colors("FFFFFF B8A8E0 6C5CB0"), SKShaderTileMode.Clamp);
            canvas.DrawRect(0, 1180, 1080, SceneFrame.Bottom - 1180, glow);
        }
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            // The ovals are first gathered in a layer and then added to the land in one go; where
            // two overlap, their light isn't added twice.
            canvas.SaveLayer(warm);
            foreach (var (x, y, half, alpha) in ((int, int, int, byte)[])[(560, 905, 420, 120), (110, 1050, 220, 70), (1000, 1070, 220, 70), (560, 1170, 230, 90)])
                canvas.Oval(x, y, half, half * 0.12f, Hex("D88058", alpha), blur: 30);
            canvas.Restore();
        }
        for (var i = 0; i < 90; i++) // dew
        {
            float x = chance.Next(1080), y = chance.Next(860, 1900);
            canvas.Glow(x, y, 9, Hex("E0F4FF", 200), Hex("A8D8FF", 60), Hex("A8D8FF", 0));
        }
    }

    static void Morning(SKCanvas canvas)
    {
        // The reveal has to come first: it covers the dark land, and the halo and shadows are
        // meant to lie on the morning.
        canvas.Reveal(Dawn.X, Dawn.Y, 3600, White, ByMorning.Value);
        using (var halo = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            canvas.SaveLayer(halo);
            canvas.Glow(Dawn.X, Dawn.Y, 620, Hex("FF9A20", 110), Hex("FF8A20", 50), Hex("FF8020", 0));
            canvas.Restore();
        }
        // Standing repeats by hand where things have their feet, give or take a few units: the
        // sheep is drawn at (724, 1490) and casts from (722, 1488). Whatever moves needs its entry
        // changed too.
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Dawn, x, y, half, length, Hex("5E4A6E"));
    }

    static void MorningSky(SKCanvas canvas)
    {
        // Spans the same heights as the night sky in DrawLand, so that none of it is left showing.
        canvas.Backcloth(-240, 700, Colors("E86E4A F4944A FFB84E FFD070 FFE49A FFF0C0"));
        canvas.Rays(Dawn.X, Dawn.Y, 1100, 17, Hex("FFF6C0", 90));
        canvas.Glow(Dawn.X, Dawn.Y, 500, Hex("FFFBD8"), Hex("FFF0A8", 130), Hex("FFE08A", 0));
        foreach (var (x, y, size) in ((float, float, float)[])[(960, 330, 330), (130, 250, 300), (60, 480, 220), (700, 40, 340), (240, -40, 300)])
            canvas.Billow(x, y, size, Hex("FFFBE8"), Hex("F8A88E"));
    }

    static void Farm(SKCanvas canvas)
    {
        canvas.Hill(new(560, 56, 2), Hex("D08AA8"), Hex("F0B49A"), edge: 3);
        canvas.Hill(new(660, 26, 5), Hex("C4B078"), Hex("B4D470"), edge: 4);
        canvas.CropField("M-20 660Q120 640 260 690L380 860H-20Z", new(200, 620), Hex("B79AE8"), Hex("C8D884"));
        canvas.CropField("M865 680Q1000 640 1100 650V880H700Q830 760 865 680Z", new(900, 600), Hex("FFD24A"), Hex("D8D078"));
        canvas.FruitTree(60, 872, 330, Hex("8CC84A"), Hex("F0506A"));
        canvas.FruitTree(1030, 862, 350, Hex("84C24A"), Hex("F0506A"));
        // What grows on a terrace is painted before the next terrace, so nearer land covers the
        // blossoms and stalks that reach over it.
        foreach (var terrace in Terraces)
        {
            canvas.CombTerrace(terrace);
            Growth(canvas, terrace);
        }
        // The step uses the height before it grows: rows at 1690, about 1759 and 1835, with
        // heights of 96, 105.6 and 116. Rows therefore get taller and wider apart towards the
        // front, until 60 below the frame.
        for (var (y, height) = (1690f, 96f); y < SceneFrame.Bottom + 60; y += height * 0.72f, height *= 1.1f)
            canvas.Lavender(540, y, 1240, height, Grass.Mix(Hex("1E7A5C"), 0.6f));
        // Multiplying by white changes nothing, so the shade has no visible upper edge at 1560.
        using var shade = new SKPaint { BlendMode = SKBlendMode.Multiply }; // it grows dark towards us
        canvas.SaveLayer(shade);
        canvas.Box(new(0, 1560, 1080, SceneFrame.Bottom), 0, White, Hex("B49AE4"), Hex("7A58C4"), Hex("5A3AA4"));
        canvas.Restore();
    }

    /// <summary>The new manager's: corn, and who is to stand in line for it.</summary>
    static void BreakfastSign(SKCanvas canvas) => canvas.PictureSign(840, 1122, -3, 1, () =>
    {
        canvas.Stand("ear-of-corn", -46, 0, 62);
        foreach (var x in new[] { -6, 25, 56 }) canvas.Stand("baby-chick", x, -1, 37);
    });

    /// <summary>What the farm grows on each of its meadows.</summary>
    static void Growth(SKCanvas canvas, CombTerrace terrace)
    {
        // Seeded by place, because Farm is painted once for the night and once for the morning,
        // and each tuft must be in the same spot in both.
        var chance = new Random((int)(terrace.X + terrace.Y));
        using var field = Polygon(terrace.Corners(34));
        // The near colour decides the crop: 7E5CC0 has more blue than green and gets lavender,
        // 94CA48 gets grass and flowers. A new palette can thus change what grows.
        var isLavender = terrace.Near.Blue > terrace.Near.Green;
        if (isLavender)
            for (var y = terrace.Y - terrace.Depth + 52; y < terrace.Y + terrace.Depth + 6; y += 34)
            {
                // Follows the six sides, which narrow evenly from the full half width in the
                // middle to half of it at the edges, less 40 to stay off the wax. On the terrace
                // at 1336 the row at 1290 gets about 165 to either side, the one at 1358 about
                // 251.
                var half = terrace.Half * (1 - 0.5f * MathF.Abs(y - 16 - terrace.Y) / terrace.Depth) - 40;
                canvas.Lavender(terrace.X, y, half * 2, 54 + terrace.Y / 40, Grass.Mix(Hex("1E7A5C"), 0.5f));
            }
        else
        {
            using (canvas.Inside(field)) canvas.Oval(terrace.X, terrace.Y - terrace.Depth * 0.3f, terrace.Half * 0.7f, terrace.Depth * 0.4f, Hex("FBFF9A", 110), blur: 26);
            for (var i = 0; i < 64; i++)
            {
                // Points are thrown over the whole rectangle and dropped outside the field, so
                // fewer than 64 plants come up. The field is 34 smaller than the terrace, which
                // keeps roots off the rim.
                float x = terrace.X + chance.Between(-1, 1) * terrace.Half, y = terrace.Y + chance.Between(-1, 1) * terrace.Depth;
                if (!field.Contains(x, y)) continue;
                // One try in five is a flower, and it is yellow where i also divides by three: 0,
                // 15, 30, 45 and 60. Sizes grow with Y, as nearer plants look bigger.
                if (i % 5 == 0) canvas.Flower(x, y, 13 + terrace.Y / 200, i % 3 == 0 ? Hex("FFE27A") : White);
                else canvas.GrassTuft(x, y, 20 + terrace.Y / 90, terrace.Near.Mix(terrace.Far, 0.25f), chance);
            }
        }
        // Records compare by value, so the copy from the array still equals Yard. The stones come
        // last, to lie on top of the grass.
        if (terrace == Yard) SteppingStones(canvas);
    }

    /// <summary>There was more in the pot than one expects.</summary>
    static void SpiltHoney(SKCanvas canvas)
    {
        using var pool = Svg("M372 1216Q400 1166 480 1168T630 1164T732 1206Q726 1244 690 1258Q682 1272 674 1286V1306Q662 1322 650 1306V1288Q630 1278 610 1284V1324Q594 1344 578 1324V1290Q530 1278 508 1288V1306Q496 1320 484 1306V1282Q440 1262 414 1258T372 1216Z");
        // The outline was laid out around a pot at 560; with PotX at 530 it moves 30 to the left.
        using var place = canvas.At(PotX - 560, 0);
        using (canvas.At(0, 8)) canvas.ShapeLine(pool, 12, Hex("9A5A20", 110), blur: 6);
        canvas.Shape(pool, Colors("FFF3A0 FFCF48 F8A528 E8861E"));
        using var clip = canvas.Inside(pool);
        // Cut to the pool, only the inner half of this bright line is left, as a shine along the
        // edge.
        canvas.ShapeLine(pool, 12, Hex("FFF6B8", 200), blur: 4);
        foreach (var (x, y, half) in ((int, int, int)[])[(430, 1196, 40), (670, 1190, 36), (600, 1274, 60), (460, 1250, 26)]) canvas.Oval(x, y, half, 6, White.WithAlpha(190), blur: 2);
    }

    /// <summary>From the door to the breakfast.</summary>
    static void SteppingStones(SKCanvas canvas)
    {
        foreach (var (x, y, half) in ((int, int, int)[])[(560, 900, 50), (598, 938, 54), (566, 980, 60)])
        {
            // Borrows a terrace just for its six corners, so Drop and colours don't matter, but
            // half must not be zero. Below, the same shape 7 lower gives the stone its thickness.
            using var stone = Polygon(new CombTerrace(x, y, half, half * 0.33f, 0, default, default).Corners());
            using (canvas.At(0, 7)) canvas.RoundedShape(stone, 6, Hex("A8663C"));
            canvas.RoundedShape(stone, 6, Colors("FFF3C0 F4C468"));
        }
    }

    /// <summary>Jars of honey shine from tree to tree, blossoms lie on the lane, and the bees write a heart into the sky.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Jars hang at a fifth, two, three and four fifths of the way, so at x 820, 900, 980 and
        // 1060. The string itself runs on beyond the right edge.
        canvas.JarLights(new(740, 300), new(1140, 330), 40, 4);
        HeartInTheSky(canvas);
        var chance = new Random(9);
        for (var i = 0; i < 44; i++)
        {
            // Drawn before the rest because it is needed twice: petals further down are nearer and
            // larger, from about 0.72 at 860 to 1.58 at 1899. The fixed seed keeps them in place
            // from one drawing to the next.
            var y = chance.Next(860, 1900);
            using var petal = canvas.At(chance.Next(250, 860), y, chance.Next(180), y / 1200f);
            canvas.Oval(0, 0, 9, 5, i % 3 == 0 ? White : Hex("FF9EBE"));
        }
    }

    static void HeartInTheSky(SKCanvas canvas)
    {
        // Shifts heart and bee together; the bee's place below counts from here, which puts her at
        // (394, 218) in the scene.
        using var place = canvas.At(-140, -100);
        using var heart = Svg("M420 330C380 270 330 300 345 345S400 400 420 420C450 395 500 370 500 330S450 270 420 330");
        using var flight = Strokes.Line(8, White);
        flight.PathEffect = SKPathEffect.CreateDash([2, 18], 0);
        canvas.DrawPath(heart, flight);
        using var bee = canvas.At(534, 318, 12, 0.36f);
        canvas.Scale(-1, 1);
        canvas.BusyBee();
    }

    static void Sunflower(SKCanvas canvas, bool isWorn)
    {
        // The shift also applies to the face, so the flower's foot comes to (272, 932), close to
        // its entry in Standing.
        using var place = canvas.At(10, -28); // clear of the hive
        using (canvas.Fading(isWorn)) canvas.Sunflower(262, 960, 380, isWorn);
        // The waiting flower has no face yet.
        if (isWorn) return;
        using var face = canvas.At(262, 680, -6, 1.2f);
        using var lines = Svg("M-28-10Q-18 4-8-10M8-10Q18 4 28-10M-11 13Q0 25 11 13");
        canvas.ShapeLine(lines, 6, Hex("FFF0C0"));
        foreach (var side in new[] { -30, 30 }) canvas.Oval(side, 9, 8, 6, Hex("FF8A6E", 210));
    }

    static void Sheep(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(724, 1490, scale: 1.04f);
        if (!isWorn)
        {
            canvas.WoollySheep();
            return;
        }
        // The bush is laid out around a foot at (236, 682). This brings that point to the origin,
        // where the sheep would stand.
        canvas.Translate(-236, -682);
        // Stays outside the layer, so the filter doesn't touch the shadow.
        canvas.Oval(240, 680, 76, 9, Shadow.WithAlpha(130), blur: 4);
        using var dusk = new SKPaint { ColorFilter = ColorChange.Mute(0.62f, 0.86f, 0.86f, 0.9f) };
        canvas.SaveLayer(dusk);
        canvas.Leafage(Around(236, 646, 122, 62), 16, Grass);
        canvas.Drift(Around(236, 634, 120, 50), 8, White);
        canvas.EyesInTheDark(236, 650, 64);
        // Whole numbers divide here, so the tufts stand at 686 in the middle and 680 at both ends,
        // in a shallow bow. Each has a Random seeded by its x and looks the same whenever it is
        // drawn.
        for (var x = 176; x <= 296; x += 12) canvas.GrassTuft(x, 686 - Math.Abs(x - 236) / 10, 20, Grass, new(x));
        canvas.Restore();
    }

    static void Tractor(SKCanvas canvas, bool isWorn)
    {
        using (canvas.At(822, 958, scale: 0.82f)) canvas.OldTractor(isWorn);
        // Bird and flowers belong only to the tractor that still waits.
        if (!isWorn) return;
        using var faded = canvas.Fading(isWorn);
        canvas.Stand("bird", 755, 846, 52); // on the exhaust
        canvas.FlowersInGrass(822, 946, 150, 18, 12, White, Hex("6A9A3E"));
    }

    /// <summary>He crows from the small roof, into the sun. Until he is back, an alarm clock does his work.</summary>
    static void Rooster(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(840, 636, scale: 0.92f);
        if (!isWorn)
        {
            canvas.CrowingRooster();
            return;
        }
        using var dusk = new SKPaint { ColorFilter = ColorChange.Mute(0.6f, 0.8f, 0.8f, 0.86f) };
        canvas.SaveLayer(dusk);
        canvas.Hover("alarm-clock", 0, -54, 128);
        canvas.Restore();
    }

    static void Cow(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            // Multiplies by the first colour and adds black, that is nothing: white becomes
            // B8B0D0. The layer gives hay, hat, churn and bell the same dusk.
            using var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("B8B0D0"), SKColors.Black) };
            canvas.SaveLayer(dusk);
            canvas.Hay(CowX, CowFoot, 226, fineness: 1.4f);
            StrawHat(canvas, CowX - 6, CowFoot - 98, 6);
            MilkChurn(canvas, CowX + 74, CowFoot + 6);
            Cowbell(canvas, CowX - 62, CowFoot + 8);
            canvas.Restore();
            return;
        }
        // The tail is missing here because Movements draws it, with the same place, scale and
        // mirroring; a change to one needs the other.
        using var place = canvas.At(CowX, CowFoot, scale: CowSize);
        canvas.Scale(-1, 1);
        canvas.FarmCow();
        // Still inside her scope, so the hat is scaled and mirrored with her. It sits 50 above the
        // middle of her head, which FarmCow puts at (66, -138).
        StrawHat(canvas, 70, -188, 8);
    }

    /// <summary>In her colours, so that nobody else takes it.</summary>
    static void MilkChurn(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.Oval(4, -1, 40, 8, Shadow.WithAlpha(140), blur: 4);
        using var churn = Svg("M-32-2V-66Q-32-82-18-90V-104H18V-90Q32-82 32-66V-2Q0 8-32-2Z");
        canvas.Shape(churn, Colors("FFFFFF FFF4E8 D8C4CC"));
        // The spots reach over the sides and need the clip; the lid follows outside it.
        using (canvas.Inside(churn))
        {
            foreach (var (spotX, spotY, half) in new[] { (-20, -58, 17), (16, -28, 18), (24, -78, 11), (-26, -10, 10) }) canvas.Oval(spotX, spotY, half, half * 0.8f, Hex("B4622E"));
            canvas.Box(new(14, -110, 34, 4), 0, Shadow.WithAlpha(50));
        }
        canvas.Box(new(-24, -116, 24, -102), 6, Colors("FFFFFF B8A8BC"));
    }

    static void Cowbell(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot, -10);
        canvas.Oval(2, 0, 38, 7, Shadow.WithAlpha(140), blur: 4);
        using var strap = Svg("M-17-52Q-34-96 0-98T17-52");
        canvas.ShapeLine(strap, 12, Hex("E8485E"));
        // Comes before the bell, which hides its upper part: the clapper reaches down to 5, the
        // rim only to about -1.
        canvas.Oval(0, -4, 10, 9, Hex("9A5A2E"));
        using var bell = Svg("M-18-56H18L34-6Q0 4-34-6Z");
        canvas.RoundedShape(bell, 6, Colors("FFF0A0 FFC23E D8802A"));
        canvas.Straight(-12, -44, -20, -16, 6, White.WithAlpha(200));
    }

    /// <summary>Whoever wears it is in charge.</summary>
    static void StrawHat(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Oval(0, 4, 46, 12, Hex("8A4A3C", 130), blur: 3);
        canvas.Oval(0, 0, 48, 13, Hex("DE9436"));
        canvas.Oval(-3, -2, 42, 9, Hex("FFD06A"));
        canvas.Box(new(-26, -36, 26, 4), 17, Colors("FFE08A F0AC48 C87A30"));
        canvas.Box(new(-25, -10, 25, 1), 4, Colors("F0616E C03A5A"));
    }

    static void Bee(SKCanvas canvas, bool isWorn)
    {
        using (canvas.At(236, 1142, scale: 0.92f)) Hive(canvas, isWorn);
        // Either the shadow of the pail, drawn below, or that of the bee, who hovers higher and
        // whom Movements draws.
        canvas.Oval(isWorn ? 344 : 376, isWorn ? 1084 : 1130, isWorn ? 26 : 42, 6, Shadow.WithAlpha(90), blur: 4);
        if (!isWorn)
        {
            using var flight = Strokes.Line(6, White.WithAlpha(230));
            flight.PathEffect = SKPathEffect.CreateDash([1, 13], 0);
            using var home = Svg("M260 1058C286 1096 322 1086 316 1060");
            canvas.DrawPath(home, flight);
            return;
        }
        using var faded = canvas.Fading(isWorn);
        using var place = canvas.At(342, 1062);
        canvas.HoneyPail(isEmpty: true);
    }

    static void Hive(SKCanvas canvas, bool isWorn)
    {
        // Fading ends before the eyes and the web, which keep their full strength against the pale
        // hive.
        using (canvas.Fading(isWorn))
        {
            canvas.Oval(10, -2, 92, 12, Shadow.WithAlpha(100), blur: 6);
            foreach (var x in new[] { -54, 54 }) canvas.Box(new(x - 8, -37, x + 8, 0), 5, Colors("A8683C 6E3E34"));
            canvas.Box(new(-74, -48, 74, -30), 8, Colors("E0A468 A8683C"));
            canvas.StrawDome(0, -44, 66, 138, 8, Straw);
        }
        if (isWorn)
        {
            // The eyes look out from where the entrance is otherwise painted, two units lower.
            canvas.EyesInTheDark(0, -74, 50);
            canvas.Thing("spider-web", 28, -152, 70);
            return;
        }
        canvas.Oval(0, -72, 17, 13, Hex("5A2A30"));
        using var honey = Svg("M-40-134Q-40-182 0-184Q42-180 40-132Q36-100 28-126Q18-142 12-116Q4-86-4-120Q-12-138-20-120Q-34-108-40-134Z");
        canvas.Shape(honey, Colors("FFF0A0 FFC23E F0981E"));
    }

    static void HoneyPot(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            // The empty crock is tipped over by 82 degrees, so its foot lies well to the left of
            // PotX.
            using (canvas.Fading(isWorn))
            using (canvas.At(PotX - 84, 1170, 82, 1.42f)) canvas.HoneyCrock(isEmpty: true);
            canvas.Oval(694, 1246, 17, 9, Hex("FFB42E")); // the last drop
            canvas.Oval(689, 1243, 5, 3, White);
            return;
        }
        // The glow goes behind the crock, so it must be painted first. Honey on the ground isn't
        // part of this; it comes with SpiltHoney.
        canvas.Glow(PotX, 1130, 170, Hex("FFE27A", 170));
        using (canvas.At(PotX, 1250, scale: 1.5f)) canvas.HoneyCrock(isEmpty: false);
        canvas.Spark(PotX - 92, 1080, 30, White);
    }
}
