/*
 * Pauses a level the moment it opens and checks that its news waits behind the pause.
 * `PauseAtOnce` prepares the level, starts it and presses the back key as soon as the level's
 * panel is there; the tests then resume or give up and look for the news with `IsShown`. The
 * levels are picked so that exactly the named news is due in them.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>Whatever a level shows at its start waits for a player who has paused it, and stays away from one who gave it up.</summary>
public class PausedStartTests
{
    [Theory]
    [InlineData(30, nameof(GameFirstTryPanel))]
    [InlineData(11, nameof(ElementUnlockPanel))]
    [InlineData(12, nameof(GameShowBoostPanel))]
    [InlineData(9, nameof(SkillUnlockRewardPanel))]
    [InlineData(80, nameof(TimeLimitGuideTemplate))]
    public void ItComesAfterThePause(int level, string news)
    {
        using var game = PauseAtOnce(level, news);
        // Three seconds would be enough for the news to appear if the pause did not hold it back.
        game.Driver.Advance(3);
        Assert.Equal((true, false), (IsShown(nameof(GameSettingPanel)), IsShown(news)));
        game.Press("Resume");
        Assert.True(IsShown(news));
    }

    [Theory]
    [InlineData(30, nameof(GameFirstTryPanel))]
    [InlineData(11, nameof(ElementUnlockPanel))]
    public void ALevelThatWasGivenUpBeforeItsNoticeShowsItAtTheNextTry(int level, string news)
    {
        using var game = PauseAtOnce(level, news);
        game.PassWarnings();
        game.Driver.Advance(3);
        Assert.False(IsShown(news));
        game.Press("Play");
        game.Driver.AdvanceUntil(() => IsShown(news), 10, news);
    }

    [Fact]
    public void TheFingerOfANewPropComesAfterThePause()
    {
        using var game = PauseAtOnce(9, nameof(SkillUnlockRewardPanel));
        game.Press("Resume");
        // Collecting the reward makes the finger the next thing due, so the pause has to come
        // directly after it.
        ShopGame.Collect(game.Driver);
        game.Driver.Escape();
        game.Driver.Advance(3);
        Assert.Equal((true, false), (IsShown(nameof(GameSettingPanel)), IsShown(nameof(CommonGuideMenuByFinger))));
        game.Press("Resume");
        Assert.True(IsShown(nameof(CommonGuideMenuByFinger)));
    }

    /// <summary>
    /// Reward panels are held by `RewardManager`, so both places have to be asked.
    /// </summary>
    static bool IsShown(string screen) => ShopGame.IsOpen(screen) || RewardManager.Instance.RewardPanel?.Name == screen;

    static LevelGame PauseAtOnce(int level, string news)
    {
        var game = new LevelGame(level);
        // Set to false in the other cases, so that no show of boosters comes in ahead of the news
        // under test.
        GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", news == nameof(GameShowBoostPanel));
        if (news == nameof(TimeLimitGuideTemplate))
        {
            // The time limit's guide needs a calendar challenge, so a date and its level are
            // entered before the level starts.
            GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2026, 3, 1));
            CalendarChallengeModel.Instance.DailyLevelNum["2026-03-01"] = DTLevelID.ChallengeLevelBase + 60;
        }
        ProcedureUtil.ProcedureMapToGame();
        game.Driver.AdvanceUntil(() => IsShown(nameof(DavoZuzadPanel)), 10, "the level");
        game.Driver.Escape();
        return game;
    }
}
