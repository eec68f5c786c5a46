namespace Velmora.Game.Merge;

/// <summary>
/// The board without a picture: what lies where, and what becomes of it when things are moved, merged and tapped.
/// Each deed is written as a whole when it is done, so the board is saved together with what it cost and paid.
/// </summary>
public sealed partial class MergeComponent
{
    int deedsUnderWay;

    /// <summary>Takes up the saved board, or lays out the theme's first one.</summary>
    public MergeComponent(MergeActivityBase activity)
    {
        Activity = activity;
        Grid = new(activity.BoardRow, activity.BoardCol);
        Do(() =>
        {
            var saved = MergeModel.Instance.SavedPropDistributedMap;
            foreach (var entry in saved == null ? StartingSquares() : SavedSquare.ReadBoard(saved, Grid.Rows, Grid.Cols))
                GenerateProp(entry.PropId, Grid.GetSquare(entry.Row, entry.Col)!, attachmentId: entry.AttachmentId, data: entry.Data);
        });
    }

    public event Action<BoardNews>? Told;

    public MergeActivityBase Activity { get; }

    public MergeTables Tables => Activity.Tables;

    public SquareGrid Grid { get; }

    /// <summary>Everything that changes the board happens inside of this; the outermost deed writes it, once.</summary>
    public void Do(Action deed)
    {
        deedsUnderWay++;
        try
        {
            deed();
        }
        finally
        {
            if (--deedsUnderWay == 0) MergeModel.Instance.SavedPropDistributedMap = SavedSquare.WriteBoard(Grid.Props);
        }
    }

    public void Tell(BoardNews news) => Told?.Invoke(news);

    /// <summary>Lets the covers see the time: bubbles burst.</summary>
    public void Update()
    {
        for (var i = 0; i < Grid.Squares.Count; i++) Grid.Squares[i].FilledProp?.AttachmentLogic?.Update();
    }

    /// <summary>Uses a thing, where nothing holds it.</summary>
    public void Tap(PropLogic prop)
    {
        if (prop.IsAvailable) Do(prop.OnClick);
    }

    public bool CanMerge(PropLogic moved, PropLogic target) =>
        moved != target && moved.PropId == target.PropId && !moved.IsSilenced && target is { IsSilenced: false, IsPetrified: false }
        && Tables.NextOf(moved.PropId) != 0;

    /// <summary>Puts a thing down: it merges, or what lies there makes room. False: it has to go back.</summary>
    public bool Drop(PropLogic prop, Square square)
    {
        if (square == prop.Square || square.IsReserved) return false;
        var target = square.FilledProp;
        if (target is { MovementState: not PropMovementState.Static }) return false;
        if (target != null && CanMerge(prop, target))
        {
            Do(() => MergeProp(prop, target));
            return true;
        }
        if (target != null && target.Accepts(prop))
        {
            Do(() => target.OnPutOn(prop));
            return true;
        }

        if (target is { IsPetrified: true } or { IsImmovable: true }) return false;

        Do(() =>
        {
            if (target != null) Move(target, Grid.GetNearestEmptySquare(square) ?? prop.Square);
            Move(prop, square);
        });
        return true;
    }

    /// <summary>Null where the theme doesn't know the thing.</summary>
    public PropLogic? GenerateProp(
        int propId, Square square, Arrival arrival = Arrival.Lying, Square? from = null, int attachmentId = 0, PropSavedData? data = null)
    {
        if (!Tables.Props.HasDataRow(propId)) return null;
        var prop = Activity.MakeProp(propId);
        prop.Initialize(this, propId, square, data ?? new());
        (square.FilledProp, square.IsReserved) = (prop, false);
        prop.SpawnAttachment(attachmentId);
        Tell(new PropAdded(prop, arrival, from));
        return prop;
    }

    public void ReleaseProp(PropLogic prop)
    {
        prop.Square.FilledProp = null;
        Tell(new PropRemoved(prop));
    }

    /// <summary>The new thing is told of first, so that it can take over from the old one.</summary>
    public void ReplaceProp(PropLogic prop, int newPropId)
    {
        prop.Square.FilledProp = null;
        GenerateProp(newPropId, prop.Square, Arrival.Replacing);
        Tell(new PropRemoved(prop));
    }

    public void Move(PropLogic prop, Square square)
    {
        if (prop.IsOnBoard) prop.Square.FilledProp = null;
        (square.FilledProp, prop.Square) = (prop, square);
        Tell(new PropMoved(prop));
    }

    /// <summary>Lets something jump out onto the nearest empty square, or into the storage.</summary>
    public void ThrowOut(int propId, Square from)
    {
        if (Grid.GetNearestEmptySquare(from) is { } square)
        {
            GenerateProp(propId, square, Arrival.OutOfProp, from);
            return;
        }
        MergeManager.PlayerData.AddStorePropId(propId);
        Tell(new PropStored(from));
    }

    /// <summary>The covers on the four sides hear of it.</summary>
    public void TellNeighbours(Square square, PropOperation operation)
    {
        foreach (var beside in Grid.GetSquaresWithinCross(square)) beside.FilledProp?.AttachmentLogic?.OnOperationOccurAround(operation);
    }

    void MergeProp(PropLogic moved, PropLogic target)
    {
        ReleaseProp(moved);
        ReleaseProp(target);
        var result = GenerateProp(Tables.NextOf(target.PropId), target.Square, Arrival.Merged)!;
        TellNeighbours(result.Square, PropOperation.Merge);
        Tell(new PropsMerged(result, Tables.RankOf(target.PropId)));
        result.OnGeneratedByMerge();
    }

    IEnumerable<SavedSquare> StartingSquares()
    {
        if (Tables.StartingBoard.Count < Grid.Rows) yield break;
        foreach (var square in Grid.Squares)
        {
            var (propId, cover) = Tables.StartingBoard.GetDataRow(square.Row)?.Squares.ElementAtOrDefault(square.Col) ?? default;
            if (propId > 0) yield return new(square.Row, square.Col, propId, cover);
        }
    }
}
