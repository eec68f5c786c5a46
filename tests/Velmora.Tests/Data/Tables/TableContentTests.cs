/*
 * Checks the tables that the game ships with. They must pass TableCheck, and they must equal what
 * Maker produces from their sources. To show that TableCheck really notices mistakes,
 * ASpoiltTableIsFound damages one table at a time in memory and looks for the fault it should
 * cause.
 */
using System.Text;
using Velmora.Tables;

namespace Velmora.Tests;

public class TableContentTests
{
    /// <summary>
    /// The folder above content, because both the table reader and the paths from Maker start
    /// there.
    /// </summary>
    static readonly string project = Path.GetDirectoryName(Assets.FindContent())!;

    [Fact]
    public void TheTablesAreSound() => Expect.Nothing(TableCheck.FindFaults(TableFolder.ReadAll(project)));

    /// <summary>
    /// Maker only returns the texts and the test compares them with the files, so it repairs
    /// nothing. A table edited by hand fails here: change its source and run the tool named in the
    /// message.
    /// </summary>
    [Fact]
    public void TheTablesAreWhatTheirSourcesSay()
    {
        foreach (var (path, text) in Maker.MakeAll(project).Files)
            Assert.True(File.ReadAllText(Path.Combine(project, path)) == text, $"{path} is out of date: dotnet run --project tools/tables");
    }

    /// <summary>Each case spoils one real table.</summary>
    [Theory]
    [InlineData("DTLevelID", "\"LevelID\":2,", "\"LevelID\":1,", "1 stands twice")]
    [InlineData("DTTilePassScheduleData", "\"EndTime\":\"2025/01/05", "\"EndTime\":\"2024/01/06", "row 1: it ends before it begins")]
    [InlineData("DTGoldCollectionData", "\"Reward\":\"18\"", "\"Reward\":\"19\"", "row 2, column Reward: there is no item 19")]
    [InlineData("DTGoldCollectionData", "\"RewardNum\":\"100\"", "\"RewardNum\":\"100,1\"", "row 1, column Reward: 1 items have 2 counts")]
    [InlineData("DTNormalTurntable", "\"Probability\":1}", "\"Probability\":0}", "sector 1: it has no weight")]
    [InlineData("DTCardInfoData", "\"CardWeightReduce\":280", "\"CardWeightReduce\":300", "card 101: it has no weight")]
    [InlineData("DTLevelID", "\"ModeID\":5", "\"ModeID\":4", "there is no super hard level to play again")]
    [InlineData("DTEndlessTreasureData", "\"ProductID\"", "\"Sold\"", "none of the last 24 chests is sold")]
    [InlineData(
        "DTHarvestKitchenLevelData",
        "\"FoodTypeNumber\":2",
        "\"FoodTypeNumber\":4",
        "level 4: an order can't have so many different foods")]
    [InlineData("DTAllTimeObjective", "\"PreObjective\":1301", "\"PreObjective\":1303", "goal 1302: no chain of goals leads to it")]
    [InlineData(
        "DTDecorateItem", "{\"ID\":101,", "{\"ID\":101,\"RequireString\":\"108\",", "area 1: not all of its objects can be restored")]
    public void ASpoiltTableIsFound(string table, string text, string spoilt, string fault)
    {
        var tables = TableFolder.ReadAll(project);
        var json = File.ReadAllText(Path.Combine(project, "content", "Tables", table + ".json"));
        // Without this guard, a text that no longer occurs would leave the table unspoilt, and the
        // case would fail as if the check had missed something.
        Assert.Contains(text, json);
        // Replace changes all occurrences, which some cases rely on: renaming each ProductID is
        // what leaves no chest sold. Only the copy in memory changes, not the file.
        tables.Add(table, TableReader.Read(TableSet.TypeOf(table), table, Encoding.UTF8.GetBytes(json.Replace(text, spoilt))));

        // One spoilt value may cause several faults, so it is enough that the expected one is
        // among them.
        Assert.Contains(TableCheck.FindFaults(tables), found => found.Contains(fault));
    }
}
