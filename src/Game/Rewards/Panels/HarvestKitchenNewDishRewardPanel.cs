using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>
/// Presents the dish that the harvest kitchen has just learnt, over what it pays. The kitchen names the dish and the chest's
/// keyhole when the panel is made, and has just brought the dish to its place: it stands there from the first frame.
/// </summary>
public sealed class HarvestKitchenNewDishRewardPanel : RewardPanel
{
    public const float DishSize = 380;

    const float DishY = 290;

    readonly Node dishRoot;
    readonly Sprite plate, dish;
    readonly RichTextLocalize dishNameText;
    readonly Ribbon rewardText;

    public HarvestKitchenNewDishRewardPanel()
    {
        Active = false;
        titleText.Term = "Reward.New dish";
        titleText.Y = 720;
        light.Y = DishY;
        tipText.Y = -790;
        dishRoot = Add(new Node
        {
            Y = DishY,
            Children =
            [
                plate = new Sprite("Reward[Plate]") { Y = -130 },
                dish = new Sprite("Things[shallow-pan-of-food]", DishSize, DishSize),
            ],
        });
        dishNameText = Add(new RichTextLocalize("", Skin.Yellow.Text, 84) { Y = -20, Size = new(920, 110) });
        rewardText = Add(new Ribbon(440, 96, Skin.Pink, "Common.Rewards") { Y = -190 });
        Area = Add(new HarvestKitchenNewDishRewardArea { Y = -450 });
    }

    public HarvestKitchenNewDishRewardArea Area { get; }

    public override RewardArea CustomRewardArea => Area;

    public void SetDish(string pictureKey, string nameTerm) => (dish.Key, dishNameText.Term) = (pictureKey, nameTerm);

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowBackdrop();
        dishRoot.Active = true;
        PopIn(plate);
        PopIn(titleText, 0.1f);
        PopIn(dishNameText, 0.1f);
        PopIn(rewardText, 0.3f);
        RewardEffects.Fountain(this, dishRoot.Position);
        After(0.5f, () => ShowItems(rewardArea, onShowComplete));
    }

    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        foreach (var part in (Node[])[dishRoot, dishNameText, rewardText]) PopOut(part, atOnce: true);
        base.OnHide(quickHide, onHideComplete);
    }

    public override void OnReset()
    {
        base.OnReset();
        Active = false;
    }
}

/// <summary>Holds the kitchen's key back until the other rewards have landed.</summary>
public sealed class HarvestKitchenNewDishRewardArea : RewardArea
{
    /// <summary>The keyhole of the chest that is being filled; null while there is none.</summary>
    public Func<Node?>? KeySpot { get; set; }

    /// <summary>The key has turned: the chest shows its progress.</summary>
    public Action? KeyLanded { get; set; }

    public override Vector2 GetRewardLocalPosition(int index) =>
        Rewards.Count == 4 ? new(260 * index - 390, 0) : base.GetRewardLocalPosition(index);

    protected override FlyReward MakeFlyReward(TotalItemData item) =>
        item == TotalItemData.KitchenKey
            ? new HarvestKitchenKeyFlyReward(() => KeySpot?.Invoke(), () => KeyLanded?.Invoke())
            : base.MakeFlyReward(item);

    protected override IEnumerator WaitForTurnOf(FlyReward reward)
    {
        yield return base.WaitForTurnOf(reward);
        if (reward is not HarvestKitchenKeyFlyReward) yield break;
        var longest = Rewards.TakeWhile(earlier => earlier != reward).Select(LengthOfFlight).DefaultIfEmpty().Max();
        if (longest > 0) yield return Wait.Seconds(longest);
    }

    protected override float PauseAfter(FlyReward reward) => 0.1f;

    static float LengthOfFlight(FlyReward reward) => reward switch { CoinFlyReward => 2, LifeFlyReward => 0.85f, _ => 0.45f };
}
