namespace Velmora.Game.Activities;

/// <summary>Hears of every press while its screen is up, wherever it lands: the moment for a bubble to go.</summary>
public sealed class PressWatcher(Action pressed) : Node
{
    protected override void OnEnable() => Stage.Current.Input.AnyPress += OnAnyPress;

    protected override void OnDisable() => Stage.Current.Input.AnyPress -= OnAnyPress;

    void OnAnyPress(Pointer pointer) => pressed();
}
