/*
 * Tests the dig's rules on plain objects: saving a board, judging a level's text, the difficulty
 * of the stages and the size of the board. Levels and gems come either from texts in the tests or
 * from the game's real content, so an edit to a level or table can fail these tests too.
 */
using Velmora.Game.Dig;
using Xunit.Abstractions;

namespace Velmora.Tests;

/// <summary>Boards and their texts, without a screen.</summary>
public class DigRulesTests(ITestOutputHelper output)
{
    static readonly RowTable<DRGemData> Gems = new(Content(RowTables.FileOf(DRGemData.Table)));

    [Fact]
    public void AStageIsSavedToTheLetterAndReadBack()
    {
        var gems = new RowTable<DRGemData>("\t1\t\tRuby\t2\t2\n\t2\t\tRuby\t1\t2\n");
        var stage = new DigStage(
            HiddenTempleLevelData.ReadLevelData(7, "STAGE 2\r\nSIZE 6/7\r\nDoubleBlock 5_6_2\r\n1/0_1\r\n2/3_3")!, gems);
        Assert.Null(stage.Dig(new(0, 0)).Struck);
        // Gem 1 begins at 0_1, so the square above it struck nothing and this one strikes it.
        Assert.Equal(new(new(0, 1), 0, stage.Gems[0], null), stage.Dig(new(0, 1)));

        var (board, taps) = (stage.SaveLevelData().SaveLocalLevelData(), stage.SaveLevelData().SaveLocalDoubleBlockData());
        // The text holds the stage, level id, size, gems with their places, and then the dug
        // squares.
        Assert.Equal("2#7#6#7#1/0/1&2/3/3&#0/0&0/1&", board);
        // Of the 6 x 7 = 42 squares two are dug, which leaves 1 + 38 + 1 = 40 entries. They run
        // column by column, and 5_6 still needs its two taps.
        Assert.Matches(@"^0_2_1/(\d_\d_1/){38}5_6_2/$", taps);
        var again = new DigStage(HiddenTempleLevelData.LoadLocalLevelData(board, taps)!, gems).SaveLevelData();
        Assert.Equal((board, taps), (again.SaveLocalLevelData(), again.SaveLocalDoubleBlockData()));
    }

    /// <summary>
    /// A text that can't be parsed gives no level at all, while one without a size is read and then
    /// refused. Gem 103 takes three rows, so in five rows it fits at row 2 but not at row 3. The
    /// largest int must be caught too, although adding a gem's size to it would overflow.
    /// </summary>
    [Theory]
    [InlineData("SIZE 5/5\n101/2_0\n102/1_2\n103/4_2", null)]
    [InlineData("STAGE 2\nSIZE 5/5\n101/2_0\n102/1_2\n103/4_2", "it belongs to stage 2")]
    [InlineData("101/2_0\n102/1_2\n103/4_2", "its size is impossible")]
    [InlineData("SIZE 5/5\n101/2_0\n102/1_2", "its gems don't fit the door")]
    [InlineData("SIZE 5/5\n101/2_0\n102/1_2\n103/4_3", "a gem lies over the edge")]
    [InlineData("SIZE 5/5\n101/2147483647_0\n102/1_2\n103/4_2", "a gem lies over the edge")]
    [InlineData("SIZE 5/5\n101/2_2\n102/1_2\n103/4_2", "gems overlap")]
    [InlineData("SIZE 5/5\r\n\r\n101/2_0", "unreadable")]
    [InlineData("SIZE 5\n101/2_0", "unreadable")]
    [InlineData("SIZE 5/5\n101/x_0", "unreadable")]
    public void ALevelMustFitItsTemple(string text, string? fault) =>
        Assert.Equal(fault, HiddenTempleLevelData.ReadLevelData(1, text) is { } level ? DigStage.FindFault(level, 1, Gems) : "unreadable");

    [Theory]
    [InlineData(1, 12)]
    [InlineData(2, 22)]
    [InlineData(3, 28)]
    [InlineData(4, 34)]
    [InlineData(5, 40)]
    public void TheBotNeedsWhatTheChestsExpect(int stage, int pickaxes)
    {
        // A fixed seed keeps the average the same from run to run; the plays share it, so they
        // still differ from each other.
        var chance = new Rng(1);
        var ids = new RowTable<DRLevelData>(Content(RowTables.FileOf(DRLevelData.Table))).GetDataRow(stage)!.LevelsId;
        // Plays each level of the stage 25 times, on a fresh board each time because digging
        // changes it. The average may be a tenth off: for stage 1 between 10.8 and 13.2.
        var average = ids
            .Select(id => HiddenTempleLevelData.ReadLevelData(id, Content(HiddenTempleLevelData.FileOf(id)))!)
            .SelectMany(level => Enumerable.Repeat(level, 25))
            .Average(level => DigBot.Play(new(level, Gems), chance));
        output.WriteLine($"stage {stage}: {average:0.0} pickaxes");
        Assert.InRange(average, pickaxes * 0.9, pickaxes * 1.1);
    }

    /// <summary>
    /// Eight cells fit at full size on a height of 2400; at 1920 they shrink to three quarters and
    /// move by -50.
    /// </summary>
    [Theory]
    [InlineData(1920, 0.75f, -50)]
    [InlineData(2400, 1, 0)]
    public void ALargeBoardShrinksOnAShortScreen(int height, float scale, float offset) =>
        Assert.Equal((scale, offset), DigBoard.Fit(8, new(1080, height)));

    static string Content(string file) => File.ReadAllText(Path.Combine(Assets.FindContent(), file));
}
