namespace Velmora.Game.Frame;

/// <summary>The player's own clock, and saved dates beside it.</summary>
public static class Dates
{
    public static DateTime Now => Stage.Current.Clock.Now;

    public static bool HasPassed(this DateTime time) => Now >= time;

    public static bool IsSet(this DateTime time) => time > Constant.GameConfig.DateTimeMin;
}
