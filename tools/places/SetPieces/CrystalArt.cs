/*
 * Draws single crystals, clusters of them and the flat stones at their root. Crystals lays a
 * shadow, lets Druse set the seven crystals of the Cluster table, each through Crystal, and
 * finishes with stones that cover their feet. One Random runs through all of this, so the order of
 * its draws is part of the look. Druse can also be called alone, with a Random of the caller's.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Crystals as they grow out of rock.</summary>
static class CrystalArt
{
    static readonly SKColor Plum = Hex("3A1470"), Rubble = Hex("7A62C0");

    /// <summary>Offset, height and turn of each crystal of a cluster, from the farthest to the nearest.</summary>
    static readonly (float X, float Height, float Turn)[] Cluster =
    [
        (-0.12f, 0.86f, -14), (0.16f, 0.78f, 16), (0.03f, 1, 2),
        (-0.24f, 0.56f, -30), (0.27f, 0.5f, 33), (-0.1f, 0.46f, -9), (0.13f, 0.36f, 12),
    ];

    /// <summary>A six-sided prism with its foot at (x, y).</summary>
    public static void Crystal(this SKCanvas canvas, float x, float y, float width, float height, SKColor color, float turn = 0)
    {
        using var place = canvas.At(x, y, turn);
        // The scale comes after the turn, so the prism is stretched along its own axis; the other
        // way round, a leaning crystal would be skewed. The outlines below are about 100 high, and
        // the width of the edge lines is stretched along with them.
        canvas.Scale(width / 100, height / 100);
        SKColor light = color.Lighter(0.55f), shade = color.Mix(Plum, 0.42f);
        // The whole outline comes first, with rounded corners, and the facets lie on it.
        // Neighbouring facets share corners such as (-18, -61) and (22, -59), which the edges use
        // again, so a corner has to be moved everywhere at once.
        Face("M-34 2L-46-70L-10-98L46-74L34 2Q0 7-34 2Z", 5, light, color, shade);
        Face("M-34 2L-46-70L-18-61L-13 4Z", 0, light, color, color.Lighter(0.2f));
        Face("M-13 4L-18-61L22-59L16 4Z", 0, color.Lighter(0.16f), color, color.Lighter(0.34f));
        Face("M16 4L22-59L46-74L34 2Z", 0, color.Mix(Plum, 0.2f), shade, color);
        Face("M-46-70L-10-98L-18-61Z", 0, White, light);
        Face("M-10-98L22-59L-18-61Z", 0, light, color.Lighter(0.3f));
        Face("M-10-98L46-74L22-59Z", 0, color.Lighter(0.2f), color.Mix(Plum, 0.12f));
        Face("M-16-46L20-36L19-24L-15-34ZM-15-28L18-18L18-14L-14-24Z", 0, White.WithAlpha(90), White.WithAlpha(30));
        using var edges = Svg("M-46-70L-18-61L22-59M-10-98L-18-61L-14-8");
        canvas.ShapeLine(edges, 1.8f, White.WithAlpha(150));

        void Face(string outline, float rounding, params SKColor[] colors)
        {
            using var face = Svg(outline);
            if (rounding > 0) canvas.RoundedShape(face, rounding, colors);
            else canvas.Shape(face, colors);
        }
    }

    /// <summary>Several crystals from one root, in turns of the colours. Size is about the height of the tallest.</summary>
    public static void Crystals(this SKCanvas canvas, float x, float y, float size, params SKColor[] colors)
    {
        // The seed comes from the place: x = 100 and y = 50 give 350, and the same cluster each
        // time. A cluster that is moved may look different.
        var random = new Random((int)(x * 3 + y));
        canvas.Oval(x + size * 0.05f, y, size * 0.46f, size * 0.08f + 3, Shadow.WithAlpha(120), blur: size * 0.04f + 2);
        canvas.Druse(x, y, size, random, colors);
        // Six stones, from -0.36 to about 0.34 of the size. They use the draws left after Druse,
        // so a change there reshuffles them too.
        for (var side = -0.36f; side < 0.4f; side += 0.14f)
            canvas.Stone(x + side * size, y + size * random.Between(0, 0.03f), size * random.Between(0.07f, 0.12f), Rubble);
    }

    /// <summary>The crystals alone, for any ground.</summary>
    public static void Druse(this SKCanvas canvas, float x, float y, float size, Random random, params SKColor[] colors)
    {
        foreach (var (i, (offset, height, turn)) in Cluster.Index())
        {
            // With size 100 the entry of height 1 becomes 80 to 110 high and 23 to 26 wide.
            // Colours are dealt out in turns, so at least one is needed: with none, the remainder
            // divides by zero and throws.
            var tall = size * height * random.Between(0.8f, 1.1f);
            canvas.Crystal(x + offset * size, y, size * 0.15f + tall * 0.1f, tall, colors[i % colors.Length], turn + random.Next(-7, 8));
        }
    }

    /// <summary>A flat stone in the ground.</summary>
    public static void Stone(this SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        canvas.Oval(x, y + half * 0.16f, half, half * 0.46f, color.Mix(Shadow, 0.4f));
        canvas.Oval(x, y, half, half * 0.4f, color);
        canvas.Oval(x - half * 0.2f, y - half * 0.08f, half * 0.6f, half * 0.18f, color.Lighter(0.22f), blur: half * 0.08f);
    }
}
