using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class BreakfastArt
{
    /// <summary>A round table under a checkered cloth. (x, y) is the middle of its top.</summary>
    public static void ClothedTable(this SKCanvas canvas, float x, float y, float width, SKColor check)
    {
        using var place = canvas.At(x, y, scale: width / 260);
        canvas.Oval(12, 116, 130, 20, Shadow.WithAlpha(110), blur: 9);
        foreach (var (legX, foot) in new[] { (-84, 112), (84, 112), (0, 122) })
            canvas.Box(new(legX - 8, 60, legX + 8, foot), 7, Colors("A8683C 6E3E34"));
        using var drop = Svg("M-130 0V62Q-112 84-92 68Q-70 98-44 76Q-20 104 8 80Q34 102 56 76Q78 94 96 68Q116 80 130 58V0Z");
        Gingham(canvas, drop, check, Hex("F3D9D2"));
        canvas.Shape(drop, Hex("6A2C4A", 70), Hex("6A2C4A", 10), Hex("6A2C4A", 60));
        using var top = new SKPathBuilder();
        top.AddOval(Around(0, 0, 262, 84));
        using var board = top.Detach();
        Gingham(canvas, board, check, White);
        canvas.ShapeLine(board, 3, White.WithAlpha(150));
    }

    static void Gingham(SKCanvas canvas, SKPath cloth, SKColor check, SKColor ground)
    {
        canvas.Shape(cloth, ground);
        using var clip = canvas.Inside(cloth);
        const float pitch = 26;
        for (var stripe = -130f; stripe < 130; stripe += pitch)
        {
            canvas.Box(new(stripe, -50, stripe + pitch / 2, 110), 0, check.WithAlpha(125));
            canvas.Box(new(-140, stripe, 140, stripe + pitch / 2), 0, check.WithAlpha(125));
        }
    }
}
