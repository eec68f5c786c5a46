/*
 * Offers a player more tickets by way of an ordinary level or a purchase. The constructor lays out
 * both offers; OnInit binds the buy button to the kitchen's pack and starts the clock that closes
 * the page at the end time. Both ways hide this page before they go on, and a purchase is
 * announced to the kitchen only through the reward panel's callback.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Game.Kitchen;

/// <summary>Two ways to more tickets: an ordinary level, or the kitchen's pack.</summary>
public abstract class GetMorePage : KitchenPopup
{
    readonly CommonBuyButton buyButton;
    readonly ClockBar clockBar;

    protected GetMorePage(KitchenManagerBase manager) : base(manager)
    {
        var window = Window(1260, "Kitchen.GetMore");
        window.Closed = OnClose;
        Children = [new Backdrop(), window];
        // Only the harvest kitchen shows the clock, though OnInit starts the countdown for either.
        clockBar = window.Add(new ClockBar(60) { Y = 485, Active = Kind.IsHarvest });
        window.Add(new Well(820, 450)
        {
            Y = 205,
            Children =
            [
                new Sprite(Kind.TicketPicture, 230, 230) { Position = new(-260, 85), Rotation = 8 },
                new RichTextLocalize(Kind.Term("RuleTickets"), TextLooks.Reading, 50)
                {
                    Position = new(120, 90), Size = new(500, 210), Reading = true,
                },
                new CandyButton(480, 150, Skin.Blue, "Common.Play") { Name = "PlayLevel", Y = -125, Clicked = PlayLevel },
            ],
        });
        // The goods are read from the same Kind.Pack that OnInit gives to the buy button, so what
        // is shown and what is sold can't drift apart.
        window.Add(new Card(820, 500, Skin.Yellow)
        {
            Y = -305, Lit = true,
            Children =
            [
                new Row { Y = 95, Spacing = 60, Children = [.. Package.Of(Kind.Pack).Select(Goods)] },
                buyButton = new CommonBuyButton(520, 160) { Y = -130 },
            ],
        });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        buyButton.Init(Kind.Pack, OnBought);
        clockBar.CountdownOver = OnClose; // tickets are worth nothing after the end
        // Started after CountdownOver is set, so that the handler is in place however soon the
        // time is up.
        clockBar.StartCountdown(Manager.EndTime);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        clockBar.OnReset();
        base.OnReset();
    }

    static Node Goods(ItemData item)
    {
        var slot = new ItemSlot(220);
        slot.OnInit(item.type, item.num);
        return slot;
    }

    void PlayLevel()
    {
        HideSelf();
        LevelPlayMenu.Open();
    }

    void OnBought()
    {
        Manager.Record("Pack_Buy");
        HideSelf();
        // KitchenBuyPackageComplete is told from the callback and not right here, so that
        // listeners, such as the entrance on the map, react after the goods have been shown.
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel, autoGetReward: false, () => Manager.Tell(CommonEventType.KitchenBuyPackageComplete));
    }
}

public sealed class KitchenGetMoreMenu() : GetMorePage(KitchenManager.Instance);

public sealed class HarvestKitchenGetMoreMenu() : GetMorePage(HarvestKitchenManager.Instance);
