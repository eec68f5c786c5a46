/*
 * Paints a crystal mine in a dark and a restored state, and sets up its lights and objects by
 * position id. Hall draws the bright scenery without the objects, and BySong records it once:
 * DrawLand plays that picture through a dark filter, while the lights pass the same picture to
 * Reveal, so bright and dark line up exactly. Objects have a drawing method that takes isWorn and
 * paints both states; Stand places most of them by their foot, while Cart and Viola use scene
 * coordinates. Constructor, Hall and Song repeat the same positions as plain numbers, so an object
 * that moves needs its step, light and shadow moved with it.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The mine is the inside of one single agate: its rings are the walls, the steps and what's left of an old song. All of it is dark
/// until the great crystal sings again, and its light breaks on every edge.
/// </summary>
sealed class CrystalMine : Place
{
    static readonly SKColor Rose = Hex("FF74C8"), Mint = Hex("46DCC8"), Azure = Hex("5A9CFF"), Lilac = Hex("A67CFF"), Amber = Hex("FFC04A"), Silver = Hex("B8ECFF", 190);
    static readonly SKColor Stone = Hex("B4A6EC"), DarkStone = Hex("5A429E"), Wood = Hex("E0A067"), DarkWood = Hex("7A4050");
    /// <summary>
    /// Iron and Moss are read by index 0 and 1, and Shingles picks from Roof modulo 5. With a
    /// colour fewer in Roof that index would run past the end, and a sixth would go unused there.
    /// </summary>
    static readonly SKColor[] Iron = Colors("8E78D0 4A3478"), Moss = Colors("7CF0B8 2AA898"), Roof = Colors("FF7CA8 FF9A7A F0688C FFB46A E85C9C");
    static readonly SKColor[] Layers = Colors("FFE4EE FF9CC4 B478E8 4CC8D0 3E6CC8 5A3AA4");

    /// <summary>
    /// Stand puts Unlit over worn objects that are 250 wide or more and Dim over narrower ones;
    /// Cart takes Dim as well. Both are shared by every paint that needs them, so they must outlive
    /// those paints.
    /// </summary>
    static readonly SKColorFilter Unlit = ColorChange.Mute(0.62f, 0.6f, 0.66f, 0.92f), Dim = ColorChange.Mute(0.35f, 0.84f, 0.84f, 1.08f);

    /// <summary>From the far end of the mine past the great crystal.</summary>
    const string Track = "M-70 938C120 936 260 968 420 1024C560 1072 640 1096 760 1136C900 1184 1010 1250 1150 1330";

    /// <summary>
    /// Heart lies inside the great crystal, 318 above its foot at (424, 878). Song sends light and
    /// shadows out from it, and Spectrum turns its patches by it. ToTheMoon points right and up,
    /// because y grows downwards, which agrees with the beam in Moonlight that comes in from the
    /// upper right.
    /// </summary>
    static readonly SKPoint Heart = new(424, 560), ToTheMoon = new(4, -5);

    /// <summary>
    /// Hall runs only when Value is first read, and its picture is then kept and replayed. So Hall
    /// must not depend on anything that changes later, such as which objects are restored.
    /// </summary>
    static readonly Lazy<SKPicture> BySong = new(() => NightRevealArt.Recorded(Hall));

    public CrystalMine()
    {
        // The ids are those of the objects below: light 5 at (262, 1040) hangs 136 above the foot
        // of mushroom 5. Ids 3 and 4 have no light here. Each pass of the loop has its own
        // variables, so the stored lambdas keep their own numbers.
        foreach (var (id, x, y, reach, color) in ((int, int, int, int, string)[])
            [(1, 770, 830, 270, "FFE0A8"), (2, 560, 1010, 210, "FFD8B0"), (5, 262, 1040, 330, "FFE8A0"), (6, 800, 1330, 260, "B0F4FF")])
            Light(id, canvas =>
            {
                // Value is read inside the lambda, so constructing the place does not yet record
                // the hall.
                canvas.Reveal(x, y, reach, Hex(color), BySong.Value);
                canvas.Glow(x, y + 60, reach * 0.9f, Hex(color, 110), Hex(color, 40), Hex(color, 0));
            });
        // The great crystal shares id 7 with this light, which has its own method because it also
        // needs shadows and spectra.
        Light(7, Song);
        // The size is given in scene units and is not multiplied by the scale, so the two must be
        // kept in step: the main crystal is 480 high, and 480 × 1.29 is 619, close to the 616
        // given here. The area becomes x 174 to 674 and y 262 to 878.
        Stand(7, 424, 878, new(500, 616), SingingCrystal, scale: 1.29f);
        // The area surrounds the hollow that Roost paints, whose middle is at (800, 356) after its
        // shift of 34.
        Object(8, new(684, 300, 914, 480), Viola);
        Stand(1, 786, 928, new(260, 280), Hut, scale: 0.88f);
        // The cart is drawn at fixed scene coordinates along the track, not from the middle of a
        // foot, so it cannot go through Stand and has to add its own lit edge when worn.
        Object(2, new(424, 850, 700, 1120), (canvas, isWorn) =>
        {
            if (isWorn) canvas.WithLitEdge(ToTheMoon, Silver, () => Cart(canvas, isWorn));
            else Cart(canvas, isWorn);
        });
        Stand(3, 836, 1072, new(168, 150), Pickaxe, wornTurn: 6, scale: 0.84f);
        Stand(5, 262, 1176, new(210, 290), LampMushroom, wornTurn: 6, scale: 1.4f);
        Stand(4, 424, 1268, new(190, 165), GrumblingRock, scale: 0.88f);
        Stand(6, 804, 1420, new(210, 246), RoundCrystal, scale: 1.4f);
        Glimmer(7, 340, 470, 70, White);
        Glimmer(5, 250, 988, 90, Hex("FFF0B0"), 0.4f);
    }

    /// <summary>
    /// Song casts a shadow from each of these two points, with its own copy of the numbers (366 and
    /// 566 at 1508).
    /// </summary>
    public override SKPoint[] Feet => [new(366, 1506), new(566, 1506)];

    /// <summary>Its drawing starts from the middle of its foot. While it waits it has neither light nor colour.</summary>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw, float wornTurn = 0, float scale = 1) =>
        Object(positionId, new(x - size.Width / 2, y - size.Height, x + size.Width / 2, y), (canvas, isWorn) =>
        {
            // From here the foot is at (0, 0) and whatever stands up has negative y. The ground
            // shadow is drawn outside the layer below, so neither the dust filter nor the lit edge
            // touches it.
            using var place = canvas.At(x, y);
            canvas.Oval(5, 0, size.Width * 0.46f, 8 + size.Width * 0.03f, Shadow.WithAlpha(130), blur: 7);
            var isSmall = size.Width < 250; // the dark would swallow it
            // The pale glow goes behind the object, a little below half its height, so that its
            // outline stays readable. The hut (260 wide) and the great crystal (500) do without.
            if (isWorn && isSmall) canvas.Glow(0, -size.Height * 0.48f, size.Width * 0.66f, Hex("8CA0FF", 90), Hex("7C90F8", 50), Hex("7080F4", 0));
            if (isWorn) canvas.WithLitEdge(ToTheMoon, Silver, Draw);
            else Draw();

            void Draw()
            {
                // With a null filter the layer is painted back unchanged, so both states take the
                // same path. The filter works on the finished drawing as a whole, which lets the
                // drawing methods use the same colours in either state.
                using var dust = new SKPaint { ColorFilter = !isWorn ? null : isSmall ? Dim : Unlit };
                canvas.SaveLayer(dust);
                // The turn and scale are undone before Restore closes the layer; the saved states
                // have to be closed in the reverse of their order.
                using (canvas.At(0, 0, isWorn ? wornTurn : 0, scale)) draw(canvas, isWorn);
                canvas.Restore();
            }
        });

    public override SceneAir Air => SceneAir.Fireflies;

    public override void DrawLand(SKCanvas canvas)
    {
        // The filter multiplies each channel by the first colour and adds the second. White comes
        // out as about (138, 130, 212), and black as (6, 10, 36), so even the darkest parts keep a
        // trace of blue.
        using var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("8478B0"), Hex("060A24")) };
        canvas.DrawPicture(BySong.Value, night);
        // Moonlight and motes come after the picture, so the night filter does not darken them.
        Moonlight(canvas);
        Motes(canvas);
    }

    /// <summary>The moon finds the great crystal through a gap in the ceiling, and a last evening shines in along the track. The rest sleeps.</summary>
    static void Moonlight(SKCanvas canvas)
    {
        canvas.Falloff(new(450, 740), 1250, "FFFFFF D8D0F8 8A68C0 4C2880");
        // What is drawn in this layer is blended normally there, and the result is then added to
        // the scene, so it can only brighten what lies below.
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(light);
        // Two beams lie one inside the other. The first is 180 wide at the top and 530 at the
        // bottom, the second 110 and 390. Where they overlap near the top, alphas 70 and 60
        // combine to about 113, which gives the beam a brighter core and a softer rim.
        foreach (var (width, alpha) in ((int, byte)[])[(0, 70), (70, 60)])
        {
            using var beam = Svg($"M{640 + width / 2} -260H{820 - width / 2}L{700 - width} 880Q440 950 {170 + width} 880Z");
            using var paint = Strokes.Fill(-200, 920, Hex("B8F0FF", alpha), Hex("8CD0F8", alpha), Hex("6C9CE8", (byte)(alpha / 2)));
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
            canvas.DrawPath(beam, paint);
        }
        canvas.Oval(430, 880, 280, 44, Hex("90C8F0", 110), blur: 22);
        // This is the evening light at the left edge, where the track comes in. Halving the height
        // makes the round glow lie on the ground as an ellipse of 520 by 260.
        using (canvas.At(-40, 960))
        {
            canvas.Scale(1, 0.5f);
            canvas.Glow(0, 0, 520, Hex("FF9040"), Hex("E0603C", 150), Hex("A03048", 60), Hex("C040A0", 0));
        }
        canvas.Restore();
    }

    /// <summary>The mine as the song shows it.</summary>
    static void Hall(SKCanvas canvas)
    {
        // The hall is painted from back to front: cloth, walls, light, ceiling, lake, steps,
        // track, crystals. Whatever is moved up in this order disappears behind its neighbours.
        canvas.Backcloth(SceneFrame.Top, 1200, Colors("2A1470 3C2088 4A2A98"));
        canvas.AgateWall(520, 600, 700, 720, 5,
            (1.06f, Hex("3A2088")), (1, Hex("5A36B0")), (0.96f, Hex("C85CB8")), (0.935f, Hex("FFB0D0")), (0.915f, Hex("7C4CC8")), (0.87f, Hex("4A4CC0")),
            (0.84f, Hex("3CA8D0")), (0.815f, Hex("A8F0E4")), (0.8f, Hex("4468D0")), (0.75f, Hex("9C5CD0")), (0.725f, Hex("FFC8DC")), (0.71f, Hex("6A40B8")));
        canvas.Glow(440, 620, 640, Hex("E4FFF4"), Hex("8CF0E8"), Hex("3CB4E0"), Hex("2C6CD0", 220), Hex("4438A8", 0));
        canvas.Crystals(130, 900, 230, Hex("98A8FA"), Hex("B09CF8"));
        canvas.Crystals(930, 880, 250, Hex("98C8FA"), Hex("B09CF8"));
        // Roost is handed over as a method, so that the hollow is painted as part of the lining.
        canvas.QuartzLining(520, 600, 512, 526, 5, 170, Roost, Lilac, Hex("FF9CD4"), Hex("9CB4FF"), Hex("D0A8FF"));
        Lake(canvas);
        canvas.AgateStep(500, 1500, 900, 170, 110, 7, Hex("B08CF0"), Layers);
        canvas.AgateStep(560, 1110, 780, 196, 96, 4, Hex("E4A4EC"), Layers);
        // The track lies on the two broad steps drawn before it, and the smaller steps drawn after
        // it may cover its edge.
        canvas.CornerwiseTrack(Track);
        // These four steps carry the hut, the great crystal, the pickaxe and the round crystal.
        // Their middles lie near those feet, for example (838, 1070) under the pickaxe's (836,
        // 1072).
        canvas.AgateStep(800, 915, 250, 50, 60, 3, Hex("D0A0F0"), Layers);
        canvas.AgateStep(410, 868, 330, 58, 74, 1, Hex("FFB4E0"), Layers);
        canvas.AgateStep(838, 1070, 96, 22, 26, 9, Hex("D0A0F0"), Layers);
        canvas.AgateStep(806, 1412, 170, 40, 44, 6, Hex("B4B0F4"), Layers);
        foreach (var (x, y, size, color) in ((int, int, int, SKColor)[])
        [
            (60, 1216, 74, Mint), (116, 1240, 46, Rose), (560, 1216, 44, Mint), (990, 1070, 80, Azure), (946, 1090, 44, Amber),
            (230, 1400, 50, Azure), (960, 1480, 70, Rose), (470, 1620, 60, Mint), (530, 1634, 40, Rose), (110, 1010, 40, Amber),
        ])
            canvas.Crystals(x, y, size, color, color.Lighter(0.3f), Lilac);
        Foreground(canvas);
    }

    /// <summary>Light in all colours, from the crystal into every corner, and the shadows of all that stands in its way.</summary>
    static void Song(SKCanvas canvas)
    {
        // The reach of 1900 is far beyond the 210 to 330 of the other lights, so this one takes in
        // the whole hall.
        canvas.Reveal(Heart.X, Heart.Y, 1900, Hex("FFF4FA"), BySong.Value);
        canvas.Glow(Heart.X, Heart.Y, 420, White, Hex("F0FFFC", 170), Hex("E0FFFA", 60), Hex("E0FFFA", 0));
        // The pink light on the floor is a circle of 700 pressed to 0.34 of its height, about 238.
        using (canvas.At(430, 900))
        {
            canvas.Scale(1, 0.34f);
            canvas.Glow(0, 0, 700, Hex("FF8CCC", 190), Hex("FF7CC8", 110), Hex("FF74C8", 0));
        }
        // The first five stand at the feet of the hut, pickaxe, mushroom, rock and round crystal,
        // the last two at Feet. They are drawn after the glows, which would otherwise wash them
        // out.
        foreach (var (x, y, half, length) in ((int, int, int, int)[])
        [
            (774, 940, 120, 90), (838, 1076, 44, 60), (262, 1178, 54, 130), (424, 1270, 86, 130), (804, 1424, 110, 130),
            (366, 1508, 46, 130), (566, 1508, 46, 130),
        ])
            canvas.LongShadow(Heart, x, y, half, length, Hex("4A2098"));
        using var bright = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(bright);
        // Patches below y 900 fall on the floor and are flattened; the two at 330 and 70 are on
        // the wall and keep their height.
        foreach (var (x, y, size) in ((int, int, int)[])
            [(46, 330, 120), (170, 70, 110), (96, 1056, 90), (640, 1262, 90), (1010, 1130, 80), (150, 1420, 100)])
            Spectrum(canvas, x, y, size, isLying: y > 900);
        canvas.Restore();
    }

    /// <summary>A patch of light that an edge of the crystal has taken apart.</summary>
    static void Spectrum(SKCanvas canvas, float x, float y, float size, bool isLying)
    {
        using var place = canvas.At(x, y);
        // The flattening comes before the turn in the code and therefore acts after it on the
        // drawing. A lying patch is pressed down along the scene's y axis, whatever its angle.
        canvas.Scale(1, isLying ? 0.4f : 1);
        // This turns the local x axis away from Heart. For the patch at (1010, 1130) the distances
        // are 586 across and 570 down, which gives about 44 degrees.
        canvas.RotateDegrees(MathF.Atan2(y - Heart.Y, x - Heart.X) * 180 / MathF.PI);
        foreach (var (i, color) in Colors("FF4A8C FF9C4A F0E05A 4CF0A4 4AA4FF A45AFF").Index())
        {
            // Six stripes of 14 fill x from -42 to 42, and grow from 34 to 49 in half height, so
            // the patch widens away from the crystal. The minus sign in the text also separates
            // the two numbers: the first stripe reads M-42-34H-28V34H-42Z.
            using var stripe = Svg($"M{i * 14 - 42}-{34 + i * 3}H{i * 14 - 28}V{34 + i * 3}H{i * 14 - 42}Z");
            // The stripes are 84 wide together, so dividing by 84 makes size the width of the
            // patch: 120 gives a scale of about 1.43.
            using var sized = canvas.At(0, 0, scale: size / 84);
            using var paint = new SKPaint { Color = color.WithAlpha(66), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
            canvas.DrawPath(stripe, paint);
        }
    }

    /// <summary>It has come down from the mountain, and mirrors what shines above.</summary>
    static void Lake(SKCanvas canvas)
    {
        canvas.Box(new(-20, 1190, 1100, SceneFrame.Bottom + 20), 0, Colors("3E2A98 3450B8 2C7CCC 2450A8 1A2474"));
        // The fixed seed gives the same ripples on every run. An additional call to Next, or a
        // different order of calls, moves all the ripples that follow.
        var random = new Random(4);
        for (var i = 0; i < 70; i++)
        {
            // Even ripples are pink and stay between x 280 and 579, below the great crystal, as
            // its reflection. Odd ones are pale green and spread over the whole width. The rows
            // run from y 1730 down to 2144.
            float y = 1730 + i * 6, x = i % 2 == 0 ? 430 + random.Next(-150, 150) : random.Next(1080);
            canvas.Oval(x, y, random.Next(14, 70), 2.5f, (i % 2 == 0 ? Hex("FFA8DC") : Hex("A8FFF4")).WithAlpha((byte)random.Next(80, 200)));
        }
    }

    /// <summary>The echo arrives at last, and the mine has lit lamps for it.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The second number is roughly where the tip of the lamp ends. For 160 the cord stops at
        // 64, and the crystal, set 6 lower and 92 long, reaches 162.
        foreach (var (x, end) in ((int, int)[])[(66, 330), (170, 218), (286, 300), (404, 160), (524, 222), (640, 160), (1016, 330)])
        {
            canvas.Straight(x, SceneFrame.Top, x, end - 96, 4, Hex("FFE9A8"));
            Lamp(canvas, x, end - 96);
        }
    }

    /// <summary>It hangs from a golden cap, and its own shade sets it off from the wall.</summary>
    static void Lamp(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(0, 52, 40, 62, DarkStone.WithAlpha(130), blur: 14);
        // Only the glow is added to the wall. The layer is closed before the crystal is drawn, so
        // that the lamp itself keeps its solid colours.
        using (var bright = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            canvas.SaveLayer(bright);
            canvas.Glow(0, 52, 100, Hex("FFC88C", 150), Hex("FF9C8C", 60), Hex("FF9C8C", 0));
            canvas.Restore();
        }
        using (canvas.At(0, 6)) canvas.Crystal(0, 0, 46, 92, Hex("FFD25A"), 180);
        canvas.Glow(0, 44, 26, White.WithAlpha(220), White.WithAlpha(0));
        // The cap comes last because it hides the end of the cord and the base of the crystal.
        canvas.SoftBox(new(-19, -6, 19, 12), 7, Amber, 4);
    }

    /// <summary>The largest crystals of the ceiling, and a hollow in them.</summary>
    static void Roost(SKCanvas canvas)
    {
        // Viola applies the same shift of 34, so her coordinates match the ones used here. Change
        // both together.
        using var move = canvas.At(34, 0);
        foreach (var (x, y, width, height, turn, color) in ((int, int, int, int, int, SKColor)[])
        [
            (700, 70, 90, 300, 196, Hex("9CB4FF")), (850, 140, 100, 330, 168, Hex("FF9CD4")), (716, 60, 110, 390, 186, Lilac), (820, 110, 110, 370, 175, Hex("9CB4FF")),
            (766, 60, 140, 460, 180, Hex("D0A8FF")), (716, 100, 70, 170, 190, Hex("FF9CD4")), (806, 130, 76, 150, 172, Lilac),
        ])
            canvas.Crystal(x, y, width, height, color.Mix(DarkStone, 0.14f), turn);
        // Five ovals shrink from 112 by 102 to 84 by 78, each leaving a thin ring of the one
        // before, like the bands of an agate. The dark oval of 80 by 73 then leaves the last ring
        // visible.
        foreach (var (i, color) in Colors("7C4CC8 4CC8D0 FFC8DC B478E8 FFE4EE").Index()) canvas.Oval(764, 354, 112 - i * 7, 102 - i * 6, color);
        canvas.Oval(766, 356, 80, 73, Hex("2A1258"));
    }

    /// <summary>Dust that shines in the light of the crystals.</summary>
    static void Motes(SKCanvas canvas)
    {
        // The seed is fixed so that the motes keep their places each time the land is drawn.
        var random = new Random(6);
        for (var i = 0; i < 60; i++)
            canvas.Glow(random.Next(1080), random.Next(150, 1900), random.Next(5, 15), White, Mint.WithAlpha(90), Mint.Clear());
    }

    /// <summary>In the shade, so that the eye moves on into the hall.</summary>
    static void Foreground(SKCanvas canvas)
    {
        // The shadows reach in to x 290 on the left and 790 on the right before the blur, so the
        // ground around Feet, at 366 and 566, stays clear of their solid part.
        foreach (var x in new[] { -40, 1120 }) canvas.Oval(x, 1840, 330, 560, Shadow.WithAlpha(130), blur: 90);
        SKColor[] cool = [Lilac.Mix(DarkStone, 0.5f), Azure.Mix(DarkStone, 0.4f), Lilac.Mix(DarkStone, 0.2f), Mint.Mix(DarkStone, 0.4f)];
        foreach (var (x, y, size) in new[] { (30, 1690, 340), (1056, 1660, 320), (950, 1880, 200), (130, 1930, 230), (1010, 2120, 300) })
            canvas.Crystals(x, y, size, cool);
    }

    /// <summary>
    /// The drawing goes from back to front: two tall side crystals, the great one with its
    /// highlights, then the small ones that hide where it meets the ground. Worn, it loses the
    /// highlights and gets a crack and a cobweb; restored, it gets notes and a spark.
    /// </summary>
    static void SingingCrystal(SKCanvas canvas, bool isWorn)
    {
        canvas.Crystal(-94, 0, 90, 250, Azure, -19);
        canvas.Crystal(96, 0, 90, 280, Lilac, 20);
        canvas.Crystal(-4, 4, 190, 480, Rose, 1);
        if (!isWorn)
        {
            canvas.Oval(-12, -250, 34, 120, Hex("FFF0FA", 150), blur: 24);
            foreach (var (x, y, half, high, turn) in ((int, int, int, int, int)[])[(34, -300, 9, 60, 12), (-46, -150, 7, 70, -8), (40, -130, 6, 44, 16)])
                using (canvas.At(x, y, turn)) canvas.Oval(0, 0, half, high, White.WithAlpha(130), blur: 3);
        }
        canvas.Crystal(-64, 4, 70, 170, Mint, -12);
        canvas.Crystal(66, 4, 64, 140, Rose, 12);
        foreach (var (x, size, color) in ((int, int, SKColor)[])[(-132, 66, Lilac), (-24, 80, Azure)])
            canvas.Crystals(x, 10, size, color, Rose, color.Lighter(0.3f));
        if (isWorn)
        {
            using var crack = Svg("M12-432L-8-392L26-348L-10-290L20-238L4-196M26-348L56-316M-10-290L-44-264");
            canvas.ShapeLine(crack, 6, Shadow.WithAlpha(190));
            canvas.Cobweb(58, -330, 150, turn: 14);
            return;
        }
        Note(canvas, -140, -400, 30, -10);
        Note(canvas, 134, -420, 36, 12);
        canvas.Spark(-52, -352, 42, White);
    }

    /// <summary>
    /// The head of the note is at the origin, so x and y place the head and the turn swings the
    /// stem around it. The shapes are drawn for size 30, and 36 enlarges them by 1.2.
    /// </summary>
    static void Note(SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size / 30);
        using var flag = Svg("M9-44Q12-30 26-26Q30-12 20-4Q24-18 9-24Z");
        canvas.Glow(6, -16, 44, Hex("FFF6C0", 120));
        canvas.Straight(9, 0, 9, -42, 5, White);
        canvas.Shape(flag, White);
        canvas.Oval(0, 2, 12, 9, White);
    }

    /// <summary>Until she dares to come out, only her eyes are seen.</summary>
    static void Viola(SKCanvas canvas, bool isWorn)
    {
        // This must be the shift that Roost uses, or the eyes and the bat would sit beside the
        // hollow.
        using var roost = canvas.At(34, 0);
        if (isWorn)
        {
            // The eyes lie 23 to either side of 765, and the pupils are shifted right and down in
            // both, so they look the same way.
            foreach (var x in new[] { 742, 788 })
            {
                canvas.Oval(x, 356, 16, 19, LampLight);
                canvas.Oval(x + 2, 360, 8, 12, Shadow);
            }
            return;
        }
        using (canvas.At(766, 356))
        {
            // A radius of 80 pressed to 0.91 is about 73 high, which fills exactly the dark oval
            // of the hollow.
            canvas.Scale(1, 0.91f);
            canvas.Glow(0, 0, 80, LampLight, LampLight, Amber, Hex("7C3474"));
        }
        canvas.Oval(766, 396, 96, 22, Shadow.WithAlpha(120), blur: 9);
        canvas.Rod(676, 424, 856, 424, 12, Amber);
        using (canvas.At(766, 374, scale: 0.88f)) canvas.SingingBat();
        Note(canvas, 630, 306, 26, -8);
    }

    static void Hut(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(-14, 0, scale: 0.94f);
        foreach (var (x, y, size) in new[] { (88, -326, 15), (98, -350, 20), (116, -376, 14) })
            if (!isWorn) canvas.Oval(x, y, size, size * 0.8f, White.WithAlpha(150), blur: 3);
        // The chimney is drawn before the roof, so the shingles hide its lower end.
        canvas.Box(new(70, -300, 104, -200), 6, Hex("B89AE0"), DarkStone);
        canvas.Box(new(64, -308, 110, -290), 6, Stone, DarkStone);
        using var side = Svg("M40-6V-150H126V-16Z");
        using var front = Svg("M-112 0V-146L-36-246L44-146V0Z");
        // The side wall comes first and has darker wood, so the front overlaps it at the corner.
        // Ten planks lie 25 apart and are 26 high, so no gap opens between them. They run 20 past
        // both ends, where the clip cuts off their rounded corners.
        foreach (var (wall, left, right, wood) in new[] { (side, 40, 126, Wood.Mix(DarkWood, 0.5f)), (front, -112, 44, Wood) })
            using (canvas.Inside(wall))
                for (var y = -12; y > -250; y -= 25) canvas.Box(new(left - 20, y - 13, right + 20, y + 13), 9, wood.Lighter(0.3f), wood, wood.Mix(DarkWood, 0.45f));
        Shingles(canvas, isWorn);
        canvas.LitWindow(new(64, -112, 108, -60), 8, !isWorn);
        canvas.LitWindow(Around(-36, -176, 42, 42), 21, !isWorn);
        canvas.LitWindow(new(-20, -108, 28, -58), 8, !isWorn);
        // The door turns about its foot at (-92, 0), so a worn one hangs askew without leaving the
        // ground.
        using (canvas.At(-92, 0, isWorn ? -7 : 0))
        {
            canvas.Box(new(-4, -104, 56, 0), 26, DarkWood);
            canvas.Box(new(2, -98, 50, 0), 22, Hex("5ED0B8"), Hex("2A8A98"));
            canvas.Disc(42, -46, 5, Amber);
        }
        canvas.Lantern(-122, -116, 46, !isWorn);
        foreach (var (x, size) in new[] { (-22, 34), (8, 40), (38, 46), (70, 36), (98, 40), (124, 32) }) canvas.FoxWoodsStone(x, -4, size, Stone);
        // The boards go over the finished house. Returning here also keeps the crystals off a worn
        // hut.
        if (isWorn)
        {
            canvas.BoardedUp(0, 0, 130, 270);
            return;
        }
        canvas.Crystals(20, -262, 62, Mint, Azure, Lilac); // they grow on everything here
        canvas.Crystals(122, -2, 84, Azure, Rose, Mint);
        canvas.Crystals(4, 4, 46, Rose, Amber, Lilac);
    }

    /// <summary>
    /// Lays the tiles flat as a simple grid and lets a matrix slant them onto the roof, then covers
    /// their front edge with the gable.
    /// </summary>
    static void Shingles(SKCanvas canvas, bool hasHoles)
    {
        // The origin is the front end of the ridge. A point 100 down the slope moves by (94, 124)
        // and lands at (58, -138), close to the right foot of the gable at (58, -132).
        using (canvas.At(-36, -262))
        {
            // from here on, 100 to the right is along the ridge and 100 down is along the slope
            canvas.Concat(new SKMatrix(1.08f, 0.94f, 0, 0.04f, 1.24f, 0, 0, 0, 1));
            canvas.Box(new(0, 0, 100, 106), 4, Hex("8E2F5E"));
            using var inside = canvas.Inside(new SKRect(0, 0, 100, 112), 4);
            // Counting down lays the lowest row first. Tiles are 28 high but rows only 20 apart,
            // so each row covers the top 8 of the one below it.
            for (var i = 34; i >= 0; i--)
            {
                // The division is between integers, so tiles 0 to 6 are row 0. Odd rows start 10
                // further left: tile 8 is row 1, column 1, and gets left = 20 - 20 = 0. Tiles that
                // stick out at the sides are clipped.
                float row = i / 7, left = i % 7 * 20 - 10 * (1 + row % 2);
                // Holes are tiles 1, 7, 13, 19, 25 and 31, where the dark box below shows through.
                // Multiplying by 3 before the modulo runs through the colours as 0, 3, 1, 4, 2, so
                // that neighbours differ.
                if (!hasHoles || i % 6 != 1) canvas.Box(new(left, row * 20, left + 19, row * 20 + 28), 7, Roof[i * 3 % 5].Lighter(0.25f), Roof[i * 3 % 5]);
            }
        }
        using var gable = Svg("M-126-132L-36-252L58-132");
        canvas.ShapeLine(gable, 24, Hex("8E2F5E"));
        using var lit = canvas.At(-1, -3);
        canvas.ShapeLine(gable, 16, Roof[1]);
    }

    /// <summary>It has stopped halfway, with all that the miners found.</summary>
    static void Cart(SKCanvas canvas, bool isWorn)
    {
        using var dust = new SKPaint { ColorFilter = isWorn ? Dim : null };
        canvas.SaveLayer(dust);
        using var place = canvas.At(540, 1084, scale: 1.06f);
        // Spot turns a place on the cart (along, away, height) into a point on the canvas, so the
        // shapes here share the slant of the blocks.
        using (var underneath = Polygon(CornerwiseArt.Spot(-104, 6), CornerwiseArt.Spot(104, 6), CornerwiseArt.Spot(104, 92), CornerwiseArt.Spot(-104, 92)))
        {
            canvas.ShapeLine(underneath, 14, Shadow.WithAlpha(90), blur: 6);
            canvas.Shape(underneath, Shadow.WithAlpha(170));
        }
        // The far wheels come before the undercarriage and the near ones after it, so that the
        // undercarriage hides the one pair and not the other.
        Wheels(92);
        canvas.CornerwiseBlock(new(-112, 14, 108, 86), 40, 54, Iron[1]);
        Wheels(2);
        canvas.CornerwiseBlock(new(-108, 0, 104, 100), 50, 136, Wood);
        // The height of 136 is the top of the wooden block above. If one changes, the opening has
        // to follow.
        using (var hollow = Polygon(CornerwiseArt.Spot(-96, 10, 136), CornerwiseArt.Spot(92, 10, 136), CornerwiseArt.Spot(92, 90, 136), CornerwiseArt.Spot(-96, 90, 136)))
            canvas.Shape(hollow, DarkWood, Shadow);
        if (!isWorn)
            foreach (var (along, away, height, turn, color) in ((int, int, int, int, SKColor)[])
            [
                (-66, 80, 56, -22, Amber), (-14, 82, 70, -6, Amber), (40, 80, 62, 10, Amber), (82, 70, 44, 28, Amber), (-80, 40, 50, -30, Mint),
                (-36, 44, 62, -12, Amber), (18, 40, 60, 6, Mint), (66, 34, 50, 24, Amber), (-8, 18, 42, -8, Amber),
            ])
            {
                // The finds stand at 124, 12 below the rim, and are listed roughly from the far
                // side to the near one, so the nearer overlap the farther. The width grows with
                // the height: 70 high gives 42 wide.
                var spot = CornerwiseArt.Spot(along, away, 124);
                canvas.Crystal(spot.X, spot.Y, height * 0.4f + 14, height, color, turn);
            }
        // The iron is put on after the load, so the near rim covers the feet of the crystals. On
        // this side, height counts as negative y.
        using (canvas.OnLongSide())
        {
            foreach (var y in new[] { -78, -106 }) canvas.Straight(-106, y, 102, y, 4, Hex("8A4A48", 120));
            foreach (var x in new[] { -100, 0, 96 }) canvas.Box(new(x - 8, -138, x + 8, -48), 3, Iron);
            canvas.Box(new(-112, -144, 108, -128), 6, Iron[0].Lighter(0.2f), Iron[1]);
        }
        using (canvas.OnShortSide(104)) canvas.Box(new(-4, -144, 104, -128), 6, Iron);
        var lamp = CornerwiseArt.Spot(52, -6, 118);
        canvas.Lantern(lamp.X, lamp.Y, 60, !isWorn);

        void Wheels(float away)
        {
            using var side = canvas.OnLongSide(away);
            foreach (var x in new[] { -66, 66 })
            {
                canvas.Disc(x, -31, 33, Iron[0].Lighter(0.3f), Iron[1]);
                canvas.Disc(x, -31, 22, Iron[1], Shadow);
                canvas.Disc(x, -31, 9, Amber.Lighter(0.4f), Amber);
            }
        }
    }

    /// <summary>
    /// The ball is drawn at a radius of 68 around y -104, so it ends 36 above the ground. The
    /// cradle comes after it and reaches up to -66, which makes the ball appear to sit in it.
    /// </summary>
    static void RoundCrystal(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn) canvas.Glow(0, -104, 116, Mint.WithAlpha(210), Mint.Clear());
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Crystal(side * 48, -8, 36, 84, Lilac, side * 26);
            canvas.Crystal(side * 56, -4, 26, 48, Rose, side * 42);
        }
        canvas.Glow(0, -104, 68, isWorn ? [Hex("E4D4CC"), Hex("A8949C"), Hex("5C4A64")] : [White, Hex("C4FFF0"), Mint, Azure, Hex("4A4CC8")]);
        canvas.Disc(0, -104, 68, White.Clear(), Lilac.WithAlpha(110));
        canvas.Oval(-26, -136, 20, 12, White.WithAlpha(isWorn ? (byte)90 : (byte)210), blur: 2);
        using (var crack = Svg("M18-170L4-142L24-122L8-98L22-76M24-122L46-112M4-142L-14-132"))
            if (isWorn) canvas.ShapeLine(crack, 5, Shadow.WithAlpha(190));
        using var cradle = Svg("M-64-66Q-76-10-46 0Q0 8 46 0Q76-10 64-66L44-44L26-50L8-32L-12-44L-28-34L-46-48Z");
        canvas.RoundedShape(cradle, 6, Stone.Lighter(0.4f), Stone, DarkStone);
        if (!isWorn) foreach (var (x, y, size) in new[] { (14, -96, 20), (-22, -84, 12), (30, -128, 11) }) canvas.Spark(x, y, size, White);
    }

    /// <summary>Moss grows on him where others have hair.</summary>
    static void GrumblingRock(SKCanvas canvas, bool isWorn)
    {
        foreach (var side in new[] { -1, 1 }) canvas.FoxWoodsStone(side * 74, -6, 66, Stone.Mix(DarkStone, 0.25f));
        using var boulder = Svg("M-90-4Q-112-40-88-76Q-86-118-44-128Q-14-150 26-138Q70-138 82-98Q110-70 98-34Q98 0 62 2Q0 12-62 2Q-84 4-90-4Z");
        canvas.Body(boulder, Stone);
        using (canvas.Inside(boulder))
        {
            canvas.Oval(-34, -112, 52, 22, White.WithAlpha(150), blur: 14);
            canvas.Oval(96, -30, 34, 80, DarkStone.WithAlpha(130), blur: 18);
            canvas.Oval(0, 10, 110, 22, DarkStone.WithAlpha(150), blur: 12);
            foreach (var (x, y, size) in new[] { (-82, -58, 5), (-70, -24, 7), (78, -92, 6), (84, -20, 8), (-54, -108, 4), (62, -14, 5) })
            {
                canvas.Oval(x, y, size, size * 0.8f, DarkStone.WithAlpha(110));
                canvas.Oval(x + 1, y + 2, size * 0.8f, size * 0.5f, White.WithAlpha(70));
            }
        }
        // Worn, he keeps his shape but shuts his eyes and loses moustache and hair; the body
        // underneath is the same for both states.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 36, -70, 26, 24, DarkStone.WithAlpha(90), blur: 6);
            Eye(canvas, side, isAsleep: isWorn);
        }
        using var mouth = Svg("M-16-12Q0-26 18-10");
        canvas.ShapeLine(mouth, 7, DarkStone.Darker(0.4f));
        if (!isWorn)
        {
            using SKPath moustache = Svg("M2-48Q-22-60-62-22Q-48-24-46-16Q-34-26-26-14Q-16-28 2-30Q20-28 30-14Q38-26 50-16Q52-24 66-22Q26-60 2-48Z"),
                hair = Svg("M-10-46Q-32-44-46-26M-8-40Q-20-36-26-24M14-46Q36-44 50-26M12-40Q24-36 30-24");
            using (canvas.At(2, 5)) canvas.ShapeLine(moustache, 8, DarkStone.WithAlpha(110), blur: 4);
            canvas.Body(moustache, Moss[0].Mix(Moss[1], 0.4f));
            canvas.ShapeLine(hair, 3, White.WithAlpha(110));
        }
        // The nose and its shade come after the moustache, because they lie on top of it.
        canvas.Oval(4, -44, 20, 12, DarkStone.WithAlpha(120), blur: 5);
        using (canvas.At(2, -54))
        {
            canvas.Scale(1.15f, 0.9f);
            canvas.Ball(0, 0, 17, Stone.Lighter(0.2f));
        }
        if (isWorn) return;
        canvas.Body("M-70-106Q-72-128-42-136Q-12-156 28-146Q66-144 76-112Q62-120 54-108Q42-124 28-114Q14-128-2-116Q-18-128-32-112Q-48-122-54-106Q-62-114-70-106Z", Moss[0].Mix(Moss[1], 0.5f));
        foreach (var (x, y) in new[] { (-44, -124), (-14, -134), (18, -132), (48, -126) }) canvas.Oval(x, y, 12, 5, White.WithAlpha(90), blur: 3);
        canvas.Crystals(24, -138, 62, Rose, Amber, Azure);
    }

    /// <summary>
    /// The side is -1 or 1 and mirrors the eye about the middle of the face.
    /// </summary>
    static void Eye(SKCanvas canvas, int side, bool isAsleep)
    {
        if (isAsleep) canvas.Straight(side * 46, -66, side * 22, -64, 6, DarkStone.Darker(0.3f));
        else
        {
            canvas.Oval(side * 34, -72, 17, 18, White);
            // The 6 is not multiplied by the side, so both pupils move to the right, to -28 and
            // 40, and the eyes look in one direction.
            canvas.Oval(side * 34 + 6, -70, 9, 11, Shadow);
            canvas.Oval(side * 70, -44, 14, 9, Rose.WithAlpha(150), blur: 3);
        }
        // The brow drops towards the nose, by 10 when awake and 6 when asleep, which makes the
        // frown. It is drawn last, over the top of the eye, and is mossy only when awake.
        canvas.Rod(side * 58, -98, side * 20, isAsleep ? -92 : -88, 15, isAsleep ? DarkStone.Lighter(0.2f) : Moss[1]);
    }

    /// <summary>
    /// Cap and stem have the same colours in both states, and Stand's filter dulls them. Only the
    /// glow and the underside of the cap depend on isWorn here.
    /// </summary>
    static void LampMushroom(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn) canvas.Glow(0, -104, 124, LampLight.WithAlpha(220), Amber.WithAlpha(90), Amber.Clear());
        using var stem = Svg("M-28 0Q-14-60-20-112H20Q14-60 32 0Q0 10-28 0Z");
        using var cap = Svg("M-74-104Q-82-204 0-208Q82-204 74-104Q0-70-74-104Z");
        canvas.Shape(stem, Hex("FFF8D8"), Hex("F4C4C0"), Hex("C88AB8"));
        canvas.RoundedShape(cap, 6, Hex("FFF09A"), Hex("FFAE4A"), Hex("F0607A"));
        canvas.Oval(0, -102, 66, 16, isWorn ? DarkWood : Hex("FFFBE0"));
        foreach (var (x, y, size) in new[] { (-38, -160, 15), (6, -180, 18), (46, -146, 13), (0, -138, 10) })
            canvas.Oval(x, y, size, size * 0.8f, Hex("FFFBE0", 220));
        canvas.Straight(-46, -96, -46, -58, 4, Iron[1]);
        canvas.Disc(-46, -52, 8, White, Amber);
    }

    /// <summary>It has a smile, a bow, and a cushion to rest on.</summary>
    static void Pickaxe(SKCanvas canvas, bool isWorn)
    {
        // This scale is not undone here and holds until the caller restores the canvas, as Stand
        // does. Together with Stand's 0.84 the pickaxe is drawn at about 0.74.
        canvas.Scale(0.88f);
        if (!isWorn) canvas.VelvetCushion(88, Hex("F07AC4"));
        // Restored, it is lifted 24 onto the cushion and leans left. Worn, its 6 degrees add to
        // the 6 that Stand gives it, 12 in all.
        using var leaning = canvas.At(0, isWorn ? 0 : -24, isWorn ? 6 : -8);
        canvas.Rod(0, -6, 0, -150, 18, isWorn ? Wood.Lighter(0.45f) : Wood);
        const string whole = "M-108-84Q-74-146-12-162H12Q74-146 108-84Q60-126 14-130H-14Q-60-126-108-84Z";
        const string snapped = "M-108-84Q-74-146-12-162H12Q36-158 58-144L48-134L56-120Q36-128 14-130H-14Q-60-126-108-84Z";
        // The snapped head follows the whole one up to the middle, then breaks off near x 58
        // instead of running out to the point at 108.
        canvas.Body(isWorn ? snapped : whole, isWorn ? Hex("DCD0F0") : Hex("B8CCFF"));
        // The highlight ends at x 42, short of the break, so the same line fits both heads.
        using (var edge = Svg("M-92-104Q-62-142-14-154M14-154Q30-150 42-144")) canvas.ShapeLine(edge, 4, White.WithAlpha(200));
        canvas.Body("M-20-166Q0-174 20-166L22-124Q0-116-22-124Z", isWorn ? Iron[0].Lighter(0.2f) : Iron[0].Mix(Iron[1], 0.5f));
        if (isWorn)
        {
            canvas.Cobweb(10, -118, 84);
            return;
        }
        using var smile = Svg("M-14-148Q-9-155-4-148M4-148Q9-155 14-148M-8-137Q0-129 8-137");
        canvas.ShapeLine(smile, 3.5f, White);
        foreach (var side in new[] { -1, 1 })
            using (canvas.At(0, -84))
            {
                // One half of the bow is drawn twice, the second time mirrored. The ball
                // afterwards hides the place where the halves meet.
                canvas.Scale(side, 1);
                canvas.Body("M0 0Q14 10 20 34L28 24L38 28Q28 4 0 0Z", Rose);
                canvas.Body("M0 0Q18-24 36-16Q44 0 34 14Q18 18 0 0Z", Rose);
            }
        canvas.Ball(0, -84, 9, Rose.Lighter(0.2f));
        canvas.Spark(-92, -104, 20, White);
    }
}
