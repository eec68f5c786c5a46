namespace Velmora.Game.TilePass;

/// <summary>
/// A ladder of stages that fuel completes. Each pays a free reward, and a second one to who has bought the pass.
/// What was reached and never claimed is paid when the period ends.
/// </summary>
public static class SeasonPass
{
    public static List<TilePassData> Stages => Table.CurrentTilePassDatas;

    public static bool IsRunning => Model.IsUnlockByDateTime;

    static TilePassModel Model => TilePassModel.Instance;

    static DTTilePassData Table => GameManager.DataTable.Get<DTTilePassData>();

    static DTTilePassScheduleData Schedule => GameManager.DataTable.Get<DTTilePassScheduleData>();

    /// <summary>A clock that was ahead makes no season longer.</summary>
    public static void FollowClock() => Model.EndTime = Schedule.TilePassSchedules.PlausibleEnd(Model.EndTime);

    /// <summary>Joins the period that runs now. False where there is none, or it has no stages.</summary>
    public static bool Join()
    {
        Model.EndTime = Schedule.GetNowActiveActivityEndTime();
        Table.GetDataTable();
        if (Stages.Count == 0) Model.EndTime = Cell.NoDate;
        return Model.EndTime != Cell.NoDate;
    }

    /// <summary>The fuel of the last won level joins the total.</summary>
    public static void BankFuel()
    {
        Model.TotalTargetNum += Model.LevelCollectTargetNum;
        Model.LevelCollectTargetNum = 0;
    }

    /// <summary>Opens the stages that the fuel has completed to be claimed. It never goes back.</summary>
    public static void UpdateStage() => Model.CurrentIndex = Math.Max(Model.CurrentIndex, Model.ReachedStages());

    /// <summary>How much of a stage so much fuel fills.</summary>
    public static int FuelIn(int stage, int fuel) => Math.Clamp(fuel - Table.GetTotalTargetNum(stage - 1), 0, Stages[stage].TargetNum);

    public static List<ItemData> Items(this PassReward reward)
    {
        var stage = Stages[reward.Stage];
        var items = reward.IsVip ? stage.VIPRewardList.Zip(stage.VIPRewardNumList) : stage.FreeRewardList.Zip(stage.FreeRewardNumList);
        return [.. items.Select(item => new ItemData(item.First, item.Second))];
    }

    public static bool IsClaimed(this PassReward reward) => Model.CheckRewardGetStatus(reward.Key);

    public static bool CanClaim(this PassReward reward) =>
        reward.Stage < Math.Min(Model.CurrentIndex, Stages.Count) && (!reward.IsVip || Model.IsVIP) && !reward.IsClaimed();

    /// <summary>Pays one reward straight into the stock. Only card packs are queued, to be opened.</summary>
    public static bool Claim(PassReward reward)
    {
        if (!reward.CanClaim()) return false;
        Model.AddRewardGetStatus(reward.Key);
        foreach (var item in reward.Items())
        {
            if (item.type.IsCardPack()) RewardManager.Instance.AddNeedGetReward(item.type, item.num);
            else RewardManager.Instance.SaveRewardData(item.type, item.num, true);
        }
        return true;
    }

    /// <summary>Grants all that waits, and queues it for the next show.</summary>
    public static void ClaimAll()
    {
        foreach (var reward in Model.UnclaimedRewards())
        {
            Model.AddRewardGetStatus(reward.Key);
            RewardManager.Instance.AddNeedGetReward(reward.Items());
        }
    }

    /// <summary>Pays what is left and marks the period closed, in one save. The next arrival on the map clears the record.</summary>
    public static void Close()
    {
        ClaimAll();
        Model.ShowedEndMenu = true;
    }
}
