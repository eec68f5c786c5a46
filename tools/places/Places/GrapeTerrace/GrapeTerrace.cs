/*
 * Paints a terraced vineyard hill at night and registers what can change on it. The constructor
 * hands numbered pieces and lights to the base class as callbacks; DrawLand, DrawFestive and Feet
 * are the overrides it can ask for. Hill paints the land in a thirsty or a ripe state, and each
 * state is recorded once as a picture, then replayed darkened by ByNight or in part by Reveal.
 * Both recordings must share their geometry and random seeds, or a revealed patch would not fit
 * the land around it. Terraces, Steps, Barrels and Lamp tie walls, vines, stairs, candles and
 * shadows to the same places.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A hill of vines above a river, at night, until its oldest vine bears again: one bunch as large as a house, and it shines over the
/// whole valley. Below the castle stand barrels as large as houses, and on the largest a table where somebody is expected.
/// </summary>
sealed class GrapeTerrace : Place
{
    /// <summary>
    /// Summit is the x on which all terraces are centred. TableX and TableTop are in Chair's own
    /// coordinates, not the scene's. The vine stands at Lamp.X but on VineFoot, so moving Lamp
    /// sideways takes the vine along, while moving it up or down does not; then VineFoot or
    /// VineSize has to follow.
    /// </summary>
    const float Summit = 690, TableX = 494, TableTop = 1306, VineSize = 1.5f, VineFoot = 966;

    /// <summary>In the middle of the bunch that shines.</summary>
    static readonly SKPoint Lamp = new(406, 582);

    /// <summary>Until it shines, the moon hangs in the vine, and one small bunch before it.</summary>
    static readonly SKPoint Moon = new(404, 372);

    /// <summary>
    /// A filter for a thin pale edge, which Put gives to every piece.
    /// </summary>
    static readonly SKImageFilter MoonEdge = WaitingLooks.EdgeOfLight(0, -2.6f, Hex("FFE4CC", 190));

    static readonly SKColor Honey = Hex("FFE0A8"), Plum = Sunlight.Plum;
    static readonly SKColor Leaf = Hex("6CBC40"), ThirstyLeaf = Hex("CDB25C");
    /// <summary>
    /// Terraces reads Grapes while the static fields are set up, which happens in the order of the
    /// text, so Grapes has to stay above it.
    /// </summary>
    static readonly SKColor[] Grapes = Colors("D84C8C 8A45C8 5C50D0"), Lamps = Colors("FF7FA8 A868FF 62B4FF");

    /// <summary>The edge of a terrace, which runs around the hill, the wall below it, and the vines on it.</summary>
    readonly record struct Terrace(float Level, float Half, float Depth, float Wall, float Vines, SKColor Grape)
    {
        /// <summary>
        /// Bend is 1 at the summit and 0 at Half to either side, so the edge sags towards us in the
        /// middle. For the first terrace At(690) is 655 + 50 = 705, and Back(690) is 655 - 0.9 * 50
        /// = 610, because it has no vines; those with vines rise only by 0.3 of their depth.
        /// </summary>
        public float At(float x) => Level + Depth * Bend(x);

        /// <summary>The summit is round, too.</summary>
        public float Back(float x) => Level - Depth * (Vines > 0 ? 0.3f : 0.9f) * Bend(x);

        /// <summary>
        /// Cut off a little outside the picture, which is 1080 wide. The first terrace begins at
        /// 690 - 320 = 370, inside it; the third would begin at -50, and the fourth at -370, which
        /// becomes -60.
        /// </summary>
        public float Left => MathF.Max(-60, Summit - Half);

        public float Right => MathF.Min(1140, Summit + Half);

        /// <summary>
        /// Half an ellipse. Beyond Half the root would be of a negative number, so Max holds it at
        /// 0 and the edge runs on level; Vines relies on this where a terrace is wider than the one
        /// above it.
        /// </summary>
        float Bend(float x) => MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((x - Summit) / Half, 2)));
    }

    /// <summary>From the castle down to the table.</summary>
    static readonly Terrace[] Terraces =
    [
        new(655, 320, 50, 66, 0, White),
        new(700, 520, 112, 84, 56, Grapes[0]),
        new(770, 740, 200, 96, 66, Grapes[1]),
        new(860, 1060, 280, 108, 76, Grapes[2]),
        new(1130, 1500, 430, 96, 92, Grapes[1]),
    ];

    /// <summary>Steps from one terrace down to the next, by their middle and width.</summary>
    static readonly (float X, float Width)[] Steps = [(627, 92), (575, 96), (612, 112), (668, 130)];

    /// <summary>
    /// They go in pairs, left and right, and NearestVines colours them by pair, so keep two of a
    /// pair next to each other.
    /// </summary>
    static readonly (float X, float Y, float Height)[] NearestBunches =
    [
        (52, 1650, 190), (1020, 1640, 200), (176, 1730, 150), (908, 1740, 160),
        (60, 1890, 230), (1010, 1900, 240), (300, 2000, 200), (780, 1990, 200),
    ];

    /// <summary>
    /// Each is recorded at its first use and only replayed after that. Whatever Hill or Sky paints
    /// must therefore depend on nothing but isRipe and constants.
    /// </summary>
    static readonly Lazy<SKPicture> Thirsty = new(() => NightRevealArt.Recorded(canvas => Hill(canvas, isRipe: false))), Ripe = new(() => NightRevealArt.Recorded(canvas => Hill(canvas, isRipe: true))),
        Evening = new(() => NightRevealArt.Recorded(Sky));

    /// <summary>
    /// Multiplies by the first colour, then adds the second. White becomes (108 + 12, 124 + 16, 172
    /// + 48) = (120, 140, 220), and black (12, 16, 48), so even the darkest spot keeps some blue.
    /// </summary>
    static readonly SKColorFilter Night = SKColorFilter.CreateLighting(Hex("6C7CAC"), Hex("0C1030"));

    /// <summary>
    /// The number joins a light to its piece: 1, 2 and 8 have both. Boxes and the points for
    /// Glimmer and Splash are in scene coordinates, so when a piece is moved they have to be moved
    /// by hand.
    /// </summary>
    public GrapeTerrace()
    {
        Light(1, GrapeLight);
        Light(2, canvas => canvas.Oval(780, 724, 150, 30, Hex("FFE08A", 110), blur: 22)); // from its arcade
        Light(8, canvas =>
        {
            // This paints ripe land over a circle of 600, and with it over shadows that GrapeLight
            // has cast there. That is why the two at x 240 and 430, below Feet, are cast here once
            // more.
            canvas.Reveal(620, 1380, 600, Hex("FFF0D0"), Ripe.Value); // a candle is enough for a table
            Shadows(canvas, (240, 1496, 46), (430, 1496, 46), (641, 1408, 106), (834, 1456, 50));
        });
        Put(2, new(650, 418, 918, 702), (canvas, isWaiting) =>
        {
            using var place = canvas.At(785, 694, scale: 0.6f);
            canvas.VioletChateau(0, 0, isWaiting);
        });
        Put(1, new(162, 262, 656, 976), (canvas, isWaiting) =>
        {
            // The foot is the origin for LampVine. The lamp is 966 - 582 = 384 above it, or 256
            // before scaling by 1.5.
            using var place = canvas.At(Lamp.X, VineFoot, scale: VineSize);
            canvas.LampVine(0, 0, isWaiting);
        });
        Put(7, new(690, 730, 900, 942), (canvas, isWaiting) =>
        {
            using var place = canvas.At(794, 934, scale: 0.94f);
            // WaterSteps takes its flag the other way round from the other pieces, hence the
            // negation.
            canvas.WaterSteps(0, 0, !isWaiting);
        });
        // Dog, Cheese, Bicycle and Basket are painted in coordinates of their own, and Moved
        // brings them to their box: the dog's barrel at x 344 lands at -48 + 1.14 * 344 = 344, and
        // its y 1060 at -190 + 1.14 * 1060 = 1018.
        Put(6, new(160, 890, 430, 1106), Moved(-48, -190, Dog, 1.14f));
        Put(4, new(396, 960, 510, 1136), Moved(92, 238, Cheese, 0.76f));
        Put(5, new(512, 906, 782, 1136), Moved(236, 110, Bicycle, 1.08f));
        Put(3, new(790, 1030, 918, 1150), Moved(346, 418, Basket, 0.63f));
        Put(8, new(504, 1160, 918, 1480), Chair);
        foreach (var (i, x) in new[] { 757, 830 }.Index()) Splash(7, x, 910, 30, i * 0.4f);
        Glimmer(1, Lamp.X, Lamp.Y, 70, Hex("FFF0A0", 130));
        Glimmer(8, 613, 1235, 40, Hex("FFF0A0"));
    }

    /// <summary>
    /// Every piece goes through here, so that all get the same look in the dark and the same edge
    /// of moonlight. The callback's flag is true while the piece still waits.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, WaitingLooks.InTheDark(draw, edge: MoonEdge));

    /// <summary>The middle of each one's top, half its width, and how high it stands; from the farthest to the nearest.</summary>
    static readonly (float X, float Y, float Half, float Height)[] Barrels =
        [(790, 920, 200, 330), (286, 1084, 250, 420), (764, 1104, 240, 360), (540, 1408, 510, 700)];

    /// <summary>Each barrel is painted in the colour of what it holds.</summary>
    static readonly SKColor[] Paints = Colors("7C58B8 4C9484 C8547C 8A3C84");

    static readonly (int X, int Y, int Height)[] Trees = [(1016, 918, 270), (46, 1062, 270)];

    /// <summary>
    /// Used by NightSky and by Sky, so that evening clouds come to lie exactly on the night's when
    /// Evening is revealed.
    /// </summary>
    static readonly (int X, int Y, int Size)[] Clouds = [(960, 300, 380), (330, 220, 250), (120, 80, 300), (760, 40, 300)];

    /// <summary>
    /// Scales first and then shifts: a point p lands at (x, y) + scale * p. The canvas is set back
    /// after each call, as place is disposed of.
    /// </summary>
    static Action<SKCanvas, bool> Moved(float x, float y, Action<SKCanvas, bool> draw, float scale = 1) => (canvas, isWaiting) =>
    {
        using var place = canvas.At(x, y, scale: scale);
        draw(canvas, isWaiting);
    };

    /// <summary>
    /// Both spots are on the lid of the largest barrel. GrapeLight and light 8 cast a shadow for
    /// each, at the same x, and DrawFestive keeps candles away from them; change all of these
    /// together.
    /// </summary>
    public override SKPoint[] Feet => [new(240, 1498), new(430, 1498)];

    /// <summary>
    /// The land as it is before any light: all of it dark and thirsty, then two patches in its
    /// daylight colours, tinted. The falloff comes last, so that it works on sky, land and lids
    /// alike.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        NightSky(canvas);
        ByNight(canvas, Thirsty.Value);
        canvas.Reveal(1040, 620, 760, Hex("E8A49C"), Thirsty.Value); // the last of the evening, behind the castle
        canvas.Reveal(860, 1420, 560, Hex("C89CA8"), Thirsty.Value);
        foreach (var (x, y, half, _) in Barrels) // the moon on their lids
            canvas.Oval(x, y, half * 0.8f, half * 0.2f, Hex("B8D0FF", 120), blur: half * 0.1f);
        canvas.Falloff(Moon, 1700, "FFFFFF FFFFFF D8D0F0 7468B4 4C4494");
    }

    static void ByNight(SKCanvas canvas, SKPicture land)
    {
        // The filter sits on the paint for the whole picture, so the recording itself keeps its
        // daylight colours, and one recording serves for both night and evening.
        using var night = new SKPaint { ColorFilter = Night };
        canvas.DrawPicture(land, night);
    }

    /// <summary>
    /// Goes from far to near, since each step covers what is behind it. Only vines, tap and bunches
    /// look at isRipe; all the rest must come out the same both times.
    /// </summary>
    static void Hill(SKCanvas canvas, bool isRipe)
    {
        Valley(canvas);
        canvas.Box(new(0, 1500, 1080, SceneFrame.Bottom), 0, Colors("8FB860 3F7A5C 3A4470 3A2858"));
        // Backwards, so the lowest terrace comes first. Each higher one is then painted over the
        // rear of the next: at the summit the second one's wall ends at 812 + 84 = 896, while the
        // third one's ground begins at 770 - 60 = 710.
        for (var i = Terraces.Length - 1; i >= 0; i--) Ground(canvas, Terraces[i]);
        Vines(canvas, isRipe);
        // Steps has one entry fewer than Terraces, and Zip stops at the shorter, so the lowest
        // terrace gets no stairs. A flight starts at its terrace's edge and is as high as its
        // wall.
        foreach (var ((x, width), terrace) in Steps.Zip(Terraces)) Stairs(canvas, x, terrace.At(x), width, terrace.Wall);
        foreach (var (x, y, height) in Trees) canvas.Tree(x, y, height, Hex("48A070"));
        foreach (var (x, y, height) in new[] { (1052, 1290, 120), (24, 1290, 120), (1066, 1420, 150), (10, 1420, 150) })
            Vine(canvas, x, y, height, isRipe ? Grapes[0] : null);
        foreach (var ((x, y, half, height), paint) in Barrels.Zip(Paints)) canvas.HouseBarrel(x, y, half, height, paint);
        Carpet(canvas, 540, 1412, 446);
        Tap(canvas, 540, 1636, isRipe);
        NearestVines(canvas, isRipe);
    }

    /// <summary>For a guest, even a barrel gets one.</summary>
    static void Carpet(SKCanvas canvas, float x, float y, float half)
    {
        using var place = canvas.At(x, y);
        // Lays the circles flat, as a lid is seen from here: 446 across stays, 446 in depth
        // becomes 120. Offsets shrink as well, so the shadow's 22 is only about 6.
        canvas.Scale(1, 0.27f);
        canvas.Disc(4, 22, half, Plum.WithAlpha(120));
        // The largest disc comes first, and each smaller one leaves a ring of the one before. With
        // a half of 446 the outermost ring runs from 446 to 430. In another order the large ones
        // would hide the rest.
        foreach (var (share, color) in Colors("FFE8C4 A84C88 FFD8A8 C4688C D88498").Zip([1f, 0.965f, 0.83f, 0.805f, 0.5f], (color, share) => (share, color)))
            canvas.Disc(0, 0, half * share, color);
    }

    /// <summary>It needs both hands.</summary>
    static void Tap(SKCanvas canvas, float x, float y, bool isRipe)
    {
        using var place = canvas.At(x, y);
        SKColor brass = Hex("FFC860"), dark = brass.Mix(Plum, 0.4f);
        canvas.Oval(8, 16, 50, 48, Plum.WithAlpha(130), blur: 8);
        canvas.Disc(0, 0, 44, dark);
        canvas.Disc(0, -3, 41, brass.Lighter(0.4f), brass, dark);
        canvas.Rod(0, 4, 0, 84, 40, brass);
        canvas.Rod(-20, 88, 20, 88, 18, brass.Lighter(0.1f));
        canvas.Rod(0, -4, 0, -42, 16, dark);
        canvas.Rod(-44, -46, 44, -46, 22, Hex("C8405C"));
        // A drop below the tap shows only in the ripe recording, so it appears where that one is
        // revealed.
        if (isRipe) canvas.Body("M0 104Q-17 128 0 138Q17 128 0 104Z", Hex("FF86B4"));
    }

    /// <summary>It brings the evening back, with all its colours, and ripens every other vine.</summary>
    static void GrapeLight(SKCanvas canvas)
    {
        ByNight(canvas, Ripe.Value);
        canvas.Reveal(Lamp.X + 160, Lamp.Y, 1620, White, Evening.Value);
        // The land has to come again after the sky, because Evening's haze reaches down to y 760
        // while the summit's ground begins at 610.
        canvas.Reveal(Lamp.X + 130, Lamp.Y + 300, 1260, White, Ripe.Value);
        canvas.Glow(Lamp.X, Lamp.Y, 400, Hex("FFF4B0", 230), Hex("FFD080", 110), Hex("FFA080", 36), Hex("FF9080", 0));
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            // The ovals are first painted into a layer, and Restore adds that layer to the picture
            // as light. Without Restore the blending would not happen here, and later drawing
            // would fall into the layer.
            canvas.SaveLayer(warm);
            // Each gleam is moved a quarter of the way towards the lamp: on the barrel at 764 it
            // lies at 764 - 0.25 * 358 = 674.5.
            foreach (var (x, y, half, _) in Barrels) canvas.Oval(x + (Lamp.X - x) * 0.25f, y - half * 0.06f, half * 0.62f, half * 0.13f, Hex("FF8058", 90), blur: half * 0.1f);
            canvas.Restore();
        }
        // The reveal above ends at 882 + 1260 = 2142, and the nearest row of vines stands at 2190,
        // so the foreground needs one of its own.
        canvas.Reveal(540, 2000, 800, White, Ripe.Value);
        canvas.Falloff(Lamp, 1450, "FFFFFF FFFFF8 FFF4E0 F0DCE8 B4C0F0 7C98E0");
        Shadows(canvas, (654, 1116, 80), (800, 930, 96), (816, 1140, 70), (443, 1106, 50), (300, 1100, 90), (240, 1496, 46), (430, 1496, 46));
    }

    /// <summary>
    /// Each foot is the middle of where something stands and half its width. Lamp is the source for
    /// all of them, even for those that light 8 casts.
    /// </summary>
    static void Shadows(SKCanvas canvas, params (int X, int Y, int Half)[] feet)
    {
        foreach (var (x, y, half) in feet) canvas.LongShadow(Lamp, x, y, half, 130, Hex("5A2C84"));
    }

    /// <summary>The grapes shine like lamps, and candles stand on every wall and beside the steps: she'll come at night.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, half, _) in Barrels)
            foreach (var turn in new[] { 16, 164 })
            {
                // 16 and 164 degrees have the same sine and opposite cosines, so the two candles
                // stand level, at the left and the right of the lid's front rim.
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                var spot = new SKPoint(x + half * 0.97f * cos, y + half * 0.26f * sin);
                var height = 30 + half * 0.05f;
                // The room a candle needs with its flame. On the farthest barrel the left one
                // would take x 588 to 620 and y 870 to 942, which runs into the bicycle's box, 512
                // to 782 by 906 to 1136; the right one, at 976, is clear of it.
                SKRect room = new(spot.X - 16, spot.Y - height * 1.6f, spot.X + 16, spot.Y + 8);
                if (!Pieces.Any(piece => piece.Box.IntersectsWith(room)) && !Feet.Any(person => SKPoint.Distance(person, spot) < 110)) Candle(canvas, spot.X, spot.Y + 4, height);
            }
        // Only the two upper flights. Foot and size follow the stairs: a width of 92 gives a rise
        // of 20.5, so the second pair stands 41 lower, a little farther out and a little taller.
        foreach (var ((x, width), terrace) in Steps.Zip(Terraces).Take(2))
            foreach (var side in new[] { -1, 1 })
                foreach (var step in new[] { 0, 2 })
                {
                    float rise = 15 + width * 0.06f, foot = terrace.At(x) + 4 + step * rise;
                    Candle(canvas, x + side * width * (0.41f + step * 0.016f), foot, width * (0.2f + step * 0.02f));
                }
        JarGlow(canvas, "M-20 130Q90 250 236 296");
        JarGlow(canvas, "M640 322Q860 380 1100 200");
    }

    static void JarGlow(SKCanvas canvas, string cord)
    {
        using var line = Svg(cord);
        using var way = new SKPathMeasure(line);
        canvas.ShapeLine(line, 4, Plum.WithAlpha(170));
        // Measures along the cord and not by x, so the bunches hang evenly even where it is steep.
        // It starts 44 from one end and stops 60 before the other.
        for (var (along, i) = (44f, 0); along < way.Length - 60; along += 74, i++)
        {
            way.GetPosition(along, out var spot);
            canvas.Glow(spot.X, spot.Y + 26, 60, Hex("FFF6B0"), Hex("FFE080", 120), Hex("FFE080", 0));
            canvas.GrapeBunch(spot.X, spot.Y, 54, Lamps[i % 3]);
        }
    }

    static void Candle(SKCanvas canvas, float x, float foot, float height)
    {
        // The halo goes first, or it would wash out wax and flame. Its middle is the flame's, 1.24
        // heights above the foot.
        canvas.Glow(x, foot - height * 1.24f, height * 1.1f, Hex("FFF4B8", 210), Hex("FFE08A", 70), Hex("FFE08A", 0));
        canvas.Box(new(x - height * 0.24f, foot - height, x + height * 0.24f, foot), 4, Colors("FFFFFF FFE0C8"));
        canvas.Oval(x, foot - height * 1.24f, height * 0.16f, height * 0.28f, Hex("FF9A3C"));
        canvas.Oval(x, foot - height * 1.18f, height * 0.09f, height * 0.18f, Hex("FFFCD8"));
    }

    /// <summary>
    /// The flight begins 4 above the edge and ends 8 below the wall, so no gap shows at either end.
    /// The posts stand at 0.66 of the width from the middle, outside even the lowest step, which
    /// reaches 0.58.
    /// </summary>
    static void Stairs(SKCanvas canvas, float x, float top, float width, float height)
    {
        canvas.StoneStairs([new(x, top - 4, width), new(x, top + height + 8, width * 1.16f)], Honey);
        foreach (var side in new[] { -1, 1 })
        {
            float postX = x + side * width * 0.66f, postTop = top + height * 0.24f;
            canvas.StonePillar(postX, top + height + 10, width * 0.22f, height * 0.8f, Honey);
            canvas.FlowerBed(new(postX - 9, postTop), new(postX + 9, postTop), width * 0.2f, Leaf, Colors("FF6F8A FFFFFF FF9A5C"));
        }
    }

    static void NightSky(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 520, Colors("14204C 203470 48589C 9C78B0 F0A898 FFD0A0"));
        // With a fixed seed the stars are in the same places at every drawing. They come before
        // clouds and moon, which then cover those behind them.
        var chance = new Random(28);
        for (var i = 0; i < 110; i++) canvas.Disc(chance.Next(1080), chance.Next(-240, 400), chance.Between(1, 3), Hex("FFF8E0", (byte)chance.Next(90, 230)));
        foreach (var (x, y, size) in Clouds) canvas.Cumulus(x, y, size, Hex("C4A4DC"), Hex("8070C4"));
        canvas.Glow(Moon.X, Moon.Y, 560, Hex("FFE0C0", 200), Hex("F0A8C0", 80), Hex("D8B8F0", 0));
        canvas.Disc(Moon.X, Moon.Y, 204, Hex("FFFDF0"), Hex("FFD8A4"));
        foreach (var (x, y, radius) in ((int, int, int)[])[(-76, -60, 34), (60, -110, 22), (96, -20, 44), (-20, -130, 18), (-130, -10, 18)])
            canvas.Oval(Moon.X + x, Moon.Y + y, radius, radius * 0.9f, Hex("F0C49C", 90), blur: 3);
    }

    static void Sky(SKCanvas canvas)
    {
        // Only sky and haze, with no land below; GrapeLight has to put the land back over it.
        canvas.Backcloth(SceneFrame.Top, 520, Colors("5A3C9C A0489C F0688C FF9C70 FFD488 FFF0B8"));
        canvas.Box(new(0, 520, 1080, 760), 0, Hex("FFF0B8"), Hex("FFF0B8", 110), Hex("FFF0B8", 0)); // haze over the valley
        canvas.Rays(Lamp.X, Lamp.Y, 1300, 18, Hex("FFF6C8", 110));
        foreach (var (x, y, size) in Clouds) canvas.Cumulus(x, y, size, shaded: Hex("F2A0B0"));
    }

    /// <summary>
    /// From the farthest hills to the nearest mist; the river comes after the fields, so that it
    /// cuts through them.
    /// </summary>
    static void Valley(SKCanvas canvas)
    {
        canvas.Hill(new(410, 44, 0.6f), Hex("D4AED4"), Hex("FFE0C4"), edge: 4);
        canvas.Hill(new(466, 26, 2.2f), Hex("A8A8D8"), Hex("F0D8C0"), edge: 4);
        canvas.Hill(new(512, 16, 4.1f), Hex("B4D8A0"), Hex("6FAE98"), edge: 4);
        foreach (var field in new[] { "M-20 560L120 540L160 590L-20 630Z", "M312 566Q400 544 488 548L612 630Q470 664 324 640Z", "M930 560L1100 540V620L960 640Z" })
            canvas.CropField(field, new(300, 430), Hex("98C45C"), Hex("F0E098"));
        foreach (var field in new[] { "M-20 640L150 600L130 660L-20 700Z", "M900 660L1100 630V720H900Z" })
            canvas.CropField(field, new(300, 430), Hex("F0CC6C"), Hex("FFE8A8"));
        River(canvas);
        foreach (var (x, y, width) in new[] { (60, 572, 44), (106, 566, 36), (84, 586, 48) })
            canvas.Cottage(x, y, width, Hex("F07C5C"), isLivedIn: true);
        foreach (var (x, y, height) in new[] { (136, 572, 54), (28, 588, 60), (380, 580, 50), (396, 584, 62) })
            canvas.EveningCypress(x, y, height, Hex("FFE0B0", 60));
        foreach (var (x, y, half) in new[] { (120, 530, 320), (980, 540, 260), (60, 690, 200) })
            canvas.Oval(x, y, half, half * 0.07f, Hex("FFF4D8", 150), blur: 12);
    }

    static void River(SKCanvas canvas)
    {
        // One closed outline, down one bank and back up the other. It is 10 wide at y 520 and 320
        // at y 980, which makes it come towards us.
        using var river = Svg(
            "M312 520Q350 540 270 556Q130 580 60 622Q10 660 70 700Q110 740-60 800V980H260" +
            "Q240 760 190 710Q130 670 160 640Q220 600 310 566Q372 540 322 520Z");
        // The water is painted over the inner half of this line, so about 4 of its 8 remain as a
        // bright bank.
        canvas.ShapeLine(river, 8, Hex("FFF8D0", 200));
        canvas.Shape(river, Colors("FFF6D0 A4E6E4 66C8DC 4FA8C8"));
        using var farAway = canvas.At(112, 646, scale: 0.16f);
        canvas.SailingShip(Hex("E0486E"), "grapes");
    }

    static void Ground(SKCanvas canvas, Terrace terrace)
    {
        // 121 points make 120 equal steps: 10 each for a terrace from -60 to 1140, and 5.3 for the
        // first one.
        var xs = Enumerable.Range(0, 121).Select(i => float.Lerp(terrace.Left, terrace.Right, i / 120f)).ToArray();
        // Runs back from right to left, so that rear and edge close into one outline and do not
        // cross. The extra 4 tucks the ground under the top of the wall.
        var edge = xs.Select(x => new SKPoint(x, terrace.At(x) + 4)).Reverse();
        using var ground = Polygon([.. xs.Select(x => new SKPoint(x, terrace.Back(x))), .. edge]);
        using var lane = Polyline([.. xs.Select(x => new SKPoint(x, terrace.At(x) - terrace.Wall * 0.3f))]);
        canvas.Shape(ground, Colors("DCE084 A8CC64"));
        using (canvas.Inside(ground))
        {
            // The path along the edge, clipped to the ground. The lowest terrace goes without.
            if (terrace != Terraces[^1]) canvas.ShapeLine(lane, terrace.Wall * 0.62f, Hex("FFE4A8"), blur: 5);
            canvas.Glow(1180, terrace.Level + 200, 620, Plum.WithAlpha(90));
        }
        // The two ends only give the span; the function gives the wall's foot at each x, and so
        // bends the wall along the edge.
        canvas.StoneWall(new(terrace.Left, 0), new(terrace.Right, 0), terrace.Wall, 0, Honey, x => terrace.At(x) + terrace.Wall);
        // Seeded by the terrace's own Half, so the grass differs between terraces but is the same
        // in both recordings.
        var chance = new Random((int)terrace.Half);
        for (var x = terrace.Left; x < terrace.Right; x += chance.Next(12, 50))
            canvas.GrassTuft(x, terrace.At(x) + 6, terrace.Wall * 0.22f, Hex("8FB84C"), chance);
    }

    /// <summary>Each terrace has its own kind of grape.</summary>
    static void Vines(SKCanvas canvas, bool isRipe)
    {
        // Pairs each terrace with the one above it and with the steps that come down to it.
        // Skip(1) also matters for the loop: the summit has 0 for Vines, and a step of 0 would
        // never end.
        foreach (var ((upper, terrace), steps) in Terraces.Zip(Terraces.Skip(1)).Zip(Steps))
            for (var x = terrace.Left + 30; x < terrace.Right - 20; x += terrace.Vines * 0.72f)
                if (MathF.Abs(x - steps.X) > steps.Width * 0.8f + terrace.Vines * 0.4f)
                    Vine(canvas, x, MathF.Max(upper.At(x) + upper.Wall, terrace.Back(x)) + 12, terrace.Vines, isRipe ? terrace.Grape : null);
    }

    /// <summary>Even the largest barrel stands between them up to its second hoop.</summary>
    static void NearestVines(SKCanvas canvas, bool isRipe)
    {
        var leaves = isRipe ? Leaf : ThirstyLeaf;
        foreach (var (i, (y, height)) in new[] { (1930, 150), (2040, 190), (2190, 230) }.Index())
        {
            // The curve's ends are 57 above this height and its control point 57 below, so in the
            // middle it passes exactly through top. The first row has only the hill behind it and
            // casts none.
            float top = y - height * 0.86f; // what is behind a row lies in its shade
            using var shade = Svg($"M-40 {top - 57}Q540 {top + 57} 1120 {top - 57}");
            if (i > 0) canvas.ShapeLine(shade, height * 0.5f, Hex("1C4A3C", 190), blur: 16);
            // The last two digits of y shift the start to -60, -50 and 0, so that the rows do not
            // stand in line. Towards the sides each row rises, by 90 at x 0.
            for (var x = y % 100 - 90f; x < 1160; x += height * 0.66f)
                Vine(canvas, x, y - MathF.Pow((x - 540) / 540, 2) * 90, height, isRipe ? Grapes[(i + 1) % 3] : null);
        }
        // Comes after the rows but before the bunches, which therefore keep their full colours.
        canvas.Box(new(0, 1700, 1080, SceneFrame.Bottom), 0, Hex("1F5A6A", 0), Hex("1F5A6A", 60), Hex("3A2468", 170)); // their shade
        foreach (var (i, (x, y, height)) in NearestBunches.Index())
        {
            foreach (var side in new[] { -1, 1 })
                canvas.VineLeaf(x + side * height * 0.04f, y + 10, height * 0.56f, side * 74 - 8, leaves.Mix(Plum, 0.16f));
            // i / 2 gives both bunches of a pair one colour: 0 0 1 1 2 2, then 0 0 again. Unripe
            // ones have 0.6 of the size, 114 instead of 190.
            canvas.GrapeBunch(x, y, isRipe ? height : height * 0.6f, isRipe ? Grapes[i / 2 % 3] : VineyardArt.SourGrape);
        }
    }

    /// <summary>
    /// No grape means a thirsty vine, so one argument decides both leaves and fruit. The leaves
    /// turn towards plum from left to right, by 0.15 at x 1052.
    /// </summary>
    static void Vine(SKCanvas canvas, float x, float y, float height, SKColor? grape) =>
        canvas.VineStock(x, y, height, (grape is null ? ThirstyLeaf : Leaf).Mix(Plum, x / 7000), grape);

    /// <summary>Whoever comes down from the castle's bakery needs good brakes.</summary>
    static void Bicycle(SKCanvas canvas, bool isWaiting)
    {
        using var place = canvas.At(376, 936);
        if (isWaiting)
        {
            // The weathering ends with this statement, so the ivy painted next stays fresh and
            // lies over the frame.
            using (canvas.Weathered(true))
            using (canvas.At(0, 0, turn: 9)) canvas.Bicycle(Hex("F0445E"), isWorn: true);
            canvas.Climber("M-96 4Q-56-56-6-36Q54-26 74-96Q74-136 54-156", 22, LeafageArt.Ivy);
            return;
        }
        // Loaves first and the basket last, so that they stick out of it.
        foreach (var (x, turn) in new[] { (-92, -62), (-74, -48), (-58, -36) }) canvas.Thing("baguette-bread", x, -134, 64, turn);
        canvas.GroundShadow(0, 0, 92);
        canvas.Bicycle(Hex("F0445E"));
        canvas.Rod(-42, -100, -78, -88, 6, Hex("5A3450"));
        canvas.Thing("basket", -70, -114, 62, shadow: 2);
    }

    /// <summary>He lives in a barrel, and has found what he was named after.</summary>
    static void Dog(SKCanvas canvas, bool isWaiting)
    {
        canvas.GroundShadow(350, 1118, 66);
        canvas.Box(new(330, 1000, 408, 1120), 34, Colors("F0B070 B06C50 6E3C58"));
        canvas.Disc(344, 1060, 60, Colors("FFD49A D08A5C 8A4E5C"));
        // Smaller by 10 than the disc below it, which leaves a wooden rim around the dark opening
        // where the eyes appear.
        canvas.Disc(344, 1060, 50, Colors("4A2848 7A4A5C"));
        if (isWaiting)
        {
            canvas.EyesInTheDark(344, 1062, 74);
            DugOutBone(canvas, 232, 1108);
            return;
        }
        using (canvas.At(272, 1124, scale: 0.84f)) canvas.SpottedDog(Hex("F0B478"), Hex("8A4A3C"));
    }

    /// <summary>The loose earth lies flat beside the hole. (x, y) is between the two.</summary>
    static void DugOutBone(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        SKColor earth = Hex("F0D0A4"), damp = Hex("B08A70");
        using SKPath ground = Svg("M-64 9L-57 1L-49-2L-45-11L-36-13L-31-20L-21-19L-15-13L-7-13L0-8L12-14L26-16L40-12L51-6L57 3L49 11L35 14L22 18L7 15L-7 19L-22 15L-37 18L-50 13Z"),
            above = Svg("M-40-90H90V1H48Q44 9 24 9T0 1H-40Z"), clod = Svg("M-10 2L-8-6L-1-9L7-7L10 0L6 6L-3 7Z");
        canvas.Oval(0, 7, 64, 16, Plum.WithAlpha(100), blur: 5);
        canvas.Shape(ground, earth.Lighter(0.2f), earth, damp);
        // A fixed seed keeps the crumbs of earth in place from one drawing to the next.
        var chance = new Random(7);
        using (canvas.Inside(ground))
            for (var i = 0; i < 90; i++)
                Clod(chance.Between(-64, 58), chance.Between(-18, 18), chance.Between(0.12f, 0.34f), i % 3 == 0 ? earth.Lighter(0.4f) : earth.Mix(damp, chance.Between(0.3f, 1)));
        canvas.Oval(24, -1, 27, 10, damp);
        canvas.Oval(24, 1, 24, 8, Hex("3A2040"));
        // The clip ends at y 1 beside the hole and dips to 9 within it, where the hole's near rim
        // is (1 + 8). So the bone's lower end vanishes into the earth and does not lie on top of
        // it.
        using (canvas.Inside(above)) canvas.Thing("bone", 25, -11, 68, turn: -28);
        foreach (var (aside, down, size) in ((int, int, float)[])
            [(-38, -12, 0.5f), (-20, -17, 0.55f), (-52, 5, 0.5f), (-28, 2, 0.6f), (-8, 13, 0.5f), (-66, 20, 0.4f), (4, 25, 0.5f), (26, 22, 0.3f), (48, 17, 0.45f), (65, 7, 0.35f), (-18, 27, 0.3f)])
        {
            // The same clod, darker and moved by 1 and 2, is the shadow of the one painted next.
            Clod(aside + 1, down + 2, size, damp.Mix(Plum, 0.3f));
            Clod(aside, down, size, earth);
        }

        void Clod(float aside, float down, float size, SKColor color)
        {
            // The turn comes from the place, so neighbours look different without any chance: -38
            // gives -1406 degrees, which is the same as 34.
            using var spot = canvas.At(aside, down, aside * 37, size);
            canvas.Shape(clod, color);
        }
    }

    static void Cheese(SKCanvas canvas, bool isWaiting)
    {
        using var place = canvas.At(476, 1128);
        // Only the barrel is weathered; crumbs and glass are painted after the effect has ended.
        using (canvas.Weathered(isWaiting)) canvas.JuiceBarrel(0, 0, 98);
        if (isWaiting)
        {
            foreach (var (x, y) in new[] { (-20, -106), (4, -102), (20, -108) }) canvas.Ball(x, y, 5, Hex("FFE070"), Hex("D8963C"));
            // The glass is half transparent and comes after the crumbs, so they show through it.
            using var dome = Svg("M-40-106V-142Q-38-184 0-184Q38-184 40-142V-106Q0-92-40-106Z");
            canvas.Shape(dome, White.WithAlpha(110), White.WithAlpha(40), White.WithAlpha(90));
            canvas.ShapeLine(dome, 3, White.WithAlpha(190));
            canvas.Ball(0, -188, 8, White, Hex("C8A8D0"));
            canvas.Oval(-22, -148, 6, 18, White.WithAlpha(190), blur: 2);
            return;
        }
        canvas.Thing("cheese-wedge", 2, -150, 122, shadow: 2);
        canvas.GrapeBunch(42, -112, 51, VineyardArt.RipeGrape);
    }

    /// <summary>It was a trap once, though a nice one: it has a cushion.</summary>
    static void Basket(SKCanvas canvas, bool isWaiting)
    {
        if (isWaiting)
        {
            canvas.GroundShadow(806, 1118, 90);
            canvas.Oval(800, 1104, 56, 18, Hex("B04878"));
            canvas.Oval(796, 1098, 50, 14, Hex("E87898"));
            using var cord = Svg("M866 1080Q884 1140 914 1126");
            canvas.ShapeLine(cord, 3, Hex("FFF0D0"));
            // The basket is painted after this stick and hides its upper end, so it seems to rest
            // on it.
            canvas.Rod(862, 1116, 868, 1030, 8, Hex("C08A62"));
            using (canvas.Weathered(true))
            using (canvas.At(796, 1036, turn: 164)) canvas.Thing("basket", 0, 0, 160);
            return;
        }
        canvas.Thing("baguette-bread", 842, 1000, 110, turn: -20);
        canvas.Stand("basket", 806, 1120, 166);
        using (var cloth = Svg("M790 1026H874L864 1062L842 1052L824 1082L804 1056Z"))
        {
            canvas.Soft(cloth, Hex("FFF6EC"), 6);
            // Keeps the checks on the cloth. The clip ends with this block, so the grapes after it
            // are not cut off.
            using var clip = canvas.Inside(cloth);
            for (var i = 0; i < 6; i++)
            {
                canvas.Straight(790 + i * 18, 1020, 784 + i * 18, 1086, 9, Hex("F0506A", 130));
                canvas.Straight(780, 1034 + i * 18, 880, 1034 + i * 18, 9, Hex("F0506A", 130));
            }
        }
        canvas.GrapeBunch(764, 1030, 62, VineyardArt.RipeGrape);
    }

    /// <summary>It will be too small for her, but she'll look at it all night.</summary>
    static void Chair(SKCanvas canvas, bool isWaiting)
    {
        using var place = canvas.At(512, 1466, scale: 1.1f);
        // Now (370, 1450) lies at (512, 1466), and everything is 1.1 times as large around it. The
        // table's top lands at 512 + 1.1 * 124 = 648 and 1466 - 1.1 * 144 = 1308, and light 8
        // places its shadows by these results.
        canvas.Translate(-370, -1450);
        if (isWaiting)
        {
            // Weathers the table alone, so the scroll on it stays easy to see.
            using (canvas.Weathered(true)) canvas.ClothedTable(TableX, TableTop, 244, Hex("B07FE0"));
            canvas.Thing("scroll", 486, 1286, 78, turn: -6, shadow: 2); // how to build a trap
            using (canvas.Weathered(true)) GuestsChair(canvas, 672, 1440, isBroken: true);
            canvas.Cobweb(674, 1348, 58, turn: 180);
            return;
        }
        canvas.ClothedTable(TableX, TableTop, 244, Hex("B07FE0"));
        canvas.Oval(532, 1312, 38, 12, Plum.WithAlpha(80), blur: 2);
        canvas.Oval(530, 1308, 38, 12, White);
        canvas.Oval(530, 1308, 26, 8, Hex("F4DCE8"));
        canvas.GrapeBunch(530, 1280, 47, VineyardArt.RipeGrape);
        canvas.Thing("candle", 470, 1252, 86);
        canvas.Thing("love-letter", 428, 1306, 54, turn: -8, shadow: 2);
        canvas.Thing("spoon", 582, 1306, 46, turn: 30, shadow: 1);
        GuestsChair(canvas, 672, 1440, isBroken: false);
    }

    /// <summary>The largest heart that fits into a chair's back. It is turned to us: sit down.</summary>
    static void GuestsChair(SKCanvas canvas, float x, float foot, bool isBroken)
    {
        using var place = canvas.At(x, foot);
        SKColor wood = Hex("B8684A"), far = Hex("7E4048");
        canvas.GroundShadow(2, -8, 62);
        if (isBroken) // one of its legs lies before it
        {
            canvas.Rod(-62, 12, -6, 18, 13, wood);
            // Tips the chair about the foot of its right front leg, down towards the side where
            // the leg is missing. Shadow and broken leg are painted before this, so they stay flat
            // on the ground; all that follows is tipped.
            canvas.RotateDegrees(-9, 34, 0);
        }
        // From back to front: far legs, back, seat, cushion, near legs. The arch comes after the
        // bars and covers their ends.
        foreach (var (leg, top) in new[] { (-30, -84), (46, -80) }) canvas.Rod(leg, top, leg, -22, 12, far);
        using (var arch = Svg("M-32-92L-38-176Q-40-234 8-238Q58-234 56-172L50-88"))
        {
            if (!isBroken) foreach (var bar in (int[])[-16, 9, 34]) canvas.Rod(bar, -100, bar, -222, 7, far.Mix(wood, 0.4f));
            else canvas.Rod(34, -100, 36, -222, 7, far);
            canvas.Rod(arch, 14, wood);
        }
        canvas.Rod(-32, -120, 50, -116, 9, wood);
        if (!isBroken) canvas.Thing("red-heart", 9, -174, 66, shadow: 3);
        canvas.Soft("M38-70L54-102V-86L38-54Z", far, 2);
        canvas.Soft("M-58-76L38-70V-54L-58-60Z", wood, 3);
        canvas.Soft("M-58-76L-34-108L54-102L38-70Z", wood.Lighter(0.3f), 4);
        if (!isBroken)
        {
            canvas.Soft("M-50-80Q-54-92-34-114Q10-120 46-110Q52-100 34-76Q-10-66-50-80Z", Hex("F0668A"), 9);
            canvas.Rod(-49, -62, -51, 0, 13, wood);
        }
        canvas.Rod(31, -58, 33, 4, 13, wood);
        // The leaves around the back belong to the whole chair only.
        if (isBroken) return;
        foreach (var (leafX, leafY, turn) in new[] { (-40, -186, 250), (-32, -212, 290), (-10, -236, 330), (10, -242, 20), (32, -234, 50), (50, -212, 80), (57, -184, 110) })
            canvas.VineLeaf(leafX, leafY, 25, turn, Leaf);
    }
}
