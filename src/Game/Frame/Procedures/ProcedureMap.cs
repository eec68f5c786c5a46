namespace Velmora.Game;

/// <summary>The player is on the map, and the map is theirs.</summary>
public sealed class ProcedureMap : ProcedureBase
{
    /// <summary>The tile pictures that new players get where the remote settings say so.</summary>
    const int FurnitureTiles = 5;

    bool isToGame;

    public override void OnEnter()
    {
        GameManager.UI.GetUIForm<MapTopPanelManager>()?.OnResume();
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        if (!GameManager.DataNode.GetData("IsNewPlayer", false)) return;
        if (GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Use_Tile_Furniture, false)) BGModel.Instance.SetTileIconID(FurnitureTiles);
        GameManager.DataNode.SetData("IsNewPlayer", false);
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (isToGame) ChangeState<ProcedureGame>();
        else if (GameManager.Procedure.ProcedureSkipType != ProcedureSkipType.None) ChangeState<ProcedureExecuteProcess>();
    }

    public override void OnLeave()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        isToGame = false;
    }

    void OnCommonEvent(object? sender, GameEventArgs e) => isToGame |= e is CommonEventArgs { Type: CommonEventType.MapToGame };
}
