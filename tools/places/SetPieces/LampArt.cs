/*
 * Paints a window and a hanging lantern, each lit or dark by a flag. The glow goes down first, so
 * that it shines out from behind the frame, and the bars or bands come last, over the glass.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Windows and lanterns that can be lit.</summary>
static class LampArt
{
    static readonly SKColor Frame = Hex("6E3A52"), Dark = Hex("3A2468");

    /// <summary>A window with a cross of bars.</summary>
    public static void LitWindow(this SKCanvas canvas, SKRect box, float radius, bool isLit)
    {
        if (isLit) canvas.BoxGlow(box, radius, box.Width * 0.3f, Hex("FFD060", 200));
        // The frame is a larger box behind the pane, which leaves a rim 5 wide; its radius grows
        // by the same 5 to keep the corners parallel.
        canvas.Box(box.Inset(-5), radius + 5, Hex("C07A5A"), Frame);
        canvas.Box(box, radius, isLit ? Colors("FFFBD8 FFC94A") : [Dark.Lighter(0.1f), Dark]);
        canvas.Straight(box.MidX, box.Top, box.MidX, box.Bottom, 4, Frame);
        canvas.Straight(box.Left, box.MidY, box.Right, box.MidY, 4, Frame);
    }

    /// <summary>A miner's lantern that hangs from (x, y).</summary>
    public static void Lantern(this SKCanvas canvas, float x, float y, float height, bool isLit)
    {
        // From here on the lantern is 100 high, and y runs down from the point it hangs on.
        using var place = canvas.At(x, y, scale: height / 100);
        if (isLit) canvas.Glow(0, 58, 130, Hex("FFE890", 190), Hex("FFC850", 70), Hex("FFC850", 0));
        canvas.OvalLine(0, 14, 16, 14, 7, Dark);
        canvas.Box(Around(0, 60, 50, 62), 14, isLit ? Colors("FFFDE4 FFC94A") : [Dark.Lighter(0.35f), Dark.Lighter(0.1f)]);
        canvas.Box(new(-32, 22, 32, 38), 8, Hex("8E78D0"), Dark);
        canvas.Box(new(-32, 84, 32, 100), 8, Hex("8E78D0"), Dark);
    }
}
