namespace Velmora.Tables;

static class LevelCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        foreach (var (name, levels) in tables.All.Where(table => table.Value is DTLevelID).Select(table => (table.Key, (DTLevelID)table.Value)))
        {
            faults.Unless(levels.LevelItemDatas.Select(row => row.LevelID).SequenceEqual(Enumerable.Range(1, levels.LevelItemDatas.Count)), name, "the levels don't run from 1 in order");
            foreach (var row in levels.LevelItemDatas.Concat(levels.LevelChallengeDatas))
                faults.Unless(row.TypeCountMin >= 3, $"{name}, level {row.LevelID}", "easing leaves less than three kinds of tiles");
            // whoever has finished all levels draws from these, and while gold is collected from the golden ones among them
            foreach (var (pool, kind) in new[] { (levels.NormalLevels, "normal"), (levels.HardLevels, "hard"), (levels.SuperHardLevels, "super hard") })
                faults.Unless(pool.Count > 0, name, $"there is no {kind} level to play again");
            faults.Unless(levels.NormalLevels.Exists(levels.GetIsSpecialGoldTile), name, "there is no golden level to play again");
            foreach (var (mode, hasLimit) in new[] { (101, false), (101, true), (102, false), (102, true) })
                faults.Unless(levels.LevelChallengeDatas.Exists(row => row.ModeID == mode && row.TimeLimit > 0 == hasLimit), name, $"there is no calendar level of mode {mode} {(hasLimit ? "with" : "without")} a time limit");
        }
        var types = tables.Get<DTLevelTypeID>();
        foreach (var list in new[] { types.LevelTypes, types.LevelTypes2 }) faults.Unless(list.Exists(row => row.ModeID == 1), "DTLevelTypeID", "a list lacks mode 1, which stands in for all others");
    }
}
