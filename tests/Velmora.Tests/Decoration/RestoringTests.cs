/*
 * Plays the restoring of areas through the user interface: stars are spent on objects, the story
 * is told, a finished area pays its chest, and the chapter list leads on to other areas. The tests
 * open a panel, tap buttons by name and advance the game's time, then compare panels, player data
 * and scene. Waiting times are part of what is checked, since many taps count only before or after
 * an animation. JumpTo sets the area and how many of its objects are restored.
 */
using Velmora.Game.Decoration;

namespace Velmora.Tests;

public sealed class RestoringTests : StoryGame
{
    [Fact]
    public void ANewPlayerHearsTheStoryRestoresTwoThingsAndRunsOutOfStars()
    {
        var panel = Open<DecorationOperationPanel>();
        // Prices appear only after the story was heard, so Listen has to come before the first tap
        // on an object.
        Assert.Empty(PriceButtons);
        Assert.Equal(4, Listen().Count);
        Driver.Advance(1);
        Assert.True(GameManager.UI.HasUIForm("FingerGuideMenu"));
        Tap("Unlock1");
        Assert.Equal(3, Listen().Count);
        Assert.Equal(["Unlock2", "Unlock3", "Unlock4"], PriceButtons);

        Tap("Unlock3");
        // Taps are ignored while an object is being restored, so the next one has to wait.
        Driver.AdvanceUntil(() => !panel.InAnim);
        // This tap fails for want of a star and opens the notice. The two restored objects are
        // therefore 1 and 3.
        Tap("Unlock2");
        Assert.Contains("1", ((RichText)Driver.Find("Info")).Text);
        Assert.Equal((0, 2), (Player.StarNum, Player.OperatingAreaFinishDecorationCount));
    }

    [Fact]
    public void ARemarkIsMadeAboutWhatWasRestoredAndTheDialogueWaitsForItOrForATap()
    {
        JumpTo(3, restored: 3);
        Player.AddItemNum(TotalItemData.Star, 9);
        var remark = Open<DecorationOperationPanel>().Find<DecorationBGDialogBubble>()!;
        Tap("Unlock4", 0);
        Driver.AdvanceUntil(() => remark.Active);
        // Positions count from 0, so 3 is the object behind Unlock4.
        Assert.Equal(Model.GetTargetDecorationItem(3, 3)!.PlayDialogueTerm, remark.Term);
        Driver.Advance(2.3f);
        Assert.False(IsOpen<StoryPanel>());

        // The dialogue was still held back after 2.3 seconds; a tap anywhere ends the remark early
        // and lets it start.
        Driver.Tap(Vector2.Zero);
        Driver.Advance(2);
        Assert.True(IsOpen<StoryPanel>());
        Assert.Equal((1.2f, Vector2.Zero), (Scene.Parent!.Scale, Scene.Parent.Position));
    }

    [Fact]
    public void StarAndObjectAreSavedAtTheTapAndMeanwhileNothingElseIsTaken()
    {
        JumpTo(1, restored: 1);
        Open<DecorationOperationPanel>();
        Tap("Unlock2", 0.2f);
        // After 0.2 seconds the object is already saved as restored, though the scene doesn't show
        // it yet. Quitting in the middle of the flight thus loses neither the star nor the object.
        Assert.Equal(1, Model.GetLocalModel().decorateIDTypeDic[102]);
        Assert.False(Scene.Objects[1].IsRestored);
        Tap("Unlock3", 0.1f);
        Driver.Escape();
        Driver.Advance(0.1f);
        // The jump leaves two stars and Unlock2 costs one. A second star gone would mean that the
        // tap on Unlock3 was taken as well.
        Assert.Equal(1, Player.StarNum);
        Assert.True(IsOpen<DecorationOperationPanel>());
    }

    [Fact]
    public void WhatCostsNothingIsRestoredWithoutAFlight()
    {
        var items = GameManager.DataTable.Get<DTDecorateItem>().decorateItem;
        // The new row has no price. It replaces the one in the loaded table before the panel is
        // opened and reads it.
        items[1] = new() { ID = 102, Belong = 1, UnlockIcon = "ferris-wheel" };
        JumpTo(1, restored: 1);
        var panel = Open<DecorationOperationPanel>();
        Tap("Unlock2", 1.5f);
        Assert.Equal((2, true, false), (Player.StarNum, Scene.Objects[1].IsRestored, panel.InAnim));
    }

    /// <summary>
    /// The fill isn't proportional: 3 of 8 gives 192, where the full 699 would make it 262. Only
    /// numbers above the finished count are shown.
    /// </summary>
    [Theory]
    [InlineData(0, 8, 0, "1 2 3 4 5 6 7 8")]
    [InlineData(3, 8, 192, "4 5 6 7 8")]
    [InlineData(8, 8, 699, "")]
    [InlineData(10, 11, 675, "11")]
    public void TheSliderFillsAndKeepsTheNumbersThatWait(int finished, int total, float fill, string numbers)
    {
        var slider = new DecorationOperationSlider();
        slider.SetSliderValue(finished, total);
        Assert.Equal((fill, numbers), (slider.FillWidth, string.Join(' ', slider.ShownNumbers)));
    }

    [Fact]
    public void ClosingTheScreenEndsASkippedGuideAndTheIdleFingerComesOnlyAfterIt()
    {
        // The opening story is marked as heard, so the panel goes straight to the guide. The idle
        // finger must stay away while that is open, even after 7 seconds.
        Player.RecordShowStoryData(1, 0);
        Open<DecorationOperationPanel>(seconds: 7);
        Assert.False(Driver.Stage.Root.Find("IdleHand")!.Active);
        GameManager.UI.HideUIForm("FingerGuideMenu");
        Tap("closeBtn");
        // The guide was hidden without being followed. Closing the panel must still end its
        // process, or it would hold up whatever is queued next.
        Assert.Equal(0, GameManager.Process.Count);

        JumpTo(1, restored: 1);
        Open<DecorationOperationPanel>(seconds: 5.5f);
        var finger = Driver.Find("IdleHand");
        // Any touch hides the idle finger, even one that hits no object.
        Driver.Tap(new Vector2(0, 560));
        Driver.Advance(0.1f);
        Assert.False(finger.Active);
    }

    [Fact]
    public void EscapeContinuesTheCompletionWhichPaysOnceAndThenTheNextChapterOpens()
    {
        JumpTo(1, restored: 7);
        var (coins, undos) = (Player.CoinNum, Player.GetItemNum(TotalItemData.Prop_Back));
        Open<DecorationOperationPanel>();
        Tap("Unlock8");
        Listen();
        Driver.AdvanceUntil(IsOpen<DecorationAreaCompleteMenu>);
        Driver.Advance(0.6f);
        // The rating can be changed until the player goes on: the later tap counts, so 2 is what
        // the analytics event reports.
        Tap("Star4");
        Tap("Star2");
        Driver.Escape();
        TakeChest();
        Assert.False(GameManager.UI.HasUIForm(nameof(DecorationOperationPanel)));
        Assert.Equal((coins + 500, undos + 1), (Player.CoinNum, Player.GetItemNum(TotalItemData.Prop_Back)));
        Assert.Equal(2, ((LocalAnalytics)Outside.Analytics).Events.Single(one => one.Name == "Decoration_Complete_1")["StarNum"]);

        // The list opens on the old chapter and moves on by itself between 2.6 and 2.9 seconds. It
        // can't be closed until that is done, and the coins are compared again to show that the
        // chest isn't paid a second time.
        var list = Open<DecorationViewPanel>(seconds: 2.6f);
        var close = list.Find("closeBtn")!;
        Assert.Equal(1, Player.DecorationAreaID);
        Driver.Advance(0.3f);
        Assert.Equal((2, false), (Player.DecorationAreaID, close.Active));
        Driver.Advance(1);
        Assert.True(close.Active);
        Assert.Equal(coins + 500, Player.CoinNum);
    }

    [Fact]
    public void TheChapterListSendsThePlayerToAChestThatWasNotTaken()
    {
        // All 8 objects are restored but the chest is still there, so the list opens the
        // completion menu and doesn't move on to chapter 2.
        JumpTo(1, restored: 8);
        Open<DecorationViewPanel>(seconds: 5);
        Assert.True(IsOpen<DecorationAreaCompleteMenu>());
        Assert.Equal((1, -1), (Player.DecorationAreaID, Model.GetTryToOverrideDecorationAreaID()));
    }

    [Fact]
    public void AMissingAreaIsFetchedAgainAfterAFailureAndTheFirstStandsInUntilThen()
    {
        ((LocalDownloads)Outside.Downloads).Speed = 1 << 20;
        StoryShortcut.JumpTo(5);
        Open<DecorationViewPanel>();
        // Area 5 isn't on the device yet, so the scene shows area 1 in its place.
        Assert.Equal(1, Scene.AreaId);
        TapIn("Chapter5", "ChapterButton");
        Driver.Escape();
        Driver.Advance(0.1f);
        Open<DecorationViewPanel>(seconds: 0.1f);
        // The panel was closed and opened again, and the progress bar is still there: the download
        // doesn't depend on the panel.
        Assert.True(Driver.Find("Chapter5").Find<ProgressBar>()!.ActiveInTree);
        var network = (LocalNetwork)Outside.Network;
        network.IsReachable = false;
        Driver.AdvanceUntil(() => GameManager.UI.HasUIForm("ConnectionLostPanel"), 90);
        Driver.Advance(0.5f);
        // The network has to be back before Play_Btn is tapped, because that tap starts the next
        // attempt.
        network.IsReachable = true;
        Tap("Play_Btn");
        Driver.AdvanceUntil(() => Scene.AreaId == 5);
        Driver.Advance(0.2f);
        TapIn("Chapter5", "ChapterButton", 1);
        Assert.True(IsOpen<StoryPanel>());
    }

    [Fact]
    public void AFinishedPlaceIsVisitedAndLeftAgain()
    {
        JumpTo(2);
        Open<DecorationViewPanel>();
        ((ScrollArea)Driver.Find("Chapter2").Parent!.Parent!).VerticalPosition = 0;
        // The list was scrolled to one end so that Chapter1 can be hit; it gets a moment to settle
        // before the tap.
        Driver.Advance(0.1f);
        TapIn("Chapter1", "ChapterButton", wait: 0);
        // Stops as soon as the visit has begun, so that the Escape after it falls into the
        // transition. It must be ignored: the visit still arrives at area 1.
        Driver.AdvanceUntil(() => Model.TempDecoratingOperatingAreaID > 0);
        Driver.Escape(); // on the way there
        Driver.Advance(0.6f);
        Assert.Equal((1, true), (Scene.AreaId, IsOpen<DecorationViewFinishedAreaPanel>()));
        // Now that the place is reached, Escape does count: it leads back to the list and to the
        // player's own area.
        Driver.Escape();
        Driver.Advance(0.3f);
        Assert.Equal((2, true), (Scene.AreaId, IsOpen<DecorationViewPanel>()));
    }
}
