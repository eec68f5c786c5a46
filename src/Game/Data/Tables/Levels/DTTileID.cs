namespace Velmora.Game.Data;

/// <summary>The picture sets that tiles can wear.</summary>
public sealed class DTTileID
{
    Dictionary<int, TileData>? tileDataDict;

    public List<TileData> TileDatas { get; init; } = [];

    /// <summary>In display order.</summary>
    public Dictionary<int, TileData> TileDataDict
    {
        get
        {
            if (tileDataDict != null) return tileDataDict;
            TileDatas.Sort(TileEqual);
            return tileDataDict = TileDatas.ToDictionary(row => row.ID);
        }
    }

    public TileData GetData(int id) => TileDataDict[id];

    /// <summary>A free skin belongs to everybody.</summary>
    public bool IsOwn(int id) => GetData(id).TilePrice < 1;

    public int TileEqual(TileData a, TileData b) => a.TileSort.CompareTo(b.TileSort);
}

public sealed class TileData
{
    public int ID { get; init; }
    public string TileName { get; init; } = "";
    public int TileUnlockLevel { get; init; }

    /// <summary>In coins; below 1 for free.</summary>
    public int TilePrice { get; init; }

    public int TileSort { get; init; }
}
