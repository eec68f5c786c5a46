using Velmora.Game.Turntable;

namespace Velmora.Tests;

/// <summary>
/// Looks at every frame in which the player's things change. Whatever is paid or granted must be written down in that same frame by the
/// feature that sells or gives it: else a kill between the two would lose it, or grant it again.
/// </summary>
sealed class Auditor
{
    /// <summary>These change with every deal, and mark none, but for the frog's leaf and the wheel's spins.</summary>
    static readonly string[] Counters = [nameof(ItemModelData), nameof(PlayerBehaviorModelData)];

    (int, int) counted = Counted;
    int[] purse = Purse.Read();
    Dictionary<string, object> stored = new(Stage.Current.Settings.All);

    public List<string> Faults { get; } = [];

    static (int Leaf, int Spins) Counted =>
        (GameManager.PlayerData.CurFrogJumpLevel, GameManager.PlayerData.NormalTurntableDailySpinTime);

    /// <summary>In the last frame some feature has written something down.</summary>
    public bool HasNewMark { get; private set; }

    /// <summary>In the last frame something was ordered or bought for money. That happens behind whatever screen stands there then.</summary>
    public bool HasSold { get; private set; }

    public static bool IsMark(string key) => !Counters.Any(key.EndsWith);

    /// <summary>After each frame. True: it has brought a deal.</summary>
    public bool Look(Wanderer player)
    {
        var (now, all) = (Purse.Read(), Stage.Current.Settings.All);
        var written = all.Where(entry => !entry.Value.Equals(stored.GetValueOrDefault(entry.Key))).Select(entry => entry.Key).ToList();
        if (all.Count != stored.Count) written.AddRange(stored.Keys.Except(all.Keys));
        if (written.Count > 0) stored = new(all);
        HasNewMark = written.Exists(IsMark);
        HasSold = written.Exists(key => key.EndsWith($".{nameof(PurchaseData)}"));
        if (now.AsSpan().SequenceEqual(purse)) return false;

        var change = Purse.Change(purse, now);
        purse = now;
        var isCounted = counted != (counted = Counted);
        if (!NeedsNoMark(change) && !IsDoubledSpin && !isCounted && !HasNewMark)
            Faults.Add($"Nothing tells of {string.Join(' ', change)}: {Trial.Whereabouts(player)}");
        return true;
    }

    /// <summary>An advert has just doubled the wheel's prize: no start offers that again.</summary>
    static bool IsDoubledSpin => RewardManager.Instance.RewardPanel is TurntableRewardPanel && GameManager.UI.HasUIForm("AdsCanvasPanel");

    /// <summary>Things for things, lives that come with time, and what a running level uses up or finds on its tiles.</summary>
    static bool NeedsNoMark(Dictionary<TotalItemType, int> change)
    {
        var isExchange = change.GetValueOrDefault(TotalItemType.Coin) < 0 && change.Values.Any(count => count > 0);
        var isInLevel = GameManager.Scene.SceneType != SceneType.Map
            || Trial.RoomOf(Sight.Front) is "Kitchen" or "HarvestKitchen" or "CalendarChallenge";
        return isExchange || change.Keys.All(item => item == TotalItemType.Life) || Sight.Front is Game.Kitchen.KitchenLevelMenu
            || (isInLevel && change.Values.All(count => count < 0));
    }
}
