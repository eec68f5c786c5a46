/*
 * Sells a pack of one prop, handed over as user data, and then has the prop used. OnInit fills the
 * window and the banner from PropPack.Of. Both ways to buy end in DoPropSkill, which fires
 * AutoUsePropSkill with the prop. With too few coins the menu closes and the shop opens; unlike
 * the continue offer, it doesn't resume the purchase afterwards.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Shop;

/// <summary>Sells three of a prop that has run out in a level, for coins or with a small pack. Who buys it wants to use it.</summary>
public sealed class SkillPropPurchaseMenu : LevelPopup
{
    readonly PopupWindow window;
    readonly Sprite picture;
    readonly RichTextLocalize text;
    readonly PriceButton buy;
    readonly PurchaseBanner banner;
    TotalItemData prop = TotalItemData.Prop_Back;

    public SkillPropPurchaseMenu()
    {
        Children =
        [
            new Backdrop { Clicked = HideSelf },
            window = new PopupWindow(840, 940, "Shop.Glove")
            {
                Y = 150, Closed = HideSelf,
                Children =
                [
                    new Well(700, 380) { Y = 160 },
                    new Sprite("Sign[Glow]", 420, 420) { Y = 160 },
                    picture = new Sprite("Sign[Glow]", 270, 270)
                    {
                        Y = 168, Children = [new Badge($"x{PropPack.Count}", 92) { Position = new(122, 98) }],
                    },
                    text = new RichTextLocalize("", TextLooks.Reading, 48) { Y = -100, Size = new(680, 130), Reading = true },
                    buy = new PriceButton("Common.Buy") { Name = "Buy", Y = -292 },
                    banner = new PurchaseBanner { Y = -680 },
                ],
            },
            new OwnedCoins(),
        ];
        buy.Clicked = Buy;
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Kept in a field because Buy and DoPropSkill need it later. It must be an item that
        // PropPack.Of knows, or opening the menu throws.
        prop = (TotalItemData)userData!;
        var pack = PropPack.Of(prop);
        window.Ribbon!.Text = pack.Name;
        picture.Key = prop.PictureKey();
        text.Term = pack.Text;
        buy.Price = pack.Price;
        // The banner hides the menu on purchase and calls DoPropSkill after its rewards have been
        // shown.
        banner.Init(prop.TotalItemType, HideSelf, DoPropSkill);
        base.OnInit(group, completeAction, userData);
    }

    void Buy()
    {
        var (player, firebase) = (GameManager.PlayerData, GameManager.Firebase);
        // Hides the menu for both outcomes. The price and the prop are still read from it below.
        HideSelf();
        if (!player.UseItem(TotalItemData.Coin, buy.Price))
        {
            firebase.RecordMessageByEvent("Level_Prop_Purchase_Fail", ("Level", player.NowLevel));
            firebase.RecordCoinNotEnough(CoinWay.Prop, player.NowLevel);
            GameManager.Purchase.OpenShop(ShopSource.BuyProps);
            return;
        }
        // Queued before ShowNeedGetRewards, which handles the waiting rewards and gets DoPropSkill
        // as its callback.
        RewardManager.Instance.AddNeedGetReward(prop, PropPack.Count);
        firebase.RecordMessageByEvent("Level_Prop_Purchase", ("Level", player.NowLevel), ("PropID", prop.ID));
        if (ProcedureUtil.IsCalendarLevel)
            firebase.RecordMessageByEvent("DailyChallenge_Level_Prop_Purchase", ("DailyLevel", player.NowLevel));
        // Covers the screen while the reward is claimed without a panel. DoPropSkill takes the
        // mask down, so that callback has to run.
        GameManager.UI.ShowUIForm(nameof(GlobalMaskPanel));
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, DoPropSkill);
    }

    void DoPropSkill()
    {
        // The banner's path arrives here too, without having raised the mask. It goes before the
        // event, so that the prop isn't used beneath it.
        GameManager.UI.HideUIForm(nameof(GlobalMaskPanel));
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.AutoUsePropSkill, prop));
    }
}
