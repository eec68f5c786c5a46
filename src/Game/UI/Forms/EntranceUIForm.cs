using System.Collections;
using Velmora.Game.Map;

namespace Velmora.Game.UI;

/// <summary>
/// The way into a feature: its button on the map. A feature that needs the network says so while there is none, and its button
/// comes back by itself; a locked one tells which level opens it. It alone decides whether it is seen: what happens to the
/// screen around it changes nothing, except that it takes no taps from a pause to the resume.
/// </summary>
public abstract class EntranceUIForm(string title, string picture, Skin skin) : MapButtonForm(title, picture, skin)
{
    /// <summary>Of the tokens of one level, those with a higher one fly first.</summary>
    protected const int TokenPriority = 21;

    const float SecondsBetweenChecks = 1, SecondsBetweenLooks = 0.3f;

    enum Binding { None, Free, Online, Offline }

    Binding binding;
    float refreshTimer, sinceLook;
    object? preparedState;

    /// <summary>The last level brought it something: <see cref="FlyReward"/> is due.</summary>
    public virtual bool HasTokens => false;

    public virtual TokenTurn TokenTurn => TokenTurn.Last;

    /// <summary>The ids of the events after which it looks anew.</summary>
    protected virtual int[] News => [];

    /// <summary>The common events after which it looks anew.</summary>
    protected virtual CommonEventType[] CommonNews => [];

    /// <summary>What it shows changes without news, as at midnight: it looks anew all the time, also while it is hidden.</summary>
    protected virtual bool LooksByItself => false;

    /// <summary>The feature needs the network.</summary>
    protected virtual bool OfflineAffected => false;

    /// <summary>It reaches what it needs.</summary>
    protected virtual bool IsConnected => Outside.Network.IsReachable;

    public bool IsLocked { get; private set; }

    /// <summary>Opens the feature.</summary>
    public abstract override void OnButtonClick();

    /// <summary>Shows what holds now. It is asked whenever the map comes into view, and after its news.</summary>
    public virtual void Refresh() { }

    /// <summary>Sends what the last level brought on its way, with <see cref="FlyTokens"/>.</summary>
    public virtual void FlyReward() { }

    protected virtual void OnNews() => Refresh();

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
        foreach (var id in News.Append(CommonEventArgs.EventId)) GameManager.Event.Subscribe(id, OnEvent);
        Refresh();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        Refresh();
    }

    public override void OnRelease()
    {
        Timer.OnReset();
        foreach (var id in News.Append(CommonEventArgs.EventId)) GameManager.Event.Unsubscribe(id, OnEvent);
        base.OnRelease();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (LooksByItself && (sinceLook += realElapseSeconds) >= SecondsBetweenLooks)
        {
            sinceLook = 0;
            Refresh();
        }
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

    /// <summary>A token appears beside the button and hops onto it, when the map's step comes to it.</summary>
    protected void FlyTokens(string picture, int count, Action? started, Action? landed, int priority = TokenPriority)
    {
        var flights = EntranceFlyObjectManager.Instance;
        flights.RegisterEntranceFlyEvent(picture, count, priority, new(250, 0), Vector2.Zero, this, started, () =>
        {
            Bounce();
            landed?.Invoke();
            flights.EndEntranceFlyEvent();
        });
    }

    /// <summary>Something has landed on it.</summary>
    protected void Bounce()
    {
        EntranceBtn.KillTweens(complete: true);
        EntranceBtn.PunchScale(-0.15f, 0.3f, swings: 1);
    }

    /// <summary>Has the pictures of the feature's screen made while the player is still on the map, so that it opens at once.</summary>
    /// <param name="state">What the screen's looks depend on: each state is prepared once.</param>
    /// <param name="parts">Each is asked for when its turn comes, and drawn in frames of its own.</param>
    protected void PrepareScreen(object state, IEnumerable<Node> parts)
    {
        if (state.Equals(preparedState)) return;
        preparedState = state;
        GameManager.Instance.Run(Prepare());

        IEnumerator Prepare()
        {
            yield return null;
            foreach (var part in parts) yield return Stage.Current.PreparePictures(part);
        }
    }

    /// <param name="term">Says what the level opens; the level is its first value.</param>
    protected void ShowUnlockPromptBox(int unlockLevel, string term = "Theme.Unlock at Level {0}", string promise = "")
    {
        RattleLock();
        Hud?.ShowUnlockPromptBox(term, unlockLevel, promise, UIType, CanvasPosition);
    }

    protected void HideUnlockPromptBox() => Hud?.HideUnlockPromptBox();

    static MapTopPanelManager? Hud => GameManager.UI.GetUIForm<MapTopPanelManager>() is { ActiveInTree: true } hud ? hud : null;

    void OnEvent(object? sender, GameEventArgs args)
    {
        if (args is not CommonEventArgs common || CommonNews.Contains(common.Type)) OnNews();
    }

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
