/*
 * Paints a dome, rules its blocks inside a clip of the same outline, then sets the doorway and two
 * heaps of snow on top, which cover the seams and the foot.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class IglooArt
{
    static readonly SKColor Seam = Hex("5C90E4", 120);

    /// <summary>240 wide and 215 high; its door is 140 wide, and dark enough for a white bear in front of it.</summary>
    public static void Igloo(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(20, 0, 124, 12, Hex("3A62D0", 120), blur: 7);
        using var dome = Svg("M-118 4C-124-134-76-216 0-216S124-134 118 4Z");
        canvas.Shape(dome, Colors("FFFFFF C8E4FF 8ABAF6 6A98E8"));
        using (canvas.Inside(dome))
        {
            // Courses lie 40 apart, from -30 up to -230; what passes the dome's top at -216 is
            // clipped.
            for (var (row, up) = (0, -30); row < 6; row++, up -= 40)
            {
                canvas.Curve($"M-120 {up}Q0 {up - 24} 120 {up}", 4, Seam);
                // Odd rows shift by 26, half a block, so joints don't line up; the factor 0.94
                // leans them towards the middle.
                for (var side = -104 + row % 2 * 26; side < 120; side += 52) canvas.Straight(side, up - 10, side * 0.94f, up - 50, 4, Seam);
            }
        }
        canvas.Outline("M-86 5V-72A86 86 0 0 1 86-72V5Z", Colors("FFFFFF E4F2FF A4CCFC"));
        // Shares its arc's centre with the frame, so a rim of 86 - 70 = 16 stays even all round.
        canvas.Outline("M-70 5V-72A70 70 0 0 1 70-72V5Z", Colors("1E3A9A 3A5CC4"));
        foreach (var (heap, width) in ((int, int)[])[(-90, 100), (92, 90)]) canvas.SnowHeap(heap, 8, width, width * 0.34f);
    }
}
