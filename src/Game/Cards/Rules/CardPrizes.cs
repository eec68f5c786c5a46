namespace Velmora.Game.Cards;

/// <summary>What a season pays. Each prize is queued for a show and marked as paid in the same save.</summary>
public static class CardPrizes
{
    public static List<ItemData> OfAlbum
    {
        get
        {
            var (items, counts) = GameManager.DataTable.Get<DTCardSetData>().GetCurrentFinalRewardByActivityID(Cards.CardActivityID);
            return Pair(items, counts);
        }
    }

    static CardModel Cards => CardModel.Instance;

    public static List<ItemData> Of(RewardRow row) => Pair(row.RewardTypeList, row.RewardNumList);

    public static bool IsClaimed(CardSet set) => Cards.CompletedCardSets.Contains(set.CardSetID);

    public static bool WaitsForClaim(CardSet set) => CardUtil.IsComplete(set) && !IsClaimed(set);

    public static bool ClaimWelcomePack()
    {
        if (!CardSeason.IsRunning || Cards.ShowedStartPanel) return false;
        Cards.ShowedStartPanel = true;
        RewardManager.Instance.AddNeedGetReward(TotalItemData.CardPack5, 1);
        return true;
    }

    public static bool ClaimSet(CardSet set)
    {
        if (!WaitsForClaim(set)) return false;
        RewardManager.Instance.AddNeedGetReward(Of(set));
        CardUtil.RemoveNew(set);
        Cards.CompletedCardSets.Add(set.CardSetID);
        Cards.SaveToLocal();
        return true;
    }

    /// <summary>Due once every set has been claimed.</summary>
    public static bool ClaimAlbum()
    {
        if (Cards.CompletedAll || !CardUtil.IsAlbumFull || !CardUtil.Sets.All(IsClaimed)) return false;
        RewardManager.Instance.AddNeedGetReward(OfAlbum);
        Cards.CompletedAll = true;
        return true;
    }

    /// <summary>All that was earned and never fetched, summed by item.</summary>
    public static List<ItemData> GetUnclaimedRewards()
    {
        var prizes = CardUtil.Sets.Where(WaitsForClaim).SelectMany(Of).Concat(CardUtil.IsAlbumFull && !Cards.CompletedAll ? OfAlbum : []);
        return [.. prizes.GroupBy(prize => prize.type, (item, same) => new ItemData(item, same.Sum(prize => prize.num)))];
    }

    /// <summary>Pays what is left, and clears the table for the next season.</summary>
    public static void Settle()
    {
        RewardManager.Instance.AddNeedGetReward(GetUnclaimedRewards());
        Cards.ResetData();
    }

    static List<ItemData> Pair(List<TotalItemData> items, List<int> counts) =>
        [.. items.Zip(counts, (item, num) => new ItemData(item, num))];
}
