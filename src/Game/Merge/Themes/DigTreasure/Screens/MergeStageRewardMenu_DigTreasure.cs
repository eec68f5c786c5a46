/*
 * Lists the stages in a popup that is filled anew at each opening. OnInit adds the rows from the
 * last stage down, scrolls to the one in hand, and fills a second copy of the last stage that is
 * pinned over the list's upper end. ShowPin runs at each move and hides that copy while the list's
 * own top row is there to be seen.
 */
namespace Velmora.Game.Merge;

/// <summary>All stages, the last at the top and the one in hand in the middle. The last stays in sight wherever the list is.</summary>
public sealed class MergeStageRewardMenu_DigTreasure : MergePopup
{
    const float RowHeight = 200, ListHeight = 1200, ListY = -86;

    readonly ClockBar clock;
    readonly ScrollArea list;
    readonly MergeStageRewardColumn pinned;
    readonly Node pin;

    public MergeStageRewardMenu_DigTreasure(MergeLook look) : base(look, "DigMerge.Stages", 1500) => Hold(
        clock = new ClockBar(56) { Y = 584 },
        new Well(850, ListHeight + 16) { Y = ListY },
        list = new ScrollArea { Size = new(850, ListHeight), Y = ListY, Radius = 30 },
        pin = new Plaque(870, RowHeight + 24)
        {
            Name = "LastStage", Y = ListY + (ListHeight - RowHeight) / 2, BlocksTaps = false, Children = [pinned = new()],
        });

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        var stages = Activity.Tables.Stages.Reverse().ToList();
        list.OnReset();
        foreach (var stage in stages) list.AddColumnLast(new Entry(stage, Look));
        list.Moved = ShowPin;
        // The order is reversed, so with ids counting from 1, stage 3 of 10 has index 7. When all
        // are paid the number is 11, and Max holds the index at 0.
        list.OnInit(Math.Max(0, stages.Count - MineStages.Number));
        if (stages.Count > 0) pinned.Show(stages[0], Look);
        ShowPin();
        clock.CountTo(Activity);
    }

    public override void OnReset()
    {
        list.OnReset();
        clock.OnReset();
        base.OnReset();
    }

    /// <summary>
    /// The position is 1 at the top, so this is the distance scrolled from there. Ten rows leave
    /// 2000 - 1200 = 800 to scroll; at 0.9 that is 80, more than the 25 allowed, and the pin shows.
    /// A list that fits gives no positive distance and no pin.
    /// </summary>
    void ShowPin() => pin.Active = (1 - list.VerticalPosition) * (list.Count * RowHeight - ListHeight) > RowHeight / 8;

    sealed class Entry(DRMergeStageReward stage, MergeLook look) : ScrollColumn<MergeStageRewardColumn>(RowHeight)
    {
        protected override void Show(MergeStageRewardColumn row) => row.Show(stage, look);
    }
}

/// <summary>One stage: its number, its points, and what it pays or a tick.</summary>
sealed class MergeStageRewardColumn : Card
{
    readonly Badge number;
    readonly Sprite gems, tick;
    readonly SimpleSlider slider;
    readonly Row rewards;

    public MergeStageRewardColumn() : base(816, 180) => Children =
    [
        slider = new SimpleSlider(270, 54, Skin.Green) { X = -150, MinValue = 0.15f },
        gems = new Sprite { Size = new(130), Position = new(-330, 10) },
        number = new Badge("", 56, Skin.Blue) { Position = new(-330, -48) },
        rewards = new Row { X = 196 },
        tick = new Sprite("Sign[Tick]", 110, 110) { X = 196 },
    ];

    /// <summary>
    /// Sets the off states too, because the pinned row is filled again at each opening.
    /// </summary>
    public void Show(DRMergeStageReward stage, MergeLook look)
    {
        var (isPaid, isInHand) = (stage.Id < MineStages.Number, stage.Id == MineStages.Number);
        number.Count = stage.Id;
        gems.Key = look.Picture("Gems");
        Lit = isInHand;
        tick.Active = isPaid;
        slider.TotalNum = stage.TargetNum;
        // Points belong to the stage in hand alone; a paid one shows full and a later one empty.
        slider.CurrentNum = isPaid ? stage.TargetNum : isInHand ? MineStages.Points : 0;
        // A paid stage gets no items, which leaves the place to the tick at the same spot.
        var items = isPaid ? [] : stage.Rewards;
        EngineUtility.AddChild(rewards, () => new PromptItemSlot(130), items.Count, (i, slot) => slot.OnInit(items[i].type, items[i].num));
        rewards.ArrangeNow();
    }
}
