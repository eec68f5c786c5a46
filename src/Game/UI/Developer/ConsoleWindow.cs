/*
 * Lists a queue of log lines that its owner goes on filling, and builds all labels anew when
 * OnUpdate finds another count or another last line.
 */
namespace Velmora.Game.UI;

/// <summary>What the game logged last, the newest on top.</summary>
sealed class ConsoleWindow : ScrollView
{
    const int LongestLine = 600;

    readonly Queue<LogLine> lines;
    LogLine? newest;
    /// <summary>
    /// No queue has this count, so the first update builds the list even from an empty one.
    /// </summary>
    int count = -1;

    public ConsoleWindow(Queue<LogLine> lines) => this.lines = lines;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A full queue that drops a line for each new one keeps its count, so the last line is
        // compared too. Last would throw on an empty queue, hence the check for 0.
        if (count == lines.Count && (count == 0 || newest == lines.Last())) return;
        (count, newest) = (lines.Count, lines.LastOrDefault());
        Show();
    }

    void Show()
    {
        Content.DestroyChildren();
        var y = 0f;
        foreach (var line in lines.Reverse())
        {
            var text = line.Text.Length > LongestLine ? line.Text[..LongestLine] + "…" : line.Text;
            var color = line.Level switch { LogLevel.Error => "FF9A9A", LogLevel.Warning => "FFE08A", _ => "D8CCE8" };
            var label = new RichText(TextLook.Plain(Palette.Hex(color)), 26)
            {
                Reading = true, FontLanguage = "en", HasTags = false, Text = text, Align = TextAlign.Left,
            };
            var height = label.HeightAt(Width);
            label.Size = new(Width, height);
            label.Anchor = Anchors.Top;
            // Y is the label's middle: heights of 30 and 60 give -15 and -70, and a content 110
            // high.
            label.Y = y - height / 2;
            y -= height + 10;
            Content.Add(label);
        }
        Content.Size = new(Width, -y);
    }
}
