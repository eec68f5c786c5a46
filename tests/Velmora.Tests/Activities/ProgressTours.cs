/*
 * Plays three activity tours through the real map, menus and levels: the calendar with the frog
 * pond, the gold mine with the endless chest, and the beanstalk. A tour starts the game at a fixed
 * date and level, wins levels until the activity greets the player, then taps on to its last
 * prize. The steps depend on their order, because they share one running game, its clock and its
 * player. Private helpers hold the repeated rounds, and the asserts compare totals at the end of a
 * stretch, so a reward given twice or not at all shows up there.
 */
using Velmora.Game.Ads;
using Velmora.Game.Beanstalk;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.Cards;
using Velmora.Game.EndlessChest;
using Velmora.Game.FrogJump;
using Velmora.Game.GoldCollection;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

public sealed class CalendarAndFrogTour() : Tour(new(2027, 2, 20, 10, 0, 0), level: 67)
{
    [Fact]
    public void FromTheGuideToAMonthlyChestAndOverThePond()
    {
        // With six days of February already marked, winning the 20th makes seven, and the monthly
        // chest is awaited right after that win.
        for (var day = 1; day <= 6; day++) CalendarChallengeModel.Instance.FinishDays[$"2027-02-{day:00}"] = 1;
        WinAndGoHome();
        game.PassPopups(() => GameManager.Process.CurrentProcessName == nameof(ProcessType.ShowCalendarChallengeGuide));
        Meet(nameof(CommonGuideMenu));
        FollowGuideTo<CalendarChallengeEntranceBtn>();
        See("calendar");
        WinChosenDay();
        Receive("monthly-chest");
        Tap("PreviousMonth");
        Tap("Day12");
        See("last-month");
        WinChosenDay();
        Driver.Advance(3);
        See("celebrated");
        Tap("Close");
        game.ComeToRest();
        var calendar = GameManager.Task.CalendarChallengeManager;
        Assert.True(calendar.CheckFinishDay(new(2027, 2, 20)) && calendar.CheckFinishDay(new(2027, 1, 12)));
        // Only the first win raised the level, from 67 to 68: the two calendar wins leave it
        // alone. One chest is reported, so January's single day opened none.
        Assert.Equal((68, 1), (Player.NowLevel, LevelGame.Reports("DailyChallenge_Open_Chest")));

        Driver.JoinCardSeason();
        // Counted after joining the season and before the pond, so that the closing assert sees
        // only the four packs from the leaves.
        var packs = LevelGame.Reports("Card_Package_Open");
        Driver.FillAdverts();
        Enter<FrogJumpEntranceBtn>();
        Driver.Advance(5);
        See("pond");
        // Five leaves are reached by advert. Two minutes pass before each hop, and the adverts are
        // filled again because the hop before used one. What remains of the pond is bought at once
        // afterwards.
        for (var leaf = 1; leaf <= 5; leaf++)
        {
            Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(2));
            Driver.FillAdverts();
            Tap("FrogJump");
            Driver.WatchAdvert();
            Driver.Advance(1.8f);
            if (leaf == 1) See("hop");
        }
        Receive("leaf-with-a-pack");
        Tap("Buy");
        ShopGame.Answer(Driver, "Pay");
        Driver.Advance(4);
        See("all-the-way");
        Receive("all-prizes");
        See("map");
        Assert.Equal((packs + 4, false), (LevelGame.Reports("Card_Package_Open"), Entrance<FrogJumpEntranceBtn>().Active));
    }

    /// <summary>
    /// Expects the calendar to be open with a day chosen, and ends on the calendar again, so a
    /// caller can choose another day straight away.
    /// </summary>
    void WinChosenDay()
    {
        Tap("PlayDay");
        Levels.WaitForLevel();
        // A popup that lies over the new level gets four seconds to go before the board is won.
        if (GameManager.UI.GetUIGroup(UIFormType.PopupUI)?.CurrentUIForm != null) Driver.Advance(4);
        See("day");
        WinBoard();
        Levels.Press("Claim", wait: 5);
        See("stamped");
        Driver.Tap(Vector2.Zero);
        Meet(nameof(CalendarChallengeMenu), wait: 0.6f);
    }
}

public sealed class GoldAndChestTour() : Tour(new(2026, 12, 28, 13, 0, 0), level: 40)
{
    static GoldCollectionTaskManager Gold => GameManager.Task.GoldCollectionTaskManager;

    /// <summary>
    /// Searches the board anew at each use, and is null while no gold tile can be reached.
    /// </summary>
    TileItemData? OpenGold => Levels.Play.ReachableTiles.FirstOrDefault(tile => tile.TileID == GoldTileUtil.GoldTileID);

    [Fact]
    public void AWeekOfGoldAndAWeekendOfChests()
    {
        Driver.JoinCardSeason();
        WinAndGoHome();
        Meet(nameof(GoldCollectionStartPanel));
        Tap("Rules", wait: 2);
        See("rules");
        Driver.Tap(Vector2.Zero);
        Driver.Advance(1);
        Tap("Go");
        PlayFromMenu();
        See("gold-tiles");
        // Plays on until a gold tile lies free. The tap that follows needs one, so a hundred moves
        // without gold fail the test there.
        for (var moves = 0; moves < 100 && OpenGold == null; moves++)
        {
            Levels.Move();
            Driver.Advance(0.5f);
        }
        Levels.Tap(OpenGold!); // before it wears off
        WinAndGoHome(byTiles: true);
        Assert.True(Gold.TotalCollectNum > 0);
        game.PassPopups(() => MapSteps.Hud?.Find<GoldBar>() is { ActiveInTree: true });
        Driver.Advance(0.5f);
        See("first-gold");
        game.ComeToRest();
        Enter<GoldCollectionEntrance>();
        See("mine");
        Tap("Close");

        // a single prize, a chest with a card pack, and several stages at once
        foreach (var stage in (int[])[Gold.CurrentIndex, Gold.CurrentIndex + 1, 10])
        {
            // Collects one more than is missing: with 20 gathered and 50 needed it asks for 31.
            // The list of stages was built before the loop, so its second entry does not shift
            // when the first stage is done.
            Gold.Collect(Gold.DataTable.GetNeedCollectNum(stage) - Gold.TotalCollectNum + 1);
            Arrive();
            WatchTheBar(until: stage == 10 ? nameof(GoldCollectionEndPanel) : null);
        }
        Assert.Equal((true, 5), (Gold.CheckAllTaskComplete(), LevelGame.Reports("Card_Package_Open")));
        Tap("Go");

        Return(new(2027, 1, 18, 10, 0, 0), level: 68, until: nameof(EndlessChestPanel));
        Meet(nameof(EndlessChestPanel));
        var coins = Player.CoinNum;
        // The fifth place asks for money, hence the answer to the shop. The six together bring
        // 1800 coins.
        for (var place = 1; place <= 6; place++)
        {
            Tap($"Open{place}", wait: 0.3f);
            if (place == 5) ShopGame.Answer(Driver, "Pay");
            if (place >= 5) See("opened");
            Driver.Advance(2);
        }
        Tap("Close");
        game.ComeToRest();
        Assert.Equal(coins + 1800, Player.CoinNum);
        // Three days later the activity is over, and what was still owed arrives by itself: 1880 -
        // 1800 = 80 coins, after which the entrance is gone.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(3));
        Receive("owed");
        Assert.Equal((coins + 1880, false), (Player.CoinNum, Entrance<EndlessChestEntrance>().Active));
    }

    /// <summary>
    /// Waits for the gold bar before the reward that it leads to. Without a form to end on, the map
    /// must come to rest, otherwise that form is met.
    /// </summary>
    void WatchTheBar(string? until = null)
    {
        game.PassPopups(() => MapSteps.Hud?.Find<GoldBar>() is { ActiveInTree: true });
        Driver.Advance(0.5f);
        See("bar");
        Receive("stage", wait: 0.8f);
        See("bar-after");
        if (until == null) game.ComeToRest();
        else Meet(until);
    }
}

/// <summary>In spring, when the two skins differ.</summary>
public sealed class BeanstalkTour() : Tour(new(2027, 3, 22, 10, 0, 0), level: 54)
{
    static ClimbBeanstalkManager Climb => ClimbBeanstalkManager.Instance;

    /// <summary>
    /// Asked for at each use, since the name of the menu follows the skin and the test changes
    /// ActivityTypeIndex midway.
    /// </summary>
    static string Ladder => Climb.GetClimbBeanstalkMenuName(nameof(ClimbBeanstalkMenu));

    [Fact]
    public void AFallAndAWholePhaseInEachSkin()
    {
        Climb.ActivityTypeIndex = 0;
        // Wins until the activity begins, eight times at most. Between wins, popups are passed
        // until it has started or the map has no process left.
        for (var wins = 0; wins < 8 && !Climb.CheckActivityHasStarted(); wins++)
        {
            WinAndGoHome();
            game.PassPopups(() => Climb.CheckActivityHasStarted() || LevelGame.IsOnMap && GameManager.Process.Count == 0);
        }
        Meet(nameof(ClimbBeanstalkWelcomeMenu));
        Tap("Go", wait: 5);
        Tap("Play");
        PlayFromMenu();
        FallAndFinishPhase();
        Climb.ActivityTypeIndex = 1;
        FallAndFinishPhase();
        Assert.Equal(3, ClimbBeanstalkModel.Instance.CurrentPhaseID);
    }

    /// <summary>
    /// Climbs one step first, so that giving up the next level has a streak to break. Then as many
    /// wins as the phase has steps finish it from the bottom.
    /// </summary>
    void FallAndFinishPhase()
    {
        ClimbOne();
        Levels.Enter();
        Assert.Contains(typeof(ClimbBeanstalkLosePanel), GiveUpLevel());
        Driver.Advance(1);
        Driver.Escape();
        Meet(Ladder, wait: 0.8f);
        Driver.Advance(2);
        Tap("Close");
        game.ComeToRest();
        for (var steps = Climb.Steps.Count; steps > 0; steps--) ClimbOne();
    }

    void ClimbOne()
    {
        WinAndGoHome();
        if (Climb.HasRewardToClaim)
        {
            // Read before the chest is collected, while streak and steps still belong to this
            // phase. After the last chest the ladder shows once more and needs longer.
            var isLast = Climb.CurrentWinStreak == Climb.Steps.Count;
            Meet(Ladder, wait: 0.7f);
            Receive("chest");
            if (isLast) Meet(Ladder, wait: 4.5f);
        }
        game.ComeToRest();
    }
}
