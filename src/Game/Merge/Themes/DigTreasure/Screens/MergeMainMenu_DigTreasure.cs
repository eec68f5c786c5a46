/*
 * Joins the mine's rules to what the player sees and touches. The constructor builds the lasting
 * furniture; OnInit makes the shaft, flights, stages and Mine for each opening. Taps go down to
 * the rules, whose news comes back through OnNews to be played. OnUpdate looks for the next large
 * moment only while IsBusy is false and no guide runs, and BeginWhatIsDue picks it by a fixed
 * order. Lessons asked for through Teach wait in a queue for that same turn.
 */
using static Velmora.Game.Merge.GuideTriggerType;

namespace Velmora.Game.Merge;

/// <summary>
/// The mine's screen. Its large moments take turns: whenever none is on, it asks the rules what is due, be it a scroll,
/// a cheer, a stage's reward or a lesson. So what a closed board left undone simply happens at the next opening.
/// </summary>
public sealed class MergeMainMenu_DigTreasure : MergeMainMenuBase, IItemFlyReceiver
{
    const float BoardY = -52, BarY = 694, ButtonsY = -806;
    const float SecondsBeforeScroll = 0.6f;

    readonly Queue<(GuideTriggerType Guide, PropLogic? Prop)> lessons = new();
    readonly CollectionSign sign;
    readonly PickaxeBar pickaxes;
    readonly SaleButton sale;
    readonly ClockBar saleClock;
    readonly DepthPlate depth;
    readonly AdviceLine advice;
    readonly LockPromptBox lockPrompt;
    readonly MergeDigCelebrateMenu cheer;
    readonly NewPropMergedBoard card;
    readonly Node mask;
    MineShaft shaft = null!;
    MineFlights flights = null!;
    MineStages stages = null!;
    /// <summary>
    /// True from the start of the wait before a scroll until just after its animation, so IsBusy
    /// covers both. ShowScroll's timer clears it, as does DropShows at opening and closing.
    /// </summary>
    bool isScrolling;

    public MergeMainMenu_DigTreasure(MergeLook look) : base(look, BoardY)
    {
        Add(new BannerShield());
        StageBar = Furniture.Add(new StageBar(look) { Position = new(-80, BarY) });
        sign = Furniture.Add(new CollectionSign(look) { Position = new(440, BarY + 6) });
        pickaxes = Furniture.Add(new PickaxeBar(look) { Y = ButtonsY });
        Storage = Furniture.Add(new StorageButton(look) { Position = new(-380, ButtonsY), Clicked = Withdraw });
        sale = Furniture.Add(new SaleButton(look) { Position = new(380, ButtonsY + 7), Scale = 0.92f }); // room for its clock
        saleClock = sale.Add(new ClockBar(38) { Y = -128 });
        depth = Add(new DepthPlate { Y = 590 }, Guides.SiblingIndex);
        advice = Add(new AdviceLine(this) { Y = -681, Width = 840 }, Guides.SiblingIndex); // on the lower beam
        lockPrompt = Add(new LockPromptBox(look));
        mask = Add(new Node { Name = "MineMask", Stretch = true, TakesTaps = true, Active = false });
        cheer = Add(new MergeDigCelebrateMenu(look));
        card = Add(new NewPropMergedBoard(look));
    }

    public Mine Mine { get; private set; } = null!;

    public StageBar StageBar { get; }

    public StorageButton Storage { get; }

    /// <summary>One of the large moments is on.</summary>
    public bool IsBusy => isScrolling || cheer.Active || card.Active || RewardManager.Instance.IsShowing;

    public override bool CanShowHint => base.CanShowHint && !IsBusy;

    public ReceiverType ReceiverType => ReceiverType.Common | ReceiverType.MergeEnergyBox;

    public Node GetReceiverSceneObject => pickaxes;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        DropShows();
        stages = new(Activity.Tables.Stages);
        shaft = Board.Add(new MineShaft(Board), 0);
        flights = Board.Add(new MineFlights(Look));
        // Its constructor finishes digs that were already paid for, so the shaft and flights,
        // which OnNews draws with, are made before it.
        Mine = new(Rules);
        depth.Show(MineDepth.Metres);
        StageBar.Show(stages);
        saleClock.CountTo(Activity);
        OnStored();
        RewardManager.Instance.RegisterItemFlyReceiver(this);
    }

    public override void OnReset()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        saleClock.OnReset();
        DropShows();
        base.OnReset();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (ActiveInTree && !IsBusy && Guides.CurGuide == null) BeginWhatIsDue();
        // The && binds first: a scroll always raises the mask, while an unpaid stage raises it
        // only when no guide runs, since payment waits for the guide and the guide may need the
        // board.
        mask.Active = isScrolling || stages.IsReached && Guides.CurGuide == null;
    }

    public override void Introduce() => Guides.TriggerGuide(Guide_DigDialog1);

    /// <summary>A guide speaks after a while, as soon as nothing else is on.</summary>
    public void Teach(GuideTriggerType guide, float seconds = 0, PropLogic? prop = null)
    {
        if (!Guides.CheckGuideIsComplete(guide)) After(seconds, () => lessons.Enqueue((guide, prop)));
    }

    public override Vector2 SourceOf(Arrival arrival) => (arrival == Arrival.OutOfStorage ? Storage : pickaxes.Icon).CanvasPosition;

    public override void RefreshCounts()
    {
        pickaxes.Refresh(Activity);
        Storage.Refresh(Activity);
        sale.Refresh(Activity);
    }

    public override MergeHints MakeHints() => new MineHints(Rules);

    public override void ShowOwnHint(Hint hint)
    {
        if (hint is DigHint) shaft.MarkDiggable(Mine.Diggable);
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => pickaxes.Icon.WorldPosition;

    public void OnFlyEnd(TotalItemData type)
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        RefreshCounts();
        pickaxes.Icon.Nudge();
    }

    protected override IEnumerable<MergeGuide> MakeGuides() => MineGuides.For(this);

    protected override void OnTapped(PropLogic prop, bool wasSelected)
    {
        // Something still held in rock is only explained, and a clod is dug; neither reaches the
        // base's handling of taps.
        if (prop.AttachmentLogic is ClodLogic) ExplainRock();
        else if (prop is ClodProp clod) Dig(clod);
        else base.OnTapped(prop, wasSelected);
        // Asked after the tap was handled, so it goes by the state that the tap left behind.
        if (prop is ChestProp_DigTreasure { IsUnLock: false, IsPetrified: false }) lockPrompt.Show(Board.CanvasPlaceOf(prop.Square));
    }

    protected override void OnNews(BoardNews news)
    {
        base.OnNews(news);
        // The shaft gets all news, including kinds without a case below, such as ClodDug.
        shaft.Show(news);
        switch (news)
        {
            // A gem doesn't want a tap while a reached stage is unpaid, so merging one at that
            // moment asks for no lesson.
            case PropsMerged(GemProp { WantsTap: true } gem, _):
                Teach(Guide_DigDialog5, 0.3f, gem);
                break;
            case GemCollected(var gem):
                flights.ShowPoints(gem, Board.CanvasPlaceOf(gem.Square), StageBar);
                // The points are counted in the rules already; only the bar holds back while they
                // fly.
                StageBar.Fill(delay: 0.7f);
                break;
            case PropDiscovered(var prop) when CollectionSign.Greets(prop.PropId):
                flights.ShowFind(prop, Board.CanvasPlaceOf(prop.Square), sign);
                break;
            case MaxStageUpgrade(var fossil):
                Present(fossil);
                break;
            case FossilClaimed(var square):
                MergeDigChestRewardPanel.ShowFrom(Board.CanvasPlaceOf(square));
                break;
            case MineScrolled scrolled:
                ShowScroll(scrolled);
                break;
        }
    }

    protected override void OnStored() => Teach(Guide_DigDialog7);

    void BeginWhatIsDue()
    {
        // The first that applies wins, and the rest wait for a later update. A fresh mine stands
        // at 800 metres; a scroll by 2 rows makes it 1000, and the cheer then comes before any
        // further scroll or payment.
        if (MineDepth.HasNewMark) cheer.Show(MineDepth.Metres);
        else if (Mine.LayersDue > 0) BeginScroll();
        else if (StageBar.IsMoving()) return;
        else if (stages.IsReached) PayStage();
        else if (lessons.TryDequeue(out var lesson) && CanTeach(lesson.Guide, lesson.Prop)) Guides.TriggerGuide(lesson.Guide, lesson.Prop);
    }

    /// <summary>A lesson whose subject has gone waits for the next occasion.</summary>
    bool CanTeach(GuideTriggerType guide, PropLogic? prop) =>
        guide == Guide_DigDialog7 ? Storage.Active && Rules.Grid.FirstEmptySquare != null : prop is null or { IsOnBoard: true };

    /// <summary>The word over the board is gone in a second, the one below stays.</summary>
    void ExplainRock()
    {
        ShowWeakHint("Merge.Locked");
        advice.Explain("Merge.Locked");
    }

    void Dig(ClodProp clod)
    {
        Board.Input.SelectedProp = null;
        if (!clod.Raise())
        {
            // Raise also refuses a clod that can't be dug at all; more pickaxes are offered only
            // where the clod itself wasn't the obstacle.
            if (clod.CanBeDug) pickaxes.OfferMore();
            return;
        }

        IsUseSupply = true;
        GameManager.Event.Fire(this, RefreshMergeEnergyBoxEventArgs.Create());
        shaft.Swing(clod.Square);
        // Raising and landing are separate steps, so the rock breaks when the pickaxe is seen to
        // hit. A dig that never lands here is finished by Mine's constructor at the next opening.
        After(Pickaxe.SecondsToHit, clod.Land);
        Guides.FinishGuide(Guide_DigDialog2);
        Guides.FinishGuide(Guide_DigDialog3);
    }

    /// <summary>How far it goes is measured only after the wait: pickaxes may still be in the air.</summary>
    void BeginScroll()
    {
        // Set before the wait, so that no other moment begins and the mask takes the taps
        // meanwhile.
        isScrolling = true;
        Board.Input.Cancel();
        After(SecondsBeforeScroll, () =>
        {
            Board.Input.SelectedProp = null;
            HideBoxes();
            lockPrompt.HidePromptBox();
            // True keeps the screen busy until ShowScroll's timer ends it; false means nothing was
            // due any more and frees it at once.
            isScrolling = Mine.Scroll();
        });
    }

    void ShowScroll(MineScrolled scrolled)
    {
        var seconds = scrolled.Layers * MineShaft.SecondsALayer;
        depth.CountTo(MineDepth.Metres, seconds);
        RefreshCounts();
        shaft.Scroll(scrolled, stored: (picture, place) => flights.ShowStored(picture, place, Storage));
        After(seconds + 0.1f, () =>
        {
            isScrolling = false;
            // What left the board lies in the storage now, so its lesson can be asked for.
            OnStored();
        });
    }

    void PayStage()
    {
        // Kept for the late callback, which has to ask about the board it started with, not the
        // one that Board names by then.
        var board = Board;
        Board.Input.Cancel();
        // Paid before it is shown, so the payment doesn't hang on the animation. One stage is paid
        // a turn: 70 points against targets of 20 and 30 take two turns and leave 20 for the
        // third.
        stages.PayReached();
        StageBar.ShowPayment(done: () =>
        {
            if (board.IsDestroyed) return;
            StageBar.BeginNext();
            if (stages.Current == null) GameManager.UI.ShowUIForm(nameof(MergeCompleteMenu_DigTreasure));
        });
    }

    /// <summary>The new best fossil rises huge, and then flies into the collection.</summary>
    void Present(PropLogic fossil)
    {
        GameManager.Firebase.RecordMessageByEvent("Merge_Task_Unlock", ("stage", MergeModel.Instance.CurrentMaxMergeStage));
        card.Show(fossil);
        card.Hidden += () =>
        {
            flights.ShowFossil(fossil, sign);
            // The pause leaves the flight some time, and CanTeach checks later that the fossil is
            // still on the board.
            if (fossil.PropId == Activity.MaxPropId) Teach(Guide_TapMaxReward, 1.2f, fossil);
        };
    }

    /// <summary>
    /// Runs at opening and at closing. A flag or banner left on would keep IsBusy true, and nothing
    /// that is due would ever begin.
    /// </summary>
    void DropShows()
    {
        (isScrolling, mask.Active) = (false, false);
        lessons.Clear();
        card.Drop();
        cheer.Hide();
        lockPrompt.HidePromptBox();
    }
}
