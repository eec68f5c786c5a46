namespace Velmora.Game.Cards;

/// <summary>One card, wherever it is seen: in the book, alone, or in a pack. A card that isn't owned is its empty place.</summary>
public sealed class CardItem : Node
{
    readonly Node own, notOwn;
    readonly Badge newTag;
    Node? shine;

    public CardItem(CardAlbum album, CardInfo card, bool isOwned)
    {
        (Card, IsOwned) = (card, isOwned);
        var name = album.NameOf(card);
        Children =
        [
            notOwn = new CardHollow(card.CardStar) { Children = [Caption(name, TextLook.Plain(Palette.Hex("96703C")), up: 10)] },
            own = new CardFace(album, card) { Children = [Caption(name, album.DyeOf(card.CardSetID).Text)] },
            newTag = new Badge("Common.New", 52) { Position = new(84, 126), Rotation = -10, Active = false },
        ];
        Size = own.Size;
        ShowFace(isOwned);
    }

    public CardInfo Card { get; }

    public bool IsOwned { get; }

    public bool IsMarkedNew
    {
        get => newTag.Active;
        set
        {
            newTag.Active = value;
            if (value) return;
            shine?.Destroy();
            shine = null;
        }
    }

    /// <summary>False leaves the empty place, as when the card is lifted out of its page.</summary>
    public void ShowFace(bool isShown) => (own.Active, notOwn.Active) = (isShown, !isShown);

    public void Shine()
    {
        if (IsMarkedNew) shine ??= Add(CardEffects.Twinkle());
    }

    static RichTextLocalize Caption(string term, TextLook look, float up = 0) =>
        new(term, look, 36) { Y = CardSide.NameY + up, Size = new(244 - up, 56) };
}
