/*
 * Makes both series of levels, the main one and the calendar, and keeps their files in step with
 * the tables listed from them. MakeAll first settles the levels that are already given, lets a
 * LevelMaker search for the rest, and writes the results. List and Summarise work from the files
 * on disk, not from the makers, so they also run on their own but must come after any writing.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>The game's level files and the lists from which the level table is made.</summary>
sealed class LevelFolder(string content)
{
    string Levels => Path.Combine(content, "Assets", "DavoZuzad", "Res", "Level");

    string Calendar => Path.Combine(content, "Assets", "DavoZuzad", "Res", "Level_Challenge_Dif");

    string Finds => Path.Combine(content, "Levels", "finds.tsv");

    /// <summary>
    /// Apart from Finds because both series number their levels from 1 and would overwrite each
    /// other's entries.
    /// </summary>
    string CalendarFinds => Path.Combine(content, "Levels", "calendar-finds.tsv");

    public void MakeAll()
    {
        var plans = Rhythm.Levels.ToList();
        var maker = new LevelMaker(plans, seed: 1, Finds);
        foreach (var (level, board, data) in OpeningLevels.Read()) maker.Set(level, board, data);
        // Reads the files of the previous run, so it must come before Write. Make fills only
        // levels not yet set, which keeps these boards; one with an opening level's number
        // replaces it.
        foreach (var (level, data) in Read(1, plans.Count).Where(level => level.Level.IsMadeByHand))
            maker.Set(level, BoardSketch.Of(data), data);
        var levels = maker.Make();
        var calendarMaker = new LevelMaker([.. CalendarRhythm.Levels], seed: 2, CalendarFinds);
        // Must precede Make, which checks new boards against those remembered.
        calendarMaker.Avoid(levels);
        var calendar = calendarMaker.Make();

        Write(Levels, levels);
        Write(Calendar, calendar);
        List();
        Summarise();
    }

    public void Summarise()
    {
        Summary.Print($"Levels {Rhythm.FirstHard} to {Rhythm.LastRising}", Read(Rhythm.FirstHard, Rhythm.LastRising));
        Summary.Print($"From level {Rhythm.FirstHard} on", Read(Rhythm.FirstHard, Rhythm.LevelCount));
        Summary.Print("Calendar", Read(1, CalendarRhythm.Levels.Count(), Calendar));
    }

    /// <summary>Writes the lists from the files: the level table follows what was made, or drawn in the editor.</summary>
    public void List()
    {
        var plans = Rhythm.Levels.ToList();
        var calendarPlans = CalendarRhythm.Levels.ToList();
        // Zip pairs by position, so the files must run from 1 without a gap, as Write leaves them.
        ClassTable.Write(
            Path.Combine(content, "Levels"),
            plans.Zip(Read(1, plans.Count), (plan, level) => AsMade(plan, level.Level)),
            calendarPlans.Zip(Read(1, calendarPlans.Count, Calendar), (plan, level) => AsMade(plan, level.Level)));
    }

    /// <summary>
    /// Both ends count: 3 to 5 reads three files. A missing file is skipped, so take the level from
    /// Number, not from the index.
    /// </summary>
    public List<(int Number, DavoZuzad_LevelData Level)> Read(int from, int to, string? folder = null) =>
        [
            .. Enumerable.Range(from, to - from + 1)
                .Where(level => File.Exists(FileOf(folder ?? Levels, level)))
                .Select(level => (level, DavoZuzad_LevelData.FromJson(File.ReadAllText(FileOf(folder ?? Levels, level))))),
        ];

    /// <summary>
    /// Level, Gold and Seconds stay as planned, since only the other three are taken from the file.
    /// </summary>
    static LevelPlan AsMade(LevelPlan plan, DavoZuzad_LevelData level) =>
        plan with { Class = level.TileLevelHardType, Tiles = level.TotalCount, Kinds = level.TotalItemNum };

    static void Write(string folder, IReadOnlyList<DavoZuzad_LevelData> levels)
    {
        Directory.CreateDirectory(folder);
        for (var i = 0; i < levels.Count; i++)
            File.WriteAllText(FileOf(folder, i + 1), DavoZuzad_LevelData.ToJson(levels[i], indented: false));
    }

    static string FileOf(string folder, int level) => Path.Combine(folder, $"{level}.json");
}
