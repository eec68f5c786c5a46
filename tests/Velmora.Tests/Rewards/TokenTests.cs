/*
 * Checks how reward tokens fly to their entrances above the map: in which order, from which side,
 * and when the step of the map that plays them is over. Register puts an entrance into the top
 * panel and a token for it into the shared manager, whose start callback writes name and time to
 * the started list. A test then plays the tokens, either as a step through RunStep or directly,
 * and moves the time by hand.
 */
using Velmora.Game.Map;

namespace Velmora.Tests;

public sealed class TokenTests() : MapGame(level: 3)
{
    readonly List<(string Name, double Time)> started = [];

    static EntranceFlyObjectManager Tokens => EntranceFlyObjectManager.Instance;

    [Fact]
    public void TokensFlyByPriorityAndTheStepWaitsForTheLast()
    {
        // Priority 22 goes before 21, and the two with 21 keep the order of their registration.
        foreach (var (name, priority) in ((string, int)[])[("first", 21), ("second", 22), ("third", 21)]) Register(name, priority);
        RunStep(ProcessType.EntranceFlyObjects, Tokens.ShowEntranceFlyObjectsAnim);
        Assert.Equal(["second", "first", "third"], started.Select(token => token.Name));
        Assert.Equal([0, 0.3, 0.6], started.Select(token => Math.Round(token.Time - started[0].Time, 1)));
        Assert.Equal(1, GameManager.Process.Count);
        Driver.Advance(0.7f);
        Assert.Equal(0, GameManager.Process.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ATokenWhoseEntranceGoesCountsAsLanded(bool isDestroyed)
    {
        // The empty callback replaces EndEntranceFlyEvent, so the step can't end through this
        // token's landing call. The count only reaches zero if the loss of the entrance ends it.
        var entrance = Register("lost", 21, landed: () => { });
        Tween.Delay(0.3f, isDestroyed ? entrance.Destroy : () => entrance.Active = false);
        RunStep(ProcessType.EntranceFlyObjects, Tokens.ShowEntranceFlyObjectsAnim);
        Assert.Equal(0, GameManager.Process.Count);
    }

    [Theory]
    [InlineData(false, -210)]
    [InlineData(true, 210)]
    public void ATokenStartsTowardsTheMiddle(bool isFromRight, float x)
    {
        GameManager.UI.SetReadFromRight(isFromRight);
        Register("token", 21);
        Tokens.ShowEntranceFlyObjectsAnim();
        Driver.Advance(0.2f);
        Assert.Equal(x, Driver.Find("Token").CanvasPosition.X, 1f);
    }

    Node Register(string name, int priority, Action? landed = null)
    {
        var entrance = MapTopPanelManager.Current!.Add(new Node { X = -460 });
        Tokens.RegisterEntranceFlyEvent("TotalItemAtlas[Coin]", 3, priority, new(250, 0), Vector2.Zero, entrance,
            () => started.Add((name, Driver.Stage.Clock.Time)), landed ?? Tokens.EndEntranceFlyEvent);
        return entrance;
    }
}
