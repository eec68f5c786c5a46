/*
 * Paints a wheel of fortune from back to front in units of a square of 100, so that the hub covers
 * the sectors' inner points and the optional pointer lies over the rim.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class WheelArt
{
    const int Sectors = 8;

    /// <summary>Eight sectors, a gold rim with lamps, a hub and a pointer, which stands still where the wheel turns.</summary>
    public static void LuckyWheel(this SKCanvas canvas, float x, float y, float size, bool hasPointer = true)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(0, 5, 47, 47, Shadow.WithAlpha(110), blur: 4);
        canvas.Disc(0, 2, 48, Hex("A85408"));
        canvas.Disc(0, 0, 47, Colors("FFF08A F5A21C"));
        SectorsAndLamps(canvas);
        canvas.Disc(0, 1, 13, Hex("A85408"));
        canvas.Disc(0, 0, 11.5f, Colors("FFF6B0 FFB224"));
        if (!hasPointer) return;

        // The base at -54 reaches beyond the square of 100, so leave room above the wheel.
        using var pointer = Svg("M-9-54H9L0-34Z");
        canvas.ShapeLine(pointer, 5, Skin.Red.Rim);
        canvas.Shape(pointer, Skin.Red.Top, Skin.Red.Bottom);
    }

    static void SectorsAndLamps(SKCanvas canvas)
    {
        var colors = Colors("FF5F8E FFFFFF 7B52E8 FFD23E 35B8F5 FFFFFF 62D04E FF9A3E");
        for (var i = 0; i < Sectors; i++)
        {
            using var paint = Strokes.Fill(0, 0, colors[i]);
            // The extra 0.4 degrees overlaps the next sector, so no seam shows through. The angles
            // and the list of colours must fit Sectors.
            canvas.DrawArc(new(-39, -39, 39, 39), i * 45, 45.4f, true, paint);
            var edge = OnCircle(0, 0, 39, i * 45);
            canvas.Straight(0, 0, edge.X, edge.Y, 1.6f, Ink.WithAlpha(60));
            // Halfway through the sector, on the gold between radius 39 and 47.
            var lamp = OnCircle(0, 0, 43, i * 45 + 22.5f);
            canvas.Disc(lamp.X, lamp.Y, 2.6f, White);
        }
    }
}
