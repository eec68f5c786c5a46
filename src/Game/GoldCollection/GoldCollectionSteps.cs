using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.GoldCollection;

/// <summary>The gold collection on the map: its start, its bar and its end.</summary>
static class GoldCollectionSteps
{
    public static bool IsStartDue => GoldCollectionModel.Instance is { ShowedFirstMenu: false, ShowedLastMenu: false, CurrentIndex: > 0 } gold
        && NowLevel >= Constant.GameConfig.UnlockGoldCollectionLevel && !HasPassed(gold.EndTime);

    public static bool IsEndDue => GoldCollectionModel.Instance is { ShowedLastMenu: false, CurrentIndex: > 0 } gold
        && (HasPassed(gold.EndTime) || GameManager.Task.GoldCollectionTaskManager?.CheckAllTaskComplete() == true);

    public static void StartGoldCollection()
    {
        const ProcessType step = ProcessType.ShowGoldCollectionStartPanel;
        var gold = GoldCollectionModel.Instance;
        if (gold.ShowedFirstMenu || gold.ShowedLastMenu || NowLevel < Constant.GameConfig.UnlockGoldCollectionLevel)
        {
            End(step);
            return;
        }
        Hud?.Entrance<GoldCollectionEntrance>()?.Refresh();
        if (gold.CurrentIndex == 0)
        {
            End(step);
            return;
        }
        Show(step, nameof(GoldCollectionStartPanel), shown: () => GameManager.Task.GoldCollectionTaskManager?.Open());
    }

    /// <summary>The bar is gone with the week: what the last level has completed is paid here.</summary>
    public static void EndGoldCollection()
    {
        const ProcessType step = ProcessType.ShowGoldCollectionEndPanel;
        var (gold, manager) = (GoldCollectionModel.Instance, GameManager.Task.GoldCollectionTaskManager);
        if (!IsEndDue) End(step);
        else if (manager?.PayCompleteStages() is not { Count: > 0 }) Close();
        else RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, Close, null, () =>
        {
            HideMask();
            RewardManager.Instance.RewardPanel?.Title = "Gold.Title";
        });

        void Close()
        {
            if (HasPassed(gold.EndTime) && GoldCollectionTaskManager.IsOpen)
            {
                Reset(); // to who was away the next step shows the new week, not that the old one is over
                End(step);
                return;
            }
            // a week that is over can be told of later; one whose chests are all open must stop
            if (HasPassed(gold.EndTime) && !MayGreet) End(step);
            else Show(step, nameof(GoldCollectionEndPanel), shown: () => gold.ShowedLastMenu = true);
        }
    }

    public static void ResetGoldCollection()
    {
        var gold = GoldCollectionModel.Instance;
        if (HasPassed(gold.EndTime) && (gold.CurrentIndex < 1 || gold.ShowedLastMenu)) Reset();
        End(ProcessType.ResetGoldCollectionData);
    }

    /// <summary>The button's bar shows what has arrived, and ends the step.</summary>
    public static void ShowGoldCollectionBar()
    {
        if (GameManager.Task.GoldCollectionTaskManager?.CurrentTask != null
            && Hud?.Entrance<GoldCollectionEntrance>() is { ActiveInTree: true } button)
        {
            button.ShowBarPopupAnim();
        }
        else End(ProcessType.ShowGoldCollectionReward);
    }

    /// <summary>A week that has begun counts from now on, also where its page comes at a later arrival.</summary>
    static void Reset()
    {
        GameManager.Task.GoldCollectionTaskManager?.OnReset();
        Hud?.Entrance<GoldCollectionEntrance>()?.Refresh();
    }
}
