using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The shell of a deep room. All that leads away from the viewer runs towards the eye, a point on the back wall.</summary>
static class InteriorArt
{
    /// <summary>
    /// Until the returned value is disposed, things are drawn on a side wall as if one stood before it: x is how far they are from
    /// the back wall, y what it is there. Corner is how far the side wall is from the eye; negative on the left.
    /// </summary>
    public static SKAutoCanvasRestore AlongWall(this SKCanvas canvas, SKPoint eye, float corner)
    {
        const float viewer = 900; // from the back wall
        var restore = new SKAutoCanvasRestore(canvas);
        canvas.Concat(new SKMatrix(-eye.X / viewer, 0, eye.X + corner, -eye.Y / viewer, 1, 0, -1 / viewer, 0, 1));
        return restore;
    }

    /// <summary>Boards of many shades from the back wall to the lower edge.</summary>
    public static void DeepFloor(this SKCanvas canvas, SKPoint eye, float floor, SKColor[] woods)
    {
        const float width = 58;
        var chance = new Random(6);
        canvas.Box(new(0, floor, 1080, SceneFrame.Bottom), 0, woods);
        for (var i = -14; i < 14; i++)
        {
            for (float y = floor - chance.Next(60), next; y < SceneFrame.Bottom; y = next)
            {
                next = y + 90 + 0.35f * (y - floor) + chance.Next(60);
                var top = MathF.Max(y, floor);
                using var board = Polygon(Seam(i, top), Seam(i + 1, top), Seam(i + 1, next), Seam(i, next));
                canvas.Shape(board, (chance.Next(2) == 0 ? Hex("FFD08A") : Hex("6A2C4A")).WithAlpha((byte)chance.Next(8, 46)));
                canvas.ShapeLine(board, 2.5f, Hex("5E2A3C", 90));
                SKPoint from = Seam(i + chance.NextSingle(), top + 12), to = Seam(i + chance.NextSingle(), next - 12);
                canvas.Straight(from.X, from.Y, to.X, to.Y, 2, Hex("5E2A3C", 40));
            }
        }
        canvas.Box(new(0, floor, 1080, floor + 110), 0, Shadow.WithAlpha(120), Shadow.Clear());

        SKPoint Seam(float board, float y) => new(eye.X + board * width * (y - eye.Y) / (floor - eye.Y), y);
    }

    /// <summary>A profiled wooden beam.</summary>
    public static void Moulding(this SKCanvas canvas, SKRect beam, SKColor wood)
    {
        canvas.BoxShadow(beam, 5, 5, 6, 100);
        canvas.Box(beam, 6, wood.Lighter(0.38f), wood, wood.Mix(Shadow, 0.3f));
        canvas.Box(Around(beam.MidX, beam.Top + beam.Height * 0.53f, beam.Width - 6, beam.Height * 0.17f), 2, wood.Lighter(0.3f));
    }

    /// <summary>A globe of light on a long rod; (x, y) is its middle.</summary>
    public static void HangingLamp(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Straight(x, SceneFrame.Top, x, y - size / 2, 5, Bronze);
        canvas.Glow(x, y, size * 2.1f, Hex("FFE9A0", 170), Hex("FFC860", 50), Hex("FFC860", 0));
        canvas.Disc(x, y, size / 2, Colors("FFFBE0 FFDF80 F0A848"));
        canvas.Box(Around(x, y - size * 0.47f, size * 0.6f, size * 0.2f), 5, GoldThread, Bronze);
    }
}
