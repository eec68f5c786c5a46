namespace Velmora.Game.Merge;

/// <summary>Something that has happened on the board. The screen shows it afterwards; a theme may tell news of its own.</summary>
public abstract record BoardNews;

/// <summary>How a thing comes onto its square.</summary>
public enum Arrival { Lying, Merged, Replacing, OutOfProp, OutOfSupply, OutOfStorage, Dropped, Presented }

/// <param name="From">The square that it jumped out of.</param>
public sealed record PropAdded(PropLogic Prop, Arrival Arrival, Square? From = null) : BoardNews;

public sealed record PropRemoved(PropLogic Prop) : BoardNews;

public sealed record PropMoved(PropLogic Prop) : BoardNews;

/// <param name="Rank">Of the two things that went into it.</param>
public sealed record PropsMerged(PropLogic Result, int Rank) : BoardNews;

/// <summary>A cover has gone; another may have taken its place.</summary>
public sealed record CoverOpened(PropLogic Prop, PropAttachmentLogic Cover) : BoardNews;

/// <summary>The best thing of the period so far.</summary>
public sealed record MaxStageUpgrade(PropLogic Prop) : BoardNews;

/// <summary>Something jumped out of a thing, found no room and went into the storage.</summary>
public sealed record PropStored(Square From) : BoardNews;

/// <summary>One thing has left it. With nothing left inside, it breaks next.</summary>
public sealed record ContentHandedOut(GeneratorProp Holder) : BoardNews;

/// <summary>The player has these now.</summary>
public sealed record RewardsPaid(Square From, IReadOnlyList<ItemData> Rewards) : BoardNews;

/// <summary>Its rewards wait for their panel.</summary>
public sealed record FinalChestOpened : BoardNews;

/// <summary>Something was asked for that needs an empty square.</summary>
public sealed record BoardIsFull : BoardNews;
