/*
 * Puts prompts and offers before the player on the map: rating, login gift, ad removal, piggy bank
 * and packs. Each step checks whether its offer is due, ends itself if not, and otherwise records
 * the showing and passes a form to Show. Where the record is written before Show, a form that
 * fails to open still counts as shown. The packs share ShowPack, which both decides and shows.
 */
namespace Velmora.Game;

// prompts, gifts and offers
partial class MapSteps
{
    /// <summary>
    /// A Friday, so that the week number changes as a picnic begins, and its three days share one
    /// number.
    /// </summary>
    static readonly DateTime firstPicnicWeek = new(2024, 5, 31);

    static bool IsRatingDue() => IsRatingDue(isSave: false);

    void AskForRating()
    {
        HideMask();
        // Asked again with isSave set, now that the step really runs; the overload without
        // parameters only looks.
        if (!IsRatingDue(isSave: true)) End(ProcessType.ShowRate);
        else Show(ProcessType.ShowRate, GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Show_Rate_Us_Menu, true) ? "RateUsMenu" : "EvaluationMenu");
    }

    static bool IsRatingDue(bool isSave)
    {
        var player = GameManager.PlayerData;
        // The first reason that holds ends the search, so the later ones aren't asked and can't
        // save anything on that call.
        return player.IsShowRateByLevel(NowLevel, isSave) || player.IsShowRateByWinCount(isSave) || player.IsShowRateByUnlockBG(isSave);
    }

    void OfferLoginGift()
    {
        if (NowLevel < Constant.GameConfig.UnlockLoginGiftLevel || GameManager.DataNode.GetData("IsShowedLoginGift", false) || !GameManager.PlayerData.NeedShowLoginGiftByToday())
        {
            End(ProcessType.ShowDaliyGift);
            return;
        }
        GameManager.DataNode.SetData("IsShowedLoginGift", true);
        Show(ProcessType.ShowDaliyGift, "LoginGiftPanel");
    }

    void OfferToRemoveAds()
    {
        var player = GameManager.PlayerData;
        if (player.IsRemoveAds || !player.ShowRemoveAdsMenuWhenBackToMap)
        {
            End(ProcessType.ShowRemoveAdsMenuWhenBackToMap);
            return;
        }
        Show(ProcessType.ShowRemoveAdsMenuWhenBackToMap, "RemoveAdsMenu", shown: () =>
        {
            // These flags change only once the menu is shown; until then the request to show it
            // stands.
            player.TodayEverShowedNoAdsPanel = true;
            player.LifeTimeEverShowedNoAdsPanel = true;
            player.ShowRemoveAdsMenuWhenBackToMap = false;
        });
    }

    void OpenPiggyBank()
    {
        var bank = PiggyBankModel.Instance;
        // Arriving from a cold start and returning from a level are separate occasions, each with
        // its own condition and its own record below.
        if (isColdStart ? !bank.IsShowAutoOpenPanelByMenuToMap : !bank.IsShowAutoOpenPanelByGameToMap)
        {
            End(ProcessType.ShowPiggyBankMenuProcess);
            return;
        }
        if (isColdStart) bank.Data.DateTimeUTC = Now;
        else bank.Data.IsMapShowPigPanel = false;
        bank.SaveToLocal();
        Show(ProcessType.ShowPiggyBankMenuProcess, "PiggyBankMenu");
    }

    /// <summary>At most one offer an arrival: the ceremony of every fiftieth level, else the first dated pack that is due.</summary>
    void OfferPack()
    {
        const ProcessType step = ProcessType.ShowActivityPackWhenBackToMap;
        // NowLevel is one ahead of the level just won: after level 50 it is 51, and 50 % 50 is 0.
        // This pack isn't counted among the day's others.
        if (isLevelWinBack && GameManager.Scene.SceneChangeType == SceneChangeType.GameToMap && (NowLevel - 1) % 50 == 0)
        {
            Show(step, "CeremonyPackMenu");
            return;
        }
        var (animalStart, animalEnd) = ComingFeatures.AnimalPackTime;
        var (sweetStart, sweetEnd) = ComingFeatures.SweetMomentsPackTime;
        // The order is the priority: the first ShowPack that returns true has already shown its
        // form, and the rest aren't tried. The picnic passes Now as its start because IsPicnicTime
        // has checked the days, and 0 returns because it needn't wait.
        var offered = ShowPack("AnimalPackMenu", Constant.GameConfig.UnlockPackLevel, animalStart, animalEnd, 3)
            || ShowPack("SweetMomentsPackThreeColumnPackMenu", Constant.GameConfig.UnlockPackLevel, sweetStart, sweetEnd, 3)
            || IsPicnicTime() && ShowPack("WeekendPicnicPackMenu", Constant.GameConfig.UnlockWeekendPack, Now, NextMonday(), 0, "WeekendTodayShowTime");
        if (!offered) End(step);
    }

    /// <summary>Friday to Sunday; who bought this week's picnic sees the next one from Friday afternoon.</summary>
    static bool IsPicnicTime()
    {
        if (Now.DayOfWeek is not (DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday)) return false;
        // Whole days are divided by whole weeks: 7 days after the first Friday gives 2, and so do
        // the Saturday and Sunday at 8 and 9.
        var week = (Now - firstPicnicWeek).Days / 7 + 1;
        return Stage.Current.Settings.GetInt("WeekendPicnicPeriod") != week || Now is { DayOfWeek: DayOfWeek.Friday, Hour: >= 15 };
    }

    /// <summary>
    /// The end of Sunday serves as the start of Monday.
    /// </summary>
    static DateTime NextMonday() => EngineUtility.GetTargetDateEndTime(DayOfWeek.Sunday);

    /// <summary>Once a day, and after its first time only when the player has come back to the map often enough today.</summary>
    /// <param name="dayKey">Where its showings of today are counted; none: with the other packs.</param>
    bool ShowPack(string form, int openLevel, DateTime start, DateTime end, int returns, string? dayKey = null)
    {
        var settings = Stage.Current.Settings;
        var player = GameManager.PlayerData;
        // The start belongs to the offer's time, the end doesn't.
        if (NowLevel < openLevel || Now < start || Now >= end) return false;

        // Packs without a key share one counter, so one of them shown today holds back the other;
        // the picnic counts for itself.
        var shownToday = dayKey == null ? player.GetTodayActivityPackShowTimes() : settings.GetInt(dayKey);
        var isKnown = settings.GetInt($"IsFristUnlock_{form}") == 1;
        // The daily limit holds for all. The wait for returns holds only for a known pack: with
        // returns at 3, a new one shows at once, a known one from the third return on.
        if (shownToday >= 1 || isKnown && player.GetGameToMapCountByDay() < returns) return false;

        if (dayKey == null) player.RecordTodayActivityPackShowTimes(shownToday + 1);
        else settings.SetInt(dayKey, shownToday + 1);
        // The key is spelled as it is where it is read above; changing it would make known packs
        // look new to players with saved settings.
        settings.SetInt($"IsFristUnlock_{form}", 1);
        GameManager.Task.AddSaveDataTask();
        Show(ProcessType.ShowActivityPackWhenBackToMap, form, userData: end);
        return true;
    }
}
