/*
 * Decides whether the rating prompt may appear and counts the times it did. IsShowRate holds the
 * conditions common to all occasions, and the ByBg and ByTodayFiveWin methods add their own. The
 * game reports wins and unlocked backgrounds through the Record methods, which feed those two.
 */
namespace Velmora.Game.Data;

// When to ask for a rating: at most once a day and a few times in a version, and never again in one after the player went to the store.
partial class PlayerBehaviorModel
{
    const int FirstCountedLevel = 10;
    const int WinsBeforePrompt = 5;

    public int OneVersionOpenRateCount => (int)GameManager.Firebase.GetLong(Constant.RemoteConfig.Can_Open_Rate_MaxCount_ByVersion, 3);

    public bool IfOpenRateByLevel => GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Open_Rate_ByLevel, true);

    public bool IfOpenRateByUnlockBg => GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Open_Rate_ByUnlockBG, true);

    public bool IfOpenRateByFiveWin => GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Open_Rate_ByFiveWin, true);

    public int showRateLevel => (int)GameManager.Firebase.GetLong(Constant.RemoteConfig.ShowRateLevel, 10);

    /// <summary>
    /// With a maximum of 3, counts 0, 1 and 2 pass and 3 does not.
    /// </summary>
    public bool IsCanOpenRateCountByVersion => Data.RateData.RecordOpenRateCount < OneVersionOpenRateCount;

    public bool IsTodayHaveOpen => Data.RateData.TodayOpenRateCount > 0;

    public bool IsShowRateByInternet => Outside.Network.IsReachable;

    public bool IsShowRate =>
        LevelModel.Instance.Data.Level >= showRateLevel
        && !Data.RateData.IfHaveEffectiveRate
        && IsShowRateByInternet
        && IsCanOpenRateCountByVersion
        && !IsTodayHaveOpen;

    /// <summary>A level alone is no reason to ask.</summary>
    public bool IsShowRatePanelByLevel(int level, bool isSave) => false;

    /// <summary>
    /// With isSave false this only asks. With true it uses up the unlock and counts the prompt, so
    /// a second call on the same day returns false.
    /// </summary>
    public bool IsShowRatePanelByBg(bool isSave)
    {
        if (!IsShowRate || !IfOpenRateByUnlockBg || !Data.RateData.IsUnlockBG) return false;
        if (isSave)
        {
            Data.RateData.IsUnlockBG = false;
            RecordPrompt();
        }
        return true;
    }

    public bool IsShowRatePanelByTodayFiveWin(bool isSave)
    {
        if (!IsShowRate || !IfOpenRateByFiveWin) return false;
        // Four wins are too few and the fifth is enough, but only until this occasion has been
        // used.
        if (Data.RateData.IsHaveOpenRateByFiveCount || Data.RateData.RecordWinByDaliy < WinsBeforePrompt) return false;
        if (isSave)
        {
            Data.RateData.IsHaveOpenRateByFiveCount = true;
            RecordPrompt();
        }
        return true;
    }

    public void RecordWinByDaliy_Rate(int nowLevel)
    {
        // A win at level 9 is ignored and one at level 10 counts.
        if (nowLevel >= FirstCountedLevel) Store(ref Data.RateData.RecordWinByDaliy, Data.RateData.RecordWinByDaliy + 1);
    }

    public void RecordUnlockBg(int nowLevel)
    {
        if (nowLevel >= FirstCountedLevel) Store(ref Data.RateData.IsUnlockBG, true);
    }

    public void RecordEffectiveDisplay() => Store(ref Data.RateData.IfHaveEffectiveRate, true);

    void RecordPrompt()
    {
        // Both limits read these counters, so they rise together. The save also covers the flag
        // that the caller changed just before, so callers must change it first.
        Data.RateData.RecordOpenRateCount++;
        Data.RateData.TodayOpenRateCount++;
        SaveToLocal();
    }
}
