/*
 * Offers two purchases on two cards, the pass above and the super pass below. The constructor
 * builds both cards once, and OnInit adapts them at each opening to whether the player has the
 * pass already. Either purchase ends in Celebrate, which closes this menu and opens the
 * celebration. The prices and the buying itself lie with the two buy buttons, which get a product
 * and a callback.
 */
using Velmora.Game.Shop;

namespace Velmora.Game.TilePass;

/// <summary>Sells the pass and the super pass; to who has the pass, the step up.</summary>
public sealed class TilePassActivateMenu : PopupMenuForm
{
    const float CardWidth = 900, CardHeight = 620;

    readonly CommonBuyButton passButton, superButton;
    readonly Node owned;
    readonly Row superGoods;
    readonly Node superCoins;

    public TilePassActivateMenu()
    {
        // superCoins is captured while the row is being built, so that OnInit can later switch off
        // this one item and leave the others alone.
        superGoods = Goods(
            GoldenRewards(),
            superCoins = Coins(),
            new ShopTilePassItem("TotalItemAtlas[TilePassTarget]", $"+{PassProducts.SuperFuel}", "TilePass.Fuel"),
            new ShopTilePassItem("Things[fuel-pump]", "x2", "TilePass.Double fuel"));
        Children =
        [
            new Backdrop(),
            new PopupWindow(1020, 1500, "TilePass.Title", Velvet.Normal, Skin.Pink)
            {
                Y = -20, Closed = HideSelf,
                Children =
                [
                    Offer(300, Skin.Yellow, "TilePass[Crown]", "TilePass.Golden pass", Goods(GoldenRewards(), Coins()),
                        passButton = new CommonBuyButton(440, 146) { Name = "BuyPass" }),
                    owned = new Shape(CardWidth, CardHeight, Palette.Ink.WithAlpha(110))
                    {
                        Y = 300, Radius = 40, TakesTaps = true, Children = [new Sprite("Sign[Tick]", 150, 150) { Y = -212 }],
                    },
                    Offer(-360, Skin.Violet, "TilePass[SuperCrown]", "TilePass.Super pass", superGoods,
                        superButton = new CommonBuyButton(440, 146) { Name = "BuySuperPass" }),
                ],
            },
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Read at each opening, as the answer changes with a purchase. With the pass, the ticked
        // cover lies over the upper card, its buy button is gone and the super pass no longer
        // lists the coins; without it, the reverse holds.
        var hasPass = TilePassModel.Instance.IsVIP;
        passButton.Init(PassProducts.Pass, Celebrate, null);
        superButton.Init(PassProducts.SuperPass, Celebrate, null);
        (owned.Active, passButton.Active, superCoins.Active) = (hasPass, !hasPass, !hasPass);
        // Must follow the switch of superCoins: the row closes up to three items for an owner of
        // the pass and spreads to four for others.
        superGoods.ArrangeNow();
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// Builds one card and also moves the given button to its place in it. The tick on the owned
    /// cover uses the same height, -212, so it stands where the hidden button was.
    /// </summary>
    static Card Offer(float y, Skin skin, string crown, string name, Node goods, Node button)
    {
        button.Y = -212;
        return new(CardWidth, CardHeight, skin)
        {
            Y = y, Radius = 40,
            Children =
            [
                new Sprite("Sign[Rays]", 330, 330) { Position = new(-290, 214) },
                new Sprite(crown, 196, 170) { Position = new(-290, 222), Rotation = 9 },
                new RichTextLocalize(name, skin.Text, 84) { Position = new(110, 220), Size = new(580, 110) },
                goods,
                button,
            ],
        };
    }

    static Row Goods(params Node[] goods) => new() { Spacing = 6, Children = goods };

    static ShopTilePassItem Coins() => new("TotalItemAtlas[Coin3]", $"{PassProducts.Coins}", "Account.Coins");

    static ShopTilePassItem GoldenRewards() => new("TotalItemAtlas[Chest4_Open]", $"x{SeasonPass.Stages.Count}", "TilePass.Golden rewards");

    void Celebrate()
    {
        HideSelf();
        GameManager.UI.ShowUIForm(nameof(TilePassVIPUnlockMenu));
    }
}
