/*
 * Offers another try after a failed download: the opener hands over an action as user data, OnInit
 * keeps it, and the button runs it. Closing the window or tapping the backdrop leaves without it.
 */
namespace Velmora.Game.Map;

/// <summary>Tells that a download failed. Its user data is the action that tries again.</summary>
public sealed class DownloadFailPanel : PopupMenuForm
{
    Action? retry;

    public DownloadFailPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new PopupWindow(880, 800, "Download.Failed")
        {
            Closed = HideSelf,
            Children =
            [
                new Sprite("Things[cloud]", 230, 230) { Y = 190, Children = [new Badge("!", 84) { Position = new(84, -50) }] },
                new RichTextLocalize("Download.Try again", TextLooks.Reading, 48) { Y = -10, Size = new(700, 180), Reading = true },
                new CandyButton(500, 160, Skin.Green, "Common.Retry") { Name = "Retry_Btn", Y = -230, Clicked = Retry },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Anything but an Action, or no user data, leaves null here and replaces the action of an
        // earlier opening.
        retry = userData as Action;
        base.OnInit(group, completeAction, userData);
    }

    void Retry()
    {
        // The action runs while the panel is still up; hiding comes after.
        EngineUtility.InvokeSafely(retry);
        HideSelf();
    }
}
