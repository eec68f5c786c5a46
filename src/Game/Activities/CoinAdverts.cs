namespace Velmora.Game.Activities;

/// <summary>Coins for an advert, a few times a day.</summary>
public static class CoinAdverts
{
    public const int Coins = 100;
    const int AdvertsADay = 5;

    public static bool AreLeft => Left > 0;

    /// <summary>"4/5".</summary>
    public static string LeftText => $"{Left}/{AdvertsADay}";

    public static int Left => Math.Max(0, GameManager.PlayerData.DaliyWatchAdsCountByToday);

    /// <summary>An advert counts once it has begun, also if it isn't watched to its end.</summary>
    public static void Begin()
    {
        GameManager.PlayerData.RecordDaliyWatchAdsByToday();
        GameManager.Firebase.RecordMessageByEvent(Constant.AnalyticsEvent.Daliy_Ad_Coin_Click);
    }

    public static void Pay()
    {
        GameManager.Firebase.RecordMessageByEvent(Constant.AnalyticsEvent.Daliy_Ad_Coin_Sucess);
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, Coins);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
    }
}
