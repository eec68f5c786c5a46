/*
 * Builds the fair as a place with eight numbered objects, whose boxes, drawings and lights the
 * constructor hands to the base class under the same numbers. DrawLand paints the land by
 * moonlight. The light of object 4 lays a second picture over it, recorded in ByLanternLight from
 * the same methods without the moonlit filters. The two fit together only because random details
 * come from fixed seeds, so a change to the order of the random calls has to happen in shared
 * code. DrawFestive adds the fireworks.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The blue hour after the harvest. The moon has come to see who is rounder.</summary>
sealed class PumpkinFair : Place
{
    static readonly SKColor Plum = Sunlight.Plum, Leaf = Hex("2E9A8A"), Tangerine = Hex("FF8A34"), Cream = Hex("FFF3D6");
    static readonly SKColor[] Straw = Colors("FFF0B0 F6C766 C48450"), Oak = Colors("F2BE88 C47E58 7C4656");

    /// <summary>From the stalks that see the lights of the fair to those in the dark.</summary>
    static readonly SKColor[] Maize = Colors("98CC3C 2CA070 185C8C");

    /// <summary>The small pumpkins of the patch in front. One candle lights them all.</summary>
    static readonly (int X, int Y, int Width)[] Patch =
    [
        (92, 1640, 132), (972, 1630, 112), (846, 1790, 176), (214, 1850, 214), (1010, 2010, 150), (480, 2080, 200), (800, 2130, 170),
    ];

    /// <summary>The stage of the harvest show, of this year's straw.</summary>
    static readonly (int X, int Y, int Half, int Depth, int Height)[] Steps = [(460, 1096, 600, 186, 74), (600, 962, 500, 100, 78)];

    /// <summary>Until the giant shines there's only the moon.</summary>
    static readonly SKColorFilter MoonlitSky = SKColorFilter.CreateColorMatrix(
            [0.72f, 0, 0, 0, 0, 0, 0.66f, 0, 0, 0.02f, 0, 0, 0.74f, 0, 0.06f, 0, 0, 0, 1, 0]),
        MoonlitLand = SKColorFilter.CreateColorMatrix(
            [0.52f, 0.02f, 0, 0, -0.02f, 0.04f, 0.46f, 0.06f, 0, 0, 0.1f, 0.24f, 0.46f, 0, 0.12f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// Recorded at first use and then kept, for all instances. Waiting also lets it read Smile and
    /// Standing, which are declared further down and would not be set yet if it were painted here.
    /// </summary>
    static readonly Lazy<SKPicture> ByLanternLight = new(() => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas);
        Moon(canvas);
        Clouds(canvas);
        Ground(canvas, isLit: true);
    }));

    /// <summary>The last light lies on the field.</summary>
    static readonly Lazy<SKPicture> HarvestedField = new(() => NightRevealArt.Recorded(canvas => Harvest(canvas, isLit: false)));

    /// <summary>
    /// Put asks this point on which side of the moon an object stands. Moon paints the disc at the
    /// same 452, 372 in numbers of its own, so move both together.
    /// </summary>
    static readonly SKPoint Moonrise = new(452, 372);

    /// <summary>The smile of the giant.</summary>
    static readonly SKPoint Smile = new(650, 866);

    /// <summary>What stands in its light: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
        [(500, 1224, 110, 90), (240, 1250, 64, 90), (696, 1380, 56, 150), (836, 1460, 66, 130), (330, 1490, 48, 170), (540, 1490, 48, 170)];

    /// <summary>
    /// The number, not the place in this list, ties an object to its light, its cabins or its
    /// glimmer.
    /// </summary>
    public PumpkinFair()
    {
        Put(8, new(630, 285, 915, 600), (canvas, isWorn) => canvas.BigWheel(772, 594, 116, isWorn, middle: WheelFlower, isTurning: true));
        Put(1, new(165, 400, 425, 668), JudgesTent);
        Put(5, new(162, 690, 420, 1010), WagonHorse);
        Put(4, new(380, 480, 919, 1020), Giant);
        Put(2, new(165, 962, 330, 1262), ProudCorn);
        Put(6, new(384, 998, 618, 1238), CatOnCushion);
        Put(7, new(594, 1180, 798, 1394), ApplePie);
        Put(3, new(756, 1076, 918, 1470), HarvestCandle);
        // This light covers the land with a whole picture, while the others only add a glow or
        // lanterns to it.
        Light(4, GiantsLight);
        Light(1, canvas => WarmLight(canvas, 294, 650, 150));
        Light(8, canvas => WarmLight(canvas, 772, 560, 200));
        Light(3, LanternsInThePatch);
        // Centre and radius are those of the wheel above; if they differ, the cabins no longer
        // hang on its rim.
        var (hub, rim) = BigWheelArt.WheelAt(772, 594, 116);
        // The box is measured from the point where a cabin hangs. PumpkinCabin draws down to 34,
        // and the box goes to 36.
        TurningCabins(8, hub, rim, BigWheelArt.Cabins, new(-26, -16, 26, 36), PumpkinCabin);
        Agatha(6, 462, 672, 0.56f); // the judge
        Glimmer(3, 838, 1162, 34, Hex("FFF0A0"));
    }

    /// <summary>
    /// Wraps a drawing in the looks it has while it waits. The edge of light changes sign with the
    /// side of the moon: the tent, with its middle at 295, gets 3, and the wheel at 772.5 gets -3.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) =>
        Object(id, box, WaitingLooks.AtDusk(box, draw, Hex("D8CCE4"), WaitingLooks.EdgeOfLight(box.MidX < Moonrise.X ? 3 : -3, -5, Hex("D8BAAC", 210))));

    /// <summary>
    /// The last two entries of Standing cast the shadows of whoever stands here, at the same x and
    /// 5 higher. They have to move along.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(330, 1495), new(540, 1495)];

    public override SceneAir Air => SceneAir.Leaves;

    public override void DrawLand(SKCanvas canvas)
    {
        // The filter works on the layer as a whole when it is restored. White comes out as about
        // 0.72, 0.68, 0.80, and black keeps a little blue.
        using var night = new SKPaint { ColorFilter = MoonlitSky };
        canvas.SaveLayer(night);
        Sky(canvas);
        canvas.Restore();
        // Painted between the two layers, so that no filter dims the moon and the clouds can still
        // pass in front of it.
        Moon(canvas);
        // The first layer is closed by now, so the same paint can serve again. This filter is much
        // bluer: white becomes about 0.52, 0.56, 0.92.
        night.ColorFilter = MoonlitLand;
        canvas.SaveLayer(night);
        Clouds(canvas);
        Ground(canvas, isLit: false);
        canvas.Restore();
        // Lays the unfiltered harvest over the moonlit one, around 400, 660. It holds neither
        // hills nor dusk, as Harvest doesn't paint them.
        canvas.Reveal(400, 660, 480, Hex("F0A898"), HarvestedField.Value);
    }

    /// <summary>
    /// Dusk must come last, since it darkens what is already there.
    /// </summary>
    static void Ground(SKCanvas canvas, bool isLit)
    {
        Hills(canvas);
        Harvest(canvas, isLit);
        Dusk(canvas);
    }

    /// <summary>
    /// Paints from the far field to the patch in front. It is used for the moonlit land and for
    /// both recorded pictures, so a change here appears in all three.
    /// </summary>
    static void Harvest(SKCanvas canvas, bool isLit)
    {
        PumpkinField(canvas);
        Square(canvas);
        Paths(canvas);
        foreach (var (x, y, half, depth, height) in Steps) canvas.BaleStep(x, y, half, depth, height);
        // The light goes over the finished steps but under their shade, which then darkens the
        // part that fell on the fronts.
        if (isLit) OnTheStage(canvas);
        foreach (var (x, y, half, depth, height) in Steps) canvas.BaleShade(x, y, half, depth, height);
        PumpkinLeaves(canvas);
        MaizeField(canvas);
        // Unlit even in the bright picture, because the lanterns belong to object 3 and not to the
        // giant.
        foreach (var pumpkin in Patch) InThePatch(canvas, pumpkin, isLit: false);
    }

    static void Giant(SKCanvas canvas, bool isWorn)
    {
        // Its foot is at 652, 1012. Smile is given in scene coordinates and doesn't follow when
        // this place or scale changes.
        using var place = canvas.At(652, 1012, scale: 1.13f);
        canvas.SoupGiant(0, 0, isWorn);
    }

    /// <summary>A lantern as large as a house: the whole fair is bright from it.</summary>
    static void GiantsLight(SKCanvas canvas)
    {
        canvas.Reveal(Smile.X, Smile.Y, 1050, White, ByLanternLight.Value);
        // Plus adds the halo to the colours below, so it can only brighten them.
        using (var halo = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            canvas.SaveLayer(halo);
            canvas.Glow(650, 770, 500, Hex("FF6020", 130), Hex("FF4A20", 60), Hex("FF4020", 0));
            canvas.Restore();
        }
    }

    /// <summary>What falls out of its smile, and who stands in it.</summary>
    static void OnTheStage(SKCanvas canvas)
    {
        canvas.LightFan(Smile, 780, Hex("F06018"),
            (36, 0), (48, 70), (57, 110), (67, 40), (78, 120), (90, 60), (102, 120), (113, 40), (123, 110), (132, 70), (144, 0));
        // The shadows are laid over the fan of light. The first four entries belong to cat, corn,
        // pie and candle, and their feet are near the places where those are drawn.
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Smile, x, y, half, length, Hex("93304E"));
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 545, Colors("0C1450 142474 2A3EA8 5C54C8 B06CC8 FF8E90 FFB45C"));
        // A fixed seed, so the stars under the moon and those in the bright picture are at the
        // same places.
        var chance = new Random(5);
        for (var i = 0; i < 60; i++) canvas.Disc(chance.Next(1080), chance.Next(-220, 260), 1 + chance.NextSingle() * 2, Cream.WithAlpha(170));
    }

    static void Clouds(SKCanvas canvas)
    {
        foreach (var (x, y, half) in ((int, int, int)[])
            [(330, 448, 190), (590, 420, 130), (930, 330, 210), (70, 300, 170)])
            Streak(canvas, x, y, half);
    }

    static void Moon(SKCanvas canvas)
    {
        canvas.Glow(452, 372, 520, Hex("DCEBFF", 190), Hex("BCD8FF", 80), Hex("BCD8FF", 0));
        canvas.Glow(452, 372, 190, Hex("FFF6D0"), Hex("FFF0C0", 0));
        canvas.Disc(452, 372, 132, Hex("FFFEEA"), Hex("FFE9A8"));
        foreach (var (x, y, size) in ((int, int, int)[])[(410, 330, 26), (500, 350, 36), (440, 420, 30), (520, 430, 16), (370, 390, 15)])
            canvas.Oval(x, y, size, size * 0.9f, Hex("F4C98A", 110), blur: 4);
    }

    /// <summary>A thin cloud that still sees the sun.</summary>
    static void Streak(SKCanvas canvas, float x, float y, float half)
    {
        // The cloud is drawn from -100 to 100, so a half of 190 means a scale of 1.9.
        using var place = canvas.At(x, y, scale: half / 100);
        using var cloud = Svg("M-100 4Q-70-6-52-7Q-40-19-18-15Q6-26 28-13Q46-17 56-6Q84-5 100 4Q50 11 0 9T-100 4Z");
        canvas.Shape(cloud, Hex("EAF0FF", 235), Hex("FFC9B4", 225));
    }

    static void Hills(SKCanvas canvas)
    {
        canvas.Hill(new(500, 44, 1.1f), Hex("B4B2EC"), Hex("9AA2E0"), edge: 4);
        Ridge wooded = new(552, 40, 3.4f);
        // The treetops sit on the ridge and are painted before it, so the hill hides their lower
        // halves. Their size varies without chance: 8 at x = -10, where the remainder is negative,
        // then 15 and 22.
        for (var x = -10; x < 1100; x += 23) canvas.Ball(x, wooded.At(x) + 2, 12 + x * 7 % 11, Hex("8FA0DC"), Hex("5A76BE"));
        canvas.Hill(wooded, Hex("7890D0"), Hex("5A8CB8"), edge: 0);
        canvas.Oval(480, 600, 620, 34, Hex("FFD9C4", 150), blur: 22);
    }

    /// <summary>Here all is orange.</summary>
    static void PumpkinField(SKCanvas canvas)
    {
        Ridge near = new(604, 34, 5.2f);
        canvas.Hill(near, Hex("FFDC8A"), Hex("D8A058"), edge: 6);
        var chance = new Random(12);
        for (var row = 0; row < 12; row++)
        {
            // Rows come nearer as they go: pumpkins grow from 5 to 19.3, and the gaps between rows
            // widen too, 12, 14, 16 and so on.
            var size = 5 + row * 1.3f;
            // The step depends on the size, between 2.6 and 4 times, so near rows hold fewer
            // pumpkins. A start left of 0 avoids an empty edge.
            for (var x = chance.Next(20) - 20f; x < 1100; x += size * (2.6f + chance.NextSingle() * 1.4f))
            {
                var y = near.At(x) + 16 + row * (11 + row);
                canvas.Oval(x, y + size * 0.4f, size * 1.3f, size * 0.5f, Hex("3E9A6A", 150));
                canvas.Ball(x, y, size * 0.62f, Hex("FFC060"), Hex("E0603A"));
            }
        }
    }

    /// <summary>Trodden straw leads from the square to the judges and on to the wheel.</summary>
    static void Paths(SKCanvas canvas)
    {
        // Moves nothing; it is there to save the canvas, so that the clip below ends with the
        // method.
        using var place = canvas.At(0, 0);
        canvas.ClipRect(new(0, 0, 1080, 814)); // they run out into the square
        using var paths = Svg("""
            M140 662Q150 636 290 632T436 656Q450 664 520 650Q600 628 640 604Q670 582 780 582T940 604Q930 628 790 628Q700 628 650 652
            Q560 690 470 696Q424 706 440 744Q470 796 580 850H200Q300 790 306 744Q306 708 240 700Q140 690 140 662Z
            """);
        using (canvas.At(0, 7)) canvas.ShapeLine(paths, 14, Hex("7A8A4A", 150), blur: 5);
        canvas.Shape(paths, Colors("FFF0BC FFE2A0 FFD68A"));
        // The grass is drawn before the clip, or its blades could not stand out over the edge.
        canvas.GrassFringe(paths, Maize[0]);
        using var clip = canvas.Inside(paths);
        var chance = new Random(14);
        for (var i = 0; i < 150; i++)
        {
            // Spots are thrown over the whole rectangle around the paths, and the clip drops those
            // that miss them.
            float x = chance.Next(140, 940), y = chance.Next(584, 840);
            using var stalk = canvas.At(x, y, chance.Next(-20, 20));
            canvas.Straight(-5, 0, 5, 0, 1.2f, i % 3 == 0 ? Hex("B87A4A", 130) : White.WithAlpha(180));
        }
    }

    /// <summary>Trodden ground, with the ruts of a very heavy wagon.</summary>
    static void Square(SKCanvas canvas)
    {
        using var field = Svg("M-90 860Q260 790 560 820T1170 850V2300H-90Z");
        canvas.Shape(field, Colors("7FAE7C 3E8E84 26687E 1C4470 18305E"));
        using var floor = Svg("""
            M250 812Q70 850 40 1010Q40 1200 120 1340Q180 1520 420 1560
            Q780 1590 930 1490Q1040 1380 1020 1180Q1010 1010 940 940Q800 800 560 792Q400 780 250 812Z
            """);
        // A wide blurred line beneath the floor; only its outer half remains, as a soft dark rim
        // on the field.
        canvas.ShapeLine(floor, 30, Hex("1E5A6E", 120), blur: 10);
        canvas.Shape(floor, Colors("FFD68A FFBE68 F49A54 D87450 A05468"));
        canvas.GrassFringe(floor, Maize[0]);
        using var clip = canvas.Inside(floor);
        canvas.Glow(300, 960, 420, Hex("FFE4A0", 80));
        using var ruts = Svg("M900 1020Q500 1050 250 1030T-60 1100M900 990Q500 1016 250 996T-60 1060");
        canvas.ShapeLine(ruts, 13, Hex("8A4A50", 80), blur: 4);
        var chance = new Random(3);
        for (var i = 0; i < 520; i++)
        {
            // Length and thickness grow with y, from about 7.8 and 1.1 at 700 to 17.4 and 2.5 at
            // the lower end, so the ground seems to come nearer.
            float x = chance.Next(40, 1030), y = chance.Next(700, 1570), length = y / 90;
            using var stalk = canvas.At(x, y, chance.Next(-30, 30));
            canvas.Straight(-length, 0, length, 0, y / 620, i % 3 == 0 ? Hex("9A5A4A", 110) : Hex("FFF3BC", 190));
        }
    }

    /// <summary>They grow back over the edge of the square.</summary>
    static void PumpkinLeaves(SKCanvas canvas)
    {
        var chance = new Random(21);
        for (var y = 1466f; y < 2260; y += 38)
        {
            // Leaves grow towards the viewer, from 123 in the first row to 313 in the last.
            var size = 104 + (y - 1390) * 0.25f;
            for (var x = chance.Next(80) - 80f; x < 1160; x += size * 0.76f)
            {
                var leafY = y + chance.Next(-18, 18);
                // The edge of the leaves is a curve that keeps the middle of the square free: at x
                // = 580 they begin below 1600, at x = 0 already below about 1398.
                if (leafY > 1600 - 0.0006f * (x - 580) * (x - 580)) Foliage(canvas, x, leafY, size * chance.Next(70, 130) / 100f, chance);
            }
        }
    }

    /// <summary>It stands on both sides like a curtain.</summary>
    static void MaizeField(SKCanvas canvas)
    {
        var chance = new Random(8);
        for (var row = 0; row < 9; row++)
        {
            // Nearer rows are taller and stand lower: the height goes from 210 to 322 and the foot
            // from 920 to 1512.
            float height = 210 + row * 14, foot = 920 + row * 74;
            for (var i = 2; i >= 0; i--)
            {
                // The loop counts down so that the bright stalks, nearest to the middle, are
                // painted over the dark ones. Nearer rows also lose some brightness, up to 0.4 in
                // the last.
                var color = Maize[i].Mix(Maize[2], row * 0.05f);
                // Measured from the middle at 540: the innermost stalks stand at 100 and 980, and
                // odd rows move out by 22 to fill the gaps.
                var aside = 440 + i * 50 + row % 2 * 22;
                foreach (var side in (int[])[-1, 1])
                    canvas.MaizeStalk(540 + side * aside, foot + chance.Next(-16, 16), height * chance.Next(88, 110) / 100f, color);
            }
        }
    }

    /// <summary>It comes from the edges, and leaves the middle to whoever has a light.</summary>
    static void Dusk(SKCanvas canvas)
    {
        // Multiply applies when the layer is restored. The centre of the gradient is white and
        // changes nothing there, while the blue edges darken what lies under them.
        using var dusk = new SKPaint { BlendMode = SKBlendMode.Multiply };
        canvas.SaveLayer(dusk);
        using var edges = new SKPaint { Shader = SKShader.CreateRadialGradient(new(600, 860), 1050, Colors("FFFFFF FFFCEC BCD0E0 7890E4"), SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 560, 1080, SceneFrame.Bottom - 560, edges);
        // DstIn keeps the layer only as far as this gradient is opaque: nothing above 560, all of
        // it from 800 on. Outside the layer it would wipe out the scene itself.
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = Gradients.Down(560, 800, [White.Clear(), White]) };
        canvas.DrawPaint(fade); // the hills at the horizon are as light as the sky
        canvas.Restore();
    }

    static void Foliage(SKCanvas canvas, float x, float y, float size, Random chance)
    {
        // About one leaf in five leans to yellow, the others to blue, by at most 0.55.
        var color = Leaf.Mix(chance.Next(5) == 0 ? Hex("B8B84A") : Hex("2456A0"), chance.NextSingle() * 0.55f);
        canvas.PumpkinLeaf(x, y, size, chance.Next(-70, 70), color);
    }

    static void InThePatch(SKCanvas canvas, (int X, int Y, int Width) pumpkin, bool isLit)
    {
        var (x, y, width) = pumpkin;
        if (isLit) canvas.PumpkinLantern(x, y, width, isLit);
        else canvas.Pumpkin(x, y, width);
        // The seed is the pumpkin's own x, so the lit and the unlit drawing get the same leaves
        // and the lantern covers its dark twin.
        var chance = new Random(x);
        foreach (var side in (float[])[-0.55f, 0.6f]) Foliage(canvas, x + side * width, y + width * 0.06f, width * 0.8f, chance);
        // Small pumpkins go without a flower; of the present patch that is only the one with a
        // width of 112.
        if (width > 120) canvas.PumpkinFlower(x + width * 0.8f, y - width * 0.1f, width * 0.52f);
    }

    static void WarmLight(SKCanvas canvas, float x, float y, float reach) =>
        canvas.Glow(x, y, reach, Hex("FFE070", 190), Hex("FFB848", 90), Hex("FFB848", 0));

    static void LanternsInThePatch(SKCanvas canvas)
    {
        // The glow lies around the candle of object 3. Its layer ends before the pumpkins are
        // painted, so these keep their normal colours.
        using (var light = new SKPaint { BlendMode = SKBlendMode.Plus }) // blue leaves and a yellow veil would be olive
        {
            canvas.SaveLayer(light);
            canvas.Glow(845, 1440, 170, Hex("FF9A4C", 130), Hex("F0703C", 60), Hex("F0703C", 0));
            canvas.Restore();
        }
        foreach (var pumpkin in Patch) InThePatch(canvas, pumpkin, isLit: true);
    }

    /// <summary>Fireworks. The moon has won the second prize.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, radius) in ((int, int, int)[])[(172, 176, 84), (880, 150, 112), (420, -110, 96)])
            PumpkinFirework(canvas, x, y, radius);
    }

    static void PumpkinFirework(SKCanvas canvas, float x, float y, float radius)
    {
        // The firework is drawn for a radius of 100, and scaled from there: 84 gives 0.84.
        using var place = canvas.At(x, y, scale: radius / 100);
        canvas.Glow(0, 0, 130, Hex("FFB050", 120), Hex("FF8A60", 40), Hex("FF8A60", 0));
        // Three ovals of the same height and shrinking width look like the ribs of a pumpkin. They
        // have 24 sparks each, and the small turn by rib keeps these from lining up.
        foreach (var rib in (float[])[1, 0.62f, 0.2f])
            for (var turn = 0; turn < 360; turn += 15)
            {
                var spark = OnCircle(0, 0, 1, turn + rib * 20);
                canvas.Glow(spark.X * 96 * rib, spark.Y * 76, 9, Cream, Tangerine.WithAlpha(190), Tangerine.Clear());
            }
        // The stalk, five green sparks that bend to the left: x goes 0, -1.2, -4.8, -10.8, -19.2,
        // while y climbs from -84 to -120.
        for (var i = 0; i < 5; i++) canvas.Glow(-i * i * 1.2f, -84 - i * 9, 8, Hex("F4FFC0"), Hex("7EE07A", 190), Hex("7EE07A", 0));
    }

    static void WheelFlower(SKCanvas canvas, bool isWorn)
    {
        using var faded = canvas.Weathered(isWorn);
        canvas.PumpkinFlower(0, 0, 66);
    }

    /// <summary>
    /// The origin is where the cabin hangs on the wheel, so everything is drawn downwards from it.
    /// The band comes last, across the pumpkin.
    /// </summary>
    static void PumpkinCabin(SKCanvas canvas, int number)
    {
        canvas.Rod(0, 0, 0, 10, 2, Cream);
        canvas.Pumpkin(0, 31, 30);
        canvas.Box(new(-17, 27, 17, 34), 3, Cream, Straw[1]);
    }

    static void JudgesTent(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(284, 648, scale: 0.88f);
        canvas.GroundShadow(0, 0, 120);
        // Roof, poles and table are drawn within this call, in order from the back wall to the
        // front. Cobweb and rosette come after it and lie on top.
        canvas.Sunlit(new(-136, -250, 136, 0), isWorn, () =>
        {
            canvas.Box(new(-110, -124, 110, -4), 4, isWorn ? Colors("4A3A78 2E2050") : Colors("FFB45A FFE08A FFF6C8"));
            if (isWorn) canvas.Rod(-70, -8, 66, -44, 12, Oak[0]); // the table has only two legs left
            else JudgesTable(canvas);
            foreach (var x in (int[])[-112, 112]) canvas.Rod(x, -128, x, -2, 9, Oak[0]);
            // The roof follows the poles, because its eaves have to cover their upper ends. When
            // worn, its peaks sink by 46, from -236 to -190.
            TentRoof(canvas, isWorn ? 46 : 0);
        });
        if (isWorn) canvas.Cobweb(-100, -120, 60);
        else canvas.PrizeRosette(0, -198, 38, Hex("E8405A"));
    }

    /// <summary>A cup for the winner, and full marks from both judges.</summary>
    static void JudgesTable(SKCanvas canvas)
    {
        using SKPath one = Svg("M-13-7L-8-11V11"), ten = Svg("M6-11Q14-11 14 0Q14 11 6 11Q-2 11-2 0Q-2-11 6-11Z");
        // The cards lean outwards by 6.6 degrees, as the turn is taken from x. Their handles end
        // at -28, behind the table top that is painted later.
        foreach (var x in (int[])[-66, 66])
        {
            using var card = canvas.At(x, -72, x * 0.1f);
            canvas.Rod(0, 20, 0, 44, 7, Oak[0]);
            canvas.Disc(0, 2, 28, Plum.WithAlpha(90));
            canvas.Disc(0, 0, 27, Hex("2B4CA8"));
            canvas.Disc(0, 0, 22, White, Cream);
            // The two shapes are a one and a ring, and together they read as 10.
            foreach (var digit in (SKPath[])[one, ten]) canvas.ShapeLine(digit, 5, Hex("2B4CA8"));
        }
        canvas.Thing("trophy", 0, -74, 82, shadow: 3);
        canvas.Box(new(-96, -36, 96, -2), 6, Hex("5A8CF4"), Hex("2B4CA8"));
        canvas.Box(new(-102, -42, 102, -30), 5, Cream);
    }

    /// <summary>Two peaks, with stripes that run together in them.</summary>
    static void TentRoof(SKCanvas canvas, float sag)
    {
        const int stripes = 5;
        foreach (var side in (int[])[-1, 1])
        {
            SKPoint peak = new(side * 62, -236 + sag);
            for (var i = 0; i < stripes; i++)
            {
                // Stripes are 27 wide and meet at 0: the left peak covers -135 to 0, the right one
                // 0 to 135. Both halves have an orange stripe at the middle.
                float left = (i - (side < 0 ? stripes : 0)) * 27, right = left + 27;
                var color = i % 2 == 0 ? Tangerine : Cream;
                // Runs from the peak down one side, round a scallop at the eaves and back up. A
                // stripe's right edge is the next one's left edge, with the same curve, so no gap
                // opens between them.
                using var stripe = Svg($"M{peak.X} {peak.Y}{SlopeAbove(left)} {left}-132V-120" +
                    $"Q{left + 13.5f}-98 {right}-120V-132{SlopeAbove(right)} {peak.X} {peak.Y}Z");
                canvas.RoundedShape(stripe, 1.5f, color.Lighter(0.3f), color, color.Mix(Plum, 0.2f));
            }
            // A sagging roof has lost its poles and balls.
            if (sag > 0) continue;
            canvas.Rod(peak.X, peak.Y + 4, peak.X, peak.Y - 16, 4, Straw[1]);
            canvas.Ball(peak.X, peak.Y - 16, 7, Straw[0], Hex("E8802C"));

            // Gives the bend of a stripe's edge, nearer to the peak than to the eaves: a peak at
            // 62 and eaves at 135 put it at 83.9. That makes the roof hang in a hollow curve.
            string SlopeAbove(float eaves) => $"Q{peak.X * 0.7f + eaves * 0.3f} -162";
        }
    }

    static void WagonHorse(SKCanvas canvas, bool isAway)
    {
        // At home she is the whole picture; only when she is away do hay, rail, rug and collar
        // appear, at a scale of their own.
        if (!isAway)
        {
            using var horse = canvas.At(282, 990, scale: 0.6f);
            canvas.CartHorse();
            return;
        }
        using var place = canvas.At(272, 990, scale: 1.15f);
        canvas.Hay(64, 0, 80);
        // The layer mutes rail, rug and collar together. The hay is painted before it and keeps
        // its colour.
        using var dusty = new SKPaint { ColorFilter = ColorChange.Mute(0.68f) };
        canvas.SaveLayer(dusty);
        foreach (var x in (int[])[-92, 40]) canvas.Rod(x, 0, x, -124, 14, Oak[1]);
        canvas.Rod(-110, -104, 60, -104, 13, Oak[0]);
        Rug(canvas, -8, -108);
        canvas.OvalLine(-58, -62, 22, 38, 13, Hex("F0564E"));
        canvas.Ball(-58, -20, 10, Straw[0], Hex("D8862C"));
        canvas.Restore();
    }

    static void Rug(SKCanvas canvas, float x, float y)
    {
        // The origin lies on the rail, so the cloth is drawn a little above it and mostly hangs
        // down in front.
        using var place = canvas.At(x, y);
        canvas.Body("M-26-1Q0-6 28-1Q35 1 36 10L39 44Q38 53 30 54Q0 59-30 53Q-38 51-37 43L-33 8Q-32 0-26-1Z", Tangerine);
        using var hem = Svg("M-34 42Q0 50 36 42");
        canvas.ShapeLine(hem, 6, Cream);
    }

    /// <summary>Before its great day it is shy, and peeps out of its husk.</summary>
    static void ProudCorn(SKCanvas canvas, bool isShy)
    {
        using var place = canvas.At(240, 1256, scale: 0.82f);
        // Only the bale is faded here, since ShyCorn takes care of its own fading.
        using (canvas.Weathered(isShy)) canvas.ShowBale(78, 46);
        // The corn stands 40 up on a bale of 46, which puts its foot on the visible upper side and
        // not on the far edge.
        using var standing = canvas.At(0, -40, isShy ? 7 : 0);
        if (isShy) canvas.ShyCorn();
        else canvas.ProudCorn();
    }

    static void CatOnCushion(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(494, 1242, scale: 1.36f);
        using (canvas.Weathered(isAway)) canvas.ShowBale(92, 44);
        // An empty cushion is flatter, but as it shrinks towards its foot it still lies on the
        // bale.
        using (canvas.Weathered(isAway)) canvas.PrizeCushion(-42, isAway ? 0.6f : 1);
        if (isAway) canvas.Thing("mouse", 4, -92, 66);
        else
            using (canvas.At(8, -66, scale: 0.92f)) canvas.PrizeCat(0);
    }

    static void ApplePie(SKCanvas canvas, bool isEaten)
    {
        using var place = canvas.At(696, 1376, scale: 0.8f);
        canvas.GroundShadow(0, 0, 66);
        Barrel(canvas, isEaten);
        // Together with the -42 below, the pie stands at -56, just within the top of the barrel at
        // -60.
        using var onTop = canvas.At(0, -14);
        // The steam is drawn first, so that it rises from behind the pie.
        if (!isEaten) canvas.Steam(0, -108, 56);
        using (canvas.Weathered(isEaten)) canvas.LatticePie(-42, isEaten);
    }

    static void Barrel(SKCanvas canvas, bool isWorn)
    {
        using var faded = canvas.Weathered(isWorn);
        canvas.Body("M-62-60L-54-2Q0 8 54-2L62-60Z", Oak[1]);
        // The seams spread a little upwards, from 34 to about 36, because the barrel is wider at
        // the top.
        foreach (var x in (int[])[-34, 0, 34]) canvas.Straight(x * 1.06f, -58, x, 2, 2.5f, Plum.WithAlpha(90));
        // The hoops get their width from y: 56 to both sides at -16, and 60 at -48, which follows
        // the slope of the barrel. The division is one of whole numbers, and both values divide by
        // 8 without a rest.
        foreach (var y in (int[])[-16, -48]) canvas.Straight(y / 8 - 54, y, 54 - y / 8, y, 7, Straw[1]);
    }

    static void HarvestCandle(SKCanvas canvas, bool isOut)
    {
        using var place = canvas.At(838, 1468, scale: 1.14f);
        if (isOut)
        {
            BurntDownCandle(canvas);
            return;
        }
        canvas.Pumpkin(0, 0, 138);
        // The glow is painted before wax and flame, so it shines around them and doesn't veil
        // them.
        canvas.Glow(0, -286, 120, Hex("FFB040", 230), Hex("FF7A30", 110), Hex("FF6A30", 0));
        canvas.Across("M-38-84V-230H38V-84Q0-70-38-84Z", "FFFBE0 FFE2A0 E89A5E");
        using var drips = Svg("""
            M-40-222Q-38-246 0-246T40-222V-190Q34-178 28-190V-204Q20-214 12-204V-168
            Q4-154-4-168V-206Q-14-216-20-206V-184Q-30-172-40-186Z
            """);
        canvas.Shape(drips, Hex("FFFFF2"), Hex("FFEBC0"));
        canvas.Straight(0, -242, 0, -262, 6, Plum);
        canvas.Box(new(-41, -128, 41, -108), 5, Hex("F0564E"), Hex("B82E54"));
        // The ears of wheat fan out from one point just below the ribbon.
        foreach (var turn in (int[])[-34, -12, 12, 34]) WheatEar(canvas, turn);
        using SKPath flame = Svg("M4-350Q12-318 30-296Q42-274 28-258Q16-246 0-246Q-18-246-29-260Q-40-278-24-300Q-4-322 4-350Z"),
            heart = Svg("M2-308Q6-290 14-280Q20-268 12-258Q6-252 0-252Q-8-252-13-259Q-18-270-10-281Q0-294 2-308Z");
        // The outline comes before the fill, which covers its inner half and leaves a thin dark
        // edge.
        canvas.ShapeLine(flame, 7, Hex("C83A2C"));
        canvas.Shape(flame, Colors("FF6A3A FF8A34 FFB83C"));
        canvas.Shape(heart, Colors("FFE070 FFFBE0"));
    }

    /// <summary>A stump, whose wax has run over the pumpkin.</summary>
    static void BurntDownCandle(SKCanvas canvas)
    {
        // Stays on until the method returns, so pumpkin, wax and cobweb fade alike. The pumpkin
        // has the same place and width as under the burning candle.
        using var faded = canvas.Weathered(true);
        canvas.Pumpkin(0, 0, 138);
        canvas.Across("M-38-84V-132Q-20-150 4-140Q26-150 38-128V-84Q0-70-38-84Z", "F0E0C8 D8B8A8 8A6A8A");
        using SKPath wax = Svg("M-42-128Q-34-148-12-142Q10-132 24-144Q42-146 42-124V-84Q60-78 56-52Q48-38 42-54Q40-72 28-76Q20-70 20-40Q10-26 2-42V-74Q-16-80-22-66V-56Q-32-44-38-58Q-40-74-42-84Z"), wick = Svg("M0-138Q-2-154 10-158");
        canvas.Shape(wax, Hex("FFF6E6"), Hex("D8C0B8"));
        canvas.ShapeLine(wick, 5, Plum);
        canvas.Cobweb(-66, -128, 46);
    }

    static void WheatEar(SKCanvas canvas, float turn)
    {
        using var place = canvas.At(0, -104, turn);
        canvas.Straight(0, 12, 0, -40, 3, Straw[1]);
        // Four pairs of grains, at -30, -39, -48 and -57; the loop stops before -66. They tilt by
        // 24 degrees to their own side, away from the stalk.
        for (var y = -30; y > -66; y -= 9)
            foreach (var side in (int[])[-1, 1])
                using (canvas.At(side * 4, y, side * 24)) canvas.Oval(0, 0, 3.6f, 7, side < 0 ? Straw[0] : Straw[1]);
    }
}
