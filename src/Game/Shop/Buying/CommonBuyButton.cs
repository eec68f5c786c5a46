namespace Velmora.Game.Shop;

/// <summary>
/// Shows a product's price, or "Buy" while the store knows none, and buys it. It is grey until that has ended, either way.
/// </summary>
public sealed class CommonBuyButton : CandyButton
{
    public CommonBuyButton(float width, float height) : base(width, height, Skin.Green, "Shop.Buy")
    {
        (Name, IsFinal) = ("Buy", true);
        Face.FontSize = MathF.Min(height * 0.46f, width * 0.17f);
    }

    public PurchaseOrder Order { get; private set; } = new(ProductNameType.None);

    /// <summary>Runs at the tap, before the store is asked.</summary>
    public Action? Tapped { get; set; }

    public void Init(ProductNameType product, Action? bought, Action<PurchaseFailure>? failed = null) =>
        Init(new PurchaseOrder(product), bought, failed);

    public void Init(PurchaseOrder order, Action? bought, Action<PurchaseFailure>? failed = null)
    {
        Order = order;
        Text = GameManager.Purchase.GetPrice(order.Product) is { Length: > 0 } price ? price : "Shop.Buy";
        Usable = true;
        Clicked = () => Buy(bought, failed);
    }

    void Buy(Action? bought, Action<PurchaseFailure>? failed)
    {
        Tapped?.Invoke();
        Usable = false;
        GameManager.Purchase.BuyProduct(Order, () =>
        {
            Usable = true;
            bought?.Invoke();
        }, reason =>
        {
            Usable = true;
            failed?.Invoke(reason);
        });
    }
}
