/*
 * Draws two flowers and a coconut drink as extensions of the canvas. Both flowers turn one petal
 * five times around their middle and scale it by radius / 100, and the cup borrows a hibiscus as
 * decoration.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What one wears behind the ear on warm islands.</summary>
static class IslandFlowerArt
{
    /// <summary>
    /// Petals point up from (0, 0) and are about 100 long, which is what makes radius / 100 the
    /// right scale. The paths are shared by all flowers, so do not dispose or change them while
    /// drawing.
    /// </summary>
    static readonly SKPath Ruffled = Svg("M0 8C-32-8-70-50-50-84Q-38-102-18-94Q0-112 16-95Q38-102 50-82C68-50 32-8 0 8Z"), Veins = Svg("M0-8L-26-72M0-8V-84M0-8L28-72"), Round = Svg("M0 6C-34-22-52-66-30-88Q-4-108 26-88C46-66 24-20 0 6Z");

    public static void Hibiscus(this SKCanvas canvas, float x, float y, float radius, SKColor color, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, radius / 100);
        canvas.Oval(10, 16, 92, 88, Shadow.WithAlpha(70), blur: 10);
        var deep = color.Mix(Hex("8A0C4C"), 0.55f);
        // Five steps of 72 close the circle. The outline goes under the fill, so only its outer
        // half shows, and the veins go on top.
        for (var i = 0; i < 5; i++)
        {
            using var petal = canvas.At(0, 0, i * 72);
            canvas.ShapeLine(Ruffled, 5, deep.WithAlpha(110));
            canvas.Shape(Ruffled, color.Lighter(0.38f), color, deep);
            canvas.ShapeLine(Veins, 2.5f, deep.WithAlpha(110));
        }
        canvas.Glow(0, 0, 40, deep, deep.Clear());
        canvas.Rod(0, 0, 26, -46, 10, Hex("FFD860"));
        foreach (var (side, up) in ((int, int)[])[(14, -42), (30, -56), (38, -40), (22, -28), (36, -52)]) canvas.Ball(side, up, 6.5f, Hex("FFF4B0"), Hex("FFB03C"));
    }

    /// <summary>What one drinks there, with a straw. It is 130 wide, and stands on (x, y).</summary>
    public static void CoconutCup(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, -6, size);
        canvas.GroundShadow(4, 0, 62);
        canvas.Ball(0, -54, 62, Hex("D08C5C"), Hex("5C2C3C"));
        // The factors 7, 17 and 8 make the hairs bulge with the shell: the outermost starts at 28,
        // passes 49 and ends at 32.
        for (var hair = -4; hair <= 4; hair++)
        {
            using var strand = Svg($"M{hair * 7}-108Q{hair * 17}-54 {hair * 8} 2");
            canvas.ShapeLine(strand, 2.5f, Hex("4C2038", 90));
        }
        // The ball is about 47 wide to each side at this height, so the opening fits its edge. It
        // also hides the tops of the hairs.
        canvas.Oval(0, -94, 47, 17, Hex("FFF8EC"));
        canvas.Oval(0, -93, 36, 11, Hex("C8ECF0"));
        canvas.Rod(10, -92, 46, -170, 9, Hex("FF6E9C"));
        canvas.Rod(46, -170, 72, -166, 9, Hex("FF6E9C"));
        canvas.Hibiscus(-42, -98, 30, Hex("FF7E62"), 12);
    }

    /// <summary>White, with a yellow heart.</summary>
    public static void Frangipani(this SKCanvas canvas, float x, float y, float radius, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, radius / 100);
        canvas.Oval(8, 14, 84, 80, Shadow.WithAlpha(70), blur: 10);
        for (var i = 0; i < 5; i++)
        {
            using var petal = canvas.At(0, 0, i * 72);
            canvas.ShapeLine(Round, 4, Hex("C87A8C", 120));
            // The yellow ends of the five petals meet in the middle and form the heart.
            canvas.Shape(Round, White, Hex("FFF0D8"), Hex("FFC23C"));
        }
    }
}
