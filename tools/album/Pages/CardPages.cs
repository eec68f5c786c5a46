/*
 * Sets up the card collection at chosen dates and pictures its forms, packs and whole albums. Join
 * is the base of every page: it moves the clock, reaches the map and opens packs, and the other
 * helpers open a form, give a pack or fill the album on top of that. Helpers that return the
 * driver can be nested, so a page reads from the inside out. Several pages share one setup and
 * differ only in Seconds, which counts from the end of that setup.
 */
using Velmora.Game.Cards;

namespace Velmora.Album.Pages;

/// <summary>The card collection: its screens, and every card of every album.</summary>
public sealed class CardPages : AlbumPages
{
    /// <summary>
    /// The date decides which season is running, and so which album a page shows.
    /// </summary>
    static readonly DateTime Snowy = new(2026, 12, 10), Pumpkin = new(2026, 10, 20), Sunny = new(2027, 2, 10), Animals = new(2027, 4, 10);

    public override IEnumerable<Page> Pages =>
    [
        new("cards-map", driver => Join(driver, Snowy, packs: 70)),
        new("cards-guide-album", driver =>
        {
            Join(driver, Snowy, packs: 1);
            CardSetEntrance.Current!.ShowGuide();
        }),
        new("cards-guide-rules", driver =>
        {
            Join(driver, Sunny, packs: 1);
            // Cleared after joining and before the menu opens, so that the menu still has its
            // guide to show.
            CardModel.Instance.ShowedGuide = false;
            CardForms.Show<CardSetMainMenu>();
        }) { Seconds = 2 },
        new("cards-album-snowy", driver => Open<CardSetMainMenu>(driver, Snowy)) { Seconds = 2 },
        new("cards-album-pumpkin", driver => Open<CardSetMainMenu>(driver, Pumpkin, packs: 80)) { Seconds = 2 },
        new("cards-album-sunny", driver => Open<CardSetMainMenu>(driver, Sunny, packs: 2)) { Seconds = 2 },
        new("cards-book", driver => Open<CardSetBookMenu>(driver, Animals, userData: 11)),
        new("cards-book-turning", driver => Press(Open<CardSetBookMenu>(driver, Snowy, userData: 12), "Right")) { Seconds = 0.2f },
        new("cards-book-paid", driver => Open<CardSetBookMenu>(driver, Sunny, packs: 120, userData: 2)) { Seconds = 1.9f },
        new("cards-set-reward", driver => Open<CardSetBookMenu>(driver, Sunny, packs: 120, userData: 2)) { Seconds = 4 },
        new("cards-single", driver => Press(Open<CardSetBookMenu>(driver, Pumpkin, packs: 140, userData: 15), "Card1509")),
        new("cards-store", driver => Press(Open<CardSetMainMenu>(driver, Snowy), "Store")) { Seconds = 1 },
        new("cards-star-chest", driver => Press(Open<CardSetStorePanel>(driver, Snowy, packs: 90), "BuyChest2")) { Seconds = 3 },
        new("cards-rules-1", driver => Open<CardSetRulesPanel>(driver, Snowy)),
        new("cards-rules-2", driver => Press(Open<CardSetRulesPanel>(driver, Animals), "Right")),
        new("cards-rules-3", driver => Press(Press(Open<CardSetRulesPanel>(driver, Pumpkin), "Right"), "Right")),
        new("cards-start", driver => Open<CardSetStartPanel>(driver, Snowy)),
        new("cards-preview", driver => Open<CardSetStartPanel>(driver, new(2027, 1, 23, 4, 0, 0), packs: 0)),
        new("cards-countdown", driver => Open<CardSetEndPanel>(driver, new(2026, 11, 14, 9, 30, 0))),
        new("cards-end", driver => OpenAfterTheEnd<CardSetEndPanel>(driver, packs: 50)),
        new("cards-last-reward", driver => OpenAfterTheEnd<CardSetLastRewardPanel>(driver, packs: 90)),
        new("cards-welcome", driver => Give(driver, RewardPanelType.StartCardPackRewardPanel, isAuto: false)) { Seconds = 1.6f },
        new("cards-pack-swells", GivePack) { Seconds = 1.1f },
        new("cards-pack-bursts", GivePack) { Seconds = 1.45f },
        new("cards-pack-lands", GivePack) { Seconds = 3.7f },
        new("cards-pack-open", GivePack) { Seconds = 5 },
        new("cards-pack-collected", CollectPack) { Seconds = 1.2f },
        new("cards-pack-completes", CollectPack) { Seconds = 2.7f },
        new("cards-final-chest", FillAlbum) { Seconds = 2.6f },
        .. CardAlbum.All.Select(album => new Page($"cards-all-{album.Theme}", driver => LayOut(driver, album)) { Size = (2160, 3840) }),
    ];

    /// <summary>
    /// The clock and the seed are set before the game starts, so the same date and number of packs
    /// give the same cards each time. Dates outside a season, as for the preview, skip the joining.
    /// </summary>
    static void Join(StageDriver driver, DateTime date, int packs)
    {
        driver.Stage.Clock.Skip(date - driver.Stage.Clock.Now);
        driver.Stage.Random.Seed(7);
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = Constant.GameConfig.UnlockCardSetLevel;
        if (CardSeason.IsRunning) driver.JoinCardSeason();
        // Pack numbers start at 1 and go round: if there were 5 kinds, the sixth pack would be
        // number 1 again.
        for (var i = 0; i < packs; i++) CardUtil.OpenCardPack(i % CardUtil.Packs.Count + 1);
        // Opening many packs can complete sets along the way; this clears the note of it before
        // the screen is refreshed.
        CardModel.Instance.NewCompletedCardSet = 0;
        GameManager.UI.RefreshUIByFirebaseLogin();
        driver.Advance(1);
    }

    static StageDriver Open<T>(StageDriver driver, DateTime date, int packs = 50, object? userData = null) where T : UIForm
    {
        Join(driver, date, packs);
        // Sets 2, 5, 8, 11 and so on are left as the packs left them, with their new marks and
        // without an entry among the completed. The others look as if already seen, so one album
        // shows both states.
        foreach (var set in CardUtil.Sets.Where(set => set.CardSetID % 3 != 2))
        {
            CardUtil.RemoveNew(set);
            if (CardUtil.IsComplete(set)) CardModel.Instance.CompletedCardSets.Add(set.CardSetID);
        }
        CardForms.Show<T>(userData);
        return driver;
    }

    static void OpenAfterTheEnd<T>(StageDriver driver, int packs) where T : UIForm
    {
        Join(driver, Animals, packs);
        // The cards are gathered while the season runs; 46 days on from 10 April it is 26 May.
        driver.Stage.Clock.Skip(TimeSpan.FromDays(46));
        CardForms.Show<T>();
    }

    static StageDriver Press(StageDriver driver, string button)
    {
        // Gives the form or the turned page time to settle. Each nested Press adds its own 1.2
        // seconds, apart from the page's Seconds.
        driver.Advance(1.2f);
        driver.Tap(button);
        return driver;
    }

    static void Give(StageDriver driver, RewardPanelType panel, bool isAuto)
    {
        Join(driver, Snowy, packs: 20);
        // The reward has to be queued before the panel is told to show what is waiting.
        RewardManager.Instance.AddNeedGetReward(TotalItemData.CardPack5, 1);
        RewardManager.Instance.ShowNeedGetRewards(panel, isAuto, null);
    }

    static void GivePack(StageDriver driver) => Give(driver, RewardPanelType.CardTransparentRewardPanel, isAuto: true);

    static void CollectPack(StageDriver driver)
    {
        GivePack(driver);
        // With every card marked, taking back the last one of five stars leaves a single gap. The
        // list of five-star cards must not be empty, or the index fails.
        foreach (var card in CardUtil.Sets.SelectMany(set => set.CardDict.Values)) CardUtil.SetNewCollectCardState(card);
        CardUtil.TakeBack(CardModel.Instance.StarCardDict[5][^1]);
        // The pack needs these 5 seconds to open, the same time as in cards-pack-open, before its
        // cards can be collected.
        driver.Advance(5);
        driver.CollectCards();
    }

    static void FillAlbum(StageDriver driver)
    {
        Join(driver, Snowy, packs: 0);
        foreach (var set in CardUtil.Sets) CardUtil.CompleteCardSet(set.CardSetID);
        // All sets are entered as completed before the menu opens, so that only the reward for the
        // whole album is left to come.
        CardModel.Instance.CompletedCardSets = [.. CardModel.Instance.CardSetDict.Keys];
        CardForms.Show<CardSetMainMenu>();
    }

    /// <summary>
    /// The sets and cards come from the season of the Snowy date whichever album is passed; the
    /// album itself gives the cloth and the look of the cards.
    /// </summary>
    static void LayOut(StageDriver driver, CardAlbum album)
    {
        Join(driver, Snowy, packs: 0);
        var sheet = driver.Stage.Root.Add(new Shape(1080, 1920, album.Cloth.Rim) { SortOrder = 9 });
        foreach (var (row, set) in CardUtil.Sets.Index())
        {
            CardInfo[] cards = [.. set.CardDict.Values];
            // Rows are 127 apart from 889 down, so fifteen of them end at -889, evenly about the
            // middle. Row centres the cards by their number: nine would reach from -416 to 416.
            foreach (var card in Row(889 - row * 127, 104, cards, card => new CardItem(album, card, isOwned: true) { Scale = 0.305f }))
                sheet.Add(card);
        }
    }
}
