using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What people leave behind on rainy days.</summary>
static class LostPropertyArt
{
    /// <summary>An open umbrella, from its hem up; (x, y) is the middle of the hem.</summary>
    public static void LostUmbrella(this SKCanvas canvas, float x, float y, float width, SKColor color, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, width / 200);
        canvas.Rod(0, -104, 0, -84, 7, GoldThread);
        using var cloth = Svg("M-100 0Q-92-92 0-94Q92-92 100 0Q84-20 66 0Q34-24 0 0Q-34-24-66 0Q-84-20-100 0Z");
        canvas.Body(cloth, color);
        using var middle = Svg("M0-94Q-48-74-66 0Q-34-24 0 0Q34-24 66 0Q48-74 0-94Z");
        canvas.Shape(middle, color.Lighter(0.45f).WithAlpha(150), color.Lighter(0.1f).WithAlpha(60));
        using var ribs = Svg("M0-94Q-48-74-66 0M0-94V0M0-94Q48-74 66 0");
        canvas.ShapeLine(ribs, 2.5f, color.Mix(Shadow, 0.4f).WithAlpha(120));
    }

    /// <summary>It hangs from a peg at (x, y).</summary>
    public static void LostMitten(this SKCanvas canvas, float x, float y, float height, SKColor color, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, height / 100);
        canvas.Body("M-26 20Q-38 96 0 98Q34 98 30 58Q52 66 56 44Q56 28 28 20Z", color);
        canvas.Box(new(-29, -2, 31, 24), 9, color.Lighter(0.6f), color.Lighter(0.25f));
        canvas.Thing("white-heart", 0, 58, 26);
        canvas.Box(Around(0, -2, 9, 22), 3, Hex("FFE0A8"), Hex("C08048"));
    }
}
