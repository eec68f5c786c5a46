namespace Velmora.Game.Frame;

/// <summary>
/// Pieces of music that take turns, or a single one that goes round. Whoever comes back hears the piece that was left, from where it
/// was left.
/// </summary>
sealed class Medley(string[] pieces, int first)
{
    int turn = first % pieces.Length;

    public bool IsOnePiece => pieces.Length == 1;

    public string Piece => pieces[turn];

    /// <summary>In seconds.</summary>
    public float Position { get; set; }

    public void TakeTurn() => (turn, Position) = ((turn + 1) % pieces.Length, 0);
}
