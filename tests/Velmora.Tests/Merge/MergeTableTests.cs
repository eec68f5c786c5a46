/*
 * Spoils one real table at a time and checks that the table check notices it. Each case reads the
 * tables afresh, replaces a piece of text in one of them and looks for the expected words among
 * the faults found. The text to be replaced has to occur in the table, since otherwise the table
 * stays as it was and the case tests nothing.
 */
using Velmora.Tables;

namespace Velmora.Tests;

public class MergeTableTests
{
    /// <summary>Each case spoils one real table.</summary>
    [Theory]
    [InlineData("ChestPropRewardData", "180_5", "180", "items and counts are not as many")]
    [InlineData("MergeAdditionalOutput", "40101_20103", "40101_20109", "there is no thing 20109")]
    [InlineData("MergeAdditionalOutput", "\t2\t\t0\n", "", "level 2 has no row of outputs")]
    [InlineData("MergeOfferData", "\t18\t", "\t19\t", "there is no item 19")]
    [InlineData("MergeGenerateBubble", "\t\t10105\t", "\t\t10104\t", "10104 in a bubble has two prices")]
    [InlineData("PropDistributedMap", "20103/3", "20105/3", "20105 is the last of its route")]
    [InlineData("PropDistributedMap", "10102/2", "10102", "the guides need 10102/2")]
    [InlineData("PropDistributedMap", "\t3\t10102/5\t50102\t50102\t", "\t3\t50102/5\t0\t50102\t", "all covered", MergeTheme.DigTreasure)]
    [InlineData("PropDistributedMap", "\t100\t", "\t101\t", "row 100 has nothing to dig", MergeTheme.DigTreasure)]
    [InlineData("PropDistributedMap", "70101/5", "120103/5", "120103 is the last of its route", MergeTheme.DigTreasure)]
    [InlineData("DigOutputData", "\t80101_10102", "", "50102 doesn't give something at each dig", MergeTheme.DigTreasure)]
    public void TheToolRefuses(string table, string sound, string spoilt, string fault, MergeTheme theme = MergeTheme.StPatricks)
    {
        var tables = TableFolder.ReadAll(Path.GetDirectoryName(Assets.FindContent())!);
        // The key joins table and theme, as in DigOutputData_DigTreasure. Replace changes every
        // occurrence, so the cases include tabs or a second id to hit only the value they mean.
        tables.RowTexts[$"{table}_{theme}"] = tables.RowTexts[$"{table}_{theme}"].Replace(sound, spoilt);
        // One spoilt value may raise several faults, so it is enough that one of them contains the
        // words.
        Assert.Contains(TableCheck.FindFaults(tables), found => found.Contains(fault));
    }
}
