/*
 * Checks what happens between giving up or losing a level and being back on the map: which
 * warnings come, what they cost, and that a loss is counted once however the player taps. A test
 * enters level 12 and leaves it through the settings or by a forced loss. It then presses through
 * the warnings to the retry menu and compares lives, losses and streaks. Guest and Page stand in
 * for the features that add their own warnings, so that order, host and closing time can be chosen
 * freely.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Tests;

public class GivingUpTests
{
    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>A lost level first says how it could go on.</summary>
    [Theory]
    [InlineData(false, new[] { 2, 4, 10, 15 })]
    [InlineData(true, new[] { 1, 2, 4, 6, 10, 15 })]
    public void WarningsComeInTheirOrderAndTheLastOneOpensTheRetryMenu(bool isLost, int[] expected)
    {
        using var game = new LevelGame(level: 12);
        // The pages are handed over out of order on purpose. Page 5 doesn't apply and must never
        // appear, and page 6 belongs to the offer only, so it is expected after a loss but not
        // after quitting. Pages 1 and 10 come from the game itself.
        LevelGuests.Invite(new Guest(() => [new Page(15), new Page(2), new Page(4), new Page(5, applies: false), new Page(6, FailHost.Offer)]));
        game.Enter();
        if (isLost)
        {
            game.Panel.CheckLose(isForce: true);
            game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(ShopBuyItemPanel)));
        }
        else
        {
            game.Press("Setting_Btn");
            game.Press("Quit");
        }
        game.Driver.Advance(1);

        List<int> shown = [];
        // The page is noted before it is pressed away. The press on the last one opens the retry
        // menu, which ends the loop.
        while (!GameManager.UI.HasUIForm(nameof(LevelPlayMenu)))
        {
            shown.Add((int)game.Driver.Stage.Root.Find<FailPages>()!.Current!.PriorityType);
            game.Press(isLost ? "Close" : "Quit");
        }
        Assert.Equal(expected, shown);
    }

    /// <param name="endlessMinutes">They have run out when the player quits, but the level was entered in them.</param>
    [Theory]
    [InlineData(0, "You will lose a life!")]
    [InlineData(1, "You will lose this level!")]
    public void WithOnlyALifeOrNothingAtStakeThePlayerIsAskedOnce(int endlessMinutes, string warning)
    {
        using var game = new LevelGame(level: 12);
        if (endlessMinutes > 0) Player.AddItemNum(TotalItemData.InfiniteLifeTime, endlessMinutes);
        game.Enter();
        // The endless lives run out exactly here, after the level was entered with them. With 0
        // minutes nothing is skipped and a life is at stake.
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(endlessMinutes));
        game.Press("Setting_Btn");
        game.Press("Quit");
        // The "-1" may appear only where a life is really lost.
        Assert.Equal((true, endlessMinutes == 0), (game.Driver.Shows(warning), game.Driver.Shows("-1")));
        game.Press("Quit");
        Assert.True(GameManager.UI.HasUIForm(nameof(LevelPlayMenu)));
    }

    [Fact]
    public void ASpecialPageShowsAloneAndIsLeftOnce()
    {
        using var game = new LevelGame(level: 12);
        LevelGuests.Invite(new Guest(() => [new Page(12, isSpecial: true, leavesIn: 2)]));
        Quit(game);
        // The first press starts the page's leave of two seconds. The second one, Stay and Escape
        // all fall into that time and must neither stop it nor start another.
        game.Press("Quit");
        game.Press("Quit");
        game.Press("Stay");
        game.Driver.Escape();
        Assert.True(GameManager.UI.HasUIForm(nameof(GameLoseLifePanel)));
        game.Driver.Advance(3);
        // Once the page has left, the menu is open and the loss is counted once despite the
        // repeated presses.
        Assert.Equal((true, 1), (GameManager.UI.HasUIForm(nameof(LevelPlayMenu)), LevelExit.LossesOf(12)));
    }

    [Fact]
    public void ADoubleTapOnTheOffersCrossLeavesTheWarningBehindItOpen()
    {
        using var game = new LevelGame(level: 12);
        game.Enter();
        game.Panel.CheckLose(isForce: true);
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(ShopBuyItemPanel)));
        game.Driver.Advance(1);
        // The position is taken once, because the cross is gone after the first tap. The next two
        // hit the same spot, where the warning now lies, and must not count as an answer to it.
        var cross = GameManager.UI.GetUIForm<ShopBuyItemPanel>()!.Find("Close")!.CanvasPosition;
        for (var tap = 0; tap < 3; tap++)
        {
            game.Driver.Tap(cross);
            game.Driver.Advance(0.3f);
        }
        Assert.Equal((true, 0), (game.Driver.Shows("You will lose a life!"), LevelExit.LossesOf(12)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALevelThatIsGivenUpCountsOnce(bool byEscape)
    {
        using var game = new LevelGame(level: 12);
        BalloonRiseModel.Instance.WinningStreakTimes = 2;
        Quit(game);
        game.PassWarnings();
        Assert.Equal(0, BalloonRiseModel.Instance.WinningStreakTimes);
        BalloonRiseModel.Instance.WinningStreakTimes = 1; // a second report would clear it again
        // The level has already been reported as lost, so this second report must change nothing:
        // the streak set to 1 above has to survive it.
        LevelExit.GameFail(new GameLoseLifePanel());
        game.Driver.Advance(1); // the menu comes where the player is tapping
        if (byEscape) game.Driver.Escape();
        else game.Press("Close");
        game.ReachMap();
        // One loss, one life of five and one report, whichever way the menu was closed.
        Assert.Equal((1, 1, 4), (LevelExit.LossesOf(12), BalloonRiseModel.Instance.WinningStreakTimes, Player.LifeNum));
        Assert.Equal(1, LevelGame.Reports("Level_Home"));
    }

    [Fact]
    public void RetryingCostsALifeAndWithoutOneTheMapIsStillReached()
    {
        using var game = new LevelGame(level: 12);
        // Two of five lives are left. The first try and the retry take one each, so the second
        // loss finds none.
        Player.UseItem(TotalItemData.Life, 3);
        Quit(game);
        game.PassWarnings();
        game.Press("Play");
        game.WaitForLevel();
        Assert.Equal((0, true), (Player.LifeNum, game.IsPlaying));

        game.Panel.CheckLose(isForce: true);
        game.PassWarnings("Close");
        game.Press("Play");
        // Without a life Play opens the shop instead of the level. Leaving both must lead to the
        // map, with two losses counted and the lives not below 0.
        Assert.True(GameManager.UI.HasUIForm("LifeShopPanel"));
        game.Driver.Escape();
        game.Press("Close");
        game.ReachMap();
        Assert.Equal((0, 2), (Player.LifeNum, LevelExit.LossesOf(12)));
    }

    [Fact]
    public void RefilledLivesFlyToABarThatTheRetryMenuDoesNotCover()
    {
        using var game = new LevelGame(level: 12);
        game.Enter();
        // The lives are used up only after entering, since the level couldn't be begun without
        // one. The retry menu then has to send the player to the shop.
        Player.UseItem(TotalItemData.Life, Player.LifeNum);
        game.Panel.CheckLose(isForce: true);
        game.PassWarnings("Close");
        game.Press("Play");
        game.Press("Refill");
        var bar = Assert.Single(GameManager.UI.GetUIForm<LevelPlayMenu>()!.Descendants().OfType<LifeBar>());
        // The lives fly to the receiver registered last. It has to be the bar in the menu itself,
        // for one behind it would be covered.
        Assert.Same(bar, RewardManager.Instance.LifeFlyReceiver);
        Assert.Equal(1, bar.Alpha);
        game.Driver.Advance(4);
        // The bar is there for the flight only and fades once all five lives have arrived.
        Assert.Equal((5, 0), (Player.LifeNum, bar.Alpha));
    }

    [Fact]
    public void AFeatureMayShowTheLossInPlaceOfTheRetryMenu()
    {
        using var game = new LevelGame(level: 12);
        var glacier = new Guest(() => [], takesOver: true);
        LevelGuests.Invite(glacier);
        Quit(game);
        while (glacier.Leave == null) game.Press("Quit");
        Assert.False(GameManager.UI.HasUIForm(nameof(LevelPlayMenu)));
        // The guest now holds the way out. Until it calls Leave the player stays in the level, and
        // the loss must be counted once although the retry menu never came.
        glacier.Leave();
        game.ReachMap();
        Assert.Equal(1, LevelExit.LossesOf(12));
    }

    static void Quit(LevelGame game)
    {
        game.Enter();
        game.Press("Setting_Btn");
        game.Press("Quit");
    }

    /// <summary>
    /// The pages come from a function, so each request makes new ones instead of handing out nodes
    /// already in use. Leave stays null until the game asks about the loss, which lets a test wait
    /// for that moment.
    /// </summary>
    sealed class Guest(Func<BaseGameFailPanel[]> pages, bool takesOver = false) : ILevelGuest
    {
        public Action? Leave { get; private set; }

        public IEnumerable<BaseGameFailPanel> MakeLosePages() => pages();

        public bool TakesOverLoss(Action leaveForMap)
        {
            Leave = leaveForMap;
            return takesOver;
        }
    }

    sealed class Page(int priority, FailHost host = FailHost.All, bool applies = true, bool isSpecial = false, float leavesIn = 0.1f)
        : BaseGameFailPanel
    {
        /// <summary>
        /// The number is cast without a check, so a test can also place a page where the enum has
        /// no name.
        /// </summary>
        public override GameFailPanelPriorityType PriorityType => (GameFailPanelPriorityType)priority;

        public override FailHost ShownIn => host;

        public override bool IsShowFailPanel => applies;

        public override bool IsSpecialPanel => isSpecial;

        public override void ShowFailPanel() { }

        /// <summary>
        /// The finish comes only after a delay, as with a page that plays an animation. This leaves
        /// a gap in which further taps can be tried.
        /// </summary>
        public override void CloseFailPanel(Action finish) => Tween.Delay(leavesIn, finish);
    }
}
