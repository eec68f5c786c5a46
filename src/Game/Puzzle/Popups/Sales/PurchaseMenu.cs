/*
 * Sells a pack of one prop for coins in the middle of a level. OnInit takes the prop from userData
 * and fills the window from its PropPack, including the price that Buy later charges. Buy takes
 * the coins, queues the reward, closes the menu and has RewardManager hand the reward over, with
 * OnBought as the callback. Subclasses override OnBought to add what follows a purchase.
 */
namespace Velmora.Game.Puzzle;

/// <summary>Sells three of a helper for coins.</summary>
public abstract class PurchaseMenu : LevelPopup
{
    readonly PopupWindow window;
    readonly Sprite picture;
    readonly RichTextLocalize text;
    readonly PriceButton buy;

    protected PurchaseMenu()
    {
        Children =
        [
            new Backdrop { Clicked = HideSelf },
            window = new PopupWindow(840, 940, "Shop.Glove")
            {
                Closed = HideSelf,
                Children =
                [
                    new Well(700, 380) { Y = 160 },
                    new Sprite("Sign[Glow]", 420, 420) { Y = 160 },
                    picture = new Sprite("Sign[Glow]", 270, 270)
                    {
                        Y = 168, Children = [new Badge($"×{PropPack.Count}", 92) { Position = new(122, 98) }],
                    },
                    text = new RichTextLocalize("", TextLooks.Reading, 48) { Y = -100, Size = new(680, 130), Reading = true },
                    buy = new PriceButton("Common.Buy") { Name = "Buy", Y = -292 },
                ],
            },
            new OwnedCoins(),
        ];
        buy.Clicked = Buy;
    }

    /// <summary>
    /// Set anew by OnInit on each opening and kept after the menu hides, so OnBought can still read
    /// which prop was sold.
    /// </summary>
    protected TotalItemData Item { get; private set; } = TotalItemData.Prop_AddOneStep;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Item = (TotalItemData)userData!;
        var pack = PropPack.Of(Item);
        // Replaces the title from the constructor, which is the same for each prop.
        window.Ribbon!.Text = pack.Name;
        picture.Key = EngineUtility.GetSpriteKey(EngineUtility.GetRewardSpriteKey(Item, PropPack.Count));
        text.Term = pack.Text;
        // Buy charges this very value, so the player pays what the button shows.
        buy.Price = pack.Price;
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>The pack is the player's.</summary>
    protected virtual void OnBought() { }

    void Buy()
    {
        var player = GameManager.PlayerData;
        // UseItem checks and pays in one step. When it returns false, the failure is recorded, a
        // hint appears and the menu stays open.
        if (!player.UseItem(TotalItemData.Coin, buy.Price, true))
        {
            GameManager.Firebase.RecordMessageByEvent("Level_Prop_Purchase_Fail", ("Level", player.NowLevel));
            GameManager.Firebase.RecordCoinNotEnough(2, player.NowLevel);
            GameManager.UI.ShowWeakHint("Shop.Not enough coins");
            return;
        }
        // Has to be queued before ShowNeedGetRewards below, which presents what is waiting. The
        // count is the one on the badge.
        RewardManager.Instance.AddNeedGetReward(Item, PropPack.Count);
        GameManager.Firebase.RecordMessageByEvent("Level_Prop_Purchase", ("Level", player.NowLevel), ("PropID", Item.ID));
        HideSelf();
        // OnBought is passed on, not called here, so that it follows the handing over of the
        // reward.
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, OnBought);
    }
}

/// <summary>For a prop that has run out in the middle of a level: who buys it wants to use it.</summary>
public sealed class SkillPropPurchaseMenu : PurchaseMenu
{
    /// <summary>
    /// Only announces the wish with the prop attached; using it is left to whoever listens for the
    /// event.
    /// </summary>
    protected override void OnBought() => GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.AutoUsePropSkill, Item));
}
