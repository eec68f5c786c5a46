/*
 * Paints a hill of lavender in two states, grey under the moon and bright on a wedding evening,
 * and registers the objects on it. The constructor ties lights, objects and effects to shared
 * numbers; DrawLand paints the grey state, Wedding lays the evening over it, and DrawFestive adds
 * the decorations. The ground follows one perspective: Middle and Pitch derive the way's centre
 * and the scale from the distance below Horizon, and Drop bends the hill down at its sides. Field
 * decides where lavender stands, and Rows and Lavender share its cushions out through IsBrides.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A wedding that is forty years late. The chapel stands among rows of lavender; the bridegroom lives on the next hill, behind the fog.
/// Once it opens, the evening sun stands right behind it, and a bridal train runs from its door down between the rows.
/// </summary>
sealed class LavenderHill : Place
{
    /// <summary>
    /// Where the ground would vanish. Sizes and steps on the ground are multiples of y - Horizon,
    /// and Middle, Fold, Lace and Track take its logarithm, so they need a y below this line,
    /// greater than 690. At the door the distance is 896 - 690 = 206.
    /// </summary>
    const float Horizon = 690;

    /// <summary>
    /// Middle gives exactly Door.X at Door.Y, because the logarithm of 206 / 206 is 0. Moving Door
    /// moves the crest of the hill, the way, the train and the first row of lavender, but not the
    /// chapel, which the constructor places with numbers of its own.
    /// </summary>
    static readonly SKPoint Sun = new(560, 500), Door = new(560, 896);

    /// <summary>
    /// Recorded once and replayed, as there are hundreds of shapes in them. Lazy also matters for
    /// the order of start-up: static fields are filled from top to bottom, and these drawings need
    /// Clearings, Roses and the bloom colours further down, which would still be null here. The sky
    /// is missing from the grey one because DrawLand tints it differently.
    /// </summary>
    static readonly Lazy<SKPicture> GreyFields = new(() => NightRevealArt.Recorded(canvas =>
    {
        Fog(canvas);
        Hillside(canvas);
        Rows(canvas, isInBloom: false);
        Aisle(canvas);
    })), WeddingEvening = new(() => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas, isSunny: true);
        Distance(canvas);
        Hillside(canvas);
        Aisle(canvas);
        NextHill(canvas);
        Rows(canvas, isInBloom: true);
    }));

    /// <summary>
    /// Gloom multiplies by its first colour and adds the second, so white turns into (166, 154,
    /// 240) and black into (14, 10, 36). Grey mixes the channels and shifts them: white becomes
    /// about (0.75, 0.71, 0.92), a pale lilac. Both leave the alpha as it is.
    /// </summary>
    static readonly SKColorFilter Gloom = SKColorFilter.CreateLighting(Hex("9890CC"), Hex("0E0A24")), Grey = SKColorFilter.CreateColorMatrix(
        [0.6f, 0.2f, 0.04f, 0, -0.09f, 0.12f, 0.62f, 0.06f, 0, -0.09f, 0.08f, 0.26f, 0.54f, 0, 0.04f, 0, 0, 0, 1, 0]);

    static readonly SKColor Sage = Hex("A3BE94"), Haze = Hex("FFD8B0", 20), Plum = Sunlight.Plum, Rose = Hex("E84A72");
    /// <summary>
    /// Callers pick from these with a fixed 3, as in i % 3 or Next(3), so the list needs at least
    /// three colours.
    /// </summary>
    static readonly SKColor[] Roses = Colors("FF7FA6 FFF3E4 FFB8CE");
    static readonly SKColor[] FarBloom = Colors("B290E6 C4A2EE DABCF6"), NearBloom = Colors("8056CE 9A70E0 B891F0");

    /// <summary>Where no lavender grows, because something else stands there.</summary>
    static readonly SKRect[] Clearings =
    [
        Around(640, 880, 600, 60), Around(304, 1016, 300, 90), Around(812, 992, 270, 84), Around(250, 1084, 250, 110),
        Around(640, 1130, 260, 130), Around(790, 1130, 330, 330), Around(830, 1310, 380, 190), Around(890, 1480, 520, 400), Around(500, 1450, 480, 180),
    ];

    /// <summary>The middle of each, and half its width.</summary>
    static readonly (int X, int Y, int Half)[] Glades = [(250, 1100, 110), (838, 1226, 96), (890, 1584, 226)];

    /// <summary>
    /// Serves twice: as the box of object 1 and, in IsBrides, as the test for which cushions belong
    /// to it. Changing it moves cushions between Rows and Lavender, while the bows in Lavender stay
    /// at their fixed places.
    /// </summary>
    static readonly SKRect BridesRows = new(160, 1168, 410, 1490);

    /// <summary>
    /// A number links what belongs together: object 5 is the wagon, and Light 5 and Smoke 5 go with
    /// it. The positions are plain scene coordinates, repeated in Clearings, Glades and the shadows
    /// in Wedding, so an object that moves needs changes there too.
    /// </summary>
    public LavenderHill()
    {
        // The rows bloom in the colours of the evening, but through Gloom, since the moon is still
        // up at this stage. The bride's own cushions are left out by Rows and come from Lavender.
        Light(1, canvas => InTheGloom(canvas, () => Rows(canvas, isInBloom: true)));
        Light(4, canvas =>
        {
            InTheGloom(canvas, () => NextHill(canvas));
            // Lies over the cottage: GroomsFields puts it at x 330, and NextHill moves it by -86,
            // which makes 244.
            canvas.Glow(244, 590, 90, Hex("FFE9A0", 230), Hex("FFC860", 90), Hex("FFB050", 0));
        });
        Light(5, canvas => canvas.Oval(284, 1014, 82, 14, Hex("FFC03A", 170), blur: 11));
        Light(8, Wedding);
        Put(8, new(390, 268, 918, 900), (canvas, isWaiting) => canvas.HeartChapel(560, 892, 1.44f, isWaiting));
        Put(5, new(162, 752, 410, 1012), (canvas, isWaiting) =>
        {
            using var place = canvas.At(284, 1004, scale: 0.86f);
            canvas.ShepherdWagon(0, 0, Hex("58BDB2"), isWaiting);
        });
        Put(4, new(706, 796, 918, 1006), (canvas, isWaiting) =>
        {
            using var place = canvas.At(812, 994, scale: 0.94f);
            canvas.SpoutFountain(0, 0, !isWaiting);
        });
        Put(2, new(452, 922, 700, 1204), (canvas, isWaiting) =>
        {
            using var place = canvas.At(578, 1178, scale: 1.26f);
            // The drawing has its own coordinates, in which (566, 1096) is the foot. Moving that
            // point to the origin first lets it land on (578, 1178) and makes the scale work
            // around it. A petal at (476, 1084) ends up at about (465, 1163). The bicycle and the
            // butterfly are placed in the same way.
            canvas.Translate(-566, -1096);
            FlowerGirl(canvas, isWaiting);
        });
        Put(3, new(180, 1000, 346, 1126), (canvas, isWaiting) =>
        {
            using var place = canvas.At(262, 1114, scale: 0.74f);
            canvas.Translate(-272, -1206);
            Bicycle(canvas, isWaiting);
        });
        Put(1, BridesRows, Lavender);
        Put(7, new(764, 1044, 918, 1240), (canvas, isWaiting) =>
        {
            using var place = canvas.At(838, 1226, scale: 0.78f);
            canvas.Translate(-802, -1222);
            Butterfly(canvas, isWaiting);
        });
        Put(6, new(740, 1276, 920, 1472), Moved(580, 16, Basket));
        // 754 and 870 lie 58 to the left and to the right of the fountain's middle at 812.
        foreach (var (i, x) in new[] { 754, 870 }.Index()) Splash(4, x, 936, 28, i * 0.4f);
        Glimmer(8, 560, 800, 90, Hex("FFE9A0"));
        Smoke(5, 335, 760, 14, 66);
    }

    /// <summary>
    /// Wraps a drawing without touching its coordinates; the place is given back after the drawing,
    /// so the shift doesn't leak into the next one.
    /// </summary>
    static Action<SKCanvas, bool> Moved(float right, float down, Action<SKCanvas, bool> draw) => (canvas, isWaiting) =>
    {
        using var place = canvas.At(right, down);
        draw(canvas, isWaiting);
    };

    /// <summary>
    /// Adds the lit edge and the darkening to a drawing before it is registered, so the drawings
    /// themselves hold plain daylight colours.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, (canvas, isWaiting) =>
    {
        if (id == 1) // every blossom would shine
        {
            WaitingLooks.InTheDark(draw)(canvas, isWaiting);
            return;
        }
        // While it waits, an object gets a cool edge at the upper left, where the moon stands;
        // afterwards a warm one straight above, since the light then comes from behind the chapel.
        var (towards, light) = isWaiting ? (new SKPoint(-4, -4), Hex("E8ECFF", 170)) : (new SKPoint(0, -4), Hex("FFF4B8", 200));
        canvas.WithLitEdge(towards, light, () => WaitingLooks.InTheDark(draw, Hex("BCBEF2"))(canvas, isWaiting));
    });

    static void InTheGloom(SKCanvas canvas, Action draw)
    {
        using var gloom = new SKPaint { ColorFilter = Gloom };
        // The layer collects the whole drawing, and the filter is applied once, at Restore, to the
        // finished result. Restore takes back one level, so whatever draw saves on the canvas it
        // has to restore itself.
        canvas.SaveLayer(gloom);
        draw();
        canvas.Restore();
    }

    /// <summary>It takes the grey from the fields, and leaves the nearest flowers in their evening shade.</summary>
    static void Wedding(SKCanvas canvas)
    {
        // The evening picture covers the grey land completely, so what belongs to the evening has
        // to be in that picture or be drawn after this line.
        canvas.Reveal(Sun.X, Sun.Y + 200, 2100, White, WeddingEvening.Value);
        // Soft light brightens where the gradient is light and darkens where it is dark: gold near
        // the sun, violet towards the rim. The stop at 0.62 lies 775 from the sun. It is confined
        // to the hill, so the sky keeps its own colours.
        using (var gold = new SKPaint { BlendMode = SKBlendMode.SoftLight })
        {
            gold.Shader = SKShader.CreateRadialGradient(Sun, 1250, [Hex("FFF0A0"), Hex("FFE8A0"), Hex("FFC880", 120), Hex("5030A0", 150)], [0, 0.4f, 0.62f, 1], SKShaderTileMode.Clamp);
            using var hill = Hilltop();
            canvas.DrawPath(hill, gold);
            using var clip = canvas.Inside(hill);
            canvas.LightFan(new(Door.X, Door.Y - 170), 1250, Hex("FFC050"), (0, 0), (16, 0), (24, 60), (33, 16), (44, 68), (53, 20), (64, 48), (72, 0), (108, 0), (116, 48), (126, 20), (136, 68), (147, 16), (156, 60), (164, 0), (360, 0));
        }
        canvas.Glow(Door.X, Door.Y + 20, 420, Hex("FFE9A0", 170), Hex("FFC880", 70), Hex("FFB080", 0));
        // Foot points and half widths of what stands on the hill, copied from the constructor, the
        // table in Rows and Feet. They have to follow when one of those moves.
        foreach (var (x, y, half) in ((int, int, int)[])
        [
            (284, 1010, 100), (590, 1178, 84), (812, 998, 94), (254, 1104, 46), (838, 1226, 34), (890, 1590, 135), (444, 1508, 46),
            (636, 1508, 46),
        ])
            canvas.LongShadow(Sun, x, y, half, 140, Hex("5C3A9C"));
        // Last, so that the tulle lies on top of the long shadows and keeps its brightness.
        BridalTrain(canvas);
    }

    /// <summary>Tulle with a border of lace, from the chapel's door to the bride.</summary>
    static void BridalTrain(SKCanvas canvas)
    {
        using SKPath train = Lace(0), border = Lace(0.13f);
        // Drawn before the clip, because the shadow has to reach beyond the tulle.
        using (canvas.At(8, 6)) canvas.ShapeLine(train, 16, Plum.WithAlpha(110), blur: 8);
        using (var tulle = Strokes.Fill(Door.Y, 1960, Hex("FFEFA8"), Hex("FFF0CC"), Hex("FFF4EC"), Hex("F6E6FA"), Hex("C8B0EC"))) canvas.DrawPath(train, tulle);
        using var clip = canvas.Inside(train);
        // The dark fold and the light one share their sway, so they swing together; the light one
        // runs 0.12 of a pitch further left and is narrower, like the lit side of a crease.
        foreach (var (share, sway) in ((float, float)[])[(-0.66f, 1.1f), (-0.4f, 2.4f), (-0.1f, 0.4f), (0.16f, 3.2f), (0.42f, 1.7f), (0.68f, 0.2f)])
            using (SKPath shade = Fold(share, sway, 0.09f), light = Fold(share - 0.12f, sway, 0.05f))
            {
                canvas.Shape(shade, Hex("D89C70", 60), Hex("B48AD0", 110), Hex("8A6AC0", 130));
                canvas.Shape(light, White.WithAlpha(200));
            }
        canvas.ShapeLine(border, 3, Hex("E89CC0", 200));
        // Each step makes the distance from the horizon 1.055 times as long, starting at 206 + 6 =
        // 212, so the next eyelet lies at 690 + 223.7. Lace uses the same 6 and 1.055 for its
        // scallops; change them together, or the eyelets drift away from the bulges.
        for (var (y, i) = (Door.Y + 6, 0); y < SceneFrame.Bottom; y += (y - Horizon) * 0.055f, i++)
            foreach (var side in (int[])[-1, 1])
            {
                var (x, size) = (Middle(y) + side * Pitch(y) * 0.92f, Pitch(y) * 0.06f);
                canvas.OvalLine(x, y, size, size * 0.7f, size * 0.34f, Hex("E89CC0", 190));
                canvas.Disc(x, y, size * 0.26f, Hex("E89CC0", 190));
            }
    }

    /// <summary>It runs along the whole train, now wide, now narrow.</summary>
    static SKPath Fold(float share, float sway, float width)
    {
        // The points lie closer together in the distance: each is 1.018 times as far from the
        // horizon as the one before. 130 of them lead from the door to about y 2747.
        var ys = Enumerable.Range(0, 130).Select(i => Horizon + (Door.Y - Horizon) * MathF.Pow(1.018f, i)).ToArray();
        return Polygon([.. ys.Select(y => Edge(y, -1)), .. ys.Reverse().Select(y => Edge(y, 1))]);

        SKPoint Edge(float y, int side)
        {
            var way = MathF.Log(y - Horizon);
            // The first sine lets the fold wander by 0.06 of a pitch, the second changes its width
            // between 0.1 and 1 times the given one. As the width doesn't reach zero, the two
            // edges don't cross.
            return new(Middle(y) + Pitch(y) * (share + 0.06f * MathF.Sin(5 * way + sway) + side * width * (0.55f + 0.45f * MathF.Sin(9 * way + sway * 2))), y);
        }
    }

    /// <summary>The train's edge in scallops.</summary>
    static SKPath Lace(float inwards)
    {
        var ys = new List<float>();
        // Steps of 0.9 percent give about six points to a scallop, enough for a round edge. It
        // runs 40 past the bottom, which keeps the closing line off the scene.
        for (var y = Door.Y; y < SceneFrame.Bottom + 40; y += (y - Horizon) * 0.009f) ys.Add(y);
        // The logarithm counts scallops from the first eyelet: 0 at y 902, 1 at about 913.7. At
        // whole numbers the cosine is 1 or -1, and the edge bulges to 1.03 pitches; halfway
        // between it falls back to 0.94. inwards moves the whole line towards the middle.
        SKPoint At(float y, int side) =>
            new(Middle(y) + side * Pitch(y) * (0.94f - inwards + 0.09f * MathF.Abs(MathF.Cos(MathF.PI * MathF.Log((y - Horizon) / (Door.Y + 6 - Horizon), 1.055f)))), y);
        // Down the left edge and back up the right one, to make a single closed outline. A List
        // has a Reverse of its own that turns it round in place and returns nothing, hence the
        // call through Enumerable.
        return Polygon([.. ys.Select(y => At(y, -1)), .. Enumerable.Reverse(ys).Select(y => At(y, 1))]);
    }

    /// <summary>
    /// Where the couple stands, one on either side of the train. Wedding draws shadows at the same
    /// two points.
    /// </summary>
    public override SKPoint[] Feet => [new(444, 1508), new(636, 1508)];

    public override void DrawLand(SKCanvas canvas)
    {
        // From back to front: the sky in the gloom, a veil of colour over it, the moon untinted,
        // then the fields in grey. Moonlight comes last, because it works on the colours that are
        // already on the hill.
        InTheGloom(canvas, () =>
        {
            Sky(canvas, isSunny: false);
            Distance(canvas);
        });
        canvas.Backcloth(SceneFrame.Top, 1020, [Hex("2C1C90", 150), Hex("4A2CA0", 120), Hex("9A50C0", 90), Hex("FF8CB0", 130), Hex("FFB8A0", 170)]);
        Moon(canvas);
        using var grey = new SKPaint { ColorFilter = Grey };
        canvas.DrawPicture(GreyFields.Value, grey);
        Moonlight(canvas);
    }

    /// <summary>It has kept the bride company for forty years.</summary>
    static void Moon(SKCanvas canvas)
    {
        canvas.Glow(250, 380, 330, Hex("FFE8D0", 150), Hex("F0B8E0", 60), Hex("F0B8E0", 0));
        using var crescent = Svg("M268 300A84 84 0 1 0 336 420A72 72 0 1 1 268 300Z");
        canvas.Shape(crescent, Hex("FFF8E0"), Hex("FFDCB0"));
        // A fixed seed puts the stars in the same places at each drawing. Every star takes its
        // numbers in the order x, y, size, so another call in between would rearrange the sky.
        var random = new Random(8);
        for (var i = 0; i < 40; i++) canvas.Disc(random.Next(1080), random.Next(-200, 420), random.Between(1.4f, 3.4f), Hex("FFF4E8", 170));
    }

    /// <summary>Silver on the way to the chapel, a last rose light on the hilltop; the nearest rows lie in the dark.</summary>
    static void Moonlight(SKCanvas canvas)
    {
        // Multiply can just darken, so this pass lays the night on the hill: nearly unchanged
        // around (440, 960), deep blue at the rim.
        using var light = new SKPaint { BlendMode = SKBlendMode.Multiply };
        light.Shader = SKShader.CreateRadialGradient(new(440, 960), 1150, Colors("F4E8FF A8A4EC 6064B8 34388C"), SKShaderTileMode.Clamp);
        using (var hill = Hilltop()) canvas.DrawPath(hill, light);
        // Screen can just brighten, and black adds nothing, so the rose light fades out by itself
        // 620 from its centre. The same mode still holds for the silver on the way below.
        light.BlendMode = SKBlendMode.Screen;
        light.Shader = SKShader.CreateRadialGradient(new(1000, 900), 620, Colors("B04C70 70305C 000000"), SKShaderTileMode.Clamp);
        using (var hill = Hilltop()) canvas.DrawPath(hill, light);
        light.Shader = SKShader.CreateLinearGradient(new(0, Door.Y), new(0, 1900), Colors("A8A0D0 7078B8 303C78 101428"), SKShaderTileMode.Clamp);
        // The same share as in Aisle, so the silver covers exactly the bare ground.
        using var way = Ribbon(0.74f);
        canvas.DrawPath(way, light);
    }

    /// <summary>Candles and petals line the train, and from the next hill hearts of paper rise into the evening.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (452, 470, 24), (402, 400, 34), (118, 420, 30), (320, 300, 46), (60, 250, 58), (500, 210, 60), (190, 150, 76) })
            PaperHeart(canvas, x, y, size);
        var random = new Random(9);
        // The gaps between the petals grow by 3 percent of the distance from the horizon, and
        // their size grows with Pitch, so they seem equally far apart on the ground.
        for (var y = Door.Y + 20; y < 2100; y += (y - Horizon) * 0.03f)
            canvas.Blossom(Middle(y) + Pitch(y) * random.Between(-0.5f, 0.5f), y, Pitch(y) * 0.06f, Roses[random.Next(3)]);
        WeddingCake(canvas, 966, 1428);
        foreach (var (x, y, size) in new[] { (840, 330, 0.74f), (910, 396, 0.56f) })
            using (canvas.At(x, y, scale: size)) canvas.Dove();
    }

    /// <summary>Three tiers; they have waited long enough for all of them.</summary>
    static void WeddingCake(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot, scale: 0.72f);
        canvas.Oval(8, 2, 104, 18, Plum.WithAlpha(100), blur: 5);
        canvas.Oval(0, 0, 106, 18, Hex("FFD98A"));
        // From the bottom up: y is a tier's foot, and its top is y - height. The first ends at -76
        // and the second starts at -74, so each tier stands 2 deep in the one beneath it.
        foreach (var (y, half, height) in ((int, int, int)[])[(-2, 88, 74), (-74, 62, 62), (-134, 38, 52)])
        {
            using var tier = Svg($"M{-half} {y - height}V{y - 8}Q0 {y + 18} {half} {y - 8}V{y - height}Z");
            canvas.Shape(tier, Hex("FFFDF6"), Hex("FFF0EA"), Hex("E8C4D4"));
            // Turned by -90, the box's x runs upwards on the screen and its y to the right, so
            // colours that go from top to bottom go from left to right. For the first tier it
            // spans -10 to 76, which is 10 down to -76 on the screen and covers the curved foot as
            // well.
            using (canvas.Inside(tier))
            using (canvas.At(0, 0, turn: -90)) // round: the shade grows from left to right
                canvas.Box(new(-y - 12, -half, height - y, half), 0, Hex("E8A8C8", 70), White.Clear(), White.Clear(), Hex("C080B4", 60), Hex("A060A4", 150));
            canvas.Oval(0, y - height, half, half * 0.17f, White);
            // Four bows side by side. The outer two hang from points 7 higher at the edge, which
            // follows the curve of the round tier.
            using var swag = Svg(string.Concat(Enumerable.Range(0, 4).Select(i => $"M{-half + i * half / 2f} {y - height + 14 + (i is 0 ? 0 : 7)}q{half / 4f} 26 {half / 2f} {(i is 0 ? 7 : i is 3 ? -7 : 0)}")));
            canvas.ShapeLine(swag, 6, Hex("FFA8C0"));
            // The row of blossoms bends with the foot: the middle one sits at y + 5, the lowest
            // point of the tier's curve, the outer ones at y - 4.
            for (var i = -3; i <= 3; i++) canvas.Blossom(i * half / 3f, y - 4 + 9 * (1 - i * i / 9f), 9, Roses[(i + 3) % 3]);
        }
        foreach (var (side, color) in ((int, SKColor)[])[(-1, Rose), (1, Hex("FF8FB0"))])
        {
            using var heart = canvas.At(side * 15, -210, side * 12, 0.36f);
            canvas.Body(HeartChapelArt.Heart, color);
        }
    }

    static void PaperHeart(SKCanvas canvas, float x, float y, float size)
    {
        // The tilt comes from x, between -8 and just under 8 degrees: x 320 gives -8, x 190 gives
        // 6. The hearts differ without a random number, and a size of 100 is the outline's own
        // scale.
        using var place = canvas.At(x, y, x % 16 - 8, size / 100);
        using var heart = Svg(HeartChapelArt.Heart);
        canvas.Glow(0, 0, 130, Hex("FF8A9A", 150));
        canvas.RoundedShape(heart, 12, Colors("FF6F9A FF9A8A FFE9A0"));
        canvas.Oval(0, 22, 16, 20, Hex("FFFCE0"), blur: 8);
    }

    static void Sky(SKCanvas canvas, bool isSunny)
    {
        // The same sky serves both states: DrawLand draws it without the sun and through Gloom,
        // the evening picture as it is. The clouds follow the sun, so they can pass in front of
        // it.
        canvas.Backcloth(-80, 720, Colors("7468D8 B084EC F0A0DC FFC8B8 FFD49C FFB48C"));
        if (isSunny)
        {
            canvas.Rays(Sun.X, Sun.Y, 1200, 18, Hex("FFF6C8", 110));
            canvas.Glow(Sun.X, Sun.Y, 760, Hex("FFEFA0"), Hex("FFCC70", 210), Hex("FFA478", 110), Hex("FF9480", 0));
            canvas.Disc(Sun.X, Sun.Y, 330, Hex("FFFEEC"), Hex("FFDC74"));
        }
        foreach (var (x, y, size) in new[] { (960, 420, 360), (470, 330, 200), (60, 210, 330), (800, 60, 380) })
            canvas.Cumulus(x, y, size, shaded: Hex("FFA8A8"));
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Hill(new(600, 34, 2.4f), Hex("E8B4C8"), Hex("FFD9B8"), edge: 4);
        canvas.Hill(new(655, 24, 0.4f), Hex("D0A4D8"), Hex("FFD0C0"), edge: 4);
    }

    static void Fog(SKCanvas canvas)
    {
        foreach (var (x, y, half) in new[] { (60, 640, 300), (330, 690, 300), (120, 740, 360), (960, 720, 260) })
            canvas.Oval(x, y, half, half * 0.2f, Hex("FFF6EE", 200), blur: 24);
    }

    /// <summary>Once the air is clear, the bride sees a window with light in it.</summary>
    static void NextHill(SKCanvas canvas)
    {
        using (var ours = Hilltop())
        using (canvas.At(0, 0))
        {
            // Cuts our own hill out, so the next one appears behind it even when it is drawn
            // later. The clip has to be set before the shift, or the cut would move by (-86, 30)
            // along with the fields.
            canvas.ClipPath(ours, SKClipOperation.Difference, antialias: true);
            canvas.Translate(-86, 30);
            GroomsFields(canvas);
        }
        // Hillside has drawn these two already, but the fields have just been painted over them.
        Cypresses(canvas);
    }

    /// <summary>
    /// In coordinates of its own, which NextHill shifts by (-86, 30). The mist at the end lies over
    /// the foot of the hill and softens where it meets ours.
    /// </summary>
    static void GroomsFields(SKCanvas canvas)
    {
        using var hill = Svg("M-60 690Q60 566 230 560Q420 566 600 720V1100H-60Z");
        canvas.Shape(hill, Colors("E8EBA0 BCD88E A2C094"));
        canvas.CropField("M-60 690Q20 610 120 582L230 1000H-60Z", new(190, 520), FarBloom[0], Hex("F0D490"));
        canvas.CropField("M372 590Q480 620 600 720V860H420Z", new(300, 500), FarBloom[0], Hex("F0D490"));
        using var lane = Svg("M322 588Q260 610 300 640T290 720T330 860H400Q330 760 344 710T340 640T336 588Z");
        canvas.Shape(lane, Hex("FFF8DC"), Hex("FFE8C4"));
        foreach (var (x, y) in new[] { (188, 628), (226, 650), (176, 672) }) canvas.Thing("ewe", x, y, 30, shadow: 1);
        canvas.Cottage(330, 590, 74, Hex("F07C6C"), isLivedIn: true);
        foreach (var (x, y, height) in new[] { (268, 584, 70), (286, 586, 52), (386, 598, 62) }) canvas.EveningCypress(x, y, height, Hex("FFD8B0", 110));
        canvas.Glow(300, 560, 170, Hex("FFEDC0", 130), Hex("FFEDC0", 0));
        foreach (var (x, half) in new[] { (120, 300), (400, 220) }) canvas.Oval(x, 860, half, 34, Hex("FFF6EE", 190), blur: 18);
    }

    /// <summary>
    /// How far the hill has sunk at x: 0 at the door, 80 at x 1060, about 100 at x 0.
    /// </summary>
    static float Drop(float x) => 0.00032f * (x - Door.X) * (x - Door.X);

    /// <summary>The way to the chapel swings out over the waves.</summary>
    static float Middle(float y) => Door.X + (y - Horizon) * 0.2f * MathF.Sin(3 * MathF.Log((y - Horizon) / (Door.Y - Horizon)));

    /// <summary>
    /// The unit for widths on the ground, about 35 at the door and 104 at y 1300. Way, train,
    /// cushions and pebbles are shares of it and so shrink together.
    /// </summary>
    static float Pitch(float y) => (y - Horizon) * 0.17f;

    static SKPath Hilltop()
    {
        // The crest lies 14 above Door.Y + Drop(x), the height at which the cypresses stand, so
        // their feet are on the ground and not on its edge. The caller disposes the path.
        var edge = Enumerable.Range(-4, 64).Select(i => new SKPoint(i * 20, Door.Y - 14 + Drop(i * 20)));
        return Polygon([.. edge, new(1200, SceneFrame.Bottom + 60), new(-80, SceneFrame.Bottom + 60)]);
    }

    static void Hillside(SKCanvas canvas)
    {
        using var hill = Hilltop();
        canvas.Shape(hill, Colors("FFEDA0 F0CC7C D9A878 A87490 6A4484"));
        canvas.ShapeLine(hill, 10, Hex("FFF8C8", 200), blur: 3);
        foreach (var (x, height) in new[] { (958, 360), (1010, 270), (1062, 420) }) canvas.EveningCypress(x, Door.Y + Drop(x), height, Haze);
        Cypresses(canvas);
    }

    /// <summary>They stand before the next hill.</summary>
    static void Cypresses(SKCanvas canvas)
    {
        foreach (var (x, height) in new[] { (346, 230), (384, 330) }) canvas.EveningCypress(x, Door.Y + Drop(x), height, Haze);
    }

    static void Aisle(SKCanvas canvas)
    {
        using var aisle = Ribbon(0.74f);
        canvas.ShapeLine(aisle, 22, Hex("B8865A", 110), blur: 8);
        canvas.Shape(aisle, Colors("FFF8DC FFE8C4 F4C8B0 B98AA4"));
        // Keeps pebbles and the track on the way. The seed is fixed, so the pebbles stay where
        // they are from one drawing to the next.
        using var clip = canvas.Inside(aisle);
        var random = new Random(3);
        for (var y = Door.Y + 14; y < SceneFrame.Bottom; y += (y - Horizon) * 0.012f)
        {
            var size = Pitch(y) * random.Between(0.02f, 0.05f);
            var x = Middle(y) + Pitch(y) * random.Between(-0.6f, 0.6f);
            canvas.Oval(x + size * 0.3f, y + size * 0.4f, size * 1.3f, size * 0.8f, Plum.WithAlpha(70));
            canvas.Oval(x, y, size * 1.3f, size * 0.8f, Hex("FFF6E0", 200));
            Track(canvas, y);
        }
    }

    /// <summary>Some bicycle never understood brakes.</summary>
    static void Track(SKCanvas canvas, float y)
    {
        // The same 0.012 as the step in Aisle, so each piece ends where the next begins. With
        // different numbers the track would have gaps or overlaps.
        var next = y + (y - Horizon) * 0.012f;
        canvas.Straight(X(y), y, X(next), next, Pitch(y) * 0.045f, Hex("B4707A", 110));

        static float X(float y) => Middle(y) + Pitch(y) * 0.3f * MathF.Sin(6 * MathF.Log(y - Horizon));
    }

    /// <summary>Along the way to the chapel; its width is a share of that between two rows.</summary>
    static SKPath Ribbon(float share)
    {
        // 100 points, 14 apart, from the door down to y 2282.
        var ys = Enumerable.Range(0, 100).Select(i => Door.Y + i * 14).ToArray();
        var left = ys.Select(y => new SKPoint(Middle(y) - Pitch(y) * share, y));
        var right = ys.Select(y => new SKPoint(Middle(y) + Pitch(y) * share, y)).Reverse();
        return Polygon([.. left, .. right]);
    }

    static void Rows(SKCanvas canvas, bool isInBloom)
    {
        if (isInBloom) Meadow(canvas);
        // Leaves out two kinds of cushion: the bride's, which Lavender draws, and those just to
        // the left of hers and nearer, which would hide where her rows end. One 90 wide at (190,
        // 1300) reaches out to x 145 and isn't hers; moved 45 right and 49.5 up it would be, so it
        // is skipped.
        foreach (var (x, y, width, light) in Field().Where(cushion => !IsBrides(cushion.X, cushion.Y, cushion.Width) && !IsBehindBrides(cushion.X, cushion.Y, cushion.Width)))
        {
            // Leaves turn plum towards the bottom of the scene, and the darker rows start with a
            // little more of it: 0.13 where light is 0.2.
            var leaf = Sage.Mix(Plum, Dusk(y) + 0.16f * (1 - light));
            canvas.LavenderCushion(x, y, width, leaf, isInBloom ? Florets(y, light) : []);
        }
        if (isInBloom) Lawn(canvas);
        canvas.ClothedTable(890, 1438, 334, Hex("FFB8CE"));
    }

    /// <summary>Grass grows between the rows and around all that stands there; only the way stays bare.</summary>
    static void Meadow(SKCanvas canvas)
    {
        using SKPath aisle = Ribbon(0.75f), hill = Hilltop();
        using var field = canvas.At(0, 0);
        // Set before the shift, so the gap stays on the way. The ribbon is a touch wider than the
        // 0.74 of Aisle, which keeps the grass off its edge.
        canvas.ClipPath(aisle, SKClipOperation.Difference, antialias: true);
        canvas.Translate(0, 18); // the feet of the cypresses stay free
        // The grass starts 18 below the crest, and the cypresses stand 14 below it.
        canvas.Shape(hill, Colors("D6E08A A4CC7C 7CB27C 5E8C86 4A5484"));
        canvas.Translate(0, -18);
        foreach (var (x, y, half) in Glades) // whatever stands among the rows has ground of its own
        {
            canvas.Oval(x, y + half * 0.05f, half * 1.06f, half * 0.36f, Plum.WithAlpha(60), blur: 8);
            canvas.Oval(x, y, half, half * 0.32f, Hex("BCDC88"), blur: 7);
        }
    }

    /// <summary>Mown for the table.</summary>
    static void Lawn(SKCanvas canvas)
    {
        var chance = new Random(4);
        for (var i = 0; i < 40; i++)
        {
            // Steps of 47 degrees scatter the tufts without repeating a direction among the 40.
            // The point on the circle is then stretched to an oval of 140 by 44 around the ground
            // of the table.
            var spot = OnCircle(0, 0, chance.Between(0.3f, 1), i * 47);
            canvas.GrassTuft(900 + spot.X * 140, 1584 + spot.Y * 44, chance.Next(14, 28), Hex("8CC878"), chance);
        }
    }

    /// <summary>
    /// 0 down to y 1500, 0.5 at 1780, 1 from 2060 on.
    /// </summary>
    static float Dusk(float y) => Math.Clamp((y - 1500) / 560, 0, 1);

    /// <summary>Neighbours differ a little; within a row the flowers are of one tone, so that the hill stays calm.</summary>
    static SKColor[] Florets(float y, float light)
    {
        var nearness = Math.Clamp((y - 1000) / 700, 0, 1);
        // Three mixes in turn: from the far violet to the near one between y 1000 and 1700, then
        // pink, strongest in light rows far away (0.3 at y 1000, 0 from 1700), and last the dark
        // of the foreground.
        var tone = FarBloom[1].Mix(NearBloom[1], nearness).Mix(Hex("FFC4DC"), 0.3f * light * (1 - nearness)).Mix(Hex("3A1C7C"), Dusk(y) * 0.8f);
        return [tone.Mix(Hex("5A34B8"), 0.26f), tone, tone.Lighter(0.16f)];
    }

    /// <summary>The foot of each cushion, from the farthest to the nearest, its width, and how light its row is. All rows run beside the way to the chapel.</summary>
    static IEnumerable<(float X, float Y, float Width, float Light)> Field()
    {
        // Starts at the far end, so nearer cushions cover the feet of those behind. It goes 160
        // past the bottom because a cushion with its foot down there can still show its top.
        for (var y = Door.Y + 10; y < SceneFrame.Bottom + 160; y += (y - Horizon) * (y < 1300 ? 0.036f : 0.026f)) // the nearest are hedges, not heaps
            for (var row = -16; row <= 16; row++)
            {
                var x = Middle(y) + row * 1.7f * Pitch(y);
                // The sides of the hill lie lower, so a row sinks there by 0.8 of Drop.
                var (foot, width) = (y + Drop(x) * 0.8f, Pitch(y) * 0.98f);
                // Row 0 is the way itself. The clearing is tested 0.3 of the width above the foot,
                // near the cushion's middle, so one whose foot just touches a clearing may stay.
                if (row != 0 && x is > -140 and < 1220 && !Clearings.Any(clearing => IsInside(clearing, x, foot - width * 0.3f)))
                    yield return (x, foot, width, row % 2 == 0 ? 1 : 0.2f);
            }
    }

    /// <summary>
    /// Tests the oval that fits into the rectangle. As it divides by the full width and height, the
    /// edge lies at 0.5 squared, 0.25.
    /// </summary>
    static bool IsInside(SKRect oval, float x, float y) =>
        MathF.Pow((x - oval.MidX) / oval.Width, 2) + MathF.Pow((y - oval.MidY) / oval.Height, 2) < 0.25f;

    /// <summary>Her wreath hangs ready on the gate, with her bell.</summary>
    static void FlowerGirl(SKCanvas canvas, bool isWaiting)
    {
        if (!isWaiting)
        {
            // The remainders scatter the petals without a random number: the fourth, with i = 3,
            // lies at 476 + 49 and 1084 + 29.
            for (var i = 0; i < 14; i++) canvas.Oval(476 + i * 61 % 134, 1084 + i * 23 % 40, 8, 5, Roses[i % 3]);
            using var edge = SKImageFilter.CreateDropShadow(0, 2, 2.5f, 2.5f, Hex("6A3490", 230)); // white wool before white lace
            using var look = new SKPaint { ImageFilter = edge };
            canvas.GroundShadow(572, 1096, 96);
            // In a layer the filter sees the finished sheep and puts one edge around its whole
            // outline. Without it, every ball of wool would cast its own.
            canvas.SaveLayer(look);
            Sheep(canvas, 566, 1096);
            canvas.Restore();
            return;
        }
        using (canvas.Weathered(true)) Gate(canvas, 572, 1086);
        using var place = canvas.At(570, 1028);
        Wreath(canvas, 0, 0, 36, 33, 13);
        canvas.Thing("bell", 0, 8, 52, shadow: 3);
    }

    /// <summary>It keeps the way to the chapel shut.</summary>
    static void Gate(SKCanvas canvas, float x, float foot)
    {
        var wood = Hex("C99468");
        using var place = canvas.At(x, foot);
        canvas.GroundShadow(0, 0, 86);
        // Rails first, then boards, then posts, each nailed over the last. The tilt lets the upper
        // rail sag by 12 on the right.
        foreach (var (y, tilt) in new[] { (-34, 0), (-68, 12) }) canvas.Rod(-66, y, 66, y + tilt, 11, wood.Mix(Plum, 0.2f));
        foreach (var (aside, height) in new[] { (-40, 88), (-14, 96), (12, 92), (38, 80) }) canvas.Rod(aside, -10, aside, -height, 15, wood.Lighter(0.15f));
        foreach (var (side, height) in new[] { (-1, 124), (1, 112) }) canvas.Rod(side * 68, -4, side * 68, -height, 18, wood);
    }

    static void Sheep(SKCanvas canvas, float x, float foot)
    {
        canvas.GroundShadow(x, foot, 76);
        using var place = canvas.At(x, foot);
        // The first two legs belong to the far side: 7 higher and mixed with plum. The near ones
        // follow, and the wool then hides the tops of all four.
        foreach (var (aside, up, tone) in ((int, int, float)[])[(-8, -7, 0.3f), (36, -7, 0.3f), (-28, 0, 0), (54, 0, 0)])
        {
            using var leg = canvas.At(aside, up);
            canvas.Body("M-12-56L-6-16L-8-4H7L6-16L12-56Z", Hex("E8B0A4").Mix(Plum, tone));
            canvas.Body("M-7-10H7L10 0H-10Z", Hex("7A4A5E"));
        }
        for (var i = 0; i < 12; i++)
        {
            var tuft = OnCircle(0, 0, 1, i * 30 + 15);
            canvas.Ball(12 + tuft.X * 56, -84 + tuft.Y * 32, 27, Hex("FAF0FA"), Hex("B894D4"));
        }
        foreach (var (tuftX, tuftY) in new[] { (44, -72), (10, -66), (34, -98), (2, -96) }) canvas.Ball(tuftX, tuftY, 32, Hex("FFFDF8"), Hex("D8BCE8"));
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = canvas.At(-42 + side * 36, -122, side * 24);
            canvas.Body("M-22 0Q0-16 22 0Q0 16-22 0Z", Hex("C88A90"));
        }
        canvas.Body("M-42-152C-8-152-10-116-20-92Q-28-74-42-74T-64-92C-74-116-76-152-42-152Z", Hex("F0B8A8"));
        foreach (var (tuftX, tuftY) in new[] { (-62, -146), (-22, -146), (-42, -152) }) canvas.Ball(tuftX, tuftY, 17, Hex("FFFDF8"), Hex("EBD2E6"));
        Gaze(canvas, -42, -116, 15);
        foreach (var cheek in new[] { -60, -24 }) canvas.Oval(cheek, -102, 8, 6, Hex("FF6F8A", 130), blur: 2);
        using (var smile = Svg("M-52-94Q-47-86-42-93Q-37-86-32-94")) canvas.ShapeLine(smile, 3.5f, Hex("7A3A52"));
        Wreath(canvas, -42, -160, 32, 8, 10);
    }

    /// <summary>Two dark eyes with a glint; size is half the distance between them.</summary>
    static void Gaze(SKCanvas canvas, float x, float y, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(x + side * size, y, size * 0.42f, size * 0.58f, Hex("42204E"));
            // Both glints sit to the left, whatever the side, as one light would make them.
            canvas.Oval(x + side * size - size * 0.12f, y - size * 0.2f, size * 0.16f, size * 0.18f, White);
        }
    }

    static void Wreath(SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, float blossom)
    {
        canvas.OvalLine(x, y, halfWidth, halfHeight, 9, Hex("6DAE6C"));
        for (var i = 0; i < 11; i++)
        {
            // Eleven blossoms in three colours: the last takes colour 1 and the first colour 0, so
            // no two alike meet where the ring closes.
            var spot = OnCircle(0, 0, 1, i * 360f / 11);
            canvas.Blossom(x + spot.X * halfWidth, y + spot.Y * halfHeight, blossom, Roses[i % 3]);
        }
    }

    static void Bicycle(SKCanvas canvas, bool isWaiting)
    {
        // Moves the wheels' place from (278, 1204) to (272, 1206), the point the constructor sets
        // on the ground.
        using var place = canvas.At(-6, 2);
        if (isWaiting)
        {
            using (canvas.Weathered(true))
            using (canvas.At(278, 1206, turn: -14)) canvas.Bicycle(Rose, isWorn: true);
            canvas.Thing("snail", 281, 1070, 50, shadow: 2);
            // After the bicycle, so that the lavender has grown over its wheels.
            foreach (var (x, width) in new[] { (206, 74), (268, 62), (340, 80) }) canvas.LavenderCushion(x, 1216, width, Sage);
            return;
        }
        canvas.GroundShadow(278, 1204, 94);
        using (canvas.At(278, 1204)) canvas.Bicycle(Rose);
        canvas.LavenderCushion(212, 1088, 56, Sage, NearBloom);
        canvas.Thing("basket", 212, 1096, 60);
    }

    /// <summary>The bride's own part of the rows, for her wedding; all the others bloom with it.</summary>
    static void Lavender(SKCanvas canvas, bool isWaiting)
    {
        // The counterpart of the filter in Rows: Field gives both the same cushions, and each
        // takes its share.
        foreach (var (x, y, width, light) in Field().Where(cushion => IsBrides(cushion.X, cushion.Y, cushion.Width)))
        {
            // A third of pink in the florets sets hers apart from the rows around them.
            if (isWaiting) canvas.WitheredLavender(x, y, width);
            else canvas.LavenderCushion(x, y, width, Sage, [.. Florets(y, light).Select(tone => tone.Mix(Hex("FF86D0"), 0.34f))]);
        }
        if (isWaiting) return;
        foreach (var (x, y, size) in ((int, int, float)[])[(214, 1252, 0.6f), (262, 1400, 0.8f)]) SatinBow(canvas, x, y, size);
    }

    /// <summary>The end of each of her rows wears one, like a pew.</summary>
    static void SatinBow(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, -6, size);
        SKColor satin = Hex("FFF0F6"), shade = Hex("FFC4DC");
        canvas.Oval(4, 16, 46, 22, Plum.WithAlpha(90), blur: 7);
        canvas.Twice(() => canvas.Soft("M-3 2Q-20 24-34 56L-18 50L-10 62Q4 30 5 2Z", shade, 6));
        canvas.Twice(() =>
        {
            canvas.Soft("M0 0Q-16-34-48-28Q-60-4-46 18Q-18 18 0 0Z", satin, 8);
            canvas.Limb("M-12-5Q-22-12-32-12M-12 2Q-22 6-30 6", 3, shade);
        });
        canvas.SoftOval(0, 0, 12, 13, satin, 5);
    }

    /// <summary>
    /// A cushion is hers when its whole outline, from 0.56 of its width above the foot to 0.1
    /// below, fits into BridesRows. One that crosses the border stays with Rows.
    /// </summary>
    static bool IsBrides(float x, float foot, float width) =>
        BridesRows.Contains(new SKRect(x - width * 0.5f, foot - width * 0.56f, x + width * 0.5f, foot + width * 0.1f));

    /// <summary>A gap, so that one sees where hers end.</summary>
    static bool IsBehindBrides(float x, float foot, float width) => IsBrides(x + width * 0.5f, foot - width * 0.55f, width);

    /// <summary>The best man. He wears his bow tie from the beginning.</summary>
    static void Butterfly(SKCanvas canvas, bool isWaiting)
    {
        using var place = canvas.At(802, 1222);
        canvas.GroundShadow(4, 0, 44);
        canvas.Rod(0, -4, 0, -70, 11, Hex("6EAE68"));
        foreach (var side in (int[])[-1, 1])
            using (canvas.At(side * 2, -8, side * 62)) canvas.Body("M0 0Q-26-34 0-82Q26-34 0 0Z", Hex("7CC870"));
        if (isWaiting)
        {
            canvas.Soft("M-96-74Q-50-112 20-96Q74-88 98-62Q50-42-14-48Q-66-50-96-74Z", Hex("7CC870"), 10);
            using (var rib = Svg("M-84-74Q0-84 84-64")) canvas.ShapeLine(rib, 4, Hex("4C9458", 170));
            using var guest = canvas.At(-2, -74);
            canvas.Caterpillar();
            return;
        }
        Daisy(canvas, 0, -72);
        // The tip of his trunk ends 72 * 0.8 below this point, at about -102, so he hovers a
        // little above the daisy, whose heart reaches up to about -90.
        using var dancer = canvas.At(-2, -160, turn: 5, scale: 0.8f);
        canvas.BestMan();
    }

    /// <summary>Open wide for whoever wants to sit on it; it is 150 wide.</summary>
    static void Daisy(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        // Halves the height of what follows, petals and heart alike, so that the flower is seen
        // from the side.
        canvas.Scale(1, 0.5f);
        for (var i = 0; i < 13; i++)
        {
            // Five places further each time. As 13 and 5 share no divisor, no place is taken
            // twice, and neighbours aren't drawn in succession, which makes them overlap
            // irregularly.
            using var petal = canvas.At(0, 0, i * 360f / 13 * 5);
            canvas.Body("M-8-14Q-24-62 0-76Q24-62 8-14Z", Hex("FFFAF0"));
        }
        canvas.Ball(0, -8, 27, Hex("FFE070"), Hex("F09A3C"));
    }

    /// <summary>Lunch for two.</summary>
    static void Basket(SKCanvas canvas, bool isWaiting)
    {
        // Works together with the shift by (580, 16) in the constructor: the point (838, 1458) of
        // the drawing lands at about (827, 1448). Change one of the two and the basket leaves its
        // box.
        using var place = canvas.At(-490, 149, scale: 0.88f);
        if (isWaiting)
        {
            canvas.GroundShadow(838, 1458, 74);
            using (canvas.Weathered(true)) canvas.Thing("basket", 824, 1398, 140, turn: -76);
            canvas.Thing("love-letter", 892, 1446, 62, turn: 12, shadow: 2); // never sent
            return;
        }
        Cloth(canvas);
        canvas.Thing("baguette-bread", 876, 1354, 104, turn: -20);
        canvas.Thing("bouquet", 804, 1362, 100, turn: 24);
        canvas.Thing("love-letter", 846, 1378, 66, turn: -10);
        canvas.Stand("basket", 835, 1460, 158);
        canvas.Thing("ribbon", 835, 1426, 54, shadow: 2);
    }

    static void Cloth(SKCanvas canvas)
    {
        using var cloth = Svg("M770 1418L906 1418L930 1478Q836 1488 748 1478Z");
        canvas.ShapeLine(cloth, 8, Plum.WithAlpha(90), blur: 5);
        canvas.Shape(cloth, White, Hex("FFE6E8"));
        using var inside = canvas.Inside(cloth);
        // The discs follow the curved hem, and the clip cuts off what hangs over it, which leaves
        // a row of scallops.
        for (var i = -6; i <= 6; i++) canvas.Disc(838 + i * 15, 1480 - i * i * 0.12f, 7, Hex("FFB8CE")); // lace
    }
}
