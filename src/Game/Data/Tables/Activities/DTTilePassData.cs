/*
 * Narrows the pass table to the stages of the player's current pass and adds up their fuel. The
 * narrowed list is kept in currentTilePassDatas, so it stays as it was until GetDataTable runs
 * again, even if the schedule has moved on. Each stage reads its reward cells on first use and
 * keeps the lists, while the choice between card and normal rewards is made anew at each call.
 */
namespace Velmora.Game.Data;

/// <summary>The stages of the season pass: the fuel that each needs, and what it pays everybody and who bought the pass.</summary>
public sealed class DTTilePassData
{
    /// <summary>
    /// Null until the first use, which makes the getter below fill it.
    /// </summary>
    List<TilePassData>? currentTilePassDatas;

    public List<TilePassData> TilePassDatas { get; init; } = [];

    /// <summary>The stages of the pass that runs, worked out on first use and at each <see cref="GetDataTable"/>.</summary>
    public List<TilePassData> CurrentTilePassDatas
    {
        get
        {
            if (currentTilePassDatas == null) GetDataTable();
            return currentTilePassDatas!;
        }
    }

    /// <summary>
    /// To be called when another pass begins, since the getter refills only a null list.
    /// </summary>
    public void GetDataTable()
    {
        // Needs the schedule table to have been read, as Get throws before that.
        var activityID = GameManager.DataTable.Get<DTTilePassScheduleData>().GetNowActiveActivityID();
        // Outside of a pass the id is -1, and then the stages of all passes are taken, as the very
        // list of the table and not a copy.
        currentTilePassDatas = activityID < 1 ? TilePassDatas : TilePassDatas.FindAll(row => row.ActivityID == activityID);
    }

    /// <summary>The fuel that completes this stage and all before it.</summary>
    public int GetTotalTargetNum(int index) => CurrentTilePassDatas.Take(index + 1).Sum(row => row.TargetNum);
}

public sealed class TilePassData
{
    List<TotalItemData>? normalFreeRewardList, normalVipRewardList, cardFreeRewardList, cardVipRewardList;
    List<int>? normalFreeRewardNumList, normalVipRewardNumList, cardFreeRewardNumList, cardVipRewardNumList;

    public int ActivityID { get; init; }

    /// <summary>The stage's place within its pass, from 0.</summary>
    public int Index { get; init; }

    public int TargetNum { get; init; }
    public string FreeRewards { get; init; } = "";
    public string FreeRewardsNum { get; init; } = "";
    public string VipRewards { get; init; } = "";
    public string VipRewardsNum { get; init; } = "";
    public string CardFreeRewards { get; init; } = "";
    public string CardFreeRewardsNum { get; init; } = "";
    public string CardVipRewards { get; init; } = "";
    public string CardVipRewardsNum { get; init; } = "";

    /// <summary>
    /// Items and counts match by place, so take both lists under the same state of the card
    /// activity.
    /// </summary>
    public List<TotalItemData> FreeRewardList => CardModel.Instance.IsInCardActivity ? CardFreeRewardList : NormalFreeRewardList;
    public List<int> FreeRewardNumList => CardModel.Instance.IsInCardActivity ? CardFreeRewardNumList : NormalFreeRewardNumList;
    public List<TotalItemData> VIPRewardList => CardModel.Instance.IsInCardActivity ? CardVipRewardList : NormalVipRewardList;
    public List<int> VIPRewardNumList => CardModel.Instance.IsInCardActivity ? CardVipRewardNumList : NormalVipRewardNumList;

    /// <summary>
    /// Entries that are no numbers are skipped: "5,x,7" gives two items and an empty cell none.
    /// Callers share the kept list, so changing it changes the stage's rewards.
    /// </summary>
    public List<TotalItemData> NormalFreeRewardList => normalFreeRewardList ??= Cell.Items(FreeRewards);
    public List<int> NormalFreeRewardNumList => normalFreeRewardNumList ??= Cell.Numbers(FreeRewardsNum);
    public List<TotalItemData> NormalVipRewardList => normalVipRewardList ??= Cell.Items(VipRewards);
    public List<int> NormalVipRewardNumList => normalVipRewardNumList ??= Cell.Numbers(VipRewardsNum);
    public List<TotalItemData> CardFreeRewardList => cardFreeRewardList ??= Cell.Items(CardFreeRewards);
    public List<int> CardFreeRewardNumList => cardFreeRewardNumList ??= Cell.Numbers(CardFreeRewardsNum);
    public List<TotalItemData> CardVipRewardList => cardVipRewardList ??= Cell.Items(CardVipRewards);
    public List<int> CardVipRewardNumList => cardVipRewardNumList ??= Cell.Numbers(CardVipRewardsNum);
}
