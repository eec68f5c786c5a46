/*
 * Paints a fairground in layers and registers, under numbered positions, the lights, stands and
 * moving pieces that go on top. The constructor does the registering: Stand adds a floor glow and
 * a two-state object drawn from its foot, and Movements adds the cabins, popcorn and tail.
 * DrawLand paints the unlit scene from back to front, and DrawFestive adds fireworks and a full
 * audience. The same helpers serve the dark and the lit versions, steered by a flag or a row
 * count, so both keep the same outlines. Shared anchor points, palettes and one recorded picture
 * of the ring tie the layers together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A fair at night, seen from the seats. Its ring is the largest lollipop of all, and its stick the way there: all that it lacks is an
/// audience.
/// </summary>
sealed class BonbonFair : Place
{
    static readonly SKColor Mint = Hex("2FBFB0"), Raspberry = Hex("E23A74"), Gold = Hex("FFC548"), Cream = Hex("FFF4E0"), Violet = Hex("9A6CF0");
    static readonly SKColor Wine = Hex("3A0F4A"), Sawdust = Hex("F09A74"), Lamp = Hex("FFD27A");
    /// <summary>
    /// Static fields are initialised in textual order, so these arrays must stay below the colours
    /// they read. Marquees, fireworks and coaster cars index Papers directly, up to 4; shortening
    /// it breaks them.
    /// </summary>
    static readonly SKColor[] Papers = [Raspberry, Mint, Gold, Violet, Hex("FF8A5C")], Brass = [Gold.Lighter(0.5f), Gold.Mix(Wine, 0.15f)];
    static readonly SKColor[] Dark = Colors("3E2056 5C3A6A"), Lit = Colors("FFF8D0 FFD070 FFA050");

    /// <summary>
    /// Runs from the stage towards the viewer, which is also the painting order. VelvetRow counts
    /// on these widths: 106 gives no dusk and 186 gives full dusk, and only a row narrower than 110
    /// keeps the seats beside its aisle empty.
    /// </summary>
    static readonly (float Y, float Seat)[] Rows = [(1672, 106), (1800, 128), (1950, 154), (2130, 186)];

    /// <summary>
    /// Paper is an index into Papers.
    /// </summary>
    static readonly (float X, float Y, float Width, int Paper)[] Marquees =
        [(40, 806, 190, 0), (966, 812, 200, 3), (1066, 862, 240, 0), (2, 886, 250, 3)];

    const float WheelRadius = 166;

    /// <summary>
    /// The ring is drawn as a circle of radius RingHalf and flattened by RingFlat, so it reaches
    /// 510 sideways but only about 224 up and down.
    /// </summary>
    const float TentWidth = 584, RingHalf = 510, RingFlat = 0.44f, StarSize = 1.18f;

    /// <summary>
    /// Points in land coordinates. Stands, lights and moving pieces start from them, but the shadow
    /// list in ShowLight has its own numbers.
    /// </summary>
    static readonly SKPoint Tent = new(454, 906), RingMiddle = new(540, 1262), WheelFoot = new(734, 742), Star = new(652, 1424);

    /// <summary>
    /// Recorded on first use and then replayed for the dark ring and for both reveals, so the lit
    /// parts cover the dark ones exactly.
    /// </summary>
    static readonly Lazy<SKPicture> BrightRing = new(() => NightRevealArt.Recorded(Lollipop));

    /// <summary>
    /// Multiplies each colour channel by the first colour and adds the second: white turns into
    /// 9864B4 and black into 1C0828, so even the darkest parts keep a violet tint.
    /// </summary>
    static readonly SKColorFilter Night = SKColorFilter.CreateLighting(Hex("7C5C8C"), Hex("1C0828"));

    /// <summary>
    /// The farther pair comes first, so that the nearer trees are painted over it. Height sets the
    /// scale and also picks the colour of the bonbon on top.
    /// </summary>
    static readonly (float X, float Y, float Height)[] Firs =
        [(56, 1130, 270), (1042, 1150, 280), (46, 1460, 410), (1036, 1476, 390)];

    /// <summary>
    /// Shared by the dark rails and their bulbs and cars, which must follow the same curve.
    /// </summary>
    const string Track =
        "M-60 640C0 600 30 400 130 400C240 400 250 700 400 700C560 700 540 560 640 560C760 560 800 300 930 300C1040 300 1060 480 1140 560";

    public BonbonFair()
    {
        Light(8, CoasterBulbs);
        Light(2, canvas => FarFair(canvas, isOpen: true));
        Light(1, ShowLight);
        // The ring is revealed from a point 60 above the star's foot. StarLight, registered next,
        // adds the bulbs on its rim and repaints the firs that stand in front of it.
        Light(3, canvas => canvas.Reveal(Star.X, Star.Y - 60, 760, White, BrightRing.Value));
        Light(3, StarLight);
        Light(5, canvas => Trees(canvas, areLit: true));
        Light(3, canvas => Seats(canvas, fullRows: 2)); // whoever hears of her comes
        Stand(8, WheelFoot.X, WheelFoot.Y, new(400, 410), BonbonWheel);
        Stand(1, Tent.X, Tent.Y, new(TentWidth, 640), (canvas, isWorn) => canvas.FairMarquee(0, 0, TentWidth, Mint, !isWorn, isTorn: isWorn));
        Stand(5, 646, 990, new(180, 310), StripedLollipop, scale: 1.2f);
        Stand(4, 826, 1030, new(202, 270), PopcornCart, scale: 1.14f);
        Stand(2, 290, 1136, new(264, 280), BonbonStand, scale: 1.1f);
        Stand(7, 506, 1112, new(180, 214), DancingHorse);
        // The size is given in land units and is not multiplied by the scale, so it has to allow
        // for the enlarged drawing.
        Stand(3, Star.X, Star.Y, new(280, 390), Margot, scale: StarSize, guest: MargotsFace);
        Stand(6, 852, 1446, new(140, 250), FrontRowBalloon, guest: LimpBalloon);
        Movements();
    }

    /// <summary>
    /// ShowLight repeats both points to cast shadows from them; change them together.
    /// </summary>
    public override SKPoint[] Feet => [new(232, 1482), new(428, 1482)];

    void Movements()
    {
        // The same foot and radius as the wheel that BonbonWheel draws, so that the cabins hang on
        // its rim.
        var (hub, rim) = BigWheelArt.WheelAt(WheelFoot.X, WheelFoot.Y, WheelRadius);
        // Comes to about 1.86. It enlarges both the cabin's bounds and its drawing; were only one
        // of them changed, the bonbon would no longer fit its box.
        const float size = WheelRadius / 100 * 1.12f;
        TurningCabins(8, hub, rim, BigWheelArt.Cabins, new(-24 * size, -5 * size, 24 * size, 25 * size), (canvas, i) =>
        {
            canvas.Scale(size);
            Gondola(canvas, i);
        });
        // The index shifts each kernel's phase by 0.27, giving 0, 0.27, 0.54 and 0.81, so that
        // they don't hop in step.
        foreach (var (i, (x, y)) in new[] { (776, 826), (817, 820), (860, 830), (883, 848) }.Index())
            Moving(4, Around(x, y, 34, 34), Motion.Bob(16, 0.7f, i * 0.27f % 1), canvas => Kernel(canvas, x, y, 8));
        // The offset is in Margot's own unscaled units, hence the factor StarSize. The result,
        // about (584, 1242), is both the pivot of the sway and the origin of the drawing.
        var tail = Star + new SKPoint(-58 * StarSize, -154 * StarSize);
        Moving(3, new(tail.X - 68, tail.Y - 106, tail.X + 18, tail.Y + 18), Motion.Sway(tail, 12, 0.8f), canvas =>
        {
            using var place = canvas.At(tail.X, tail.Y, scale: StarSize);
            canvas.PoodlesTail();
        }, isBehind: true);
    }

    /// <summary>Its drawing starts from the middle of its foot.</summary>
    /// <param name="guest">Waits there until then, and is as fresh as ever.</param>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw, float wornTurn = 0, float scale = 1, Action<SKCanvas>? guest = null)
    {
        Light(positionId, canvas =>
            canvas.Oval(x, y + 10, size.Width * 0.75f, size.Width * 0.24f, Hex("FFB880", 120), blur: size.Width * 0.12f));
        // The bounds rise from the foot: half the width to either side, the full height upwards,
        // nothing below y.
        Object(positionId, new(x - size.Width / 2, y - size.Height, x + size.Width / 2, y), (canvas, isWorn) =>
        {
            using var place = canvas.At(x, y);
            canvas.Oval(5, 0, size.Width * 0.42f, 9, Wine.WithAlpha(120), blur: 7);
            using (canvas.Weathered(isWorn))
            {
                // Turning before scaling, and around the foot, keeps the stand on its spot.
                if (isWorn) canvas.RotateDegrees(wornTurn);
                canvas.Scale(scale);
                draw(canvas, isWorn);
            }
            // Comes after the weathered block has closed, so the guest gets neither its fading nor
            // the stand's scale. A guest for a scaled stand must scale itself, as MargotsFace
            // does.
            if (isWorn) guest?.Invoke(canvas);
        });
    }

    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Coaster(canvas);
        FarFair(canvas, isOpen: false);
        Ground(canvas);
        // The ring goes on top of the trodden path and below the firs and seats, which partly
        // cover it and its stick.
        using (var night = new SKPaint { ColorFilter = Night }) canvas.DrawPicture(BrightRing.Value, night);
        Trees(canvas, areLit: false);
        Seats(canvas, fullRows: 0);
    }

    /// <summary>At last, a full house.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The last number picks the paper, a different one for each burst.
        foreach (var (x, y, reach, paper) in new[] { (190, 210, 130, 2), (560, 130, 150, 0), (900, 190, 120, 1), (330, -60, 140, 3), (800, -90, 150, 4) })
            SweetFirework(canvas, x, y, reach, Papers[paper]);
        // Repaints the seats together with their guests, because a guest must be painted before
        // the seat that hides its back.
        Seats(canvas, fullRows: Rows.Length);
    }

    static void SweetFirework(SKCanvas canvas, float x, float y, float reach, SKColor color)
    {
        canvas.Glow(x, y, reach * 1.2f, color.WithAlpha(110));
        for (var ray = 0; ray < 18; ray++)
        {
            // Every second ray is shorter: with a reach of 150 they end at 150 and 111, and their
            // sparks sit at 174 and about 144.
            var far = reach * (ray % 2 == 0 ? 1 : 0.74f);
            using var place = canvas.At(x, y, ray * 20);
            // SVG paths need a decimal point, whatever the culture of the machine. The trail
            // starts at 0.3 of its length, and the bonbon painted last covers the middle.
            using var trail = Svg(FormattableString.Invariant($"M0 {-far * 0.3f}L-5.5 {-far}Q0 {-far - 9} 5.5 {-far}Z"));
            canvas.Shape(trail, White, color.Lighter(0.5f), color, color.Clear());
            canvas.Glow(0, -far, 19, Hex("FFFFFF", 230), color.Lighter(0.5f).WithAlpha(130), color.Clear());
            canvas.Spark(0, -far * (ray % 2 == 0 ? 1.16f : 1.3f), 7, color.Lighter(0.7f));
        }
        canvas.WrappedBonbon(x, y, reach * 0.8f, -20, color, Cream);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-160, 860, Colors("1A0A3C 3C1260 7C2074 CC477C FF9C78"));
        // The fixed seed puts the stars in the same places at each drawing. Each star takes four
        // numbers in turn, so an added or reordered call moves all that follow.
        var chance = new Random(4);
        for (var i = 0; i < 90; i++)
            canvas.Disc(chance.Next(1080), chance.Next(-230, 520), chance.Between(1.2f, 3.4f), Hex("FFE6F0", (byte)chance.Next(80, 230)));
        foreach (var (x, y, width) in new[] { (60, 270, 330), (980, 200, 380), (560, -60, 260), (240, -70, 340) })
            canvas.Billow(x, y, width, Hex("F0709A"), Hex("5A1C70"));
    }

    /// <summary>Up and down behind everything, for those who have eaten nothing yet.</summary>
    static void Coaster(SKCanvas canvas)
    {
        using var track = Svg(Track);
        using var line = new SKPathMeasure(track);
        SKColor rail = Hex("7A3488"), post = Hex("A04484");
        // A post every 34 units along the track, the same step as the bulbs, so each bulb sits
        // above a post. At the end, the look-ahead is held at the track's last point.
        for (var at = 0f; at < line.Length; at += 34)
        {
            SKPoint top = line.GetPosition(at), next = line.GetPosition(at + 34);
            // Posts run down to 840, below the horizon at 806, and the ground painted later hides
            // their feet.
            canvas.Straight(top.X, top.Y, top.X, 840, 5, post);
            canvas.Straight(top.X, top.Y + 70, next.X, next.Y + 20, 3, post);
        }
        // Painted last, to cover the tops of the posts.
        canvas.Rod(track, 15, rail.Lighter(0.15f));
    }

    static void CoasterBulbs(SKCanvas canvas)
    {
        using var track = Svg(Track);
        canvas.FairBulbs(track, 34, 4.5f, Lamp);
        using var line = new SKPathMeasure(track);
        for (var car = 0; car < 4; car++)
        {
            // The cars stand at 330, 378, 426 and 474 along the track. The tangent gives each its
            // tilt, converted from radians to degrees; a level stretch gives 0.
            line.GetPositionAndTangent(330 + car * 48, out var spot, out var way);
            canvas.WrappedBonbon(spot.X, spot.Y - 20, 60, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI, Papers[car], Cream);
        }
    }

    static void FarFair(SKCanvas canvas, bool isOpen)
    {
        // Closed marquees take three quarters of the dusky violet, open ones about a third, so
        // opening them also brings out their paper colour.
        foreach (var (x, y, width, paper) in Marquees)
            canvas.FairMarquee(x, y, width, Papers[paper].Mix(Hex("8A2A78"), isOpen ? 0.35f : 0.75f), isOpen);
    }

    static void Ground(SKCanvas canvas)
    {
        canvas.Oval(540, 806, 640, 40, Hex("FFA078", 130), blur: 24);
        canvas.Hill(new(806, 10, 2), Hex("B0406F"), Wine, edge: 3);
        WheelsHill(canvas);
        Hedge(canvas);
        using (var trodden = Strokes.Fill(880, 1220, Sawdust.Mix(Wine, 0.4f), Sawdust.Mix(Raspberry, 0.6f)))
        {
            // The blur softens the edges of the path. Its lower end at 1180 lies under the ring,
            // whose top edge is at about 1038.
            trodden.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
            using var way = Svg("M320 900Q350 1040 400 1180H680Q540 1060 470 900Z");
            canvas.DrawPath(way, trodden);
        }
    }

    static void WheelsHill(SKCanvas canvas)
    {
        using var place = canvas.At(WheelFoot.X, WheelFoot.Y);
        using SKPath hill = Svg("M-330 110Q-230 0-100-8T90-6Q190 6 290 110Z"), crest = Svg("M-230 30Q-170-4-100-8T90-6Q160 0 210 34");
        // The last colour is fully transparent, so the foot of the hill melts into the ground.
        canvas.Shape(hill, Hex("C4507C"), Hex("B0406F"), Hex("A83C6C", 0));
        canvas.ShapeLine(crest, 4, Hex("F08CA0", 150), blur: 2);
    }

    /// <summary>It keeps out whoever has no ticket.</summary>
    static void Hedge(SKCanvas canvas)
    {
        // A fixed seed again, so the hedge has the same outline each time.
        var chance = new Random(2);
        for (var x = -10; x < 1100; x += 23)
            canvas.Ball(x, 804 + chance.Next(-5, 5), chance.Next(17, 27), Hex("C8507E"), Hex("5A1A64"));
    }

    /// <summary>They wear more jewels than the audience.</summary>
    static void Trees(SKCanvas canvas, bool areLit)
    {
        // Also called after a reveal of the ring: the bright picture would otherwise lie over the
        // firs standing in front of it.
        foreach (var (x, y, height) in Firs) Fir(canvas, x, y, height, areLit);
    }

    static void Fir(SKCanvas canvas, float x, float y, float height, bool isLit)
    {
        // The fir is designed 400 high, and all numbers below are in that measure; a height of 270
        // gives a scale of 0.675. The next line narrows bulbs and bonbon along with the tree.
        using var place = canvas.At(x, y, scale: height / 400);
        canvas.Scale(0.8f, 1);
        canvas.Fir(0, 0, 400, Hex("5A2478"));
        if (!isLit) return;
        foreach (var (tier, color) in new[] { Lamp, Papers[0].Lighter(0.4f), Papers[1].Lighter(0.4f), Lamp, Papers[3].Lighter(0.4f) }.Index())
        {
            // Chains go from the bottom up, each shorter than the last: tier 0 is at 44 with half
            // a width of 124, tier 4 at 300 with 44. Their middles hang 22 below their ends.
            float up = 44 + tier * 64, half = 124 - tier * 20;
            using var chain = Svg($"M{-half} {-up - 8}Q0 {36 - up} {half} {-up - 8}");
            canvas.FairBulbs(chain, 36, 6, color);
        }
        canvas.Glow(0, -410, 80, Hex("FFF0B0", 190), Lamp.WithAlpha(90), Lamp.Clear());
        // The height picks the paper: 270, 280, 410 and 390 give 2, 3, 1 and 4, so no two trees
        // wear the same.
        canvas.WrappedBonbon(0, -410, 104, -24, Papers[(int)height / 10 % Papers.Length], Cream);
    }

    /// <summary>It lies there as it was dropped: half on the fair, half between the seats.</summary>
    static void Lollipop(SKCanvas canvas)
    {
        // The stick widens from 112 to 240 towards the viewer. Its upper end at 1440 is hidden by
        // the ring, which is painted later and reaches down to about 1486.
        canvas.Across($"M484 1440L420 {SceneFrame.Bottom + 20}H660L596 1440Z", "C07C9C FFF4EC FFFFFF F4D0D4 A8608C");
        // Each stripe lies 4.5 percent farther down than the last, 1520, 1588, 1660 and so on, so
        // the gaps grow with nearness.
        for (var y = 1520f; y < SceneFrame.Bottom + 60; y *= 1.045f)
        {
            var half = 54 + (y - 1440) * 0.088f;
            using var turn = Svg(
                $"M{540 - half} {y + half * 0.5f}Q540 {y + half * 0.5f} {540 + half} {y - half * 0.2f}V{y + half * 0.1f}Q540 {y + half * 0.86f} {540 - half} {y + half * 0.82f}Z");
            canvas.Shape(turn, Raspberry.WithAlpha(190));
        }
        using var place = canvas.At(RingMiddle.X, RingMiddle.Y);
        // From here on all is drawn as circles and flattened. The two darker discs, 96 and 84
        // lower, end up about 42 and 37 below the top and form the edge of the sweet.
        canvas.Scale(1, RingFlat);
        canvas.Oval(0, 150, RingHalf * 1.01f, RingHalf, Wine.WithAlpha(190), blur: 26);
        canvas.Disc(0, 96, RingHalf, Raspberry.Mix(Wine, 0.35f));
        canvas.Disc(0, 84, RingHalf, Raspberry.Mix(Wine, 0.15f));
        canvas.Disc(0, 0, RingHalf, Cream);
        // Turning inside the flattened space spins the swirl within its plane; the ring's outline
        // stays level.
        using var turned = canvas.At(0, 0, turn: 44);
        canvas.SwirlDisc(RingHalf - 8, Raspberry, Hex("FFF0E4"), Hex("F4587C"), Hex("FFF0E4"), Hex("FF8A6C"), Hex("FFF0E4"));
    }

    /// <summary>The star is on.</summary>
    static void StarLight(SKCanvas canvas)
    {
        canvas.Oval(Star.X, Star.Y, 230, 76, Hex("FFF4B8", 170), blur: 24);
        using var place = canvas.At(RingMiddle.X, RingMiddle.Y);
        // Flattened by its coordinates, not by the canvas, so that the bulbs stay round. The 500
        // keeps them 10 inside the ring's edge.
        using var rim = Svg($"M-500 0A500 {500 * RingFlat} 0 1 1 500 0A500 {500 * RingFlat} 0 1 1-500 0Z");
        canvas.FairBulbs(rim, 52, 6, Lamp);
        // Takes back the shift to the ring's middle, since the firs use land coordinates.
        canvas.Translate(-RingMiddle.X, -RingMiddle.Y);
        Trees(canvas, areLit: false);
    }

    static void Seats(SKCanvas canvas, int fullRows)
    {
        using SKPath leftStand = Svg($"M-20 1490Q220 1566 448 1568L404 {SceneFrame.Bottom + 20}H-20Z"),
            rightStand = Svg($"M632 1568Q860 1566 1100 1490V{SceneFrame.Bottom + 20}H676Z");
        // Two separate halves leave the aisle open for the lollipop's stick.
        foreach (var stand in new[] { leftStand, rightStand }) canvas.Shape(stand, Hex("6A1C5C"), Hex("2A0C40"));
        using SKPath left = Svg("M-20 1480Q220 1556 452 1560"), right = Svg("M628 1560Q860 1556 1100 1480");
        foreach (var rail in new[] { left, right }) canvas.Rod(rail, 13, Gold);
        foreach (var x in new[] { 456, 624 }) canvas.GlobePost(x, 1650, 104, Raspberry.Mix(Wine, 0.25f));
        // Half the aisle's width grows with nearness, from about 98 in the first row to about 185
        // in the last. Guests fill the rows from the stage outwards.
        foreach (var (i, (y, seat)) in Rows.Index()) canvas.VelvetRow(y, seat, 84 + (y - 1600) * 0.19f, i < fullRows);
    }

    static void ShowLight(SKCanvas canvas)
    {
        foreach (var turn in new[] { -54, -27, 3, 30, 57 })
        {
            using var place = canvas.At(Tent.X, 450, turn);
            // A narrower beam on top of the wider one gives each ray a brighter core.
            foreach (var (half, alpha) in new[] { (84, 60), (56, 60) })
            {
                using var beam = Svg($"M-8 0L{-half}-900H{half}L8 0Z");
                canvas.Shape(beam, Hex("FFE0A0", 0), Hex("FFD8A0", (byte)(alpha / 3)), Hex("FFE8B0", (byte)alpha));
            }
        }
        canvas.Glow(Tent.X, 680, 500, Hex("FFD070", 150), Hex("FF9A70", 70), Hex("FF9A70", 0));
        // The firs have to follow this reveal, which paints the bright ring over them.
        canvas.Reveal(Tent.X + 20, 1000, 560, Hex("FFE8C8"), BrightRing.Value);
        Trees(canvas, areLit: false);
        canvas.LightFan(new(Tent.X, 860), 620, Hex("FFB860"), (0, 0), (30, 0), (52, 50), (128, 50), (150, 0), (360, 0));
        // Foot and half width of whatever casts a shadow: six stands, then the two points of Feet.
        // The positions are written out, so whoever moves a stand must move its entry too.
        foreach (var (x, y, half) in new[]
            { (290, 1130, 110), (826, 1022, 80), (646, 984, 44), (506, 1106, 80), (652, 1418, 116), (852, 1438, 56), (232, 1482, 46), (428, 1482, 46) })
            canvas.LongShadow(new(Tent.X, 700), x, y, half, 130, Wine);
        // The cables run past both sides of the picture, so no loose end shows. The middle of each
        // hangs 50 or 70 below the straight line between its ends.
        canvas.FairBulbCable(new(Tent.X, 370), new(-20, 540), 50, 6, Papers);
        canvas.FairBulbCable(new(Tent.X, 370), new(1100, 380), 70, 6, Papers);
    }

    static void BonbonWheel(SKCanvas canvas, bool isWorn) => 
        canvas.BigWheel(0, 0, WheelRadius, isWorn, Hex("FFE9F2"), Peppermint, isTurning: true);

    static void Peppermint(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn) canvas.Glow(0, 0, 70, Hex("FFF0D0"), Hex("FFB0B8", 120), Hex("FFB0B8", 0));
        canvas.SwirlDisc(38, Raspberry, Cream, Raspberry, Cream, Raspberry, Cream);
    }

    /// <summary>
    /// The papers repeat after five cabins.
    /// </summary>
    static void Gondola(SKCanvas canvas, int number) =>
        canvas.WrappedBonbon(0, 10, 42, -18, Papers[number % Papers.Length], Cream);

    static void BonbonStand(SKCanvas canvas, bool isWorn)
    {
        canvas.Box(new(-92, -156, 92, -4), 8, isWorn ? Dark : Lit);
        if (isWorn) canvas.Cobweb(-88, -150, 60);
        else foreach (var (i, x) in new[] { -58, 0, 58 }.Index()) Jar(canvas, x, i);
        // Canes, counter and board come after the jars, whose lower edge at -88 disappears behind
        // the board.
        foreach (var x in new[] { -98, 98 }) canvas.CandyCane(x, -14, 162, 13, Raspberry, hasHook: false);
        canvas.Box(new(-108, -80, 108, -2), 12, Cream, Hex("F2B8B0"));
        for (var x = -86; x <= 86; x += 43) canvas.Box(Around(x, -38, 33, 52), 10, Mint.Lighter(0.35f), Mint);
        canvas.Box(new(-116, -90, 116, -74), 8, Brass);
        // When worn, the bonbon on the roof sinks by 22, slips to the left and tilts.
        canvas.WrappedBonbon(isWorn ? -10 : 0, isWorn ? -172 : -194, 236, isWorn ? 14 : 0, Raspberry, Hex("FFD2DC"));
    }

    /// <summary>Bonbons in paper, lollipops, or sugar canes.</summary>
    static void Jar(SKCanvas canvas, float x, int sort)
    {
        if (sort == 1)
            foreach (var (i, aside) in new[] { -13, 13, 0 }.Index())
            {
                canvas.Straight(x + aside * 0.4f, -92, x + aside, -112, 4, White);
                // Integer division: i / 2 is 0, 0, 1, so only the third lollipop sits 8 lower, in
                // front of the other two.
                canvas.Ball(x + aside, -116 + i / 2 * 8, 11, Papers[i]);
                canvas.OvalLine(x + aside, -116 + i / 2 * 8, 5, 5, 2.5f, White.WithAlpha(210));
            }
        else if (sort == 0)
            foreach (var (i, (aside, up, turn)) in new[] { (-6, 121, 24), (7, 111, -20), (-3, 99, 8) }.Index())
                canvas.WrappedBonbon(x + aside, -up, 38, turn, Papers[i], Cream);
        else foreach (var (aside, foot) in new[] { (-12, -94), (2, -92), (14, -95) }) canvas.CandyCane(x + aside, foot, 34, 6, Raspberry);
        // The glass is translucent and comes last, so that the sweets show through it.
        canvas.Box(new(x - 24, -128, x + 24, -88), 10, White.WithAlpha(90), White.WithAlpha(20));
        canvas.BoxLine(new(x - 24, -128, x + 24, -88), 10, 2.5f, White.WithAlpha(170));
    }

    static void PopcornCart(SKCanvas canvas, bool isWorn)
    {
        foreach (var x in new[] { -50, 50 })
        {
            canvas.OvalLine(x, -24, 21, 21, 7, Gold);
            // Each bar spans the whole wheel, so four of them, 45 degrees apart, make eight
            // spokes.
            for (var spoke = 0; spoke < 4; spoke++) using (canvas.At(x, -24, spoke * 45)) canvas.Straight(-20, 0, 20, 0, 3, Gold);
        }
        canvas.Box(new(-80, -94, 80, -30), 14, Raspberry.Lighter(0.3f), Raspberry, Raspberry.Mix(Wine, 0.4f));
        using var star = Outlines.Star(0, -60, 22, 0.5f);
        canvas.RoundedShape(star, 4, Brass);
        canvas.Box(new(-70, -196, 70, -88), 6, isWorn ? Dark : Lit);
        if (isWorn) canvas.Cobweb(-66, -190, 70);
        else Popcorn(canvas);
        foreach (var x in new[] { -72, 72 }) canvas.Rod(x, -196, x, -90, 8, Gold);
        canvas.Box(new(-88, -100, 88, -86), 7, Brass);
        for (var i = 0; i < 7; i++)
        {
            // Seven stripes of 26 reach from -91 to 91 and narrow to 0.7 of that at the top. The
            // arc's radius of 13 is half a stripe, which makes each end a half circle. Even
            // numbers are red, so both outer stripes are.
            var left = -91 + i * 26;
            using var stripe = Svg($"M{left * 0.7f}-230H{(left + 26) * 0.7f}L{left + 26}-192A13 13 0 0 1 {left}-192Z");
            canvas.Shape(stripe, i % 2 == 0 ? [Raspberry.Lighter(0.3f), Raspberry] : [White, Cream.Mix(Raspberry, 0.2f)]);
        }
    }

    /// <summary>It pops by itself.</summary>
    static void Popcorn(SKCanvas canvas)
    {
        for (var i = 0; i < 44; i++)
        {
            // Kernels are laid from the top down: the first is 62 up, the twelfth 31, the last
            // below 1. The root crowds them towards the bottom. Steps of 0.618 spread them
            // sideways without chance, within a width that shrinks from 60 to about 17 at the top.
            var up = 62 * (1 - MathF.Sqrt(i / 44f));
            Kernel(canvas, (i * 0.618f % 1 * 2 - 1) * (60 - up * 0.7f), -104 - up, 9);
        }
    }

    static void Kernel(SKCanvas canvas, float x, float y, float size)
    {
        // Three overlapping balls. The pile in the cart and the hopping kernels share them, at
        // sizes 9 and 8.
        foreach (var (aside, up) in new[] { (-0.6f, 0f), (0.6f, 0.1f), (0, 0.7f) })
            canvas.Ball(x + aside * size, y - up * size, size * 0.75f, Hex("FFFEF0"), Hex("F4B85C"));
    }

    static void StripedLollipop(SKCanvas canvas, bool isWorn)
    {
        canvas.CandyCane(0, -20, isWorn ? 62 : 114, 14, Raspberry, hasHook: false);
        canvas.Gumdrop(0, 0, 74, Violet);
        // Moves the origin to the sweet's middle, or, when worn, to the break in the stick. Line
        // by line the rest then follows the tilted piece, ending with a further 92 along it to the
        // sweet.
        using var place = isWorn ? canvas.At(0, -76, -10) : canvas.At(0, -184);
        if (isWorn) // the stick has snapped
        {
            canvas.CandyCane(0, 4, 50, 14, Raspberry, hasHook: false);
            canvas.Translate(0, -92);
        }
        if (isWorn)
        {
            using var bites = new SKPathBuilder();
            foreach (var (x, y, size) in new[] { (6, -66, 25), (36, -38, 29), (64, 0, 26), (62, -56, 36) }) bites.AddCircle(x, y, size);
            using var bitten = bites.Detach();
            // Cuts the four bites out of whatever is painted next, so it must come before the
            // swirl. The clip ends with the surrounding place.
            canvas.ClipPath(bitten, SKClipOperation.Difference, antialias: true);
        }
        else canvas.Glow(0, 0, 96, Hex("FFE0C0", 220), Hex("FF9AB0", 90), Hex("FF9AB0", 0));
        canvas.SwirlDisc(66, Raspberry, Cream, Hex("FF9A3C"), Cream);
    }

    /// <summary>A round little stage with a golden rim.</summary>
    static void Podium(SKCanvas canvas, float half, float height, SKColor color)
    {
        using var drum = Svg($"M{-half} {-height}L{-half * 1.06f}-10Q0 18 {half * 1.06f}-10L{half} {-height}Z");
        canvas.Shape(drum, color.Lighter(0.2f), color.Mix(Wine, 0.45f));
        for (var i = -2; i <= 2; i++)
        {
            // The term i * i raises the outer stars by up to 4, to follow the rounded front. With
            // half 98 and height 50 they span from -78 to 78.
            using var star = Outlines.Star(i * half * 0.4f, 1 - height / 2 - i * i, 9, 0.5f);
            canvas.RoundedShape(star, 3, Brass);
        }
        canvas.Oval(0, -height, half, half * 0.2f, Gold.Mix(Wine, 0.1f));
        canvas.Oval(0, -height - 3, half - 7, half * 0.15f, Hex("FFEFC0"));
    }

    static void DancingHorse(SKCanvas canvas, bool isWorn)
    {
        Podium(canvas, 78, 34, Violet);
        if (!isWorn) canvas.CandyCane(0, -36, 180, 9, Gold, hasHook: false);
        // When worn, the horse is smaller and tipped over, and its broken pole is drawn in the
        // same tilted space.
        using var place = isWorn ? canvas.At(16, -44, -24, 0.74f) : canvas.At(0, -40, 6, 0.9f);
        if (isWorn) canvas.Rod(8, -6, 22, -158, 9, Gold); // what is left of its pole
        canvas.CarouselHorse(isWorn, Colors("8AF0E0 2FBFB0"), keepsHair: true);
    }

    static void FrontRowBalloon(SKCanvas canvas, bool isWorn)
    {
        foreach (var x in new[] { -44, 44 }) canvas.Rod(x, -30, x * 1.1f, -4, 9, Gold);
        using var back = Svg("M-50-30V-112Q-48-140 0-146Q48-140 50-112V-30Z");
        canvas.RoundedShape(back, 10, Brass);
        canvas.Shape(back, Raspberry.Lighter(0.2f), Raspberry.Mix(Wine, 0.35f));
        // Between the backrest and the cushion, so that the cushion's edge at -66 hides the end of
        // the thread. The worn seat stays empty here; its balloon comes as the guest.
        if (!isWorn) Balloon(canvas);
        canvas.Box(new(-54, -66, 54, -28), 17, Raspberry.Lighter(0.4f), Raspberry.Mix(Wine, 0.15f));
        foreach (var x in new[] { -58, 58 }) canvas.Box(Around(x, -62, 20, 56), 10, Brass);
    }

    static void LimpBalloon(SKCanvas canvas)
    {
        using SKPath thread = Svg("M42-60Q62-44 44-28T50 6"), sigh = Svg("M-30-82Q-25-77-20-82M-4-84Q1-79 6-84M-20-68Q-12-74-4-68");
        // Drawn in the seat's own measure, without a scale, because this stand has none.
        canvas.ShapeLine(thread, 4, Hex("4AA0FF"));
        canvas.Body("M-46-76Q-48-104-14-102Q12-104 30-78Q36-70 44-70L50-58L38-54Q32-62 22-58Q0-50-22-54Q-44-58-46-76Z", Hex("F0284A"));
        canvas.Oval(-26, -93, 10, 5, White.WithAlpha(190), blur: 1);
        canvas.ShapeLine(sigh, 4, Hex("6A0A3C"));
    }

    /// <summary>It came early, to get this seat.</summary>
    static void Balloon(SKCanvas canvas)
    {
        using var thread = Svg("M18-134Q10-116 22-100T14-64");
        canvas.ShapeLine(thread, 3, Hex("FFE8F0"));
        canvas.Body("M18-142L8-126H28Z", Hex("C81E48"));
        canvas.Body("M18-248Q70-246 70-196Q66-154 18-138Q-30-154-34-196Q-34-246 18-248Z", Hex("F0284A"));
        using (canvas.At(-8, -222, turn: 34)) canvas.Oval(0, 0, 9, 18, White.WithAlpha(200), blur: 2);
        using var face = Svg("M-6-196Q2-206 10-196M30-196Q38-206 46-196M8-178Q20-162 32-178");
        canvas.ShapeLine(face, 5, Hex("6A0A3C"));
    }

    /// <summary>No lid closes over such hair.</summary>
    static void MargotsFace(SKCanvas canvas)
    {
        // Stand applies no scale to guests; the same factor as Margot's keeps the face in
        // proportion to the trunk.
        using var basket = canvas.At(0, 0, scale: StarSize);
        canvas.PoodlePeeking();
    }

    /// <summary>A star is always about to leave.</summary>
    static void TravelTrunk(SKCanvas canvas)
    {
        SKColor leather = Hex("C8743C"), silk = Hex("F8A8C0");
        canvas.Box(new(-80, -196, 80, -108), 16, leather, leather.Mix(Wine, 0.3f));
        canvas.Box(new(-68, -184, 68, -108), 9, silk.Mix(Wine, 0.2f), silk.Mix(Wine, 0.5f));
        // The lower half comes after the lid and its lining and covers their bottom edge at -108.
        canvas.Box(new(-84, -116, 84, -44), 12, leather.Lighter(0.2f), leather, leather.Mix(Wine, 0.4f));
        foreach (var x in new[] { -52, 52 }) canvas.Box(Around(x, -80, 16, 72), 2, leather.Mix(Wine, 0.4f), leather.Mix(Wine, 0.6f));
        canvas.Box(Around(0, -98, 30, 22), 6, Brass);
    }

    static void Margot(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn)
        {
            // Three translucent cones on top of one another, so the light is strongest in the
            // middle.
            foreach (var half in new[] { 104, 94, 84 })
            {
                using var cone = Svg($"M{-half * 0.3f}-290H{half * 0.3f}L{half}-46Q0-20{-half}-46Z");
                canvas.Shape(cone, Lamp.Clear(), Hex("FFF0B0", 50), Hex("FFF8D0", 80));
            }
        }
        Podium(canvas, 98, 50, Raspberry);
        if (isWorn)
        {
            TravelTrunk(canvas);
            return;
        }
        // Lifts her by the podium's height of 50; change both together, along with the tail's
        // offset in Movements.
        using var poodle = canvas.At(0, -50);
        canvas.StarPoodle();
    }
}
