using Velmora.Game.Activities;

namespace Velmora.Game.Merge;

/// <summary>
/// What every theme's screen has: the place, the title with its clock, the board, the boxes that open over a chest or a bubble,
/// hints and guides. The board is made anew from the saved one at each opening.
/// </summary>
public abstract class MergeMainMenuBase : UIForm, ICustomOnEscapeBtnClicked
{
    readonly ClockBar clock;
    readonly ItemPromptBox chestPromptBox;
    readonly BubbleOperationBox bubbleBox;
    readonly MergeWeakHintMenu toast;
    readonly Node boardRoot, effectRoot;
    HintPlayer hints = null!;
    PropLogic? chestWithTip;
    bool isOpen;

    /// <param name="boardY">The middle of the squares.</param>
    protected MergeMainMenuBase(MergeLook look, float boardY)
    {
        Look = look;
        TakesTaps = true;
        Children =
        [
            Scenes.Show(look.Scene),
            AreaAir.Of(look.Air) ?? new Node(),
            Furniture = new Node { Stretch = true },
            new Ribbon(600, 118, look.Skin, look.Title) { Y = 868, Tail = 60 },
            clock = new ClockBar(52) { Y = 792 },
            new RulesButton(100) { Position = new(-462, 868), Clicked = ShowRules },
            new CloseButton { Name = "CloseBoard", Position = new(462, 868), Clicked = OnCloseButtonClick },
            new MergeCoinBar { Position = new(-370, 756) },
            new MergeLifeBar { Position = new(390, 756) },
            boardRoot = new Node { Y = boardY },
            effectRoot = new Node { BlocksTaps = false },
            chestPromptBox = new ItemPromptBox { BlocksTaps = false, CenterOffset = 100 },
            bubbleBox = new BubbleOperationBox(look),
            toast = new MergeWeakHintMenu(),
            Guides = new MergeGuideMenu(this),
        ];
    }

    public MergeLook Look { get; }

    public MergeBoard Board { get; private set; } = null!;

    public MergeComponent Rules => Board.Rules;

    public MergeActivityBase Activity => Rules.Activity;

    public MergeGuideMenu Guides { get; }

    public virtual bool CanShowHint => !Board.Input.IsHolding && Guides.CurGuide == null && !IdleFinger.IsCovered;

    /// <summary>Behind the board: a theme's buttons, strips and figures go here.</summary>
    protected Node Furniture { get; }

    /// <summary>Above the board; it is emptied when the board closes.</summary>
    protected Node EffectRoot => effectRoot;

    /// <summary>A box was used since the board opened.</summary>
    protected bool IsUseSupply { get; set; }

    /// <summary>Where on the canvas the supply or the storage stands.</summary>
    public abstract Vector2 SourceOf(Arrival arrival);

    /// <summary>Shows the boxes, the storage and the offers as they are now.</summary>
    public abstract void RefreshCounts();

    /// <summary>The rules of a new period have been read.</summary>
    public virtual void Introduce() => Guides.TriggerGuide(GuideTriggerType.Guide_TapBox);

    public virtual MergeHints MakeHints() => new(Rules);

    /// <summary>A kind of hint that only this board knows.</summary>
    public virtual void ShowOwnHint(Hint hint) { }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        if (MergeManager.Instance.Activity is not { HasStarted: true } activity || activity.Theme != Look.Theme)
            throw new InvalidOperationException($"No period of {Look.Theme} runs.");
        Close();
        Open(activity);
        RefreshCounts();
        clock.CountTo(activity, over: RefreshCounts);
        MergeModel.Instance.RecordEnterActivity();
        GameManager.Firebase.RecordMessageByEvent("Merge_Open_Activity_Interface", ("Num", MergeManager.PlayerData.MergeEnergyBoxNum));
    }

    /// <param name="userData">True: it opens behind another form, without a swell of its own.</param>
    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        if (userData is not true) boardRoot.PunchScale(0.03f, 0.32f, swings: 2);
        GameManager.Sound.PlayMusic(Look.Music);
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        base.OnHide(hideSuccessAction, userData);
        MergeSteps.OnBoardClosed();
    }

    public override void OnReset()
    {
        Close();
        base.OnReset();
    }

    public override void OnCover()
    {
        Active = false;
        base.OnCover();
    }

    public override void OnReveal()
    {
        Active = true;
        GameManager.Sound.PlayMusic(Look.Music);
        RefreshCounts();
        base.OnReveal();
    }

    /// <summary>A discovery that covers the board goes first. While no button answers, the key doesn't either.</summary>
    public void OnEscapeBtnClicked()
    {
        if (!Interactable) return;
        if (Children.OfType<NewPropMergedBoard>().FirstOrDefault(card => card.Active) is { } card) card.Dismiss();
        else OnCloseButtonClick();
    }

    public void ShowWeakHint(string term) => toast.Show(term);

    /// <summary>What a chest holds, over a place of the canvas, until the next press.</summary>
    public void ShowChestRewardTipBox(
        IReadOnlyList<ItemData> rewards, Vector2 place, PromptBoxShowDirection side = PromptBoxShowDirection.Up)
    {
        chestPromptBox.Init(rewards);
        chestPromptBox.ShowPromptBox(side, place);
    }

    /// <summary>A spark flies between two places of the canvas.</summary>
    public void ShowShiningFlyEffect(Vector2 from, Vector2 to, Action? landed = null, float seconds = 0.5f)
    {
        var spark = effectRoot.Add(new Sprite("Sign[Spark]", 150, 150));
        spark.CanvasPosition = from;
        var trail = effectRoot.Add(new Trail(spark, 44, Skin.Yellow.Top), 0);
        spark.MoveToCanvas(to, seconds).SetEase(Ease.InOutSine).OnComplete(() =>
        {
            trail.Destroy();
            spark.Destroy();
            MergeEffects.Play("FX_ItemGenerate", effectRoot, to);
            landed?.Invoke();
        });
    }

    /// <summary>Unless the board has closed by then.</summary>
    public void After(float seconds, Action action) => Tween.Delay(seconds, action, Board);

    /// <summary>The guides of this board, in the order in which they are asked.</summary>
    protected abstract IEnumerable<MergeGuide> MakeGuides();

    /// <summary>What the board's news mean beyond its squares.</summary>
    protected virtual void OnNews(BoardNews news)
    {
        hints.ResetHintTimer();
        switch (news)
        {
            case BoardIsFull:
                ShowWeakHint("Merge.Board is full!");
                break;
            case PropsMerged(var result, _):
                Guides.FinishGuide(GuideTriggerType.Guide_DragMerge);
                Guides.FinishGuide(GuideTriggerType.Guide_Web);
                if (result.PropId == PropIds.LastCoin) Guides.TriggerGuide(GuideTriggerType.Guide_MaxLevel, result);
                break;
            case PropMoved:
                chestWithTip = null;
                Guides.FollowMove();
                break;
            case RewardsPaid(var square, var rewards):
                ShowPaid(square, rewards);
                break;
            case PropStored(var square):
                RefreshCounts();
                ShowShiningFlyEffect(Board.CanvasPlaceOf(square), SourceOf(Arrival.OutOfStorage), OnStored);
                break;
            case FinalChestOpened:
                RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, false, () => { });
                break;
        }
    }

    /// <summary>Something has arrived in the storage.</summary>
    protected virtual void OnStored() { }

    /// <summary>The first tap chooses a thing, the second uses it. A chest shows what it holds before it opens.</summary>
    protected virtual void OnTapped(PropLogic prop, bool wasSelected)
    {
        if (prop.IsPetrified) return;
        var place = Board.CanvasPlaceOf(prop.Square);
        Board.ViewOf(prop).ShowSelected();
        if (prop.AttachmentLogic is BubbleLogic bubble)
        {
            bubbleBox.Show(bubble, place);
        }
        else if (prop is ChestProp chest && (chest != chestWithTip || !chest.IsAvailable))
        {
            chestWithTip = chest;
            ShowChestRewardTipBox(chest.Rewards, place);
        }
        else if (wasSelected)
        {
            Rules.Tap(prop);
        }
    }

    /// <summary>Once the time is up, leaving the board ends the period: whoever has boxes left is asked first.</summary>
    protected virtual void OnCloseButtonClick()
    {
        if (Activity is not { HasStarted: true, IsOver: true })
        {
            if (!IsUseSupply) MergeSteps.RestIfBoardOpenedByItself();
            HideSelf();
        }
        else if (MergeManager.PlayerData.MergeEnergyBoxNum < 1)
        {
            MergeManager.Instance.EndActivity();
        }
        else
        {
            Look.Show(GameManager.DataNode.GetData(MergeLastChanceMenu.ShownKey, false)
                ? nameof(MergeGiveUpMenu)
                : nameof(MergeLastChanceMenu));
        }
    }

    /// <summary>The very first thing lands beside its twin, where the next guide shows how to merge.</summary>
    protected void OpenBox()
    {
        var (row, col) = Activity.TapBoxGuideSquare;
        var guided = Guides.CheckGuideIsComplete(GuideTriggerType.Guide_DragMerge) ? null : Rules.Grid.GetSquare(row, col);
        if (Rules.OpenBox(guided) is not { } prop) return;
        IsUseSupply = true;
        GameManager.Event.Fire(this, RefreshMergeEnergyBoxEventArgs.Create());
        if (prop.Square == guided) After(0.5f, () => Guides.TriggerGuide(GuideTriggerType.Guide_DragMerge));
    }

    protected void Withdraw()
    {
        Rules.WithdrawProp();
        RefreshCounts();
    }

    protected void HideBoxes()
    {
        chestPromptBox.HidePromptBox();
        bubbleBox.HidePromptBox();
    }

    void Open(MergeActivityBase activity)
    {
        (isOpen, IsUseSupply) = (true, false);
        Board = boardRoot.Add(new MergeBoard(Look, new(activity)) { SourceOf = SourceOf });
        hints = effectRoot.Add(new HintPlayer(this));
        Rules.Told += OnNews;
        Board.Input.Tapped += (prop, wasSelected) =>
        {
            if (Guides.LetsTap(Board.CanvasPlaceOf(prop.Square))) OnTapped(prop, wasSelected);
        };
        Board.Input.Rule = () => Guides.CurGuide?.DragRule ?? DragRule.Free;
        Guides.Initialize(MakeGuides());
        Stage.Current.Input.AnyPress += OnAnyPress;
        GameManager.Event.Subscribe(RefreshMergeEnergyBoxEventArgs.EventId, OnCountChanged);
        GameManager.Event.Subscribe(MergeOfferCompleteEventArgs.EventId, OnCountChanged);
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, bubbleBox.OnRewardAdEarned);
    }

    void Close()
    {
        if (!isOpen) return;
        isOpen = false;
        Stage.Current.Input.AnyPress -= OnAnyPress;
        GameManager.Event.Unsubscribe(RefreshMergeEnergyBoxEventArgs.EventId, OnCountChanged);
        GameManager.Event.Unsubscribe(MergeOfferCompleteEventArgs.EventId, OnCountChanged);
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, bubbleBox.OnRewardAdEarned);
        Guides.Shutdown();
        clock.OnReset();
        HideBoxes();
        boardRoot.DestroyChildren();
        effectRoot.DestroyChildren();
    }

    void OnCountChanged(object? sender, GameEventArgs args) => RefreshCounts();

    void OnAnyPress(Pointer pointer)
    {
        hints.ResetHintTimer();
        chestPromptBox.HidePromptBox();
        if (Board.SquareAt(Board.FromCanvas(pointer.Position))?.FilledProp != chestWithTip) chestWithTip = null;
        if (Stage.Current.Input.HitTest(pointer.Position)?.IsBelow(bubbleBox) != true) bubbleBox.HidePromptBox();
    }

    /// <summary>The rewards rise one after another, side by side; fewer at the edge of the board.</summary>
    void ShowPaid(Square square, IReadOnlyList<ItemData> rewards)
    {
        var room = square.Col == 0 || square.Col == Rules.Grid.Cols - 1 ? 2 : 3;
        var places = EngineUtility.GetAveragePosition(Board.CanvasPlaceOf(square), new(96, 0), Math.Min(room, rewards.Count));
        foreach (var (i, reward) in rewards.Index()) RewardGetTip.Show(effectRoot, reward, places[i % places.Length], i * 0.2f);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
    }

    void ShowRules() => Look.Show(nameof(MergeHowToPlayMenu));
}
