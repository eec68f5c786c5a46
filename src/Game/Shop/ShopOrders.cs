/*
 * Turns each offer into a PurchaseOrder and, once it is paid, back into its effect. The factories
 * store a purpose as text with one number, whose meaning depends on the purpose: a place, coins, a
 * season, a step, a stage or a level. GoodsOf and Apply read both back through PurposeOf, so
 * nothing else has to be remembered between order and payment. A new offer needs a purpose, a
 * factory and, if it changes anything, a case in Apply.
 */
namespace Velmora.Game.Shop;

/// <summary>What the shop's offers are bought for, and what each changes beyond its package once it is paid.</summary>
public static class ShopOrders
{
    /// <summary>These words stand in saved games.</summary>
    enum Purpose { Banner, PiggyBank, OnePlusOne, OnePlusTwo, Chain, Picnic, LevelSupport, Ceremony }

    public static PurchaseOrder Banner(ProductNameType product, TotalItemType place) => Order(product, Purpose.Banner, (int)place);

    public static PurchaseOrder PiggyBank(ProductNameType product, int coins) => Order(product, Purpose.PiggyBank, coins);

    /// <summary>
    /// A pack without a season is stored with 0, and TwinGift.Promise receives that 0 as its
    /// season.
    /// </summary>
    public static PurchaseOrder OnePlusOne(ProductNameType product, PackSeason? season) =>
        Order(product, Purpose.OnePlusOne, season?.ID ?? 0);

    public static PurchaseOrder OnePlusTwo(ProductNameType product) => Order(product, Purpose.OnePlusTwo);

    public static PurchaseOrder Chain(ProductNameType product, int nextStage) => Order(product, Purpose.Chain, nextStage);

    public static PurchaseOrder Picnic(ProductNameType product, int step) => Order(product, Purpose.Picnic, step);

    public static PurchaseOrder LevelSupport(ProductNameType product, int level) => Order(product, Purpose.LevelSupport, level);

    public static PurchaseOrder Ceremony(ProductNameType product) => Order(product, Purpose.Ceremony);

    /// <summary>What an order brings beyond the package.</summary>
    public static IEnumerable<ItemData> GoodsOf(PurchaseOrder order) => PurposeOf(order) switch
    {
        Purpose.PiggyBank => [new(TotalItemData.Coin, order.Number)],
        Purpose.Banner when order.Number != (int)TotalItemType.None => [new(TotalItemData.FromInt(order.Number), PropPack.Count)],
        _ => [],
    };

    public static void Apply(PurchaseOrder order)
    {
        // This goes by the product and not by the purpose, since a plain package has no purpose
        // and passes the switch below without a case.
        if (order.Product == ProductNameType.Special_Offer) GameManager.PlayerData.RecordEverBoughtSpecialOfferPack(true);
        switch (PurposeOf(order))
        {
            case Purpose.Banner: PurchaseBanner.Grant(order.Product, (TotalItemType)order.Number); break;
            case Purpose.PiggyBank: BreakPiggyBank(order.Number); break;
            case Purpose.OnePlusOne: TwinGift.Promise(order.Number, order.Product); break;
            case Purpose.OnePlusTwo: TwoGifts.Promise(order.Product); break;
            // The number is the stage to come, not the one just bought, so it can be stored as it
            // is.
            case Purpose.Chain: GameManager.PlayerData.ChainPackStage = order.Number; break;
            case Purpose.Picnic: WeekendPicnic.NoteBought(order.Number); break;
            case Purpose.LevelSupport: LevelPacks.SupportedLevel = order.Number; break;
            case Purpose.Ceremony: LevelPacks.IsCeremonyRaised = true; break;
        }
    }

    /// <summary>
    /// Picnic with step 2 becomes the text "Shop:Picnic" and the number 2. The text is the enum
    /// member's name, so renaming a member would make Enum.Parse throw on orders saved under the
    /// old name.
    /// </summary>
    static PurchaseOrder Order(ProductNameType product, Purpose purpose, int number = 0) => new(product, $"Shop:{purpose}", number);

    /// <summary>Null for a plain package, and for another feature's order.</summary>
    static Purpose? PurposeOf(PurchaseOrder order) =>
        order.Purpose.StartsWith("Shop:", StringComparison.Ordinal) ? Enum.Parse<Purpose>(order.Purpose["Shop:".Length..]) : null;

    /// <summary>Where the store confirms late, the pig may have saved more since.</summary>
    static void BreakPiggyBank(int promisedCoins)
    {
        var bank = PiggyBankModel.Instance;
        // The larger amount wins: with 3000 promised and 3400 saved by now the player gets 3400,
        // and with less in the bank than was promised still the 3000. The total is read before the
        // upgrade below, which may change it.
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, Math.Max(promisedCoins, bank.Data.PigTotalCoins));
        bank.UpgradePigLevelByBuySuccess();
        // Fired after the upgrade, so that the map's buttons read the bank as it is now.
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.RefreshPiggyBank));
        // The level is read after the upgrade here, while the menu's Bank_Buy_Click reads it
        // before.
        GameManager.Firebase.RecordMessageByEvent("Bank_Buy_Success", ("Stage", bank.Data.PigLevel));
    }
}
