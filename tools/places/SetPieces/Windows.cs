using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class Windows
{
    public static readonly SKColor[] Lit = Colors("FFFBD2 FFD868 FF9C3C"), Dark = Colors("5A5C9C 2E2C62");

    /// <summary>A window with a cross of wood and snow on its sill. Behind a lit one somebody is at home.</summary>
    public static void Window(this SKCanvas canvas, float x, float y, float width, float height, bool isLit, SKColor frame)
    {
        var (box, bar) = (Around(x, y, width, height), width * 0.09f);
        if (isLit) canvas.Glow(x, y, height * 1.25f, Hex("FFA850", 160), Hex("FF8A58", 50), Hex("FF8A58", 0));
        canvas.Box(box.Inset(-bar), bar, frame.Lighter(0.3f), frame.Mix(Shadow, 0.2f));
        canvas.Box(box, bar * 0.5f, isLit ? Lit : Dark);
        canvas.Straight(x, box.Top, x, box.Bottom, bar, frame);
        canvas.Straight(box.Left, y - bar, box.Right, y - bar, bar, frame);
        canvas.Box(Around(x, box.Bottom + bar, width + bar * 5, bar * 2.2f), bar, Colors("FFFFFF C9C6F4"));
    }
}
