namespace Velmora.Levels;

/// <summary>All boards hung up so far. It turns away what looks like another board, or repeats what its neighbours show.</summary>
sealed class Gallery(int levels)
{
    const double TooAlike = 0.85;
    const int OutlineRests = 20;

    readonly (BoardSketch Board, TopView View, string Outline)?[] hung = new (BoardSketch, TopView, string)?[levels + 1];

    public bool Hang(int level, BoardSketch board)
    {
        var view = new TopView(board);
        var outline = string.Join(' ', board.Layers[0].Select(spot => spot.Cell).Order());
        for (var other = 1; other < hung.Length; other++)
        {
            if (other == level || hung[other] is not { } known) continue;
            var distance = Math.Abs(other - level);
            if (distance <= OutlineRests && known.Outline == outline) return false;
            if (distance == 1 && known.Board.Style == board.Style) return false;
            if (view.Likeness(known.View) >= TooAlike) return false;
        }
        hung[level] = (board, view, outline);
        return true;
    }

    public void TakeDown(int level) => hung[level] = null;
}
