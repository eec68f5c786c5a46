namespace Velmora.Game.Cards;

/// <summary>A card as it comes out of a pack. What isn't new is a double, and worth its stars.</summary>
public readonly record struct DrawnCard(CardInfo Card, bool IsNew);

/// <summary>
/// The luck of one pack. Each card is collected as it is drawn, so later draws see it; three checks then correct the pack in place.
/// </summary>
public sealed class PackOpening(IReadOnlyList<int> stars)
{
    const int MostRedraws = 99;

    readonly List<DrawnCard> pack = [];

    static Dictionary<int, List<CardInfo>> ByStar => CardModel.Instance.StarCardDict;

    static Rng Random => Stage.Current.Random;

    public IReadOnlyList<DrawnCard> Open(bool promisesNewCard)
    {
        pack.AddRange(stars.Select(RandomGetCardByStarType));
        if (promisesNewCard) CheckHighestPackContainsNewCard();
        CheckOnlyCompleteOneSet();
        CheckNoRepeatNewCard();
        return pack;
    }

    static DrawnCard RandomGetCardByStarType(int star)
    {
        var cards = ByStar[star];
        float[] weights = [.. cards.Select(CardUtil.CardRealWeight)];
        var (draw, sum) = (Random.Float(0, weights.Sum()), 0f);
        var index = Array.FindIndex(weights, weight => (sum += weight) >= draw);
        return Collect(index < 0 ? cards[^1] : cards[index]);
    }

    static DrawnCard Collect(CardInfo card) => new(card, CardUtil.SetNewCollectCardState(card));

    static CardInfo? FirstMissing(int star) => ByStar[star].Find(card => !CardUtil.IsCollected(card));

    static bool CompletesItsSet(DrawnCard drawn) => drawn.IsNew && CardUtil.IsComplete(CardUtil.SetOf(drawn.Card));

    /// <summary>One double gives way to a missing card: of its own stars if there is one, else of the fewest.</summary>
    void CheckHighestPackContainsNewCard()
    {
        if (pack.Count == 0 || pack.Exists(drawn => drawn.IsNew)) return;
        List<int> places = [.. Enumerable.Range(0, pack.Count)];
        Random.Shuffle(places);
        var sameStars = places.Select(place => (Place: place, Card: FirstMissing(stars[place])));
        var anyStars = ByStar.Keys.Order().Select(star => (Place: places[^1], Card: FirstMissing(star)));
        var swap = sameStars.Concat(anyStars).FirstOrDefault(swap => swap.Card != null);
        if (swap.Card != null) pack[swap.Place] = Collect(swap.Card);
    }

    /// <summary>A card that would complete a second set is taken back, and drawn again with all its copies.</summary>
    void CheckOnlyCompleteOneSet()
    {
        if (pack.Find(CompletesItsSet).Card is not { CardSetID: var completed }) return;
        for (var redraws = 0; redraws < MostRedraws; redraws++)
        {
            if (pack.Find(drawn => drawn.Card.CardSetID != completed && CompletesItsSet(drawn)).Card is not { } second) break;
            CardUtil.TakeBack(second);
            foreach (var place in Enumerable.Range(0, pack.Count).Where(place => pack[place].Card == second))
                pack[place] = RandomGetCardByStarType(second.CardStar);
        }
        CardModel.Instance.NewCompletedCardSet = completed;
        CardRecords.RecordCardSetCollect(completed);
        if (CardUtil.IsAlbumFull) CardRecords.RecordCollectFinished();
    }

    /// <summary>The copy of a new card becomes a card that the player had before, if they had one of its stars.</summary>
    void CheckNoRepeatNewCard()
    {
        HashSet<CardInfo> fresh = [.. pack.Where(drawn => drawn.IsNew).Select(drawn => drawn.Card)];
        for (var place = 0; place < pack.Count; place++)
        {
            var (card, isNew) = pack[place];
            if (isNew || !fresh.Contains(card)) continue;
            var owned = ByStar[card.CardStar].Find(other => !fresh.Contains(other) && CardUtil.IsCollected(other));
            pack[place] = new(owned ?? card, IsNew: false);
        }
    }
}
