/*
 * Paints one scene with Skia: a tiered cake landscape with eight objects, by night, by morning and
 * at a feast. The constructor hands the morning light, the objects and the turning sails to the
 * base class as drawing callbacks, while DrawLand and DrawFestive paint directly. DaySky and
 * DayLand are recorded once in daylight; DrawLand replays them through darkening filters and
 * Morning in full colour, so both looks match point for point. Milk and Falls hold the shapes of
 * the milk for the recording and for the light on it. Object painters work around a foot at (0,
 * 0), and Put moves, scales and lights them.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A cake as large as a hill, asleep under a biscuit moon. Once its mill turns, it spins morning as well as sugar, and the strawberry milk that
/// falls from tier to tier carries the light down to the lake.
/// </summary>
sealed class CandyMill : Place
{
    static readonly SKColor
        Pink = Hex("FF8FB8"), Cream = Hex("FFF3E2"), Cherry = Hex("F0547E"), Lilac = Hex("B79AF0"), Honey = Hex("FFC24E"), Chocolate = Hex("7A3E34");

    static readonly SKColor Moonlight = Hex("E4D8FF");

    static readonly SKColor[] Sugar = Colors("FFFFFF FFE04A 5AD0FF");
    static readonly SKColor[] Rainbow = Colors("FF6F91 FFB45A FFE27A 6FD8B4 6FB4FF B58CF5");

    /// <summary>
    /// The cakes, the silver edges, the candles and the tops of Falls are all worked out from these
    /// three. The feet of Falls, the Milk paths and the places in the constructor are plain
    /// numbers, so they must be moved by hand when a tier moves.
    /// </summary>
    static readonly CakeTier
        High = new(540, 900, 430, 76, 92, Bare: 9), Middle = new(540, 1078, 520, 104, 100, Bare: 9), Low = new(540, 1330, 780, 270, 136);

    /// <summary>
    /// Put, Hub, MillYard and the room for the sails all use this one scale, which keeps the sails
    /// fitted to the mill.
    /// </summary>
    const float MillSize = 1.48f;

    /// <summary>
    /// Mill is the foot and Hub the point the sails turn about, both in scene units; the hub's
    /// offset is in the mill's own units, hence the scaling. Static fields are set in the order
    /// they are written, so Mill must stand before Hub.
    /// </summary>
    static readonly SKPoint Mill = new(644, 924), Hub = new(Mill.X, Mill.Y + MillSize * SugarMillArt.Hub);

    /// <summary>From the mill down to the lake.</summary>
    static readonly SKPath[] Milk =
    [
        Svg("M600 926C560 926 516 944 510 978H606C608 958 640 958 650 946Z"),
        Svg("M480 1094Q480 1066 558 1066T636 1094Q636 1118 618 1134T610 1184H506Q512 1150 498 1134T480 1094Z"),
        Brook(),
    ];

    /// <summary>It lies in the icing, winds, and grows wider towards the player.</summary>
    static SKPath Brook()
    {
        using var pool = Svg("M470 1304A88 26 0 0 1 646 1304A88 26 0 0 1 470 1304Z");
        // The bed is 42 wide at y 1300, where it leaves the pool, and 64 at y 1616, its lower end;
        // 316 is the distance between the two.
        using var bed = LaneArt.Edges("M560 1300C560 1336 548 1352 576 1376S660 1416 652 1462S596 1520 606 1560S632 1590 632 1616",
            flat: 0.5f, y => float.Lerp(42, 64, (y - 1300) / 316)).Strip();
        // Union makes one outline of pool and bed. MilkLight strokes that outline, and two
        // separate shapes would show a line where they meet. The result lives as long as Milk
        // does, while both ingredients are disposed here.
        return pool.Op(bed, SKPathOp.Union);
    }

    /// <summary>
    /// Top comes from the tier the milk leaves, so these must stay below the tiers in the text.
    /// Each foot lies in what catches the milk: 1086 in the second pool, 1292 in the pool of the
    /// brook, and 1750 in the lake, where the ripples of Lake are centred on the same x, 632.
    /// </summary>
    static readonly (float X, float Top, float Foot, float Width)[] Falls =
        [(558, High.EdgeAt(558), 1086, 90), (558, Middle.EdgeAt(558), 1292, 104), (632, Low.EdgeAt(632), 1750, 124)];

    /// <summary>
    /// Recorded on first use and then only replayed, so nothing drawn in here may depend on state
    /// that changes later. The land goes from back to front, and the tiers from low to high,
    /// because each fall ends in the pool of the tier below, which must already be there to be
    /// covered.
    /// </summary>
    static readonly Lazy<SKPicture> DaySky = new(() => NightRevealArt.Recorded(Sky)), DayLand = new(() => NightRevealArt.Recorded(canvas =>
    {
        Mountains(canvas);
        Lake(canvas);
        LowTier(canvas);
        MiddleTier(canvas);
        HighTier(canvas);
        Shores(canvas);
    }));

    /// <summary>
    /// The number 1 ties the morning light, the mill and the sails together. The other numbers do
    /// not follow the order of the calls, so a new object needs a free number, not the next line's.
    /// </summary>
    public CandyMill()
    {
        Light(1, Morning);
        Put(1, Mill.X, Mill.Y, new(-264, -662, 264, 36), (canvas, isWorn) => canvas.SugarMill(0, 0, isWorn), MillSize);
        Put(8, 318, 922, new(-154, -306, 130, 10), Unicorn, 1.15f, piped: 88);
        Put(4, 862, 934, new(-64, -250, 64, 12), Lollipop, 0.86f, piped: 34);
        Put(2, 262, 1116, new(-118, -206, 118, 12), Cake, 0.84f);
        Put(7, 742, 1142, new(-96, -256, 96, 26), Horse, 1.02f, piped: 88);
        Put(3, 410, 1164, new(-74, -136, 74, 10), Doughnut, 0.58f);
        Put(6, 884, 1122, new(-54, -152, 54, 10), StrawberrySwirl, 0.62f, piped: 32);
        Put(5, 814, 1490, new(-118, -316, 118, 14), Cupcake, 0.9f, piped: 84);
        // The sails are painted in the mill's scaled space, but the room and the turning point are
        // in scene units, which is why 374 is multiplied by MillSize here and Hub already contains
        // it.
        Moving(1, Around(Hub.X, Hub.Y, 374 * MillSize, 374 * MillSize), Motion.Turn(Hub, 45), canvas =>
        {
            using var place = MillYard(canvas);
            canvas.SugarSails(isWorn: false);
        });
    }

    /// <param name="room">Around its foot, which stands on (x, y).</param>
    /// <param name="piped">Half as wide as the ring of cream that holds it on the cake.</param>
    void Put(int id, float x, float y, SKRect room, Action<SKCanvas, bool> draw, float size = 1, float piped = 0) =>
        Object(id, room.Moved(x, y), WaitingLooks.InTheDark((canvas, isWorn) =>
        {
            // The layer holds nothing but the object, so the tint that Sunlit lays over the whole
            // box colours only the object's own pixels. Without it the box itself would show as a
            // tinted rectangle on the land. The room is in scene units and is not scaled by size:
            // the doughnut's shadow reaches 111 units, which at 0.58 makes about 64, inside its
            // 74.
            canvas.SaveLayer();
            using (canvas.At(x, y, scale: size)) draw(canvas, isWorn);
            // The mill is left out: its room is centred on Mill.X, so it has no side that faces
            // the mill.
            if (!isWorn && id != 1) Sunlit(canvas, room.Moved(x, y));
            canvas.Restore();
            // Nine swirls follow the front half of a flat ring, from the left end through the
            // nearest point to the right end. With piped at 88 each is 29.6 wide, and the middle
            // one sits about 16 below y. They come after the layer is closed, so Sunlit does not
            // tint them, and they are not scaled by size. A piped of 0 gives no ring.
            for (var turn = 0; !isWorn && piped > 0 && turn <= 8; turn++)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 8);
                var dollop = 12 + piped * 0.2f;
                canvas.IcingSwirl(x - piped * cos, y + 4 + piped * 0.14f * sin, dollop, dollop * 0.8f, Cream, 2);
            }
        }, Moonlight));

    /// <summary>Golden on the side of the mill, and lilac on the other.</summary>
    static void Sunlit(SKCanvas canvas, SKRect box)
    {
        // Near is the edge that faces the mill. The unicorn's box runs from 164 to 448, left of
        // the mill at 644, so its gold starts at 448 and its lilac ends at 164.
        var (near, far) = box.MidX < Mill.X ? (box.Right, box.Left) : (box.Left, box.Right);
        // SrcATop keeps the alpha of what is already drawn, so this needs a layer with only the
        // object in it, as Put provides.
        using var light = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        light.Shader = SKShader.CreateLinearGradient(new(near, box.Top), new(far, box.Bottom),
            [Hex("FFE27A", 130), Hex("FFD890", 0), Hex("8C5CC8", 0), Hex("8C5CC8", 130)], [0, 0.42f, 0.52f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(box, light);
    }

    /// <summary>
    /// Morning casts shadows from these same two spots with numbers of its own, two units higher;
    /// change both together.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(246, 1512), new(436, 1512)];

    /// <summary>
    /// Repeats the placing that Put gives the mill, so that the sails land on it. The caller must
    /// dispose the result, or the canvas stays moved and scaled.
    /// </summary>
    static SKAutoCanvasRestore MillYard(SKCanvas canvas) => canvas.At(Mill.X, Mill.Y, scale: MillSize);

    /// <summary>
    /// Night is made from the day pictures: darkened sky, night colours and stars, moon, darkened
    /// land, and then the lights that must not be darkened, the afterglow, the silver edges and the
    /// milk.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        // A lighting filter multiplies by the first colour and adds the second. White becomes
        // (156, 112, 248) and black becomes (28, 12, 72), so even the darkest parts turn violet.
        using var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("8064B0"), Hex("1C0C48")) };
        canvas.DrawPicture(DaySky.Value, night);
        // The alphas from 220 to 245 let about 4 to 14 percent of the day sky through, enough for
        // its clouds to be guessed at.
        canvas.Backcloth(SceneFrame.Top, 760, [Hex("0A1650", 245), Hex("1C2C80", 235), Hex("54489C", 220), Hex("C078B0", 220), Hex("FFB48C", 235)]);
        // The fixed seed puts the stars in the same places at each redraw. An extra call on it
        // inside the loop would shift the stars that follow.
        var chance = new Random(7);
        for (var i = 0; i < 110; i++) canvas.Disc(chance.Next(1080), chance.Next(-240, 560), chance.Between(1, 3), Hex("FFF4E0", (byte)chance.Next(90, 230)));
        BiscuitMoon(canvas);
        using var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("8878A0"), Hex("080C38")) };
        canvas.DrawPicture(DayLand.Value, dusk);
        using (canvas.At(860, 720))
        {
            // Squashes the round glow to a flat one, 520 to each side but only about 218 up and
            // down.
            canvas.Scale(1, 0.42f);
            canvas.Glow(0, 0, 520, Hex("FFB48C", 190), Hex("F08CA0", 90), Hex("F08CA0", 0)); // the day's last
        }
        // The edges come before the milk, whose copy then covers the silver where the two cross.
        foreach (var tier in (CakeTier[])[High, Middle, Low]) MoonlitEdge(canvas, tier);
        MoonlitMilk(canvas);
    }

    /// <summary>Brightest where it looks at the moon.</summary>
    static void MoonlitEdge(SKCanvas canvas, CakeTier tier)
    {
        // The 53 points go from 0 to 208 degrees, along the front of the rim and a little past its
        // left end, lifted by 4.
        using var edge = Polyline([.. Enumerable.Range(0, 53).Select(i => tier.Rim(i * 4, -4))]);
        using var silver = Strokes.Line(5, White);
        // The sweep runs clockwise from the right: it is brightest at 0.44, about 158 degrees, on
        // the left where the moon hangs, and gone at 0.57, about 205 degrees, just before the line
        // ends. The matrix flattens it to the shape of the tier. Its centre is at y 0, so that the
        // flattening leaves it in place and the translation alone carries it to the rim.
        silver.Shader = SKShader.CreateSweepGradient(new(tier.X, 0), [Hex("B4D8FF", 0), Hex("B4D8FF", 190), Hex("E4F0FF", 230), Hex("E4F0FF", 0)],
            [0, 0.25f, 0.44f, 0.57f], SKMatrix.CreateScale(1, tier.Deep / tier.Half).PostConcat(SKMatrix.CreateTranslation(0, tier.Y - 4)));
        canvas.DrawPath(edge, silver);
    }

    /// <summary>It keeps a little of its pink, so that one sees by night where it runs.</summary>
    static void MoonlitMilk(SKCanvas canvas)
    {
        using var pale = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("8070A0"), Hex("1C1040")) };
        // Two layers do the cutting. The outer one holds the whole day land and the inner one a
        // white mask of the milk. The first Restore keeps only the land under the mask, through
        // DstIn, and the second lays that on the scene through the pale filter. Swapping or
        // dropping one would bring back the whole land.
        canvas.SaveLayer(pale);
        canvas.DrawPicture(DayLand.Value);
        using var onlyMilk = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer(onlyMilk);
        foreach (var pool in Milk) canvas.Shape(pool, White);
        foreach (var (x, top, foot, width) in Falls)
        {
            // The mask is a tenth wider than the fall, 99 for a width of 90, and a soft oval at
            // the foot takes in the splash without a hard edge.
            canvas.Box(new(x - width * 0.55f, top, x + width * 0.55f, foot), 0, White);
            canvas.Oval(x, foot, width * 0.7f, width * 0.16f, White, blur: 6);
        }
        canvas.Restore();
        canvas.Restore();
    }

    /// <summary>It wanes because somebody nibbles at it.</summary>
    static void BiscuitMoon(SKCanvas canvas)
    {
        canvas.Glow(212, 380, 210, Hex("FFE8C0", 110), Hex("FFC8D8", 0));
        using var place = canvas.At(212, 380, -12);
        using (new SKAutoCanvasRestore(canvas))
        {
            using var bites = Svg("M90-90V90H14A19 19 0 0 1 20 46A20 20 0 0 1 10 8A21 21 0 0 1 14-34A18 18 0 0 1 22-70V-90Z");
            // The clip bites only the biscuit and its chocolate drops. The crumbs below lie in the
            // bitten part, so they are drawn after the clip has been undone.
            canvas.ClipPath(bites, SKClipOperation.Difference, antialias: true);
            canvas.Ball(0, 0, 66, Hex("FFF2CC"), Hex("EDB878"));
            foreach (var (x, y) in new[] { (-34, -22), (-8, -40), (-12, 6), (-42, 18), (-16, 42) }) canvas.Ball(x, y, 6, Hex("A8684C"), Hex("6E3A3C"));
        }
        foreach (var (x, y, size) in new[] { (44, 30, 5), (56, 56, 3), (38, 62, 4) }) canvas.Disc(x, y, size, Hex("F4CC94"));
    }

    /// <summary>
    /// The order builds the light in depth: day sky, rays and glow, clouds again because the light
    /// has covered those in the picture, then the land in front of it all. Gold, milk light and
    /// long shadows come last, as they fall on the land.
    /// </summary>
    static void Morning(SKCanvas canvas)
    {
        canvas.Reveal(Hub.X, Hub.Y, 2200, White, DaySky.Value);
        canvas.Rays(Hub.X, Hub.Y, 1100, 16, Hex("FFFAE4", 130));
        canvas.Glow(Hub.X, Hub.Y, 600, Hex("FFFAC8"), Hex("FFE690", 225), Hex("FFCCA8", 130), Hex("FFC4C0", 0));
        Clouds(canvas); // before the rays
        canvas.Reveal(Hub.X, 900, 2600, White, DayLand.Value);
        using (new SKAutoCanvasRestore(canvas))
        {
            // Each Difference takes one more pool out of the clip, so after the loop the glow
            // misses all three; the guard gives the full canvas back.
            foreach (var milk in Milk) canvas.ClipPath(milk, SKClipOperation.Difference, antialias: true); // it stays pink
            canvas.Glow(Mill.X, Mill.Y, 420, Hex("FFE070", 130), Hex("FFC860", 50), Hex("FFC060", 0));
        }
        MilkLight(canvas);
        // Each entry is x, y, half width and length. The first two belong to Feet and the other
        // seven to the objects except the mill. They are written by hand, close to the places
        // given to Put, and must follow when one of those moves.
        foreach (var (x, y, half, length) in ((int, int, int, int)[])
            [(246, 1510, 40, 90), (436, 1510, 40, 90), (810, 1486, 70, 110), (262, 1112, 90, 50), (410, 1160, 46, 30), (862, 932, 12, 50), (882, 1118, 20, 40), (742, 1146, 82, 40), (318, 918, 70, 50)])
            canvas.LongShadow(Hub, x, y, half, length, Hex("1E5A94"));
    }

    /// <summary>The milk shines on its banks: golden at the mill, and rosy down at the lake.</summary>
    static void MilkLight(SKCanvas canvas)
    {
        using var shining = new SKPaint { BlendMode = SKBlendMode.Screen };
        // The whole light is gathered in one layer and screened on, so it can only brighten the
        // land.
        canvas.SaveLayer(shining);
        foreach (var (i, pool) in Milk.Index())
        {
            // Undone at the end of each turn, so that each pool is cut only out of its own light,
            // and the Restore below the loop closes the layer.
            using var banks = new SKAutoCanvasRestore(canvas);
            canvas.ClipPath(pool, SKClipOperation.Difference, antialias: true);
            // Half of the line is clipped away, which leaves 55 of the 110 on the bank. The share
            // i * 0.5f gives gold for the first pool, an even mix for the second and rose for the
            // brook.
            canvas.ShapeLine(pool, 110, Hex("FFC870").Mix(Hex("FF5C9C"), i * 0.5f).WithAlpha(140), blur: 24);
            canvas.ShapeLine(pool, 14, Hex("FFF6C0", 150), blur: 7);
        }
        canvas.Restore();
        for (var i = 0; i < Falls.Length; i++) Fall(canvas, i); // no bank shines through them
        canvas.Glow(632, 1770, 330, Hex("FFF0D0", 170), Hex("FFC0D0", 80), Hex("FFB0CC", 0));
    }

    static void Sky(SKCanvas canvas)
    {
        // Recorded in DaySky, so this runs once; Morning calls Clouds again on its own.
        canvas.Backcloth(-100, 720, Colors("3A8AEC 6CBAF8 B0E0FA F2ECF4 FFE6D2"));
        Clouds(canvas);
    }

    static void Clouds(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (960, 150, 110), (150, 60, 130), (60, 380, 60), (620, -110, 130) }) Cloud(canvas, x, y, size);
    }

    static void Cloud(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y);
        canvas.Scale(1, 0.72f);
        // The two side puffs come first and the full-sized middle one covers their inner edges. At
        // size 130 the left puff has a radius of 78 and its middle lies 162.5 to the left.
        foreach (var (side, down, share) in new[] { (-1.25f, 0.35f, 0.6f), (1.2f, 0.3f, 0.66f), (0, 0, 1) })
            canvas.SpunSugar(side * size, down * size, size * share, Hex("FFB4D4"));
    }

    /// <summary>Scoops of ice cream in the haze.</summary>
    static void Mountains(SKCanvas canvas)
    {
        // The scoops are whole balls around y 700. Lake, drawn next, starts at 712 and hides their
        // lower halves, so Lake must not come first.
        foreach (var (x, radius, color) in new[] { (400, 80, Pink), (930, 185, Lilac), (770, 110, Pink), (30, 130, Lilac) })
        {
            canvas.Ball(x, 700, radius, color.Lighter(0.3f), color.Mix(Lilac, 0.5f));
            canvas.IcingSwirl(x, 704 - radius * 0.86f, radius * 0.9f, radius * 0.5f, Hex("FFF4EC"), 2);
        }
        // The haze thickens downwards and ends at 716, four below the start of the lake, so no gap
        // opens between them.
        canvas.Box(new(0, 520, 1080, 716), 0, Hex("F8E8F0", 20), Hex("FFECE4", 110), Hex("FFE8E0", 245));
    }

    static void HighTier(SKCanvas canvas)
    {
        // The pool lies on the cake, and the fall comes last because it starts at the rim and
        // covers the pool of the tier below. The other two tiers keep the same order.
        canvas.CakeTier(High, Colors("EEFCDC C4F2D2 92E2C8"), Hex("FFB4D0"));
        canvas.MilkPool(Milk[0]);
        Fall(canvas, 0);
    }

    static void MiddleTier(SKCanvas canvas)
    {
        canvas.CakeTier(Middle, Colors("FFF6C8 FFE9A0 FFE08C FFF4C4"), Cream);
        canvas.MilkPool(Milk[1]);
        Fall(canvas, 1);
    }

    static void LowTier(SKCanvas canvas)
    {
        canvas.CakeTier(Low, Colors("C6F2D6 94E2CA 62C8BC 4AB4B4"), Cream);
        // Before the milk, so that the brook runs over the sprinkles instead of under them.
        Sprinkles(canvas, 1230, 1560, 34);
        canvas.MilkPool(Milk[2]);
        using (canvas.At(424, 1560)) // nobody knows where they all come from
        {
            // Flattened so that the spoon lies on the cake rather than standing upright.
            canvas.Scale(1, 0.6f);
            canvas.Thing("spoon", 0, 0, 76, turn: 24, shadow: 3);
        }
        Fall(canvas, 2);
    }

    /// <summary>
    /// Used for the recording and again by MilkLight; number is an index into Falls, from 0 to 2.
    /// </summary>
    static void Fall(SKCanvas canvas, int number)
    {
        var (x, top, foot, width) = Falls[number];
        canvas.MilkFall(x, top, foot, width);
    }

    static void Lake(SKCanvas canvas)
    {
        canvas.Box(new(0, 712, 1080, SceneFrame.Bottom), 0, Colors("FFE8E0 FFC4D8 FFB0CC F07CAC C9508E 8A3A86"));
        foreach (var (x, y, radius, color) in new[] { (-10, 790, 110, Lilac), (1096, 800, 130, Pink), (96, 850, 92, Pink), (1004, 850, 84, Lilac), (0, 940, 110, Hex("FFC38A")), (1084, 950, 100, Hex("FFC38A")) })
            canvas.SpunSugar(x, y, radius, color);
        WaterArt.Glitter(canvas, new(0, 1640, 1080, 2100), 46);
        // The rings fade as they widen: 190 minus half the radius gives alphas of 115, 80 and 35.
        // A ring wider than 380 would make the value negative and wrap in the cast to byte.
        foreach (var ripple in new[] { 150, 220, 310 })
            canvas.OvalLine(632, 1757, ripple, ripple * 0.17f, 5, White.WithAlpha((byte)(190 - ripple / 2)));
    }

    static void Shores(SKCanvas canvas)
    {
        // The canes come first, so that the gumdrops hide their feet.
        foreach (var x in new[] { 128, 930 }) canvas.CandyCane(x, 1815, 240, 32, Cherry);
        canvas.Gumdrop(150, 1830, 130, Honey);
        canvas.Gumdrop(40, 1870, 190, Cherry);
        canvas.Gumdrop(985, 1800, 130, Rainbow[3]);
        canvas.Gumdrop(1060, 1880, 190, Lilac.Mix(Ink, 0.2f));
        canvas.Gumdrop(920, 1880, 110, Honey);
        foreach (var x in new[] { 30, 1050 }) canvas.IcingSwirl(x, 2160, 340, 190, Cream);
        // Shores is the last part of DayLand, so this shade falls on the lake as well as on the
        // sweets.
        canvas.Box(new(0, 1660, 1080, SceneFrame.Bottom), 0, Hex("6A1C6C", 0), Hex("6A1C6C", 130), Hex("4A1460", 150)); // what lies nearest is darkest
    }

    static void Sprinkles(SKCanvas canvas, int top, int bottom, int count)
    {
        // The count is also the seed: the scatter stays the same at each call, but another count
        // moves all of them, not just the added ones.
        var chance = new Random(count);
        for (var i = 0; i < count; i++)
        {
            // Drawn first because the size depends on it: sprinkles grow from about 1.12 at 1230
            // to about 1.42 near 1560, as they come nearer. The bottom itself is never reached.
            var y = chance.Next(top, bottom);
            using var sprinkle = canvas.At(chance.Next(1080), y, chance.Next(180), y / 1100f);
            canvas.Straight(-5, 2, 5, 2, 5, Hex("1E7A80", 90));
            canvas.Straight(-5, 0, 5, 0, 5, Rainbow[i % Rainbow.Length]);
        }
    }

    /// <summary>The land is a cake: candles burn on it, and a rainbow of sugar hangs over it.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The rainbow goes first, so that the candles stand in front of it.
        SugarRainbow(canvas);
        // The turns are degrees along the rim in mirrored pairs: 178 and 2, 166 and 14, and
        // likewise 176 and 4, 164 and 16, which leaves the middle free for the mill and the milk.
        foreach (var (tier, height, turns) in ((CakeTier, int, int[])[])[(High, 44, [178, 166, 2, 14]), (Middle, 54, [176, 164, 4, 16])])
            foreach (var turn in turns)
            {
                var (x, y) = (tier.Rim(turn).X, tier.Rim(turn).Y);
                // The remainder by six gives 4 for 178 and 166 but 2 for 2 and 14, so the high
                // tier is blue on the left and yellow on the right, and the middle tier the other
                // way round.
                canvas.CakeCandle(x, y, height, Rainbow[turn % Rainbow.Length]);
            }
    }

    /// <summary>It melts towards the ground.</summary>
    static void SugarRainbow(SKCanvas canvas)
    {
        var sky = new SKRect(0, 150, 1080, 700);
        // The melting below erases by alpha, so the arcs need a layer of their own; without it the
        // scene behind them would fade too.
        canvas.SaveLayer(sky, null);
        // The radii go from 530 down to 410 in steps of 24, while each band is 25 wide, so
        // neighbours overlap by one and no sky shows between them.
        using (canvas.At(610, 760))
            for (var i = 0; i < Rainbow.Length; i++) canvas.Arc(530 - i * 24, 180, 180, 25, Rainbow[i].Lighter(0.25f));
        using var melting = Strokes.Fill(230, 500, White.WithAlpha(200), White.Clear());
        // DstIn multiplies the arcs by the alpha of this fill, about 78 percent at the top and
        // falling to nothing at 500.
        melting.BlendMode = SKBlendMode.DstIn;
        canvas.DrawRect(sky, melting);
        canvas.Restore();
    }

    static void Unicorn(SKCanvas canvas, bool isWorn)
    {
        // The fence belongs to both looks and stands behind. Worn, it is damaged and a cake stand
        // and a sign take the unicorn's place.
        using (canvas.Fading(isWorn)) Fence(canvas, isWorn);
        if (!isWorn)
        {
            // This is the drawing extension on the canvas, not a call back into this method.
            canvas.Unicorn(Rainbow, hasLashes: false);
            return;
        }
        canvas.Stand("shortcake", 34, -6, 66);
        Portrait(canvas);
    }

    /// <summary>It tastes of cherry, and somebody ate a board.</summary>
    static void Fence(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(0, -12, 108, 7, Shadow.WithAlpha(100), blur: 5);
        for (var i = 0; i < 7; i++)
        {
            // Seven boards stand 31 apart, from -93 to 93. When worn, the fifth is missing and the
            // third leans by 9 degrees; the rail, drawn afterwards, runs over the gap.
            if (isWorn && i == 4) continue;
            using var board = canvas.At(i * 31 - 93, -12, isWorn && i == 2 ? -9 : 0);
            canvas.Box(new(-14, -64, 14, 0), 13, Cherry.Lighter(0.45f), Cherry, Cherry.Mix(Shadow, 0.25f));
            canvas.Oval(-6, -42, 3, 13, White.WithAlpha(170));
        }
        canvas.Rod(-103, -51, 103, -51, 9, Cream);
    }

    /// <summary>It says for whom the cake is.</summary>
    static void Portrait(SKCanvas canvas)
    {
        canvas.Rod(-50, -14, -50, -130, 10, Cream);
        canvas.Ball(-50, -152, 56, Hex("FFE0A4"), Hex("C07A4C"));
        // SrcIn keeps only the picture's alpha and fills it with one brown, which turns the
        // coloured unicorn into a flat print on the biscuit.
        canvas.Thing("unicorn", -50, -152, 74, filter: SKColorFilter.CreateBlendMode(Hex("8A4A4C"), SKBlendMode.SrcIn));
    }

    static void Lollipop(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(12, 4, 50, 8, Shadow.WithAlpha(110), blur: 5);
        using (canvas.Fading(isWorn))
        {
            canvas.CandyCane(0, 0, 172, 17, Cherry, hasHook: false);
            // At 0.68 the disc of 95 has a radius of about 65. The bite is clipped inside this
            // space, so it tilts with the disc, and the clip ends with the block, before the web
            // is hung.
            using var disc = canvas.At(0, -182, isWorn ? 12 : 0, 0.68f);
            using var bite = Svg("M110-110V-20Q70-6 62-36Q30-28 34-60Q4-70 24-110Z");
            if (isWorn) canvas.ClipPath(bite, SKClipOperation.Difference, antialias: true);
            canvas.SwirlDisc(95, Rainbow);
        }
        if (isWorn) canvas.Thing("spider-web", -28, -136, 60);
        else Bow(canvas, 0, -104);
    }

    static void Bow(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var ribbon = Svg("M0 0Q-30-40-52-15T0 0L-34 54L-14 48L0 0L14 48L34 54L0 0Q50 25 52-15T0 0Z");
        canvas.RoundedShape(ribbon, 5, Cherry.Lighter(0.3f), Cherry);
        // The knot covers the point where both loops and both tails of the single ribbon path
        // meet.
        canvas.Ball(0, 0, 11, Cherry.Lighter(0.5f), Cherry);
    }

    /// <summary>It waits as one that fell in on itself.</summary>
    static void Cake(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(12, 2, 122, 13, Shadow.WithAlpha(130), blur: 6);
        canvas.Oval(0, -4, 120, 14, Hex("C8A4DC"));
        canvas.Oval(0, -8, 120, 14, White);
        if (isWorn)
        {
            // Taken after the plate is drawn, so only the cake looks stale and the plate stays
            // white.
            using var stale = canvas.Weathered(isWorn);
            SunkenCake(canvas);
            return;
        }
        // The lower layer ends at -92 and the upper one starts at -90, so they overlap by two. The
        // candles stand on the upper top, near -150, and the strawberries on the ledge at its
        // sides.
        Layer(canvas, -10, 208, 82, Chocolate);
        Layer(canvas, -90, 130, 60, Chocolate);
        for (var x = -96; x <= 96; x += 24) canvas.IcingSwirl(x, -6, 25, 22, Hex("FF8FB8"), 2);
        foreach (var x in new[] { -36, 0, 36 }) canvas.CakeCandle(x, -151, 32, Hex("4FC3DC"));
        foreach (var x in new[] { -82, 82 }) canvas.Thing("strawberry", x, -110, 42);
    }

    /// <summary>Its upper layer has slid into the lower one, with the last candle on it.</summary>
    static void SunkenCake(SKCanvas canvas)
    {
        // The tilted upper layer and its candle come first; the front of the lower layer then
        // covers their foot, and that is what makes them look sunk.
        using (canvas.At(2, -46, turn: 17))
        {
            Layer(canvas, 0, 108, 58, Chocolate);
            using SKPath candle = Svg("M-6-60Q-8-82 6-92T14-116"), wick = Svg("M14-118Q15-126 21-129");
            canvas.ShapeLine(wick, 4, Ink);
            canvas.ShapeLine(candle, 13, Hex("3A9CC0"));
            using (canvas.At(-2, 0)) canvas.ShapeLine(candle, 6, Hex("B4F0FF"));
        }
        using SKPath front = Svg("M-102-12V-72Q-100-92-80-88Q-46-82-22-52Q6-34 32-54Q58-84 82-82Q102-80 102-62V-12Q0 4-102-12Z"),
            icing = Svg("M-98-64Q-98-88-78-84Q-46-78-22-48Q6-30 32-50Q58-80 82-78Q98-76 98-58");
        canvas.Shape(front, Colors("FFFDF4 FFF0DC E8C4BC"));
        canvas.ShapeLine(icing, 17, Chocolate);
        // The starting points follow the curve of the icing by hand, so that each drip hangs from
        // it. Change the path and these must change too.
        foreach (var (x, y, length) in ((int, int, int)[])[(-96, -66, 28), (-74, -80, 20), (-48, -68, 34), (-18, -44, 12), (12, -40, 20), (42, -60, 16), (68, -76, 36), (95, -62, 22)])
            canvas.Straight(x, y, x, y + length, 17, Chocolate);
        using (canvas.At(-2, -4)) canvas.ShapeLine(icing, 4, Chocolate.Lighter(0.4f));
        // Six of the nine swirls of the fresh cake are left: those at -24, 0 and 48 are missing,
        // and most of the crumbs below lie in their gaps.
        foreach (var x in (int[])[-96, -72, -48, 24, 72, 96]) canvas.IcingSwirl(x, -6, 25, 22, Cream, 2);
        using (canvas.At(-72, -88, turn: -12)) canvas.IcingSwirl(0, 0, 46, 38, Cream, 2);
        foreach (var (x, y, size) in ((int, int, int)[])[(-20, -4, 8), (-6, 1, 5), (46, 0, 7), (56, -6, 4), (4, -7, 6), (-112, 6, 5), (112, 8, 6), (98, 11, 4)])
            canvas.Ball(x, y, size, Hex("FFD08A"), Hex("B8703C"));
    }

    /// <summary>
    /// Centred on x 0, with foot as its lower edge. The coat of icing stands out by 4 at the sides
    /// and 5 at the top.
    /// </summary>
    static void Layer(SKCanvas canvas, float foot, float width, float height, SKColor icing)
    {
        var box = new SKRect(-width / 2, foot - height, width / 2, foot);
        canvas.Box(box, 12, Colors("FFFDF4 FFF0DC E8C4BC"));
        using var coat = new SKPathBuilder();
        coat.AddRoundRect(new(box.Left - 4, box.Top - 5, box.Right + 4, box.Top + height * 0.36f), 13, 13);
        var drips = 7;
        for (var i = 0; i < drips; i++)
        {
            var x = box.Left - 4 + (width + 8) / drips * i;
            // The term i * 5 % 3 runs 0, 2, 1, 0, 2, 1, 0, so the drips look uneven but are the
            // same each time. For a height of 82 they reach down about 37, 58 and 48. All share
            // one path with the coat, so no seams show and one gradient runs over the whole.
            coat.AddRoundRect(new(x, box.Top, x + (width + 8) / drips, box.Top + height * (0.45f + i * 5 % 3 * 0.13f)), 12, 12);
        }
        using var iced = coat.Detach();
        canvas.Shape(iced, icing.Lighter(0.25f), icing);
        canvas.Oval(-width * 0.24f, box.Top + 7, width * 0.18f, 4, White.WithAlpha(170), blur: 1);
    }

    /// <summary>A carousel for one, on a biscuit.</summary>
    static void Horse(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(8, 8, 92, 18, Hex("2C7C7C", 130), blur: 6);
        // The base and the horse fade in separate scopes, one after the other, so the effect is
        // never laid on twice.
        using (canvas.Fading(isWorn))
        {
            // From the lowest plate to the highest, each covering the back of the one before, so
            // that only its front edge is left to see.
            foreach (var (down, half, color) in new[] { (8, 87, Hex("D08848")), (2, 87, Hex("FFD9A0")), (-5, 83, Lilac), (-9, 79, Lilac.Lighter(0.5f)) })
                canvas.Oval(0, down, half, half * 0.18f, color);
            // Worn, the parasol has no cloth.
            canvas.Parasol(0, -14, 160, Hex("FFB43E"), hasCloth: !isWorn, lean: 0, hasShadow: false);
        }
        using var horse = canvas.At(0, -10, scale: 0.86f);
        using var faded = canvas.Fading(isWorn);
        canvas.CarouselHorse(isWorn, Colors("8CF0DC 2FB4A8"));
    }

    /// <summary>Nothing is good enough for it, not even the cushion.</summary>
    static void Doughnut(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(7, -2, 104, 12, Shadow.WithAlpha(130), blur: 5);
        if (isWorn)
        {
            StaleRing(canvas);
            return;
        }
        canvas.VelvetCushion(98, Lilac);
        using var place = canvas.At(0, -98, scale: 0.94f);
        // The hole runs against the outer ring, which is what keeps it open under the usual
        // winding fill; the icing does the same. Its hole is about five units larger all round, so
        // a rim of dough shows as lips.
        using var dough = Svg("M-80 0A80 76 0 1 0 80 0A80 76 0 1 0-80 0ZM-20 26A20 17 0 1 1 20 26A20 17 0 1 1-20 26Z");
        canvas.Shape(dough, Colors("FFE0A4 EFAE68 B86C4C"));
        using var icing = Svg("M-73-6C-75-46-42-71 0-71S75-46 73-6C75 22 60 20 55 36S34 44 26 56S-2 50-12 60S-36 48-43 40S-71 24-73-6Z" +
            "M-25 25A25 22 0 1 0 25 25A25 22 0 1 0-25 25Z");
        canvas.Shape(icing, Colors("FFA0CC F25C9C C4387C"));
        canvas.Oval(-34, -56, 24, 6, White.WithAlpha(190), blur: 2);
        // The slant and the colour both go by threes: white slopes down, yellow lies flat, and
        // blue slopes up.
        foreach (var (i, (x, y)) in new[] { (-58, -14), (-48, 22), (2, -60), (56, 14), (40, 40), (-22, 50), (62, -16), (-8, -42) }.Index())
            canvas.Straight(x - 5, y - 4 + i % 3 * 4, x + 5, y + 4 - i % 3 * 4, 7, Sugar[i % Sugar.Length]);
        FussyFace(canvas);
    }

    /// <summary>Somebody ate half of it, and forgot the rest on its tray.</summary>
    static void StaleRing(SKCanvas canvas)
    {
        canvas.Oval(0, -3, 104, 17, Hex("6A5A7C"));
        canvas.Oval(0, -8, 104, 17, Hex("B8A8C4"));
        canvas.Oval(0, -8, 92, 13, Hex("85769A"));
        canvas.Oval(4, -8, 84, 9, Shadow.WithAlpha(150), blur: 4);
        using var stale = canvas.Weathered(true);
        // The crumbs lie on the tray, so they come before the clip that would cut them off.
        foreach (var (x, y, size) in ((int, int, int)[])[(-2, -6, 7), (14, -2, 5), (-18, -1, 4), (92, 2, 5)]) canvas.Ball(x, y, size, Hex("FFD08A"), Hex("B8703C"));
        using var place = canvas.At(0, -14, -3);
        using SKPath ring = Svg("M-80 0A80 76 0 1 0 80 0A80 76 0 1 0-80 0ZM-30 4A30 27 0 1 1 30 4A30 27 0 1 1-30 4Z"),
            bites = Svg("M-110 6Q-92-10-74 4Q-54-14-36 2H20Q34-22 52-16Q60-34 78-26Q90-38 110-34V110H-110Z"),
            icing = Svg("M-70-4C-72-46-40-66 0-66S72-46 70-4C70 18 58 14 54 28S36 36 28 46S-4 40-14 52S-36 40-44 32S-68 20-70-4ZM-37 2A37 34 0 1 0 37 2A37 34 0 1 0-37 2Z");
        // Takes away the lower part, in the tilted space of the ring. It holds to the end of the
        // method, so the icing, the cracks and the sprinkles break off along the same edge.
        canvas.ClipPath(bites, SKClipOperation.Difference, antialias: true);
        canvas.Shape(ring, Colors("FFDCA0 E4A468 A0624C"));
        canvas.Shape(icing, Colors("F8A4C8 D0608C"));
        using var cracks = Svg("M-68-12L-56-4L-50-16M-18-66L-14-52L-22-44M24-64L20-50L30-42");
        canvas.ShapeLine(cracks, 4, Hex("7A3450", 190));
        foreach (var (x, y, turn) in ((int, int, int)[])[(-54, -24, 40), (-34, -50, -20), (44, -40, 70)])
            using (canvas.At(x, y, turn)) canvas.Straight(-5, 0, 5, 0, 7, White);
    }

    /// <summary>The hole is its mouth.</summary>
    static void FussyFace(SKCanvas canvas)
    {
        // Both pupils are shifted the same way, right and down, so that the eyes look in one
        // direction instead of squinting.
        foreach (var side in new[] { -30, 30 })
        {
            canvas.Disc(side, -16, 15, White);
            canvas.Disc(side + 4, -12, 8, Hex("3A1C30"));
            canvas.Disc(side + 1, -15, 3, White);
        }
        // The lids have a radius of 16 against 15 for the eyes, so no white shows above them.
        using var lids = Svg("M-46-18A16 16 0 0 1-14-18ZM14-18A16 16 0 0 1 46-18Z");
        canvas.Shape(lids, Hex("D8488C"));
        canvas.OvalLine(30, -16, 19, 19, 5, Hex("FFD25A"));
        using var brows = Svg("M-46-40L-18-34M14-46Q32-56 48-42");
        canvas.ShapeLine(brows, 6, Hex("4A2030"));
    }

    static void StrawberrySwirl(SKCanvas canvas, bool isWorn)
    {
        // The numbers below are in a space where the foot is at (825, 1250); this shift brings
        // that point to (0, 0), as Put expects. The shadow at (832, 1250) lands at (7, 0).
        using var place = canvas.At(-825, -1250);
        canvas.Oval(832, 1250, 52, 8, Shadow.WithAlpha(120), blur: 5);
        if (isWorn)
        {
            using var puddle = Svg(
                "M750 1238C746 1216 776 1226 790 1212S850 1204 868 1216S906 1226 894 1242S850 1252 826 1254S754 1256 750 1238Z");
            canvas.Shape(puddle, Pink.Mix(Shadow, 0.1f), Pink.Mix(Shadow, 0.3f));
            canvas.Oval(774, 1236, 10, 4, White.WithAlpha(190));
            using (canvas.Weathered(isWorn))
            using (canvas.At(828, 1146, 176)) Cone(canvas);
            return;
        }
        using (canvas.At(825, 1250)) Cone(canvas);
        canvas.IcingSwirl(825, 1172, 132, 108, Hex("F23E5E"), 4);
        using (var cream = Svg("M768 1162Q828 1176 880 1150M780 1138Q828 1150 870 1126M794 1114Q828 1124 858 1104"))
            canvas.ShapeLine(cream, 9, Hex("FFF3E2"));
        canvas.Thing("strawberry", 836, 1070, 40, 14);
    }

    static void Cone(SKCanvas canvas)
    {
        // The tip is at y 0 and the mouth at -88, so callers place it by its lower end.
        using var cone = Svg("M-50-88H50L44-62H36L26 0H-26L-36-62H-44Z");
        canvas.RoundedShape(cone, 6, Colors("FFD594 EBA65C B8683C"));
        using var clip = canvas.Inside(cone);
        // The crossing lines overshoot both sides and are cut by the clip. They start at -62,
        // below the rim, which stays smooth.
        for (var x = -90; x < 60; x += 20)
        {
            canvas.Straight(x, -62, x + 50, 0, 3, Hex("A85C3C", 130));
            canvas.Straight(x + 50, -62, x, 0, 3, Hex("A85C3C", 130));
        }
    }

    /// <summary>The one with pickles: until Hugo dares to, they are in their jar, and it is plain.</summary>
    static void Cupcake(SKCanvas canvas, bool isWorn)
    {
        // The foot is at (500, 1432) in the numbers below, and Paper and Pickles rely on the same
        // space.
        using var place = canvas.At(-500, -1432);
        canvas.Oval(508, 1432, 84, 11, Shadow.WithAlpha(120), blur: 6);
        if (isWorn)
        {
            PlainCupcake(canvas);
            return;
        }
        // The cape and the icing come first, so that the paper cup covers their lower edges; the
        // face is then drawn on the paper.
        Pickles(canvas);
        Paper(canvas);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(500 + side * 24, 1384, 8, 11, Hex("24206A"));
            canvas.Disc(497 + side * 24, 1380, 3, White);
            canvas.Straight(500 + side * 14, 1368, 500 + side * 38, 1360, 6, Hex("24206A"));
        }
        using var smile = Svg("M486 1402Q502 1416 518 1398");
        canvas.ShapeLine(smile, 5, Hex("24206A"));
    }

    static void Paper(SKCanvas canvas)
    {
        using var paper = Svg(
            "M408 1344l12 8 12-8 12 10 12-8 14 10 14-9 16 10 16-10 14 9 14-10 12 8 12-10 12 8 12-8L566 1428Q500 1442 434 1428Z");
        canvas.RoundedShape(paper, 8, Colors("9CE0FF 4A9CF0 3A5AC4"));
        using var clip = canvas.Inside(paper);
        // The pleats narrow with the cup, from 85 on each side at the top to 60 at the bottom, and
        // the clip trims their ends.
        for (var pleat = -5; pleat <= 5; pleat++) canvas.Straight(500 + pleat * 17, 1340, 500 + pleat * 12, 1440, 5, Hex("2A3C9A", 70));
    }

    /// <summary>It hardly rose, and it sleeps.</summary>
    static void PlainCupcake(SKCanvas canvas)
    {
        // Covers the jar as well as the cupcake, and the jar is drawn first, so it stands behind.
        using var stale = canvas.Weathered(true);
        using (canvas.At(584, 1434, 4, 0.74f)) PickleJar(canvas);
        using var place = canvas.At(452, 1436, -3, 0.76f);
        // Brings the cup's own foot, (500, 1434), to the point set above, so that the tilt and the
        // scale turn about the foot instead of flinging the drawing far away.
        canvas.Translate(-500, -1434);
        canvas.Soft("M412 1352Q400 1322 436 1310Q470 1284 520 1296Q574 1300 590 1330Q600 1344 588 1352Q500 1376 412 1352Z", Hex("FFDC98"), 14);
        Paper(canvas);
        using var sleep = Svg("M462 1384Q476 1396 490 1384M512 1384Q526 1396 540 1384M492 1412Q502 1406 512 1412");
        canvas.ShapeLine(sleep, 6, Hex("24206A"));
    }

    static void Pickles(SKCanvas canvas)
    {
        // From back to front: the cape, the icing, the sprinkles, the slices, and the pickle near
        // the top of the swirl.
        using var cape = Svg("M430 1330Q392 1380 384 1432Q410 1420 430 1432L500 1340L570 1432Q590 1420 616 1432Q608 1380 570 1330Z");
        canvas.RoundedShape(cape, 6, Cherry, Cherry.Mix(Shadow, 0.35f));
        canvas.IcingSwirl(500, 1358, 190, 140, Hex("FFC2DC"), 3);
        foreach (var (i, (x, y)) in new[] { (430, 1342), (476, 1338), (550, 1336), (574, 1338), (446, 1284), (506, 1298), (552, 1282), (480, 1252), (528, 1246) }.Index())
            using (canvas.At(x, y, i * 50)) canvas.Straight(-5, 0, 5, 0, 5.5f, Sugar[i % Sugar.Length]);
        foreach (var (x, y, turn) in new[] { (446, 1314, -16), (512, 1322, 6), (562, 1300, 20) }) PickleSlice(canvas, x, y, turn);
        BravePickle(canvas, 502, 1216);
    }

    /// <summary>Crisp and juicy, like a slice of lime.</summary>
    static void PickleSlice(SKCanvas canvas, float x, float y, float turn)
    {
        using var slice = canvas.At(x, y, turn);
        canvas.Disc(2, 5, 23, Hex("A83A78", 110));
        canvas.Disc(0, 0, 23, Hex("6FD24A"), Hex("2E9E4A"));
        canvas.Disc(0, 0, 18.5f, Hex("FAFFD8"), Hex("D2F590"));
        // One seed is drawn six times, 60 degrees apart, each 10 from the middle.
        for (var part = 0; part < 6; part++)
        {
            using var seed = canvas.At(0, 0, part * 60);
            canvas.Oval(0, -10, 3, 5, Hex("8EDB58"));
        }
        canvas.Oval(-8, -13, 6, 2.6f, White.WithAlpha(220));
    }

    /// <summary>Where others have a cherry.</summary>
    static void BravePickle(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: 12);
        // Drawn before the body, so the shadow stays on the icing.
        canvas.Oval(-4, 34, 24, 7, Hex("B83A78", 130), blur: 4);
        canvas.Soft("M-19 28Q-28-4-17-30Q0-48 17-30Q28-4 19 28Q0 44-19 28Z", Hex("62D048"), 7);
        foreach (var (bumpX, bumpY) in new[] { (9, -30), (16, -12), (15, 18), (-13, 22), (2, 29) }) canvas.Disc(bumpX, bumpY, 2.6f, Hex("B6F57C"));
        canvas.Oval(-12, -18, 4, 11, White.WithAlpha(200), blur: 1);
        foreach (var side in new[] { -8, 8 })
        {
            canvas.Oval(side, -4, 4, 5.4f, Hex("1E4A3A"));
            canvas.Disc(side - 1.2f, -6, 1.6f, White);
        }
        using var smile = Svg("M-6 7Q0 14 6 7");
        canvas.ShapeLine(smile, 3, Hex("1E4A3A"));
    }

    static void PickleJar(SKCanvas canvas)
    {
        // The cucumbers come before the glass, whose colours are half clear, so they are seen
        // through it. The lid comes last and overlaps the glass by four.
        foreach (var (x, turn) in new[] { (-24, -34), (2, -28), (26, -40) }) canvas.Thing("cucumber", x, -62, 92, turn);
        canvas.Box(new(-58, -130, 58, 0), 22, Hex("F4FFF0", 210), Hex("B8E8A0", 170), Hex("5A9C5A", 200));
        canvas.Box(new(-46, -112, -36, -40), 5, White.WithAlpha(190));
        canvas.Box(new(-52, -152, 52, -126), 9, Colors("FF7A6A C83A4A"));
    }
}
