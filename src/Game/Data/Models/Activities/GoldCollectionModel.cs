/*
 * Holds the figures of the gold-collecting activity in one record and passes each write to the
 * inherited Change. The model derives nothing: the index, the totals and the level's count are
 * independent, so the caller must keep them in step and reset them for a new activity.
 */
namespace Velmora.Game.Data;

public sealed class GoldCollectionData
{
    /// <summary>
    /// Stays at -1 until an activity is assigned.
    /// </summary>
    public int activityID = -1;
    public int currentIndex;
    public int totalCollectNum;
    public int lastRecordTotalCollectNum;
    public int levelCollectNum;
    public DateTime endTime;
    public bool showedFirstMenu;
    public bool showedLastMenu;
}

/// <summary>The gold collected from tiles, and the stage that it has reached.</summary>
public sealed class GoldCollectionModel : BaseModel<GoldCollectionModel, GoldCollectionData>
{
    public int ActivityID { get => Data.activityID; set => Change(ref Data.activityID, value); }

    public int CurrentIndex { get => Data.currentIndex; set => Change(ref Data.currentIndex, value); }

    /// <summary>
    /// Takes the new total, not an amount to add, and leaves the last recorded total as it was.
    /// </summary>
    public int TotalCollectNum { get => Data.totalCollectNum; set => Change(ref Data.totalCollectNum, value); }

    public int LastRecordTotalCollectNum
    {
        get => Data.lastRecordTotalCollectNum;
        set => Change(ref Data.lastRecordTotalCollectNum, value);
    }

    public int LevelCollectNum { get => Data.levelCollectNum; set => Change(ref Data.levelCollectNum, value); }

    public DateTime EndTime { get => Data.endTime; set => Change(ref Data.endTime, value); }

    public bool ShowedFirstMenu { get => Data.showedFirstMenu; set => Change(ref Data.showedFirstMenu, value); }

    public bool ShowedLastMenu { get => Data.showedLastMenu; set => Change(ref Data.showedLastMenu, value); }
}
