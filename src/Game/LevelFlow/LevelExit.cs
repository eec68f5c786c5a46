using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The way out of a level that isn't won. The life that it cost is gone.</summary>
public static class LevelExit
{
    /// <summary>A level of the calendar or of the editor: it took no life, and its loss is written down nowhere.</summary>
    public static bool CostsNothing => ProcedureUtil.IsCalendarLevel || LevelTrial.Instance.IsRunning;

    static DavoZuzadPanel? Level => GameManager.UI.GetUIForm<DavoZuzadPanel>();

    public static int LossesOf(int level) => Stage.Current.Settings.GetInt(LossKey(level));

    /// <summary>The player has seen every warning on this form and gives the level up.</summary>
    public static void GameFail(UIForm form)
    {
        GameManager.UI.HideUIForm(form);
        // the last tiles may have been in the air, and the back key may have opened the pause once more
        if (Level is not { IsGameWin: false, PanelData.IsGivenUp: false } level) return;
        level.PanelData.IsGivenUp = true;
        level.Interactable = false;
        if (CostsNothing)
        {
            if (ProcedureUtil.IsCalendarLevel) GameManager.Task.CalendarChallengeManager.CalendarChallengeFail();
            GameManager.Ads.ShowInterstitialAd(ProcedureUtil.ProcedureGameToMap);
            return;
        }
        RecordLoss(level);
        if (LevelGuests.All.Any(guest => guest.TakesOverLoss(LeaveForMap))) return;
        GameManager.UI.ShowUIForm(nameof(LevelPlayMenu), showFailAction: LeaveForMap, userData: LevelPlayType.Retry);
    }

    /// <summary>From a level whose loss is written down already.</summary>
    public static void LeaveForMap()
    {
        if (Level is { } level) level.StartGameLoseToMapProcess();
        else ProcedureUtil.ProcedureGameToMap();
    }

    /// <summary>The activities hear of it, and the next win of this level won't be one at the first try.</summary>
    static void RecordLoss(DavoZuzadPanel level)
    {
        var number = GameManager.PlayerData.NowLevel;
        LevelAttempt.Current.LostStreak = LevelGuests.Ask(guest => guest.PickaxeStreak).FirstOrDefault()?.Stage ?? 1;
        level.RecordGameLoseData();
        Stage.Current.Settings.SetInt(LossKey(number), LossesOf(number) + 1);
        GameManager.Task.AddSaveDataTask();
    }

    static string LossKey(int level) => FormattableString.Invariant($"{Constant.PlayerData.LevelFailTime}{level}");
}
