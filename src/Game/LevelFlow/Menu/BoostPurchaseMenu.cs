/*
 * Sells one pack of a booster for coins and then has the open LevelPlayMenu select it. OnInit
 * takes the booster and fills the window, pictures, price and banner to match; Buy either pays and
 * shows the reward, or opens the shop. Choose is the callback of both the coin purchase and the
 * banner.
 */
using Velmora.Game.Shop;

namespace Velmora.Game.LevelFlow;

/// <summary>Sells three of a booster, its user data. They fly to their place in the menu before a level, and are chosen there.</summary>
public sealed class BoostPurchaseMenu : LevelPopup
{
    readonly Backdrop backdrop;
    readonly PopupWindow window;
    readonly Sprite[] pieces = [Piece(-175, -14, 14), Piece(175, -14, -14), Piece(0, 14, 0)];
    readonly RichTextLocalize text;
    readonly PriceButton buy;
    readonly PurchaseBanner banner;
    TotalItemData boost = TotalItemData.Prop_AddOneStep;

    public BoostPurchaseMenu() => Children =
    [
        backdrop = new Backdrop { Clicked = HideSelf },
        window = new PopupWindow(940, 960, "Game.Extra Slot")
        {
            Y = 150, Closed = HideSelf,
            Children =
            [
                new Well(780, 380)
                {
                    Y = 160,
                    Children =
                    [
                        new Sprite("Sign[Glow]", 460, 380), .. pieces, new Badge($"x{PropPack.Count}", 96) { Position = new(290, -120) },
                    ],
                },
                text = new RichTextLocalize("", TextLooks.Reading, 50) { Y = -105, Size = new(760, 130), Reading = true },
                buy = new PriceButton("Common.Buy") { Name = "Buy", Y = -300, Clicked = Buy },
                banner = new PurchaseBanner { Y = -690 },
            ],
        },
        new OwnedCoins { CoversMapBar = true },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // User data that is null or of another type leaves the field as it was, which at first is
        // Prop_AddOneStep.
        boost = userData as TotalItemData ?? boost; // shown anew after a sign-in, it keeps its booster
        var pack = PropPack.Of(boost);
        backdrop.HidesFoot = GameManager.Scene.SceneType == SceneType.Map;
        (window.Ribbon!.Text, text.Term, buy.Price) = (pack.Name, pack.Text, pack.Price);
        // The pieces get their picture here, since the booster isn't known when they are made.
        foreach (var piece in pieces) piece.Key = boost.PictureKey();
        banner.Init(boost.TotalItemType, HideSelf, Choose);
        base.OnInit(group, completeAction, userData);
    }

    static Sprite Piece(float x, float y, float turn) => new("Sign[Glow]", 250, 250) { Position = new(x, y), Rotation = turn };

    void Buy()
    {
        var (player, rewards) = (GameManager.PlayerData, RewardManager.Instance);
        HideSelf();
        // The answer decides everything after it: on false no reward is queued, the failure is
        // recorded and the shop opens in place of this popup.
        if (!player.UseItem(TotalItemData.Coin, buy.Price))
        {
            GameManager.Firebase.RecordMessageByEvent("Level_Booster_Purchase_Fail", ("Level", player.NowLevel));
            GameManager.Purchase.OpenShop();
            return;
        }
        // Queued first, so that ShowNeedGetRewards below has it to present. The count is the same
        // PropPack.Count that the badge shows.
        rewards.AddNeedGetReward(boost, PropPack.Count);
        GameManager.Firebase.RecordMessageByEvent("Level_Booster_Purchase", ("Level", player.NowLevel), ("boosterID", boost.ID));
        rewards.RewardArea.GetRewardWorldPositionFunc = _ => new(0, 0.23f);
        // Choose is handed over rather than called here, which leaves the moment of selecting to
        // the reward display.
        rewards.ShowNeedGetRewards(RewardPanelType.TransparentRewardPanel, autoGetReward: true, Choose);
    }

    /// <summary>
    /// Without an open LevelPlayMenu nothing is selected, and the call ends quietly.
    /// </summary>
    void Choose() => GameManager.UI.GetUIForm<LevelPlayMenu>()?.SelectTargetBooster(boost.TotalItemType);
}
