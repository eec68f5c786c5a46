/*
 * Runs the Sweetheart Square screen, turning news from the board into the thief's scenes, guides
 * and gifts. OnInit builds a new thief board, settles what was owed from before and then shows the
 * thief; OnReset takes it all down. During play a thrown bouquet goes to Thief.Pelt, and a won
 * gift comes back through GiftDropped to PresentGift, which hands it over once its card is hidden.
 * ThiefBattle keeps the state in the settings, so the Battle objects made here are throwaway views
 * of it.
 */
using static Velmora.Game.Merge.GuideTriggerType;

namespace Velmora.Game.Merge;

/// <summary>The screen of Sweetheart Square: Jasper above the squares, and below them one button for supply and storage.</summary>
public sealed class MergeMainMenu_LoveGiftBattle : MergeMainMenuBase, IItemFlyReceiver
{
    const float BoardY = -222, ButtonsY = -812, EntranceSeconds = 2.8f;
    const int FirstBalloon = 50101;

    /// <summary>
    /// A lasting holder for the thief board, so that the board can be replaced at each opening
    /// without losing its place among the furniture.
    /// </summary>
    readonly Node thiefRoot;
    readonly SaleButton sale;
    readonly NewPropMergedBoard giftCard;
    bool isFirstVisit;

    public MergeMainMenu_LoveGiftBattle(MergeLook look) : base(look, BoardY)
    {
        Add(new BannerShield());
        thiefRoot = Furniture.Add(new Node());
        Supply = Furniture.Add(new SupplyButton(look) { Y = ButtonsY, Scale = 0.9f, Clicked = TakeFromSupply });
        Supply.ShowOnCandy(Skin.Yellow);
        sale = Furniture.Add(new SaleButton(look) { Position = new(370, ButtonsY), CountsDown = false });
        Furniture.Add(new Sprite("People[Constable]", 290, 290) { Position = new(-380, ButtonsY - 10) });
        giftCard = Add(new NewPropMergedBoard(look, "DateMerge.NewGift"));
    }

    public SupplyButton Supply { get; }

    /// <summary>Made anew at each opening, as the board is.</summary>
    public MergeThiefBoard Thief { get; private set; } = null!;

    public override bool CanShowHint =>
        base.CanShowHint && !giftCard.Active && (!isFirstVisit || Guides.CheckGuideIsComplete(Guide_DateMerge5));

    public ReceiverType ReceiverType => ReceiverType.Common | ReceiverType.MergeEnergyBox;

    public Node GetReceiverSceneObject => Supply;

    ThiefBattle Battle => new(Rules.Tables);

    /// <param name="userData">True: the period begins, and Jasper has yet to come.</param>
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        thiefRoot.DestroyChildren();
        // Made before base.OnInit, so that whatever the base asks of this screen meets the new
        // thief and not the destroyed one.
        Thief = thiefRoot.Add(new MergeThiefBoard(this) { GiftDropped = PresentGift });
        base.OnInit(group, completeAction, userData);
        isFirstVisit = userData is true;
        // Comes before Thief.Show because it may begin the next stage; the thief is then shown at
        // the stage that really stands.
        DeliverWhatIsOwed();
        Thief.Show(Battle, isThere: !isFirstVisit);
        RewardManager.Instance.RegisterItemFlyReceiver(this);
    }

    public override void OnReset()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        // Introduce locks the screen for the length of the entrance; a reset within that time must
        // not leave it locked.
        Interactable = true;
        giftCard.Drop();
        thiefRoot.DestroyChildren();
        base.OnReset();
    }

    public override void Introduce()
    {
        // By the time this is called, another board or none may be open, and then there is nobody
        // to play the entrance to.
        if (Look.OpenBoard != this) return;
        Interactable = false;
        Thief.ShowThiefFirstEnterAnim();
        After(EntranceSeconds, () =>
        {
            Interactable = true;
            Guides.TriggerGuide(Guide_DateMerge1);
            if (Guides.CurGuide != null) Thief.Hush();
        });
    }

    /// <summary>
    /// Things start their flight where they come from: drops at the sack, a stage's gift at the
    /// centre, the rest at the supply button.
    /// </summary>
    public override Vector2 SourceOf(Arrival arrival) => arrival switch
    {
        Arrival.Dropped => Thief.SackPlace,
        Arrival.Presented => Vector2.Zero,
        _ => Supply.CanvasPosition,
    };

    /// <summary>The button shows what comes next: the newest stored thing, or a tulip.</summary>
    public override void RefreshCounts()
    {
        var stored = MergeManager.PlayerData.StoredProps;
        var next = Rules.Tables.Props.GetDataRow(stored.LastOrDefault()?.PropId ?? PropIds.FirstMain);
        Supply.Refresh(Activity, stored.Count, next == null ? null : Look.Picture(next.AssetName));
        sale.Refresh(Activity);
        // Comes after Refresh, so that a won battle hides the sale whatever Refresh decided.
        if (Activity.IsComplete) sale.Active = false;
    }

    public override MergeHints MakeHints() => new SweetheartHints(Rules);

    /// <summary>
    /// The kind of item makes no difference: all fly to the supply button.
    /// </summary>
    public Vector2 GetItemTargetPos(TotalItemData type) => Supply.WorldPosition;

    public void OnFlyEnd(TotalItemData type)
    {
        RefreshCounts();
        Supply.Receive();
    }

    protected override IEnumerable<MergeGuide> MakeGuides() => SweetheartGuides.For(this);

    protected override void OnNews(BoardNews news)
    {
        base.OnNews(news);
        switch (news)
        {
            case BouquetThrown thrown:
                Thief.Pelt(thrown, EffectRoot);
                break;
            // Taught just while there is still a thief to throw at; FlowerProp ignores taps after
            // that.
            case PropsMerged(FlowerProp { IsBouquet: true } bouquet, _) when !Battle.IsThiefDefeated:
                Guides.TriggerGuide(Guide_MaxLevelBouquet, bouquet);
                break;
            case PropAdded({ PropId: FirstBalloon, IsAvailable: true } balloon, not Arrival.Lying, _):
                TeachLater(1.2f, Guide_MergeBalloon, balloon);
                break;
            case PropAdded(GiftProp gift, _, _):
                TeachLater(2.5f, Guide_TapMaxReward, gift);
                break;
            case ContentHandedOut(GiftProp):
                Guides.FinishGuide(Guide_TapMaxReward);
                break;
        }
    }

    protected override void OnCloseButtonClick()
    {
        if (Activity.IsComplete) Look.Show(nameof(MergeGiveUpMenu));
        else base.OnCloseButtonClick();
    }

    /// <summary>Not over the thief's flight.</summary>
    void TeachLater(float seconds, GuideTriggerType guide, PropLogic prop) => After(seconds, () =>
    {
        // Checked after the wait and not before: by then the thing may have been merged away, or a
        // hit may have won the stage.
        if (prop.IsOnBoard && !Battle.IsThiefDefeated) Guides.TriggerGuide(guide, prop);
    });

    void TakeFromSupply()
    {
        // Stored things go first, matching the picture that RefreshCounts puts on the button; a
        // box is opened when none is left.
        if (MergeManager.PlayerData.StoredProps.Count > 0) Withdraw();
        else OpenBox();
    }

    void PresentGift(string picture)
    {
        Board.Input.Cancel();
        giftCard.Show(picture);
        giftCard.Hidden += () =>
        {
            // The delivery has to come first, since it begins the stage that ShowNextStage is to
            // show. If the screen closes before the card is hidden, the gift stays owed and the
            // next OnInit delivers it.
            DeliverWhatIsOwed();
            Thief.ShowNextStage();
        };
    }

    void DeliverWhatIsOwed()
    {
        // Compared with the state after delivery, so the success menu appears just for the
        // delivery that completes the battle and not at later openings. The delay of 0.8 seconds
        // lets the last gift be seen first.
        var wasComplete = Activity.IsComplete;
        Battle.DeliverAll(Rules);
        if (Activity.IsComplete && !wasComplete) After(0.8f, () => GameManager.UI.ShowUIForm(nameof(MergeEndMenu_Success)));
    }
}
