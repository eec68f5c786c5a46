namespace Velmora.Game.Kitchen;

/// <summary>Explains one part of a level that stands still meanwhile. After a second the next touch closes it.</summary>
public sealed class LevelGuide : Node, IPressable
{
    const float ReadingSeconds = 1;

    readonly Action closed;
    readonly RichTextLocalize tapText;
    bool canClose;

    /// <param name="lit">The part that it speaks of: its middle, and its size.</param>
    public LevelGuide(string term, (float Y, Vector2 Size) lit, float tipY, Action closed)
    {
        this.closed = closed;
        (Stretch, TakesTaps) = (true, true);
        var dark = Add(new HoleMask { BlocksTaps = false });
        dark.SetHole(new Vector2(0, lit.Y), lit.Size, radius: 50);
        Tip = Add(new GuideTipBox());
        Tip.SetText(term);
        (Tip.Y, Tip.Active, Tip.Scale) = (tipY, true, 0.5f);
        Tip.ScaleTo(1, 0.3f).SetEase(Ease.OutBack);
        tapText = Tip.Add(new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 50)
        {
            Anchor = Anchors.Bottom, Y = -70, Size = new(800, 70), Alpha = 0,
        });
        Tween.Delay(ReadingSeconds, () => (canClose, tapText.Alpha) = (true, 1), this);
    }

    GuideTipBox Tip { get; }

    public void OnPress(Pointer pointer)
    {
        if (!canClose) return;
        Destroy();
        closed();
    }
}
