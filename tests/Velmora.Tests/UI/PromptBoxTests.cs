/*
 * Tests the small boxes that point at a place on the canvas: when they go away, how they stay
 * inside the canvas, and how rewards are set out in them. The boxes are added straight to the
 * stage root or to a page on it and are not opened as forms.
 */
namespace Velmora.Tests;

public class PromptBoxTests
{
    [Fact]
    public void ABoxGoesByItselfUnlessItIsShownAgain()
    {
        using var game = new FormStage();
        var box = game.Driver.Stage.Root.Add(new TextPromptBox("Hello"));
        box.ShowPromptBox(PromptBoxShowDirection.Up, Vector2.Zero, autoHideTime: 2);
        game.Driver.Advance(1.5f);
        box.ShowPromptBox(PromptBoxShowDirection.Down, Vector2.Zero, autoHideTime: 2);
        // Three seconds have passed since the first showing, more than its 2, but 1.5 since the
        // second. The box still stands, so the second showing has replaced the first one's time.
        // Another 0.6 makes 2.1, and it goes.
        game.Driver.Advance(1.5f);
        Assert.True(box.Active);
        game.Driver.Advance(0.6f);
        Assert.False(box.Active);

        // Without autoHideTime here, so it is the change of canvas size that must take the box
        // away.
        box.ShowPromptBox(PromptBoxShowDirection.Up, Vector2.Zero);
        game.Driver.Stage.Resize(1080, 2400); // whatever it spoke of stands elsewhere now
        game.Driver.AdvanceFrames(2);
        Assert.False(box.Active);

        box.ForbidShow = true;
        box.ShowPromptBox(PromptBoxShowDirection.Up, Vector2.Zero);
        Assert.False(box.Active);
    }

    [Fact]
    public void ABoxDoesNotWaitForTheNextOpeningOfItsPage()
    {
        using var game = new FormStage();
        var page = game.Driver.Stage.Root.Add(new Node());
        var box = page.Add(new TextPromptBox("Hello"));
        box.ShowPromptBox(PromptBoxShowDirection.Up, Vector2.Zero);
        // Closing the page must close the box for good. If it were hidden merely along with its
        // parent, it would reappear when the page does.
        page.Active = false;
        page.Active = true;
        Assert.False(box.ActiveInTree);
    }

    [Theory]
    [InlineData(PromptBoxShowDirection.Up, 500, 0)]
    [InlineData(PromptBoxShowDirection.Down, -500, 300)]
    [InlineData(PromptBoxShowDirection.Left, 450, 900)]
    [InlineData(PromptBoxShowDirection.Right, -450, -900)]
    public void ABoxStaysOnTheCanvas(PromptBoxShowDirection direction, float x, float y)
    {
        using var game = new FormStage();
        var box = game.Driver.Stage.Root.Add(new ItemPromptBox());
        box.Init([.. Enumerable.Repeat(new ItemData(TotalItemData.Coin, 5), 3)]);
        box.ShowPromptBox(direction, new(x, y));
        game.Driver.Advance(0.5f);
        var bubble = box.Children[0];
        Vector2 corner = bubble.ToCanvas(bubble.Size / 2), other = bubble.ToCanvas(-bubble.Size / 2);
        // The canvas is 1080 by 1920 with its origin in the middle, so the limits are 540 and 960
        // on either side.
        Assert.True(corner is { X: <= 540, Y: <= 960 } && other is { X: >= -540, Y: >= -960 });
        Assert.False(bubble.Covers(bubble.FromCanvas(new(x, y)))); // what it speaks of stays in sight
    }

    [Fact]
    public void RewardsStandInEvenRows()
    {
        using var game = new FormStage();
        var box = game.Driver.Stage.Root.Add(new ItemPromptBox());
        // Seven rewards stand as 4 and 3, ten as 5 and 5. The same box is filled again each time,
        // so going from 7 to 1 also checks that slots left over are switched off.
        foreach (var (count, columns) in new[] { (7, 4), (1, 1), (10, 5) })
        {
            box.Init([.. Enumerable.Repeat(new ItemData(TotalItemData.Coin, 5), count)]);
            box.ShowPromptBox(PromptBoxShowDirection.Up, Vector2.Zero);
            Assert.Equal((count, columns), (box.Descendants().OfType<ItemSlot>().Count(slot => slot.Active), box.Find<Grid>()!.Columns));
        }
    }
}
