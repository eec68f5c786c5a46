namespace Velmora.Game.Kitchen;

/// <summary>A tip over a level that stands still meanwhile. After a second the next touch closes it.</summary>
public sealed class LevelGuide : Node, IPressable
{
    const float ReadingSeconds = 1;

    /// <summary>Above the dishes that are still safe, and below the red line.</summary>
    const float BetweenLines = BeltView.ZeroY + (Belt.WarningLine + Belt.FailureLine + Belt.RowHeight) / 2;

    readonly Action closed;
    readonly RichTextLocalize tapText;
    bool canClose;

    /// <param name="lit">The part that it speaks of: its middle, and its size. Null where everything stays in sight.</param>
    public LevelGuide(string term, (float Y, Vector2 Size)? lit, float tipY, Action closed)
    {
        this.closed = closed;
        (Stretch, TakesTaps) = (true, true);
        if (lit is { } part) Add(new HoleMask { BlocksTaps = false }).SetHole(new Vector2(0, part.Y), part.Size, radius: 50);
        var tip = Add(new GuideTipBox());
        tip.SetText(term);
        (tip.Y, tip.Active, tip.Scale) = (tipY, true, 0.5f);
        tip.ScaleTo(1, 0.3f).SetEase(Ease.OutBack);
        tapText = new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 50) { Size = new(800, 70), Alpha = 0 };
        if (lit == null) Add(tapText).Y = BetweenLines;
        else (tip.Add(tapText).Anchor, tapText.Y) = (Anchors.Bottom, -70);
        Tween.Delay(ReadingSeconds, () => (canClose, tapText.Alpha) = (true, 1), this);
    }

    /// <summary>Also beside the screen, in a wide window.</summary>
    public override bool Covers(Vector2 point) => true;

    public void OnPress(Pointer pointer)
    {
        if (!canClose) return;
        Destroy();
        closed();
    }
}
