namespace Velmora.Game.Frame;

/// <summary>The player is on the map, from where a level can start at any moment.</summary>
public abstract class MapProcedure : ProcedureBase
{
    /// <summary>The level is on its way.</summary>
    public bool IsToGame { get; private set; }

    public override void OnEnter() => GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);

    public sealed override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (IsToGame) ChangeState<ProcedureGame>();
        else OnMap(realElapseSeconds);
    }

    public override void OnLeave()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        IsToGame = false;
    }

    protected abstract void OnMap(float realElapseSeconds);

    void OnCommonEvent(object? sender, GameEventArgs e)
    {
        if (e is not CommonEventArgs { Type: CommonEventType.MapToGame }) return;
        IsToGame = Stage.Current.HoldsPicture = true; // the way there begins in the next frame
    }
}
