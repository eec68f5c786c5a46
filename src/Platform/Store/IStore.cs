namespace Velmora.Platform;

/// <summary>Sells for real money.</summary>
public interface IStore
{
    /// <summary>
    /// Opens the store for these products; false where it can't be reached. From then on every paid purchase is handed to
    /// <paramref name="deliver"/>, again at each start, until that answers true: the goods are granted and saved.
    /// </summary>
    void Start(IReadOnlyList<StoreProduct> products, Func<StorePurchase, bool> deliver, Action<bool> answer);

    /// <summary>Null before the start and for unknown products.</summary>
    StoreOffer? Find(string productId);

    /// <summary>Success arrives as a delivery.</summary>
    void Buy(string productId, Action<PurchaseFailure> failed);
}

public enum ProductKind { Consumable, NonConsumable, Subscription }

/// <summary><paramref name="Price"/> is the usual one in US dollars.</summary>
public sealed record StoreProduct(string Id, ProductKind Kind, double Price);

/// <summary>What a product costs this player; what lasts may be theirs already.</summary>
public sealed record StoreOffer(double Price, string Currency, bool IsOwned);

public sealed record StorePurchase(string TransactionId, string ProductId, double Price, string Currency);

public enum PurchaseFailure { Unavailable, Pending, ProductUnavailable, Refused, Cancelled, Declined, Duplicate, Unknown }
