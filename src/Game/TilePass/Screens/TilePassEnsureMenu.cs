/*
 * Puts the question about giving up the last chance into a popup, and defines the window that asks
 * it. The window knows nothing of what follows: it gets both answers as callbacks, so the last
 * chance menu can embed the same window. Here the back key counts as going back to the offer, and
 * giving up ends the pass without another offer.
 */
namespace Velmora.Game.TilePass;

/// <summary>The question before the last chance is given up, as a popup of its own.</summary>
public sealed class TilePassEnsureMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    public TilePassEnsureMenu() => Children = [new Backdrop(), new GiveUpQuestion(GiveUp, OnEscapeBtnClicked)];

    public void OnEscapeBtnClicked()
    {
        HideSelf();
        GameManager.UI.ShowUIForm(nameof(TilePassLastChanceMenu));
    }

    void GiveUp()
    {
        // The offer may still be open behind the question or not exist at all, hence the null
        // check; it is moved aside before the pass is ended.
        GameManager.UI.GetUIForm<TilePassLastChanceMenu>()?.StepAside();
        HideSelf();
        TilePassSteps.EndTilePass(offersLastChance: false);
    }
}

/// <summary>Asks whether the paid rewards of the season are really to be left behind.</summary>
sealed class GiveUpQuestion : PopupWindow
{
    public GiveUpQuestion(Action giveUp, Action goBack) : base(920, 900, "Settings.Confirm title", Velvet.Normal, Skin.Red) => Children =
    [
        new Well(760, 290)
        {
            Y = 170,
            Children =
            [
                new Sprite("TotalItemAtlas[Coin3]", 190, 190) { X = -230 },
                new Sprite("TotalItemAtlas[Chest4_Open]", 250, 250),
                new Sprite("TilePass[Crown]", 184, 160) { X = 236, Rotation = -10 },
            ],
        },
        new RichTextLocalize("TilePass.Give up text", TextLooks.Reading, 48) { Y = -80, Size = new(760, 160), Reading = true },
        new CandyButton(340, 150, Skin.Red, "TilePass.Give up")
        {
            Name = "Quit", IsFinal = true, Position = new(-220, -280), Clicked = giveUp,
        },
        new CandyButton(410, 166, Skin.Green, "TilePass.To offer") { Name = "Continue", Position = new(186, -280), Clicked = goBack },
    ];
}
