using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.TilePass;

/// <summary>The season pass on the map: its start, its end, and its opening by itself.</summary>
static class TilePassSteps
{
    static TilePassModel Pass => TilePassModel.Instance;

    public static void StartTilePass()
    {
        const ProcessType step = ProcessType.ShowTilePassStartMenu;
        // the last season may have ended unseen, and its fuel belongs to no other
        var isUnsettled = Pass.ShowedEndMenu || Pass.EndTime.IsOver();
        if (isUnsettled || !Pass.IsUnlockByLevel || Pass.ShowedStartMenu || !SeasonPass.Join())
        {
            End(step);
            return;
        }
        Show(step, nameof(TilePassStartMenu), shown: () =>
        {
            Pass.ShowedStartMenu = true;
            Hud?.Entrance<TilePassEntrance>()?.Refresh();
        });
    }

    /// <summary>Runs again after the last chance, taken or not, and then leads to the end menu.</summary>
    public static void EndTilePass(bool offersLastChance)
    {
        const ProcessType step = ProcessType.ShowTilePassEndProcess;
        if (!Pass.EndTime.IsOver()) End(step);
        else Show(step, offersLastChance && !Pass.IsVIP ? nameof(TilePassLastChanceMenu) : nameof(TilePassEndMenu));
    }

    public static void EndTilePass() => EndTilePass(offersLastChance: true);

    public static void ResetTilePass()
    {
        if (Pass.ShowedEndMenu) Pass.ResetData();
        End(ProcessType.ResetTilePassData);
    }

    /// <summary>Behind all other steps, when more rewards wait than the player has last seen there.</summary>
    public static void OpenIfMuchWaits()
    {
        const ProcessType step = ProcessType.ShowTilePassPanel;
        if (!Pass.IsNeedOpenTilePassPanelByUnClaimedRewardNum(Pass.CheckUnclaimedRewards())) return;
        GameManager.Process.Unregister(step);
        GameManager.Process.Register(step, 1, () => StartUnlessElsewhere(step, () =>
        {
            Pass.RecordLastUnClaimedRewardNum();
            Show(step, nameof(TilePassMainMenu));
        }));
        GameManager.Process.ExecuteProcess();
    }
}
