namespace Velmora.Game.Puzzle;

// what is on the board, and which kinds its random tiles may become
partial class LevelDraft
{
    public int TileCount => AllLayerTileDict.TileCount;

    /// <summary>Tiles still to lay so that every kind comes in threes.</summary>
    public int UnmatchedCount
    {
        get
        {
            var kinds = Tiles.GroupBy(tile => tile.TileID).ToList();
            var random = kinds.Where(kind => DavoZuzadUtil.IsNeedRandom(kind.Key)).Sum(kind => kind.Count());
            var missing = kinds.Where(kind => kind.Key is >= DavoZuzadUtil.FirstKind and <= DavoZuzadUtil.LastKind)
                .Sum(kind => SlotBar.MissingTo(kind.Count()));
            return missing > random ? missing - random : SlotBar.MissingTo(random - missing);
        }
    }

    /// <summary>The kinds that random tiles may become. Those on the board always belong to them.</summary>
    public IReadOnlyList<int> ChooseTileItems => level.TileItemArray;

    /// <summary>How many kinds the level has; where that is more than were chosen, chance adds the others.</summary>
    public int TotalItemNum
    {
        get => level.TotalItemNum;
        set => Change(() => SetInputNum(value));
    }

    public int CountOfTile(int tileId) => Tiles.Count(tile => tile.TileID == tileId);

    public int CountOfAttachment(int attachId) => Tiles.Count(tile => tile.AttachID == attachId);

    public void SwitchKind(int kind) => Change(() =>
    {
        level.TileItemArray = ChooseTileItems.Contains(kind)
            ? DavoZuzadUtil.ArrayRemove(level.TileItemArray, kind)
            : [.. ChooseTileItems, kind];
        AddKindsOfTheBoard();
    });

    IEnumerable<TileInfo> Tiles => AllLayerTileDict.Values.SelectMany(cells => cells.Values);

    void AddKindsOfTheBoard()
    {
        level.TileItemArray = [.. ChooseTileItems.Union(Tiles.Select(tile => tile.TileID)).Intersect(DavoZuzadUtil.NormalKinds)];
        SetInputNum(TotalItemNum);
    }

    void SetInputNum(int number) => level.TotalItemNum = Math.Clamp(number, ChooseTileItems.Count, DavoZuzadUtil.NormalKinds.Count);
}
