namespace Velmora.Game.Turntable;

/// <summary>What pays for a spin.</summary>
public enum SpinKind { Free, Coins, Advert }

/// <summary>One free spin a day, spins for adverts with a pause between them, and any number for coins at a rising price.</summary>
public static class LuckyWheel
{
    static readonly int[] CoinPrices = [100, 200, 300, 400, 800];
    static readonly TimeSpan CoolDown = TimeSpan.FromMinutes(5);

    public static List<TurntableReward> Slices => GameManager.DataTable.Get<DTNormalTurntable>().turntableRewardData;

    public static int CoinPrice => CoinPrices[Math.Clamp(Player.NormalTurntableCoinSpinTime, 0, CoinPrices.Length - 1)];

    public static bool HasFreeSpin => Player.IsFirstFreeTurnByDaliy;

    public static bool HasAdvertSpins => Player.NormalTurntableAdsSpinTime
        < GameManager.Firebase.GetLong(Constant.RemoteConfig.SpinAdTimesLimit, Constant.GameConfig.AdsSpinLimitTime);

    public static DateTime NextAdvertTime => Player.TurntableNextAdsSpinReadyTime.IfWithin(CoolDown);

    static PlayerDataComponent Player => GameManager.PlayerData;

    public static List<ItemData> Items(this TurntableReward slice) =>
        [.. slice.RewardTypeList.Zip(slice.RewardNumList, (item, count) => new ItemData(item, count))];

    /// <summary>
    /// Takes the price, draws the prize and grants it, all in one save. The prize waits in the queue of rewards, where no bar
    /// counts it yet. None where the spin can't be paid.
    /// </summary>
    public static TurntableReward? Spin(SpinKind kind)
    {
        if (Slices.Count == 0 || !Pay(kind)) return null;
        var guarantee = new JackpotGuarantee(Player.TurntableCoinSpinGuaranteeLevel, Player.TurntableCoinSpinCumulativeNumber);
        var (prize, next) = guarantee.Draw(Slices, Stage.Current.Random);
        (Player.TurntableCoinSpinGuaranteeLevel, Player.TurntableCoinSpinCumulativeNumber) = next;
        Player.NormalTurntableDailySpinTime++;
        RewardManager.Instance.AddNeedGetReward(prize.Items());

        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Turntable, 1);
        GameManager.Event.Fire(null, TurntableAdsStateChangedEventArgs.Create());
        if (kind != SpinKind.Coins) GameManager.Firebase.RecordMessageByEvent("Spin_Play_ByAds");
        if (prize == Slices[0]) GameManager.Firebase.RecordMessageByEvent("Spin_Jackpot");
        return prize;
    }

    static bool Pay(SpinKind kind) => kind switch
    {
        SpinKind.Free => UseFreeSpin(),
        SpinKind.Coins => PayCoins(),
        _ => CountAdvert(),
    };

    static bool UseFreeSpin()
    {
        if (!HasFreeSpin) return false;
        Player.IsFirstFreeTurnByDaliy = false;
        return true;
    }

    static bool PayCoins()
    {
        var price = CoinPrice;
        if (!Player.UseItem(TotalItemData.Coin, price, isPlayCoinAudio: true)) return false;
        Player.NormalTurntableCoinSpinTime++;
        GameManager.Firebase.RecordMessageByEvent("Spin_Play_ByCoins_Normal", ("CoinCost", price));
        return true;
    }

    static bool CountAdvert()
    {
        if (!HasAdvertSpins) return false;
        Player.NormalTurntableAdsSpinTime++;
        Player.TurntableShowWarningTime = Dates.Now + CoolDown;
        if (HasAdvertSpins) Player.TurntableNextAdsSpinReadyTime = Player.TurntableShowWarningTime;
        return true;
    }
}
