/*
 * Shows the ceremony level and sells one of two packs beside its former price. RefreshDisplay
 * takes the level and the tier from LevelPacks each time, so changes there appear at the next
 * refresh.
 */
namespace Velmora.Game.Shop;

/// <summary>A medal for every fiftieth level, and a pack with it. Closing it, by the back key too, is a refusal.</summary>
public sealed class CeremonyPackMenu : PackMenu
{
    readonly RichText number;
    readonly PackageShowcase card;
    readonly FormerPrice formerPrice;

    public CeremonyPackMenu() : base(PackLook.Ceremony)
    {
        number = Poster.Hero.Add(new RichText(Skin.Yellow.Text, 120) { Y = 4, Size = new(204, 140), Wrap = false });
        card = Poster.Add(new PackageShowcase(820, 820, Skin, footer: 260) { Y = PackPoster.GoodsY + 24 });
        formerPrice = card.Add(new FormerPrice { Y = card.BuyButton.Y + 122 });
    }

    public override void OnClose()
    {
        // Ends the raised offer with this showing: the next one falls back to package_1 unless the
        // flag is set again.
        LevelPacks.IsCeremonyRaised = false;
        base.OnClose();
    }

    protected override void RefreshDisplay()
    {
        number.Text = $"{LevelPacks.CeremonyLevel}";
        Poster.Title.Title.SetParameterValue("level", number.Text);
        // The product and its comparison are chosen as a pair, so that the crossed-out price
        // belongs to the same tier.
        var (product, comparison) = LevelPacks.IsCeremonyRaised
            ? (ProductNameType.Ceremony_Level_package_2, ProductNameType.Ceremony_Level_package_2_line)
            : (ProductNameType.Ceremony_Level_package_1, ProductNameType.Ceremony_Level_package_1_line);
        card.Sell(ShopOrders.Ceremony(product), ShowGoodsAndClose);
        formerPrice.Show(comparison);
    }
}
