using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.TilePass;

/// <summary>The season pass on the map: its start and its end.</summary>
static class TilePassSteps
{
    public static void StartTilePass()
    {
        const ProcessType step = ProcessType.ShowTilePassStartMenu;
        var pass = TilePassModel.Instance;
        if (NowLevel < Constant.GameConfig.UnlockTilePassLevel || pass.ShowedStartMenu)
        {
            End(step);
            return;
        }
        pass.EndTime = GameManager.DataTable.Get<DTTilePassScheduleData>().GetNowActiveActivityEndTime();
        if (!IsSet(pass.EndTime))
        {
            End(step);
            return;
        }
        GameManager.DataTable.Get<DTTilePassData>().GetDataTable();
        Show(step, "TilePassStartMenu", endsStep: true, shown: () =>
        {
            pass.ShowedStartMenu = true;
            Hud?.tilePassEntrance?.Refresh();
        });
    }

    public static void EndTilePass()
    {
        var pass = TilePassModel.Instance;
        if (!IsSet(pass.EndTime) || !HasPassed(pass.EndTime)) End(ProcessType.ShowTilePassEndProcess);
        else Show(ProcessType.ShowTilePassEndProcess, pass.IsVIP ? "TilePassEndMenu" : "TilePassLastChanceMenu", endsStep: true);
    }

    public static void ResetTilePass()
    {
        if (TilePassModel.Instance.ShowedEndMenu) TilePassModel.Instance.ResetData();
        End(ProcessType.ResetTilePassData);
    }
}
