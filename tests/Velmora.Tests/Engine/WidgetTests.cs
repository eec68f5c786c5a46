/*
 * Checks scroll views, toggles, the hole mask and the layouts on a stage without a real player.
 * Fingers are played by the StageDriver or directly through Stage.Input, and glides and springs
 * move on only when the driver advances the time. Places are measured from the middle of the
 * parent unless an anchor says otherwise.
 */
namespace Velmora.Tests;

public class WidgetTests
{
    [Fact]
    public void AScrollViewGlidesOnAndSpringsBackFromItsEnds()
    {
        using var driver = new StageDriver();
        var view = driver.Stage.Root.Add(new ScrollView { Size = new(600, 800) });
        view.Content.Size = new(600, 3000);

        driver.Drag(new(0, -200), new(0, 200), 0.1f);
        var whenReleased = view.Content.Y;
        driver.Advance(0.5f);
        Assert.True(view.Content.Y > whenReleased + 100);

        // This press also catches the glide of the drag before. After half a second at rest the
        // finger has no speed left to hand on, so the content must stay where it is.
        driver.Stage.Input.Press(Vector2.Zero);
        driver.Stage.Input.Move(new(0, 100));
        driver.Advance(0.5f); // a finger that rests before it leaves
        driver.Stage.Input.Release(new(0, 100));
        whenReleased = view.Content.Y;
        driver.Advance(0.5f);
        Assert.Equal(whenReleased, view.Content.Y, 1f);

        // 1 is the top, with the content at 0, and 0 is the bottom, at 3000 - 800 = 2200.
        view.VerticalPosition = 1;
        driver.Drag(new(0, 200), new(0, -300), 0.2f); // past the top
        // The finger went 500, but past its end the content follows by less.
        Assert.InRange(view.Content.Y, -400, -20);
        driver.Advance(2);
        Assert.Equal(0, view.Content.Y, 0.6f);

        view.VerticalPosition = 0;
        Assert.Equal(2200, view.Content.Y, 0.1f);
    }

    [Fact]
    public void ATapInsideAScrollViewIsNoTapOnceItDrags()
    {
        using var driver = new StageDriver();
        var view = driver.Stage.Root.Add(new ScrollView { Size = new(600, 800) });
        view.Content.Size = new(600, 3000);
        var toggle = view.Content.Add(new Toggle { Size = new(600, 300), Anchor = Anchors.Top, Pivot = Anchors.Top });

        // Both ends of the drag lie on the toggle, which covers 100 to 400, so only the dragging
        // keeps this from being a tap.
        driver.Drag(new(0, 300), new(0, 380));
        Assert.False(toggle.IsOn);
        view.VerticalPosition = 1;
        // Ends what the drag left moving; otherwise the tap below might only stop the glide.
        view.Stop();
        driver.Tap(toggle);
        Assert.True(toggle.IsOn);

        view.Content.Size = new(600, 9000);
        // Makes the toggle as long as the content, so it lies under the finger wherever the glide
        // has got to.
        toggle.Height = 9000;
        driver.Drag(new(0, -200), new(0, 200), 0.05f);
        driver.Tap(Vector2.Zero); // stops what glides past
        Assert.True(toggle.IsOn);
        driver.Tap(Vector2.Zero);
        Assert.False(toggle.IsOn);
    }

    [Fact]
    public void OneToggleOfAGroupIsOnUnlessAVetoKeepsAnother()
    {
        using var driver = new StageDriver();
        var group = new ToggleGroup();
        Toggle first = new() { Group = group }, second = new() { Group = group }, locked = new() { Group = group };
        group.MayChoose = toggle => toggle != locked;
        first.IsOn = true;
        second.IsOn = true;
        locked.IsOn = true;
        Assert.Equal((false, true, false), (first.IsOn, second.IsOn, locked.IsOn));
        // A click on the toggle that is already on must not leave the group with none.
        second.OnClick(driver.Stage.Input.Pointer); // one stays on
        Assert.True(second.IsOn);
    }

    [Fact]
    public void OnlyTapsIntoTheHolePassTheMask()
    {
        using var driver = new StageDriver();
        Toggle inside = new() { Size = new(100), X = -200 }, outside = new() { Size = new(100), X = 200 };
        driver.Stage.Root.Add(inside);
        driver.Stage.Root.Add(outside);
        var missed = 0;
        // Added last, the mask lies above both toggles and gets the taps first.
        driver.Stage.Root.Add(new HoleMask { Missed = () => missed++ }).SetHole(inside);
        driver.Tap(new Vector2(-200, 0));
        driver.Tap(new Vector2(200, 0));
        Assert.Equal((true, false, 1), (inside.IsOn, outside.IsOn, missed));
    }

    [Fact]
    public void LayoutsPlaceWhatIsShownAndFollowItsSize()
    {
        using var driver = new StageDriver();
        Node wide = new() { Size = new(100, 50) },
            hidden = new() { Size = new(500, 50), Active = false },
            narrow = new() { Size = new(60, 80) };
        var row = driver.Stage.Root.Add(new Row { Spacing = 20, Children = [wide, hidden, narrow] });
        // The width is 100 + 20 + 60: the hidden node takes neither room nor spacing. From the
        // left edge at -90, the middles come to -90 + 50 = -40 and -90 + 120 + 30 = 60.
        Assert.Equal((new Vector2(180, 80), -40f, 60f), (row.Size, wide.X, narrow.X));
        wide.Width = 200;
        driver.AdvanceFrames(2);
        Assert.Equal(280, row.Width);

        var cells = Enumerable.Range(0, 5).Select(_ => new Node()).ToArray();
        driver.Stage.Root.Add(new Grid { Columns = 3, Cell = new(100, 100), Children = cells });
        // Five cells in three columns make two rows. The second holds only two cells and is
        // centred, so it starts at -50 instead of -100.
        Assert.Equal((new Vector2(-100, 50), new Vector2(-50, -50)), (cells[0].Position, cells[3].Position));
    }
}
