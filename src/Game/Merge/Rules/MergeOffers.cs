namespace Velmora.Game.Merge;

/// <summary>A period's chain of offers: free and paid ones, taken strictly in order.</summary>
public sealed class MergeOffers(MergeActivityBase activity)
{
    /// <summary>Every so many offers comes a large one.</summary>
    public const int GroupSize = 3;

    const string Purpose = "MergeOffer";

    /// <summary>An order's number names the period and the offer: 5303 is the third of period 53.</summary>
    const int NumbersInPeriod = 100;

    /// <summary>Null once all are taken.</summary>
    public DRMergeOffer? Current => activity.Tables.Offers.GetDataRow(Level);

    /// <summary>The current one and those behind it.</summary>
    public IEnumerable<DRMergeOffer> Coming => activity.Tables.Offers.Where(offer => offer.Id >= Level);

    /// <summary>How many come before the next large one.</summary>
    public int LeftInGroup => (GroupSize - Level % GroupSize) % GroupSize;

    static int Level => MergeModel.Instance.CurMergeOfferLevel;

    /// <summary>A payment may be confirmed after a restart, or when its period is over.</summary>
    public static void Deliver(PurchaseOrder order)
    {
        if (Find(order) is var (activity, offer)) activity.Offers.Take(offer);
    }

    /// <summary>Null for another feature's order.</summary>
    public static (MergeActivityBase Activity, DRMergeOffer Offer)? Find(PurchaseOrder order)
    {
        if (order.Purpose != Purpose || MergeManager.Schedule.GetDataRow(order.Number / NumbersInPeriod) is not { } period) return null;
        if (MergeThemes.For(period) is not { } activity) return null;
        return activity.Tables.Offers.GetDataRow(order.Number % NumbersInPeriod) is { } offer ? (activity, offer) : null;
    }

    public void RecordPressed(DRMergeOffer offer) => activity.RecordOfferPressed(offer);

    public PurchaseOrder OrderFor(DRMergeOffer offer) =>
        new((ProductNameType)offer.ProductID, Purpose, activity.PeriodId * NumbersInPeriod + offer.Id);

    /// <summary>Grants an offer and moves the chain behind it.</summary>
    public void Take(DRMergeOffer offer)
    {
        if (activity.HasStarted) MergeModel.Instance.CurMergeOfferLevel = Math.Max(Level, offer.Id + 1);

        // a period begins by clearing the stock of boxes: those paid for between two periods wait with the ones that levels bring
        var isBetween = MergeManager.PlayerData.SavedPeriod == 0;
        var waits = offer.Rewards.ToLookup(reward => reward.type == TotalItemData.MergeEnergyBox && isBetween);
        MergeModel.Instance.MergeEnergyBoxLevelCollectNum += waits[true].Sum(boxes => boxes.num);
        MergeRewards.Pay(waits[false]);
        GameManager.Event.Fire(this, MergeOfferCompleteEventArgs.Create());
        GameManager.Firebase.RecordMessageByEvent("Merge_Endless_Treasure_Claim", ("stage", offer.Id));
    }
}
