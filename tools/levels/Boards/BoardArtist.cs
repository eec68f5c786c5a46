using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// Draws boards: a picture, layers on it, now and then two piles beside it, and the planned ice or glue. Super-hard ones are fortresses.
/// </summary>
sealed class BoardArtist
{
    const double Asymmetric = 0.06;

    static readonly Layering[] Grounds = [Layering.Weave, Layering.Weave, Layering.Brick, Layering.Shingle];

    static readonly Style Normal = new(
        [
            Layering.Weave, Layering.Brick, Layering.Peak, Layering.Rim, Layering.Terraces, Layering.Wings, Layering.Caps, Layering.Towers,
        ])
    {
        Full = (1, 4),
        Height = (2, 7),
        Open = (13, 32),
        Piles = (0.14, 4, 6),
    };

    /// <summary>
    /// Mostly straight up, since a careful player reads through shifted layers. They begin with as many open tiles as normal boards:
    /// what people remember is a fight at the end.
    /// </summary>
    static readonly Style Hard = new([Layering.Towers, Layering.Keep, Layering.Chimneys, Layering.Chimneys])
    {
        Full = (1, 2),
        Height = (8, 16),
        Open = (12, 30),
        Piles = (0.25, 5, 7),
        MostOnTable = 38,
    };

    readonly PictureBook book = new();

    /// <summary>Null where the dice gave nothing that works.</summary>
    public BoardSketch? Draw(LevelPlan plan, Rng random)
    {
        var board = plan.Class switch
        {
            TileLevelHardType.Normal => Build(plan, Normal, random),
            TileLevelHardType.Hard => Build(plan, Hard, random),
            _ => Fortress.Draw(ChooseGroundPlan(random), plan.Tiles, random),
        };
        return board != null && Dressing.Dress(board, plan, random) ? board : null;
    }

    BoardSketch? Build(LevelPlan plan, Style style, Rng random)
    {
        var picture = Vary(ChoosePicture(random), random);
        if (picture.Count > style.MostOnTable) return null;
        var pile = random.Chance(style.Piles.Chance) ? random.Next(style.Piles.Lowest, style.Piles.Highest + 1) : 0;
        if (Stack(picture, style, plan.Tiles - 2 * pile, random) is not { } board) return null;
        return pile == 0 || PileUp.Add(board, pile, random) ? board : null;
    }

    Picture ChooseGroundPlan(Rng random) => random.Float() switch
    {
        < 0.12f => Mosaic.Draw(random),
        < 0.7f => random.Pick(book["strongholds"]),
        < 0.85f => random.Pick(book["outlines"]),
        _ => random.Pick(book["things"]),
    };

    Picture ChoosePicture(Rng random)
    {
        var drawn = random.Float() switch
        {
            < 0.27f => book["outlines"],
            < 0.62f => book["things"],
            < 0.72f => book["signs"],
            _ => null,
        };
        if (drawn == null) return Mosaic.Draw(random);
        var symmetric = !random.Chance(Asymmetric);
        return random.Pick([.. drawn.Where(picture => picture.IsSymmetric == symmetric)]);
    }

    static Picture Vary(Picture picture, Rng random)
    {
        if (picture.IsSymmetric && random.Chance(0.2)) picture = picture.UpsideDown;
        if (!picture.IsSymmetric && random.Chance(0.2)) picture = picture.Mirrored;
        return random.Float() switch
        {
            < 0.1f => picture.WithFloor,
            < 0.16f => picture.WithCeiling,
            < 0.26f => picture.WithCornerStones,
            _ => null,
        } ?? picture;
    }

    /// <summary>Full layers first, then one of the finishing ways, until there are enough tiles.</summary>
    static BoardSketch? Stack(Picture picture, Style style, int tiles, Rng random)
    {
        var stack = new LayerStack(Area.Under(picture.Tiles), random);
        var (ground, top) = (random.Pick(Grounds), random.Pick(style.Tops));
        var full = random.Next(style.Full.Fewest, style.Full.Most + 1);
        var board = new BoardSketch { Name = picture.Name, Style = $"{ground}, {top}" };
        for (var layer = 0; board.Count < tiles && layer < style.Height.Most; layer++)
        {
            var laid = layer < full ? stack.Lay(ground, layer, 0) : stack.Lay(top, layer, layer - full + 1);
            if (laid.Count == 0) return null;
            board.Layers.Add([.. laid]);
        }
        return board.Count >= tiles && board.TrimTo(tiles) && board.Layers.Count >= style.Height.Fewest && HasChoice(board, style)
            ? board
            : null;
    }

    /// <summary>Fewer open tiles leave no choice, more of them no question.</summary>
    static bool HasChoice(BoardSketch board, Style style) =>
        board.OpenCount is var open && open >= style.Open.Fewest && open <= style.Open.Most;

    /// <summary>How the boards of a class are built.</summary>
    /// <param name="Tops">The ways to finish one.</param>
    sealed record Style(Layering[] Tops)
    {
        /// <summary>Layers that fill the whole picture.</summary>
        public (int Fewest, int Most) Full { get; init; }

        public (int Fewest, int Most) Height { get; init; }

        public (int Fewest, int Most) Open { get; init; }

        /// <summary>Fanned, beside the board.</summary>
        public (double Chance, int Lowest, int Highest) Piles { get; init; }

        /// <summary>Tiles of the picture: tall boards don't stand on wide ones.</summary>
        public int MostOnTable { get; init; } = int.MaxValue;
    }
}
