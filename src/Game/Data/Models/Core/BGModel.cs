namespace Velmora.Game.Data;

public sealed class BGModelData
{
    public int MapBGImage = 1;
    public int BGImageID = 1;
    public int TileIconID = 1;

    /// <summary>The tile skin is the player's own choice.</summary>
    public bool IsChooseTileID;

    public bool IsShowBGRedPoint;
    public List<int> ShowRedPointBGIds = [];
    public List<int> HaveBuyTileIDs = [];
    public List<int> HaveBuyBGIDs = [];
}

/// <summary>The backgrounds and tile skins that the player has and uses.</summary>
public sealed class BGModel : BaseModelService<BGModel, BGModelData>
{
    public int GetTileId() => Data.TileIconID;

    /// <summary>Answers whether that changed anything.</summary>
    public bool SetBGImageID(int id) => Change(ref Data.BGImageID, id);

    /// <summary>Answers whether that changed anything.</summary>
    public bool SetTileIconID(int id)
    {
        if (id == Data.TileIconID) return false;
        Data.IsChooseTileID = true;
        return Change(ref Data.TileIconID, id);
    }

    public bool IsOwnBGID(int id) => Data.HaveBuyBGIDs.Contains(id);

    public bool IsOwnBGID(int[] ids) => ids.All(IsOwnBGID);

    public bool IsOwnTileID(int id) => Data.HaveBuyTileIDs.Contains(id);

    public void BuyBGID(int id)
    {
        Data.HaveBuyBGIDs.Add(id);
        SaveToLocal();
    }

    public void BuyTileID(int id)
    {
        Data.HaveBuyTileIDs.Add(id);
        SaveToLocal();
    }

    /// <summary>Marks a background as new.</summary>
    public void SetBGRedPointStatus(int id)
    {
        Data.ShowRedPointBGIds.Add(id);
        Store(ref Data.IsShowBGRedPoint, true);
    }

    /// <summary>The mark of all goes with the last one's, if it hasn't gone before.</summary>
    public void RemoveBGIDRedPoint(int id)
    {
        Data.ShowRedPointBGIds.RemoveAll(marked => marked == id); // won again, after an older game was taken over
        Store(ref Data.IsShowBGRedPoint, Data.IsShowBGRedPoint && Data.ShowRedPointBGIds.Count > 0);
    }

    public void RemoveBGRedPointStatus() => Store(ref Data.IsShowBGRedPoint, false);

    public override void PassServiceData(ServiceValues cloud)
    {
        cloud.Int("BGModel.TileIconID", Data.TileIconID, value => Data.TileIconID = value);
        cloud.Int("BGModel.BGImageID", Data.BGImageID, value => Data.BGImageID = value);
        cloud.Json("BGModel.HaveBuyTileIDs", Data.HaveBuyTileIDs, value => Data.HaveBuyTileIDs = value);
        cloud.Json("BGModel.HaveBuyBGIDs", Data.HaveBuyBGIDs, value => Data.HaveBuyBGIDs = value);
    }
}
