namespace Velmora.Game.UI;

/// <summary>A popup that swells into view. A newer one makes it vanish; it returns as it was.</summary>
public abstract class PopupMenuForm : UIForm
{
    /// <summary>The popup that blocks everything while something outside is under way; what lies below stays visible.</summary>
    const string LoadingForm = "LoadingMenu";

    protected PopupMenuForm() => UIType = UIFormType.PopupUI;

    /// <summary>The part that swells: by default the first child that isn't the dimmed backdrop.</summary>
    protected virtual Node? Body => Children.FirstOrDefault(child => child is not Backdrop);

    public override void OnReset()
    {
        Body?.KillTweens();
        base.OnReset();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        Active = !IsBehindAnother; // two may have been asked for at once
        if (IsAvailable)
        {
            base.OnShow(showSuccessAction, userData);
            return;
        }
        if (Body is { } body) SwellIn(body);
        showSuccessAction?.Invoke(this);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        OnReset();
        if (Body is { } body)
        {
            body.KillTweens();
            body.Scale = 1;
        }
        Active = false;
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnCover()
    {
        if (GameManager.UI.GetUIGroup(UIFormType.PopupUI)?.CurrentUIForm is { } current && current.GetType().Name != LoadingForm)
            Active = false;
        base.OnCover();
    }

    public override void OnReveal()
    {
        OnShow();
        base.OnReveal();
    }

    bool IsBehindAnother => UIGroup?.CurrentUIForm is { } current && current != this && current.GetType().Name != LoadingForm;

    /// <summary>Available when the last step begins.</summary>
    void SwellIn(Node body)
    {
        body.KillTweens();
        body.Scale = 1;
        body.ScaleTo(1.03f, 0.12f).OnComplete(() => body.ScaleTo(0.99f, 0.1f).OnComplete(() =>
        {
            body.ScaleTo(1, 0.1f);
            IsAvailable = true;
        }));
    }
}
