namespace Velmora.Game.Frame;

/// <summary>One stage of the game's life, from the launch to the map and into levels. One of them is current.</summary>
public abstract class ProcedureBase
{
    public string ProcedureName => GetType().Name;

    public virtual void OnEnter() { }

    /// <summary>Once a frame, with scaled and unscaled seconds.</summary>
    public virtual void OnUpate(float elapseSeconds, float realElapseSeconds) { }

    public virtual void OnLeave() { }

    /// <summary>Leaves this procedure and enters the other, at once.</summary>
    protected static void ChangeState<T>() where T : ProcedureBase => GameManager.Procedure.ChangeState<T>();
}
