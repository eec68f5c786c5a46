using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The last ledge before the deep. Here a captain who was always lost has parked his ship, between the lines.
/// </summary>
sealed class SunkenShip : Place
{
    const float Far = 742, Edge = 1580;

    static readonly SKColor Gold = Hex("FFC54D"), Coral = Hex("FF7A5C"), Rose = Hex("FF8FB4"), Jade = Hex("2FB59A"), Lime = Hex("B6E46A"),
        Aqua = Hex("5FE0DC"), Rust = Hex("D9744A"), Night = Hex("0E2250");

    static readonly SKColor[] Buttons = [Coral, Gold, Aqua, Rose, Lime], Sand = Colors("CDECB0 A8E2AA 86D2AA 6CBCB4 649EC0 6480BE");

    public SunkenShip()
    {
        Light(1, ShipsLight);
        Object(1, new(182, 266, 662, 782), Ship);
        Object(6, new(702, 604, 918, 860), Tenant);
        Object(2, new(165, 792, 425, 954), Railing);
        Object(8, new(760, 912, 920, 1052), Shells);
        Object(4, new(648, 838, 812, 1056), CabinKey);
        Object(3, new(400, 876, 640, 1158), Compass);
        Object(5, new(168, 1050, 440, 1312), Anchor);
        Object(7, new(650, 1082, 918, 1396), Otto);
        Glimmer(0, 140, 1720, 44, Hex("FFF6C0"));
        Glimmer(6, 244, 632, 54, Hex("FFE08A"), 0.5f);
    }

    public override SKPoint[] Feet => [new(404, 1508), new(606, 1512)];

    public override SceneAir Air => SceneAir.Underwater;

    public override void DrawLand(SKCanvas canvas)
    {
        Depth(canvas);
        Garage(canvas);
        Plateau(canvas);
        Abyss(canvas);
        Chain(canvas);
        canvas.SeaBeams(new(150, -420), 1500, Hex("A8FFE4", 50), (62, 7), (74, 9));
        Growth(canvas);
    }

    /// <summary>
    /// On a golden thread hang buttons, and the spoons that everybody learned to salute with. The neighbours bring light, and the log is open.
    /// </summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        Garland(canvas, new(118, 334), new(338, 303), 30);
        Garland(canvas, new(552, 362), new(898, 316), 60);
        foreach (var (x, y) in ((int, int)[])[(338, 303), (552, 362)]) canvas.Ball(x, y, 9, Gold); // tied to the mastheads
        canvas.LampFish(800, 536, 96, Coral, Lime);
        canvas.LampFish(950, 308, 120, Rose, Gold); // two hold the ends
        canvas.Scale(-1, 1);
        canvas.LampFish(-74, 326, 100, Jade, Gold);
        canvas.Scale(-1, 1);
    }

    static void Garland(SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        var count = (int)(SKPoint.Distance(from, to) / 52);
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => i / (float)count).Select(share =>
            new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share)))];
        using var thread = Polyline(knots);
        canvas.ShapeLine(thread, 5, Gold);
        for (var i = 1; i < count; i++)
            if (i % 2 == 0) canvas.Thing("spoon", knots[i].X, knots[i].Y + 28, 78, turn: 225, shadow: 4);
            else canvas.SewnButton(knots[i].X, knots[i].Y + 6, 25, Buttons[i / 2 % Buttons.Length]);
    }

    static void Depth(SKCanvas canvas)
    {
        canvas.Backcloth(-240, Far + 60, Colors("0A2654 0E4A78 12808E 34B8A2 A0E8B8"));
        canvas.Glow(400, 560, 560, Hex("D8FFD0", 170), Hex("8FF0C8", 80), Hex("7FE8C8", 0));
        using (canvas.ThroughWater(Hex("3FB8A8", 150)))
            foreach (var (x, height) in ((int, int)[])[(140, 420), (190, 300), (700, 380), (760, 520), (820, 440), (880, 300)])
                canvas.Kelp(x, Far + 20, height, Jade);
        canvas.Shoal(730, 330, 84, 13, Hex("6CE0C8"));
    }

    /// <summary>He had found her a place with a roof, so that she wouldn't get wet.</summary>
    static void Garage(SKCanvas canvas)
    {
        canvas.BasaltCeiling(x => Vault(x, 40), 46, Hex("0F3268"), Hex("2A8C9C"));
        canvas.BasaltCeiling(x => Vault(x, -40), 74, Hex("0C2858"), Hex("1C6E90"));
        // towards the ground the water takes the columns away
        canvas.Box(new(-20, 230, 1100, Far + 60), 0, Hex("24A09A", 0), Hex("34B8A2", 222), Hex("6CCCAC", 250), Hex("90DEB4"));
        using (canvas.ThroughWater(Hex("2A8CA0", 120)))
            foreach (var (x, height) in ((int, int)[])[(90, 250), (140, 330), (900, 330), (944, 420), (990, 300), (1040, 200)])
                canvas.Kelp(x, Far + 20, height, Jade);

        static float Vault(float x, float lower) => 150 + lower + MathF.Pow(MathF.Abs(x - 500) / 440, 3) * 640;
    }

    static void Plateau(SKCanvas canvas)
    {
        using var sand = Strokes.Fill(Far, Edge, Sand);
        using SKPath far = Svg($"M-20 {Far}Q260 {Far - 30} 560 {Far}T1100 {Far - 20}V980H-20Z");
        canvas.DrawPath(far, sand);
        ParkingBay(canvas);
        canvas.BasaltSteps(x => Brink(x) - 16, 60, 38, Hex("4CB0A4"), Hex("2A7C98"));
        using var near = new SKPathBuilder();
        near.MoveTo(-20, Edge + 80);
        for (var x = -20; x <= 1100; x += 40) near.LineTo(x, Brink(x) + 40);
        near.LineTo(1100, Edge + 80);
        using var floor = near.Detach();
        canvas.DrawPath(floor, sand);
        using (canvas.Inside(floor)) using (canvas.At(0, 4)) canvas.ShapeLine(floor, 26, Night.WithAlpha(90), blur: 12);
        Dunes(canvas);
    }

    static float Brink(float x) => 950 + MathF.Sin(x / 150) * 16;

    /// <summary>A part of her cargo went ashore.</summary>
    static void Dunes(SKCanvas canvas)
    {
        for (var i = 0; i < 17; i++) Drift(canvas, i * 419 % 1080, 1030 + i * 31, 120 + i * 9);
        using (var floor = Svg($"M-20 996H1100V{Edge + 80}H-20Z"))
        using (canvas.Inside(floor)) canvas.LightNet(985, Edge + 160, 78, Hex("E4FFDC", 84));
        foreach (var (i, (x, y)) in new[] { (60, 1050), (884, 1470), (500, 1556) }.Index())
        {
            using var place = canvas.At(x, y, turn: i * 50 % 24 - 12);
            canvas.Scale(1, 0.56f);
            canvas.SewnButton(0, 0, 16 + i * 3, Buttons[i % Buttons.Length].Mix(Night, 0.16f));
        }
    }

    /// <summary>Below lies the deep, and it isn't lonely.</summary>
    static void Abyss(SKCanvas canvas)
    {
        using var deep = Strokes.Fill(Edge, 2000, Colors("14386C 122A5C 141A4A"));
        canvas.DrawRect(-20, Edge + 80, 1120, 800, deep);
        canvas.BasaltSteps(x => Edge - 14 + MathF.Sin(x / 170) * 20, 260, 84, Hex("2E78A4"), Hex("16306A"));
        canvas.BasaltSteps(x => Edge + 92 + MathF.Sin(x / 140 + 2) * 40, 330, 104, Hex("22568E"), Hex("141F54"));
        canvas.SeaSparks(new(0, Edge + 60, 1080, 2160), 60, Aqua);
        canvas.SeaSparks(new(0, -200, 1080, 300), 34, Lime);
        canvas.LampFish(230, 1830, 200, Hex("7A5CC8"), Hex("FFE48A"));
    }

    /// <summary>"Parked", he always said, and he was right.</summary>
    static void ParkingBay(SKCanvas canvas)
    {
        using var lines = Svg("M196 764L150 844M664 764L694 836");
        canvas.ShapeLine(lines, 15, Hex("FDFFF4", 230));
        canvas.Rod(112, 836, 112, 640, 11, Hex("B8D8E0"));
        using var sign = canvas.At(112, 640);
        canvas.Box(Around(0, 0, 92, 92), 20, White, Hex("CFEAF0"));
        canvas.Box(Around(0, 0, 78, 78), 14, Hex("4FA4F4"), Hex("2A62C8"));
        using var letter = Svg("M-14 28V-26H2Q20-26 20-10T2 6H-12");
        canvas.ShapeLine(letter, 12, White);
    }

    static void Chain(SKCanvas canvas)
    {
        using SKPath fromShip = Svg("M630 600L646 816"), toAnchor = Svg("M320 1066C230 1070 84 1140 100 1300S270 1570 490 1610S720 1800 760 2160V2700");
        canvas.AnchorChain(toAnchor, 560, 0.13f, Hex("C07A5A"));
        using var aboveSand = canvas.Inside(new SKRect(0, 0, Stage.CanvasWidth, 776)); // what lies between has sunk in
        canvas.AnchorChain(fromShip, 560, 0.13f, Hex("C07A5A"));
    }

    static void Growth(SKCanvas canvas)
    {
        foreach (var (x, y, radius, color) in ((int, int, int, SKColor)[])[(50, 1204, 48, Gold), (1006, 1200, 52, Coral), (944, 1556, 58, Gold), (132, 1570, 56, Coral)])
        {
            canvas.SewnButton(x, y - radius * 0.84f, radius, color.Mix(Night, 0.12f));
            Drift(canvas, x, y, radius * 1.4f);
        }
        foreach (var (x, y, height, color) in ((int, int, int, SKColor)[])
        [
            (60, 960, 150, Lime), (1010, 980, 190, Aqua), (984, 1020, 120, Rose), (40, 1400, 190, Aqua), (1030, 1410, 210, Lime),
            (40, 1600, 190, Rose), (1040, 1600, 210, Aqua),
        ])
            canvas.GlowReeds(x, y, height, color);
    }

    static void ShipsLight(SKCanvas canvas)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(light);
        canvas.Glow(380, 600, 560, Hex("FFA850", 130), Hex("FF9A40", 48), Hex("FF9A40", 0));
        canvas.Rays(380, 540, 470, 14, Hex("FFD890", 44)); // all of the deep sees that she is lit again
        canvas.Oval(400, 840, 350, 56, Hex("FF9A50", 80), blur: 26);
        canvas.Restore();
    }

    /// <summary>What has lain here for long has sand around its foot.</summary>
    static void Drift(SKCanvas canvas, float x, float y, float half, float light = 0)
    {
        using var heap = Svg($"M{x - half} {y + 8}Q{x - half * 0.7f} {y - half * 0.1f} {x - half * 0.4f} {y - half * 0.06f}T{x} {y - half * 0.12f}" +
            $"T{x + half * 0.5f} {y - half * 0.06f}T{x + half} {y + 8}Q{x} {y + 8 + half * 0.16f} {x - half} {y + 8}Z");
        var depth = (y - Far) / (Edge - Far) * (Sand.Length - 1);
        var tone = Sand[(int)depth].Mix(Sand[(int)depth + 1], depth % 1).Mix(Hex("FFFFCA"), light);
        canvas.Shape(heap, tone.Lighter(0.5f), tone, tone, tone.Clear());
    }

    static void Ship(SKCanvas canvas, bool wornOut)
    {
        canvas.Oval(440, 768, 210, 14, Night.WithAlpha(130), blur: 8);
        using (canvas.Weathered(wornOut)) canvas.MerryButton(404, 786, wornOut);
        if (wornOut) foreach (var (x, height) in ((int, int)[])[(240, 190), (270, 130), (530, 210), (566, 140)]) canvas.Kelp(x, 780, height, Jade);
        foreach (var (x, y, half) in ((int, int, int)[])[(510, 780, 150), (300, 784, 140), (638, 776, 36)]) Drift(canvas, x, y, half, light: wornOut ? 0 : 0.94f);
    }

    static void Tenant(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        using var place = canvas.At(808, 852, scale: 0.86f);
        canvas.CaptainsCabin(0, 0, !wornOut);
    }

    static void Railing(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        canvas.CoralBalustrade(295, 940, isBroken: wornOut, Coral, Rose);
    }

    static void Compass(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        using var place = canvas.At(520, 1146, scale: 1.2f);
        canvas.LunchCompass(0, 0, isBroken: wornOut);
    }

    /// <summary>A captain's key has a cork, so that it never sinks deeper than he does. It hangs on a crook of coral.</summary>
    static void CabinKey(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(-84, 0);
        using var crook = Svg("M760 1060Q748 980 756 914Q764 856 796 856Q812 858 809 876");
        canvas.Oval(774, 1060, 34, 8, Night.WithAlpha(110), blur: 5);
        canvas.Rod(crook, 14, wornOut ? Hex("D8C8DC") : Rose);
        SKColor lit = Hex("FFD0A0"), shaded = Hex("B8704A");
        if (wornOut)
        {
            canvas.Oval(848, 1050, 76, 12, Night.WithAlpha(120), blur: 6);
            Drift(canvas, 860, 1060, 60);
            Cord(canvas, "M796 1036Q786 1064 762 1056");
            using (canvas.At(766, 1028, turn: -84, scale: 0.82f)) HelmKey(canvas, Hex("A8745C"));
            canvas.Ball(758, 1052, 17, lit.Mix(Night, 0.35f), shaded.Mix(Night, 0.35f));
        }
        else
        {
            canvas.Oval(814, 1064, 46, 9, Night.WithAlpha(110), blur: 6);
            canvas.Glow(808, 970, 104, Hex("FFF4B0", 150), Hex("FFF4B0", 0));
            Cord(canvas, "M808 898V920");
            using (canvas.At(808, 910, scale: 1.02f)) HelmKey(canvas, Gold);
            canvas.Ball(808, 886, 20, lit, shaded);
            canvas.Box(Around(808, 886, 39, 11), 5, Coral.Lighter(0.3f), Coral.Mix(Night, 0.2f));
        }
    }

    /// <summary>It hangs from (0, 0), 142 long.</summary>
    static void HelmKey(SKCanvas canvas, SKColor metal)
    {
        for (var turn = 0; turn < 360; turn += 45)
        {
            var handle = OnCircle(0, 36, 36, turn + 22.5f);
            canvas.Rod(0, 36, handle.X, handle.Y, 6, metal);
            canvas.Ball(handle.X, handle.Y, 6.5f, metal);
        }
        using (canvas.At(0, 36)) canvas.Hoop(24, 10, metal);
        canvas.Ball(0, 36, 9, metal);
        foreach (var bit in (int[])[112, 131]) canvas.Rod(4, bit, 27, bit, 13, metal);
        canvas.Rod(0, 70, 0, 136, 14, metal);
        canvas.Rod(-10, 76, 10, 76, 10, metal);
    }

    static void Cord(SKCanvas canvas, string way)
    {
        using var cord = Svg(way);
        canvas.Rod(cord, 7, Hex("FFF0D0"));
    }

    static void Anchor(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut) canvas.Glow(300, 1190, 150, Hex("FFF3C0", 170), Hex("FFE08A", 0));
        using (canvas.Weathered(wornOut))
            canvas.SunkenAnchor(300, 1290, 230, wornOut ? Rust : Hex("FFC23C"), isBound: false, ground: SKColors.Transparent);
        if (!wornOut) Bow(canvas, 300, 1140);
        Drift(canvas, 296, 1292, 126);
    }

    static void Bow(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Body($"M0 0L{side * 18} 56L{side * 34} 44Z", Coral);
            canvas.Body($"M0 0Q{side * 20}-34 {side * 50}-26Q{side * 60} 0 {side * 48} 22Q{side * 20} 24 0 0Z", Coral);
        }
        canvas.Ball(0, 0, 12, Coral);
    }

    /// <summary>What he charged for a cabin.</summary>
    static void Shells(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        using var place = canvas.At(850, 1040, scale: 0.96f);
        if (wornOut)
        {
            canvas.Oval(4, 0, 78, 11, Night.WithAlpha(110), blur: 6);
            canvas.Body("M-58-64Q-88-8-56 2Q0 12 52 2Q82-8 62-56Z", Hex("D8A27C"));
            canvas.Oval(0, -60, 56, 36, Night);
            canvas.Thing("receipt", 6, -84, 74, turn: 9); // there's only the bill
            using SKPath rim = Svg("M-60-62C-56-112 58-110 62-54Q0-14-60-62Z"), fold = Svg("M-34-26Q-44-10-30-4M30-24Q44-12 34-2");
            canvas.BentRod(rim, 15, Hex("F2C89C"));
            canvas.ShapeLine(fold, 5, Night.WithAlpha(80));
            return;
        }
        canvas.Oval(6, 0, 74, 11, Night.WithAlpha(110), blur: 6);
        using SKPath cloth = Svg("M-54-90Q-62-66-66-40Q-72-10-66-2Q-74 6-62 6Q-30 2 0 4T62 6Q74 6 66-2Q72-10 66-40Q62-66 54-90Q44-70 0-70T-54-90Z"),
            folds = Svg("M-42-66Q-54-40-48-16M42-66Q54-40 48-16M-58-4L-40-12M58-4L40-12"),
            cuff = Svg("M-52-92Q-48-70 0-70T52-92");
        canvas.Oval(0, -92, 54, 16, Hex("C89878"));
        canvas.Oval(0, -90, 46, 12, Hex("6A4450"));
        foreach (var (x, y, turn, color) in ((int, int, int, SKColor)[])[(-20, -84, -16, Aqua), (22, -84, 16, Gold), (0, -80, -2, Coral)])
            using (canvas.At(x, y, turn)) canvas.Scallop(0, 0, 42, color);
        canvas.Body(cloth, Hex("F6DCB4"));
        canvas.ShapeLine(folds, 4, Hex("B07A5A", 120), blur: 1);
        canvas.BentRod(cuff, 17, Hex("FFEFD2"));
        using (canvas.At(0, -8)) canvas.Scallop(0, 0, 36, Rose); // it says what is in it
    }

    /// <summary>His luggage was here first.</summary>
    static void Otto(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Weathered(wornOut))
        {
            canvas.Parasol(786, 1376, 240, Coral, hasCloth: !wornOut, lean: 4);
            if (wornOut) canvas.StrappedCase(790, 1386, 140, Coral);
        }
        if (wornOut) canvas.Thing("sunglasses", 790, 1276, 84, shadow: 3);
        else canvas.OttoOnHoliday(786, 1388, 228);
    }
}
