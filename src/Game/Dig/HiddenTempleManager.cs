using Velmora.Game.Activities;

namespace Velmora.Game.Dig;

/// <summary>
/// The dig: won levels earn pickaxes, pickaxes uncover gems, and gems open five temple doors, each with a chest behind it.
/// This class begins and ends a run; <see cref="DigRun"/> is what the player does in one, <see cref="DigSteps"/> what the map shows.
/// </summary>
public sealed class HiddenTempleManager : ActivityManagerBase
{
    public const string AssetName = nameof(HiddenTempleMainMenu);

    const int FirstTimeGivePickaxeNum = 10, NormalGivePickaxeNum = 3;

    static readonly TimeSpan LastChance = TimeSpan.FromHours(12);

    public static HiddenTempleManager Instance => GameManager.Activity.Get<HiddenTempleManager>();

    public static DigPlayerData PlayerData { get; } = new();

    public static int StartingPickaxes => PlayerData.IsFirstRun ? FirstTimeGivePickaxeNum : NormalGivePickaxeNum;

    public static DateTime EndTime => GameManager.Activity.GetCurActivityEndTime();

    public override int ActivityID => 100001;

    /// <summary>Every door is open, and every chest claimed.</summary>
    public bool IsAllDone => !PlayerData.HasStageLeft && GetUnclaimedChestNum() == 0;

    bool IsUnlocked => CheckInitializationComplete() && GameManager.PlayerData.NowLevel >= DigPlayerData.UnlockLevel && CheckHaveAsset();

    public static bool CheckHaveAsset() => AssetUtils.IsHaveAsset(AssetName);

    public override bool CheckActivityCanStart() =>
        IsUnlocked && !CheckActivityHasStarted() && GameManager.Activity.CheckActivityCanStart(ActivityID);

    public override bool CheckActivityHasStarted() =>
        GameManager.Activity.CheckActivityHasStarted(ActivityID, PlayerData.CurActivityPeriod);

    public bool CheckEntranceCanShow() => IsUnlocked && CheckActivityHasStarted() && !IsAllDone;

    public bool CheckLevelWinCanGetPickaxe() => CheckInitializationComplete() && CheckActivityHasStarted() && PlayerData.HasStageLeft;

    public int GetUnclaimedChestNum() => Enumerable.Range(1, TemplePlan.LastStage).Count(DigRun.CanClaim);

    /// <summary>Begins a run if one is due. Its first pickaxes are in the same save: the start popup only shows them.</summary>
    public bool StartActivity()
    {
        if (!CheckActivityCanStart()) return false;
        var period = GameManager.Activity.StartActivity(ActivityID);
        if (period == 0) return false;
        PlayerData.ClearAllData();
        PlayerData.CurActivityPeriod = period;
        PlayerData.OpenActivityTime++;
        PlayerData.AddPickaxeNum(StartingPickaxes);
        HiddenTempleStartEventArgs.Fire();
        return true;
    }

    /// <summary>Ends the run, and says so. Chests that were won but not claimed are paid in the same save.</summary>
    public void EndActivity()
    {
        DigRun.OpenLeftChests();
        PlayerData.CurActivityPeriod = 0;
        GameManager.Activity.EndActivity(ActivityID);
        HiddenTempleEndEventArgs.Fire();
        DigSteps.ShowEndNotice();
    }

    public override void ActivityStartProcess()
    {
        if (StartActivity()) DigSteps.QueueStart();
    }

    public override void ActivityPreEndProcess() { }

    public override void ActivityEndProcess()
    {
        if (CheckActivityHasStarted() && CheckHaveAsset() && (EndTime.HasPassed() || IsAllDone)) DigSteps.QueueEnd();
    }

    public override void ActivityAfterStartProcess()
    {
        if (!CheckActivityHasStarted() || !PlayerData.HasStageLeft || !CheckHaveAsset()) return;
        if (!PlayerData.TodayShowedLastChanceMenu && Dates.Now < EndTime && Dates.Now >= EndTime - LastChance)
            DigSteps.QueueLastChance();
        else if (!MapSteps.IsColdStart)
            DigSteps.QueueScreenIfMuchWaits();
    }

    /// <summary>Wins in a row earn 1, 2, 3, 3 pickaxes. They join the stock when their token takes off.</summary>
    public override void OnLevelWin(int levelFailTime, int hardIndex)
    {
        if (!CheckLevelWinCanGetPickaxe()) return;
        var earned = Math.Clamp(PlayerData.PickaxeWinStreakStage, 1, DigPlayerData.LongestStreak);
        PlayerData.PickaxeLevelCollectNum += earned;
        PlayerData.PickaxeWinStreakStage = Math.Min(earned + 1, DigPlayerData.LongestStreak);
        GameManager.Firebase.RecordMessageByEvent(
            "LostTemple_Pickaxes_Level_Get", ("Level", GameManager.PlayerData.NowLevel), ("Get", earned));
    }

    public override void OnLevelLose()
    {
        if (CheckActivityHasStarted()) PlayerData.ClearPickaxeWinStreakStage();
    }
}
