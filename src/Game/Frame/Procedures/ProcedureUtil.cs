using Velmora.Game.LevelFlow;

namespace Velmora.Game.Frame;

/// <summary>The ways into a level and out of it, for every button that leads there.</summary>
public static class ProcedureUtil
{
    /// <summary>The level that runs, or is about to, is one of the calendar's: it costs no life.</summary>
    public static bool IsCalendarLevel => GameManager.Task.CalendarChallengeManager.IsPlayingCalendarChallenge;

    /// <summary>Starts the current level from the map, for a life; without one the shop for lives opens.</summary>
    public static void ProcedureMapToGame()
    {
        // a second tap while the level is on its way must not cost a second life
        if (GameManager.Procedure.CurrentProcedure is not MapProcedure { IsToGame: false }) return;
        var player = GameManager.PlayerData;
        GameManager.Process.UnregisterAll();
        if (!MayPlay)
        {
            GameManager.UI.ShowUIForm("LifeShopPanel");
            return;
        }
        SpendLife();
        GameManager.Firebase.RecordMessageByEvent("Level_Start", ("Level", player.NowLevel));
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.MapToGame));
    }

    /// <summary>Asks whether the level may be played again; the answer's taker spends the life and starts it.</summary>
    public static void ProcedureGameToGame(Action<bool> answer)
    {
        GameManager.Process.UnregisterAll();
        var mayPlay = MayPlay;
        EngineUtility.InvokeSafely(answer, mayPlay);
        if (!mayPlay) GameManager.UI.ShowUIForm("LifeShopPanel");
    }

    /// <summary>Takes the life that a level costs and notes whether it cost one, so that a win can give it back.</summary>
    public static void SpendLife()
    {
        var costsLife = !IsCalendarLevel && GameManager.PlayerData.GetInfiniteLifeTime() <= 0;
        LevelAttempt.Begin(costsLife && GameManager.PlayerData.UseItem(TotalItemData.Life, 1, isPlayCoinAudio: true));
    }

    /// <summary>Starts the player's level without a visit to the map: once more after a loss, or the next one after a win.</summary>
    public static void StartNextRun()
    {
        SpendLife();
        GameManager.Firebase.RecordMessageByEvent("Level_Start", ("Level", GameManager.PlayerData.NowLevel));
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.GameToGame));
    }

    /// <summary>Leaves the level for the map.</summary>
    public static void ProcedureGameToMap() => GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.GameToMap));

    public static bool MayPlay => IsCalendarLevel || HasLife || GameManager.PlayerData.GetInfiniteLifeTime() > 0;

    /// <summary>Counts the lives that have come back since somebody last looked.</summary>
    static bool HasLife => GameManager.PlayerData.GetRecoverLifeTime() <= 0 || GameManager.PlayerData.LifeNum > 0;
}
