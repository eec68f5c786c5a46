/*
 * Draws an autumn cider yard on Skia canvases in two lights: at dusk for the plain land, and by
 * day once the juice runs. The constructor hands Place eight stands with their boxes, two light
 * pictures, smoke, glints and two bobbing apples, as callbacks or coordinates. DrawLand and ByDay
 * share Country and Yard, so the landscape exists once and only DrawLand tints it; FreshJuice
 * replays a recording of ByDay and pours over it. Tubs, Gutters and the numbers in Fall belong
 * together by index. Whatever is painted later covers what came before, so the order of the calls
 * is part of the picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A foggy morning in October, until the press runs again: then its juice falls from barrel to barrel, and all of the yard is golden.
/// </summary>
sealed class CiderYard : Place
{
    /// <summary>
    /// The palettes are read by fixed index, so their lengths matter: Quilt and Frame reach
    /// Crimson[4], and PrizeApples reaches Linen[2].
    /// </summary>
    static readonly SKColor[] Crimson = Colors("E8344A F0563E D02850 F47A44 C8305E"), Gold = Colors("FFF0B0 F4B850 A8604E");
    static readonly SKColor[] Oak = Colors("F8CC90 D9985E 94584E"), Linen = Colors("FFFFFF F6E2C8 D0A4A0");
    static readonly SKColor Plum = Sunlight.Plum, Teal = Hex("2FA8A0"), Red = Hex("F0324A"), Juice = Hex("FFB62E"), Hollow = Hex("F0A862"), Grass = Hex("A8C868");

    /// <summary>It comes out of the orchard, and ends in the pond.</summary>
    static readonly LaneStop[] Stream = [.. LaneArt.Smooth(
    [
        new(800, 520, 5), new(900, 560, 14), new(985, 612, 26), new(925, 668, 44), new(980, 750, 64), new(1046, 880, 96),
        new(1024, 1040, 124), new(1016, 1200, 156), new(1040, 1360, 210), new(1066, 1560, 330),
    ]).TakeWhile(stop => stop.Y < 1900)];

    /// <summary>Half barrels, each as large as a yard, from the press down to the pond.</summary>
    static readonly Tub[] Tubs = [new(450, 880, 350, 72, 62), new(560, 1075, 420, 108, 70), new(470, 1345, 520, 200, 84)];

    /// <summary>Where the juice runs on each of them. In between it falls.</summary>
    static readonly string[] Gutters =
    [
        "M742 900C736 936 640 908 568 928Q540 936 540 949", "M540 1013C536 1060 640 1080 642 1181", "M642 1250C646 1310 586 1340 592 1410Q596 1480 612 1538",
    ];

    /// <summary>
    /// Sky puts its rays and glow at this sun, and FreshJuice passes the same point to its long
    /// shadows, so light and shadows move together. The moon is shared too, by the sky and its
    /// reflection in DrawLand.
    /// </summary>
    static readonly SKPoint Sun = new(120, 330), MoonAt = new(846, 270);

    /// <summary>
    /// The recording is made when FreshJuice first asks for it and is then reused, so the trees,
    /// blades and staves of the day are not worked out again for each drawing.
    /// </summary>
    static readonly Lazy<SKPicture> Morning = new(() => NightRevealArt.Recorded(ByDay));

    /// <summary>
    /// The outline runs past both sides of the picture, from -80 to 1180, so its side edges and the
    /// lines drawn along them stay out of sight. Water draws it, and FreshJuice clips its glow to
    /// it.
    /// </summary>
    const string Pond = "M-80 1640Q160 1566 430 1586Q860 1650 960 1440H1180V2060Q700 2130-80 2040Z";

    /// <summary>
    /// Only the wavy upper edge matters; the rest closes the shape far below and beside the
    /// picture. Country uses the path first as the grass and then, shifted, as the clip for the
    /// water.
    /// </summary>
    const string MeadowEdge = "M-90 720Q200 660 480 700T1170 690V2300H-90Z";

    /// <summary>
    /// The boxes are in scene coordinates and are written apart from the coordinates inside the
    /// drawing methods. Whoever moves a stand has to change both, and its entry in the shadow list
    /// of FreshJuice as well, if it has one.
    /// </summary>
    public CiderYard()
    {
        Wait(1, new(198, 284, 742, 930), PressHouse);
        Wait(6, new(768, 660, 916, 786), Tractor);
        Wait(4, new(164, 846, 398, 1134), Pearl);
        Wait(8, new(400, 990, 502, 1114), Beatrix);
        Wait(2, new(640, 836, 922, 1138), PrizeApples);
        Wait(7, new(164, 1176, 352, 1290), LeafBlanket);
        Wait(3, new(344, 1190, 448, 1298), JuiceBucket);
        Wait(5, new(656, 1246, 918, 1506), Cart);
        Light(1, FreshJuice);
        Light(2, ApplesOnTheWater);
        // The smoke starts at a point inside the tractor's box, and Tractor passes hasSmoke:
        // false, so the drawn tractor brings none of its own.
        Smoke(6, 814, 689, radius: 10, height: 50);
        // These points follow the gutters, and those of the next call lie on the pond; neither
        // follows by itself when Gutters or Pond changes.
        Glints(1, 10, (560, 1052), (628, 1116), (636, 1290), (580, 1370), (588, 1460));
        Glints(0, 56, (150, 1700), (610, 1660), (700, 1760), (240, 1800), (640, 1850));
        // The two apples get different start values, so that they do not bob in step. Each pass of
        // the loop has its own x and y, which the drawing callback keeps.
        foreach (var (x, y, start) in ((int, int, float)[])[(664, 1856, 0), (1030, 1868, 0.4f)])
            Moving(2, Around(x, y, 90, 90), Motion.Bob(9, 2.4f, start), canvas => canvas.BobbingApple(x, y, 22, x));
    }

    /// <summary>
    /// Gives each stand the same look in the dark before it is registered. The bool that reaches
    /// the drawing method tells whether the stand is still worn, or its owner still away.
    /// </summary>
    void Wait(int positionId, SKRect box, Action<SKCanvas, bool> draw) => Object(positionId, box, WaitingLooks.InTheDark(draw, Hex("D4C8E4")));

    /// <summary>
    /// FreshJuice repeats these two points at the end of its shadow list, so a change here belongs
    /// there too.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(250, 1508), new(446, 1512)];

    public override SceneAir Air => SceneAir.Leaves;

    /// <summary>
    /// The sky stays outside InDusk because it has dusk colours of its own. Country and Yard are
    /// painted in day colours and tinted with two different filters; the lights between and after
    /// them are added untinted.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas, isDusk: true);
        InDusk(canvas, ColorChange.Mute(0.84f, 0.54f, 0.55f, 0.74f), Country);
        canvas.Oval(150, 640, 520, 74, Hex("FFB08C", 120), blur: 50); // the last light is caught among the trees
        foreach (var (x, y, half) in new[] { (820, 700, 360), (330, 716, 420) }) canvas.Oval(x, y, half, half * 0.07f, Hex("C8CCF0", 120), blur: 20);
        canvas.Oval(MoonAt.X, 1760, 190, 90, Hex("D8E4FF", 80), blur: 40);
        // The seed is fixed, so the reflection looks the same at each drawing. Its 44 strokes go
        // from 1660 down to 1660 + 43 * 8 = 2004, and they come before Yard so that the shrubs and
        // the jetty cover them.
        var chance = new Random(5);
        for (var i = 0; i < 44; i++)
            canvas.Oval(MoonAt.X + chance.Between(-70, 70), 1660 + i * 8, chance.Between(14, 56), 3, Hex("E8F0FF", 170));
        InDusk(canvas, ColorChange.Mute(0.7f, 0.47f, 0.5f, 0.72f), Yard);
        foreach (var (x, y, half) in new[] { (780, 1350, 250), (740, 1075, 190) }) canvas.Oval(x, y, half, half * 0.26f, Hex("BCD4F8", 105), blur: 42); // the moon on the boards
        foreach (var (x, y, half) in new[] { (190, 1290, 230), (260, 1050, 150) }) canvas.Oval(x, y, half, half * 0.26f, Hex("FF9C6C", 80), blur: 40); // and the last of the sun
    }

    /// <summary>
    /// Paints the part into a layer of its own and applies the filter when Restore lays that layer
    /// down. The overlapping shapes are thus tinted once, as a finished picture, and what was on
    /// the canvas before keeps its colours.
    /// </summary>
    static void InDusk(SKCanvas canvas, SKColorFilter light, Action<SKCanvas> part)
    {
        using var dusk = new SKPaint { ColorFilter = light };
        canvas.SaveLayer(dusk);
        part(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// The same parts in the same order as in DrawLand, but without filters or moonlight. Anything
    /// added to Country or Yard therefore shows up both at dusk and by day.
    /// </summary>
    static void ByDay(SKCanvas canvas)
    {
        Sky(canvas, isDusk: false);
        Country(canvas);
        Yard(canvas);
    }

    /// <summary>
    /// The water is painted twice: Orchard lays it under the trees, then the meadow covers its
    /// lower part, and here it is painted again on top of the grass. Water uses a fixed seed, so
    /// both passes match.
    /// </summary>
    static void Country(SKCanvas canvas)
    {
        Orchard(canvas);
        using (var meadow = Svg(MeadowEdge))
        {
            Meadow(canvas, meadow);
            // Moved up by 5, the clip reaches a little above the grass, so the second water
            // overlaps the first instead of starting exactly at the meadow's edge.
            meadow.Transform(SKMatrix.CreateTranslation(0, -5));
            // This moves nothing. It is here because its disposal restores the canvas, which also
            // lifts the clip set on the next line.
            using var clip = canvas.At(0, 0);
            canvas.ClipPath(meadow); // with a hard edge, so that no seam shows in the water
            Water(canvas);
        }
    }

    /// <summary>
    /// The last calls stand in front: the leaves lie on the barrels, the pumpkins on the leaves,
    /// and the trees and shrubs of Frame before them all. The final box darkens the foreground
    /// towards the lower edge.
    /// </summary>
    static void Yard(SKCanvas canvas)
    {
        // The barrels go from the top down because each covers the foot of the one above: the
        // first ends at 880 + 72 + 62 = 1014, while the back rim of the second is already at 1075
        // - 108 = 967.
        foreach (var tub in Tubs) HalfBarrel(canvas, tub);
        // The gutters need a loop of their own. Drawn together with its barrel, the open end of a
        // gutter would disappear under the next barrel.
        for (var i = 0; i < Tubs.Length; i++) Gutter(canvas, i);
        Jetty(canvas);
        FallenLeaves(canvas);
        Dent(canvas);
        Frame(canvas);
        canvas.Box(new(0, 1600, 1080, SceneFrame.Bottom), 0, Hex("2A1C5C", 0), Hex("2A1C5C", 130));
    }

    /// <summary>
    /// Both skies have the moon in the same place, strong at dusk and pale by day. At dusk there
    /// are no rays, and the warm glow sits at 500, near the horizon, instead of at the height of
    /// the sun.
    /// </summary>
    static void Sky(SKCanvas canvas, bool isDusk)
    {
        canvas.Backcloth(-60, 520, Colors(isDusk ? "142850 264878 5C7494 D89C8C FFC084" : "2390A4 66C6BE C4EBCB FFF2CC FFD9AE"));
        if (isDusk) canvas.Glow(Sun.X, 500, 480, Hex("FFC08C", 220), Hex("F88C84", 100), Hex("C06C90", 0));
        else
        {
            canvas.Rays(Sun.X, Sun.Y, 900, 15, Hex("FFFBD8", 64));
            canvas.Glow(Sun.X, Sun.Y, 520, Hex("FFFBDC", 240), Hex("FFF0B4", 110), Hex("FFF0B4", 0));
        }
        canvas.Glow(MoonAt.X, MoonAt.Y, isDusk ? 260 : 150, White.WithAlpha(110));
        canvas.Disc(MoonAt.X, MoonAt.Y, 62, isDusk ? Hex("FFFBEA") : White.WithAlpha(225), isDusk ? Hex("E0E4F8") : Hex("D8F4E0", 150));
        foreach (var (x, y, size) in ((int, int, int)[])[(-24, -20, 13), (22, 4, 18), (-8, 26, 10)])
            canvas.Disc(MoonAt.X + x, MoonAt.Y + y, size, isDusk ? Hex("B8C0E4", 110) : Hex("8CCFC4", 70));
        if (isDusk)
            foreach (var (x, y, half, high) in ((int, int, int, int)[])[(180, 330, 260, 10), (90, 362, 200, 15), (900, 420, 240, 12)])
                canvas.Oval(x, y, half, high, Hex("F8A88C", 150), blur: 9);
        else
            foreach (var (x, y, size) in ((int, int, int)[])[(930, 500, 380), (560, 176, 210), (150, 130, 300)])
                canvas.Cumulus(x, y, size, Hex("FFFDF2"), Hex("F2C4B4"));
    }

    /// <summary>Round trees in rows over the hill.</summary>
    static void Orchard(SKCanvas canvas)
    {
        canvas.Hill(new(440, 44, 4.4f), Hex("E8A8A8"), Hex("F6D0B0"), edge: 4);
        canvas.Hill(new(486, 36, 2.6f), Hex("F0C47A"), Hex("C8C070"), edge: 4);
        Water(canvas); // the trees hide where it comes from
        var chance = new Random(7);
        // The rows come nearer from the back: size grows from 44 to 44 + 36 * 2.4 = 130, and the
        // base height of the ground from 500 to about 714. The squares make the steps wider
        // towards the front, as perspective does.
        for (var row = 0; row < 7; row++)
        {
            var size = 44 + row * row * 2.4f;
            Ridge ground = new(500 + row * 14 + row * row * 3.6f, 36 - row * 3, 2.6f);
            // Odd rows start 0.6 of a tree further right, so their trees stand in the gaps of the
            // row behind.
            for (var x = row % 2 * size * 0.6f - 20; x < 1120; x += size * 1.12f)
            {
                // From the fourth row on, trees make way for the stream; the first three rows may
                // stand in it and hide its source. A skipped tree takes no random numbers, so
                // moving the stream also changes the colours and sizes of the trees after it.
                if (row > 2 && MathF.Abs(x - StreamAt(ground.At(x)).X) < size * 0.62f) continue;
                // Far trees fade into the haze: 0.42 of the pale tone in the first row, and none
                // in the last, where 0.42 - 6 * 0.07 is zero. Max keeps a rounding error from
                // going below it.
                var leaves = Crimson[chance.Next(Crimson.Length)].Mix(Hex("FFC8A8"), Math.Max(0, 0.42f - row * 0.07f));
                Tree(canvas, x + chance.Next(-4, 5), ground.At(x), size * chance.Next(90, 112) / 100f, leaves);
            }
        }
    }

    /// <summary>
    /// Drawn for a size of 100 with the foot of the trunk at the origin, then scaled.
    /// </summary>
    static void Tree(SKCanvas canvas, float x, float y, float size, SKColor leaves)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(30, 2, 54, 8, Plum.WithAlpha(70), blur: 5);
        using var trunk = Svg("M-9 3Q-4-16-6-44H8Q6-16 12 3Z");
        canvas.Shape(trunk, Colors("8A4E58 B87460 7A4456"));
        // Larger trees get more tufts: a size of 44 gives 9 + 6 = 15, and a size of 130 gives 9 +
        // 18 = 27.
        var tufts = 9 + (int)(size / 7);
        foreach (var (crownX, crownY, half) in ((int, int, int)[])[(25, -50, 27), (-25, -52, 28), (2, -74, 33)])
            canvas.Crown(crownX, crownY, half, half * 0.9f, leaves, tufts);
    }

    static void Meadow(SKCanvas canvas, SKPath meadow)
    {
        canvas.Shape(meadow, Colors("F2E48A C6D672 86BE70 569A74 3A7676"));
        using var clip = canvas.Inside(meadow);
        canvas.ShapeLine(meadow, 14, Hex("FFF8C0", 200), blur: 4);
        canvas.Glow(100, 760, 700, Hex("FFF3B0", 150));
        var chance = new Random(8);
        // The blades grow with y, from about 8 high at 700 to 18 at 1640, which makes the lower
        // ones look nearer. Some fall above the wavy edge, and the clip removes them.
        for (var i = 0; i < 700; i++)
        {
            float y = chance.Next(700, 1640), x = chance.Next(1080), height = y / 90;
            canvas.Straight(x, y, x + chance.Next(-4, 5), y - height, height * 0.2f, i % 3 == 0 ? Hex("1E7A5C", 60) : Hex("F6FFA8", 80));
        }
    }

    /// <summary>Its middle, how far its rim reaches, and how high it is.</summary>
    sealed record Tub(float X, float Y, float Wide, float Deep, float High)
    {
        /// <summary>
        /// As y points down, a turn of 0 is the right end, half of pi the point nearest to the
        /// viewer and pi the left end. From 0 to pi it thus walks the front half, the only part
        /// whose staves can be seen.
        /// </summary>
        public SKPoint Rim(float turn) => new(X + Wide * MathF.Cos(turn), Y + Deep * MathF.Sin(turn));

        /// <summary>Where something falls over its edge.</summary>
        public float Edge(float x) => Y + Deep * MathF.Sqrt(1 - (x - X) * (x - X) / (Wide * Wide));
    }

    /// <summary>
    /// Builds the barrel from back to front: shadow, staves, hoops and then the lid, which covers
    /// the upper ends of the staves. The inner shapes of the lid leave a light ring of wood around
    /// it.
    /// </summary>
    static void HalfBarrel(SKCanvas canvas, Tub tub)
    {
        canvas.Oval(tub.X + 26, tub.Y + tub.High + 16, tub.Wide * 1.02f, tub.Deep * 1.04f, Plum.WithAlpha(150), blur: 16);
        const int staves = 46;
        for (var i = 0; i < staves; i++)
        {
            // Each stave reaches 4 percent into the next, so no gap opens between them. The shade
            // is 1 at the right end and falls almost to 0 at the left, the side where the sun
            // stands.
            float from = MathF.PI * i / staves, to = MathF.PI * (i + 1.04f) / staves, shade = 0.5f + 0.5f * MathF.Cos(from);
            SKPoint left = tub.Rim(to), right = tub.Rim(from);
            using var stave = Polygon(left, right, new(right.X, right.Y + tub.High), new(left.X, left.Y + tub.High));
            var tone = Oak[0].Mix(Oak[1], 0.3f + i % 3 * 0.2f).Mix(Plum, shade * 0.5f);
            canvas.Shape(stave, tone.Lighter(0.15f), tone, tone.Mix(Plum, 0.35f));
            canvas.Straight(right.X, right.Y, right.X, right.Y + tub.High, 2, Plum.WithAlpha(110));
        }
        foreach (var share in new[] { 0.3f, 0.8f })
        {
            // The hoop follows the front half of the rim in 60 steps, lowered by its share of the
            // barrel's height.
            using var hoop = Polyline([.. Enumerable.Range(0, 61).Select(i => tub.Rim(MathF.PI * i / 60)).Select(spot => new SKPoint(spot.X, spot.Y + tub.High * share))]);
            using (canvas.At(0, 4)) canvas.ShapeLine(hoop, tub.High * 0.16f, Plum.WithAlpha(130), blur: 2);
            canvas.ShapeLine(hoop, tub.High * 0.16f, Hex("D0785A"));
            using (canvas.At(0, -tub.High * 0.04f)) canvas.ShapeLine(hoop, tub.High * 0.04f, Hex("FFD9A8"));
        }
        using var place = canvas.At(tub.X, tub.Y);
        // From here on the lid is drawn as a circle and flattened by the scale: for the first
        // barrel 72 / 350, about a fifth. The boards, 74 apart, come out about 15 apart there, and
        // about 28 on the last barrel. Disposing of place undoes the scale.
        canvas.Scale(1, tub.Deep / tub.Wide);
        canvas.Disc(0, 0, tub.Wide, Oak[0].Lighter(0.35f), Oak[0]);
        canvas.Disc(0, 0, tub.Wide - 17, Hex("B87858"), Hex("E8B078"));
        canvas.Disc(0, 6, tub.Wide - 21, Hex("D08A54"), Hex("EEB074"), Hex("C87850"));
        // A square with sides of 2 * (Wide - 21) and corners of Wide - 21 is a circle, the same
        // one as the innermost disc, so the boards end where the lid does.
        using var lid = canvas.Inside(Around(0, 6, tub.Wide * 2 - 42, tub.Wide * 2 - 42), tub.Wide - 21);
        for (var y = -tub.Wide; y < tub.Wide; y += 74) canvas.Straight(-tub.Wide, y, tub.Wide, y, 5, Hex("8C4C48", 120)); // its boards
        canvas.Glow(-tub.Wide * 0.4f, -tub.Wide * 0.4f, tub.Wide * 1.2f, Hex("FFF0B8", 130), Hex("FFFCDC", 0));
    }

    /// <summary>From here one fishes the apples out.</summary>
    static void Jetty(SKCanvas canvas) => canvas.Landing(new(380, 1600, 74), new(380, 1900, 118));

    /// <summary>
    /// Takes the nearest smoothed stop without interpolating, so above the source it answers with
    /// the first stop and below the end with the last.
    /// </summary>
    static LaneStop StreamAt(float y) => Stream.MinBy(stop => MathF.Abs(stop.Y - y));

    /// <summary>
    /// The layers get narrower towards the top, and each leaves a border of the one below. Where
    /// the stream is 210 wide, the sand is 1.24 times as wide and the dark rim 1.06 times, so about
    /// 19 of sand and 6 of rim show on each side.
    /// </summary>
    static void Water(SKCanvas canvas)
    {
        using var pond = Svg(Pond);
        using var shore = Banks(Stream, 1.24f);
        using var rim = Banks(Stream, 1.06f);
        using var stream = Banks(Stream);
        // Stream and pond become one shape, so a single run of colours passes through both, and
        // the lines drawn around the pond are covered where the stream flows in.
        using var water = stream.Op(pond, SKPathOp.Union);
        canvas.ShapeLine(pond, 30, Hex("F6E2B0"));
        canvas.Shape(shore, Hex("FFF0C4"), Hex("F0D4A0"));
        canvas.ShapeLine(pond, 6, Hex("3E7E88", 170));
        canvas.Shape(rim, Hex("3E7E88", 170));
        canvas.Shape(water, Colors("E4F8DC A4E8D6 58C2C2 2E90A8 205E88"));
        using var clip = canvas.Inside(water);
        canvas.Glow(200, 1600, 460, Hex("FFF6CC", 150));
        var chance = new Random(6);
        for (var i = 0; i < 110; i++)
        {
            float y = chance.Next(1590, 2050), half = chance.Next(10, 60);
            canvas.Oval(chance.Next(1080), y, half, half * 0.06f, White.WithAlpha((byte)chance.Next(40, 120)));
        }
    }

    /// <summary>
    /// Half the width of a gutter at a height: 22 at 890 and 54 at 1540, so the gutters widen
    /// towards the viewer. Lerp does not stop at its ends; Gutter also asks at 880, the middle of
    /// the first barrel, and gets about 21.5.
    /// </summary>
    static float HalfGutter(float y) => float.Lerp(22, 54, (y - 890) / 650);

    /// <summary>
    /// The juice, cut off straight at both ends, while Trough closes the upper end with a curve.
    /// Pour asks for 1.06, a little more than the bed but less than the 1.34 of the rim.
    /// </summary>
    static SKPath Run(int tub, float wider) => LaneArt.Edges(Gutters[tub], 0.4f, y => wider * HalfGutter(y)).Strip();

    /// <summary>Its upper end is round and closed.</summary>
    static SKPath Trough(int tub, float wider)
    {
        var (left, right) = LaneArt.Edges(Gutters[tub], 0.4f, y => wider * HalfGutter(y));
        // Half is the way from the middle of the upper end to its left corner, so middle - half is
        // the right corner.
        SKPoint middle = new((left[0].X + right[0].X) / 2, (left[0].Y + right[0].Y) / 2), half = new((left[0].X - right[0].X) / 2, (left[0].Y - right[0].Y) / 2);
        // The arc starts next to the right corner and ends next to the left, where the outline
        // began. The corners, at 0 and 16, are left out because the edges already contain them. At
        // i = 8 the cosine is 0, and the arc stands highest, 0.62 of the half width above the
        // middle.
        var back = Enumerable.Range(1, 15).Select(i => i * MathF.PI / 16).Select(turn =>
            new SKPoint(middle.X - half.X * MathF.Cos(turn), middle.Y - half.Y * MathF.Cos(turn) - MathF.Abs(half.X) * 0.62f * MathF.Sin(turn)));
        return Polygon([.. left, .. right.Reverse(), .. back]);
    }

    /// <summary>It falls from the end of one gutter to the beginning of the next.</summary>
    static SKRect Fall(int tub)
    {
        // One x and one half width for each barrel. The x has to be where its gutter ends, and
        // Edge needs it within Wide of the barrel's middle, or the root is of a negative number.
        // For the first: 880 + 72 * 0.966 is about 949.6, and the gutter ends at 949. The half
        // widths are close to 1.06 * HalfGutter there, the width of the juice.
        var (x, half) = (new[] { 540, 642, 612 }[tub], new[] { 27, 38, 57 }[tub]);
        return new(x - half, Tubs[tub].Edge(x) - 4, x + half, Tubs[tub].Edge(x) + Tubs[tub].High + 8);
    }

    /// <summary>A trough of three boards. Nothing runs in it while the press is broken.</summary>
    static void Gutter(SKCanvas canvas, int tub)
    {
        using SKPath rim = Trough(tub, 1.34f), bed = Trough(tub, 1);
        using (canvas.At(7, 9)) canvas.ShapeLine(rim, 12, Plum.WithAlpha(110), blur: 7);
        canvas.ShapeLine(rim, 5, Hex("8A4E44"));
        canvas.Shape(rim, Hex("F4C48C"), Hex("C88A5C"));
        canvas.ShapeLine(bed, 5, Hex("FFECC4"));
        canvas.Shape(bed, Hollow.Lighter(0.1f), Hollow);
        var fall = Fall(tub);
        // The end is a fifth wider than the fall, because it belongs to the rim and not to the
        // juice: 54 becomes about 65 on the first barrel, where the rim is about 67 wide.
        GutterEnd(canvas, new(fall.Left - fall.Width * 0.1f, fall.Top, fall.Right + fall.Width * 0.1f, fall.Bottom));
        using var hollow = canvas.Inside(bed);
        canvas.ShapeLine(bed, HalfGutter(Tubs[tub].Y) * 0.4f, Plum.WithAlpha(90), blur: 6); // it is deep
        // Each line runs along the gutter at a share of its half width: 1 is the left edge, 0 the
        // middle and -1 the right edge. The two thin lines at 0.4 and -0.38 are the joints between
        // the three boards, and stay sharp because only wider lines are blurred.
        foreach (var (share, width, color) in ((float, float, SKColor)[])
            [
                (0.06f, 0.6f, Hex("E06A10", 120)), (-0.12f, 0.16f, Hex("A8481A", 130)), // what dried in it
                (1, 0.4f, Plum.WithAlpha(130)), (-0.95f, 0.26f, Hex("FFE8BC", 150)), (0.4f, 0.06f, Plum.WithAlpha(130)), (-0.38f, 0.06f, Plum.WithAlpha(130)),
            ])
        {
            using var board = Polyline(LaneArt.Edges(Gutters[tub], 0.4f, y => share * HalfGutter(y)).Left);
            canvas.ShapeLine(board, width * HalfGutter(Tubs[tub].Y), color, blur: width > 0.1f ? 4 : 0);
        }
        var (left, right) = LaneArt.Edges(Gutters[tub], 0.4f, HalfGutter);
        var chance = new Random(tub + 4);
        // Here the share goes from 0 at the left edge to 1 at the right. Both edges come from one
        // call, so the same index means the same place along the gutter.
        SKPoint Across(int i, float share) => new(float.Lerp(left[i].X, right[i].X, share), float.Lerp(left[i].Y, right[i].Y, share));
        for (var i = 12; i < left.Length; i += 17) // where one board ends and the next begins
        {
            // With steps of 17, i * 2 % 3 goes 0, 1, 2 and round again (12, 29, 46), so
            // neighbouring joints are never on the same board. The shares on the next line match
            // the long joints: 0.4 of the half width is (1 - 0.4) / 2 = 0.3 from the left, and
            // -0.38 is 0.69.
            var board = i * 2 % 3;
            SKPoint from = Across(i, new[] { 0, 0.3f, 0.69f }[board]), to = Across(i, new[] { 0.3f, 0.69f, 1 }[board]);
            canvas.Straight(from.X, from.Y, to.X, to.Y, 2.5f, Plum.WithAlpha(130));
        }
        for (var i = 20; i < left.Length; i += 29)
        {
            var spot = Across(i, chance.Between(0.2f, 0.8f));
            canvas.Oval(spot.X + 3, spot.Y + 5, HalfGutter(spot.Y) * 0.3f, HalfGutter(spot.Y) * 0.16f, Plum.WithAlpha(120), blur: 2);
            canvas.MapleLeaf(spot.X, spot.Y, HalfGutter(spot.Y) * 0.8f, chance.Next(360), i % 2 == 0 ? Crimson[3] : Hex("FFC24E"));
        }
    }

    /// <summary>It is open, and has dripped down the barrel.</summary>
    static void GutterEnd(SKCanvas canvas, SKRect fall)
    {
        // The drips start under the lip and have different lengths, each a share of the fall's
        // height. They are drawn before the end of the gutter, which covers where they begin.
        foreach (var (share, length) in ((float, float)[])[(0.26f, 0.7f), (0.4f, 0.95f), (0.55f, 0.8f), (0.72f, 0.6f)])
            canvas.Straight(fall.Left + share * fall.Width, fall.Top + 8, fall.Left + share * fall.Width, fall.Top + length * (fall.Height - 12), fall.Width * 0.07f, Hex("9A4A2A", 120));
        // The path text needs points in its numbers. In a culture with a decimal comma, a plain
        // string would write one number so that the path reads it as two.
        using var end = Svg(FormattableString.Invariant(
            $"M{fall.Left} {fall.Top}C{fall.Left + 4} {fall.Top + fall.Width * 0.34f} {fall.Right - 4} {fall.Top + fall.Width * 0.34f} {fall.Right} {fall.Top}"));
        using (canvas.At(0, 6)) canvas.ShapeLine(end, fall.Width * 0.12f, Plum.WithAlpha(140), blur: 4);
        canvas.Shape(end, Hollow);
        canvas.ShapeLine(end, fall.Width * 0.15f, Hex("8A4E44"));
        canvas.ShapeLine(end, fall.Width * 0.1f, Hex("DCA070"));
        using (canvas.At(0, -fall.Width * 0.04f)) canvas.ShapeLine(end, 2.5f, Hex("FFECC4"));
    }

    /// <summary>The best in years: it falls from barrel to barrel, down to the pond, and everything shines.</summary>
    static void FreshJuice(SKCanvas canvas)
    {
        // The picture of the day covers the whole land, so everything that belongs to the new
        // light has to be painted after it.
        canvas.DrawPicture(Morning.Value);
        canvas.Glow(450, 760, 700, Hex("FFD070", 110), Hex("FFB850", 60), Hex("FFB050", 0));
        // The places repeat the feet of the stands, from the tractor and the tasting tent to the
        // cart, and lastly the two points of Feet.
        foreach (var (x, y, half) in new[] { (842, 778, 54), (282, 1124, 100), (446, 1110, 38), (782, 1128, 130), (270, 1280, 90), (396, 1288, 40), (788, 1494, 110), (250, 1508, 46), (446, 1512, 46) })
            canvas.LongShadow(Sun, x, y, half, 90, Hex("8A4A6C"));
        using (var pond = Svg(Pond))
        using (canvas.Inside(pond))
        using (canvas.At(624, 1640))
        {
            // The scale turns circles into ripples lying on the water: the glow reaches 380 to
            // each side but only about 137 up and down. Its middle is close to the foot of the
            // last fall.
            canvas.Scale(1, 0.36f);
            canvas.Glow(0, 0, 380, Hex("FFCE48"), Hex("FFE07A", 240), Hex("E4F4B8", 170), Hex("A8ECD4", 70), Hex("8CE4D0", 0)); // it grows pale, not brown
            foreach (var (from, radius) in ((int, int)[])[(20, 90), (70, 140), (8, 180), (96, 210), (30, 250)])
                canvas.Arc(radius, from, 60, 8, Hex("FFFBE0", 190));
        }
        // Yard has already drawn the jetty into the morning, but the glow on the pond reaches over
        // it, so it is drawn once more on top.
        Jetty(canvas);
        for (var i = 0; i < Tubs.Length; i++) Pour(canvas, i);
    }

    /// <summary>
    /// Paints one gutter full and the fall at its end: a soft glow, the juice with its currents,
    /// then the falling sheet and the foam over its foot. All of it takes its measures from Run and
    /// Fall, so it follows when those change.
    /// </summary>
    static void Pour(SKCanvas canvas, int tub)
    {
        using SKPath juice = Run(tub, 1.06f);
        canvas.ShapeLine(juice, 60, Hex("FFC040", 120), blur: 26);
        canvas.Shape(juice, Hex("FFE06A"), Juice, Hex("FFB030"));
        using (canvas.Inside(juice))
            foreach (var (share, width, color) in ((float, float, SKColor)[])[(0.72f, 7, Hex("FFF6B8", 220)), (0.3f, 4, Hex("FFF0A0", 200)), (0.05f, 6, Hex("E8701E", 90))])
            {
                using var current = Polyline(LaneArt.Edges(Gutters[tub], 0.4f, y => share * HalfGutter(y)).Left);
                canvas.ShapeLine(current, width, color, blur: 1.5f);
            }
        var fall = Fall(tub);
        canvas.Glow(fall.MidX, fall.MidY, fall.Width * 2.4f, Hex("FFD860", 170), Hex("FFC040", 80), Hex("FFB030", 0));
        using (var sheet = Svg(FormattableString.Invariant(
            $"M{fall.Left} {fall.Top - 6}Q{fall.MidX} {fall.Top - 12} {fall.Right} {fall.Top - 6}Q{fall.Right + 7} {fall.MidY} {fall.Right + 6} {fall.Bottom}H{fall.Left - 6}Q{fall.Left - 7} {fall.MidY} {fall.Left} {fall.Top - 6}Z")))
        {
            canvas.Shape(sheet, Hex("FFB030"), Hex("FFE680"), Juice, Hex("FF9420"), Hex("FFC040"));
            using var inside = canvas.Inside(sheet);
            // The streaks spread a little as they fall, away from the middle: one that starts at
            // 0.1 of the width lands at 0.06, and one at 0.95 lands at 0.995.
            foreach (var (share, width, color) in ((float, float, SKColor)[])[(0.1f, 0.12f, Hex("FFF8C0", 200)), (0.34f, 0.05f, Hex("FFF8C0", 150)), (0.56f, 0.14f, Hex("FFF0A0", 110)), (0.78f, 0.08f, Hex("E8701E", 110)), (0.95f, 0.1f, Hex("E8701E", 150))])
                canvas.Straight(fall.Left + share * fall.Width, fall.Top + 2, fall.Left + (share * 1.1f - 0.05f) * fall.Width, fall.Bottom, fall.Width * width, color);
        }
        var chance = new Random(tub);
        for (var i = 0; i < 70; i++) // it foams where it lands
        {
            // The root spreads the bubbles evenly over the disc; without it they would crowd in
            // the middle. They lie at most 0.85 of the fall's width away, so the factor on the
            // next line stays at 0.15 or more: large bubbles in the middle, small ones outside.
            var spot = OnCircle(0, 0, fall.Width * 0.85f * MathF.Sqrt(chance.NextSingle()), chance.Next(360));
            var half = (1 - spot.Length / fall.Width) * fall.Width * chance.Between(0.05f, 0.15f);
            canvas.Oval(fall.MidX + spot.X, fall.Bottom + spot.Y * 0.24f, half * 1.2f, half * 0.8f, Hex("FFFBE4", 235), blur: 0.8f);
        }
    }

    /// <summary>The outline of a stream, or of something as much wider.</summary>
    static SKPath Banks(LaneStop[] stream, float wider = 1)
    {
        // The banks are set off sideways only, which suits a lane that runs down the picture. The
        // left bank goes down and the reversed right one comes back up, so the outline does not
        // cross itself.
        var left = stream.Select(stop => new SKPoint(stop.X - stop.Width / 2 * wider, stop.Y));
        var right = stream.Select(stop => new SKPoint(stop.X + stop.Width / 2 * wider, stop.Y)).Reverse();
        return Polygon([.. left, .. right]);
    }

    /// <summary>Here somebody sat down. Bruno grows pumpkins in the dent: nine of them lie in it side by side.</summary>
    static void Dent(SKCanvas canvas)
    {
        // All that follows is drawn around the middle of the dent and scaled at once. Vine and
        // leaves come first, then the pumpkins, then two leaves and a flower that lie in front of
        // them.
        using var place = canvas.At(66, 1386, scale: 0.74f);
        canvas.Oval(0, 4, 112, 44, Hex("2E7A58", 120), blur: 12);
        using var vine = Svg("M-110 12Q-70-26-30-2T40-8T104 14");
        canvas.ShapeLine(vine, 5, Hex("4E8E4A"));
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])
            [(-96, -18, 50, 20), (-52, -34, 54, 200), (-8, -36, 60, 90), (38, -32, 52, 300), (84, -16, 48, 40), (-74, 22, 42, 130), (64, 24, 46, 250)])
            canvas.PumpkinLeaf(x, y, size, turn, Hex("5EA050"));
        foreach (var (x, y, width) in ((int, int, int)[])
            [(-70, -8, 40), (-20, -14, 54), (30, -10, 38), (72, 0, 50), (-98, 16, 46), (-44, 24, 58), (40, 26, 44), (4, 34, 34), (88, 36, 30)])
            canvas.Pumpkin(x, y, width);
        canvas.PumpkinLeaf(-74, 34, 38, 60, Hex("6EB058"));
        canvas.PumpkinLeaf(62, 38, 34, 170, Hex("6EB058"));
        canvas.PumpkinFlower(-14, 30, 22);
    }

    static void FallenLeaves(SKCanvas canvas)
    {
        var chance = new Random(9);
        for (var i = 0; i < 34; i++)
        {
            float x = chance.Next(1080), y = chance.Next(740, 1580), size = y / 75;
            // Keeps leaves out of the stream: half its width would be 0.5, so 0.6 leaves a strip
            // of bank free too. The number of leaves is therefore 34 at most.
            if (MathF.Abs(x - StreamAt(y).X) < StreamAt(y).Width * 0.6f) continue;
            canvas.Oval(x + 2, y + size * 0.3f, size * 0.5f, size * 0.24f, Plum.WithAlpha(70));
            canvas.MapleLeaf(x, y, size, chance.Next(360), Crimson[chance.Next(Crimson.Length)]);
        }
    }

    /// <summary>The oldest tree of the orchard, and what grows at the water.</summary>
    static void Frame(SKCanvas canvas)
    {
        canvas.MapleTree(10, 1165, 470, Hex("F2404A"));
        for (var x = -30; x < 90; x += 14) canvas.GrassTuft(x, 1180 - x * x % 7, 34, Grass, new(x));
        canvas.MapleTree(1088, 800, 270, Hex("F47A3E"));
        foreach (var (x, y, width, leaves) in ((int, int, int, int)[])
            [(30, 1580, 210, 0), (10, 2060, 330, 0), (230, 2120, 260, 3), (860, 2130, 280, 1), (1060, 2080, 340, 4)])
            canvas.Shrub(x, y, width, Crimson[leaves], Hex("FFE08A"));
    }

    /// <summary>Apple rings dry on strings, and candles drift on the pond in hollow apples.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The inner ends of the two strings are at 212 and 688, each 238 from 450, where
        // PressHouse puts the middle of the house. If the house moves, the strings have to move
        // with it.
        canvas.AppleRings(new(-20, 600), new(212, 402), 60);
        canvas.AppleRings(new(688, 402), new(1100, 540), 70);
        foreach (var (x, y, size) in ((int, int, int)[])
            [(190, 1690, 22), (90, 1830, 34), (600, 1800, 30), (200, 1960, 38)])
            canvas.AppleCandle(x, y, size);
        using var sister = canvas.At(492, 1264, scale: 0.56f); // it's still about that worm
        Creatures.Agatha(canvas);
    }

    /// <summary>They come from the orchard in drifts, and gather where the pond is still.</summary>
    static void ApplesOnTheWater(SKCanvas canvas)
    {
        AppleBoat(canvas, 866, 1770);
    }

    /// <summary>It waits where the stream brings them.</summary>
    static void AppleBoat(SKCanvas canvas, float x, float y)
    {
        // Everything in the boat is drawn from the back to the front: the far inner side, the
        // apples in three rows, and then the hull, which hides their lower parts so that they seem
        // to lie inside.
        using var place = canvas.At(x, y, -2, 1.15f);
        canvas.Oval(8, 20, 150, 20, Hex("0E4A6E", 130), blur: 8);
        canvas.Soft("M-142-58Q0-96 142-58Q100-10 0-8T-142-58Z", Oak[2].Mix(Plum, 0.3f), 6);
        canvas.Rod(-30, -70, 168, -116, 9, Oak[1]);
        // The index gives variety without chance. The turn i * 37 % 50 - 25 stays between -25 and
        // 24, with -25, 12 and -1 for the first three. Apples 2 and 7 are green, 1, 4 and 10
        // orange; 7 would be orange as well, but green is asked first.
        foreach (var (i, (appleX, appleY)) in new[]
        {
            (-34, -92), (8, -98), (48, -90), (-78, -66), (-40, -70), (0, -72), (40, -70), (80, -64), (-60, -44), (-20, -46), (20, -46), (60, -44),
        }.Index())
            canvas.CiderApple(appleX, appleY, 24, i * 37 % 50 - 25, i % 5 == 2 ? Hex("A8CC4A") : i % 3 == 1 ? Hex("F4704A") : Red);
        using SKPath hull = Svg("M-146-62Q-80-20 0-18T146-62Q134 2 92 22H-92Q-134 2-146-62Z"), rim = Svg("M-146-62Q-80-20 0-18T146-62"), strake = Svg("M-134-30Q-70 6 0 6T134-30");
        canvas.Soft(hull, Teal, 12);
        using (canvas.Inside(hull)) canvas.ShapeLine(strake, 8, Linen[0]);
        canvas.ShapeLine(rim, 12, Oak[1]);
        using (canvas.At(0, -2)) canvas.ShapeLine(rim, 5, Oak[0].Lighter(0.3f));
        using var ripple = Svg("M-118 22Q0 38 118 22");
        canvas.ShapeLine(ripple, 4, White.WithAlpha(190));
    }

    static void PressHouse(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(450, 908, scale: 1.3f);
        canvas.ScrewPressHouse(0, 0, isWorn);
    }

    static void Cart(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(788, 1496, scale: 0.82f);
        canvas.OrchardCart(0, 0, Teal, isWorn);
    }

    /// <summary>Agatha's sister has an office, and an eyeglass.</summary>
    static void Tractor(SKCanvas canvas, bool isWorn)
    {
        // Stays in force for both tractors until the method ends; isWorn decides whether it
        // changes anything.
        using var rust = canvas.Weathered(isWorn);
        if (isWorn) canvas.RustyTractor(842, 778, 130);
        else canvas.GrandfathersTractor(842, 778, 130, Hex("FFC440"), isWorn: false, hasSmoke: false);
    }

    /// <summary>
    /// Only the stall fades while she is away. The eyes are drawn after the fading has ended, so
    /// they keep their full strength in the dark.
    /// </summary>
    static void Beatrix(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(446, 1110, scale: 0.5f);
        var window = Around(0, -112, 116, 112);
        canvas.GroundShadow(0, 0, 76);
        using (canvas.Fading(isAway))
        {
            foreach (var x in new[] { -56, 56 }) canvas.Box(new(x - 7, -70, x + 7, 0), 4, Oak);
            using (canvas.At(70, 0)) // its side
            {
                canvas.Box(new(22, -90, 34, -20), 4, Oak);
                canvas.Soft("M0-176L34-196V-74L0-52Z", Hex("C08A78"), 2);
            }
            canvas.Planks(new(-72, -176, 72, -52), 7, Linen[0], Hex("EBC09A"));
            canvas.Box(window.Inset(-7), 58, Oak);
            canvas.Box(window, 52, Colors("FFE48A F69A4A"));
            // The clip has the shape of the window and ends at -56, while the hen's body reaches
            // down to -40; so she is cut off there and seems to stand inside. The sill, drawn
            // last, covers the edge.
            using (canvas.Inside(window, 52))
                if (isAway) canvas.Planks(window, 5, Teal.Lighter(0.2f), Teal.Mix(Plum, 0.3f));
                else Hen(canvas);
            using (canvas.At(90, -168)) // the roof slopes to its side, too
            {
                // The skew lifts points on the right and lowers those on the left of (90, -168),
                // the lower corner of the front roof. The peak at (-50, -88) sinks by 29 to -59
                // and so lands at about (40, -227), next to the front ridge's end at (42, -226).
                // The front roof then covers the joint.
                canvas.Skew(0, -0.58f);
                using var side = Svg("M-50-88L-6 0H32Z");
                canvas.Shingles(side, 17, Crimson[1].Mix(Plum, 0.24f));
            }
            using var roof = Svg("M-90-168L-42-226H42L90-168Z");
            canvas.Shingles(roof, 22, Crimson[1]);
            canvas.Box(new(-84, -62, 84, -46), 7, Linen);
        }
        if (isAway) canvas.EyesInTheDark(0, -116, 62);
    }

    /// <summary>
    /// Uses the coordinates of the stall, so it has to be called while Beatrix has them set. The
    /// comb comes first, and the head covers its lower half.
    /// </summary>
    static void Hen(SKCanvas canvas)
    {
        foreach (var (x, y) in ((int, int)[])[(-16, -150), (0, -157), (16, -150)]) canvas.Ball(x, y, 12, Red);
        canvas.Body("M0-150C26-150 30-128 32-108Q40-76 60-40H-60Q-40-76-32-108C-30-128-26-150 0-150Z", Hex("FFF8EC"));
        foreach (var side in new[] { -1, 1 }) canvas.Oval(side * 14, -122, 5, 7, Hex("4A2A4E"));
        canvas.Oval(0, -93, 8, 13, Red);
        canvas.Body("M-13-110Q0-122 13-110Q6-96 0-94Q-6-96-13-110Z", Juice);
        canvas.OvalLine(14, -122, 13, 13, 4, Gold[1]);
        using var chain = Svg("M26-116Q44-96 34-64");
        canvas.ShapeLine(chain, 3, Gold[1]);
    }

    static void JuiceBucket(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(396, 1290, scale: 0.6f);
        canvas.GroundShadow(0, 0, 72);
        using (canvas.Fading(isWorn))
        using (canvas.At(0, 0, isWorn ? -9 : 0)) Bucket(canvas, isFull: !isWorn);
        if (isWorn) canvas.Thing("snail", -16, -124, 58);
    }

    /// <summary>While it has a hole, it holds nothing.</summary>
    static void Bucket(SKCanvas canvas, bool isFull)
    {
        using var staves = Svg("M-76-104L-56-8Q0 14 56-8L76-104Z");
        using var hoops = Svg("M-72-78Q0-54 72-78M-60-24Q0-2 60-24");
        using var handle = Svg("M-72-100C-58-46 58-46 72-100");
        canvas.Body(staves, Hex("3E9CF4"));
        using (canvas.Inside(staves)) canvas.ShapeLine(hoops, 9, Gold[1].Lighter(0.25f));
        canvas.Oval(0, -104, 77, 19, Hex("CBE9FF"));
        canvas.Oval(0, -102, 67, 14, isFull ? Juice : Hex("2E4A86"));
        if (isFull)
        {
            canvas.Oval(-12, -105, 46, 8, Juice.Lighter(0.55f));
            foreach (var (x, y, size) in ((int, int, float)[])[(-46, -104, 5), (-36, -99, 3.5f), (52, -103, 4.5f), (40, -98, 3), (-12, -94, 3.5f)])
                canvas.OvalLine(x, y, size, size * 0.6f, 1.8f, White.WithAlpha(220)); // fresh from the press
            const string straw = "M14-100L26-138L52-146";
            canvas.Limb(straw, 15, White);
            canvas.Rings(straw, 15, Red, 9, 11);
            // Cuts off everything below -99. The apple reaches from about -125 to -91, so its
            // lower part is missing and it seems to float in the juice.
            using var above = canvas.Inside(new SKRect(-80, -160, 80, -99));
            canvas.CiderApple(-34, -108, 17, -14, Red);
        }
        else
        {
            using var hole = Svg("M-34-36L-12-44L-4-30L18-28L2-16L-4-2L-22-12L-42-14Z");
            canvas.Shape(hole, Hex("1E2A56"));
        }
        canvas.ShapeLine(handle, 6, Hex("E8F2FF"));
        if (!isFull)
        {
            // The grip sits where the handle hangs lowest: a quarter of -100 and three quarters of
            // -46 make -59.5. On a full bucket the round label, which reaches up to -64, covers
            // that place, so the grip is drawn only here.
            canvas.Box(Around(0, -60, 46, 14), 7, Oak);
            return;
        }
        canvas.Disc(2, -36, 27, Oak[2]);
        canvas.Disc(0, -38, 26, White, Linen[1]);
        canvas.CiderApple(0, -36, 17, 0, Red);
    }

    /// <summary>She tastes behind a little curtain.</summary>
    static void Pearl(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(282, 1124, scale: 0.96f);
        canvas.GroundShadow(0, 0, 108);
        using (canvas.Fading(isAway))
        {
            canvas.Soft("M-102-156H102V-8Q0 18-102-8Z", Hex("7A3A6E"), 16);
            // While she is away all twelve stripes hang closed; otherwise only the outer two on
            // each side stay, which leaves an opening from -67 to 68. Each is 18 wide at a
            // distance of 17, so no gap shows.
            for (var i = 0; i < 12; i++)
                if (isAway || i is < 2 or > 9)
                {
                    // The middle stripes reach lowest, to 2.9, and the outer ones end at -8.1, so
                    // the curtain looks curved around the tent.
                    float left = i * 17 - 102, foot = 4 - MathF.Abs(i - 5.5f) * 2.2f;
                    canvas.Box(new(left, -152, left + 18, foot), 8, i % 2 == 0 ? Colors("FF9AA8 F0506A C03A68") : Linen);
                }
            // The roof comes after the curtain and hides its upper ends. Snout and pig are drawn
            // outside the fading, so they stay bright.
            TentRoof(canvas);
        }
        if (isAway) Snout(canvas, 0, -62);
        else Pig(canvas);
    }

    /// <summary>Round, with a valance, and an apple at its tip.</summary>
    static void TentRoof(SKCanvas canvas)
    {
        const int stripes = 9;
        // Divides the front of a round rim evenly by angle, so the stripes become narrower towards
        // the sides: about 42 wide in the middle and 7 at the ends. It sinks from -154 at the ends
        // to -134 in the middle, just like the lower edge of the cone.
        static SKPoint Rim(float stripe) => new(-122 * MathF.Cos(MathF.PI * stripe / stripes), -154 + 20 * MathF.Sin(MathF.PI * stripe / stripes));
        canvas.Box(new(-102, -150, 102, -104), 8, Plum.WithAlpha(110), Plum.WithAlpha(0));
        using var cone = Svg("M0-268Q-34-196-122-154Q0-114 122-154Q34-196 0-268Z");
        for (var i = 0; i < stripes; i++)
        {
            SKPoint left = Rim(i), middle = Rim(i + 0.5f), right = Rim(i + 1);
            var color = i % 2 == 0 ? Teal : Linen[0];
            canvas.Soft($"M{left.X} {left.Y - 2}L{right.X} {right.Y - 2}V{right.Y + 13}Q{middle.X} {middle.Y + 32} {left.X} {left.Y + 13}Z", color.Mix(Plum, 0.1f), 3);
            // Each stripe is a plain triangle from a point above the tip, and the clip to the cone
            // gives it the curved outline. As the number of stripes is odd, both ends get the same
            // colour.
            using var stripe = Polygon(new(0, -280), new(right.X, right.Y + 3), new(left.X, left.Y + 3));
            using (canvas.Inside(cone)) canvas.Shape(stripe, color.Lighter(0.2f), color);
        }
        using (canvas.Inside(cone)) canvas.Glow(-40, -200, 190, White.WithAlpha(90), White.Clear(), Plum.WithAlpha(150));
        canvas.CiderApple(0, -274, 15, 0, Red);
    }

    /// <summary>
    /// The head is painted over body and ears. The paws come last and reach 7 over each side of the
    /// glass, so she holds it.
    /// </summary>
    static void Pig(SKCanvas canvas)
    {
        SKColor skin = Hex("FF9CBC"), ear = Hex("F0709C");
        canvas.Body("M-52-4Q-66-70 0-74Q66-70 52-4Q0 10-52-4Z", skin);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 34, -3, 20, 10, ear);
            canvas.Body($"M{side * 14}-124Q{side * 30}-154 {side * 56}-146Q{side * 62}-120 {side * 44}-100Z", ear);
        }
        canvas.Body("M0-134C38-134 56-112 56-88C56-62 34-48 0-48S-56-62-56-88C-56-112-38-134 0-134Z", skin.Lighter(0.12f));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 38, -76, 12, 8, Hex("FF5C88", 120), blur: 4);
            using var eye = Svg($"M{side * 26 - 9} -98q9 -12 18 0"); // it tastes good
            canvas.ShapeLine(eye, 5, Hex("5A2A4E"));
        }
        canvas.Oval(0, -76, 23, 17, ear);
        canvas.Oval(-2, -79, 20, 13, Hex("FFC4D6"));
        foreach (var side in new[] { -8, 8 }) canvas.Oval(side, -78, 3.5f, 6, Hex("A83A6A"));
        JuiceGlass(canvas, 0, -4);
        foreach (var side in new[] { -1, 1 }) canvas.Ball(side * 20, -24, 12, skin);
    }

    /// <summary>It comes out between the stripes.</summary>
    static void Snout(SKCanvas canvas, float x, float y)
    {
        // The slit is measured from the middle of the snout, so both move together when x or y
        // changes.
        using var slit = Svg($"M{x} {y - 78}Q{x - 34} {y} {x - 12} {y + 50}H{x + 12}Q{x + 34} {y} {x} {y - 78}Z");
        canvas.Shape(slit, Hex("5A2A5E"), Hex("3A1C50"));
        canvas.Oval(x + 2, y + 5, 29, 23, Plum.WithAlpha(120), blur: 4);
        canvas.Oval(x, y, 28, 22, Hex("FF8FB0"));
        canvas.Oval(x - 4, y - 5, 20, 13, Hex("FFC0D0"), blur: 4);
        foreach (var side in new[] { -9, 9 }) canvas.Oval(x + side, y, 4, 7, Hex("A83A6A"));
    }

    static void PrizeApples(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(782, 1130, scale: 1.28f);
        canvas.GroundShadow(0, 0, 100);
        // The middle stand is last in the list and so stands in front of the two others. Only its
        // apple changes size: a radius of 62 while worn, and 85 later.
        foreach (var (x, height, radius) in ((int, int, int)[])[(-74, 36, 27), (76, 26, 24), (0, 46, isWorn ? 62 : 85)])
        {
            using (canvas.Fading(isWorn))
            {
                canvas.Soft($"M{x + 33}-3V{-height + 2}L{x + 45} {-height - 10}V-15Z", Linen[2].Mix(Plum, 0.25f), 3);
                canvas.Soft($"M{x - 35} {-height + 3}L{x - 23} {-height - 11}H{x + 46}L{x + 35} {-height + 3}Z", White, 3);
                canvas.Box(new(x - 37, -height, x + 37, 0), 6, Linen);
            }
            if (isWorn)
            {
                // The two filters are for the apple alone; the stand has its own fading, which has
                // ended by now. Both are lifted again before the next stand is drawn.
                using var brown = canvas.Weathered(true);
                using var bruised = canvas.Dimmed(Hex("C8B8A0"));
                canvas.FlatApple(x, -height - 8, radius);
            }
            else canvas.CiderApple(x, -height - radius * 0.95f, radius, 0, Red);
        }
        if (isWorn) canvas.Thing("memo", 6, -20, 52, 8, shadow: 3);
        else canvas.PrizeRosette(0, -34, 22, Teal);
    }

    /// <summary>
    /// The point given is the middle of the foot, and the glass stands up from it.
    /// </summary>
    static void JuiceGlass(SKCanvas canvas, float x, float y)
    {
        canvas.Oval(x + 4, y, 19, 5, Plum.WithAlpha(110), blur: 3);
        canvas.Box(new(x - 15, y - 46, x + 15, y), 7, White.WithAlpha(230), Hex("FFF0D0", 190));
        canvas.Box(new(x - 11, y - 34, x + 11, y - 4), 5, Juice.Lighter(0.5f), Juice, Hex("F08A2E"));
        canvas.Straight(x - 8, y - 38, x - 8, y - 14, 4, White.WithAlpha(200));
    }

    /// <summary>Until somebody sews, it is only leaves.</summary>
    static void LeafBlanket(SKCanvas canvas, bool isWorn)
    {
        // The numbers below are not places in the scene: the shift and the scale take the middle
        // of the rail at (493, 1182) to about (258, 1183), which lies inside the box given in the
        // constructor.
        using var ground = canvas.At(-186, 119, scale: 0.9f);
        if (isWorn)
        {
            using var wet = canvas.Weathered(true);
            canvas.LeafPile(490, 1286, 180, 70, Crimson);
            canvas.Thing("thread", 556, 1252, 70, shadow: 4);
            return;
        }
        canvas.Oval(497, 1294, 94, 7, Plum.WithAlpha(110), blur: 4);
        foreach (var x in new[] { 404, 582 })
        {
            canvas.Rod(x, 1182, x, 1292, 11, Oak[1]);
            canvas.Rod(x - 9, 1294, x + 9, 1294, 9, Oak[1]);
        }
        canvas.Rod(397, 1182, 589, 1182, 12, Oak[1]);
        using var place = canvas.At(493, 1182, scale: 0.68f);
        Quilt(canvas);
    }

    /// <summary>It hangs over a rail, by the middle of its upper edge.</summary>
    static void Quilt(SKCanvas canvas)
    {
        using var hem = Svg("M-108-8Q0-14 108-8Q112 60 116 124Q98 138 78 126T38 128T-2 126T-42 129T-80 126T-116 126Q-112 60-108-8Z");
        using (canvas.At(7, 7)) canvas.Shape(hem, Plum.WithAlpha(70));
        canvas.ShapeLine(hem, 11, Crimson[2].Mix(Plum, 0.2f));
        // The patches are plain rectangles; this clip gives them the wavy lower edge, and leaves
        // the outer half of the line around the cloth as its border.
        using var cloth = canvas.Inside(hem);
        for (var i = 0; i < 6; i++)
        {
            // Three columns with their middles at -78, 0 and 78, and two rows at 26 and 98. The
            // patches meet at -39 and 39 and at a height of 62, where the seams are stitched, so a
            // new size has to change both.
            var patch = Around(i % 3 * 78 - 78, i / 3 * 72 + 26, 78, 72);
            // Light and coloured patches alternate, and because a row has three, the second row
            // starts with the other kind. The sixth patch takes the first colour again, since 5 %
            // 5 is 0.
            var (ground, leaf) = i % 2 == 0 ? (Hex("FFEBBC"), Crimson[i % 5]) : (Crimson[i % 5], Hex("FFE08A"));
            canvas.Box(patch, 0, ground.Lighter(0.15f), ground);
            canvas.MapleLeaf(patch.MidX, patch.MidY + 3, 62, i * 14 - 34, leaf);
        }
        using var seams = Svg("M-39-10V140M39-10V140M-120 62H120");
        canvas.Stitch(seams, 3, Gold[0]);
        // The lean moves each fold away from the middle, more at the sides: -98 goes to -106,
        // while -20 goes only to -22. A light strip 17 to the left of each shadow makes the cloth
        // look round.
        foreach (var (x, lean) in ((int, int)[])[(-98, -8), (-60, -4), (-20, -2), (20, 2), (60, 4), (98, 8)]) // its folds widen downwards
        {
            canvas.Oval(x + lean, 96, 8, 74, Plum.WithAlpha(110), blur: 5);
            canvas.Oval(x + lean - 17, 92, 5, 66, White.WithAlpha(110), blur: 4);
        }
        canvas.Box(new(-120, -16, 120, 6), 8, White.WithAlpha(130), White.WithAlpha(0)); // over the rail
        canvas.Box(new(-120, 4, 120, 22), 8, Plum.WithAlpha(70), Plum.WithAlpha(0));
    }
}
