/*
 * Draws a tea house, lit or worn, from the ground up: stilts and steps, paper wall, window, door
 * and posts, then the roof over their tops. The public entry moves the origin to the foot of the
 * house, so the helpers work with negative heights above zero. A worn house gets a hole and a
 * cobweb and ends there; a lit one goes on to its lamps and irises. The roof is public too and
 * relies on its caller for position and scale.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A tea house on stilts, under a roof like a large straw hat with irises on it.</summary>
static class StrawHatTeaHouseArt
{
    static readonly SKColor Wood = Hex("B06A4E"), Straw = Hex("E9B868"), Indigo = Hex("4A63C8"), Moss = Hex("8CC866");

    /// <summary>(x, y) is the middle of its foot, 400 wide and 440 high.</summary>
    public static void StrawHatTeaHouse(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        // Everything below is measured from here: the deck lies at -94 to -72 and the eaves near
        // -190, whatever x and y are.
        using var place = canvas.At(x, y);
        using var faded = canvas.Weathered(isWorn);
        if (!isWorn) canvas.Glow(0, -150, 220, Hex("FFC860", 230), Hex("FFA850", 110), Hex("FF9050", 0));
        Floor(canvas);
        canvas.Box(new(-144, -226, 144, -90), 4, isWorn ? Colors("C99A90 FFF3DA F3D9BC") : Colors("E88A48 FFD070 FFF0B0 FFD890")); // paper, with light behind it
        RoundWindow(canvas, isWorn);
        Door(canvas, isWorn);
        foreach (var post in (int[])[-144, -8, 144]) canvas.Rod(post, -216, post, -94, 13, Wood);
        canvas.StrawHatRoof();
        if (isWorn)
        {
            Hole(canvas);
            return;
        }
        LampsWithin(canvas);
        // Five irises stand 28 apart from -56 to 56, and the odd ones sit 9 higher, at -433
        // instead of -424.
        foreach (var (iris, color) in Colors("9A7CF0 FFFFFF B99CF8 9A7CF0 FFFFFF").Index())
            canvas.Blossom(-56 + iris * 28, -424 - iris % 2 * 9, 12, color);
    }

    /// <summary>Their light comes through the paper, and up to the eaves.</summary>
    static void LampsWithin(SKCanvas canvas)
    {
        using var warm = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(warm);
        using (canvas.At(0, -170))
        {
            // Flattens the round glow: 226 to each side becomes about 140 up and down, so it spans
            // roughly -310 to -30.
            canvas.Scale(1, 0.62f);
            canvas.Glow(0, 0, 226, Hex("FF9A30", 66), Hex("FF8A28", 56), Hex("FF7020", 0));
        }
        canvas.Restore();
    }

    static void Floor(SKCanvas canvas)
    {
        canvas.Box(new(-160, -82, 160, -20), 20, Sunlight.Plum.WithAlpha(150), Sunlight.Plum.Clear());
        foreach (var post in (int[])[-150, -64, 84, 150]) canvas.Rod(post, -78, post, 0, 17, Wood.Mix(Sunlight.Plum, 0.25f));
        // Counts from the lowest step up. Step 2 is 116 wide with its top at -34, step 0 is 96
        // wide with its top at -78, where the deck then covers it.
        for (var step = 2; step >= 0; step--)
            canvas.Box(new(-34 - step * 5, -78 + step * 22, 62 + step * 5, -58 + step * 22), 5, Hex("FFD9A0"), Wood);
        canvas.Box(new(-192, -94, 192, -72), 7, Hex("FFD9A0"), Hex("D08E5C"), Wood.Mix(Sunlight.Plum, 0.3f));
    }

    static void RoundWindow(SKCanvas canvas, bool isWorn)
    {
        const int x = -76, y = -158;
        if (!isWorn) canvas.Glow(x, y, 76, Hex("FFC860", 200));
        canvas.Disc(x, y, 48, Hex("D8946A"), Wood.Mix(Sunlight.Plum, 0.3f));
        canvas.Disc(x, y, 40, isWorn ? WindowArt.Dark : WindowArt.Lit);
        // Two half arcs, because an SVG arc that ends where it starts draws nothing. As a clip,
        // this circle cuts the bars and the teapot off at the edge of the pane.
        using var pane = Svg($"M{x - 40} {y}A40 40 0 0 1 {x + 40} {y}A40 40 0 0 1 {x - 40} {y}Z");
        using var inside = canvas.Inside(pane);
        foreach (var bar in (int[])[-20, 0, 20]) canvas.Straight(x + bar, y - 40, x + bar, y + 40, 3, Wood);
        canvas.Straight(x - 40, y - 12, x + 40, y - 12, 3, Wood);
        if (!isWorn) canvas.Thing("teapot", x, y + 18, 50, filter: ColorChange.Mute(0.2f, 0.55f, 0.35f, 0.4f));
    }

    static void Door(SKCanvas canvas, bool isWorn)
    {
        var door = new SKRect(6, -214, 130, -92);
        canvas.Box(door, 3, isWorn ? WindowArt.Dark : WindowArt.Lit);
        var screen = new SKRect(86, -212, 130, -92);
        canvas.Box(screen, 2, Hex("FFFDF0"), Hex("F2DDC0"));
        for (var bar = 0; bar < 5; bar++) canvas.Straight(screen.Left, -206 + bar * 27, screen.Right, -206 + bar * 27, 3, Wood);
        foreach (var bar in (int[])[86, 108]) canvas.Straight(bar, -212, bar, -94, 3, Wood);
        // Three cloths, 25 wide and 27 apart, fill the opening from 8 to 87, just as far as the
        // sliding screen at 86. On a worn house one is left, hanging askew.
        for (var cloth = 0; cloth < (isWorn ? 1 : 3); cloth++)
        {
            using var hung = canvas.At(8 + cloth * 27, -212, isWorn ? 16 : 0);
            canvas.Body("M0 0H25V58Q12 64 0 58Z", Indigo);
            canvas.Oval(12.5f, 32, 5, 10, Hex("E8F6D0"));
        }
    }

    /// <summary>As it lies on the tea house, 416 wide: its eaves are 190 above the place's middle.</summary>
    public static void StrawHatRoof(this SKCanvas canvas)
    {
        using var hat = Svg(
            "M-208-204Q-214-226-186-238Q-104-292-66-398Q0-412 66-398Q104-292 186-238Q214-226 208-204" +
            "Q196-186 178-190Q0-214-178-190Q-196-186-208-204Z");
        canvas.Box(new(-150, -214, 150, -176), 0, Sunlight.Plum.WithAlpha(150), Sunlight.Plum.Clear());
        canvas.Body(hat, Straw);
        using (canvas.Inside(hat)) Thatch(canvas);
        canvas.Body("M-84-392Q0-420 84-392Q92-400 84-416Q0-440-84-416Q-92-400-84-392Z", Moss);
        for (var log = -2; log <= 2; log++) canvas.Rod(log * 32 - 8, -386, log * 32 + 8, -424, 10, Wood);
    }

    static void Thatch(SKCanvas canvas)
    {
        // The fixed seed lays the same straw at each drawing. Another call to chance, or a changed
        // order, moves all the straw after it.
        var chance = new Random(8);
        for (var layer = 0; layer < 5; layer++)
        {
            for (var straw = 0; straw < 84; straw++)
            {
                float side = chance.Between(-1, 1), from = 1 - layer * 0.2f, to = from - chance.Between(0.14f, 0.24f);
                SKPoint low = Strand(side, from), high = Strand(side, to);
                // Darkens from left to right: at side 0 the share of wood is 0.25 give or take
                // 0.2, at side 1 it is 0.65 give or take 0.2, held to 0.8.
                var tone = Straw.Lighter(0.35f).Mix(Wood, Math.Clamp(0.25f + side * 0.4f + chance.Between(-0.2f, 0.2f), 0, 0.8f));
                canvas.Straight(low.X, low.Y, high.X, high.Y, 5, tone);
            }
        }
        canvas.Oval(-66, -330, 30, 52, Moss.WithAlpha(170), blur: 12);
        canvas.Oval(90, -262, 56, 16, Moss.WithAlpha(150), blur: 9);
        using var eaves = Svg("M-208-200Q-196-186-178-190Q0-214 178-190Q196-186 208-204");
        canvas.ShapeLine(eaves, 17, Wood.Mix(Straw, 0.35f));
        using (canvas.At(0, -9)) canvas.ShapeLine(eaves, 4, Hex("FFE7A8"));

        // Turns a place on the hat into a point: side runs from -1 to 1, down from 0 at the crown
        // to 1 at the eaves. The power keeps the crown narrow: halfway down, the half width is
        // about 102, not 135. The last term lifts the middle of the eaves to -214, as in the hat's
        // outline.
        static SKPoint Strand(float side, float down) =>
            new(side * float.Lerp(64, 206, MathF.Pow(down, 1.9f)), float.Lerp(-404, -200, down) - 14 * (1 - side * side) * down);
    }

    static void Hole(SKCanvas canvas)
    {
        using var hole = Svg("M30-306Q40-332 62-322Q88-322 92-292Q112-268 84-264Q58-270 40-262Q18-280 30-306Z");
        // The stroke comes before the fill, which covers its inner half and leaves a frayed rim
        // about 4 wide.
        canvas.ShapeLine(hole, 8, Straw.Mix(Wood, 0.75f), blur: 3);
        canvas.Shape(hole, Sunlight.Plum.Mix(Shadow, 0.5f), Sunlight.Plum);
        canvas.Cobweb(-140, -206, 50);
    }
}
