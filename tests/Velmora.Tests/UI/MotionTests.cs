/*
 * Tests movement over time: shakes, tile flights, delayed appearances, skeleton playback and a
 * visibility watcher. Each test puts its nodes on a fresh StageDriver and advances the clock in
 * steps chosen to fall just before or after the moment in question, so a changed duration in the
 * animation code can break them.
 */
namespace Velmora.Tests;

public class MotionTests
{
    [Fact]
    public void AShakerSwingsWeakerAndWeakerAndStartsAgain()
    {
        using var driver = new StageDriver();
        var shaker = driver.Stage.Root.Add(new ObjectShaker { X = 50, PositionShake = new(12, 0), ShakeBetweenTime = 0.5f });
        shaker.OnInit();
        // Runs 12 frames and returns the largest distance from the resting X of 50. Each call
        // moves time on, so successive calls measure successive swings.
        float Widest()
        {
            var widest = 0f;
            for (var i = 0; i < 12; i++)
            {
                driver.AdvanceFrames();
                widest = MathF.Max(widest, MathF.Abs(shaker.X - 50));
            }
            return widest;
        }

        // The swing of 12 loses a sixth, which is 2, each time: 12, 10, 8, 6, 4, 2 over six
        // windows, and the seventh is still.
        Assert.Equal([12f, 10, 8, 6, 4, 2], Enumerable.Range(0, 6).Select(_ => MathF.Round(Widest())));
        Assert.Equal(0, Widest()); // it rests
        // The still window has already used up part of the half second between shakes, so the next
        // shake falls within this wait and the window after it.
        driver.Advance(0.4f);
        Assert.True(Widest() > 5);
        // The reset comes in the middle of a swing and must put the node back at its own place at
        // once.
        shaker.OnReset();
        Assert.Equal(50, shaker.X);
    }

    [Fact]
    public void TheLastTilesMeetAndEndTheLevel()
    {
        using var driver = new StageDriver();
        var tiles = Enumerable.Range(0, 3).Select(i => driver.Stage.Root.Add(new Node { X = i * 100 - 100 })).ToArray();
        var finished = 0;
        AnimUtil.ShowLastTileDestroyAnim(tiles[0], tiles[1], tiles[2], () => finished++);
        driver.Advance(0.3f);
        Assert.True(tiles[0].Y > 280 && finished == 0);
        driver.Advance(0.4f);
        Assert.Equal(1, finished);
        // The tiles start at X -100, 0 and 100, and all of them end where the first one stood, at
        // their normal size.
        Assert.All(tiles, tile => Assert.Equal(new Vector2(-100, 0), tile.Position));
        Assert.All(tiles, tile => Assert.Equal(1, tile.ScaleX, 0.001f));
    }

    [Fact]
    public void AShakenScreenComesToRestWhereItWas()
    {
        using var driver = new StageDriver();
        ShakeController.StartShake();
        driver.Advance(0.25f);
        // The shake moves the root of the stage, and with it everything shown. It must return to
        // exactly zero, or each shake would leave the screen a little off.
        Assert.NotEqual(Vector2.Zero, driver.Stage.Root.Position);
        driver.Advance(0.4f);
        Assert.Equal(Vector2.Zero, driver.Stage.Root.Position);
    }

    [Fact]
    public void ThingsAppearEveryTimeTheyAreShown()
    {
        using var driver = new StageDriver();
        Node late = new(), popping = new UIAnimUtil { TargetScale = 1.5f, Children = [new DelayShowObject(1) { Children = [late] }] };
        driver.Stage.Root.Add(popping);
        // The second round starts by switching the node off and on, which must bring the scale
        // back to 0 and hide the late child again. The pop is over by 0.9 seconds, and the child
        // comes between 0.9 and 1.1.
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal((0f, false), (popping.Scale, late.ActiveInTree));
            driver.Advance(0.9f);
            Assert.Equal((1.5f, false), (popping.Scale, late.ActiveInTree));
            driver.Advance(0.2f);
            Assert.True(late.ActiveInTree);
            popping.Active = false;
            popping.Active = true;
        }
    }

    [Fact]
    public void OnlyWeakDevicesGoWithoutMotion()
    {
        using var driver = new StageDriver();
        Assert.Equal([0f, 1], new[] { DeviceType.SurpLow, DeviceType.Low }.Select(device =>
        {
            // The device type is set before the puppet is added, since its speed is read as soon
            // as Add returns.
            SystemInfoManager.DeviceType = device;
            return driver.Stage.Root.Add(new Puppet
            {
                Children = [new SkeletonPlaybackLimiter(SkeletonPlaybackLimiter.DeviceTier.SuperLowDevice)],
            }).Speed;
        }));
    }

    [Fact]
    public void AFigurePlaysAgainAfterARest()
    {
        using var driver = new StageDriver();
        var plays = 0;
        driver.Stage.Root.Add(new Puppet
        {
            Motions = new Dictionary<string, Motion> { ["wave"] = new Motion(0.5f).Event(0.1f, "waved") },
            Heard = _ => plays++,
            Children = [new SkeletonPlaybackControl("wave")],
        });
        driver.Advance(1.4f);
        Assert.Equal(1, plays);
        driver.Advance(2.8f);
        // The event comes once per wave, so the count is the number of plays. The range leaves
        // room for a rest that is not of one exact length.
        Assert.InRange(plays, 2, 3);
    }

    [Fact]
    public void ThingsAppearInTurnUnlessAnEarlierOneLoops()
    {
        using var driver = new StageDriver();
        Node first = new(), second = new(), looping = new(), never = new();
        driver.Stage.Root.Add(new SetDelayTime(new(first, 1), new(second, 2)));
        // A looping entry has no end, so whatever is listed after it never gets its turn, however
        // long the clock runs.
        driver.Stage.Root.Add(new SetDelayTime(new(looping, 1, IsLoop: true), new(never, 2)));
        driver.Advance(1.5f);
        Assert.Equal((true, false), (first.Active, second.Active));
        driver.Advance(3);
        Assert.Equal((true, true, false), (second.Active, looping.Active, never.Active));
    }

    [Fact]
    public void ACopyFliesItsRouteUpToTheTargetsHeight()
    {
        using var driver = new StageDriver();
        var route = driver.Stage.Root.Add(new UIPathRoute(new(0, -100), new(200, 0), new(50, 100)) { Y = -300 });
        Node? arrived = null;
        route.FlyEffectTo(new Node(), new(0, 500), useTime: 1, copy => arrived = copy);
        driver.Advance(1.1f);
        // The copy ends at X 50, from the last point of the route, and at Y 500, from the target.
        // The target's own X of 0 plays no role.
        Assert.InRange(Vector2.Distance(new(50, 500), arrived!.CanvasPosition), 0, 0.1f);
    }

    [Fact]
    public void AWatcherTellsOnceWhenItComesIntoTheWindowAndOnceWhenItLeaves()
    {
        using var driver = new StageDriver();
        List<bool> told = [];
        // The node crosses the whole window in one second, from far below to far above, so it
        // comes in once and leaves once.
        driver.Stage.Root.Add(new UguiVisible(told.Add) { Size = new(100, 100), Y = -2000 }).MoveYTo(2000, 1);
        driver.Advance(1.5f);
        Assert.Equal([true, false], told);
    }
}
