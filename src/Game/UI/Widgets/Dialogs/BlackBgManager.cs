namespace Velmora.Game.UI;

/// <summary>
/// The dark behind rewards and other moments that stand alone. It comes and goes as slowly as it is told; a tap on it can collect.
/// </summary>
public sealed class BlackBgManager : Backdrop
{
    public BlackBgManager()
    {
        Color = Palette.DeepNight;
        Active = false;
    }

    /// <summary>Stays as it is, whoever asks.</summary>
    public bool IsLocked { get; set; }

    public void OnShow(float fadeTime = 0, bool interactable = true, float bgAlpha = 0.9f)
    {
        if (IsLocked) return;
        this.KillTweens();
        Interactable = interactable;
        if (Active || fadeTime <= 0)
        {
            (Active, Alpha) = (true, bgAlpha);
            return;
        }
        (Active, Alpha) = (true, 0);
        this.FadeTo(bgAlpha, fadeTime);
    }

    public void OnHide(float fadeTime = 0)
    {
        if (IsLocked) return;
        this.KillTweens();
        Interactable = false;
        if (fadeTime <= 0) Active = false;
        else this.FadeTo(0, fadeTime).OnComplete(() => Active = false);
    }
}
