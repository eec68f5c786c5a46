/*
 * Tests ScrollArea, a list that gives nodes just to the rows near its window and hands them on as
 * it scrolls. Open fills the list, puts it on stage and starts it at a row. The tests then compare
 * the order in list.Columns with the places of the live nodes, which can differ while an animation
 * runs. Rows are 100 high with 20 of padding above, so the centre of row i lies at Y -70 - 100 *
 * i.
 */
namespace Velmora.Tests;

public sealed class ScrollAreaTests : IDisposable
{
    sealed class RowNode : Node
    {
        public string Text = "";
    }

    sealed class Row(string id) : ScrollColumn<RowNode>(100)
    {
        /// <summary>
        /// Writes the row's ID and Index into the node, and GiveBack clears them, so a node's text
        /// tells whether a row is using it and which.
        /// </summary>
        protected override void Show(RowNode row) => row.Text = $"{ID} {Index}";

        protected override void GiveBack(RowNode row) => row.Text = "";

        public static Row Named(int number) => new($"{number}") { ID = $"{number}" };

        public override string ColumnName => id;
    }

    readonly FormStage game = new();
    readonly ScrollArea list = new() { Size = new(600, 1000), ContentPaddingTop = 20, ContentPaddingBottom = 30 };

    public void Dispose() => game.Dispose();

    [Fact]
    public void OnlyRowsNearTheWindowAreOnStage()
    {
        Open(rows: 200, first: 100);
        Assert.Equal(101, list.GetViewportCenterIndex());
        // The window is 1000 high and has room for ten rows of 100. The upper limit allows for
        // some spare ones at its edges.
        Assert.InRange(Live.Length, 10, 20);
        Assert.All(Live, row => Assert.InRange(row.Index, 90, 110));

        var nodes = Live.Select(row => row.Instance).ToHashSet();
        list.CenterTheTargetColumn(0);
        // 1 is the top of the list and 0 its end, which is also what centring the last row returns
        // below.
        Assert.Equal(1, list.VerticalPosition);
        Assert.Equal(("0", "0 0"), (Live[0].ID, ((RowNode)Live[0].Instance!).Text));
        Assert.Contains(Live, row => nodes.Contains(row.Instance)); // they are used again

        Assert.Equal(0, list.CenterTheTargetColumn(199, 0.3f));
        Assert.False(list.CanDrag);
        game.Driver.Advance(0.5f);
        // The content is 20 + 200 * 100 + 30 = 20050 high, so at the end the middle of the window
        // lies at 19550, in the row with index 195. The number expected is one higher, as 101 is
        // for row 100.
        Assert.Equal((true, 0f, 196), (list.CanDrag, list.VerticalPosition, list.GetViewportCenterIndex()));
    }

    [Fact]
    public void TwoRowsChangePlaces()
    {
        Open(rows: 4);
        list.ExchangeTwoColumn(0, 2, 0);
        list.ExchangeTwoColumn(1, 4, 0); // there is no fifth
        Assert.Equal(["2", "1", "0", "3"], Live.OrderByDescending(row => row.Instance!.Y).Select(row => row.ID));
    }

    [Fact]
    public void AShortListStandsAtItsTop()
    {
        Open(rows: 3, first: 2);
        game.Driver.Drag(new(0, 100), new(0, -200));
        game.Driver.Advance(2);
        Assert.Equal((3, 1f, -70f), (Live.Length, list.VerticalPosition, Live[0].Instance!.Y));
        // Indexes outside the list give its edges: -20 is the top of the first row, and -320 the
        // bottom of the third, 20 + 3 * 100.
        Assert.Equal((-20f, -320f), (list.GetColumnLocalPosition(-1).Y, list.GetColumnLocalPosition(3).Y));
    }

    [Fact]
    public void RowsComeAndGo()
    {
        Open(rows: 4);
        Assert.False(list.AddColumnAfter(-1, Row.Named(9)));
        // From 0 1 2 3 this makes 0 1 9 2 3, and taking out "0" leaves four rows, so index 4 below
        // is refused.
        Assert.True(list.AddColumnAfter(1, Row.Named(9)));
        Assert.True(list.RemoveColumnByID("0"));
        Assert.False(list.RemoveColumnByIndex(4));
        Assert.Equal("1 9 2 3", Order);
        Assert.Equal([-70f, -170, -270, -370], Live.Select(row => row.Instance!.Y));
        Assert.Same(list.Columns[2], list.GetColumn("2"));

        list.OnReset();
        Assert.Equal((0, 0), (list.Count, Live.Length));
    }

    [Theory]
    [InlineData(3, 1, "0 3 1 2 4 5 6 7 8 9 10 11", 0.5f + 0.6f)]
    [InlineData(1, 10, "0 2 3 4 5 6 7 8 9 10 1 11", 0.5f + 1.35f)]
    public void ARowClimbsToItsNewRank(int from, int to, string order, float seconds)
    {
        Open(rows: 12);
        var done = 0;
        list.DoPanelMove(from, to, () => done++);
        Assert.Equal(order, Order); // whatever becomes of the show
        // The order in the list changes at once, but the node still stands at its old rank: moving
        // from 3, it starts at -370 and climbs from there.
        Assert.Equal((-70f - from * 100, true), (list.Columns[to].Instance!.Y, list.IsShowingAnim));

        game.Driver.Advance(seconds - 0.1f);
        Assert.Equal(0, done);
        game.Driver.Advance(0.3f);
        Assert.Equal((1, false, true), (done, list.IsShowingAnim, list.CanDrag));
        Assert.All(Live, row => Assert.Equal(-70f - row.Index * 100, row.Instance!.Y));

        list.DoPanelMove(3, 3);
        // Neither a move to the same place nor one to an index past the end may start a show.
        list.DoPanelMove(3, 12);
        Assert.False(list.IsShowingAnim);
    }

    [Fact]
    public void AClimbThatIsCutShortLeavesAWholeList()
    {
        Open(rows: 6);
        list.DoPanelMove(4, 1);
        game.Driver.Advance(0.8f);
        // The list is switched off halfway through the climb. The rows must still reach their
        // places, and dragging must be possible again.
        list.Active = false;
        list.Active = true;
        game.Driver.Advance(2);
        Assert.Empty(game.Driver.Errors);
        Assert.Equal((false, true), (list.IsShowingAnim, list.CanDrag));
        Assert.All(Live, row => Assert.Equal(-70f - row.Index * 100, row.Instance!.Y));
    }

    [Fact]
    public void APlaceBetweenTwoRowsCanStandInTheMiddle()
    {
        Open(rows: 50);
        list.CenterTheTargetColumn(20.25f);
        // Row 20.25 has its centre at 20 + 20.25 * 100 + 50 = 2095, which must lie in the middle
        // of the window.
        Assert.Equal(20 + 2075, list.Content.Y + list.Height / 2, tolerance: 0.1f);
    }

    [Fact]
    public void AResetListGivesItsNodesBackAndTellsItsOldScreenNothing()
    {
        var heard = 0;
        Open(rows: 50);
        // The nodes are collected before the reset, because Live finds them through their rows and
        // the reset empties the list.
        var nodes = Live.Select(row => (RowNode)row.Instance!).ToList();
        list.OnSpawnAction = _ => heard++;
        list.Moved = () => heard++;
        // Set by hand as if an animation were under way, so that the reset has something to clear.
        list.IsShowingAnim = true;
        list.OnReset();
        Assert.All(nodes, node => Assert.Empty(node.Text));

        Open(rows: 50, first: 25);
        game.Driver.Drag(new(0, 100), new(0, -200));
        // The second opening and the drag would both call the old handlers if the reset had kept
        // them.
        Assert.Equal((0, false), (heard, list.IsShowingAnim));
    }

    Row[] Live => [.. list.Columns.OfType<Row>().Where(row => row.Instance != null)];

    string Order => string.Join(' ', list.Columns.Select(row => row.ID));

    /// <summary>
    /// After OnReset it can be called again on the same list. The rows go in first, since OnInit
    /// needs them there to start at the given one.
    /// </summary>
    void Open(int rows, int first = 0)
    {
        for (var i = 0; i < rows; i++) list.AddColumnLast(Row.Named(i));
        game.Driver.Stage.Root.Add(list);
        list.OnInit(first);
    }
}
