/*
 * Runs the state of a quest in which a crowd of 100 shrinks along one of five preset curves.
 * Setting ActivityState to Wait from another state calls RestartActivity, which resets levels and
 * people, draws a curve by weighted chance and fills the crowd with random portraits. CurveArray
 * then reads the drawn row through the stored index. The player's own portrait is put in front of
 * both portrait arrays whenever they are read, so place 0 belongs to the player.
 */
using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

public enum GlacierQuestState { Wait = 0, Open = 1, Clear = 2, ClearTime = 3, Time = 4, Close = 5 }

public sealed class GlacierQuestData
{
    /// <summary>
    /// Both counts include the player's place, so 29 and 5 places are left for others.
    /// </summary>
    const int PeopleShown = 30, WinnersShown = 6;

    public GlacierQuestState activityState;
    public bool isFirstOpen = true;
    public bool isFirstStart = true;
    public bool isFirstPop = true;
    public bool isShowGuide = true;
    public bool isCanClaimedReward;
    public bool isShowEntrance = true;
    public bool isRechallenge;
    public bool needPopStart = true;
    public int currentActivityID = -1;
    public int todayOpenCount;
    public int curLevel;
    public int oldLevel;
    public int curPeople = 100;
    public int oldPeople;
    /// <summary>
    /// -1 means that no curve is drawn yet. Afterwards it is a row of curveArray, 0 to 4;
    /// CurveArray uses it unchecked and throws on -1.
    /// </summary>
    public int reducePeopleCurveIndex = -1;
    public int successPeopleNum;
    public DateTime restartTime;
    public DateTime endTime;
    public DateTime activityEndTime;
    public int[] headIdArray = new int[PeopleShown];
    public int[] successHeadIdArray = new int[WinnersShown];
    public List<int> finishedActivityIDList = [];

    /// <summary>The chance of each curve.</summary>
    [JsonIgnore] public List<float> curveIndexPossibilityList = [0.25f, 0.25f, 0.2f, 0.2f, 0.1f];

    /// <summary>How many people are left at each point of the way.</summary>
    [JsonIgnore]
    public int[][] curveArray =
    [
        [90, 70, 69, 50, 49, 40, 39, 31, 30, 26, 25, 20, 11, 11],
        [88, 68, 67, 48, 47, 38, 37, 29, 28, 24, 23, 18, 10, 10],
        [86, 66, 65, 46, 45, 36, 35, 27, 26, 22, 21, 16, 9, 9],
        [84, 64, 63, 44, 43, 34, 33, 25, 24, 20, 19, 14, 8, 8],
        [80, 60, 59, 40, 39, 30, 29, 21, 20, 16, 15, 10, 6, 6],
    ];
}

/// <summary>The glacier quest: a hundred people set out, and fewer arrive at each level.</summary>
public sealed class GlacierQuestModel : BaseModel<GlacierQuestModel, GlacierQuestData>
{
    /// <summary>Going back to waiting sets a new crowd out.</summary>
    public GlacierQuestState ActivityState
    {
        get => Data.activityState;
        set
        {
            // Compares with the old state, so it must run before the store below. Writing Wait
            // again keeps the crowd, and a fresh record already stands at Wait, so assigning Wait
            // to it draws no curve.
            if (value == GlacierQuestState.Wait && Data.activityState != GlacierQuestState.Wait) RestartActivity();
            Store(ref Data.activityState, value);
        }
    }

    public bool IsFirstOpen { get => Data.isFirstOpen; set => Store(ref Data.isFirstOpen, value); }

    public bool IsFirstStart { get => Data.isFirstStart; set => Store(ref Data.isFirstStart, value); }

    public bool IsFirstPop { get => Data.isFirstPop; set => Change(ref Data.isFirstPop, value); }

    public bool IsShowGuide { get => Data.isShowGuide; set => Store(ref Data.isShowGuide, value); }

    public bool IsCanClaimedReward { get => Data.isCanClaimedReward; set => Store(ref Data.isCanClaimedReward, value); }

    public bool IsShowEntrance { get => Data.isShowEntrance; set => Store(ref Data.isShowEntrance, value); }

    public bool IsRechallenge { get => Data.isRechallenge; set => Store(ref Data.isRechallenge, value); }

    public bool NeedPopStart { get => Data.needPopStart; set => Store(ref Data.needPopStart, value); }

    public int CurrentActivityID { get => Data.currentActivityID; set => Store(ref Data.currentActivityID, value); }

    public int TodayOpenCount { get => Data.todayOpenCount; set => Store(ref Data.todayOpenCount, value); }

    public int CurLevel { get => Data.curLevel; set => Store(ref Data.curLevel, value); }

    public int OldLevel { get => Data.oldLevel; set => Store(ref Data.oldLevel, value); }

    public int CurPeople { get => Data.curPeople; set => Store(ref Data.curPeople, value); }

    public int OldPeople { get => Data.oldPeople; set => Store(ref Data.oldPeople, value); }

    public int ReducePeopleCurveIndex { get => Data.reducePeopleCurveIndex; set => Store(ref Data.reducePeopleCurveIndex, value); }

    public int SuccessPeopleNum { get => Data.successPeopleNum; set => Store(ref Data.successPeopleNum, value); }

    public DateTime RestartTime { get => Data.restartTime; set => Store(ref Data.restartTime, value); }

    public DateTime EndTime { get => Data.endTime; set => Change(ref Data.endTime, value); }

    /// <summary>Taken from the schedule until there is one.</summary>
    public DateTime ActivityEndTime
    {
        get
        {
            // A default date means that none is stored. Assigning through the property keeps the
            // schedule's answer, so later reads skip the lookup unless that answer was itself the
            // default.
            if (Data.activityEndTime == default)
                ActivityEndTime = GameManager.DataTable.Get<DTGlacierQuestScheduleData>().GetNowActiveActivityEndTime();
            return Data.activityEndTime;
        }
        set => Store(ref Data.activityEndTime, value);
    }

    /// <summary>The portraits of the crowd, the player's first.</summary>
    public int[] HeadIdArray { get => WithPlayer(Data.headIdArray); set => Data.headIdArray = value; }

    /// <summary>The portraits of who arrived, the player's first. Places that the given ones don't fill are drawn.</summary>
    public int[] SuccessHeadIdArray
    {
        get => WithPlayer(Data.successHeadIdArray);
        set
        {
            // Starts at 1 because the getter supplies place 0, so value[0] is ignored. With three
            // portraits given, places 1 and 2 are copied and 3 to 5 are drawn; anything beyond the
            // sixth is dropped.
            for (var i = 1; i < Data.successHeadIdArray.Length; i++)
                Data.successHeadIdArray[i] = i < value.Length ? value[i] : RandomHead();
            SaveToLocal();
        }
    }

    public List<float> CurveIndexPossibilityList => Data.curveIndexPossibilityList;

    /// <summary>The curve of this crowd; there is none before the first restart.</summary>
    public int[] CurveArray => Data.curveArray[Data.reducePeopleCurveIndex];

    /// <summary>
    /// Hands out the live list: an id added to it here would not be saved, which
    /// RecordFinishActivityId does.
    /// </summary>
    public List<int> FinishedActivityIDList => Data.finishedActivityIDList;

    public void RecordFinishActivityId(int id)
    {
        Data.finishedActivityIDList.Add(id);
        SaveToLocal();
    }

    /// <summary>
    /// Leaves the state, the dates, the finished ids, the reward flag and the winners' portraits
    /// alone. The fields are written directly and saved once at the end.
    /// </summary>
    public void RestartActivity()
    {
        Data.isShowEntrance = Data.needPopStart = true;
        Data.isRechallenge = false;
        Data.curLevel = Data.oldLevel = Data.oldPeople = 0;
        Data.curPeople = 100;
        Data.reducePeopleCurveIndex = DrawCurve();
        // WithPlayer builds a new array, so the loop below fills that one and not an array a
        // caller handed in through HeadIdArray.
        Data.headIdArray = WithPlayer(Data.headIdArray);
        for (var i = 1; i < Data.headIdArray.Length; i++) Data.headIdArray[i] = RandomHead();
        SaveToLocal();
    }

    /// <summary>
    /// Picks a row of curveArray with the chance at the same index, so both collections must keep
    /// the same length and order.
    /// </summary>
    int DrawCurve()
    {
        var chances = Data.curveIndexPossibilityList;
        // Drawing up to the sum lets the chances be plain weights that need not add up to 1.
        var draw = Stage.Current.Random.Float(0, chances.Sum());
        // Each miss takes the current chance off the draw before moving on. A draw of 0.6 becomes
        // 0.35, then 0.1, which is below 0.2, so curve 2 is returned.
        for (var i = 0; i < chances.Count; draw -= chances[i++])
        {
            if (draw < chances[i]) return i;
        }
        // Reached only if rounding, or a draw equal to the sum, leaves a remainder after the last
        // chance.
        return chances.Count - 1;
    }

    /// <summary>The player may have chosen another portrait since. The record itself changes only when it is saved.</summary>
    static int[] WithPlayer(int[] heads) => heads.Length == 0 ? [] : [GameManager.PlayerData.HeadPortrait, .. heads[1..]];

    static int RandomHead() => Stage.Current.Random.Next(1, Strangers.Portraits);
}
