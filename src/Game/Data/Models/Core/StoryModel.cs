namespace Velmora.Game.Data;

public sealed class StoryModelData
{
    /// <summary>Chapter and build step of each dialogue that was shown.</summary>
    public List<string> RecordShowStoryIDs = [];
}

/// <summary>The story dialogues that the player has seen.</summary>
public sealed class StoryModel : BaseModel<StoryModel, StoryModelData>
{
    public bool IsHaveShowStory(int chapterId, int buildSchedule) => Data.RecordShowStoryIDs.Contains($"{chapterId}_{buildSchedule}");

    public void RecordShowStoryData(int chapterId, int buildSchedule)
    {
        if (IsHaveShowStory(chapterId, buildSchedule)) return;
        Data.RecordShowStoryIDs.Add($"{chapterId}_{buildSchedule}");
        SaveToLocal();
    }
}
