namespace Velmora.Game.Data;

/// <summary>What both kitchens keep of a round.</summary>
public abstract class KitchenDataBase
{
    public bool isFirstStart = true;
    public bool isFirstOpenMainMenu = true;
    public bool isShowGameGuide = true;
    public bool isShowTopGuide = true;
    public bool isShowChooseBarGuide = true;
    public int currentActivityId;
    public int currentLevel;
    public int failedNum;
    public int taskId;
    public int praiseNum;
    public int oldPraiseNum = -1;
    public int challengeNum;
    public DateTime endTime;
}

/// <summary>The round of either kitchen.</summary>
public interface IKitchenModel
{
    bool IsFirstStart { get; set; }
    bool IsFirstOpenMainMenu { get; set; }
    bool IsShowGameGuide { get; set; }
    bool IsShowTopGuide { get; set; }
    bool IsShowChooseBarGuide { get; set; }

    /// <summary>0 before the first round, -1 after one has ended.</summary>
    int CurrentActivityId { get; set; }

    int CurrentLevel { get; set; }

    /// <summary>Levels given up since the last win.</summary>
    int FailedNum { get; set; }

    /// <summary>0 until the first stage is taken up.</summary>
    int TaskId { get; set; }

    int PraiseNum { get; set; }

    /// <summary>The praise before the last win; -1 once the player has seen that win counted.</summary>
    int OldPraiseNum { get; set; }

    /// <summary>How many levels the tickets paid for when the player last saw them.</summary>
    int ChallengeNum { get; set; }

    DateTime EndTime { get; set; }

    bool EverFinishedTargetActivityID(int activityId);

    void RecordFinishedActivityId(int activityId);

    void Init(int activityId);
}

public abstract class KitchenModelBase<TModel, TData> : BaseModel<TModel, TData>, IKitchenModel
    where TModel : KitchenModelBase<TModel, TData>, new()
    where TData : KitchenDataBase, new()
{
    public bool IsFirstStart { get => Data.isFirstStart; set => Change(ref Data.isFirstStart, value); }

    public bool IsFirstOpenMainMenu { get => Data.isFirstOpenMainMenu; set => Change(ref Data.isFirstOpenMainMenu, value); }

    public bool IsShowGameGuide { get => Data.isShowGameGuide; set => Change(ref Data.isShowGameGuide, value); }

    public bool IsShowTopGuide { get => Data.isShowTopGuide; set => Change(ref Data.isShowTopGuide, value); }

    public bool IsShowChooseBarGuide { get => Data.isShowChooseBarGuide; set => Change(ref Data.isShowChooseBarGuide, value); }

    public int CurrentActivityId { get => Data.currentActivityId; set => Change(ref Data.currentActivityId, value); }

    public int CurrentLevel { get => Data.currentLevel; set => Change(ref Data.currentLevel, value); }

    public int FailedNum { get => Data.failedNum; set => Change(ref Data.failedNum, value); }

    public int TaskId { get => Data.taskId; set => Change(ref Data.taskId, value); }

    public int PraiseNum { get => Data.praiseNum; set => Change(ref Data.praiseNum, value); }

    public int OldPraiseNum { get => Data.oldPraiseNum; set => Change(ref Data.oldPraiseNum, value); }

    public int ChallengeNum { get => Data.challengeNum; set => Change(ref Data.challengeNum, value); }

    public DateTime EndTime { get => Data.endTime; set => Change(ref Data.endTime, value); }

    public abstract bool EverFinishedTargetActivityID(int activityId);

    public abstract void RecordFinishedActivityId(int activityId);

    /// <summary>A new round; what the player was shown before stays known.</summary>
    public void Init(int activityId)
    {
        Data.currentActivityId = activityId;
        Data.currentLevel = Data.failedNum = Data.taskId = Data.praiseNum = 0;
        Data.oldPraiseNum = -1;
        Data.isFirstStart = Data.isFirstOpenMainMenu = true;
        SaveToLocal();
    }
}
