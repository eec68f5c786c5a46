/*
 * Tests single controls on a bare StageDriver, without forms or a game: how they size themselves
 * by their text, and which taps reach them. Sizes are read right after a change, with no frame
 * between.
 */
namespace Velmora.Tests;

public class KitTests
{
    [Fact]
    public void PartsTakeTheRoomThatTheirWordsNeed()
    {
        using var driver = new StageDriver();
        var badge = driver.Stage.Root.Add(new Badge("3"));
        Assert.Equal(badge.Height, badge.Width);
        badge.Count = 12345;
        Assert.True(badge.Width > badge.Height * 1.5f);
        badge.Count = 0;
        Assert.False(badge.Active);

        var bubble = driver.Stage.Root.Add(new SpeechBubble("Yes", width: 400));
        var small = bubble.Size;
        bubble.Text = "The old wheel is rusty, and the horse will not sing before breakfast.";
        // The width may grow up to the 400 given and no further, so the long sentence has to break
        // into lines and the height grows instead.
        Assert.InRange(bubble.Width, small.X + 1, 400);
        Assert.True(bubble.Height > small.Y * 2);

        var countdown = driver.Stage.Root.Add(new ClockBar { Text = "10:00:08" });
        var width = countdown.Width;
        countdown.Text = "10:00:07";
        // Another digit of the same count must not change the width, or the bar would twitch every
        // second.
        Assert.Equal(width, countdown.Width);
    }

    [Fact]
    public void APopupKeepsTapsFromWhatLiesBehind()
    {
        using var driver = new StageDriver();
        int missed = 0, closed = 0;
        var window = new PopupWindow(800, 600, "Hello") { Closed = () => closed++ };
        driver.Stage.Root.Add(new Node { Stretch = true, Children = [new Backdrop { Clicked = () => missed++ }, window] });

        driver.Tap(Vector2.Zero);
        Assert.Equal(0, missed);
        // The window is 600 high and centred, so it ends at Y 300, and a tap at 900 falls on the
        // backdrop.
        driver.Tap(new Vector2(0, 900));
        Assert.Equal(1, missed);
        driver.Tap("Close");
        driver.Advance(0.2f);
        Assert.Equal((1, 1), (missed, closed));
    }

    [Fact]
    public void ATapActsOnceAndNotAfterItsButtonWasSwitchedOff()
    {
        using var driver = new StageDriver();
        var taps = 0;
        var button = driver.Stage.Root.Add(new CandyButton(300, 120) { Clicked = () => taps++ });
        driver.Tap(button);
        driver.Tap(button);
        driver.Advance(0.1f);
        Assert.Equal(1, taps);

        driver.Tap(button);
        // The tap has been made but has not acted yet. Switching the button off in between must
        // cancel it.
        button.Usable = false;
        driver.Advance(0.1f);
        Assert.Equal((1, false), (taps, button.Interactable));
    }
}
