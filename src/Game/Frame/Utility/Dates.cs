namespace Velmora.Game.Frame;

/// <summary>The player's own clock, and saved dates beside it.</summary>
public static class Dates
{
    public static DateTime Now => Stage.Current.Clock.Now;

    /// <summary>The one to come.</summary>
    public static DateTime Midnight => Now.Date.AddDays(1);

    public static bool HasPassed(this DateTime time) => Now >= time;

    public static bool IsSet(this DateTime time) => time > Constant.GameConfig.DateTimeMin;

    /// <summary>Of something that had an end.</summary>
    public static bool IsOver(this DateTime end) => end.IsSet() && end.HasPassed();
}
