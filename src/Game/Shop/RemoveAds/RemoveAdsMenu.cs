/*
 * Sells one fixed product that ends the pop-up adverts and brings coins. The constructor builds
 * the window once; at each opening OnInit fills in the coins and arms the buy button before the
 * base class goes on. A paid order ends in the inherited ShowGoodsAndClose.
 */
namespace Velmora.Game.Shop;

/// <summary>Offers to end the pop-up adverts, with some coins on top.</summary>
public sealed class RemoveAdsMenu : OfferMenu
{
    /// <summary>
    /// Public because RemoveAdsEntrance buys the same product straight from the map, without this
    /// menu.
    /// </summary>
    public const ProductNameType Product = ProductNameType.Remove_Ads_New_Pro;

    readonly DisplayCoinArea coins;
    readonly CommonBuyButton buy;

    public RemoveAdsMenu() => Children =
    [
        new Backdrop(),
        new PopupWindow(920, 1180, "Shop.No More Ads", Velvet.Hard, Skin.Red)
        {
            Closed = HideSelf,
            Children =
            [
                new Well(780, 400) { Y = 265 },
                new Sprite("Sign[Glow]", 460, 460) { Position = new(-190, 265) },
                new Sprite("Shop[NoAds]", 320, 320) { Position = new(-190, 265) },
                new Sprite("Sign[Plus]", 84, 84) { Position = new(28, 265) },
                coins = new DisplayCoinArea(270) { Position = new(215, 275) },
                Promises(-110),
                buy = new CommonBuyButton(560, 176) { Y = -410 },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The amount is looked up from the product, so the picture follows the package when its
        // contents change.
        coins.Show(Package.CoinsOf(Product));
        buy.Init(Product, ShowGoodsAndClose);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>What the purchase ends, and what it doesn't.</summary>
    public static Node Promises(float y) => new()
    {
        Y = y, Children = [Promise("Shop.Remove Pop-up Ads", 100), Promise("Shop.No banners", 0), Promise("Shop.Videos stay", -100)],
    };

    /// <summary>
    /// One line with a tick, placed by its distance from the middle of the block: Promises puts its
    /// three at 100, 0 and -100, from the top down. The wide text box is aligned left, so that
    /// texts of different length begin at the same edge beside the tick.
    /// </summary>
    static Node Promise(string term, float y) => new()
    {
        Y = y,
        Children =
        [
            new Sprite("Sign[Tick]", 70, 70) { X = -330 },
            new RichTextLocalize(term, TextLooks.Reading, 48) { X = 50, Size = new(650, 90), Reading = true, Align = TextAlign.Left },
        ],
    };
}
