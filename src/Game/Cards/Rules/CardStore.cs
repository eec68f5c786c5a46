/*
 * Sells chests for stars and a pack for coins. Both purchases check, take the price, queue the
 * goods with RewardManager and report, in that order; false means that nothing was bought or
 * queued.
 */
namespace Velmora.Game.Cards;

/// <summary>Chests for the stars of doubles, and once a day the best pack for coins. What is bought is queued for a show.</summary>
public static class CardStore
{
    public const int CoinNum = 3000;

    public static List<CardStarReward> Chests => GameManager.DataTable.Get<DTCardStarRewardData>().CardStarRewards;

    public static bool CanAffordAChest => Chests.Exists(CanAfford);

    static CardModel Cards => CardModel.Instance;

    public static bool CanAfford(CardStarReward chest) => Cards.ExtraStarNum >= chest.StarNum;

    public static bool BuyChest(CardStarReward chest)
    {
        if (!CanAfford(chest)) return false;
        Cards.ExtraStarNum -= chest.StarNum;
        RewardManager.Instance.AddNeedGetReward(CardPrizes.Of(chest));
        CardRecords.RecordUseStars(chest.ID);
        // Tells listeners that the star count fell. BuyPack spends coins, so it fires no such
        // event.
        GameManager.Event.Fire(null, CardChangeEventArgs.Create());
        return true;
    }

    public static bool BuyPack()
    {
        // The order matters: UseItem takes the coins, so the permission has to be tested first.
        if (!Cards.CanUseCoinForPack || !GameManager.PlayerData.UseItem(TotalItemData.Coin, CoinNum, isPlayCoinAudio: true)) return false;
        Cards.CoinToPackTime = Stage.Current.Clock.UtcNow;
        RewardManager.Instance.AddNeedGetReward(TotalItemData.CardPack5, 1);
        CardRecords.RecordUseCoin();
        return true;
    }
}
