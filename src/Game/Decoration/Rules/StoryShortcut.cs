namespace Velmora.Game.Decoration;

/// <summary>Brings the story to any point, for developers, tests and the album.</summary>
public static class StoryShortcut
{
    /// <summary>
    /// Everything before that area is restored, rewarded and told, and so many objects of it stand. Past the last area all is done.
    /// </summary>
    public static void JumpTo(int area, int restored = 0)
    {
        var (decoration, story) = (DecorationModel.Instance, StoryModel.Instance);
        decoration.Data.decorateIDTypeDic.Clear();
        decoration.Data.areaGetRewardDic.Clear();
        for (var id = 1; id <= Math.Min(area, StoryProgress.LastArea); id++)
        {
            var count = id < area ? decoration.GetTargetAreaMaxDecorationCount(id) : restored;
            for (var position = 0; position < count; position++)
                decoration.Data.decorateIDTypeDic[decoration.GetTargetDecorationItem(id, position)!.ID] = 1;
            if (id == area) continue;
            decoration.Data.areaGetRewardDic[id] = true;
            story.Data.RecordShowStoryIDs.AddRange(Enumerable.Range(0, count + 1)
                .Select(built => $"{id}_{built}")
                .Except(story.Data.RecordShowStoryIDs)
                .ToList());
        }
        decoration.SetDecorationAreaID(area);
        decoration.SetDecorationOperatingAreaID(area);
        decoration.SetTryToOverrideDecorationAreaID(-1);
        story.SaveToLocal();
        GameManager.Event.FireNow(null, CommonEventArgs.Create(CommonEventType.RefreshUIBySyncData));
    }
}
