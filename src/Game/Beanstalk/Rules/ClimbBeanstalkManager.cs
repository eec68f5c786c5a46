using Velmora.Game.Activities;

namespace Velmora.Game.Beanstalk;

/// <summary>The way that the climber has yet to be seen to go, and the highest chest that it has brought.</summary>
public sealed record Ascent(int From, int To, ClimbBeanstalkTaskDatas? Chest);

/// <summary>
/// Every win is a step up the ladder, every loss a fall to its foot. Some steps hold a chest, which pays once; with the last one the
/// next phase begins, on a longer ladder.
/// </summary>
public sealed class ClimbBeanstalkManager : ActivityManagerBase
{
    const string SkinKey = "ClimbBeanstalkActivityTypeIndex";
    const int Ended = -1;

    public static ClimbBeanstalkManager Instance => GameManager.Activity.Get<ClimbBeanstalkManager>();

    public override int ActivityID => 20240919;

    /// <summary>The skin: 1 goes with the seasons, 0 is always the plain meadow.</summary>
    public int ActivityTypeIndex { get => Stage.Current.Settings.GetInt(SkinKey, 1); set => Stage.Current.Settings.SetInt(SkinKey, value); }

    public int CurrentWinStreak => Model.CurrentWinStreak;

    /// <summary>The steps of the current phase, from the foot.</summary>
    public IReadOnlyList<ClimbBeanstalkTaskDatas> Steps
    {
        get
        {
            Table.FilterTaskDatas(Model.CurrentActivityID, Model.CurrentPhaseID);
            return [.. Table.RecentClimbBeanstalkTaskDatas];
        }
    }

    public bool ThisPhaseIsFinished => CheckActivityHasStarted() && Steps.All(step => step.TargetNum <= Model.HighestClaimRewardNum);

    public bool HasNextPhaseToEnter => Table.CheckTargetActivityIDAndPhaseIDExist(Model.CurrentActivityID, Model.CurrentPhaseID + 1);

    public bool HasRewardToClaim => UnclaimedChests().Count > 0;

    static ClimbBeanstalkModel Model => ClimbBeanstalkModel.Instance;

    static DTClimbBeanstalkTaskData Table => GameManager.DataTable.Get<DTClimbBeanstalkTaskData>();

    static bool IsUnlocked => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockClimbBeanstalkEventLevel;

    bool HasFallToShow => CheckActivityHasStarted() && Model.CurrentWinStreak < Model.LastWinStreakNum;

    public string GetClimbBeanstalkMenuName(string name) => ActivityTypeIndex == 1 ? $"{name}1" : name;

    public override bool CheckActivityHasStarted() => Model.CurrentActivityID > 0 && GameManager.Activity.GetCurActivityID() == ActivityID;

    public override bool CheckActivityCanStart() => IsInitialized && IsUnlocked && !CheckActivityHasStarted()
        && Table.ClimbBeanstalkTaskDatas.Count > 0 && GameManager.Activity.CheckActivityCanStart(ActivityID);

    public bool CheckEntranceCanShow() => IsInitialized && IsUnlocked && CheckActivityHasStarted();

    public bool CheckLevelWinCanGetTarget() => IsInitialized && CheckActivityHasStarted();

    /// <summary>Something is about to be shown, and the map takes no taps until then.</summary>
    public bool CheckActivityStateNeedToLockProcess() =>
        HasRewardToClaim || CheckActivityCanStart() || HasFallToShow || ThisPhaseIsFinished && HasNextPhaseToEnter;

    public override void OnLevelWin(int levelFailTime, int hardIndex)
    {
        if (!CheckLevelWinCanGetTarget()) return;
        Model.LastWinStreakNum = Math.Min(Model.LastWinStreakNum, Model.CurrentWinStreak); // a fall that wasn't seen is forgotten
        Model.NeedFlyReward = true;
        Model.CurrentWinStreak++;
    }

    public override void OnLevelLose()
    {
        if (!CheckActivityHasStarted()) return;
        Model.LastWinStreakNum = Math.Max(Model.LastWinStreakNum, Model.CurrentWinStreak);
        Model.NeedFlyReward = false;
        Model.CurrentWinStreak = 0;
    }

    /// <summary>The climber catches up with the streak, and the chests on the way are granted and queued: all in one save.</summary>
    public Ascent CatchUp()
    {
        var chests = UnclaimedChests();
        var ascent = new Ascent(Model.LastWinStreakNum, Model.CurrentWinStreak, chests.LastOrDefault());
        foreach (var chest in chests) Claim(chest);
        Model.LastWinStreakNum = Model.CurrentWinStreak;
        return ascent;
    }

    public override void ActivityPreEndProcess()
    {
        if (HasRewardToClaim || HasFallToShow) BeanstalkSteps.QueueForm(nameof(ClimbBeanstalkMenu));
    }

    /// <summary>Of the chests that were reached and never seen, only the first is paid.</summary>
    public override void ActivityEndProcess()
    {
        if (!CheckActivityHasStarted()) return;
        var isOver = Dates.Now > GameManager.Activity.GetCurActivityEndTime() || ThisPhaseIsFinished && !HasNextPhaseToEnter;
        if (!isOver) return;
        var owed = UnclaimedChests().FirstOrDefault();
        if (owed != null) Claim(owed);
        GameManager.Activity.EndActivity(Model.CurrentActivityID);
        Model.Init(Ended, phaseID: 1);
        if (owed != null) BeanstalkSteps.QueueLastChest();
    }

    public override void ActivityStartProcess()
    {
        if (!CheckActivityCanStart() || GameManager.Activity.StartActivity(ActivityID) == 0) return;
        Model.Init(ActivityID, phaseID: 1);
        GameManager.Firebase.RecordMessageByEvent("WinStreak_Open", ("ActivityID", ActivityID));
    }

    public override void ActivityAfterStartProcess()
    {
        if (!CheckActivityHasStarted()) return;
        if (!ThisPhaseIsFinished)
        {
            if (GameManager.PlayerData.IsFirstShowEveryday && IsUnlocked) BeanstalkSteps.QueueForm(nameof(ClimbBeanstalkWelcomeMenu));
            return;
        }
        if (HasNextPhaseToEnter)
        {
            Model.Init(ActivityID, Model.CurrentPhaseID + 1);
            BeanstalkSteps.QueueForm(nameof(ClimbBeanstalkMenu));
        }
        GameManager.Firebase.RecordMessageByEvent("WinStreak_StageReward", ("ActivityID", ActivityID), ("StageID", Model.CurrentPhaseID));
    }

    static void Claim(ClimbBeanstalkTaskDatas chest)
    {
        Model.HighestClaimRewardNum = chest.TargetNum;
        RewardManager.Instance.AddNeedGetReward(chest.RewardTypeList, chest.RewardNumList);
    }

    List<ClimbBeanstalkTaskDatas> UnclaimedChests()
    {
        if (!CheckActivityHasStarted()) return [];
        var passed = Math.Max(Model.LastWinStreakNum, Model.HighestClaimRewardNum);
        return [.. Steps.Where(step => step.TargetNum > passed && step.TargetNum <= CurrentWinStreak && step.RewardTypeList.Count > 0)];
    }
}
