/*
 * Builds a pier over a bay that has run dry, where mended things bring the water back. DrawLand
 * paints what stays, from far to near: sky, headland, beach, the empty bay, the far sea, the pier
 * and the dunes. The ship, the dolphin and the canoe call Tide when they are mended, which paints
 * the bay's water and keeps their part of it. Bay, Sea and the measures of the jetty are shared
 * between land and things, so that the pieces meet along the same lines. Movements adds what
 * turns, sways and glints.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A bay at low tide, and a pier over dry sand. The land never changes, so the sea comes with the things: each brings its own
/// piece of it, and together they fill the bay.
/// </summary>
sealed class SunnyPier : Place
{
    /// <summary>
    /// The wheel's foot is 34 above the deck, at 742, and the blocks in PierWheel fill that gap.
    /// HighWater divides the jetty into a dry and a drowned part, for Pier and Tide alike.
    /// </summary>
    const float Horizon = 560, Deck = 776, HighWater = 846, PierEnd = 446, WheelX = 680, WheelFoot = Deck - 34, WheelRadius = 184, CrabX = 250, CrabFoot = 1508;

    /// <summary>Wet sand while the sea is late, water when it has come.</summary>
    const string Bay = "M-40 680V802Q122 802 134 880Q144 1000 340 1062T640 1120Q806 1102 898 1000Q925 856 1120 850V680Z";

    /// <summary>What never dries.</summary>
    const string Sea = "M-40 500H1120V852Q1010 862 962 890Q900 858 830 856T600 850T330 812Q200 802 122 846Q96 804-40 806Z";

    /// <summary>
    /// Water spreads these from the horizon at 560 down to 1130, whatever shape it fills, so Sea
    /// and Bay have the same colour at the same height.
    /// </summary>
    static readonly SKColor[] SeaColors = Colors("A9E6F2 43B5E4 1F9FD4 22B6CE 5AD6CC A8EED6");

    static readonly SKColor Coral = Hex("FF6F5E"), Teal = Hex("35BDB4"), Sand = Hex("FBDD9E");

    public SunnyPier()
    {
        Object(6, new(470, 288, 890, 786), PierWheel);
        Object(8, new(163, 560, 545, 1010), BraveBiscuit);
        Object(7, new(578, 830, 918, 1040), Dolphin);
        Object(5, new(428, 975, 712, 1125), Canoe);
        Object(2, new(440, 1130, 640, 1300), SingingShell, price: new(625, 1092)); // else it points at the canoe
        Object(3, new(165, 1015, 405, 1345), VanillaCone);
        Object(1, new(670, 1110, 916, 1390), LazySpot);
        Object(4, new(165, 1350, 345, 1515), Crab);
        // Movements uses the numbers 6 and 4 again, to join the tubs to the wheel and the flag to
        // the crab.
        Movements();
    }

    public override SKPoint[] Feet => [new(475, 1512), new(668, 1512)];

    void Movements()
    {
        // 184 / 100 * 1.12 is about 2.06. Box and drawing share this size, so a tub has room for
        // 37 to either side of its point, 29 above and 62 below.
        const float size = WheelRadius / 100 * 1.12f;
        // These are the same three values that PierWheel gives to BigWheel, so the tubs go round
        // the hub that is drawn there.
        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(6, hub, rim, BigWheelArt.Cabins, new(-18 * size, -14 * size, 18 * size, 30 * size), (canvas, i) =>
        {
            canvas.Scale(size);
            canvas.Tub(i);
        });
        Glints(0, 46, (70, 640), (230, 606), (420, 690), (980, 640), (1030, 606), (360, 590));
        // The pivot, (294, 1454), is worked out from the crab's place, but the box is in plain
        // numbers. If the crab moves, the box has to be changed by hand.
        Moving(4, new(284, 1326, 388, 1470), Motion.Sway(new(CrabX + 44, CrabFoot - 54), 9, 1.6f), GreenFlag);
    }

    public override void DrawLand(SKCanvas canvas)
    {
        // The order matters: the dry bay in Flats begins at 680, and FarSea has to cover its upper
        // part. The pier follows, since its last posts stand in that sea.
        Sky(canvas);
        Headland(canvas);
        Beach(canvas);
        Flats(canvas);
        FarSea(canvas);
        Pier(canvas);
        canvas.SandWay("M560 2260Q640 1900 760 1740T1180 1330", 0.118f, Horizon);
        Dunes(canvas);
    }

    /// <summary>Everybody who owns a boat is out on the water.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, size, color) in ((int, int, float, string)[])
        [
            (60, 618, 0.5f, "FFB84A"), (470, 606, 0.4f, "FF8FB4"), (985, 604, 0.45f, "35BDB4"), (130, 676, 0.8f, "6F8CF0"),
            (1020, 668, 0.7f, "FF6F5E"), (420, 650, 0.6f, "FFD23E"),
        ])
            Dinghy(canvas, x, y, size, Hex(color));
        // The pole stands at x 980, where both strings of flags meet at 234, and its top is 6
        // higher.
        canvas.Rod(980, Deck - 30, 980, 228, 11, Hex("FFF3E0"));
        canvas.SignalFlags(new(-30, 196), new(980, 234), 30); // above the wheel
        canvas.SignalFlags(new(980, 234), new(1130, 200), 10);
        foreach (var (x, y, size) in ((int, int, int)[])[(1034, 1352, 130), (926, 1442, 160)]) canvas.Lamp(x, y, size);
    }

    static void Dinghy(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var place = canvas.At(x, y, 3, size);
        canvas.Oval(4, 8, 44, 7, Hex("0D6E9E", 110), blur: 4);
        using SKPath sail = Svg("M-4-92Q-42-50-40-14H-4Z"), jib = Svg("M4-86Q40-40 36-14H4Z");
        using var hull = Svg("M-44-10H46Q36 10 22 10H-26Q-40 8-44-10Z");
        canvas.Shape(sail, color.Lighter(0.4f), color);
        canvas.Shape(jib, White, Hex("FFE2C8"));
        canvas.Shape(hull, White, Hex("F0B890"));
    }

    static void Sky(SKCanvas canvas)
    {
        // The sky goes 40 past the horizon, and two of the clouds have their feet at 590 and 584,
        // which is below it too. FarSea later covers what lies under 560, so they rise from behind
        // the water.
        canvas.Backcloth(-60, Horizon + 40, Colors("2478E6 3E9CF2 78CDF8 BCE9F6 FFE6C8"));
        canvas.Glow(130, 130, 760, Hex("FFFFFF", 230), Hex("FFF6EA", 110), Hex("FFE9D8", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(1010, 330, 380), (250, 340, 260), (1010, 590, 400), (470, 584, 260)])
            canvas.Cumulus(x, foot, width);
        foreach (var (x, y, size) in ((int, int, float)[])[(330, 392, 1), (396, 350, 0.7f), (280, 344, 0.55f)]) Gull(canvas, x, y, size);
    }

    static void Gull(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, -6, size);
        using var wings = Svg("M-34-8Q-16-22 0 0Q16-22 34-8Q16-12 0 9Q-16-12-34-8Z");
        canvas.Shape(wings, White, Hex("C3CDEE"));
    }

    static void Headland(SKCanvas canvas)
    {
        using var far = Svg("M-20 460Q80 430 170 474T340 530T500 566H-20Z");
        canvas.Shape(far, Hex("A8D6E6"), Hex("8CC6DA"));
        using var near = Svg("M-20 490Q60 470 130 512T290 540T400 568H-20Z");
        canvas.Shape(near, Hex("A4DCA6"), Hex("6CBBA4"));
        SKColor[] roofs = [Coral, Hex("FFB84A"), Hex("FF8FA8")];
        // The houses go right by 24 and down by 5, and i % 3 adds 0, 7 or 14 to break up the row:
        // their feet lie at 524, 536, 548, 539, 551, 563 and 554. The same remainder picks the
        // roof.
        for (var i = 0; i < 7; i++) House(canvas, 150 + i * 24, 524 + i * 5 + i % 3 * 7, roofs[i % 3]);
        canvas.Box(new(359, 476, 375, 556), 4, White, Hex("FFDCC8"));
        canvas.Box(new(359, 500, 375, 516), 0, Coral);
        canvas.Box(new(356, 470, 378, 478), 3, Coral);
        canvas.Disc(367, 464, 8, Hex("FFFBD8"), Hex("FFC94A"));
    }

    static void House(SKCanvas canvas, float x, float y, SKColor roof)
    {
        canvas.Box(new(x - 9, y - 16, x + 9, y), 1, White, Hex("FFE2C8"));
        using var gable = Svg($"M{x - 12} {y - 14}L{x} {y - 27}L{x + 12} {y - 14}Z");
        canvas.RoundedShape(gable, 2, roof.Lighter(0.25f), roof);
    }

    static void Beach(SKCanvas canvas)
    {
        using var paint = Strokes.Fill(800, 2100, Colors("FFE6B4 FFE0A6 FFD08C F6B574 E2906A"));
        canvas.DrawRect(0, 770, 1080, SceneFrame.Bottom - 770, paint);
        // The seed is fixed, so the same ridges come out at each drawing.
        var chance = new Random(8);
        for (var i = 0; i < 26; i++)
        {
            float x = chance.Next(1080), y = 1150 + i * 38, half = 120 + i * 6;
            // A light oval with a dark one under it makes a ridge. The ridges grow towards the
            // viewer, from a half width of 120 at y 1150 to 270 at y 2100.
            canvas.Oval(x, y, half, half * 0.13f, Hex("FFF6D0", 90), blur: 12);
            canvas.Oval(x + 30, y + half * 0.22f, half, half * 0.1f, Hex("C8705E", 34), blur: 12);
        }
    }

    static void Flats(SKCanvas canvas)
    {
        using var bay = Svg(Bay);
        // The strokes come before the fill, which hides their inner halves. Of the 60 a rim of 30
        // stays, as damp sand around the bay.
        canvas.ShapeLine(bay, 60, Hex("D99A7C", 120), blur: 14);
        canvas.ShapeLine(bay, 12, Hex("FFF6DC", 200), blur: 2);
        canvas.Shape(bay, Colors("D09A88 DDAA8C EDC29A"));
        using var clip = canvas.Inside(bay);
        // Now the clip hides the outer half instead, so this stroke darkens the bay just inside
        // its rim.
        canvas.ShapeLine(bay, 40, Hex("8E5468", 90), blur: 12);
        var chance = new Random(5);
        for (var i = 0; i < 130; i++)
        {
            // Runs from 0 to just under 1. It takes the ripples from y 815 down to about 1113 and
            // widens them from 20 to nearly 60, so that the bay lies flat and comes nearer.
            var nearness = i / 130f;
            float x = chance.Next(1080), y = 815 + 300 * nearness, half = 20 + 40 * nearness;
            canvas.Oval(x, y, half, 2 + 2 * nearness, Hex("FFF0D0", 90));
            canvas.Oval(x + 6, y + 5 + 2 * nearness, half, 2 + 2 * nearness, Hex("8E5468", 50));
        }
        foreach (var (x, y, half) in ((int, int, int)[])[(610, 905, 70), (840, 1040, 60), (240, 1020, 46), (440, 1056, 40)])
            Puddle(canvas, x, y, half);
    }

    static void Puddle(SKCanvas canvas, float x, float y, float half)
    {
        // The heights are about 0.24 of the widths, as a round puddle looks when seen from the
        // side. The pale rim goes first and is 5 wider than the water.
        canvas.Oval(x, y + 3, half + 5, half * 0.24f + 3, Hex("FFF0D0", 170));
        canvas.Oval(x, y, half, half * 0.24f, Hex("7FCFE0"));
        canvas.Oval(x - half * 0.2f, y - half * 0.06f, half * 0.6f, half * 0.1f, Hex("D8F6F4"));
    }

    static void FarSea(SKCanvas canvas)
    {
        // Sea starts at 500, but the clip starts at the horizon. So the foam that Water puts along
        // the upper side is cut away, and the horizon stays a plain line.
        using var view = canvas.Inside(new SKRect(0, Horizon, 1080, 900));
        using var sea = Svg(Sea);
        Water(canvas, sea);
        canvas.Glow(130, Horizon, 220, Hex("FFFBEA", 200));
    }

    /// <summary>Its last posts stand where the sea never leaves.</summary>
    static void Pier(SKCanvas canvas)
    {
        using SKPath sea = Svg(Sea), dry = JettyArt.JettyAbove(PierEnd, 1100, Deck, HighWater), below = Polygon(new(946, 824), new(1100, 824), new(1100, 910), new(946, 910));
        // What Difference leaves is the strip under the right end of the pier, without the dry
        // part of the jetty: there the posts stand in water. The jetty is painted without that
        // strip, and PostsInWater fills it below.
        using (var drowned = below.Op(dry, SKPathOp.Difference))
        using (canvas.At(0, 0))
        {
            // At(0, 0) moves nothing. It is there so that this clip ends with the block.
            canvas.ClipPath(drowned, SKClipOperation.Difference, antialias: true);
            canvas.Jetty(PierEnd, 1100, Deck, 884);
        }
        using var view = canvas.Inside(below);
        // The clips add up: what is left lies in the strip, within the sea, and outside the dry
        // jetty.
        canvas.ClipPath(sea, antialias: true);
        canvas.ClipPath(dry, SKClipOperation.Difference, antialias: true);
        canvas.PostsInWater(PierEnd, 1100, HighWater);
    }

    /// <summary>All water has its colour from its distance, so that its pieces become one.</summary>
    static void Water(SKCanvas canvas, SKPath water)
    {
        // Half of a stroke falls outside the shape and stays: a dark wet rim of 15, and on it 6.5
        // of foam. The fill then covers the inner halves, and the last stroke, under the clip,
        // lightens the shallows along the shore.
        canvas.ShapeLine(water, 30, Hex("9A5F6E", 70), blur: 6);
        canvas.ShapeLine(water, 13, Hex("FFFFFF", 240));
        using (var paint = Strokes.Fill(Horizon, 1130, SeaColors)) canvas.DrawPath(water, paint);
        using var clip = canvas.Inside(water);
        canvas.ShapeLine(water, 50, Hex("D8FFF0", 120), blur: 11);
        // One glint to 6000 square units of the surrounding box, not of the shape itself. For Bay,
        // about 1160 by 444, that makes some 85.
        WaterArt.Glitter(canvas, water.Bounds, (int)(water.Bounds.Width * water.Bounds.Height / 6000));
    }

    static void Dunes(SKCanvas canvas)
    {
        // One Random goes from plant to plant, so a new or moved entry can change the look of
        // those after it. The fixed seed makes the dunes the same at each drawing.
        var chance = new Random(6);
        foreach (var (x, y, size) in ((int, int, int)[])
        [
            (50, 880, 60), (10, 950, 80), (70, 1030, 70), (90, 1330, 90), (20, 1440, 120), (1066, 950, 76), (1010, 1010, 56), (1074, 1190, 110), (1000, 1236, 70), (230, 1620, 110),
        ])
            canvas.Tussock(x, y, size, chance);
        foreach (var (x, y, size) in ((int, int, int)[])
        [
            (10, 1640, 230), (1075, 1660, 220), (120, 1750, 250), (1040, 1830, 300), (10, 1890, 360), (240, 2030, 340),
            (1000, 2060, 330), (40, 2200, 420),
        ])
            canvas.Shrub(x, y, size, Hex("C2E67C"), Hex("24796A"), "hibiscus", chance);
        foreach (var (x, y, turn) in ((int, int, int)[])[(420, 1650, 10), (480, 1830, 60)]) Starfish(canvas, x, y, turn);
        // The track goes left from 724 to 318 in steps of 58. The sine bends it, and i % 2 * 26
        // puts the feet beside each other in turn: step 1 falls on about (666, 1630).
        for (var i = 0; i < 8; i++) Footprint(canvas, 724 - i * 58, 1590 + 22 * MathF.Sin(i * 0.7f) + i % 2 * 26);
    }

    static void Footprint(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -6);
        canvas.Oval(0, 2, 17, 8, Hex("FFF3D0", 150));
        canvas.Oval(0, 0, 16, 7, Hex("B8645E", 90));
        canvas.Oval(-22, 0, 7, 6, Hex("B8645E", 90));
    }

    static void Starfish(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        using var star = Star(0, 0, 24, 0.42f);
        // The same star, moved by (3, 7), serves as its shadow, so it has to come first.
        using (canvas.At(3, 7)) canvas.RoundedShape(star, 14, Hex("7A3F5A", 70));
        canvas.RoundedShape(star, 14, Hex("FFB08A"), Coral);
        for (var i = 0; i < 5; i++)
        {
            // The dots are 72 degrees apart, and taking 90 away puts the first one straight up, so
            // they sit on the arms.
            var dot = OnCircle(0, 0, 12, i * 72 - 90);
            canvas.Disc(dot.X, dot.Y, 2.6f, Hex("FFE6C8"));
        }
    }

    static void PierWheel(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut) foreach (var x in new[] { 466, 900 }) canvas.Lamp(x, Deck - 26, 150);
        // The wheel is drawn as a turning one in both states, since Movements sets its tubs in
        // motion apart from it.
        canvas.BigWheel(WheelX, WheelFoot, WheelRadius, wornOut, isTurning: true);
        foreach (var side in new[] { -136, 136 }) // so that its tubs pass above the planks
        {
            canvas.GroundShadow(WheelX + side, Deck - 8, 28);
            // The blocks come after the wheel and stand in front of its feet: they go from 728 to
            // 768, and the wheel's foot is at 742.
            canvas.Box(new(WheelX + side - 24, WheelFoot - 14, WheelX + side + 24, Deck - 8), 6, wornOut ? Colors("B8A6A8 7C6878") : Colors("FF9A8A E0505C"));
            canvas.Box(new(WheelX + side - 28, WheelFoot - 18, WheelX + side + 28, WheelFoot - 6), 5, wornOut ? Colors("CCBCBC A08C94") : Colors("FFF6E8 F0CFA8"));
        }
    }

    static void BraveBiscuit(SKCanvas canvas, bool wornOut)
    {
        // Bank or tide has to be painted before the ship, so that the hull lies on it.
        if (wornOut) Sandbank(canvas, 345, 972, 215);
        else Tide(canvas, "M118 680H600Q620 780 598 870T560 1010T430 1076H112Q80 900 118 680Z");
        using var place = canvas.At(wornOut ? 356 : 340, wornOut ? 944 : 950, turn: wornOut ? -11 : 2, scale: 1.02f);
        // The lower side of the clip is the waterline. Aground the hull shows down to 60, afloat
        // down to 28, and Ripples puts its foam at that same 28, over the cut.
        using (canvas.Inside(new SKRect(-250, -420, 250, wornOut ? 60 : 28)))
        using (canvas.Weathered(wornOut))
            canvas.SailingShip(Coral, wornOut ? null : "cookie");
        if (!wornOut) Ripples(canvas, 4, 28, 136, Coral);
    }

    static void Dolphin(SKCanvas canvas, bool wornOut)
    {
        // A worn dolphin brings no tide, so the puddle and its rings lie on the dry bay, and
        // nothing below is drawn.
        if (wornOut)
        {
            Puddle(canvas, 770, 984, 116);
            canvas.WaterRings(770, 992, 84);
            return;
        }
        Tide(canvas, "M976 680H570Q530 770 556 850T544 980T690 1102H976Z");
        using (canvas.At(792, 992, scale: 0.95f)) canvas.LeapingDolphin();
        Splash(canvas, 852, 974);
    }

    /// <summary>Where a tail has just left the water.</summary>
    static void Splash(SKCanvas canvas, float x, float y)
    {
        // The rings have the same flatness of 0.24 as the puddles, so they lie on the same level
        // water.
        using var place = canvas.At(x, y);
        foreach (var (half, alpha) in new[] { (58, 130), (38, 200) }) canvas.OvalLine(0, 0, half, half * 0.24f, 4, White.WithAlpha((byte)alpha));
        canvas.Oval(0, -1, 32, 8, White.WithAlpha(220), blur: 3);
        foreach (var (dropX, dropY, radius) in ((int, int, int)[])[(-18, -4, 9), (-5, -8, 11), (10, -5, 9), (21, -2, 6), (-34, -20, 5), (-14, -30, 6), (6, -42, 4), (26, -28, 5)])
            canvas.Ball(dropX, dropY, radius, White, Hex("9CE4F4"));
    }

    static void Canoe(SKCanvas canvas, bool wornOut)
    {
        if (wornOut) Sandbank(canvas, 565, 1084, 140);
        else Tide(canvas, "M376 1060Q420 990 560 992T762 1040V1150H376Z");
        using var place = canvas.At(wornOut ? 565 : 548, 1094, turn: wornOut ? 7 : -2);
        // The canoe doesn't go through Weathered: a dull colour, a seedling and a hole show its
        // wear. Afloat it is cut off at -8, where Ripples begins, and aground 18 lower.
        using (canvas.Inside(new SKRect(-200, -200, 200, wornOut ? 10 : -8)))
            canvas.Canoe(230, wornOut ? Hex("B8968C") : Hex("FFB03E"), wornOut ? "seedling" : null, isHoled: wornOut);
        if (!wornOut) Ripples(canvas, 0, -8, 92, Hex("FFB03E"));
    }

    /// <summary>Where something lies in the water: foam around it, and its colour below.</summary>
    static void Ripples(SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(0, half * 0.16f, half * 0.9f, half * 0.14f, color.Mix(Hex("0D6E9E"), 0.4f).WithAlpha(120), blur: 7);
        canvas.Straight(-half * 0.8f, 20, -half * 0.1f, 20, 5, White.WithAlpha(150));
        canvas.Straight(half * 0.2f, 30, half * 0.9f, 30, 5, White.WithAlpha(120));
        // This stretches the wave sideways alone, so it keeps its height at whatever width: with
        // half at 136 it runs from -156 to 156. It has to come after the strokes above, which are
        // already reckoned from half.
        canvas.Scale(half / 100, 1);
        using var wave = Svg("M-115 4Q-60-5-20 3T60 1T115 4");
        canvas.ShapeLine(wave, 7, White.WithAlpha(230));
    }

    /// <summary>He directs the traffic here. Once he told the tide to stop, and went for ice cream.</summary>
    static void Crab(SKCanvas canvas, bool wornOut)
    {
        if (wornOut)
        {
            Burrow(canvas, CrabX, CrabFoot - 16);
            return;
        }
        using var place = canvas.At(CrabX, CrabFoot);
        // The claw that holds the flag comes from GreenFlag, which uses the same origin, so that
        // the two sway as one.
        canvas.RoundCrab(Hex("FF5E5A"));
        canvas.Soft("M-27-110Q-30-134 0-136Q30-134 27-110Q0-104-27-110Z", White, 6);
        canvas.Soft("M-28-116Q0-108 28-116L32-106Q0-96-32-106Z", Hex("3A6FD0"), 4);
        canvas.Disc(0, -122, 5, GoldThread);
    }

    /// <summary>It says: go.</summary>
    static void GreenFlag(SKCanvas canvas)
    {
        using var place = canvas.At(CrabX, CrabFoot);
        canvas.Limb("M64-92V-156", 7, Hex("FFF3DC"));
        canvas.Soft("M67-156Q82-165 96-156T122-156L119-120Q107-113 94-120T67-120Z", Hex("35C46A"), 6);
        canvas.Disc(64, -159, 6, GoldThread);
        // The claw is drawn after the pole, so that it closes over it.
        canvas.CrabClaw(Hex("FF5E5A"), isRight: true);
    }

    /// <summary>Somebody is still ashamed.</summary>
    static void Burrow(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(6, 8, 72, 22, Hex("9A5F6E", 110), blur: 7);
        canvas.Oval(0, 0, 70, 24, Sand);
        canvas.Oval(0, -4, 46, 15, Hex("5A2F48"));
        foreach (var side in new[] { -16, 16 })
        {
            canvas.Rod(side, -2, side, -28, 7, Hex("F0488A"));
            canvas.Ball(side, -32, 11, White, Hex("E6DCF0"));
            canvas.Disc(side + 3, -33, 5, Ink);
        }
        // The near rim comes last and covers the front of the hole, so the eyes look out from
        // behind it.
        using var lip = Svg("M-52-2Q0 18 52-2Q40 20 0 21T-52-2Z");
        canvas.Shape(lip, Hex("FFE9B8"), Sand);
    }

    static void SingingShell(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Weathered(wornOut))
        using (canvas.At(548, 1290)) canvas.SingingConch(Hex("FF8FBE"), wornOut);
        // Here the bank comes after the shell and buries its foot, unlike those of the ship and
        // the canoe, which lie underneath.
        if (wornOut) Sandbank(canvas, 550, 1290, 82);
        else
            foreach (var (x, y, color) in ((int, int, string)[])[(540, 1146, "FF5E8E"), (600, 1160, "8A5CF0"), (636, 1196, "2E8CE8")])
                Note(canvas, x, y, Hex(color));
    }

    static void Note(SKCanvas canvas, float x, float y, SKColor color)
    {
        using var place = canvas.At(x, y, turn: 8);
        using var flag = Svg("M8 0V-32Q12-20 20-14");
        canvas.ShapeLine(flag, 5, color);
        canvas.Ball(0, 0, 9, color.Lighter(0.4f), color);
    }

    static void VanillaCone(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Weathered(wornOut))
        {
            canvas.Disc(285, 1082, 78, Hex("FFF4DC")); // a sign, before which vanilla shows
            canvas.Disc(285, 1082, 69, Teal.Lighter(0.15f), Teal);
            // When worn, the clip starts at 1104 and leaves just the lower end of the cone. The
            // dove drawn below, at 1082, takes the place of the ice.
            using (canvas.Inside(new SKRect(180, wornOut ? 1104 : 900, 400, 1340))) canvas.Thing("soft-ice-cream", 285, 1084, 150);
            canvas.MarketStall(285, 1340, 205, Teal, isOpen: !wornOut);
        }
        if (wornOut) canvas.Thing("dove", 288, 1082, 76);
        else
            foreach (var (ware, x) in new[] { ("ice-cream", 232), ("shaved-ice", 284), ("ice-cream", 336) })
                canvas.Thing(ware, x, 1234, 52);
    }

    static void LazySpot(SKCanvas canvas, bool wornOut)
    {
        using var faded = canvas.Weathered(wornOut);
        canvas.Parasol(750, 1350, 210, Coral, hasCloth: !wornOut);
        // In both states this small bank hides the foot of the pole, so it has to follow the
        // parasol.
        Sandbank(canvas, 750, 1353, 30);
        canvas.DeckChair(846, 1388, 122, Teal, hasCloth: !wornOut);
    }

    /// <summary>
    /// The sea has come into this part of the bay. Its rims are soft, so that neighbouring parts become one. It must end within
    /// the picture of the thing that brings it: its box, and the margin that <see cref="AreaPiece"/> adds.
    /// </summary>
    static void Tide(SKCanvas canvas, string part)
    {
        using SKPath bay = Svg(Bay), reach = Svg(part);
        // The dry part of the jetty is cut out before the water is painted, so the tide passes
        // behind it. Pier uses the same measures, which keeps the two in line.
        using var jetty = JettyArt.JettyAbove(PierEnd, 1100, Deck, HighWater);
        using var behindJetty = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(jetty, SKClipOperation.Difference, antialias: true);
        // In a layer the water can be cut to shape without touching the beach. The 30 around the
        // part leave room for its soft rim.
        canvas.SaveLayer(reach.Bounds.Inset(-30), null);
        // The whole bay is painted, not just this part, so that the shore, its foam and the
        // colours match those of the neighbouring parts.
        Water(canvas, bay);
        using (canvas.At(0, -30)) canvas.ShapeLine(bay, 5, White.WithAlpha(130)); // the next wave
        canvas.PostsInWater(PierEnd, 1100, HighWater);
        using (var mask = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            // DstIn keeps the water where the mask is filled. The mask has a layer of its own so
            // that the water outside the path goes too: a path drawn straight with DstIn would
            // leave that as it is.
            canvas.SaveLayer(mask);
            // The mask goes from clear at 730 to full at 798, so the new water fades into the far
            // sea, and the blur softens its other sides.
            using var inside = Strokes.Fill(730, 798, White.Clear(), White);
            inside.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8);
            canvas.DrawPath(reach, inside);
            canvas.Restore();
        }
        canvas.Restore();
    }

    static void Sandbank(SKCanvas canvas, float x, float y, float half)
    {
        // The bank is made for a half width of 100 and scaled as a whole, so one of 215 is also
        // 2.15 times as high. y is the height of its two tips, and the ridge rises above it.
        using var place = canvas.At(x, y, scale: half / 100);
        using var bank = Svg("M-100 0Q-70-20 0-17T100 2Q60 24 0 20T-100 0Z");
        canvas.Oval(5, 8, 100, 20, Hex("7A3F5A", 110), blur: 5);
        canvas.Shape(bank, Hex("FFEDC0"), Sand, Hex("E2A878"));
    }
}
