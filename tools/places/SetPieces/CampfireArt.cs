/*
 * Paints a campfire that burns, smokes or is long cold, and also a flame alone for use elsewhere.
 * The farther stones come first, then ash, logs and fire or smoke, and the nearer stones last, so
 * that the ring closes around it all. Both public methods are laid out 200 wide and share one
 * flame outline, which is stacked in several sizes.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Logs in a ring of stones. (x, y) is the middle of the ring.</summary>
static class CampfireArt
{
    /// <summary>
    /// Flame stretches only the height of a burning fire, and isLongOut matters only when it isn't
    /// lit: it leaves out the smoke.
    /// </summary>
    public static void Campfire(this SKCanvas canvas, float x, float y, float width, bool isLit, float flame = 1, bool isLongOut = false)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.Oval(0, 4, 104, 34, Shadow.WithAlpha(110), blur: 8);
        Stones(canvas, [(-72, -16), (-38, -26), (0, -30), (38, -26), (72, -16)]);
        canvas.Oval(0, -4, 74, 22, Hex("4A2440"));
        if (isLit) canvas.Oval(0, -4, 66, 18, Hex("FF7A2E"), blur: 6);
        foreach (var (turn, lift) in ((int, int)[])[(-24, 0), (22, -2), (-62, -14), (58, -14)])
        {
            using var log = canvas.At(0, -16 + lift, turn);
            using var wood = Svg("M-62-9Q-68 0-62 9H58Q66 0 58-9Z");
            canvas.Body(wood, isLit ? Hex("A0562C") : Hex("5C4256"));
            canvas.Oval(-60, 0, 5, 9, isLit ? Hex("F7CF96") : Hex("8C7488"));
        }
        if (isLit)
        {
            canvas.Glow(0, -84, 150, Hex("FFB03E", 170));
            // Confines the stretching to the flames, so the sparks keep their places and stay
            // round. It works from y = 0, so the fire grows from its foot.
            using (canvas.At(0, 0))
            {
                canvas.Scale(1, flame);
                Flames(canvas,
                [
                    (1, "FF4A4A FF5A34 FF9A2E"), (0.84f, "FF7A34 FF8A2E FFB03A"), (0.66f, "FFAE3C FFC040 FFD65A"), (0.44f, "FFE27A FFF0A0 FFFFE8"),
                ]);
            }
            Sparks(canvas);
        }
        else if (!isLongOut) Smoke(canvas);
        Stones(canvas, [(-92, 4), (-58, 18), (-20, 25), (20, 25), (58, 18), (92, 4)]);
    }

    static void Stones(SKCanvas canvas, (int X, int Y)[] places)
    {
        foreach (var (x, y) in places)
            canvas.FoxWoodsStone(x, y, 46 + x * x % 9, Hex("A79BC4"));
    }

    /// <summary>The fire's heart, which may dance before it, or a whole fire.</summary>
    public static void Flame(this SKCanvas canvas, float x, float y, float width, bool isWhole = false)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        // The two outer layers go below the inner ones, which are drawn in either case.
        if (isWhole) Flames(canvas, [(1, "FF4A4A FF5A34 FF9A2E"), (0.84f, "FF7A34 FF8A2E FFB03A")]);
        Flames(canvas, [(0.62f, "FFA63A FFB83E FFD65A"), (0.46f, "FFE27A FFF0A0 FFFFE8")]);
    }

    static void Flames(SKCanvas canvas, (float Size, string Colors)[] layers)
    {
        using var flame = Svg("M-54-12C-92-72-44-96-50-150C-22-136-16-116-18-98C-10-140 6-176-4-214C42-178 40-138 34-112C46-120 50-136 46-154C88-104 82-54 52-12Q0 10-54-12Z");
        // Layers must come from large to small, since each covers the middle of the one before.
        foreach (var (size, colors) in layers)
        {
            using var layer = canvas.At(0, -6, scale: size);
            canvas.Shape(flame, Colors(colors));
        }
    }

    static void Sparks(SKCanvas canvas)
    {
        foreach (var (x, y, radius) in ((int, int, int)[])[(-66, -166, 5), (58, -196, 6), (24, -238, 4), (-30, -226, 4), (84, -146, 4)])
        {
            canvas.Glow(x, y, radius * 3, Hex("FFB03E", 200));
            canvas.Disc(x, y, radius, Hex("FFF0A0"));
        }
    }

    static void Smoke(SKCanvas canvas)
    {
        using var wisp = Svg("M0-34C-34-74 30-100 2-140C-18-170 14-186 8-208");
        canvas.ShapeLine(wisp, 13, Hex("F0E8FF", 150), blur: 6);
    }
}
