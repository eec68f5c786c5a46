using System.Text;

namespace Velmora.Levels;

/// <summary>The lists from which the level table is made, so that a level's file and its row always name the same class.</summary>
static class ClassTable
{
    public static void Write(string folder, IEnumerable<LevelPlan> levels, IEnumerable<LevelPlan> calendar)
    {
        Directory.CreateDirectory(folder);
        Write(Path.Combine(folder, "classes.tsv"), "level\tclass\tgold\ttiles\tkinds",
            levels.Select(plan => $"{plan.Level}\t{plan.Class}\t{(plan.Gold ? 1 : 0)}\t{plan.Tiles}\t{plan.Kinds}"));
        Write(Path.Combine(folder, "calendar.tsv"), "level\tclass\tseconds\ttiles\tkinds",
            calendar.Select(plan => $"{plan.Level}\t{plan.Class}\t{plan.Seconds}\t{plan.Tiles}\t{plan.Kinds}"));
    }

    static void Write(string path, string head, IEnumerable<string> rows)
    {
        var text = new StringBuilder().Append(head).Append('\n');
        foreach (var row in rows) text.Append(row).Append('\n');
        File.WriteAllText(path, text.ToString());
    }
}
