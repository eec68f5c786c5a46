using System.Globalization;
using Velmora.Game.Ads;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Map;

/// <summary>
/// The map's front: the player's bars above, a column of entrances at each side, and below the ways to the story, into the next level
/// and to the themes. Items that have no place of their own land on the level button. Features bring their entrances by
/// <see cref="Feature.MakeEntrances"/>.
/// </summary>
public sealed class MapTopPanelManager : CenterForm, IItemFlyReceiver
{
    const float ButtonsY = 176, ColumnTop = 280, CrowdedColumnTop = 166, ColumnBottom = 296;

    /// <summary>A first look at the place.</summary>
    const float GuideDelay = 0.4f;

    const int FingerUntilLevel = 6;

    readonly HudTop top;
    readonly EntranceColumn left, right;
    readonly Node bottom, levelPlace;
    readonly DecorateButton decorate;
    readonly ThemesButton themes;
    readonly ButtonShine shine;
    readonly IdleFinger finger;
    readonly TextPromptBox unlockPromptBox;
    bool hasShownGuide;

    public MapTopPanelManager() : this(Features.All.SelectMany(feature => feature.MakeEntrances())) { }

    public MapTopPanelManager(IEnumerable<MapButtonForm> entrances)
    {
        Entrances = [.. entrances.OrderBy(entrance => entrance.Rank)];
        Children =
        [
            left = new EntranceColumn(Entrances.Where(entrance => entrance.UIType == UIFormType.LeftUI), isLeft: true),
            right = new EntranceColumn(Entrances.Where(entrance => entrance.UIType != UIFormType.LeftUI), isLeft: false),
            top = new HudTop(),
            bottom = new Node
            {
                Name = "BottomTrans", Anchor = Anchors.Bottom,
                Children =
                [
                    Foot = new Node
                    {
                        Children =
                        [
                            decorate = new DecorateButton { Position = new(-370, ButtonsY - 10) },
                            themes = new ThemesButton { Position = new(370, ButtonsY - 10) },
                            levelPlace = new Node
                            {
                                Y = ButtonsY, Children = [MapLevelBtn = new MapLevelBtn(), shine = new ButtonShine(420, 176) { Y = 8 }],
                            },
                            finger = new IdleFinger(GetLevelBtnTrans, aside: new(120, -10)),
                        ],
                    },
                ],
            },
            new BannerRelatedObject(Foot, -1),
            new MapNap(this),
            unlockPromptBox = new TextPromptBox(),
        ];
    }

    /// <summary>Null while the map isn't up.</summary>
    public static MapTopPanelManager? Current => GameManager.UI.GetUIForm<MapTopPanelManager>();

    public override bool IsGuide => true;

    public override bool IsAutoRelease => false;

    /// <summary>It is still sliding in: nothing can fly to it yet, and it takes no taps.</summary>
    public bool IsArriving => ActiveInTree && !Interactable;

    public IReadOnlyList<MapButtonForm> Entrances { get; }

    public MapLevelBtn MapLevelBtn { get; }

    /// <summary>The buttons along the lower edge.</summary>
    public Node Foot { get; }

    /// <summary>Both columns shrink alike when one of them is crowded.</summary>
    public float LeftRootScale => left.Scale;

    public ReceiverType ReceiverType => ReceiverType.Common;

    public Node GetReceiverSceneObject => this;

    public T? Entrance<T>() where T : class => Entrances.OfType<T>().FirstOrDefault();

    public Node GetChangeBGBtnTrans() => themes;

    public Node GetLevelBtnTrans() => levelPlace;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Event.Subscribe(ChangeDecorationAreaEventArgs.EventId, OnDecorationAreaChange);
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        OnResume();
        (userData as Action)?.Invoke();
        top.Refresh();
        if (GameManager.PlayerData.NowLevel >= MapSettingMenuPanel.SaveGuideLevel) GameManager.PlayerData.IsShowLoginGuide = true;
        finger.Active = GameManager.PlayerData.NowLevel < FingerUntilLevel;
        foreach (var entrance in Entrances) entrance.Active = entrance.IsOnMap;
        base.OnInit(group, completeAction, userData);
        Park();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        Active = true;
        ShowLevel();
        UpdateHelpBtn();
        themes.Refresh();
        SlideIn();
        if (CalendarChallengeSteps.IsDue && !MapSteps.IsColdStart) this.KillTweens(complete: true); // it covers the map at once
        base.OnShow(showSuccessAction, userData);
        foreach (var entrance in Entrances) entrance.Active &= entrance.IsOnMap;
        left.Spread();
        right.Spread();
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        this.KillTweens();
        shine.Stop();
        HideUnlockPromptBox();
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(ChangeDecorationAreaEventArgs.EventId, OnDecorationAreaChange);
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        base.OnRelease();
    }

    /// <summary>While the map's steps run, what leads to another screen waits.</summary>
    public override void OnPause()
    {
        decorate.Interactable = themes.Interactable = false;
        base.OnPause();
    }

    public override void OnResume()
    {
        decorate.Interactable = themes.Interactable = true;
        base.OnResume();
    }

    public void UpdateHelpBtn() => decorate.Refresh();

    /// <summary>The player has reached another level.</summary>
    public void ShowLevelBtnAnim(Action? finish = null) => MapLevelBtn.PlayLevelAnim(finish);

    /// <summary>Says beside a locked button which level opens it.</summary>
    /// <param name="side">Where the button stands; the bubble stands towards the middle.</param>
    /// <param name="place">On the canvas.</param>
    public void ShowUnlockPromptBox(string term, int unlockLevel, string promise, UIFormType side, Vector2 place)
    {
        var direction = side == UIFormType.LeftUI ? PromptBoxShowDirection.Right : PromptBoxShowDirection.Left;
        unlockPromptBox.SetText(term, unlockLevel.ToString(CultureInfo.InvariantCulture), promise);
        unlockPromptBox.ShowPromptBox(direction, place, autoHideTime: 2);
    }

    public void HideUnlockPromptBox() => unlockPromptBox.HidePromptBox();

    public Vector2 GetItemTargetPos(TotalItemData type) => levelPlace.WorldPosition;

    public void OnFlyHit(TotalItemData type)
    {
        levelPlace.KillTweens(complete: true);
        levelPlace.PunchScale(-0.1f, 0.1f, 1);
    }

    public void OnFlyEnd(TotalItemData type)
    {
        OnFlyHit(type);
        MapLevelBtn.PlayLevelBtnEffect();
    }

    protected override void OnUpdate()
    {
        var isCrowded = left.IsCrowded || right.IsCrowded;
        left.Arrange(isCrowded);
        right.Arrange(isCrowded);
        top.MakeWay(isCrowded);
        left.Y = right.Y = isCrowded ? -CrowdedColumnTop : -ColumnTop;
        var room = Height - CrowdedColumnTop - ColumnBottom - Foot.Y;
        left.Scale = right.Scale = Math.Min(left.ScaleFor(room), right.ScaleFor(room));
    }

    /// <summary>Back from a level the button keeps the old number until its step; a sign-in changes it at once.</summary>
    void ShowLevel()
    {
        if (GameManager.Procedure.CurrentProcedure is MapProcedure)
            MapLevelBtn.ShownLevel = GameManager.PlayerData.NowLevel;
        MapLevelBtn.Init();
    }

    void Park()
    {
        this.KillTweens();
        Interactable = false;
        top.Y = 400;
        bottom.Y = -800;
        left.X = -300;
        right.X = 300;
        levelPlace.Scale = decorate.Scale = 0.4f;
    }

    void SlideIn()
    {
        const float Delay = 0.15f;
        this.KillTweens();
        Tween.Sequence(this)
            .Insert(0, top.MoveYTo(0, 0.4f).SetEase(Ease.OutBack))
            .Insert(0, bottom.MoveYTo(0, 0.4f).SetEase(Ease.OutBack, 0.9f))
            .Insert(Delay, left.MoveXTo(0, 0.3f).SetEase(Ease.OutBack))
            .Insert(Delay, right.MoveXTo(0, 0.3f).SetEase(Ease.OutBack))
            .Insert(0, levelPlace.ScaleTo(1, 0.5f).SetEase(Ease.OutBack))
            .Insert(0, decorate.ScaleTo(1, 0.5f).SetEase(Ease.OutBack))
            .Call(Arrive);
    }

    void Arrive()
    {
        Interactable = true;
        shine.Start();
        Tween.Delay(GuideDelay, ShowHelpGuide, this);
    }

    /// <summary>A new player is led to the story before their first level, as soon as nothing else is in front.</summary>
    void ShowHelpGuide()
    {
        var behavior = PlayerBehaviorModel.Instance;
        if (hasShownGuide || GameManager.PlayerData.NowLevel != Constant.GameConfig.FirstLevel || behavior.HasShownHelpFirstGuide()) return;
        if (GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)) || RewardManager.Instance.IsShowing)
        {
            Tween.Delay(GuideDelay, ShowHelpGuide, this);
            return;
        }
        hasShownGuide = true;
        CommonGuideMenu.Show(new Guide("Story.ThePoorGirlNeedsHelp", decorate.Help_Btn) { Followed = behavior.RecordHelpFirstGuide });
    }

    void OnDecorationAreaChange(object? sender, GameEventArgs args) => UpdateHelpBtn();
}
