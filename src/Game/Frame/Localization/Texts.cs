namespace Velmora.Game.Frame;

/// <summary>The texts of one language by term, read from its folder: a line is a term, a tab and its text.</summary>
public sealed class Texts
{
    readonly Dictionary<string, string> texts = [];

    public int Count => texts.Count;

    public static Texts Read(Assets assets, string code)
    {
        var read = new Texts();
        foreach (var name in assets.List($"texts/{code}").Order(StringComparer.Ordinal)) read.Add(assets.ReadText(name) ?? "");
        return read;
    }

    public string? Find(string term) => texts.GetValueOrDefault(term);

    /// <summary>Other terms begin as this one does: it is a term too, not a text that shows as it is.</summary>
    public bool KnowsKindOf(string term)
    {
        var kind = term.AsSpan(0, term.IndexOf('.') + 1);
        if (kind.Length < 2 || kind.Contains(' ')) return false;
        foreach (var known in texts.Keys)
            if (known.AsSpan().StartsWith(kind, StringComparison.Ordinal)) return true;
        return false;
    }

    void Add(string lines)
    {
        foreach (var line in lines.AsSpan().EnumerateLines())
        {
            var tab = line.IndexOf('\t');
            if (tab > 0 && tab + 1 < line.Length) texts[line[..tab].ToString()] = line[(tab + 1)..].ToString().Replace("\\n", "\n");
        }
    }
}
