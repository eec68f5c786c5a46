/*
 * Walks the stages from 1 to TemplePlan.LastStage and checks each one's chest, its list of levels,
 * and every level on it. A level is first read from its text and then given to DigStage.FindFault
 * with the stage and the gem table.
 */
using Velmora.Game.Dig;

namespace Velmora.Tables;

/// <summary>The dig: every stage has its chest, and every level opens the door of its stage.</summary>
static class DigCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var rows = new RowTables(tables.RowTexts.GetValueOrDefault, faults.At("Dig").Add);
        var items = PrizeCheck.ItemNumbers(tables);
        for (var stage = 1; stage <= TemplePlan.LastStage; stage++)
        {
            var place = faults.At($"Dig, stage {stage}");
            var chest = rows.Get<DRChestData>(DRChestData.Table).GetDataRow(stage);
            place.Must(chest != null && chest.RewardsId.All(items.Contains), "its chest is missing, or holds what doesn't exist");
            // A stage without a row counts as one without levels, so it is noted as a fault and
            // the loop goes on.
            var ids = rows.Get<DRLevelData>(DRLevelData.Table).GetDataRow(stage)?.LevelsId ?? [];
            place.Must(ids.Length > 0, "it has no levels");
            // Levels are compared by their text, not their number, so a copy under another number
            // is found too.
            place.Must(ids.DistinctBy(tables.DigLevels.GetValueOrDefault).Count() == ids.Length, "two levels are alike");
            foreach (var id in ids)
            {
                var level = HiddenTempleLevelData.ReadLevelData(id, tables.DigLevels.GetValueOrDefault(id, ""));
                var fault = level == null ? "it can't be read" : DigStage.FindFault(level, stage, rows.Get<DRGemData>(DRGemData.Table));
                place.Must(fault == null, $"level {id}: {fault}");
            }
        }
    }
}
