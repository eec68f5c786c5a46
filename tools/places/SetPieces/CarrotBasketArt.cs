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
        if (isEmpty) canvas.Thing("carrot", 20, -108, 70, turn: 30);
        else Heap(canvas);
        using var dust = canvas.Dusty(isEmpty);
        Wicker(canvas);
    }

    /// <summary>They stand side by side, their leaves upwards.</summary>
    static void Heap(SKCanvas canvas)
    {
        foreach (var (count, apart, y, size) in ((int, int, int, int)[])[(3, 60, -172, 112), (4, 54, -134, 112)])
            for (var i = 0; i < count; i++)
            {
                var aside = i - (count - 1) / 2f;
                canvas.Thing("carrot", aside * apart, y + aside * aside * 5, size, turn: -45 + aside * 11, shadow: 5);
            }
    }

    static void Wicker(SKCanvas canvas)
    {
        using var body = Svg("M-110-98Q0-62 110-98Q102-30 84-4Q0 12-84-4Q-102-30-110-98Z");
        canvas.Body(body, Willow);
        using (canvas.Inside(body))
            for (var row = 0; row < 6; row++)
                for (var i = -5; i < 6; i++)
                {
                    var x = i * 24 + row % 2 * 12;
                    using var twig = canvas.At(x, -76 + row * 16 - x * x * 0.0013f, x * -0.1f);
                    canvas.Box(Around(0, 0, 25, 14), 7, Willow.Lighter(0.45f), Willow, Willow.Mix(Shadow, 0.3f));
                }
        canvas.Shape(body, Hex("6A2C4A", 0), Hex("6A2C4A", 90));
        using var rim = Svg("M-110-98Q0-62 110-98");
        canvas.Rod(rim, 16, Willow.Lighter(0.15f));
    }
}
