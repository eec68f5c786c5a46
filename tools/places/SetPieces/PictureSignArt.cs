using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class PictureSignArt
{
    /// <summary>A wooden sign that everybody can read: it has pictures for words.</summary>
    /// <param name="draw">From the middle of its lower edge, 160 units wide and 70 high.</param>
    public static void PictureSign(this SKCanvas canvas, float x, float foot, float turn, float scale, Action draw)
    {
        using var place = canvas.At(x, foot, turn, scale);
        canvas.Oval(6, 0, 34, 7, Shadow.WithAlpha(115), blur: 4);
        canvas.Box(new(-9, -70, 9, 2), 5, Colors("D89A58 A8663C"));
        canvas.Box(new(-86, -154, 86, -54), 14, Hex("8A4E2C"));
        canvas.Box(new(-86, -158, 86, -60), 14, Colors("F4C07C D8904C"));
        canvas.Box(new(-76, -148, 76, -70), 9, Colors("FFF6DC FFE8B8"));
        canvas.Translate(0, -76);
        draw();
    }
}
