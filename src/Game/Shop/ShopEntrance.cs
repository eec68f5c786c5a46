namespace Velmora.Game.Shop;

/// <summary>An offer's button on the map. A purchase may bring it or take it away at any time.</summary>
public abstract class ShopEntrance(string picture, Skin skin) : EntranceUIForm(picture, skin)
{
    /// <summary>Shows what holds now; only asked while it is on the map.</summary>
    public abstract void Refresh();

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        ShowOrHide();
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnRelease();
    }

    /// <summary>While steps of the map wait, a pack would come between them.</summary>
    protected static void OpenPack(string form)
    {
        if (GameManager.Process.Count == 0) GameManager.UI.ShowUIForm(form);
    }

    protected void Hide() => Active = false;

    void ShowOrHide()
    {
        Active = IsOnMap;
        if (Active) Refresh();
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is CommonEventArgs { Type: CommonEventType.IsRemovePopupAds or CommonEventType.RefreshPiggyBank }) ShowOrHide();
    }
}
