namespace Velmora.Game.Rewards;

// starts the shows; each has its own panel, area and state, so an older one that is still flying can't disturb a newer one
partial class RewardManager
{
    const float UsualDelay = 0.2f;

    readonly List<RewardShow> shows = [];
    RewardShow? current;
    RewardArea? nextArea;

    public RewardManager() => Stage.Current.Single<RewardBackKey>().TakesIt = () => current?.TakeBackKey() == true;

    /// <summary>Seconds before the next show collects by itself, if it does.</summary>
    public float autoGetRewardDelayTime { get; set; } = UsualDelay;

    /// <summary>Runs once, when the panel of the next show appears, or that of the show which has just been asked for.</summary>
    public Action? onRewardPanelStartShow { get; set; }

    /// <summary>The panel of the show in progress.</summary>
    public RewardPanel? RewardPanel => current?.Panel;

    /// <summary>The area of the show in progress; between shows the one that the next will use, unless its panel brings its own.</summary>
    public RewardArea RewardArea => current?.Area ?? NextArea;

    /// <summary>How many kinds of items the show in progress has.</summary>
    public int GettingRewardCount => current?.Area.RewardTypeCount ?? 0;

    public bool IsShowing => current != null;

    /// <summary>False from the moment a show is asked for until it is on screen.</summary>
    public bool CheckLoadComplete() => current is not { HasBegun: false };

    /// <summary>Where rewards stand and fly: above the popups, below the guides.</summary>
    public Node Layer => field ??= MakeLayer();

    RewardArea NextArea => nextArea ??= Layer.Add(new RewardArea());

    /// <summary>Shows the queue. False when it was empty: the completion has run already.</summary>
    /// <param name="onGetRewardComplete">Runs once, when the last item has arrived or a newer show begins.</param>
    /// <param name="onStartGetReward">Runs when the items are collected.</param>
    /// <param name="onCreatePanelSuccess">Runs before anything is seen: the moment to tune <see cref="RewardPanel"/>.</param>
    public bool ShowNeedGetRewards(
        RewardPanelType panelType, bool autoGetReward, Action? onGetRewardComplete, Action? onStartGetReward = null,
        Action? onCreatePanelSuccess = null)
    {
        var items = TakeQueue();
        MakeWay();
        if (items.Count == 0) return Skip(onGetRewardComplete);
        if (RewardPanels.StartSoundOf(panelType) is { } sound) GameManager.Sound.PlayAudio(sound);
        var panel = panelType == RewardPanelType.None ? null : Layer.Add(RewardPanels.Instance.Make(panelType));
        Begin(panel, items, new(autoGetReward, onGetRewardComplete, onStartGetReward), onCreatePanelSuccess);
        return true;
    }

    /// <summary>
    /// Shows the queue in the caller's own panel, part of its screen or made for this show. It doesn't interrupt another show.
    /// </summary>
    public bool ShowNeedGetRewards(
        RewardPanel rewardPanel, bool autoGetReward, Action? onGetRewardComplete, Action? onStartGetReward = null,
        Action? onCreatePanelSuccess = null)
    {
        if (current != null) Log.Warning("Getting reward anim not finish");
        if (current != null || needGetRewards.Count == 0) return Skip(onGetRewardComplete);
        if (rewardPanel.Parent == null) Layer.Add(rewardPanel);
        Begin(rewardPanel, TakeQueue(), new(autoGetReward, onGetRewardComplete, onStartGetReward), onCreatePanelSuccess);
        return true;
    }

    /// <summary>Grants and shows these items only; what is queued waits for a later show.</summary>
    public bool ShowNeedGetRewards(
        RewardPanelType panelType, IReadOnlyDictionary<TotalItemData, int> rewardDict, bool autoGetReward,
        Action? onGetRewardComplete, Action? onStartGetReward = null, Action? onCreatePanelSuccess = null)
    {
        var setAside = TakeQueue();
        AddNeedGetReward(rewardDict);
        var isShown = ShowNeedGetRewards(panelType, autoGetReward, onGetRewardComplete, onStartGetReward, onCreatePanelSuccess);
        foreach (var item in setAside) AddNeedGetReward(item.type, item.num, saveData: false);
        return isShown;
    }

    /// <summary>Puts something that a feature owns into the show, in place of the icon of its item.</summary>
    public void AddRewardFlyObject(FlyReward reward) => RewardArea.AddRewardFlyObject(reward);

    /// <summary>A level begins: every show ends without its completion, and what was never shown goes into the stock.</summary>
    public void OnRelease()
    {
        needGetRewards.Clear();
        foreach (var show in shows.ToArray()) show.Stop();
        nextArea?.Destroy();
        (nextArea, onRewardPanelStartShow, autoGetRewardDelayTime) = (null, null, UsualDelay);
        GameManager.PlayerData.SyncAllItemData();
    }

    internal void Forget(RewardShow show)
    {
        shows.Remove(show);
        if (current == show) current = null;
    }

    void Begin(RewardPanel? panel, List<ItemData> items, RewardShow.Order order, Action? created)
    {
        var area = panel?.CustomRewardArea ?? NextArea;
        if (area == nextArea) (nextArea, area.SiblingIndex) = (null, Layer.Children.Count - 1);
        var show = current = new RewardShow(this, panel, area, order);
        shows.Add(show);
        show.Prepare(items);
        EngineUtility.InvokeSafely(created);
        show.Play(autoGetRewardDelayTime);
        autoGetRewardDelayTime = UsualDelay;
    }

    /// <summary>A completion may start a further show, which has to make way too.</summary>
    void MakeWay()
    {
        while (current is { } older)
        {
            Log.Warning("Getting reward anim not finish");
            current = null;
            older.MakeWay();
        }
    }

    bool Skip(Action? complete)
    {
        autoGetRewardDelayTime = UsualDelay;
        complete?.Invoke();
        return false;
    }

    List<ItemData> TakeQueue()
    {
        List<ItemData> items = [.. needGetRewards.Select(entry => new ItemData(entry.Key, entry.Value))];
        needGetRewards.Clear();
        return items;
    }

    static Node MakeLayer()
    {
        var guides = GameManager.UI.GetUIGroup(UIFormType.GuideUI)!;
        return guides.Parent!.Add(new Node { Name = "Rewards", Stretch = true }, guides.SiblingIndex);
    }
}
