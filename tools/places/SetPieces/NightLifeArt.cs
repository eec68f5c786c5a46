using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Those who are awake in the dark.</summary>
static class NightLifeArt
{
    /// <summary>Somebody looks out of the dark; size is half the distance between the eyes.</summary>
    public static void Eyes(this SKCanvas canvas, float x, float y, float size)
    {
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(x + side * size, y, size * 0.75f, size * 0.85f, Hex("FFF0A0"));
            canvas.Oval(x + side * size * 0.85f, y + 2, size * 0.3f, size * 0.5f, Shadow);
        }
    }

    public static void Firefly(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Glow(x, y, size * 4, Hex("F0FF8A", 190));
        canvas.Disc(x, y, size * 0.7f, Hex("FFFFE0"));
    }

    /// <summary>Paw prints that lead from one place to the next.</summary>
    public static void Tracks(this SKCanvas canvas, SKPath way, float size, SKColor color)
    {
        using var measure = new SKPathMeasure(way);
        for (var (walked, side) = (0f, 1); walked < measure.Length; walked += size * 3, side = -side)
        {
            measure.GetPositionAndTangent(walked, out var spot, out var ahead);
            using var place = canvas.At(spot.X, spot.Y, 90 + float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)), size / 20);
            canvas.Oval(side * 12, 4, 8, 7, color);
            foreach (var toe in (int[])[-1, 0, 1]) canvas.Oval(side * 12 + toe * 7, -7 + Math.Abs(toe) * 3, 3.2f, 4.4f, color);
        }
    }
}
