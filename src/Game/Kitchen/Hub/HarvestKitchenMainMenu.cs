/*
 * Shows the current dish on the left page of the book, its ingredients and the praise on the
 * right, and the row of chests below. ShowStage fills the book from the manager's current task.
 * When a dish is paid, ShowPaid plays the reward, lets PayPrizes open every chest that is due, and
 * only then turns to the next dish. The manager holds all progress; this menu reads it again after
 * each step. One prompt box serves both the dish and the chests.
 */
using System.Collections;

namespace Velmora.Game.Kitchen;

/// <summary>Bruno's cookbook, open at the dish that is being learnt, above the chests that the dishes' keys open.</summary>
public sealed class HarvestKitchenMainMenu : KitchenHub
{
    const float GreetingSeconds = 2, PromptSeconds = 3, BookY = -20, DishSize = 340;

    /// <summary>Where the reward panel presents the dish.</summary>
    static readonly Vector2 PanelDish = new(0, 290);

    readonly HostFigure host;
    readonly DelayButton dishButton, recipesButton;
    readonly Sprite dish, allLearnt;
    readonly RichTextLocalize dishName;
    readonly RichText pageNumber;
    readonly Row ingredients;
    readonly HarvestKitchenStageArea stageArea;
    readonly ItemPromptBox promptBox;

    public HarvestKitchenMainMenu() : base(HarvestKitchenManager.Instance, praiseWidth: 400)
    {
        Speech.Position = new(190, 330);
        Furnish(
        [
            host = new HostFigure(Kind) { Position = new(-270, 235), Scale = 0.8f },
            new Sprite("HarvestKitchenCommon[Book]") { Y = BookY },
            dishButton = new DelayButton
            {
                Name = "Dish", Position = new(-238, BookY + 5), Size = new(DishSize, DishSize), Clicked = ShowDishRewards,
                Children = [dish = new Sprite(FoodPainters.DishKey(1), DishSize, DishSize)],
            },
            pageNumber = new RichText(TextLook.Plain(Palette.Bronze), 40) { Position = new(-238, BookY - 185) },
            dishName = new RichTextLocalize("", TextLook.Plain(Palette.ReadingText), 60)
            {
                Position = new(240, BookY + 160), Size = new(380, 140),
            },
            ingredients = new Row { Position = new(240, BookY + 20), Spacing = 4 },
            recipesButton = new DelayButton
            {
                Name = "Recipes", Position = new(240, BookY - 120), Size = Praise.Size,
                Children = [Praise, new Badge("i", 58, Skin.Blue) { Position = new(182, 36) }],
                Clicked = () => GameManager.UI.ShowUIForm(nameof(HarvestKitchenRewardListMenu)),
            },
            allLearnt = new Sprite("Sign[Tick]", 130, 130) { Position = new(240, BookY - 120) },
            stageArea = new HarvestKitchenStageArea(ShowPrompt) { Y = -490 },
            KitchenEffects.Air(Kind, 0),
        ]);
        // Added after the rest of the furniture, to lie above it.
        promptBox = Add(new ItemPromptBox { CenterOffset = 130 });
    }

    protected override bool IsOver => Harvest.CheckActivityCanEnd();

    static HarvestKitchenManager Harvest => HarvestKitchenManager.Instance;

    public static string DishTerm(int id) => $"HarvestKitchen.Dish{id}";

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        host.Pose("idle");
        // Zero seconds puts the chests in place at once, without a slide.
        stageArea.Show(seconds: 0);
        // OnReset takes this off again. The input belongs to the stage, so a handler left behind
        // would go on calling a closed menu, and a second opening would add another.
        Stage.Current.Input.AnyPress += HidePrompt;
    }

    public override void OnReset()
    {
        Stage.Current.Input.AnyPress -= HidePrompt;
        promptBox.HidePromptBox();
        base.OnReset();
    }

    /// <summary>Past the last dish the book stays open there.</summary>
    protected override void ShowStage(int praise)
    {
        base.ShowStage(praise);
        (recipesButton.Active, allLearnt.Active) = (Praise.Active, !Praise.Active);
        var id = (Manager.GetCurrentTaskDatas() ?? Manager.Tasks[^1]).ID;
        (dish.Key, dishName.Term, pageNumber.Text) = (FoodPainters.DishKey(id), DishTerm(id), $"{id}/{Manager.Tasks.Count}");
        // ShowStage runs again for each new dish, so the last one's ingredients have to go first.
        ingredients.DestroyChildren();
        foreach (var food in Harvest.IngredientsOf(id)) ingredients.Add(new Sprite(Kind.Icon(food), 92, 92));
        dish.Scale = 0;
        dish.ScaleTo(1, 0.25f).SetEase(Ease.OutBack);
    }

    protected override void Greet(HubEntry entry, float delay)
    {
        var term = entry switch
        {
            HubEntry.Win => Manager.IsStageDue ? "HarvestKitchen.DialogUnlockNewDish" : "HarvestKitchen.DialogWin",
            HubEntry.Loss => "HarvestKitchen.DialogLose",
            _ => SmallTalk(),
        };
        // SmallTalk is passed as a method, not as a term, so that the bubble draws a new line
        // after each pause.
        Speech.Greet(term, delay, GreetingSeconds, SmallTalk);

        // The upper bound is exclusive: 1 to 4.
        static string SmallTalk() => $"HarvestKitchen.Dialog{Random.Next(1, 5)}";
    }

    /// <summary>
    /// The book must keep the old dish until the rewards are through, because the flying copy and
    /// the panel both take their picture from dish.Key. ShowStage(0) near the end swaps it.
    /// </summary>
    protected override IEnumerator ShowPaid(DTKitchenTaskDatas task)
    {
        promptBox.HidePromptBox();
        yield return Wait.Seconds(0.4f);
        // A copy does the flying in the Air layer while the dish in the book shrinks to nothing at
        // the same spot, so it looks as if the dish itself leaves the page.
        var leaping = Air.Add(new Sprite(dish.Key, DishSize, DishSize));
        (leaping.CanvasPosition, dish.Scale) = (dish.CanvasPosition, 0);
        // The ratio of the two sizes lets the copy arrive as large as the panel draws the dish.
        leaping.ScaleTo(HarvestKitchenNewDishRewardPanel.DishSize / DishSize, 0.4f).SetEase(Ease.InOutQuad);
        yield return leaping.JumpTo(PanelDish, 200, 0.55f).SetEase(Ease.InOutQuad);
        // Isn't waited for: the copy shrinks away while the panel opens.
        leaping.ScaleTo(0, 0.2f).OnComplete(leaping.Destroy);
        yield return ShowRewards<HarvestKitchenNewDishRewardPanel>(RewardPanelType.HarvestKitchenNewDishRewardPanel, panel =>
        {
            panel.SetDish(dish.Key, DishTerm(task.ID));
            // Both are asked for when a key flies, not now. With all chests open there is no
            // current one, and they give null or do nothing.
            panel.Area.KeySpot = () => stageArea.CurrentChest?.Keyhole;
            panel.Area.KeyLanded = () => stageArea.CurrentChest?.ShowIncreaseProgressAnim();
        });
        yield return PayPrizes();
        ShowStage(0);
        yield return Wait.Seconds(0.25f);
        // If the next dish can already be paid, the prompt would only be in the way. After the
        // last dish there is no task, and the call does nothing.
        if (!Manager.IsStageDue) ShowDishRewards();
    }

    /// <summary>
    /// Asks again after each chest, since paying one moves on to the next, which may be due as
    /// well.
    /// </summary>
    protected override IEnumerator PayPrizes()
    {
        while (Harvest.IsChestDue) yield return OpenChest(stageArea.CurrentChest!);
    }

    IEnumerator OpenChest(HarvestKitchenStageChest chest)
    {
        // Pays before any of the show, so the rewards are queued even if it is cut short. From
        // here on stageArea.CurrentChest is already the next chest, which is why this one comes in
        // as a parameter.
        Harvest.PayChest();
        Kind.Vibrate(EVibatorType.Medium);
        yield return Wait.Seconds(0.2f);
        chest.Celebrate();
        yield return Wait.Seconds(0.5f);
        yield return ShowRewards<HarvestKitchenChestRewardPanel>(
            RewardPanelType.HarvestKitchenChestRewardPanel, panel => panel.ChestId = chest.Data.ID, collected: chest.ShowOpen);
        // Only now does the room go over to the next chest; the paid one kept its width and glow
        // until its rewards were collected.
        stageArea.Show(seconds: 0.4f);
        Kind.Vibrate(EVibatorType.Medium);
        yield return Wait.Seconds(0.6f);
        if (Harvest.CurrentChest == null) GameManager.UI.ShowUIForm(nameof(HarvestKitchenCompleteMenu));
    }

    void ShowDishRewards()
    {
        if (Manager.GetCurrentTaskDatas() is { } task) ShowPrompt(task, dishButton);
    }

    /// <summary>
    /// Dishes and chests are both a KitchenReward, so either can be shown; the box opens above the
    /// node that was tapped.
    /// </summary>
    void ShowPrompt(KitchenReward reward, Node beside)
    {
        promptBox.Init(reward.RewardsList, reward.RewardsNumList);
        promptBox.ShowPromptBox(PromptBoxShowDirection.Up, beside.CanvasPosition, PromptSeconds);
    }

    void HidePrompt(Pointer pointer) => promptBox.HidePromptBox();
}
