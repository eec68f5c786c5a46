namespace Velmora.Game.Data;

/// <summary>What a player wanted when their coins didn't suffice, as it is reported.</summary>
public static class CoinWay
{
    public const int Continue = 1, Prop = 2, Theme = 3, Turntable = 5, CalendarStart = 6, CalendarContinue = 7, Lives = 8;
}
