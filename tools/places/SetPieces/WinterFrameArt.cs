using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What frames a picture in winter: boughs above, glittering snow below.</summary>
static class WinterFrameArt
{
    /// <summary>A bough of a fir from its root to its tip, with snow along its back.</summary>
    public static void FirBough(this SKCanvas canvas, SKPoint root, SKPoint tip, float needle, SKColor needles, SKColor snow)
    {
        var (length, turn) = (SKPoint.Distance(root, tip), float.RadiansToDegrees(MathF.Atan2(tip.Y - root.Y, tip.X - root.X)));
        var chance = new Random((int)(root.X + tip.Y));
        var isLeftward = tip.X < root.X;
        using var place = canvas.At(root.X, root.Y, turn);
        canvas.Scale(1, isLeftward ? -1 : 1); // the snow lies above
        foreach (var (coat, shade) in ((int, float)[])[(0, 0.5f), (1, 0.12f)])
        for (var along = 0f; along < length; along += needle * 0.13f)
        {
            var taper = needle * (1.1f - 0.75f * along / length);
            var bend = MathF.Sin(along / length * MathF.PI) * -needle * 0.3f;
            foreach (var side in (int[])[-1, 1])
            {
                var lean = (52 + chance.Next(-12, 12) - coat * 14) * MathF.PI / 180;
                var reach = taper * chance.Between(0.75f, 1.1f);
                canvas.Straight(along, bend, along + reach * MathF.Cos(lean), bend + side * reach * MathF.Sin(lean), needle * 0.075f,
                    needles.Mix(Shadow, shade).Lighter(side < 0 ? 0.16f * coat : 0));
            }
        }
        for (var along = needle * 0.2f; along < length * 0.94f; along += needle * 0.34f)
        {
            var thick = needle * (0.34f - 0.2f * along / length) * chance.Between(0.8f, 1.25f);
            var bend = MathF.Sin(along / length * MathF.PI) * -needle * 0.3f - needle * 0.16f;
            canvas.Oval(along, bend + thick * 0.3f, needle * 0.34f, thick * 0.9f, snow.Mix(Hex("5A5CC0"), 0.45f));
            canvas.Oval(along, bend, needle * 0.32f, thick * 0.8f, snow);
        }
    }

    /// <summary>A bare branch along any way, with snow on its upper side.</summary>
    public static void SnowyBranch(this SKCanvas canvas, string way, float width, SKColor bark, SKColor snow)
    {
        using var branch = Svg(way);
        canvas.BentRod(branch, width, bark);
        using (canvas.At(0, -width * 0.6f)) canvas.ShapeLine(branch, width * 0.5f, snow);
    }

    /// <summary>Fresh snow from there down: where a crystal has its face to the light, it sparkles.</summary>
    public static void SnowGlitter(this SKCanvas canvas, float top, SKColor light)
    {
        var chance = new Random((int)top);
        for (var i = 0; i < 150; i++)
        {
            float x = chance.Next(1080), y = chance.Between(top, SceneFrame.Bottom);
            if (i % 8 == 0) canvas.Spark(x, y, chance.Next(7, 15), light);
            else canvas.Disc(x, y, chance.Between(1.4f, 3), light.WithAlpha((byte)chance.Next(110, 230)));
        }
    }
}
