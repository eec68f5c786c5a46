using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CanoeArt
{
    /// <summary>Its keel is the origin. Without somebody to paddle it, something may grow in it.</summary>
    public static void Canoe(this SKCanvas canvas, float width, SKColor color, string? plant = null)
    {
        using var place = canvas.At(0, 0, scale: width / 240);
        using var inside = Svg("M-122-52Q-60-74 0-72T122-52Q60-34 0-34T-122-52Z");
        canvas.Shape(inside, Hex("7A4A4E"), Hex("B87A52"));
        if (plant != null) canvas.Thing(plant, 26, -82, 92);
        foreach (var seat in new[] { -52, 44 }) canvas.Rod(seat, -66, seat + 6, -40, 12, Hex("E8A75E"));
        canvas.Rod(-66, -30, 66, -118, 7, Hex("E8A75E"));
        using var hull = Svg("M-126-60Q-70-36 0-36T126-60Q118-4 64 0H-64Q-118-4-126-60Z");
        canvas.Shape(hull, color.Lighter(0.3f), color, color.Mix(Shadow, 0.35f));
        using var band = Svg("M-120-38Q-60-18 0-18T120-38");
        canvas.ShapeLine(band, 7, Hex("FFF3DC"));
        using var rim = Svg("M-126-60Q-70-36 0-36T126-60");
        canvas.ShapeLine(rim, 8, Hex("E8A75E"));
        using var blade = canvas.At(78, -126, turn: 54);
        canvas.Oval(0, 0, 11, 22, Hex("C98541"));
        canvas.Oval(-2, -1, 8, 19, Hex("F6C58A"));
    }
}
