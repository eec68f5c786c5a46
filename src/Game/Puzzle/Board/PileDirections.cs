namespace Velmora.Game.Puzzle;

/// <summary>The placeholder that each dealt cell held, read as the direction in which a pile in this cell fans out.</summary>
public sealed class PileDirections : Dictionary<(int Layer, int Cell), TileMoveDirectionType>;
