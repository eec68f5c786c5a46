namespace Velmora.Levels;

/// <summary>All boards hung up so far. It turns away what looks like another board, or repeats what its neighbours show.</summary>
sealed class Gallery(int levels)
{
    const double TooAlike = 0.85;
    const int OutlineRests = 20;

    readonly Hung?[] hung = new Hung?[levels + 1];

    /// <summary>Whatever it looks like.</summary>
    public void Hang(int level, BoardSketch board) => hung[level] = new(board);

    public bool TryHang(int level, BoardSketch board)
    {
        var fresh = new Hung(board);
        for (var other = 1; other < hung.Length; other++)
        {
            if (other == level || hung[other] is not { } known) continue;
            var distance = Math.Abs(other - level);
            if (distance <= OutlineRests && known.Outline == fresh.Outline) return false;
            if (distance == 1 && known.Style == fresh.Style) return false;
            if (fresh.Solid.IsLike(known.Solid, TooAlike) || fresh.View.Likeness(known.View) >= TooAlike) return false;
        }
        hung[level] = fresh;
        return true;
    }

    public void TakeDown(int level) => hung[level] = null;

    sealed class Hung(BoardSketch board)
    {
        public string Style { get; } = board.Style;
        public string Outline { get; } = string.Join(' ', board.Layers[0].Select(spot => spot.Cell).Order());
        public TopView View { get; } = new(board);
        public SolidView Solid { get; } = new(board);
    }
}
