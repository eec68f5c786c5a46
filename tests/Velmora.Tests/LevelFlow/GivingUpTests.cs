using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Tests;

public class GivingUpTests
{
    static PlayerDataComponent Player => GameManager.PlayerData;

    [Fact]
    public void WhoQuitsSeesAllThatIsAtStakeInItsOrderAndIsAskedOnce()
    {
        using var game = new LevelGame(level: 12);
        LevelGuests.Invite(new Guest(() => [new Page(15), new Page(2), new Page(4), new Page(5, applies: false), new Page(6, FailHost.Offer)]));
        Quit(game);
        Assert.Equal(["2", "4", "Lose.Life", "15"], StakesOnScreen<GameLoseLifePanel>());
        game.Driver.Advance(0.4f);
        Assert.All(GameManager.UI.GetUIForm<GameLoseLifePanel>()!.Descendants().OfType<Card>(), card => Assert.Equal(1, card.Scale));
        game.Press("Quit");
        Assert.True(GameManager.UI.HasUIForm(nameof(LevelPlayMenu)));
    }

    [Fact]
    public void WhatTheLevelWouldOnlyHaveBroughtIsNotCalledLost()
    {
        using var game = new LevelGame(level: 12);
        LevelGuests.Invite(new Guest(() => [new Page(4, isMissedOnly: true)]));
        Quit(game);
        Assert.All(["You'd lose:", "-1", "You'd miss out on:", "x4"], text => Assert.True(game.Driver.Shows(text), text));
        Assert.False(game.Driver.Shows("-4"));
    }

    /// <summary>The first page tells how to go on. The life is spent anyway: it only counts where nothing else is at stake.</summary>
    [Theory]
    [InlineData("Lose.Life")]
    [InlineData("4", 4)]
    [InlineData("4 15", 15, 4)]
    public void ALostLevelIsGivenUpWithTwoTapsHoweverMuchIsAtStake(string atStake, params int[] others)
    {
        using var game = new LevelGame(level: 12);
        LevelGuests.Invite(new Guest(() => [.. others.Select(priority => new Page(priority))]));
        game.Enter();
        game.Panel.CheckLose(isForce: true);
        game.Driver.AdvanceUntil(() => game.Driver.Stage.Root.Find("GiveUp") is { ActiveInTree: true });
        game.Driver.Advance(1);
        Assert.Empty(StakesOnScreen<ShopBuyItemPanel>());
        game.Press("GiveUp");
        Assert.Equal(atStake.Split(' '), StakesOnScreen<ShopBuyItemPanel>());
        game.Press("GiveUp");
        Assert.True(GameManager.UI.HasUIForm(nameof(LevelPlayMenu)));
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
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(endlessMinutes));
        game.Press("Setting_Btn");
        game.Press("Quit");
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
        game.Press("Quit");
        game.Press("Quit");
        game.Press("Stay");
        game.Driver.Advance(3);
        Assert.Equal((true, 1), (GameManager.UI.HasUIForm(nameof(LevelPlayMenu)), LevelExit.LossesOf(12)));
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
        LevelExit.GameFail(new GameLoseLifePanel());
        game.Driver.Advance(1); // the menu comes where the player is tapping
        if (byEscape) game.Driver.Escape();
        else game.Press("Close");
        game.ReachMap();
        Assert.Equal((1, 1, 4), (LevelExit.LossesOf(12), BalloonRiseModel.Instance.WinningStreakTimes, Player.LifeNum));
        Assert.Equal(1, LevelGame.Reports("Level_Home"));
    }

    [Fact]
    public void RetryingCostsALifeAndWithoutOneTheMapIsStillReached()
    {
        using var game = new LevelGame(level: 12);
        Player.UseItem(TotalItemData.Life, 3);
        Quit(game);
        game.PassWarnings();
        game.Press("Play");
        game.WaitForLevel();
        Assert.Equal((0, true), (Player.LifeNum, game.IsPlaying));

        game.Panel.CheckLose(isForce: true);
        game.PassWarnings("GiveUp");
        game.Press("Play");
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
        Player.UseItem(TotalItemData.Life, Player.LifeNum);
        game.Panel.CheckLose(isForce: true);
        game.PassWarnings("GiveUp");
        game.Press("Play");
        game.Press("Refill");
        var bar = Assert.Single(GameManager.UI.GetUIForm<LevelPlayMenu>()!.Descendants().OfType<LifeBar>());
        Assert.Same(bar, RewardManager.Instance.LifeFlyReceiver);
        Assert.Equal(1, bar.Alpha);
        game.Driver.Advance(4);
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
        glacier.Leave();
        game.ReachMap();
        Assert.Equal(1, LevelExit.LossesOf(12));
    }

    static IEnumerable<string> StakesOnScreen<THost>() where THost : UIForm =>
        GameManager.UI.GetUIForm<THost>()!.Find<FailPages>()!.Current!.Stakes.Select(stake => stake.Name);

    static void Quit(LevelGame game)
    {
        game.Enter();
        game.Press("Setting_Btn");
        game.Press("Quit");
    }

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

    sealed class Page(
        int priority,
        FailHost host = FailHost.All,
        bool applies = true,
        bool isSpecial = false,
        float leavesIn = 0.1f,
        bool isMissedOnly = false) : BaseGameFailPanel
    {
        public override GameFailPanelPriorityType PriorityType => (GameFailPanelPriorityType)priority;

        public override IEnumerable<Stake> Stakes =>
            isMissedOnly ? Stake.Missed(priority, "TotalItemAtlas[Star]", $"{priority}") : [new("TotalItemAtlas[Star]", $"{priority}")];

        public override FailHost ShownIn => host;

        public override bool IsShowFailPanel => applies;

        public override bool IsSpecialPanel => isSpecial;

        public override void ShowFailPanel() { }

        public override void CloseFailPanel(Action finish) => Tween.Delay(leavesIn, finish);
    }
}
