/*
 * Draws the scenery below the temple straight onto the canvas it is given, from back to front, so
 * the order of the calls decides what covers what. The methods don't call each other and keep
 * nothing between calls. Each seeds its own Random with a fixed number, the stage or the look, so
 * the same arguments repeat the same picture, while one more draw from it shifts the pattern of
 * what follows. Yard paints in scene coordinates, Ledge and Slab around the origin, Pit and Window
 * in the rectangle they are handed.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Dig;

/// <summary>Below the temple: the ledge, the yard, and the pit with its slabs.</summary>
static class PitArt
{
    /// <summary>
    /// Slab uses the look as an index into Cracks, so this must equal the number of paths there.
    /// Looks run from 0 to 3.
    /// </summary>
    public const int SlabLooks = 4;
    /// <summary>
    /// Pit paints this far beyond the earth on all four sides, and its shadow further still.
    /// </summary>
    public const float Rim = 30;

    static readonly SKColor Paving = Hex("5C5A52"), Joint = Hex("1E1A22"), Green = Hex("4DB33C"), LedgeStone = Hex("B99C74");

    /// <summary>
    /// Paths have the slab's middle as their origin and stay within 54 of it, inside the face that
    /// Slab paints from -60 to 60.
    /// </summary>
    static readonly string[] Cracks =
    [
        "M-14-54L-4-28L-20-8L-8 10M-4-28L20-20M54 18L32 22L24 42",
        "M54-26L26-18L14 4L-10 8M14 4L22 26M-54 20L-36 26L-30 42",
        "M-54-14L-28-20L-10 0L16-4L26 16M-10 0L-16 22M22-54L28-36",
        "M12 44L2 20L16 0L4-22M2 20L-24 12M-54-30L-34-30L-26-54",
    ];

    public static void Yard(SKCanvas canvas)
    {
        var chance = new Random(7);
        var yard = new SKRect(0, SceneFrame.Top, 1080, SceneFrame.Bottom);
        canvas.Blocks(yard, 104, Paving, Joint, chance);
        for (var i = 0; i < 46; i++)
            canvas.Oval(chance.Between(0, 1080), chance.Between(960, 2100), chance.Between(30, 90), 24, Green.WithAlpha(60), blur: 14);
        // The shade goes over paving and moss but under the glow, which would be dimmed if it came
        // first.
        canvas.Box(new(0, 900, 1080, SceneFrame.Bottom), 0, Shadow.WithAlpha(210), Shadow.WithAlpha(40), Shadow.WithAlpha(130));
        canvas.Glow(540, 1450, 680, Hex("FFB24A", 110));
        foreach (var side in new[] { -1, 1 })
        {
            // This gives -5 and 1085, just outside the scene's width, so the fronds grow in from
            // beyond its edges.
            var x = 540 + side * 545;
            canvas.Thing(side < 0 ? "amphora" : "pick", 540 + side * 468, 1500, 140, side * 14, shadow: 8);
            canvas.Vine(540 + side * 500, 960, 370, Green, chance);
            foreach (var y in new[] { 1720, 1930, 2140 }) canvas.Fronds(x, y, 215, 270 - side * 38, Green.Darker(0.15f), chance);
        }
    }

    public static void Ledge(SKCanvas canvas)
    {
        var chance = new Random(3);
        canvas.BoxShadow(new(-560, -40, 560, 50), 0, 16, 12, 200);
        // Blocks are 226 wide but 224 apart, so neighbours overlap by 2 and leave no gap. The
        // upper row starts half a block earlier, at -672, which staggers its joints against this
        // one.
        for (var x = -560; x < 560; x += 224) canvas.Block(new(x, -26, x + 226, 58), LedgeStone.Darker(0.2f), Joint, chance);
        for (var x = -672; x < 560; x += 224) canvas.Block(new(x, -66, x + 226, -16), LedgeStone.Lighter(0.25f), Joint, chance);
        foreach (var side in new[] { -1, 1 }) canvas.Fronds(side * 545, -6, 84, 90 + side * 70, Green, chance);
    }

    /// <summary>The earth of the squares, in a rim of stone.</summary>
    public static void Pit(SKCanvas canvas, SKRect earth, TemplePlan plan)
    {
        var chance = new Random(plan.Stage);
        var rim = earth.Inset(-Rim);
        canvas.BoxShadow(rim, 30, 8, 10, 220);
        using (canvas.Inside(rim, 30)) canvas.Blocks(rim, 61, plan.Stone, plan.Dark, chance);
        canvas.BoxLine(rim, 30, 6, plan.Dark);
        canvas.Box(earth.Inset(-7), 16, Hex("160B10"));
        // From here to the end of the method drawing is clipped to the earth, so pebbles and shade
        // can't spill onto the rim.
        using var inside = canvas.Inside(earth, 12);
        canvas.Box(earth, 0, Hex("3A2118"), Hex("54321E"));
        // The number of pebbles follows the area: an earth of 600 by 600 gives 360000 / 2600 =
        // 138.5, so 139 of them.
        for (var i = 0; i < earth.Width * earth.Height / 2600; i++)
        {
            var (x, y, size) = (chance.Between(earth.Left, earth.Right), chance.Between(earth.Top, earth.Bottom), chance.Between(2, 9));
            canvas.Oval(x, y, size, size * 0.65f, i % 2 == 0 ? Hex("8A5E38", 120) : Hex("1E0F0C", 110));
        }
        canvas.Box(earth with { Bottom = earth.Top + 46 }, 0, Shadow.WithAlpha(200), Shadow.Clear());
    }

    /// <summary>A hard slab is dark and whole, with a seal on it; an ordinary one is light and cracked.</summary>
    public static void Slab(SKCanvas canvas, TemplePlan plan, int look, bool isHard)
    {
        var chance = new Random(look);
        // The look shifts an ordinary slab's colour from 12% of the temple's stone at look 0 to
        // 45% at look 3. A hard slab has one colour for all looks.
        var stone = isHard ? plan.Dark.Mix(Hex("4A4660"), 0.55f) : plan.Light.Mix(plan.Stone, 0.12f + look * 0.11f);
        var edge = plan.Dark.Darker(0.45f);
        canvas.BoxShadow(Around(0, 0, 116, 116), 16, 7, 4, 170);
        canvas.Box(Around(0, 0, 127, 127), 3, edge); // wider than its square: no gem may glint through a joint
        // This body reaches down to 57 and the face painted over it ends at 50, so a darker strip
        // stays visible as the slab's thickness.
        canvas.Box(Around(0, 2, 114, 110), 14, stone.Mix(edge, 0.55f));
        canvas.Block(new(-60, -60, 60, 50), stone, edge.WithAlpha(90), chance, 17);
        if (!isHard)
        {
            using var crack = Svg(Cracks[look]);
            canvas.Carve(crack, 3.6f, plan.Dark.WithAlpha(215));
            if (look == 1) canvas.Oval(-32, -42, 19, 7, plan.Growth.WithAlpha(190), blur: 3);
            return;
        }
        using var seal = Svg("M0-36L30-7L0 22L-30-7ZM0-17L10-7L0 3L-10-7Z");
        canvas.Carve(seal, 5, plan.Inlay.Darker(0.15f));
        foreach (var (x, y) in new[] { (-41, -41), (41, -41), (-41, 26), (41, 26) }) canvas.Disc(x, y, 6, White, stone);
    }

    /// <summary>Carved stone around a light tablet, with vines over its corners.</summary>
    public static void Window(SKCanvas canvas, SKRect box)
    {
        var (plan, chance) = (TemplePlan.Of(1), new Random(5));
        canvas.BoxShadow(box, 50, 16, 14, 190);
        using (canvas.Inside(box, 50)) canvas.Blocks(box, 96, plan.Stone.Lighter(0.12f), plan.Dark, chance);
        canvas.BoxLine(box, 50, 9, plan.Dark.Darker(0.3f));
        var tablet = box.Inset(52);
        canvas.Box(tablet.Inset(-8), 34, plan.Dark);
        canvas.Box(tablet, 28, Colors("E9CF9A FBEBC4 F3D9A4"));
        canvas.Meander(tablet.Left + 24, tablet.Right - 24, tablet.Bottom - 30, 40, Bronze.WithAlpha(110));
        foreach (var side in new[] { -1, 1 })
        {
            // Mirroring the right edge finds the left one only if the box is centred on x = 0.
            var x = side * (box.Right - 18);
            canvas.Vine(x, box.Top, box.Height * (0.5f - side * 0.14f), Green, chance);
            canvas.Fronds(x, box.Top + 18, 116, 270 + side * 10, Green, chance);
            canvas.Fronds(x, box.Bottom - 14, 130, 270 - side * 30, Green, chance);
            canvas.Thing("hibiscus", x - side * 8, box.Bottom - 30, 92, side * 20, shadow: 5);
        }
    }
}
