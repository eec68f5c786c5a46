/*
 * Asks the player to confirm a purchase from the local store and hands back yes or no. Ask opens
 * the sheet with the product and the callback, and OnInit unpacks them and fills the layout that
 * the constructor built. Pay answers yes; every other way out ends in OnRelease, which answers no
 * if nothing was answered before. If the sheet can't be shown, Ask's fail action says no.
 */
namespace Velmora.Game.Shop;

/// <summary>
/// The local store's question, plain because it isn't the game that asks: what, at which price, and that nobody pays it.
/// </summary>
public sealed class StoreSheet : PopupMenuForm
{
    static readonly SKColor Slate = Palette.Hex("39344A");

    /// <summary>
    /// The sheet is 780 high, or 1130 when the promises need their room.
    /// </summary>
    const float SheetHeight = 780, RoomForPromises = 350;

    readonly Shape sheet;
    readonly Node head, promises, foot;
    readonly PackageDisplayArea contents;
    readonly Sprite noAds;
    readonly RichTextLocalize name;
    readonly FormerPrice price;
    /// <summary>
    /// Null once the answer is given, which is how a second one is held back.
    /// </summary>
    Action<bool>? answer;

    public StoreSheet() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        sheet = new Shape(960, SheetHeight, SKColors.White, Palette.Hex("EEF0F7"))
        {
            Radius = 44, TakesTaps = true,
            Children =
            [
                head = new Node
                {
                    Children =
                    [
                        new RichTextLocalize("Shop.Confirm", TextLook.Plain(Slate), 56) { Y = 300, Size = new(840, 80), Reading = true },
                        contents = new PackageDisplayArea(columns: 6, cell: 142) { Y = 150 },
                        noAds = new Sprite("Shop[NoAds]", 142, 142) { Position = new(-84, 112) },
                        name = new RichTextLocalize("", TextLook.Plain(Slate), 60) { Size = new(840, 80), Reading = true },
                    ],
                },
                promises = RemoveAdsMenu.Promises(40),
                foot = new Node
                {
                    Children =
                    [
                        price = new FormerPrice { Y = 24 },
                        new RichTextLocalize("Common.Free", TextLook.Plain(Skin.Green.Rim), 84) { Y = -50, Size = new(840, 90), Reading = true },
                        new RichTextLocalize("Shop.No money", TextLook.Plain(Slate), 42) { Y = -132, Size = new(840, 64), Reading = true },
                        new CandyButton(380, 140, Skin.Blue, "Common.Cancel") { Name = "Decline", Position = new(-215, -260), Clicked = HideSelf },
                        new CandyButton(380, 140, Skin.Green, "Shop.Buy") { Name = "Pay", Position = new(215, -260), Clicked = Pay },
                    ],
                },
            ],
        },
    ];

    /// <summary>For <see cref="LocalStore.Asker"/>. However the sheet goes away, the store gets one answer.</summary>
    public static void Ask(StoreProduct product, Action<bool> answer) =>
        GameManager.UI.ShowUIForm(nameof(StoreSheet), showFailAction: () => answer(false), userData: (product, answer));

    /// <summary>
    /// The user data must be the pair that Ask packs, or the cast throws.
    /// </summary>
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (var sold, answer) = ((StoreProduct, Action<bool>))userData!;
        // The store knows only its own id. The catalogue turns it into the enum's name, and a name
        // that the enum lacks throws here.
        var product = Enum.Parse<ProductNameType>(GameManager.DataTable.Get<DTProductID>().GetProductName(sold.Id)!);
        // PurchaseComponent records the order before it calls the store, so goods that depend on
        // the order, not only on the product, can be listed.
        var order = PurchaseModel.Instance.OrderOf(product);
        ItemData[] items = [.. Features.All.SelectMany(feature => feature.GoodsOf(order)), .. Package.Of(product)];
        contents.OnInit(items);
        // This must follow contents.OnInit: the look is put on the slots that exist at that
        // moment, and OnInit is what adds them.
        contents.SetFontPresetMaterial(TextLook.Outlined(Slate, Slate, SKColors.White));
        name.Term = product switch
        {
            ProductNameType.VIP_Pass => "TilePass.Golden pass",
            ProductNameType.Super_VIP or ProductNameType.Super_VIP_Discount => "TilePass.Super pass",
            ProductNameType.Frog_ad => "Frog.All prizes",
            _ => "Shop.No More Ads", // every purchase ends the popup adverts
        };
        var endsAdverts = product == RemoveAdsMenu.Product; // the coins on top would not say so
        noAds.Active = promises.Active = endsAdverts; // its sign on the map leads straight here
        // The sheet grows around its middle, so head and foot move by half the room to keep their
        // distance from its edges: with 350 they shift to 175 and -175, and the promises fit
        // between.
        var room = endsAdverts ? RoomForPromises : 0;
        (sheet.Height, head.Y, foot.Y) = (SheetHeight + room, room / 2, -room / 2);
        // Goods speak for themselves, so the name appears only where there are none or where the
        // adverts end. In the latter case it moves up to 222, and the goods step aside to 84 for
        // the sign at -84.
        name.Active = endsAdverts || items.Length == 0;
        (name.Y, contents.Position) = endsAdverts ? (222, new Vector2(84, 112)) : (150, new Vector2(0, 150));
        price.Show(product);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>The spinner below keeps the back key from everybody else.</summary>
    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (Stage.Current.Input.BackPressed && GameManager.UI.HasUIForm(nameof(LoadingMenu))) HideSelf();
    }

    public override void OnRelease()
    {
        // After Pay this does nothing, because the callback is already cleared.
        Answer(false);
        base.OnRelease();
    }

    void Pay()
    {
        // The yes must come before the sheet hides, or a release during hiding would answer no
        // first.
        Answer(true);
        HideSelf();
    }

    void Answer(bool wants)
    {
        // The field is cleared before the call, so a callback that closes the sheet can't set off
        // a second answer.
        var waiting = answer;
        answer = null;
        waiting?.Invoke(wants);
    }
}
