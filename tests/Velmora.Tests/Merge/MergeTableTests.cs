using Velmora.Tables;

namespace Velmora.Tests;

public class MergeTableTests
{
    /// <summary>Each case spoils one real table.</summary>
    [Theory]
    [InlineData("ChestPropRewardData", "25_5", "25", "items and counts are not as many")]
    [InlineData("MergeAdditionalOutput", "40101_20101", "40101_20109", "there is no thing 20109")]
    [InlineData("MergeAdditionalOutput", "\t2\t\t0\n", "", "level 2 has no row of outputs")]
    [InlineData("MergeOfferData", "\t18\t", "\t19\t", "there is no item 19")]
    [InlineData("MergeGenerateBubble", "\t\t10105\t", "\t\t10104\t", "10104 in a bubble has two prices")]
    [InlineData("PropDistributedMap", "20103/3", "20105/3", "20105 is the last of its route")]
    [InlineData("PropDistributedMap", "10102/2", "10102", "the guides need 10102/2")]
    public void TheToolRefuses(string table, string sound, string spoilt, string fault)
    {
        var tables = TableFolder.ReadAll(Path.GetDirectoryName(Assets.FindContent())!);
        tables.RowTexts[$"{table}_StPatricks"] = tables.RowTexts[$"{table}_StPatricks"].Replace(sound, spoilt);
        Assert.Contains(TableCheck.FindFaults(tables), found => found.Contains(fault));
    }
}
