namespace Velmora.Game.UI;

/// <summary>Asks before the game closes.</summary>
public abstract class QuitQuestion : PopupMenuForm
{
    protected QuitQuestion() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new PopupWindow(840, 640, "Quit.Title")
        {
            Closed = HideSelf,
            Children =
            [
                new Sprite("Things[waving-hand]", 170, 170) { Y = 130 },
                new RichTextLocalize("Quit.Text", TextLooks.Reading, 48) { Y = -20, Size = new(660, 120), Reading = true },
                new CandyButton(310, 140, Skin.Red, "Quit.Quit")
                {
                    Name = "Quit", X = -175, Y = -190, Clicked = Stage.Current.Desktop.Quit,
                },
                new CandyButton(310, 140, Skin.Green, "Quit.Stay") { Name = "Stay", X = 175, Y = -190, Clicked = HideSelf },
            ],
        },
    ];
}

/// <summary>The question as the back key asks it, at any moment; the key also takes it back.</summary>
public sealed class TopSureQuitPanel : QuitQuestion
{
    /// <summary>Higher than what a guide lifts out of the dark, and than the mask of a locked map.</summary>
    const int AboveGuides = 10;

    public TopSureQuitPanel() => SortOrder = AboveGuides;

    /// <summary>The game has gone on: nobody would know any more why they are asked.</summary>
    public override void OnCover()
    {
        base.OnCover();
        HideSelf();
    }
}

/// <summary>The question as the settings ask it.</summary>
public sealed class SureQuitPanel : QuitQuestion;

/// <summary>The question for any other screen.</summary>
public sealed class QuitGameManager : QuitQuestion;
