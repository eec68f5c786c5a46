/*
 * Plays single merge themes in a full MergeGame and checks what reaches the banner adverts, the
 * developer's rows and the analytics reports. The later tests begin in Cut, which presses a
 * developer row by its label and opens the board again, so that play starts from the state the row
 * left behind. From there they play on by hand, by rules or by time, and compare the theme's
 * progress with the number of reports.
 */
using Velmora.Game.Merge;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>Where the themes meet the rest of the game: the banner, the developer's window, the analytics.</summary>
public class ThemeWiringTests
{
    [Theory]
    [InlineData(MergeTheme.LoveGiftBattle)]
    [InlineData(MergeTheme.DigTreasure)]
    public void TheLargeBoardsKeepTheBannerAway(MergeTheme theme)
    {
        using var game = new MergeGame(theme: theme);
        // The banner is asked for before the board opens, so that its hiding can only come from
        // the board and not from a missing request.
        GameManager.Ads.ShowBanner(null, clearAllRequests: true);
        game.Open(null);
        Assert.True(GameManager.Ads.IsBannerAdInHideStatus);
        game.Driver.Advance(3); // Jasper arrives first
        game.Escape();
        Assert.False(GameManager.Ads.IsBannerAdInHideStatus);
    }

    [Fact]
    public void TheTreeIsDressedAndReportedFromItsShortCut()
    {
        using var game = Cut(MergeTheme.Christmas, "Every ornament");
        var hand = new MergeHand(game);
        for (var moves = 0; moves < 200; moves++) hand.Move();
        Assert.Equal((true, 6), (ChristmasTree.IsComplete, LevelGame.Reports("Merge_Xmas_Tree_Decorate_Stage")));
        Assert.InRange(LevelGame.Reports("Merge_Xmas_Tree_Pop_Claim"), TreeBubbles.MostBubbles, 27);
    }

    [Fact]
    public void TheThiefsLastStageIsWonAndReported()
    {
        using var game = Cut(MergeTheme.LoveGiftBattle, "The thief's last stage");
        // The battle's stage and damage are static, so this second instance fights the same battle
        // as the open board and needs no screen.
        var battle = new ThiefBattle(Board.Tables);
        while (!battle.IsThiefDefeated) battle.Throw();
        battle.DeliverAll(Board);
        Assert.Equal((true, 1), (Activity.IsComplete, LevelGame.Reports("Merge_Stage_Task_Complete")));
    }

    [Fact]
    public void GemPointsPayAndReportEachStage()
    {
        using var game = Cut(MergeTheme.DigTreasure, "+500 gem points");
        game.Driver.AdvanceUntil(() => MineStages.Number == 4, 40);
        // Stage number 4 means that three stages are finished, hence three reports; 240 is what
        // remains of the points at that moment.
        Assert.Equal((240, 3), (MineStages.Points, LevelGame.Reports("DigTreasure_Merge_Task_Unlock")));
    }

    /// <summary>Presses a row over the open board, and opens that again.</summary>
    static MergeGame Cut(MergeTheme theme, string row)
    {
        var game = new MergeGame(theme: theme);
        game.Open(null);
        // First throws if no row carries exactly this label, so a renamed row fails here and not
        // in a later assertion.
        new MergeFeature().DeveloperRows.Rows.OfType<DelayButton>().First(button => button.Name == row).Clicked!();
        game.Open(null);
        return game;
    }
}
