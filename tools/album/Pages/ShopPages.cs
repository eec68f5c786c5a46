/*
 * Stages the shop, its purchase questions and its offers. Show carries the common path: reach the
 * map, change the state that the form depends on, open the form by name and let 0.6 seconds pass.
 * Unfold builds on it to get at the shop's full list, and MoveTo shifts the stage's clock for
 * offers bound to a date. The pages for seasonal packs and the stickers are built from the
 * SeasonalPack enum, so a new value there adds to both.
 */
using Velmora.Game.Shop;
using Velmora.Platform;

namespace Velmora.Album.Pages;

/// <summary>The shop and its offers.</summary>
public sealed class ShopPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("shop-folded", driver => Show(driver, nameof(ShopMenuManager))),
        new("shop-unfolded", driver => Unfold(driver).VerticalPosition = 0) { Seconds = 1.5f },
        new("shop-scrolling", driver =>
        {
            var list = Unfold(driver);
            // Runs from 1 to 0 in 4 seconds and back without end, so after the page's 1.2 seconds
            // the list is caught on the move.
            Tween.Value(1, 0, 4, place => list.VerticalPosition = place, list).SetLoops(-1, yoyo: true);
        }) { Seconds = 1.2f },
        new("shop-question", driver =>
        {
            Show(driver, nameof(ShopMenuManager));
            GameManager.Purchase.BuyProduct(ProductNameType.Big_Bundle);
        }),
        new("shop-question-adverts", driver =>
        {
            ReachMap(driver);
            GameManager.Purchase.BuyProduct(RemoveAdsMenu.Product);
        }),
        new("shop-offline", driver =>
        {
            ReachMap(driver);
            // The network goes away only once the map is reached, and before BuyProduct, so that
            // the purchase is what meets it.
            Outside.Network = new LocalNetwork { IsReachable = false };
            GameManager.Purchase.BuyProduct(ProductNameType.Big_Bundle);
        }),
        new("shop-thanks", driver => Show(driver, nameof(RemovePopupAdsBuySuccessMenu))),
        new("shop-remove-ads", driver => Show(driver, nameof(RemoveAdsMenu))),
        new("shop-pig-saving", driver => Show(driver, nameof(PiggyBankMenu), () => PiggyBankModel.Instance.Data.PigTotalCoins = 1400)),
        new("shop-pig-full", driver => Show(driver, nameof(PiggyBankMenu), () => PiggyBankModel.Instance.Data.PigTotalCoins = 3000))
        {
            Seconds = 1.15f,
        },
        new("shop-entrances", driver =>
        {
            ReachMap(driver);
            MoveTo(driver, new(2026, 12, 26));
            (GameManager.PlayerData.NowLevel, GameManager.PlayerData.IsRemoveAds) = (49, true);
            PiggyBankModel.Instance.Data.PigTotalCoins = 1400;
            // Fired last, so that listeners find the new pig total when they refresh.
            GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.RefreshPiggyBank));
        }),
        new("shop-stickers", ShowStickers),
        .. Enum.GetValues<SeasonalPack>().Select(pack => new Page($"pack-{pack.ToString().ToLowerInvariant()}", driver =>
        {
            ReachMap(driver);
            // Needs a season that starts in this year for every SeasonalPack value; First throws
            // when there is none, and that page is reported as failed.
            var season = Seasons.Table.Seasons.First(season => season.Pack == pack && season.StartTimeDT.Year == 2027);
            // The clock moves before the form opens, to ten hours into the season.
            MoveTo(driver, season.StartTimeDT.AddHours(10));
            GameManager.UI.ShowUIForm(season.FormName);
        }) { Seconds = 2 }),
        new("pack-picnic", driver => Show(driver, nameof(WeekendPicnicPackMenu), () => MoveTo(driver, new(2027, 1, 2)))),
        new("pack-ceremony", driver => Show(driver, nameof(CeremonyPackMenu), () => GameManager.PlayerData.NowLevel = 151)),
        new("pack-support-hard", driver => Show(driver, "HardLevelSupportPackMenu")),
        new("pack-support-super-hard", driver => Show(driver, "SuperhardLevelSupportPackMenu")),
    ];

    /// <summary>Whatever may be for sale on the map, as large as it is there and half as large.</summary>
    static void ShowStickers(StageDriver driver)
    {
        ReachMap(driver);
        var sheet = driver.Stage.Root.Add(new Shape(1080, 1920, Palette.Colors("BDE9FF DDF3E4 FFEBD0")));
        (string Goods, StickerCut Cut, Skin Dye)[] sales =
        [
            .. Enum.GetValues<MergeTheme>().Skip(1).Select(theme =>
                (EngineUtility.GetSpriteKey($"{TotalItemType.MergeEnergyBox}_{theme}"), StickerCut.Tag, Skin.Green)),
            ("Things[sandwich]", StickerCut.Cloth, Skin.Red),
            ("Shop[NoAds]", StickerCut.Stop, Skin.Violet),
            .. Enum.GetValues<SeasonalPack>().Select(PackLook.Of).Select(look => (look.HeroKey, StickerCut.Burst, look.Skin)),
        ];
        foreach (var scale in new[] { 1, 0.5f })
        {
            for (var i = 0; i < sales.Length; i++)
            {
                // Six to a row: i = 7 is column 1, row 1, so it stands at (-240, 390) in full
                // size. The half-size block starts at -400 instead of 560 and is drawn together to
                // 0.6 of the width, which puts the same one at (-144, -570).
                var place = new Vector2(i % 6 * 160 - 400, (scale < 1 ? -400 : 560) - i / 6 * 170) * new Vector2(scale == 1 ? 1 : 0.6f, 1);
                sheet.Add(new Sample(sales[i].Goods, sales[i].Cut, sales[i].Dye) { Position = place, Scale = scale });
            }
        }
    }

    /// <summary>
    /// The list is looked up only after the tap on More and a further 0.1 seconds, so callers get
    /// it in the unfolded shop.
    /// </summary>
    static ScrollView Unfold(StageDriver driver)
    {
        Show(driver, nameof(ShopMenuManager));
        driver.Tap("More");
        driver.Advance(0.1f);
        return driver.Stage.Root.Find<ShopMenuManager>()!.Find<ScrollView>()!;
    }

    /// <summary>
    /// Skip takes a span, not a date, hence the difference from the stage's current time.
    /// </summary>
    static void MoveTo(StageDriver driver, DateTime date) => driver.Stage.Clock.Skip(date - driver.Stage.Clock.Now);

    /// <summary>
    /// The before action runs between reaching the map and opening the form, so the form opens with
    /// the changed state already in place.
    /// </summary>
    static void Show(StageDriver driver, string form, Action? before = null)
    {
        ReachMap(driver);
        before?.Invoke();
        GameManager.UI.ShowUIForm(form);
        driver.Advance(0.6f);
    }

    /// <summary>
    /// Hands its goods to ShowGoods while it is being constructed, so a sticker can be shown for
    /// any goods, cut and dye without the offer's own entrance.
    /// </summary>
    sealed class Sample : MapButtonForm
    {
        public Sample(string goods, StickerCut cut, Skin dye) : base("Pack.OnMap", "", dye) => ShowGoods(goods, cut, dye);
    }
}
