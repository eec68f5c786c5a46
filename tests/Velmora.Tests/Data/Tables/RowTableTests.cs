/*
 * Checks the reading of tab-separated row tables. RowTable turns a text into typed rows and keeps
 * the first problem in Fault. RowTables fetches the text by table name, keeps the result and
 * passes a fault on to a callback.
 */
namespace Velmora.Tests;

public class RowTableTests
{
    [Fact]
    public void LinesAreReadInTheirOrderWhateverEndsThem()
    {
        // The text mixes three line endings with a remark, a blank line, quotes and empty cells at
        // the end; none of them may produce a row or a value.
        var table = new RowTable<DRPropMerge>("# routes\r\n\t3\tx\t\"10101\"\t10102\t\t\r\n\r\n\t1\t\r\t2\t\t20101\n");
        Assert.Null(table.Fault);
        Assert.Equal([(3, "10101 10102"), (1, ""), (2, "20101")], table.Select(row => (row.Id, string.Join(' ', row.MergeRoute))));
        Assert.Equal(3, table.MaxIdDataRow!.Id);
        // A square without a slash gets 0 as its second number.
        Assert.Equal([(10101, 0), (0, 0), (20101, 1)], new RowTable<DRPropDistributedMap>("\t0\t10101\t0\t20101/1").Single().Squares);
    }

    [Theory]
    [InlineData("\t1\t\t2\t2")]
    [InlineData("\t2\t\t2")]
    [InlineData("\t2\t\t2__3\t1_1_1")]
    [InlineData("\t2\t\t2_3\t1")]
    [InlineData("\t2\t\t99999999999\t1")]
    public void ABrokenLineIsReportedOnceAndTheRowsBeforeItStay(string broken)
    {
        // In turn: an ID used twice, a missing column, an empty piece in a list, two items with
        // one count, and a number too large for an int. Reading stops there, so the sound row 3 is
        // lost too. The second Get returns the kept table without a new report.
        List<string> faults = [];
        var tables = new RowTables(_ => $"\t1\t\t1\t10\n{broken}\n\t3\t\t1\t30", faults.Add);
        tables.Get<DRChestPropReward>("Chests");
        Assert.Equal([1], tables.Get<DRChestPropReward>("Chests").Select(row => row.Id));
        Assert.StartsWith("table Chests, row 2", Assert.Single(faults));
    }
}
