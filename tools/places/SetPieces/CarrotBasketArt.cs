/*
 * Draws a wicker basket in layers: the dark hollow first, then the carrots, then the woven front
 * that hides their lower ends. CarrotBasket chooses between a single lying carrot and Heap, which
 * places two rows through the public Carrot. The Dusty scopes enclose the hollow and the wicker
 * but leave out the carrots.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CarrotBasketArt
{
    static readonly SKColor Willow = Hex("D8944C");

    /// <summary>A heaped basket, 230 wide; (x, y) is the middle of its foot. Before the harvest one carrot lies in it.</summary>
    public static void CarrotBasket(this SKCanvas canvas, float x, float y, bool isEmpty)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(6, -2, 104, 14, Shadow.WithAlpha(130), blur: 8);
        using (canvas.Dusty(isEmpty)) canvas.Oval(0, -98, 108, 22, Willow.Mix(Shadow, 0.55f));
        if (isEmpty) canvas.Carrot(16, -108, 70, turn: 64);
        else Heap(canvas);
        using var dust = canvas.Dusty(isEmpty);
        Wicker(canvas);
    }

    /// <summary>They stand side by side, their leaves upwards.</summary>
    static void Heap(SKCanvas canvas)
    {
        // The row of three stands higher and is drawn first, so the row of four overlaps it.
        // Places are counted from the row's middle: four carrots have aside -1.5 to 1.5, so the
        // outer ones stand 81 out, turned 16.5 and 11.25 lower.
        foreach (var (count, apart, y, size) in ((int, int, int, int)[])[(3, 60, -172, 112), (4, 54, -134, 112)])
            for (var i = 0; i < count; i++)
            {
                var aside = i - (count - 1) / 2f;
                canvas.Carrot(aside * apart, y + aside * aside * 5, size, turn: aside * 11);
            }
    }

    /// <summary>(x, y) is its middle, its tip points down.</summary>
    public static void Carrot(this SKCanvas canvas, float x, float y, float size, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, size / 112);
        // Outer leaves come first and the upright one last, on top. Leans of -44, 0 and 44 divide
        // by 4 and get the lighter green; -22 and 22 get the darker.
        foreach (var (lean, length) in ((int, int)[])[(-44, 40), (44, 40), (-22, 50), (22, 50), (0, 56)])
            using (canvas.At(0, -28, lean))
                canvas.Soft($"M-4 0Q-15-{length * 0.4f}-11-{length * 0.7f}Q-9-{length} 0-{length}Q9-{length} 11-{length * 0.7f}Q15-{length * 0.4f} 4 0Z",
                    Hex(lean % 4 == 0 ? "6CC83C" : "4CAE3C"), 4);
        using (canvas.At(4, 5)) canvas.Oval(0, 0, 27, 36, Shadow.WithAlpha(90), blur: 5);
        using var root = Svg("M0-36Q24-38 29-20Q30 18 5 62Q0 68-5 62Q-30 18-29-20Q-24-38 0-36Z");
        canvas.Soft(root, Hex("FF8A2A"), 8);
        foreach (var (from, to, up) in ((int, int, int)[])[(-26, -8, -8), (8, 25, 4), (-22, -6, 16), (2, 16, 28)])
            canvas.Straight(from, up, to, up + 2, 3, Hex("D85A18", 170));
    }

    static void Wicker(SKCanvas canvas)
    {
        using var body = Svg("M-110-98Q0-62 110-98Q102-30 84-4Q0 12-84-4Q-102-30-110-98Z");
        canvas.Body(body, Willow);
        using (canvas.Inside(body))
            for (var row = 0; row < 6; row++)
                for (var i = -5; i < 6; i++)
                {
                    // Odd rows shift by 12, half the spacing, like brickwork. Twigs are 25 wide on
                    // a step of 24, so neighbours overlap by 1.
                    var x = i * 24 + row % 2 * 12;
                    // The square term lifts twigs towards the sides to follow the sagging rim: at
                    // x = 120 the top row rises by 18.72 and turns by -12. The clip cuts off what
                    // passes the outline.
                    using var twig = canvas.At(x, -76 + row * 16 - x * x * 0.0013f, x * -0.1f);
                    canvas.Box(Around(0, 0, 25, 14), 7, Willow.Lighter(0.45f), Willow, Willow.Mix(Shadow, 0.3f));
                }
        canvas.Shape(body, Hex("6A2C4A", 0), Hex("6A2C4A", 90));
        using var rim = Svg("M-110-98Q0-62 110-98");
        canvas.Rod(rim, 16, Willow.Lighter(0.15f));
    }
}
