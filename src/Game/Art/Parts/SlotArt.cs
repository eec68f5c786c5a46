/*
 * Draws the frame for one item in layers from the glow up to the inner line, with colours chosen
 * by the look.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>How the frame around a reward looks. Bare ones have none.</summary>
public enum SlotLook { Normal, ToClaim, GreyedOut, Chosen, Bare }

/// <summary>The framed square in which rewards and shop goods lie.</summary>
static class SlotArt
{
    public static void ItemSlot(this SKCanvas canvas, SKRect box, SlotLook look)
    {
        // The shorter side sets the rounding: 200 by 300 gives 45.6. Inner boxes take a little off
        // it so that the corners stay nested.
        var radius = MathF.Min(box.Width, box.Height) * 0.228f;
        // Looks without a case of their own, Normal and Bare, get bronze.
        var (edge, paper) = look switch
        {
            SlotLook.ToClaim => (Hex("B96A08"), Hex("FFDF7A")),
            SlotLook.Chosen => (Skin.Green.Rim, Hex("8FE07A")),
            SlotLook.GreyedOut => (Hex("7A7484"), Hex("C9C4D2")),
            _ => (Bronze, Hex("F6D9A2")),
        };
        if (look is SlotLook.ToClaim or SlotLook.Chosen) canvas.BoxGlow(box.Inset(-5), radius + 4, 12, Hex("FFD65A", 220));
        canvas.BoxShadow(box, radius, 6, 6, 80);
        canvas.Box(box, radius, edge);
        canvas.Box(box.Inset(6), radius - 5, White, paper);
        canvas.BoxLine(box.Inset(9), radius - 8, 3, White);
        // Comes last so that it dulls the edge too.
        if (look == SlotLook.GreyedOut) canvas.Box(box, radius, Ink.WithAlpha(40));
    }
}
