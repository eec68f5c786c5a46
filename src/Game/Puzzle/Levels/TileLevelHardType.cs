/*
 * Grades a level's difficulty in three steps; a default value is Normal.
 */
namespace Velmora.Game.Puzzle;

public enum TileLevelHardType
{
    Normal = 0,
    Hard = 1,

    /// <summary>Super hard.</summary>
    Heroic = 2,
}
