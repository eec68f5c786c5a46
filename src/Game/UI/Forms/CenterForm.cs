namespace Velmora.Game.UI;

/// <summary>A full-screen form. A newer one hides it; it comes back shown, but not initialised anew.</summary>
public abstract class CenterForm : UIForm
{
    protected CenterForm() => UIType = UIFormType.CenterUI;

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        OnReset();
        Active = false;
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnCover()
    {
        if (GameManager.UI.GetUIGroup(UIFormType.CenterUI)?.CurrentUIForm != null)
        {
            Active = false;
            OnHide();
        }
        base.OnCover();
    }

    public override void OnReveal()
    {
        Active = true;
        OnShow();
        base.OnReveal();
    }
}
