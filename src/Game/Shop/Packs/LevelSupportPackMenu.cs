/*
 * Offers a single support pack whose look is fixed by the hardness in the constructor and whose
 * goods are filled in by OnInit. LevelPacks picks the pack, and the picture, rate and product all
 * come from that one choice. A purchase shows the goods and closes the form.
 */
namespace Velmora.Game.Shop;

/// <summary>A toolbox in the colours of the hard level that begins, filled with the prop that the player lacks most.</summary>
public sealed class LevelSupportPackMenu : OfferMenu
{
    readonly PackagePair card;
    /// <summary>
    /// Built with the glow's key; OnInit sets the prop's own.
    /// </summary>
    readonly Sprite prop;
    readonly Sticker worth;

    public LevelSupportPackMenu(int hardness)
    {
        var skin = Velvet.Of(hardness).Ribbon;
        Children =
        [
            new Backdrop(),
            new Node
            {
                Y = -110,
                Children =
                [
                    new Sprite("Sign[Glow]", 760, 760) { Y = 560 },
                    new Sprite("Things[hammer-and-wrench]", 230, 230) { Position = new(-320, 560), Rotation = 12 },
                    prop = new Sprite("Sign[Glow]", 250, 250) { Position = new(290, 590), Rotation = -12 },
                    new Sprite($"Shop[Toolbox{hardness}]") { TakesTaps = true },
                    new RichTextLocalize("Pack.Support", skin.Text, 84) { Y = 398, Size = new(700, 120) },
                    card = new PackagePair(800, 700, skin) { Y = -120 },
                    new Sprite("Sign[Plus]", 84, 84) { Y = -60 },
                    worth = new Sticker("Pack.Value") { Position = new(0, 190) },
                    new CloseButton { Position = new(440, 470), Clicked = HideSelf },
                ],
            },
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Asked once, since chance decides between equals and a second call could return another
        // pack.
        var pack = LevelPacks.ChooseSupport();
        prop.Key = pack.Prop.PictureKey();
        worth.Label.SetParameterValue("Rate", $"{pack.Rate}%");
        // NowLevel, not RealLevel, is what SupportForm compares with SupportedLevel.
        card.Sell(ShopOrders.LevelSupport(pack.Product, GameManager.PlayerData.NowLevel), ShowGoodsAndClose);
        base.OnInit(group, completeAction, userData);
    }
}
