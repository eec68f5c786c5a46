/*
 * Draws a cactus 200 units high, scaled to the height asked for, as three thick lines that Limb
 * shades with ever narrower strokes.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SaguaroArt
{
    /// <summary>A cactus with arms. One that thirsts has lost its colour and its flowers.</summary>
    public static void Saguaro(this SKCanvas canvas, float x, float foot, float height, bool isThirsty)
    {
        var green = isThirsty ? Hex("A9A06E") : Hex("3FB67A");
        using var place = canvas.At(x, foot, scale: height / 200);
        canvas.GroundShadow(0, 0, 34);
        // Both arms come before the trunk, which covers their joints. On a thirsty cactus they
        // hang down instead of rising.
        Limb(canvas, isThirsty ? "M-20-62H-44Q-60-62-60-40V-30" : "M-20-62H-38Q-58-62-58-84V-118", 27, green);
        Limb(canvas, isThirsty ? "M20-84H42Q58-84 58-62V-50" : "M20-84H38Q56-84 56-106V-146", 25, green);
        Limb(canvas, "M0-16V-174", 46, green);
        if (isThirsty) return;
        // These places fit the ends of the raised arms and the top of the trunk; move them along
        // with those lines.
        foreach (var (flowerX, flowerY, size) in new[] { (-58, -134, 12), (56, -161, 12), (-12, -197, 13), (11, -199, 14) })
            canvas.Blossom(flowerX, flowerY, size, Hex("FF5C9A"));
    }

    static void Limb(SKCanvas canvas, string line, float width, SKColor green)
    {
        using var limb = Svg(line);
        canvas.ShapeLine(limb, width, green.Mix(Sunlight.Plum, 0.5f));
        // A negative light is a share of plum, a positive one of pale yellow, and 0 leaves the
        // green as it is. The strokes shift to the left, so a dark edge remains on the right.
        foreach (var (share, aside, light) in new[] { (0.9f, 0.05f, -0.22f), (0.66f, 0.11f, 0), (0.42f, 0.18f, 0.22f), (0.16f, 0.24f, 0.5f) })
        {
            using var rib = canvas.At(-width * aside, -width * aside * 0.5f);
            canvas.ShapeLine(limb, width * share, light < 0 ? green.Mix(Sunlight.Plum, -light) : green.Mix(Hex("FFF9A8"), light));
        }
    }
}
