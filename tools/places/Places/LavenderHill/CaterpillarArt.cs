/*
 * Draws a caterpillar from its tail at the right to its head at the left, so that each part
 * overlaps the one before it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CaterpillarArt
{
    static readonly SKColor Green = Hex("9CDC5C");

    /// <summary>On its way to the left, dressed for something great; 170 wide and 110 high, with its feet on (0, 0).</summary>
    public static void Caterpillar(this SKCanvas canvas)
    {
        foreach (var (i, (x, y, size)) in new[] { (74, -18, 18), (52, -32, 22), (24, -36, 24), (-6, -28, 25) }.Index())
        {
            // The feet stand at y + size, 0, -10, -12 and -3, which arches the back; the body
            // drawn next covers their upper halves.
            canvas.Oval(x, y + size, 7, 6, Hex("C8703C"));
            canvas.SoftOval(x, y, size, size, i % 2 == 0 ? Green : Hex("FFD85C"), 9);
        }
        foreach (var (from, to) in new[] { (-52, -66), (-34, -26) })
        {
            // The feelers start at -88, under the head's upper edge, so the head has to follow
            // them.
            canvas.Rod(from, -88, to, -114, 4, Hex("5C8C3C"));
            canvas.Ball(to, -116, 6, Hex("FFB84C"));
        }
        canvas.SoftOval(-42, -58, 37, 35, Green.Lighter(0.16f), 12);
        using (canvas.At(-46, -62, scale: 0.78f)) canvas.Features(new(Hex("7A4A24")) { EyeSize = 15, EyesApart = 17, BrowWidth = 0, Smile = 10, MouthY = 21 });
        canvas.Thing("ribbon", -30, -20, 48, shadow: 2);
    }
}
