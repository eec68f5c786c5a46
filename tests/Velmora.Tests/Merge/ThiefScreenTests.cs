/*
 * Plays the thief's square on its real screen: the lessons, the battle, power cuts, offers and the
 * ways out at the end of a period. A test opens a board from saved text, acts through taps, drags,
 * buttons or the back key, and moves time on by hand, since flights, cards and popups take time
 * before the next step can be checked. Board, Screen and Teaching show the current game, while
 * ThiefBattle keeps stage and damage outside the screen. Several tests run inside
 * GameManager.Process, where the current process must last until the final popup has closed.
 */
using Velmora.Game.Activities;
using Velmora.Game.Ads;
using Velmora.Game.Merge;
using static Velmora.Game.Merge.GuideTriggerType;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

public class ThiefScreenTests
{
    /// <summary>
    /// Three 10104 in the first columns of row 5. Thrown together they defeat the thief of the
    /// first stage.
    /// </summary>
    const string Bouquets = "5#0#10104#0$5#1#10104#0$5#2#10104#0";

    [Fact]
    public void BrunoAndJasperTeachTheSquare()
    {
        using var game = new MergeGame(isStarted: false, theme: MergeTheme.LoveGiftBattle);
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        game.Press("StartMerge");
        game.Driver.Advance(1);
        game.TapAnywhere();
        // The key must do nothing here, for the dialogs that follow need the board to be still
        // open.
        game.Escape(); // Jasper is on his way: no button answers either
        game.Driver.Advance(1.5f);
        Hear(Guide_DateMerge1, Guide_DateMerge2, Guide_DateMerge3);
        game.Press("Supply");
        game.Drag((3, 2), (3, 3));
        Hear(Guide_DateMerge5);

        // Two 10103 side by side are merged by the next drag into the 10104 at (4, 5), which sets
        // off the lesson about the highest bouquet.
        foreach (var col in new[] { 4, 5 }) Board.GenerateProp(10103, Board.Grid.GetSquare(4, col)!);
        game.Drag((4, 4), (4, 5));
        Hear(Guide_MaxLevelBouquet);
        game.Tap(4, 5);
        game.Driver.Advance(2);
        // The tap throws the bouquet, which ends the lesson and drops an 80101 on (2, 0).
        Assert.Equal((None, 80101), (Teaching, Board.At(2, 0)?.PropId));
        game.Escape();
        Assert.Null(GameManager.Process.CurrentProcessName);

        // Taps through a run of dialogs in the given order. The tap goes to one fixed place, and
        // the mask is looked at five frames later, when a fade between two lines would show. After
        // the last line the mask may fade, so it isn't checked there.
        void Hear(params GuideTriggerType[] dialogs)
        {
            foreach (var dialog in dialogs)
            {
                Assert.Equal(dialog, Teaching);
                game.Driver.Tap(new Vector2(0, -300));
                game.Driver.AdvanceFrames(5);
                if (dialog != dialogs[^1]) Assert.Equal(1, Screen!.Guides.Find<HoleMask>()!.Alpha); // it stays dark between two lines
                game.Driver.Advance(1);
            }
        }
    }

    [Fact]
    public void JasperIsThereAtEveryLaterVisit()
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        // The array serves as a counter: two visits, so that the second opening is tested as well
        // as the first.
        foreach (var _ in new int[2])
        {
            game.Open(Bouquets);
            Assert.True(Screen!.Find<ThiefFigure>()!.ActiveInTree);
            game.Escape();
        }
    }

    [Theory]
    [InlineData(0.1f)] // in the air
    [InlineData(1.3f)] // between two drops
    [InlineData(5)] // at the gift's card
    public void WhatABouquetEarnedComesOnceAfterAPowerCut(float seconds)
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        game.Open(Bouquets);
        // The bouquets are tapped on the board and not through the screen, so nothing waits for an
        // animation. The list is copied first because a tap takes props off the grid.
        foreach (var bouquet in Board.Grid.Props.ToList()) Board.Tap(bouquet);
        game.Driver.Advance(seconds);
        game.Kill();
        game.Driver.PassMapSteps();
        // The first opening delivers what was still owed, and the second proves that it isn't
        // delivered again: six 80101, one 90101, stage 2 and no damage carried over.
        for (var opening = 0; opening < 2; opening++)
        {
            game.Open(Model.SavedPropDistributedMap);
            Assert.Equal((6, 1, 2, 0), (Count(80101), Count(90101), ThiefBattle.CurStage, ThiefBattle.Damage));
            game.Escape();
        }
    }

    [Fact]
    public void JasperIsBeatenSevenTimesAndLeavingLeadsToTheRewards()
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        game.Open("5#6#20105#0$5#5#10102#0");
        for (var stage = 1; stage <= ThiefBattle.Stages; stage++)
        {
            while (!new ThiefBattle(Board.Tables).IsThiefDefeated) ThrowAnother();
            game.Driver.Advance(5.5f);
            // With the gift's card up the stage still has its old number, and even the seventh win
            // doesn't complete the activity yet. The tap that follows lets the game move on.
            Assert.Equal((stage, false), (ThiefBattle.CurStage, Activity.IsComplete));
            game.TapAnywhere();
        }
        game.Driver.Advance(0.5f);
        // Completion takes away the supply boxes and the 10102 that lay on the board from the
        // start.
        Assert.Equal((true, 0, 0), (Shows<MergeEndMenu_Success>(), Boxes, Count(10102)));
        game.Escape();
        // Without the key the game no longer knows that the end menu was shown; the next press of
        // the back key must still lead to the choice to give up.
        GameManager.DataNode.RemoveNode(MergeEndMenu_LoveGiftBattle.ShownKey); // as after a restart
        game.Escape();
        game.Press("GiveUpBoard");
        Assert.Equal((true, null), (Shows<MergeReservedRewardMenu>(), Screen));

        void ThrowAnother()
        {
            // A drop may have landed on this square since the last throw. It is released first, so
            // that the new bouquet has its place.
            var square = Board.Grid.GetSquare(5, 0)!;
            if (square.FilledProp != null) Board.ReleaseProp(square.FilledProp);
            Board.Tap(Board.GenerateProp(10104, square)!);
            game.Driver.AdvanceFrames(3);
        }
    }

    [Theory]
    [InlineData("3#3#90107#0", true)]
    [InlineData("", false)]
    public void OnAWonSquareAFingerPointsAtTheLastGiftButNotAtTheSupply(string board, bool isPointing)
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        ThiefBattle.BeginStage(ThiefBattle.Stages + 1);
        // Takes away as many boxes as there are, so that no supply is left to point at.
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(Boxes);
        game.Open(board);
        // Nothing runs until Any below asks for it. It then plays up to six seconds in steps of
        // 0.1 and stops at the first finger seen; a second reading of the sequence would play the
        // game further.
        var fingers = Enumerable.Range(0, 60).SelectMany(_ =>
        {
            game.Driver.Advance(0.1f);
            return Screen!.Descendants().OfType<GuideHand>().Where(finger => finger.ActiveInTree);
        });
        Assert.Equal(isPointing, fingers.Any());
    }

    [Theory]
    [InlineData(true, 0, 1)] // the list
    [InlineData(false, 0, 2)] // Jasper keeps the rest, the list
    [InlineData(false, 5, 4)] // the last chance and giving up before them
    public void TheBackKeyLeadsThroughTheEndStep(bool isWon, int boxes, int popups)
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        Model.SavedPropDistributedMap = "0#0#20105#0";
        // Leaves exactly the wanted number of boxes, whatever the game started with.
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(Boxes - boxes);
        game.Driver.Advance(1);
        if (isWon) ThiefBattle.BeginStage(ThiefBattle.Stages + 1);
        else game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        game.Run(ProcessType.ActivityEndProcess, MergeManager.Instance.ActivityEndProcess);
        for (var left = popups; left > 0; left--)
        {
            // Counting down fixes the order from the end: the list is last and the fail notice
            // just before it. With five boxes the steps 4 and 3 are neither of them, and a won
            // battle starts at 1 and so never sees the notice.
            Assert.Equal((left == 2, left == 1), (Shows<MergeEndMenu_Fail>(), Shows<MergeReservedRewardMenu>()));
            Assert.Equal(nameof(ProcessType.ShowMergeEndProcess), GameManager.Process.CurrentProcessName);
            if (Shows<MergeGiveUpMenu>()) game.Press("GiveUpBoard"); // the one thing that the key never does
            else game.Escape();
        }
        game.CollectRewards();
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    [Fact]
    public void WhoGivesUpLeavesTheSquareBeforeTheyReadWhatBecomesOfIt()
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        Model.SavedPropDistributedMap = "0#0#20105#0";
        MapSteps.QueueNext(ProcessType.AutoShowMergeProcess, () => MapSteps.Show(ProcessType.AutoShowMergeProcess, Activity.Look.BoardName));
        var isNextStepDue = false;
        // This step waits in line behind the board's own. Its flag tells when the board's step
        // lets the queue go on, which must not happen before the rewards are collected.
        GameManager.Process.Register(ProcessType.ShowPkGame, -1, () => isNextStepDue = true);
        GameManager.Process.ExecuteProcess();
        game.Driver.Advance(1);
        // The period runs out while the board is open, so the back key meets the end of the
        // activity from inside the square.
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        while (!Shows<MergeGiveUpMenu>()) game.Escape();
        game.Press("GiveUpBoard");
        // The screen is already gone while the notice is up.
        Assert.Equal((true, null), (Shows<MergeEndMenu_Fail>(), Screen));
        game.Press("EndNoticeOk");
        Assert.Equal((true, false), (Shows<MergeReservedRewardMenu>(), isNextStepDue));
        game.Press("ClaimBoard");
        game.CollectRewards();
        game.Driver.Advance(0.1f);
        Assert.True(isNextStepDue);
    }

    [Fact]
    public void TheFirstBalloonAndTheFirstGiftAreTaught()
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        // Makes these two lessons due again in a game that otherwise counts as taught.
        ForgetGuides(Guide_MergeBalloon, Guide_TapMaxReward);
        game.Open("0#3#50101#0$5#0#50101#0$5#3#20102#0$5#4#20102#0");
        Board.GenerateProp(50101, Board.Grid.GetSquare(0, 0)!, Arrival.Dropped);
        game.Driver.Advance(2);
        game.Drag((5, 3), (5, 4));
        // Another merge is allowed during the balloon's lesson: two 20102 become a 20103 and the
        // lesson stays.
        Assert.Equal((Guide_MergeBalloon, 20103), (Teaching, Board.At(5, 4)?.PropId));
        game.Drag((0, 0), (2, 0));
        Assert.True(Screen!.Guides.LetsTap(PlaceOf(2, 0))); // the light follows it
        // The moved balloon meets its twin at (0, 3). The two become the one 50102 counted at the
        // end, while the 50101 at (5, 0) stays.
        game.Drag((2, 0), (0, 3));

        Board.GenerateProp(90101, Board.Grid.GetSquare(2, 2)!, Arrival.Presented);
        game.Driver.Advance(3);
        Assert.Equal(Guide_TapMaxReward, Teaching);
        game.Tap(2, 2);
        // The tap ends the lesson and leaves the gift on its square with four things inside.
        Assert.Equal((None, 1, 4), (Teaching, Count(50102), ((GiftProp)Board.At(2, 2)!).Contents.Count));
    }

    [Fact]
    public void TheOffersCarryNoNumberAndAnAdvertPaysOneBox()
    {
        using var game = new MergeGame(theme: MergeTheme.LoveGiftBattle);
        // These ten are all the boxes there are, so the single box at the end can only be the
        // advert's.
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        game.Driver.FillAdverts();
        game.Open("");
        game.Driver.Advance(1);
        Assert.Single(game.Driver.Find("Sale").Descendants().OfType<Badge>(), badge => badge.Active);
        game.Press("GetMore");
        game.Driver.Tap(Sight.Front!.Find<AdvertButton>()!);
        game.Driver.WatchAdvert();
        game.CollectRewards();
        Assert.Equal(1, Boxes);
    }

    static int Count(int propId) => Board.Grid.Props.Count(prop => prop.PropId == propId);
}
