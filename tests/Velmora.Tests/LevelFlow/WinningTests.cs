/*
 * Follows a won level from the victory through the `GameWellDonePanel` page to the map or the next
 * level. Most tests force the win with `CheckWin` and then look at the page, at the coins and
 * presents owed, and at what the player has in the end. The order matters: a win is first noted in
 * the settings, where `OwedCoins` reads it, and is paid into `Player` later, so the same sum is
 * looked for in different places depending on how far the game has come.
 */
using Velmora.Game.Ads;
using Velmora.Game.LevelFlow;

namespace Velmora.Tests;

public class WinningTests
{
    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>
    /// Coins that were won but not yet paid out; it is back to 0 once the map has been reached.
    /// </summary>
    static int OwedCoins => Stage.Current.Settings.GetInt("LevelWinCoin");

    [Fact]
    public void ANewPlayerWinsTheFirstThirtyLevels()
    {
        using var game = new LevelGame();
        game.Enter();
        for (var level = 1; level <= 30; level++)
        {
            // Entering costs one of the five lives and winning gives it back, hence 4 here and 5
            // after the win. The stars have not moved by then, as they are only paid later.
            Assert.Equal((level, 4), (game.Panel.PanelData!.LevelNum, Player.LifeNum));
            var stars = Player.StarNum;
            game.Win();
            Assert.Equal((level + 1, 5, stars), (Player.NowLevel, Player.LifeNum, Player.StarNum));
            game.ReachWellDone();
            Assert.True(game.Driver.Shows(level < 5 ? "Next" : "Home"));
            if (level == 4) Assert.Equal((1200, true), (Player.CoinNum, game.Driver.Shows("0/5")));
            game.Press("Home", wait: 0.1f);
            if (level < 5)
            {
                game.WaitForLevel();
                continue;
            }
            game.ReachMap();
            // The first four wins lead straight into the next level, so their pay gathers until
            // the first map: five wins at 45 coins make 225, and five stars join the two from the
            // start. After that each win is paid on its own map, with extra stars by the level's
            // difficulty.
            if (level == 5) Assert.Equal((1200 + 225, 2 + 5), (Player.CoinNum, Player.StarNum));
            else Assert.Equal(stars + DTLevelUtil.GetLevelHard(level) + 1, Player.StarNum);
            game.Enter();
        }
        Assert.True(Player.IsSkillUnlock(TotalItemType.Prop_Grab) && Player.IsOwnBGID([3, 5]));
        Assert.Equal((30, 30), (LevelGame.Reports("Level_Win"), LevelGame.Reports("Level_Pass_First_Time")));
        Expect.NoErrors(game.Driver);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(4, true)]
    public void ATapBringsTheShowToItsEndAndPressesNothing(int level, bool fillsBar)
    {
        using var game = new LevelGame(level: level);
        game.Enter();
        game.Panel.CheckWin(isForce: true);
        game.Driver.AdvanceUntil(() => GameManager.UI.GetUIForm<GameWellDonePanel>() is { ActiveInTree: true });
        // The tap falls in the middle of the show, at the place where Home will be. It must finish
        // the show without counting as a press of the button, so the coins are still owed and not
        // paid.
        game.Driver.Advance(0.4f);
        var home = game.Driver.Find("Home");
        game.Driver.Tap(home.CanvasPosition);
        game.Driver.Advance(0.3f);
        Assert.True(home.ActiveInTree && home.Parent is { Interactable: true, Alpha: 1 } && game.Driver.Shows("45"));
        Assert.Equal((45, fillsBar), (OwedCoins, RewardManager.Instance.RewardPanel is GiftRewardPanel));
        Expect.NoErrors(game.Driver);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheDarkLevelNeverFlashesBetweenTheVictoryAndItsPage(bool withAdvert)
    {
        using var game = new LevelGame(level: 31);
        game.Enter();
        if (withAdvert) game.Driver.FillAdverts(AdvertKind.Interstitial);
        game.Panel.CheckWin(isForce: true);
        game.Driver.AdvanceUntil(IsShown<GameWinPanel>);
        // Stops at whichever comes first, the page or the end of the victory. If the victory went
        // first, there would be a moment with neither, and the assertion would fail.
        game.Driver.AdvanceUntil(() => IsShown<GameWellDonePanel>() || !IsShown<GameWinPanel>());
        Assert.True(IsShown<GameWellDonePanel>());

        static bool IsShown<T>() where T : UIForm => GameManager.UI.GetUIForm<T>() is { ActiveInTree: true };
    }

    [Fact]
    public void WhatFliesOverThePageCrossesNoneOfItsWords()
    {
        using var game = new LevelGame(level: 4);
        game.Enter();
        HashSet<string> flown = [], faults = [];
        game.Driver.Stepped += Look;
        game.Panel.CheckWin(isForce: true);
        game.ReachWellDone();
        Assert.Equal(["+200", "x3"], flown.Order());
        Expect.Nothing(faults);

        void Look()
        {
            // While the backdrop is nearly opaque the page's words can't be read behind it, so
            // crossing them then is no fault.
            var isDark = game.Driver.Stage.Root.Find("RewardBackdrop") is { ActiveInTree: true, Alpha: > 0.8f };
            RichText[] texts = [.. game.Driver.Stage.Root.Descendants().OfType<RichText>().Where(text => text is { ActiveInTree: true, Alpha: > 0 })];
            foreach (var flying in texts.Where(text => text.Text is "x3" or "+200"))
            {
                flown.Add(flying.Text);
                if (isDark) continue;
                // `or` belongs to the pattern and `&&` comes after it, so `Touch` is asked for
                // both texts.
                foreach (var text in texts.Where(text => ((IShowsText)text).ShownText is "Well done!" or "First try!" && Touch(text, flying)))
                    faults.Add($"{flying.Text} crosses {((IShowsText)text).ShownText}");
            }
        }

        static bool Touch(RichText one, RichText other)
        {
            // Positions are taken as centres, so two boxes overlap when they are closer than half
            // their summed size in both directions: widths of 100 and 60 need less than 80. Boxes
            // that only meet at the edge don't count.
            var way = Vector2.Abs(one.CanvasPosition - other.CanvasPosition);
            return way.X < (one.ShownWidth + other.ShownWidth) / 2 && way.Y < (one.ShownSize + other.ShownSize) / 2;
        }
    }

    [Theory]
    [InlineData(0, 45, 90)]
    [InlineData(1, 15, 30)]
    public void AFirstTryTriplesTheCoinsAndAnAdvertMultipliesThemOnce(int losses, int shown, int withAdvert)
    {
        using var game = new LevelGame(level: 31);
        game.Driver.Stage.Settings.SetInt("PlayerData.LevelFailTime31", losses);
        game.Enter();
        game.Driver.FillAdverts();
        game.Panel.CheckWin(isForce: true);
        game.Driver.AdvanceUntil(() => GameManager.UI.GetUIForm<GameWellDonePanel>() is { ActiveInTree: true });
        // The page opens with the plain values, 15 coins and a bar at 6/8. Only the show turns
        // them into 45 for a first try, or leaves 15 after a loss, and moves the bar to 7/8.
        Assert.True(game.Driver.Shows("15") && game.Driver.Shows("6/8"));
        game.ReachWellDone();
        Assert.True(game.Driver.Shows($"{shown}") && game.Driver.Shows($"{withAdvert}") && game.Driver.Shows("7/8"));
        Assert.Equal(shown, OwedCoins);

        game.Press("Multiply", wait: 0.1f);
        game.Driver.WatchAdvert();
        // The advert's reward is announced a second time by hand. The coins must stay doubled, 45
        // to 90, and not become 180; x6 is the three of the first try times two.
        GameManager.Event.FireNow(null, RewardAdEarnedRewardEventArgs.Create(true, "GameWellDonePanel"));
        game.Driver.Advance(2);
        Assert.Equal((withAdvert, losses == 0), (OwedCoins, game.Driver.Shows("x6")));
    }

    /// <summary>Nothing is lost if the game is closed during the victory.</summary>
    [Theory]
    [InlineData(4, 5, false)]
    [InlineData(9, 0, true)]
    public void TheBonusAndThePresentAreNotedWithTheWin(int level, int chest, bool hasBackground)
    {
        using var game = new LevelGame(level);
        game.Enter();
        game.Panel.CheckWin(isForce: true);
        // Stops as soon as the level has gone up, long before the page could hand anything over,
        // so what is found here was written together with the win.
        game.Driver.AdvanceUntil(() => Player.NowLevel > level);
        Assert.Equal(
            (45, chest, hasBackground), (OwedCoins, game.Driver.Stage.Settings.GetInt("CanGetLevelRewardId"), Player.IsOwnBGID(3)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NextActsOnceAndNotesOnlyALifeThatWasSpent(bool hasLife)
    {
        using var game = new LevelGame(level: 2);
        game.Enter();
        game.Panel.CheckWin(isForce: true);
        game.ReachWellDone();
        if (!hasLife) Player.UseItem(TotalItemData.Life, 5);
        // Four presses of the back key may start only one level. Of five lives 4 are left; a
        // second start would leave 3. With no lives the level starts all the same, but the attempt
        // must not claim to have cost one.
        for (var i = 0; i < 2; i++)
        {
            game.Driver.Escape();
            game.Driver.Escape();
        }
        game.WaitForLevel();
        Assert.Equal((hasLife ? 4 : 0, hasLife), (Player.LifeNum, LevelAttempt.Current.CostLife));
    }

    [Theory]
    [InlineData("Use_Btn", 3)]
    [InlineData("Collect_Btn", 1)]
    public void ABackgroundIsPresentedAndThenThePageGoesOn(string answer, int background)
    {
        using var game = new LevelGame(level: 9);
        game.Enter();
        game.Panel.CheckWin(isForce: true);
        game.Press(answer, wait: 3);
        Assert.Equal((true, background), (game.Driver.Shows("0/8"), Player.BGImageIndex));
        game.Press("Home");
        game.ReachMap();
        Expect.NoErrors(game.Driver);
    }

    [Fact]
    public void PastTheLastLevelALossStillEndsTheFirstTry()
    {
        using var game = new LevelGame(level: 1905);
        game.Driver.Stage.Settings.SetInt("PlayerData.LevelFailTime1905", 1);
        game.Enter();
        game.Panel.CheckWin(isForce: true);
        game.Driver.AdvanceUntil(() => Player.NowLevel > 1905);
        Assert.Equal(0, LevelGame.Reports("Level_Pass_First_Time"));
    }

    [Fact]
    public void AWinWhosePageBreaksLeadsToTheMap()
    {
        using var game = new LevelGame(level: 12);
        game.Enter();
        // Makes building the page throw. The win must still count, and its coins must be paid on
        // the way to the map instead of staying owed.
        FormCatalog.Instance.Add(nameof(GameWellDonePanel), () => throw new InvalidOperationException("A picture is missing."));
        game.Panel.CheckWin(isForce: true);
        game.ReachMap();
        Assert.Equal((13, 0), (Player.NowLevel, OwedCoins));
    }

    [Fact]
    public void AFeatureMayTakeItsTurnBeforeTheMap()
    {
        using var game = new LevelGame(level: 12);
        var glacier = new Guest();
        LevelGuests.Invite(glacier);
        game.Enter();
        game.Panel.CheckWin(isForce: true);
        game.Press("Home", wait: 2);
        // Nothing happens until the guest calls back: the page has closed, but the map has not
        // come. Only `GoOn` lets the game continue.
        Assert.Equal((false, 0), (LevelGame.IsOnMap, GameManager.UI.GetUIGroup(UIFormType.PopupUI)!.UIFormCount));
        glacier.GoOn!();
        game.ReachMap();
    }

    sealed class Guest : ILevelGuest
    {
        public Action? GoOn { get; private set; }

        /// <summary>
        /// Keeps the callback for the test to call later and answers true in the same expression,
        /// which tells the game to wait.
        /// </summary>
        public bool TakesTurnAfterWin(Action goOn) => (GoOn = goOn) != null;
    }
}
