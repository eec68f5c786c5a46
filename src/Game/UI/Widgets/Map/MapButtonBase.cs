/*
 * Ties a map button to the calls its screen makes: showing asks IsOnMap again, hiding turns the
 * button off, and covering only stops EntranceBtn from responding until it is revealed. Reset also
 * resets the countdown.
 */
namespace Velmora.Game.UI;

/// <summary>A map button that follows its screen: shown, hidden, covered and reset with it.</summary>
public abstract class MapButtonBase(string title, string picture, Skin skin) : MapButtonForm(title, picture, skin)
{
    public override void OnReset()
    {
        Timer.OnReset();
        base.OnReset();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        // A button that isn't due yet stays inactive, yet base.OnShow still receives the callback.
        Active = IsOnMap;
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        Active = false;
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnCover()
    {
        base.OnCover();
        EntranceBtn.Interactable = false;
    }

    public override void OnReveal()
    {
        base.OnReveal();
        EntranceBtn.Interactable = true;
    }
}
