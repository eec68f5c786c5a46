namespace Velmora.Game;

/// <summary>Lets the map's steps run, one after another, before the map is the player's.</summary>
public sealed class ProcedureExecuteProcess : ProcedureBase
{
    readonly MapSteps steps = new();
    bool isToGame;

    public override void OnEnter()
    {
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        var isColdStart = GameManager.Procedure.ProcedureSkipType == ProcedureSkipType.MenuToMap;
        if (isColdStart)
        {
            GameManager.DataNode.SetData("NowLevel", GameManager.PlayerData.NowLevel);
        }
        else
        {
            PiggyBankModel.Instance.RecordGameToMapCountWithFullStatus();
            GameManager.PlayerData.RecordGameToMapCountByDay();
        }
        steps.Register(isColdStart);
        GameManager.Process.ExecuteProcess();
        GameManager.UI.GetUIForm<MapTopPanelManager>()?.OnPause();
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (isToGame)
        {
            ChangeState<ProcedureGame>();
        }
        else if (GameManager.Process.Count < 1)
        {
            var isToLevel = GameManager.Procedure.ProcedureSkipType == ProcedureSkipType.MenuToGame;
            GameManager.Procedure.ProcedureSkipType = ProcedureSkipType.None;
            if (isToLevel) ChangeState<ProcedureGame>();
            else ChangeState<ProcedureMap>();
        }
        else
        {
            steps.Watch(realElapseSeconds);
        }
    }

    public override void OnLeave()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        isToGame = false;
    }

    void OnCommonEvent(object? sender, GameEventArgs e) => isToGame |= e is CommonEventArgs { Type: CommonEventType.MapToGame };
}
