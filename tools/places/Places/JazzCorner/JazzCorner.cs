/*
 * Sets up a night street scene and draws the land around it. The constructor registers the things
 * to be placed through Stand and adds the lights that belong to the theatre; the overrides draw
 * the land and the festive extras. Street is recorded once: DrawLand paints it through a dark
 * filter, and PremiereNight brings the same picture back in colour on top. Neighbours, Wires and
 * Foreground are drawn by both as well. Random numbers have fixed seeds, so a redraw gives the
 * same picture. Much of the layout hangs on Eye, the vanishing point, and on Corner, the theatre's
 * foot.
 */
using Velmora.Game.Dig;
using static Velmora.Places.BigCityArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The last corner before the river, after a shower in the night. The stage is a record as large as the street, and once the theatre
/// shines, its light plays all over the wet stones. It is seen from the keys of a piano.
/// </summary>
sealed class JazzCorner : Place
{
    /// <summary>
    /// Eye is where the slab joints meet, and its y, 850, is the horizon: the sky ends there and
    /// the river begins. Moving it shifts the floor, the left row of houses and the skyline
    /// together, but not the fixed path data of the road.
    /// </summary>
    static readonly SKPoint Eye = new(318, 850), Moon = new(250, 560);

    /// <summary>The theatre's foot, and the middle of the record before it.</summary>
    static readonly SKPoint Corner = new(658, 1046), Record = new(556, 1284);

    const float RecordHalf = 462, RecordFlat = 0.36f;

    static readonly SKColor Stone = Hex("FFC78C"), StoneShade = Hex("B0606A"), Cobalt = Hex("3F7BF0"), Plum = Hex("8A4C84");
    static readonly SKColor Pink = Hex("FF4FA0"), Gold = Hex("FFC24A"), Aqua = Hex("2FE0DC");
    static readonly SKColor[] Tones = Colors("FFD24A 3CD0C0 FF7FA0");

    /// <summary>
    /// Spots for the notes that DrawFestive sets above the wires. Wire counts from 0 at the top to
    /// 4, as in WireAt.
    /// </summary>
    static readonly (float X, int Wire)[] Lanterns =
        [(40, 2), (112, 4), (184, 1), (470, 3), (700, 4), (880, 3)];

    /// <summary>
    /// The picture is recorded at first use and then replayed, so nothing that depends on an
    /// instance or changes over time may go into it. Its keys are the silent ones.
    /// </summary>
    static readonly Lazy<SKPicture> Street = new(() => NightRevealArt.Recorded(canvas =>
    {
        Road(canvas);
        Pavement(canvas);
        Keys(canvas);
    }));

    /// <summary>What stands in the theatre's light: the middle of its foot, and its width.</summary>
    readonly List<(float X, float Foot, float Width)> standing = [(356, 1514, 90), (756, 1514, 90)];

    public JazzCorner()
    {
        // The feet go from 900 to 1500 down the list, from far to near, with the roof singer at
        // 474 put before the theatre. Both lights share position 6 with the theatre, and the
        // turning cabins share position 8 with the wheel, so a new number has to go into all
        // places that use it.
        Stand(8, 282, 900, new(244, 270), JazzWheel);
        Light(6, PremiereNight);
        Light(6, Tilda);
        Stand(5, Corner.X + 24, 474, new(240, 210), RoofSinger, scale: 1.16f);
        Stand(6, Corner.X, Corner.Y, new(520, 580), (canvas, isWorn) => canvas.DecoTheatre(isWorn), scale: 1.2f);
        Stand(4, 292, 1098, new(250, 156), (canvas, isWorn) => canvas.CheckerCab("dog-face", isWorn), scale: 0.92f);
        Stand(1, 556, 1246, new(290, 250), (canvas, isWorn) => canvas.StreetDrums(isWorn), scale: 1.14f);
        Stand(2, 822, 1300, new(180, 280), (canvas, isWorn) => canvas.JazzGuitar(Cobalt, isWorn), scale: 1.02f);
        Stand(3, 278, 1336, new(220, 230), LonelySaxophone, scale: 1.08f);
        Stand(7, 544, 1500, new(130, 260), (canvas, isWorn) => canvas.ChromeMicrophone(isWorn), scale: 0.98f);

        // 282, 900 and 110 repeat the wheel's place above and the size in JazzWheel. They have to
        // agree, or the cabins would turn beside the wheel.
        var (hub, rim) = BigWheelArt.WheelAt(282, 900, 110);
        TurningCabins(8, hub, rim, BigWheelArt.Cabins, new(-25, -19, 25, 42), (canvas, i) =>
        {
            canvas.Scale(1.28f);
            canvas.Oval(3, 14, 16, 12, Shadow.WithAlpha(60), blur: 3);
            canvas.Tub(i);
        });
    }

    public override SKPoint[] Feet => [new(356, 1514), new(756, 1514)];

    public override SKColor LightOnPeople => Hex("ECE4FF");

    /// <summary>Its drawing starts from the middle of its foot.</summary>
    void Stand(int positionId, float x, float foot, SKSize size, Action<SKCanvas, bool> draw, float scale = 1)
    {
        // Things in front of the theatre's foot at 1046 are noted for PremiereNight, which gives
        // them long shadows. The test is strict, so the theatre itself stays out, as do the wheel
        // at 900 and the singer at 474.
        if (foot > Corner.Y) standing.Add((x, foot, size.Width * 0.8f));
        // The box stands on foot: 130 by 260 at (544, 1500) spans 479 to 609 across and 1240 to
        // 1500 down. size isn't multiplied by scale, which applies to the drawing alone.
        Object(positionId, new(x - size.Width / 2, foot - size.Height, x + size.Width / 2, foot), WaitingLooks.InTheDark((canvas, isWorn) =>
        {
            using var place = canvas.At(x, foot, scale: scale);
            using var weather = canvas.Weathered(isWorn);
            draw(canvas, isWorn);
        }, Hex("A8B4F0")));
    }

    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Skyline(canvas);
        River(canvas);
        // The lighting filter multiplies a channel by the first colour and adds the second: white
        // becomes 4A + 08, 6C + 0C and 98 + 30, the blue 5278C8, and black turns into 080C30.
        using (var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("4A6C98"), Hex("080C30")) }) canvas.DrawPicture(Street.Value, night);
        using (var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("98B0E0"), SKColors.Black) })
        {
            // The houses are drawn directly and not from a recorded picture, so they go into a
            // layer that the filter tints as a whole. Restore has to come before Wires, or those
            // would be tinted too.
            canvas.SaveLayer(night);
            Neighbours(canvas);
            canvas.Restore();
        }
        Wires(canvas);
        Foreground(canvas);
    }

    /// <summary>Everybody who passes is in the play: gold comes out of the doors, pink and turquoise from the signs above.</summary>
    void PremiereNight(SKCanvas canvas)
    {
        SKPoint doors = new(Corner.X + 20, Corner.Y - 60);
        foreach (var (x, turn, color) in new[] { (Corner.X - 150, -24, Aqua), (Corner.X + 210, 16, Pink), (Corner.X + 30, -4, Gold) }) Beam(canvas, x, 560, turn, color);
        canvas.Glow(Corner.X + 40, 720, 470, Hex("FF9A80", 150), Hex("F0609A", 70), Hex("C050B0", 0));
        // The clip starts at y 912, where the terrace ends, and keeps the coloured light and the
        // shadows off the river and the sky.
        using (var ground = Svg("M-60 912H1140V2260H-60Z"))
        using (canvas.Inside(ground))
        {
            canvas.Reveal(doors.X - 380, doors.Y + 190, 560, Hex("FF78C4"), Street.Value);
            canvas.Reveal(doors.X + 400, doors.Y + 220, 560, Hex("70F0F4"), Street.Value);
            canvas.Reveal(doors.X - 40, doors.Y + 190, 640, Hex("FFF8EC"), Street.Value);
            canvas.Reveal(540, 1660, 900, Hex("F4DCF0"), Street.Value); // the keys
            canvas.LightFan(doors, 760, Gold, (0, 0), (30, 30), (62, 80), (90, 110), (118, 80), (150, 30), (180, 0), (360, 0));
            canvas.Glow(1040, 1150, 380, Aqua.WithAlpha(130), Aqua.WithAlpha(70), Aqua.Clear());
            canvas.Glow(40, 1180, 420, Pink.WithAlpha(130), Pink.WithAlpha(70), Pink.Clear());
            Reflections(canvas);
            // standing holds the two spots from Feet and what Stand has added, seven in all. They
            // come after the reflections, so the shadows fall across those as well.
            foreach (var (x, foot, width) in standing) canvas.LongShadow(doors, x, foot, width / 2, 130, Hex("3A1258"));
        }
        // DrawLand has drawn these dark, and here they are painted over in full colour. Wires and
        // the foreground have to follow again, since the houses would otherwise cover them.
        Neighbours(canvas);
        canvas.Glow(940, 880, 260, Hex("FF70B0", 110), Hex("F0609A", 50), Hex("C050B0", 0));
        Wires(canvas);
        Foreground(canvas);
    }

    static void Beam(SKCanvas canvas, float x, float foot, float turn, SKColor color)
    {
        using var place = canvas.At(x, foot, turn);
        using var beam = Svg("M-10 0L-90-900H90L10 0Z");
        // The light is strongest at the foot and fades to nothing at -860, before the shape ends
        // at -900, so no upper edge shows.
        using var paint = Strokes.Fill(-860, 0, color.WithAlpha(0), color.WithAlpha(70), color.WithAlpha(150));
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        canvas.DrawPath(beam, paint);
    }

    /// <summary>All bulbs and signs hang once more in the wet stones, upside down.</summary>
    static void Reflections(SKCanvas canvas)
    {
        var chance = new Random(23);
        // A column begins at 1130 with steps of 12, 12.5, 13 and so on, and ends after 25 strokes,
        // as the next would lie at 1580. The alpha falls from 130 to 130 - 24 * 3 = 58, so
        // Math.Max starts to matter if the column gets much longer.
        foreach (var (x, width, color) in ((int, int, SKColor)[])
            [(60, 40, Pink), (150, 60, Pink), (380, 44, Gold), (930, 60, Aqua), (1020, 44, Aqua), (560, 50, Gold), (700, 56, Gold)])
            for (var (y, wave) = (1130f, 0); y < 1580; y += 12 + wave * 0.5f, wave++)
                canvas.Oval(x + chance.Next(-8, 9), y, width * chance.Between(0.4f, 1), 3 + wave * 0.12f, color.Lighter(0.3f).WithAlpha((byte)Math.Max(0, 130 - wave * 3)), blur: 3);
    }

    /// <summary>The tune rises from the street and sits down on the wires.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // This goes over the silent keys of the land. Keys colours those with i % 3 == 1 and
        // passes null for the rest: key 1 gets Tones[0], key 4 Tones[1], key 7 Tones[2] and key 10
        // Tones[0] again.
        Keys(canvas, isPlaying: true);
        foreach (var (i, (x, wire)) in Lanterns.Index()) canvas.JazzNote(x, WireAt(x, wire) - 20, 92, i, Tones[i % 3]);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-200, Eye.Y, Colors("080C30 0E1A54 173878 1E6C98 48A8B4 A4E0CC"));
        var chance = new Random(31);
        for (var i = 0; i < 110; i++)
            canvas.Disc(chance.Next(1080), chance.Next(-240, 520), 1.2f + 2 * chance.NextSingle(), White.WithAlpha((byte)chance.Next(90, 230)));
        canvas.Glow(Moon.X, Moon.Y, 420, Hex("D8FFF0", 190), Hex("80D8D8", 90), Hex("60C0D0", 0));
        canvas.Disc(Moon.X, Moon.Y, 150, Colors("FFFFF4 FFF4CC F4E0A8"));
        foreach (var (x, y, size) in new[] { (196, 500, 24), (306, 600, 30), (286, 470, 14), (190, 620, 16) }) canvas.Disc(x, y, size, Hex("E4CC90", 110));
        foreach (var (x, y, half) in new[] { (760, 250, 260), (360, 330, 200), (940, 400, 200), (180, 130, 230), (700, 40, 300) })
        {
            canvas.Oval(x, y, half, half * 0.07f, Hex("0E1A54", 140), blur: 8);
            canvas.Oval(x - half * 0.1f, y + half * 0.06f, half * 0.8f, half * 0.04f, Hex("5CB0C8", 110), blur: 5);
        }
    }

    /// <summary>The other bank, in the haze of the evening.</summary>
    static void Skyline(SKCanvas canvas)
    {
        var chance = new Random(12);
        foreach (var (color, height) in new[] { (Hex("3E88A8"), 330), (Hex("24508C"), 210) })
            for (var x = 130; x < 1000; x += chance.Next(44, 76))
            {
                // Towers are lowest around Eye.X, which leaves the view open there: in the row of
                // 330 they are at most 330 * 0.6 = 198 high at x 318 and up to 330 at x 818. The
                // taller, paler row is drawn first, and the darker one covers its lower part.
                var top = Eye.Y - height * chance.Between(0.45f, 1) * (0.6f + 0.4f * MathF.Abs(x - Eye.X) / 500);
                canvas.CityBlock(new(x, top, x + 74, Eye.Y), color, color.Lighter(0.1f), 3, 8, chance, 0.06f);
            }
    }

    /// <summary>The river, and the terrace before it.</summary>
    static void River(SKCanvas canvas)
    {
        canvas.Box(new(100, Eye.Y, 1000, 912), 0, Hex("7CD0CC"), Hex("1E4880"));
        var chance = new Random(4);
        for (var i = 0; i < 60; i++)
            canvas.Oval(chance.Next(150, 520), chance.Next(853, 876), chance.Next(8, 34), 1.8f, i % 2 == 0 ? White : Hex("2A6C98", 150));
        for (var x = 150; x < 500; x += 15) canvas.Straight(x, 862, x, 884, 3, Petrol);
        canvas.Straight(140, 861, 500, 861, 5, Petrol.Lighter(0.2f));
        canvas.Box(new(100, 880, 560, 912), 0, Hex("5C84B8"), Hex("3C5494"));
    }

    /// <summary>The ware stands on velvet, under a lamp, behind glass.</summary>
    static void ShopWindow(SKCanvas canvas, SKRect pane, string ware)
    {
        using var inside = canvas.Inside(pane, 4);
        canvas.Box(pane, 0, Colors("FFD88A F0985C B0506A"));
        for (var x = pane.Left + 5; x < pane.Right; x += 13) canvas.Oval(x, pane.MidY, 3, 70, Hex("8A2A58", 80), blur: 3); // a curtain
        canvas.Glow(pane.MidX, pane.Top + 14, 86, Hex("FFF0B0", 240), Hex("FFC860", 130), Hex("FFB050", 0));
        canvas.Box(new(pane.Left, pane.Bottom - 16, pane.Right, pane.Bottom), 0, Colors("FFD890 C87848"));
        canvas.Box(Around(pane.MidX, pane.Bottom - 17, 66, 18), 6, Colors("F0587A A82858"));
        canvas.Oval(pane.MidX, pane.Bottom - 25, 30, 4, Hex("4A1440", 150), blur: 3);
        canvas.Thing(ware, pane.MidX, pane.Bottom - 54, 74, shadow: 3);
        using var gleam = Svg($"M{pane.Left + 8} {pane.Bottom}L{pane.Left + 58} {pane.Top}H{pane.Left + 74}L{pane.Left + 24} {pane.Bottom}Z");
        canvas.Shape(gleam, White.WithAlpha(46));
    }

    static void Neighbours(SKCanvas canvas)
    {
        using (canvas.AlongWall(Eye, -168))
        {
            canvas.TownHouse(new(0, 470, 120, 850), Petrol, 1, 3, 1);
            canvas.TownHouse(new(120, 360, 262, 850), Plum, 1, 4, 2);
            canvas.TownHouse(new(262, 430, 440, 850), Petrol, 1, 3, 0, 2);
            canvas.CityShops(new(0, 850, 540, 938), 4);
        }
        canvas.RoofWaterTower(1010, 252);
        // This is the side of the right-hand house. As it goes back, its top falls from 250 to 290
        // and its foot rises from 960 to 953, both towards the horizon at 850. The front starts at
        // 936 and then covers the seam at 940.
        using (var side = Polygon(new(940, 250), new(940, 960), new(900, 953), new(900, 290))) canvas.Shape(side, Plum.Mix(Night, 0.6f), Plum.Mix(Night, 0.3f));
        canvas.TownHouse(new(936, 262, 1090, 800), Plum, 1, 4, 1, 3);
        canvas.CityShops(new(936, 800, 1172, 960), 2);
        ShopWindow(canvas, new(945, 836, 1045, 951), "trumpet");
        ShopWindow(canvas, new(1063, 836, 1163, 951), "violin");
    }

    /// <summary>It comes from the river and leaves to the left.</summary>
    static void Road(SKCanvas canvas)
    {
        canvas.Box(new(-40, 908, 560, 1240), 0, Hex("F4A47A"), Hex("8A6088"), Hex("2F6286"));
        canvas.Oval(330, 1010, 110, 130, Hex("FFD88A", 170), blur: 40);
        using SKPath walk = Polygon(new(150, 938), new(192, 938), new(-66, 1116), new(-66, 1051)), lane = Svg("M316 916Q330 1010 240 1070");
        using (canvas.At(0, 9)) canvas.Shape(walk, StoneShade);
        canvas.Shape(walk, Stone.Lighter(0.3f), Stone);
        using var dashes = Strokes.Line(8, Hex("FFF0C8", 200));
        dashes.PathEffect = SKPathEffect.CreateDash([26, 30], 0);
        canvas.DrawPath(lane, dashes);
    }

    static void Pavement(SKCanvas canvas)
    {
        // The curve of the kerb is kept once and opens both paths: ground closes it to an area,
        // and kerb adds a separate line along the bottom. Changing it here moves both.
        const string corner = "M440 904Q486 1090 390 1160Q310 1214-60 1222";
        using SKPath ground = Svg(corner + "V1570H1140V904Z"), kerb = Svg(corner + "M-60 1570H1140");
        using (canvas.At(0, 16)) canvas.Shape(ground, StoneShade, StoneShade.Mix(Night, 0.5f));
        canvas.Shape(ground, Stone.Mix(StoneShade, 0.5f));
        using (canvas.Inside(ground)) Slabs(canvas);
        canvas.ShapeLine(kerb, 14, Stone.Mix(StoneShade, 0.2f));
        using (canvas.At(-1, -3)) canvas.ShapeLine(kerb, 7, Stone.Lighter(0.6f));
        RecordStage(canvas);
    }

    static void Slabs(SKCanvas canvas)
    {
        var chance = new Random(9);
        // y moves on by the row just drawn before height grows by a tenth, so the rows begin at
        // 912, 925 and 939.3 without gaps. The growth imitates distance: near rows look deeper.
        for (float y = 912, height = 13; y < 1590; y += height, height *= 1.1f)
            for (var (i, shift) = (-22, chance.NextSingle()); i < 40; i++)
            {
                var gap = height * 0.1f;
                using var slab = Polygon(Seam(i + shift, y + gap), Seam(i + shift + 0.86f, y + gap),
                    Seam(i + shift + 0.86f, y + height - gap), Seam(i + shift, y + height - gap));
                // Skipped slabs draw no random number for their tone, so moving these limits
                // changes the tones of the slabs that follow.
                if (slab.Bounds.Right < 0 || slab.Bounds.Left > Stage.CanvasWidth) continue;
                var tone = Stone.Lighter(0.25f).Mix(StoneShade, chance.Between(0, 0.22f) + 0.5f * (y - 912) / 660);
                canvas.RoundedShape(slab, height * 0.12f, tone.Lighter(0.16f), tone);
            }

        // number counts slabs sideways from Eye.X. A unit is 20 wide at y 950 and 40 at 1050, so
        // equal numbers lie on one line towards Eye. Slabs take 0.86 of a unit and leave the rest
        // as a joint.
        static SKPoint Seam(float number, float y) => new(Eye.X + number * 40 * (y - Eye.Y) / 200, y);
    }

    /// <summary>A long-playing record: whoever plays on it plays for long.</summary>
    static void RecordStage(SKCanvas canvas)
    {
        const float thickness = 26;
        using var place = canvas.At(Record.X, Record.Y);
        // The record is built from the ground up: shadow, underside, the band that joins the two
        // outlines, the gold rim and then the top. Its thickness of 26 is applied outside the
        // flattening, so it stays 26.
        using (canvas.At(10, thickness + 14))
        {
            canvas.Scale(1, RecordFlat);
            canvas.Oval(0, 0, RecordHalf + 10, RecordHalf + 14, Hex("2A0E48", 190), blur: 26);
        }
        using (canvas.At(0, thickness))
        {
            canvas.Scale(1, RecordFlat);
            canvas.Disc(0, 0, RecordHalf, Hex("1A1038"));
        }
        canvas.Box(new(-RecordHalf, 0, RecordHalf, thickness), 0, Hex("3A2A68"), Hex("1A1038"));
        using (canvas.At(0, thickness - 5)) Rim(canvas, 5, Gold);
        // From here to the end of the method everything is flattened, so circles and stars are
        // given with their full radius.
        canvas.Scale(1, RecordFlat);
        canvas.Disc(0, 0, RecordHalf, Hex("54409C"), Hex("2A1C66"), Hex("3E2A7C"));
        for (var radius = 196f; radius < RecordHalf - 14; radius += 11)
            canvas.OvalLine(0, 0, radius, radius, (int)radius % 5 == 0 ? 5 : 2.6f, Hex("A890E0", 100));
        foreach (var (turn, sweep, color) in new[] { (196, 26, Aqua), (318, 26, Pink), (20, 22, Aqua), (138, 22, Pink), (78, 24, Gold) }) // its grooves break the light
            for (var radius = 206f; radius < RecordHalf - 20; radius += 13)
                canvas.Arc(radius, turn - radius * 0.02f, sweep, 10, color.WithAlpha(100));
        canvas.OvalLine(0, 0, RecordHalf - 5, RecordHalf - 5, 8, Hex("C0A8F0"));
        canvas.Disc(0, 0, 186, Hex("FF8A6A"), Crimson);
        canvas.OvalLine(0, 0, 168, 168, 7, Hex("FFE0A0"));
        for (var turn = 0; turn < 360; turn += 30)
        {
            var spot = OnCircle(0, 0, 140, turn);
            using var star = Star(spot.X, spot.Y, 17, 0.5f);
            canvas.Shape(star, Hex("FFE0A0"));
        }
    }

    static void Rim(SKCanvas canvas, float width, SKColor color)
    {
        // With a sweep flag of 0 the arc runs from left to right through the bottom and draws the
        // front half of the rim. It is flattened by its own radii and not by Scale, so the line
        // keeps an even width.
        using var line = Svg(FormattableString.Invariant($"M{-RecordHalf} 0A{RecordHalf} {RecordHalf * RecordFlat} 0 0 0 {RecordHalf} 0"));
        canvas.ShapeLine(line, width, color);
    }

    /// <summary>Every third key sounds while it is played.</summary>
    static void Keys(SKCanvas canvas, bool isPlaying = false) =>
        canvas.PianoFront(1630, i => isPlaying && i % 3 == 1 ? Tones[i / 3 % 3] : null);

    static void Coffee(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(3, 3, 37, 9, Night.WithAlpha(90), blur: 3);
        canvas.Oval(0, 0, 35, 8, Hex("2FA8A8"));
        canvas.Oval(0, -2, 32, 6.5f, Hex("8CE0D4"));
        // The handle comes before the cup, which covers its inner side.
        canvas.OvalLine(26, -23, 9, 10, 5, Hex("2FA8A8"));
        canvas.Body("M-26-42Q-25-8-11-2H11Q25-8 26-42Z", Hex("3CBDB8"));
        canvas.Oval(0, -42, 26, 6.5f, Hex("D8FFF4"));
        canvas.Oval(0, -41, 21.5f, 4.5f, Hex("6A3A34"));
        canvas.Steam(0, -52, 44);
    }

    /// <summary>Beside the stage: a lamp, and a coffee that is about to dance.</summary>
    static void Foreground(SKCanvas canvas)
    {
        canvas.GlobeLamp(84, 1500, 0.82f);
        canvas.Parasol(1066, 1440, 270, Hex("2FA8A8"), hasCloth: true, lean: 0);
        canvas.Rod(1010, 1346, 1010, 1456, 9, Petrol);
        canvas.Oval(1010, 1460, 40, 9, Petrol.Mix(Night, 0.5f));
        canvas.Oval(1010, 1346, 78, 18, StoneShade);
        canvas.Oval(1008, 1340, 78, 18, Hex("FFF2D8"));
        Coffee(canvas, 996, 1340);
    }

    /// <summary>Five wires over the street: whoever sits down on them becomes a tune.</summary>
    static void Wires(SKCanvas canvas)
    {
        for (var wire = 0; wire < 5; wire++)
        {
            using var line = Polyline([.. Enumerable.Range(-1, 57).Select(i => new SKPoint(i * 20, WireAt(i * 20, wire)))]);
            canvas.ShapeLine(line, 3.5f, Hex("A08CDC", 190));
        }
        foreach (var (i, (x, wire)) in new[] { (250, 3), (322, 2), (394, 4), (560, 1), (632, 2), (800, 3) }.Index())
            using (canvas.At(x, WireAt(x, wire) + 1, scale: 0.46f)) canvas.CheerfulBird(Colors("6C84E8 E87CB0 F0A04E")[i % 3]);
    }

    /// <summary>
    /// Wires, birds and notes take their height from here, so they stay together. The curve sags by
    /// 60 in the middle and ends 64.8 higher at x 1080 than at 0: wire 2 is at 150 on the left, at
    /// 177.6 for x 540 and at 85.2 on the right.
    /// </summary>
    static float WireAt(float x, int wire) => 90 + wire * 30 - 0.06f * x + 60 * MathF.Sin(x / 1080 * MathF.PI);

    static void JazzWheel(SKCanvas canvas, bool isWorn) => canvas.BigWheel(0, 0, 110, isWorn, Hex("3C9CA8"), WheelRecord, isTurning: true);

    static void WheelRecord(SKCanvas canvas, bool isWorn)
    {
        canvas.Ball(0, 0, 56, Hex("5A4A80"), Hex("22163E"));
        for (var radius = 26; radius < 54; radius += 6) canvas.OvalLine(0, 0, radius, radius, 1.4f, Hex("9A88C0", 120));
        foreach (var turn in new[] { 205, 25 }) canvas.Arc(40, turn, 40, 24, White.WithAlpha(38));
        canvas.Disc(0, 0, 22, isWorn ? Colors("B8A0A8 7A6080") : Colors("FFE890 F0803E"));
        canvas.Disc(0, 0, 4, Hex("22163E"));
    }

    /// <summary>She thinks that nobody sees her behind the theatre.</summary>
    static void Tilda(SKCanvas canvas) => canvas.RisingDragon(512, 524, 0.86f, "M0-20V240");

    static void RoofSinger(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            canvas.Box(new(-62, -92, 62, 0), 4, Hex("FFCB98"), Hex("B8745C"));
            foreach (var side in (int[])[-1, 1]) canvas.Body($"M{side * 62}-92L{side * 88}-58L{side * 80}-52L{side * 62}-70Z", Hex("E8A878")); // its lid hangs open
            canvas.Soft("M-38-8Q-50-36-40-84L-18-64H18L40-84Q50-36 38-8Q0 0-38-8Z", Hex("3A2450"), 2);
            canvas.Eyes(0, -40, 15);
            canvas.Soft("M-5-24H5L0-18Z", Hex("FF9AA8"), 1);
            foreach (var side in (int[])[-1, 1])
            foreach (var tilt in (int[])[-4, 4])
                canvas.Straight(side * 12, -18, side * 36, -18 + tilt, 2, Hex("FFE6C8"));
            return;
        }
        canvas.Glow(0, -76, 124, Hex("FFFDE8", 250), Hex("FFF6C8", 200), Hex("FFF0B0", 0));
        foreach (var (i, (x, y)) in new[] { (-84, -176), (88, -172), (106, -112) }.Index()) canvas.JazzNote(x, y, 40, i, Cobalt);
        // The notes above keep their size, while the cat shrinks to 0.8. With the 1.16 from Stand
        // that makes 0.93 in all, and the end of Stand's using undoes both.
        canvas.Scale(0.8f);
        canvas.SingingCat();
    }

    static void LonelySaxophone(SKCanvas canvas, bool isWorn)
    {
        // The bench belongs to both states and comes first, so that the saxophone, the seedling or
        // the mouse lies in front of it.
        canvas.Bench(0, 0);
        if (isWorn)
        {
            canvas.Thing("seedling", 10, -168, 68);
            using var dented = canvas.At(-6, -48, turn: -16, scale: 0.9f);
            canvas.JazzSaxophone();
            return;
        }
        canvas.Glow(-20, -112, 110, Hex("FFF3B0", 170), Hex("FFE08A", 70), Hex("FFE08A", 0));
        using (canvas.At(-34, -52, scale: 0.92f)) canvas.JazzSaxophone();
        using (canvas.At(70, -52, scale: 0.56f)) canvas.HungryMouse();
        foreach (var (i, x) in new[] { 12, 54 }.Index()) canvas.JazzNote(x, -172 - i * 26, 36, i, Crimson);
    }
}
