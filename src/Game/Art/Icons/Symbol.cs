/*
 * Draws the signs that lie on buttons. A Symbol holds SVG outlines around a middle of (0, 0); the
 * drawing method parses them, scales them by size / 100 and paints them in layers from back to
 * front. The gear is computed from angles instead, directly in the canvas's units, and takes its
 * hole from the fill rule.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>A white sign on a button, drawn in a square of 100. Lines are strokes, Solid is filled.</summary>
public sealed record Symbol(float LineWidth, string Lines, string Solid = "")
{
    public static readonly Symbol Plus = new(22, "M-33 0H33M0-33V33");
    public static readonly Symbol Cross = new(19, "M-28-28L28 28M28-28L-28 28");
    public static readonly Symbol Tick = new(20, "M-33 0L-8 26L36-26");
    public static readonly Symbol Next = new(20, "M-18-34L18 0L-18 34");
    public static readonly Symbol Back = new(20, "M18-34L-18 0L18 34");
    public static readonly Symbol Gear = new(0, "");
    public static readonly Symbol Play = new(14, "", "M-20-32L26 0L-20 32Z");
    public static readonly Symbol Undo = new(17, "M-20-18H8C46-18 46 32 8 32H-20", "M-18-42L-44-18L-18 6Z");
    public static readonly Symbol Shuffle = new(
        14, "M-42-22C-2-22-6 24 22 24M-42 24C-2 24-6-22 22-22", "M20-42L44-22L20-2ZM20 4L44 24L20 44Z");
}

static class SymbolArt
{
    public static void Symbol(this SKCanvas canvas, Symbol symbol, float x, float y, float size, Skin skin)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        using var lines = Svg(symbol.Lines);
        using var solid = Svg(symbol.Solid);
        // Extra width for the whole stroke, so half shows on each side: a LineWidth of 20 gives
        // 13, a rim of 6.5.
        var rim = symbol.LineWidth * 0.65f;

        void Layer(SKColor color, float extra)
        {
            canvas.ShapeLine(lines, symbol.LineWidth + extra, color);
            canvas.RoundedShape(solid, symbol.LineWidth * 0.3f + extra, color);
        }

        // The shift must end before the next layers, or no dark edge would show below the rim.
        using (canvas.At(0, symbol.LineWidth * 0.22f)) Layer(skin.Rim.Darker(0.3f), rim);
        Layer(skin.Rim, rim);
        Layer(White, 0);
    }

    public static void Gear(this SKCanvas canvas, float x, float y, float size, Skin skin)
    {
        const int teeth = 8;
        SKPoint[] corners = [.. Enumerable.Range(0, teeth * 4).Select(i => ToothCorner(i, size))];
        // Even-odd turns the inner circle into a hole.
        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        builder.AddPoly(corners, close: true);
        builder.AddCircle(0, 0, size * 0.17f);
        using var gear = builder.Detach();

        using var place = canvas.At(x, y);
        // Both lines straddle the outline, so 0.04 of size in rim colour stays visible beyond the
        // white.
        canvas.ShapeLine(gear, size * 0.13f, skin.Rim);
        canvas.ShapeLine(gear, size * 0.05f, White);
        canvas.Shape(gear, White);

        // four corners a tooth: foot, tip, tip, foot
        static SKPoint ToothCorner(int i, float size)
        {
            float[] offsets = [-12, -8, 8, 12];
            var isFoot = i % 4 is 0 or 3;
            // Corner 5 is a tip of the second tooth: 45 - 8 = 37 degrees. Angles only rise, so the
            // outline never crosses itself.
            return OnCircle(0, 0, size * (isFoot ? 0.36f : 0.5f), i / 4 * 45 + offsets[i % 4]);
        }
    }
}
