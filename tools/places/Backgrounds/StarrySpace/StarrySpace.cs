/*
 * Paints five backgrounds set in space. For each, All pairs two drawing methods: the first lays a
 * backcloth and builds the landscape, the second adds figures and foreground with no backcloth of
 * its own. The helpers paint what takes several steps, such as the ring halves, the cratered
 * ground, a whale or the comet's tail. Depth is not stored anywhere: it comes from the order of
 * the calls and of the table rows, so to reorder them is to change what hides what.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Far out there are places to be, too: somebody has settled on each of these worlds, and made it a home.</summary>
static class StarrySpace
{
    /// <summary>
    /// Static fields are filled in the order they are written, so the colours below are still empty
    /// while this array is built. The methods are handed over as delegates; one that ran during the
    /// building would paint Gold or Rose as transparent.
    /// </summary>
    public static readonly Background[] All =
    [
        new(OwlsObservatory, OwlAndTelescope),
        new(MoonBeach, GlidingPenguin) { SmallTop = 500 },
        new(CometVillage, RabbitOnComet) { SmallTop = 560 },
        new(NebulaSea, WhaleInMist),
        new(RocketGarden, GuestInSaucer) { SmallTop = 260 },
    ];

    static readonly SKColor Gold = Hex("FFC65C"), Rose = Hex("FF8CB4"), Ice = Hex("8CE4F8"), Lilac = Hex("A88CF0");

    /// <summary>An owl has a moon of its own, with a view of the largest rings of all.</summary>
    static void OwlsObservatory(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1700, Colors("1C1060 3C1C8C 7030A8 B04CA8 7838A4 34207C"));
        canvas.Glow(300, 300, 900, Hex("FF9CC0", 90), Hex("C860D0", 60), Hex("C860D0", 0));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 1500), 150, Hex("FFE8C0"));
        canvas.Moon(950, 1190, 50, -0.8f, Ice);
        // Planet and rings share this tilt. The far half of the rings comes first, the globe
        // covers part of it, and the near half then crosses in front.
        using var tilted = canvas.At(540, 860, -13);
        PlanetRings(canvas, isBehind: true);
        canvas.Planet(0, -40, 330, 4, Colors("FFE09C FFB860 FFD890 F08C58 FFC478 E87464 FFB070 C85C74"));
        PlanetRings(canvas, isBehind: false);
    }

    /// <summary>She teaches there, too. Somebody has an asteroid to herself, and is late.</summary>
    static void OwlAndTelescope(SKCanvas canvas)
    {
        MoonGround(canvas, 1324, Hex("B89CE8"), 5);
        foreach (var (x, y, size) in new[] { (70, 1960, 300), (1040, 1900, 260) }) canvas.Crystals(x, y, size, Lilac, Rose, Hex("C8B0FF"));
        using (canvas.At(616, 1366, scale: 0.82f)) canvas.StarTelescope(false);
        foreach (var (x, size, color) in new[] { (800, 1.6f, Lilac.Lighter(0.2f)), (400, 1.2f, Rose), (240, 1.2f, Ice) })
            using (canvas.At(x, 1370, scale: size)) canvas.LearnedOwl(color);
        ObservatoryDome(canvas);
        canvas.Asteroid(196, 184, 210, Lilac);
        using (canvas.At(196, 184, scale: 1.15f)) canvas.LearnedOwl(Gold);
    }

    /// <summary>A crater has become a bathing lake, and the home planet has come for a dip.</summary>
    static void MoonBeach(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1060, Colors("081448 143078 2C5CA8 5C9CD0 A8D8E8"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 860), 150, Hex("D0F4FC"));
        canvas.Hill(new(960, 36, 1.1f), Hex("D8D0F8"), Hex("9088D0"));
        canvas.Hill(new(1060, 40, 4.4f), Hex("E8DCF8"), Hex("8C80D0"));
        using var lake = Svg("M90 1250C90 1160 330 1130 540 1130S990 1160 990 1250S760 1384 540 1384S90 1340 90 1250Z");
        // The inner half of each line disappears under the water painted afterwards, so the 96
        // wide line leaves a bright bank of about 48, and the 50 wide one a dark edge of 25 next
        // to the water.
        using (canvas.At(0, -12)) canvas.ShapeLine(lake, 96, Hex("FFF8FF"), blur: 6);
        canvas.ShapeLine(lake, 50, Hex("7C6CC4"), blur: 8);
        canvas.Shape(lake, Colors("90ECF0 40BCE4 2C78D0"));
        using (canvas.Inside(lake)) WaterArt.Glitter(canvas, lake.Bounds, 50);
        BathingPlanet(canvas, 540, 1190, 190, waterline: 1290);
    }

    /// <summary>Half of it is under water, and it has forgotten all its worries.</summary>
    static void BathingPlanet(SKCanvas canvas, float x, float y, float radius, float waterline)
    {
        // The clip ends in a curve that sags by half of the 80: with a waterline of 1290 it cuts
        // the planet at 1330 in the middle, and the last 50 units down to 1380 stay hidden.
        using (var dry = Svg($"M{x - 2 * radius} {y - 2 * radius}H{x + 2 * radius}V{waterline}Q{x} {waterline + 80} {x - 2 * radius} {waterline}Z"))
        using (canvas.Inside(dry))
        {
            canvas.GardenPlanet(x, y, radius, -16);
            // The patch and the face follow x and y but not radius: their sizes are fixed, and
            // have to be changed along with it.
            canvas.Oval(x, y + 26, 132, 52, Hex("5CC8F0", 220), blur: 18);
            canvas.SmilingFace(x, y + 12, 1.2f, Hex("1C3C84"), isAsleep: true);
        }
        // With that same waterline the first ripple dips to 1327, and being 9 wide it covers the
        // cut edge there. The others reach further out and are fainter.
        foreach (var (wider, alpha) in new[] { (0, 230), (44, 150), (96, 90) })
            canvas.Curve($"M{x - radius * 0.9f - wider} {waterline - 2}Q{x} {waterline + 76 + wider * 0.5f} {x + radius * 0.9f + wider} {waterline - 2}", 9, White.WithAlpha((byte)alpha));
    }

    /// <summary>Whoever jumps up on a moon has time for a parasol on the way down.</summary>
    static void GlidingPenguin(SKCanvas canvas)
    {
        MoonGround(canvas, 1560, Hex("C8BCF0"), 9);
        foreach (var (x, y, size, turn) in new[] { (1140, -60, 520, -112), (1120, -120, 480, -84), (1150, 0, 430, -146) })
            canvas.JungleLeaf(x, y, size, turn, -0.5f, Hex("48B8B4"), JungleLeafCut.Palm);
        canvas.Parasol(110, 1364, 190, Gold, true);
        using (canvas.At(956, 1366, scale: 1.4f)) canvas.Penguin(Hex("F04C78"));
        // This placement lasts to the end of the method, so anything added below glides along. The
        // parasol comes first and the penguin is painted over it.
        using var gliding = canvas.At(190, 214, -8, 0.94f);
        canvas.Parasol(52, -66, 124, Rose, true, hasShadow: false);
        canvas.Penguin(Hex("3CB8E0"), hasTray: false);
    }

    /// <summary>Where it is winter all year round: a comet takes a village with it, and nobody knows how far.</summary>
    static void CometVillage(SKCanvas canvas)
    {
        const int radius = 640;
        SKPoint heart = new(500, 1960);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("0C1450 182C88 2C50B8 3C3CA8 281C70"));
        canvas.Stars(SceneFrame.Whole, 160, Hex("D0F4FC"));
        CometTail(canvas, new(540, 1500));
        canvas.Glow(heart.X, heart.Y, radius * 1.4f, Hex("D8FFFF"), Hex("B8F4FF", 220), Hex("7CE0FF", 0));
        foreach (var (turn, height) in new[] { (-40, 250), (-31, 300), (-4, 260), (4, 190), (31, 290), (40, 330) })
            Standing(turn, () => canvas.Fir(0, 14, height, Hex("3C90A8"), White));
        Standing(-18, () => canvas.Cottage(0, 10, 250, Hex("E85C78"), true));
        Standing(20, () => canvas.Cottage(0, 10, 210, Hex("5C78E0"), true));
        // The ground comes after the trees and cottages: they are set 10 to 14 below its surface,
        // and it hides their feet.
        canvas.Ball(heart.X, heart.Y, radius, Hex("E4F8FF"), Hex("3858C0"));
        using var clip = canvas.Inside(Around(heart.X, heart.Y, 2 * radius, 2 * radius), radius);
        foreach (var (x, y, half) in new[] { (250, 1560, 80), (760, 1590, 100), (470, 1730, 90), (140, 1850, 90), (860, 1860, 120), (560, 2030, 130) })
            canvas.Crater(x, y, half, half * 0.4f, Hex("7CA8F0"));

        void Standing(float turn, Action draw)
        {
            // Turns about the comet's middle, then moves out to its surface, so that draw finds
            // the ground at (0, 0), with up pointing away from the comet. A turn of -40 leads to
            // about (89, 1470).
            using var place = canvas.At(heart.X, heart.Y, turn);
            canvas.Translate(0, -radius);
            draw();
        }
    }

    /// <summary>The neighbours travel on a smaller one. Everybody has come out to see them pass.</summary>
    static void RabbitOnComet(SKCanvas canvas)
    {
        // The last comet carries the rider: the rabbit below is placed 42 above that comet's head,
        // so the two places have to be moved together.
        foreach (var (x, y, size, color) in new[]
        {
            (320, -90, 60, Lilac), (40, -60, 50, Ice), (880, 130, 80, Lilac), (1020, -40, 50, Ice), (170, 156, 104, Rose),
        })
            canvas.Comet(x, y, size, 34, color);
        using (canvas.At(166, 114, -6)) canvas.SledRabbit(Hex("FFF4E8"));
        foreach (var (x, foot, size) in new[] { (450, 1364, 1.7f), (572, 1362, 1.1f) })
        {
            using (canvas.At(x, foot, scale: size)) canvas.SledRabbit(size > 1.5f ? Hex("F8E8E0") : Hex("D8C0E8"));
            canvas.SnowHeap(x, foot + 6, 130 * size, 36 * size);
        }
    }

    /// <summary>A star rises out of a mist as deep as a sea, in which worlds bob up and down like corks.</summary>
    static void NebulaSea(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("3C2088 9C40A8 E8689C FF9C8C F088A0 A04CA8 4C2890"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 700), 120, Hex("FFE8C0"));
        canvas.Rays(540, 560, 1200, 14, Hex("FFF0C8", 80));
        canvas.Glow(540, 520, 560, Hex("FFF4C4"), Hex("FFD88C", 200), Hex("FFAC88", 110), Hex("FFAC88", 0));
        foreach (var (x, foot, width, lit, shade) in new[]
        {
            (200, 860, 620, "FFD0B4", "F08CA0"), (900, 880, -660, "FFD0B4", "F08CA0"), (540, 960, 700, "FFD0C0", "E070A0"),
            (60, 1120, 760, "FFB8C0", "B84CA0"), (1000, 1130, -780, "FFB8C0", "B84CA0"), (520, 1260, 820, "F898B8", "9840A0"),
            (0, 1440, 800, "E080B8", "6C3098"), (1060, 1450, -800, "E080B8", "6C3098"), (560, 1640, 1000, "F08CB4", "7C38A0"),
        })
        {
            // The rows run from the far mist to the near, and a planet goes in right before the
            // billow that is to hide its lower part. The foot serves as the key and occurs once in
            // the table: change 960 there but not here, and the planet is gone.
            if (foot == 960) canvas.Planet(330, 740, 270, 20, Colors("A8F0E0 5CC8D0 8CE0D8 3C9CC0"));
            if (foot == 1120) canvas.Planet(860, 840, 130, -24, Colors("FFE8A0 FFB454 FFD080 F08048"));
            if (foot == 1640) canvas.Planet(220, 1300, 130, 14, Colors("F0C8FF B480F0 D8A0FF 8C5CD8"));
            canvas.Billow(x, foot, width, Hex(lit), Hex(shade));
        }
    }

    /// <summary>Whales live in it, as in every sea.</summary>
    static void WhaleInMist(SKCanvas canvas)
    {
        foreach (var (x, foot, width) in new[]
        {
            (0, 120, 560), (1080, 110, -580), (200, -10, 460), (880, -20, -460),
        })
            canvas.Billow(x, foot, width, Hex("F8A0C0"), Hex("7838A4"));
        // Comes between two groups of billows, so the later ones, with feet from 318 to 336, lie
        // over its lower side and it seems to float.
        Whale(canvas, 184, 190, 0.84f);
        foreach (var (x, foot, width) in new[] { (70, 336, 340), (290, 330, -330), (170, 318, 260) }) canvas.Billow(x, foot, width, Hex("FFB8C0"), Hex("A84CA4"));
        foreach (var (x, foot, width) in new[]
        {
            (540, 2120, 1000), (20, 1960, 640), (1060, 1980, -660),
        })
            canvas.Billow(x, foot, width, Hex("FFA4C0"), Hex("6C309C"));
        foreach (var (x, foot, width) in new[] { (240, 2200, 800), (860, 2200, -800), (560, 2260, 700) }) canvas.Billow(x, foot, width, Hex("E880B8"), Hex("4C2890"));
        Whale(canvas, 690, 1330, 1.5f);
        foreach (var (x, foot, width) in new[] { (480, 1500, 480), (900, 1490, -500), (700, 1460, 420) }) canvas.Billow(x, foot, width, Hex("FFB8C0"), Hex("8C40A0"));
    }

    static void Whale(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.CuriousWhale();
        // The shift counts in the whale's own units, so at size 1.5 the spout moves 45 to the left
        // and 195 up.
        canvas.Translate(-30, -130);
        canvas.WhaleSpout();
    }

    /// <summary>It was only to be a short stop.</summary>
    static void RocketGarden(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1300, Colors("042848 0C5068 188C8C 4CB898 A8DC9C"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 900), 170, Hex("E4FFE8"));
        canvas.Moon(910, 366, 88, 1, Rose);
        canvas.Moon(150, 600, 56, 1, Gold);
        canvas.Hill(new(1210, 40, 1.4f), Hex("58B89C"), Hex("2C8C80"));
        // The fence below takes the same last two numbers as this hill, so that it follows the
        // hill's curve; change them together.
        canvas.Hill(new(1280, 16, 2.4f), Hex("A8E880"), Hex("145868"));
        canvas.Fence(-20, 1110, new(1290, 16, 2.4f), 90);
        using (canvas.At(540, 1290)) canvas.RocketCottage();
        foreach (var (x, y, half) in new[] { (548, 1376, 60), (596, 1440, 70), (560, 1520, 84), (470, 1614, 98) }) canvas.Stone(x, y, half, Hex("B8B4E0"));
    }

    /// <summary>The neighbours have been asked to tea, and bring their own cup.</summary>
    static void GuestInSaucer(SKCanvas canvas)
    {
        // FlyingSaucer calls this back halfway through. The inner using takes the guest's shift
        // off the canvas again before the front of the cup is painted.
        using (canvas.At(176, 150, -8)) canvas.FlyingSaucer(() =>
        {
            using var guest = canvas.At(0, 6);
            canvas.SittingFrog();
        });
        canvas.GrassBank(1760, 130, 120, Hex("7CD890"), Hex("145868"));
        foreach (var (x, y, size) in new[]
        {
            (80, 1880, 230), (200, 1960, 150), (40, 2060, 200), (1000, 1870, 240), (880, 1970, 150), (1030, 2070, 200),
        })
            canvas.Toadstool(x, y, size, 0, Hex("5CE0C0"), true);
        canvas.Daisies([Rose.Lighter(0.3f), White], (330, 1860, 30, 4), (700, 1900, 34, 5), (500, 2060, 44, 5));
        using (canvas.At(800, 1372, scale: 1.1f)) canvas.Hedgehog(isWaving: true);
    }

    static void PlanetRings(SKCanvas canvas, bool isBehind)
    {
        using var half = new SKAutoCanvasRestore(canvas);
        // The rings are whole ovals; the clip at y = 0 leaves their upper half for behind the
        // planet and the lower half for in front. Its sides lie well beyond the outermost ring,
        // which ends at 830.
        canvas.ClipRect(isBehind ? new(-1200, -900, 1200, 0) : new(-1200, 0, 1200, 1200));
        foreach (var (reach, width, color) in new[]
        {
            (430, 34, Hex("B07CE0")), (478, 50, Hex("FFC8A0")), (530, 40, Hex("F08CA8")), (572, 30, Hex("FFDC9C")),
            (650, 60, Hex("78C8E8")), (712, 50, Hex("B8F0F0")), (762, 34, Hex("8C9CF0")), (820, 20, Hex("FFC8E0")),
        })
        {
            canvas.OvalLine(0, 0, reach, reach * 0.44f, width, color.WithAlpha(isBehind ? (byte)150 : (byte)235));
            // A bright thread towards the inner side of each ring: for reach 478 and width 50 it
            // lies at 463 and is 8 wide.
            canvas.OvalLine(0, 0, reach - width * 0.3f, (reach - width * 0.3f) * 0.44f, width * 0.16f, White.WithAlpha(110));
        }
    }

    static void ObservatoryDome(SKCanvas canvas)
    {
        canvas.OnBothSides(() =>
        {
            // The shell is closed so that it can be filled. The edge is the same curve left open,
            // so shadow, rail and rivets keep to the opening and do not run along the outer sides.
            using var shell = Svg("M170-260Q400-150 470 10T570 420V-260Z");
            using var edge = Svg("M170-260Q400-150 470 10T570 420");
            canvas.ShapeLine(edge, 50, Hex("180C50", 120), blur: 14);
            canvas.Shape(shell, Colors("7C54D0 5C38B0 3C2490"));
            foreach (var plate in new[] { "M300-260Q470-150 570 60", "M420-260Q500-200 570-110" })
            {
                using var seam = Svg(plate);
                canvas.ShapeLine(seam, 5, Hex("2C1878", 150));
            }
            canvas.BentRod(edge, 30, Gold);
            using var measure = new SKPathMeasure(edge);
            // Rivets sit 62 apart along the length of the curve, starting 30 in, so the spacing
            // stays even where it bends; the test keeps each distance on the path.
            for (var at = 30f; at < measure.Length; at += 62)
            {
                var rivet = measure.GetPosition(at);
                canvas.Ball(rivet.X, rivet.Y, 7, Hex("FFF8D8"), Hex("B0643C"));
            }
        });
    }

    /// <summary>A small world that curves away to both sides.</summary>
    static void MoonGround(SKCanvas canvas, float top, SKColor color, int seed)
    {
        // The curve passes through top in the middle, halfway between its ends at top + 130 and
        // its control point at top - 130. A top of 1324 falls to 1454 at the sides.
        using var ground = Svg($"M-40 {top + 130}Q540 {top - 130} 1120 {top + 130}V2200H-40Z");
        canvas.ShapeLine(ground, 40, color.Lighter(0.5f).WithAlpha(90), blur: 22);
        canvas.Shape(ground, color.Lighter(0.4f), color, color.Mix(Hex("3C1C8C"), 0.45f), color.Mix(Hex("2C1478"), 0.7f));
        using var clip = canvas.Inside(ground);
        canvas.ShapeLine(ground, 12, White.WithAlpha(150), blur: 4);
        var chance = new Random(seed);
        for (var i = 0; i < 16; i++)
        {
            var y = top + 60 + i * 36f;
            // Craters grow with their distance from the horizon: the first has a half width of 26
            // at most, the last of up to 145. The clip removes what would hang above the ground
            // where it curves away.
            var half = chance.Between(0.3f, 1) * (y - top + 60) * 0.22f;
            canvas.Crater(chance.Next(1080), y, half, half * 0.4f, color.Mix(Hex("3C1C8C"), 0.1f + i * 0.035f));
        }
    }

    static void CometTail(SKCanvas canvas, SKPoint heart)
    {
        foreach (var (turn, half, color) in new[]
        {
            (44, 330, Hex("C878F0")), (28, 340, Hex("5C8CFF")), (38, 300, Hex("48D0F8")), (33, 220, Hex("90F4F0")), (35, 110, Hex("F0FFFC")),
        })
        {
            using var tail = canvas.At(heart.X, heart.Y, turn);
            using var light = Svg($"M{-half} 0C{-half * 1.1f}-500 {-half * 0.5f}-900 {-half * 0.9f}-1700H{half * 1.2f}C{half * 0.9f}-900 {half * 1.2f}-500 {half} 0Z");
            // A beam is clear at its far end and strongest at the comet. Beams let each other
            // shine through, so the pale, narrow one has to come last.
            using var paint = Strokes.Fill(-1500, 0, color.Clear(), color.WithAlpha(90), color.WithAlpha(210));
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 26);
            canvas.DrawPath(light, paint);
        }
    }
}
