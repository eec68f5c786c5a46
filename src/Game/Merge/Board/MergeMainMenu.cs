/*
 * Adds to the common screen a progress strip, supply, storage and sale buttons and a card for new
 * things. Taps on the supply and the storage go to OpenBox and Withdraw of the base, and
 * RefreshCounts brings the buttons in line with the activity. News of a new highest stage starts
 * Celebrate, which runs in steps: card, spark, strip, then a guide. Between OnInit and OnReset the
 * screen is also registered as the receiver of flying boxes, which land on the supply.
 */
using static Velmora.Game.Merge.GuideTriggerType;

namespace Velmora.Game.Merge;

/// <summary>The screen of the small boards: the route's progress above the squares; supply, storage and offers below.</summary>
public class MergeMainMenu : MergeMainMenuBase, IItemFlyReceiver
{
    const float BoardY = -128, ButtonsY = -762;

    /// <summary>The stages after which a guide speaks.</summary>
    const int StageOfWebGuide = 1, StageOfGoalGuide = 2;

    readonly SaleButton sale;
    readonly AdviceLine bottomText;

    public MergeMainMenu(MergeLook look) : base(look, BoardY)
    {
        Progress = Furniture.Add(new ProgressBoard(look) { Y = 410, FinalChestTapped = ShowFinalChest });
        Supply = Furniture.Add(new SupplyButton(look) { Y = ButtonsY, Clicked = OpenBox });
        Storage = Furniture.Add(new StorageButton(look) { Position = new(-330, ButtonsY), Clicked = Withdraw });
        sale = Furniture.Add(new SaleButton(look) { Position = new(330, ButtonsY) });
        bottomText = Furniture.Add(new AdviceLine(this) { Y = -918 });
        Card = Add(new NewPropMergedBoard(look));
    }

    public ProgressBoard Progress { get; }

    public SupplyButton Supply { get; }

    public StorageButton Storage { get; }

    public override bool CanShowHint => base.CanShowHint && !Card.Active;

    public ReceiverType ReceiverType => ReceiverType.Common | ReceiverType.MergeEnergyBox;

    public Node GetReceiverSceneObject => Supply;

    protected NewPropMergedBoard Card { get; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The base opens the board first; Activity is read through it.
        base.OnInit(group, completeAction, userData);
        Progress.Show(Activity);
        RewardManager.Instance.RegisterItemFlyReceiver(this);
    }

    public override void OnReset()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        Card.Drop();
        base.OnReset();
    }

    /// <summary>
    /// All arrivals but those from the storage start at the supply.
    /// </summary>
    public override Vector2 SourceOf(Arrival arrival) => (arrival == Arrival.OutOfStorage ? (Node)Storage : Supply).CanvasPosition;

    public override void RefreshCounts()
    {
        Supply.Refresh(Activity);
        Storage.Refresh(Activity);
        sale.Refresh(Activity);
        bottomText.Active = !Activity.IsOver;
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => Supply.WorldPosition;

    public void OnFlyEnd(TotalItemData type)
    {
        RefreshCounts();
        Supply.Receive();
    }

    /// <summary>What the next final chest holds.</summary>
    public void ShowFinalChest() =>
        ShowChestRewardTipBox(Activity.NextFinalChest, Progress.FinalChest.CanvasPosition, PromptBoxShowDirection.Down);

    protected override IEnumerable<MergeGuide> MakeGuides() => BaseGuides.For(this, Look.Lesson);

    protected override void OnNews(BoardNews news)
    {
        base.OnNews(news);
        if (news is MaxStageUpgrade(var prop)) Celebrate(prop);
    }

    protected override void OnStored()
    {
        // While the card is up, the guide waits until it has gone. OnStored then runs again from
        // the top, so another card in the meantime makes it wait once more.
        if (Card.Active) Card.Hidden += () => After(1.2f, OnStored);
        else Guides.TriggerGuide(Guide_BoardFull);
    }

    /// <summary>The new best thing rises huge; then a spark carries it onto the strip.</summary>
    void Celebrate(PropLogic prop)
    {
        // Read now, because the handler below runs only after the card has gone, when the current
        // stage may be a later one.
        var stage = MergeModel.Instance.CurrentMaxMergeStage;
        GameManager.Firebase.RecordMessageByEvent("Merge_Task_Unlock", ("stage", stage));
        Card.Show(prop);
        Card.Hidden += () =>
        {
            GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Merge_Unlock_Process));
            // The strip moves on only when the spark lands.
            ShowShiningFlyEffect(Board.CanvasPlaceOf(prop.Square), Progress.GetStagePos(stage), () => Progress.RefreshProgress(stage));
            // These waits outlast the spark's flight of half a second, so a guide speaks after the
            // strip has changed. They lapse if the board closes first.
            if (prop.PropId == Activity.MaxPropId) After(1.2f, () => Guides.TriggerGuide(Guide_TapMaxReward, prop));
            if (stage == StageOfWebGuide) After(1.5f, () => Guides.TriggerGuide(Guide_Web));
            if (stage == StageOfGoalGuide) After(1.5f, () => Guides.TriggerGuide(Guide_KeepMerging));
        };
    }
}
