/*
 * Reports a purchase to Firebase and AppsFlyer at two moments. PurchaseComponent calls Asked once
 * the order is saved, just before the store is asked; Delivery calls Paid as the last step of a
 * grant, which a transaction recorded earlier doesn't reach.
 */
using System.Globalization;

namespace Velmora.Game.Shop;

/// <summary>What analytics and attribution hear of a purchase.</summary>
static class PurchaseEvents
{
    public static void Asked(ProductNameType product)
    {
        var firebase = GameManager.Firebase;
        // The product goes out as its number here but as its name in Paid, so renumbering the enum
        // would change what these two events say.
        firebase.RecordMessageByEvent("In_App_Purchase", ("ProductName", (int)product));
        firebase.RecordMessageByEvent("Purchase_Level", ("ProductName", (int)product), ("LevelNum", GameManager.PlayerData.NowLevel));
    }

    public static void Paid(ProductNameType product, StorePurchase purchase)
    {
        var catalogue = GameManager.DataTable.Get<DTProductID>();
        // The catalogue's figure serves the event that is labelled USD; AppsFlyer gets the store's
        // own price and currency.
        var dollars = catalogue.GetProductPriceByCode(purchase.ProductId, purchase.Currency);
        GameManager.Firebase.RecordMessageByEvent("Buy_Purchase_Success", ("ProductName", product.ToString()));
        GameManager.AppsFlyer.SendPurchaseEvent(new Dictionary<string, string>
        {
            ["af_currency"] = purchase.Currency,
            ["af_revenue"] = purchase.Price.ToString(CultureInfo.InvariantCulture),
            ["af_quantity"] = "1",
            ["af_content_type"] = catalogue.GetProductType(purchase.ProductId).ToString(),
            ["af_content_id"] = purchase.ProductId,
            ["af_order_id"] = purchase.TransactionId,
        });
        GameManager.Firebase.RecordMessageByEvent(
            "IAPrevenue", ("quantity", "1"), ("currency", "USD"), ("value", dollars), ("price", dollars),
            ("product_id", purchase.ProductId));
        Log.Info($"Bought {purchase.ProductId} for {purchase.Price} {purchase.Currency}");
    }
}
