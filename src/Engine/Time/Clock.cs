namespace Velmora.Engine;

/// <summary>The game's only source of time. Tests set it; nothing else reads the system's clock.</summary>
public sealed class Clock
{
    public const float FrameSeconds = 1 / 60f;

    /// <summary>What takes three seconds is over in nine frames.</summary>
    const float Flight = 20;

    DateTime utcNow;

    /// <summary>Starts at the given local time and moves with the frames; without one, at the system's time and with it.</summary>
    public Clock(DateTime? now = null)
    {
        FollowsSystem = now == null;
        utcNow = now ?? DateTime.UtcNow;
    }

    /// <summary>Local date and time.</summary>
    public DateTime Now => DateTime.SpecifyKind(UtcNow + Zone, DateTimeKind.Unspecified);

    /// <summary>The local time of a date in universal time; any other date as it is.</summary>
    public DateTime ToLocal(DateTime date) =>
        date.Kind == DateTimeKind.Utc ? DateTime.SpecifyKind(date + Zone, DateTimeKind.Unspecified) : date;

    public DateTime UtcNow => FollowsSystem ? DateTime.UtcNow + shift : DateTime.SpecifyKind(utcNow, DateTimeKind.Utc);

    public bool FollowsSystem { get; }

    /// <summary>Summer time may begin while the game is open.</summary>
    TimeSpan Zone => FollowsSystem ? TimeZoneInfo.Local.GetUtcOffset(UtcNow) : TimeSpan.Zero;

    /// <summary>Frames since the start.</summary>
    public long Frame { get; private set; }

    /// <summary>Seconds of this frame, slowed or stopped by the time scale.</summary>
    public float DeltaTime { get; private set; }

    public float UnscaledDeltaTime { get; private set; }

    public double Time { get; private set; }

    public double UnscaledTime { get; private set; }

    public float TimeScale { get; set; } = 1;

    /// <summary>So many times faster the next frame's time passes. It holds for that frame only.</summary>
    public float Haste { get; set; } = 1;

    /// <summary>Time flies as long as this holds.</summary>
    public void FlyWhile(Func<bool> holds) => flies = holds;

    /// <summary>
    /// How many sixtieths of a second a frame lasts: fewer in a window on a faster screen, more in trials that play for months.
    /// </summary>
    public float Stride { get; set; } = 1;

    TimeSpan shift;
    Func<bool>? flies;

    /// <summary>Moves the date without playing the time between, as a phone that was put away for hours.</summary>
    public void Skip(TimeSpan time)
    {
        shift += time;
        utcNow += time;
    }

    internal void Tick()
    {
        Frame++;
        UnscaledDeltaTime = FrameSeconds * Stride;
        if (flies?.Invoke() == true) Haste = Flight;
        else flies = null;
        DeltaTime = UnscaledDeltaTime * TimeScale * Haste;
        Haste = 1;
        UnscaledTime += UnscaledDeltaTime;
        Time += DeltaTime;
        utcNow += TimeSpan.FromTicks((long)(TimeSpan.TicksPerSecond / 60 * Stride));
    }
}
