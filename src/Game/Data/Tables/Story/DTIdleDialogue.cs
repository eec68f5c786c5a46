namespace Velmora.Game.Data;

/// <summary>What the people on the map say when nobody asks.</summary>
public sealed class DTIdleDialogue
{
    public List<IdleDialogueData> IdleDialogueData { get; init; } = [];

    public List<IdleDialogueData> GetAllAvailableIdleDialogueData(int areaID, int progress, int characterIndex) =>
        IdleDialogueData.FindAll(row => row.Chapter == areaID && row.Role == characterIndex
            && row.BuildScheduleStart <= progress && progress <= row.BuildScheduleEnd);

    /// <summary>For whoever has nothing of their own to say.</summary>
    public IdleDialogueData GetDefaultDialogueData() => IdleDialogueData[0];
}

public sealed class IdleDialogueData
{
    public int ID { get; init; }

    /// <summary>The character within the area, from 1.</summary>
    public int Role { get; init; }

    /// <summary>The person, by name.</summary>
    public string Avatar { get; init; } = "";

    /// <summary>The term.</summary>
    public string Dialogue { get; init; } = "";

    public int Chapter { get; init; }

    /// <summary>From and up to how many restored objects it is said.</summary>
    public int BuildScheduleStart { get; init; }

    public int BuildScheduleEnd { get; init; }
    public string SoundEffect { get; init; } = "";
}
