/*
 * Sends the season pass's events to Firebase. The public methods pick an event's name and values,
 * and all of them go through Record; the values are read from the pass model at the moment of the
 * call, so a caller that changes the model first reports the changed state.
 */
namespace Velmora.Game.TilePass;

/// <summary>What the pass tells the analytics.</summary>
static class TilePassUtil
{
    static TilePassModel Model => TilePassModel.Instance;

    static (string, object) TaskNum => ("TaskNum", Model.CurrentIndex);

    static (string, object) Period => ("PeriodsID", Model.GetCurPeriodsIdByEndDateTime());

    public static void RecordTilePassPurchase(string purchaseId) =>
        Record("TilePass_Purchase", TaskNum, ("PurchaseID", purchaseId), Period);

    public static void RecordTilePassCompleted() => Record("TilePass_Completed", TaskNum, Period);

    public static void RecordLastChancePurchase() => Record("Last_Chance_Purchase", TaskNum, Period);

    public static void RecordTilePassShow() =>
        Record("TilePass_Show", ("TilePassOpenCount", Model.Data.recordShowTilePassPanelCount), Period);

    /// <summary>
    /// IsSuperVIP is asked before IsVIP, so a player with both flags counts as 2, one with IsVIP
    /// alone as 1.
    /// </summary>
    public static void RecordTilePassClaim() =>
        Record("Pass_ItemClaim", ("Index", Model.CurrentIndex), ("PassLevel", Model.IsSuperVIP ? 2 : Model.IsVIP ? 1 : 0));

    static void Record(string name, params (string, object)[] values) => GameManager.Firebase.RecordMessageByEvent(name, values);
}
