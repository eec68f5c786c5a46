namespace Velmora.Game.Data;

/// <summary>The disk is full or refuses the game: the player should know before they play on.</summary>
public sealed class NotSavedPanel : PopupMenuForm
{
    public NotSavedPanel()
    {
        var ok = new CandyButton(600, 144, Skin.Green, "Common.OK") { Name = "OK", Clicked = HideSelf };
        Children =
        [
            new Backdrop(),
            new AccountWindow("Save.Failed title", "Things[mobile-phone]", "Save.Failed text", null, Velvet.SuperHard, ok)
            {
                Closed = HideSelf,
            },
        ];
    }
}
