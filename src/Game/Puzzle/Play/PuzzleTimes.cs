namespace Velmora.Game.Puzzle;

/// <summary>Seconds after which the steps of a move take effect. A screen gives its pictures the same time.</summary>
public static class PuzzleTimes
{
    /// <summary>A tile's way into the bar or along it. Three of a kind clear when the last of them has arrived.</summary>
    public const float BarMove = 0.4f;

    /// <summary>A move along the bar that is under way when the bar changes again takes at least this much more.</summary>
    public const float ShortestBarMove = 0.1f;

    /// <summary>From a clearing until the bar closes the gap.</summary>
    public const float CloseGap = 0.1f;

    /// <summary>The last three tiles of a level dance before they clear.</summary>
    public const float LastTriple = 0.6f;

    public const float GlueParting = 0.49f;

    /// <summary>The magnet shakes a tile loose before it flies.</summary>
    public const float AbsorbWobble = 1.3f;

    public const float GrabFirst = 0.3f;
    public const float GrabSecond = 0.7f;

    /// <summary>Three fireworks rise one after the other, fly, and shake what they hit before it bursts.</summary>
    public const float FireworkInterval = 0.25f;
    public const float FireworkFlight = 0.7f;
    public const float FireworkShake = 0.2f;

    /// <summary>Firework tiles left after the win burst.</summary>
    public const float BurstAfterWin = 0.2f;
}
