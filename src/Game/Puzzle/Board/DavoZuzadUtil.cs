namespace Velmora.Game.Puzzle;

/// <summary>The rules of the half-tile grid on which all layers of a board lie.</summary>
public static partial class DavoZuzadUtil
{
    /// <summary>The tiles that are matched. Below them stand placeholders, above them special tiles.</summary>
    public const int FirstKind = 2, LastKind = 19;

    public const int GoldTileID = 17;
    public const int FireworkTileID = 20;

    const float PileStep = 12;

    /// <summary>A developer tries the calendar's levels with a limit on their time.</summary>
    public static bool OpenCalendarTimeLimitTest
    {
        get => GameManager.DataNode.GetData(nameof(OpenCalendarTimeLimitTest), false);
        set => GameManager.DataNode.SetData(nameof(OpenCalendarTimeLimitTest), value);
    }

    /// <summary>Firework tiles and their like: never matched, and a level is won without clearing them.</summary>
    public static bool IsSpecial(int tileID) => tileID > LastKind;

    /// <summary>Gold and special tiles are never dealt.</summary>
    public static bool IsNonRandomized(int tileID) => tileID == GoldTileID || IsSpecial(tileID);

    /// <summary>A placeholder that becomes a tile when the level starts.</summary>
    public static bool IsNeedRandom(int tileID) => tileID is >= -3 and <= 1;

    /// <summary>The middle of a tile on the board, y up; cell 119 lies in its centre.</summary>
    public static Vector2 GetTilePos(int layer, int mapIndex, TileMoveDirectionType direction, PileDirections piles) =>
        new Vector2(
            CellGrid.ColumnOf(mapIndex) * 67 - 469, -CellGrid.RowOf(mapIndex) * 68 + 469) + GetTileMove(layer, mapIndex, direction, piles);

    /// <summary>Each tile of a pile stands a little further out than the one under it.</summary>
    public static Vector2 GetTileMove(int layer, int mapIndex, TileMoveDirectionType direction, PileDirections piles)
    {
        var towards = direction switch
        {
            TileMoveDirectionType.Up => Vector2.UnitY,
            TileMoveDirectionType.Down => -Vector2.UnitY,
            TileMoveDirectionType.Left => -Vector2.UnitX,
            TileMoveDirectionType.Right => Vector2.UnitX,
            _ => Vector2.Zero,
        };
        if (towards == Vector2.Zero) return towards;
        var under = 0;
        while (piles.TryGetValue((layer - under - 1, mapIndex), out var below) && below == direction) under++;
        return towards * (under * PileStep);
    }

    /// <summary>The cells of another layer whose tiles overlap one in this cell. The grid's edge does not clip them.</summary>
    public static int[] GetLinkTileIndex(int mapIndex) => Array.ConvertAll(LinkSteps, step => mapIndex + step);

    /// <summary>From a cell to those that overlap it.</summary>
    internal static readonly int[] LinkSteps = [0, -1, 1, 15, -15, 16, -16, 17, -17];

    /// <summary>
    /// From a cell to those of its layer whose tiles touch its own side by side: the ring two steps out, without its corners.
    /// </summary>
    internal static readonly (int Row, int Column)[] RingSteps =
        [(2, 0), (2, 1), (1, 2), (0, 2), (-1, 2), (-2, 1), (-2, 0), (-2, -1), (-1, -2), (0, -2), (1, -2), (2, -1)];

    /// <summary>Whether a tile of the next layer up overlaps this cell. Layers above that one are not looked at.</summary>
    public static bool IsBeCover(int layer, int mapIndex, TileMap map)
    {
        var next = map.Keys.Where(other => other > layer).DefaultIfEmpty(0).First();
        return next > 0 && GetLinkTileIndex(mapIndex).Any(cell => map.Has(next, cell));
    }

    /// <summary>Whether any tile of a higher layer overlaps this cell.</summary>
    public static bool IsCovered(int layer, int mapIndex, TileMap map) =>
        map.Keys.Any(other => other > layer && GetLinkTileIndex(mapIndex).Any(cell => map.Has(other, cell)));

    /// <summary>The array without its first element of this value; the array itself where none has it.</summary>
    public static int[] ArrayRemove(int[] array, int index) =>
        Array.IndexOf(array, index) is >= 0 and var at ? [.. array[..at], .. array[(at + 1)..]] : array;

    /// <summary>Those of the linked cells that hold something, in their order.</summary>
    public static List<int> IntersectWithDictionary<V>(IEnumerable<int> linkList, IReadOnlyDictionary<int, V> layerDict) =>
        [.. linkList.Where(layerDict.ContainsKey)];
}
