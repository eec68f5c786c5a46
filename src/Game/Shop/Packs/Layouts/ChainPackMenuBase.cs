/*
 * Draws the chain from the stage saved in the player data: rows before it are taken, the row at it
 * can be bought, and later ones are padlocked. A purchase leads back to Refresh with springs on.
 */
namespace Velmora.Game.Shop;

/// <summary>Packages that are bought in order: each opens the next, and the last the first again.</summary>
public abstract class ChainPackMenuBase : SeasonPackMenu
{
    readonly ProductNameType[] products;
    readonly PackageRow[] rows;
    readonly Padlock[] padlocks;

    protected ChainPackMenuBase(SeasonalPack pack, params ProductNameType[] products) : base(pack)
    {
        this.products = products;
        rows = AddRows(products.Length, gap: 44);
        padlocks = [.. rows.Select(row => Padlock.On(row.BuyButton))];
        AddBetween(rows, () => new Sprite("Shop[ChainLink]"));
    }

    /// <summary>
    /// Keeps a saved stage within the list: with three products, 5 becomes 2.
    /// </summary>
    int Stage => Math.Clamp(GameManager.PlayerData.ChainPackStage, 0, products.Length - 1);

    protected override void RefreshDisplay() => Refresh(springs: false);

    protected override void OnCountdownOver() => HideSelf();

    void Refresh(bool springs)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            // The remainder closes the circle: with three rows, i = 2 gives the next stage 0.
            rows[i].Sell(
                ShopOrders.Chain(products[i], nextStage: (i + 1) % rows.Length), () => ShowGoodsAndReturn(() => Refresh(springs: true)));
            rows[i].IsTaken = i < Stage;
            rows[i].BuyButton.Usable = i == Stage;
            padlocks[i].Show(isClosed: i > Stage, springs);
        }
        // At stage 0 the chain has started over and no lock has opened, so it stays silent.
        if (springs && Stage > 0) GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Help_Chapter_Unlock));
    }
}
