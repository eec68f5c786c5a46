using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CanoeArt
{
    /// <summary>Only its bow still looks out of the water, which is at y = 0.</summary>
    public static void SinkingCanoe(this SKCanvas canvas, float width, SKColor color)
    {
        using (canvas.Inside(new SKRect(-width, -width, width, 2)))
        using (canvas.At(0, width * 0.2f, turn: 23)) canvas.Canoe(width, color, isHoled: true);
        canvas.Rod(width * 0.22f, 8, width * 0.44f, 13, width * 0.03f, Hex("E8A75E")); // a piece of its paddle
    }

    /// <summary>Its keel is the origin. Without somebody to paddle it, something may grow in it.</summary>
    /// <param name="isHoled">A piece of its side has broken out, and its paddle is in two.</param>
    public static void Canoe(this SKCanvas canvas, float width, SKColor color, string? plant = null, bool isHoled = false)
    {
        using var place = canvas.At(0, 0, scale: width / 240);
        using var inside = Svg("M-118-74Q-70-62 0-62T118-74Q70-40 0-40T-118-74Z");
        canvas.Shape(inside, Hex("6A3E48"), Hex("B87A52"));
        if (plant != null) canvas.Thing(plant, 26, -82, 92);
        foreach (var seat in new[] { -52, 44 }) canvas.Rod(seat, -62, seat + 5, -42, 11, Hex("E8A75E"));
        if (isHoled) canvas.Rod(-66, -34, 8, -82, 7, Hex("E8A75E"));
        else canvas.Rod(-66, -34, 66, -118, 7, Hex("E8A75E"));
        using var hull = Svg("M-134-104Q-116-108-110-84Q-70-44 0-44T110-84Q116-108 134-104Q142-28 78-4Q0 6-78-4Q-142-28-134-104Z");
        using var whole = canvas.At(0, 0);
        if (isHoled)
        {
            canvas.Shape(hull, Hex("3A2038"), Hex("6A3E48"));
            using var hole = Svg("M-76-90L-64-44L-48-50L-44-18L-26-30L-12-12L-2-34L14-28L10-46L24-90ZM62-44L82-52L88-36L74-26L60-30Z");
            canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
        }
        canvas.Shape(hull, color.Lighter(0.3f), color, color.Mix(Shadow, 0.35f));
        using (canvas.Inside(hull))
        {
            // a row of arrowheads, as on canoes of bark
            using var band = Svg("M-140-62Q-70-20 0-20T140-62");
            canvas.ShapeLine(band, 17, Hex("FFF3DC"));
            for (var i = -5; i <= 5; i++)
            {
                using var mark = canvas.At(i * 21, -20 - i * i * 1.15f, i * -3.5f);
                using var arrowhead = Svg("M-8 7L0-7L8 7Z");
                canvas.Shape(arrowhead, color.Mix(Shadow, 0.35f));
            }
        }
        using var rim = Svg("M-134-104Q-116-108-110-84Q-70-44 0-44T110-84Q116-108 134-104");
        canvas.ShapeLine(rim, 8, Hex("E8A75E"));
        if (isHoled) return;
        using var blade = canvas.At(78, -126, turn: 54);
        canvas.Oval(0, 0, 11, 22, Hex("C98541"));
        canvas.Oval(-2, -1, 8, 19, Hex("F6C58A"));
    }
}
