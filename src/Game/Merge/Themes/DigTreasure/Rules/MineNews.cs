namespace Velmora.Game.Merge;

/// <summary>A pickaxe has come down. After its last dig the clod has left the board.</summary>
public sealed record ClodDug(ClodProp Clod) : BoardNews;

public sealed record ChestUnlocked(ChestProp_DigTreasure Chest) : BoardNews;

/// <summary>Its points are counted already.</summary>
public sealed record GemCollected(GemProp Gem) : BoardNews;

/// <summary>The last fossil was tapped; its rewards wait for their panel.</summary>
public sealed record FossilClaimed(Square From) : BoardNews;

/// <summary>The first of its kind in this period.</summary>
public sealed record PropDiscovered(PropLogic Prop) : BoardNews;

/// <summary>Everything lies on its new square already.</summary>
/// <param name="Left">What lay in the rows that have gone; each still names its old square.</param>
public sealed record MineScrolled(int Layers, IReadOnlyList<PropLogic> Left) : BoardNews;
