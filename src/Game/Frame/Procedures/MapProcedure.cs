namespace Velmora.Game;

/// <summary>The player is on the map, from where a level can start at any moment.</summary>
public abstract class MapProcedure : ProcedureBase
{
    bool isToGame;

    public override void OnEnter() => GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);

    public sealed override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (isToGame) ChangeState<ProcedureGame>();
        else OnMap(realElapseSeconds);
    }

    public override void OnLeave()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        isToGame = false;
    }

    protected abstract void OnMap(float realElapseSeconds);

    void OnCommonEvent(object? sender, GameEventArgs e) => isToGame |= e is CommonEventArgs { Type: CommonEventType.MapToGame };
}
