/*
 * Paints a bamboo hut on stilts from the water upwards: shadow, posts, deck, wall, openings and,
 * last, the thatched roof that covers the wall's top. The flag isLit adds the reflection and the
 * glow and switches the colours of door and windows.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class StiltHutArt
{
    /// <summary>A house of bamboo that stands in the lagoon at (x, y), 260 wide.</summary>
    public static void StiltHut(this SKCanvas canvas, float x, float y, float size, bool isLit)
    {
        SKColor wood = Hex("C87C54"), plum = Hex("5C2450");
        using var place = canvas.At(x, y, scale: size);
        canvas.Oval(0, 12, 126, 13, Hex("0C4C80", 130), blur: 7);
        if (isLit) canvas.Oval(0, 50, 30, 44, Hex("FFD070", 150), blur: 10);
        // The posts reach up to -62, behind the deck, which is painted next and hides their ends.
        foreach (var post in (int[])[-92, -32, 32, 92]) canvas.Rod(post, 8, post, -62, 12, wood.Mix(plum, 0.3f));
        canvas.Box(new(-116, -76, 116, -58), 6, Hex("FFD8A0"), wood);
        canvas.Across("M-82-74V-146H82V-74Z", "FFDCA4 ECB070 A8644C");
        for (var cane = -70; cane <= 70; cane += 14) canvas.Straight(cane, -76, cane, -140, 3, plum.WithAlpha(60));
        if (isLit) canvas.Glow(0, -104, 80, Hex("FFD060", 220), Hex("FFD060", 0));
        canvas.Box(new(-20, -132, 20, -74), 8, isLit ? Colors("FFFBD8 FFC850") : Colors("3CA8A8 1C6C84"));
        foreach (var side in (int[])[-54, 54]) canvas.Box(Around(side, -108, 28, 28), 8, isLit ? Colors("FFFBD8 FFC850") : Colors("A0ECF0 3C9CB8"));
        canvas.Across("M-136-124Q-84-156-44-226Q0-240 44-226Q84-156 136-124Q0-100-136-124Z", "FFE09C E8AC60 B4704C 84444C");
        for (var straw = -8; straw <= 8; straw++)
        {
            // The minus sign before the last number is part of the text, so the value after it
            // must stay positive. Strands fan out from the ridge: straw 8 runs from x 40 to 124
            // and ends at -113, the middle one at -121.
            using var line = Svg($"M{straw * 5}-228Q{straw * 9}-156 {straw * 15.5f}-{121 - Math.Abs(straw)}");
            canvas.ShapeLine(line, 3, plum.WithAlpha(64));
        }
        canvas.Rod(-46, -228, 46, -228, 14, Hex("FFDC94"));
    }
}
