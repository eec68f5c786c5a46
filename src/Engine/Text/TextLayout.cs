namespace Velmora.Engine;

/// <summary>A text broken into lines and fitted to its box. Glyphs are placed with y down from the middle of the box.</summary>
sealed class TextLayout
{
    /// <summary>
    /// Text shrinks in such steps until it fits.
    /// Labels become one line of at least 70 % before they wrap, because two lines need more height.
    /// </summary>
    const float ShrinkStep = 0.97f;
    const float SmallestScale = 0.25f;

    readonly ShapedText text;
    readonly TextFormat format;
    readonly float spacing, outline;

    /// <summary>What the letters are drawn at, after shrinking.</summary>
    public float Size { get; }

    public IReadOnlyList<TextLine> Lines { get; }

    public float Width { get; }

    public float Height => ((Lines.Count - 1) * LineHeight) + (text.Face.LineHeight * Size);

    public int LetterCount => text.Letters[^1];

    public float CapHeight => text.Face.CapHeight * Size;

    /// <param name="outline">Lines are that much wider than their letters, as a part of the size.</param>
    public TextLayout(ShapedText text, TextFormat format, float outline = 0)
    {
        this.text = text;
        this.format = format;
        this.outline = outline;
        spacing = text.IsJoined ? 0 : format.LetterSpacing;
        var (scale, cuts) = Fit();
        Size = format.Size * scale;
        Width = (cuts.Max(WidthOf) + outline) * Size;
        Lines = [.. cuts.Select((cut, i) => Place(cut, i, cuts.Count))];
    }

    float LineHeight => text.Face.LineHeight * format.LineSpacing * Size;

    (float Scale, List<LineCut> Cuts) Fit()
    {
        if (format.Width <= 0 && format.Height <= 0) return (1, Cut(float.MaxValue, LineBreak.Yes));

        for (var scale = 1f; ; scale *= ShrinkStep)
        {
            var size = format.Size * scale;
            var limit = format.Width > 0 ? Math.Max(0, (format.Width / size) - outline) : float.MaxValue;
            var last = scale < SmallestScale;
            var cuts = Cut(format.Wrap || last ? limit : float.MaxValue, last ? LineBreak.No : LineBreak.InPhrase);
            if (last || Fits(cuts, limit, size)) return (scale, Balanced(cuts, limit));
        }
    }

    bool Fits(List<LineCut> cuts, float limit, float size)
    {
        // half a unit of grace: a box that was sized by this very text must hold it
        foreach (var cut in cuts)
        {
            if ((WidthOf(cut) - limit) * size > 0.5f) return false;
        }
        if (format.Height <= 0 || cuts.Count == 1) return format.Height <= 0 || text.Face.CapHeight * size <= format.Height;
        var height = ((cuts.Count - 1) * text.Face.LineHeight * format.LineSpacing) + 1;
        return height * size <= format.Height + 0.5f;
    }

    /// <summary>Centred lines look best when they are about equally long, or, in a text of phrases, one clause each.</summary>
    List<LineCut> Balanced(List<LineCut> cuts, float limit)
    {
        if (format.Align != TextAlign.Center || cuts.Count is < 2 or > 5 || limit == float.MaxValue) return cuts;
        if (CutAtClause(cuts, limit) is { } clauses) return clauses;
        float low = limit * 0.5f, high = limit;
        for (var i = 0; i < 6; i++)
        {
            var middle = (low + high) / 2;
            var tried = Cut(middle, LineBreak.Yes);
            if (tried.Count == cuts.Count && tried.All(cut => WidthOf(cut) <= middle)) (high, cuts) = (middle, tried);
            else low = middle;
        }
        return cuts;
    }

    /// <summary>The most even two lines that part where a clause ends; null if there are none.</summary>
    List<LineCut>? CutAtClause(List<LineCut> cuts, float limit)
    {
        if (cuts.Count != 2 || text.Text.Contains('\n')) return null;
        return LineBreaks.ClauseStarts(text.Text)
            .Where(start => text.Breaks[start] == LineBreak.Yes)
            .Select(start => new List<LineCut> { Trim(0, start), Trim(start, text.Text.Length) })
            .Where(lines => lines.Max(WidthOf) <= limit)
            .MinBy(lines => lines.Max(WidthOf));
    }

    /// <summary>Breaks into lines no wider than the limit; a single word may be wider, unless finer breaks are allowed.</summary>
    List<LineCut> Cut(float limit, LineBreak finest)
    {
        var cuts = new List<LineCut>();
        var source = text.Text;
        int start = 0, lastBreak = 0;
        for (var i = 1; i <= source.Length; i++)
        {
            var isEnd = i == source.Length || source[i] == '\n';
            if (!isEnd && text.Breaks[i] != LineBreak.Yes) continue;
            if (source[i - 1] == '\n')
            {
                cuts.Add(Trim(start, i - 1));
                start = lastBreak = i;
                continue;
            }
            if (lastBreak > start && WidthOf(Trim(start, i)) > limit) EndLine(lastBreak);
            while (finest < LineBreak.Yes && WidthOf(Trim(start, i)) > limit && BreakInside(start, i, limit, finest) is > 0 and var inside)
                EndLine(inside);
            lastBreak = i;
        }
        cuts.Add(Trim(start, source.Length));
        return cuts;

        void EndLine(int end)
        {
            cuts.Add(Trim(start, end));
            start = end;
        }
    }

    /// <summary>The last place up to the limit where a word may be torn, or 0.</summary>
    int BreakInside(int start, int end, float limit, LineBreak finest)
    {
        var place = 0;
        for (var i = start + 1; i < end; i++)
        {
            if (text.Breaks[i] < finest || text.Letters[i + 1] == text.Letters[i]) continue;
            if (place > 0 && WidthOf(start, i) > limit) break;
            place = i;
        }
        return place;
    }

    LineCut Trim(int start, int end)
    {
        while (end > start && char.IsWhiteSpace(text.Text[end - 1])) end--;
        return new LineCut(start, end);
    }

    float WidthOf(LineCut cut) => WidthOf(cut.Start, cut.End);

    float WidthOf(int start, int end) =>
        text.Edges[end] - text.Edges[start] + (Math.Max(0, text.Letters[end] - text.Letters[start] - 1) * spacing);

    TextLine Place(LineCut cut, int index, int count)
    {
        var width = WidthOf(cut) * Size;
        var room = format.Width > 0 ? format.Width : Width;
        // a paragraph that runs from right to left hangs on its right edge
        var align = format.Align == TextAlign.Left && text.RunsLeft && (count > 1 || format.Reading) ? TextAlign.Right : format.Align;
        var left = align switch
        {
            TextAlign.Left => (-room + (outline * Size)) / 2,
            TextAlign.Right => ((room - (outline * Size)) / 2) - width,
            _ => -width / 2,
        };
        return new TextLine(cut.Start, cut.End, left, Baseline(index, count), width);
    }

    /// <summary>What is centred is the block of capitals, so that a word sits in the middle of its button.</summary>
    float Baseline(int index, int count)
    {
        float cap = text.Face.CapHeight * Size, block = ((count - 1) * LineHeight) + cap;
        return cap - (block / 2) + (index * LineHeight);
    }

    /// <summary>The line's glyphs as they stand from left to right, with x from the line's left end.</summary>
    public IEnumerable<PlacedGlyph> GlyphsOf(TextLine line)
    {
        var x = 0f;
        foreach (var run in InVisualOrder(line))
        {
            for (var i = 0; i < run.Glyphs.Length; i++)
            {
                var glyph = run.Glyphs[i];
                if (glyph.Character < line.Start || glyph.Character >= line.End) continue;
                yield return new PlacedGlyph(
                    run.Face, glyph.Id, glyph.Character, x + (glyph.X * Size), glyph.Y * Size, glyph.Advance * Size);
                x += glyph.Advance * Size;
                var next = i + 1 < run.Glyphs.Length ? run.Glyphs[i + 1].Character : -1;
                if (next != glyph.Character) x += spacing * Size;
            }
        }
    }

    List<GlyphRun> InVisualOrder(TextLine line)
    {
        var runs = text.Runs.Where(run => run.Start < line.End && run.End > line.Start).ToList();
        if (runs.Count < 2) return runs;
        for (var level = runs.Max(run => run.Level); level > 0; level--)
        {
            for (var i = 0; i < runs.Count; i++)
            {
                var end = i;
                while (end < runs.Count && runs[end].Level >= level) end++;
                if (end > i) runs.Reverse(i, end - i);
                i = end;
            }
        }
        return runs;
    }

    /// <summary>How many letters stand before this character: what typing counts.</summary>
    public int LettersBefore(int character) => text.Letters[character];

    /// <summary>Where a caret before this character stands, in a text of one line.</summary>
    public float CaretAt(int character)
    {
        var line = Lines[0];
        var x = line.Left;
        foreach (var run in InVisualOrder(line))
        {
            if (character >= run.Start && character < run.End)
            {
                var inside = (text.Edges[character] - text.Edges[run.Start]) * Size;
                var width = (text.Edges[run.End] - text.Edges[run.Start]) * Size;
                return x + (run.Level % 2 == 1 ? width - inside : inside);
            }
            x += (text.Edges[run.End] - text.Edges[run.Start]) * Size;
        }
        return text.RunsLeft ? line.Left : line.Left + line.Width;
    }
}

record struct LineCut(int Start, int End);

/// <summary>Characters from Start up to End; Left and Baseline are measured from the middle of the box.</summary>
record struct TextLine(int Start, int End, float Left, float Baseline, float Width);

record struct PlacedGlyph(FontFace Face, ushort Id, int Character, float X, float Y, float Advance);
