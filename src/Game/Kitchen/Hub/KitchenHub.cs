using System.Collections;
using Velmora.Game.Activities;
using Velmora.Game.Decoration;

namespace Velmora.Game.Kitchen;

/// <summary>
/// What both hubs do: the host greets, new praise fills the bar and pays every stage that it reaches, and the green button spends
/// the tickets of a level. A stage is paid in one save before its show begins; praise that is due is paid whenever the hub opens.
/// When the run's time is up the hub closes, as soon as it is at rest.
/// </summary>
public abstract class KitchenHub : KitchenPopup, IItemFlyReceiver
{
    /// <summary>After a level the host waits until its praise has landed.</summary>
    const float GreetingAfterLevel = 1.3f;

    readonly ClockBar clockBar;
    readonly TicketBar tickets;
    readonly TicketButton playButton;
    readonly CandyButton finishButton;
    readonly Node place, desk, controls;
    bool hasBegun;

    protected KitchenHub(KitchenManagerBase manager, float praiseWidth) : base(manager)
    {
        Praise = new(praiseWidth);
        Children =
        [
            new SceneCover(),
            Scenes.Show(Kind.Part("Hub")),
            place = new Node { Stretch = true, KeepsSides = true },
            desk = new Node { Stretch = true },
            new Ribbon(700, 150, Kind.Skin, Kind.Term("Title")) { Y = 715 },
            clockBar = new ClockBar(60) { Y = 612 },
            tickets = new TicketBar(manager),
            new CoinBarManager(opensShop: false) { Anchor = Anchors.Top, Position = new(-70, -62) },
            new Node { KeepsSides = true, Children = [Speech = new HostSpeech()] },
            controls = new Node
            {
                Stretch = true,
                Children =
                [
                    new RulesButton(100)
                    {
                        Anchor = Anchors.Top, Position = new(335, -62), Clicked = () => Open(KitchenPage.Explain),
                    },
                    new CloseButton { Name = "Close", Anchor = Anchors.Top, Position = new(460, -62), Clicked = OnClose },
                    playButton = new TicketButton(Kind, "Common.Play") { Y = -800, Clicked = StartLevel },
                    finishButton = new CandyButton(600, 190, Skin.Green, "Kitchen.Great") { Name = "Finish", Y = -800, Clicked = OnClose },
                ],
            },
            Air = new Node(),
            new Veil { While = () => !Interactable && HasControls },
        ];
    }

    public ReceiverType ReceiverType => ReceiverType.Common;

    public Node GetReceiverSceneObject => playButton;

    /// <summary>For what flies; emptied when the hub closes.</summary>
    protected Node Air { get; }

    protected HostSpeech Speech { get; }

    protected PraiseBar Praise { get; }

    /// <summary>Not while the host introduces himself.</summary>
    protected bool HasControls { get => controls.Active; set => controls.Active = value; }

    protected override bool HoldsMapStep => true;

    protected override Node? Body => null;

    /// <summary>Closing it leads to the end page.</summary>
    protected abstract bool IsOver { get; }

    protected static Rng Random => Stage.Current.Random;

    /// <summary>No show runs, and no other page lies over it.</summary>
    bool IsAtRest => Interactable && HasControls && UIGroup?.CurrentUIForm == this && !RewardManager.Instance.IsShowing;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        (hasBegun, Interactable, HasControls) = (false, false, true);
        GameManager.Sound.PlayMusic(Kind.Music);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        clockBar.StartCountdown(Manager.EndTime);
        ShowStage(Manager.Model.OldPraiseNum >= 0 ? Manager.Model.OldPraiseNum : Manager.Model.PraiseNum);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        IsAvailable = true;
        base.OnShow(showSuccessAction, userData);
        Active = true;
        if (hasBegun) return;
        hasBegun = true;
        Run(Begin());
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (IsAtRest && Dates.Now > Manager.Model.EndTime) OnClose();
    }

    public override void OnEscapeBtnClicked()
    {
        if (IsAtRest) OnClose();
    }

    /// <summary>It stays in sight behind the popups that it opens.</summary>
    public override void OnCover() { }

    public override void OnReset()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        clockBar.OnReset();
        Speech.Stop();
        Air.DestroyChildren();
        base.OnReset();
    }

    public override void OnClose()
    {
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        if (!IsOver)
        {
            HideSelf();
            return;
        }
        Manager.ActivityEndProcess();
        HandOver(KitchenPage.End);
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => (type == Kind.Ticket ? tickets.Icon : (Node)playButton).WorldPosition;

    public void OnFlyEnd(TotalItemData type)
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        Kind.Vibrate(EVibatorType.VeryShort);
        ShowTickets();
        if (type == Kind.Ticket) tickets.Punch();
        else playButton.PunchScale(-0.1f, 0.2f, swings: 1);
    }

    /// <summary>Puts what is the kitchen's own between its scene and its buttons.</summary>
    /// <param name="toRead">Runs in the direction of reading.</param>
    protected void Furnish(Node[] scenery, params Node[] toRead)
    {
        foreach (var part in scenery) place.Add(part);
        foreach (var part in toRead) desk.Add(part);
    }

    /// <summary>Shows the stage that is current now, with so much praise.</summary>
    protected virtual void ShowStage(int praise)
    {
        var task = Manager.GetCurrentTaskDatas();
        ShowTickets();
        playButton.Active = Praise.Active = task != null;
        finishButton.Active = task == null;
        if (task != null) Praise.Show(praise, task.TargetPraise);
    }

    protected abstract void Greet(HubEntry entry, float delay);

    /// <summary>The invitation's dark stays until the guide's has come.</summary>
    protected virtual IEnumerator IntroduceHost()
    {
        var dark = Air.Add(new Backdrop());
        yield return Wait.Seconds(0.2f);
        dark.FadeTo(0, 0.2f).SetEase(Ease.InQuad).OnComplete(dark.Destroy);
    }

    /// <summary>Shows what a stage has paid, and the next one.</summary>
    protected abstract IEnumerator ShowPaid(DTKitchenTaskDatas task);

    /// <summary>Pays whatever else has become due.</summary>
    protected virtual IEnumerator PayPrizes()
    {
        yield break;
    }

    /// <summary>Shows what is queued in a panel, and waits until all of it has landed.</summary>
    protected static IEnumerator ShowRewards<T>(RewardPanelType type, Action<T>? prepare = null, Action? collected = null)
        where T : RewardPanel
    {
        var (rewards, isDone) = (RewardManager.Instance, false);
        rewards.ShowNeedGetRewards(
            type, autoGetReward: false, () => isDone = true, collected, () => prepare?.Invoke((T)rewards.RewardPanel!));
        yield return Wait.Until(() => isDone);
    }

    IEnumerator Begin()
    {
        var model = Manager.Model;
        if (model.IsFirstOpenMainMenu && Manager.CheckActivityHasStarted())
        {
            model.IsFirstOpenMainMenu = false;
            yield return IntroduceHost();
            Interactable = true;
            CommonGuideMenu.Show(new Guide(Kind.Term("GuidePlay"), playButton) { Concerned = [tickets, Praise] });
            yield break;
        }
        Greet(Manager.HubEntry, Manager.HubEntry == HubEntry.Map ? 0 : GreetingAfterLevel);
        Manager.HubEntry = HubEntry.Map;
        var gain = model.OldPraiseNum < 0 ? 0 : model.PraiseNum - model.OldPraiseNum;
        model.OldPraiseNum = -1;
        if (gain > 0) yield return Praise.Receive(gain, Kind, Air);
        yield return PayPrizes();
        if (gain > 0 || Manager.IsStageDue) yield return PayOut();
        Manager.Tell(CommonEventType.KitchenEntranceUpdate);
        Interactable = true;
    }

    IEnumerator PayOut()
    {
        while (Manager.GetCurrentTaskDatas() is { } task)
        {
            yield return Praise.FillTo(Manager.Model.PraiseNum, task.TargetPraise);
            if (!Kind.IsHarvest) Praise.Show(Manager.Model.PraiseNum, task.TargetPraise); // more than it needs counts for the next
            if (!Manager.IsStageDue) yield break;
            Praise.Celebrate();
            Kind.Vibrate(EVibatorType.Medium);
            Manager.PayStage();
            if (Manager.GetCurrentTaskDatas() != null) ShowTickets(); // behind the prize stands the price that will hold
            yield return ShowPaid(task);
            Manager.Tell(CommonEventType.KitchenInfoChanged);
        }
    }

    void ShowTickets()
    {
        tickets.Refresh();
        playButton.Show(Manager.Cost, Manager.CanOpenGame);
    }

    void StartLevel()
    {
        if (!Manager.PayChallenge())
        {
            Open(KitchenPage.GetMore);
            return;
        }
        tickets.Refresh();
        Manager.Record("Challenge_Start");
        HandOver(KitchenPage.Game);
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (((CommonEventArgs)args).Type == CommonEventType.KitchenBuyPackageComplete) ShowTickets();
    }
}
