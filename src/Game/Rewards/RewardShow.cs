using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>One show, from its panel's first frame to its completion: appear, wait for the tap, hide, fly.</summary>
sealed class RewardShow(RewardManager manager, RewardPanel? panel, RewardArea area, RewardShow.Order order)
{
    /// <summary>A panel that takes longer to hide isn't waited for.</summary>
    const float LongestHide = 2;

    Action? complete = order.Complete;
    Steps? steps;
    bool isShown, isHurried, isCollected;

    public RewardPanel? Panel => panel;

    public RewardArea Area => area;

    public bool HasBegun { get; private set; }

    /// <summary>Nobody will tap any more: a newer show has begun, or the panel has left the screen with its owner.</summary>
    bool IsLeftAlone => isHurried || panel is { ActiveInTree: false };

    /// <summary>The amount of the coins rises over the screen below. Without a bar that counts them, nothing there needs to be seen.</summary>
    bool FliesOverWords => area.HasCoins && manager.CoinFlyReceiver == null;

    public void Prepare(List<ItemData> items)
    {
        panel?.OnInit(order.AutoGetReward);
        panel?.SetClearBgActive(true);
        area.OnInit(items, order.AutoGetReward);
    }

    /// <summary>The panel's dark comes at once: where a popup closes for the show, the screen below would else blink.</summary>
    public void Play(float autoDelay)
    {
        panel?.Active = true;
        Try(() => panel?.OnShow(area, () => isShown = true));
        steps = manager.Layer.Run(Course(autoDelay));
    }

    /// <summary>Whoever waited for this show goes on now; its items fly off beside the newer one.</summary>
    public void MakeWay()
    {
        isHurried = true;
        Complete();
    }

    /// <summary>The key collects, and does nothing while the items fly; a form that the show has opened answers it itself.</summary>
    public bool TakeBackKey()
    {
        if (panel == null) return false;
        if (isCollected) return panel.IsBlocking;
        panel.OnBackKey();
        return true;
    }

    public void Stop()
    {
        steps?.Stop();
        manager.Forget(this);
        area.OnReset();
        panel?.StepAside();
        panel?.OnReset();
        if (area.Parent == manager.Layer) area.Destroy();
        if (panel?.Parent != manager.Layer) return;
        panel.OnRelease();
        panel.Destroy();
    }

    IEnumerator Course(float autoDelay)
    {
        yield return null; // whoever asked for the show may still say what begins with it
        yield return Begin();
        if (order.AutoGetReward) yield return Wait.Seconds(autoDelay);
        else if (panel != null) yield return WaitForTap(panel);

        isCollected = true;
        EngineUtility.InvokeSafely(order.StartCollect);
        if (panel != null) yield return Hide(panel);
        GameManager.PlayerData.SyncAllItemData();
        yield return area.ShowGetRewardAnim(stepAside: () => panel?.StepAside(), comeBack: () => panel?.SetClearBgActive(!isHurried));
        if (panel is { IsDark: true }) yield return panel.Lighten();

        RefreshBars();
        Stop();
        Complete();
    }

    IEnumerator Begin()
    {
        HasBegun = true;
        if (panel == null)
        {
            area.OnShow(null);
            yield break;
        }
        var started = manager.onRewardPanelStartShow;
        manager.onRewardPanelStartShow = null;
        EngineUtility.InvokeSafely(started);
        yield return Wait.Until(() => isShown || IsLeftAlone);
    }

    IEnumerator WaitForTap(RewardPanel shown)
    {
        var isTapped = false;
        Try(() => shown.SetOnClickEvent(() => isTapped = true));
        yield return Wait.Until(() => isTapped || IsLeftAlone);
        if (isTapped) EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
    }

    IEnumerator Hide(RewardPanel shown)
    {
        var isHidden = false;
        var clock = Stage.Current.Clock;
        var limit = clock.Time + LongestHide;
        shown.KillTweens(); // a hurried panel may still have something to show
        shown.CoverAll(!isHurried);
        Try(shown.ClearOnClickEvent);
        if ((area.HasCardPacks || area.HasOnlyThemes || FliesOverWords) && !IsLeftAlone) shown.StayDark();
        area.HideAmounts();
        Try(() => shown.OnHide(quickHide: IsLeftAlone, () => isHidden = true));
        yield return Wait.Until(() => isHidden || clock.Time > limit);
    }

    /// <summary>A broken panel must not keep the player from their rewards.</summary>
    void Try(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Log.Error($"reward panel {panel?.Name}", exception);
            isHurried = true;
        }
    }

    /// <summary>Also the bars that nothing flew to end on the true stock.</summary>
    void RefreshBars()
    {
        GameManager.Event.Fire(manager, CoinNumChangeEventArgs.Create(0, null));
        GameManager.Event.Fire(manager, LifeNumChangeEventArgs.Create(0, null));
        GameManager.Event.Fire(manager, StarNumRefreshEventArgs.Create());
    }

    void Complete()
    {
        var once = complete;
        complete = null;
        EngineUtility.InvokeSafely(once);
    }

    /// <summary>What the feature that asked for the show wants of it.</summary>
    public sealed record Order(bool AutoGetReward, Action? Complete, Action? StartCollect);
}
