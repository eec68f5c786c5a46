namespace Velmora.Tables;

/// <summary>The mine: its map has no gap and no dead end, and every clod gives something at every dig.</summary>
static class MineCheck
{
    const int ClodFamily = 5, Rock = 5, Cols = 6, LastRow = 100, FirstClodRow = 2;

    /// <summary>Chests, clods, cups, finds and keys come out of the rock without a web.</summary>
    static readonly int[] FreeFamilies = [3, ClodFamily, 6, 10, 11];

    public static bool ComesOutFree(int propId, int cover) => cover == Rock && FreeFamilies.Contains(propId / 10_000);

    public static void Look(MergeTables merge, Faults.Place place)
    {
        var inside = merge.DigOutputs.SelectMany(row => row.Outputs).Concat(merge.Generators.Select(row => row.Things));
        foreach (var id in inside.SelectMany(things => things).Distinct())
            place.Must(merge.Props.HasDataRow(id), $"there is no thing {id}");
        foreach (var clod in merge.Props.Where(row => IsClod(row.Id)))
        {
            var digs = merge.DigOutputs.GetDataRow(clod.Id)?.Outputs.Count(things => things.Length > 0);
            place.Must(digs == clod.Id % 100, $"the clod {clod.Id} doesn't give something at each dig");
        }

        for (var row = 0; row <= LastRow; row++)
        {
            var squares = merge.StartingBoard.GetDataRow(row)?.Squares ?? [];
            place.Must(squares.Length == Cols, $"row {row} of the mine doesn't have {Cols} squares");
            place.Must(row < FirstClodRow || squares.Any(square => IsClod(square.PropId)), $"row {row} has nothing to dig");
            place.Must(!HasSealedRun(squares), $"row {row} has clods that are all covered");
        }
    }

    static bool IsClod(int propId) => propId / 10_000 == ClodFamily;

    /// <summary>A cover breaks only beside a dig or a merge: clods side by side need one that is bare.</summary>
    static bool HasSealedRun((int PropId, int AttachmentId)[] squares) =>
        string.Concat(squares.Select(square => !IsClod(square.PropId) ? ' ' : square.AttachmentId == 0 ? 'o' : '#'))
            .Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Any(run => !run.Contains('o'));
}
