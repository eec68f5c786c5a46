/*
 * Plugs the shop into the game through the hooks of Feature: pictures, forms, map buttons,
 * developer rows and the effects of purchases. It keeps no state of its own. GoodsOf and
 * OnPurchased pass each order to ShopOrders, which tells from the order's purpose what it brings
 * and changes, and a won level goes to the piggy bank's model.
 */
namespace Velmora.Game.Shop;

/// <summary>
/// The shop and its offers: the stall, the continue, the pig and the packs. All sell through <see cref="PurchaseComponent"/>,
/// and what each changes once it is paid stands in <see cref="ShopOrders"/>.
/// </summary>
sealed class ShopFeature : Feature
{
    /// <summary>
    /// The rows open the forms by name, past the conditions that ShopSteps checks on the map.
    /// </summary>
    public override DeveloperSection DeveloperRows => new("Shop",
    [
        DeveloperTools.Opener("Open the shop", () => GameManager.Purchase.OpenShop()),
        DeveloperTools.Opener("Next season's pack", OpenNextPack),
        .. new[] { nameof(WeekendPicnicPackMenu), nameof(CeremonyPackMenu), "HardLevelSupportPackMenu", nameof(RemoveAdsMenu) }
            .Select(form => DeveloperTools.Opener(form, () => GameManager.UI.ShowUIForm(form))),
        new DeveloperButton("Piggy bank +1000", () => FillPig(PiggyBankModel.Instance.AddCoinPigTotalCoins1000)),
        new DeveloperButton("Piggy bank +100", () => FillPig(PiggyBankModel.Instance.AddCoinPigTotalCoins100)),
    ]);

    public override void AddPictures()
    {
        ShopPainters.Register();
        PigArt.Register();
        PackArt.Register();
    }

    public override void OnLevelWon() => PiggyBankModel.Instance.RecordCoinByLevelWin(GameManager.PlayerData.NowLevel);

    public override void AddForms(FormCatalog forms)
    {
        SeasonMenus.AddTo(forms);
        // Both support menus are the same class with another hardness, so each needs a name and a
        // factory of its own.
        forms.Add("HardLevelSupportPackMenu", () => new LevelSupportPackMenu(LevelHardness.Hard));
        forms.Add("SuperhardLevelSupportPackMenu", () => new LevelSupportPackMenu(LevelHardness.SuperHard));
    }

    public override IEnumerable<MapButtonForm> MakeEntrances() =>
        [
            new RemoveAdsEntrance(), new PiggyBankEntrance(), new SeasonPackEntrance(), new WeekendPicnicPackEntrance(),
            new WatchAdsCoinEntrance(),
        ];

    public override IEnumerable<ItemData> GoodsOf(PurchaseOrder order) => ShopOrders.GoodsOf(order);

    public override void OnPurchased(PurchaseOrder order) => ShopOrders.Apply(order);

    static void FillPig(Action add)
    {
        add();
        // Fired after the coins are added, because the shop's buttons on the map listen for this
        // event and read the bank again.
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.RefreshPiggyBank));
    }

    /// <summary>Moves the date into the season that begins next.</summary>
    static void OpenNextPack()
    {
        var clock = Stage.Current.Clock;
        // Find takes the first season in the table that begins after now, so the table has to be
        // in order of start for this to be the next one. When none is left, nothing happens.
        if (Seasons.Table.Seasons.Find(season => season.StartTimeDT > clock.Now) is not { } next) return;
        // Stops twelve hours into the season: from 18:00 on the 10th to a season that starts at
        // 0:00 on the 12th, it skips 42 hours. The clock moves before the form opens, so that the
        // form finds its season running.
        clock.Skip(next.StartTimeDT.AddHours(12) - clock.Now);
        GameManager.UI.ShowUIForm(next.FormName);
    }
}
