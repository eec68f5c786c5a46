/*
 * Connects the merge game to levels, map, purchases and reminders by answering the hooks of
 * Feature and ILevelGuest, mostly by passing them on. What a level shows hangs on the current
 * activity: Tag and TokenOf both ask Paying, and give null when it has none. Purchases go to
 * MergeOffers and reminders to MergeManager, while pictures and forms come from the themes.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Merge;

/// <summary>
/// The merge game: see <see cref="MergeManager"/>. <c>Rules</c> play without a picture; <c>Board</c>, <c>Guides</c> and <c>Popups</c> show
/// them; <c>Around</c> is what it shows on the map and around levels; <c>Themes</c> holds what each of its six places does otherwise.
/// </summary>
sealed class MergeFeature : Feature, ILevelGuest
{
    public override DeveloperSection DeveloperRows => new("Merge",
    [
        new DeveloperButton("+10 energy boxes", () => MergeRewards.Pay([new(TotalItemData.MergeEnergyBox, 10)])),
        new DeveloperButton("Store a first thing", () => Store(_ => PropIds.FirstMain)),
        new DeveloperButton("Store the last but one", () => Store(activity => activity.MaxPropId - 1)),
        .. ThemeRows.Make(),
    ]);

    public LevelTagOffer? Tag => Paying is { } activity
        ? new(
            TokenKind.MergeEnergy,
            activity.Look.Box,
            activity.Look.TagPaper,
            activity.BoxesOfCurrentLevel,
            activity.IsAffectedByFirstTry && MergeActivityBase.IsFirstTry)
        : null;

    /// <summary>
    /// Read anew at each call, because EndActivity may replace the activity.
    /// </summary>
    static MergeActivityBase? Paying => MergeManager.Instance.CheckLevelWinCanGetTarget() ? MergeManager.Instance.Activity : null;

    public WinToken? TokenOf(int hardness)
    {
        // OnLevelWin raises this count and CollectLevelBoxes sets it to 0, so a token exists only
        // for boxes not yet handed over.
        if (Paying is not { } activity || MergeModel.Instance.MergeEnergyBoxLevelCollectNum == 0) return null;
        // The first argument counts failed tries: 0 asks for the first-try pay, and the 1 below
        // for the pay after a failure.
        int? firstTry = activity.IsAffectedByFirstTry ? activity.GetLevelWinCanGetTargetNum(0, hardness) : null;
        return new(TokenKind.MergeEnergy, activity.Look.Box, activity.GetLevelWinCanGetTargetNum(1, hardness), firstTry);
    }

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new MergeLevelLoseMenu(), new MergeLosePanel()];

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new MergeEntrance(), new MergeOfferEntrance()];

    public override void AddPictures()
    {
        foreach (var theme in MergeThemes.MakeAll()) theme.AddPictures();
    }

    public override void AddForms(FormCatalog forms)
    {
        foreach (var theme in MergeThemes.MakeAll()) theme.AddForms(forms);
    }

    public override void ScheduleReminders() => MergeManager.Instance.SendNotificationByMerge();

    public override IEnumerable<ItemData> GoodsOf(PurchaseOrder order) => MergeOffers.Find(order)?.Offer.Rewards ?? [];

    public override void OnPurchased(PurchaseOrder order) => MergeOffers.Deliver(order);

    /// <summary>
    /// Does nothing unless a board is open. The choice gets the activity because MaxPropId is read
    /// from it.
    /// </summary>
    static void Store(Func<MergeActivityBase, int> choose)
    {
        if (MergeManager.Instance.Activity is not { } activity || activity.Look.OpenBoard is not { } board) return;
        MergeManager.PlayerData.AddStorePropId(choose(activity));
        board.RefreshCounts();
    }
}
