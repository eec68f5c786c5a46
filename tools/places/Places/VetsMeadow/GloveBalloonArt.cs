using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What doctors make of their rubber gloves for brave patients.</summary>
static class GloveBalloonArt
{
    /// <summary>(x, y) is the middle of its palm; its string is three times as long as the palm is wide.</summary>
    public static void GloveBalloon(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        using var thread = Svg("M0 50Q-22 110 4 150T-4 230");
        using var fingers = Svg("M-28-22L-44-66M-10-30L-15-86M10-30L15-86M28-22L44-64M30 8L66-16");
        canvas.ShapeLine(thread, 2.5f, White.WithAlpha(200));
        canvas.Disc(0, 50, 8, color.Mix(Shadow, 0.3f));
        foreach (var (width, lift, tone) in new[] { (29f, 0f, color.Mix(Shadow, 0.25f)), (23, 2, color), (6, 6, color.Lighter(0.55f)) })
        {
            using var lit = canvas.At(-lift, -lift);
            canvas.ShapeLine(fingers, width, tone);
        }
        canvas.Ball(0, 6, 44, color.Lighter(0.35f), color.Mix(Shadow, 0.25f));
        using var smile = Svg("M-13 14Q0 27 13 14");
        canvas.ShapeLine(smile, 4, Ink);
        foreach (var side in new[] { -14, 14 }) canvas.Oval(side, 2, 4, 6, Ink);
    }
}
