/*
 * Paints the things that are dug up and merged, and registers them with PropArt under the names
 * their props ask for. Fossils and the key are cast in a Material and outlined by Edged, cups are
 * built by Vessel, and finds get rays and a spark from Find. Skull, Imprint and Cart are also used
 * by MineArt for the emblem, the scene and the banner. The painters are passed on as delegates and
 * draw around zero unless they take a place.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>What lies buried: fossils of sandstone, amber, bronze and gold; cups; finds; the chest and its key.</summary>
static class MineThings
{
    /// <summary>In pixels: what is less stays sharp.</summary>
    const float FinestBlur = 1.1f;

    static readonly SKColor Edge = Hex("4E2A12");

    static readonly Skin Iron = Skin.Grey with { Top = Hex("A9BCD4"), Bottom = Hex("5F7396"), Lip = Hex("465878"), Rim = Hex("28324C") };

    /// <summary>
    /// In order of level: entry 0 is level 1. Fossil picks the material by level too, so an
    /// insertion shifts both picture and material of those after it.
    /// </summary>
    static readonly string[] Fossils =
        ["tooth", "bone", "spiral-shell", "fish", "lizard", "turtle", "dodo", "crocodile", "rhinoceros", "mammoth", "sauropod", "t-rex"];

    /// <summary>
    /// The position gives the number in the name: "backpack" is Find_1. The cart follows as Find_7,
    /// so a longer list moves it up.
    /// </summary>
    static readonly string[] Finds = ["backpack", "bucket", "toolbox", "briefcase", "amphora", "nest-with-eggs"];

    public static void Register(MergeLook look)
    {
        PropArt.AddMainRoute(look, [.. Enumerable.Range(1, Fossils.Length).Select(Fossil)]);
        PropArt.AddRoute(look, "Cup", [Bowl, Mug, Goblet, canvas => canvas.Piece("trophy", 0, 0, 164)]);
        foreach (var (i, name) in Finds.Index())
            PropArt.Add(look, $"Find_{i + 1}", canvas => Find(canvas, () => canvas.Piece(name, 0, 0, 150)));
        PropArt.Add(look, $"Find_{Finds.Length + 1}", canvas => Find(canvas, () => canvas.Cart(0, 6, 1)));
        PropArt.Add(look, "IronChest", LockedChest);
        // The ending "_Open" is what ChestProp_DigTreasure adds to its asset name once a key has
        // met it.
        PropArt.Add(look, "IronChest_Open", canvas => Find(canvas, () => canvas.Chest(0, 6, 150, Iron, open: true)));
        PropArt.Add(look, "Key", canvas => Edged(canvas, () => Material.Gold.Cast(canvas, "old-key", 0, 0, 160)));
        PropArt.Add(look, "Heart", HeartInAmber);
    }

    /// <summary>Of a tyrant lizard, pale as bone, with a grin that is still seen on a small button.</summary>
    public static void Skull(SKCanvas canvas)
    {
        using var head = Svg(
            "M-74-12C-76-46-54-68-24-68C-10-68-2-64 6-55C28-57 54-52 67-38C80-24 79-4 71 8C67 14 60 14 54 12"
            + "C32 8 4 8-18 14C-30 18-40 24-52 22C-68 18-73 6-74-12Z");
        using var jaw = Svg("M-64 4C-68 34-58 60-32 65C0 69 36 68 60 60C73 55 72 39 61 38C34 42 4 42-16 34C-28 28-32 16-34 4Z");
        using var mouth = Svg("M-34 8L62 6L58 44L-20 40Z");
        using var teeth = Svg(
            "M-15 12L-7 31L3 9ZM8 8L16 30L25 8ZM30 8L38 30L47 10ZM50 10L59 31L68 10Z"
            + "M-4 42L5 25L14 43ZM19 44L27 27L36 43ZM40 42L48 27L56 40Z");
        // The outlines of all bones come first, so that the fills laid over them leave one dark
        // line around the whole skull rather than lines across it.
        foreach (var bone in (SKPath[])[jaw, head, teeth]) canvas.ShapeLine(bone, 11, Edge);
        canvas.Shape(mouth, Edge);
        canvas.Shape(teeth, White);
        // Jaw and head come after the teeth and hide their roots, so that only the points stand in
        // the mouth.
        canvas.Shape(jaw, Colors("EFD49C CFA468"));
        // A second, thinner line parts the head from the jaw that has just been painted beneath
        // it.
        canvas.ShapeLine(head, 5, Edge);
        canvas.Shape(head, Colors("FFFEF6 FFF2CE E9C78C"));
        canvas.Oval(-32, -54, 22, 6, White, blur: 3);
        canvas.Oval(-30, -24, 18, 20, Edge);
        canvas.Oval(16, -24, 9, 14, Edge);
        canvas.Oval(56, -22, 6, 8, Edge);
        canvas.Disc(-24, -31, 6, Colors("D8FFF8 38D6CE"));
    }

    /// <summary>As it lies in a wall: faint, in the wall's own colour.</summary>
    public static void Imprint(this SKCanvas canvas, string name, float x, float y, float size, float turn, SKColor wall) =>
        new Material([wall.Darker(0.3f), wall.Lighter(0.6f)]).Cast(canvas, name, x, y, size, turn);

    /// <summary>Heaped with gems, in a square of 160.</summary>
    public static void Cart(this SKCanvas canvas, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale: scale);
        // The gems come before the tub, which hides their lower parts, so they seem to lie in it.
        canvas.Gem(GemArt.Green, -38, -36, 0.38f, turn: -24);
        canvas.Gem(GemArt.Red, 38, -36, 0.38f, turn: 12);
        canvas.Gem(GemArt.Blue, 0, -44, 0.46f);
        using var tub = Svg("M-68-22H68L54 42H-54Z");
        canvas.RoundedShape(tub, 13, Iron.Rim);
        canvas.RoundedShape(tub, 6, Iron.Top, Iron.Bottom);
        canvas.Box(Around(0, -22, 156, 19), 9, Colors("FFE08A C98224"));
        foreach (var rivet in (int[])[-46, -16, 16, 46]) canvas.Disc(rivet, 4, 4, Iron.Lip);
        foreach (var wheel in (int[])[-34, 34])
        {
            canvas.Disc(wheel, 50, 21, Iron.Rim);
            canvas.Disc(wheel, 50, 9, Colors("FFE08A C98224"));
        }
    }

    /// <summary>
    /// Takes a level from 1 and gives back its painter. Level 5, for example, is the lizard in
    /// amber, 166 large and raised by 10, while levels up to 4 are 176 large and centred.
    /// </summary>
    static Action<SKCanvas> Fossil(int level)
    {
        var stone = level switch { <= 4 => Material.Sandstone, <= 8 => Material.Amber, <= 11 => Material.Bronze, _ => Material.Gold };
        return canvas => Edged(canvas, () => stone.Cast(canvas, Fossils[level - 1], 0, level > 4 ? -10 : 0, level > 4 ? 166 : 176));
    }

    /// <summary>A dark line around it, or pale things would vanish on the pale wall.</summary>
    static void Edged(SKCanvas canvas, Action draw)
    {
        // The blur is given in canvas units, so a small scale needs a larger number: at 0.25 it is
        // 1.1 / 0.25 = 4.4, which is 1.1 pixels again. From a scale of 0.5 up, 2.2 holds.
        var width = MathF.Max(2.2f, FinestBlur / canvas.TotalMatrix.MapRadius(1));
        using var blurred = SKImageFilter.CreateBlur(width, width);
        // Replaces each colour by Edge and turns alpha into 5 * alpha - 0.3. Blurred alpha below
        // 0.06 vanishes and from 0.26 up is solid, so the soft halo becomes a firm line.
        using var solid = SKColorFilter.CreateColorMatrix(
            [0, 0, 0, 0, Edge.Red / 255f, 0, 0, 0, 0, Edge.Green / 255f, 0, 0, 0, 0, Edge.Blue / 255f, 0, 0, 0, 5, -0.3f]);
        using var line = new SKPaint { ImageFilter = SKImageFilter.CreateColorFilter(solid, blurred) };
        // The filter works on the finished layer at Restore, hence the second draw for the thing
        // itself on top. The delegate runs twice, so it must paint the same both times and leave
        // the canvas state as it found it.
        canvas.SaveLayer(line);
        draw();
        canvas.Restore();
        draw();
    }

    /// <summary>It shines: there is something inside.</summary>
    static void Find(SKCanvas canvas, Action draw)
    {
        canvas.Rays(0, 0, 100, 10, Hex("FFB824"));
        draw();
        canvas.Spark(58, -52, 17, White);
    }

    static void LockedChest(SKCanvas canvas)
    {
        canvas.Chest(0, 0, 160, Iron);
        // The padlock: each part is painted dark and then smaller in its own colour, which leaves
        // a rim. The body covers the lower half of the shackle.
        canvas.OvalLine(46, 30, 15, 18, 12, Edge);
        canvas.OvalLine(46, 30, 15, 18, 6, Hex("E8ECF4"));
        canvas.Box(Around(46, 52, 56, 46), 13, Edge);
        canvas.Box(Around(46, 52, 48, 38), 10, Skin.Yellow.Top, Skin.Yellow.Bottom);
        canvas.Box(Around(46, 53, 9, 19), 4, Edge);
    }

    static void HeartInAmber(SKCanvas canvas)
    {
        using var drop = Svg("M-66 20C-72-30-34-74 6-72C50-70 72-26 68 18C64 56 34 72 0 72C-34 72-62 56-66 20Z");
        canvas.ShapeLine(drop, 8, Hex("9A4A08"));
        canvas.Shape(drop, Colors("FFE68A FFB02E E8800E"));
        canvas.Piece("red-heart", 0, 6, 100);
        // A thin veil of amber over the heart makes it look enclosed rather than laid on top.
        canvas.Shape(drop, Hex("FFC84A", 40));
        canvas.Arc(56, 200, 50, 8, White.WithAlpha(220));
    }

    static void Bowl(SKCanvas canvas) =>
        Vessel(canvas, "M-74-8C-72 40-40 56-28 58V68H28V58C40 56 72 40 74-8Z", -8, 74, Colors("F0A070 C8623A 6E2C16"));

    static void Mug(SKCanvas canvas)
    {
        var copper = Colors("FFC890 D9702A 6A2C0C");
        canvas.OvalLine(46, 8, 28, 32, 21, copper[2]);
        canvas.OvalLine(46, 8, 28, 32, 11, copper[1]);
        // Moves only the body to the left; the handle is already painted and sticks out from
        // behind it.
        using var place = canvas.At(-12, 0);
        Vessel(canvas, "M-50-50L-54 58Q0 78 54 58L50-50Z", -50, 50, copper);
    }

    static void Goblet(SKCanvas canvas)
    {
        Vessel(
            canvas,
            "M-52-62C-54-10-30 12-9 18V48C-20 56-40 58-42 72H42C40 58 20 56 9 48V18C30 12 54-10 52-62Z",
            -62,
            52,
            Colors("FFFFFF A4B2CC 434E6E"));
        canvas.Gem(GemArt.Red, 0, -18, 0.22f);
    }

    /// <summary>
    /// Body, shading and mouth of a cup. The rim's height and radius must match the top corners of
    /// the outline: the goblet starts at -52, -62 and so passes -62 and 52. Colours are expected as
    /// light, middle and dark.
    /// </summary>
    static void Vessel(SKCanvas canvas, string outline, float rimY, float rimRadius, SKColor[] colors)
    {
        using var body = Svg(outline);
        canvas.ShapeLine(body, 9, colors[2]);
        canvas.Shape(body, colors[0], colors[1]);
        // The shading is centred on the right edge and would spill out without the clip. The clip
        // has to end before the rim, which is 5 wider than the body's mouth.
        using (canvas.Inside(body))
        {
            canvas.Oval(rimRadius, rimY + 50, rimRadius * 0.5f, 90, colors[2].WithAlpha(90), blur: 10);
            canvas.Oval(-rimRadius * 0.55f, rimY + 38, 7, 22, White.WithAlpha(170), blur: 3);
        }

        canvas.Oval(0, rimY, rimRadius + 5, 18, colors[2]);
        canvas.Oval(0, rimY, rimRadius, 14, colors[0]);
        canvas.Oval(0, rimY + 1, rimRadius - 9, 9, colors[2].Mix(colors[1], 0.35f));
    }
}
