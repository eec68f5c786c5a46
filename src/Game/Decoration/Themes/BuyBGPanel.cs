/*
 * Previews the background whose row OnInit receives, and sells it. Buy leaves the purchase to
 * ThemeRules: success hides the panel, while a refusal is recorded as a lack of coins and opens
 * the shop without hiding the panel.
 */
namespace Velmora.Game.Decoration;

/// <summary>
/// A background that is for sale, over the whole screen as it would be, with its price. It is given the background's row.
/// </summary>
public sealed class BuyBGPanel : PopupMenuForm
{
    readonly Sprite picture;
    readonly Ribbon title;
    readonly PriceButton buyBtn;
    BGItemData data = new();

    public BuyBGPanel() => Children =
    [
        new Backdrop(),
        picture = new Sprite { Size = new(Stage.CanvasWidth, SceneFrame.Height) },
        title = new Ribbon(640, 128, Skin.Pink) { Anchor = Anchors.Bottom, Y = 410 },
        buyBtn = new PriceButton("Common.Buy") { Name = "Buy_Btn", Anchor = Anchors.Bottom, Y = 210, Clicked = Buy },
        new OwnedCoins { Position = OwnedCoins.PlaceOfSign },
        new CloseButton(112) { Name = "Back_Btn", Anchor = Anchors.Top, Position = new(456, -98), Clicked = HideSelf },
    ];

    protected override Node Body => buyBtn;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The whole row is needed, so a bare id throws just as null does.
        data = userData as BGItemData ?? throw new ArgumentException("BG ID is Null!");
        var large = PlayDataUtil.GetBigBgImageName(data.ID);
        // Without a large picture the small one is stretched over the same size.
        picture.Key = Pictures.Has(large) ? large : ThemeRules.SmallPicture(data.ID);
        // Never below 1: a form 1.2 times as high as the scene scales by 1.2, a lower one stays at
        // 1.
        picture.Scale = MathF.Max(1, Height / SceneFrame.Height);
        title.Text = "General." + data.ThemeName;
        buyBtn.Price = data.BGPrice;
        base.OnInit(group, completeAction, userData);
    }

    void Buy()
    {
        if (ThemeRules.TryBuyBackground(data))
        {
            HideSelf();
            return;
        }
        GameManager.Firebase.RecordCoinNotEnough(CoinWay.Theme, GameManager.PlayerData.NowLevel);
        GameManager.Purchase.OpenShop();
    }
}
