using Velmora.Game.Activities;

namespace Velmora.Game.Merge;

/// <summary>
/// The merge game: won levels pay energy boxes, each box throws a thing onto a board, and two equal things become a better one.
/// It runs in periods of a fortnight, each in a theme (<see cref="MergeActivityBase"/>). The board's rules are
/// <see cref="MergeComponent"/>, its screen is <see cref="MergeMainMenuBase"/>.
/// </summary>
public sealed class MergeManager : ActivityManagerBase
{
    /// <summary>From here on the entrance shows what is to come.</summary>
    public const int PreviewLevel = 12;

    const int StartingBoxes = 10;

    public static MergeManager Instance => GameManager.Activity.Get<MergeManager>();

    public static MergePlayerData PlayerData => Stage.Current.Single<MergePlayerData>();

    public static RowTable<DRMergeSchedule> Schedule => RowTables.Current.Get<DRMergeSchedule>(DRMergeSchedule.Table);

    public override int ActivityID => 100002;

    /// <summary>The period that the player has started, even past its end; else the one that runs now.</summary>
    public MergeActivityBase? Activity { get; private set; }

    public MergeTheme Theme => Activity?.Theme ?? MergeTheme.None;

    /// <summary>The box's picture among the items.</summary>
    public string GetMergeEnergyBoxName => Activity == null ? nameof(TotalItemType.MergeEnergyBox) : Activity.Look.BoxName;

    public bool IsUnlocked => GameManager.PlayerData.NowLevel >= PlayerData.ActivityUnlockLevel;

    public bool CheckEntranceCanShow() => GameManager.PlayerData.NowLevel >= PreviewLevel && Activity?.CheckEntranceCanShow() == true;

    public bool CheckLevelWinCanGetTarget() => Activity?.CheckLevelWinCanGetTarget() == true;

    public override bool CheckActivityHasStarted() => Activity?.HasStarted == true;

    public override bool CheckActivityCanStart()
    {
        InitializeActivity();
        return IsUnlocked && Activity?.CheckActivityCanStart() == true;
    }

    public void InitializeActivity()
    {
        var now = Dates.Now;
        var period = Schedule.GetDataRow(PlayerData.SavedPeriod) ?? Schedule.FirstOrDefault(row => row.Covers(now));
        if (period?.Id != Activity?.PeriodId) Activity = period == null ? null : MergeThemes.For(period);
    }

    public void StartActivity()
    {
        if (Activity == null) return;
        PlayerData.ClearAllData();
        PlayerData.SavedPeriod = Activity.PeriodId;
        PlayerData.AddMergeEnergyBoxNum(StartingBoxes);
        Activity.OnStartActivity();
        GameManager.Event.Fire(this, MergeStartEventArgs.Create(Activity.PeriodId));
    }

    /// <summary>The board closes, and its worth is saved together with the end: the list that follows only shows it.</summary>
    public void EndActivity()
    {
        if (Activity is not { HasStarted: true } ended) return;
        MergeSteps.CloseBoardForEnd(ended.Look);
        var rewards = new Settlement(ended).Rewards;
        RewardManager.Instance.AddNeedGetReward(rewards);
        PlayerData.EndPeriod();
        GameManager.DataNode.RemoveNode(MergeLastChanceMenu.ShownKey);
        GameManager.Firebase.RecordMessageByEvent("Merge_Final_Box_Claim_Times", ("times", MergeModel.Instance.GetFinalRewardTime));

        GameManager.Event.Fire(this, MergeEndEventArgs.Create(ended.PeriodId));
        InitializeActivity();
        ended.ShowRewards(rewards);
    }

    public override void ActivityPreEndProcess() => InitializeActivity();

    public override void ActivityEndProcess()
    {
        if (Activity?.CheckActivityCanEnd() == true) MergeSteps.QueueEnd(Activity);
    }

    public override void ActivityStartProcess()
    {
        if (!CheckActivityCanStart()) return;
        StartActivity();
        MergeSteps.QueueStart(Activity!);
    }

    public override void ActivityAfterStartProcess()
    {
        if (Activity is { HasStarted: true, IsOver: false }) MergeSteps.QueueBoardIfDue(Activity);
    }

    /// <summary>The boxes reach the player when they fly to the entrance.</summary>
    public override void OnLevelWin(int levelFailTime, int hardIndex)
    {
        if (!CheckLevelWinCanGetTarget()) return;
        MergeModel.Instance.MergeEnergyBoxLevelCollectNum += Activity!.GetLevelWinCanGetTargetNum(levelFailTime, hardIndex);
    }

    public override void OnLevelLose() { }

    public void CollectLevelBoxes()
    {
        PlayerData.AddMergeEnergyBoxNum(MergeModel.Instance.MergeEnergyBoxLevelCollectNum);
        MergeModel.Instance.MergeEnergyBoxLevelCollectNum = 0;
    }

    public void SendNotificationByMerge()
    {
        if (Activity == null) return;
        foreach (var (key, time) in MergeReminders.Of(Activity, IsUnlocked)) GameManager.Notification.SendNotification(key, time);
    }

    protected override void OnInitialize() => InitializeActivity();

    protected override void OnShutdown() => Activity = null;
}
