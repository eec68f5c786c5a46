namespace Velmora.Game.Map;

/// <summary>A map that is left alone lets the stage doze: people who only breathe need few frames, and the machine stays cool.</summary>
sealed class MapNap(UIForm hud) : Node
{
    /// <summary>By then the last token has flown home.</summary>
    const float QuietSeconds = 5;

    float quiet;

    bool IsLeftAlone =>
        hud.Interactable
        && !Stage.Current.Input.Pointer.IsDown
        && !RewardManager.Instance.IsShowing
        && GameManager.Process.Count == 0
        && GameManager.UI.GetUIGroup(UIFormType.PopupUI)?.CurrentUIForm == null
        && GameManager.UI.GetUIGroup(UIFormType.GuideUI)?.CurrentUIForm == null
        && GameManager.UI.GetUIGroup(UIFormType.CenterUI)?.CurrentUIForm == hud;

    protected override void OnEnable()
    {
        quiet = 0;
        Stage.Current.Input.AnyPress += Wake;
    }

    protected override void OnDisable() => Stage.Current.Input.AnyPress -= Wake;

    protected override void OnUpdate()
    {
        quiet = IsLeftAlone ? quiet + Stage.Current.Clock.UnscaledDeltaTime : 0;
        if (quiet > QuietSeconds) Stage.Current.IsDozing = true;
    }

    /// <summary>A quick tap is over before the next frame asks for the pointer.</summary>
    void Wake(Pointer pointer) => quiet = 0;
}
