using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SmilingFaceArt
{
    /// <summary>What is ripe, round or sleepy looks content. (x, y) is between its eyes; it is 240 wide.</summary>
    public static void SmilingFace(this SKCanvas canvas, float x, float y, float size, SKColor line, bool isAsleep = false)
    {
        using var place = canvas.At(x, y, scale: size);
        var lid = isAsleep ? 20 : -20;
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 98, 30, 26, 16, Hex("FF6C7C", 170), blur: 5);
        using var features = Svg($"M-86 0Q-66 {lid}-46 0M46 0Q66 {lid} 86 0M-22 24Q0 50 22 24");
        canvas.ShapeLine(features, 9, line);
    }
}
