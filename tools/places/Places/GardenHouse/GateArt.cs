using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class GateArt
{
    /// <summary>A wing of pickets that hangs at (x, y) and swings away from the player; a negative width opens it to the left.</summary>
    public static void GateWing(this SKCanvas canvas, float x, float y, float width, float height)
    {
        const int pickets = 6;
        using var place = canvas.At(x, y);
        canvas.Scale(width / 100, height / 100);
        canvas.Skew(0, -0.34f);
        canvas.Sunlit(new(-5, -110, 110, 10), isAsleep: false, () =>
        {
            foreach (var rail in new[] { -24, -68 }) canvas.Box(new(0, rail - 5, 98, rail + 5), 4, Colors("FFF8E8 D8B4C0"));
            for (var i = 0; i < pickets; i++)
            {
                var top = -104 + 22 * MathF.Sin(i * MathF.PI / (pickets - 1));
                var picket = new SKRect(3 + i * 16.5f, top, 15 + i * 16.5f, -4);
                canvas.Box(picket.Moved(2, 2), 6, Sunlight.Plum.WithAlpha(90));
                canvas.Box(picket, 6, Colors("FFFFFF FFF3E0 E6C8CC"));
            }
        });
    }
}
