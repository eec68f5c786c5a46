using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>What a level is to be before its board exists. Playing it moves the kinds until it is as hard as wanted.</summary>
/// <param name="Wins">
/// The share of first attempts, without props, that should be won: of a hard level by the attentive player; of a normal one,
/// which that player nearly always wins, by both players on average.
/// </param>
record LevelPlan(int Level, TileLevelHardType Class, int Tiles, int Kinds, double Wins)
{
    /// <summary>The gold collection may turn this level's commonest kind to gold.</summary>
    public bool Gold { get; init; }

    public Obstacle Obstacle { get; init; }

    /// <summary>Players have only just met it, so it lies on open tiles.</summary>
    public bool IsObstacleNew { get; init; }

    /// <summary>Seconds to play it in; 0 for as long as one likes.</summary>
    public int Seconds { get; init; }
}
