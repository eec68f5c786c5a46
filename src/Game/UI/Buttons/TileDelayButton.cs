namespace Velmora.Game.UI;

/// <summary>
/// The button under a tile of the puzzle: pressed, it lifts off the board and hovers, unless another way to move was chosen;
/// released, it wobbles back.
/// </summary>
public class TileDelayButton : DelayButton
{
    const float LiftedScale = 1.3f, HoverSeconds = 4;

    /// <summary>How far beyond the tile a finger may slip and still mean it.</summary>
    const float Grip = 1.6f;

    /// <summary>Between these a released tile settles, each axis at its own pace.</summary>
    const float ShortestSettling = 0.12f, LongestSettling = 0.36f;

    Vector2 restPosition;
    int restIndex = -1;

    public TileDelayButton() => BtnAnimType = BtnAnimType.Big;

    /// <summary>A pressed tile is drawn above its neighbours.</summary>
    public bool IsRecordSiblingIndex { get; set; }

    /// <summary>Neither moves, comes forward nor clicks.</summary>
    public bool DisableAnim { get; set; }

    public bool DisableButtonAnim { get; set; }

    public override bool Covers(Vector2 point) => base.Covers(restIndex >= 0 ? point / Grip : point);

    public override void OnPress(Pointer pointer)
    {
        base.OnPress(pointer);
        if (!Interactable || !IsRecordSiblingIndex || DisableAnim) return;
        restIndex = SiblingIndex;
        SiblingIndex = int.MaxValue;
    }

    public override void OnRelease(Pointer pointer)
    {
        base.OnRelease(pointer);
        if (restIndex >= 0 && Interactable) SiblingIndex = restIndex;
        restIndex = -1;
    }

    public override void OnClick(Pointer pointer)
    {
        if (Interactable && !DisableAnim && !DisableButtonAnim) Settle();
        base.OnClick(pointer);
    }

    protected override bool IsSilent => DisableAnim;

    protected override void OnDisable() => restIndex = -1;

    protected override void ShowButtonAnimate(bool hover)
    {
        if (DisableAnim || DisableButtonAnim) return;
        if (!hover)
        {
            Settle();
            return;
        }
        Body.KillTweens();
        restPosition = Body.Position;
        if (BtnAnimType == BtnAnimType.Big) Lift();
        else base.ShowButtonAnimate(hover: true);
    }

    void Lift()
    {
        Body.ScaleTo(1.4f, 0.2f).SetEase(Ease.OutSine).OnComplete(() =>
            Body.ScaleTo(LiftedScale, 0.05f).SetEase(Ease.OutSine).OnComplete(() =>
            {
                // up and gently back, as a leaf on water
                Body.MoveYTo(restPosition.Y + 24, HoverSeconds / 2).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
                Body.RotateTo(6, HoverSeconds / 2).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
            }));
    }

    void Settle()
    {
        Body.KillTweens();
        Body.Position = restPosition;
        Body.RotateTo(0, 0.1f);
        var random = Stage.Current.Random;
        float first = random.Float(ShortestSettling, LongestSettling), second = random.Float(ShortestSettling, LongestSettling);
        Vector2 from = Body.ScaleXY, way = Vector2.One - from;
        Tween.Value(0, 1, first, share => Body.ScaleX = from.X + way.X * share, Body).SetEase(Ease.OutBack);
        Tween.Value(0, 1, second, share => Body.ScaleY = from.Y + way.Y * share, Body).SetEase(Ease.OutBack);
    }
}
