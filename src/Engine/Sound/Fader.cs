namespace Velmora.Engine;

/// <summary>A loudness that glides to where it was sent.</summary>
struct Fader(float value)
{
    float goal = value, perFrame;

    public float Value { get; private set; } = value;

    /// <summary>Even a sudden change takes a few milliseconds, or it would click.</summary>
    public void GoTo(float newGoal, float seconds)
    {
        goal = newGoal;
        perFrame = MathF.Abs(goal - Value) / (MathF.Max(seconds, .005f) * Mixer.Rate);
    }

    public void Pass(int frames) =>
        Value = Value < goal ? MathF.Min(goal, Value + perFrame * frames) : MathF.Max(goal, Value - perFrame * frames);
}
