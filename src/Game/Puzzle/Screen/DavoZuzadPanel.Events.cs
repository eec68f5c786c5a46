namespace Velmora.Game.Puzzle;

/// <summary>What the level screen hears while a level is played: continues, adverts, rewards that fly in, the player's return.</summary>
public sealed partial class DavoZuzadPanel : IItemFlyReceiver
{
    /// <summary>The eighth slot, paid with an advert.</summary>
    const string ExtraSlotAdvert = "AddOneStepByRV";

    int? pauseTask;

    /// <summary>An unlock reward is being shown: it is not interrupted by the pause page.</summary>
    public bool IsShowingRewardAnim { get; set; }

    /// <summary>False: the next reward that arrives leaves the buttons alone, once, because its show refreshes them.</summary>
    public bool IsRefresh { get; set; } = true;

    public ReceiverType ReceiverType => ReceiverType.Common;

    public Node GetReceiverSceneObject => this;

    void Listen()
    {
        StopListening();
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, CommonEventCallBack);
        GameManager.Event.Subscribe(RewardAdLoadCompleteEventArgs.EventId, RefreshRv);
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, RewardCallBack);
        Stage.Current.PauseChanged += OnAppPause;
        hints.Listen(true);
    }

    void StopListening()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, CommonEventCallBack);
        GameManager.Event.Unsubscribe(RewardAdLoadCompleteEventArgs.EventId, RefreshRv);
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, RewardCallBack);
        Stage.Current.PauseChanged -= OnAppPause;
        hints.Listen(false);
    }

    void CommonEventCallBack(object? sender, GameEventArgs args)
    {
        if (PanelData == null || args is not CommonEventArgs common) return;
        switch (common.Type)
        {
            case CommonEventType.WatchAdsToAddThreeBack:
                ContinueLevel(isPaid: false);
                break;
            case CommonEventType.UseCoinToAddThreeBack or CommonEventType.BuyPackageBannerToContinueLevel:
                ContinueLevel(isPaid: true);
                break;
            case CommonEventType.ChangeTileIconID:
                ChangeAllTileIcon();
                break;
            case CommonEventType.FreePlayPropSkill or CommonEventType.AutoUsePropSkill:
                foreach (var skill in skills)
                    if (skill.Prop.Equals(common.UserDatas[0]))
                        HandleSkillEvent(skill, isForceUse: common.Type == CommonEventType.FreePlayPropSkill);
                break;
        }
    }

    void ChangeAllTileIcon()
    {
        foreach (var tile in Descendants().OfType<TileItem>()) tile.Skin = DavoZuzadUtil.CurTileImageIndex;
    }

    void RefreshRv(object? sender, GameEventArgs args)
    {
        if (PanelData == null) return;
        RefreshAddOneStepButton();
        offers.Refresh();
    }

    void RewardCallBack(object? sender, GameEventArgs args)
    {
        if (PanelData == null || args is not RewardAdEarnedRewardEventArgs advert) return;
        if (advert is { EarnedReward: true, UserData: ExtraSlotAdvert }) ShowUseAddOneStepSkill();
        offers.OnAdvertEnded(advert);
    }

    /// <summary>Help for an advert is there once in a level.</summary>
    public void RecordWatchAds()
    {
        if (PanelData is not { } level) return;
        level.IsWatchDaliyAds = true;
        offers.Refresh();
    }

    /// <summary>The prop that an advert brought.</summary>
    public void WatchAdsItemGiftPackCallBack(TotalItemData prop)
    {
        if (PanelData == null) return;
        RecordWatchAds();
        GetSkillAction(prop);
    }

    /// <summary>Where an item belongs on this screen.</summary>
    Node? GetTargetSceneObj(TotalItemData type) =>
        type == TotalItemData.Prop_AddOneStep
            ? bar.ExtraSlot.Active ? bar.ExtraSlot : null
            : Array.Find(skills, skill => skill.Prop == type);

    public Vector2 GetItemTargetPos(TotalItemData type) => GetTargetSceneObj(type)?.WorldPosition ?? new(0, -2);

    public void OnFlyEnd(TotalItemData type)
    {
        if (PanelData == null) return;
        GetTargetSceneObj(type)?.PunchScale(-0.1f, 0.1f, 1);
        if (IsRefresh) RefreshProps();
        IsRefresh = true;
    }

    /// <summary>Who comes back finds the game paused, unless something else is open or it was the game itself that sent them out.</summary>
    void OnAppPause(bool isPaused)
    {
        if (isPaused || IsShowingRewardAnim || SystemInfoManager.IsSuperLowMemorySize) return;
        if (pauseTask is { } waiting) GameManager.Task.RemoveDelayTriggerTask(waiting);
        pauseTask = GameManager.Task.AddDelayTriggerTask(0.06f, () =>
        {
            pauseTask = null;
            if (IsShowingRewardAnim || PanelData == null) return;
            if (GameManager.CurState != null)
            {
                GameManager.CurState = null;
                return;
            }
            if (!RewardManager.Instance.CheckLoadComplete()) return;
            if (((string[])["GuideUI", "PopupUI", "TopUI"]).Any(GameManager.UI.IsHasFormInGroup)) return;
            GameManager.UI.ShowUIForm("GameSettingPanel", userData: "ShowByFocus");
        });
    }
}
