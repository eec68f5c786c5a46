namespace Velmora.Game.Cards;

/// <summary>A row of the developer's window: while it is open, Q shakes the screen.</summary>
sealed class ScreenShake : Node
{
    const float ShakeDuration = 0.5f, ShakeMagnitude = 0.1f * WorldUnit;

    public ScreenShake() => (Size, Children) = (new(600, 50), [DeveloperLook.Text("Q shakes the screen")]);

    protected override void OnEnable() => Stage.Current.Input.KeyPressed += OnKey;

    protected override void OnDisable() => Stage.Current.Input.KeyPressed -= OnKey;

    static void OnKey(Key key)
    {
        if (key != Key.Q) return;
        var root = Stage.Current.Root;
        root.KillTweens(complete: true);
        root.Shake(ShakeMagnitude, ShakeDuration);
    }
}
