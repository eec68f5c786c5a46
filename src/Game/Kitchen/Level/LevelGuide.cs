namespace Velmora.Game.Kitchen;

/// <summary>Explains one part of a level that stands still meanwhile. After a second the next touch closes it.</summary>
public sealed class LevelGuide : Node, IPressable
{
    const float ReadingSeconds = 1, LingeringSeconds = 2;

    /// <summary>Above the dishes that are still safe, and below the red line.</summary>
    const float BetweenLines = BeltView.ZeroY + (Belt.WarningLine + Belt.FailureLine + Belt.RowHeight) / 2;

    readonly bool isInRush;
    readonly Action<IReadOnlyList<Vector2>> closed;
    readonly GuideTipBox tip;
    readonly RichTextLocalize tapText;
    readonly List<Vector2> touches = [];
    bool canClose;

    /// <param name="lit">The part that it speaks of: its middle, and its size. Null in the rush, where everything stays in sight.</param>
    /// <param name="closed">Hears of the touches in the rush: they were meant for the belt, and none of them may be lost.</param>
    public LevelGuide(string term, (float Y, Vector2 Size)? lit, float tipY, Action<IReadOnlyList<Vector2>> closed)
    {
        (this.closed, isInRush) = (closed, lit == null);
        (Stretch, TakesTaps) = (true, true);
        if (lit is { } part) Add(new HoleMask { BlocksTaps = false }).SetHole(new Vector2(0, part.Y), part.Size, radius: 50);
        tip = Add(new GuideTipBox());
        tip.SetText(term);
        (tip.Y, tip.Active, tip.Scale) = (tipY, true, 0.5f);
        tip.ScaleTo(1, 0.3f).SetEase(Ease.OutBack);
        tapText = new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 50) { Size = new(800, 70), Alpha = 0 };
        if (isInRush) Add(tapText).Y = BetweenLines;
        else (tip.Add(tapText).Anchor, tapText.Y) = (Anchors.Bottom, -70);
        Tween.Delay(ReadingSeconds, () =>
        {
            (canClose, tapText.Alpha) = (true, 1);
            if (touches.Count > 0) Close();
        }, this);
    }

    public void OnPress(Pointer pointer)
    {
        if (isInRush) touches.Add(pointer.Position);
        if (canClose) Close();
    }

    /// <summary>In the rush it can still be read for a while, and is in nobody's way.</summary>
    void Close()
    {
        TakesTaps = false;
        if (isInRush)
        {
            tapText.Active = false;
            Tween.Sequence(tip).Interval(LingeringSeconds).Append(tip.ScaleTo(0, 0.2f).SetEase(Ease.InBack)).OnComplete(Destroy);
        }
        else
        {
            Destroy();
        }
        closed(touches);
    }
}
