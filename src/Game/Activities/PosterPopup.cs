namespace Velmora.Game.Activities;

/// <summary>An activity says hello or goodbye: a look into its place, a sentence, the time that is left, and one button.</summary>
public abstract class PosterPopup : PopupMenuForm
{
    protected readonly PopupWindow window;
    protected readonly RichTextLocalize describeText;
    protected readonly ClockBar clockBar;
    protected readonly CandyButton mainButton;
    LockedButton? locked;

    /// <param name="poster">What is seen through a window of 890 by 640.</param>
    protected PosterPopup(string title, Skin ribbon, params Node[] poster) => Children =
    [
        new Backdrop(),
        window = new PopupWindow(1000, 1400, title, ribbon: ribbon)
        {
            Closed = HideSelf,
            Children =
            [
                new Shape(910, 660, Palette.GoldThread, Palette.Bronze) { Y = 260, Radius = 54, Shadow = 8 },
                new Clip { Size = new(890, 640), Y = 260, Radius = 46, KeepsSides = true, Children = poster },
                clockBar = new ClockBar(66) { Y = -66 },
                describeText = new RichTextLocalize("", TextLooks.Reading, 52) { Y = -240, Size = new(830, 230), Reading = true },
                mainButton = new CandyButton(560, 190, Skin.Green) { Name = "Go", Y = -500 },
            ],
        },
    ];

    public override void OnReset()
    {
        clockBar.OnReset();
        base.OnReset();
    }

    /// <summary>Below that level a locked button stands in for the main one.</summary>
    protected void LockBelow(int level)
    {
        locked ??= window.Add(new LockedButton(mainButton.Width, mainButton.Height, level) { Position = mainButton.Position });
        locked.Active = GameManager.PlayerData.NowLevel < level;
        mainButton.Active = !locked.Active;
    }

    /// <summary>The popup closes when the time is up.</summary>
    protected void CountDownTo(DateTime end)
    {
        clockBar.CountdownOver = HideSelf;
        clockBar.StartCountdown(end);
    }
}
