/*
 * Tests the rules of the dig theme without its screen: digging, scrolling, chests and keys, gems
 * and stages, and the settlement at the end. Most tests open a board from its saved text, act on
 * it and compare the board's description, the storage or the saved figures. A saved thing reads
 * row#column#id#attachment, with optional properties behind, and things are parted by $. In a
 * description the same thing reads row,column:id, followed by /attachment unless that is 0. The
 * game is made anew for each test, because much of the state is reached through statics.
 */
using Velmora.Game.Merge;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

public sealed class MineRulesTests : IDisposable
{
    readonly MergeRulesGame game = new(theme: MergeTheme.DigTreasure);

    static IEnumerable<int> Stored => MergeManager.PlayerData.StoredProps.Select(stored => stored.PropId);

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachDigGivesItsOwnThingsAndTheLastOpensTheRock()
    {
        var board = Open("4#2#50103#0$4#3#50101#5$5#2#80101#5$7#0#70101#5");
        var clod = (ClodProp)board.At(4, 2)!;
        // Attachment 5 is rock. A clod under it can't be dug, and the refusal must cost nothing.
        Assert.False(((ClodProp)board.At(4, 3)!).Raise());

        Dig(clod);
        // The first of three digs gives one thing and leaves both the clod and the rock around it
        // as they were.
        Assert.Equal("3,2:70101 4,2:50103 4,3:50101/5 5,2:80101/5 7,0:70101/5", board.Describe());
        Dig(clod);
        Dig(clod);
        // The last dig removes the clod and opens the rock beside it: the clod at 4,3 is free at
        // once, while the gem at 5,2 is still held by attachment 2. The rock at 7,0 is no
        // neighbour and stays.
        Assert.Equal("3,2:70101 3,3:10102 4,3:50101 5,1:10101 5,2:80101/2 5,3:90101 7,0:70101/5", board.Describe());
        Assert.False(clod.Raise());
        // Of 10 pickaxes three digs took one each, and the two refused ones took none.
        Assert.Equal(7, Boxes);
    }

    [Fact]
    public void ATreasureTakesTheRockAroundItAlong()
    {
        // Digging 4,0 frees 60101 at 5,0, which frees 30101 at 5,1, and that opens 5,2 and 6,1.
        // The clod at 5,2 doesn't pass it on, so 5,3 keeps its rock.
        var board = Open("4#0#50101#0$5#0#60101#5$5#1#30101#5$5#2#50102#5$5#3#70101#5$6#1#20102#5");
        Dig((ClodProp)board.At(4, 0)!);
        Assert.EndsWith("5,0:60101 5,1:30101 5,2:50102 5,3:70101/5 6,1:20102/2", board.Describe());
    }

    [Fact]
    public void DigsThatWerePaidForLandAtTheNextOpening()
    {
        var clod = (ClodProp)Open("4#2#50102#0").At(4, 2)!;
        // Raise takes the pickaxe and Land gives the things. Here both digs are paid for but
        // neither lands before the board is read again.
        Assert.True(clod.Raise() && clod.Raise());
        var reopened = new Mine(Open(Model.SavedPropDistributedMap)).Board;
        // The new Mine makes up for both digs: the clod is gone and its things lie on the board,
        // without a further pickaxe being taken.
        Assert.Equal([10101, 10102, 80101], reopened.Grid.Props.Select(prop => prop.PropId).Order());
        Assert.Equal(8, Boxes);
    }

    /// <summary>
    /// Nothing left to dig means that no clod is there, a number above the clod's three digs is cut
    /// to 3, and an unreadable one counts as untouched.
    /// </summary>
    [Theory]
    [InlineData("0", null)]
    [InlineData("-4", null)]
    [InlineData("2", 2)]
    [InlineData("9", 3)]
    [InlineData("x", 3)]
    public void ASavedClodIsReadSoundly(string saved, int? digsLeft)
    {
        var board = new Mine(Open($"4#2#50103#0#LastDigNum|{saved}")).Board;
        Assert.Equal(digsLeft, (board.At(4, 2) as ClodProp)?.DigsLeft);
    }

    /// <summary>
    /// A clod in row 5 holds the board still, even under rock. One in row 6 or 7 rises to row 4,
    /// which takes 2 or 3 layers, and a board without clods moves by 4.
    /// </summary>
    [Theory]
    [InlineData("5#0#50101#5", 0)]
    [InlineData("6#0#50101#0", 2)]
    [InlineData("7#0#50101#0", 3)]
    [InlineData("7#0#10101#0", 4)]
    public void TheHighestClodEndsInTheWorkingRow(string saved, int layers)
    {
        var mine = new Mine(Open(saved));
        Assert.Equal(layers > 0, mine.Scroll());
        // The depth begins at 800 metres and each layer adds 100, so 3 layers give 1100.
        Assert.Equal(800 + 100 * layers, MineDepth.Metres);
        Assert.False(mine.Scroll());
    }

    [Fact]
    public void AScrollStoresWhatLeavesButForBubbles()
    {
        // The clod in row 6 calls for two layers, so rows 0 and 1 leave. The 10104 there has
        // attachment 1, a bubble, and is lost, while 70102 goes to the storage in spite of its
        // attachment.
        var mine = new Mine(Open("0#0#10104#1$0#1#70102#2$1#5#30101#0#IsLock|1_CanGenerateProps|40103$2#3#10105#0$6#1#50102#0"));
        mine.Scroll();
        Assert.Equal([70102, 30101], Stored);

        var reopened = Open(Model.SavedPropDistributedMap);
        Assert.StartsWith("0,3:10105 4,1:50102 6,0:", reopened.Describe());
        var arrived = reopened.Grid.Props.Where(prop => prop.Square.Row == 6).Select(prop => (prop.PropId, prop.AttachmentId));
        // Row 6 after two layers shows row 8 of the table, the first below the rows 0 to 7 seen at
        // the start.
        Assert.Equal(reopened.Tables.StartingBoard.GetDataRow(8)!.Squares, arrived);
        // What was stored last comes out first. The saved IsLock|1 stands for an opened chest, and
        // both that and the contents must survive the storage.
        Assert.True(reopened.WithdrawProp() is ChestProp_DigTreasure { IsUnLock: true, Contents: [40103] });
    }

    /// <summary>
    /// Past row 100 the rows 86 to 100 come round again, 15 in all: 101 is 86, 115 is 100 and 116
    /// is 86 once more. Depth 102 falls on 87, which is missing, so the row above it, 86, is taken.
    /// </summary>
    [Theory]
    [InlineData(100, 100)]
    [InlineData(101, 86)]
    [InlineData(115, 100)]
    [InlineData(116, 86)]
    [InlineData(102, 86)]
    [InlineData(50, 8)]
    public void TheMapRepeatsAndAMissingRowTakesTheOneAbove(int depth, int row) =>
        Assert.Equal(row, Mine.RowAt(new("\t8\t0\n\t86\t0\n\t100\t0\n"), depth)!.Id);

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void AKeyOpensAChestWhicheverIsDragged(int from, int to)
    {
        var board = Open("0#0#30101#0$0#1#110101#0");
        board.Tap(board.At(0, 0)!);
        // A locked chest gives nothing when tapped, so there are still just the chest and the key.
        Assert.Equal(2, board.Grid.Props.Count());

        board.Drop((0, from), (0, to));
        // The chest ends on the square where the drag ended, whichever of the two was moved, and
        // the key is used up.
        Assert.Equal($"0,{to}:30101", board.Describe());
        var chest = board.At(0, to)!;
        for (var i = 0; i < 5; i++) board.Tap(chest);
        // The fifth tap empties the chest, and it vanishes, so only its five things are left.
        Assert.Equal([20104, 20104, 40103, 60103, 120103], board.Grid.Props.Select(prop => prop.PropId).Order());
    }

    [Fact]
    public void TheTopCupThrowsStarsAndKeepsItsContentsOnAFullBoard()
    {
        // All 48 squares are taken, 8 rows of 6. Merging the two cups frees one square, and the
        // first star takes it at once.
        var board = Open(string.Join('$', Enumerable.Range(0, 48).Select(i => $"{i / 6}#{i % 6}#{(i < 2 ? 60103 : 10112)}#0")));
        board.Drop((0, 0), (0, 1));
        Assert.Equal(40101, board.At(0, 0)!.PropId);
        board.Tap(board.At(0, 1)!);
        Assert.Equal([40101, 40102], Stored);
        // With no square free the tap gives nothing out, and the cup must not lose a thing by it.
        Assert.Equal(5, ((CupProp)board.At(0, 1)!).Contents.Count);
    }

    [Fact]
    public void PointsBeyondATargetPayTheNextStageToo()
    {
        var stages = new MineStages(new("\t1\t\t100\t1\t30\n\t2\t\t20\t1\t7\n\t3\t\t500\t1\t900\n"));
        var coins = Owned(TotalItemData.Coin);
        // A red gem brings 80, which makes 170 points. The first stage takes 100 and pays 30
        // coins, the second takes 20 and pays 7, and the remaining 50 fall short of 500.
        MineStages.Points = 90 + GemProp.Red;
        while (stages.PayReached()) { }
        Assert.Equal((3, 50, coins + 37), (MineStages.Number, MineStages.Points, Owned(TotalItemData.Coin)));
    }

    /// <summary>
    /// 80104 is finished and adds its 80 points, while 80103 is a level short and stays. 90104 is
    /// finished too, but 30 points are already enough for the first stage, so it isn't taken
    /// either.
    /// </summary>
    [Theory]
    [InlineData(80104, 1, 20, 100)]
    [InlineData(80103, 1, 20, 20)]
    [InlineData(90104, 1, 30, 30)]
    public void AGemIsTakenOnlyWhenItIsFinishedAndWanted(int gem, int stage, int points, int pointsAfter)
    {
        (MineStages.Number, MineStages.Points) = (stage, points);
        var board = Open($"0#0#{gem}#0");
        board.Tap(board.At(0, 0)!);
        Assert.Equal((pointsAfter, points == pointsAfter), (MineStages.Points, board.At(0, 0) != null));
    }

    /// <summary>
    /// A locked chest is worth nothing and an opened one pays for its contents, passing over the
    /// unreadable x. Low things such as 40101 bring nothing.
    /// </summary>
    [Theory]
    [InlineData("30101#0#IsLock|0", "")]
    [InlineData("30101#0#IsLock|1_CanGenerateProps|20104+x+120103", "1:15 18:15")]
    [InlineData("60104#0", "1:35")]
    [InlineData("40101#0", "")]
    [InlineData("40105#0", "7:10")]
    [InlineData("10112#0", "1:500 3:1")]
    public void TheEndPaysWhatIsLeft(string thing, string worth)
    {
        // The settlement works from the saved text, so no board has to be opened.
        Model.SavedPropDistributedMap = $"0#0#{thing}";
        Assert.Equal(worth, string.Join(' ', new Settlement(Activity).Rewards.Select(item => $"{item.type.ID}:{item.num}")));
    }

    [Fact]
    public void ANewPeriodBeginsAtTheTop()
    {
        var mine = new Mine(Open("7#0#50101#0"));
        Dig(mine.Diggable.First());
        mine.Scroll();
        MineStages.Number = 4;
        Assert.True(MineCollection.Has(70101));

        // Depth, stage and collection were all moved from their first values above, so that each
        // reset shows.
        MergeManager.Instance.StartActivity();
        Assert.Equal((800, 1, false), (MineDepth.Metres, MineStages.Number, MineCollection.Has(70101)));
    }

    [Fact]
    public void WhatIsDugStraightIntoTheStorageJoinsTheCollection()
    {
        // A board full of clods leaves no square for what is dug, so it goes straight to the
        // storage and never lies on the board.
        var mine = new Mine(Open(string.Join('$', Enumerable.Range(0, 48).Select(i => $"{i / 6}#{i % 6}#50103#0"))));
        Dig(mine.Diggable.First());
        Assert.Equal((70101, true), (Stored.Single(), MineCollection.Has(70101)));
    }

    [Fact]
    public void AfterTheLastStageAFinishedGemStays()
    {
        var board = Open("0#0#80104#0");
        // One past the last stage means that all are paid. No stage wants points then, and the gem
        // isn't used up for nothing.
        MineStages.Number = Activity.Tables.Stages.Count + 1;
        board.Tap(board.At(0, 0)!);
        Assert.Equal(("0,0:80104", 0), (board.Describe(), MineStages.Points));
    }

    static void Dig(ClodProp clod)
    {
        Assert.True(clod.Raise());
        // On the screen time passes between the raising and the landing. Here the dig lands at
        // once, so a test can look at the board straight away.
        clod.Land();
    }
}
