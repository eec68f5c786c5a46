namespace Velmora.Game.Puzzle;

/// <summary>
/// Shuffled tiles on their way: in ten waves they leave their places, circle the middle of the board and land on new ones.
/// It takes fifty frames at most.
/// </summary>
sealed class ShuffleSwirl : Node
{
    const int Waves = 10, Flight = 40, Turning = 10;
    const float Circle = 0.32f * WorldUnit;

    readonly List<Tile> tiles = [];
    float frame; // sixtieths of a second

    /// <summary>Positions are those of the views' common parent, whose middle they circle.</summary>
    public void Start(IReadOnlyList<(TileItem View, Vector2 Target, int FromCell, int ToCell)> moves)
    {
        Finish();
        frame = 0;
        var size = moves.Count / Waves + 1;
        foreach (var (view, target, _, _) in moves) tiles.Add(new(view, view.Position, target));
        Rank(cell: i => moves[i].FromCell, (tile, wave) => tile.Start = wave);
        Rank(cell: i => moves[i].ToCell, (tile, wave) => tile.End = wave + Flight);

        void Rank(Func<int, int> cell, Action<Tile, int> set)
        {
            var rank = 0;
            foreach (var i in Enumerable.Range(0, moves.Count).OrderBy(cell)) set(tiles[i], ++rank / size);
        }
    }

    /// <summary>All land now.</summary>
    public void Finish()
    {
        foreach (var tile in tiles) tile.Land();
        tiles.Clear();
    }

    protected override void OnUpdate()
    {
        if (tiles.Count == 0) return;
        frame += Stage.Current.Clock.Stride;
        var isOver = true;
        foreach (var tile in tiles) isOver &= tile.MoveTo(frame);
        if (isOver) Finish();
    }

    sealed class Tile(TileItem view, Vector2 from, Vector2 target)
    {
        readonly float startAngle = MathF.Atan2(from.Y, from.X), startRadius = from.Length(), endRadius = target.Length();

        /// <summary>Clockwise, once around and on to the new place.</summary>
        readonly float turn = MathF.Tau + MathF.IEEERemainder(MathF.Atan2(from.Y, from.X) - MathF.Atan2(target.Y, target.X), MathF.Tau);

        public int Start { get; set; }

        public int End { get; set; }

        /// <summary>True once it has landed.</summary>
        public bool MoveTo(float frame)
        {
            var (passed, span) = (frame - Start, End - Start);
            if (passed >= span)
            {
                view.Position = target;
                return true;
            }
            if (passed <= 0) return false;
            var radius = passed < Turning ? Between(startRadius, Circle, passed)
                : passed > span - Turning ? Between(endRadius, Circle, span - passed)
                : Circle;
            var (sin, cos) = MathF.SinCos(startAngle - turn * passed / span);
            view.Position = new Vector2(cos, sin) * radius;
            return false;
        }

        public void Land()
        {
            if (view.IsDestroyed) return;
            view.Position = target;
            view.SetDark(view.Data.IsDark);
            view.Attachment.Refresh();
            view.RefreshClickState();
        }

        static float Between(float end, float circle, float step) => end + (circle - end) * step / Turning;
    }
}
