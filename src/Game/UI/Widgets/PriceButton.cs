/*
 * Stacks a deed over its price, which is either a coin with a number or the word for free. The
 * constructor builds all of these. Only the Price setter picks which show, so set it before the
 * button is seen, even to 0.
 */
using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>The green button that does something for coins: what, and for how many. Price 0 is free.</summary>
public sealed class PriceButton : CandyButton
{
    readonly RichTextLocalize deed, free;
    readonly Sprite coin;
    readonly RichText number;
    int price;

    public PriceButton(string text, float width = 600, Skin? skin = null) : base(width, 186, skin)
    {
        IsFinal = true;
        Add(new Node
        {
            Position = Face.FaceCenter,
            Children =
            [
                deed = new RichTextLocalize(text, Skin.Text, 62) { Y = 34, Size = new(width - 70, 76) },
                coin = new Sprite("TotalItemAtlas[Coin]", 66, 66) { Y = -38 },
                number = new RichText(Skin.Text, 58) { Y = -38, Size = new(260, 66) },
                free = new RichTextLocalize("Common.Free", Skin.Text, 56) { Y = -38, Size = new(width - 70, 70) },
            ],
        });
    }

    public int Price
    {
        get => price;
        set
        {
            price = value;
            free.Active = value == 0;
            coin.Active = number.Active = value > 0;
            number.Text = value.ToString(CultureInfo.InvariantCulture);
            // Measured only after the text is set. A number 100 wide puts the coin's middle at -54
            // and its own at 38, so the pair spans -87 to 88, with 9 between them.
            var half = number.PreferredSize.X / 2;
            (coin.X, number.X) = (-half - 4, 38);
        }
    }

    protected override void OnResized()
    {
        base.OnResized();
        if (deed != null) deed.Width = free.Width = Width - 70; // the first size is set before there are words
    }
}
