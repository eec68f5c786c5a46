using Velmora.Game.Shop;
using Velmora.Platform;

namespace Velmora.Album.Pages;

/// <summary>The shop and its offers.</summary>
public sealed class ShopPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("shop-folded", driver => Show(driver, nameof(ShopMenuManager))),
        new("shop-unfolded", driver =>
        {
            Show(driver, nameof(ShopMenuManager));
            driver.Stage.Root.Find<CandyButton>("More")!.Clicked!();
            driver.Stage.Root.Find<ShopMenuManager>()!.Find<ScrollView>()!.VerticalPosition = 0;
        }) { Seconds = 1.5f },
        new("shop-question", driver =>
        {
            Show(driver, nameof(ShopMenuManager));
            GameManager.Purchase.BuyProduct(ProductNameType.Big_Bundle);
        }),
        new("shop-offline", driver =>
        {
            ReachMap(driver);
            Outside.Network = new LocalNetwork { IsReachable = false };
            GameManager.Purchase.BuyProduct(ProductNameType.Big_Bundle);
        }),
    ];

    static void Show(StageDriver driver, string form, Action? before = null)
    {
        ReachMap(driver);
        before?.Invoke();
        GameManager.UI.ShowUIForm(form);
        driver.Advance(0.6f);
    }
}
