/*
 * Holds the gold collection's steps in the map's process; each asks the model and the manager
 * whether it has anything to do. A step with nothing to show calls End itself, while one that
 * opens a page or the bar leaves the ending to that. ShowedFirstMenu and ShowedLastMenu keep a
 * page from coming twice in one week.
 */
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.GoldCollection;

/// <summary>The gold collection on the map: its start, its bar and its end.</summary>
static class GoldCollectionSteps
{
    public static void StartGoldCollection()
    {
        const ProcessType step = ProcessType.ShowGoldCollectionStartPanel;
        var gold = GoldCollectionModel.Instance;
        if (gold.ShowedFirstMenu || gold.ShowedLastMenu || GameManager.PlayerData.NowLevel < Constant.GameConfig.UnlockGoldCollectionLevel)
        {
            End(step);
            return;
        }
        Hud?.Entrance<GoldCollectionEntrance>()?.Refresh();
        // Index 0 means that the player has joined no week, so there is nothing to open.
        if (gold.CurrentIndex == 0)
        {
            End(step);
            return;
        }
        // Open waits until the panel is shown, because it sets ShowedFirstMenu, and from then on
        // this step passes the panel by.
        Show(step, nameof(GoldCollectionStartPanel), shown: () => GameManager.Task.GoldCollectionTaskManager.Open());
    }

    /// <summary>The bar is gone with the week: what the last level has completed is paid here.</summary>
    public static void EndGoldCollection()
    {
        const ProcessType step = ProcessType.ShowGoldCollectionEndPanel;
        var (gold, manager) = (GoldCollectionModel.Instance, GameManager.Task.GoldCollectionTaskManager);
        var isOver = manager.CheckAllTaskComplete() || gold.EndTime.HasPassed();
        // The order matters: PayCompleteStages grants prizes and moves the index, so it may run
        // only when the week is over and its last page is still due.
        if (gold.ShowedLastMenu || gold.CurrentIndex < 1 || !isOver) End(step);
        else if (manager.PayCompleteStages() is not { Count: > 0 }) ShowEnd();
        else RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, ShowEnd, null, () =>
        {
            HideMask();
            RewardManager.Instance.RewardPanel?.Title = "Gold.Title";
        });

        void ShowEnd() => Show(step, nameof(GoldCollectionEndPanel), shown: () => gold.ShowedLastMenu = true);
    }

    public static void ResetGoldCollection()
    {
        var gold = GoldCollectionModel.Instance;
        // A player who joined keeps the old data until the end page has been shown; one who never
        // joined has no such page to wait for.
        if (gold.EndTime.HasPassed() && (gold.CurrentIndex < 1 || gold.ShowedLastMenu))
        {
            GameManager.Task.GoldCollectionTaskManager.OnReset();
            Hud?.Entrance<GoldCollectionEntrance>()?.Refresh();
        }
        End(ProcessType.ResetGoldCollectionData);
    }

    /// <summary>The button's bar shows what has arrived, and ends the step.</summary>
    public static void ShowGoldCollectionBar()
    {
        if (GameManager.Task.GoldCollectionTaskManager.CurrentTask != null
            && Hud?.Entrance<GoldCollectionEntrance>() is { ActiveInTree: true } button)
        {
            button.ShowBarPopupAnim();
        }
        else End(ProcessType.ShowGoldCollectionReward);
    }
}
