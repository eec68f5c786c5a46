/*
 * Checks every level table in the set, then the two lists of level types. Besides sound numbering,
 * a level table needs enough levels of each difficulty to replay and the four sorts of challenge
 * that the calendar asks for.
 */
namespace Velmora.Tables;

static class LevelCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        // Tables are picked by their type, so each further table of levels is checked under its
        // own name without being listed here.
        foreach (var (name, table) in tables.All)
            if (table is DTLevelID levels) LookAtLevels(levels, name, faults);

        var types = tables.Get<DTLevelTypeID>();
        foreach (var list in new[] { types.LevelTypes, types.LevelTypes2 })
            faults.At("DTLevelTypeID").Must(list.Exists(row => row.ModeID == 1), "a list lacks mode 1, which stands in for all others");
    }

    static void LookAtLevels(DTLevelID levels, string name, Faults faults)
    {
        foreach (var row in levels.LevelItemDatas.Concat(levels.LevelChallengeDatas))
            faults.At($"{name}, level {row.LevelID}").Must(row.TypeCountMin >= 3, "easing leaves less than three kinds of tiles");

        var place = faults.At(name);
        var numbers = levels.LevelItemDatas.Select(row => row.LevelID);
        // Only the ordinary levels must be numbered without gaps from the first row on. Challenge
        // levels are left out of this.
        place.Must(numbers.SequenceEqual(Enumerable.Range(1, levels.LevelItemDatas.Count)), "the levels don't run from 1 in order");

        // whoever has finished all levels draws from these, and while gold is collected from the golden ones among them
        place.Must(levels.NormalLevels.Count > 0, "there is no normal level to play again");
        place.Must(levels.HardLevels.Count > 0, "there is no hard level to play again");
        place.Must(levels.SuperHardLevels.Count > 0, "there is no super hard level to play again");
        // Golden levels are looked for among the normal ones only, so a golden hard level doesn't
        // satisfy this.
        place.Must(levels.NormalLevels.Exists(levels.GetIsSpecialGoldTile), "there is no golden level to play again");

        // The set reduces all challenges to pairs of mode and whether there is a time limit. It
        // must equal the four below: a missing pair fails, and so would a challenge of mode 103.
        HashSet<(int, bool)> sorts = [.. levels.LevelChallengeDatas.Select(row => (row.ModeID, row.TimeLimit > 0))];
        place.Must(
            sorts.SetEquals([(101, false), (101, true), (102, false), (102, true)]),
            "the calendar needs easy and hard levels, each with and without a time limit");
    }
}
