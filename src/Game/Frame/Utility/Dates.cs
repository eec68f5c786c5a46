namespace Velmora.Game.Frame;

/// <summary>The player's own clock, and saved dates beside it.</summary>
public static class Dates
{
    public static DateTime Now => Stage.Current.Clock.Now;

    /// <summary>The one to come.</summary>
    public static DateTime Midnight => Now.Date.AddDays(1);

    /// <summary>Whatever a player is in begins before that, also after a journey west or with a clock that was a little ahead.</summary>
    public static DateTime Soon => Now.AddDays(7);

    public static bool HasPassed(this DateTime time) => Now >= time;

    public static bool IsSet(this DateTime time) => time > Constant.GameConfig.DateTimeMin;

    /// <summary>
    /// A stored end, but none later than what begins now could have: one from a day when the clock was ahead would hold until that day.
    /// A clock that may be behind takes nothing away, nor does one that goes back by some hours, as on a journey west.
    /// </summary>
    public static DateTime AtMost(this DateTime end, DateTime latest) =>
        end > latest.AddDays(1) && !DateModel.Instance.IsClockInDoubt ? latest : end;

    /// <summary>A wait that is longer than any can be comes from a clock that was set back, and doesn't count.</summary>
    public static DateTime IfWithin(this DateTime end, TimeSpan longestWait) => end > Now + longestWait ? DateTime.MinValue : end;

    /// <summary>Of something that had an end.</summary>
    public static bool IsOver(this DateTime end) => end.IsSet() && end.HasPassed();
}
