/*
 * Holds two small pieces of the map: a text box that pops up at a given place in the world, and a
 * popup that explains the winning streak. The box takes its text in OnInit and its place in
 * OnShow, and stays inactive in between. The popup can also carry a clock, which stays hidden
 * unless ShowTime is called and goes again when the countdown ends or the menu is reset.
 */
namespace Velmora.Game.Map;

/// <summary>Says of a stage's reward whether it has been taken, or what it still takes.</summary>
public sealed class TaskRewardPromptBox : Node
{
    readonly RichTextAdapterBox box;

    public TaskRewardPromptBox() => (box, Active) = (Add(new RichTextAdapterBox()), false);

    public void OnInit(bool isCollected) => box.SetText(isCollected ? "Prompt.Collected" : "Prompt.Stage locked");

    /// <param name="place">In world units.</param>
    public void OnShow(Vector2 place)
    {
        // Stops a pop that is still running, so that a second call starts cleanly from scale 0.
        this.KillTweens();
        (WorldPosition, Scale, Active) = (place, 0, true);
        // Grows past full size to 1.1 and settles at 1, in 0.4 seconds altogether.
        Tween.Sequence(this).Append(this.ScaleTo(1.1f, 0.2f)).Append(this.ScaleTo(1, 0.2f));
    }

    public void OnHide() => Active = false;
}

/// <summary>Tells what a row of wins is good for.</summary>
public sealed class WinningStreakTipMenu : PopupMenuForm
{
    const string AutoShowWinningStreakStartMenu = nameof(AutoShowWinningStreakStartMenu);

    readonly ClockBar clockBar;

    public WinningStreakTipMenu() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new PopupWindow(880, 900, "Prompt.Streak", ribbon: Skin.Yellow)
        {
            Closed = HideSelf,
            Children =
            [
                new Well(720, 240) { Y = 160 },
                .. Enumerable.Range(1, 3).Select(wins => new Sprite($"TotalItemAtlas[Chest{wins}]")
                {
                    Position = new((wins - 2) * 220, 164), Children = [new Badge($"{wins}", skin: Skin.Green) { Position = new(64, -58) }],
                }),
                new RichTextLocalize("Prompt.Streak text", TextLooks.Reading, 48) { Y = -56, Size = new(700, 140), Reading = true },
                new CandyButton(460, 160, Skin.Green, "Common.Play") { Name = "Play", Y = -259, Clicked = HideSelf },
                clockBar = new ClockBar(56) { Y = 318, Active = false },
            ],
        },
    ];

    /// <summary>For a streak that counts only for a while; the clock goes when that is over.</summary>
    public void ShowTime(DateTime end)
    {
        (clockBar.Active, clockBar.CountdownOver) = (true, HideClock);
        // The handler is set before the countdown starts, so that it is in place however soon the
        // end comes.
        clockBar.StartCountdown(end);
    }

    public override void OnReset()
    {
        HideClock();
        base.OnReset();
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        // The backdrop, the close button and Play only call HideSelf, so the process that may have
        // opened this menu is ended here for them all.
        GameManager.Process.EndProcess(AutoShowWinningStreakStartMenu);
        base.OnHide(hideSuccessAction, userData);
    }

    void HideClock()
    {
        clockBar.OnReset();
        clockBar.Active = false;
    }
}
