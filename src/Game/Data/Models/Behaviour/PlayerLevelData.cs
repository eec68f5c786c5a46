/*
 * Tracks wins and map visits by day: a new version clears the wins alone, a new day both.
 */
using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

public sealed class PlayerLevelData : PlayerDataBase
{
    public int TodayWinCount;
    public int GameToMapCountByDay;

    [JsonIgnore] public bool WinLastGame;

    public override void IsRefreshDataByVersion() => TodayWinCount = 0;

    public override void IsRefreshDataByNewDay() => TodayWinCount = GameToMapCountByDay = 0;
}
