namespace Velmora.Game.Merge;

/// <summary>The clods that can be dug should show it.</summary>
public sealed record DigHint : Hint;

/// <summary>In the mine, digging comes first; then a key for a chest; then whatever can be tapped or merged.</summary>
public sealed class MineHints(MergeComponent board) : MergeHints(board)
{
    public MergeHint? KeyForChest => (
        from key in Resting.OfType<KeyProp>()
        from chest in Resting.Where(key.Accepts)
        select new MergeHint(key, chest)).FirstOrDefault();

    protected override IEnumerable<Hint> Find()
    {
        if (MergeManager.PlayerData.MergeEnergyBoxNum > 0) return [new DigHint()];
        if (KeyForChest is { } unlocking) return [unlocking];
        Hint[] hints = [.. Taps, .. Pairs];
        return hints.Length == 0 && MergeManager.PlayerData.StoredProps.Count > 0 ? [new StorageHint()] : hints;
    }
}
