using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>
/// What the end of a level changes for the player and for the activities. All of it is written before any of it is shown.
/// </summary>
static class LevelBooks
{
    /// <summary>After so many wins the attribution hears of one.</summary>
    static readonly int[] AttributedWins = [.. Enumerable.Sequence(5, 100, step: 5)];

    /// <summary>At these levels the player's stock is reported.</summary>
    static readonly int[] StockLevels = [50, 100, 150, 200, .. Enumerable.Sequence(300, 1000, step: 100)];

    public static LevelResult RecordWin(DavoZuzadPanelData data, int gold, Vector2 starVector)
    {
        var player = GameManager.PlayerData;
        var level = player.NowLevel;
        var real = player.RealLevel(level);
        LevelModel.Instance.ClearEnterLevelCountByWin();
        Report(level, (int)Stage.Current.Clock.UnscaledTime - data.RecordStartGameTime);

        FeedActivities(data, real, gold);
        player.RecordPlayerLevelWinBehavior();
        player.RecordPlayerLevelWinByDaliy_Rate(level);
        ReturnLife();

        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 1);
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Clear_Tiles, data.DavoZuzadData.TotalCount);
        player.WinLastGame = true;
        player.NowLevel = level + 1;
        GameManager.Task.AddTargetCollection(TaskTarget.LevelPass, 1);
        player.AFPassLevel++;

        var pay = DTLevelUtil.GetLevelType(real);
        var (losses, hardness) = (LevelExit.LossesOf(level), DTLevelUtil.GetLevelHard(real));
        var result = new LevelResult(
            pay.CoinNum, pay.ADButton == 1, pay.CoinsTimesNum, level, player.NowLevel, starVector, hardness, losses == 0);
        LevelPayout.NoteWin(result);
        GameManager.Activity.OnLevelWin(losses, hardness);
        if (result.IsFirstTry) GameManager.Firebase.RecordMessageByEvent("Level_Pass_First_Time", ("Level", player.NowLevel));
        GameManager.Task.ConfirmTargetCollection();
        GameManager.Task.AddSaveDataTask();
        return result;
    }

    public static void RecordLoss()
    {
        foreach (var feature in Features.All) feature.OnLevelLost();
        GameManager.Activity.OnLevelLose();
    }

    /// <summary>A level at which it is worth knowing how many players came so far.</summary>
    public static bool IsMilestone(int level) => level switch
    {
        <= 100 => level % 5 == 0,
        <= 300 => level % 10 == 0,
        <= 2000 => level % 100 == 0,
        <= 10000 => level % 1000 == 0,
        _ => false,
    };

    static void Report(int level, int seconds)
    {
        GameManager.Firebase.RecordMessageByEvent("Level_Pass_Time", ("Level", level), ("UseTime", seconds));
        GameManager.Firebase.RecordMessageByEvent("Level_Win", ("Level", level));
        if (AttributedWins.Contains(GameManager.PlayerData.AFPassLevel)) GameManager.AppsFlyer.SendGameWinEvent();
        if (IsMilestone(level)) GameManager.Firebase.RecordMessageByEvent(FormattableString.Invariant($"Level_Win_{level}"));
        if (StockLevels.Contains(level)) GameManager.PlayerData.RecordPlayerItemDataByLevel();
    }

    static void FeedActivities(DavoZuzadPanelData data, int real, int gold)
    {
        if (DTLevelUtil.IsSpecialGoldTile(real))
            GameManager.Task.GoldCollectionTaskManager.Collect(gold);
        TilePassModel.Instance.LevelCollectTargetNum += data.DavoZuzadData.GasolineCount; // the map may not come between two wins
        foreach (var feature in Features.All) feature.OnLevelWon();
    }

    /// <summary>A win costs no life, nor does a level that can't be played.</summary>
    public static void ReturnLife()
    {
        if (LevelAttempt.Current.CostLife) GameManager.PlayerData.AddItemNum(TotalItemData.Life, 1);
        LevelAttempt.Current.CostLife = false;
    }
}
