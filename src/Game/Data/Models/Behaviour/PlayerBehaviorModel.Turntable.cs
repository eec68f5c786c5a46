/*
 * Stores the lucky wheel's spin counts, waiting times and free turn in TurntableData. It applies
 * no rules of the wheel: spin counts and times are replaced by what the caller passes, and only
 * the free turn has methods that fix the value themselves.
 */
namespace Velmora.Game.Data;

// the lucky wheel
partial class PlayerBehaviorModel
{
    /// <summary>
    /// Coin, advert, free and daily spins are counted apart, so a spin must be recorded under its
    /// own kind.
    /// </summary>
    public int GetTurntableNormalCoinSpinTime() => Data.TurntableData.NormalTurntableCoinSpinTime;
    public void RecordTurntableNormalCoinSpinTime(int value) => Store(ref Data.TurntableData.NormalTurntableCoinSpinTime, value);

    public int GetTurntableNormalAdsSpinTime() => Data.TurntableData.NormalTurntableAdsSpinTime;
    public void RecordTurntableNormalAdsSpinTime(int value) => Store(ref Data.TurntableData.NormalTurntableAdsSpinTime, value);

    public int GetTurntableNormalFreeSpinTime() => Data.TurntableData.NormalTurntableFreeSpinTime;
    public void RecordTurntableNormalFreeSpinTime(int value) => Store(ref Data.TurntableData.NormalTurntableFreeSpinTime, value);

    public int GetTurntableNormalDailySpinTime() => Data.TurntableData.NormalTurntableDailySpinTime;
    public void RecordTurntableNormalDailySpinTime(int value) => Store(ref Data.TurntableData.NormalTurntableDailySpinTime, value);

    /// <summary>
    /// This and the cumulative number below also pass through PassServiceData, so the cloud can
    /// replace them.
    /// </summary>
    public int GetTurntableCoinSpinGuaranteeLevel() => Data.TurntableData.TurntableCoinSpinGuaranteeLevel;
    public void RecordTurntableCoinSpinGuaranteeLevel(int value) => Store(ref Data.TurntableData.TurntableCoinSpinGuaranteeLevel, value);

    public int GetTurntableCoinSpinCumulativeNumber() => Data.TurntableData.TurntableCoinSpinCumulativeNumber;
    public void RecordTurntableCoinSpinCumulativeNumber(int value) =>
        Store(ref Data.TurntableData.TurntableCoinSpinCumulativeNumber, value);

    /// <summary>
    /// The default DateTime until one is recorded, which compares as long past.
    /// </summary>
    public DateTime GetTurntableNextAdsSpinReadyTime() => Data.TurntableData.TurntableNextAdsSpinReadyTime;
    public void RecordTurntableNextAdsSpinReadyTime(DateTime value) => Store(ref Data.TurntableData.TurntableNextAdsSpinReadyTime, value);

    public DateTime GetTurntableShowWarningTime() => Data.TurntableData.TurntableShowWarningTime;
    public void RecordTurntableShowWarningTime(DateTime value) => Store(ref Data.TurntableData.TurntableShowWarningTime, value);

    /// <summary>
    /// True while the free turn is unspent. RecordFirstFreeTrun spends it and RenewFirstFreeTurn
    /// gives it back.
    /// </summary>
    public bool IsFirstFreeTurnByDaliy => Data.TurntableData.IsFirstFreeByDaliy;
    public void RecordFirstFreeTrun() => Change(ref Data.TurntableData.IsFirstFreeByDaliy, false);
    public void RenewFirstFreeTurn() => Change(ref Data.TurntableData.IsFirstFreeByDaliy, true);
}
