using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>
/// The sums of a win. All of them are written down with the win itself; the map pays what is owed when the player is back on it,
/// and the page of the won level only shows them.
/// </summary>
public static class LevelPayout
{
    public const int FirstTryTimes = 3;

    const string OwedCoins = "LevelWinCoin", OwedStars = "LevelWinStar", OwedChest = "CanGetLevelRewardId";

    static SettingsStore Settings => Stage.Current.Settings;

    public static int CoinsOf(LevelResult win) => win.IsFirstTry ? win.CoinNum * FirstTryTimes : win.CoinNum;

    public static void NoteWin(LevelResult win)
    {
        Owe(OwedCoins, CoinsOf(win));
        Owe(OwedStars, LevelHardness.Multiplier(win.Hardness));
        if (RewardStretch.At(win.CurLevel) is not { } stretch || !stretch.IsReachedAt(win.NowLevel)) return;
        TakeChest(); // an earlier present that was never opened comes out with this one
        if (stretch.Background is { } background)
        {
            GameManager.PlayerData.BuyBGID(background);
            GameManager.PlayerData.RecordShowBGRedPoint(background); // its page may never be seen
        }
        else Settings.SetInt(OwedChest, stretch.Row.ID);
        GameManager.PlayerData.RecordUnlockBG(win.NowLevel);
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Unlock_Scenes, 1);
    }

    /// <summary>An advert was watched for the level's coins. Answers what they are now.</summary>
    public static int Multiply(LevelResult win)
    {
        Owe(OwedCoins, CoinsOf(win) * (win.CoinsTimesNum - 1));
        GameManager.Task.AddSaveDataTask();
        return CoinsOf(win) * win.CoinsTimesNum;
    }

    /// <summary>Grants the present that a win has reached, and queues it for a show. False when none is owed.</summary>
    public static bool TakeChest()
    {
        if (GameManager.DataTable.Get<DTLevelReward>().GetLevelReward(Settings.GetInt(OwedChest)) is not { } chest) return false;
        Settings.SetInt(OwedChest, 0);
        RewardManager.Instance.AddNeedGetReward(chest.GetRewardDatas());
        return true;
    }

    /// <summary>What is owed, which the caller grants in the same frame.</summary>
    public static (int Coins, int Stars) TakeCoinsAndStars()
    {
        var owed = (Math.Max(Settings.GetInt(OwedCoins), 0), Math.Max(Settings.GetInt(OwedStars), 0));
        foreach (var key in (string[])[OwedCoins, OwedStars]) Settings.SetInt(key, 0);
        return owed;
    }

    /// <summary>Another saved game has taken the place of the one that won all this.</summary>
    public static void Forget()
    {
        foreach (var key in (string[])[OwedCoins, OwedStars, OwedChest]) Settings.SetInt(key, 0);
    }

    static void Owe(string key, int amount) => Settings.SetInt(key, Math.Max(Settings.GetInt(key), 0) + amount);
}

/// <summary>The levels from one present to the next.</summary>
/// <param name="From">The level of the last present.</param>
/// <param name="Row">The present at its end.</param>
public sealed record RewardStretch(int From, LevelRewardData Row)
{
    public int Span => Row.RewardGetLevel - From;

    public List<ItemData> Items => Row.GetRewardDatas();

    /// <summary>The present is a background, and nothing else.</summary>
    public int? Background => Items is [var only] && IsBackground(only) ? only.type.ID : null;

    public bool HasBackgroundInChest => Items.Count > 1 && Items.Exists(IsBackground);

    /// <summary>Null past the last present.</summary>
    public static RewardStretch? At(int level)
    {
        var table = GameManager.DataTable.Get<DTLevelReward>();
        return table.GetNextUnlockLevelReward(level) is { } row && row.GetRewardDatas().Count > 0
            ? new(table.GetLastUnlockLevel(level), row)
            : null;
    }

    public bool IsReachedAt(int level) => level >= Row.RewardGetLevel;

    public float ShareAt(int level) => (float)(level - From) / Span;

    static bool IsBackground(ItemData item) => item.type.TotalItemType == TotalItemType.Item_BgID;
}
