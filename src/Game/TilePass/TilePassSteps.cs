using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.TilePass;

/// <summary>The season pass on the map: its start, its end, and its opening by itself.</summary>
static class TilePassSteps
{
    public static bool IsStartDue => Pass is { IsUnlockByLevel: true, ShowedStartMenu: false }
        && IsSet(GameManager.DataTable.Get<DTTilePassScheduleData>().GetNowActiveActivityEndTime());

    public static bool IsEndDue => IsSet(Pass.EndTime) && HasPassed(Pass.EndTime) && !Pass.ShowedEndMenu;

    static TilePassModel Pass => TilePassModel.Instance;

    /// <summary>
    /// The fuel of all wins counts from the season's first arrival on. Its page can wait for a quiet one, or for a tap on its button.
    /// </summary>
    public static void BeginTilePass()
    {
        const ProcessType step = ProcessType.ShowTilePassStartMenu;
        var isUnsettled = IsEndDue || Pass.ShowedEndMenu; // the last season may have ended unseen, and its fuel belongs to no other
        if (isUnsettled || !IsStartDue || MayGreet)
        {
            StartUnless(isUnsettled, step, StartTilePass);
            return;
        }
        SeasonPass.Join();
        Hud?.Entrance<TilePassEntrance>()?.Refresh();
        End(step);
    }

    public static void StartTilePass()
    {
        const ProcessType step = ProcessType.ShowTilePassStartMenu;
        if (!IsStartDue || !SeasonPass.Join())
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
        if (!IsSet(Pass.EndTime) || !HasPassed(Pass.EndTime)) End(step);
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
        if (!Pass.ShowedStartMenu || !Pass.IsNeedOpenTilePassPanelByUnClaimedRewardNum(Pass.CheckUnclaimedRewards())) return;
        GameManager.Process.Unregister(step);
        // where something else has come first, the next fuel asks again
        GameManager.Process.Register(step, 1, () => StartUnless(!MayGreet, step, () =>
        {
            Pass.RecordLastUnClaimedRewardNum();
            Show(step, nameof(TilePassMainMenu));
        }));
        GameManager.Process.ExecuteProcess();
    }
}
