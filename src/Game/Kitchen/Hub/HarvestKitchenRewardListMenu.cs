namespace Velmora.Game.Kitchen;

/// <summary>Every dish of the cookbook with what it pays, the last at the top.</summary>
public sealed class HarvestKitchenRewardListMenu : KitchenPopup
{
    const float RowHeight = 235;

    readonly ScrollArea list;
    readonly ClockBar clockBar;

    public HarvestKitchenRewardListMenu() : base(HarvestKitchenManager.Instance)
    {
        var window = Window(1560, "Common.Rewards");
        window.Closed = OnClose;
        Children = [new Backdrop { Clicked = OnClose }, window];
        clockBar = window.Add(new ClockBar(60) { Y = 640 });
        list = window.Add(new ScrollArea { Size = new(880, 1320), Y = -72, Radius = 30 });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        foreach (var task in Manager.Tasks.Reverse()) list.AddColumnLast(new DishColumn(task, Manager.Model.TaskId));
        list.OnInit(currentIndex: Math.Max(Manager.Tasks.Count - Manager.Model.TaskId, 0));
        clockBar.StartCountdown(Manager.EndTime);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        list.OnReset();
        clockBar.OnReset();
        base.OnReset();
    }

    sealed class DishColumn(DTKitchenTaskDatas task, int currentId) : ScrollColumn<DishRow>(RowHeight)
    {
        protected override void Show(DishRow row) => row.Fill(task, currentId);
    }

    sealed class DishRow : DelayButton
    {
        readonly Card card;
        readonly Sprite dish, tick, padlock;
        readonly RichTextLocalize name;
        readonly Row rewards;

        public DishRow()
        {
            (Size, BtnAnimType, Clicked) = (new(830, RowHeight - 22), BtnAnimType.None, RattleLock);
            Children =
            [
                card = new Card(Width, Height),
                dish = new Sprite(FoodPainters.DishKey(1), 180, 180) { Position = new(-295, 4) },
                name = new RichTextLocalize("", TextLook.Plain(Palette.ReadingText), 48) { Position = new(100, 66), Size = new(560, 60) },
                rewards = new Row { Position = new(100, -24), Spacing = 40 },
                tick = new Sprite("Sign[Tick]", 104, 104) { Position = new(100, -24) },
                padlock = new Sprite("Sign[Lock]", 76, 76) { Position = new(-225, -52) },
            ];
        }

        public void Fill(DTKitchenTaskDatas task, int currentId)
        {
            (dish.Key, name.Term) = (FoodPainters.DishKey(task.ID), HarvestKitchenMainMenu.DishTerm(task.ID));
            card.Lit = task.ID == currentId;
            tick.Active = task.ID < currentId;
            padlock.Active = task.ID > currentId;
            dish.Gray = padlock.Active ? 0.85f : 0;
            rewards.DestroyChildren();
            if (tick.Active) return;
            foreach (var (item, count) in task.RewardsList.Zip(task.RewardsNumList))
                rewards.Add(new PromptItemSlot(120)).OnInit(item, count);
        }

        void RattleLock() => padlock.Rattle();
    }
}
