namespace Velmora.Game.Frame;

/// <summary>What of the content is here, and what has to be fetched.</summary>
public static class AssetUtils
{
    public static bool IsHaveAsset(string name) => IsHaveAssetSync(name, out _);

    public static bool IsHaveAssetSync(string name, out long size)
    {
        size = 0;
        // the menu of no card season at all
        if (name == "CardSetMainMenu-1" || GameManager.Download.IsDownloading(name)) return false;
        size = Outside.Downloads.MissingSize(name);
        return size == 0;
    }

    public static Dictionary<string, long> GetNeedDownLoadAssetSize(IEnumerable<string> names)
    {
        var sizes = new Dictionary<string, long>();
        foreach (var name in names)
        {
            if (!IsHaveAssetSync(name, out var size)) sizes[name] = size;
        }
        return sizes;
    }
}
