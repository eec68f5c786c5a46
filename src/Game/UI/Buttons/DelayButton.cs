namespace Velmora.Game.UI;

/// <summary>How a button moves under the finger.</summary>
public enum BtnAnimType { Small, Big, None }

/// <summary>
/// The common button: it gives way under the finger, and acts a moment after the tap, ignoring a second one until then.
/// Its children are its looks.
/// </summary>
public class DelayButton : Node, IPressable
{
    const float PressSeconds = 0.1f;

    Node? body;
    Tween? waiting;
    bool isHeld;

    public DelayButton() => TakesTaps = true;

    /// <summary>The one thing that a tap does.</summary>
    public Action? Clicked { get; set; }

    /// <summary>The click lock, and the delay of the action; 0 acts within the tap itself.</summary>
    public float DelayTime { get; set; } = 0.05f;

    public string Sound { get; set; } = TapFeedback.ClickSound;

    /// <summary>Can't be taken back: it costs something, takes the time of an advert or gives something up.</summary>
    public bool IsFinal { get; set; }

    public BtnAnimType BtnAnimType { get; set; }

    /// <summary>The part that moves; by default the whole button.</summary>
    public Node Body { get => body ?? this; set => body = value; }

    public virtual void OnInit(Action? onClickCall) => Clicked = onClickCall;

    public virtual void OnReset()
    {
        Clicked = null;
        waiting?.Kill();
        isHeld = false;
        Body.KillTweens();
        Body.Scale = 1;
        Interactable = true;
    }

    /// <summary>The back key's answer where a tap here would cost something: it only shows where that is done.</summary>
    public void ShowItself()
    {
        if (!this.IsMoving()) this.PunchScale(0.35f, 0.5f);
    }

    /// <summary>A button that shrinks under a finger at its edge doesn't slip away from it.</summary>
    public override bool Covers(Vector2 point) => base.Covers(isHeld ? point * Vector2.Min(ScaleXY, Vector2.One) : point);

    public virtual void OnPress(Pointer pointer)
    {
        isHeld = true;
        if (Interactable) ShowButtonAnimate(hover: true);
    }

    public virtual void OnRelease(Pointer pointer)
    {
        if (Interactable) ShowButtonAnimate(hover: false);
    }

    public virtual void OnClick(Pointer pointer)
    {
        if (!Interactable || waiting is { IsAlive: true }) return;
        if (DelayTime <= 0)
        {
            Act();
            return;
        }
        ShowButtonAnimate(hover: false);
        var spot = pointer.Position - CanvasPosition;
        waiting = Tween.Delay(DelayTime, () => ActIfReached(spot));
    }

    protected virtual bool IsSilent => false;

    protected virtual void ShowButtonAnimate(bool hover)
    {
        Body.KillTweens();
        if (!hover) Body.ScaleTo(1, PressSeconds);
        else if (BtnAnimType == BtnAnimType.Big) Body.ScaleTo(1.24f, PressSeconds).SetEase(Ease.OutBack);
        else if (BtnAnimType == BtnAnimType.Small) Body.ScaleTo(0.88f, PressSeconds);
    }

    /// <summary>Another button may have acted since the tap: then this one still does if a finger would still reach it.</summary>
    void ActIfReached(Vector2 spot)
    {
        if (GameManager.UI.IsAsyncLoading) waiting = Tween.Delay(0, () => ActIfReached(spot)); // the page may come to lie over it
        else if (Stage.Current.Input.Reaches(this, CanvasPosition + spot)) Act();
    }

    void Act()
    {
        isHeld = false;
        TapFeedback.Give(IsSilent ? "" : Sound);
        Clicked?.Invoke();
    }
}
