using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class CoinArt
{
    /// <summary>The coin with the game's letter. Scale the canvas to turn it edge-on.</summary>
    public static void Coin(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(0, 7, 50, 50, Shadow.WithAlpha(100), blur: 6);
        canvas.Disc(0, 3.5f, 50, Hex("A85408"));                // thickness
        canvas.Disc(0, 0, 47.5f, Colors("FFE14A F59A12"));      // rim
        canvas.Disc(0, 0, 36.5f, Hex("C4700C"));                // step down to the face
        canvas.Disc(0, 1.5f, 34.5f, Colors("FFC72E FFE772"));   // face

        using var letter = Svg("M-17-14L0 17L17-14");
        canvas.ShapeLine(letter, 15, Hex("B9630A"));
        using (canvas.At(0, -1.5f)) canvas.ShapeLine(letter, 7.5f, Hex("FFF6C2"));

        using var glint = Svg("M-39.5-14.4A42 42 0 0 1-14.4-39.5");
        canvas.ShapeLine(glint, 5, White.WithAlpha(220));
    }
}
