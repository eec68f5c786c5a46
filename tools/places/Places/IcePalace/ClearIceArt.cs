using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A frozen lake so clear that one sees into it, and what breaks and stands on it.</summary>
static class ClearIceArt
{
    /// <summary>The cracks between the plates of the ice, from the horizon to the player; pale veils go down from them into the deep.</summary>
    public static void IceCracks(this SKCanvas canvas, float horizon, SKColor light)
    {
        for (var row = 0; row < 15; row++)
        {
            var near = Near(row);
            using var builder = new SKPathBuilder();
            var reach = (int)(1 / near) + 1;
            for (var column = -reach; column <= reach; column++)
            {
                var corner = Corner(horizon, row, column);
                var chance = Chance(row, column);
                if (chance > -0.5f) builder.AddPoly(Crack(corner, Corner(horizon, row, column + 1)), close: false);
                if (chance < 0.7f) builder.AddPoly(Crack(corner, Corner(horizon, row + 1, column + row % 2)), close: false);
            }
            using var cracks = builder.Detach();
            using (canvas.At(near * 8, near * 26)) canvas.ShapeLine(cracks, near * 46, light.WithAlpha(46), blur: 1 + near * 12);
            canvas.ShapeLine(cracks, 0.6f + near * 2.6f, light.WithAlpha(190));
        }
    }

    static float Near(int row) => 0.05f * MathF.Pow(1.26f, row);

    /// <summary>From -1 to 1, always the same for the same corner.</summary>
    static float Chance(int row, int column) => MathF.Sin(row * 37.7f + column * 12.3f);

    static SKPoint Corner(float horizon, int row, int column)
    {
        float near = Near(row), shift = 0.34f * Chance(column, row);
        return new(540 + (column + row % 2 * 0.5f + shift) * near * 640, horizon + near * (1 + 0.13f * Chance(row, column)) * 1250);
    }

    /// <summary>Ice never cracks in a straight line.</summary>
    static SKPoint[] Crack(SKPoint from, SKPoint to)
    {
        float right = (to.X - from.X) / 4, down = (to.Y - from.Y) / 4, aside = 0.34f * MathF.Sin(from.X + to.Y);
        SKPoint first = new(from.X + right - down * aside, from.Y + down + right * aside);
        return [from, first, new(to.X - right * 1.4f, to.Y - down * 1.4f - right * aside * 0.5f), to];
    }

    /// <summary>A slab that the ice has pushed up, light shining through it; (x, y) is the middle of its foot.</summary>
    public static void IceSlab(this SKCanvas canvas, float x, float y, float width, float height, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Scale(width / 100, height / 100);
        SKColor deep = color.Mix(Hex("1A3C90"), 0.55f);
        canvas.Oval(0, 0, 58, 7, White.WithAlpha(130), blur: 4);
        Face("M-50 0L-40-62L-14-100L24-84L46-32L50 0Z", color.Lighter(0.5f), color, deep);
        Face("M-50 0L-40-62L-14-100L-20-40L-28 0Z", White, color.Lighter(0.55f), color);
        Face("M24-84L46-32L50 0H20L12-44Z", color, deep, deep.Mix(Hex("4A2A90"), 0.3f));
        Face("M-14-100L24-84L12-44L-20-40Z", White, color.Lighter(0.45f));
        Face("M-20-40L12-44L20 0H-28Z", color.Lighter(0.25f), color.Mix(deep, 0.5f));
        using var edges = Svg("M-40-62L-20-40L12-44L46-32M-14-100L-20-40L-28 0M24-84L12-44L20 0");
        canvas.ShapeLine(edges, 1.4f, White.WithAlpha(150));

        void Face(string outline, params SKColor[] colors)
        {
            using var face = Svg(outline);
            canvas.RoundedShape(face, 1.5f, colors);
        }
    }

    /// <summary>Draws something that stands on polished ice at (x, y), and the beginning of its mirror image.</summary>
    public static void OnPolishedIce(this SKCanvas canvas, float x, float y, float width, Action draw)
    {
        var depth = 26 + width * 0.1f;
        using (canvas.At(x, y))
        {
            canvas.Oval(4, 2, width * 0.46f, 6 + width * 0.03f, Hex("2A1A66", 120), blur: 6);
            var mirror = new SKRect(-width, 0, width, depth);
            using var clip = canvas.Inside(mirror);
            using var hazy = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(width * 0.018f, 2) };
            canvas.SaveLayer(mirror, hazy);
            canvas.Scale(1, -1);
            draw();
            canvas.Scale(1, -1);
            using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = Gradients.Down(0, depth, [White.WithAlpha(130), White.Clear()]) };
            canvas.DrawRect(mirror, fade);
            canvas.Restore();
        }
        using var place = canvas.At(x, y);
        draw();
    }
}
