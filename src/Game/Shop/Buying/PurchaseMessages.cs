/*
 * Builds small popups that tell the player how a purchase went. The base constructor lays out the
 * whole window from a title, a picture and a text, and keeps the two parts that a subclass may
 * change later. The backdrop, the window's close action and OK all just hide the popup.
 */
namespace Velmora.Game.Shop;

/// <summary>A picture, a few words about a purchase, and OK.</summary>
public abstract class PurchaseMessage : PopupMenuForm
{
    protected PurchaseMessage(string title, string picture, string text) => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new PopupWindow(860, 880, title, Velvet.Normal)
        {
            Closed = HideSelf,
            Children =
            [
                new Well(720, 300) { Y = 165 },
                new Sprite("Sign[Glow]", 380, 380) { Y = 165 },
                Picture = new Sprite(picture, 230, 230) { Y = 165 },
                Words = new RichTextLocalize(text, TextLooks.Reading, 48) { Y = -95, Size = new(700, 180), Reading = true },
                new CandyButton(440, 160, Skin.Green, "Common.OK") { Name = "OK", Y = -285, Clicked = HideSelf },
            ],
        },
    ];

    /// <summary>
    /// Set while the constructor builds Children, so it is ready by the time OnInit runs.
    /// </summary>
    protected Sprite Picture { get; }

    protected RichTextLocalize Words { get; }
}

/// <summary>A purchase couldn't begin: there is no connection, or the store doesn't answer.</summary>
public sealed class PurchaseCancelMenu() : PurchaseMessage("Shop.Not bought", "Things[shopping-cart]", "Shop.Store unavailable")
{
    /// <summary>
    /// The reason is chosen anew at each opening, because the connection may have changed since the
    /// last one; the constructor's values are only a start.
    /// </summary>
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (Picture.Key, Words.Term) = GameManager.Purchase.CheckInternetReachable
            ? ("Things[shopping-cart]", "Shop.Store unavailable")
            : ("Things[satellite-antenna]", "Shop.Offline");
        base.OnInit(group, completeAction, userData);
    }
}

/// <summary>The adverts are gone.</summary>
public sealed class RemovePopupAdsBuySuccessMenu() : PurchaseMessage("Shop.Thank you", "Shop[NoAds]", "Shop.Ads removed");
