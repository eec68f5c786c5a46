namespace Velmora.Game;

/// <summary>
/// The button under a tile of the puzzle: pressed, it lifts off the board and hovers; released, it wobbles back.
/// </summary>
public class TileDelayButton : Node, IPressable
{
    const float LiftedScale = 1.3f, HoverSeconds = 4;

    /// <summary>Between these a released tile settles, each axis at its own pace.</summary>
    const float ShortestSettling = 0.12f, LongestSettling = 0.36f;

    Node? body;
    Vector2 restPosition;
    int restIndex = -1;

    public TileDelayButton() => TakesTaps = true;

    public Action? Clicked { get; set; }

    public float DelayTime { get; set; } = 0.05f;

    public string Sound { get; set; } = TapFeedback.ClickSound;

    public BtnAnimType BtnAnimType { get; set; }

    public Node Body { get => body ?? this; set => body = value; }

    /// <summary>A pressed tile is drawn above its neighbours.</summary>
    public bool IsRecordSiblingIndex { get; set; }

    /// <summary>Neither movement nor sound.</summary>
    public bool DisableAnim { get; set; }

    public bool DisableButtonAnim { get; set; }

    public void OnInit(Action? onClickCall) => Clicked = onClickCall;

    public void OnReset()
    {
        Clicked = null;
        Body.KillTweens();
        Body.Scale = 1;
        Interactable = true;
    }

    public void OnPress(Pointer pointer)
    {
        if (!Interactable) return;
        if (!DisableButtonAnim) ShowButtonAnimate(hover: true, isClick: false);
        if (!IsRecordSiblingIndex || DisableAnim) return;
        restIndex = SiblingIndex;
        SiblingIndex = int.MaxValue;
    }

    public void OnRelease(Pointer pointer)
    {
        if (!Interactable) return;
        if (!DisableButtonAnim) ShowButtonAnimate(hover: false, isClick: false);
        if (restIndex >= 0) SiblingIndex = restIndex;
        restIndex = -1;
    }

    public void OnClick(Pointer pointer)
    {
        if (!Interactable) return;
        if (!DisableButtonAnim) ShowButtonAnimate(hover: false, isClick: true);
        if (DelayTime <= 0)
        {
            Act();
            return;
        }
        Interactable = false;
        Run(ActLater());
    }

    System.Collections.IEnumerator ActLater()
    {
        yield return Wait.Unscaled(DelayTime);
        Interactable = true;
        Act();
    }

    void Act()
    {
        TapFeedback.Give(DisableAnim ? "" : Sound);
        Clicked?.Invoke();
    }

    void ShowButtonAnimate(bool hover, bool isClick)
    {
        if (DisableAnim) return;
        Body.KillTweens();
        if (!hover) Settle(isClick);
        else if (BtnAnimType == BtnAnimType.Big) Lift();
        else if (BtnAnimType == BtnAnimType.Small) Body.ScaleTo(0.88f, 0.1f);
    }

    void Lift()
    {
        restPosition = Body.Position;
        Body.ScaleTo(1.4f, 0.2f).SetEase(Ease.OutSine).OnComplete(() =>
            Body.ScaleTo(LiftedScale, 0.05f).SetEase(Ease.OutSine).OnComplete(() =>
            {
                // up and gently back, as a leaf on water
                Body.MoveYTo(restPosition.Y + 24, HoverSeconds / 2).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
                Body.RotateTo(6, HoverSeconds / 2).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
            }));
    }

    void Settle(bool isClick)
    {
        var random = Stage.Current.Random;
        float first = random.Float(ShortestSettling, LongestSettling), second = random.Float(ShortestSettling, LongestSettling);
        if (BtnAnimType == BtnAnimType.Big) Body.Position = restPosition;
        Vector2 from = Body.ScaleXY, way = Vector2.One - from;
        Tween.Value(0, 1, first, share => Body.ScaleX = from.X + way.X * share, Body).SetEase(Ease.OutBack);
        Tween.Value(0, 1, second, share => Body.ScaleY = from.Y + way.Y * share, Body).SetEase(Ease.OutBack);
        if (!isClick && BtnAnimType == BtnAnimType.Big) Body.RotateTo(0, 0.1f);
    }
}
