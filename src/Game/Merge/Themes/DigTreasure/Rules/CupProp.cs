namespace Velmora.Game.Merge;

/// <summary>Making a cup throws out stars. Only the last one holds something, and it waits for an empty square.</summary>
public sealed class CupProp : GeneratorProp
{
    const int Star = PropIds.FirstStar, SecondStar = Star + 1;

    static readonly int[][] StarsByLevel = [[], [Star], [Star, Star], [Star, Star, SecondStar]];

    protected override bool NeedsRoom => true;

    protected internal override void OnGeneratedByMerge()
    {
        foreach (var star in StarsByLevel.ElementAtOrDefault(PropIds.LevelOf(PropId) - 1) ?? []) Board.ThrowOut(star, Square);
    }

    protected override void OnCanGeneratePropsEmpty() => Board.ReleaseProp(this);
}
