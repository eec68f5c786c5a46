namespace Velmora.Game.Merge;

/// <summary>
/// The board as a window onto a mine without a floor. When only its two lowest rows still hold clods, it moves down:
/// what lay at the top goes into the storage, and the map gives the new rows.
/// </summary>
public sealed class Mine
{
    /// <summary>After a scroll the highest clod lies in this row.</summary>
    public const int WorkingRow = 4;

    /// <summary>When the map has run out, these rows come again and again.</summary>
    public const int FirstRepeatedRow = 86, RepeatedRows = 15;

    const int FewestLayers = 2;

    /// <summary>Finishes the digs that were paid for when the board was last open.</summary>
    public Mine(MergeComponent board)
    {
        Board = board;
        board.Told += Discover;
        foreach (var clod in board.Grid.Props.OfType<ClodProp>().ToList()) clod.LandAll();
    }

    public MergeComponent Board { get; }

    /// <summary>The clods that take a pickaxe now, from the top down.</summary>
    public IEnumerable<ClodProp> Diggable => Board.Grid.Props.OfType<ClodProp>().Where(clod => clod.CanBeDug);

    /// <summary>By how many rows the board has to move; 0 while there is enough to dig.</summary>
    public int LayersDue => TopClodRow - WorkingRow is >= FewestLayers and var layers ? layers : 0;

    /// <summary>Without any clod: the row below the board.</summary>
    int TopClodRow
    {
        get
        {
            var squares = Board.Grid.Squares;
            for (var i = 0; i < squares.Count; i++)
                if (squares[i].FilledProp is ClodProp) return squares[i].Row;
            return Board.Grid.Rows;
        }
    }

    /// <summary>Tells how many rows the player has seen so far.</summary>
    public static void RecordLayers() =>
        GameManager.Firebase.RecordMessageByEvent("DigTreasure_Merge_Layer_Unlock", ("Stage", MineDepth.Layers + MineDepth.Rows));

    /// <summary>The map's row for a depth. A row that is missing looks like the nearest one above it.</summary>
    public static DRPropDistributedMap? RowAt(RowTable<DRPropDistributedMap> map, int depth)
    {
        var last = map.MaxIdDataRow?.Id ?? 0;
        var id = depth <= last ? depth : FirstRepeatedRow + (depth - last - 1) % RepeatedRows;
        while (id > 0 && !map.HasDataRow(id)) id--;
        return map.GetDataRow(id);
    }

    /// <summary>Moves as far as is due at this moment. False: nothing was due.</summary>
    public bool Scroll()
    {
        var layers = LayersDue;
        if (layers == 0) return false;
        var leaving = Board.Grid.Props.Where(prop => prop.Square.Row < layers).ToList();
        Board.Do(() =>
        {
            foreach (var prop in leaving) TakeOff(prop);
            foreach (var prop in Board.Grid.Props.ToList()) Board.Move(prop, SquareAt(prop.Square.Row - layers, prop.Square.Col));
            MineDepth.Layers += layers;
            for (var row = Board.Grid.Rows - layers; row < Board.Grid.Rows; row++) Fill(row);
        });
        RecordLayers();
        Board.Tell(new MineScrolled(layers, leaving));
        return true;
    }

    /// <summary>What is in a bubble isn't the player's, and is lost.</summary>
    void TakeOff(PropLogic prop)
    {
        if (prop.AttachmentLogic is BubbleLogic bubble) bubble.Forget();
        else MergeManager.PlayerData.AddStorePropId(prop.PropId, prop is GeneratorProp ? prop.Save() : null);
        Board.ReleaseProp(prop);
    }

    void Fill(int row)
    {
        var squares = RowAt(Board.Tables.StartingBoard, MineDepth.Layers + row)?.Squares ?? [];
        foreach (var (col, (propId, cover)) in squares.Take(Board.Grid.Cols).Index())
            Board.GenerateProp(propId, SquareAt(row, col), attachmentId: cover);
    }

    Square SquareAt(int row, int col) => Board.Grid.GetSquare(row, col)!;

    void Discover(BoardNews news)
    {
        var seen = (news as PropAdded)?.Prop ?? (news as CoverOpened)?.Prop;
        if (seen is { IsPetrified: false } and not ClodProp && MineCollection.Add(seen.PropId)) Board.Tell(new PropDiscovered(seen));
    }
}
