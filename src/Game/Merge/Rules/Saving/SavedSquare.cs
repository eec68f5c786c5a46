namespace Velmora.Game.Merge;

/// <summary>A filled square in the saved board: "row#column#thing#cover#pairs". Squares are joined by "$".</summary>
public sealed record SavedSquare(int Row, int Col, int PropId, int AttachmentId, PropSavedData? Data = null)
{
    public static string WriteBoard(IEnumerable<PropLogic> props) => string.Join('$', props.Select(prop =>
        $"{prop.Square.Row}#{prop.Square.Col}#{prop.PropId}#{prop.AttachmentId}#{prop.Save().Save()}"));

    /// <summary>Entries that can't be read, lie outside the board or on a square that is taken are skipped.</summary>
    public static IEnumerable<SavedSquare> ReadBoard(string text, int rows, int cols) => text.Split('$')
        .Select(Read)
        .OfType<SavedSquare>()
        .Where(square => square.PropId > 0 && square.Row >= 0 && square.Row < rows && square.Col >= 0 && square.Col < cols)
        .DistinctBy(square => (square.Row, square.Col));

    static SavedSquare? Read(string entry)
    {
        var fields = entry.Split('#');
        var numbers = fields.Take(4).Select(field => int.TryParse(field, out var number) ? number : (int?)null).ToArray();
        if (numbers is not [{ } row, { } col, { } propId, { } attachmentId]) return null;
        return new(row, col, propId, attachmentId, fields.Length > 4 ? PropSavedData.Load(fields[4]) : null);
    }
}
