/*
 * Gives a leaf a life cycle: Tick calls Enter once, then Execute until it stops returning Running,
 * and Clear calls Exit. A parent may also call Clear to break the action off; the running flag
 * pairs each Enter with a single Exit.
 */
namespace Velmora.Game.Frame;

/// <summary>A leaf: does something over one or more ticks.</summary>
public abstract class BTAction(BTPrecondition? precondition = null) : BTNode(precondition)
{
    bool running;

    public sealed override void AddChild(BTNode? child) { }

    public sealed override void RemoveChild(BTNode child) { }

    public override BTResult Tick(float elapseSeconds, float realElapseSeconds)
    {
        if (!running) Enter();
        running = true;
        var result = Execute(elapseSeconds, realElapseSeconds);
        if (result != BTResult.Running) Clear();
        return result;
    }

    public override void Clear()
    {
        if (!running) return;
        // Lowered before Exit, so a Clear called from within Exit returns at once.
        running = false;
        Exit();
    }

    protected virtual void Enter() { }

    protected virtual BTResult Execute(float elapseSeconds, float realElapseSeconds) => BTResult.Running;

    protected virtual void Exit() { }
}
