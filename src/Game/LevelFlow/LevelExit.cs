using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The ways out of a level that isn't won. The life that it cost is gone.</summary>
static class LevelExit
{
    /// <summary>A level of the calendar or of the editor: it took no life, and its loss is written down nowhere.</summary>
    public static bool CostsNothing => ProcedureUtil.IsCalendarLevel || LevelTrial.Instance.IsRunning;

    /// <summary>Starts the level anew, for another life. The page that asked stays when there is none.</summary>
    public static void TryAgain(UIForm page) => ProcedureUtil.ProcedureGameToGame(mayPlay =>
    {
        if (!mayPlay) return;
        GameManager.UI.HideUIForm(page);
        GameManager.DataNode.SetData("ContinueLevelCount", 0);
        NoteLoss();
        GameManager.UI.GetUIForm<DavoZuzadPanel>()?.RecordGameLoseData();
        ProcedureUtil.SpendLife();
        GameManager.Event.Fire(page, CommonEventArgs.Create(CommonEventType.GameToGame));
    });

    public static void GiveUp(UIForm page)
    {
        GameManager.UI.HideUIForm(page);
        GameManager.DataNode.SetData("ContinueLevelCount", 0);
        if (CostsNothing)
        {
            if (ProcedureUtil.IsCalendarLevel) GameManager.Task.CalendarChallengeManager!.CalendarChallengeFail();
            GameManager.Ads.ShowInterstitialAd(ProcedureUtil.ProcedureGameToMap);
            return;
        }
        NoteLoss();
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is { } level) level.StartGameLoseToMapProcess();
        else ProcedureUtil.ProcedureGameToMap();
    }

    public static int LossesOf(int level) => Stage.Current.Settings.GetInt(LossKey(level));

    /// <summary>The next win of this level won't be one at the first try.</summary>
    static void NoteLoss()
    {
        var level = GameManager.PlayerData.NowLevel;
        Stage.Current.Settings.SetInt(LossKey(level), LossesOf(level) + 1);
        GameManager.Task.AddSaveDataTask();
    }

    static string LossKey(int level) => FormattableString.Invariant($"PlayerData.LevelFailTime{level}");
}
