/*
 * Keeps the player's progress in the beanstalk activity in one record, Data, and tells listeners
 * about part of it. Setting the activity id or the win streak goes through ChangeAndTell, which
 * can fire ClimbBeanstalkInfoChanged; the other setters fire nothing. Init starts a round by
 * writing several fields, then saving and firing once.
 */
namespace Velmora.Game.Data;

public sealed class ClimbBeanstalkData
{
    public int currentActivityID;
    public int currentPhaseID;
    public int currentWinStreak;
    public int highestClaimRewardNum;
    public bool everShowedFirstTimeIntro;
    public bool everShowedIntro;
    public DateTime endTime;
    public int lastWinStreakNum;
    public bool needFlyReward;
    public List<int> finishedActivityIDList = [];
}

/// <summary>The beanstalk that grows with the player's win streak.</summary>
public sealed class ClimbBeanstalkModel : BaseModel<ClimbBeanstalkModel, ClimbBeanstalkData>
{
    public int CurrentActivityID { get => Data.currentActivityID; set => ChangeAndTell(ref Data.currentActivityID, value); }

    public int CurrentWinStreak { get => Data.currentWinStreak; set => ChangeAndTell(ref Data.currentWinStreak, value); }

    public int CurrentPhaseID { get => Data.currentPhaseID; set => Store(ref Data.currentPhaseID, value); }

    public int HighestClaimRewardNum { get => Data.highestClaimRewardNum; set => Store(ref Data.highestClaimRewardNum, value); }

    public int LastWinStreakNum { get => Data.lastWinStreakNum; set => Store(ref Data.lastWinStreakNum, value); }

    public bool NeedFlyReward { get => Data.needFlyReward; set => Store(ref Data.needFlyReward, value); }

    public bool EverShowedFirstTimeIntro { get => Data.everShowedFirstTimeIntro; set => Store(ref Data.everShowedFirstTimeIntro, value); }

    public bool EverShowedIntro { get => Data.everShowedIntro; set => Store(ref Data.everShowedIntro, value); }

    public DateTime EndTime { get => Data.endTime; set => Store(ref Data.endTime, value); }

    /// <summary>
    /// Writes the fields directly rather than through the properties, so listeners hear a single
    /// event, after the whole round is in place and saved. The end time, the first-time intro flag
    /// and the finished ids keep their values.
    /// </summary>
    public void Init(int activityID, int phaseID)
    {
        Data.currentActivityID = activityID;
        Data.currentPhaseID = phaseID;
        Data.currentWinStreak = Data.highestClaimRewardNum = Data.lastWinStreakNum = 0;
        Data.everShowedIntro = Data.needFlyReward = false;
        SaveToLocal();
        TellChange();
    }

    /// <summary>
    /// Fires only when Change returns true, so an assignment that it does not count as a change
    /// stays silent.
    /// </summary>
    void ChangeAndTell(ref int field, int value)
    {
        if (Change(ref field, value)) TellChange();
    }

    void TellChange() => GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.ClimbBeanstalkInfoChanged));
}
