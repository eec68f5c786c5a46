/*
 * Composes one place in two pictures, by night and on a golden evening. The constructor registers
 * each thing that can be restored with its box and its drawing, and Put ties a light to it that
 * uncovers a round part of the evening; Arrival uncovers the whole. DrawLand paints the night by
 * drawing Evening bare through a moonlight filter, so that both pictures share their ground. This
 * works only while the drawing is repeatable, which is why each Random has a fixed seed: a draw
 * that is added or left out changes whatever is drawn from the same Random after it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The end of the line on a cold night between bare trees. Whatever is restored warms the land around it; when the Maple Express comes
/// home, its lamp and its steam light a whole golden evening.
/// </summary>
sealed class MapleLane : Place
{
    /// <summary>
    /// Whoever moves one of these must also move the plain numbers that do not follow: the boxes
    /// and lights in the constructor, and the feet in Standing, where the stationmaster's 594 and
    /// 1262 are written out again.
    /// </summary>
    const float EngineX = 402, EngineFoot = 1098, EngineSize = 1.14f, AlfX = 594, AlfFoot = 1262, AlfSize = 1.1f, StableX = 816, StableFoot = 922, StableSize = 0.62f;

    static readonly SKColorFilter Faded = ColorChange.Mute(0.36f, red: 0.82f, green: 0.75f, blue: 0.82f);

    /// <summary>What the moon leaves of all colours.</summary>
    static readonly SKColorFilter Moonlit = SKColorFilter.CreateColorMatrix(
        [0.28f, 0.14f, 0.02f, 0, -0.02f, 0.08f, 0.3f, 0.08f, 0, 0.01f, 0.12f, 0.22f, 0.3f, 0, 0.07f, 0, 0, 0, 1, 0]);

    /// <summary>A fine line around whoever lives here, as people have it. Their soft shadows stay without.</summary>
    static readonly SKImageFilter FineLine = SKImageFilter.CreateMerge(
        SKImageFilter.CreateColorFilter(SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0.3f, 0, 0, 0, 0, 0.12f, 0, 0, 0, 0, 0.26f, 0, 0, 0, 4, -3]), SKImageFilter.CreateDilate(1, 1)),
        null);

    /// <summary>The moon draws it on whatever waits.</summary>
    static readonly SKImageFilter MoonEdge = WaitingLooks.EdgeOfLight(5, -5, Hex("F8F4FF", 250));

    /// <summary>
    /// Lamp is where light and shadows start on the ground, so it lies near the engine's foot. The
    /// glow of the lamp itself hangs much higher, at y of about 574, and is worked out in
    /// Movements.
    /// </summary>
    static readonly SKPoint Sun = new(250, 470), Lamp = new(EngineX, 1000);
    static readonly SKColor Crimson = Hex("E2384E"), Terracotta = Hex("EE7448"), Haze = Hex("FFC79A", 80);
    static readonly SKColor Aster = Hex("B98AF0"), Rose = Hex("FF8FB0"), Lemon = Hex("FFE27A");
    /// <summary>
    /// Trees, shrubs and the leaf pile pick from Foliage by fixed indices from 0 to 4, so it needs
    /// at least five colours, and a new order recolours them. Gold is likewise read at 0, 2 and 3.
    /// </summary>
    static readonly SKColor[] Foliage = Colors("FFC23E F58A36 E4573E F7A63A D8B048"), Gold = Colors("FFEB8A FFD84A FFC236 FFA834 F08A38");

    /// <summary>Round steps lead down from the end of the rails, each with its half width, its depth and its height.</summary>
    static readonly (float Half, float Depth, float Rise)[] Steps = [(2100, 850, 44), (1500, 640, 40), (1040, 476, 34), (720, 344, 30)];

    /// <summary>
    /// Evening is costly to paint, so it is recorded at the first use of Value and then replayed by
    /// each light. The lambda is needed because a method with an optional second parameter does not
    /// convert to a delegate that takes only a canvas.
    /// </summary>
    static readonly Lazy<SKPicture> ByEvening = new(() => NightRevealArt.Recorded(canvas => Evening(canvas)));

    /// <summary>What stands in the engine's light: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
        [(594, 1262, 46, 150), (804, 1272, 96, 130), (408, 1480, 44, 110), (268, 1514, 92, 120), (604, 1512, 46, 170), (804, 1512, 46, 170)];

    /// <summary>
    /// A box gives left, top, right and bottom in the coordinates of the scene, the same in which
    /// its drawing works. The drawings receive isWorn, so those that ask for a lit, running or
    /// whole state get its negation.
    /// </summary>
    public MapleLane()
    {
        Put(1, new(640, 420, 918, 684), Cottages, 800, 610, 250);
        // No reach is given, so Put adds no light here; the engine gets Arrival instead, further
        // down.
        Put(8, new(165, 290, 720, 1104), (canvas, isWorn) => canvas.OncomingEngine(EngineX, EngineFoot, EngineSize, Crimson, !isWorn));
        Put(6, new(744, 712, 918, 932), Neighbour, 816, 820, 300);
        Put(5, new(162, 1140, 328, 1312), (canvas, isWorn) => canvas.PumpkinLantern(238, 1304, 146, !isWorn), 220, 1240, 300);
        Put(7, new(518, 1076, 688, 1274), Stationmaster, AlfX, 1168, 260);
        Put(3, new(680, 996, 920, 1282), (canvas, isWorn) => canvas.Fountain(802, 1272, 240, Gold[2], !isWorn), 806, 1160, 320);
        Put(4, new(332, 1276, 492, 1492), Chipmunk, 408, 1400, 250);
        Put(2, new(160, 1366, 376, 1534), LeafPile, 268, 1460, 290);
        Light(8, Arrival);
        Movements();
    }

    /// <summary>It drives the fog away around (x, y).</summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw, float x = 0, float y = 0, float reach = 0)
    {
        // Only 4 and 7, the chipmunk and the stationmaster, are marked as alive and so get the
        // fine line once they are restored.
        Object(id, box, WaitingLooks.InTheDark(Fading(draw, id is 4 or 7), Hex("B4BCF0")));
        // The light paints the recorded evening through a round opening, so whatever is uncovered
        // fits the night picture around it without a shift.
        if (reach > 0) Light(id, canvas => canvas.Reveal(x, y, reach, White, ByEvening.Value));
    }

    /// <summary>
    /// Runs when the engine is restored, and its order matters: first the whole evening, then the
    /// steam over it, then the added light, and last the shadows and the mice, which would
    /// otherwise be washed out by that light.
    /// </summary>
    static void Arrival(SKCanvas canvas)
    {
        // A reach of 3400 goes far beyond the picture, about 1080 wide, so that no edge of the
        // night is left.
        canvas.Reveal(500, 900, 3400, White, ByEvening.Value);
        foreach (var (x, y, width) in ((int, int, int)[])[(880, 205, 430), (690, 262, 330), (540, 318, 230)]) canvas.Billow(x, y, width, Hex("FFF8E0"), Hex("F8A486"));
        // The evening already holds this branch, but the steam has just covered it. Its fixed seed
        // puts each leaf exactly over its twin.
        Branch(canvas); // its steam stays behind
        using (var halo = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            // The glow is painted into a layer of its own and then added as a whole, so it can
            // only brighten what lies below.
            canvas.SaveLayer(halo);
            canvas.Glow(EngineX, 580, 560, Hex("FF9A30", 90), Hex("FF7A30", 40), Hex("FF7030", 0));
            canvas.Restore();
        }
        canvas.LightFan(Lamp, 640, Hex("E07818"), (24, 0), (40, 90), (60, 140), (78, 90), (90, 150), (104, 90), (122, 140), (140, 90), (156, 0));
        // Standing repeats the feet of the stationmaster, the fountain, the stump, the leaf pile
        // and the two points of Feet. If one of them moves, its entry has to move too, or the
        // shadow stays behind.
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Lamp, x, y, half, length, Hex("5E2A5E"));
        foreach (var (x, y, size) in ((int, int, float)[])[(662, 1716, 1), (752, 1730, 0.8f), (822, 1726, 0.64f)]) // breakfast is on that train
        {
            // Shadow and outline are kept apart: this one is cast in scene coordinates, so the
            // size has to be multiplied in by hand, while the mouse below is scaled by its place.
            canvas.LongShadow(Lamp, x, y, 30 * size, 70, Hex("5E2A5E"));
            using var mouse = canvas.At(x, y, scale: size);
            canvas.Oval(4, -1, 40, 7, Hex("4A1C50", 150), blur: 4);
            // The filter spreads the figure by one pixel, colours that dark and lays the figure
            // over it. Its alpha becomes 4a - 3, so anything up to 0.75 vanishes and full cover
            // stays at 1. The soft oval above, with an alpha of 150 of 255, stays outside the
            // layer as well.
            using var line = new SKPaint { ImageFilter = FineLine };
            canvas.SaveLayer(line);
            canvas.HungryMouse();
            canvas.Restore();
        }
    }

    /// <summary>
    /// The same two points end the list in Standing, which gives them their long shadows in the
    /// evening.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(604, 1512), new(804, 1512)];

    public override SceneAir Air => SceneAir.Leaves;

    void Movements()
    {
        foreach (var (x, y, radius) in ((int, int, int)[])[(828, 428, 20), (886, 446, 12)]) Smoke(1, x, y, radius, height: 60);
        Smoke(8, EngineX, 366, radius: 50, height: 150, color: Hex("FFF0DC"));
        // The fountain stands at y = 1272 with scale 1, so its lower rim lies at 1272 - 62 = 1210
        // and these drops fall just inside it. Different starts keep the three from splashing in
        // step.
        foreach (var (x, start) in ((int, float)[])[(734, 0), (874, 0.4f), (804, 0.7f)]) Splash(3, x, 1216, 40, start);
        // The lamp sits 460 of the engine's own units above its foot: 1098 - 460 * 1.14 = 573.6.
        // It follows the engine when that is moved or scaled.
        var lamp = new SKPoint(EngineX, EngineFoot - 460 * EngineSize);
        Moving(8, Around(lamp.X, lamp.Y, 120, 120), Motion.Flicker(0.7f, 1.7f), canvas => canvas.Glow(lamp.X, lamp.Y, 60, White, Hex("FFFBE0", 130), Hex("FFF0A0", 0)));
        // The raised paw in the hedgehog's own units, brought into the scene: 594 + 57 * 1.1 =
        // 656.7 and 1262 - 88 * 1.1 = 1165.2. It is both the pivot of the sway and the origin of
        // the signal.
        var paw = new SKPoint(AlfX + 57 * AlfSize, AlfFoot - 88 * AlfSize);
        // The box has to hold the signal through its whole swing. The disc ends 68 units above the
        // paw, about 62 after scaling, and the box leaves 94.
        Moving(7, new(paw.X - 30, paw.Y - 94, paw.X + 30, paw.Y + 8), Motion.Sway(paw, 8, 1.9f), canvas =>
        {
            using var place = canvas.At(paw.X, paw.Y, scale: AlfSize / 1.2f);
            canvas.Straight(0, 8, 0, -34, 6, Hex("FFE9C0"));
            canvas.SoftOval(0, -48, 20, 20, White, 4);
            canvas.SoftOval(0, -48, 15, 15, Hex("3CC078"), 4);
        });
    }

    /// <summary>
    /// Paints the night from back to front. What shines by itself, the porch light and the eyes,
    /// comes after Dusk, because Dusk would darken it with the rest.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 640, Colors("141A4C 2A2E74 5C4890 B06C98 F0987C FFC088"));
        canvas.Glow(700, 640, 560, Hex("FFD0A0", 200), Hex("FF9C88", 80), Hex("FF9C88", 0));
        Moon(canvas);
        // Each row of the matrix mixes one channel from all three and adds an offset. White comes
        // out at about 0.42, 0.47 and 0.71, a dim blue, and alpha is left alone. The layer is
        // needed so that the filter meets the finished land, while the sky and the moon painted
        // before keep their colours.
        using (var night = new SKPaint { ColorFilter = Moonlit })
        {
            canvas.SaveLayer(night);
            Evening(canvas, isBare: true);
            canvas.Restore();
        }
        foreach (var (x, y, half) in ((int, int, int)[])[(820, 690, 300), (120, 1060, 260), (980, 960, 240)]) canvas.Oval(x, y, half, half * 0.07f, Hex("B4A8EC", 90), blur: 16);
        canvas.Oval(760, 1150, 300, 70, Hex("FFD8D0", 90), blur: 46); // the moon on the stones
        canvas.Oval(700, 1400, 260, 46, Hex("F0D0E0", 64), blur: 40);
        // The first two colours are white and change nothing, so the middle stays as it is and the
        // darkening sets in towards the edges.
        Dusk(canvas, Colors("FFFFFF FFFFFF B8A8D8 6458A0"));
        PorchLight(canvas);
        foreach (var (x, y, size) in ((int, int, float)[])[(62, 884, 1), (132, 700, 0.7f), (1000, 1650, 1.1f)]) // who is out there?
        {
            using var place = canvas.At(x, y, scale: size);
            canvas.Oval(0, 0, 34, 25, Hex("1E1848", 220), blur: 4);
            canvas.Glow(0, 0, 46, Hex("FFC860", 80), Hex("FFC860", 0));
            foreach (var side in (int[])[-1, 1])
            {
                canvas.Oval(side * 14, 0, 9, 11, Hex("FFE48A"));
                canvas.Oval(side * 13, 1, 3.5f, 8, Hex("2A1C50"));
            }
        }
    }

    /// <summary>Somebody still waits for the last train.</summary>
    static void PorchLight(SKCanvas canvas)
    {
        // Warm light is added to the blue ground and not painted over it, so planks and stones
        // still show through.
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(light);
        canvas.Glow(10, 1112, 260, Hex("F09040", 150), Hex("D06030", 60), Hex("D06030", 0));
        canvas.Oval(130, 1280, 210, 34, Hex("E08040", 130), blur: 22);
        canvas.Oval(200, 1420, 260, 40, Hex("C06840", 90), blur: 34);
        canvas.Restore();
        // Stays outside the adding layer, because it has to replace the pane that Evening has
        // already painted in moonlight. Both come from DoorPane and so cover each other exactly.
        DoorPane(canvas, Colors("FFE2A0 F8B060 D87848"), Hex("70405C"));
    }

    /// <summary>It rises behind the cottages.</summary>
    static void Moon(SKCanvas canvas)
    {
        // The stars come first, so that the moon hides those behind it. The arguments are drawn
        // from left to right: x, y, size, then strength.
        var random = new Random(8);
        for (var i = 0; i < 46; i++) canvas.Disc(random.Next(1080), random.Next(-230, 420), random.Between(1.2f, 3.2f), White.WithAlpha((byte)random.Next(90, 220)));
        canvas.Glow(700, 400, 480, Hex("D8C8FF", 170), Hex("A898F0", 70), Hex("A898F0", 0));
        canvas.Disc(700, 400, 140, Hex("FFFAEC"), Hex("FFDCC8"));
        foreach (var (x, y, size) in ((int, int, int)[])[(660, 350, 20), (730, 340, 28), (640, 410, 15), (752, 392, 13)]) canvas.Oval(x, y, size, size * 0.9f, Hex("C4AEE0", 130), blur: 3);
    }

    /// <summary>It forks up to its last twigs.</summary>
    static void BareTree(SKCanvas canvas, float x, float y, float height, Random random, float turn = 0, float width = 0)
    {
        // A width of 0 marks the first call for a whole tree, whose trunk is a tenth of its height
        // and forks into three. Any other width makes it a limb that forks into two; the recursion
        // stops below 3 and so does not pass 0 on.
        var isTrunk = width == 0;
        if (isTrunk) width = height * 0.1f;
        // A turn of 0 points straight up, hence the 90 taken off, and positive turns lean to the
        // right.
        var tip = OnCircle(x, y, height * 0.34f, turn - 90);
        canvas.Rod(x, y, tip.X, tip.Y, width, Hex("8A5868"));
        // Tested after the rod is drawn, so the thinnest twigs are still painted. A tree of 300
        // goes through widths 30, 18, 10.8, 6.5, 3.9 and 2.3, and ends there.
        if (width < 3) return;
        foreach (var side in isTrunk ? (int[])[-38, -6, 34] : [-30, 24])
            BareTree(canvas, tip.X, tip.Y, height * random.Between(0.68f, 0.82f), random, turn + side + random.Next(-8, 8), width * 0.6f);
    }

    /// <param name="isBare">As the night shows it, before its own sky.</param>
    static void Evening(SKCanvas canvas, bool isBare = false)
    {
        // The bare picture must leave its sky transparent, since DrawLand has already painted the
        // night sky and the moon below it.
        if (!isBare) Sky(canvas);
        Valley(canvas, isBare);
        Square(canvas);
        FallenLeaves(canvas);
        Porch(canvas);
        // Position, width, index into Foliage and blossom. The list runs roughly from far to near,
        // because a later shrub covers an earlier one.
        Shrubs(canvas,
        [
            (-10, 1640, 260, 4, Aster), (1090, 1600, 260, 0, Rose), (90, 1760, 220, 1, Rose), (1000, 1740, 240, 2, Lemon), (-20, 1840, 330, 0, Lemon), (1090, 1880, 340, 4, Aster),
            (210, 1910, 300, 2, Lemon), (850, 1930, 260, 1, Rose), (60, 2080, 420, 4, Aster), (1010, 2110, 430, 0, Rose), (420, 2090, 330, 1, Lemon), (700, 2130, 300, 2, Aster),
        ]);
        // In the leafy branch's corner a bare one reaches in from the left edge. The given width
        // makes it a limb and not a trunk, and the turn of 78 lays it almost level.
        if (isBare) BareTree(canvas, -70, 150, 330, new(3), turn: 78, width: 26);
        else Branch(canvas);
        // The night is deepened by DrawLand after its filter, so doing it here too would darken it
        // twice.
        if (!isBare) Dusk(canvas, Colors("FFFFFF FFF0F0 E8A0B8 8A5CB8"));
    }

    /// <summary>
    /// The colours run from the middle outwards and are multiplied with what lies below: white
    /// keeps it, a darker colour tints and deepens it. Call it after everything that is to be
    /// dimmed.
    /// </summary>
    static void Dusk(SKCanvas canvas, SKColor[] colors)
    {
        using var dusk = new SKPaint { BlendMode = SKBlendMode.Multiply }; // it deepens the colours, a veil would grey them
        canvas.SaveLayer(dusk);
        canvas.Glow(EngineX + 60, 900, 1500, colors);
        canvas.Restore();
    }

    /// <summary>The harvest feast: lights and leaves across the valley, one more pumpkin, gold in the air.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.LeafGarland(new(300, 212), new(1100, 250), 90, Foliage);
        canvas.PumpkinLantern(896, 1690, 124, isLit: true);
        // The seed keeps the leaves in place from one drawing to the next; otherwise they would
        // jump whenever the scene is painted again.
        var random = new Random(5);
        for (var i = 0; i < 14; i++) canvas.MapleLeaf(random.Next(1080), random.Next(330, 560), random.Next(14, 34), random.Next(360), Gold[i % Gold.Length]);
    }

    /// <summary>The years have taken the colour of what is worn.</summary>
    static Action<SKCanvas, bool> Fading(Action<SKCanvas, bool> draw, bool isAlive) => (canvas, isWorn) =>
    {
        // The state is read at each call, not when the delegate is made. Worn things get faded
        // colours and the moon's edge, even if they are alive; restored ones get the fine line if
        // alive and otherwise no filter. The layer makes the filters see the figure as a whole;
        // without it each single shape would get its own outline.
        using var paint = new SKPaint { ColorFilter = isWorn ? Faded : null, ImageFilter = isWorn ? MoonEdge : isAlive ? FineLine : null };
        canvas.SaveLayer(paint);
        draw(canvas, isWorn);
        canvas.Restore();
    };

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 620, Colors("2C3484 5A4CA8 A85CA8 F07A84 FFA468 FFD48A"));
        canvas.Glow(Sun.X, Sun.Y, 620, Hex("FFF0B0", 245), Hex("FFC070", 130), Hex("FF9A60", 0));
        foreach (var (x, y, width) in ((int, int, int)[])[(130, 235, 230), (1040, 350, 240)])
            canvas.Billow(x, y + width * 0.12f, width, Hex("FFE0C0"), Hex("D0709C"));
        using var bird = Svg("M-14-7Q-5-9 0 0Q7-11 16-9");
        // The eight birds form a slanted wedge: i = 0 flies at its tip at (210, 300), i = -3 at
        // (138, 354) and i = 4 at (306, 332).
        for (var i = -3; i <= 4; i++) // geese on their way south
        {
            using var place = canvas.At(210 + i * 24, 300 + Math.Abs(i) * 13 - i * 5, scale: 0.8f);
            canvas.ShapeLine(bird, 4.5f, Hex("5A3A84"));
        }
    }

    static void Valley(SKCanvas canvas, bool isBare)
    {
        // A ridge is shared by a hill and the forest on it, so that the trees follow the same
        // curve. The near forest only sits 16 lower, at 716.
        Ridge far = new(560, 26, 4.1f), near = new(700, 22, 2.2f);
        canvas.Hill(new(455, 50, 1.2f), Hex("7A54B4"), Hex("E07A9A"), edge: 4);
        canvas.Hill(new(505, 24, 3.3f), Hex("B05C9C"), Hex("F0906C"), edge: 4);
        canvas.Hill(far, Hex("E0805E"), Hex("E89A50"), edge: 4);
        canvas.Forest(far, 42, 3, Foliage, Haze);
        if (!isBare) canvas.Box(new(0, 560, 1080, 680), 0, Hex("FFC898", 0), Hex("FFC898", 200)); // mist
        // Comes after the mist, which would otherwise veil its arches, for both lie at the same
        // height.
        Viaduct(canvas, 576);
        using (var hill = Svg("M420 760Q560 650 770 636T1120 600V1200H420Z")) canvas.Shape(hill, Colors("F0B850 D08A44 8A6A44"));
        Tree(985, 660, 300, 1);
        Tree(610, 716, 200, 0);
        canvas.Hill(near, Hex("E8A850"), Hex("8A7444"));
        canvas.Forest(near with { Level = 716 }, 64, 1, Foliage, Haze.WithAlpha(40));
        Tree(70, 1070, 680, 2);
        Tree(1030, 700, 300, 0);
        Village(canvas);
        Shrubs(canvas, [(1060, 1060, 170, 2, Lemon)]);

        // Keeps the trees of both pictures on the same feet and at the same height, so that a
        // light turns a bare tree into a leafy one on the spot. The colour counts only for the
        // leafy one.
        void Tree(float x, float y, float height, int leaves)
        {
            // The position serves as the seed, so each of these trees has its own shape and keeps
            // it.
            if (isBare) BareTree(canvas, x, y, height, new((int)x));
            else canvas.MapleTree(x, y, height, Foliage[leaves]);
        }
    }

    /// <summary>Its other half lies outside the picture.</summary>
    static void DoorPane(SKCanvas canvas, SKColor[] light, SKColor frame)
    {
        // The evening's porch and the night's porch light both draw through here, so a change to
        // the pane reaches both. It starts at x = -40, left of the picture, and its crossbar lies
        // halfway between 1076 and 1146.
        SKRect pane = new(-40, 1076, 32, 1146);
        canvas.Box(pane.Inset(-4), 8, frame);
        canvas.Box(pane, 6, light);
        canvas.Straight(-40, 1111, 32, 1111, 4, frame);
        canvas.Straight(6, 1076, 6, 1146, 4, frame);
    }

    /// <summary>Of the station's house one sees what everybody sits on: its porch, with a roof, a rail and two steps.</summary>
    static void Porch(SKCanvas canvas)
    {
        // Painted from the wall forwards: door, deck, steps, rail and post, and at last the roof,
        // which reaches down to 1010 and so hides the upper end of the planks at 1000.
        SKColor wood = Hex("F0B48A"), trim = Hex("FFF0D2"), wall = Hex("3FA094");
        using SKPath roof = Svg("M-40 912H74L150 1010H-40Z"), deck = Svg("M-40 1236H300L326 1322H-40Z"), shade = Svg("M-40 1380H352L326 1330");
        canvas.ShapeLine(shade, 26, Hex("3A1450", 130), blur: 12);
        canvas.Planks(new(-40, 1000, 96, 1240), 7, wall.Lighter(0.12f), wall.Mix(Shadow, 0.25f));
        canvas.Box(new(-40, 1050, 54, 1240), 6, trim, trim.Mix(Shadow, 0.25f));
        canvas.Box(new(-40, 1060, 44, 1240), 4, Crimson.Lighter(0.1f), Crimson.Mix(Shadow, 0.3f));
        DoorPane(canvas, Colors("FFF6C0 FFC860"), Crimson.Mix(Shadow, 0.4f));
        canvas.Disc(34, 1176, 6, Gold[0], Gold[3]);
        canvas.Shape(deck, wood.Mix(Shadow, 0.1f), wood.Lighter(0.2f));
        // Joints and shade are drawn straight across to x = 360, and the clip cuts them off along
        // the slanting edge of the deck.
        using (canvas.Inside(deck))
        {
            for (var y = 1251; y < 1322; y += 17) canvas.Straight(-40, y, 360, y, 3, Hex("8A5058", 150));
            canvas.Box(new(-40, 1236, 360, 1262), 0, Hex("5A2A5E", 110), Hex("5A2A5E", 0));
        }
        canvas.Box(new(-40, 1320, 330, 1348), 4, trim, wood.Mix(Shadow, 0.25f));
        canvas.Box(new(-40, 1348, 322, 1374), 2, wood.Mix(Shadow, 0.45f), wood.Mix(Shadow, 0.65f));
        foreach (var x in (int[])[104, 116]) canvas.Box(Around(x, 1210, 6, 60), 2, trim, trim.Mix(Shadow, 0.3f));
        canvas.Box(new(92, 1170, 132, 1182), 4, trim, trim.Mix(Shadow, 0.3f));
        canvas.Box(Around(130, 1020, 24, 34), 5, trim, trim.Mix(Shadow, 0.3f));
        canvas.Box(new(121, 1004, 139, 1244), 4, trim, trim.Mix(Shadow, 0.3f));
        canvas.Shingles(roof, 24, Terracotta.Mix(Shadow, 0.1f));
        canvas.Box(new(-40, 1002, 156, 1020), 5, trim, trim.Mix(Shadow, 0.3f));
    }

    /// <summary>A pasture slopes down to the square, and a lane runs from the cottages' doors past the stable.</summary>
    static void Village(SKCanvas canvas)
    {
        using var slope = Svg("M470 700Q640 628 800 628T1140 676V1120H470Z");
        canvas.Shape(slope, Colors("FFDC7A E8B854 C08A4A A06A50"));
        // Stays in force to the end of the method. It halves the bright line to the 6 units inside
        // the slope, and keeps the lane and the grass from spilling over the hills.
        using var clip = canvas.Inside(slope);
        canvas.ShapeLine(slope, 12, Hex("FFF2B8", 210), blur: 3);
        // The width follows the height in the picture, to make the lane come nearer: 17 at y =
        // 670, 39.5 at y = 850 and 62 at y = 1030. Lerp does not clamp, so the last stretch down
        // to 1040 grows a little further.
        using var lane = LaneArt.Edges("M736 676C800 712 1000 690 1020 790S1020 930 970 1040", flat: 0.5f, y => float.Lerp(17, 62, (y - 670) / 360)).Strip();
        using (canvas.At(2, 6)) canvas.ShapeLine(lane, 8, Hex("8A5448", 120), blur: 4);
        canvas.Shape(lane, Hex("FFEBC4"), Hex("ECB494"));
        var random = new Random(6);
        for (var i = 0; i < 60; i++)
        {
            float x = random.Next(640, 1080), y = random.Next(660, 1000);
            // Tufts that would stand on the lane are skipped, so fewer than 60 may appear. They
            // grow towards the eye, from about 13 at y = 660 to about 28 near y = 1000.
            if (!lane.Contains(x, y)) canvas.GrassTuft(x, y, 12 + (y - 640) / 22, Hex("E0A848"), random);
        }
    }

    /// <summary>The line comes from beyond the hills.</summary>
    static void Viaduct(SKCanvas canvas, float top)
    {
        using var arch = Svg("M-26 90V-6H26V90H18V26A18 18 0 0 0-18 26V90Z");
        // Each piece is 52 wide but only 50 apart, so neighbours overlap by 2 and no gap shows
        // between the piers.
        for (var x = 0; x < 560; x += 50)
        {
            using var place = canvas.At(x, top);
            canvas.Shape(arch, Colors("E8B4AC A8709E 8E5E96"));
        }
        canvas.Box(new(-30, top - 12, 560, top), 3, Colors("FFF0D2 D09AA4"));
    }

    /// <summary>
    /// The steps go from the largest to the smallest, each laid on the one before, and the rails
    /// come last, on top of them. Reversing the list would bury the small ones.
    /// </summary>
    static void Square(SKCanvas canvas)
    {
        canvas.Hill(new(1060, 0, 0), Hex("C9983C"), Hex("5E5A50"), edge: 0);
        foreach (var (half, depth, rise) in Steps) Step(canvas, half, depth, rise);
        Rails(canvas);
    }

    /// <summary>They come round the bend, straight towards us, and end before the square.</summary>
    static void Rails(SKCanvas canvas)
    {
        const float end = 1178;
        Bend(canvas);
        using (var bed = Before(1084, end, -236, 236))
        {
            using (canvas.At(0, 10)) canvas.ShapeLine(bed, 14, Hex("3A1450", 110), blur: 8);
            canvas.Shape(bed, Hex("7A4870"), Hex("8E5878"));
            Gravel(canvas, bed);
        }
        // The nearer sleeper is also the thicker one, 17 against 14, to keep the perspective. The
        // dark strip of 6 below each is its front edge.
        foreach (var (y, thick) in ((int, int)[])[(1106, 14), (1134, 17)])
        {
            using SKPath sleeper = Before(y, y + thick, -212, 212), edge = Before(y + thick, y + thick + 6, -212, 212);
            canvas.Shape(edge, Hex("4A2450"));
            canvas.RoundedShape(sleeper, 3, Hex("EAB488"), Hex("C88C70"));
        }
        foreach (var side in (int[])[-1, 1])
        {
            using SKPath shade = Before(1084, end, side * 162 - 11, side * 162 + 13), rail = Before(1084, end, side * 162 - 9, side * 162 + 8), shine = Before(1084, end, side * 162 - 5, side * 162 + 1);
            canvas.Shape(shade, Hex("4A2450"));
            canvas.Shape(rail, Hex("B8A4CC"), Hex("9A84B4"));
            canvas.Shape(shine, Hex("FFF4EC"));
        }
        canvas.Oval(EngineX, 1096, 240, 20, Hex("2A1040", 190), blur: 7); // below the engine
        using (canvas.At(0, 16)) canvas.Box(Around(EngineX, end, 520, 26), 10, Hex("3A1450", 150));
        // The beam is centred on the end of the rails and so covers where they are cut off.
        canvas.Box(Around(EngineX, end, 520, 40), 10, Hex("F0B080"), Hex("B87060"), Hex("6E3A5C"));

        // Takes its sides as distances from the middle of the track, measured at the engine's
        // foot, and lets them converge with the height.
        static SKPath Before(float top, float bottom, float left, float right) =>
            Polygon(At(left, top), At(right, top), At(right, bottom), At(left, bottom));

        // At y = 1098 the factor is 1, at y = 560 it is 0. A rail at 162 thus stands at x = 564
        // beside the engine's foot, and at about 588 where it ends at y = 1178.
        static SKPoint At(float aside, float y) => new(EngineX + aside * (y - 560) / (EngineFoot - 560), y); // they draw together far behind the engine
    }

    static void Gravel(SKCanvas canvas, SKPath bed)
    {
        var random = new Random(3);
        // The spots are strewn over a wide rectangle, and those beyond the bed are cut off here.
        // Light and dark ones alternate.
        using var clip = canvas.Inside(bed);
        for (var i = 0; i < 420; i++)
            canvas.Oval(random.Next(-10, 640), random.Next(1040, 1310), random.Next(4, 9), random.Next(3, 5), i % 2 == 0 ? Hex("E0A8A4", 150) : Hex("6E4068", 110));
    }

    /// <summary>Where the train came from, along the pasture: what it pulls still stands in the bend.</summary>
    static void Bend(SKCanvas canvas)
    {
        // The near rail begins at x = 564, where the right-hand rail of the straight track passes
        // the engine's foot, so the two have to be moved together. The ground is seen at a slant:
        // lengths into the depth shrink to 0.32.
        const float gauge = 112, flat = 0.32f;
        using SKPath near = Svg("M564 1110C566 1070 588 1046 614 1036S684 1013 740 1007S900 1000 1200 1000"),
            bed = Svg("M400 1110H640C642 1086 652 1062 680 1046S740 1024 800 1017S1000 1012 1200 1012V952H800Q700 952 620 960T400 1060Z");
        using (canvas.At(1, 4)) canvas.ShapeLine(bed, 6, Hex("3A1450", 110), blur: 4);
        canvas.Shape(bed, Hex("B8788C"), Hex("8A5074"), Hex("7A4870"));
        using var along = new SKPathMeasure(near);
        for (var way = 0f; way < along.Length; way += 17)
        {
            // Sleepers stick out on both sides by 0.16 of the gauge, about 18 units. Each is first
            // drawn dark and 3 lower, which gives it thickness.
            SKPoint outer = Across(way, -0.16f), inner = Across(way, 1.16f);
            canvas.Straight(outer.X, outer.Y + 3, inner.X, inner.Y + 3, 7, Hex("4A2450"));
            canvas.Straight(outer.X, outer.Y, inner.X, inner.Y, 6, Hex("C08468"));
        }
        // Sixty points divide the length into 59 parts, so that the first and the last lie exactly
        // on its ends.
        using var far = Polyline([.. Enumerable.Range(0, 60).Select(i => Across(i * along.Length / 59, 1))]);
        using var below = Svg("M596 1050Q640 1012 716 994");
        canvas.ShapeLine(below, 26, Hex("2A1040", 190), blur: 7); // the train's shadow
        foreach (var rail in (SKPath[])[far, near])
        {
            using (canvas.At(1, 3)) canvas.ShapeLine(rail, 6, Hex("4A2450", 190));
            canvas.ShapeLine(rail, 5.5f, Hex("9A84B4"));
            using (canvas.At(0, -1)) canvas.ShapeLine(rail, 2.2f, Hex("FFF4EC"));
        }

        SKPoint Across(float way, float share) // from the near rail to the far one
        {
            along.GetPositionAndTangent(way, out var foot, out var ahead);
            // A right angle on the ground is not one in the picture, so the direction is first
            // unflattened, then turned, and its result flattened again. Where the rail runs level,
            // the far one lies 112 * 0.32 = 35.8 higher; where it runs straight up, the far one
            // lies the full 112 to the left.
            SKPoint onGround = new(ahead.X, ahead.Y / flat);
            return new(foot.X + onGround.Y / onGround.Length * gauge * share, foot.Y - onGround.X / onGround.Length * gauge * flat * share);
        }
    }

    /// <summary>Of large worn stones, that run towards the engine.</summary>
    static void Step(SKCanvas canvas, float half, float depth, float rise)
    {
        const float middle = 1090;
        SKColor lit = Hex("ECB494"), shade = Hex("7E4884");
        float left = EngineX + 60 - half, right = EngineX + 60 + half;
        // Two half ellipses: the front one bulges down by the full depth, the back one rises by at
        // most 112. That limit decides for all four steps, since even the smallest would give 344
        // * 0.4 = 137.6.
        using var top = Svg($"M{left} {middle}A{half} {depth} 0 0 0 {right} {middle}A{half} {MathF.Min(depth * 0.4f, 112)} 0 0 0 {left} {middle}Z");
        using (canvas.At(0, rise + 8)) canvas.ShapeLine(top, 30, Hex("3A1450", 120), blur: 14);
        using (canvas.At(0, rise)) canvas.Shape(top, shade, shade, shade.Mix(Shadow, 0.35f));
        canvas.Shape(top, lit.Mix(shade, 0.2f), lit.Mix(shade, 0.16f), lit.Mix(shade, 0.4f));
        // Each step has a seed of its own, its half width, so their patterns of stones differ but
        // stay the same in both pictures.
        var random = new Random((int)half);
        using (canvas.Inside(top))
            for (var ring = 0; ring < 3; ring++)
            {
                // Shares of the radius: the rings reach from 1 to 0.88, then to 0.76 and to 0.64.
                // Further in the step stays plain, where the next one is laid on it.
                var (outer, inner) = (1 - ring * 0.12f, 1 - (ring + 1) * 0.12f);
                for (float turn = random.Next(6) - 40, next; turn < 220; turn = next)
                {
                    // Dividing by the half width keeps the stones alike on large and small steps:
                    // 6 to 10 parts make 1.2 to 2 degrees at 2100 and 3.5 to 5.8 at 720, both
                    // about 44 to 73 units along the rim.
                    next = turn + random.Next(6, 11) * 420 / half;
                    SKPoint At(float degrees, float share)
                    {
                        // A point on a circle whose radius is the share, then stretched to the
                        // step's ellipse, so the stones grow flatter along with it.
                        var spot = OnCircle(0, 0, share, degrees);
                        return new(EngineX + 60 + spot.X * half, middle + spot.Y * depth);
                    }
                    // Half a degree at each end and 0.012 of the radius inside are left free as
                    // joints.
                    using var stone = Polygon(At(turn + 0.5f, outer), At(next - 0.5f, outer), At(next - 0.5f, inner + 0.012f), At(turn + 0.5f, inner + 0.012f));
                    var color = lit.Mix(shade, random.Between(0, 0.26f) + ring * 0.04f);
                    canvas.RoundedShape(stone, 9, color.Lighter(0.16f), color);
                }
            }
        canvas.ShapeLine(top, 5, Hex("FFF0D0", 200));
    }

    /// <summary>The wind has gathered them in drifts.</summary>
    static void FallenLeaves(SKCanvas canvas)
    {
        var random = new Random(9);
        // Drifts go from far to near, so that nearer leaves cover farther ones. Spread, size and
        // shadow grow on the way: at 0.5 a drift lies at y = 1770, scatters up to 90 to each side
        // and adds 13 to the size of each leaf.
        for (var nearness = 0f; nearness < 1; nearness += 0.04f)
        {
            float x = random.Next(1080), y = 1390 + 760 * nearness; // the square is swept
            for (var leaf = random.Next(1, 7); leaf > 0; leaf--)
            {
                var (leafX, leafY) = (x + random.Next(-60, 60) * (1 + nearness), y + random.Next(-14, 14) * (1 + nearness));
                canvas.Oval(leafX + 3, leafY + 5, 8 + 10 * nearness, 4 + 5 * nearness, Shadow.WithAlpha(70), blur: 3);
                canvas.MapleLeaf(leafX, leafY, random.Next(13, 20) + 26 * nearness, random.Next(360), Foliage[random.Next(Foliage.Length)]);
            }
        }
    }

    /// <summary>A green barn on the slope, whose gable looks into the square. It wakes with the neighbour.</summary>
    static void Stable(SKCanvas canvas, bool isWorn)
    {
        SKColor green = Hex("3FAE9C"), trim = Hex("FFF0D2");
        using var place = canvas.At(StableX, StableFoot, scale: StableSize);
        using SKPath front = Svg("M-98 0V-222L-66-282L0-316L66-282L98-222V0Z"), side = Svg("M98 0V-222L150-230V-11Z"),
            upper = Svg("M0-318L66-284L120-292L54-325Z"), lower = Svg("M66-284L106-212L162-220L120-292Z"), edge = Svg("M-106-210L-66-284L0-318L66-284L106-210"),
            loft = Svg("M-26-226V-252A26 26 0 0 1 26-252V-226Z"), foot = Svg("M-98 1H98L150-10");
        canvas.Oval(40, 2, 148, 15, Shadow.WithAlpha(110), blur: 11);
        canvas.ShapeLine(foot, 9, Shadow.WithAlpha(170), blur: 3);
        canvas.Shape(side, green.Mix(Shadow, 0.3f), green.Mix(Shadow, 0.5f));
        // The joints follow the slant of the side wall, which rises by 8 at the top and by 11 at
        // the foot over its 52 units, hence 0.15 and 0.21.
        for (var x = 112; x < 150; x += 13) canvas.Straight(x, -226 - (x - 98) * 0.15f, x, -(x - 98) * 0.21f, 2.5f, Shadow.WithAlpha(80));
        canvas.Shingles(upper, 17, Terracotta.Mix(Shadow, 0.08f));
        canvas.Shingles(lower, 19, Terracotta.Mix(Shadow, 0.22f));
        using (canvas.Inside(front)) canvas.Planks(new(-100, -320, 100, 0), 12, green.Lighter(0.2f), green.Mix(Shadow, 0.12f));
        // A broad blurred line along the gable, cut to the front, leaves only the shade that the
        // roof throws on the planks.
        using (canvas.Inside(front)) canvas.ShapeLine(edge, 44, Shadow.WithAlpha(90), blur: 7);
        canvas.ShapeLine(loft, 10, trim);
        canvas.Shape(loft, isWorn ? Colors("5A3A5C 3A2448") : Colors("FFB84A FFE48A"));
        if (!isWorn) canvas.Hay(0, -222, 56);
        canvas.ShapeLine(edge, 17, trim.Mix(Shadow, 0.3f));
        using (canvas.At(-1, -4)) canvas.ShapeLine(edge, 11, trim);
        foreach (var x in new[] { -93, 93 }) canvas.Box(Around(x, -106, 11, 212), 3, trim, trim.Mix(Shadow, 0.3f));
    }

    /// <summary>Each with its colour of <see cref="Foliage"/> and its blossoms.</summary>
    static void Shrubs(SKCanvas canvas, (int X, int Y, int Width, int Leaves, SKColor Blossom)[] shrubs)
    {
        foreach (var shrub in shrubs) canvas.Shrub(shrub.X, shrub.Y, shrub.Width, Foliage[shrub.Leaves], shrub.Blossom);
    }

    /// <summary>Hangs into the picture, close to the eye.</summary>
    static void Branch(SKCanvas canvas)
    {
        // Evening and Arrival both draw this branch, and the second must hit the first. Keep the
        // seed and the order of the draws below: size, height, turn, colour.
        var random = new Random(4);
        using var place = canvas.At(-60, 40, turn: 24);
        using var wood = Svg("M0-9Q210-40 420 12Q210-18 0 11Z");
        canvas.Shape(wood, Hex("8A5048"), Hex("4A2444"));
        for (var x = 40; x < 440; x += 20)
        {
            // Leaves shrink towards the tip, from 70 to 111 at x = 40 down to 32 to 73 at x = 420.
            var size = random.Next(74, 116) - x / 10;
            canvas.MapleLeaf(x, random.Next(-64, 48), size, random.Next(106, 206), Foliage[random.Next(Foliage.Length)]);
        }
    }

    static void Cottages(SKCanvas canvas, bool isWorn)
    {
        canvas.Cottage(866, 540, 100, Hex("D8805A"), !isWorn, hasSmoke: false, isRoofless: isWorn);
        // Tilts only the front cottage, around its own foot, because the rear one is already
        // drawn. Smoke is switched off for both here, since Movements adds it.
        using var leaning = canvas.At(778, 672, isWorn ? -5 : 0);
        canvas.Cottage(0, 0, 254, Terracotta, !isWorn, hasSmoke: false, isRoofless: isWorn);
    }

    /// <summary>
    /// Head and neck from the front, with y = 0 at the cut end of the neck. The caller has to cover
    /// that end; Neighbour does it with the lower half of the door. The forelock comes last, over
    /// the brow.
    /// </summary>
    static void Horse(SKCanvas canvas, float x, float y)
    {
        SKColor[] coat = Colors("E8A068 CC7A50 A0564A"), mane = Colors("FFF6DC FFD890 E8A468");
        using var place = canvas.At(x, y);
        using var neck = Svg("M-52 0Q-40-60-22-100H26Q58-60 62 0Z");
        using var hair = Svg("M6-134Q60-128 62-84Q80-50 70 0H40Q46-60 20-104Z");
        using var ears = Svg("M-32-112Q-46-136-32-146Q-14-138-12-120ZM32-112Q46-136 32-146Q14-138 12-120Z");
        using var head = Svg("M0-130C36-130 40-104 34-80Q28-56 34-36C40-8 20-4 0-4S-40-8-34-36Q-28-56-34-80C-40-104-36-130 0-130Z");
        using var blaze = Svg("M0-118Q14-96 8-48H-8Q-14-96 0-118Z");
        using var forelock = Svg("M-14-134Q8-146 20-130Q22-104 4-92Q8-108-4-112Q-4-102-14-96Q-20-116-14-134Z");
        using var smile = Svg("M-18-18Q0-6 18-18");
        canvas.Shape(neck, coat[1], coat[2]);
        canvas.Shape(hair, mane);
        canvas.RoundedShape(ears, 5, coat);
        canvas.Shape(head, coat);
        canvas.Shape(blaze, White, mane[0]);
        canvas.Oval(0, -28, 37, 25, Hex("FFDCC0"));
        foreach (var side in new[] { -1, 1 }) canvas.Oval(side * 15, -36, 4.5f, 6, coat[2]);
        // The cheeks glow out to about 49 from the middle, while the head is only some 36 wide
        // there, so the clip keeps the blush on the face.
        using (canvas.Inside(head)) Face(canvas, -80, 23, smile);
        canvas.RoundedShape(forelock, 4, mane);
    }

    /// <summary>The line is clear. Until he is back, his cap waits on his luggage.</summary>
    static void Stationmaster(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(AlfX, AlfFoot);
        if (isAway)
        {
            using (canvas.At(4, 0, turn: -6)) canvas.Stand("luggage", 0, 2, 120);
            Cap(canvas, -104, turn: -16);
            canvas.Thing("spider-web", 14, -58, 42);
            canvas.Stand("snail", -50, 4, 46);
            return;
        }
        // The scale is set only after the branch above has returned, so the luggage and the snail
        // are placed in plain scene units. The paw in Movements counts on the same scale.
        canvas.Scale(AlfSize);
        canvas.Hedgehog(Uniform, Crimson, isWaving: true);
        Cap(canvas, -126, turn: -4);
    }

    static void Uniform(SKCanvas canvas)
    {
        canvas.Soft("M-41-10Q-48-74 0-76Q48-74 41-10Q0 0-41-10Z", Crimson, 9);
        foreach (var y in new[] { -54, -38, -22 }) canvas.Disc(0, y, 4.5f, Gold[0], Gold[3]);
    }

    /// <summary>
    /// The height given is that of the lower edge of the band, around which the cap turns. It is
    /// -126 on his head and -104 on the luggage.
    /// </summary>
    static void Cap(SKCanvas canvas, float y, float turn)
    {
        using var place = canvas.At(0, y, turn);
        canvas.Soft("M-31 0L-40-27Q0-46 40-27L31 0Z", Crimson, 7);
        canvas.SoftBox(new(-33, -10, 33, 2), 4, Gold[2], 3);
        canvas.Soft("M-33 0H33Q26 15 0 15T-33 0Z", Hex("46306A"), 4);
        canvas.Disc(0, -22, 7, Gold[0], Gold[3]);
    }

    /// <summary>
    /// Eyes is their height and apart the distance of each from the middle. With -80 and 23 the
    /// eyes stand at x = ±23 and the cheeks at ±36.8, 16 lower. The glints are not mirrored: they
    /// sit to the left in both eyes, as from one light.
    /// </summary>
    static void Face(SKCanvas canvas, float eyes, float apart, SKPath smile)
    {
        canvas.ShapeLine(smile, 3.5f, Hex("8A4450"));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Glow(side * apart * 1.6f, eyes + 16, 12, Rose.WithAlpha(200));
            canvas.Oval(side * apart, eyes, 6.5f, 8, Ink);
            canvas.Disc(side * apart - 2, eyes - 3, 2.6f, White);
        }
    }

    /// <summary>Her nose is already outside.</summary>
    static void Neighbour(SKCanvas canvas, bool isAway)
    {
        Stable(canvas, isAway);
        // The door has its own scale within the barn's: 0.84 * 0.62 = 0.52, so its 160 by 242
        // units become about 83 by 126. It uses the barn's constants and moves along with it.
        using var place = canvas.At(StableX, StableFoot - 4, scale: 0.84f * StableSize);
        SKRect whole = new(-80, -242, 80, 0), upper = whole with { Bottom = -94 }, lower = whole with { Top = -94 };
        SKColor top = Hex("A884D0"), bottom = Hex("6E4C9C");
        canvas.Box(whole.Inset(-9), 8, Colors("FFF0D2 C99A74"));
        canvas.Box(whole, 4, isAway ? Colors("6A3A66 B0645E") : Colors("FFB450 FFE08A"));
        if (isAway)
        {
            canvas.Planks(whole, 5, top, bottom);
            foreach (var (y, turn) in ((int, int)[])[(-196, 9), (-118, -12), (-42, 7)]) Board(canvas, y, turn);
            return;
        }
        foreach (var side in (int[])[-1, 1]) // thrown wide open
        {
            using var door = Polygon(new(side * 80, -242), new(side * 116, -256), new(side * 116, -88), new(side * 80, -98));
            canvas.RoundedShape(door, 4, top, bottom);
            canvas.Straight(side * 86, -112, side * 110, -236, 6, Hex("FFE9C0"));
        }
        // Must come before the lower door. The neck ends at -84, below that door's upper edge at
        // -94, and so seems to rise from behind it.
        using (canvas.At(0, -84, scale: 1.06f)) Horse(canvas, 0, 0);
        canvas.Planks(lower, 5, top, bottom);
        canvas.Box(new(-90, -99, 90, -81), 5, Colors("FFE9C0 C98A5C"));
        // Seven blossoms from -3 to 3. For negative odd numbers the remainder is -1, so it is
        // compared with 0: -2, 0 and 2 are rose, the other four lemon.
        for (var x = -66; x <= 66; x += 22) canvas.Blossom(x, -70, 15, x / 22 % 2 == 0 ? Rose : Lemon); // she likes them fresh
    }

    /// <summary>Nailed across a door.</summary>
    static void Board(SKCanvas canvas, float y, float turn)
    {
        // Board and nails share this turn, so the nails stay on the board however it hangs.
        using var place = canvas.At(0, y, turn);
        using (canvas.At(4, 8)) canvas.Box(Around(0, 0, 222, 34), 4, Shadow.WithAlpha(150));
        canvas.Box(Around(0, 0, 222, 34), 4, Colors("FFE0B8 D8A480 A87468"));
        foreach (var x in (int[])[-94, 94]) canvas.Disc(x, 0, 6, Hex("5A3A5C"));
    }

    /// <summary>Somebody looks out of the stump.</summary>
    static void Chipmunk(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(408, 1480);
        using var stump = Svg("M-52-56Q-52-8-68 0Q-8 14 52 0Q36-8 36-56Z");
        canvas.Oval(0, 0, 66, 10, Shadow.WithAlpha(120), blur: 5);
        canvas.Shape(stump, Colors("D9986C 8A5450"));
        canvas.Oval(-8, -56, 44, 12, Hex("FFE0B0"));
        canvas.OvalLine(-8, -56, 26, 6, 2.5f, Hex("C98A5C"));
        canvas.Oval(-8, -22, 21, 20, Hex("3A2048"));
        if (isAway)
        {
            // The two points of light lie 8 to each side of the hole's middle at x = -8; whoever
            // lives there is still hiding.
            foreach (var x in new[] { -16, 0 }) canvas.Disc(x, -24, 5, LampLight);
            return;
        }
        using var top = canvas.At(-8, -52, scale: 0.84f);
        // This is the drawing on the canvas, not a call of this method again. LeafPile below does
        // the same.
        canvas.Chipmunk();
    }

    static void LeafPile(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(266, 1514, scale: 1.24f);
        if (isWorn) // sodden, and the rake forgotten in it
        {
            // Drawn first, so that the wet leaves cover its lower end.
            Rake(canvas, -20, -18, 16);
            canvas.LeafPile(0, -4, 156, 56, Colors("C0A08A A8846E 8E6A62 785458 5E4450"));
            return;
        }
        canvas.LeafPile(4, -4, 154, 96, Colors("FFF08A FFD84A FFB836 F58A36 E4573E"));
        // The 72 lifts the leftmost x to 0. A leaf further left would make the remainder negative
        // and the index invalid. At x = 32 it gives 104 % 5 = 4.
        foreach (var (x, y) in ((int, int)[])[(-72, -6), (-50, 5), (-14, 8), (32, 6), (70, -2), (82, -20)])
            canvas.MapleLeaf(x, y, 27, x * 7, Foliage[(x + 72) % 5]);
        foreach (var (x, y, size) in ((int, int, int)[])[(-44, -78, 14), (10, -96, 18), (38, -48, 12)]) canvas.Spark(x, y, size, White);
    }

    static void Rake(SKCanvas canvas, float x, float foot, float turn)
    {
        using var place = canvas.At(x, foot, turn, 0.82f);
        using var rake = Svg("M0 0V-112M0-112L-32-142M0-112L-17-148M0-112V-151M0-112L17-148M0-112L32-142M-19-130Q0-138 19-130");
        // Three strokes of one path: a shifted shadow, a dark line of 9, and a light one of 4.5
        // that leaves a dark rim of about 2 on each side.
        using (canvas.At(4, 4)) canvas.ShapeLine(rake, 8, Shadow.WithAlpha(80), blur: 3);
        canvas.ShapeLine(rake, 9, Hex("8A5048"));
        canvas.ShapeLine(rake, 4.5f, Hex("F0B880"));
    }
}
