/*
 * Opens and closes the daily screens, then runs the end and start steps of the tile pass, with the
 * clock a year off or with the tables emptied. Each screen must close on Escape, and no step may
 * stay current in the process queue.
 */
using Velmora.Game.LoginGift;
using Velmora.Game.Objectives;
using Velmora.Game.TilePass;
using Velmora.Game.Turntable;

namespace Velmora.Tests;

public sealed class DailyMishapTests() : MapGame(32)
{
    [Theory]
    [InlineData(-365, false)]
    [InlineData(365, false)]
    [InlineData(0, true)]
    public void AWrongClockOrEmptyTablesLeaveEveryScreenAndTheMapUsable(int days, bool hasEmptyTables)
    {
        // The pass is joined at the right date and only then does the clock move, so its period
        // lies in the future or in the past.
        SeasonPass.Join();
        TilePassModel.Instance.TotalTargetNum = 15;
        SkipDays(days);
        if (hasEmptyTables) EmptyTables();

        foreach (var form in (string[])[nameof(ObjectivePanel), nameof(TilePassMainMenu), nameof(NormalTurntable), nameof(LoginGiftPanel)])
        {
            GameManager.UI.ShowUIForm(form);
            Driver.Advance(5);
            Driver.Escape();
            Driver.Advance(1);
            Assert.False(GameManager.UI.HasUIForm(form), form);
        }
        // Without rows for the wheel a spin answers null; a wrong clock alone doesn't prevent it.
        Assert.Equal(hasEmptyTables, LuckyWheel.Spin(SpinKind.Free) == null);

        RunStep(ProcessType.ShowTilePassEndProcess, TilePassSteps.EndTilePass);
        // Only the clock that runs ahead has passed the end of the period, so only there does the
        // last chance appear.
        Assert.Equal(days > 0, IsOpen<TilePassLastChanceMenu>());
        GameManager.UI.HideUIForm(nameof(TilePassLastChanceMenu));
        RunStep(ProcessType.ShowTilePassStartMenu, TilePassSteps.StartTilePass);
        Assert.Equal(days < 0, IsOpen<TilePassStartMenu>()); // none begins before the last one is settled
        GameManager.UI.HideUIForm(nameof(TilePassStartMenu));
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    static void EmptyTables()
    {
        var tables = GameManager.DataTable;
        tables.Get<DTDailyObjective>().ObjectiveDatas.Clear();
        tables.Get<DTAllTimeObjective>().ObjectiveDatas.Clear();
        tables.Get<DTNormalTurntable>().turntableRewardData.Clear();
        tables.Get<DTLoginGift>().LoginGiftDatas.Clear();
        tables.Get<DTTilePassData>().TilePassDatas.Clear();
        tables.Get<DTTilePassData>().GetDataTable();
    }
}
