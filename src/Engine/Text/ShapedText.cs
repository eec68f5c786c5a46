using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Velmora.Engine;

/// <summary>A text as glyphs, for a size of 1. Making it is the slow part of drawing text, so it is kept.</summary>
sealed class ShapedText
{
    /// <summary>Stretches of one font and one direction, in reading order.</summary>
    public IReadOnlyList<GlyphRun> Runs { get; }

    public string Text { get; }

    /// <summary>The whole text runs from right to left.</summary>
    public bool RunsLeft { get; }

    public FontFace Face { get; }

    /// <summary>Element i: how wide everything before character i is.</summary>
    public float[] Edges { get; }

    /// <summary>Element i: how many letters, as a reader counts them, stand before character i.</summary>
    public int[] Letters { get; }

    public LineBreak[] Breaks { get; }

    /// <summary>Letters of these scripts hang together: no extra space may part them.</summary>
    public bool IsJoined { get; }

    public ShapedText(string text, string language, bool reading, FontBook fonts)
    {
        Text = text;
        RunsLeft = TextDirection.RunsLeft(text, language);
        Face = fonts.First(language, reading);
        Runs =
        [
            .. FontRuns.Split(text, language, reading, fonts, TextDirection.Levels(text, RunsLeft)).Select(run => Shape(run, language)),
        ];
        IsJoined = Runs.Any(run => run.Script == Script.Arabic || run.Script == Script.Devanagari);
        Breaks = LineBreaks.Find(text);
        (Edges, Letters) = Measure();
    }

    GlyphRun Shape(FontRun run, string language)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(Text, run.Start, run.End - run.Start);
        buffer.Direction = run.Level % 2 == 1 ? Direction.RightToLeft : Direction.LeftToRight;
        buffer.Script = run.Script;
        buffer.Language = new Language(language);
        run.Face.Shaper.Shape(buffer);

        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        var unit = run.Face.Scale / run.Face.UnitsPerEm;
        var glyphs = new Glyph[infos.Length];
        for (var i = 0; i < glyphs.Length; i++)
        {
            var place = positions[i];
            glyphs[i] = new Glyph(
                (ushort)infos[i].Codepoint, (int)infos[i].Cluster,
                place.XAdvance * unit, place.XOffset * unit, -place.YOffset * unit);
        }
        return new GlyphRun(run.Face, run.Script, run.Level, run.Start, run.End, glyphs);
    }

    (float[], int[]) Measure()
    {
        var widths = new float[Text.Length + 1];
        var starts = new bool[Text.Length + 1];
        foreach (var run in Runs)
        {
            foreach (var glyph in run.Glyphs)
            {
                widths[glyph.Character] += glyph.Advance;
                starts[glyph.Character] = true;
            }
        }

        var edges = new float[Text.Length + 1];
        var letters = new int[Text.Length + 1];
        for (var i = 0; i < Text.Length; i++)
        {
            edges[i + 1] = edges[i] + widths[i];
            letters[i + 1] = letters[i] + (starts[i] ? 1 : 0);
        }
        return (edges, letters);
    }
}

/// <summary>A glyph and the first character it stands for.</summary>
record struct Glyph(ushort Id, int Character, float Advance, float X, float Y);

sealed record GlyphRun(FontFace Face, Script Script, byte Level, int Start, int End, Glyph[] Glyphs);
