namespace Velmora.Game.UI;

/// <summary>Keeps taps from a screen while something is on its way there. A tap on it hastens, and does nothing else.</summary>
public interface IVeil
{
    bool IsUp { get; }
}

/// <summary>The one of a page that locks itself now and then: its last child. It can't be seen.</summary>
public sealed class Veil : Node, IVeil
{
    public Veil()
    {
        Stretch = true;
        TakesTaps = true;
    }

    public Func<bool>? While { get; init; }

    /// <summary>Not below a panel that waits for the player, or whose show is worth its time.</summary>
    public bool IsUp => Stage.Current.Input.HitTest(ToCanvas(BoxCenter)) == this;

    public override bool Covers(Vector2 point) => While?.Invoke() ?? true;
}
