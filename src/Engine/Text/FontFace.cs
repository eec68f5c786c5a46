using HarfBuzzSharp;
using SkiaSharp.HarfBuzz;

namespace Velmora.Engine;

/// <summary>One font file, ready to shape and to draw. All measures are for a size of 1.</summary>
public sealed class FontFace
{
    const float MeasuringSize = 128;

    readonly Dictionary<ushort, SKRect> ink = [];
    readonly SKFont measuring;

    /// <summary>How large it is drawn beside the Latin fonts, so that all scripts look equally large.</summary>
    public float Scale { get; }

    /// <summary>The height of what stands on the line: capitals, or what a script has in their place.</summary>
    public float CapHeight { get; }

    /// <summary>From one line to the next.</summary>
    public float LineHeight { get; }

    internal SKTypeface Typeface { get; }

    internal Font Shaper { get; }

    internal int UnitsPerEm { get; }

    internal FontFace(SKTypeface typeface, Face face, float scale = 1, float capHeight = 0, float lineHeight = 1.1f)
    {
        Typeface = typeface;
        Scale = scale;
        LineHeight = lineHeight;
        UnitsPerEm = face.UnitsPerEm;
        Shaper = new Font(face);
        Shaper.SetScale(UnitsPerEm, UnitsPerEm);
        Shaper.SetFunctionsOpenType();
        measuring = At(MeasuringSize);
        CapHeight = scale * (capHeight > 0 ? capHeight
            : measuring.Metrics.CapHeight > 0 ? measuring.Metrics.CapHeight / MeasuringSize
            : 0.72f);
    }

    /// <summary>Null where the file is no font.</summary>
    internal static FontFace? FromFile(string path, FontRow row) =>
        SKTypeface.FromFile(path) is { } typeface
            ? new(typeface, FaceOf(typeface), row.Scale, row.CapHeight, row.LineHeight) { HasDigits = row.HasDigits }
            : null;

    internal static FontFace FromSystem(SKTypeface typeface) => new(typeface, FaceOf(typeface));

    /// <summary>From the typeface's own view of the file: a copy of a Chinese font would weigh 10 MB.</summary>
    static Face FaceOf(SKTypeface typeface)
    {
        using var blob = typeface.OpenStream(out var index).ToHarfBuzzBlob();
        return new Face(blob, index);
    }

    bool HasDigits { get; init; } = true;

    public bool Has(int character) => (HasDigits || character is < '0' or > '9') && measuring.GetGlyph(character) != 0;

    internal SKFont At(float size) =>
        new(Typeface, size * Scale) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    /// <summary>What the glyph covers, y down from the line it stands on.</summary>
    internal SKRect Ink(ushort glyph)
    {
        if (ink.TryGetValue(glyph, out var known)) return known;
        measuring.GetGlyphWidths([glyph], out var bounds);
        var box = bounds[0];
        return ink[glyph] = new SKRect(
            box.Left / MeasuringSize, box.Top / MeasuringSize, box.Right / MeasuringSize, box.Bottom / MeasuringSize);
    }
}
