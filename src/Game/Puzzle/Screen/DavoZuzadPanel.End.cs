namespace Velmora.Game;

/// <summary>How a level ends: what a win pays and counts, what a loss offers.</summary>
public sealed partial class DavoZuzadPanel
{
    const int FirstContinuePrice = 900, LaterContinuePrice = 1800;

    void IPuzzleShow.OnWon()
    {
        GameManager.Sound.StopMusic(0.1f);
        bar.Warn(false);
        var pay = RecordWin();
        PuzzleEffects.Play("ConfettiLeft", effects, new(-560, -900));
        PuzzleEffects.Play("ConfettiRight", effects, new(560, -900));
        GameManager.Task.AddDelayTriggerTask(1.1f, () => GameManager.UI.ShowUIForm("GameWellDonePanel", userData: pay));
    }

    void IPuzzleShow.OnLost()
    {
        GameManager.Firebase.RecordMessageByEvent("Level_Fail", ("Level", GameManager.PlayerData.NowLevel));
        GameManager.Sound.StopMusic(0.1f);
        GameManager.Sound.PlayAudio("SFX_Level_Fail_Lose_Lives");
        GameManager.DataNode.SetData("FailCount", GameManager.DataNode.GetData("FailCount", 0) + 1);
        bar.Shake(14, 0.4f);
        GameManager.Task.AddDelayTriggerTask(0.4f, () => GameManager.UI.ShowUIForm("ShopBuyItemPanel", userData: new ContinueOffer(ContinuePrice, ContinueForCoins)));
    }

    static int ContinuePrice => GameManager.DataNode.GetData("ContinueLevelCount", 0) < 1 ? FirstContinuePrice : LaterContinuePrice;

    /// <summary>Room in the bar again, and a fresh board.</summary>
    void ContinueForCoins()
    {
        GameManager.DataNode.SetData("ContinueLevelCount", GameManager.DataNode.GetData("ContinueLevelCount", 0) + 1);
        GameManager.Sound.PlayMusic(GameManager.PlayerData.HappyBgMusicName);
        play.Continue(pull: ChangesScale);
        GameManager.Task.AddDelayTriggerTask(ChangesScale ? 0.72f : 0.6f, () => play.Shuffle());
    }

    /// <summary>Everything a win changes is saved before anything is shown.</summary>
    static LevelWin RecordWin()
    {
        var player = GameManager.PlayerData;
        var level = player.NowLevel;
        LevelModel.Instance.ClearEnterLevelCountByWin();
        GameManager.Firebase.RecordMessageByEvent("Level_Win", ("Level", level));
        GameManager.DataNode.SetData("ContinueLevelCount", 0);
        GameManager.DataNode.SetData("FailCount", 0);
        if (GameManager.DataNode.GetData("UseLife", false)) player.AddItemNum(TotalItemData.Life, 1);
        GameManager.DataNode.SetData("UseLife", false);

        var real = player.RealLevel(0);
        player.WinLastGame = true;
        player.NowLevel = level + 1;
        GameManager.Task.ConfirmTargetCollection();
        var coins = GameManager.DataTable.Get<DTLevelTypeID>().GetLevelTypeData(GameManager.DataTable.Get<DTLevelID>().GetLevelModelType(real))?.CoinNum ?? 0;
        player.AddItemNum(TotalItemData.Coin, coins);
        var stars = DTLevelUtil.GetLevelHard(real) + 1;
        player.AddItemNum(TotalItemData.Star, stars);
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.GameWin));
        return new(level, coins, stars);
    }
}

public sealed record LevelWin(int Level, int Coins, int Stars);

/// <param name="Continue">Runs once the price is paid.</param>
public sealed record ContinueOffer(int Price, Action Continue);
