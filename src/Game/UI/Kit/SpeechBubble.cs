/*
 * Sizes a bubble around its words instead of taking a fixed box. Setting Text or enabling the node
 * calls Fit, which measures the words, limits their width, asks for the height at that width and
 * then sizes the bubble. A new Tail repaints without measuring.
 */
namespace Velmora.Game.UI;

/// <summary>Words that point at what they are about. As high as its text needs; short text makes it narrower.</summary>
public sealed class SpeechBubble : KitPart
{
    const float Padding = 40;

    readonly RichTextLocalize words;
    readonly float largestWidth;
    BubbleTail tail;

    public SpeechBubble(string text = "", float width = 560, BubbleTail tail = BubbleTail.Bottom)
    {
        largestWidth = width;
        this.tail = tail;
        words = Add(new RichTextLocalize { Look = TextLooks.Reading, FontSize = 44, Reading = true });
        Text = text;
    }

    public BubbleTail Tail { get => tail; set => Change(ref tail, value); }

    public string Text
    {
        get => words.Term;
        set
        {
            words.Term = value;
            Fit();
        }
    }

    protected override float Reach => 60;

    protected override bool PointsAside => true;

    protected override object LookKey => (typeof(SpeechBubble), tail);

    protected override void Paint(SKCanvas canvas) => canvas.Bubble(Box, tail);

    protected override void OnEnable() => Fit();

    void Fit()
    {
        // Without words the bubble keeps the size it had.
        if (words.Text == "") return;
        // With the default width of 560 the words get at most 480. Words that want 300 get 304 and
        // a bubble of 384, while very short ones still get one of 180.
        var width = MathF.Min(words.PreferredSize.X + 4, largestWidth - Padding * 2);
        var height = words.HeightAt(width);
        words.Size = new(width, height);
        Size = new(MathF.Max(width + Padding * 2, 180), height + Padding * 1.5f);
    }
}
