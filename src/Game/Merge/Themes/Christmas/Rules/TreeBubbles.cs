namespace Velmora.Game.Merge;

/// <summary>The bubbles around the tree: one more with each ornament. They share one wait between two adverts.</summary>
public static class TreeBubbles
{
    public const int MostBubbles = 7;

    const string AdvertKey = "ChristmasBubbleGetRewardRVTime";

    public static IEnumerable<TreeBubble> All => Enumerable.Range(0, MostBubbles).Select(slot => new TreeBubble(slot));

    public static IEnumerable<TreeBubble> InUse => All.Take(Count);

    public static int Count =>
        RowTables.Current.Get<DRChristmasBubbleConfig>(DRChristmasBubbleConfig.Table).GetDataRow(ChristmasTree.Dressed)?.MaxBubbleNum ?? 0;

    public static bool AreAllRipe => Count > 0 && InUse.All(bubble => bubble.IsRipe);

    public static DateTime AdvertReadyTime { get => ReadTime(AdvertKey); set => WriteTime(AdvertKey, value); }

    public static void RipenAll()
    {
        foreach (var bubble in InUse) bubble.Ripen();
    }

    /// <summary>A time that isn't there, or can't be read, has long passed.</summary>
    internal static DateTime ReadTime(string key) =>
        StoredDate.TryRead(Stage.Current.Settings.GetString(key), out var time) ? time : Constant.GameConfig.DateTimeMin;

    internal static void WriteTime(string key, DateTime time)
    {
        if (time == default) Stage.Current.Settings.Delete(key);
        else Stage.Current.Settings.SetString(key, StoredDate.Write(time));
        GameManager.Task.AddSaveDataTask();
    }
}

/// <summary>One of them. It holds a prize that ripens by the clock; popped, it holds the next at once.</summary>
public sealed record TreeBubble(int Slot)
{
    static readonly TimeSpan AdvertRest = TimeSpan.FromMinutes(10);

    /// <summary>Null until it is filled, and where its row has left the table.</summary>
    public DRChristmasBubbleReward? Prize => Prizes.GetDataRow(Stage.Current.Settings.GetInt(PrizeKey));

    public DateTime RipeTime => TreeBubbles.ReadTime(TimeKey).IfWithin(TimeSpan.FromMinutes(Prize?.CD ?? 0));

    public bool IsRipe => RipeTime.HasPassed();

    public string Placement => $"ChristmasBubble_{Slot}";

    public bool CanWatchAdvert =>
        !IsRipe && Prize is { EnableAd: true } && TreeBubbles.AdvertReadyTime.IfWithin(AdvertRest).HasPassed()
        && GameManager.Ads.CheckRewardedAdIsLoaded();

    static RowTable<DRChristmasBubbleReward> Prizes => RowTables.Current.Get<DRChristmasBubbleReward>(DRChristmasBubbleReward.Table);

    string PrizeKey => $"ChristmasBubbleRewardId_{Slot}";

    string TimeKey => $"ChristmasBubbleGetRewardTime_{Slot}";

    /// <summary>An empty one draws a prize, and begins to wait.</summary>
    public void Fill()
    {
        if (Prize != null || Draw() is not { } prize) return;
        MergePlayerData.SetInt(PrizeKey, prize.Id);
        TreeBubbles.WriteTime(TimeKey, Dates.Now.AddMinutes(prize.CD));
    }

    public void Ripen()
    {
        Fill();
        TreeBubbles.WriteTime(TimeKey, default);
    }

    /// <summary>What the player has got; null while it isn't ripe.</summary>
    public ItemData? Pop()
    {
        if (!IsRipe || Prize is not { } prize) return null;
        MergeRewards.Pay([prize.Reward]);
        Clear();
        Fill();
        GameManager.Firebase.RecordMessageByEvent("Merge_Xmas_Tree_Pop_Claim", ("Type", prize.Id));
        return prize.Reward;
    }

    /// <summary>The shared wait begins now, however the advert ends.</summary>
    public bool WatchAdvert()
    {
        if (!CanWatchAdvert || !GameManager.Ads.ShowRewardedAd(Placement)) return false;
        TreeBubbles.AdvertReadyTime = Dates.Now + AdvertRest;
        GameManager.Firebase.RecordMessageByEvent("Merge_Xmas_Tree_Pop_Claim_AD");
        return true;
    }

    public void Clear()
    {
        MergePlayerData.SetInt(PrizeKey, 0);
        TreeBubbles.WriteTime(TimeKey, default);
    }

    static DRChristmasBubbleReward? Draw()
    {
        var left = Stage.Current.Random.Next(Math.Max(1, Prizes.Sum(prize => prize.WeightRandom)));
        return Prizes.FirstOrDefault(prize => (left -= prize.WeightRandom) < 0) ?? Prizes.GetDataRow(1);
    }
}
