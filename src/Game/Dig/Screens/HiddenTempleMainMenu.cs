using Velmora.Game.Activities;

namespace Velmora.Game.Dig;

/// <summary>
/// The dig's screen: the temple above, the chests on their ledge, the pit below. The three are built from the save whenever the
/// screen appears, and destroyed with everything that moves in them when it goes.
/// </summary>
public sealed class HiddenTempleMainMenu : CenterForm, IItemFlyReceiver, ICustomOnEscapeBtnClicked
{
    /// <summary>While this is set, the next opening shows the guide.</summary>
    public const string FirstTimeOpenKey = "HiddenTempleFirstTimeOpen";

    const string BannerRequest = "HiddenTemple";

    static readonly DigSquare GuideSquare = new(1, 2);

    readonly Node ruin = new() { KeepsSides = true };
    readonly CandyButton saleButton;
    readonly ClockBar clockBar;
    readonly Spotlight guide = new() { GuideImage = { Darkness = 0.75f } };

    public HiddenTempleMainMenu() => Children =
    [
        Scenes.Show("Dig[Yard]"),
        ruin,
        new RulesButton(100)
        {
            Name = "Tip", Anchor = Anchors.TopLeft, Position = new(84, -84), Clicked = HiddenTempleHowToPlayMenu.Open,
        },
        clockBar = new(58) { Anchor = Anchors.TopLeft, Position = new(278, -84) },
        new CloseButton { Anchor = Anchors.TopRight, Position = new(-84, -84), Clicked = OnEscapeBtnClicked },
        saleButton = new(136, 136, Skin.Yellow)
        {
            Name = "Sale", Icon = DigPainters.Pickaxe, Anchor = Anchors.TopRight, Position = new(-92, -232), Clicked = () => OpenOffer(),
            Children = [new Sprite("Sign[Plus]", 60, 60) { Position = new(-54, -50) }],
        },
        guide,
    ];

    public TempleArea TempleArea { get; private set; } = null!;

    public ChestArea ChestArea { get; private set; } = null!;

    public DigArea DigArea { get; private set; } = null!;

    /// <summary>Gems and chests fly here, over all three areas.</summary>
    public Node FlyRoot { get; private set; } = null!;

    /// <summary>The run is over: closing the screen ends it.</summary>
    public bool IsFinished { get; private set; }

    public bool IsGuiding => guide.Active;

    public ReceiverType ReceiverType => ReceiverType.Pickaxe;

    public Node GetReceiverSceneObject => this;

    static HiddenTempleManager Manager => HiddenTempleManager.Instance;

    static DigPlayerData Saved => HiddenTempleManager.PlayerData;

    /// <summary>Whoever closed the game on the first announcement has still to be shown.</summary>
    static bool IsNewToDigging =>
        Saved is { IsFirstRun: true, CurrentStage: 1, HasAutoShowedGiftPackMenu: false } && Saved.GetSavedStage(1).Board == "";

    bool IsBuilt => ruin.Children.Count > 0;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // in the next frame, when the map is back for whoever comes next
        SetHideCompleteAction(() => GameManager.Task.AddDelayTriggerTask(0, DigSteps.OnScreenClosed));
        Build();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        if (!IsBuilt) Build(); // another full screen has covered it
        base.OnShow(showSuccessAction, userData);
        if (IsFinished) return;
        Greet();
        GameManager.Sound.PlayMusic("BGM_LostTemple");
    }

    public override void OnReset()
    {
        if (IsBuilt)
        {
            this.KillTweens();
            guide.Clear();
            clockBar.OnReset();
            ruin.DestroyChildren();
            RewardManager.Instance.UnregisterItemFlyReceiver(this);
            GameManager.Event.Unsubscribe(PickaxeNumChangeEventArgs.EventId, OnPickaxeNumChange);
            GameManager.Ads.ShowBanner(BannerRequest, false);
        }
        base.OnReset();
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        if (GameManager.Scene.SceneType == SceneType.Map) GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        base.OnHide(hideSuccessAction, userData);
    }

    public void OnEscapeBtnClicked()
    {
        if (!IsFinished) HideSelf();
        else if (Saved.PickaxeNum < 1 || !Saved.HasStageLeft) Quit();
        else GameManager.UI.ShowUIForm(nameof(HiddenTempleReconfirmMenu));
    }

    /// <summary>Ends the run, with whatever is left in it.</summary>
    public void Quit()
    {
        if (Manager.CheckActivityHasStarted()) Manager.EndActivity();
        HideSelf();
    }

    /// <summary>The player tapped a square without a pickaxe.</summary>
    public void OfferPickaxes()
    {
        guide.Clear();
        TapFeedback.Give(TapFeedback.ClickSound);
        GameManager.UI.ShowUIForm(IsFinished ? nameof(HiddenTempleGiftPackMenu) : nameof(HiddenTempleAccessMenu));
    }

    public void OnDug()
    {
        saleButton.Active = Saved.HasStageLeft;
        if (!IsGuiding) return;
        guide.Clear();
        ChestArea.ShowCurChestItemPromptBox();
    }

    public void ShowNextStage(int stage)
    {
        ChestArea.ShowNextStageChestAnim(stage);
        DigArea.ShowNextDigBoard(stage);
    }

    public Vector2 GetItemTargetPos(TotalItemData type) =>
        IsBuilt && DigArea.CurDigBoard is { } board ? board.PickaxeTrans.WorldPosition : default;

    public void OnFlyEnd(TotalItemData type)
    {
        if (IsBuilt) DigArea.CurDigBoard?.PunchPickaxe();
        PickaxeNumChangeEventArgs.Fire();
    }

    protected override void OnResized()
    {
        base.OnResized();
        if (IsBuilt) DigArea.FitWindow();
    }

    static void OpenOffer(Action? closed = null) =>
        GameManager.UI.ShowUIForm(nameof(HiddenTempleGiftPackMenu), offer => offer.SetHideCompleteAction(closed));

    void Build()
    {
        var stage = Saved.CurrentStage;
        ruin.DestroyChildren();
        DigArea = ruin.Add(new DigArea(this, stage));
        TempleArea = ruin.Add(new TempleArea(this, stage));
        ChestArea = ruin.Add(new ChestArea(stage));
        FlyRoot = ruin.Add(new Node());
        DigArea.RestoreFinds();
        saleButton.Active = Saved.HasStageLeft;

        IsFinished = false;
        clockBar.OnReset();
        clockBar.CountdownOver = Finish;
        if (Manager.IsAllDone || !Manager.CheckActivityHasStarted() || HiddenTempleManager.EndTime.HasPassed()) Finish();
        else clockBar.StartCountdown(HiddenTempleManager.EndTime);

        RewardManager.Instance.RegisterItemFlyReceiver(this);
        GameManager.Event.Subscribe(PickaxeNumChangeEventArgs.EventId, OnPickaxeNumChange);
        GameManager.Ads.HideBanner(BannerRequest);
    }

    void Finish()
    {
        IsFinished = true;
        clockBar.SetFinishState();
    }

    /// <summary>The guide once in a lifetime, the offer once in a run; else a look into the next chest.</summary>
    void Greet()
    {
        if (GameManager.DataNode.GetData(FirstTimeOpenKey, false) || IsNewToDigging)
        {
            GameManager.DataNode.SetData(FirstTimeOpenKey, false);
            if (DigArea.CurDigBoard is { } board) DigRun.Save(board.Stage); // who leaves without a dig isn't new any more
            Tween.Delay(0.2f, ShowGuide, this);
        }
        else if (Saved.HasAutoShowedGiftPackMenu || !Saved.HasStageLeft)
        {
            ShowPrompt();
        }
        else
        {
            Saved.HasAutoShowedGiftPackMenu = true;
            OpenOffer(ShowPrompt);
        }
    }

    void ShowGuide()
    {
        if (DigArea.CurDigBoard?.GridAt(GuideSquare) is { } square) guide.Show(new("Dig.GuideDig", square));
    }

    void ShowPrompt()
    {
        if (IsBuilt) ChestArea.ShowCurChestItemPromptBox();
    }

    void OnPickaxeNumChange(object? sender, GameEventArgs args) => DigArea.CurDigBoard?.RefreshPickaxeNum();
}
