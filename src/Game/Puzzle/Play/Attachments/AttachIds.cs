namespace Velmora.Game.Puzzle;

/// <summary>What can lie on a tile, by the numbers that level files use.</summary>
public static class AttachIds
{
    public const int None = 0, Ice = 1, Glue = 2, Gold = 3, OilDrum = 4, ClosedCurtain = 5, OpenCurtain = 6;
}
