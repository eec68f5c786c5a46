using Velmora.Game.LevelFlow;
using Velmora.Game.Map;

namespace Velmora.Game.Frame;

/// <summary>Lets the map's steps run, one after another, before the map is the player's.</summary>
public sealed class ProcedureExecuteProcess : MapProcedure
{
    /// <summary>So much faster than elsewhere flies what a level has brought: everybody sees it after every level.</summary>
    const float Briskness = 2;

    readonly MapSteps steps = MapSteps.Instance;

    public override void OnEnter()
    {
        base.OnEnter();
        if (MapSteps.IsColdStart)
        {
            MapLevelBtn.ShownLevel = GameManager.PlayerData.NowLevel;
        }
        else
        {
            PiggyBankModel.Instance.RecordGameToMapCountWithFullStatus();
            GameManager.PlayerData.RecordGameToMapCountByDay();
        }
        steps.Register();
        GameManager.Process.ExecuteProcess();
        GameManager.UI.GetUIForm<MapTopPanelManager>()?.OnPause();
    }

    protected override void OnMap(float realElapseSeconds)
    {
        if (GameManager.Process.Count > 0)
        {
            steps.Watch(realElapseSeconds);
            if (MapSteps.IsBringingHome) Stage.Current.Clock.Haste = Briskness;
            return;
        }
        var isToLevel = GameManager.Procedure.ProcedureSkipType == ProcedureSkipType.MenuToGame;
        GameManager.Procedure.ProcedureSkipType = ProcedureSkipType.None;
        if (isToLevel) ChangeState<ProcedureGame>();
        else ChangeState<ProcedureMap>();
    }
}
