/*
 * Builds the dig's rows and level texts from its sources. Chest and gem rows go in first, and the
 * gems are then read back from the written rows, so the boards rest on what the table holds. Each
 * stage draws gem places and hard squares from one Rng seeded with its number, so a changed order
 * or number of draws alters the later boards of that stage.
 */
using Velmora.Game.Dig;

namespace Velmora.Tables;

/// <summary>The dig: its gems and chests, and twenty boards for each stage, strewn by a chance that is the same every time.</summary>
static class DigMaker
{
    const int LevelsOfAStage = 20;

    /// <summary>The first blow of all, which the guide asks for, strikes a corner of the emerald.</summary>
    static readonly HiddenTempleLevelData FirstLevel = new(1, 1, 4, 4) { GemDatas = [new(101, 1, 0), new(102, 1, 2), new(103, 3, 1)] };

    public static void Make(Maker maker)
    {
        var tables = maker.Tables;
        tables.AddRows(DRChestData.Table, maker.Ladder("dig-chest").Select(MakeChest));
        tables.AddRows(DRGemData.Table, maker.Read("dig/gems").Select(MakeGem));
        var gems = new RowTable<DRGemData>(tables.RowTexts[DRGemData.Table]);
        var levels = maker.Read("dig/stages").SelectMany(stage => MakeLevels(stage, gems)).ToList();
        foreach (var level in levels) tables.DigLevels[level.LevelId] = level.WriteLevelText();
        tables.AddRows(DRLevelData.Table, levels
            .GroupBy(level => level.Stage, level => level.LevelId)
            .Select(ids => new object[] { ids.Key, "", string.Join('_', ids) }));
    }

    static object[] MakeGem(Sheet.Line line) => [line["Id"], "", line["Stone"], line["Width"], line["Height"]];

    static object[] MakeChest(Sheet.Line line) =>
        [line["Step"], "", line.Prize("Reward").Items.Replace(',', '_'), line.Prize("Reward").Counts.Replace(',', '_')];

    static List<HiddenTempleLevelData> MakeLevels(Sheet.Line line, RowTable<DRGemData> gems)
    {
        var (stage, side) = (line.Number("Stage"), line.Number("Side"));
        var chance = new Rng(stage);
        var own = gems.Where(gem => gem.Stage == stage).ToList();
        // Order counts too: the ids must follow the sequence of the door's sockets.
        if (!own.Select(gem => gem.Id).SequenceEqual(TemplePlan.Of(stage).Sockets.Select(socket => socket.GemId)))
            throw new FormatException($"{line.Place}: the stage's gems aren't those of its door.");

        List<HiddenTempleLevelData> levels = stage == FirstLevel.Stage ? [FirstLevel] : [];
        while (levels.Count < LevelsOfAStage)
        {
            // Ids run on across stages: the first board of stage 2 gets (2 - 1) * 20 + 0 + 1 = 21.
            // A rejected board uses up no id.
            var level = new HiddenTempleLevelData(stage, (stage - 1) * LevelsOfAStage + levels.Count + 1, side, side)
            {
                GemDatas = [.. own.Select(gem => new GemLayoutData(gem.Id, Within(gem.Height), Within(gem.Width)))],
            };
            // Only the gems are compared, so boards can't differ by hard squares alone. The side
            // must leave room for twenty layouts, as the loop runs until it has them.
            if (DigStage.FindFault(level, stage, gems) != null || levels.Any(other => other.GemDatas.SequenceEqual(level.GemDatas)))
                continue;
            levels.Add(level with { DoubleBlockLayoutDatas = StrewHardSquares(side, line.Number("Hard squares"), chance) });
        }
        return levels;

        // A gem 2 long on a side of 4 has 4 - 2 + 1 = 3 possible starts.
        int Within(int length) => chance.Next(side - length + 1);
    }

    /// <summary>Anywhere: a hard square tells nothing of what lies below it.</summary>
    static DoubleBlockLayoutData[] StrewHardSquares(int side, int count, Rng chance)
    {
        // Squares count along the rows: with a side of 4, square 6 gives 1 and 2. Sorting comes
        // after the draw, or it would undo the shuffle.
        var squares = Enumerable.Range(0, side * side).ToList();
        chance.Shuffle(squares);
        return
        [
            .. squares.Take(count).Order().Select(square => new DoubleBlockLayoutData(square / side, square % side, DigStage.HardTaps)),
        ];
    }
}
