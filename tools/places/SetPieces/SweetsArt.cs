/*
 * Draws sweets out of layered shapes: first a body, then shade and gloss over it, so the order of
 * the calls decides what stays visible. SwirlDisc lays its gloss over Whirl, and CakeCandle is a
 * CandyCane without a hook plus a flame. Those two round sweets are drawn around the canvas
 * origin, so the caller has to move the canvas first; the others take a position. Where sugar is
 * scattered, the seed comes from that position, so a sweet looks the same each time it is drawn
 * there.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a confectioner makes, in any size and colour.</summary>
static class SweetsArt
{
    static readonly SKColor Raspberry = Hex("A0306E");

    /// <summary>Icing as it comes out of a piping bag; (x, y) is the middle of its foot.</summary>
    public static void IcingSwirl(this SKCanvas canvas, float x, float y, float width, float height, SKColor color, int rings = 4)
    {
        using var place = canvas.At(x, y);
        var shade = color.Mix(Raspberry, 0.34f);
        // Rings are half as thick again as the distance between them, so each sinks a third of its
        // thickness into the one below. With height 100 and 4 rings, the pitch is 20 and the
        // thickness 30.
        float pitch = height / (rings + 1), thick = pitch * 1.5f;
        for (var ring = 0; ring < rings; ring++)
        {
            var half = width / 2 * (1 - ring * 0.82f / rings);
            using var turned = canvas.At(0, -thick / 2 - ring * pitch, turn: -5);
            // Falls on the ring below, which is already drawn; the lowest ring has nothing to
            // throw it on. The ring's own box then covers the upper part.
            if (ring > 0) canvas.Oval(half * 0.06f, thick * 0.46f, half * 0.94f, thick * 0.22f, shade.WithAlpha(150), blur: thick * 0.08f);
            canvas.Box(Around(0, 0, half * 2, thick), thick / 2, color.Lighter(0.45f), color, shade);
            canvas.Oval(-half * 0.42f, -thick * 0.24f, half * 0.34f, thick * 0.09f, White.WithAlpha(190), blur: thick * 0.03f);
        }
        // The tip is drawn in hundredths of a pitch. With height 100 and 4 rings it sits at -83
        // and its point ends at about -109, a little above the given height.
        using var top = canvas.At(0, -rings * pitch - thick * 0.1f, scale: pitch / 100);
        using var tip = Svg("M-62 0Q-70-40-22-66Q6-84 14-132Q62-70 62-12Q50 32 0 32Q-50 32-62 0Z");
        canvas.Shape(tip, color.Lighter(0.6f), color, shade);
    }

    /// <summary>A round sweet whose colours run out of its middle like a whirl.</summary>
    public static void SwirlDisc(this SKCanvas canvas, float radius, params SKColor[] colors)
    {
        canvas.Whirl(radius, colors);
        canvas.Disc(0, 0, radius, White.WithAlpha(70), White.Clear(), Raspberry.WithAlpha(110));
        canvas.OvalLine(0, 0, radius * 0.96f, radius * 0.96f, radius * 0.08f, White.WithAlpha(120));
        canvas.Arc(radius * 0.8f, 195, 55, radius * 0.1f, White.WithAlpha(210));
    }

    /// <summary>Its colours alone, without any gloss.</summary>
    public static void Whirl(this SKCanvas canvas, float radius, params SKColor[] colors)
    {
        const int turns = 2;
        // Every colour comes round twice: three colours make six parts of 60 degrees. No colours
        // draw nothing, and it takes at least two, because the arc below is the short way round
        // and a single colour would need 181 degrees.
        var step = 360f / (colors.Length * turns);
        for (var i = 0; i < colors.Length * turns; i++)
        {
            // The extra degree slides each part under the next one, so that no seam shows between
            // them. The control points keep 52 degrees behind their ends, which gives both edges
            // the same bend.
            SKPoint from = OnCircle(0, 0, radius, i * step), to = OnCircle(0, 0, radius, (i + 1) * step + 1);
            SKPoint bend = OnCircle(0, 0, radius * 0.7f, i * step - 52), back = OnCircle(0, 0, radius * 0.7f, (i + 1) * step - 51);
            using var part = Svg(
                $"M0 0Q{bend.X} {bend.Y} {from.X} {from.Y}A{radius} {radius} 0 0 1 {to.X} {to.Y}Q{back.X} {back.Y} 0 0Z");
            canvas.Shape(part, colors[i % colors.Length]);
        }
    }

    /// <summary>A striped stick; one with a hook bends to the right.</summary>
    public static void CandyCane(this SKCanvas canvas, float x, float y, float height, float width, SKColor stripe, bool hasHook = true)
    {
        // This is the radius of the bend, so the middle of the stroke peaks exactly at height.
        // With height 100 and width 10, the stick is straight up to 83, bends over to 34 on the
        // right and comes down to 74.5.
        var hook = width * 1.7f;
        using var cane = Svg(hasHook
            ? $"M{x} {y}V{y - height + hook}A{hook} {hook} 0 0 1 {x + hook * 2} {y - height + hook}V{y - height + hook * 1.5f}"
            : $"M{x} {y}V{y - height}");
        canvas.ShapeLine(cane, width, Hex("FFF6EE"));
        using (var stripes = Strokes.Line(width, stripe))
        {
            // Round or square caps would lengthen each dash by half a width at both ends and so
            // close the gaps, which are only 0.75 of a width.
            stripes.StrokeCap = SKStrokeCap.Butt;
            stripes.PathEffect = SKPathEffect.CreateDash([width * 0.75f, width * 0.75f], 0);
            canvas.DrawPath(cane, stripes);
        }
        using (canvas.At(width * 0.3f, 0)) canvas.ShapeLine(cane, width * 0.34f, Raspberry.WithAlpha(80));
        using (canvas.At(-width * 0.22f, 0)) canvas.ShapeLine(cane, width * 0.16f, White.WithAlpha(200));
    }

    /// <summary>A soft ball of spun sugar; (x, y) is its middle.</summary>
    public static void SpunSugar(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        var chance = new Random((int)(x + y));
        const int tufts = 120;
        var shade = color.Mix(Raspberry, 0.38f);
        canvas.Oval(x, y, radius * 0.95f, radius * 0.8f, color);
        for (var i = 0; i < tufts; i++)
        {
            var height = i / (float)tufts * 2 - 1; // from its underside up
            // The root is half the breadth of a unit circle at this height, which keeps the
            // middles of the tufts inside the ball. Going upwards, the lighter tufts come to lie
            // over the darker ones.
            var side = (chance.NextSingle() * 2 - 1) * MathF.Sqrt(1 - height * height);
            // Lighter towards the top and the left. The sum can leave the range from 0 to 1 at the
            // rim, hence the clamp.
            var light = Math.Clamp(0.5f + height * 0.4f - side * 0.35f + 0.2f * chance.NextSingle(), 0, 1);
            var tuft = shade.Mix(color.Lighter(0.55f), light);
            var size = radius * (0.2f + 0.12f * chance.NextSingle());
            canvas.Ball(x + side * radius, y - height * radius * 0.86f, size, tuft.Lighter(0.25f), tuft);
        }
    }

    /// <summary>A jelly sweet with sugar on it.</summary>
    public static void Gumdrop(this SKCanvas canvas, float x, float y, float width, SKColor color)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(9, -2, 56, 12, Shadow.WithAlpha(100), blur: 6);
        using var drop = Svg("M-50-14Q-44-92 0-94Q44-92 50-14Q48 4 0 5Q-48 4-50-14Z");
        canvas.Shape(drop, color.Lighter(0.45f), color, color.Mix(Raspberry, 0.4f));
        canvas.Oval(-18, -62, 9, 19, White.WithAlpha(150), blur: 3);
        // The grains are strewn over a whole rectangle, and the clip cuts off those beside the
        // rounded top. It comes after the shadow, which has to reach outside the drop.
        using var clip = canvas.Inside(drop);
        var chance = new Random((int)x);
        for (var i = 0; i < 60; i++)
            canvas.Disc(chance.Next(-48, 48), chance.Next(-92, 4), 1.8f, White.WithAlpha((byte)chance.Next(90, 230)));
    }

    /// <summary>A burning candle for a cake, of whatever size.</summary>
    public static void CakeCandle(this SKCanvas canvas, float x, float y, float height, SKColor stripe)
    {
        canvas.Glow(x, y - height * 1.35f, height, Hex("FFE27A", 200));
        canvas.CandyCane(x, y, height, height * 0.24f, stripe, hasHook: false);
        // The flame is 30 units high, so at a scale of height / 34 it adds about 0.88 of the
        // candle's height on top of it.
        using var place = canvas.At(x, y - height, scale: height / 34);
        using var flame = Svg("M0 0Q-11-6-6-17Q-2-22 1-30Q11-16 9-8Q7 0 0 0Z");
        canvas.Shape(flame, Colors("FFF6B0 FFC23E FF8A3E"));
    }
}
