namespace Velmora.Engine;

/// <summary>Motions that many figures share. "" is the figure's first child.</summary>
public static class Recipes
{
    /// <summary>Breathes quietly while it waits.</summary>
    public static Motion Breathe(string part = "", float seconds = 2.4f) =>
        new Motion(seconds).Squash(part, (0, 1), (seconds / 2, 1.02f), (seconds, 1));

    /// <summary>Calls for a tap: hops and shakes, then rests.</summary>
    public static Motion Call(string part = "") => new Motion(1.6f)
        .MoveY(part, (0, 0), (0.15f, 26), (0.3f, 0), (0.42f, 12), (0.54f, 0), (1.6f, 0))
        .Turn(part, (0, 0), (0.1f, 6), (0.2f, -6), (0.3f, 5), (0.4f, -4), (0.54f, 0), (1.6f, 0))
        .Squash(part, (0, 1), (0.08f, 1.08f), (0.16f, 0.94f), (0.3f, 1.07f), (0.45f, 1), (1.6f, 1));

    /// <summary>Comes into view with a swing.</summary>
    public static Motion Appear(string part = "") => new Motion(0.45f)
        .Grow(part, (0, 0), (0.22f, 1.16f), (0.34f, 0.95f), (0.45f, 1))
        .Fade(part, (0, 0), (0.1f, 1));

    /// <summary>A finger that shows where to tap.</summary>
    public static Motion Point(string part = "") => new Motion(0.9f)
        .MoveY(part, (0, 0), (0.35f, 34), (0.7f, 0), (0.9f, 0))
        .Grow(part, (0, 0.92f), (0.35f, 1.04f), (0.7f, 0.92f), (0.9f, 0.92f));

    /// <summary>A padlock that springs open and falls. "unlocked" is heard when it gives way.</summary>
    public static Motion Unlock(string part = "") => new Motion(1.1f)
        .Turn(part, (0, 0), (0.08f, 9), (0.16f, -9), (0.24f, 8), (0.32f, -7), (0.42f, 0), (0.6f, 14), (1.1f, -38))
        .MoveY(part, (0, 0), (0.5f, 0), (0.62f, 40), (1.1f, -260))
        .Fade(part, (0, 1), (0.8f, 1), (1.1f, 0))
        .Event(0.5f, "unlocked");

    /// <summary>A word of praise: springs up tilted, holds, rises and fades.</summary>
    public static Motion Praise(string part = "") => new Motion(1.15f)
        .Grow(part, (0, 0), (0.2f, 1.2f), (0.3f, 1))
        .Turn(part, (0, 0), (0.2f, 5), (1.15f, 5))
        .MoveY(part, (0, 0), (0.9f, 0), (1.15f, 60))
        .Fade(part, (0, 1), (0.9f, 1), (1.15f, 0));
}
