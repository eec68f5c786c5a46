namespace Velmora.Game.Frame;

/// <summary>The player's own clock, and saved dates beside it.</summary>
public static class Dates
{
    /// <summary>The game is no older: an earlier date is that of a clock that has lost its time.</summary>
    static readonly DateTime firstYear = new(2026, 1, 1);

    public static DateTime Now => Stage.Current.Clock.Now;

    /// <summary>The one to come.</summary>
    public static DateTime Midnight => Now.Date.AddDays(1);

    /// <summary>Whatever a player is in begins before that, also after a journey west or with a clock that was a little ahead.</summary>
    public static DateTime Soon => Now.AddDays(7);

    public static bool HasPassed(this DateTime time) => Now >= time;

    public static bool IsSet(this DateTime time) => time > Constant.GameConfig.DateTimeMin;

    /// <summary>
    /// A stored end, but none later than what begins now could have: one from a day when the clock was ahead would hold until that day.
    /// A clock that has lost its time takes nothing away, nor does one that was set back today.
    /// </summary>
    public static DateTime AtMost(this DateTime end, DateTime latest) =>
        end > latest && Now >= firstYear && !DateModel.Instance.IsClockSetBack ? latest : end;

    /// <summary>A wait that is longer than any can be comes from a clock that was set back, and doesn't count.</summary>
    public static DateTime IfWithin(this DateTime end, TimeSpan longestWait) => end > Now + longestWait ? DateTime.MinValue : end;

    /// <summary>Of something that had an end.</summary>
    public static bool IsOver(this DateTime end) => end.IsSet() && end.HasPassed();
}
