namespace Velmora.Game.Frame;

/// <summary>Why the player arrives on the map, until its steps have run.</summary>
public enum ProcedureSkipType { None, MenuToMap, MenuToGame, GameToMap }

/// <summary>
/// Leads the game from the launch to the map, into levels and back. The current procedure advances before other services.
/// </summary>
public sealed class ProcedureComponent : FrameworkComponent
{
    readonly ProcedureBase[] procedures =
    [
        new ProcedureLaunch(), new ProcedureMenu(), new ProcedureResourcesPreload(), new ProcedureMapPreload(),
        new ProcedureMap(), new ProcedureExecuteProcess(), new ProcedureGame(),
    ];
    double enteredAt;
    bool isStarted;

    public override int Priority => 1;

    public ProcedureBase? CurrentProcedure { get; private set; }

    /// <summary>Seconds since the current procedure was entered.</summary>
    public float CurrentProcedureTime => (float)(Stage.Current.Clock.Time - enteredAt);

    /// <summary>The map's steps that are due.</summary>
    public ProcedureSkipType ProcedureSkipType { get; set; }

    /// <summary>The launch begins with the next frame.</summary>
    public void StartGame() => isStarted = true;

    public T GetProcedure<T>() where T : ProcedureBase => procedures.OfType<T>().Single();

    /// <summary>Also enters the current procedure anew.</summary>
    public void ChangeState<T>() where T : ProcedureBase
    {
        CurrentProcedure?.OnLeave();
        CurrentProcedure = GetProcedure<T>();
        enteredAt = Stage.Current.Clock.Time;
        CurrentProcedure.OnEnter();
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (CurrentProcedure != null) CurrentProcedure.OnUpate(elapseSeconds, realElapseSeconds);
        else if (isStarted) ChangeState<ProcedureLaunch>();
    }
}
