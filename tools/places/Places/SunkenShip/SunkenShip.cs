/*
 * Builds a place under the sea: a dim land, things that can be worn out or mended, and the lights
 * that go with them. The constructor registers the things through Put, which wraps a drawing in
 * its look of wear and, where a reach is given, adds a lamp. DrawLand paints Ground through a dark
 * colour filter, while the lamps and ShipsLight show it in its own colours from the picture in
 * ByLamplight. So a change to Ground or Growth reaches both views. The drawings work in scene
 * coordinates, which have to agree with the boxes in the constructor and with Standing.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Here a captain who was always lost has parked his ship, between the lines. What he took for the ground is asleep.
/// </summary>
sealed class SunkenShip : Place
{
    /// <summary>
    /// Far is the height where the sand meets the water. Edge is where the sand's colours end and
    /// those of the deep begin. Backdrops, kelp and glows are reckoned from them and move along.
    /// </summary>
    const float Far = 742, Edge = 1580;

    static readonly SKColor Gold = Hex("FFC54D"), Coral = Hex("FF7A5C"), Rose = Hex("FF8FB4"), Jade = Hex("2FB59A"), Lime = Hex("B6E46A"),
        Aqua = Hex("5FE0DC"), Rust = Hex("D9744A"), Sack = Hex("E8A05C"), Night = Hex("0E2250");

    /// <summary>
    /// Static fields are set in the order in which they are written, so Buttons has to stay below
    /// the colours it uses.
    /// </summary>
    static readonly SKColor[] Buttons = [Coral, Gold, Aqua, Rose, Lime], Sand = Colors("CDECB0 A8E2AA 86D2AA 6CBCB4 649EC0 6480BE");

    /// <summary>Without a lamp the deep is blue, and only what glows by itself has a colour.</summary>
    static readonly SKColorFilter Deep = SKColorFilter.CreateColorMatrix(
        [0.16f, 0.06f, 0, 0, 0, 0.04f, 0.4f, 0, 0, 0, 0, 0.16f, 0.46f, 0, 0.09f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// The four rows of five give red, green, blue and alpha. Red falls to 0.74 and green to about
    /// 0.84, while blue stays whole and gains a little, so worn things turn cold but keep their
    /// opacity. The worn things share this filter, so it isn't disposed along with a paint.
    /// </summary>
    static readonly SKColorFilter Unlit = SKColorFilter.CreateColorMatrix([0.74f, 0, 0, 0, 0, 0, 0.84f, 0, 0, 0.02f, 0, 0, 1, 0, 0.1f, 0, 0, 0, 1, 0]);

    static readonly SKImageFilter PaleEdge = WaitingLooks.EdgeOfLight(-3, -4, Hex("9CF0E8", 190));

    /// <summary>Every lamp shows the same ground once more.</summary>
    static readonly Lazy<SKPicture> ByLamplight = new(() => NightRevealArt.Recorded(canvas =>
    {
        // Recorded once, when a light first asks for Value, and replayed from then on. Growth
        // belongs to it too: DrawLand paints the plants over the ground, and a lit patch would
        // otherwise lack them.
        Ground(canvas);
        Growth(canvas);
    }));

    /// <summary>What her windows shine on: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
        [(322, 1288, 120, 170), (226, 1036, 44, 90), (778, 1472, 116, 120), (866, 1086, 50, 60), (728, 1080, 28, 60), (330, 1494, 48, 130), (528, 1504, 48, 130)];

    public SunkenShip()
    {
        // The ship gets no reach, so Put makes no lamp for her. Her much larger light is
        // registered under the same number 1 below.
        Put(1, new(170, 262, 826, 966), Ship);
        Put(6, new(686, 692, 918, 988), Tenant, 300, Rose);
        Put(2, new(382, 890, 642, 1068), Railing, 260, Coral);
        Put(8, new(800, 968, 918, 1098), Shells, 260, Rose);
        Put(4, new(648, 946, 794, 1102), CabinKey, 260, Gold);
        Put(5, new(162, 960, 486, 1300), Anchor, 440, Gold);
        Put(3, new(160, 856, 306, 1056), Compass, 300, Gold);
        Put(7, new(620, 1110, 916, 1492), Otto, 440, Coral);
        Light(1, ShipsLight);
        Glimmer(0, 932, 1798, 32, Hex("FFF6C0"));
        Glimmer(1, 300, 766, 54, Hex("FFE08A"), 0.5f);
    }

    /// <summary>
    /// Standing repeats these two spots 16 higher, as (330, 1494) and (528, 1504), for the shadows
    /// in ShipsLight. Move both together.
    /// </summary>
    public override SKPoint[] Feet => [new(330, 1510), new(528, 1520)];

    public override SceneAir Air => SceneAir.Underwater;

    public override void DrawLand(SKCanvas canvas)
    {
        using var deep = new SKPaint { ColorFilter = Deep };
        // The layer takes the ground in its own colours, and Restore passes it through the filter.
        // What comes after Restore keeps its full colour, which is why Growth has to wait.
        canvas.SaveLayer(deep);
        Ground(canvas);
        canvas.Restore();
        LastLight(canvas);
        canvas.SeaBeams(new(150, -420), 1500, Hex("B8FFE8", 88), (62, 7), (74, 9));
        Growth(canvas);
    }

    /// <summary>Far out in the water there is still some day left, and it drifts over the sand.</summary>
    static void LastLight(SKCanvas canvas)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen };
        // The glows gather in a layer and are screened onto the land in one go. Screen can lighten
        // but not darken, so the ground still shows through.
        canvas.SaveLayer(light);
        // Its lower side follows nearly the same curve as the top of the sand in Plateau, so
        // change both together. It keeps the first two glows in the water, while those after it
        // spread over the ground.
        using var water = Svg($"M-20 {SceneFrame.Top}H1100V{Far - 20}Q840 {Far + 30} 560 {Far}T-20 {Far}Z");
        using (canvas.Inside(water))
        {
            canvas.Oval(620, Far, 700, 250, Hex("38C8A0", 150), blur: 70);
            canvas.Oval(860, Far, 420, 170, Hex("8868C0", 120), blur: 70);
        }
        canvas.Oval(700, Far + 14, 620, 40, Hex("58C8B8", 120), blur: 26);
        canvas.Oval(760, 860, 480, 90, Hex("5090B8", 120), blur: 40);
        canvas.Oval(300, 1180, 300, 110, Hex("58B8B0", 90), blur: 50);
        canvas.Oval(900, 1330, 330, 200, Hex("7A48B0", 120), blur: 70);
        canvas.Oval(540, 1740, 460, 130, Hex("2C8C68", 130), blur: 60);
        canvas.Restore();
    }

    static void Ground(SKCanvas canvas)
    {
        // From far to near. The kelp of Depth and Garage is rooted at Far + 20, a little below the
        // edge of the sand, so Plateau has to come after both to bury its feet.
        Depth(canvas);
        Garage(canvas);
        Plateau(canvas);
        Abyss(canvas);
        canvas.ParkingTurtle();
        ParkingBay(canvas);
    }

    /// <param name="reach">How far its own light shows the ground.</param>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw, float reach = 0, SKColor glow = default)
    {
        // The light is handed over as a function, so ByLamplight is recorded when a lamp is first
        // drawn and not in the constructor. Otto's box runs from 620 to 916 and down to 1492, with
        // a reach of 440, so his patch is centred on (768, 1452) and gets a size of 352.
        if (reach > 0)
            Light(id, canvas =>
            {
                canvas.Reveal(box.MidX, box.Bottom - 40, reach * 0.8f, White, ByLamplight.Value);
                using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
                // The glow has a layer of its own, and Plus adds it to the lit ground when that
                // layer is restored.
                canvas.SaveLayer(light);
                canvas.Oval(box.MidX, box.Bottom - 6, box.Width * 0.72f, box.Width * 0.24f, glow.WithAlpha(64), blur: 22);
                canvas.Restore();
            });
        Object(id, box, (canvas, isWorn) =>
        {
            // A mended thing gets null for both filters and passes through unchanged. The layer
            // reaches 90 beyond the box, and what is drawn farther out may be cut off.
            using var look = new SKPaint { ColorFilter = isWorn ? Unlit : null, ImageFilter = isWorn ? PaleEdge : null };
            canvas.SaveLayer(box.Inset(-90), look);
            draw(canvas, isWorn);
            canvas.Restore();
        });
    }

    /// <summary>
    /// On a golden thread hang buttons, and the spoons that everybody learned to salute with. The neighbours bring light, and the log is open.
    /// </summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        Garland(canvas, new(344, 318), new(118, 334), 30);
        Garland(canvas, new(642, 392), new(898, 316), 40);
        foreach (var (x, y) in ((int, int)[])[(344, 318), (642, 392)]) canvas.Ball(x, y, 9, Gold); // tied to the mastheads
        canvas.LampFish(950, 308, 120, Rose, Gold); // two hold the ends
        // This turns the x axis round, so -74 lands on 74 and the fish faces the other way. The
        // second call undoes the first.
        canvas.Scale(-1, 1);
        canvas.LampFish(-74, 326, 100, Jade, Gold);
        canvas.Scale(-1, 1);
    }

    static void Garland(SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        // About one step to 52 units: from (344, 318) to (118, 334) it is 227, which gives 4 steps
        // and 5 knots. The two ends have to be at least 52 apart, since with a count of 0 the
        // share below is no number.
        var count = (int)(SKPoint.Distance(from, to) / 52);
        // 4 * share * (1 - share) is 0 at both ends and 1 halfway, so the middle hangs the full
        // sag below the straight line.
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => i / (float)count).Select(share =>
            new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share)))];
        using var thread = Polyline(knots);
        canvas.ShapeLine(thread, 5, Gold);
        // Begins at 2 and stops before count, so the knots next to the mast and at the far end
        // stay bare. Even knots carry spoons and odd ones buttons: knot 3 takes Buttons[3 / 2 %
        // 5], the second colour.
        for (var i = 2; i < count; i++)
            if (i % 2 == 0) canvas.Thing("spoon", knots[i].X, knots[i].Y + 28, 78, turn: 225, shadow: 4);
            else canvas.SewnButton(knots[i].X, knots[i].Y + 6, 25, Buttons[i / 2 % Buttons.Length]);
    }

    static void Depth(SKCanvas canvas)
    {
        // The backdrop goes 60 past Far, so that no gap opens above the wavy edge of the sand.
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
        // The farther row goes first and hangs 80 lower than the nearer one, so it shows beneath
        // it.
        canvas.BasaltCeiling(x => Vault(x, 40), 46, Hex("0F3268"), Hex("2A8C9C"));
        canvas.BasaltCeiling(x => Vault(x, -40), 74, Hex("0C2858"), Hex("1C6E90"));
        // towards the ground the water takes the columns away
        canvas.Box(new(-20, 230, 1100, Far + 60), 0, Hex("24A09A", 0), Hex("34B8A2", 222), Hex("6CCCAC", 250), Hex("90DEB4"));
        using (canvas.ThroughWater(Hex("2A8CA0", 120)))
            foreach (var (x, height) in ((int, int)[])[(90, 250), (140, 330), (900, 330), (944, 420), (990, 300), (1040, 200)])
                canvas.Kelp(x, Far + 20, height, Jade);

        // Gives the height of the rock's lower edge at x. The cube keeps it nearly flat around 500
        // and drops it steeply at the sides: with lower at 40 it is 190 at x 500, 270 at 720 and
        // 830 at 940, which is below the sand line.
        static float Vault(float x, float lower) => 150 + lower + MathF.Pow(MathF.Abs(x - 500) / 440, 3) * 640;
    }

    static void Plateau(SKCanvas canvas)
    {
        // The colours are spread as far as Edge, though the shape stops at 1330, about 70 percent
        // of the way. Abyss covers that straight lower side with steps that begin between 1240 and
        // 1280.
        using var sand = Strokes.Fill(Far, Edge, Sand);
        using SKPath far = Svg($"M-20 {Far}Q260 {Far - 30} 560 {Far}T1100 {Far - 20}V1330H-20Z");
        canvas.DrawPath(far, sand);
    }

    /// <summary>Below lies the deep, and it isn't lonely.</summary>
    static void Abyss(SKCanvas canvas)
    {
        using var deep = Strokes.Fill(Edge, 2000, Colors("14386C 122A5C 141A4A"));
        canvas.DrawRect(-20, Edge + 80, 1120, 800, deep);
        canvas.BasaltSteps(x => 1260 + MathF.Sin(x / 170) * 20, 460, 84, Hex("2E78A4"), Hex("16306A"));
        // The sine keeps this row between 1632 and 1712, around the top of the dark rectangle at
        // 1660, so it has to be drawn over it.
        canvas.BasaltSteps(x => Edge + 92 + MathF.Sin(x / 140 + 2) * 40, 330, 104, Hex("22568E"), Hex("141F54"));
    }

    /// <summary>"Parked", he always said, and he was right.</summary>
    static void ParkingBay(SKCanvas canvas)
    {
        // The stripes widen from 12 at y 930 to 28 at y 1130, which makes them lie flat on the
        // ground.
        using var lines = Svg("M160 930Q90 1010 52 1130L80 1130Q112 1012 172 930ZM908 930Q990 1010 1028 1130L1000 1130Q968 1012 896 930Z");
        canvas.Shape(lines, Hex("FDFFF4", 90), Hex("FDFFF4", 170));
        canvas.Rod(84, 990, 84, 690, 11, Hex("B8D8E0"));
        using var sign = canvas.At(84, 690);
        canvas.Box(Around(0, 0, 92, 92), 20, White, Hex("CFEAF0"));
        canvas.Box(Around(0, 0, 78, 78), 14, Hex("4FA4F4"), Hex("2A62C8"));
        // The letter is a stroked path and needs no font.
        using var letter = Svg("M-14 28V-26H2Q20-26 20-10T2 6H-12");
        canvas.ShapeLine(letter, 12, White);
    }

    static void Growth(SKCanvas canvas)
    {
        foreach (var (x, y, height, color) in ((int, int, int, SKColor)[])
        [
            (60, 1000, 150, Lime), (1010, 1000, 190, Aqua), (50, 1330, 190, Aqua), (1036, 1330, 210, Lime),
            (24, 2000, 230, Rose), (1060, 2010, 250, Aqua),
        ])
            canvas.GlowReeds(x, y, height, color);
        canvas.SeaSparks(new(0, Edge + 60, 1080, 2160), 60, Aqua);
        canvas.SeaSparks(new(0, -200, 1080, 300), 34, Lime);
        canvas.TurtlesSeams(Aqua);
        canvas.LampFish(984, 1864, 116, Hex("7A5CC8"), Hex("FFE48A"));
    }

    /// <summary>All of the deep sees that she is lit again.</summary>
    static void ShipsLight(SKCanvas canvas)
    {
        // First the ground gets its colours back, then the ship's glow goes over it. The shadows
        // have to wait until the ground is lit, and the turtle's waking head comes last, over a
        // lit patch of its own.
        canvas.Reveal(480, 760, 900, White, ByLamplight.Value);
        canvas.Glow(474, 570, 420, Hex("FFF4C0", 235), Hex("FFE098", 130), Hex("FFD080", 0));
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(light);
        canvas.Glow(450, 640, 600, Hex("FFA850", 120), Hex("FF9A40", 48), Hex("FF9A40", 0));
        canvas.Rays(450, 600, 560, 14, Hex("FFD890", 50));
        canvas.Oval(500, 1010, 470, 130, Hex("FF8830", 130), blur: 40);
        canvas.Restore();
        // The shadows are reckoned from a light at (480, 760). Standing holds the feet as plain
        // numbers, such as (322, 1288) for the anchor, so a thing that moves needs its entry moved
        // too.
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(new(480, 760), x, y, half, length, Hex("0E4A78"));
        canvas.Reveal(540, 1830, 480, White, ByLamplight.Value);
        canvas.TurtlesHead(isAwake: true);
    }

    static void Ship(SKCanvas canvas, bool wornOut)
    {
        // The cut at 930 is straight, and the heap of sand drawn next rises to about 900 and hides
        // it. The heap's last colour has an alpha of 0, so it melts into the ground.
        using (canvas.Inside(new SKRect(0, 0, 1080, 930))) // her keel lies in the sand
        using (canvas.Weathered(wornOut))
        using (canvas.At(432, 966, scale: 1.32f)) canvas.MerryButton(0, 0, wornOut);
        using var sand = Svg("M170 958Q186 912 236 910Q300 900 360 914Q450 902 520 912Q590 886 650 890Q710 890 764 948Q690 972 560 970Q420 984 300 974Q210 974 176 958Z");
        canvas.Shape(sand, wornOut ? [Hex("549A90"), Hex("3C7A7A"), Hex("367172", 0)] : [Hex("FFFCD8"), Hex("DCF0B8"), Hex("B8E0A8", 0)]);
        if (wornOut) foreach (var (x, height) in ((int, int)[])[(214, 240), (254, 160), (594, 270), (640, 170)]) canvas.Kelp(x, 956, height, Jade);
    }

    static void Tenant(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        using var place = canvas.At(802, 982, scale: 0.93f);
        // The flag is turned round here, as a worn cabin is one that isn't let out. At a scale of
        // 0.93 the upper smoke ring ends near y 698, just inside the box, which starts at 692.
        canvas.CaptainsCabin(0, 0, !wornOut);
    }

    static void Railing(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        canvas.CoralBalustrade(512, 1056, isBroken: wornOut, Coral, Rose);
    }

    static void Compass(SKCanvas canvas, bool wornOut)
    {
        using var asleep = canvas.Weathered(wornOut);
        using var place = canvas.At(232, 1036, scale: 0.72f);
        canvas.LunchCompass(0, 0, isBroken: wornOut);
    }

    /// <summary>It stands beside the shells that he paid for it.</summary>
    static void CabinKey(SKCanvas canvas, bool wornOut)
    {
        // The post stands at 46 and its thread hangs at -46 from there, so the thread comes down
        // at 0, above the key.
        using var place = canvas.At(722, 1080, scale: 0.82f);
        canvas.Oval(30, 2, 50, 9, Night.WithAlpha(120), blur: 6);
        if (!wornOut) canvas.Glow(0, -74, 90, Hex("FFF4B0", 150), Hex("FFF4B0", 0));
        using (canvas.Weathered(wornOut))
        using (canvas.At(46, 0, turn: wornOut ? 9 : 0)) Hook(canvas, isEmpty: wornOut);
        if (wornOut) // it has fallen off, and lies flat
        {
            // Through the layer the whole key casts a single shadow. Without it the rods would
            // cast theirs on each other.
            using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(3, 8, 3, 2, Night.WithAlpha(220)) };
            canvas.SaveLayer(shadow);
            using (canvas.At(14, 18, turn: 6))
            {
                // The height shrinks more than the width, so the key seems to lie on the ground.
                // Turned by -90 it points to the left: the stem goes from 56 to 56 - 80 = -24, and
                // the bow sits at 36 - 56 = -20, so the two parts meet.
                canvas.Scale(0.84f, 0.56f);
                using (canvas.At(56, 0, turn: -90)) KeyBits(canvas, Rust, 80);
                using (canvas.At(36, 0, turn: -90)) KeyBow(canvas, Rust, 56);
            }
            canvas.Restore();
            return;
        }
        using var hanging = canvas.At(0, -14, turn: 4, scale: 0.8f);
        // Stem and bow get the same 96, which sets the bow on the end of the stem.
        KeyBits(canvas, Gold, 96);
        KeyBow(canvas, Gold, 96);
    }

    static void Hook(SKCanvas canvas, bool isEmpty)
    {
        var wood = Hex("B8744A");
        canvas.Body("M-20 4Q-18-10 0-10T20 4Q0 12-20 4Z", wood);
        canvas.Rod(0, -4, 0, -172, 13, wood);
        canvas.Rod(6, -160, -52, -160, 11, wood);
        // The thread is 36 long with the key on it, and 20 when the hook is empty.
        canvas.Straight(-46, -158, -46, isEmpty ? -138 : -122, 4, Hex("FFF0D0"));
    }

    /// <summary>From its tip up.</summary>
    static void KeyBits(SKCanvas canvas, SKColor metal, float length)
    {
        foreach (var (y, reach) in ((int, int)[])[(-14, 34), (-38, 26)]) canvas.Rod(0, y, -reach, y, 17, metal);
        canvas.Rod(0, -6, 0, -length, 17, metal);
    }

    /// <param name="height">Where its stem ends.</param>
    static void KeyBow(SKCanvas canvas, SKColor metal, float height, float stem = 10)
    {
        canvas.Rod(0, stem - height, 0, -height, 17, metal);
        canvas.Rod(-14, -height + 6, 14, -height + 6, 12, metal);
        using var heart = Svg("M0 0C-50-26-44-66-18-64Q-4-62 0-48Q4-62 18-64C44-66 50-26 0 0Z");
        using var top = canvas.At(0, -height + 2);
        canvas.Rod(heart, 15, metal);
    }

    static void Anchor(SKCanvas canvas, bool wornOut)
    {
        // Moving and scaling together enlarge the drawing around (200, 1213), the point that stays
        // put. The anchor's (306, 1276) lands on about (322, 1285).
        using var place = canvas.At(-30, -182, scale: 1.15f);
        if (!wornOut) canvas.Glow(300, 1200, 150, Hex("FFF3C0", 170), Hex("FFE08A", 0));
        using (canvas.Weathered(wornOut))
            canvas.SunkenAnchor(306, 1276, 246, wornOut ? Rust : Hex("FFC23C"), isBound: false, ground: SKColors.Transparent);
        if (!wornOut) Bow(canvas, 306, 1116);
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
        using var place = canvas.At(858, 1092, scale: 0.8f);
        canvas.Oval(6, 0, 74, 11, Night.WithAlpha(110), blur: 6);
        using SKPath cloth = Svg("M-54-90Q-62-66-66-40Q-72-10-66-2Q-74 6-62 6Q-30 2 0 4T62 6Q74 6 66-2Q72-10 66-40Q62-66 54-90Q44-70 0-70T-54-90Z"),
            folds = Svg("M-42-66Q-54-40-48-16M42-66Q54-40 48-16M-58-4L-40-12M58-4L40-12"),
            cuff = Svg("M-52-92Q-48-70 0-70T52-92");
        if (wornOut)
        {
            // The origin is at the sack's foot, so 0.8 presses it down without lifting it off the
            // ground.
            canvas.Scale(1.04f, 0.8f); // it has sunk together
            canvas.Oval(0, -92, 52, 24, Night);
            using (canvas.At(16, -118, turn: 9)) canvas.Thing("receipt", 0, 0, 82); // there's only the bill
            using (canvas.At(-26, -82, turn: -16)) canvas.Scallop(0, 0, 36, Hex("C8A0B0")); // and the last of them
            canvas.Body(cloth, Sack.Lighter(0.2f));
            canvas.ShapeLine(folds, 5, Night.WithAlpha(110), blur: 1);
            canvas.BentRod(cuff, 17, Sack.Lighter(0.5f));
            using (canvas.At(0, -6)) canvas.Scallop(0, 0, 42, Hex("B88CB0")); // it says what was in it
            return;
        }
        // The opening and the shells come before the cloth, which hides their lower parts, so they
        // seem to stick out of the sack. The worn sack keeps the same order for its bill and its
        // last shell.
        canvas.Oval(0, -92, 54, 16, Sack.Mix(Night, 0.3f));
        canvas.Oval(0, -90, 46, 12, Night);
        foreach (var (x, y, turn, color) in ((int, int, int, SKColor)[])[(-19, -86, -14, Gold), (19, -86, 14, Coral)])
            using (canvas.At(x, y, turn)) canvas.Scallop(0, 0, 40, color);
        canvas.Body(cloth, Sack);
        canvas.ShapeLine(folds, 4, Night.WithAlpha(110), blur: 1);
        canvas.BentRod(cuff, 17, Sack.Lighter(0.4f));
        using (canvas.At(0, -8)) canvas.Scallop(0, 0, 40, Hex("F87CA8")); // it says what is in it
    }

    /// <summary>His luggage was here first.</summary>
    static void Otto(SKCanvas canvas, bool wornOut)
    {
        // Enlarges like the anchor's, here around (913, 1047), so (786, 1420) lands on about (767,
        // 1476).
        using var place = canvas.At(-137, -157, scale: 1.15f);
        using (canvas.Weathered(wornOut))
        {
            canvas.Parasol(786, 1408, 240, Coral, hasCloth: !wornOut, lean: 4);
            if (wornOut) canvas.StrappedCase(790, 1418, 140, Coral);
        }
        // The glasses are drawn outside Weathered, so they get no other wear than the look that
        // Put lays over the whole thing.
        if (wornOut) canvas.Thing("sunglasses", 790, 1308, 84, shadow: 3);
        else canvas.OttoOnHoliday(786, 1420, 228);
    }
}
