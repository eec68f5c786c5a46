using Velmora.Game.Map;

namespace Velmora.Game.Frame;

/// <summary>The map is the player's.</summary>
public sealed class ProcedureMap : MapProcedure
{
    /// <summary>The tile pictures that new players get where the remote settings say so.</summary>
    const int FurnitureTiles = 5;

    public override void OnEnter()
    {
        GameManager.UI.GetUIForm<MapTopPanelManager>()?.OnResume();
        if (GameManager.Procedure.ProcedureSkipType != ProcedureSkipType.None) MapSteps.ShowMask(); // its steps come first
        base.OnEnter();
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        if (!GameManager.DataNode.GetData("IsNewPlayer", false)) return;
        if (GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Use_Tile_Furniture, false))
            BGModel.Instance.SetTileIconID(FurnitureTiles);
        GameManager.DataNode.SetData("IsNewPlayer", false);
    }

    protected override void OnMap(float realElapseSeconds)
    {
        if (MapTopPanelManager.Current is { IsArriving: true }) return;
        if (GameManager.Procedure.ProcedureSkipType != ProcedureSkipType.None) ChangeState<ProcedureExecuteProcess>();
    }
}
