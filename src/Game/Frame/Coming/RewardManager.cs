namespace Velmora.Game;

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

/// <summary>Gives the player what they have earned. Until the reward panels arrive it does so without a show.</summary>
public sealed class RewardManager
{
    readonly Dictionary<TotalItemData, int> needGetRewards = [];

    public static RewardManager Instance => Stage.Current.Single<RewardManager>();

    /// <summary>How many kinds of items wait to be shown.</summary>
    public int NeedGetRewardCount => needGetRewards.Count;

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
        needGetRewards.Clear();
        if (isShown)
        {
            onCreatePanelSuccess?.Invoke();
            onStartGetReward?.Invoke();
            GameManager.PlayerData.SyncAllItemData();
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
