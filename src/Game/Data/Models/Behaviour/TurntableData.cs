/*
 * Counts the wheel's spins by kind and keeps its two times; a new day clears both groups and turns
 * the first free spin back on.
 */
namespace Velmora.Game.Data;

/// <summary>The lucky wheel's spins, by what paid for them.</summary>
public sealed class TurntableData : PlayerDataBase
{
    public int NormalTurntableCoinSpinTime;
    public int NormalTurntableAdsSpinTime;
    public int NormalTurntableFreeSpinTime;
    public int NormalTurntableDailySpinTime;
    /// <summary>
    /// Starts at 1 and, like the cumulative number below, carries over into a new day.
    /// </summary>
    public int TurntableCoinSpinGuaranteeLevel = 1;
    public int TurntableCoinSpinCumulativeNumber;
    public DateTime TurntableNextAdsSpinReadyTime;
    public DateTime TurntableShowWarningTime;
    public bool IsFirstFreeByDaliy = true;

    public override void IsRefreshDataByNewDay()
    {
        NormalTurntableCoinSpinTime = NormalTurntableAdsSpinTime = NormalTurntableFreeSpinTime = NormalTurntableDailySpinTime = 0;
        TurntableNextAdsSpinReadyTime = TurntableShowWarningTime = Constant.GameConfig.DateTimeMin;
        IsFirstFreeByDaliy = true;
    }
}
