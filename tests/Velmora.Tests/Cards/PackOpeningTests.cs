/*
 * Checks how packs draw cards: the weights, the promise of a new card, doubles and the stars they
 * pay, and the pace at which an album fills. A card's number is its set times 100 plus its place,
 * so 1509 is the ninth card of set 15. Draws are random, so most tests repeat them over many
 * rounds, and ForgetCards or OwnAllBut sets up the album before each.
 */
using Velmora.Game.Cards;
using Xunit.Abstractions;

namespace Velmora.Tests;

public class PackOpeningTests(ITestOutputHelper output) : CardGame
{
    [Fact]
    public void ASetDrawsItsMissingCardsOnceItIsWellBegun()
    {
        // The query is lazy: each card is collected as the assertion walks along, so a weight is
        // read with exactly that many cards owned. It doubles at the third card and falls to 20
        // once all nine are there.
        var weights = Enumerable.Range(1, 9).Select(place =>
        {
            CardUtil.SetNewCollectCardState(Card(100 + place));
            return CardUtil.CardRealWeight(Card(101));
        });
        Assert.Equal([300, 300, 600, 600, 600, 600, 600, 600, 20], weights);
    }

    [Fact]
    public void TheBestPackBringsTheLastCardAndReportsTheFullAlbumOnce()
    {
        for (var round = 1; round <= 30; round++)
        {
            ForgetCards();
            OwnAllBut(105);
            var pack = CardUtil.OpenCardPack(5);
            Assert.Equal(105, Assert.Single(pack, drawn => drawn.IsNew).Card.CardID);
            // ForgetCards also clears the extra stars, so each round ends on 15, while the reports
            // keep adding up.
            Assert.Equal(15, Cards.ExtraStarNum);
            Assert.Equal((round, round), (LevelGame.Reports("Card_Set_Collect"), LevelGame.Reports("Card_Set_Collect_Finished")));
        }
    }

    [Fact]
    public void ThePromisedCardMayHaveOtherStarsThanThePack()
    {
        OwnAllBut(1509);
        // The slots ask for one, two and three stars; the promise of a new card outweighs them
        // when only 1509 is missing.
        Assert.Contains(new(Card(1509), IsNew: true), new PackOpening([1, 2, 3]).Open(promisesNewCard: true));
    }

    [Fact]
    public void NoPackCompletesTwoSetsOrShowsADoubleThatIsNotOwned()
    {
        var completed = 0;
        for (var round = 0; round < 1000; round++)
        {
            OwnAllBut(606, 706);
            // Even rounds open an ordinary pack, odd ones four three-star slots without a promise,
            // so both ways of drawing are held to the same rules.
            var pack = round % 2 == 0 ? CardUtil.OpenCardPack(4) : new PackOpening([3, 3, 3, 3]).Open(promisesNewCard: false);
            Assert.False(CardUtil.IsAlbumFull);
            Assert.All(pack, drawn => Assert.True(CardUtil.IsCollected(drawn.Card)));
            completed += pack.Count(drawn => drawn.IsNew);
        }
        // One new card a round gives 1000 at most. The lower bound keeps the test from passing on
        // packs that complete nothing.
        Assert.InRange(completed, 500, 1000);
    }

    [Fact]
    public void ANewCardComesTwiceOnlyWhenNoOwnedOneCanStandInAndThenPaysItsStars()
    {
        var twice = 0;
        for (var round = 0; round < 300; round++)
        {
            ForgetCards();
            var pack = CardUtil.OpenCardPack(5);
            // Each copy after the first pays the card's stars: a five-star card drawn three times
            // gives 10.
            var copies = pack.GroupBy(drawn => drawn.Card).Sum(same => (same.Count() - 1) * same.Key.CardStar);
            Assert.Equal(copies, Cards.ExtraStarNum);
            // Sign counts the round once, however many stars its doubles paid.
            twice += Math.Sign(copies);

            ForgetCards();
            CardUtil.SetNewCollectCardState(Card(1109));
            // With 1109 as the only card owned, any double among five-star slots has to be that
            // one.
            Assert.All(
                new PackOpening([5, 5, 5, 5]).Open(false).Where(drawn => !drawn.IsNew), drawn => Assert.Equal(1109, drawn.Card.CardID));
        }
        Assert.InRange(twice, 1, 15); // a new album hardly ever begins with a double
    }

    [Fact]
    public void SavedCardsThatTheTablesDoNotKnowAreIgnored()
    {
        // Set 1 has nine entries, as many as a full set, yet only 101 is a real card. So one card
        // counts and no reward falls due.
        Cards.CollectCardDict = new() { [1] = [1, 2, 3, 4, 5, 6, 7, 8, 101], [77] = [7701] };
        Assert.Equal((1, 0), (CardUtil.TotalCollectNum, CardPrizes.GetUnclaimedRewards().Count));
    }

    /// <summary>VELMORA_CARD_SEASONS=1000 plays the long run.</summary>
    [Fact]
    public void AnAlbumFillsAtThePlannedPace()
    {
        // An odd count has a true middle: of 101 seasons, the one at index 50 after sorting.
        var count = int.Parse(Environment.GetEnvironmentVariable("VELMORA_CARD_SEASONS") ?? "101");
        var seasons = Enumerable.Range(0, count).Select(_ => PlaySeason()).ToList();
        int[] medians = [.. Enumerable.Range(0, 4).Select(i => seasons.Select(season => season[i]).Order().ElementAt(count / 2))];
        output.WriteLine($"medians: {string.Join(", ", medians)}");
        Assert.InRange(medians[0], 91, 97);
        Assert.InRange(medians[1], 127, 133);
        Assert.InRange(medians[2], 10, 12);
        Assert.Equal(135, medians[3]);

        static int[] PlaySeason()
        {
            ForgetCards();
            // The elements are evaluated from left to right, so these are the cards after 50 and
            // 100 packs, the sets completed by then, and the cards after 150. Reordering them
            // changes what is measured.
            return [OpenFifty(), OpenFifty(), CardUtil.CompletedCardSetNum, OpenFifty()];
        }

        static int OpenFifty()
        {
            // Cycles through packs 1 to 5, ten of each in fifty.
            for (var i = 0; i < 50; i++) CardUtil.OpenCardPack(i % 5 + 1);
            return CardUtil.TotalCollectNum;
        }
    }
}
