using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

/// <summary>When the player was asked to rate the game.</summary>
public sealed class PlayerRateData : PlayerDataBase
{
    public List<int> OpenRateLevels = [];

    /// <summary>Prompts in this version.</summary>
    public int RecordOpenRateCount;

    /// <summary>The player went on to the store.</summary>
    public bool IfHaveEffectiveRate;

    public bool IsHaveOpenRateByFiveCount;
    public int RecordWinByDaliy;
    public int TodayOpenRateCount;

    [JsonIgnore] public bool IsUnlockBG;

    public override void IsRefreshDataByVersion()
    {
        RecordOpenRateCount = RecordWinByDaliy = 0;
        IfHaveEffectiveRate = IsHaveOpenRateByFiveCount = IsUnlockBG = false;
    }

    public override void IsRefreshDataByNewDay()
    {
        RecordWinByDaliy = TodayOpenRateCount = 0;
        IsHaveOpenRateByFiveCount = IsUnlockBG = false;
    }
}
