/*
 * Plays levels through LevelGame and checks the pages and offers that interrupt them:
 * introductions, the pause, shops, lives, timeouts and adverts. A test sets up the player's data
 * before it enters the level, because entering reads and spends it. It then taps, lets the
 * driver's time run on and compares stocks, clock and open pages. The waits matter, since many
 * checks hold only before or after a certain second. The advert tests share Offer, IsPointedAt and
 * ClearAThird at the end of the class.
 */
using Velmora.Game.Ads;
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>What pops up around a level.</summary>
public class LevelPopupTests
{
    [Fact]
    public void WhoNeverStopsTappingGetsPastWhatIsNew()
    {
        using var game = new LevelGame(level: 21);
        // LevelGame.Enter would follow the introduction itself, so the level is started by hand.
        ProcedureUtil.ProcedureMapToGame();
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(ElementUnlockPanel)), 10, "the news");
        var ok = GameManager.UI.GetUIForm<ElementUnlockPanel>()!.Find("OK")!;
        for (var taps = 0; taps < 8 && ok.ActiveInTree; taps++)
        {
            // The tap goes to a place and not to the button, as from a player who taps on blindly
            // while the page is still appearing. Eight taps 0.3 seconds apart must be enough.
            game.Driver.Tap(ok.CanvasPosition);
            game.Driver.Advance(0.3f);
        }
        Assert.False(ok.ActiveInTree);
    }

    [Fact]
    public void APauseKeepsTheLevelAndTakesTheWishesOfThePlayer()
    {
        using var game = new LevelGame(level: 12);
        game.Enter();
        // Listening starts after Enter, so pauses made by introductions on the way in are not in
        // the list.
        var clock = LevelGame.ListenToClock();
        game.Driver.Escape();
        game.Driver.Advance(0.5f);
        Assert.Equal([CommonEventType.PauseLevelTime], clock);

        var player = GameManager.PlayerData;
        // The switches are listed before the first tap, so that changes to the tree can't disturb
        // the loop.
        foreach (var toggle in game.Driver.Stage.Root.Descendants().OfType<CandySwitch>().Where(toggle => toggle.ActiveInTree).ToList())
        {
            game.Driver.Tap(toggle);
            game.Driver.Advance(0.3f);
            Assert.Equal((false, true, 0), (toggle.IsOn, toggle.Off!.Active, toggle.On!.Alpha));
        }
        // A switch that is off means muted, so the stored values are the reverse of IsOn.
        Assert.Equal((true, true, true, true), (player.MusicMuted, player.AudioMuted, player.ShakeMuted, player.TurnOffTips));

        game.Driver.Tap("Resume");
        game.Driver.Advance(0.3f);
        Assert.Equal([CommonEventType.PauseLevelTime, CommonEventType.ContinueLevelTime], clock);
        // A tile that reaches the bar proves that the board takes taps again.
        game.FillBar(1);
        Assert.Equal(1, game.Play.Bar.Count);
    }

    [Fact]
    public void ALevelOfTheCalendarIsLeftForNothing()
    {
        using var game = new LevelGame(level: 80);
        // The date makes this a level of the calendar, and has to be set before the level is
        // entered.
        GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2026, 5, 3));
        game.Enter();
        game.Driver.Tap("Setting_Btn");
        game.Driver.Advance(0.5f);
        game.Driver.Tap("Quit");
        game.ReachMap();
        // An ordinary level that is given up would cost a life and count as lost. Here all five
        // lives remain and no loss is recorded for level 80.
        Assert.Equal((5, 0, false), (GameManager.PlayerData.LifeNum, LevelExit.LossesOf(80), ProcedureUtil.IsCalendarLevel));
    }

    /// <summary>However an introduction ends, the booster that was chosen before the level follows.</summary>
    [Theory]
    [InlineData(5, TotalItemType.Prop_Back, 0)]
    [InlineData(9, TotalItemType.Prop_ChangePos, 0)]
    [InlineData(11, null, 1)]
    [InlineData(13, TotalItemType.Prop_Absorb, 0)]
    [InlineData(20, TotalItemType.Prop_Grab, 0)]
    [InlineData(21, null, 2)]
    public void ALevelIntroducesWhatIsNewAndGoesOn(int level, TotalItemType? prop, int tilesTried)
    {
        using var game = new LevelGame(level);
        GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
        game.Enter();
        // Enter has already followed the introductions. The extra seconds leave the booster time
        // to act after them.
        game.Driver.Advance(8);
        // The bar has seven slots, and the booster adds the eighth. tilesTried counts the tiles
        // that went into the bar because an introduction asked for taps on them.
        Assert.Equal((tilesTried, 8), (game.Play.Bar.Count, game.Play.TileCellNum));
        if (prop is { } type)
        {
            // LevelGame hands out three of each prop, and the introduction adds three more, which
            // makes six.
            Assert.Equal(
                (true, 6),
                (GameManager.PlayerData.IsSkillUnlock(type), GameManager.PlayerData.GetItemNum(TotalItemData.FromInt((int)type))));
        }
        Expect.NoErrors(game.Driver);
    }

    [Fact]
    public void ATimedLevelRunsOutAndACoinGivesItsTimeBack()
    {
        using var game = new LevelGame(level: 80);
        GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2026, 3, 1));
        // Sets the level for that day, so that the test knows its time of 90 seconds.
        CalendarChallengeModel.Instance.DailyLevelNum["2026-03-01"] = DTLevelID.ChallengeLevelBase + 60;
        game.Enter();
        Assert.True(game.Driver.Shows("01:30"));
        game.Driver.Advance(5); // the time waits for the player
        // This tap hits no tile but starts the clock. After 30.7 seconds 59.3 are left, shown as
        // 00:59.
        game.Driver.Tap(new Vector2(0, 700));
        game.Driver.Advance(30.7f);
        Assert.True(game.Driver.Shows("00:59"));

        // Losing the focus pauses the level. Neither the 20 seconds away nor the 20 on the pause
        // page may come off the clock.
        game.Driver.Stage.SetFocus(false);
        game.Driver.Advance(20);
        game.Driver.Stage.SetFocus(true);
        game.Driver.Advance(20);
        game.Driver.Tap("Resume");
        game.Driver.Advance(0.5f);
        Assert.True(game.Driver.Shows("00:59"));

        game.FillBar(5);
        game.Rest();
        var held = game.Play.Bar.Count; // one more where glue brought a second tile
        // Longer than the 59 seconds that are left, so the time runs out while the bar still has
        // room.
        game.Driver.Advance(66);
        Assert.True(game.Driver.Shows("Time is up!") && game.Driver.Shows("+90"));
        game.Driver.Tap("Continue");
        game.Driver.Advance(0.3f);
        game.Driver.Escape(); // while the time is still coming back
        game.Driver.Advance(20);
        game.Driver.Tap("Resume");
        game.Driver.Advance(2);
        // The 90 seconds are back in full although the pause cut into their return, and only the
        // last two seconds count. Rounding decides between the two texts.
        Assert.True(game.Driver.Shows("01:29") || game.Driver.Shows("01:28"));
        // Going on costs 900 of the 1,000 coins and leaves the bar as it was, unlike going on
        // after a full bar.
        Assert.Equal((100, held), (GameManager.PlayerData.CoinNum, game.Play.Bar.Count));
        Assert.False(GameManager.UI.HasUIForm(nameof(ShopBuyItemPanel)));
    }

    [Fact]
    public void APropThatHasRunOutIsBoughtAndUsed()
    {
        using var game = new LevelGame(level: 90);
        var player = GameManager.PlayerData;
        // Uses up the three that LevelGame gave, so a press on the prop opens its shop page
        // instead.
        player.UseItem(TotalItemData.Prop_Back, 3);
        game.Enter();
        game.FillBar(2);
        game.Press(nameof(TotalItemType.Prop_Back));
        game.Driver.Tap("Buy"); // 1,000 coins don't suffice
        game.Driver.Advance(0.5f);
        Assert.True(GameManager.UI.HasUIForm(nameof(ShopMenuManager)));
        Assert.Equal((1000, 0), (player.CoinNum, player.GetItemNum(TotalItemData.Prop_Back)));
        game.Driver.Tap("Close");
        player.AddItemNum(TotalItemData.Coin, 2000);
        game.Driver.Advance(0.3f);
        game.Press(nameof(TotalItemType.Prop_Back));
        game.Driver.Tap("Buy");
        game.Driver.Advance(3);
        // Of 3,000 coins 1,900 are spent on three props. One is used at once, which leaves two and
        // takes one of the two tiles out of the bar.
        Assert.Equal((1100, 2, 1), (player.CoinNum, player.GetItemNum(TotalItemData.Prop_Back), game.Play.Bar.Count));
    }

    [Fact]
    public void WhoHasNoLifeGetsFiveOnceFreeAndThenForCoins()
    {
        using var game = new LevelGame();
        var player = GameManager.PlayerData;
        // The coins expected after each round: the first refill is free, the second costs 900.
        foreach (var coins in (int[])[1000, 100])
        {
            player.UseItem(TotalItemData.Life, 5);
            game.Driver.Tap("LevelButton");
            game.Driver.Advance(0.6f);
            // The wait for the next life has just begun, so a little less than 30 minutes is
            // shown.
            Assert.True(game.Driver.Shows("You are out of lives!") && game.Driver.Shows("29:59"));
            game.Driver.Tap("Refill");
            game.Driver.Advance(0.5f);
            Assert.Equal((5, coins), (player.LifeNum, player.CoinNum));
        }
    }

    /// <summary>Once 30 % are cleared, the first time for nothing, then for an advert.</summary>
    [Theory]
    [InlineData(23, true, false)]
    [InlineData(24, true, true)]
    [InlineData(24, false, false)]
    public void HelpIsOfferedOnceInALevel(int level, bool hasAdverts, bool isOffered)
    {
        using var game = new LevelGame(level);
        if (hasAdverts) game.Driver.FillAdverts();
        game.Enter();
        ClearAThird(game);
        Assert.Equal(isOffered, Offer.Active);
        if (!isOffered) return;

        game.Driver.Tap(Vector2.Zero);
        Assert.True(IsPointedAt); // a tap takes away only what an idle player is shown
        // Forces a loss, to see that the offer and its hand outlast going on with the level.
        game.Panel.CheckLose(isForce: true);
        game.Press("Continue", wait: 3);
        Assert.Equal((true, true), (Offer.Active, IsPointedAt)); // as long as it is free
        game.Driver.Tap(Offer);
        game.Driver.Advance(0.6f);
        game.Driver.Escape(); // the prop is earned: only a pick closes its panel
        var stock = Stock();
        game.Driver.Tap(GameManager.UI.GetUIForm<DaliyWatchAdsPanel>()!.Find<DelayButton>()!);
        game.Driver.Advance(3);
        // The picked prop goes to work at once, so the stock as a whole stays the same.
        Assert.Equal((stock, false, false), (Stock(), Offer.Active, GameManager.UI.HasUIForm(nameof(DaliyWatchAdsPanel))));

        game.Panel.PanelData!.IsWatchDaliyAds = false; // as in the next level
        // Clears more tiles after the flag is reset, so that the offer can come up again. This
        // time an advert has to be watched before the panel opens.
        game.Play.Absorb();
        game.Driver.Advance(2);
        game.Driver.Tap(Offer);
        game.Driver.WatchAdvert();
        Assert.True(GameManager.UI.HasUIForm(nameof(DaliyWatchAdsPanel)));

        int Stock() => ItemModel.Instance.Data.ItemDict.Values.Sum();
    }

    [Fact]
    public void WhoWaitsIsShownTheAdvertAndTilesInTurn()
    {
        using var game = new LevelGame(level: 24);
        game.Driver.FillAdverts();
        // With the guide recorded as seen, the hand is no longer shown all the time but comes as a
        // hint to an idle player.
        GameManager.PlayerData.RecordShowDaliyWatchAdsGuide();
        game.Enter();
        ClearAThird(game);
        game.Driver.Tap(Vector2.Zero);
        // The pairs are hand and swaying tiles: first the hand, then the tiles, then both. Each
        // wait is a little over ten seconds, and nothing is touched in between.
        foreach (var hint in ((bool, bool)[])[(true, false), (false, true), (true, true)])
        {
            game.Driver.Advance(10.5f);
            Assert.Equal(hint, (IsPointedAt, HasMovingTiles()));
        }

        bool HasMovingTiles() => game.Play.Board.Tiles.Any(tile => game.Panel.ViewOf(tile).Picture.IsMoving());
    }

    static DaliyWatchAdsTemplate Offer => GameManager.UI.GetUIForm<DavoZuzadPanel>()!.Find<DaliyWatchAdsTemplate>()!;

    static bool IsPointedAt => Offer.Find<GuideHand>()!.ActiveInTree;

    static void ClearAThird(LevelGame game)
    {
        // The share may pass 0.34 by a few tiles, as Absorb takes several at a time. The wait lets
        // its show end before the next one.
        while (game.Play.ClearedShare < 0.34f)
        {
            game.Play.Absorb();
            game.Driver.Advance(1.5f);
        }
    }

    [Fact]
    public void WhoHesitatesIsOfferedAPropThatWorksAtOnce()
    {
        using var game = new LevelGame(level: 24, changesScale: true);
        game.Driver.FillAdverts();
        game.Enter();
        // Two open tiles of one kind and without attachments are needed. In the bar they don't
        // clear, as that takes three, and the player is left looking for the last.
        var tile = game.Play.Board.Tiles
            .Where(tile => tile is { IsBeCover: false, AttachLogic: null })
            .GroupBy(tile => tile.TileID)
            .First(kind => kind.Count() > 1)
            .ToList();
        game.Tap(tile[0]);
        game.Tap(tile[1]);
        var gift = game.Panel.Find<DaliyWatchAdsTemplateNew>()!;
        game.Driver.Advance(4.5f);
        // No gift may come after 4.5 seconds, but it must be there after 6.
        Assert.False(gift.Active);
        game.Driver.Advance(1.5f);
        Assert.Equal((true, TotalItemData.Prop_ChangePos), (gift.Active, gift.Item));
        game.Driver.Tap(gift);
        game.Driver.AdvanceUntil(() => LevelGame.Reports("Level_Time_Limited_Tool_ADs_Watch") == 1, 12);
        game.Driver.Advance(0.2f);
        // The prop is already at work, so the panel takes no taps. The stock is still three
        // because the advert paid for it, and the daily offer counts as used too.
        Assert.Equal(
            (false, 3, true),
            (game.Panel.Interactable, GameManager.PlayerData.GetItemNum(TotalItemData.Prop_ChangePos),
             game.Panel.PanelData!.IsWatchDaliyAds));
    }
}
