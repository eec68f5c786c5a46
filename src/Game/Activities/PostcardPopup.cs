namespace Velmora.Game.Activities;

/// <summary>A race invites to its next run: a postcard from the course, the time that is left, a sentence, and the start.</summary>
public abstract class PostcardPopup : PopupMenuForm
{
    protected const float ClockY = -44, ButtonY = -450;

    protected readonly PopupWindow window;
    protected readonly RichTextLocalize text;
    protected readonly ClockBar clockBar;
    protected readonly CandyButton startButton;

    /// <summary>Below the clock: whoever stands on the postcard is added here.</summary>
    protected readonly Node scene;

    protected PostcardPopup(string title, Skin ribbon, string postcard) => Children =
    [
        new Backdrop(),
        window = new PopupWindow(960, 1280, title, Velvet.Normal, ribbon)
        {
            Closed = HideSelf,
            Children =
            [
                scene = new Node { KeepsSides = true, Children = [new Sprite(postcard) { Y = 240 }] },
                clockBar = new ClockBar(60) { Y = ClockY },
                text = new RichTextLocalize("", TextLooks.Reading, 50) { Y = -200, Size = new(790, 200), Reading = true },
                startButton = new CandyButton(540, 180, Skin.Green, "Common.Start") { Y = ButtonY, Face = { Stitched = true } },
            ],
        },
    ];

    public override void OnReset()
    {
        clockBar.OnReset();
        base.OnReset();
    }
}
