/*
 * Draws a dandelion clock as light: a halo, a ring of soft tufts, the fine hairs over them and a
 * bright heart. The hairs of all seeds are first gathered in one path and stroked once, so that
 * crossing half-transparent lines do not add up.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class DandelionArt
{
    /// <summary>All its seeds, each with its parachute.</summary>
    public static void DandelionClock(this SKCanvas canvas, float x, float y, float radius, int seeds, SKColor light)
    {
        canvas.Glow(x, y, radius * 1.3f, light.WithAlpha(150), light.WithAlpha(70), light.Clear());
        using var hairs = new SKPathBuilder();
        for (var i = 1; i <= seeds; i++)
        {
            // Turning by 137.5 degrees per seed keeps seeds from lining up in spokes, and the
            // square root spreads them evenly over the disc: seed 25 of 100 ends at half of the
            // 0.86. The hairs add 0.14, so the outermost reach the full radius.
            var turn = i * 137.5f;
            SKPoint root = OnCircle(x, y, radius * 0.12f, turn), tip = OnCircle(x, y, radius * 0.86f * MathF.Sqrt(i / (float)seeds), turn);
            hairs.AddPoly([root, tip], close: false);
            for (var hair = -3; hair <= 3; hair++) hairs.AddPoly([tip, OnCircle(tip.X, tip.Y, radius * 0.14f, turn + hair * 24)], close: false);
        }
        for (var i = 0; i < 21; i++) // seen from afar, they are tufts of light
        {
            var puff = OnCircle(x, y, radius * 0.84f, i * 360 / 21f);
            canvas.Glow(puff.X, puff.Y, radius * 0.17f, light.WithAlpha(170));
        }
        using var clock = hairs.Detach();
        // Below a radius of about 171 the lower limit of 1.2 holds, or the hairs would become too
        // thin to see.
        canvas.ShapeLine(clock, MathF.Max(1.2f, radius * 0.007f), light.WithAlpha(190));
        canvas.Glow(x, y, radius * 0.3f, light, Hex("FFF0A8"), Hex("FFE9A0", 0));
    }
}
