namespace Velmora.Game.TilePass;

/// <summary>The pass on the map while a period runs. The fuel of a won level flies into it.</summary>
public sealed class TilePassEntrance() : EntranceUIForm("TilePass.OnMap", "TilePass[Entrance]", Skin.Blue)
{
    public override bool IsOnMap => SeasonPass.IsRunning;

    public override bool HasTokens => Pass.LevelCollectTargetNum > 0;

    public override TokenTurn TokenTurn => TokenTurn.TilePass;

    static TilePassModel Pass => TilePassModel.Instance;

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(TilePassMainMenu));

    public override void Refresh()
    {
        SeasonPass.FollowClock();
        Active = IsOnMap;
        if (!Active) return;
        ShowTime(Pass.EndTime, () => Active = false, isDeadline: true);
        var waiting = Pass.CheckUnclaimedRewards();
        SetWarningSign(waiting > 0, waiting);
    }

    public override void FlyReward()
    {
        // a level that was won just after the end still counts, though there is nothing left to fly to
        if (!Active)
        {
            SeasonPass.BankFuel();
            return;
        }
        FlyTokens("TotalItemAtlas[TilePassTarget]", Pass.LevelCollectTargetNum, SeasonPass.BankFuel, OnFuelLanded);
    }

    void OnFuelLanded()
    {
        Refresh();
        TilePassSteps.OpenIfMuchWaits();
    }
}
