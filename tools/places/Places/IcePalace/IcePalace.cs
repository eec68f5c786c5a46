/*
 * Sets out a winter scene that exists in two moods. The constructor registers the things that
 * stand in it, each with a drawing routine that takes a worn flag, and ties two light effects to
 * the palace and the skates. DrawLand paints the night; PalaceLight later paints a morning sky and
 * the same Ground again over it, with the whale awake. Both moods share the layout constants, and
 * the random scenery uses fixed seeds, so nothing shifts when one picture replaces the other.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A palace where nobody dared to touch anything until somebody sneezed. It stands on one thick plate of clear ice, and a whale
/// sleeps in that. It is winter's long night until its windows are lit: then the light runs down into the ice, and the whale wakes up.
/// </summary>
sealed class IcePalace : Place
{
    /// <summary>
    /// The height at which sky meets ice. The backcloths end here, the plate begins here, and the
    /// icebergs are mirrored about it, so moving it moves all three together.
    /// </summary>
    const float Shore = 770;

    static readonly SKColor Mint = Hex("7CF4CC"), Aqua = Hex("3CC4D8"), Rose = Hex("FF8CC0"), Amber = Hex("FFC46A");

    /// <summary>
    /// Static fields are set in the order they are written, so this must stay below the colours it
    /// uses; above them it would collect empty ones.
    /// </summary>
    static readonly SKColor[] Party = [Rose, Amber, Mint, Hex("A88CFF")];

    /// <summary>
    /// Palace is the middle of the building's foot. Door lies 12 higher and is the point from which
    /// both the morning and the long shadows are worked out.
    /// </summary>
    static readonly SKPoint Palace = new(450, 912), Door = new(450, 900);
    const float PalaceSize = 1.34f;

    /// <summary>Where the plate has broken off before the player.</summary>
    const string Edge = "M-40 1612L90 1566L236 1580L388 1552L560 1584L742 1556L880 1582L1010 1560L1120 1604";

    /// <summary>
    /// Multiplies each channel by the first colour and adds the second. White turns into (106, 104,
    /// 212) and black into (10, 4, 36), so even the darkest parts keep some violet.
    /// </summary>
    static readonly SKColorFilter Night = SKColorFilter.CreateLighting(Hex("6064B0"), Hex("0A0424"));

    static readonly SKColorFilter Frozen = ColorChange.Mute(0.7f, 0.74f, 0.74f, 0.9f);

    /// <summary>It stands where the sun will.</summary>
    static readonly SKPoint FullMoon = new(560, 470);

    /// <summary>
    /// The first argument of each call is the position's id, and the ids do not follow the order of
    /// the calls. An effect finds its thing by that id: PalaceLight goes with 1, SkatedLoops with
    /// 5.
    /// </summary>
    public IcePalace()
    {
        // The snowflake stands on the pillar that Terrace draws at (826, 642). Its foot is 10
        // lower, inside the pillar's snowy cap, so the two places have to be changed together.
        Stand(2, 826, 652, new(176, 300), RareSnowflake, scale: 1.06f);
        // NorthernPalace asks whether it is lit, which is the opposite of worn, hence the lambda
        // that turns the flag round.
        Stand(1, Palace.X, Palace.Y, new(410, 482), (canvas, isWorn) => canvas.NorthernPalace(isLit: !isWorn), canvas => canvas.VelvetCord(124), PalaceSize);
        Stand(3, 262, 1010, new(200, 204), Pepe);
        Stand(6, 808, 980, new(224, 274), Deer);
        Stand(7, 350, 1226, new(168, 196), FrostyPresent);
        Stand(8, Fountain.X, Fountain.Y, new(320, 330), SneezedAt, RulesSign, FountainSize);
        Stand(5, 852, 1414, new(170, 170), SilverSkates, scale: 0.94f);
        Stand(4, 680, 1508, new(190, 170), IceDiamond, scale: 1.3f);
        Light(1, PalaceLight);
        // One splash on either side of the fountain, with its offsets multiplied by the fountain's
        // scale: x is 634 - 112.2 and 634 + 112.2, y is 1262 - 107.8. The second gets 0.4 where
        // the first gets 0.
        foreach (var (i, side) in ((int[])[-1, 1]).Index()) Splash(8, Fountain.X + side * 102 * FountainSize, Fountain.Y - 98 * FountainSize, 34, i * 0.4f);
        // The middle tower's tip is 470 above the foot in the palace's own measure, which puts
        // this at 912 - 629.8 = 282.2. A change to that tower's height has to be repeated here.
        Glimmer(1, Palace.X, Palace.Y - 470 * PalaceSize, 34, Hex("FFF0A0"), 0.6f);
        Light(5, SkatedLoops);
    }

    /// <summary>
    /// Terrace draws the round icy base at this same point, so base, fountain and splashes move
    /// together. The base has fixed radii, however, and does not follow FountainSize.
    /// </summary>
    static readonly SKPoint Fountain = new(634, 1262);
    const float FountainSize = 1.1f;

    public override SKPoint[] Feet => [new(258, 1508), new(456, 1508)];

    /// <summary>While it waits it has gone pale with cold, and something may keep everybody away from it.</summary>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw, Action<SKCanvas>? barrier = null, float scale = 1)
    {
        // (x, y) is the middle of the foot and size is given before scaling. For the palace, 410
        // by 482 at 1.34 gives a box about 549 wide and 646 high, whose bottom edge is at y.
        SKRect box = new(x - size.Width * scale / 2, y - size.Height * scale, x + size.Width * scale / 2, y);
        // The last argument depends on the side of the moon: a thing left of x = 560, like the
        // palace at 450, gets 3, and one to the right, like the snowflake at 826, gets -3.
        Object(positionId, box, WaitingLooks.AtDusk(box, (canvas, isWorn) =>
        {
            // Without a filter the paint leaves the layer as it is, so worn and restored things
            // can go through the same steps.
            using var cold = new SKPaint { ColorFilter = isWorn ? Frozen : null };
            // The drawing routines work around (0, 0) at the thing's foot. The callback adds
            // nothing but the scale, so the place has to come from the x and y handed over here.
            canvas.OnPolishedIce(x, y, size.Width * scale, () =>
            {
                // The layer gathers the whole thing before the filter is applied to it. The scale
                // comes after the save, so the one Restore takes back both.
                canvas.SaveLayer(cold);
                canvas.Scale(scale);
                draw(canvas, isWorn);
                canvas.Restore();
            });
            // A barrier exists only while the thing is worn. It is drawn after the thing and so in
            // front of it, 14 lower, and without the thing's scale: its measures are those of the
            // scene.
            if (!isWorn || barrier is null) return;
            using var place = canvas.At(x, y + 14);
            canvas.SaveLayer(cold);
            barrier(canvas);
            canvas.Restore();
        }, Hex("E0DCFF"), WaitingLooks.EdgeOfLight(x < FullMoon.X ? 3 : -3, -4, Hex("E0CFD8", 210))));
    }

    public override SceneAir Air => SceneAir.Snowfall;

    /// <summary>
    /// Paints from far to near: sky, moon with its spots, ground, then light. The order matters,
    /// because each step covers or brightens what is already there.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(0, Shore, Colors("0A1040 161C68 34389C 7458B8 D07CB8 FFB0A0"));
        canvas.Glow(FullMoon.X, FullMoon.Y, 520, Hex("FFE8D0", 170), Hex("E0B8F0", 80), Hex("C8A8F0", 0));
        canvas.Disc(FullMoon.X, FullMoon.Y, 196, Hex("FFFCF0"), Hex("FFDCB8"));
        foreach (var (x, y, half) in ((int, int, int)[])[(610, 380, 34), (672, 450, 22), (650, 530, 40), (540, 330, 20)])
            canvas.Oval(x, y, half, half * 0.9f, Hex("ECC0A8", 100), blur: 5);
        using var night = new SKPaint { ColorFilter = Night };
        // The whole ground is drawn in its plain colours into one layer and darkened as that is
        // put back. The moonlight and the frost come after Restore, so the night filter does not
        // dim them.
        canvas.SaveLayer(night);
        Ground(canvas, isAwake: false);
        canvas.Restore();
        Moonpath(canvas);
        DiamondDust(canvas);
    }

    /// <summary>Over the steps and the ice, down to the whale.</summary>
    static void Moonpath(SKCanvas canvas)
    {
        // Screen can only brighten what lies beneath, so the ice and the whale stay visible
        // through the path. The blur of 64 dissolves its straight sides.
        using var shine = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(shine);
        using var path = Svg("M450 860H690L860 1570H340Z");
        using var light = Strokes.Fill(860, 1570, Hex("FFD0B8", 210), Hex("F0B0D0", 170), Hex("B0A0FF", 110));
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 64);
        canvas.DrawPath(path, light);
        canvas.Restore();
    }

    /// <summary>
    /// Used for the night and for the morning. It runs from back to front: the plate hides the feet
    /// of the icebergs, the terrace stands on the plate, and the foreground covers the plate's
    /// edge. isAwake reaches only the plate and what is in it.
    /// </summary>
    static void Ground(SKCanvas canvas, bool isAwake)
    {
        Icebergs(canvas);
        Plate(canvas, isAwake);
        Terrace(canvas);
        Foreground(canvas);
    }

    /// <summary>
    /// Paints just the sky, down to Shore. PalaceLight has to call Ground afterwards, which covers
    /// the lower parts of the rays and glows that reach past the horizon.
    /// </summary>
    static void Morning(SKCanvas canvas)
    {
        canvas.Backcloth(0, Shore, Colors("1C5CB4 3CA0D4 84DCDC E4F4C0 FFDC94 FFA8A0"));
        canvas.Rays(Palace.X, 500, 900, 18, Hex("FFF4C0", 130));
        (int, int, int, int)[] clouds = [(170, 150, 520, -8), (930, 110, 560, 6), (560, 40, 300, 3), (260, -110, 480, 6), (860, -160, 420, -6)];
        foreach (var (x, y, size, turn) in clouds) canvas.PearlCloud(x, y, size, turn);
        canvas.Glow(Palace.X, 500, 520, Hex("FFF8DC"), Hex("FFF0C0", 130), Hex("FFF0C0", 0));
        canvas.IceHalo(Palace.X + 40, 500, 440, 210);
    }

    /// <summary>Touching is allowed now: mittens have left their prints.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        (int, int)[] touched = [(110, 1350), (960, 1300)];
        foreach (var (i, (x, y)) in touched.Index())
        {
            // Lower prints are nearer and so larger: y = 1350 gives 18.6, y = 1300 gives 17.6. The
            // turn comes from the index, -30 degrees for the first and 17 for the second, and the
            // colour goes round through Party.
            var (size, turn, color) = (17 + (y - 1270) * 0.02f, i * 47 % 60 - 30, Party[i % Party.Length]);
            canvas.Oval(x, y - size * 0.4f, size * 2.4f, size * 1.6f, color.Lighter(0.4f).WithAlpha(150), blur: size * 0.6f);
            canvas.MittenPrint(x, y, size, turn, color.Lighter(0.6f).WithAlpha(170));
        }
    }

    static void Icebergs(SKCanvas canvas)
    {
        // The fixed seed makes each call give the same row of bergs. The reflection and the
        // morning depend on that, since both call this again. One more or one fewer random number
        // drawn in the loops would change the bergs that follow it.
        var random = new Random(7);
        for (var row = 0; row < 3; row++)
            for (var x = -20f; x < 1130; x += random.Next(70, 130))
            {
                var side = MathF.Abs(x - 600) / 600;
                // Bergs grow towards the sides and leave the sky open around x = 600. Before the
                // other factors the height is 40 there and 230 at x = 0. The rows multiply it by
                // 1.2, 0.85 and 0.5, so nearer ones are lower and do not hide those behind, and
                // chance by 0.7 to 1.3.
                var height = (40 + 190 * side * side) * (1.2f - row * 0.35f) * (0.7f + 0.6f * random.NextSingle());
                canvas.IceSlab(x, Shore + 6, 90 + height * 0.5f, height, random.Next(-5, 6), Aqua.Mix(Hex("E4F4E0"), 0.72f - row * 0.24f));
            }
    }

    static void MirroredIcebergs(SKCanvas canvas)
    {
        // Moving down by twice Shore and then flipping turns y into 1540 - y. The shore at 770
        // stays where it is, and a peak at 600 lands at 940.
        using var place = canvas.At(0, Shore * 2);
        canvas.Scale(1, -1);
        // The clip is set after the flip, so its numbers are mirrored too: 440 to 770 here means
        // 770 to 1100 on the plate.
        using var clip = canvas.Inside(new SKRect(0, 440, Stage.CanvasWidth, Shore));
        // The reflection is blurred more up and down than sideways, and at 110 of 255 it lets the
        // ice through. The layer applies both to the bergs as one picture, so overlaps do not add
        // up.
        using var mirror = new SKPaint { Color = White.WithAlpha(110), ImageFilter = SKImageFilter.CreateBlur(3, 7) };
        canvas.SaveLayer(mirror);
        Icebergs(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// The broken face goes first, since its rectangle starts a little above the edge. The top,
    /// clipped to the same edge, then covers what is too much, and the white rim hides the seam.
    /// </summary>
    static void Plate(SKCanvas canvas, bool isAwake)
    {
        BrokenFace(canvas, isAwake);
        // Edge is an open line from left to right. The added part goes up to the shore, back to
        // the left and closes it into a surface.
        using var top = Svg(Edge + $"V{Shore}H-40Z");
        using (canvas.Inside(top))
        {
            using var ice = Strokes.Fill(Shore, 1600, isAwake ? Colors("FFF4D0 FFD8B8 FFACC8 B8A4F0 8CC8F4") : Colors("FFF0DC B4F0E0 4CC8D4 3CACD0"));
            canvas.DrawRect(0, Shore, Stage.CanvasWidth, 900, ice);
            MirroredIcebergs(canvas);
            canvas.Oval(540, Shore, 640, 5, White.WithAlpha(200), blur: 4);
            canvas.IceCracks(Shore, isAwake ? Hex("FFFCE8") : Hex("9CE0EC"));
        }
        using var rim = Svg(Edge);
        canvas.ShapeLine(rim, 30, White.WithAlpha(90), blur: 12);
        canvas.ShapeLine(rim, 7, White);
    }

    /// <summary>One looks into the ice as into an aquarium.</summary>
    static void BrokenFace(SKCanvas canvas, bool isAwake)
    {
        // The rectangle starts at 1540, just above the edge's highest corner at 1552, so that no
        // gap can open between the face and the top.
        using var deep = Strokes.Fill(1550, 2060, isAwake ? Colors("8CF0EC 3CB4E0 2474C4 183C94") : Colors("7CD8E4 2C94C8 1C5CA8 142C70"));
        canvas.DrawRect(0, 1540, Stage.CanvasWidth, SceneFrame.Bottom - 1540, deep);
        // This path is used for its list of points. That works because Edge has straight lines
        // alone, which gives nine corners; a curve would add its control points as false corners.
        using var corners = Svg(Edge);
        foreach (var (i, corner) in corners.Points.Index())
        {
            // The last corner has no neighbour, so it is paired with itself and its facet starts
            // from a single point instead of reading past the end.
            var next = corners.Points[Math.Min(i + 1, corners.PointCount - 1)];
            // The foot of each facet is shifted by its index, so that the facets do not look
            // alike. The left foot moves by -20 or 24, the right one by 30, -4 or -38: facet 1
            // starts at x = 90 and ends at 114.
            using var facet = Svg($"M{corner.X} {corner.Y}L{next.X} {next.Y}L{next.X + 30 - i % 3 * 34} 2200H{corner.X - 20 + i % 2 * 44}Z");
            canvas.Shape(facet, White.WithAlpha((byte)(i % 2 == 0 ? 96 : 24)), White.Clear());
        }
        WhaleUnderIce(canvas, 500, 1756, isAwake);
        // Drawn after the whale, so that the lines cross it and it seems to lie within the ice.
        // The lower end uses the same sum as the facet's left foot; if one changes, the other must
        // too.
        foreach (var (i, corner) in corners.Points.Index())
            canvas.Straight(corner.X, corner.Y, corner.X - 20 + i % 2 * 44, 2200, 3, White.WithAlpha(90));
    }

    /// <summary>Somebody large has come to listen; its breath has frozen into white coins.</summary>
    static void WhaleUnderIce(SKCanvas canvas, float x, float y, bool isAwake)
    {
        using var place = canvas.At(x, y, turn: 1, scale: 1.28f);
        using SKPath body = Svg("M-250 4C-252-88-150-124-44-116C62-108 122-66 210-94Q228-84 222-70C164-36 112 72-24 96C-150 112-244 76-250 4Z"),
            flukes = Svg("M206-70C204-108 176-134 140-144C186-164 222-146 234-116C246-148 284-166 324-146C300-124 268-88 226-66Z"),
            fin = Svg("M-84 56C-72 108-30 148 20 150C26 116-2 74-36 48Z"), smile = Svg("M-240 26C-214 50-184 46-164 28"),
            grooves = Svg("M-222 62C-160 54-90 60-30 84M-190 82C-150 74-110 78-70 92");
        using var depth = new SKPaint { Color = White.WithAlpha(225), ImageFilter = SKImageFilter.CreateBlur(1.6f, 1.6f) };
        // The glow stays outside the layer below, because it has its own, much softer blur. It is
        // stronger when the whale is awake.
        canvas.Oval(-10, 10, 290, 130, isAwake ? Hex("C8FFF0", 230) : Hex("A4FFF4", 190), blur: 40);
        // The whole whale is gathered in one layer, so the slight blur and the transparency fall
        // on the finished animal and the joints between its parts do not show through.
        canvas.SaveLayer(depth);
        // The flukes go before the body, which hides where they are attached. The fin goes after
        // it, because it lies on the near side.
        canvas.Shape(flukes, Hex("2468B8"), Hex("3488D0"));
        canvas.Shape(body, Hex("3488D0"), Hex("3480CC"), Hex("2458A8"));
        using (canvas.Inside(body))
        {
            canvas.Oval(-130, 112, 190, 62, Hex("B4ECF4", 190), blur: 20);
            canvas.Oval(-110, -92, 130, 24, Hex("8CDCF8", 170), blur: 16);
            canvas.ShapeLine(grooves, 4, Hex("2C74BC", 120), blur: 1);
        }
        canvas.Shape(fin, Hex("3C90D4"), Hex("1C4C9C"));
        canvas.ShapeLine(smile, 6, Hex("143C84"));
        if (isAwake)
        {
            canvas.Oval(-146, -4, 19, 24, Hex("102C6C"));
            canvas.Disc(-152, -13, 8, White);
            canvas.Disc(-140, 7, 4, White);
        }
        else
        {
            using var lid = Svg("M-168-4Q-148 16-126 0");
            canvas.ShapeLine(lid, 6, Hex("102C6C"));
        }
        canvas.Oval(-118, 24, 20, 11, Hex("FF9CC8", 150), blur: 5);
        canvas.Restore();
        // The bubbles come after Restore and so stay sharp, as if they were nearer to the surface
        // than the whale.
        foreach (var (aside, up, half) in ((int, int, int)[])[(-104, -152, 17), (-66, -172, 11), (-126, -184, 8), (-84, -200, 6)])
        {
            canvas.Oval(aside, up, half, half * 0.55f, White.WithAlpha(90));
            canvas.OvalLine(aside, up, half, half * 0.55f, 2.5f, White.WithAlpha(190));
        }
    }

    /// <summary>Steps of snow that lead up to the palace, and a crag that has grown beside it.</summary>
    static void Terrace(SKCanvas canvas)
    {
        // These slabs stand behind the steps. The pillar and then the steps are painted over them,
        // which hides their feet.
        foreach (var (x, y, width, height, turn) in ((int, int, int, int, int)[])
            [(980, 930, 210, 460, 5), (730, 900, 120, 210, -5), (900, 960, 120, 200, 9), (150, 930, 110, 230, -7), (60, 960, 130, 170, -9)])
            canvas.IceSlab(x, y, width, height, turn, Mint.Mix(Aqua, 0.5f));
        Pillar(canvas, 826, 642, 104, 320);
        for (var step = 0; step < 3; step++)
        {
            // Each step is smaller and higher than the one before, so it has to be painted later:
            // half is 560, 526, 492, y is 960, 943, 926, and the upright radius is 128, 116, 104.
            float half = 560 - step * 34, y = 960 - step * 17, height = 128 - step * 12;
            // Four ovals make one step, from the bottom up: a dark side, a lighter band, a bright
            // rim, and the tread, which is 6 smaller so that the rim remains visible.
            canvas.Oval(Palace.X + 40, y + 22, half, height, Hex("2C5CB8"));
            canvas.Oval(Palace.X + 36, y + 13, half, height, Hex("4C8CDC"));
            canvas.Oval(Palace.X + 34, y, half, height, Hex("D8F8FF"));
            canvas.Oval(Palace.X + 34, y - 1, half - 6, height - 6, Hex("6CB4F0"));
        }
        canvas.Oval(Palace.X + 10, 940, 380, 66, Hex("A8E4FF", 190), blur: 26);
        canvas.Oval(Fountain.X, Fountain.Y + 8, 222, 54, Hex("5CA0DC"));
        canvas.Oval(Fountain.X, Fountain.Y - 4, 222, 54, Hex("E4FFFC"));
        canvas.Oval(Fountain.X, Fountain.Y - 2, 200, 45, Hex("B4ECF4"));
    }

    /// <summary>A column of ice with snow on its flat top, (x, y) in the middle of that.</summary>
    static void Pillar(SKCanvas canvas, float x, float y, float half, float height)
    {
        using var place = canvas.At(x, y);
        // Left and right are shares of half, and neighbours use the same number, so the three
        // sides meet without a gap. With half = 104 the corners are at -104, -41.6, 47.8 and 104.
        foreach (var (left, right, colors) in ((float, float, string)[])
            [(-1, -0.4f, "FFFFFF B4F0F0 6CC4E4"), (-0.4f, 0.46f, "D4FAF4 7CD8E8 4C9CDC"), (0.46f, 1, "8CD0EC 4C8CD4 4864BC")])
            canvas.Box(new(half * left, 0, half * right, height), 0, Colors(colors));
        foreach (var edge in (float[])[-0.4f, 0.46f]) canvas.Straight(half * edge, 10, half * edge, height, 2.5f, White.WithAlpha(150));
        canvas.Outline($"M{-half - 6} 0Q{-half} 40 {-half * 0.7f} 26Q{-half * 0.4f} 60 {-half * 0.1f} 30Q{half * 0.2f} 50 {half * 0.5f} 28Q{half * 0.9f} 44 {half + 6} 0Z",
            Colors("FFFFFF C4F0F8"));
        canvas.Oval(0, 0, half + 6, 20, White);
    }

    /// <summary>
    /// Drawn last in Ground, so these slabs frame the picture and stand before the broken face. In
    /// the list the lowest come last and overlap those higher up.
    /// </summary>
    static void Foreground(SKCanvas canvas)
    {
        foreach (var (x, y, width, height, turn) in new[]
        {
            (0, 1330, 110, 250, -6), (1080, 1240, 120, 260, 8), (1084, 1560, 150, 330, 6), (-4, 1600, 120, 240, -8),
            (10, 2010, 250, 330, 6), (1070, 2030, 270, 390, -6), (170, 2040, 170, 150, 16), (920, 2060, 170, 150, -14),
            (120, 2230, 330, 210, -6), (960, 2240, 330, 220, 8), (420, 2230, 200, 110, 10), (680, 2230, 220, 100, -8),
        })
            canvas.IceSlab(x, y, width, height, turn, Aqua);
    }

    /// <summary>Frost that glitters in the air.</summary>
    static void DiamondDust(SKCanvas canvas)
    {
        // The fixed seed puts the sparks in the same places each time. PalaceLight needs that: its
        // morning covers the first ones, and it draws them again.
        var random = new Random(39);
        // Each ninth spark, starting with the first, may be as large as 19; the others end at 8,
        // because the upper bound of Next is left out.
        for (var i = 0; i < 70; i++)
            canvas.Spark(random.Next(1080), random.Next(80, 1850), random.Next(3, i % 9 == 0 ? 20 : 9), White.WithAlpha(220));
    }

    /// <summary>Morning comes out of its windows: a halo in the sky, all its colours on the ice, and a carpet of light from the open door.</summary>
    static void PalaceLight(SKCanvas canvas)
    {
        // The morning is a full repaint of sky and ground, handed over as one callback together
        // with the door as its centre. What should lie on the finished morning comes after this
        // call.
        canvas.ShownBy(Door, 1300, () =>
        {
            Morning(canvas);
            Ground(canvas, isAwake: true);
        });
        DiamondDust(canvas);
        // The points repeat the places given in the constructor, so a thing that moves there needs
        // its shadow moved here. The length stops near the broken edge at about 1590: the diamond
        // at 1508 gets 82, the skates at 1414 get 176, the rest the full 190.
        foreach (var (x, y, half) in ((int, int, int)[])[(262, 1010, 60), (808, 980, 80), (350, 1226, 74), (634, 1262, 96), (852, 1414, 66), (680, 1508, 104)])
            canvas.LongShadow(Door, x, y, half, MathF.Min(190, 1590 - y), Hex("5A3CA8"));
        using var shine = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(shine);
        canvas.Oval(Palace.X, Palace.Y + 40, 250, 50, Amber.WithAlpha(190), blur: 34);
        // The carpet is 88 wide at the door and 370 at its end, from x = 210 to 580, so it widens
        // and leans to the left. Its light fades to nothing before the edge.
        using var carpet = Svg($"M{Palace.X - 44} 912H{Palace.X + 44}L{Palace.X + 130} 1540H{Palace.X - 240}Z");
        using var light = Strokes.Fill(912, 1540, Amber.WithAlpha(230), Rose.WithAlpha(110), Rose.Clear());
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 24);
        canvas.DrawPath(carpet, light);
        canvas.Restore();
    }

    /// <summary>Who skates well draws snowflakes.</summary>
    static void SkatedLoops(SKCanvas canvas)
    {
        // The two turning parts add up in six directions and work against each other between them,
        // which gives six lobes: the reach goes from 1.62 down to 0.38. At turn 0, x is 926 + 54 *
        // 1.62 = 1013.5. Radii of 54 and 25 lay the figure flat on the ice, and the 121st point
        // meets the first to close it.
        var figure = Enumerable.Range(0, 121).Select(i => i * MathF.Tau / 120).Select(turn => new SKPoint(
            926 + 54 * (MathF.Cos(turn) + 0.62f * MathF.Cos(5 * turn)),
            1512 + 25 * (MathF.Sin(turn) - 0.62f * MathF.Sin(5 * turn))));
        using var flake = Polyline([.. figure]);
        canvas.ShapeLine(flake, 9, White.WithAlpha(70), blur: 4);
        canvas.ShapeLine(flake, 3.5f, White.WithAlpha(220));
    }

    static void RareSnowflake(SKCanvas canvas, bool isWorn)
    {
        canvas.IcePlinth(56, 92);
        // Worn, it is a small flake with four arms under a glass dome. The dome's dark filling
        // goes behind the flake and its white outline in front, so the flake seems to be inside.
        if (isWorn)
        {
            using var jar = Svg("M-66-100V-186Q-64-262 0-264Q64-262 66-186V-100Z");
            canvas.Shape(jar, Hex("5C4CC0", 230), Hex("2C2480", 240));
            using var gleam = Svg("M-48-120V-186Q-46-226-24-240");
            canvas.ShapeLine(gleam, 9, White.WithAlpha(130));
            Flake(canvas, 4, -172, 52, arms: 4);
            canvas.ShapeLine(jar, 6, White);
            canvas.Ball(0, -274, 11, White, Hex("8CB0DC"));
            return;
        }
        canvas.Glow(0, -182, 112, White, Mint.WithAlpha(150), Mint.Clear());
        Flake(canvas, 0, -182, 86, arms: 6);
        canvas.Ball(0, -182, 17, White, Rose);
        canvas.Body("M-30-90Q-26-110-10-108Q0-96 10-108Q26-110 30-90Z", Hex("5CB8F0"));
    }

    static void Flake(SKCanvas canvas, float x, float y, float radius, int arms)
    {
        // A broad blue star lies beneath a thin white one that is shifted up and left, which
        // leaves a blue rim. For a radius of 86 the lines are 17.2 and 7.7 wide.
        canvas.FrostStar(x, y, radius, radius * 0.2f, Hex("2A84DC"), arms);
        canvas.FrostStar(x - 1, y - 2, radius, radius * 0.09f, White, arms);
    }

    /// <summary>Somebody in it would like to be hugged, and has frozen in.</summary>
    static void FrostyPresent(SKCanvas canvas, bool isWorn)
    {
        // Both states use the same box and lid. Frozen, they are tilted and shrunk together; the
        // tilt ends before IceBlock, which has to stay upright over them.
        if (isWorn)
        {
            canvas.Outline("M-80 0L-84-70L-72-138H76L84-56L80 0Q0 10-80 0Z", Colors("C8F0FF E8FCFF 9CD4F8"));
            using (canvas.At(-4, -10, 7, 0.88f))
            {
                PresentBox(canvas);
                PresentLid(canvas);
            }
            IceBlock(canvas);
            return;
        }
        canvas.Glow(0, -110, 90, Hex("FFF6C0", 220), Hex("FFF0B0", 0));
        canvas.ButtonBear(0, -32, 116, hasBothEyes: true);
        // The box is painted after the bear and hides his lower half, so that he sits in it. The
        // lid comes last, on his head.
        using (canvas.At(0, 0, scale: 0.9f)) PresentBox(canvas);
        using var lifted = canvas.At(8, -74, 8, 0.74f); // it makes a fine hat
        PresentLid(canvas);
    }

    static void PresentBox(SKCanvas canvas)
    {
        canvas.Body("M-62-84H62L56-4Q0 4-56-4Z", Hex("7A54E0"));
        foreach (var x in new[] { -36, 38 }) canvas.FrostStar(x, -42, 17, 3.5f, White);
        canvas.Body("M-14-84H14V0H-14Z", Rose);
    }

    /// <summary>
    /// Drawn in the box's own coordinates: the lid reaches down to -78 and the box begins at -84,
    /// so it closes without being moved. To lift it, the caller shifts the canvas.
    /// </summary>
    static void PresentLid(SKCanvas canvas)
    {
        canvas.Body("M-70-110Q0-118 70-110V-84Q0-78-70-84Z", Hex("9A78F4"));
        canvas.Body("M-15-114H15V-80H-15Z", Rose);
        canvas.Body("M0-112Q-30-164-56-144Q-64-118 0-110ZM0-112Q30-164 56-144Q64-118 0-110Z", Rose);
        canvas.Ball(0, -114, 12, Rose.Lighter(0.4f), Rose);
    }

    /// <summary>Thick and rough, with snow on top.</summary>
    static void IceBlock(SKCanvas canvas)
    {
        using SKPath block = Svg("M-82 0L-84-70L-72-138L-30-164L44-160L76-128L84-56L80 0Q0 10-82 0Z"), side = Svg("M44-160L76-128L84-56L80 0L52 4L56-70L40-126Z"),
            edges = Svg("M-72-138L-28-124L40-126L44-160M-28-124L-54-60L-50 2M40-126L56-70L52 4"), snow = Svg("M-78-130Q-74-168-30-172Q6-184 42-170Q80-160 80-124Q68-110 60-128Q48-134 42-116Q32-104 24-126Q4-134-8-122Q-18-100-28-124Q-42-134-50-116Q-62-102-78-130Z");
        // The ice has an alpha of 70 at most, so the present drawn before it stays visible. The
        // snow is opaque and comes last, to cover the block's upper rim.
        canvas.Shape(block, Hex("F4FFFF", 70), Hex("B4E4FF", 20), Hex("8CC4F0", 50));
        canvas.Shape(side, Hex("5C8CDC", 70));
        canvas.ShapeLine(edges, 3, White.WithAlpha(150));
        canvas.ShapeLine(block, 4, White.WithAlpha(170));
        canvas.RoundedShape(snow, 6, White, Hex("D0E6FA"));
    }

    /// <summary>Before, only his bell is there.</summary>
    static void Pepe(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            canvas.IcePlinth(56, 88);
            canvas.Thing("bellhop-bell", 0, -126, 84, shadow: 3);
            return;
        }
        using var place = canvas.At(16, 0, scale: 1.24f);
        canvas.Penguin(Hex("F0508C"));
        canvas.TeaBowl(-62, -81, 54, Rose, isFull: true); // he has kept the soup warm
        canvas.Steam(-62, -124, 32);
    }

    /// <summary>Before, he has hidden in the snow, as well as one can with antlers.</summary>
    static void Deer(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            // The clip keeps just what is above y = -180, so the antlers show and the rest of the
            // head is cut off. The heap drawn next hides the cut, as its top is at about -190.
            using (canvas.Inside(new SKRect(-120, -240, 40, -180))) using (canvas.At(-50, -150)) canvas.DeerHead();
            canvas.Outline("M-124 2Q-120-70-102-108Q-88-172-46-192Q-2-188 14-146Q30-104 62-88Q108-58 112 2Q0 18-124 2Z",
                Colors("FFFFFF E4FAFA 94CCF0"));
            canvas.Outline("M-20-190Q6-176 14-146Q30-104 62-88Q108-58 112 2Q70 10 40 10Q50-90-20-190Z", Hex("4C78D8", 64));
            canvas.Outline("M-88 6Q-94-122-32-124Q30-122 24 6Q-32 14-88 6Z", Colors("3C2A68 2A1C40"));
            canvas.EyesInTheDark(-34, -70, 84);
            return;
        }
        // This moves nothing. It is there so that the mirroring on the next line is taken back
        // when it is disposed.
        using var mirrored = canvas.At(0, 0);
        canvas.Scale(-0.96f, 0.96f);
        canvas.Deer(Rose);
    }

    static void SneezedAt(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, 0, scale: 1.13f);
        canvas.SneezeFountain(isFrozen: isWorn);
        if (isWorn) return;
        // Placed while the fountain's own scale still holds, so the duck follows the fountain; its
        // size is 1.13 * 0.86, about 0.97 of its plain measure.
        using var bath = canvas.At(-52, -76, scale: 0.86f);
        canvas.PaddlingDuck(Hex("FFDC58"));
    }

    /// <summary>Don't touch, don't sneeze. Nobody dares to sweep the snow out, either.</summary>
    static void RulesSign(SKCanvas canvas)
    {
        // Stand puts a barrier 14 below the foot. The -14 takes that back, so the snow lies in the
        // fountain, while the sign stands further forward.
        using (canvas.At(0, -14, scale: 1.13f)) canvas.SnowInFountain();
        using var place = canvas.At(-64, 16, turn: -4, scale: 0.84f);
        canvas.Rod(0, 0, 0, -50, 11, Hex("C08048"));
        var board = Around(0, -108, 84, 128);
        canvas.Box(board, 14, Colors("FFFFFF DCE8F8"));
        canvas.BoxLine(board, 14, 7, Hex("F0508C"));
        foreach (var (picture, y) in new[] { ("waving-hand", -136), ("wind-face", -80) })
        {
            canvas.Thing(picture, 0, y, 58);
            canvas.Straight(-26, y + 24, 26, y - 24, 5, Hex("F0305C"));
        }
    }

    /// <summary>It is heavy: the cushion has a hollow where it lies.</summary>
    static void IceDiamond(SKCanvas canvas, bool isWorn)
    {
        canvas.VelvetCushion(88, Hex("F0508C"));
        canvas.Oval(0, -32, 60, 17, Hex("A8286C"));
        using var rim = Svg("M-60-32A60 17 0 0 0 60-32");
        canvas.ShapeLine(rim, 4, Hex("FFA8C8"));
        // A clip that is open above the cushion and ends below in half an ellipse of 60 by 17, the
        // same as the hollow. Whatever is drawn in it sinks in as far as the near rim. It has to
        // be set before the stone is tilted.
        using var hollow = Svg("M-140-220H140V-32H60A60 17 0 0 1-60-32H-140Z");
        if (isWorn)
        {
            // Starts with a line command, so it can be put into the outline of either half.
            // Without its first letter and with an M before it, it becomes the open line of the
            // break. Both halves share it and therefore fit together.
            const string crack = "L-10-143L10-103L-14-71L12-41L-6-13L0 27";
            using var lying = canvas.Inside(hollow);
            foreach (var side in (int[])[-1, 1])
            {
                // The halves fall apart to both sides: the left is turned by -39 degrees, the
                // right by 33, each 4 away from the middle.
                using var half = canvas.At(side * 4, -26, side * 36 - 3, 0.92f);
                using SKPath broken = Svg($"M{side * 120}-143{crack}H{side * 120}Z"), edge = Svg("M" + crack[1..]), stone = Svg("M0 14L-71-59L-42-98H42L71-59Z");
                // The whole gem is drawn twice, and this clip keeps one side of the crack each
                // time. The second clip, to the stone's outline, stops the bright edge from
                // running out into the air.
                using var clip = canvas.Inside(broken);
                canvas.Thing("gem-stone", 0, -58, 164);
                using var gleam = canvas.Inside(stone);
                canvas.ShapeLine(edge, 7, White.WithAlpha(190));
            }
            return;
        }
        canvas.Glow(4, -84, 96, White, Hex("C8F6FF", 170), Hex("C8F6FF", 0));
        using (canvas.Inside(hollow))
        using (canvas.At(-18, -18, 19)) canvas.Thing("gem-stone", 0, -62, 176);
        canvas.Spark(16, -112, 26, White);
    }

    static void SilverSkates(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            using (canvas.At(-24, -8, -4)) Skate(canvas, isWorn);
            using (canvas.At(20, 0, 24)) Skate(canvas, isWorn);
            canvas.Cobweb(-16, -96, 60);
            return;
        }
        using (canvas.At(-26, -6)) Skate(canvas, isWorn);
        using (canvas.At(16, 0)) Skate(canvas, isWorn);
        canvas.Spark(78, -26, 28, White);
    }

    /// <summary>
    /// Tarnish changes the colours and leaves out the shine; the shape is the same for both states,
    /// so the boot needs changing in one place.
    /// </summary>
    static void Skate(SKCanvas canvas, bool isTarnished)
    {
        var silver = isTarnished ? Colors("A8887C 7C5C68 5C4058") : Colors("F8FBFF ACBCE0 F0F6FF 8CA0D4 6478B8");
        using var runner = Svg("M-48-5H48Q72-6 66-28");
        canvas.Rod(runner, 9, Hex(isTarnished ? "A8684C" : "E8F2FF"));
        foreach (var x in new[] { -30, 30 }) canvas.Rod(x, -8, x, -28, 9, Hex("7C8CC8"));
        canvas.Outline("M-42-136Q-36-90-44-60Q-48-34-40-26H54Q66-34 58-50Q46-64 20-72Q8-90 12-136Z", silver);
        if (!isTarnished) canvas.Outline("M-42-136Q-36-90-44-60Q-48-34-40-26H-20Q-30-50-22-76Q-20-110-26-136Z", Hex("5468B0", 90));
        using var gleam = Svg("M2-60Q30-58 44-42");
        if (!isTarnished) canvas.ShapeLine(gleam, 8, White, blur: 1);
        canvas.Box(new(-44, -34, 60, -24), 5, Hex("5C6CA4"));
        // The step of 15 gives four laces, at -122, -107, -92 and -77. The fur below them is five
        // balls, from -40 to 12.
        for (var y = -122; y < -70; y += 15) canvas.Straight(-8, y, 13, y + 7, 5, isTarnished ? Hex("D8C8D0") : Hex("E83C78"));
        for (var x = -40; x <= 14; x += 13) canvas.Ball(x, -138, 11, White, Hex("FFC8DC"));
    }
}
