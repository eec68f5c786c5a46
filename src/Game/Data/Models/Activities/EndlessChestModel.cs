/*
 * Tracks the player's way along a chain of chests: the running activity, the current and the
 * bought chest, and free rewards still to be taken. RecordActivityId notes each new period and
 * remembers the one before; Balance then lists the ended period and starts a blank record. Rewards
 * are stored by plain item id and turned back into TotalItemData when read.
 */
namespace Velmora.Game.Data;

public sealed class EndlessChestData
{
    public bool IsAutoOpenPanel;
    public int ActivityId;
    public int CurChestId = 1;
    public int CurBuyChestId;
    public List<int> RecordOverActivityIds = [];
    public int LastActivityId;

    /// <summary>Free rewards that were not taken yet, by item id.</summary>
    public Dictionary<int, int>? RecordFreeRewardDict;

    /// <summary>The same while a card season runs.</summary>
    public Dictionary<int, int>? CardFreeRewardDict;

    public bool IsPurchase => CurBuyChestId > 0;
}

/// <summary>The endless chain of chests, some free, some sold.</summary>
public sealed class EndlessChestModel : BaseModel<EndlessChestModel, EndlessChestData>
{
    const int LastLockedLevel = 48;

    /// <summary>
    /// The first level that passes is 49.
    /// </summary>
    public bool IsEndlessUnlock => GameManager.PlayerData.NowLevel > LastLockedLevel;

    public bool IsHaveOverById(int id) => Data.RecordOverActivityIds.Contains(id);

    public void RecordActivityId(int id)
    {
        if (id == Data.ActivityId) return;
        // Must come before the next line, which overwrites the old id that Balance needs.
        Data.LastActivityId = Data.ActivityId;
        Store(ref Data.ActivityId, id);
    }

    public void RecordBuyChestId(int chestId) => Store(ref Data.CurBuyChestId, chestId);

    public void RecordGetRewardChestId(int layerIndex)
    {
        // Moves on to the chest after the claimed one: claiming layer 3 stores 4, while the report
        // below still says 3.
        Store(ref Data.CurChestId, layerIndex + 1);
        GameManager.Firebase.RecordMessageByEvent("Endless_Treasure_Claim", ("stage", layerIndex));
    }

    public void RecordCanGetRewards(Dictionary<TotalItemData, int>? freeRewards, Dictionary<TotalItemData, int>? cardFreeRewards)
    {
        Data.RecordFreeRewardDict = GetDictBy(freeRewards);
        Data.CardFreeRewardDict = CardModel.Instance.IsInCardActivity ? GetDictBy(cardFreeRewards) : null;
        SaveToLocal();
        Tell(CommonEventType.EndlssGetFreeReward);
    }

    public Dictionary<TotalItemData, int>? GetRcordFreeRewards()
    {
        // Within a card season the card rewards win, and the ordinary ones serve if none were
        // recorded. The result is null when nothing was recorded.
        var rewards = CardModel.Instance.IsInCardActivity
            ? Data.CardFreeRewardDict ?? Data.RecordFreeRewardDict
            : Data.RecordFreeRewardDict;
        return rewards?.ToDictionary(reward => TotalItemData.FromInt(reward.Key), reward => reward.Value);
    }

    public void RecordAutoOpen() => Store(ref Data.IsAutoOpenPanel, true);

    /// <summary>Settles a period that is over.</summary>
    public void Balance()
    {
        // After a switch from period 5 to 6, LastActivityId is 5, so 5 is settled; without a
        // switch it is 0 and the current id is taken.
        var over = Data.LastActivityId != 0 ? Data.LastActivityId : Data.ActivityId;
        if (over != 0) Data.RecordOverActivityIds.Add(over);
        // Only the list of settled periods survives; the chest returns to 1 and both activity ids
        // to 0.
        Data = new EndlessChestData { RecordOverActivityIds = Data.RecordOverActivityIds };
        SaveToLocal();
        Tell(CommonEventType.EndlessBalance);
    }

    /// <summary>The counts by item id.</summary>
    public static Dictionary<int, int>? GetDictBy(Dictionary<TotalItemData, int>? rewards) =>
        rewards?.ToDictionary(reward => reward.Key.ID, reward => reward.Value);

    void Tell(CommonEventType news) => GameManager.Event.Fire(this, CommonEventArgs.Create(news));
}
