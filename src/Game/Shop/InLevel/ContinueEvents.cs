/*
 * Turns the steps of the continue offer into Firebase records. ShopBuyItemPanel calls Offered when
 * it opens, then ChoseCoins followed by Paid or LackedCoins, or ChoseAdvert followed by Watched
 * once the reward is earned. Nothing is stored here: the level numbers are read at the moment of
 * each call, so the panel's order of calls decides what is logged.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.Shop;

/// <summary>What analytics hear of the offer to continue. The calendar's levels have events of their own.</summary>
static class ContinueEvents
{
    static FirebaseComponent Firebase => GameManager.Firebase;

    static (string, object) NowLevel => ("Level", GameManager.PlayerData.NowLevel);

    static (string, object) CalendarLevel => ("LevelNum", GameManager.Task.CalendarChallengeManager.PlayingLevel);

    public static void Offered(DavoZuzadPanel? level)
    {
        // Without a level panel, or without a rate from it, nothing is recorded.
        if (level?.GetFuuRate() is not { } cleared) return;
        Firebase.RecordMessageByEvent("Level_Fail_Fuu", NowLevel, ("Percentage", cleared));
        // A rate of 0.5 sends both events, 0.49 only the first.
        if (cleared >= 0.5f) Firebase.RecordMessageByEvent(Constant.AnalyticsEvent.Level_Fail_Fuu_Half, NowLevel);
    }

    public static void ChoseCoins(DavoZuzadPanel? level)
    {
        Chose(level);
        Firebase.RecordMessageByEvent("Level_Buy_Continue_Click");
    }

    public static void Paid(int coins)
    {
        if (!ProcedureUtil.IsCalendarLevel) Firebase.RecordMessageByEvent("Level_Buy_Continue", NowLevel);
        else Firebase.RecordMessageByEvent("DailyChallenge_Spend_Coin_More_Time", CalendarLevel, ("CoinNum", coins));
    }

    public static void LackedCoins()
    {
        var way = ProcedureUtil.IsCalendarLevel ? CoinWay.CalendarContinue : CoinWay.Continue;
        Firebase.RecordMessageByEvent("Coin_Not_Enough", ("LevelID", way), ("Source", nameof(ShopSource.BuyContinue)));
        Firebase.RecordFirstCoinNotEnough(GameManager.PlayerData.NowLevel);
    }

    public static void ChoseAdvert(DavoZuzadPanel? level)
    {
        Chose(level);
        if (!ProcedureUtil.IsCalendarLevel) Firebase.RecordMessageByEvent("Level_AD_Continue", NowLevel);
        else Firebase.RecordMessageByEvent("DailyChallenge_Watch_AD_More_Time", CalendarLevel);
    }

    public static void Watched() => Firebase.RecordMessageByEvent("Level_AD_Continue_Sucess", NowLevel);

    static void Chose(DavoZuzadPanel? level)
    {
        // Surplus comes from the level panel, so a null panel sends no Level_Continue. The
        // callers' own events still go out.
        if (level == null || ProcedureUtil.IsCalendarLevel) return;
        Firebase.RecordMessageByEvent("Level_Continue", NowLevel, ("Surplus", level.SurplusNum.Surplus));
    }
}
