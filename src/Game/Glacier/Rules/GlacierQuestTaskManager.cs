using static Velmora.Game.Data.GlacierQuestState;

namespace Velmora.Game.Glacier;

/// <summary>
/// The glacier quest: from Wednesday to Friday a hundred set out over seven floes. Each won level is a jump that some of them miss,
/// a lost one ends the run, and those who arrive share the gold. All its state lies in <see cref="GlacierQuestModel"/>.
/// </summary>
public sealed partial class GlacierQuestTaskManager : TaskManagerBase
{
    const int UsualCoins = 1000;

    static readonly Dictionary<int, int> CoinsBySurvivors = new() { [6] = 1670, [8] = 1250, [9] = 1112, [11] = 910 };

    /// <summary>What a run that succeeds pays, for players who ask before they set out.</summary>
    public static readonly int LeastCoins = CoinsBySurvivors.Values.Min(), MostCoins = CoinsBySurvivors.Values.Max();

    public const int WinsNeeded = 7, Crowd = 100;

    const int MinutesAfterFall = 5;

    public static GlacierQuestTaskManager Instance => GameManager.Task.GlacierQuestTaskManager;

    public override TaskTarget GetTaskTarget => TaskTarget.LevelPass;

    public GlacierQuestState ActivityState => Model.ActivityState;

    public bool IsUnlock => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockGlacierQuestLevel;

    public bool IsCanClaimedReward => Model.IsCanClaimedReward;

    /// <summary>What each of the survivors gets.</summary>
    public int GetRewardCoinNum => Model.SuccessPeopleNum <= 0 ? 0 : CoinsBySurvivors.GetValueOrDefault(Model.SuccessPeopleNum, UsualCoins);

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    public override void OnReset() => Model.RestartActivity();

    public void StartRun()
    {
        if (ActivityState != GlacierQuestState.Wait) return;
        if (Model.IsFirstOpen) GameManager.Firebase.RecordMessageByEvent("LavaQuest_First_Open");
        GameManager.Firebase.RecordMessageByEvent("LavaQuest_Challenge_Start");
        (Model.IsFirstOpen, Model.IsRechallenge) = (false, false);
        (Model.ActivityState, Model.EndTime) = (Open, Dates.Now.AddDays(1));
    }

    public override void ConfirmTargetCollection(TaskTargetCollection collection)
    {
        if (IsUnlock && GameManager.Network.IsOnline && collection.GetTargetCollectNum(GetTaskTarget) > 0) OnGameWin();
    }

    public void OnGameWin()
    {
        if (ActivityState != Open || Model.CurLevel >= WinsNeeded) return;
        MoveCrowd();
        if (Model.CurLevel < WinsNeeded) return;
        GameManager.Firebase.RecordMessageByEvent("LavaQuest_Challenge_Success");
        Model.TodayOpenCount++;
        Model.IsCanClaimedReward = true;
        (Model.SuccessPeopleNum, Model.SuccessHeadIdArray) = (Model.CurPeople, Model.HeadIdArray);
        Model.RestartTime = Dates.Now;
        Model.ActivityState = Model.TodayOpenCount < Constant.GameConfig.GlacierQuestOpenCountMax ? ClearTime : Clear;
    }

    /// <summary>The player has fallen, and has not seen it yet.</summary>
    public bool HasFallToShow => Model.OldPeople != 0 && ActivityState is Time or Close;

    /// <summary>The crowd moves on without the player, who may start again in a few minutes, or else tomorrow.</summary>
    public void OnGameFail()
    {
        if (ActivityState != Open)
        {
            if (HasFallToShow) ClearOldData(); // from an earlier level, whose page a power cut has hidden
            return;
        }
        GameManager.Firebase.RecordMessageByEvent("LavaQuest_Challenge_Fail", ("progress", Model.CurLevel));
        MoveCrowd();
        var restart = Dates.Now.AddMinutes(MinutesAfterFall);
        var isTooLate = restart >= Dates.Midnight;
        Model.RestartTime = isTooLate ? Dates.Midnight : restart;
        Model.ActivityState = !CheckIsInActivityOpenDay || (isTooLate && CheckIsInLastActivityOpenDay) ? Close : Time;
    }

    /// <summary>Grants the prize and queues it for a show, in the same save that takes it off the record.</summary>
    public void ClaimReward()
    {
        if (!IsCanClaimedReward) return;
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, GetRewardCoinNum);
        (Model.SuccessPeopleNum, Model.IsCanClaimedReward) = (0, false);
        var beganBeforeToday = Model.EndTime < Dates.Midnight;
        if (ActivityState == Clear && beganBeforeToday) Model.ActivityState = GlacierQuestState.Wait;
    }

    /// <summary>The last step has been shown.</summary>
    public void ClearOldData() => (Model.OldPeople, Model.OldLevel) = (0, 0);

    /// <summary>One floe further; the run's curve holds the most and the fewest who are left on each.</summary>
    static void MoveCrowd()
    {
        (Model.OldLevel, Model.OldPeople) = (Model.CurLevel, Model.CurPeople);
        var (most, fewest) = (Model.CurveArray[2 * Model.CurLevel], Model.CurveArray[2 * Model.CurLevel + 1]);
        Model.CurLevel++;
        Model.CurPeople = most == fewest ? most : Stage.Current.Random.Next(fewest, most);
    }
}
