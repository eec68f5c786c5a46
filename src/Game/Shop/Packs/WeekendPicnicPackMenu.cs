/*
 * Sells one step of the picnic's ladder. The constructor builds the card and its sticker once, and
 * RefreshDisplay fills both from the product and percentage of the step that is current then.
 */
namespace Velmora.Game.Shop;

/// <summary>The step of the picnic's ladder on which the player stands.</summary>
public sealed class WeekendPicnicPackMenu : PackMenu
{
    readonly PackageShowcase card;
    readonly Sticker discount;

    public WeekendPicnicPackMenu() : base(PackLook.Picnic)
    {
        Poster.Add(new Sprite("Shop[Blanket]") { Y = PackPoster.GoodsY });
        card = Poster.Add(new PackageShowcase(720, 700, Skin) { Y = PackPoster.GoodsY });
        discount = card.Add(new Sticker("Pack.Off") { Position = new(300, 270) });
    }

    protected override DateTime? EndTime => WeekendPicnic.EndTime;

    protected override void RefreshDisplay()
    {
        var (product, percentOff) = WeekendPicnic.Ladder[WeekendPicnic.Step];
        // The step travels inside the order, so that the payment is noted against the step that
        // was shown here.
        card.Sell(ShopOrders.Picnic(product, WeekendPicnic.Step), ShowGoodsAndClose);
        discount.Label.SetParameterValue("percent", $"{percentOff}");
    }
}
