using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What the people are made of. Everything is soft: light at its upper left edge, plum shade at the lower right one.</summary>
static class Tailoring
{
    static readonly SKColor Light = Hex("FFF4D6"), Shade = Hex("3B1450");

    /// <param name="depth">How far light and shade reach in from the edges.</param>
    public static void Soft(this SKCanvas canvas, SKPath path, SKColor color, float depth = 7)
    {
        canvas.Shape(path, color.Mix(Light, 0.12f), color, color.Mix(Shade, 0.1f));
        using var clip = canvas.Inside(path);
        using (canvas.At(depth * 0.3f, depth * 0.35f)) canvas.ShapeLine(path, depth * 0.5f, Light.WithAlpha(85), blur: depth * 0.35f);
        using (canvas.At(-depth * 0.45f, -depth * 0.5f)) canvas.ShapeLine(path, depth, Shade.WithAlpha(72), blur: depth * 0.45f);
    }

    public static void Soft(this SKCanvas canvas, string svg, SKColor color, float depth = 7)
    {
        using var sharp = Svg(svg);
        using var path = sharp.WithRoundCorners(depth * 0.35f);
        canvas.Soft(path, color, depth);
    }

    public static void SoftOval(this SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, SKColor color, float depth = 7)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(Around(x, y, halfWidth * 2, halfHeight * 2));
        using var path = builder.Detach();
        canvas.Soft(path, color, depth);
    }

    public static void SoftBox(this SKCanvas canvas, SKRect box, float radius, SKColor color, float depth = 5)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(new SKRoundRect(box, radius, radius));
        using var path = builder.Detach();
        canvas.Soft(path, color, depth);
    }

    public static SKPath WithRoundCorners(this SKPath path, float radius)
    {
        using var brush = Strokes.Line(radius * 2, Shade);
        using var edge = brush.GetFillPath(path)!;
        using var core = path.Op(edge, SKPathOp.Difference)!;
        brush.Style = SKPaintStyle.StrokeAndFill;
        using var grown = brush.GetFillPath(core)!;
        return grown.Simplify()!;
    }

    /// <summary>An arm, a tail, a braid: anything long and round, along its middle line.</summary>
    public static void Limb(this SKCanvas canvas, string way, float width, SKColor color)
    {
        using var line = Svg(way);
        using var paint = Strokes.Line(width, color);
        using var outline = paint.GetFillPath(line)!;
        using var whole = outline.Simplify()!; // where a bent line crosses itself, its inner edge would show
        using (canvas.At(1.5f, 2)) canvas.ShapeLine(line, width, Shade.WithAlpha(55), blur: 2.5f);
        canvas.Soft(whole, color, width * 0.4f);
    }

    /// <summary>Stripes across a limb: a tail's rings, a scarf's colours.</summary>
    public static void Rings(this SKCanvas canvas, string way, float width, SKColor color, float stripe, float gap, float start = 0)
    {
        using var line = Svg(way);
        using var rings = Strokes.Line(width, color);
        rings.StrokeCap = SKStrokeCap.Butt;
        rings.PathEffect = SKPathEffect.CreateDash([stripe, gap], start);
        canvas.DrawPath(line, rings);
    }

    public static void Hand(this SKCanvas canvas, float x, float y, SKColor skin) => canvas.SoftOval(x, y, 8.5f, 8, skin, 4);

    /// <summary>Two legs that end in boots, apart from the middle by so much.</summary>
    public static void Legs(this SKCanvas canvas, float apart, float top, float width, SKColor trousers, SKColor boots)
    {
        foreach (var x in (float[])[-apart, apart])
        {
            canvas.SoftBox(new(x - width / 2, top, x + width / 2, -9), 5, trousers, 6);
            var toe = Math.Sign(x) * 3;
            var (heel, tip) = (x - 14 + toe, x + 14 + toe);
            canvas.Soft($"M{x - 12}-15Q{x}-18 {x + 12}-15L{tip}-6Q{tip + 1} 0 {tip - 5} 0H{heel + 5}Q{heel - 1} 0 {heel}-6Z", boots, 5);
        }
    }

    /// <summary>What pilots, postmen and constables wear. The badge is their own.</summary>
    public static void PeakedCap(this SKCanvas canvas, SKColor felt, SKColor peak)
    {
        canvas.Soft("M-42-30Q-66-52-44-66Q0-84 44-66Q66-52 42-30Q0-44-42-30Z", felt, 9);
        canvas.Soft("M-43-38Q0-54 43-38V-24Q0-38-43-24Z", GoldThread, 4);
        canvas.Soft("M-43-27Q0-42 43-27Q40-12 24-16Q0-24-24-16Q-40-12-43-27Z", peak, 5);
        canvas.Gloss("M-26-25Q-6-31 12-30", 4, 150);
    }

    /// <summary>For work, with a short peak.</summary>
    public static void RoundCap(this SKCanvas canvas, SKColor felt)
    {
        canvas.Soft("M-47-20Q-50-70 0-72Q50-70 47-20Q0-32-47-20Z", felt, 10);
        canvas.Soft("M-46-24Q0-46 46-24Q56-14 44-12Q0-26-44-12Q-56-14-46-24Z", felt.Mix(White, 0.18f), 5);
        canvas.Gloss("M-32-40Q-28-56-12-61", 7);
        canvas.Disc(0, -71, 4, felt);
    }

    public static void GroundShadow(this SKCanvas canvas, float halfWidth)
    {
        canvas.Oval(6, 0, halfWidth, 8, Shadow.WithAlpha(70), blur: 4);
        canvas.Oval(3, 0, halfWidth * 0.75f, 5, Shadow.WithAlpha(90), blur: 2.5f);
    }

    /// <summary>Where a person's head is, to be drawn around its middle.</summary>
    public static SKAutoCanvasRestore AtHead(this SKCanvas canvas, float turn = 0, float x = 0, float y = -124)
    {
        canvas.Oval(x + 1, y + 42, 24, 7, Shade.WithAlpha(120), blur: 3); // the shadow that it throws
        return canvas.At(x, y, turn);
    }

    /// <summary>Light that runs along hair, felt or silk.</summary>
    public static void Gloss(this SKCanvas canvas, string way, float width = 5, byte alpha = 110)
    {
        using var line = Svg(way);
        canvas.ShapeLine(line, width, Light.WithAlpha(alpha), blur: width * 0.35f);
    }
}
