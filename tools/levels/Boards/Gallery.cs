using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>All boards hung up so far. It turns away what looks like another board, or repeats what its neighbours show.</summary>
sealed class Gallery(IReadOnlyList<LevelPlan> plans)
{
    const double TooAlike = 0.85;
    const int OutlineRests = 20;

    /// <summary>Among super-hard levels, which are twenty apart and talked about.</summary>
    const int SilhouetteRests = 500;

    readonly Hung?[] hung = new Hung?[plans.Count + 1];
    readonly List<Hung> elsewhere = [];

    /// <summary>Whatever it looks like.</summary>
    public void Hang(int level, BoardSketch board) => hung[level] = new(board);

    /// <summary>A board of another series, which the same player meets too.</summary>
    public void Remember(BoardSketch board) => elsewhere.Add(new(board));

    public bool TryHang(int level, BoardSketch board)
    {
        if (!Admits(level, board)) return false;
        Hang(level, board);
        return true;
    }

    public bool Admits(int level, BoardSketch board)
    {
        var fresh = new Hung(board);
        if (elsewhere.Exists(fresh.IsLike)) return false;
        for (var other = 1; other < hung.Length; other++)
        {
            if (other == level || hung[other] is not { } known) continue;
            var distance = Math.Abs(other - level);
            if (distance <= OutlineRests && known.Outline == fresh.Outline) return false;
            if (distance <= SilhouetteRests && AreSuperHard(level, other) && fresh.Silhouette.IsLike(known.Silhouette)) return false;
            if (distance == 1 && known.Style == fresh.Style) return false;
            if (fresh.IsLike(known)) return false;
        }
        return true;
    }

    bool AreSuperHard(int level, int other) =>
        plans[level - 1].Class == TileLevelHardType.Heroic && plans[other - 1].Class == TileLevelHardType.Heroic;

    sealed class Hung(BoardSketch board)
    {
        public string Style { get; } = board.Style;
        public string Outline { get; } = string.Join(' ', board.Layers[0].Select(spot => spot.Cell).Order());

        /// <summary>Only asked among super-hard levels.</summary>
        public Silhouette Silhouette => field ??= new(board);

        TopView View { get; } = new(board);
        SolidView Solid { get; } = new(board);

        public bool IsLike(Hung other) => Solid.IsLike(other.Solid, TooAlike) || View.Likeness(other.View) >= TooAlike;
    }
}
