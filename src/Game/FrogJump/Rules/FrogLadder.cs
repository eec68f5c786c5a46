namespace Velmora.Game.FrogJump;

/// <summary>
/// Each advert takes the frog one leaf on, to that leaf's prize; a purchase takes it all the way. Every day it starts anew.
/// </summary>
public static class FrogLadder
{
    static readonly TimeSpan CoolDown = TimeSpan.FromMinutes(2);

    /// <summary>The leaf that the frog sits on; 0 is the start.</summary>
    public static int Leaf => Math.Clamp(Player.CurFrogJumpLevel, 0, LastLeaf);

    public static int LastLeaf => Player.MaxFrogJumpLevel;

    public static bool IsOpen => Player.NowLevel >= Constant.GameConfig.UnlockFrogJumpLevel && Leaf < LastLeaf;

    public static bool IsAdvertReady => Dates.Now > ReadyTime && GameManager.Ads.CheckRewardedAdIsLoaded();

    public static DateTime ReadyTime => Player.NextFrogAdReadyTime.IfWithin(CoolDown);

    /// <summary>It names the leaf from which the rest was bought.</summary>
    public static PurchaseOrder Order => new(ProductNameType.Frog_ad, "FrogJump", Leaf);

    static PlayerDataComponent Player => GameManager.PlayerData;

    public static ItemData PrizeOf(int leaf)
    {
        var (item, count) = Player.FrogJumpData.GetReward(leaf);
        return new(item, count);
    }

    /// <summary>An advert was watched. A card pack, and the last prize, wait for a panel; all else is in the stock at once.</summary>
    public static void Hop(int from)
    {
        if (from >= LastLeaf) return;
        GameManager.Firebase.RecordMessageByEvent("Frog_ad_AD", ("level", from));
        Player.NextFrogAdReadyTime = Dates.Now + CoolDown;
        var (leaf, prize) = (from + 1, PrizeOf(from + 1));
        Move(from, leaf);
        if (leaf == LastLeaf || prize.type.IsCardPack()) RewardManager.Instance.AddNeedGetReward(prize.type, prize.num);
        else RewardManager.Instance.SaveRewardData(prize.type, prize.num, isSyncData: true);
    }

    public static void GrantRest(int from)
    {
        GameManager.Firebase.RecordMessageByEvent("Frog_ad_Buy", ("level", from));
        Move(from, LastLeaf);
        RewardManager.Instance.AddNeedGetReward(Enumerable.Range(from + 1, Math.Max(0, LastLeaf - from)).Select(PrizeOf));
    }

    /// <summary>What was begun yesterday pays yesterday's leaves, and takes none of today's.</summary>
    static void Move(int from, int to)
    {
        if (Leaf >= from) Player.CurFrogJumpLevel = Math.Max(Leaf, to);
    }
}
