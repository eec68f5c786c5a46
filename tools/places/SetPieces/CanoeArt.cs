using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CanoeArt
{
    /// <summary>Its keel is the origin. Without somebody to paddle it, something may grow in it.</summary>
    public static void Canoe(this SKCanvas canvas, float width, SKColor color, string? plant = null)
    {
        using var place = canvas.At(0, 0, scale: width / 240);
        using var inside = Svg("M-118-74Q-70-62 0-62T118-74Q70-40 0-40T-118-74Z");
        canvas.Shape(inside, Hex("6A3E48"), Hex("B87A52"));
        if (plant != null) canvas.Thing(plant, 26, -82, 92);
        foreach (var seat in new[] { -52, 44 }) canvas.Rod(seat, -62, seat + 5, -42, 11, Hex("E8A75E"));
        canvas.Rod(-66, -34, 66, -118, 7, Hex("E8A75E"));
        using var hull = Svg("M-134-104Q-116-108-110-84Q-70-44 0-44T110-84Q116-108 134-104Q142-28 78-4Q0 6-78-4Q-142-28-134-104Z");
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
        using var blade = canvas.At(78, -126, turn: 54);
        canvas.Oval(0, 0, 11, 22, Hex("C98541"));
        canvas.Oval(-2, -1, 8, 19, Hex("F6C58A"));
    }
}
