/*
 * Describes one place of the game: a toy workshop by night, with its eight objects, their lights
 * and a few moving parts. The constructor registers these with the base class under numbers, which
 * tie an object to its lights and motions. Land paints the whole scene in full colour and is
 * recorded once; DrawLand replays that picture darkened, and the lights replay it bright within
 * their own room or reach. The drawings of objects take wornOut and show a broken or a mended
 * state. Most positions are plain scene coordinates, so moving a wall or an object means adjusting
 * the numbers that were fitted to it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A workshop that is a dolls' house itself. It's a rainy night, and one sees into all of its rooms; the largest toy in it has a heart
/// that shines as far as the street.
/// </summary>
sealed class ToyWorkshop : Place
{
    /// <summary>
    /// Walls are x values, floors are y values, and Deck is the front edge of the ground floor. The
    /// yo-yo's position is shared by its thread and its moving disc, which have to meet.
    /// </summary>
    const float Left = 62, Right = 1018, Partition = 500, Attic = 530, Upper = 856, Ground = 1190, Deck = 1610, YoYoX = 850, YoYoY = 642;

    /// <summary>
    /// Ridge and Eaves shape both the roof and the clip of the attic room. Puppy is the point on
    /// which the dog stands, and its tail is placed from there.
    /// </summary>
    static readonly SKPoint Ridge = new(540, 50), Eaves = new(20, 500), Puppy = new(402, 1180);
    static readonly SKColor Red = Hex("E8455E"), Beam = Hex("F2C08A"), Dusk = Hex("3A2468", 64);
    static readonly SKColor[] Brass = Colors("FFF0A8 F0B048 B0682C"), Rain = Colors("34508C 5C7CB8 8CA4DC C0B4EC"), Night = Colors("28408C 4460B0 7C90D0 B0B4E0"),
        Moonlit = Colors("4C78B4 7CA8D0 C8CCD8");
    static readonly SKColor[] Buttons = Colors("F0506E FFC23E 5CC98A 4FA8F0 A070E0");

    /// <summary>
    /// Both are strokes around the origin, from -11 to 11 in height, so that a block can turn them
    /// about its middle.
    /// </summary>
    const string LetterT = "M-9-11H9M0-11V11", LetterY = "M-9-11L0 0L9-11M0 0V11";

    /// <summary>
    /// Has to stay on the bear's chest: Bear draws at x = 694 too, with its feet at 1194. The
    /// heart's light, its glimmer and the long shadows start from here.
    /// </summary>
    static readonly SKPoint Heart = new(694, 1070);

    /// <summary>
    /// Keeps lamplight inside the walls. Its peak at 74 lies below the ridge at 50, so the light
    /// ends under the roof.
    /// </summary>
    static readonly string House = $"M540 74L{Right} 488V{Ground}H{Left}V488Z";

    /// <summary>
    /// Recorded on first use and shared from then on. Land must therefore not depend on anything
    /// that changes during the game, since a change would not reach the picture.
    /// </summary>
    static readonly Lazy<SKPicture> ByLamplight = new(() => NightRevealArt.Recorded(Land)), ByHeartlight = new(() => NightRevealArt.Recorded(canvas =>
    {
        Land(canvas);
        // This clip lasts to the end of the recording, so both glows fall on the floor and the
        // yard but not on the rooms above Ground.
        using var front = canvas.Inside(new SKRect(0, Ground, 1080, SceneFrame.Bottom));
        using (canvas.Shining()) canvas.Glow(Heart.X - 60, 1240, 560, Colors("4C3014 261808 000000"));
        using (canvas.Shining()) canvas.Glow(540, 1790, 480, Colors("704028 382018 000000"));
    }));

    /// <summary>Each room's lamp, and the object that it belongs to.</summary>
    static readonly (int PositionId, SKRect Room, float X, float Cord)[] Lamps =
    [
        (4, new(Left, 312, Right, Attic - 8), 620, 10), (1, new(Left + 15, Attic + 24, Partition - 15, Upper - 8), 124, 20),
        (8, new(Left + 15, Upper + 20, Partition - 15, Ground), 330, 14), (5, new(Partition + 15, Attic + 24, Right - 15, Ground), 690, 24),
    ];

    /// <summary>
    /// Objects come with the area they take up and a drawing for both states. An object may have
    /// several lights: 5 has the heart's and its room's lamp, and 6 paints the carousel horse.
    /// </summary>
    public ToyWorkshop()
    {
        Object(4, SKRect.Create(250, 330, 400, 196), InStreetlight(FiveSisters));
        Object(3, SKRect.Create(665, 372, 150, 156), InStreetlight(Drum));
        Object(1, SKRect.Create(164, 578, 292, 158), InStreetlight(TinyTools));
        Object(2, SKRect.Create(780, 560, 140, 160), InStreetlight(YoYo));
        Object(5, SKRect.Create(474, 716, 444, 486), InStreetlight(Bear));
        Object(8, SKRect.Create(160, 1020, 150, 168), InStreetlight(Present));
        Object(7, SKRect.Create(318, 1020, 170, 170), InStreetlight(Dog));
        Object(6, SKRect.Create(360, 1235, 370, 215), InStreetlight(Train));
        Light(5, HeartLight);
        Light(6, canvas => Horse(canvas));
        // The loop variables are new on each pass, so every lambda keeps the room and lamp of its
        // own row.
        foreach (var (id, room, lamp, cord) in Lamps)
            Light(id, canvas =>
            {
                // Comes before the clip below, because this light also falls on the roof and the
                // sky.
                if (id == 4) RoofLight(canvas);
                // The attic's row starts at 312, where its lamp hangs from the beam. For the clip
                // it is widened up to y = 0, and the outline of the house then cuts it to the
                // gable.
                using var house = Svg(House);
                using SKAutoCanvasRestore inRoom = canvas.Inside(id == 4 ? new(Left, 0, Right, room.Bottom) : room), underRoof = canvas.Inside(house);
                // Within the clip, the bright picture covers the darkened one from DrawLand.
                canvas.DrawPicture(ByLamplight.Value);
                // The reach grows with the room: the attic is 956 by 210, which gives 0.62 * 1166,
                // about 723.
                using (canvas.Shining())
                    canvas.Glow(lamp, room.Top + cord + 40, (room.Width + room.Height) * 0.62f, Colors("886A44 544228 000000"));
                // The windows are in the picture already, but the glow has just tinted them;
                // painting them again brings back the cold sky.
                if (id == 4) AtticWindow(canvas, Night);
                if (id == 8) NookWindow(canvas, Night);
                if (id == 5)
                    using (canvas.Shining()) canvas.Glow(Heart.X, Heart.Y - 90, 430, Colors("905030 502818 000000"));
                // Multiplying by white changes nothing, so the middle stays as it is while the
                // corners darken. Clamp carries the last colour on beyond the reach.
                using (var corners = new SKPaint { BlendMode = SKBlendMode.Multiply })
                {
                    // In the bear's room the heart is the bright middle, not the lamp.
                    var (middle, reach) = id == 5 ? (new SKPoint(Heart.X, Heart.Y - 110), 560) : (new SKPoint(lamp, room.Top + cord + 60), room.Width * 0.72f);
                    corners.Shader = SKShader.CreateRadialGradient(middle, reach, Colors(id == 5 ? "FFFFFF F6F4FF C0BCF4 7C78D0" : "FFFFFF FFF4EC E0BCC8 9478B4"), SKShaderTileMode.Clamp);
                    canvas.DrawRect(room, corners);
                }
                // The lit lamp comes after the darkening, so that it keeps its full brightness. It
                // covers the unlit one from Land, which has the same place and cord.
                canvas.DollLamp(lamp, room.Top, cord, isLit: true);
            });
        Glimmer(5, Heart.X, Heart.Y, 60, Hex("FFF0A0", 170));
        Smoke(6, 441, 1290, radius: 15, height: 70);
        // The mended yo-yo's disc is drawn here; YoYo then leaves it out and draws just the thread
        // and the peg.
        Moving(2, Around(YoYoX, YoYoY, 120, 120), Motion.Bob(20, 1.3f), canvas => YoYoDisc(canvas, YoYoX, YoYoY));
        // The sway turns about (466, 1102), the point at which the tail is drawn. Both are
        // computed from Puppy and have to change together, or the tail would swing loose from the
        // dog.
        Moving(7, new(450, 1040, 500, 1130), Motion.Sway(new(Puppy.X + 64, Puppy.Y - 78), 16, 0.5f), canvas =>
        {
            using var place = canvas.At(Puppy.X + 64, Puppy.Y - 78);
            canvas.PuppysTail();
        }, isBehind: true);
        // The boat floats on the first puddle of Yard, around (300, 1800), and has to follow if
        // that is moved.
        Moving(0, new(190, 1690, 382, 1806), Motion.Bob(7, 2.6f), canvas => PaperBoat(canvas, 286, 1796));
        Price(5, 698, 1040);
    }

    /// <summary>
    /// The wrapped drawing has the same signature as the plain one, so the objects' own methods
    /// need to know nothing of the night.
    /// </summary>
    static Action<SKCanvas, bool> InStreetlight(Action<SKCanvas, bool> draw) =>
        WaitingLooks.InTheDark(draw, Hex("D8DCFC"), WaitingLooks.EdgeOfLight(-3, -4, Hex("C0E4FF", 200)));

    /// <summary>It waits for its paint until the train brings some.</summary>
    static void Horse(SKCanvas canvas, SKColorFilter? wood = null) => canvas.StandingToy("carousel-horse", 106, 1604, 186, wood);

    /// <summary>
    /// HeartLight casts its long shadows from the same two x values, at y = 1510; a change here has
    /// to be made there as well.
    /// </summary>
    public override SKPoint[] Feet => [new(252, 1512), new(828, 1512)];

    /// <summary>The moon looks in from the left; a street lamp across the road is the only warm light.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        // The first colour multiplies and the second is added. White becomes (114, 118, 184) and
        // black (10, 10, 36), so even the darkest parts keep some blue.
        using var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("686C94"), Hex("0A0A24")) };
        canvas.DrawPicture(ByLamplight.Value, night);
        // These bring back parts of the bright picture in two tints: cold from the upper left,
        // warm from the lower right.
        canvas.Reveal(120, 180, 560, Hex("90B4D8"), ByLamplight.Value);
        canvas.Reveal(860, 1640, 900, Hex("E0B4A8"), ByLamplight.Value);
        using (canvas.Shining()) canvas.Glow(980, 1640, 620, Colors("442820 201420 000000"));
        // Grey has no saturation, so this blend mode takes away up to 110 / 255, about 43 per
        // cent, of the colour and leaves the lightness alone.
        using (var dust = new SKPaint { BlendMode = SKBlendMode.Saturation, Color = Hex("808080", 110) }) // its wallpaper is the bluest
            canvas.DrawRect(Lamps.Single(lamp => lamp.PositionId == 5).Room, dust);
        // The two points are the middles of the attic window and the nook window.
        using (canvas.Shining())
            foreach (var (x, y) in ((int, int)[])[(540, 206), (187, 958)]) canvas.Glow(x, y, 250, Colors("203850 101C30 000000"));
        Moonbeam(canvas, "M490 170L590 170L820 522L560 522Z");
        Moonbeam(canvas, "M120 910L254 910L470 1186L250 1186Z");
        // The windows come last, over the upper ends of the beams and the glows, and replace the
        // night sky of the picture with a moonlit one.
        AtticWindow(canvas, Moonlit);
        NookWindow(canvas, Moonlit);
    }

    /// <summary>From a window to the floor of its room.</summary>
    static void Moonbeam(SKCanvas canvas, string outline)
    {
        using var beam = Svg(outline);
        using var light = Strokes.Fill(beam.Bounds.Top, beam.Bounds.Bottom, Hex("9CD0F8", 120), Hex("7CA8E8", 70), Hex("6C8CD8", 60));
        // Adding the beam to what lies beneath keeps the room's pattern visible in it; the blur
        // softens its edges.
        light.BlendMode = SKBlendMode.Plus;
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
        canvas.DrawPath(beam, light);
    }

    /// <summary>It shines out of the house; the other rooms wait for their own lamps.</summary>
    static void HeartLight(SKCanvas canvas)
    {
        // The clips below hold just within this block, so the shadows after it are drawn without
        // them.
        using (new SKAutoCanvasRestore(canvas))
        {
            // Rooms 1 and 8 are cut out as rectangles. Room 5 stays open, being the bear's own,
            // and the attic needs the polygon below, because its row in Lamps leaves out the
            // gable.
            foreach (var (id, room, _, _) in Lamps)
                if (id is 1 or 8) canvas.ClipRect(room, SKClipOperation.Difference);
            using var attic = Polygon(new(540, 74), new(Right, 488), new(Right, Attic - 8), new(Left, Attic - 8), new(Left, 488));
            canvas.ClipPath(attic, SKClipOperation.Difference, antialias: true);
            canvas.Reveal(Heart.X - 60, Heart.Y + 60, 1600, White, ByHeartlight.Value);
        }
        // These are the spots of Feet, so that whoever stands there throws a shadow away from the
        // heart.
        foreach (var (x, y, half) in ((int, int, int)[])[(252, 1510, 46), (828, 1510, 46)])
            canvas.LongShadow(Heart, x, y, half, 96, Hex("5A2C84"));
    }

    /// <summary>Five sisters under a lamp: one sees the red roof from afar.</summary>
    static void RoofLight(SKCanvas canvas)
    {
        // Ends where the attic's floor begins, so the rooms below stay dark until their own lamps
        // are lit.
        using var above = canvas.Inside(new SKRect(0, SceneFrame.Top, 1080, Attic - 8));
        canvas.Reveal(540, 360, 760, Hex("FFF0E0"), ByLamplight.Value);
    }

    /// <summary>
    /// A square of 124 with corners of 62 makes a round window. Its place is matched by a glow and
    /// a beam in DrawLand.
    /// </summary>
    static void AtticWindow(SKCanvas canvas, SKColor[] sky) => canvas.GardenWindow(Around(540, 206, 124, 124), 62, isLit: false, sky);

    static void NookWindow(SKCanvas canvas, SKColor[] sky) => canvas.GardenWindow(new(112, 902, 262, 1014), 14, isLit: false, sky);

    /// <summary>
    /// Paints from back to front, and the order matters. The dusk dims the three lower rooms but
    /// not the frame, the lamps and the roof, which follow it; the attic has a tint of its own. The
    /// floor covers the upper part of the yard, and the foreground stands on both. The scene is
    /// painted unlit and without the objects, which are registered separately.
    /// </summary>
    static void Land(SKCanvas canvas)
    {
        RainySky(canvas);
        Yard(canvas);
        AtticRoom(canvas);
        canvas.DollRoom(new(Left, Attic, Partition, Upper), Hex("F29C8C"), back => Stripes(canvas, back));
        canvas.DollRoom(new(Left, Upper, Partition, Ground), Hex("78CDB2"), back => Stripes(canvas, back));
        canvas.DollRoom(new(Partition, Attic, Right, Ground), Hex("5F96E0"), back => Stars(canvas, back));
        Workbench(canvas);
        NookWindow(canvas, Night);
        canvas.Box(new(Left, Attic, Right, Ground), 0, Dusk);
        Frame(canvas);
        foreach (var (_, room, x, cord) in Lamps) canvas.DollLamp(x, room.Top, cord, isLit: false);
        canvas.DollRoof(Ridge, Eaves, Red);
        Floor(canvas);
        Foreground(canvas);
    }

    /// <summary>All the buttons that were left over hang on threads, and some have become stars.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The remainder makes the colours repeat after five buttons; the sixth is red again.
        foreach (var (i, (x, y, size)) in new[] { (64, 96, 27), (196, 44, 20), (128, 226, 22), (36, 350, 18), (350, 92, 17), (1014, 90, 27), (946, 204, 20), (1044, 300, 23), (690, 40, 19) }.Index())
        {
            canvas.Glow(x, y, size * 2.2f, Hex("FFFFFF", 210), Hex("C8D4FF", 110), Hex("B0C0FF", 0));
            canvas.SewnButton(x, y, size, Buttons[i % Buttons.Length]);
        }
        ButtonThread(canvas, new(70, 484), new(516, 104), 12);
        ButtonThread(canvas, new(564, 104), new(1010, 484), 12);
        for (var x = 0; x < 1080; x += 360) ButtonThread(canvas, new(x, Deck + 18), new(x + 360, Deck + 18), 56);
    }

    static void ButtonThread(SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        // A quadratic curve passes halfway between its chord's middle and its control point, so
        // the control point lies 2 * sag lower: 112 for a sag of 56.
        using var thread = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 2 * sag} {to.X} {to.Y}");
        canvas.ShapeLine(thread, 4, White);
        using var way = new SKPathMeasure(thread);
        // Nine buttons hang at tenths of the thread's length, not of its width, which spaces them
        // evenly on the slope. The ends are left to the nails.
        for (var i = 1; i < 10; i++)
        {
            way.GetPosition(way.Length * i / 10, out var spot);
            canvas.SewnButton(spot.X, spot.Y, i % 2 == 0 ? 21 : 16, Buttons[i % Buttons.Length]);
        }
        foreach (var nail in new[] { from, to }) canvas.Ball(nail.X, nail.Y, 7, Brass[0], Brass[2]);
    }

    static void RainySky(SKCanvas canvas)
    {
        canvas.Box(new(0, SceneFrame.Top, 1080, Ground), 0, Rain);
        canvas.Cumulus(150, 190, 400, Hex("C4D2EE"), Hex("6A82B8"));
        canvas.Cumulus(960, 130, 440, Hex("C4D2EE"), Hex("6A82B8"));
        // The chimney belongs to the sky because the roof, drawn later, has to hide its foot.
        canvas.Box(new(786, 60, 872, 330), 6, Colors("D88A7A 8A4460"));
        canvas.Moulding(new(774, 44, 884, 76), Hex("C86A64"));
        var chance = new Random(4);
        for (var i = 0; i < 170; i++)
        {
            // Drops slant to the left by a fifth of their length, so some start beyond the right
            // edge at 1080. The seed and the order of the calls to chance fix the pattern.
            float x = chance.Next(1120), y = chance.Next((int)SceneFrame.Top, (int)Ground), length = chance.Next(20, 60);
            canvas.Straight(x, y, x - length * 0.2f, y + length, 2.5f, White.WithAlpha((byte)chance.Next(50, 130)));
        }
    }

    /// <summary>Wet stones, in which the lit house is seen once more.</summary>
    static void Yard(SKCanvas canvas)
    {
        // Goes past the lower edge of the scene, so that the edge line of the paving isn't seen
        // there.
        const float end = SceneFrame.Bottom + 60;
        using var yard = Polygon(new(-60, Ground), new(1140, Ground), new(1140, end), new(-60, end));
        canvas.Cobbles(yard, Hex("7F92C8"), Hex("3A3A78"));
        // Lies over the plain cobbles from just below the deck's edge. Its point at y = 1000 is
        // well above its top at 1630, as CobbledStreet needs.
        canvas.CobbledStreet(new(0, Deck + 20, 1080, SceneFrame.Bottom), new(540, 1000), Hex("7F92C8"), Hex("3A3A78"));
        using (canvas.Shining()) canvas.Glow(540, Deck, 560, Hex("8A5A28"), Hex("3A2410"), Hex("000000"));
        foreach (var (x, y, half) in ((float, float, float)[])[(300, 1800, 230), (860, 1900, 180), (380, 2090, 250)])
            Puddle(canvas, x, y, half);
        canvas.Box(new(0, Deck + 30, 1080, Deck + 120), 0, Hex("1E1A58", 190), Hex("1E1A58", 0)); // the house keeps it dry
        foreach (var x in (float[])[0, 1080])
            foreach (var (y, size) in ((float, float)[])[(1130, 120), (1200, 170)]) canvas.Bush(x, y, size, Hex("3E8A84"), Hex("F0A0B8"));
    }

    /// <summary>
    /// The outline is drawn about 100 to either side, so half / 100 scales it to the wanted half
    /// width.
    /// </summary>
    static void Puddle(SKCanvas canvas, float x, float y, float half)
    {
        using var place = canvas.At(x, y, scale: half / 100);
        using var water = Svg("M-100 0C-100-22-60-24-30-22S30-34 60-24S104-14 100 2S60 22 30 20S-20 32-50 24S-100 18-100 0Z");
        canvas.ShapeLine(water, 7, Hex("2A2A6A", 130), blur: 2);
        canvas.Shape(water, Colors("5A74C4 90A8E4 C4D0F4"));
        using var clip = canvas.Inside(water);
        canvas.Oval(8, -8, 34, 9, Hex("FFD08A", 190), blur: 9);
        // The remainder keeps its sign, so -14, -7, 1 and 9 shift the streaks by -2, -3, 1 and 1,
        // which makes the reflection look uneven.
        foreach (var (line, width) in ((float, float)[])[(-14, 20), (-7, 30), (1, 16), (9, 24)])
            canvas.Oval(8 + line % 4, line, width, 1.2f, Hex("FFF0C0", 210), blur: 0.8f);
        foreach (var (ringX, ringY, size) in ((float, float, float)[])[(-62, 6, 15), (40, -8, 12), (44, 10, 20)])
            canvas.OvalLine(ringX, ringY, size, size * 0.28f, 1.2f, White.WithAlpha(190));
    }

    /// <summary>
    /// The origin is at the waterline: the hull ends at 4 and its reflection begins at 6.
    /// </summary>
    static void PaperBoat(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, -3);
        canvas.Oval(0, 4, 74, 10, Hex("4A5AA0", 130), blur: 4);
        canvas.Shape(Svg("M-48 6H48L70 26H-66Z"), Hex("FFF6EA", 120), Hex("FFF6EA", 0)); // the water shows it once more
        canvas.Body("M-34-30L0-92L34-30Z", Hex("FFE8D8"));
        canvas.Body("M-84-46L-40-28H40L84-46L50 4H-50Z", Hex("FFF6EA"));
        canvas.Body("M-84-46L-40-28H0L-50 4Z", Hex("FFFFFF"));
    }

    static void AtticRoom(SKCanvas canvas)
    {
        // The right side mirrors Eaves about the ridge: 2 * 540 - 20 = 1060. These numbers have to
        // follow if the roof is changed.
        using var gable = Polygon(Ridge, new(1060, 500), new(1060, Attic), new(20, Attic), new(20, 500));
        using var clip = canvas.Inside(gable);
        // The room starts at -40, so that its ceiling and the shadow under it, which ends near 40,
        // lie above the ridge at 50 and are clipped away. What remains looks like the inside of a
        // gable.
        canvas.DollRoom(new(Left, -40, Right, Attic), Hex("F6BE78"), _ => { });
        canvas.Box(new(Left, 0, Right, Attic), 0, Hex("8A2A5A", 60));
        canvas.Rod(250, 300, 830, 300, 22, Beam);
        AtticWindow(canvas, Night);
    }

    static void Stripes(SKCanvas canvas, SKRect wall)
    {
        // The last stripe may run past the wall; DollRoom has set the clip.
        for (var x = wall.Left + 14; x < wall.Right; x += 44) canvas.Box(new(x, wall.Top, x + 20, wall.Bottom), 0, White.WithAlpha(36));
    }

    static void Stars(SKCanvas canvas, SKRect wall)
    {
        // Odd rows are moved by 36, half the distance between stars. Eleven rows fit this one tall
        // room: the last lies 590 below the top of a wall that is about 606 high.
        for (var row = 0; row < 11; row++)
            for (var x = wall.Left + 20 + row % 2 * 36; x < wall.Right; x += 72)
            {
                using var star = Star(x, wall.Top + 30 + row * 56, 11, 0.5f);
                canvas.RoundedShape(star, 3, White.WithAlpha(60));
            }
    }

    static void Workbench(SKCanvas canvas)
    {
        // The legs begin at 800, behind the board, which is drawn after them and hides their upper
        // ends.
        foreach (var x in (float[])[136, 430]) canvas.Rod(x, 800, x, 842, 22, Beam);
        canvas.ToyPaintPots(268, 790, 32, Colors("4FA8F0 F0506E"));
        canvas.Moulding(new(106, 788, 462, 814), Beam);
    }

    static void Frame(SKCanvas canvas)
    {
        Arch(canvas, new(Left, Attic, Partition, Upper), 56, 56);
        Arch(canvas, new(Left, Upper, Partition, Ground), 56, 56);
        // With half the room's width on either side, 259 each, the two boards meet in the middle
        // and form one wide arch; the small rooms get just rounded corners.
        Arch(canvas, new(Partition, Attic, Right, Ground), (Right - Partition) / 2, 150);
        // Posts and mouldings follow the arches and cover their straight outer edges.
        foreach (var x in (float[])[Left, Partition, Right]) canvas.Rod(x, Attic, x, Ground, 30, Beam);
        canvas.Moulding(new(Left - 16, Upper - 8, Partition + 16, Upper + 20), Beam);
        canvas.Moulding(new(Left - 30, Attic - 8, Right + 30, Attic + 24), Beam);
    }

    /// <summary>Carved boards round off a room's upper corners.</summary>
    static void Arch(SKCanvas canvas, SKRect room, float width, float height)
    {
        var (top, spring) = (room.Top + 30, room.Top + 30 + height);
        // The right-hand board has a negative width, so one outline serves both corners. In the
        // room at 62 and 530 the left one runs from x = 62 to 118, and its curve falls from y =
        // 560 to 616.
        foreach (var (corner, inwards) in ((float, float)[])[(room.Left, width), (room.Right, -width)])
        {
            using var board = Svg($"M{corner} {room.Top}H{corner + inwards}V{top}Q{corner + inwards * 0.2f} {top} {corner} {spring}Z");
            canvas.ShapeLine(board, 16, Hex("3A2468", 90), blur: 7);
            canvas.Shape(board, Colors("DCA074 C07C5C"));
        }
    }

    static void Floor(SKCanvas canvas)
    {
        // Wider in front than at the back, which gives the floor its depth. Floor and glow are
        // both cut to this shape.
        using var deck = Polygon(new(Left - 16, Ground), new(Right + 16, Ground), new(1130, Deck), new(-50, Deck));
        using (canvas.Inside(deck))
        {
            canvas.DeepFloor(new(540, 400), Ground, Colors("F0B478 D88E5C"));
            canvas.Glow(540, 1230, 620, Hex("FFE9A0", 130), Hex("FFD070", 0));
        }
        canvas.Moulding(new(-60, Deck - 6, 1140, Deck + 40), Beam);
        // The ring reaches 424 * 0.28, about 119, to the front, that is to y = 1449. The train
        // stands at 1450, so moving the track means moving Train, its smoke and its area too.
        canvas.ToyTrack(540, 1330, 424, 0.28f);
        var chance = new Random(8);
        // The arguments are drawn from chance in order: x, y, turn, size. Sizes run from 0.6 to
        // 1.2.
        for (var i = 0; i < 6; i++)
            Shaving(canvas, chance.Next(60, 1020), chance.Next(1480, 1590), chance.Next(360), chance.Next(6, 13) / 10f);
    }

    static void Shaving(SKCanvas canvas, float x, float y, float turn, float size)
    {
        using var place = canvas.At(x, y, turn, size);
        using var curl = Svg("M-14 4C-10-12 10-12 10 0S-4 8-3 0");
        // The shadow moves before the curl is drawn, in its own scope, so that the strokes after
        // it are back in place.
        using (canvas.At(2, 4)) canvas.ShapeLine(curl, 7, Shadow.WithAlpha(70), blur: 2);
        canvas.ShapeLine(curl, 7, Hex("FFE2AE"));
        canvas.ShapeLine(curl, 2, Hex("D8965C"));
    }

    /// <summary>Somebody has come in from the rain.</summary>
    static void Foreground(SKCanvas canvas)
    {
        canvas.BoxShadow(new(330, Deck + 40, 750, Deck + 92), 8, 10, 10);
        canvas.Box(new(330, Deck + 40, 750, Deck + 92), 8, Colors("D89462 9A5A50"));
        canvas.Box(new(330, Deck + 40, 750, Deck + 66), 8, Colors("E8AC78 FFDCA8"));
        canvas.Oval(1000, 1604, 116, 15, Hex("5A4A98", 130), blur: 6);
        canvas.Thing("umbrella", 1006, 1530, 226, turn: 38);
        // The bare horse is part of the recorded picture. Light 6 draws the painted one at the
        // same place over it, so both have to go through Horse.
        Horse(canvas, ToyPaintArt.BareWood);
    }

    static void FiveSisters(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        foreach (var (i, color) in Colors("E8486A 8A62D8 2FA8A0 F08A3A 4A8AE0").Index())
        {
            // Heights are 190, 159, 128, 97 and 66. The x offsets 0, 91, 168, 231 and 280 leave
            // ever smaller gaps, to suit the smaller dolls.
            var height = 190 - i * 31;
            // The two smallest lie down. They turn about their feet, so they are lifted by 0.36 of
            // their height, or half the body would sink into the floor.
            var hasFallen = wornOut && i > 2;
            using var place = canvas.At(310 + i * (98 - i * 7), 522 - (hasFallen ? height * 0.36f : 0), hasFallen ? 82 : 0, height / 100f);
            canvas.NestingSister(color, isPainted: !wornOut);
        }
    }

    static void Drum(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut)
        {
            canvas.StandingToy("drum", 740, 522, 150);
            return;
        }
        // The shadow is drawn before the drum is moved and tilted, and so stays flat on the floor.
        canvas.Oval(776, 520, 56, 7, Shadow.WithAlpha(110), blur: 5);
        using var place = canvas.At(28, 6);
        canvas.Concat(SKMatrix.CreateRotationDegrees(-58, 736, 468)); // nobody has marched for a long time
        // Here the drum is placed by its middle: 447 is the standing height of 522 less half of
        // 150.
        using (canvas.Dusty(true)) canvas.Thing("drum", 740, 447, 150);
        // Shares the drum's tilt, so the hole stays on it, but lies outside the dust and keeps its
        // dark colour.
        using var tear = Svg("M708 432L726 424L736 410L744 426L768 428L752 440L756 454L738 446L720 456L724 442Z");
        canvas.RoundedShape(tear, 6, Hex("4A2450"));
    }

    /// <summary>Each is smaller than the one before. Without them, the board shows what belongs where.</summary>
    static void TinyTools(SKCanvas canvas, bool wornOut)
    {
        SKRect board = new(168, 582, 452, 732);
        using (canvas.Dusty(wornOut))
        {
            canvas.BoxShadow(board, 12, 6, 8);
            canvas.Box(board, 12, Colors("FFE6B4 F2BE84"));
            canvas.BoxLine(board.Inset(4), 9, 7, Hex("C4784A"));
            for (var x = board.Left + 24; x < board.Right - 12; x += 20)
                for (var y = board.Top + 24; y < board.Bottom - 12; y += 20) canvas.Disc(x, y, 2.4f, Hex("B8743C", 130));
        }
        // SrcIn keeps the shape of what was drawn and replaces its colours, which turns the tools
        // into flat silhouettes.
        using var shade = SKColorFilter.CreateBlendMode(Hex("8A4A5C", 190), SKBlendMode.SrcIn);
        using var outline = new SKPaint { ColorFilter = wornOut ? shade : null };
        // The filter works on the finished layer at Restore. Applied to single shapes, the
        // translucent shade would be darker where the parts of a tool overlap. Without a filter
        // the layer is copied unchanged.
        canvas.SaveLayer(outline);
        // Turns repeat as 8, 0, -8, 8, 0 degrees. The fifth tool has number 4 and is thus a hammer
        // again, the smallest one.
        foreach (var (i, (x, size, color)) in new[] { (202, 0.92f, "F4485E"), (286, 0.82f, "2FA8E0"), (336, 0.72f, "FFB02E"), (380, 0.62f, "2CB88C"), (424, 0.52f, "B46AE8") }.Index())
            using (canvas.At(x, 657, turn: 8 - i % 3 * 8, scale: size)) canvas.ToyTool(i, Hex(color));
        canvas.Restore();
        if (wornOut) canvas.Cobweb(174, 588, 70);
    }

    /// <summary>Its loop lies around a peg, since it never gets tired.</summary>
    static void YoYo(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        // The mended thread ends at YoYoY, inside the moving disc; the worn one is tangled and
        // ends at the broken disc, at y = 650.
        using var thread = wornOut ? Svg($"M{YoYoX} 592C780 610 910 606 880 624S820 620 850 650") : Svg($"M{YoYoX} 592V{YoYoY}");
        canvas.ShapeLine(thread, 5, White);
        canvas.OvalLine(YoYoX, 580, 12, 15, 5, White);
        canvas.Ball(YoYoX, 570, 11, Beam);
        if (!wornOut) return;
        // Nothing is moved here; the scope is there to end the rotation that follows.
        using var place = canvas.At(0, 0); // it hit the bear
        canvas.RotateDegrees(24, YoYoX, 650);
        YoYoDisc(canvas, YoYoX - 4, 650, apart: 24);
    }

    /// <summary>Two halves, seen a little from the side, and the thread wound up between them.</summary>
    static void YoYoDisc(SKCanvas canvas, float x, float y, float apart = 0)
    {
        // The left half moves by -apart and the right one by +apart. At 24 they are 48 further
        // from each other, about 40 after scaling, and the axle shows between them. At 0 the wound
        // thread is drawn instead.
        using var place = canvas.At(x, y, scale: 0.84f);
        canvas.SoftOval(-25 - apart, 0, 36, 54, Hex("7A4CD8"), 8);
        canvas.Oval(-9 - apart, 0, 33, 50, Hex("3A1C78"));
        if (apart > 0) canvas.Rod(-9 - apart, 0, 15 + apart, 0, 15, Beam);
        else
        {
            foreach (var turn in (int[])[0, 1, 2]) canvas.OvalLine(-6 + turn * 3, 0, 26, 38, 3, White.Mix(Hex("B8A0E0"), turn * 0.3f));
            canvas.Straight(0, -62, 0, -30, 6, White);
        }
        canvas.Translate(apart, 0);
        canvas.SoftOval(15, 0, 41, 55, Hex("7A4CD8"), 8);
        canvas.SoftOval(21, 0, 37, 52, Hex("A070F4"), 8);
        canvas.OvalLine(21, 0, 28, 40, 4, Hex("FFD86A"));
        using var face = canvas.At(21, 0);
        // Narrows the star, since the face is seen at an angle.
        canvas.Scale(0.72f, 1);
        using var star = Star(0, 0, 27, 0.5f);
        canvas.RoundedShape(star, 4, Colors("FFF3B0 FFC23E"));
    }

    static void Bear(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        // ButtonBear takes the opposite of wornOut as its last argument.
        canvas.ButtonBear(694, 1194, 464, !wornOut);
    }

    /// <summary>For T., with love.</summary>
    static void Present(SKCanvas canvas, bool wornOut)
    {
        if (wornOut) Carton(canvas);
        else canvas.StandingToy("wrapped-gift", 236, 1178, 150);
        // The tag is drawn after either version, so the carton has it as well.
        using var place = canvas.At(276, 1112, 14);
        canvas.Straight(-26, -30, 0, -16, 3, Brass[1]);
        canvas.Box(new(-20, -20, 20, 28), 7, Colors("FFFDF0 F2D8B0"));
        using var letter = Svg("M-10-6H10M0-6V16");
        canvas.ShapeLine(letter, 5, Hex("A8384E"));
    }

    /// <summary>Nobody has wrapped it yet.</summary>
    static void Carton(SKCanvas canvas)
    {
        // The origin is the middle of the bottom edge. Flaps come before the box, which covers
        // their lower edges.
        using var place = canvas.At(232, 1178);
        canvas.GroundShadow(0, 0, 68);
        canvas.Soft("M-50-88L-72-104L-14-112L0-92Z", Hex("D8A070"), 4);
        canvas.Soft("M50-88L74-100L20-112L0-92Z", Hex("C48A60"), 4);
        canvas.SoftBox(new(-52, -90, 52, 0), 5, Hex("C89068"), 8);
        canvas.Box(new(-8, -90, 8, -50), 1, Hex("F0D0A0", 200));
        canvas.Limb("M-66-6Q-40-24-30-6T0-8T22-4", 8, Red);
        canvas.Cobweb(-50, -88, 50);
    }

    static void Dog(SKCanvas canvas, bool wornOut)
    {
        // The mended dog gets its tail from the moving part in the constructor. While it is worn
        // out, the basket holds a bone but no dog.
        if (!wornOut)
        {
            using var puppy = canvas.At(Puppy.X, Puppy.Y);
            canvas.WaffleThePuppy();
            return;
        }
        using var place = canvas.At(404, 1180);
        canvas.Oval(4, 0, 84, 10, Shadow.WithAlpha(130), blur: 6);
        canvas.Oval(0, -40, 76, 20, Hex("7A3A5C"));
        using var basket = Svg("M-80-42Q-40-18 0-18T80-42Q84-6 62 0H-62Q-84-6-80-42Z");
        canvas.Shape(basket, Colors("F0B070 B4683F"));
        canvas.Thing("bone", 6, -46, 70, turn: 12, shadow: 3);
        canvas.Thing("paw-prints", 0, -8, 30);
    }

    static void Train(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        // Mended, the shadows of the engine and the wagon both lie here; the worn wagon brings its
        // own, since it has fallen elsewhere.
        if (!wornOut)
            foreach (var (x, half) in ((int, int)[])[(468, 104), (648, 84)])
            {
                canvas.Oval(x, 1452, half, 17, Hex("5A2448", 120), blur: 8);
                canvas.Oval(x, 1456, half * 0.88f, 6, Hex("3A1440", 190), blur: 3); // right under the wheels
            }
        using (canvas.At(470, 1450, wornOut ? -9 : 0)) canvas.StandingToy("locomotive", 0, wornOut ? 6 : 3, 196);
        // Still within the scope of the dust, so the wagon looks as old as the engine.
        BlockWagon(canvas, wornOut);
    }

    /// <summary>It says what it brings.</summary>
    static void BlockWagon(SKCanvas canvas, bool wornOut)
    {
        if (wornOut)
            foreach (var (x, y, half) in ((int, int, int)[])[(652, 1453, 76), (619, 1502, 27), (690, 1501, 27)])
                canvas.Oval(x, y, half, 7, Shadow.WithAlpha(130), blur: 5);
        // At 174 degrees the wagon is almost upside down, and its own upward direction points to
        // the floor. On the rail, the origin is at the wheels.
        using var place = wornOut ? canvas.At(648, 1350, 174) : canvas.At(648, 1453); // overturned, or on the rail
        if (!wornOut)
        {
            canvas.Straight(-92, -32, -60, -32, 8, Brass[2]);
            // The three blocks read TOY from left to right, standing on the rim at -90.
            LetterBlock(canvas, new(-45, -109), -3, LetterT, Red);
            LetterBlock(canvas, new(0, -109), 0, "M0-11A9 11 0 0 1 0 11A9 11 0 0 1 0-11Z", Hex("FFB02E"));
            LetterBlock(canvas, new(45, -109), 3, LetterY, Hex("2CB88C"));
        }
        canvas.Box(new(-70, -84, 70, -30), 14, Colors("7AD0F0 3A88D0 2A5AA0"));
        canvas.Box(new(-76, -90, 76, -76), 7, Brass);
        foreach (var x in (float[])[-40, 40])
        {
            // The overturned wagon has lost its right-hand wheel.
            if (wornOut && x > 0) continue;
            canvas.Ball(x, -22, 22, Red);
            canvas.Disc(x, -22, 8, Brass);
        }
        if (!wornOut) return;
        // These positions are in the turned wagon's coordinates: (46, -124) lands near (615,
        // 1478), just above its shadow at (619, 1502). The turns add up as well, 158 + 174 = 332,
        // so the block leans by 28 degrees.
        LetterBlock(canvas, new(46, -124), 158, LetterT, Red); // its load has fallen out
        LetterBlock(canvas, new(-24, -130), 206, LetterY, Hex("2CB88C"));
    }

    /// <summary>
    /// Draws the top, the front, the light panel and then the letter, all around the middle. A
    /// letter of 22 in height with a stroke of 6 takes up 28 and fits the panel's 33.
    /// </summary>
    static void LetterBlock(SKCanvas canvas, SKPoint middle, float turn, string letter, SKColor color)
    {
        using var place = canvas.At(middle.X, middle.Y, turn);
        canvas.Soft("M-21-20L-14-29H26L21-20Z", color.Lighter(0.45f), 3);
        canvas.SoftBox(new(-21, -22, 21, 24), 6, color, 5);
        canvas.Box(new(-15, -16, 15, 17), 4, Colors("FFFDF0 FFE8C4"));
        using var line = Svg(letter);
        canvas.ShapeLine(line, 6, color.Mix(Shadow, 0.3f));
    }
}
