using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Draws boards: a picture, layers on it, now and then two piles beside it, and the planned ice or glue.</summary>
sealed class BoardArtist
{
    const double Asymmetric = 0.06;
    const double WithPiles = 0.14, HardWithPiles = 0.25;

    /// <summary>Fewer open tiles leave no choice, more of them no question.</summary>
    const int FewestOpen = 13, MostOpen = 32, FewestOpenOfHard = 7, MostOpenOfHard = 10;

    /// <summary>Tiles of a picture on which a hard level's tall board can stand.</summary>
    const int MostUnderTallBoards = 26;

    static readonly Layering[] Grounds = [Layering.Weave, Layering.Weave, Layering.Brick, Layering.Shingle];
    static readonly Layering[] GentleTops =
    [
        Layering.Weave, Layering.Brick, Layering.Peak, Layering.Rim, Layering.Terraces, Layering.Wings, Layering.Caps, Layering.Towers,
    ];

    /// <summary>Straight up: a careful player reads through shifted layers, however tall they are.</summary>
    static readonly Layering[] CruelTops = [Layering.Towers, Layering.Keep, Layering.Chimneys];

    readonly PictureBook book = new();

    /// <summary>Null where the dice gave nothing that works.</summary>
    public BoardSketch? Draw(LevelPlan plan, Rng random)
    {
        var picture = Vary(ChoosePicture(random), random);
        if (plan.Class != TileLevelHardType.Normal && picture.Count > MostUnderTallBoards) return null;
        var pile = plan.Class switch
        {
            TileLevelHardType.Normal => random.Chance(WithPiles) ? random.Next(4, 7) : 0,
            TileLevelHardType.Hard => random.Chance(HardWithPiles) ? random.Next(5, 8) : 0,
            _ => 0,
        };
        if (Stack(picture, plan, plan.Tiles - 2 * pile, random) is not { } board) return null;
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
    static BoardSketch? Stack(Picture picture, LevelPlan plan, int tiles, Rng random)
    {
        var (fewest, most) = Height(plan.Class);
        var stack = new LayerStack(Area.Under(picture.Tiles), random);
        var ground = random.Pick(Grounds);
        var top = random.Pick(plan.Class == TileLevelHardType.Normal ? GentleTops : CruelTops);
        var full = plan.Class == TileLevelHardType.Normal ? random.Next(1, 5) : random.Next(2, 4);
        var board = new BoardSketch { Name = picture.Name, Style = $"{ground}, {top}" };
        for (var layer = 0; board.Count < tiles && layer < most; layer++)
        {
            var laid = layer < full ? stack.Lay(ground, layer, 0) : stack.Lay(top, layer, layer - full + 1);
            if (laid.Count == 0) return null;
            board.Layers.Add([.. laid]);
        }
        return board.Count >= tiles && board.TrimTo(tiles) && board.Layers.Count >= fewest && HasChoice(board, plan.Class) ? board : null;
    }

    static bool HasChoice(BoardSketch board, TileLevelHardType hardness)
    {
        var (fewest, most) = hardness == TileLevelHardType.Normal ? (FewestOpen, MostOpen) : (FewestOpenOfHard, MostOpenOfHard);
        var open = board.OpenCount;
        return open >= fewest && open <= most;
    }

    static (int Fewest, int Most) Height(TileLevelHardType hardness) => hardness == TileLevelHardType.Normal ? (2, 7) : (9, 14);
}
