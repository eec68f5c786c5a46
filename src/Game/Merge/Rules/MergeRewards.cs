/*
 * Saves each item through RewardManager in the order given, then fires a refresh event if it is a
 * star or an energy box; other types raise no event here.
 */
namespace Velmora.Game.Merge;

public static class MergeRewards
{
    /// <summary>Grants items without a panel: the bars count them right away.</summary>
    public static void Pay(IEnumerable<ItemData> rewards)
    {
        foreach (var reward in rewards)
        {
            RewardManager.Instance.SaveRewardData(reward.type, reward.num, isSyncData: true);
            if (reward.type == TotalItemData.Star) GameManager.Event.Fire(null, StarNumRefreshEventArgs.Create());
            if (reward.type == TotalItemData.MergeEnergyBox) GameManager.Event.Fire(null, RefreshMergeEnergyBoxEventArgs.Create());
        }
    }
}
