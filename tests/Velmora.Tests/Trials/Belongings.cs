using Velmora.Game.CalendarChallenge;
using Velmora.Game.Cards;
using Velmora.Game.Duel;
using Velmora.Game.Kitchen;
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>What a player owns at a moment, and what may follow from it.</summary>
sealed record Belongings(
    DateTime Time, int Level, bool IsNew, string LivesSince, int KnownProps, bool HasFreeLives, SortedDictionary<TotalItemType, int> Items)
{
    static readonly TotalItemType[] Props =
    [
        TotalItemType.Prop_Back, TotalItemType.Prop_ChangePos, TotalItemType.Prop_Absorb, TotalItemType.Prop_Grab,
    ];

    static readonly TotalItemType[] Boosters = [TotalItemType.Prop_AddOneStep, TotalItemType.MagnifierBoost, TotalItemType.FireworkBoost];

    /// <summary>A win brings them while their activity runs.</summary>
    static readonly TotalItemType[] Tickets =
        [TotalItemType.MergeEnergyBox, TotalItemType.ChefHat, TotalItemType.Basket, TotalItemType.Pickaxe];

    /// <summary>What a won level still owes on the map belongs to the player already.</summary>
    public static Belongings Read()
    {
        var player = GameManager.PlayerData;
        var settings = Stage.Current.Settings;
        SortedDictionary<TotalItemType, int> items = [];
        foreach (var type in Purse.Kinds)
            if (ItemModel.Instance.GetItemTotalNum(type) is not 0 and var count) items[type] = count;
        Add(TotalItemType.Coin, settings.GetInt("LevelWinCoin"));
        // a duel's stake is the player's until it is decided: a fee that is gone without its mark shows as a loss
        var stake = PkGameModel.Instance.Data.PaidRankNum is > 0 and var stage ? PkGameModel.MultipleByRank(stage) : 0;
        Add(TotalItemType.Coin, stake);
        Add(TotalItemType.Star, settings.GetInt("LevelWinStar"));
        foreach (var item in ChestOf(settings.GetInt("CanGetLevelRewardId"))) Add(item.type.TotalItemType, item.num);
        return new(
            Stage.Current.Clock.Now, player.NowLevel, CommonModel.Instance.Data.NewPlayer, player.StartRecoverLifeTime,
            Props.Count(player.IsSkillUnlock), settings.GetInt("IsFirstBuyLife") == 0, items)
        {
            Stake = stake,
            Story = StoryBelongings.Read(),
            Transaction = ShopBelongings.LastTransaction,
            EverBought = [.. PurchaseModel.Instance.Data.RecordHaveBuyItems],
        };

        void Add(TotalItemType type, int count) => items[type] = items.GetValueOrDefault(type) + count;
    }

    public StoryBelongings Story { get; init; }

    public int Stake { get; init; }

    public string Transaction { get; init; } = "";

    public ProductNameType[] EverBought { get; init; } = [];

    /// <summary>A digest of all that the features have written down; only a <see cref="Witness"/> takes it.</summary>
    public string Marks { get; init; } = "";

    public bool IsSameAs(Belongings other) =>
        Level == other.Level
            && Story == other.Story
            && Transaction == other.Transaction
            && KnownProps == other.KnownProps
            && IsNew == other.IsNew
            && HasFreeLives == other.HasFreeLives
            && Items.SequenceEqual(other.Items);

    /// <summary>One payment with its result, one win with all that it brings, one gift: nothing less and nothing more.</summary>
    public bool MayBecome(Belongings next)
    {
        var change = Items.Keys.Union(next.Items.Keys)
            .ToDictionary(type => type, type => next.Items.GetValueOrDefault(type) - Items.GetValueOrDefault(type));
        foreach (var (type, _) in change.Where(entry => entry.Value == 0).ToList()) change.Remove(type);
        var lives = change.GetValueOrDefault(TotalItemType.Life);

        if (next.Level == Level + 1)
        {
            foreach (var ticket in Tickets.Where(ticket => change.GetValueOrDefault(ticket) > 0)) change.Remove(ticket);
            if (RewardStretch.At(Level) is { Background: null } stretch && stretch.IsReachedAt(next.Level))
            {
                foreach (var item in ChestOf(stretch.Row.ID)) change[item.type.TotalItemType] -= item.num;
            }
            var paid = DTLevelUtil.GetLevelType(Level).CoinNum;
            return change.Count(entry => entry.Value != 0) == (lives == 0 ? 2 : 3) && lives is 0 or 1
                && (change[TotalItemType.Coin] == paid || change[TotalItemType.Coin] == paid * LevelPayout.FirstTryTimes)
                && change[TotalItemType.Star] == DTLevelUtil.GetLevelHard(Level) + 1;
        }
        if (next.Level != Level) return false;
        if (lives == 1 && change.Count > 1 && HaveGrownBack(lives, next.Time)) change.Remove(TotalItemType.Life); // in the same moment
        if (next.Transaction != Transaction) return ShopBelongings.IsOnePurchase(next.EverBought, change);
        if (next.Story != Story) return Story.MayBecome(next.Story, change);
        if (IsNew != next.IsNew) return IsNew && change.Count == 0;
        if (next.KnownProps != KnownProps)
        {
            return next.KnownProps == KnownProps + 1
                && change is { Count: 1 }
                && Props.Contains(change.First().Key)
                && change.First().Value == 3;
        }
        if (next.HasFreeLives != HasFreeLives) return HasFreeLives && change.Count == 1 && lives == 5;
        // a gift or a prize: its feature has written down that it was given, or it would be given again
        if (change.Values.All(count => count > 0) && next.Marks != Marks) return true;
        if (change.Count == 2 && change.Remove(TotalItemType.Coin, out var coins))
        {
            if (change.GetValueOrDefault(TotalItemType.CardPack5) == 1) return coins == -CardStore.CoinNum;
            // who buys a prop in a level uses the first one at once
            return change.First() is var (bought, count) && (lives == 5 ? coins == -900
                : count is PropPack.Count or PropPack.Count - 1 && coins == -PropPack.Of(TotalItemData.FromInt((int)bought)).Price);
        }
        // the boosters chosen before a level are spent together
        if (change.All(entry => Boosters.Contains(entry.Key) && entry.Value == -1)) return true;
        if (change.Count != 1) return false;
        return change.First() switch
        {
            (TotalItemType.Life, -1) => true,
            (TotalItemType.Life, > 0) => HaveGrownBack(lives, next.Time),
            (TotalItemType.Coin, -CalendarChallengeManager.Price or CalendarChallengeManager.WinCoins) =>
                Level >= Constant.GameConfig.UnlockCalendarChallengeLevel,
            (TotalItemType.Coin, var lost) when lost == -Stake && next.Stake == 0 => true, // a lost duel
            (TotalItemType.Coin, -900 or -1800) => true,
            (TotalItemType.Coin, KitchenTable.CoinNum) => true, // found among a kitchen's dishes
            (TotalItemType.ChefHat or TotalItemType.Basket, <= -5) => true, // a kitchen level
            (TotalItemType.Coin, < 0 and var price) => MergeBelongings.IsBubblePrice(-price),
            (TotalItemType.MergeEnergyBox, -1) => true,
            (TotalItemType.Pickaxe or >= TotalItemType.CardPack1, -1) => next.Marks != Marks, // for a dug slab, or for cards
            (var prop, -1) => Props.Contains(prop),
            _ => false,
        };
    }

    bool HaveGrownBack(int lives, DateTime now) => StoredDate.TryRead(LivesSince, out var since) && (now - since).TotalMinutes >= 30 * lives;

    /// <summary>Reads the table itself: a witness may look before the game has.</summary>
    static List<ItemData> ChestOf(int id)
    {
        if (id < 1) return [];
        var table = TableReader.Read<DTLevelReward>(nameof(DTLevelReward), Stage.Current.Assets.ReadBytes("Tables/DTLevelReward.json"));
        return table.GetLevelReward(id)!.GetRewardDatas().FindAll(item => !item.type.IsEndless()); // time isn't counted among the items
    }

    public override string ToString() =>
        $"level {Level}, {KnownProps} props known, lives since {LivesSince}, "
            + $"{string.Join(", ", Items.Select(item => $"{item.Value} {item.Key}"))}, {Time:HH:mm:ss}";
}
