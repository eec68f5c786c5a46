namespace Velmora.Game.LoginGift;

/// <summary>Seven gifts, one a day. The cycle moves on with each claim: days on which the player stays away don't count.</summary>
public static class GiftCycle
{
    public const int Days = 7;

    const string DoubledKey = "LoginGiftIsGetDouble_";

    public static bool IsWaiting => Player.NeedShowLoginGiftByToday();

    /// <summary>The day whose gift waits, or was taken today.</summary>
    public static int Today => !IsWaiting ? Taken : Taken < Days ? Taken + 1 : 1;

    static int Taken => Math.Clamp(Player.AccumulatedLoginDays, 0, Days);

    static PlayerDataComponent Player => GameManager.PlayerData;

    public static bool IsTaken(int day) => day < Today || day == Today && !IsWaiting;

    /// <summary>What a day pays, or what it has paid.</summary>
    public static List<ItemData> GiftOf(int day)
    {
        var times = IsTaken(day) && Stage.Current.Settings.GetInt(DoubledKey + day) == 1 ? 2 : 1;
        var items = GameManager.DataTable.Get<DTLoginGift>().GetLoginGift(day)?.GetRewardDatas() ?? [];
        return items.ConvertAll(item => new ItemData(item.type, item.num * times));
    }

    /// <summary>Grants today's gift and queues it for the next show. False when it is taken already.</summary>
    public static bool Claim(bool isDoubled)
    {
        if (!IsWaiting) return false;
        var day = Today;
        for (var later = day; later <= Days; later++) Stage.Current.Settings.SetInt(DoubledKey + later, later == day && isDoubled ? 1 : 0);
        Player.RecordShowLoginGiftByToday();
        Player.AccumulatedLoginDays = day;
        RewardManager.Instance.AddNeedGetReward(GiftOf(day));

        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.GetLoginGift));
        GameManager.Firebase.RecordMessageByEvent("Sign_In_Day_GetReward", ("SignNum", day));
        if (isDoubled) GameManager.Firebase.RecordMessageByEvent("Sign_In_WatchAd_DoubleReward");
        return true;
    }
}
