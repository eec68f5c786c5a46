namespace Velmora.Game.UI;

/// <summary>How a group holds a form.</summary>
public sealed class UIFormInfo(UIForm form)
{
    public UIForm UIForm { get; } = form;

    public bool Paused { get; set; }

    public bool Covered { get; set; } = true;
}
