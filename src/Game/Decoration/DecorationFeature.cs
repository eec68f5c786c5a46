using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Decoration;

/// <summary>The story map, restored with stars, and the themes.</summary>
sealed class DecorationFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Story",
    [
        new NumberChooser(area => $"Restore up to area {area}", Player.DecorationAreaID, 1, MoveToArea),
    ]);

    public override void AddPictures() => DecorationPainters.Register();

    /// <summary>Everything before that area is restored, rewarded and told.</summary>
    static void MoveToArea(int area)
    {
        AddStars(50);
        var decoration = DecorationModel.Instance;
        decoration.Data.decorateIDTypeDic.Clear();
        decoration.Data.areaGetRewardDic.Clear();
        decoration.SetDecorationAreaID(area);
        area = Player.DecorationAreaID; // there is a last one
        var story = StoryModel.Instance;
        foreach (var item in GameManager.DataTable.Get<DTDecorateItem>().decorateItem.Where(item => item.Belong < area)) decoration.Data.decorateIDTypeDic[item.ID] = 1;
        for (var earlier = 1; earlier < area; earlier++)
        {
            decoration.Data.areaGetRewardDic[earlier] = true;
            for (var built = 0; built <= decoration.GetTargetAreaMaxDecorationCount(earlier); built++) story.Data.RecordShowStoryIDs.Add($"{earlier}_{built}");
        }
        decoration.SaveToLocal();
        story.SaveToLocal();
        decoration.SetDecorationOperatingAreaID(area);
        RebuildUI();
    }
}
