/*
 * Lays out one set of the album and fills in its cards through a coroutine that the constructor
 * starts. The cards list therefore grows over several frames, and Shine waits for it to be full.
 * Celebrate is run by the book after a claim and swaps the prize row for the completion ribbon. A
 * tap on a card lifts it into ShowCardPanel and leaves an empty place until that panel hides.
 */
using System.Collections;

namespace Velmora.Game.Cards;

/// <summary>A set in the book: its cover, name and prize over its nine cards.</summary>
public sealed class CardSetPage : Node
{
    const int CardsInRow = 3;

    /// <summary>Where the cover lies on the canvas: the panel of a paid set takes it from there.</summary>
    public static readonly Vector2 CoverPlace = new(-340, 676);

    readonly List<CardItem> cards = [];
    /// <summary>
    /// Which one shows is settled when the page is built, before the book claims the set on
    /// reaching it. Celebrate therefore has to swap them itself.
    /// </summary>
    readonly Node incompleteArea, completeArea;

    public CardSetPage(CardAlbum album, CardSet set)
    {
        (Set, Name) = (set, $"{set.CardSetID}");
        var dye = album.DyeOf(set.CardSetID);
        Children =
        [
            new ScrapbookPaper(1010, 1590, dye) { Y = 20 },
            new SetCover(album, set.CardSetID) { Position = CoverPlace, Rotation = 5 },
            new RichTextLocalize(album.PageOf(set.CardSetID).Name, dye.Text, 72) { Position = new(130, 738), Size = new(540, 96) },
            incompleteArea = new Node
            {
                Position = new(130, 616), Active = !CardPrizes.IsClaimed(set),
                Children =
                [
                    new RichTextLocalize("Common.Reward", dye.Text, 44) { X = -165, Size = new(230, 100) },
                    new Node { X = 110, Children = [CardSetRewardSlot.RowOf(CardPrizes.Of(set), 124)] },
                ],
            },
            completeArea = new Ribbon(440, 96, Skin.Green, "Card.Complete")
            {
                Position = new(130, 620), Tail = 40, Active = CardPrizes.IsClaimed(set),
                Children = [new Sprite("Sign[Tick]", 84, 84) { Position = new(222, 36) }],
            },
        ];
        Run(Deal(album));
    }

    public CardSet Set { get; }

    /// <summary>
    /// Clears the mark in the stored state as well as on the cards; without the first, the tags
    /// would be back when the page is next built.
    /// </summary>
    public void MarkSeen()
    {
        CardUtil.RemoveNew(Set);
        foreach (var card in cards) card.IsMarkedNew = false;
    }

    public IEnumerator Shine()
    {
        // The book asks for the shine as soon as the page is reached, when Deal may have added
        // only some of the cards.
        yield return Wait.Until(() => cards.Count == Set.CardDict.Count);
        foreach (var card in cards) card.Shine();
    }

    /// <summary>The cards hop in a wave, and the prize gives way to the word that the set is complete.</summary>
    public IEnumerator Celebrate()
    {
        yield return Wait.Seconds(0.5f);
        // Each card starts 0.07 seconds after the one before, so the ninth, with index 8, starts
        // at 0.56, within the pause that follows.
        foreach (var (i, card) in cards.Index()) card.PopUp().SetDelay(i * 0.07f);
        yield return Wait.Seconds(1);
        MarkSeen();
        (incompleteArea.Active, completeArea.Active, completeArea.Scale) = (false, true, 0);
        completeArea.PopUp();
        CardEffects.Confetti(this, completeArea.Position);
        GameManager.Sound.PlayAudio("Card_Collection_Set_Completed_Shrink_Tips");
        // The book waits for this method to end before it opens the reward panel, so this pause
        // leaves the ribbon in view.
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>
    /// The card on the page changes only once the panel is shown, so it isn't hidden if the panel
    /// doesn't come up. The hide action restores the face only for an owned card.
    /// </summary>
    static void Lift(CardItem card) => CardForms.Show<ShowCardPanel>(new LiftedCard(card.Card, card.CanvasPosition), view =>
    {
        card.IsMarkedNew = false;
        card.ShowFace(false);
        view.SetHideAction(() => card.ShowFace(card.IsOwned));
    });

    /// <summary>One card a frame, so that no frame paints a whole page.</summary>
    IEnumerator Deal(CardAlbum album)
    {
        // Taken once before the first card, so a MarkSeen that comes between frames doesn't change
        // which of the later cards get a tag.
        HashSet<CardInfo> unseen = [.. Set.CardDict.Values.Where(CardUtil.IsNew)];
        foreach (var (i, info) in Set.CardDict.Values.Index())
        {
            var card = new CardItem(album, info, CardUtil.IsCollected(info)) { IsMarkedNew = unseen.Contains(info) };
            cards.Add(card);
            // Index 5 gives column 2 and row 1, so the card stands at x 320 and y -144; the middle
            // column is at x 0.
            Add(new DelayButton
            {
                Name = $"Card{info.CardID}", Size = card.Size, Position = new((i % CardsInRow - 1) * 320, 270 - i / CardsInRow * 414),
                Sound = "SFX_UI_open", Clicked = () => Lift(card), Children = [card],
            });
            yield return null;
        }
    }
}
