namespace Velmora.Game.Shop;

/// <summary>The pack of every Friday to Sunday: a ladder of three, one step up with each purchase and never down.</summary>
public static class WeekendPicnic
{
    /// <summary>The discount is against what the contents cost in coins, rounded down.</summary>
    public static readonly IReadOnlyList<(ProductNameType Product, int PercentOff)> Ladder =
    [
        (ProductNameType.Weekend_Package_Small, 71), (ProductNameType.Weekend_Package_Middle, 75),
        (ProductNameType.Weekend_Package_Big, 75),
    ];

    const string StepKey = "WeekendPicnic", PeriodKey = "WeekendPicnicPeriod";
    const int FridayAfternoon = 15;

    static readonly DateTime firstWeekend = new(2024, 5, 31);

    public static bool IsOnSale => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockWeekendPack
        && Dates.Now.DayOfWeek is DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday;

    /// <summary>Who has bought this weekend's picnic is left in peace, but for Friday afternoon.</summary>
    public static bool MayPopUp =>
        IsOnSale && (Settings.GetInt(PeriodKey) != Period || Dates.Now is { DayOfWeek: DayOfWeek.Friday, Hour: >= FridayAfternoon });

    /// <summary>The coming Monday.</summary>
    public static DateTime EndTime => EngineUtility.GetTargetDateEndTime(DayOfWeek.Sunday);

    /// <summary>The lowest step is for who has never bought anything.</summary>
    public static int Step => GameManager.PlayerData.IsRemoveAds ? Math.Clamp(Settings.GetInt(StepKey, 1), 0, Ladder.Count - 1) : 0;

    static int Period => (Dates.Now - firstWeekend).Days / 7 + 1;

    static SettingsStore Settings => Stage.Current.Settings;

    public static void NoteBought(int step)
    {
        Settings.SetInt(StepKey, Math.Min(step + 1, Ladder.Count - 1));
        Settings.SetInt(PeriodKey, Period);
    }
}
