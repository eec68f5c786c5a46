namespace Velmora.Game.Puzzle;

/// <summary>
/// The level on the editor's table. Every change can be undone, and the file changes only when the level is saved.
/// How tiles are laid is in Tiles, what is counted in Counts.
/// </summary>
public sealed partial class LevelDraft
{
    const int LevelsPerHardOne = 10;

    /// <summary>Levels as they were, and the layer that was drawn on: there one sees what is undone.</summary>
    readonly Stack<(DavoZuzad_LevelData Level, int Layer)> past = new(), future = new();

    DavoZuzad_LevelData level = new();
    DavoZuzad_LevelData? beforeStroke;
    string saved = "";

    /// <summary>It outlives the editor's screen: a level is tried out in between.</summary>
    public static LevelDraft Current => Stage.Current.Single<LevelDraft>();

    /// <summary>0 before anything was opened.</summary>
    public int LevelIndex { get; private set; }

    /// <summary>The layer that is drawn on, from 1 upward.</summary>
    public int LayerIndex { get => layerIndex; set => layerIndex = Math.Max(value, 1); }

    int layerIndex = 1;

    public TileMap AllLayerTileDict => level.AllLayerTileDict;

    public TileLevelHardType TileLevelHardType
    {
        get => level.TileLevelHardType;
        set => Change(() => level.TileLevelHardType = value);
    }

    public bool HasChanges => LevelIndex > 0 && DavoZuzad_LevelData.ToJson(ToLevel()) != saved;

    public bool CanUndo => past.Count > 0;

    public bool CanRedo => future.Count > 0;

    /// <summary>Opens a level as its file has it. One without a file is empty.</summary>
    public void Init(int levelIndex)
    {
        LevelIndex = Math.Max(levelIndex, 1);
        level = DavoZuzad_LevelData.GetDavoZuzadLevelData(LevelIndex)
            ?? new() { TileLevelHardType = LevelIndex % LevelsPerHardOne == 0 ? TileLevelHardType.Hard : TileLevelHardType.Normal };
        level.TileItemArray = [.. level.TileItemArray.Where(kind => kind >= DavoZuzadUtil.FirstKind)];
        LayerIndex = AllLayerTileDict.Keys.DefaultIfEmpty(1).Max();
        AddKindsOfTheBoard();
        past.Clear();
        future.Clear();
        beforeStroke = null;
        saved = DavoZuzad_LevelData.ToJson(ToLevel());
    }

    /// <summary>The level as its file will have it: layers and cells in order, no empty layer on top.</summary>
    public DavoZuzad_LevelData ToLevel()
    {
        var tiles = new TileMap();
        var top = AllLayerTileDict.Where(layer => layer.Value.Count > 0).Select(layer => layer.Key).DefaultIfEmpty(0).Max();
        foreach (var (layer, cells) in AllLayerTileDict.Where(layer => layer.Key <= top).OrderBy(layer => layer.Key))
            tiles.Add(layer, new(cells.OrderBy(cell => cell.Key)));
        return new()
        {
            AllLayerTileDict = tiles,
            GoldTileCount = level.GoldTileCount,
            GasolineCount = level.GasolineCount,
            TileItemArray = level.TileItemArray,
            TotalItemNum = level.TotalItemNum,
            TileTotalNum = tiles.TileCount,
            TileLevelHardType = level.TileLevelHardType,
            IsMadeByHand = true,
        };
    }

    /// <summary>Writes the level's file, if anything has changed.</summary>
    /// <returns>Null, or why it couldn't be saved: then the old file is as it was, and the draft too.</returns>
    public string? SaveLocal()
    {
        if (!HasChanges) return null;
        var result = ToLevel();
        if (result.TotalCount == 0) return "A level without tiles can't be played.";
        if (DavoZuzad_LevelData.SaveLocal(LevelIndex, result) is { } fault) return fault;
        saved = DavoZuzad_LevelData.ToJson(result);
        return null;
    }

    /// <summary>All changes until the end of the stroke are undone together.</summary>
    public void BeginStroke() => beforeStroke ??= level.Copy();

    public void EndStroke()
    {
        if (beforeStroke is not { } before) return;
        beforeStroke = null;
        if (DavoZuzad_LevelData.ToJson(before) == DavoZuzad_LevelData.ToJson(level)) return;
        past.Push((before, LayerIndex));
        future.Clear();
    }

    public void Undo() => Travel(past, future);

    public void Redo() => Travel(future, past);

    /// <summary>A stroke of its own, or a part of the one under way.</summary>
    void Change(Action change)
    {
        var isOwnStroke = beforeStroke == null;
        BeginStroke();
        change();
        if (isOwnStroke) EndStroke();
    }

    void Travel(Stack<(DavoZuzad_LevelData Level, int Layer)> from, Stack<(DavoZuzad_LevelData Level, int Layer)> to)
    {
        EndStroke();
        if (!from.TryPop(out var other)) return;
        to.Push((level, other.Layer));
        (level, LayerIndex) = other;
    }
}
