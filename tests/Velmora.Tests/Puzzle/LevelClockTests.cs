using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>The clock of a timed level runs only while the player can play.</summary>
public sealed class LevelClockTests : IDisposable
{
    readonly LevelGame game = new(level: 90);
    readonly TimeBar clock;

    public LevelClockTests()
    {
        game.Enter();
        clock = game.Panel.Find<TimeBar>()!;
        clock.Begin(90);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ItStandsBehindAPausePageThatCameDuringAPropsShow()
    {
        game.Driver.Tap(nameof(TotalItemType.Prop_Absorb));
        game.Driver.Advance(0.3f);
        game.Driver.Escape();
        game.Driver.Advance(10);
        Assert.InRange(clock.ContinueAddTime, 0, 1);

        game.Driver.Tap("Resume");
        game.Driver.Advance(5);
        Assert.InRange(clock.ContinueAddTime, 5, 6);
    }

    [Fact]
    public void ItStandsWhileAPropWorksThatWasJustBought()
    {
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.AutoUsePropSkill, TotalItemData.Prop_Absorb));
        game.Driver.Advance(0.1f);
        game.Driver.AdvanceUntil(() => game.Panel.Interactable, 5, "the end of the prop's show");
        Assert.InRange(clock.ContinueAddTime, 0, 1);
    }

    [Fact]
    public void LosingTheFocusPausesButIsNoTapOnTheSettings()
    {
        game.Driver.Stage.SetFocus(false);
        game.Driver.Advance(1);
        Assert.True(game.Driver.Shows("Paused"));
        Assert.Equal(0, LevelGame.Reports("Level_Setting"));
    }
}
