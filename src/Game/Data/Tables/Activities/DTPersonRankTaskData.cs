/*
 * Turns a league and a final place into rewards: the place becomes a bracket, league and bracket
 * pick one row, and that row's item and count lists are paired into a dictionary.
 */
namespace Velmora.Game.Data;

/// <summary>The leagues, and what each pays by the player's last place.</summary>
public sealed class DTPersonRankTaskData
{
    public List<PersonRankTaskData> PersonRankTaskDatas { get; init; } = [];
    public List<PersonRankRewardData> PersonRankRewardDatas { get; init; } = [];

    public PersonRankTaskData? GetPersonRankTaskDataByLevel(int level) => PersonRankTaskDatas.Find(row => row.PersonRankLevel == level);

    public Dictionary<TotalItemData, int> GetRewardsByLevel(int level, int rank)
    {
        // Place 2 gives bracket 1 and place 11 gives 4. The last arm also takes 0 and negative
        // places, so a player without a place is paid like one behind 25.
        var bracket = rank switch
        {
            >= 1 and <= 3 => rank - 1,
            >= 4 and <= 10 => 3,
            >= 11 and <= 25 => 4,
            _ => 5,
        };
        // Throws when the league has no row for the bracket, so a league needs all six, 0 to 5.
        var row = PersonRankRewardDatas.First(row => row.PersonRankLevel == level && row.RewardLevel == bracket);
        return RewardList.Pair(row.RewardTypeList, row.RewardNumList);
    }
}

public sealed class PersonRankTaskData
{
    public int PersonRankLevel { get; init; }

    /// <summary>How many of the best rise a league.</summary>
    public int UpRange { get; init; }
}

public sealed class PersonRankRewardData : SeasonalReward
{
    public int PersonRankLevel { get; init; }

    /// <summary>The bracket of places: 0 to 2 for the first three, 3 up to place 10, 4 up to 25, 5 behind.</summary>
    public int RewardLevel { get; init; }

    public string Rewards { get; init; } = "";
    public string RewardsNum { get; init; } = "";
    public string CardRewards { get; init; } = "";
    public string CardRewardsNum { get; init; } = "";

    protected override (string, string) NormalCells => (Rewards, RewardsNum);

    protected override (string, string) CardCells => (CardRewards, CardRewardsNum);

    /// <summary>
    /// An entry that is no number throws here; skipping it would shift the later items against
    /// their counts.
    /// </summary>
    protected override List<TotalItemData> ReadItems(string cell) => Cell.StrictItems(cell);

    protected override List<int> ReadCounts(string cell) => Cell.StrictNumbers(cell);
}
