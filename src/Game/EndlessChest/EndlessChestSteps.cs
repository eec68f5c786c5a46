using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.EndlessChest;

/// <summary>The endless chest on the map: it opens by itself once, and pays what it still owes.</summary>
static class EndlessChestSteps
{
    public static void OpenEndlessChest()
    {
        var chest = EndlessChestModel.Instance;
        var schedule = GameManager.DataTable.Get<DTEndlessTreasureScheduleData>().GetEndlessDataByDateTimeNow();
        if (schedule is not { IsOver: false } || SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop()
            || !chest.IsEndlessUnlock || chest.Data.IsAutoOpenPanel || chest.IsHaveOverById(schedule.ActivityID))
        {
            End(ProcessType.EndlessChestAutoOpen);
            return;
        }
        chest.RecordAutoOpen();
        Show(ProcessType.EndlessChestAutoOpen, "EndlessChestPanel", UIFormType.CenterUI, schedule.EndDateTime);
    }

    /// <summary>Free rewards that the last chain of chests still owes.</summary>
    public static void PayOutEndlessChest()
    {
        var chest = EndlessChestModel.Instance;
        var id = chest.Data.LastActivityId > 0 ? chest.Data.LastActivityId : chest.Data.ActivityId;
        var schedule = GameManager.DataTable.Get<DTEndlessTreasureScheduleData>().GetEndlessDataByActivityId(id);
        if (schedule is not { IsOver: true } || chest.IsHaveOverById(id))
        {
            End(ProcessType.EndlessChest);
            return;
        }
        var owed = chest.GetRcordFreeRewards();
        chest.Balance();
        foreach (var (item, num) in owed ?? []) RewardManager.Instance.AddNeedGetReward(item, num);
        if (owed is not { Count: > 0 }) End(ProcessType.EndlessChest);
        else
        {
            RewardManager.Instance.ShowNeedGetRewards(
                RewardPanelType.EndlessChestRewardPanel,
                autoGetReward: false,
                () => End(ProcessType.EndlessChest),
                onCreatePanelSuccess: HideMask);
        }
    }
}
