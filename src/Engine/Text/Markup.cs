/*
 * Separates a text from its tags in one pass, so that layout sees only what is shown. Read notes
 * each colour as a span over the cleaned text, and ColorAt looks it up by those same positions. In
 * the example below the span runs from 4 to 5.
 */
namespace Velmora.Engine;

/// <summary>A text with its colour tags taken out: "Win <c>&lt;color=#217F02&gt;</c>5<c>&lt;/color&gt;</c> stars".</summary>
sealed record Markup(string Text, IReadOnlyList<ColorSpan> Colors)
{
    /// <summary>Only known tags are tags: a player may be called "&lt;3".</summary>
    public static Markup Read(string source)
    {
        if (!source.Contains('<')) return new Markup(source, []);

        var text = new System.Text.StringBuilder(source.Length);
        var spans = new List<ColorSpan>();
        var open = new Stack<(int Start, SKColor Color)>();
        for (var i = 0; i < source.Length; i++)
        {
            var end = source[i] == '<' ? source.IndexOf('>', i) : -1;
            var tag = end < 0 ? "" : source[(i + 1)..end];
            if (tag.StartsWith("color=", StringComparison.OrdinalIgnoreCase) && SKColor.TryParse(tag[6..].Trim('"'), out var color))
                open.Push((text.Length, color));
            else if (tag.Equals("/color", StringComparison.OrdinalIgnoreCase))
                Close();
            else if (tag is "br")
                text.Append('\n');
            else if (tag is not ("b" or "/b" or "i" or "/i"))
            {
                // Plain characters land here, and so does the "<" of an unknown tag. Only that one
                // sign is copied, so in "1 <3<br>" the tag "3<br" is refused, but the "<br>"
                // inside it is still read.
                text.Append(source[i]);
                continue;
            }
            i = end;
        }
        while (open.Count > 0) Close();
        return new Markup(text.ToString(), spans);

        void Close()
        {
            // A closing tag without an opening one vanishes and adds no span.
            if (!open.TryPop(out var tag)) return;
            // an inner colour closes first and holds over the outer one
            if (text.Length > tag.Start) spans.Add(new ColorSpan(tag.Start, text.Length, tag.Color));
        }
    }

    public SKColor? ColorAt(int character)
    {
        foreach (var span in Colors)
        {
            if (character >= span.Start && character < span.End) return span.Color;
        }
        return null;
    }
}

record struct ColorSpan(int Start, int End, SKColor Color);
