/*
 * Lays out the event's main menu: clock, current stage and a scrolling list of all stages. The
 * constructor builds the fixed nodes once, and OnInit fills them from the Gold state at each
 * opening. Taps on the current prize and on the listed stages both end in Explain, which picks one
 * of two prompt boxes. The press watchers are there to hide those boxes again.
 */
using Velmora.Game.Activities;
using static Velmora.Game.GoldCollection.GoldCollectionFeature;

namespace Velmora.Game.GoldCollection;

/// <summary>The river: the pan with the stage that is being filled, and below it all stages along a brook.</summary>
public sealed class GoldCollectionMenu : PopupMenuForm
{
    readonly Node pan;
    readonly ClockBar clockBar;
    readonly StageBar bar;
    readonly ScrollArea scrollArea;
    readonly ItemPromptBox itemPromptBox = new();
    readonly TextPromptBox textPromptBox = new("Gold.Locked stage");

    public GoldCollectionMenu()
    {
        Children =
        [
            new Backdrop(),
            Scenes.Show("GoldRush"),
            new Sprite("GoldBrook") { Position = GoldRushArt.BrookPlace },
            pan = new Sprite("GoldPan", 430, 430) { Y = 530 },
            new Ribbon(560, 130, Skin.Yellow, "Gold.Title") { Y = 860, Tail = 56 },
            GoldCollectionRules.Button(new(-476, 884)),
            new CloseButton { Name = "Close", Position = new(476, 884), Clicked = HideSelf },
            clockBar = new ClockBar(62) { Position = new(360, 730) },
            scrollArea = new ScrollArea { Size = new(1000, 1130), Y = -385, ContentPaddingTop = 50, ContentPaddingBottom = 20 },
            bar = new StageBar { Y = 228, Scale = 1.28f },
            itemPromptBox,
            textPromptBox,
            new PressWatcher(itemPromptBox.HidePromptBox),
            new PressWatcher(textPromptBox.HidePromptBox),
        ];
        // The X of 270 matches StageBar.PrizePlace, and as a child of the bar the button shares
        // its scale. Move one and the other must follow, or taps miss the prize.
        bar.Add(new DelayButton { Name = "Prize", X = 270, Size = new(160), Clicked = OnChestButtonClick });
    }

    protected override Node Body => pan;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        clockBar.Active = !Gold.EndTime.HasPassed();
        clockBar.CountdownOver = () => clockBar.Active = false;
        if (clockBar.Active) clockBar.StartCountdown(Gold.EndTime);
        bar.Active = Gold.CurrentTask != null;
        if (Gold.CurrentTask is { } task) bar.ShowStage(task, Gold.GoldInStage);
        Gold.MarkSeen();

        var stages = Gold.DataTable.GoldCollectionStages;
        // Added in reverse, so the first row holds the last stage.
        foreach (var stage in Enumerable.Reverse(stages)) scrollArea.AddColumnLast(new GoldCollectionScrollColumn(stage, Explain));
        // Rows count down against the stages: with 20 stages and index 5, row 15 holds the fifth
        // stage. Index 0 is taken as 1 and gives row 19, the first stage; an index beyond the
        // count stops at row 0.
        scrollArea.OnInit(Math.Max(0, stages.Count - Math.Max(1, Gold.CurrentIndex)));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        scrollArea.OnReset();
        clockBar.OnReset();
        base.OnReset();
    }

    void OnChestButtonClick()
    {
        if (Gold.DataTable.GetStageTaskByIndex(Gold.CurrentIndex) is { } stage) Explain(stage, bar.Prize.CanvasPosition);
    }

    /// <summary>A chest tells what it holds; any other stage that lies ahead, why it is locked.</summary>
    void Explain(GoldCollectionStage stage, Vector2 place)
    {
        // Y grows upwards here. The bar at 228 lies above the list's centre at -385, so its prompt
        // opens downwards.
        var side = place.Y > scrollArea.Y ? PromptBoxShowDirection.Down : PromptBoxShowDirection.Up;
        // Tested before the lock, so that a chest ahead still shows its contents. A stage with a
        // single reward that is already reached shows nothing.
        if (stage.RewardTypeList.Count > 1)
        {
            itemPromptBox.Init(stage.RewardTypeList, stage.RewardNumList);
            itemPromptBox.ShowPromptBox(side, place);
        }
        else if (stage.Index > Gold.CurrentIndex) textPromptBox.ShowPromptBox(side, place);
    }
}
