/*
 * Keeps the number of the current period and activity together with the activity's start and end,
 * each written through Store by a property of the model.
 */
namespace Velmora.Game.Data;

public sealed class ActivityModelData
{
    public int CurPeriodID;
    public int CurActivityID;
    /// <summary>
    /// Until a start is set, this is the game's own constant, so compare with that to recognise an
    /// unset date.
    /// </summary>
    public DateTime CurActivityStartTime = Constant.GameConfig.DateTimeMin;
    public DateTime CurActivityEndTime = Constant.GameConfig.DateTimeMin;
}

/// <summary>The routine activity that takes its turn now.</summary>
public sealed class ActivityModel : BaseModel<ActivityModel, ActivityModelData>
{
    /// <summary>
    /// Each of the four values is stored by itself: between two assignments the record mixes the
    /// old activity with the new.
    /// </summary>
    public int CurPeriodID { get => Data.CurPeriodID; set => Store(ref Data.CurPeriodID, value); }

    public int CurActivityID { get => Data.CurActivityID; set => Store(ref Data.CurActivityID, value); }

    public DateTime CurActivityStartTime { get => Data.CurActivityStartTime; set => Store(ref Data.CurActivityStartTime, value); }

    public DateTime CurActivityEndTime { get => Data.CurActivityEndTime; set => Store(ref Data.CurActivityEndTime, value); }
}
