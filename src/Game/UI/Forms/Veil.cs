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

    public bool IsUp => ActiveInTree && Covers(Vector2.Zero);

    public override bool Covers(Vector2 point) => While?.Invoke() ?? true;
}
