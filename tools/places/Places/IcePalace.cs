/*
 * Builds a winter scene with eight numbered objects that can each be drawn worn or restored. The
 * constructor registers their drawing methods, and ties lights, glimmers and splashes to some of
 * them by the same numbers. DrawLand paints the scenery through a night filter; PalaceLight later
 * paints the same Ground again, awake and unfiltered, over it. Several pictures are drawn more
 * than once, upright, mirrored, by night and by morning, so the drawing methods must give the same
 * result each time and leave the canvas as they found it.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A palace on a lake of clear ice, where nobody dared to touch anything until somebody sneezed. It is winter's long night until its
/// windows are lit: then the light runs out through every crack of the ice, and whoever sleeps below it wakes up.
/// </summary>
sealed class IcePalace : Place
{
    /// <summary>
    /// The y of the horizon: both skies end here, the lake begins here, the icebergs stand here,
    /// and it is the axis on which they are mirrored.
    /// </summary>
    const float Shore = 770;

    static readonly SKColor Mint = Hex("7CF4CC"), Aqua = Hex("3CC4D8"), Rose = Hex("FF8CC0"), Amber = Hex("FFC46A");

    /// <summary>
    /// Static fields are set in the order they are written, so this has to stay below Rose, Amber
    /// and Mint; above them it would pick up empty, transparent colours.
    /// </summary>
    static readonly SKColor[] Party = [Rose, Amber, Mint, Hex("A88CFF")];

    /// <summary>
    /// The foot of the palace, on the canvas. The terrace, the carpet of light and the centre of
    /// the reveal take only x from it; their heights are written out (872, 860, 900), so a new y
    /// has to be carried over to them by hand.
    /// </summary>
    static readonly SKPoint Palace = new(612, 850);
    const float PalaceSize = 1.22f;

    /// <summary>
    /// Multiplies each channel by the first colour and adds the second. White snow, for example,
    /// becomes (94, 116, 224): red falls to about a third, while blue stays strong.
    /// </summary>
    static readonly SKColorFilter Night = SKColorFilter.CreateLighting(Hex("5870C0"), Hex("060420"));

    static readonly SKColorFilter Frozen = ColorChange.Mute(0.66f, 0.78f, 0.82f, 1f);

    public IcePalace()
    {
        Stand(2, 250, 826, new(176, 300), RareSnowflake);
        Stand(1, Palace.X, Palace.Y, new(500, 586), (canvas, isWorn) =>
        {
            canvas.Scale(PalaceSize);
            canvas.NorthernPalace(isLit: !isWorn);
        }, canvas => canvas.VelvetCord(170));
        Stand(7, 244, 1004, new(168, 196), FrostyPresent);
        // The penguin and the deer bypass Stand, so they get the mirror image but neither the cold
        // filter nor a barrier. Their boxes are given as left, top, right and bottom, and end 4
        // below the feet.
        Object(3, new(316, 812, 516, 1012), (canvas, isWorn) => canvas.OnPolishedIce(416, 1008, 150, () => Pepe(canvas, isWorn)));
        Object(6, new(692, 806, 912, 1050), (canvas, isWorn) => canvas.OnPolishedIce(802, 1046, 210, () => Deer(canvas, isWorn)));
        Stand(8, 566, 1296, new(320, 330), Fountain, RulesSign);
        Stand(4, 262, 1226, new(180, 170), IceDiamond, canvas => canvas.VelvetCord(80));
        Stand(5, 824, 1256, new(170, 170), SilverSkates);
        Light(1, PalaceLight);
        foreach (var (i, x) in ((int[])[470, 660]).Index()) Splash(8, x, 1190, 40, i * 0.4f);
        Glimmer(4, 226, 1096, 44, White, 0.2f);
        // 470 is measured in the palace's own units, so it has to grow with the scale: 850 - 470 *
        // 1.22 puts the glimmer at about y 277.
        Glimmer(1, Palace.X, Palace.Y - 470 * PalaceSize, 46, Hex("FFF0A0"), 0.6f);
        Light(4, Spectrum);
        Light(5, SkatedLoops);
    }

    public override SKPoint[] Feet => [new(330, 1508), new(772, 1508)];

    /// <summary>While it waits it has gone pale with cold, and something may keep everybody away from it.</summary>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw, Action<SKCanvas>? barrier = null) =>
        Object(positionId, new(x - size.Width / 2, y - size.Height, x + size.Width / 2, y), (canvas, isWorn) =>
        {
            // OnPolishedIce calls this twice, first upside down for the mirror image and then
            // upright, so the draw method has to paint the same picture both times.
            canvas.OnPolishedIce(x, y, size.Width, () =>
            {
                // The layer is needed even without a filter: its Restore also takes back any
                // transform that draw leaves behind, such as the scale of the palace.
                using var cold = new SKPaint { ColorFilter = isWorn ? Frozen : null };
                canvas.SaveLayer(cold);
                draw(canvas, isWorn);
                canvas.Restore();
            });
            // The barrier stands 14 nearer to the viewer than the object. It is drawn outside the
            // layer and the mirror, so it keeps its full colours and has no reflection.
            using var place = canvas.At(x, y + 14);
            if (isWorn) barrier?.Invoke(canvas);
        });

    public override SceneAir Air => SceneAir.Snowfall;

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(0, Shore, Colors("0A1040 141C68 283C9C 4C60C4 8488D8 D0A8DC"));
        canvas.Glow(Palace.X, 600, 420, Hex("9CC8FF", 130), Hex("7CA0F0", 60), Hex("7CA0F0", 0));
        using var night = new SKPaint { ColorFilter = Night };
        // The filter works on the finished layer, so Ground needs no night colours of its own. The
        // sky above is already dark and stays out of it, and the dust comes after Restore to
        // remain white.
        canvas.SaveLayer(night);
        Ground(canvas, isAwake: false);
        canvas.Restore();
        DiamondDust(canvas);
    }

    /// <summary>
    /// The order hides the joints: the lake covers the feet of the icebergs, which reach 6 below
    /// the shore, and the terrace and the nearest slabs lie on the lake. Only the lake differs
    /// between asleep and awake.
    /// </summary>
    static void Ground(SKCanvas canvas, bool isAwake)
    {
        Icebergs(canvas);
        Lake(canvas, isAwake);
        Terrace(canvas);
        Foreground(canvas);
    }

    static void Morning(SKCanvas canvas)
    {
        // It fills the same band as the night sky in DrawLand, so nothing of that sky shines
        // through where morning is shown.
        canvas.Backcloth(0, Shore, Colors("1C5CB4 3CA0D4 84DCDC E4F4C0 FFDC94 FFA8A0"));
        canvas.Rays(Palace.X, 520, 900, 18, Hex("FFF4C0", 130));
        (int, int, int, int)[] clouds = [(170, 150, 520, -8), (930, 110, 560, 6), (560, 40, 300, 3), (260, -110, 480, 6), (860, -160, 420, -6)];
        foreach (var (x, y, size, turn) in clouds) canvas.PearlCloud(x, y, size, turn);
        canvas.Glow(Palace.X, 520, 480, Hex("FFF8DC"), Hex("FFF0C0", 130), Hex("FFF0C0", 0));
        canvas.IceHalo(Palace.X, 520, 400, 210);
    }

    /// <summary>Touching is allowed now: mittens have left their prints.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        (int, int)[] touched = [(196, 1440), (548, 1490), (900, 1440), (236, 1610), (650, 1585), (840, 1640), (330, 1850), (700, 1850)];
        foreach (var (i, (x, y)) in touched.Index())
        {
            // Prints grow towards the viewer, from about 18 at y 1440 to 30.5 at y 1850. The
            // remainder keeps the turn between -30 and 29 degrees; the first three are turned by
            // -30, 17 and 4.
            var (size, turn, color) = (17 + (y - 1400) * 0.03f, i * 47 % 60 - 30, Party[i % Party.Length]);
            canvas.Oval(x, y - size * 0.4f, size * 2.4f, size * 1.6f, color.Lighter(0.4f).WithAlpha(150), blur: size * 0.6f);
            canvas.MittenPrint(x, y, size, turn, color.Lighter(0.6f).WithAlpha(170));
        }
    }

    static void Icebergs(SKCanvas canvas)
    {
        // A new generator with a fixed seed gives the same icebergs at each call. The reflection
        // and the morning both rely on that, and one more random number drawn in the loop would
        // move all the icebergs after it.
        var random = new Random(7);
        for (var row = 0; row < 3; row++)
            for (var x = -20f; x < 1130; x += random.Next(70, 130))
            {
                // Squaring the distance from x 600 leaves a low gap behind the palace. In the back
                // row the height is 48 in the middle and 276 at x 0, before chance changes it by
                // up to 30 percent; the rows in front are lower.
                var side = MathF.Abs(x - 600) / 600;
                var height = (40 + 190 * side * side) * (1.2f - row * 0.35f) * (0.7f + 0.6f * random.NextSingle());
                canvas.IceSlab(x, Shore + 6, 90 + height * 0.5f, height, random.Next(-5, 6), Aqua.Mix(Hex("E4F4E0"), 0.72f - row * 0.24f));
            }
    }

    static void MirroredIcebergs(SKCanvas canvas)
    {
        // Together with the flip this sends y to 1540 - y: the shore stays at 770, and a peak at
        // 600 is mirrored at 940.
        using var place = canvas.At(0, Shore * 2);
        canvas.Scale(1, -1);
        // The clip is set after the flip, so it is given in unflipped heights: 440 to 770 here
        // means 770 to 1100 on the canvas. It also stops the blur from smearing upwards over the
        // shore.
        using var clip = canvas.Inside(new SKRect(0, 440, Stage.CanvasWidth, Shore));
        using var mirror = new SKPaint { Color = White.WithAlpha(110), ImageFilter = SKImageFilter.CreateBlur(3, 7) };
        canvas.SaveLayer(mirror);
        Icebergs(canvas);
        canvas.Restore();
    }

    static void Lake(SKCanvas canvas, bool isAwake)
    {
        using var ice = Strokes.Fill(Shore, 1900, isAwake ? Colors("FFF4D0 FFD8B8 FFACC8 A89CE8 3C7CD0 143C88") : Colors("FFF0DC B4F0E0 4CC8D4 2494C4 1A5CA4 142C70"));
        canvas.DrawRect(0, Shore, Stage.CanvasWidth, SceneFrame.Bottom - Shore, ice);
        MirroredIcebergs(canvas);
        canvas.Oval(540, Shore, 640, 5, White.WithAlpha(200), blur: 4);
        foreach (var (x, y, half) in new[] { (420, 1250, 120), (700, 1500, 170), (960, 1700, 140) }) Gleam(x, y, half, Mint);
        foreach (var (x, y, half) in new[] { (900, 1150, 110), (180, 1560, 150) }) Gleam(x, y, half, Rose);
        // The whale has to come before the cracks; their lines across its body are what puts it
        // under the ice.
        WhaleUnderIce(canvas, 520, 1730, isAwake);
        canvas.IceCracks(Shore, isAwake ? Hex("FFFCE8") : Hex("9CE0EC"));

        void Gleam(float x, float y, float half, SKColor color) => canvas.Oval(x, y, half, half * 2.4f, color.WithAlpha(70), blur: 50);
    }

    /// <summary>Somebody large has come to listen; its breath has frozen into white coins.</summary>
    static void WhaleUnderIce(SKCanvas canvas, float x, float y, bool isAwake)
    {
        using var place = canvas.At(x, y, turn: -5);
        using SKPath body = Svg("M-250 4C-252-88-150-124-44-116C62-108 122-66 210-94Q228-84 222-70C164-36 112 72-24 96C-150 112-244 76-250 4Z"),
            flukes = Svg("M206-70C204-108 176-134 140-144C186-164 222-146 234-116C246-148 284-166 324-146C300-124 268-88 226-66Z"),
            fin = Svg("M-84 56C-72 108-30 148 20 150C26 116-2 74-36 48Z"), smile = Svg("M-240 26C-214 50-184 46-164 28"),
            grooves = Svg("M-222 62C-160 54-90 60-30 84M-190 82C-150 74-110 78-70 92");
        using var depth = new SKPaint { Color = White.WithAlpha(225), ImageFilter = SKImageFilter.CreateBlur(1.6f, 1.6f) };
        canvas.Oval(-10, 10, 290, 130, isAwake ? Hex("7CF4F0", 170) : Hex("4CC4E4", 70), blur: 46);
        // Everything up to Restore is blurred and made slightly transparent as one picture, so
        // overlapping parts don't show through each other. The glow before it and the frozen
        // bubbles after it are left out, and so the bubbles stay sharp, close to the surface.
        canvas.SaveLayer(depth);
        canvas.Shape(flukes, Hex("2468B8"), Hex("3488D0"));
        canvas.Shape(body, Hex("3488D0"), Hex("3480CC"), Hex("2458A8"));
        // The clip keeps the pale belly, the light on the back and the grooves within the body. It
        // ends before the fin, which reaches beyond the outline.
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
        foreach (var (aside, up, half) in ((int, int, int)[])[(-104, -152, 17), (-66, -172, 11), (-126, -184, 8), (-84, -200, 6)])
        {
            canvas.Oval(aside, up, half, half * 0.55f, White.WithAlpha(90));
            canvas.OvalLine(aside, up, half, half * 0.55f, 2.5f, White.WithAlpha(190));
        }
    }

    /// <summary>Steps of snow that lead up to the palace.</summary>
    static void Terrace(SKCanvas canvas)
    {
        // The widest step comes first and each smaller one covers its middle: half widths 370, 334
        // and 298 at y 872, 860 and 848. The two darker ovals, set 14 and 9 lower, show below the
        // white one as the thickness of the step.
        for (var step = 0; step < 3; step++)
        {
            float half = 370 - step * 36, y = 872 - step * 12, height = 36 - step * 5;
            canvas.Oval(Palace.X + 8, y + 14, half, height, Hex("5CA0DC"));
            canvas.Oval(Palace.X + 2, y + 9, half, height, Hex("A4E4F0"));
            canvas.Oval(Palace.X, y, half, height, Hex("F4FFFC"));
            canvas.Oval(Palace.X - 32, y + height * 0.4f, half * 0.6f, height * 0.4f, Hex("FFE8D8", 200), blur: 6);
        }
        // The lean comes from the distance to the palace, so slabs on both sides tip away from it:
        // about -9 degrees at x 322 and 8 degrees at x 876.
        foreach (var (x, width, height) in new[] { (322, 70, 90), (290, 50, 48), (876, 76, 110), (912, 54, 56) })
            canvas.IceSlab(x, 852, width, height, (x - Palace.X) * 0.03f, Mint.Mix(Aqua, 0.5f));
    }

    static void Foreground(SKCanvas canvas)
    {
        foreach (var (x, y, width, height, turn) in new[]
        {
            (10, 1150, 110, 240, -6), (66, 1170, 90, 120, 12), (1070, 1130, 130, 280, 8), (1004, 1150, 90, 120, -10),
            (20, 1660, 190, 400, -8), (120, 1690, 150, 220, 14), (1060, 1650, 210, 460, 8), (960, 1700, 150, 230, -12),
            (20, 1990, 330, 300, 6), (210, 2030, 190, 170, 16), (1060, 2020, 340, 330, -6), (880, 2050, 190, 170, -14),
            (120, 2230, 330, 210, -6), (960, 2240, 330, 220, 8), (420, 2230, 200, 110, 10), (680, 2230, 220, 100, -8),
        })
            canvas.IceSlab(x, y, width, height, turn, Aqua);
    }

    /// <summary>Frost that glitters in the air.</summary>
    static void DiamondDust(SKCanvas canvas)
    {
        // The seed is fixed because PalaceLight draws the dust a second time over the new morning,
        // and each spark has to be in its old place. Every ninth one may be up to 19 in size, the
        // others up to 8.
        var random = new Random(39);
        for (var i = 0; i < 70; i++)
            canvas.Spark(random.Next(1080), random.Next(80, 1850), random.Next(3, i % 9 == 0 ? 20 : 9), White.WithAlpha(220));
    }

    /// <summary>Morning comes out of its windows: a halo in the sky, all its colours on the ice, and a carpet of light from the open door.</summary>
    static void PalaceLight(SKCanvas canvas)
    {
        // Morning is painted anew, not tinted: first the sky down to the shore, then the whole
        // ground with the whale awake. That covers the dust, which is why it is drawn again
        // afterwards.
        canvas.ShownBy(new(Palace.X, 900), 1260, () =>
        {
            Morning(canvas);
            Ground(canvas, isAwake: true);
        });
        DiamondDust(canvas);
        // The mirror image that Stand gives the palace ends 76 below its foot, so the lit palace
        // gets a longer one here. After the flip, a point 100 units up the building lies about 112
        // below y 882.
        using (canvas.At(Palace.X, Palace.Y + 32, scale: PalaceSize))
        {
            canvas.Scale(1, -0.92f);
            using var mirror = new SKPaint { Color = White.WithAlpha(90), ImageFilter = SKImageFilter.CreateBlur(5, 2) };
            canvas.SaveLayer(mirror);
            canvas.NorthernPalace(isLit: true);
            using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn }; // its towers would only stain the ice
            // DstIn keeps the layer only as far as this gradient is opaque, so it must be the last
            // thing drawn in it. Dividing by the scale gives canvas distances: before the squash
            // by 0.92, the image is full up to 130 from the foot and gone at 300.
            fade.Shader = Gradients.Down(-300 / PalaceSize, -130 / PalaceSize, [White.Clear(), White]);
            canvas.DrawPaint(fade);
            canvas.Restore();
        }
        // Screen can only brighten. The glow at the door and the carpet are put together in the
        // layer first and then lighten the ice as one.
        using var shine = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(shine);
        canvas.Oval(Palace.X, Palace.Y + 50, 250, 60, Amber.WithAlpha(190), blur: 34);
        // The carpet widens from 80 at the door to 440 at y 1560, and leans to the left, as its
        // far end reaches 250 to that side and only 190 to the other.
        using var carpet = Svg($"M{Palace.X - 40} 860H{Palace.X + 40}L{Palace.X + 190} 1560H{Palace.X - 250}Z");
        using var light = Strokes.Fill(860, 1560, Amber.WithAlpha(230), Rose.WithAlpha(110), Rose.Clear());
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 24);
        canvas.DrawPath(carpet, light);
        canvas.Restore();
    }

    /// <summary>The light that the diamond has taken apart.</summary>
    static void Spectrum(SKCanvas canvas)
    {
        foreach (var (i, color) in Colors("FF7CA8 FFB45A FFF07C 7CF4B4 6CC8FF B48CFF").Index())
        {
            // All beams start at one point in the diamond, and each begins at its far end where
            // the last one stopped: the first spans (600, 1290) to (568, 1303), the second goes on
            // from there. That leaves no gaps in the fan.
            using var beam = Polygon(new(270, 1222), new(600 - i * 32, 1290 + i * 13), new(568 - i * 32, 1303 + i * 13));
            canvas.Shape(beam, color.WithAlpha(200), color.Clear());
        }
    }

    /// <summary>Who skates well draws snowflakes.</summary>
    static void SkatedLoops(SKCanvas canvas)
    {
        // The second, five times faster circle runs the other way, which gives six loops. Step 120
        // returns to the start and closes the line. Heights use 38 against 68 for widths, so the
        // figure lies flat on the ice. It starts at about (666, 1404), just where the arrival
        // track from the skates ends.
        var figure = Enumerable.Range(0, 121).Select(i => i * MathF.Tau / 120).Select(turn => new SKPoint(
            556 + 68 * (MathF.Cos(turn) + 0.62f * MathF.Cos(5 * turn)),
            1404 + 38 * (MathF.Sin(turn) - 0.62f * MathF.Sin(5 * turn))));
        using var flake = Polyline([.. figure]);
        using var arrival = Svg("M800 1266C770 1300 676 1270 666 1404");
        foreach (var line in new[] { flake, arrival })
        {
            canvas.ShapeLine(line, 9, White.WithAlpha(70), blur: 4);
            canvas.ShapeLine(line, 3.5f, White.WithAlpha(220));
        }
    }

    static void RareSnowflake(SKCanvas canvas, bool isWorn)
    {
        canvas.IcePlinth(56, 92);
        if (isWorn)
        {
            using var jar = Svg("M-66-100V-186Q-64-262 0-264Q64-262 66-186V-100Z");
            canvas.Shape(jar, Hex("5C4CC0", 230), Hex("2C2480", 240));
            using var gleam = Svg("M-48-120V-186Q-46-226-24-240");
            canvas.ShapeLine(gleam, 9, White.WithAlpha(130));
            // The flake goes between the filling of the jar and its outline, so that it appears to
            // be inside the glass.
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
        // The broad blue star shows as a rim around the thin white one, which is moved up and to
        // the left so that the rim is heavier below. For a radius of 86 the two widths are about
        // 17 and 8.
        canvas.FrostStar(x, y, radius, radius * 0.2f, Hex("2A84DC"), arms);
        canvas.FrostStar(x - 1, y - 2, radius, radius * 0.09f, White, arms);
    }

    /// <summary>Somebody in it would like to be hugged, and has frozen in.</summary>
    static void FrostyPresent(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            // Box and lid share one transform here, as the lid's lower edge and the top of the box
            // are both at -84 and only meet that way. They come before the ice, whose see-through
            // sides then cover them.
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
        // The box comes after the bear to hide its lower half, and the lid comes last, to lie on
        // its head.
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
        canvas.Shape(block, Hex("E8FAFF", 60), Hex("8CC4F0", 60), Hex("3C5CC4", 120));
        canvas.Shape(side, Hex("3C4CB4", 120));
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
            // The clip is set before the head is moved, so it is measured from the ground: only
            // what lies between 180 and 240 above it can show. The heap, about 190 high, then
            // covers the lower edge of that strip.
            using (canvas.Inside(new SKRect(-120, -240, 40, -180))) using (canvas.At(-50, -150)) canvas.DeerHead();
            canvas.Outline("M-124 2Q-120-70-102-108Q-88-172-46-192Q-2-188 14-146Q30-104 62-88Q108-58 112 2Q0 18-124 2Z",
                Colors("FFFFFF E4FAFA 94CCF0"));
            canvas.Outline("M-20-190Q6-176 14-146Q30-104 62-88Q108-58 112 2Q70 10 40 10Q50-90-20-190Z", Hex("4C78D8", 64));
            canvas.Outline("M-88 6Q-94-122-32-124Q30-122 24 6Q-32 14-88 6Z", Colors("3C2A68 2A1C40"));
            canvas.EyesInTheDark(-34, -70, 84);
            return;
        }
        // This moves nothing; it only saves the canvas. Without it the flip below would still be
        // in force when OnPolishedIce fades the mirror image.
        using var mirrored = canvas.At(0, 0);
        canvas.Scale(-0.96f, 0.96f);
        canvas.Deer(Rose);
    }

    static void Fountain(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, 0, scale: 1.13f);
        canvas.SneezeFountain(isFrozen: isWorn);
        if (!isWorn) canvas.Thing("duck", -64, -104, 60);
    }

    /// <summary>Don't touch, don't sneeze. Nobody dares to sweep the snow out, either.</summary>
    static void RulesSign(SKCanvas canvas)
    {
        // Stand has moved the barrier down by 14, so -14 leads back to the foot of the fountain.
        // The scale has to be the same as in Fountain, or the snow wouldn't fit the basin.
        using (canvas.At(0, -14, scale: 1.13f)) canvas.SnowInFountain();
        using var place = canvas.At(46, 42, turn: 4, scale: 0.84f);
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

    static void IceDiamond(SKCanvas canvas, bool isWorn)
    {
        canvas.Body("M-78-6Q-94 4-88-12Q-78-28-88-44Q-92-58-76-50Q0-64 76-50Q92-58 88-44Q78-28 88-12Q94 4 78-6Q0 8-78-6Z", Hex("F0508C"));
        if (isWorn)
        {
            // Both halves are cut along this one line, so their edges match. Each clip moves and
            // turns with its half: 6 to the side and 3 degrees outwards, so the gap is wider at
            // the top.
            const string crack = "L-10-190L10-150L-14-118L12-88L-6-60L0-20";
            foreach (var side in (int[])[-1, 1])
            {
                using var half = canvas.At(side * 6, 0, side * 3);
                using var broken = Svg($"M{side * 120}-190{crack}H{side * 120}Z");
                using var clip = canvas.Inside(broken);
                canvas.Thing("gem-stone", 0, -102, 156);
            }
            return;
        }
        canvas.Glow(0, -102, 96, White, Hex("C8F6FF", 170), Hex("C8F6FF", 0));
        canvas.Thing("gem-stone", 0, -102, 156);
        canvas.Spark(-38, -134, 34, White);
    }

    static void SilverSkates(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            using (canvas.At(42, -12, 30)) Skate(canvas);
            using (canvas.At(-36, 0, -4)) Skate(canvas);
            canvas.Cobweb(-16, -96, 60);
            return;
        }
        using (canvas.At(-26, -6)) Skate(canvas);
        using (canvas.At(16, 0)) Skate(canvas);
        canvas.Spark(78, -26, 28, White);
    }

    static void Skate(SKCanvas canvas)
    {
        using var runner = Svg("M-48-5H48Q72-6 66-28");
        canvas.Rod(runner, 9, Hex("C4D0EC"));
        // The posts run up to -28 and the runner lies under them; the sole, drawn later from -34
        // to -24, hides their upper ends.
        foreach (var x in new[] { -30, 30 }) canvas.Rod(x, -8, x, -28, 9, Hex("7C8CC8"));
        canvas.Body("M-42-136Q-36-90-44-60Q-48-34-40-26H54Q66-34 58-50Q46-64 20-72Q8-90 12-136Z", Hex("E83C78"));
        canvas.Box(new(-44, -34, 60, -24), 5, Hex("7C2458"));
        for (var y = -122; y < -70; y += 15) canvas.Straight(-8, y, 13, y + 7, 5, White);
        for (var x = -40; x <= 14; x += 13) canvas.Ball(x, -138, 11, White, Hex("FFC8DC"));
    }
}
