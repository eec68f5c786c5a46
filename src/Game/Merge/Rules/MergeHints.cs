namespace Velmora.Game.Merge;

/// <summary>What a player who waits could do next: merge two things, tap one, or fetch a new one.</summary>
public abstract record Hint;

/// <param name="Moved">Can be dragged onto the other.</param>
public sealed record MergeHint(PropLogic Moved, PropLogic Target) : Hint;

public sealed record TapHint(PropLogic Prop) : Hint;

public sealed record SupplyHint : Hint;

public sealed record StorageHint : Hint;

/// <summary>Names one hint after another, and begins anew when all were shown.</summary>
public class MergeHints(MergeComponent board)
{
    readonly Queue<Hint> waiting = new();

    /// <summary>One pair of each kind; where a webbed thing can be freed, that one.</summary>
    public IEnumerable<MergeHint> Pairs =>
        from kind in Resting.Where(prop => prop is { IsPetrified: false, IsSilenced: false }).GroupBy(prop => prop.PropId)
        let moved = kind.FirstOrDefault(prop => !prop.IsImmovable)
        let target = kind.FirstOrDefault(prop => prop.IsImmovable) ?? kind.FirstOrDefault(prop => prop != moved)
        where moved != null && target != null && board.CanMerge(moved, target)
        select new MergeHint(moved, target);

    public IEnumerable<TapHint> Taps =>
        Resting.Where(prop => prop is { IsAvailable: true, WantsTap: true }).Select(prop => new TapHint(prop));

    protected IEnumerable<PropLogic> Resting => board.Grid.Props.Where(prop => prop.MovementState == PropMovementState.Static);

    public Hint Next()
    {
        if (waiting.Count == 0) foreach (var hint in Find()) waiting.Enqueue(hint);
        return waiting.TryDequeue(out var next) ? next : new SupplyHint();
    }

    public void Clear() => waiting.Clear();

    protected virtual IEnumerable<Hint> Find()
    {
        if (Pairs.Any()) return Pairs;
        if (board.Grid.FirstEmptySquare == null) return Taps;
        if (MergeManager.PlayerData.MergeEnergyBoxNum > 0) return [new SupplyHint()];
        return MergeManager.PlayerData.StoredProps.Count > 0 ? [new StorageHint()] : Taps;
    }
}
