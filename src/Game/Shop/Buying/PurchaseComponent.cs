using System.Collections;
using System.Globalization;

namespace Velmora.Game.Shop;

/// <summary>
/// The one way in which the game sells for money. An order is saved before the store is asked. When the store confirms it, now or
/// at a later start, <see cref="Delivery"/> grants it once; the caller's success action only shows what has happened.
/// </summary>
public sealed class PurchaseComponent : FrameworkComponent
{
    const float StartUpSeconds = 1, RetrySeconds = 15, SpinnerSeconds = 20;
    const double LowestPrice = 0.01;

    static readonly ProductNameType[] Restorable =
        [ProductNameType.Remove_Ads, ProductNameType.Remove_Ads_New_1, ProductNameType.Remove_Ads_New_Pro];

    Attempt? attempt;
    double waitsUntil;

    public bool IsInitialized { get; private set; }

    /// <summary>From the tap until the goods are granted or the attempt has failed.</summary>
    public bool IsPurchasing => attempt != null;

    public bool CheckInternetReachable => Outside.Network.IsReachable;

    static DTProductID Catalogue => GameManager.DataTable.Get<DTProductID>();

    static double Now => Stage.Current.Clock.UnscaledTime;

    public void Init() => InitializePurchasing(StartUpSeconds);

    /// <summary>The store is ready, or not worth waiting for any longer.</summary>
    public bool CheckInitComplete() => IsInitialized || Now >= waitsUntil;

    /// <summary>"4.99 USD", with a comma where the player's language writes one; empty while the store knows no price.</summary>
    public string GetPrice(ProductNameType product) => OfferOf(product) is { Price: > LowestPrice } offer
        ? $"{offer.Price.ToString("0.00", Cultures.Of(GameManager.Localization.Language))} {offer.Currency}"
        : "";

    /// <summary>Sells a product that is nothing but its package.</summary>
    public void BuyProduct(ProductNameType product, Action? successAction = null, Action<PurchaseFailure>? failAction = null) =>
        BuyProduct(new PurchaseOrder(product), successAction, failAction);

    /// <summary>Exactly one of the two actions runs, once. While one purchase runs, another is refused.</summary>
    public void BuyProduct(PurchaseOrder order, Action? successAction = null, Action<PurchaseFailure>? failAction = null)
    {
        if (IsPurchasing)
        {
            failAction?.Invoke(PurchaseFailure.Pending);
            return;
        }
        attempt = new(order, successAction, failAction);
        if (!CheckInternetReachable) Fail(PurchaseFailure.Unavailable);
        else if (GameManager.UI.IsLoadingUIForm(nameof(LoadingMenu))) Begin();
        else GameManager.UI.ShowUIForm(nameof(LoadingMenu), _ => Begin(), Begin, SpinnerSeconds);
    }

    /// <summary>Opens the shop, as a rule because coins are missing.</summary>
    public void OpenShop(ShopSource source = ShopSource.None) =>
        GameManager.UI.ShowUIForm(nameof(ShopMenuManager), userData: source);

    void InitializePurchasing(float overTime)
    {
        waitsUntil = Now;
        if (!CheckInternetReachable || Catalogue.ProductIDDatas.Count == 0) return;
        waitsUntil += overTime;
        StoreProduct[] products =
        [
            .. Catalogue.ProductIDDatas.Select(row => new StoreProduct(row.ProductID, (ProductKind)row.ProductType, row.Price)),
        ];
        Outside.Store.Start(products, ProcessPurchase, OnInitialized);
    }

    void OnInitialized(bool isReady)
    {
        IsInitialized = isReady;
        if (Restorable.Any(product => OfferOf(product) is { IsOwned: true })) Delivery.RemovePopupAds();
    }

    StoreOffer? OfferOf(ProductNameType product) =>
        IsInitialized && Catalogue.GetProductID(product) is { } id ? Outside.Store.Find(id) : null;

    void Begin()
    {
        if (IsInitialized) AskStore();
        else Run(Retry());
    }

    IEnumerator Retry()
    {
        InitializePurchasing(RetrySeconds);
        yield return Wait.Until(CheckInitComplete);
        yield return null; // what the store still owed arrives first, under its own order
        if (IsInitialized) AskStore();
        else Fail(PurchaseFailure.Unavailable);
    }

    void AskStore()
    {
        var order = attempt!.Order;
        if (Catalogue.GetProductID(order.Product) is not { } id)
        {
            Fail(PurchaseFailure.ProductUnavailable);
            return;
        }
        PurchaseModel.Instance.RecordOrder(order);
        if (!Stage.Current.Settings.Flush())
        {
            Fail(PurchaseFailure.Unavailable);
            return;
        }
        PurchaseEvents.Asked(order.Product);
        attempt.IsWithStore = true;
        GameManager.CurState = "BuyProduct";
        Outside.Store.Buy(id, Fail);
    }

    /// <summary>True tells the store that the goods are on the disk; until then it hands the purchase in again at every start.</summary>
    bool ProcessPurchase(StorePurchase purchase)
    {
        if (!Enum.TryParse<ProductNameType>(Catalogue.GetProductName(purchase.ProductId), out var product))
        {
            Log.Warning($"The store delivers {purchase.ProductId}, which the game doesn't sell");
            if (attempt is { IsWithStore: true }) Fail(PurchaseFailure.ProductUnavailable);
            return true;
        }
        Delivery.Grant(product, purchase);
        var isSaved = Stage.Current.Settings.Flush();
        if (attempt is { IsWithStore: true } && attempt.Order.Product == product) EngineUtility.InvokeSafely(End()?.Succeeded);
        return isSaved;
    }

    /// <summary>Where there is no store to buy from, the player is told so.</summary>
    void Fail(PurchaseFailure reason)
    {
        EngineUtility.InvokeSafely(End()?.Failed, reason);
        if (reason == PurchaseFailure.Unavailable) GameManager.UI.ShowUIForm(nameof(PurchaseCancelMenu));
    }

    Attempt? End()
    {
        var ended = attempt;
        attempt = null;
        GameManager.CurState = null;
        GameManager.UI.HideUIForm(nameof(LoadingMenu));
        return ended;
    }

    sealed record Attempt(PurchaseOrder Order, Action? Succeeded, Action<PurchaseFailure>? Failed)
    {
        public bool IsWithStore { get; set; }
    }
}
