namespace Velmora.Game.Shop;

/// <summary>The lock on what must be earned first.</summary>
public sealed class Padlock : Puppet
{
    public Padlock()
    {
        Children = [new Sprite("Sign[Lock]", 96, 96)];
        Motions = new Dictionary<string, Motion> { ["idle"] = Recipes.Unlock() };
    }

    /// <summary>Sits on the upper corner of a button.</summary>
    public static Padlock On(Node button) =>
        button.Parent!.Add(new Padlock { Position = button.Position + new Vector2(-button.Width / 2 + 14, 68) });

    /// <param name="springs">A lock that was closed springs open instead of being gone.</param>
    public void Show(bool isClosed, bool springs = false)
    {
        if (springs && Active && !isClosed)
        {
            Play("idle", onComplete: () => Active = false);
            return;
        }
        Show("idle", at: 0);
        Active = isClosed;
    }
}

/// <summary>Turns a card into a gift: "Free" under a lock in place of its price.</summary>
public sealed class FreeGift
{
    readonly PackageCard card;
    readonly CandyButton button;
    readonly Padlock padlock;

    public FreeGift(PackageCard card, string name, Action tapped)
    {
        var price = card.BuyButton;
        this.card = card;
        button = card.Add(new CandyButton(price.Width, price.Height, Skin.Yellow, "Common.Free") { Name = name, Clicked = tapped });
        button.Position = price.Position;
        padlock = Padlock.On(button);
    }

    public void Show(ProductNameType product, bool isLocked, bool isTaken, bool springs)
    {
        card.Show(product);
        card.IsTaken = isTaken;
        card.BuyButton.Active = false;
        button.Active = !isTaken;
        button.Skin = isLocked ? Skin.Grey : Skin.Yellow;
        padlock.Show(isLocked, springs);
    }
}

/// <summary>A red burst with a few large words: how much is saved.</summary>
public sealed class Sticker : KitPart
{
    const int Points = 14;

    public Sticker(string term)
    {
        (Size, Rotation) = (new(230, 230), -12);
        Label = Add(new RichTextLocalize(term, Skin.Red.Text, 58) { Size = new(168, 136) });
    }

    public RichTextLocalize Label { get; }

    protected override object LookKey => typeof(Sticker);

    protected override void Paint(SKCanvas canvas)
    {
        var corners = Enumerable.Range(0, Points * 2).Select(i => Outlines.OnCircle(0, 0, i % 2 == 0 ? 110 : 94, i * 180f / Points));
        using var burst = Outlines.Polygon([.. corners]);
        using (canvas.At(0, 7)) canvas.RoundedShape(burst, 20, Skin.Red.Rim);
        canvas.RoundedShape(burst, 20, SKColors.White);
        canvas.RoundedShape(burst, 6, Skin.Red.Top, Skin.Red.Bottom);
    }
}
