using Velmora.Game.Map;

namespace Velmora.Game.TilePass;

/// <summary>The pass on the map while a period runs. The fuel of a won level flies into it.</summary>
public sealed class TilePassEntrance() : EntranceUIForm("TilePass[Entrance]", Skin.Blue), IMapEntrance
{
    const int FlightPriority = 21;

    public override bool IsOnMap => SeasonPass.IsRunning;

    public bool HasTokens => Pass.LevelCollectTargetNum > 0;

    static TilePassModel Pass => TilePassModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        Refresh();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        Refresh();
    }

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(TilePassMainMenu));

    public void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        ShowTime(Pass.EndTime, () => Active = false);
        var waiting = Pass.CheckUnclaimedRewards();
        SetWarningSign(waiting > 0, waiting);
    }

    public void FlyReward()
    {
        // a level that was won just after the end still counts, though there is nothing left to fly to
        if (!Active)
        {
            SeasonPass.BankFuel();
            return;
        }
        EntranceFlyObjectManager.Instance.RegisterEntranceFlyEvent(
            "TotalItemAtlas[TilePassTarget]", Pass.LevelCollectTargetNum, FlightPriority,
            new(-250, 0), Vector2.Zero, this, SeasonPass.BankFuel, OnFuelLanded);
    }

    void OnFuelLanded()
    {
        EntranceBtn.PunchScale(-0.15f, 0.3f, swings: 1);
        Refresh();
        TilePassSteps.OpenIfMuchWaits();
        EntranceFlyObjectManager.Instance.EndEntranceFlyEvent();
    }
}
