namespace Velmora.Game.Data;

/// <summary>The story, line by line.</summary>
public sealed class DTHelp
{
    public List<HelpData> HelpDatas { get; init; } = [];

    /// <summary>The lines of one moment, numbered from 1.</summary>
    public Dictionary<int, HelpData> GetDictByBuildSchedule(int chapterId, int buildSchedule)
    {
        var number = 0;
        return HelpDatas.Where(row => IsLineOf(row, chapterId, buildSchedule)).ToDictionary(_ => ++number);
    }

    public bool IsShowStory(int chapterId, int buildSchedule) => HelpDatas.Exists(row => IsLineOf(row, chapterId, buildSchedule));

    static bool IsLineOf(HelpData row, int chapterId, int buildSchedule) => row.Chapter == chapterId && row.BuildSchedule == buildSchedule;
}

public sealed class HelpData
{
    public int ID { get; init; }

    /// <summary>Whose portrait speaks: "Orla" for the picture "People[Orla]".</summary>
    public string Avatar { get; init; } = "";

    /// <summary>The speaker. This and the line are terms that begin with "Story.".</summary>
    public string Name { get; init; } = "";

    public string Dialogue { get; init; } = "";

    /// <summary>The area, and the number of its restored objects at which the story plays.</summary>
    public int Chapter { get; init; }

    public int BuildSchedule { get; init; }
    public string SoundEffect { get; init; } = "";
}
