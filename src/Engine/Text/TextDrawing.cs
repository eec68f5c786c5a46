/*
 * Turns a finished layout into glyph blobs once, so that Draw only has to paint them. The
 * constructor sends each line through Add, which makes one Part per colour, with AddRun placing
 * the glyphs on a straight line or a circle and gathering the ink that becomes Area. Draw then
 * paints in layers from the back: shadow, lower side, edge, fill. The object owns its blobs, so
 * whoever creates it must dispose it.
 */
namespace Velmora.Engine;

/// <summary>A set text, ready to be drawn as often as needed. Origin in the middle of its box, y down.</summary>
sealed class TextDrawing : IDisposable
{
    /// <summary>
    /// Colour steps from Top to Bottom; Fill paints one strip more than this, as both end colours
    /// get their own.
    /// </summary>
    const int Bands = 14;

    readonly List<Part> parts = [];
    readonly TextLook look;
    readonly float size, radius;

    /// <summary>Everything that Draw may touch.</summary>
    public SKRect Area { get; private set; }

    /// <param name="letters">How many letters can be seen yet; the others keep their room.</param>
    /// <param name="radius">The text stands on a circle whose top is the box's middle; 0 is a straight line, less a bowl.</param>
    public TextDrawing(TextLayout layout, Markup markup, TextLook look, int letters = int.MaxValue, float radius = 0)
    {
        this.look = look;
        this.radius = radius;
        size = layout.Size;
        foreach (var line in layout.Lines) Add(layout, line, markup, letters);
        // Half of the outline's stroke lies outside the glyph, so the ink alone would be too small
        // an area. The extra 0.03 leaves a little room at the rim.
        var around = size * ((look.Outline / 2) + 0.03f);
        var below = look.Shadow.Alpha > 0 ? size * 0.28f : look.HasOutline ? size * look.Thickness : 0;
        Area = new SKRect(
            Area.Left - around - (below / 2), Area.Top - around, Area.Right + around + (below / 2), Area.Bottom + around + below);
    }

    public void Draw(SKCanvas canvas)
    {
        if (look.Shadow.Alpha > 0) DrawShadow(canvas);
        if (look.HasOutline)
        {
            // One paint serves twice: first shifted down as the lower side, then recoloured in
            // place as the edge. Outlines of all parts come before any fill, or one part's outline
            // would cover its neighbour's letters.
            using var line = Line(look.LowerSide);
            DrawAll(canvas, size * look.Thickness, line);
            line.Color = look.Edge;
            DrawAll(canvas, 0, line);
        }

        foreach (var part in parts) Fill(canvas, part);
    }

    public void Dispose()
    {
        foreach (var part in parts) part.Glyphs.Dispose();
        // With the list empty, a second Dispose finds nothing to free twice.
        parts.Clear();
    }

    void Fill(SKCanvas canvas, Part part)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = part.Color ?? look.Top };
        if (part.Color != null || look.Top == look.Bottom)
        {
            canvas.DrawText(part.Glyphs, 0, 0, paint);
            return;
        }
        if (radius != 0)
        {
            using var gradient = GradientOnCircle(part);
            paint.Shader = gradient;
            canvas.DrawText(part.Glyphs, 0, 0, paint);
            return;
        }

        // the upper half keeps the first colour; bands of one colour each are drawn ten times as fast as a gradient
        var (from, step) = ((part.Top + part.Baseline) / 2, (part.Baseline - part.Top) / 2 / Bands);
        // With Top -70 and Baseline 0, from is -35 and step 2.5. Strip 0 ends at -35 in the first
        // colour, strip 1 reaches -32.5, and strip 14 starts at -2.5 in the last colour. The outer
        // strips reach a full size past the ink, so no accent or descender is clipped.
        for (var i = 0; i <= Bands; i++)
        {
            var top = i == 0 ? part.Ink.Top - size : from + ((i - 1) * step);
            var bottom = i == Bands ? part.Ink.Bottom + size : from + (i * step);
            canvas.Save();
            canvas.ClipRect(new SKRect(part.Ink.Left - size, top, part.Ink.Right + size, bottom));
            paint.Color = Between(look.Top, look.Bottom, (float)i / Bands);
            canvas.DrawText(part.Glyphs, 0, 0, paint);
            canvas.Restore();
        }
    }

    void DrawShadow(SKCanvas canvas)
    {
        using var shadow = Line(look.Shadow);
        // Without an outline the stroke width has no say in the shape, so the shadow takes the
        // filled glyphs instead.
        if (!look.HasOutline) shadow.Style = SKPaintStyle.Fill;
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * 0.05f);
        shadow.MaskFilter = blur;
        DrawAll(canvas, size * (look.HasOutline ? 0.13f : 0.06f), shadow);
    }

    void DrawAll(SKCanvas canvas, float down, SKPaint paint)
    {
        foreach (var part in parts) canvas.DrawText(part.Glyphs, 0, down, paint);
    }

    SKPaint Line(SKColor color) => new()
    {
        IsAntialias = true,
        Color = color,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = size * look.Outline,
        StrokeJoin = SKStrokeJoin.Round,
    };

    SKShader GradientOnCircle(Part part)
    {
        var center = new SKPoint(0, radius);
        // A height y on the straight line lies radius - y from the centre. With radius 300, Top
        // -20 and Baseline 20 the middle is at 300 and the baseline at 280. With radius -300 the
        // baseline is farther out, at 320, so the circles and colours below swap to keep the
        // smaller circle first.
        float outer = Math.Abs(radius - ((part.Top + part.Baseline) / 2)), inner = Math.Abs(radius - part.Baseline);
        return radius > 0
            ? SKShader.CreateTwoPointConicalGradient(center, inner, center, outer, [look.Bottom, look.Top], SKShaderTileMode.Clamp)
            : SKShader.CreateTwoPointConicalGradient(center, outer, center, inner, [look.Top, look.Bottom], SKShaderTileMode.Clamp);
    }

    static SKColor Between(SKColor first, SKColor second, float share)
    {
        // The difference is an int and may be negative, so colours can fall as well as rise; with
        // share from 0 to 1 the result stays within a byte.
        byte Mix(byte a, byte b) => (byte)(a + ((b - a) * share));
        return new SKColor(
            Mix(first.Red, second.Red), Mix(first.Green, second.Green), Mix(first.Blue, second.Blue), Mix(first.Alpha, second.Alpha));
    }

    void Add(TextLayout layout, TextLine line, Markup markup, int letters)
    {
        // With letters at 3, glyphs with 0, 1 or 2 letters before them are kept. Places come from
        // the full layout, so hiding the rest moves nothing.
        var seen = layout.GlyphsOf(line).Where(glyph => layout.LettersBefore(glyph.Character) < letters);
        foreach (var sameColor in seen.GroupBy(glyph => markup.ColorAt(glyph.Character)))
        {
            using var builder = new SKTextBlobBuilder();
            var ink = SKRect.Empty;
            // A run in a blob has one font, so glyphs of a fallback face need a run of their own.
            foreach (var sameFace in sameColor.GroupBy(glyph => glyph.Face))
                ink = Union(ink, AddRun(builder, sameFace.Key, [.. sameFace], line));
            if (builder.Build() is not { } glyphs) continue;
            // The gradient's top is the height of the capitals, not the ink, so letters of a line
            // share their colours at equal heights.
            parts.Add(new Part(glyphs, sameColor.Key, line.Baseline - layout.CapHeight, line.Baseline, ink));
            Area = Union(Area, ink);
        }
    }

    /// <summary>Returns what the glyphs cover.</summary>
    SKRect AddRun(SKTextBlobBuilder builder, FontFace face, PlacedGlyph[] glyphs, TextLine line)
    {
        using var font = face.At(size);
        var ids = Array.ConvertAll(glyphs, glyph => glyph.Id);
        var ink = SKRect.Empty;
        if (radius == 0)
        {
            builder.AddPositionedRun(
                ids, font, Array.ConvertAll(glyphs, glyph => new SKPoint(line.Left + glyph.X, line.Baseline + glyph.Y)));
            foreach (var glyph in glyphs) ink = Union(ink, Ink(glyph, line.Left + glyph.X, line.Baseline + glyph.Y));
            return ink;
        }

        var places = Array.ConvertAll(glyphs, glyph => OnCircle(glyph, line));
        builder.AddRotationScaleRun(ids, font, places);
        // The ink box is taken at the origin and then turned and moved by the same matrix as its
        // glyph.
        for (var i = 0; i < glyphs.Length; i++) ink = Union(ink, places[i].ToMatrix().MapRect(Ink(glyphs[i], 0, 0)));
        return ink;
    }

    SKRotationScaleMatrix OnCircle(PlacedGlyph glyph, TextLine line)
    {
        // The distance along the line becomes an arc, measured at the glyph's middle so that it
        // turns about its centre. With radius 200, baseline 20 and a middle at 100, the angle is
        // 0.5 and the distance 180, which puts it near (86, 42). AddRun keeps radius 0 away from
        // this division.
        float half = glyph.Advance / 2, angle = (line.Left + glyph.X + half) / radius;
        var distance = radius - line.Baseline - glyph.Y;
        return SKRotationScaleMatrix.Create(
            1, angle, MathF.Sin(angle) * distance, radius - (MathF.Cos(angle) * distance), half, 0);
    }

    SKRect Ink(PlacedGlyph glyph, float x, float y)
    {
        var ink = glyph.Face.Ink(glyph.Id);
        return new SKRect(x + (ink.Left * size), y + (ink.Top * size), x + (ink.Right * size), y + (ink.Bottom * size));
    }

    /// <summary>A space covers nothing.</summary>
    static SKRect Union(SKRect first, SKRect second) =>
        second.Width <= 0 ? first : first.Width <= 0 ? second : SKRect.Union(first, second);

    /// <summary>Glyphs of one line and one colour.</summary>
    readonly record struct Part(SKTextBlob Glyphs, SKColor? Color, float Top, float Baseline, SKRect Ink);
}
