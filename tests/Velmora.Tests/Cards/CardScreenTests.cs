/*
 * Checks the screens of the card collection: opening packs, the album and its sets, and the store.
 * Packs are handed to RewardManager, which spends them one by one in GetCardPackPanel, while sets
 * and the final chest are paid as their pages open. Tests compare what is shown with Saved, the
 * data a killed game would find, because cards and prizes must be stored before their show. The
 * base class sets the date and clears the collection, and the constructor here then joins the
 * season.
 */
using Velmora.Game.Activities;
using Velmora.Game.Ads;
using Velmora.Game.Cards;
using Velmora.Game.FrogJump;
using Velmora.Game.Shop;

namespace Velmora.Tests;

public class CardScreenTests : CardGame
{
    public CardScreenTests() => Driver.JoinCardSeason();

    /// <summary>
    /// Covers each grade of pack, and both ways in: through the default reward panel, and as a
    /// prize that flies from a task and has no panel.
    /// </summary>
    [Theory, InlineData(1, false), InlineData(2, true), InlineData(3, false), InlineData(4, true), InlineData(5, false)]
    public void APackIsSpentAndItsCardsAreSavedBeforeItsShowWhichNothingHurries(int grade, bool isTaskPrize)
    {
        var (pack, rewards) = (CardUtil.Packs[grade - 1], RewardManager.Instance);
        rewards.AddNeedGetReward(pack, 2);
        if (isTaskPrize)
        {
            var prize = Driver.Stage.Root.Add(new TaskFlyReward());
            prize.Init([pack], [2]);
            rewards.AddRewardFlyObject(prize);
        }
        rewards.ShowNeedGetRewards(isTaskPrize ? RewardPanelType.None : RewardPanelType.DefaultRewardPanel, autoGetReward: true, null);
        Driver.AdvanceUntil(IsOpen<GetCardPackPanel>);
        // Two packs were granted and the first is on screen, so one is left. It must be spent, and
        // its cards saved, before anything can interrupt the show.
        Assert.Equal(1, Player.GetItemNum(pack));
        Assert.NotEmpty(Saved.CardCollectDict);
        // Neither Escape nor a tap may shorten the show. After ten seconds it must stand at its
        // end and still wait, and from there Escape is accepted.
        Driver.Escape();
        Driver.Tap(Vector2.Zero);
        Driver.Advance(10);
        var show = GameManager.UI.GetUIForm<GetCardPackPanel>()!;
        Assert.True(show.WaitsForTap);
        Driver.Escape();
        Driver.Advance(0.1f);
        Assert.False(show.WaitsForTap);
        Collect();
        Assert.Equal((0, 2, false), (Player.GetItemNum(pack), LevelGame.Reports("Card_Package_Open"), IsOpen<GetCardPackPanel>()));
    }

    [Theory, InlineData(RewardPanelType.DefaultRewardPanel), InlineData(RewardPanelType.CardTransparentRewardPanel)]
    public void TheSceneStaysDarkWhileAPackIsOpenedAndOutOfReachUntilTheCoinsHaveLanded(RewardPanelType panel)
    {
        Open<CardSetStorePanel>();
        var store = Form<CardSetStorePanel>()!;
        RewardManager.Instance.AddNeedGetReward([TotalItemData.CardPack1, TotalItemData.Coin], [1, 20]);
        RewardManager.Instance.ShowNeedGetRewards(panel, autoGetReward: true, null);
        // The store may be hidden under the show instead of darkened, so either state ends the
        // wait.
        Driver.AdvanceUntil(() => Darkness() > 0.8f || !store.ActiveInTree);
        while (GameManager.UI.GetUIForm<GetCardPackPanel>() is not { WaitsForTap: true })
        {
            // Checked at each frame, as a dip between two backgrounds would last just a few.
            // Frames in which the stage holds a picture are left out.
            if (!Driver.Stage.HoldsPicture) Assert.Equal(0.9f, Darkness(), 0.01f);
            Driver.AdvanceFrames();
        }
        Driver.Tap(Vector2.Zero);
        Driver.AdvanceUntil(() => !IsOpen<GetCardPackPanel>());
        Driver.Advance(0.5f);
        // Half a second after the pack has closed the coins are still flying, and a tap must meet
        // the veil and not the store below.
        Assert.IsType<Veil>(Driver.Stage.Input.HitTest(Vector2.Zero));

        // Each active background lets through 1 - Alpha of the light, and the shares multiply. Two
        // of 0.5 and 0.8 let through 0.5 * 0.2 = 0.1, which makes a darkness of 0.9.
        float Darkness() => 1 - Driver.Stage.Root.Descendants().OfType<BlackBgManager>()
            .Where(dark => dark.ActiveInTree).Aggregate(1f, (light, dark) => light * (1 - dark.Alpha));
    }

    [Theory, InlineData(1), InlineData(2)]
    public void WhatFollowsPacksDoesNotWaitUntilTheSceneHasBrightened(int kinds)
    {
        RewardManager.Instance.AddNeedGetReward(CardUtil.Packs.Take(kinds).Select(pack => new ItemData(pack, 1)));
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: true, null);
        // Each kind of pack has its own show, which waits for its own tap.
        for (var pack = 0; pack < kinds; pack++)
        {
            Driver.AdvanceUntil(() => GameManager.UI.GetUIForm<GetCardPackPanel>() is { WaitsForTap: true });
            Driver.Tap(Vector2.Zero);
        }
        Driver.AdvanceUntil(() => !IsOpen<GetCardPackPanel>());
        // Four frames are far too few for the scene to brighten, so the reward show must not wait
        // for that before it ends.
        Driver.AdvanceFrames(4);
        Assert.False(RewardManager.Instance.IsShowing);
    }

    [Fact]
    public void OnThePondAPackIsOpenedOnceItsSignIsSeenAndTheFrogWaitsForIt()
    {
        // Looks up the first leaf whose prize is a pack and puts the frog one leaf before it, so a
        // single jump lands there whatever the table says.
        var leaf = Enumerable.Range(1, FrogLadder.LastLeaf).First(leaf => FrogLadder.PrizeOf(leaf).type.IsCardPack());
        (Player.CurFrogJumpLevel, Player.IsFirstStartFrogJumpActivity) = (leaf - 1, false);
        Driver.FillAdverts();
        Enter<FrogJumpEntranceBtn>();
        Tap("FrogJump");
        Driver.WatchAdvert();
        Driver.AdvanceUntil(() => GameManager.UI.GetUIForm<FrogJumpMenu>()!.Children.Any(child => child.Name == nameof(RewardGetTip)));
        // Escape must not close the pond while the sign of the prize is up, or the pack would open
        // over the wrong screen.
        Driver.Escape();
        Driver.Advance(0.4f);
        Assert.Equal((false, true), (RewardManager.Instance.IsShowing, IsOpen<FrogJumpMenu>()));
        Driver.AdvanceUntil(IsOpen<GetCardPackPanel>);
        Collect();
        Driver.Escape();
        Driver.Advance(0.5f);
        Assert.Equal((leaf, false), (FrogLadder.Leaf, IsOpen<FrogJumpMenu>()));
    }

    [Fact]
    public void AShowThatIsCutShortLetsItsRewardShowEnd()
    {
        RewardManager.Instance.AddNeedGetReward(TotalItemData.CardPack3, 1);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.CardTransparentRewardPanel, autoGetReward: true, null);
        Driver.Advance(2);
        // The login refresh closes forms in the middle of the show. The reward show waits for that
        // form, so it must be told of the end, and the pack must still count as opened once.
        GameManager.UI.RefreshUIByFirebaseLogin();
        Driver.Advance(2);
        Assert.Equal((false, false), (RewardManager.Instance.IsShowing, IsOpen<GetCardPackPanel>()));
        Assert.Equal(1, LevelGame.Reports("Card_Package_Open"));
    }

    [Fact]
    public void ASetIsPaidAsItsPageOpensAndNeverAgain()
    {
        CardUtil.CompleteCardSet(1);
        var coins = Player.CoinNum;
        Enter<CardSetEntrance>();
        Tap("Set1");
        // The prize of 150 coins and 30 minutes of endless lives is granted and stored on opening,
        // before the player can collect it.
        Assert.Equal((coins + 150, 30), (Player.CoinNum, MathF.Round(Player.GetInfiniteLifeTime())));
        Assert.Equal([1], Saved.CardCompletedSets);
        // Refused while the prize is being shown, as the next line confirms.
        Driver.Escape();
        Assert.NotNull(Form<CardSetBookMenu>());
        Driver.Advance(2);
        Collect();
        Tap("CloseBook");
        Assert.True(Driver.Shows("Complete"));
        Tap("Set1");
        Driver.Advance(3);
        Assert.Equal((coins + 150, false), (Player.CoinNum, RewardManager.Instance.IsShowing));
    }

    [Fact]
    public void CardsStopBeingNewWhenLiftedLeafedPastOrClosedOn()
    {
        // Two new cards lie in set 3 and one each in sets 4 and 5, so each way of losing the mark
        // can be told apart.
        foreach (var id in (int[])[301, 302, 401, 501]) CardUtil.SetNewCollectCardState(Card(id));
        Open<CardSetBookMenu>(3);
        Tap("Card301");
        Driver.Escape();
        Driver.Advance(0.5f);
        Assert.Equal([302], Saved.CardNewDict[3]);
        // This drag of 200 is too short to turn the page, so set 3 keeps its mark. The one of 600
        // turns to set 4 and clears set 3, and closing there clears set 4. Set 5 was never
        // reached.
        Driver.Drag(new(100, 0), new(-100, 0));
        Driver.Advance(1);
        Assert.Equal([3, 4, 5], Saved.CardNewDict.Keys);
        Driver.Drag(new(300, 0), new(-300, 0));
        Driver.Tap("Right"); // refused: the page is still turning
        Driver.Advance(1);
        Driver.Escape();
        Assert.Equal([5], Saved.CardNewDict.Keys);
    }

    [Fact]
    public void WhoReadsFromTheRightTurnsThePagesThatWay()
    {
        GameManager.Localization.Language = Language.Arabic;
        Open<CardSetBookMenu>(3);
        // The drag that would go back in a language read from the left goes forward here, from set
        // 3 at index 2 to index 3.
        Driver.Drag(new(-300, 0), new(300, 0));
        Driver.Advance(1);
        Assert.Equal(3, Form<CardSetBookMenu>()!.Find<PageSwiper>()!.CurrentPage); // counted from 0
    }

    [Fact]
    public void TheAlbumScrollsToWhatWaitsRatherThanToWhatIsNew()
    {
        // Set 1 has a new card, and set 7 is complete but not yet paid. The album must pass over
        // the first and scroll down to the second.
        CardUtil.SetNewCollectCardState(Card(101));
        CardUtil.CompleteCardSet(7);
        Open<CardSetMainMenu>();
        Assert.Equal(770, Form<CardSetMainMenu>()!.Find<ScrollView>()!.Content.Y, tolerance: 1);
    }

    [Fact]
    public void TheLastSetBringsTheFinalChestWhichIsMarkedAsItIsGranted()
    {
        OwnAllBut();
        // Sets 2 to 15 count as paid, so set 1 is the last one open. Its page pays 150 and the
        // final chest 3000, together 3150.
        Cards.CompletedCardSets = [.. Enumerable.Range(2, 14)];
        var coins = Player.CoinNum;
        Enter<CardSetEntrance>();
        Tap("Set1");
        Driver.Advance(2);
        Collect();
        Driver.Escape();
        // The chest is marked in the saved data while its show is still to come, so a kill at this
        // point could not pay it again.
        Assert.Equal((coins + 3150, true), (Player.CoinNum, Saved.IsCompletedActivity));
        Collect();
        Assert.Null(Form<CardSetMainMenu>());
        Enter<CardSetEntrance>();
        Assert.Equal((coins + 3150, false), (Player.CoinNum, RewardManager.Instance.IsShowing));
    }

    [Fact]
    public void CoinsBuyOnePackADay()
    {
        // Brings the coins to exactly 6000, enough for two packs at 3000. The second is thus
        // refused because of the day and not the price.
        Player.AddItemNum(TotalItemData.Coin, 6000 - Player.CoinNum);
        Open<CardSetStorePanel>();
        GoTo(new(2026, 12, 10, 23, 59, 0));
        Tap("BuyPack");
        Collect();
        Driver.Advance(1);
        Tap("BuyPack");
        Assert.Equal((3000, 1), (Player.CoinNum, LevelGame.Reports("Card_Package_Open")));
        Assert.True(Driver.Shows("Come back tomorrow!"));
        // One minute after 23:59 the offer must renew itself in the open store. With one coin too
        // few it then leads to the shop, and the day's purchase stays unused.
        Driver.Advance(60);
        Assert.True(Driver.Shows("Once a day"));
        Player.UseItem(TotalItemData.Coin, 1);
        Tap("BuyPack");
        Assert.Equal((2999, true, true), (Player.CoinNum, Cards.CanUseCoinForPack, IsOpen<ShopMenuManager>()));
    }

    [Fact]
    public void NoPackIsSoldOnceTheSeasonIsOver()
    {
        Player.AddItemNum(TotalItemData.Coin, 6000 - Player.CoinNum);
        Open<CardSetStorePanel>();
        // The season ends while the store is open. The tap must cost nothing and the store must be
        // gone.
        GoTo(Cards.CardEndTime);
        Tap("BuyPack");
        Assert.Equal((6000, null), (Player.CoinNum, Form<CardSetStorePanel>()));
    }

    /// <summary>
    /// The chest costs 100 stars and gives 200 coins. With 99 nothing is sold, and with 200 the
    /// twelve taps must still buy one chest and leave 100 stars.
    /// </summary>
    [Theory, InlineData(99, 99, 0), InlineData(100, 0, 200), InlineData(200, 100, 200)]
    public void FastTapsBuyOneChestOrNone(int stars, int starsLeft, int coinsWon)
    {
        Cards.ExtraStarNum = stars;
        var coins = Player.CoinNum;
        Open<CardSetStorePanel>();
        var button = Driver.Find("BuyChest1").CanvasPosition;
        // The taps follow each other without any time passing, before the button could be switched
        // off by an animation.
        for (var i = 0; i < 12; i++) Driver.Tap(button);
        Driver.Advance(1);
        Collect();
        Assert.Equal((starsLeft, coins + coinsWon), (Saved.CardExtraStarNum, Player.CoinNum));
    }

    [Fact]
    public void TwoCardsOfAnAlbumShareTheirNameInNoLanguage()
    {
        List<string> shared = [];
        foreach (var language in Languages.Supported)
        {
            GameManager.Localization.Language = language.Language;
            Driver.AdvanceFrames(2);
            foreach (var album in CardAlbum.All)
            {
                // Distinct keeps a picture that is used on several pages from being counted as two
                // cards with one name.
                var terms = GameManager.DataTable.Get<DTCardAlbumData>().GetPages(album.Theme)
                    .SelectMany(page => page.PictureList).Distinct().Select(CardAlbumPage.TermOf);
                shared.AddRange(terms.GroupBy(term => GameManager.Localization.GetString(term)).Where(named => named.Count() > 1)
                    .Select(named => $"{language.Code}, {album.Theme}: {named.Key} ({string.Join(", ", named)})"));
            }
        }
        // Clashes are gathered over all languages and albums first, so one run lists them all with
        // their language, album and terms.
        Expect.Nothing(shared);
    }
}
