namespace Velmora.Game.Data;

/// <summary>The items that are not built in: one for each background, tile skin and portrait.</summary>
public sealed class DTTotalItemType
{
    Dictionary<int, TotalItemData>? totalItemDataDic;

    public List<TotalItemData> TotalItemData { get; set; } = [];

    public Dictionary<int, TotalItemData> TileDataDict => totalItemDataDic ??= TotalItemData.ToDictionary(row => row.ID);

    public bool ContainData(int id) => TileDataDict.ContainsKey(id);

    public TotalItemData GetData(int id) =>
        TileDataDict.TryGetValue(id, out var item) ? item : throw new KeyNotFoundException($"The item table has no item {id}.");
}
