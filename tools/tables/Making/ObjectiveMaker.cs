/*
 * Splits one source of goals into the daily and the all-time table by its Table column. A line
 * with any other name there lands in neither.
 */
namespace Velmora.Tables;

/// <summary>The goals; their source already has the table's columns.</summary>
static class ObjectiveMaker
{
    public static void Make(Maker maker)
    {
        // A lookup gives an empty group for a missing name, so a source without daily goals makes
        // an empty table instead of failing.
        var goals = maker.Read("objectives").ToLookup(line => line["Table"], MakeGoal);
        maker.Tables.Add(new DTDailyObjective { ObjectiveDatas = [.. goals["daily"]] });
        maker.Tables.Add(new DTAllTimeObjective { ObjectiveDatas = [.. goals["all-time"]] });
    }

    static ObjectiveData MakeGoal(Sheet.Line line) => new()
    {
        ID = line.Number("ID"),
        Type = line.Name<ObjectiveType>("Type"),
        TargetNum = line.Number("TargetNum"),
        RewardType = (TotalItemType)line.Number("RewardType"),
        RewardNum = line.Number("RewardNum"),
        PreObjective = line.Number("PreObjective"),
        TypeId = line.Number("TypeId"),
    };
}
