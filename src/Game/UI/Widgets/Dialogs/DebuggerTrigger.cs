namespace Velmora.Game.UI;

/// <summary>A hidden place that opens the developers' tools, for whoever taps it often enough.</summary>
public sealed class DebuggerTrigger : Node, IPressable
{
    const int TapsToOpen = 10;

    int taps;

    public DebuggerTrigger() => (Name, TakesTaps, Size) = (nameof(DebuggerTrigger), true, new(160, 160));

    public void OnClick(Pointer pointer)
    {
        if (++taps <= TapsToOpen) return;
        GameManager.PlayerData.HasOpenDebug = true;
        if (GameManager.GetGameComponent<DebuggerComponent>() is { } window) window.ActiveWindow = true;
    }
}
