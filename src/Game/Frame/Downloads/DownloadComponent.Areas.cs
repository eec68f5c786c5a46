namespace Velmora.Game.Frame;

// the story's areas, which are fetched before the player gets there
partial class DownloadComponent
{
    /// <summary>The areas that have a small picture of their own to be fetched.</summary>
    static readonly int[] thumbnails = [11, 16, 21, 26, 31, 36, 41, 46];

    public bool IsCurAreaHaveAsset() =>
        DecorationModel.Instance.GetDecorationOperatingAreaID() < Constant.GameConfig.StartNeedDownloadArea
        || AssetUtils.IsHaveAsset(DecorationModel.Instance.GetNowAreaResourceName());

    public bool IsHaveAssetByAreaId(int areaId) =>
        AssetUtils.IsHaveAsset(DecorationModel.GetAreaNameById(DecorationModel.Instance.GetAlteredDecorationAreaID(areaId)));

    /// <summary>The area whose content is wanted next.</summary>
    public int GetCurNeedDownloadAreaId()
    {
        var area = GameManager.PlayerData.DecorationAreaID;
        return IsHaveAssetByAreaId(area) && GameManager.PlayerData.CheckTargetAreaIsComplete(area) ? area + 1 : area;
    }

    public void DownloadAreaByBackGround()
    {
        if (Outside.Network.IsReachable && SystemInfoManager.DeviceType == DeviceType.High)
            AddMissing(GameManager.PlayerData.GetNeedDownNameList(true, 3));
    }

    /// <summary>Weak devices only get the pictures that are due soon.</summary>
    public void DownloadDecorationAreaThumbnailByBackGround()
    {
        if (!Outside.Network.IsReachable) return;
        var last = SystemInfoManager.IsLowMemorySize ? DecorationModel.Instance.GetDecorationOperatingAreaID() + 1 : int.MaxValue;
        AddMissing(thumbnails.Where(area => area <= last).Select(area => $"Area{area}_After"));
    }
}
