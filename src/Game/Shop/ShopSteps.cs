using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Shop;

/// <summary>The offers that come up on the map.</summary>
static class ShopSteps
{
    const int ReturnsBeforeARepeat = 3;

    /// <summary>Only these two seasons come up by themselves; all others wait behind their button.</summary>
    static readonly string[] PoppingPacks = [nameof(AnimalPackMenu), nameof(SweetMomentsPackThreeColumnPackMenu)];

    /// <summary>Shows what was paid for and hasn't been seen: free gifts whose season is over, and what the store delivered late.</summary>
    public static void PayOutGifts()
    {
        const ProcessType step = ProcessType.OnePlusOneReissue;
        if (!Seasons.GiveOverdueGifts() && !IsColdStart) End(step);
        else RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.TilePassRewardPanel, false, () => End(step));
    }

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
        if (IsColdStart) bank.Data.DateTimeUTC = Dates.Now;
        else bank.Data.IsMapShowPigPanel = false;
        bank.SaveToLocal();
        Show(ProcessType.ShowPiggyBankMenuProcess, "PiggyBankMenu");
    }

    /// <summary>At most one offer an arrival: the ceremony of every fiftieth level, else the first dated pack that is due.</summary>
    public static void OfferPack()
    {
        const ProcessType step = ProcessType.ShowActivityPackWhenBackToMap;
        if (LevelPacks.IsCeremonyDue && !IsColdStart)
        {
            Show(step, "CeremonyPackMenu", shown: () => LevelPacks.IsCeremonyDue = false);
            return;
        }
        var isUnlocked = GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockPackLevel;
        var offered = isUnlocked && Seasons.OnSale is { } season && PoppingPacks.Contains(season.FormName)
                && ShowPack(season.FormName, ReturnsBeforeARepeat)
            || WeekendPicnic.MayPopUp && ShowPack(nameof(WeekendPicnicPackMenu), 0, "WeekendTodayShowTime");
        if (!offered) End(step);
    }

    /// <summary>Once a day, and after its first time only when the player has come back to the map often enough today.</summary>
    /// <param name="dayKey">Where its showings of today are counted; none: with the other packs.</param>
    static bool ShowPack(string form, int returns, string? dayKey = null)
    {
        var settings = Stage.Current.Settings;
        var player = GameManager.PlayerData;
        var shownToday = dayKey == null ? player.GetTodayActivityPackShowTimes() : settings.GetInt(dayKey);
        var isKnown = settings.GetInt($"IsFristUnlock_{form}") == 1;
        if (shownToday >= 1 || isKnown && player.GetGameToMapCountByDay() < returns) return false;

        if (dayKey == null) player.RecordTodayActivityPackShowTimes(shownToday + 1);
        else settings.SetInt(dayKey, shownToday + 1);
        settings.SetInt($"IsFristUnlock_{form}", 1);
        GameManager.Task.AddSaveDataTask();
        Show(ProcessType.ShowActivityPackWhenBackToMap, form);
        return true;
    }
}
