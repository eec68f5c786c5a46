namespace Velmora.Game.Kitchen;

/// <summary>A page of either kitchen. The back key does what its own close does, and nothing while it is on its way out.</summary>
public abstract class KitchenPopup(KitchenManagerBase manager) : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    protected KitchenManagerBase Manager => manager;

    protected KitchenKind Kind => manager.Kind;

    /// <summary>It leaves to make way for another page of the kitchen, which takes over the map's step and the music.</summary>
    protected bool IsHandingOver { get; set; }

    /// <summary>The map waits while this page is open.</summary>
    protected virtual bool HoldsMapStep => false;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (Interactable, IsHandingOver) = (true, false);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        this.KillTweens();
        base.OnHide(hideSuccessAction, userData);
        if (HoldsMapStep && !IsHandingOver) manager.EndSteps();
    }

    public override void OnClose() => HideSelf();

    public virtual void OnEscapeBtnClicked()
    {
        if (Interactable) OnClose();
    }

    protected void Open(KitchenPage page) => GameManager.UI.ShowUIForm(Kind.Form(page));

    /// <summary>This page stays until the next one is there, so that nothing else shows in between.</summary>
    protected void HandOver(KitchenPage page, Action? shown = null, object? userData = null)
    {
        Interactable = false;
        GameManager.UI.ShowUIForm(Kind.Form(page), _ =>
        {
            IsHandingOver = true;
            HideSelf();
            shown?.Invoke();
        }, HideSelf, userData);
    }

    protected PopupWindow Window(float height, string title) => new(960, height, title, Kind.Velvet);

    protected static RichTextLocalize Words(string term, float y, float height = 170) =>
        new(term, TextLooks.Reading, 48) { Y = y, Size = new(780, height), Reading = true };
}
