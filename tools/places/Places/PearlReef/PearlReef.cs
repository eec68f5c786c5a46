/*
 * Sets up an underwater place whose land is recorded once as a picture and then shown through
 * lights. The constructor gives each light and object its number and drawing; lights 1 to 7 share
 * their numbers with the objects they shine on, and object 8 has no light. DrawLand shows the
 * picture muted, with a few patches revealed, and each light reveals more of that same picture in
 * its own colour. The objects' methods take wornOut and draw the ruined or the restored look,
 * while Movements adds what moves. Positions are in the coordinates of the whole scene, and those
 * that turn up in several methods must be changed together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.WaitingLooks;

namespace Velmora.Places;

/// <summary>
/// The sea's royal court lives on shells, and since somebody's bath there is foam between them. It's night down here:
/// the palace's pearl is the moon.
/// </summary>
sealed class PearlReef : Place
{
    /// <summary>
    /// Land sets the great shell on Hinge, and DrawFestive puts its pearls around the same point.
    /// CourtPainter draws the squid at Painter, and Movements hangs his arm from it.
    /// </summary>
    static readonly SKPoint Hinge = new(440, 826), Painter = new(210, 1340);

    static readonly SKColor Gold = Hex("FFC653"), Amber = Hex("D9803E"), Lilac = Hex("B98AF4"), Rose = Hex("FF9CC8"), Mint = Hex("52CFC0"),
        Plum = Hex("4A2A86"), Verdigris = Hex("5FA89A");

    /// <summary>Every light shows the same land once more.</summary>
    static readonly Lazy<SKPicture> ByMoonlight = new(() => NightRevealArt.Recorded(Land));

    /// <summary>
    /// Rays, glow and shadows start here, within the palace's pearl, whose middle Castle puts near
    /// (440, 482). Moving the palace means moving this point too.
    /// </summary>
    static readonly SKPoint Pearl = new(440, 450);

    public PearlReef()
    {
        foreach (var (id, x, y, reach, color) in ((int, int, int, int, string)[])
        [
            (3, 684, 980, 230, "FFC0D0"), (7, 256, 1060, 230, "FFF0B0"), (5, 450, 1200, 300, "FFECB8"), (2, 790, 1300, 340, "FFE0C0"),
            (6, 250, 1300, 230, "FFC8F0"), (4, 836, 1040, 210, "FFE0E8"),
        ])
            Light(id, canvas => canvas.Reveal(x, y, reach, Hex(color), ByMoonlight.Value));
        // Kept out of the table, as this one also adds rays, a glow and the shadows.
        Light(1, PearlLight);
        Object(1, new(162, 262, 718, 884), Dim(Castle));
        Object(8, new(694, 468, 918, 862), Dim(Guide));
        Object(3, new(606, 800, 786, 1044), Dim(Norbert));
        Object(4, new(770, 970, 920, 1096), Dim(ShyOyster));
        Object(7, new(162, 876, 400, 1070), Dim(StripedPage));
        Object(5, new(372, 956, 546, 1256), Dim(Trident));
        Object(2, new(650, 1096, 920, 1440), Dim(ChoirShell));
        Object(6, new(162, 1096, 370, 1344), Dim(CourtPainter));
        Movements();
    }

    /// <summary>The water is dull without the pearl; what waits in it still stands out.</summary>
    static Action<SKCanvas, bool> Dim(Action<SKCanvas, bool> draw) => InTheDark(draw, Hex("F4E8EC"));

    /// <summary>
    /// PearlLight has a shadow for each of these two, at (392, 1514) and (588, 1514).
    /// </summary>
    public override SKPoint[] Feet => [new(400, 1514), new(592, 1514)];

    void Movements()
    {
        // The pivot of the sway and the origin of the arm must be one point, here (236, 1292), or
        // the arm would slide about at the shoulder.
        Moving(6, new(222, 1186, 300, 1306), Motion.Sway(new(Painter.X + 26, Painter.Y - 48), 9, 1.3f), canvas =>
        {
            using var place = canvas.At(Painter.X + 26, Painter.Y - 48);
            canvas.PaintingArm();
        });
        // The last argument differs from bubble to bubble, 0, 0.29, 0.58, 0.87 and 0.16, so that
        // they don't rise in step.
        foreach (var (i, (x, y, size)) in new[] { (1030, 560, 17), (980, 420, 12), (60, 1380, 12), (146, 1380, 9), (930, 1380, 10) }.Index())
            Moving(0, Around(x, y, size * 2 + 8, size * 2 + 8), Motion.Rise(190, 6, i * 0.29f % 1), canvas => canvas.AirBubble(x, y, size));
        Moving(2, Around(884, 1146, 70, 70), Motion.Bob(10, 1.1f), canvas =>
        {
            // SrcIn keeps the transparency of the picture, and so the shape of the notes, but
            // replaces their colours with this gold.
            using var golden = SKColorFilter.CreateBlendMode(Hex("FFF0B0"), SKBlendMode.SrcIn);
            canvas.Thing("musical-notes", 884, 1146, 60, turn: 8, filter: golden);
        });
    }

    public override SceneAir Air => SceneAir.Underwater;

    public override void DrawLand(SKCanvas canvas)
    {
        using var night = new SKPaint { ColorFilter = ColorChange.Mute(0.36f, 0.56f, 0.66f, 0.8f) };
        canvas.DrawPicture(ByMoonlight.Value, night);
        canvas.Reveal(150, -60, 900, Hex("84C8C8"), ByMoonlight.Value); // the last of the day comes down from the left,
        canvas.Reveal(1040, 800, 520, Hex("5C84B0"), ByMoonlight.Value); // and the moon stands over the corals
        canvas.Reveal(540, 1660, 700, Hex("B8A0A8"), ByMoonlight.Value);
    }

    /// <summary>
    /// Runs when ByMoonlight is first asked for its picture; after that the recording is replayed.
    /// So nothing in here may depend on anything that changes, as it would stay the way it was at
    /// that moment. The order is from far to near: each call covers what the earlier ones drew.
    /// </summary>
    static void Land(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 900, Colors("48B4E0 3C88D8 3460C8 3450B4"));
        canvas.Glow(160, -200, 700, Hex("D0FFF8"), Hex("84E4F4", 170), Hex("5CB4EC", 0));
        canvas.Shoal(900, 150, 110, 15, Hex("A4D8F4"));
        using (canvas.At(Hinge.X, Hinge.Y)) canvas.GardenShell(640, Colors("1A1A5C 1C2474 20388C 1C4C9C 1E74B0 34A4BC FFC4B4"), 80);
        canvas.Breath(1030, 720, 560, 9);
        Deep(canvas);
        Terraces(canvas);
        Garden(canvas);
        canvas.SeaBeams(new(120, -330), 1750, Hex("E0FFF4", 34), (48, 7), (60, 5), (70, 8), (82, 5));
        Foreground(canvas);
    }

    /// <summary>They climb to the palace by turns, each a shell of another sea.</summary>
    static void Terraces(SKCanvas canvas)
    {
        canvas.ShellTerrace(500, 1200, 700, 420, 44, "2E2C8C 3C38A4 5048BC 6C60D0", Hex("B0A4F4"));
        canvas.ShellTerrace(830, 1210, 320, 250, 34, "3A349C 4840B0 5C54C4 7C74DC", Hex("C0B4F8"));
        canvas.ShellTerrace(290, 1040, 410, 320, 40, "14689C 1C80B0 2C9CC0 50BCCC", Hex("A0ECE4"));
        canvas.ShellTerrace(800, 890, 340, 220, 34, "186CA0 2084B4 349CC4 58BCD0", Hex("A8ECE8"));
        canvas.ShellTerrace(440, 790, 470, 176, 34, "C8509C E070AC F490BC FFB4CC", Hex("FFE8E0"));
    }

    /// <summary>Pearls shine on the shell's rim, and the foam glows.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.Reveal(540, 1700, 640, White, ByMoonlight.Value);
        // Fifteen pearls, 11.1 degrees apart: rib 0 is straight above the hinge at (440, 164), and
        // the outermost are 77.7 degrees to either side. The distance of 662 is 22 more than the
        // 640 Land gives the shell, so these two numbers belong together.
        for (var rib = -7; rib <= 7; rib++)
        {
            var tip = OnCircle(Hinge.X, Hinge.Y, 662, rib * 11.1f - 90);
            canvas.Glow(tip.X, tip.Y, 62, Hex("FFF4C8", 220), Hex("FFD9A0", 80), Hex("FFD9A0", 0));
            canvas.RoyalPearl(tip.X, tip.Y, 17);
        }
    }

    static void Deep(SKCanvas canvas)
    {
        canvas.Box(new(-20, 800, 1100, 2200), 0, Colors("3C60C4 3450B4 2E3CA0 2A2C88"));
        using (canvas.ThroughWater(Hex("3442B4", 140)))
            foreach (var (x, height, color) in ((int, int, SKColor)[])[(250, 420, Rose), (330, 300, Lilac), (740, 360, Lilac), (840, 500, Rose)])
                canvas.Kelp(x, 2190, height, color);
        // BathFoam gets no count and so makes 40 bubbles a heap, the outermost first, which leaves
        // the middle of the heap on top.
        foreach (var (x, y, half) in ((int, int, int)[])
        [
            (1040, 1600, 190), (60, 1640, 190), (350, 1730, 170), (556, 1700, 110), (760, 1710, 180),
        ])
            canvas.BathFoam(x, y, half);
    }

    /// <summary>It grows where the shells meet, and leaves their middle free.</summary>
    static void Garden(SKCanvas canvas)
    {
        foreach (var (x, y, radius, color) in ((int, int, int, SKColor)[])
        [
            (1064, 806, 44, Mint), (1010, 822, 34, Rose), (962, 826, 24, Mint), (1076, 866, 36, Rose), (-2, 800, 40, Rose), (44, 812, 26, Mint),
        ])
            canvas.PolypBall(x, y, radius, color);
    }

    static void Foreground(SKCanvas canvas)
    {
        // SeaCurl takes the sign of the height for the width only, so the negative one mirrors the
        // right-hand curl without turning it upside down. Both roll towards the middle of the
        // scene.
        foreach (var (x, y, height, color) in ((int, int, int, SKColor)[])
            [(40, 2190, 650, Lilac), (1040, 2190, -630, Lilac)])
            canvas.SeaCurl(x, y, height, color);
    }

    static void PearlLight(SKCanvas canvas)
    {
        canvas.Reveal(Pearl.X, Pearl.Y, 2600, Hex("FFF8EC"), ByMoonlight.Value);
        canvas.Rays(Pearl.X, Pearl.Y, 640, 22, Hex("FFE8B0", 46));
        using (var bright = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            // The layer gathers the glow, and Restore adds it to the scene with Plus, so it can
            // only brighten. The shadows come later and stay free of it.
            canvas.SaveLayer(bright);
            canvas.Glow(Pearl.X, Pearl.Y, 460, Hex("FFB478", 90), Hex("F89070", 50), Hex("C86C9C", 20), Hex("C86C9C", 0));
            canvas.Restore();
        }
        // Each row follows the foot of an object or of a visitor but isn't worked out from it:
        // (696, 1036) belongs to Norbert, who stands at (690, 1030). Whoever moves one must move
        // its shadow here.
        foreach (var (x, y, half, length) in ((int, int, int, int)[])
        [
            (840, 864, 60, 70), (696, 1036, 66, 100), (450, 1216, 50, 120), (796, 1404, 120, 130), (300, 1338, 60, 120),
            (392, 1514, 46, 130), (588, 1514, 46, 130), (840, 1088, 64, 80),
        ])
            canvas.LongShadow(Pearl, x, y, half, length, Hex("3440A4"));
    }

    static void Castle(SKCanvas canvas, bool wornOut)
    {
        // The weathering ends with this statement, so the snail isn't touched by it and gets its
        // own muting.
        using (canvas.Weathered(wornOut)) canvas.PearlCastle(440, 884, 482, isLit: !wornOut);
        if (wornOut) canvas.Thing("snail", 446, 534, 150, shadow: 4, filter: ColorChange.Mute(0.55f)); // it has moved in on the roof
    }

    /// <summary>Visitors follow him; without him they wait at his picture.</summary>
    static void Guide(SKCanvas canvas, bool wornOut)
    {
        using (canvas.At(848, 850, scale: 1.06f))
        {
            if (wornOut) WoodenDolphin(canvas);
            else
            {
                canvas.GroundShadow(-6, 4, 50);
                canvas.Rod(-86, -58, -86, -352, 7, Gold); // as guides do, so that nobody is lost
                using (canvas.At(-84, -348, turn: -3, scale: 0.94f))
                {
                    canvas.Soft("M0 0Q20-14 38 0T70 0L74 44Q56 52 40 42T2 42Z", Hex("FF5A78"), 6);
                    canvas.Thing("castle", 37, 21, 30);
                }
                // Lifts the dolphin and his cap, while shadow and flagpole, drawn before, stay
                // down. It lasts until the outer block ends, so the fish after it are placed in
                // the scene's own coordinates again.
                canvas.Translate(0, -26);
                canvas.GuidingDolphin(Hex("3E9CF2"));
                using var cap = canvas.At(-9, -207, turn: 7, scale: 0.68f);
                canvas.PeakedCap(Hex("FF5A78"), Plum);
            }
        }
        foreach (var (x, y) in ((int, int)[])[(900, 470), (874, 500), (906, 530)]) canvas.Thing("fish", x, y, 36, filter: wornOut ? ColorChange.Mute(0.4f) : null);
    }

    static void WoodenDolphin(SKCanvas canvas)
    {
        SKColor paint = Hex("84C8FF");
        using var faded = canvas.Weathered(true);
        canvas.GroundShadow(4, 0, 40);
        canvas.Rod(8, 0, 8, -72, 13, Amber);
        using var place = canvas.At(0, -34, turn: 12);
        using var body = ShoreFolkArt.DolphinsBody();
        // The same outline in a dark tone, moved 6 to the right and 4 down, gives the board its
        // thickness; the painted one then covers the rest of it.
        using (canvas.At(6, 4))
        {
            canvas.DolphinsFins(Amber.Mix(Plum, 0.4f)); // the board's edge
            canvas.Shape(body, Amber.Mix(Plum, 0.4f));
        }
        canvas.DolphinsFins(paint);
        canvas.Soft(body, paint, 5);
        using (var crack = Svg("M60-84L40-72L32-78L22-64L10-66L4-56"))
        using (canvas.Inside(body))
        {
            canvas.Soft(ShoreFolkArt.DolphinsBelly, Hex("F2FBFF"), 4);
            canvas.ShapeLine(crack, 4, Plum);
        }
        canvas.Soft("M-16-146Q8-156 18-132Q24-104 44-84Q14-78-4-98Q-22-120-16-146Z", paint.Mix(Plum, 0.2f), 4);
        canvas.Oval(-24, -204, 9, 11, Plum);
        using var smile = Svg("M-70-177Q-52-167-37-174");
        canvas.ShapeLine(smile, 4, Plum);
    }

    /// <summary>Since the water is cool again, he fits into his sentry box.</summary>
    static void Norbert(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(690, 1030, scale: 0.94f);
        using (canvas.Weathered(wornOut)) SentryBox(canvas);
        // Both cases end in the one Bearskin call below and differ in where the origin is: near
        // the ground, tilted and large, when the box is empty, or inside at 0.78 of the size and
        // then 106 higher, on the guard's head.
        using var inside = wornOut ? canvas.At(0, -24, turn: -7, scale: 1.3f) : canvas.At(0, -5, scale: 0.78f);
        if (!wornOut)
        {
            canvas.Oval(0, 0, 44, 7, Plum.WithAlpha(190), blur: 4);
            canvas.CalmGuard();
            canvas.Translate(0, -106);
        }
        using var dusty = canvas.Weathered(wornOut);
        Bearskin(canvas);
    }

    static void SentryBox(SKCanvas canvas)
    {
        const string walls = "M-62 0V-160H62V0Z";
        using SKPath box = Svg(walls), door = Svg("M-45 0V-100A45 45 0 0 1 45-100V0Z");
        canvas.Oval(14, 8, 92, 13, Plum.WithAlpha(130), blur: 8);
        canvas.Soft("M-74-2L-56-20H98L84-2Z", White, 3);
        canvas.Soft("M84-2L98-20V-6L84 12Z", Hex("A87CC8"), 2);
        canvas.Box(new(-76, -3, 85, 12), 5, White, Hex("F0D4EC"), Hex("C79CE0"));
        canvas.Soft("M61-164L83-178V-18L61-2Z", Hex("9A74C4"), 2); // its side, in the shade
        for (var y = -152; y < -20; y += 38) canvas.Soft($"M61 {y}L83 {y - 15}V{y + 1}L61 {y + 16}Z", Hex("B8406E"), 1);
        canvas.Across(walls, "FFFFFF FFF0EA D8B0E0");
        // The stripes rise by 60 across the front, so some must start below the floor: the one
        // from y 40 is needed to fill the lower right corner. The clip removes what sticks out.
        using (canvas.Inside(box))
            for (var stripe = -3; stripe < 6; stripe++) canvas.Straight(-70, stripe * -40, 70, stripe * -40 - 60, 15, Hex("FF6E86"));
        canvas.ShapeLine(door, 9, Gold);
        canvas.Shape(door, Colors("4A2A86 6E48A8"));
        using (canvas.At(17, -11)) canvas.Scallop(0, -154, 70, Amber.Mix(Plum, 0.25f));
        canvas.Soft("M64-164L88-179V-164L64-148Z", Amber.Mix(Plum, 0.2f), 2);
        canvas.Scallop(0, -154, 72, Gold);
        canvas.Box(Around(0, -156, 134, 16), 8, Gold.Lighter(0.6f), Gold, Amber);
    }

    static void Bearskin(SKCanvas canvas)
    {
        canvas.Body("M-26 4Q-34-50 0-52T26 4Q0 12-26 4Z", Hex("F0506E"));
        canvas.Ball(0, -26, 9, White, Gold);
        canvas.Box(Around(0, -2, 56, 12), 4, White, Hex("E8C8E0"));
        canvas.Body("M-28 3Q0-5 28 3Q24 15 0 15T-28 3Z", Gold); // its peak
    }

    /// <summary>Whoever lives in it sings, and it sings along.</summary>
    static void ChoirShell(SKCanvas canvas, bool wornOut)
    {
        using var faded = canvas.Weathered(wornOut);
        canvas.Oval(796, 1396, 120, 20, Plum.WithAlpha(130), blur: 9);
        using (canvas.At(792, wornOut ? 1336 : 1304, wornOut ? 64 : 0, wornOut ? 1.5f : 1.62f)) canvas.SingingConch(Hex("FFB04E"), wornOut);
        // Only the shell at 730 passes the test and rolls to 786 when worn out; the one at 872
        // stays in its place, but both are tipped by -70.
        foreach (var (x, y, size, color) in ((int, int, float, SKColor)[])[(872, 1376, 0.74f, Mint), (730, 1392, 0.88f, Hex("FF7EA8"))])
            using (canvas.At(wornOut && x < 800 ? x + 56 : x, y, wornOut ? -70 : 0, size)) canvas.SingingConch(color, wornOut);
    }

    /// <summary>He announces everybody.</summary>
    static void StripedPage(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(244, 1062, scale: 0.84f);
        canvas.Oval(0, -26, 62, 10, Plum.WithAlpha(110), blur: 7);
        // Worn out, only the trumpet is left, lying on the ground. StripedFish brings its own, so
        // the method returns before it would draw a second.
        if (!wornOut)
        {
            StripedFish(canvas, -8, -106);
            return;
        }
        using var faded = canvas.Weathered(true);
        using var dropped = canvas.At(-56, -36, turn: -12, scale: 1.3f);
        Fanfare(canvas);
    }

    static void StripedFish(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        // The fish is written facing left and mirrored here to look right. That lasts to the end
        // of the method, so x runs the other way in all that follows.
        canvas.Scale(-1, 1);
        canvas.Body("M48 0L84-34Q76 0 84 34Z", Gold);
        canvas.Body("M-26-44Q10-84 44-40ZM-10 44Q14 72 34 38Z", Gold);
        using var body = Svg("M-60 4Q-44-50 6-50T62 0Q48 48 6 48T-60 4Z");
        canvas.Body(body, Hex("4AA8F4"));
        using (canvas.Inside(body))
            foreach (var stripe in (int[])[-12, 16, 44])
            {
                using var band = Svg($"M{stripe}-60Q{stripe + 16} 0 {stripe} 60");
                canvas.ShapeLine(band, 13, Hex("FFE48E"));
            }
        canvas.Oval(-24, -14, 13, 15, White);
        canvas.Oval(-28, -13, 7.5f, 10, Plum);
        canvas.Disc(-30, -17, 3, White);
        canvas.SoftOval(-42, 13, 15, 14, Hex("7CC4FF"), 5); // his cheeks are full of air
        canvas.Oval(-38, 15, 9, 6, Hex("FF6E9E", 170), blur: 2);
        canvas.SoftOval(-61, 6, 8, 10, Hex("6CB8FA"), 4); // pursed
        using (canvas.At(-65, 5, turn: 24))
        {
            // The trumpet is written towards growing x, which would lead back through the fish, so
            // it is mirrored once more to point away from his mouth.
            canvas.Scale(-1, 1);
            Fanfare(canvas);
        }
        canvas.Body("M-4 14Q18-2 40 10Q30 20 38 32Q14 40-4 14Z", Gold);
        canvas.Body("M-30-38Q-30-74 6-72Q46-68 38-40Q2-56-30-38Z", Hex("8C5CDC"));
        // The filter multiplies by white, which changes nothing, and then adds the second colour:
        // a red of 100 becomes 100 + 160, capped at 255. So even a dark feather comes out pale.
        using var white = SKColorFilter.CreateLighting(White, Hex("A08090"));
        canvas.Thing("feather", 28, -80, 50, turn: 24, filter: white);
    }

    /// <summary>A trumpet with its mouthpiece at (0, 0).</summary>
    static void Fanfare(SKCanvas canvas)
    {
        using var flag = Svg("M14 4H58V54L47 44L36 54L25 44L14 54Z");
        canvas.Shape(flag, Lilac, Hex("7C4CD0"));
        canvas.Ball(36, 24, 7, White, Gold);
        canvas.Rod(0, 0, 84, 0, 9, Gold);
        canvas.Body("M76-5Q92-6 102-22V22Q92 6 76 5Z", Gold);
    }

    static void Trident(SKCanvas canvas, bool wornOut)
    {
        using var faded = canvas.Weathered(wornOut);
        using var place = canvas.At(450, 1256, scale: 0.98f);
        canvas.Oval(4, -40, 62, 12, Plum.WithAlpha(130), blur: 7);
        if (wornOut) canvas.Kelp(-44, -30, 190, Verdigris);
        // The trident turns around (0, -52), and the rose mound drawn after it covers that point,
        // so it looks planted whether upright or tilted.
        using (canvas.At(0, -52, turn: wornOut ? 15 : 0)) canvas.GoldenTrident(isBroken: wornOut);
        canvas.Soft("M-42-50Q-36-62-21-64Q-13-80 0-80T21-64Q36-62 42-50Q0-38-42-50Z", Rose, 7);
    }

    static void ShyOyster(SKCanvas canvas, bool wornOut)
    {
        using var faded = canvas.Weathered(wornOut);
        // isSinging stays false, so the pearl in the open shell smiles.
        canvas.BashfulOyster(846, 1088, 132, Rose, isOpen: !wornOut);
    }

    /// <summary>All that anybody has seen of the stranger.</summary>
    static void PaintedFootprint(SKCanvas canvas)
    {
        // Counts from the easel's foot, so it must be called while CourtPainter has the canvas
        // there; the middle of the sheet is at (0, -138).
        using var ink = canvas.At(2, -130, turn: 12);
        foreach (var (x, y, half, length) in new[] { (0, 8, 21, 18), (-22, -16, 8, 12), (0, -24, 9, 13), (22, -16, 8, 12) })
            canvas.Oval(x, y, half, length, Hex("9A78E0"));
    }

    static void CourtPainter(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Weathered(wornOut))
        using (canvas.At(308, 1338))
        {
            canvas.Oval(0, -2, 60, 10, Plum.WithAlpha(110), blur: 6);
            foreach (var leg in (int[])[-44, 44]) canvas.Rod(leg, 0, leg * 0.2f, -226, 10, Amber);
            canvas.Box(Around(0, -138, 132, 124), 10, Gold.Lighter(0.5f), Gold, Amber);
            canvas.Box(Around(0, -138, 108, 100), 5, White, Hex("FFEFE0"));
            if (!wornOut) PaintedFootprint(canvas);
            canvas.Box(Around(0, -70, 140, 14), 6, Gold, Amber);
        }
        // The easel above is drawn either way and only loses its footprint, but the squid gives
        // way to his palette.
        if (wornOut)
        {
            canvas.Thing("artist-palette", 206, 1308, 78, filter: ColorChange.Mute(0.4f));
            return;
        }
        using var painter = canvas.At(Painter.X, Painter.Y);
        canvas.PaintingSquid();
    }
}
