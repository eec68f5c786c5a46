/*
 * Tests the seasonal themes: which one runs on which day, how their boards begin, and the skins,
 * tree and bubbles that belong to them. Some tests use the rules alone through MergeRulesGame,
 * others play the screen through MergeGame. The tests of the tree mostly start from AtTheTree,
 * which sets the best level and the ornaments already hung before it opens the board and goes to
 * the tree. Each test disposes of its own game.
 */
using Velmora.Game.Ads;
using Velmora.Game.Decoration;
using Velmora.Game.Merge;
using static Velmora.Game.Merge.GuideTriggerType;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>Pumpkin Night, the Midnight Ball and Winter Feast with its tree.</summary>
public class SeasonTests
{
    [Fact]
    public void ThemesTakeTurnsAndFeastsTakeTheirDays()
    {
        using var game = new MergeRulesGame();
        DateTime[] days = [new(2026, 10, 31), new(2026, 12, 26), new(2026, 12, 28), new(2027, 1, 25), new(2027, 2, 14), new(2027, 3, 17)];
        // First takes the earliest entry that covers the day, so where periods overlap their order
        // in Schedule decides.
        Assert.Equal(
            [
                MergeTheme.Halloween, MergeTheme.Christmas, MergeTheme.DigTreasure, MergeTheme.DigTreasure, MergeTheme.LoveGiftBattle,
                MergeTheme.StPatricks,
            ],
            days.Select(day => MergeManager.Schedule.First(period => period.Covers(day)).Theme));
    }

    /// <summary>
    /// What a final chest holds depends on how many were claimed before it. With none claimed the
    /// two on the board count as first and second, with one claimed as second and third. The 21001
    /// comes only with the first.
    /// </summary>
    [Theory]
    [InlineData(1, "1:350 3:1 2:1")]
    [InlineData(0, "1:700 21001:1 3:1")]
    public void PumpkinNightSettlesItsFinalChestsInOrder(int claimed, string expected)
    {
        using var game = new MergeRulesGame(theme: MergeTheme.Halloween);
        (Model.SavedPropDistributedMap, Model.GetFinalRewardTime) = ("0#0#10112#0$0#1#10112#0", claimed);
        Assert.Equal(expected, string.Join(' ', new Settlement(Activity).Rewards.Select(reward => $"{reward.type.ID}:{reward.num}")));
    }

    /// <summary>
    /// Row and column name the square from which the guide wants a thing dragged one to the right,
    /// and they differ with the board.
    /// </summary>
    [Theory]
    [InlineData(MergeTheme.Halloween, 1, 2)]
    [InlineData(MergeTheme.Cinderella, 3, 1)]
    [InlineData(MergeTheme.Christmas, 3, 1)]
    public void EachSmallBoardLeadsFromItsFirstPopupToTheWeb(MergeTheme theme, int row, int col)
    {
        using var game = new MergeGame(isStarted: false, theme: theme);
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        // Of these three only the Midnight Ball opens with an offer.
        Assert.Equal(theme == MergeTheme.Cinderella, Shows<MergeOfferMenu>());
        game.Press("StartMerge");
        game.Driver.Advance(1);
        game.TapAnywhere();
        game.Press("Supply");
        Assert.Equal(Guide_DragMerge, Teaching);
        game.Drag((row, col), (row, col + 1));
        game.TapAnywhere();
        game.Driver.Advance(1.5f);
        Assert.Equal(Guide_Web, Teaching);
    }

    [Fact]
    public void TheFirstFinalChestOfPumpkinNightGivesItsSkin()
    {
        using var game = new MergeGame(theme: MergeTheme.Halloween);
        game.Open("2#2#10112#0");
        game.Tap(2, 2);
        // The first tap chooses the chest and the second opens it.
        game.Tap(2, 2);
        game.Driver.Advance(1.5f);
        game.Escape();
        // The panel with the skin comes only some time after the board is left, so the test waits
        // for it rather than for a fixed time.
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GetBGOrTileItemPanel)));
        game.Driver.Advance(1);
        game.Game.Press("Use_Btn", wait: 3);
        Assert.Equal(1001, GameManager.PlayerData.TileImageIndex);
    }

    [Fact]
    public void TheFirstOrnamentFliesToTheTreeAndIsHungUp()
    {
        using var game = new MergeGame(theme: MergeTheme.Christmas);
        ForgetGuides(Guide_DecorateChristmasTree);
        // The best level counts from 0, so 2 stands for level 3. Merging two 10103 reaches level
        // 4, which brings the first ornament.
        Model.CurrentMaxMergeStage = 2;
        game.Open("2#1#10103#0$2#2#10103#0");
        var board = Board;
        game.Drag((2, 1), (2, 2));
        game.TapAnywhere();
        Assert.Equal((Guide_DecorateChristmasTree, "1"), (Teaching, ((MergeMainMenu_Christmas)Menu!).Entrance.Badge.Text));
        game.Press("Tree");
        Decorate(game);
        game.Press("BackToBoard");
        // Coming back must show the very same board object, not one read again from the save.
        Assert.Equal((1, board, true), (ChristmasTree.Dressed, Board, Menu.ActiveInTree));
        Assert.Equal(Activity.Look.Music, GameManager.Sound.CurrentBgMusicName);
    }

    [Fact]
    public void TwoWaitingOrnamentsTakeTwoPresses()
    {
        // Level 8 has earned three ornaments and one is hung, so the badge says 2 and each press
        // hangs one.
        using var game = AtTheTree(bestLevel: 8, dressed: 1);
        Assert.Equal("2", ((MergeMainMenu_Christmas)Menu!).Entrance.Badge.Text);
        Decorate(game);
        Decorate(game);
        Assert.Equal((3, true, 4), (ChristmasTree.Dressed, game.Driver.Find("BackToBoard").ActiveInTree, TreeBubbles.Count));
        Assert.True(TreeBubbles.AreAllRipe);
    }

    [Fact]
    public void TheStarBringsTheSkinAndItsMusicStaysInTheRoom()
    {
        using var game = AtTheTree(bestLevel: 12, dressed: 5);
        game.Press("Decorate");
        // The skin is owned as soon as the star is hung, before the panel offers to use it.
        Assert.True(GameManager.PlayerData.IsOwnTileID(1002));
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GetBGOrTileItemPanel)));
        game.Driver.Advance(0.8f);
        game.Game.Press("Use_Btn", wait: 1.5f);
        game.Escape();
        game.Escape();
        // The long wait gives any late change of music time to happen, so that the last check
        // would notice it.
        game.Driver.Advance(10);
        Assert.Equal((null, 1002), (Menu, GameManager.PlayerData.TileImageIndex));
        Assert.DoesNotContain("Xmas", GameManager.Sound.CurrentBgMusicName);
    }

    [Fact]
    public void BubblesPayOnceAndShareOneAdvert()
    {
        using var game = AtTheTree(bestLevel: 4, dressed: 1, before: () =>
        {
            // The prizes have to be set before the tree opens. Slot 1 names a row that doesn't
            // exist and must still get a prize.
            Stage.Current.Settings.SetInt("ChristmasBubbleRewardId_0", 2);
            Stage.Current.Settings.SetInt("ChristmasBubbleRewardId_1", 77); // its row is gone
        });
        var (coins, first, second) = (Owned(TotalItemData.Coin), new TreeBubble(0), new TreeBubble(1));
        game.Driver.FillAdverts();
        game.Press(first.Placement);
        // The press pays 10, and a second Pop gives null instead of paying again.
        Assert.Equal((coins + 10, false, null), (Owned(TotalItemData.Coin), first.IsRipe, first.Pop()));
        Assert.NotNull(second.Prize);

        game.Driver.Advance(1);
        foreach (var slot in new[] { 0, 1 }) Stage.Current.Settings.SetInt($"ChristmasBubbleRewardId_{slot}", 3);
        // The first bubble isn't ripe any more, so this tap leads to the advert, which brings 25
        // on top of the 10.
        game.Driver.Tap(first.Placement);
        game.Driver.WatchAdvert();
        game.Driver.FillAdverts();
        // An advert is ready again, but the one watched for the first bubble holds back the second
        // as well, until ten minutes have passed.
        Assert.Equal((coins + 35, false), (Owned(TotalItemData.Coin), second.CanWatchAdvert));
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(10));
        Assert.True(second.CanWatchAdvert);

        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(-1)); // it was ahead
        // When the clock goes back, saved times lie in the future, and a bubble must not wait for
        // them.
        Assert.True(second.IsRipe);
    }

    [Fact]
    public void ATimerBubbleStaysWhereItFirstAppeared()
    {
        using var game = AtTheTree(bestLevel: 3, dressed: 0);
        var bubble = Sight.Front!.Add(new ChristmasTimerBubble(Activity.Look));
        bubble.Show(new(100, 200), showAnim: true);
        // A second Show must neither move the bubble nor cut short its appearing.
        bubble.Show(Vector2.Zero, showAnim: false);
        Assert.Equal("appear", bubble.Current);
        game.Driver.Advance(2);
        Assert.Equal((new Vector2(100, 200), "idle2"), (bubble.CanvasPosition, bubble.Current));
    }

    /// <summary>
    /// Level and ornaments must be in place before the board opens. What the caller adds through
    /// before is run at the same point, and the caller disposes of the game.
    /// </summary>
    static MergeGame AtTheTree(int bestLevel, int dressed, Action? before = null)
    {
        var game = new MergeGame(theme: MergeTheme.Christmas);
        // Turns a level counted from 1 into the saved figure, which counts from 0.
        Model.CurrentMaxMergeStage = bestLevel - 1;
        // The number of ornaments outlives the object, so a new tree for each step carries on from
        // the last.
        for (var stage = 0; stage < dressed; stage++) new ChristmasTree(Activity).Decorate();
        before?.Invoke();
        game.Open("");
        game.Press("Tree");
        return game;
    }

    static void Decorate(MergeGame game)
    {
        game.Press("Decorate");
        // Gives the ornament time to be hung before the next press.
        game.Driver.Advance(2);
    }
}
