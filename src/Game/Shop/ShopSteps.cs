using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Shop;

/// <summary>The offers that come up on the map.</summary>
static class ShopSteps
{
    static readonly DateTime firstPicnicWeek = new(2024, 5, 31);

    public static void OfferToRemoveAds()
    {
        var player = GameManager.PlayerData;
        if (player.IsRemoveAds || !player.ShowRemoveAdsMenuWhenBackToMap)
        {
            End(ProcessType.ShowRemoveAdsMenuWhenBackToMap);
            return;
        }
        Show(ProcessType.ShowRemoveAdsMenuWhenBackToMap, "RemoveAdsMenu", shown: () =>
        {
            player.TodayEverShowedNoAdsPanel = true;
            player.LifeTimeEverShowedNoAdsPanel = true;
            player.ShowRemoveAdsMenuWhenBackToMap = false;
        });
    }

    public static void OpenPiggyBank()
    {
        var bank = PiggyBankModel.Instance;
        if (IsColdStart ? !bank.IsShowAutoOpenPanelByMenuToMap : !bank.IsShowAutoOpenPanelByGameToMap)
        {
            End(ProcessType.ShowPiggyBankMenuProcess);
            return;
        }
        if (IsColdStart) bank.Data.DateTimeUTC = Now;
        else bank.Data.IsMapShowPigPanel = false;
        bank.SaveToLocal();
        Show(ProcessType.ShowPiggyBankMenuProcess, "PiggyBankMenu");
    }

    /// <summary>At most one offer an arrival: the ceremony of every fiftieth level, else the first dated pack that is due.</summary>
    public static void OfferPack()
    {
        const ProcessType step = ProcessType.ShowActivityPackWhenBackToMap;
        if (IsLevelWinBack && GameManager.Scene.SceneChangeType == SceneChangeType.GameToMap && (NowLevel - 1) % 50 == 0)
        {
            Show(step, "CeremonyPackMenu");
            return;
        }
        var (animalStart, animalEnd) = ComingFeatures.AnimalPackTime;
        var (sweetStart, sweetEnd) = ComingFeatures.SweetMomentsPackTime;
        var offered = ShowPack("AnimalPackMenu", Constant.GameConfig.UnlockPackLevel, animalStart, animalEnd, 3)
            || ShowPack("SweetMomentsPackThreeColumnPackMenu", Constant.GameConfig.UnlockPackLevel, sweetStart, sweetEnd, 3)
            || IsPicnicTime()
                && ShowPack("WeekendPicnicPackMenu", Constant.GameConfig.UnlockWeekendPack, Now, NextMonday(), 0, "WeekendTodayShowTime");
        if (!offered) End(step);
    }

    /// <summary>Friday to Sunday; who bought this week's picnic sees the next one from Friday afternoon.</summary>
    static bool IsPicnicTime()
    {
        if (Now.DayOfWeek is not (DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday)) return false;
        var week = (Now - firstPicnicWeek).Days / 7 + 1;
        return Stage.Current.Settings.GetInt("WeekendPicnicPeriod") != week || Now is { DayOfWeek: DayOfWeek.Friday, Hour: >= 15 };
    }

    static DateTime NextMonday() => EngineUtility.GetTargetDateEndTime(DayOfWeek.Sunday);

    /// <summary>Once a day, and after its first time only when the player has come back to the map often enough today.</summary>
    /// <param name="dayKey">Where its showings of today are counted; none: with the other packs.</param>
    static bool ShowPack(string form, int openLevel, DateTime start, DateTime end, int returns, string? dayKey = null)
    {
        var settings = Stage.Current.Settings;
        var player = GameManager.PlayerData;
        if (NowLevel < openLevel || Now < start || Now >= end) return false;

        var shownToday = dayKey == null ? player.GetTodayActivityPackShowTimes() : settings.GetInt(dayKey);
        var isKnown = settings.GetInt($"IsFristUnlock_{form}") == 1;
        if (shownToday >= 1 || isKnown && player.GetGameToMapCountByDay() < returns) return false;

        if (dayKey == null) player.RecordTodayActivityPackShowTimes(shownToday + 1);
        else settings.SetInt(dayKey, shownToday + 1);
        settings.SetInt($"IsFristUnlock_{form}", 1);
        GameManager.Task.AddSaveDataTask();
        Show(ProcessType.ShowActivityPackWhenBackToMap, form, userData: end);
        return true;
    }
}
