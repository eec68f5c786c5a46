using Velmora.Game.Puzzle;

namespace Velmora.Game.Rewards;

/// <summary>The panel in which rewards are shown.</summary>
public enum RewardPanelType
{
    None = 0,
    DefaultRewardPanel = 1,
    ChestRewardPanel = 2,
    JackpotRewardPanel = 3,
    PersonRankRewardPanel = 4,
    PersonRankRewardPanel2 = 5,
    DecorationChestRewardPanel = 6,
    MapTaskChestRewardPanel = 7,
    PinataRewardPanel = 8,
    NewPlayerPackageRewardPanel = 9,
    TurntableRewardPanel = 10,
    SkillUnlockRewardPanel = 11,
    ClimbBeanstalkChestRewardPanel = 12,
    CalendarRewardPanel = 13,
    GoldCollectionChestRewardPanel = 14,
    TilePassRewardPanel = 15,
    TransparentRewardPanel = 16,
    BalloonRiseChestRewardPanel = 17,
    ClimbBeanstalkLevelChestRewardPanel = 18,
    MergeChestRewardPanel = 19,
    MergeDigChestRewardPanel = 20,
    RoyalChestRewardPanel = 21,
    EndlessChestRewardPanel = 22,
    PkGameRewardPanel = 23,
}

/// <summary>What may fly to a screen.</summary>
[Flags]
public enum ReceiverType
{
    None = 0,
    Common = 1,
    Coin = 2,
    Star = 4,
    Gold = 8,
    Boost1 = 16,
    Boost2 = 32,
    Boost3 = 64,
    Pickaxe = 128,
    MergeEnergyBox = 256,
}

/// <summary>A screen that shows where an item goes and counts it when it lands.</summary>
public interface IItemFlyReceiver
{
    ReceiverType ReceiverType { get; }

    Node GetReceiverSceneObject { get; }

    /// <summary>One piece landed.</summary>
    void OnFlyHit(TotalItemData type);

    /// <summary>All pieces have landed.</summary>
    void OnFlyEnd(TotalItemData type);

    /// <summary>In world units.</summary>
    Vector2 GetItemTargetPos(TotalItemData type);
}

/// <summary>Gives the player what they have earned. Until the reward panels arrive it does so without a show.</summary>
public sealed class RewardManager
{
    readonly Dictionary<TotalItemData, int> needGetRewards = [];
    readonly List<IItemFlyReceiver> itemReceivers = [];

    public static RewardManager Instance => Stage.Current.Single<RewardManager>();

    /// <summary>How many kinds of items wait to be shown.</summary>
    public int NeedGetRewardCount => needGetRewards.Count;

    /// <summary>A reward show is on screen, or on its way there.</summary>
    public bool IsShowing => false;

    /// <summary>The newest receiver hears of items that arrive.</summary>
    public void RegisterItemFlyReceiver(IItemFlyReceiver receiver)
    {
        if (!itemReceivers.Contains(receiver)) itemReceivers.Add(receiver);
    }

    public void UnregisterItemFlyReceiver(IItemFlyReceiver receiver) => itemReceivers.Remove(receiver);

    /// <summary>Grants the item at once and queues it for the next show.</summary>
    public void AddNeedGetReward(TotalItemData item, int num)
    {
        if (num == 0) return;
        var player = GameManager.PlayerData;
        if (item.TotalItemType == TotalItemType.Item_BgID) player.BuyBGID(item.RefID);
        else if (item.TotalItemType == TotalItemType.Item_TileID) player.BuyTileID(item.RefID);
        else if (item.TotalItemType == TotalItemType.RemoveAds) player.IsRemoveAds = true;
        else player.AddAdditionalItem(item, num);
        needGetRewards[item] = needGetRewards.GetValueOrDefault(item) + num;
    }

    /// <summary>False when nothing was queued.</summary>
    public bool ShowNeedGetRewards(RewardPanelType panelType, bool autoGetReward, Action onGetRewardComplete, Action? onStartGetReward = null, Action? onCreatePanelSuccess = null)
    {
        var isShown = needGetRewards.Count > 0;
        TotalItemData[] arriving = [.. needGetRewards.Keys];
        needGetRewards.Clear();
        if (isShown)
        {
            onCreatePanelSuccess?.Invoke();
            onStartGetReward?.Invoke();
            GameManager.PlayerData.SyncAllItemData();
            foreach (var item in arriving) itemReceivers.LastOrDefault()?.OnFlyEnd(item);
            GameManager.Event.Fire(this, CoinNumChangeEventArgs.Create(0, null));
        }
        onGetRewardComplete();
        return isShown;
    }

    /// <summary>Forgets what was to be shown; the player has it already.</summary>
    public void OnRelease() => needGetRewards.Clear();
}

/// <summary>The tokens that fly to the buttons on the map. None fly yet.</summary>
public sealed class EntranceFlyObjectManager
{
    public static EntranceFlyObjectManager Instance => Stage.Current.Single<EntranceFlyObjectManager>();

    public int Count => 0;

    public void Clear() { }

    /// <summary>Ends the step EntranceFlyObjects when the last token has landed.</summary>
    public void ShowEntranceFlyObjectsAnim() { }
}
