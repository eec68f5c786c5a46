namespace Velmora.Game.Data;

/// <summary>A product, and what it is bought for. It is saved until the store has confirmed it.</summary>
/// <param name="Purpose">A word by which the selling feature knows its own orders; it stands in saved games.</param>
/// <param name="Number">Whatever else that feature needs to grant it: a row, a step, an item.</param>
public sealed record PurchaseOrder(ProductNameType Product, string Purpose = "", int Number = 0)
{
    public PurchaseOrder() : this(ProductNameType.None) { }
}
