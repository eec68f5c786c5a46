/*
 * Combines child nodes in four ways: the first that may run, one after another, all together, or
 * whichever may run. Evaluate comes before Tick, since it picks or checks the children that Tick
 * then runs. What must last between ticks is held as an active child, an index or a set, and Clear
 * passes on to children so that running actions get their Exit.
 */
namespace Velmora.Game.Frame;

/// <summary>Runs the first child that may run.</summary>
public sealed class BTPrioritySelector(BTPrecondition? precondition = null) : BTNode(precondition)
{
    BTNode? active;

    protected override bool DoEvaluate()
    {
        // Child order is the priority. The search stops at the first child that passes, so later
        // ones are not asked and their cooldown is not restarted.
        var chosen = Children.FirstOrDefault(child => child.Evaluate());
        // Must come before the assignment: Clear ends the old child and sets active to null. An
        // earlier child that passes again thus interrupts a later one.
        if (chosen != active) Clear();
        active = chosen;
        return active != null;
    }

    public override BTResult Tick(float elapseSeconds, float realElapseSeconds)
    {
        if (active == null) return BTResult.Ended;
        var result = active.Tick(elapseSeconds, realElapseSeconds);
        if (result != BTResult.Running) Clear();
        return result;
    }

    public override void Clear()
    {
        active?.Clear();
        active = null;
    }
}

/// <summary>Runs its children one after another.</summary>
public sealed class BTSequence(BTPrecondition? precondition = null) : BTNode(precondition)
{
    /// <summary>
    /// The index of the child whose turn it is, or -1 when the sequence has not started.
    /// </summary>
    int active = -1;

    protected override bool DoEvaluate()
    {
        // Needs at least one child, as index 0 is read unchecked.
        if (active < 0) return Children[0].Evaluate();
        if (Children[active].Evaluate()) return true;
        // A refusal in mid-sequence ends the current child and sends the whole sequence back to
        // the first.
        Children[active].Clear();
        active = -1;
        return false;
    }

    public override BTResult Tick(float elapseSeconds, float realElapseSeconds)
    {
        active = Math.Max(active, 0);
        if (Children[active].Tick(elapseSeconds, realElapseSeconds) == BTResult.Running) return BTResult.Running;
        Children[active].Clear();
        // With three children active goes 0, 1, 2, then -1. A finished child that is not the last
        // still yields Running, so the next one starts on a later tick.
        active = active + 1 < Children.Count ? active + 1 : -1;
        return active < 0 ? BTResult.Ended : BTResult.Running;
    }

    public override void Clear()
    {
        active = -1;
        foreach (var child in Children) child.Clear();
    }
}

/// <summary>Runs all children together, until all (And) or one (Or) have ended.</summary>
public sealed class BTParallel(BTParallel.ParallelFunction func, BTPrecondition? precondition = null) : BTNode(precondition)
{
    public enum ParallelFunction { And = 1, Or = 2 }

    readonly HashSet<BTNode> ended = [];

    /// <summary>
    /// Children that have already ended are asked too, and one refusal holds back the whole group
    /// for this tick.
    /// </summary>
    protected override bool DoEvaluate() => Children.All(child => child.Evaluate());

    public override BTResult Tick(float elapseSeconds, float realElapseSeconds)
    {
        foreach (var child in Children)
        {
            // An ended child is not ticked again while the others catch up.
            if (ended.Contains(child) || child.Tick(elapseSeconds, realElapseSeconds) == BTResult.Running) continue;
            ended.Add(child);
            if (func == ParallelFunction.Or) break;
        }
        // With three children And waits for 3 and Or for 1. Without children both need 0, so the
        // node ends at once.
        if (ended.Count < (func == ParallelFunction.Or ? Math.Min(1, Children.Count) : Children.Count)) return BTResult.Running;
        ended.Clear();
        return BTResult.Ended;
    }

    public override void RemoveChild(BTNode child)
    {
        base.RemoveChild(child);
        // Otherwise a removed child would still count towards the number that must end.
        ended.Remove(child);
    }

    public override void Clear()
    {
        ended.Clear();
        foreach (var child in Children) child.Clear();
    }
}

/// <summary>Runs whichever children may run.</summary>
public sealed class BTParallelFlexible(BTPrecondition? precondition = null) : BTNode(precondition)
{
    readonly HashSet<BTNode> active = [];

    protected override bool DoEvaluate()
    {
        // The set is built anew at each evaluation, so a child can join or drop out from one tick
        // to the next.
        active.Clear();
        foreach (var child in Children)
        {
            if (child.Evaluate()) active.Add(child);
        }
        return active.Count > 0;
    }

    public override BTResult Tick(float elapseSeconds, float realElapseSeconds)
    {
        var result = BTResult.Ended;
        foreach (var child in Children)
        {
            if (active.Contains(child) && child.Tick(elapseSeconds, realElapseSeconds) == BTResult.Running) result = BTResult.Running;
        }
        return result;
    }

    public override void RemoveChild(BTNode child)
    {
        base.RemoveChild(child);
        active.Remove(child);
    }

    public override void Clear()
    {
        foreach (var child in Children) child.Clear();
    }
}
