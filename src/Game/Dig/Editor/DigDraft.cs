namespace Velmora.Game.Dig;

/// <summary>A board in the making. Gems may overlap and hang over the edge: it is the author's to get right.</summary>
public sealed class DigDraft
{
    readonly List<GemLayoutData> gems = [];
    readonly List<DoubleBlockLayoutData> doubleBlocks = [];

    public int Stage { get; set; } = 1;

    public int LevelId { get; set; } = 1;

    /// <summary>Boards are square here; 0 until a size is given.</summary>
    public int Side { get; set; }

    public HiddenTempleLevelData Level => new(Stage, LevelId, Side, Side) { GemDatas = gems, DoubleBlockLayoutDatas = doubleBlocks };

    public void AddGem(int gemId, DigSquare square) => gems.Add(new(gemId, square.Row, square.Col));

    /// <summary>The first one that covers the square.</summary>
    public void RemoveGem(DigSquare square)
    {
        var index = gems.FindIndex(gem => new BuriedGem(DigRun.Gems.GetDataRow(gem.GemId)!, gem.Row, gem.Col).Covers(square));
        if (index >= 0) gems.RemoveAt(index);
    }

    public void AddDoubleBlock(DigSquare square)
    {
        RemoveDoubleBlock(square);
        doubleBlocks.Add(new(square.Row, square.Col, DigStage.HardTaps));
    }

    public void RemoveDoubleBlock(DigSquare square) => doubleBlocks.Remove(new(square.Row, square.Col, DigStage.HardTaps));

    public void Clear()
    {
        gems.Clear();
        doubleBlocks.Clear();
    }
}
