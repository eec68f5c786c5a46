namespace Velmora.Game.Data;

public enum MotionKind
{
    /// <summary>Turns round the pivot, for ever.</summary>
    Turn,

    /// <summary>Swings round the pivot, to both sides by an angle in degrees.</summary>
    Sway,

    /// <summary>Rises and sinks by some units.</summary>
    Bob,

    /// <summary>Grows from the pivot by a share of its size, and back.</summary>
    Breathe,

    /// <summary>Gets fainter by a share, unevenly, as a flame's light.</summary>
    Flicker,

    /// <summary>Goes round the pivot and stays upright, as a cabin of a big wheel.</summary>
    Orbit,

    /// <summary>Rises by some units while it fades and grows, and begins anew, as smoke.</summary>
    Rise,
}

/// <summary>How a small part of a place moves.</summary>
/// <param name="Amount">In degrees, units or a share, by the kind.</param>
/// <param name="Seconds">For one round or one way there and back.</param>
/// <param name="Pivot">On the place's canvas, y down.</param>
/// <param name="Start">The share of a round that is over at the beginning, so that neighbours don't move as one.</param>
public sealed record PlaceMotion(MotionKind Kind, float Amount, float Seconds, Vector2 Pivot, float Start);
