namespace Velmora.Levels;

/// <summary>The game's level files and the lists from which the level table is made.</summary>
sealed class LevelFolder(string content)
{
    string Levels => Path.Combine(content, "Assets", "DavoZuzad", "Res", "Level");

    string Calendar => Path.Combine(content, "Assets", "DavoZuzad", "Res", "Level_Challenge_Dif");

    public void MakeAll(int threads)
    {
        var plans = Rhythm.Levels.ToList();
        var maker = new LevelMaker(plans, seed: 1, threads);
        foreach (var (level, board, data) in OpeningLevels.Read()) maker.Set(level, board, data);
        var levels = maker.Make();
        var calendarPlans = CalendarRhythm.Levels.ToList();
        var calendar = new LevelMaker(calendarPlans, seed: 2, threads).Make();

        Write(Levels, levels);
        Write(Calendar, calendar);
        ClassTable.Write(Path.Combine(content, "Levels"), plans.Zip(levels, AsMade), calendarPlans.Zip(calendar, AsMade));
    }

    public List<(int Number, DavoZuzad_LevelData Level)> Read(int from, int to) =>
        [.. Enumerable.Range(from, to - from + 1).Select(level => (level, DavoZuzad_LevelData.FromJson(File.ReadAllText(FileOf(Levels, level)))))];

    static LevelPlan AsMade(LevelPlan plan, DavoZuzad_LevelData level) =>
        plan with { Tiles = level.TotalCount, Kinds = level.TotalItemNum };

    static void Write(string folder, IReadOnlyList<DavoZuzad_LevelData> levels)
    {
        Directory.CreateDirectory(folder);
        for (var i = 0; i < levels.Count; i++) File.WriteAllText(FileOf(folder, i + 1), DavoZuzad_LevelData.ToJson(levels[i], indented: false));
    }

    static string FileOf(string folder, int level) => Path.Combine(folder, $"{level}.json");
}
