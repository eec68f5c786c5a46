using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Draws boards: a picture, layers on it, now and then two piles beside it, and the planned ice or glue.</summary>
sealed class BoardArtist
{
    const double Asymmetric = 0.06;

    static readonly Layering[] Grounds = [Layering.Weave, Layering.Weave, Layering.Brick, Layering.Shingle];

    static readonly Build Normal = new(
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
    static readonly Build Hard = new([Layering.Towers, Layering.Keep, Layering.Chimneys, Layering.Chimneys])
    {
        Full = (1, 2),
        Height = (8, 16),
        Open = (12, 30),
        Piles = (0.25, 5, 7),
        MostOnTable = 38,
    };

    static readonly Build Heroic = Hard with { Tops = [Layering.Chimneys], Full = (1, 1), Piles = default };

    readonly PictureBook book = new();

    /// <summary>Null where the dice gave nothing that works.</summary>
    public BoardSketch? Draw(LevelPlan plan, Rng random)
    {
        var build = plan.Class switch
        {
            TileLevelHardType.Normal => Normal,
            TileLevelHardType.Hard => Hard,
            _ => Heroic,
        };
        var picture = Vary(ChoosePicture(random), random);
        if (picture.Count > build.MostOnTable) return null;
        var pile = random.Chance(build.Piles.Chance) ? random.Next(build.Piles.Lowest, build.Piles.Highest + 1) : 0;
        if (Stack(picture, build, plan.Tiles - 2 * pile, random) is not { } board) return null;
        if (pile > 0 && !PileUp.Add(board, pile, random)) return null;
        return Dressing.Dress(board, plan, random) ? board : null;
    }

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
    static BoardSketch? Stack(Picture picture, Build build, int tiles, Rng random)
    {
        var stack = new LayerStack(Area.Under(picture.Tiles), random);
        var (ground, top) = (random.Pick(Grounds), random.Pick(build.Tops));
        var full = random.Next(build.Full.Fewest, build.Full.Most + 1);
        var board = new BoardSketch { Name = picture.Name, Style = $"{ground}, {top}" };
        for (var layer = 0; board.Count < tiles && layer < build.Height.Most; layer++)
        {
            var laid = layer < full ? stack.Lay(ground, layer, 0) : stack.Lay(top, layer, layer - full + 1);
            if (laid.Count == 0) return null;
            board.Layers.Add([.. laid]);
        }
        return board.Count >= tiles && board.TrimTo(tiles) && board.Layers.Count >= build.Height.Fewest && HasChoice(board, build)
            ? board
            : null;
    }

    /// <summary>Fewer open tiles leave no choice, more of them no question.</summary>
    static bool HasChoice(BoardSketch board, Build build) =>
        board.OpenCount is var open && open >= build.Open.Fewest && open <= build.Open.Most;

    /// <summary>How the boards of a class are built.</summary>
    /// <param name="Tops">The ways to finish one.</param>
    sealed record Build(Layering[] Tops)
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
