namespace Velmora.Game.Puzzle;

/// <summary>The way a pile of tiles in one cell fans out. The placeholders of a level file carry it as their number.</summary>
public enum TileMoveDirectionType
{
    Up = -3,
    Down = -2,
    Left = -1,
    Right = 0,
    None = 1,
}
