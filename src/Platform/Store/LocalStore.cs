namespace Velmora.Platform;

/// <summary>A store that takes no money. It remembers what was bought, and what still has to be delivered.</summary>
public sealed class LocalStore(GameHost host, Func<bool> isOnline, string fileName) : IStore
{
    readonly ListFile<Entry> file = new(host, fileName);
    readonly Dictionary<string, StoreProduct> products = [];
    Func<StorePurchase, bool>? deliver;
    List<Entry> entries = [];

    /// <summary>Asks the player whether they really want it; without it they do.</summary>
    public Action<StoreProduct, Action<bool>>? Asker { get; set; }

    /// <summary>What every purchase from now on fails with, for trials.</summary>
    public PurchaseFailure? Failure { get; set; }

    public void Start(IReadOnlyList<StoreProduct> products, Func<StorePurchase, bool> deliver, Action<bool> answer)
    {
        if (!isOnline())
        {
            host.Post(() => answer(false));
            return;
        }
        foreach (var product in products) this.products[product.Id] = product;
        this.deliver = deliver;
        entries = file.Read();
        host.Post(() => answer(true));
        foreach (var entry in entries.FindAll(entry => !entry.IsDelivered)) host.Post(() => Deliver(entry));
    }

    public StoreOffer? Find(string productId) => products.TryGetValue(productId, out var product)
        ? new(
            product.Price,
            "USD",
            product.Kind != ProductKind.Consumable && entries.Exists(entry => entry.Purchase.ProductId == productId))
        : null;

    public void Buy(string productId, Action<PurchaseFailure> failed)
    {
        var failure = !isOnline() || deliver == null ? PurchaseFailure.Unavailable
            : !products.TryGetValue(productId, out var product) ? PurchaseFailure.ProductUnavailable
            : Find(productId)!.IsOwned ? PurchaseFailure.Duplicate
            : Failure;
        if (failure != null) host.Post(() => failed(failure.Value));
        else if (Asker == null) host.Post(() => Pay(products[productId], failed));
        else Asker(products[productId], wants => host.Post(() =>
        {
            if (wants) Pay(products[productId], failed);
            else failed(PurchaseFailure.Cancelled);
        }));
    }

    /// <summary>A purchase that nothing would remember isn't made.</summary>
    void Pay(StoreProduct product, Action<PurchaseFailure> failed)
    {
        var entry = new Entry(new StorePurchase(Guid.NewGuid().ToString("N"), product.Id, product.Price, "USD"), false);
        entries.Add(entry);
        if (file.TryWrite(entries))
        {
            Deliver(entry);
            return;
        }
        entries.Remove(entry);
        failed(PurchaseFailure.Unavailable);
    }

    void Deliver(Entry entry)
    {
        if (!deliver!(entry.Purchase)) return;
        entries[entries.IndexOf(entry)] = entry with { IsDelivered = true };
        file.TryWrite(entries); // where that fails, the next start hands it in again, and the game knows it
    }

    sealed record Entry(StorePurchase Purchase, bool IsDelivered);
}
