namespace Velmora.Album;

/// <summary>Whether a text has the room it takes: on the screen, in its clip, on its button, and beside other texts.</summary>
static class TextRoom
{
    /// <summary>In canvas units: so little, nobody sees.</summary>
    const float Grace = 3;

    /// <summary>Plays one frame, to leave out the texts that are on their way in or out.</summary>
    public static RichText[] RestingTexts(StageDriver driver)
    {
        var before = driver.Stage.Root.Descendants().OfType<RichText>().Where(IsPlain).ToDictionary(text => text, BoxOf);
        driver.AdvanceFrames();
        return [.. before.Keys.Where(text => IsPlain(text) && BoxOf(text) == before[text])];
    }

    public static string? FaultOf(RichText text, RichText[] resting)
    {
        if (!resting.Contains(text)) return null;
        var lines = LinesOf(text);
        bool scrolls = false, isPinned = false;
        foreach (var around in text.SelfAndAncestors().Skip(1).TakeWhile(around => around is not ScrollView { Horizontal: true }))
        {
            scrolls |= around is ScrollView;
            isPinned |= around is Badge; // these sit on a button's edge
            var isFrame = around is Clip || around is ButtonFace && !isPinned || around.Parent == null;
            if (isFrame && lines.Any(line => Crosses(line, BoxOf(around), scrolls))) return $"crosses the edge of {around.Name}";
        }
        // texts of different parents may lie on different layers, as a guide over its page
        var other = resting.FirstOrDefault(other => other != text && other.Parent == text.Parent && Meet(lines, LinesOf(other)));
        return other == null ? null : $"runs into \"{other.Text}\"";
    }

    static bool IsPlain(RichText text) =>
        text is { ActiveInTree: true, LetterCount: > 0, CircleRadius: 0 }
        && text.SelfAndAncestors().All(node => node is { Alpha: > 0.9f, Rotation: 0 });

    static bool Crosses(SKRect line, SKRect box, bool scrolls) =>
        line.IntersectsWith(box) && !SKRect.Inflate(box, Grace, scrolls ? line.Height : Grace).Contains(line);

    static bool Meet(SKRect[] lines, SKRect[] others) =>
        lines.Any(line => others.Any(other => SKRect.Intersect(line, other) is { Width: > Grace, Height: > Grace }));

    static SKRect[] LinesOf(RichText text) => [.. text.LineBoxes.Select(line => OnCanvas(text, line))];

    static SKRect BoxOf(Node node) => OnCanvas(node, SKRect.Create(-node.Width / 2, -node.Height / 2, node.Width, node.Height));

    static SKRect OnCanvas(Node node, SKRect box)
    {
        var from = node.ToCanvas(node.BoxCenter + new Vector2(box.Left, -box.Top));
        var to = node.ToCanvas(node.BoxCenter + new Vector2(box.Right, -box.Bottom));
        return new SKRect(from.X, from.Y, to.X, to.Y).Standardized;
    }
}
