namespace Velmora.Places;

/// <summary>How a part of a place moves.</summary>
/// <param name="Amount">In degrees, units or a share, by the kind.</param>
/// <param name="Seconds">For one round or one way there and back.</param>
/// <param name="Pivot">On the place's canvas.</param>
/// <param name="Start">The share of a round that is over at the beginning, so that neighbours don't move as one.</param>
sealed record Motion(MotionKind Kind, float Amount, float Seconds, SKPoint Pivot = default, float Start = 0)
{
    public static Motion Turn(SKPoint pivot, float seconds) => new(MotionKind.Turn, 360, seconds, pivot);

    public static Motion Sway(SKPoint pivot, float degrees, float seconds, float start = 0) =>
        new(MotionKind.Sway, degrees, seconds, pivot, start);

    public static Motion Bob(float units, float seconds, float start = 0) => new(MotionKind.Bob, units, seconds, Start: start);

    public static Motion Breathe(SKPoint pivot, float share, float seconds, float start = 0) =>
        new(MotionKind.Breathe, share, seconds, pivot, start);

    public static Motion Flicker(float share, float seconds, float start = 0) => new(MotionKind.Flicker, share, seconds, Start: start);

    public static Motion Orbit(SKPoint pivot, float seconds) => new(MotionKind.Orbit, 360, seconds, pivot);

    public static Motion Rise(float units, float seconds, float start = 0) => new(MotionKind.Rise, units, seconds, Start: start);
}
