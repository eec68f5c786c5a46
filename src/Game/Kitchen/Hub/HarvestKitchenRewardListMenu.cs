/*
 * Lists the dishes in a scrolling window, one row each, from the last down to the first, and opens
 * it at the current one. OnInit builds the columns from the manager's tasks, and each DishColumn
 * hands its task to a DishRow, which draws it as learnt, current or locked. A tap on a row with
 * many rewards goes back through ShowRewards to the menu's single prompt box. OnReset clears the
 * list and stops the clock, so that the next OnInit starts afresh.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Kitchen;

/// <summary>Every dish of the cookbook with what it pays, the last at the top.</summary>
public sealed class HarvestKitchenRewardListMenu : KitchenPopup
{
    const float RowHeight = 235, PromptSeconds = 2;

    /// <summary>With more rewards, a dish's row shows a chest that lists them.</summary>
    const int MostLoose = 2;

    readonly ScrollArea list;
    readonly ClockBar clockBar;
    readonly ItemPromptBox promptBox = new() { CenterOffset = 70 };

    public HarvestKitchenRewardListMenu() : base(HarvestKitchenManager.Instance)
    {
        var window = Window(1560, "Common.Rewards");
        window.Closed = OnClose;
        // The prompt box follows the window so that it lies above it, and the watcher closes it.
        Children = [new Backdrop { Clicked = OnClose }, window, promptBox, new PressWatcher(promptBox.HidePromptBox)];
        clockBar = window.Add(new ClockBar(60) { Y = 640 });
        list = window.Add(new ScrollArea { Size = new(880, 1320), Y = -72, Radius = 30 });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        foreach (var task in Manager.Tasks.Reverse()) list.AddColumnLast(new DishColumn(task, Manager.Model.TaskId, ShowRewards));
        // Turns the id into a place in the reversed list: of 30 dishes, dish 1 is at 29 and dish
        // 30 at 0. With all learnt the id is 31, which would give -1, hence the Max. This counts
        // on ids that run from 1 without gaps.
        list.OnInit(currentIndex: Math.Max(Manager.Tasks.Count - Manager.Model.TaskId, 0));
        clockBar.StartCountdown(Manager.EndTime);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        list.OnReset();
        clockBar.OnReset();
        promptBox.HidePromptBox();
        base.OnReset();
    }

    void ShowRewards(DTKitchenTaskDatas task, Node chest)
    {
        promptBox.Init(task.RewardsList, task.RewardsNumList);
        promptBox.ShowPromptBox(PromptBoxShowDirection.Up, chest.CanvasPosition, PromptSeconds);
    }

    /// <param name="chestTapped">Shows what the chest of a dish holds, above it.</param>
    sealed class DishColumn(DTKitchenTaskDatas task, int currentId, Action<DTKitchenTaskDatas, Node> chestTapped)
        : ScrollColumn<DishRow>(RowHeight)
    {
        protected override void Show(DishRow row) => row.Fill(task, currentId, chestTapped);
    }

    /// <summary>
    /// Fill sets every part for the given task, on or off, so that nothing is left of a dish shown
    /// before.
    /// </summary>
    sealed class DishRow : DelayButton
    {
        readonly Card card;
        readonly Sprite dish, tick, padlock;
        readonly Shape toNext;
        readonly RichTextLocalize name;
        readonly Row rewards;
        readonly Node chest;

        public DishRow()
        {
            (Size, BtnAnimType) = (new(830, RowHeight - 22), BtnAnimType.None);
            Children =
            [
                toNext = new Shape(24, 26, Palette.Bronze) { Position = new(-295, RowHeight / 2) },
                card = new Card(Width, Height),
                dish = new Sprite(FoodPainters.DishKey(1), 180, 180) { Position = new(-295, 4) },
                name = new RichTextLocalize("", TextLook.Plain(Palette.ReadingText), 48) { Position = new(100, 66), Size = new(560, 60) },
                rewards = new Row { Position = new(100, -24), Spacing = 40 },
                chest = new ChestFigure(HarvestKitchenChestRewardPanel.CrateOf(2)) { Position = new(100, -18), Scale = 0.28f },
                tick = new Sprite("Sign[Tick]", 104, 104) { Position = new(100, -24) },
                padlock = new Sprite("Sign[Lock]", 76, 76) { Position = new(-225, -52) },
            ];
        }

        public void Fill(DTKitchenTaskDatas task, int currentId, Action<DTKitchenTaskDatas, Node> chestTapped)
        {
            (Name, dish.Key, name.Term) = ($"Dish{task.ID}", FoodPainters.DishKey(task.ID), HarvestKitchenMainMenu.DishTerm(task.ID));
            card.Lit = task.ID == currentId;
            // The last dish has no row above it to lead to.
            toNext.Active = task.ID < HarvestKitchenManager.Instance.Tasks.Count;
            // With 5 as the current id, dish 4 has a tick, 5 a lit card and 6 a padlock over a
            // greyed picture.
            tick.Active = task.ID < currentId;
            padlock.Active = task.ID > currentId;
            dish.Gray = padlock.Active ? 0.85f : 0;
            var fillsChest = task.RewardsList.Count > MostLoose;
            // The tick takes the same place as the chest, so a learnt dish shows only the tick.
            chest.Active = fillsChest && !tick.Active;
            // A locked row rattles and still shows what its chest holds. A learnt one lists it
            // too, above the spot of the hidden chest.
            Clicked = () =>
            {
                if (padlock.Active) padlock.Rattle();
                if (fillsChest) chestTapped(task, chest);
            };
            // Goes before the return, or a row that now shows a tick or chest would keep the slots
            // of its last dish.
            rewards.DestroyChildren();
            if (tick.Active || chest.Active) return;
            foreach (var (item, count) in task.RewardsList.Zip(task.RewardsNumList))
                rewards.Add(new PromptItemSlot(120)).OnInit(item, count);
        }
    }
}
