/*
 * Checks tweens on nodes: the order of a sequence, loops, delays, kills and slowed time. Each test
 * adds its nodes to the stage, starts the tweens and moves the clock with driver.Advance, so the
 * values can be worked out beforehand.
 */
namespace Velmora.Tests;

public class TweenTests
{
    [Fact]
    public void ASequenceMovesItsPartsInOrderAndCallsOnce()
    {
        using var driver = new StageDriver();
        var node = driver.Stage.Root.Add(new Node());
        List<string> calls = [];
        // Both moves start at 0, the first call comes at 0.5, the pause lasts until 1.0 and the
        // way back until 1.5. The checks at 0.6 and 1.8 lie in the pause and after the end.
        Tween.Sequence(node)
            .Append(node.MoveXTo(10, 0.5f)).Join(node.MoveYTo(20, 0.25f)).Call(() => calls.Add("there"))
            .Interval(0.5f)
            .Append(node.MoveXTo(0, 0.5f)).Call(() => calls.Add("back"));

        driver.Advance(0.6f);
        Assert.Equal((new Vector2(10, 20), "there"), (node.Position, string.Join(",", calls)));
        driver.Advance(1.2f);
        Assert.Equal((new Vector2(0, 20), "there,back"), (node.Position, string.Join(",", calls)));
        Assert.False(node.IsMoving());
    }

    [Fact]
    public void LoopsDelaysAndKillsEndWhereTheyShould()
    {
        using var driver = new StageDriver();
        Node yoyo = new(), delayed = new(), killed = new(), completed = new();
        foreach (var node in new[] { yoyo, delayed, killed, completed }) driver.Stage.Root.Add(node);
        var ends = 0;
        // The first loop reaches 2 at 0.2 seconds, the second is back at 1 at 0.4.
        yoyo.ScaleTo(2, 0.2f).SetLoops(2, yoyo: true).OnComplete(() => ends++);
        delayed.RotateTo(720, 0.2f).SetDelay(0.3f);
        killed.MoveTo(9, 9, 1).OnComplete(() => ends += 10);
        completed.MoveTo(9, 9, 1).OnComplete(() => ends += 100);

        driver.Advance(0.2f);
        killed.KillTweens();
        completed.KillTweens(complete: true);
        Assert.Equal((2, 0f, new Vector2(9)), ((int)MathF.Round(yoyo.Scale), delayed.Rotation, completed.Position));
        driver.Advance(0.4f);
        // The 101 is 1 from the yoyo and 100 from the tween killed with complete, which also
        // jumped to its target. The plain kill must not add its 10.
        Assert.Equal((1f, 720f, 101), (yoyo.Scale, delayed.Rotation, ends));
        Assert.NotEqual(new Vector2(9), killed.Position);
    }

    [Fact]
    public void SlowedTimeSlowsAllButTheUnscaled()
    {
        using var driver = new StageDriver();
        Node slow = driver.Stage.Root.Add(new Node()), steady = driver.Stage.Root.Add(new Node());
        driver.Stage.Clock.TimeScale = 0.5f;
        slow.MoveXTo(100, 1).SetEase(Ease.Linear);
        steady.MoveXTo(100, 1).SetEase(Ease.Linear).SetUnscaled();
        driver.Advance(0.5f);
        // Half a second at half speed is a quarter of the way; the unscaled tween has gone half.
        Assert.Equal(25, slow.X, 0.1f);
        Assert.Equal(50, steady.X, 0.1f);
    }
}
