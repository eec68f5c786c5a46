/*
 * Looks up the chest for a reward level and pairs its items with their amounts; a level without a
 * row gives an empty dictionary, not null.
 */
namespace Velmora.Game.Data;

/// <summary>The monthly chests of the calendar.</summary>
public sealed class DTCalendarChallengeData
{
    public List<CalendarChallengeRewardData> CalendarChallengeRewardDatas { get; init; } = [];

    public Dictionary<TotalItemData, int> GetRewardsByLevel(int rewardLevel)
    {
        var row = CalendarChallengeRewardDatas.Find(row => row.RewardLevel == rewardLevel);
        return row == null ? [] : RewardList.Pair(row.RewardTypeList, row.RewardNumList);
    }
}

public sealed class CalendarChallengeRewardData
{
    List<TotalItemData>? rewardTypeList;
    List<int>? rewardNumList;

    public int RewardLevel { get; init; }
    public string Rewards { get; init; } = "";
    public string RewardsNum { get; init; } = "";

    /// <summary>
    /// The cell is parsed at the first read and the same list handed out afterwards, so a caller
    /// that changes it changes it for all.
    /// </summary>
    public List<TotalItemData> RewardTypeList => rewardTypeList ??= Cell.StrictItems(Rewards);

    public List<int> RewardNumList => rewardNumList ??= Cell.StrictNumbers(RewardsNum);
}
