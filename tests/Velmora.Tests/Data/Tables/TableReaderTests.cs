/*
 * Checks how TableReader turns JSON into table objects: how names are matched, which defaults fill
 * the gaps, and how exactly a fault names its place. The helper Read passes T as the table's name,
 * so the expected messages begin with it.
 */
using System.Text;

namespace Velmora.Tests;

public class TableReaderTests
{
    [Fact]
    public void MembersMatchByNameInAnyOrder()
    {
        // Unknown members such as version and Comment are skipped with all that is nested in them,
        // and activityid matches in spite of its case. An enum may be given by name or by number,
        // here CollectGold and 13. Missing numbers become 0, and a text that is missing or null
        // becomes empty.
        var table = Read<DTGoldCollectionData>("""
            { "version": [3, { "a": 1 }], "GoldCollectionStages": [
                { "TargetNum": 5, "activityid": 7, "Target": "CollectGold", "Comment": { "by": "me" } },
                { "Target": 13, "Reward": null }
            ] }
            """);

        Assert.Equal([(7, 5), (0, 0)], table.GoldCollectionStages.Select(row => (row.ActivityID, row.TargetNum)));
        Assert.All(table.GoldCollectionStages, row => Assert.Equal((TaskTarget.CollectGold, ""), (row.Target, row.Reward)));
    }

    [Theory]
    [InlineData("", "T")]
    [InlineData("[]", "T")]
    [InlineData("""{ "LevelItemDatas": 1 }""", "T, LevelItemDatas")]
    [InlineData("""{ "LevelItemDatas": [ { "LevelID": 1 }, 2 ] }""", "T, LevelItemDatas, row 2")]
    [InlineData(
        """{ "LevelItemDatas": [ { "LevelID": 1 }, { "LevelID": 2, "ModeID": "hard" } ] }""", "T, LevelItemDatas, row 2, column ModeID")]
    [InlineData("""{ "LevelItemDatas": [ { "LevelID": 3000000000 } ] }""", "T, LevelItemDatas, row 1, column LevelID")]
    [InlineData("""{ "LevelItemDatas": [ { "LevelID": 1 }""", "T, LevelItemDatas, row 1")]
    [InlineData("""{ "LevelItemDatas": [] } }""", "T")]
    public void AFaultNamesItsPlace(string text, string place)
    {
        var fault = Assert.Throws<TableException>(() => Read<DTLevelID>(text));
        // The place gets as precise as the fault allows: table, list, row counted from 1, column.
        // The added colon makes sure that it ends there, so a superfluous bracket at the end is
        // blamed on the table and not on a row.
        Assert.StartsWith(place + ": ", fault.Message);
    }

    [Fact]
    public void AnUnknownNameIsAFaultToo()
    {
        // A misspelt enum name must not quietly become the default value, which would look like a
        // valid row.
        var fault = Assert.Throws<TableException>(() =>
            Read<DTDailyObjective>("""{ "ObjectiveDatas": [ { "ID": 1, "Type": "Pass_Level" } ] }"""));
        Assert.StartsWith("T, ObjectiveDatas, row 1, column Type: ", fault.Message);
    }

    /// <summary>
    /// Rows is a field on purpose, where the tables have properties; giving it a getter would
    /// defeat the test below.
    /// </summary>
    sealed class TableWithAField
    {
        public List<int> Rows = [];
    }

    /// <summary>
    /// The text is an empty object, so the refusal comes from the type alone and doesn't wait for
    /// data that names the field.
    /// </summary>
    [Fact]
    public void AFieldIsRefusedInsteadOfStayingEmpty() =>
        Assert.Contains("TableWithAField.Rows", Assert.ThrowsAny<Exception>(() => Read<TableWithAField>("{}")).Message);

    static T Read<T>(string text) where T : class, new() => TableReader.Read<T>("T", Encoding.UTF8.GetBytes(text));
}
