using static Velmora.Game.Data.ProductNameType;

namespace Velmora.Game.Shop;

/// <summary>
/// The two free gifts of the one-plus-two pack. The saved number is 0 while none is due, 1 after the purchase,
/// 2 with the first gift taken and 3 with the second; it is negative for the small pack.
/// </summary>
public static class TwoGifts
{
    public const int Count = 2;

    const int NoneTaken = 1, FirstTaken = 2;

    static readonly ProductNameType[] Small = [Travel_Package_Small, Travel_Package_Small_1, Travel_Package_Small_2];
    static readonly ProductNameType[] Big = [Travel_Package_Big, Travel_Package_Big_1, Travel_Package_Big_2];

    public static bool IsBought => State != 0;

    /// <summary>A gift is due, and the pack isn't on sale any more.</summary>
    public static bool IsOverdue => IsBought && Seasons.OnSale?.Pack != SeasonalPack.Traveling;

    public static ProductNameType Product => Products[0];

    /// <summary>The small pack until the first purchase, and until its gifts are taken.</summary>
    static ProductNameType[] Products => State < 0 || State == 0 && !GameManager.PlayerData.IsRemoveAds ? Small : Big;

    static int State
    {
        get => GameManager.PlayerData.OnePlusTwoPackGetRewardTime;
        set => GameManager.PlayerData.OnePlusTwoPackGetRewardTime = value;
    }

    /// <summary>Gifts count from 0.</summary>
    public static ProductNameType Gift(int gift) => Products[gift + 1];

    public static bool IsTaken(int gift) => Math.Abs(State) == FirstTaken + gift;

    public static void Promise(ProductNameType bought)
    {
        GiveAll(); // gifts that were paid for are never written over
        State = bought == Small[0] ? -NoneTaken : NoneTaken;
    }

    /// <summary>Grants a gift that is due and notes it, in one save.</summary>
    public static void Give(int gift)
    {
        if (!IsBought || IsTaken(gift)) return;
        RewardManager.Instance.AddNeedGetReward(Gift(gift));
        State = Math.Abs(State) == NoneTaken ? State * (FirstTaken + gift) : 0;
    }

    public static void GiveAll()
    {
        for (var gift = 0; gift < Count; gift++) Give(gift);
    }
}
