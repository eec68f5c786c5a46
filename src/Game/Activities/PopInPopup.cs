namespace Velmora.Game.Activities;

/// <summary>A popup without a window: its parts pop in one after another, and once the last stands, a tap anywhere closes it.</summary>
public abstract class PopInPopup : PopupMenuForm, IPressable, ICustomOnEscapeBtnClicked
{
    const float Stagger = 0.2f, SwingSeconds = 0.25f;

    protected PopInPopup() => TakesTaps = true;

    protected Backdrop Dark { get; } = new() { Color = Palette.DeepNight.WithAlpha(232), HidesFoot = true, TakesTaps = false };

    /// <summary>In the order they appear.</summary>
    protected abstract IReadOnlyList<Node> Parts { get; }

    protected bool IsAnimFinish { get; set; }

    protected override Node? Body => null;

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        if (!IsAvailable) PopIn();
        IsAvailable = true;
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnReset()
    {
        this.KillTweens();
        IsAnimFinish = IsAvailable = false; // asked for again while it is open, it pops in anew
        base.OnReset();
    }

    public sealed override void OnClose()
    {
        if (IsAnimFinish) Leave();
    }

    public void OnClick(Pointer pointer) => OnClose();

    public void OnEscapeBtnClicked() => OnClose();

    /// <summary>What the closing tap does.</summary>
    protected virtual void Leave() => HideSelf();

    void PopIn()
    {
        var show = Tween.Sequence(this);
        foreach (var (i, part) in Parts.Index())
        {
            part.Scale = 0;
            show.Insert(i * Stagger, part.ScaleTo(1.1f, SwingSeconds));
            show.Insert(i * Stagger + SwingSeconds, part.ScaleTo(1, SwingSeconds));
        }
        show.OnComplete(() => IsAnimFinish = true);
    }
}
