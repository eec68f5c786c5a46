/*
 * Builds two arrays of developer rows, one for cards and one for activities such as the kitchens,
 * the piggy bank and the calendar. A press changes the live model singletons directly, except that
 * card packs go through the reward manager. Completing a card set or the calendar also saves the
 * model, after all its entries are in.
 */
using System.Globalization;

namespace Velmora.Game;

// rows that bring the activities forward
partial class OperationsWindow
{
    static Node[] CardRows() =>
    [
        .. new[] { TotalItemData.CardPack1, TotalItemData.CardPack2, TotalItemData.CardPack3, TotalItemData.CardPack4, TotalItemData.CardPack5 }
            .Select((pack, i) => new DeveloperButton($"Card pack {i + 1}", () => OpenPack(pack))),
        new NumberChooser(set => $"Complete CardSet{set}", 1, 1, CompleteCardSet),
    ];

    /// <summary>
    /// The piggy bank entries are method groups, so their model is fetched when this array is
    /// built; the lambdas fetch theirs at each press.
    /// </summary>
    static Node[] ActivityRows() =>
    [
        new DeveloperButton("Gold +100", () => GoldCollectionModel.Instance.TotalCollectNum += 100),
        new DeveloperButton("Piggy bank +1000", PiggyBankModel.Instance.AddCoinPigTotalCoins1000),
        new DeveloperButton("Piggy bank +100", PiggyBankModel.Instance.AddCoinPigTotalCoins100),
        new DeveloperButton("Season pass +10", () => TilePassModel.Instance.TotalTargetNum += 10),
        new DeveloperButton("Season pass +100", () => TilePassModel.Instance.TotalTargetNum += 100),
        Add("+10 pickaxes", 10, TotalItemData.Pickaxe),
        Add("+15 chef hats", 15, TotalItemData.KitchenChefHat),
        new DeveloperButton("Kitchen level won", () => WinKitchenLevel<KitchenModel, KitchenData>(KitchenModel.Instance)),
        Add("+15 baskets", 15, TotalItemData.KitchenBasket),
        new DeveloperButton("Harvest level won", () => WinKitchenLevel<HarvestKitchenModel, HarvestKitchenData>(HarvestKitchenModel.Instance)),
        Add("+10 energy boxes", 10, TotalItemData.MergeEnergyBox),
        .. new[] { 3, 10, 100, 1000 }.Select(wins => new DeveloperButton($"Beanstalk +{wins}", () => ClimbBeanstalkModel.Instance.CurrentWinStreak += wins)),
        new DeveloperButton("Calendar: this month", () => FinishCalendar(months: 0)),
        new DeveloperButton("Calendar: two months", () => FinishCalendar(months: 1)),
    ];

    static void OpenPack(TotalItemData pack)
    {
        // Queued before the panel is asked to show what is waiting, so that this pack is among it.
        RewardManager.Instance.AddNeedGetReward(pack, 1);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, true, () => { });
    }

    static void CompleteCardSet(int set)
    {
        var cards = CardModel.Instance;
        // An unknown set leaves here, before either dictionary is touched.
        if (!cards.CardSetDict.TryGetValue(set, out var row))
        {
            Log.Warning($"There is no card set {set} in this season.");
            return;
        }
        // Both entries are replaced by all card keys of the set, each in a collection of its own,
        // so a second press gives the same result.
        cards.NewCardDict[set] = [.. row.CardDict.Keys];
        cards.CollectCardDict[set] = [.. row.CardDict.Keys];
        cards.SaveToLocal();
        GameManager.UI.GetUIForm<MapTopPanelManager>()?.cardSetEntrance?.Refresh();
    }

    static void WinKitchenLevel<TModel, TData>(TModel kitchen)
        where TModel : KitchenModelBase<TModel, TData>, new()
        where TData : KitchenDataBase, new()
    {
        kitchen.CurrentLevel++;
        kitchen.FailedNum = 0;
        // Taken before the increase, so the pair spans the gain: from 250, old is 250 and new is
        // 350.
        kitchen.OldPraiseNum = kitchen.PraiseNum;
        kitchen.PraiseNum += 100;
    }

    /// <summary>Every day from today back to the first of the month, or of an earlier one.</summary>
    static void FinishCalendar(int months)
    {
        var calendar = CalendarChallengeModel.Instance;
        var today = Stage.Current.Clock.Now.Date;
        // With months 1 on 15 January this runs from 1 December through 15 January. TryAdd leaves
        // recorded days as they are, and the invariant culture keeps the keys Gregorian on every
        // device.
        for (var day = new DateTime(today.Year, today.Month, 1).AddMonths(-months); day <= today; day = day.AddDays(1))
            calendar.FinishDays.TryAdd(day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture), 1);
        calendar.SaveToLocal();
    }
}
