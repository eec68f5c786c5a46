using Velmora.Game.Map;

namespace Velmora.Game.UI;

/// <summary>
/// The way into a feature: its button on the map. A feature that needs the network says so while there is none, and its button
/// comes back by itself; a locked one tells which level opens it. It alone decides whether it is seen: what happens to the
/// screen around it changes nothing, except that it takes no taps from a pause to the resume.
/// </summary>
public abstract class EntranceUIForm(string picture, Skin skin) : MapButtonForm(picture, skin)
{
    const float SecondsBetweenChecks = 1;

    enum Binding { None, Free, Online, Offline }

    Binding binding;
    float refreshTimer;

    /// <summary>The feature needs the network.</summary>
    protected virtual bool OfflineAffected => false;

    /// <summary>It reaches what it needs.</summary>
    protected virtual bool IsConnected => Outside.Network.IsReachable;

    public bool IsLocked { get; private set; }

    /// <summary>Opens the feature.</summary>
    public abstract override void OnButtonClick();

    /// <summary>The network has gone.</summary>
    protected virtual void OnOffline() { }

    /// <summary>The network is there, or has come back.</summary>
    protected virtual void OnOnline() { }

    public virtual void OnLocked() => IsLocked = true;

    public virtual void OnUnlocked() => IsLocked = false;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        RefreshButtonStatus();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (!OfflineAffected) return;
        if (refreshTimer < SecondsBetweenChecks)
        {
            refreshTimer += elapseSeconds;
            return;
        }
        refreshTimer = 0;
        RefreshButtonStatus();
    }

    public override void OnPause()
    {
        base.OnPause();
        Interactable = false;
    }

    public override void OnResume()
    {
        Interactable = true;
        base.OnResume();
    }

    /// <summary>It keeps its place among its siblings.</summary>
    public override void OnDepthChanged(int uiGroupDepth, int depthInUIGroup) { }

    protected void ShowUnlockPromptBox(int unlockLevel) => Hud?.ShowUnlockPromptBox(unlockLevel, UIType, CanvasPosition);

    protected void HideUnlockPromptBox() => Hud?.HideUnlockPromptBox();

    static MapTopPanelManager? Hud => GameManager.UI.GetUIForm<MapTopPanelManager>() is { ActiveInTree: true } hud ? hud : null;

    /// <summary>Binds the button to what a tap means now; the hooks hear only of changes.</summary>
    void RefreshButtonStatus()
    {
        var isRestricted = OfflineAffected && GameManager.Firebase.GetBool(Constant.RemoteConfig.Enable_Offline_Restrictions, true);
        var now = !isRestricted ? Binding.Free : IsConnected ? Binding.Online : Binding.Offline;
        if (binding == now) return;
        var wasOffline = binding == Binding.Offline;
        binding = now;
        EntranceBtn.OnInit(now switch
        {
            Binding.Free => OnButtonClick,
            Binding.Online => OnNormalButtonClick,
            _ => OnOfflineButtonClick,
        });
        ShowOffline(now == Binding.Offline);
        if (now == Binding.Offline) OnOffline();
        else if (now == Binding.Online || wasOffline) OnOnline();
    }

    void OnNormalButtonClick()
    {
        if (IsConnected)
        {
            OnButtonClick();
            return;
        }
        RefreshButtonStatus();
        AskForConnection();
    }

    void OnOfflineButtonClick()
    {
        if (!IsConnected)
        {
            AskForConnection();
            return;
        }
        RefreshButtonStatus();
        OnButtonClick();
    }

    static void AskForConnection() => GameManager.UI.ShowWeakHint("PersonRank.Please check your internet connection", Vector2.Zero);
}
