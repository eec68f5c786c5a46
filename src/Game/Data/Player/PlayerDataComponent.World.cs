/*
 * Passes backgrounds and tiles to BGModel, areas to DecorationModel, story progress to StoryModel
 * and the first login date to DateModel, and keeps nothing itself. Choosing a picture also tells
 * the rest of the game: the setter stores the ID in the model first, and FireCommon follows only
 * if the model answers true. PlayDataUtil turns a background's index into the name of its picture.
 */
namespace Velmora.Game.Data;

// how the player's game looks, and how far its story has come
partial class PlayerDataComponent
{
    public int MapBGImageIndex => BGModel.Instance.Data.MapBGImage;

    public int BGImageIndex
    {
        get => BGModel.Instance.Data.BGImageID;
        set
        {
            // The event carries the new ID, so a listener need not read it back.
            if (BGModel.Instance.SetBGImageID(value)) FireCommon(CommonEventType.ChangBGImageID, value);
        }
    }

    public int TileImageIndex
    {
        get => BGModel.Instance.Data.TileIconID;
        set
        {
            // Unlike the background's event this one carries no ID; a listener has to read
            // TileImageIndex.
            if (BGModel.Instance.SetTileIconID(value)) FireCommon(CommonEventType.ChangeTileIconID);
        }
    }

    public bool IsOwnTileID(int id) => BGModel.Instance.IsOwnTileID(id);

    public bool IsOwnBGID(int id) => BGModel.Instance.IsOwnBGID(id);

    public bool IsOwnBGID(int[] ids) => BGModel.Instance.IsOwnBGID(ids);

    public void BuyBGID(int id) => BGModel.Instance.BuyBGID(id);

    public void BuyTileID(int id)
    {
        FireCommon(CommonEventType.BuyTileID);
        BGModel.Instance.BuyTileID(id);
    }

    public bool IsShowBGRedPoint => BGModel.Instance.Data.IsShowBGRedPoint;

    /// <summary>
    /// Looks only in the list of marked IDs. The single flag behind IsShowBGRedPoint is not
    /// consulted, so the two answers can differ.
    /// </summary>
    public bool IsShowBGRedPointById(int id) => BGModel.Instance.Data.ShowRedPointBGIds.Contains(id);

    public void RecordShowBGRedPoint(int id) => BGModel.Instance.SetBGRedPointStatus(id);

    /// <summary>
    /// Takes the mark from one background; the overload without an ID calls RemoveBGRedPointStatus
    /// instead.
    /// </summary>
    public void RemoveShowBGRedPoint(int id) => BGModel.Instance.RemoveBGIDRedPoint(id);

    public void RemoveShowBGRedPoint() => BGModel.Instance.RemoveBGRedPointStatus();

    public List<string> GetNeedDownNameList(bool isContainNext, int addIndex) =>
        DecorationModel.Instance.GetNeedDownNameList(isContainNext, addIndex);

    public List<string> GetNeedDownloadByMenu() => DecorationModel.Instance.GetNeedDownloadByMenu();

    public int GetHighestFinishedDecorationAreaID() => DecorationModel.Instance.GetHighestFinishedDecorationAreaID();

    public int GetMinCommingSoonAreaID() => DecorationModel.Instance.GetMinCommingSoonAreaID();

    public int DecorationAreaID => DecorationModel.Instance.Data.DecorationAreaID;

    public int OperatingAreaFinishDecorationCount => DecorationModel.Instance.GetOperatingAreaFinishDecortionCount();

    public bool CheckTargetAreaIsComplete(int areaID) => DecorationModel.Instance.CheckTargetAreaIsComplete(areaID);

    public bool GetTargetAreaGetReward(int targetAreaID) => DecorationModel.Instance.GetTargetAreaGetReward(targetAreaID);

    /// <summary>
    /// Lives on the model itself, not in its Data like DecorationAreaID, and is assigned directly.
    /// </summary>
    public bool inAreaCompleteAnim
    {
        get => DecorationModel.Instance.inAreaCompleteAnim;
        set => DecorationModel.Instance.inAreaCompleteAnim = value;
    }

    public DateTime FirstDateTime => DateModel.Instance.Data.FirstLoginDate;

    public bool IsHaveShowStory(int chapterId, int buildSchedule) => StoryModel.Instance.IsHaveShowStory(chapterId, buildSchedule);

    public void RecordShowStoryData(int chapterId, int buildSchedule) => StoryModel.Instance.RecordShowStoryData(chapterId, buildSchedule);
}

/// <summary>Names of the large background pictures.</summary>
public static class PlayDataUtil
{
    /// <summary>
    /// Index 3 gives BG_3; the index is not checked against the pictures that exist.
    /// </summary>
    public static string GetBigBgImageName(int bgIndex) => $"BG_{bgIndex}";

    /// <summary>
    /// Answers the index unchanged.
    /// </summary>
    public static int GetNewBgImageIndex(int bgIndex) => bgIndex;
}
