/*
 * Plays the screens of the merge game as a player does, with taps, drags, the back key and passing
 * time, and checks what appears, what it costs and which guide is taught. MergeGame supplies the
 * stage and the helpers: Open shows a board from its saved text, while Run starts a map step that
 * may open screens by itself. Input goes through the driver, so a popup or a guide can stop it as
 * it would stop a finger. Guides that a test needs are first made unseen with ForgetGuides, and
 * counts, reports or a Kill show what was really paid.
 */
using Velmora.Game.Ads;
using Velmora.Game.Merge;
using static Velmora.Game.Merge.GuideTriggerType;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

public class MergeScreenTests
{
    [Fact]
    public void ANewPlayerIsTaughtFromTheFirstBoxToTheGoal()
    {
        using var game = new MergeGame(isStarted: false);
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        game.Press("StartMerge");
        game.Driver.Advance(1);
        game.TapAnywhere();
        Assert.Equal(Guide_TapBox, Teaching);
        game.Press("Supply");
        Assert.Equal((Guide_DragMerge, 9), (Teaching, Boxes));
        // This drag isn't the merge that the guide teaches, so the thing must stay on 3,1.
        game.Drag((3, 1), (4, 1));
        Assert.Equal(10101, Board.At(3, 1)?.PropId);

        MergeAndWait((3, 1), (3, 2), Guide_Web);
        MergeAndWait((3, 2), (3, 3), Guide_KeepMerging);
        game.TapAnywhere();
        Assert.Equal((None, WebLogic.Id), (Teaching, Board.At(3, 4)!.AttachmentId));
        game.Escape();
        Assert.Null(Menu);
        Assert.Null(GameManager.Process.CurrentProcessName);

        // The card of the new thing has to be tapped away before the next guide can come, and 1.5
        // seconds give that guide time to begin.
        void MergeAndWait((int, int) from, (int, int) to, GuideTriggerType next)
        {
            game.Drag(from, to);
            game.TapAnywhere(); // the new thing's card
            game.Driver.Advance(1.5f);
            Assert.Equal(next, Teaching);
        }
    }

    [Fact]
    public void NoFingerPointsAtABoardBelowAPopup()
    {
        using var game = new MergeGame();
        // A single 30101 has no twin, so with ten boxes left a hint towards the supply is due once
        // nothing covers the board.
        game.Open("0#0#30101#0");
        Menu!.Look.Show(nameof(MergeOfferMenu));
        Assert.False(PointsSoon());
        game.Escape();
        Assert.True(PointsSoon());

        // Looks up to 14 times in steps of half a second, so false means seven seconds without a
        // hand. Any stops at the first one seen.
        bool PointsSoon() => Enumerable.Range(0, 14).Any(_ =>
        {
            game.Driver.Advance(0.5f);
            return Menu!.Descendants().OfType<GuideHand>().Any(hand => hand.ActiveInTree);
        });
    }

    [Fact]
    public void LaterGuidesComeWithTheirOccasionAndTheGoalPushesOthersAside()
    {
        using var game = new MergeGame();
        ForgetGuides(Guide_MaxLevel, Guide_BoardFull, Guide_TapMaxReward);
        // With stage 6 recorded, the two 10107 make a first 10108. It throws out two things, but
        // the merge frees only one square, so the board is full again and its guide begins.
        Model.CurrentMaxMergeStage = 6;
        game.Open(FullBoard(10107, 10107, 20104, 20104, 10112));
        game.Drag((0, 0), (0, 1));
        game.TapAnywhere();
        game.Driver.Advance(0.5f);
        Assert.Equal(Guide_BoardFull, Teaching);
        game.Press("Storage");

        // Two 20104 make 20105, the end of its route, and that brings the guide of the highest
        // level.
        game.Drag((0, 2), (0, 3));
        Assert.Equal(Guide_MaxLevel, Teaching);
        // The guide of the chest replaces the one being taught, and the later call for
        // Guide_MaxLevel can't push it aside in turn. A replaced guide isn't marked as complete,
        // hence (true, false) at the end.
        Menu!.Guides.TriggerGuide(Guide_TapMaxReward, Board.At(0, 4));
        Menu.Guides.TriggerGuide(Guide_MaxLevel, Board.At(0, 3));
        game.Tap(0, 4);
        Assert.Equal((None, 1), (Teaching, Model.GetFinalRewardTime));
        Assert.Equal(
            (true, false), (Menu.Guides.CheckGuideIsComplete(Guide_TapMaxReward), Menu.Guides.CheckGuideIsComplete(Guide_MaxLevel)));
    }

    [Fact]
    public void WhileTheWebIsTaughtTheBoardPlaysOn()
    {
        using var game = new MergeGame();
        ForgetGuides(Guide_Web);
        game.Open("0#0#20102#0$0#1#20102#0$0#4#20104#0$3#1#10102#0$3#3#10102#2");
        // A move to a free square leaves the guide standing, and so do two taps that would use up
        // 20104 at other times. Merging the two 20102 ends it, though the web at 3,3 is still
        // there.
        Menu!.Guides.TriggerGuide(Guide_Web);
        game.Drag((0, 0), (1, 0));
        game.Tap(0, 4);
        game.Tap(0, 4); // beside the hole nothing is used
        Assert.Equal(Guide_Web, Teaching);
        game.Drag((1, 0), (0, 1));
        Assert.Equal((None, "0,1:20103 0,4:20104 3,1:10102 3,3:10102/2"), (Teaching, Board.Describe()));
    }

    [Fact]
    public void TheBackKeyClosesADiscoveryAndItsLessonStillFollows()
    {
        using var game = new MergeGame();
        ForgetGuides(Guide_Web);
        game.Open("3#1#10101#0$3#2#10101#0$3#3#10102#2");
        game.Drag((3, 1), (3, 2));
        // Escape takes away only the card of the new 10102, not the board behind it, and the guide
        // for the web at 3,3 follows within a second.
        game.Escape();
        Assert.NotNull(Menu);
        game.Driver.Advance(1);
        Assert.Equal(Guide_Web, Teaching);
    }

    [Fact]
    public void ASpecialFindIsShownAndThenTapped()
    {
        using var game = new MergeGame();
        ForgetGuides(Guide_SpecialItems, Guide_TapSpecialItem);
        game.Open("2#2#20102#0");
        Menu!.Guides.TriggerGuide(Guide_SpecialItems, Board.At(2, 2));
        game.Driver.Advance(1);
        // The first tap only leads from showing the thing to asking for a tap, so 20102 is still
        // on the board. The second uses it, and the claim is reported once.
        game.Tap(2, 2);
        Assert.Equal((Guide_TapSpecialItem, "2,2:20102"), (Teaching, Board.Describe()));
        game.Tap(2, 2);
        Assert.Equal((None, "", 1), (Teaching, Board.Describe(), LevelGame.Reports("Merge_Claim_Coin")));
    }

    [Fact]
    public void TheChestPanelPutsASkinInTheMiddleOfSeven()
    {
        using var game = new MergeGame();
        // The skin, 21001, is the sixth of seven in this list, so it reaches the middle only if
        // the panel rearranges them. The middle is the reward whose X is nearest to 0.
        RewardManager.Instance.AddNeedGetReward(new[]
        {
            1, 2, 3, 4, 7, 21001, 26,
        }.Select(id => new ItemData(TotalItemData.FromInt(id), 1)));
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.MergeChestRewardPanel, false, null);
        game.Driver.Advance(2.5f);
        var middle = RewardManager.Instance.RewardPanel!.Descendants().OfType<FlyReward>().MinBy(reward => MathF.Abs(reward.X))!;
        Assert.Equal(TotalItemType.Item_TileID, middle.RewardType.TotalItemType);
    }

    /// <summary>
    /// The entrance appears at level 12, one level after the hidden case, but the activity can't
    /// start there yet, so a press leads to MergeStartMenu.
    /// </summary>
    [Theory]
    [InlineData(11, false)]
    [InlineData(12, true)]
    public void TheEntranceShowsAPreviewBeforeItUnlocks(int level, bool isShown)
    {
        using var game = new MergeGame(isStarted: false, level);
        var entrance = game.Driver.Stage.Root.Find<MergeEntrance>()!;
        entrance.Refresh();
        Assert.Equal((isShown, false), (entrance.Active, MergeManager.Instance.CheckActivityCanStart()));
        if (!isShown) return;
        game.Driver.Advance(1);
        game.Press(entrance.EntranceBtn);
        Assert.True(Shows<MergeStartMenu>());
    }

    [Fact]
    public void DraggingBeginsAfterFifteenUnitsAndForgives()
    {
        using var game = new MergeGame();
        game.Open("0#0#20101#0$0#2#20101#0$2#0#20102#0$2#2#20102#0$4#0#40101#0$4#2#40101#0");
        var (input, start, prop) = (game.Driver.Stage.Input, PlaceOf(0, 0), Board.At(0, 0)!);
        input.Press(start);
        // Exactly 15 units leave the thing static; the drag begins only beyond that, here at 16.
        Assert.Equal(PropMovementState.Static, MoveTo(start + new Vector2(15, 0)));
        Assert.Equal(PropMovementState.Draging, MoveTo(start + new Vector2(16, 0)));
        Assert.True(Menu!.Board.ViewOf(prop).CanvasPosition.X > start.X, "it follows in the same frame");
        Slide(PlaceOf(0, 1) + new Vector2(70, 0)); // at the edge towards its twin

        input.Press(PlaceOf(2, 0));
        MoveTo(PlaceOf(2, 2));
        Slide(PlaceOf(2, 3)); // overshot a moment ago

        input.Press(PlaceOf(4, 0));
        MoveTo(PlaceOf(4, 2));
        MoveTo(PlaceOf(4, 4) + new Vector2(0, -140));
        game.Driver.Advance(0.3f);
        Slide(PlaceOf(4, 4) + new Vector2(0, -140)); // outside the board, long after
        // The first thing is released 70 units off the middle of 0,1 and still merges at 0,2. The
        // second merges at 2,2 though the finger has just reached 2,3. The third left its twin at
        // 4,2 too long ago, so it lands on 4,4, the square next to the finger.
        Assert.Equal("0,2:20102 2,2:20103 4,2:40101 4,4:40101", Board.Describe());

        // The returned state is that of the thing from 0,0 in the later drags too, so it tells
        // something only about the first.
        PropMovementState MoveTo(Vector2 place)
        {
            input.Move(place);
            game.Driver.AdvanceFrames();
            return prop.MovementState;
        }

        void Slide(Vector2 place)
        {
            MoveTo(place);
            input.Release(place);
            game.Driver.Advance(0.5f);
        }
    }

    [Fact]
    public void ASecondTapUsesAThingAndAFullBoardSaysSo()
    {
        using var game = new MergeGame();
        game.Open(FullBoard(30102, 10112));
        var coins = Owned(TotalItemData.Coin);
        game.Driver.Tap("Supply");
        game.Driver.Advance(0.4f);
        Assert.True(game.Driver.Shows("The board is full!"));
        // The first tap chooses a thing and pays nothing; the second uses it. So 30102 brings 180
        // coins and the chest 500 more, 680 together.
        game.Tap(0, 0);
        Assert.Equal((coins, 10), (Owned(TotalItemData.Coin), Boxes));
        game.Tap(0, 0);
        Assert.Equal(coins + 180, Owned(TotalItemData.Coin));
        game.Tap(0, 1);
        game.Tap(0, 1);
        game.CollectRewards();
        Assert.Equal(coins + 680, GameManager.PlayerData.GetCurItemNum(TotalItemData.Coin));
    }

    [Fact]
    public void BubblesAreBoughtPoppedAndWatchedFor()
    {
        using var game = new MergeGame();
        game.Driver.FillAdverts();
        GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 20);
        var coins = Owned(TotalItemData.Coin);
        // Each bubble goes its own way: 10104 is bought for 20 coins, 10105 is popped and leaves
        // 20101, and 10106 is freed by an advert. The final coins - 20 shows that only the first
        // cost anything.
        game.Open("2#0#10104#1$2#2#10105#1$2#4#10106#1");
        game.Tap(2, 0);
        game.Press("BuyBubble");
        var before = Belongings.Read();
        game.Press("ConfirmBuy");
        Assert.True(before.MayBecome(Belongings.Read()));
        game.Tap(2, 2);
        game.Press("Pop");
        game.Press("ConfirmPop");
        game.Tap(2, 4);
        game.Driver.Tap("BubbleAdvert");
        game.Driver.WatchAdvert();
        Assert.Equal(("2,0:10104 2,2:20101 2,4:10106", coins - 20), (Board.Describe(), Owned(TotalItemData.Coin)));
        Assert.Equal(1, Model.ShowAdsGetBubbleTime);
        Assert.Equal((1, 1), (LevelGame.Reports("Merge_Spend_Coin_For_Pop"), LevelGame.Reports("Merge_Watch_Pop_Ads")));
    }

    [Fact]
    public void ABubbleThatIsTooDearLeadsToTheShopAndBackToTheQuestion()
    {
        using var game = new MergeGame();
        // Leaves 19 coins for a bubble that costs 20. The question must still be open below the
        // shop, so one more coin and a second press on the same button finish the purchase with 0
        // coins.
        GameManager.PlayerData.UseItem(TotalItemData.Coin, Owned(TotalItemData.Coin) - 19);
        game.Open("2#2#10104#1");
        game.Tap(2, 2);
        game.Press("BuyBubble");
        game.Press("ConfirmBuy");
        Assert.Equal((true, 1), (GameManager.UI.HasUIForm("ShopMenuManager"), LevelGame.Reports("Coin_Not_Enough")));
        game.Escape();
        Assert.Equal(("2,2:10104/1", 19), (Board.Describe(), Owned(TotalItemData.Coin)));
        GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 1);
        game.Press("ConfirmBuy");
        Assert.Equal(("2,2:10104", 0, false), (Board.Describe(), Owned(TotalItemData.Coin), Shows<MergeConfirmMenu>()));
    }

    [Fact]
    public void MoreBoxesComeFromOffersInTheirOrderAndFromAnAdvert()
    {
        using var game = new MergeGame();
        game.Driver.FillAdverts();
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        game.Open(null);
        game.Press("GetMore");
        game.Driver.Tap("MergeGetBox");
        game.Driver.WatchAdvert();
        game.CollectRewards();
        game.Driver.Advance(1);
        Assert.Equal(3, Boxes);

        game.Press("Sale");
        // Offer 2 is tapped too early and must give nothing; then 1 and 2 are taken in turn.
        // Together they bring two boxes, 3 + 2 = 5, and the chain stands at 3.
        foreach (var offer in new[] { 2, 1, 2 })
        {
            var place = game.Driver.Find($"Offer{offer}").Find<CandyButton>()!.CanvasPosition;
            game.Driver.Tap(place);
            game.Driver.Advance(1.5f);
            // No Buy button may lie under the finger after the tap, or a second tap could pay for
            // something.
            Assert.DoesNotContain(game.Driver.Stage.Input.HitTest(place)!.SelfAndAncestors(), node => node.Name == "Buy");
        }
        Assert.Equal((5, 3), (Boxes, Model.CurMergeOfferLevel));
        var before = Belongings.Read();
        ShopGame.Buy(game.Driver, game.Driver.Find("Offer3").Find<CandyButton>()!);
        Assert.True(before.MayBecome(Belongings.Read()));
        game.Driver.Advance(2);
        // The bought offer adds 20 boxes, 5 + 20 = 25, and counts as the third claim after the two
        // that were tapped.
        Assert.Equal((25, 4), (Boxes, Model.CurMergeOfferLevel));
        Assert.True(game.Driver.Find("Offer6").ActiveInTree);
        Assert.Equal((1, 3), (LevelGame.Reports("Merge_Watch_Ads_Get_Box"), LevelGame.Reports("Merge_Endless_Treasure_Claim")));
    }

    [Theory]
    [InlineData("GiveUpBoard")]
    [InlineData("Close")]
    public void TheEndClosesTheBoardAndPaysItsWorthOnceEvenIfTheGameIsKilled(string wayOut)
    {
        using var game = new MergeGame();
        MergeManager.PlayerData.AddStorePropId(20103);
        game.Open("0#0#20105#0$0#1#40104#0$0#2#30101#2");
        // The coins come from 20105 on the board, 50, and 20103 in the storage, 5, while 40104
        // gives the 10 stars. The webbed 30101 adds nothing.
        var expected = (Owned(TotalItemData.Coin) + 55, Owned(TotalItemData.Star) + 10);
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        game.Escape();
        game.Press("KeepMerging");
        game.Escape();
        game.Escape();
        Assert.True(Shows<MergeGiveUpMenu>());
        game.Press(wayOut);
        Assert.True(Shows<MergeEndMenu>() && Menu == null);
        // The end is asked for here by hand, and the game is killed before the list is claimed.
        // The worth must still arrive exactly once, and the next period, 59, must be running.
        MergeManager.Instance.EndActivity();

        game.Kill();
        Assert.Equal(expected, (Owned(TotalItemData.Coin), Owned(TotalItemData.Star)));
        Assert.Equal(59, MergeManager.Instance.Activity!.PeriodId);
    }

    [Fact]
    public void AnEndBehindAnotherPopupIsToldOnceThatIsClosed()
    {
        using var game = new MergeGame();
        game.Driver.Advance(1);
        // The notice may not cover this panel, but it isn't lost either: closing the panel brings
        // it up.
        GameManager.UI.ShowUIForm("GameSettingPanel");
        game.Driver.Advance(1);
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        game.Driver.Advance(2);
        Assert.False(Shows<MergeEndMenu>());
        game.Escape();
        Assert.True(Shows<MergeEndMenu>());
    }

    [Fact]
    public void ASettledBoardCantBeEnteredAgainWhenItsListIsShownAnew()
    {
        using var game = new MergeGame();
        // Five 30103 are listed together as 1.25h, a quarter of an hour each.
        game.Open(string.Join('$', Enumerable.Range(0, 5).Select(row => $"{row}#0#30103#0")));
        MergeManager.Instance.EndActivity();
        game.Driver.Advance(1);
        Assert.True(game.Driver.Shows("1.25h"));
        // The refresh shows the list anew. The board is settled by then, so no last chance to play
        // may be offered again, and the claim leaves nothing to settle.
        GameManager.UI.RefreshUIByFirebaseLogin();
        game.Driver.Advance(1);
        Assert.False(game.Driver.Shows("Last chance"));
        game.Press("ClaimBoard");
        Assert.Empty(new Settlement(Activity).Rewards);
    }

    /// <summary>
    /// The announcement goes away by its button, by the back key, or by a kill that is followed by
    /// the entrance or by a return from a level. Each way must lead to the rules first and then to
    /// the first guide of the theme.
    /// </summary>
    [Theory]
    [InlineData(MergeTheme.StPatricks, "Escape", Guide_TapBox)]
    [InlineData(MergeTheme.Cinderella, "Close", Guide_TapBox)]
    [InlineData(MergeTheme.DigTreasure, "Close", Guide_DigDialog1)]
    [InlineData(MergeTheme.Halloween, "Kill", Guide_TapBox)]
    [InlineData(MergeTheme.Christmas, "Levels", Guide_TapBox)]
    public void HoweverTheAnnouncementIsClosedItLeadsToRulesBoardAndFirstGuide(MergeTheme theme, string way, GuideTriggerType first)
    {
        using var game = new MergeGame(isStarted: false, theme: theme);
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        game.Press("Rules");
        game.Driver.Advance(1);
        game.TapAnywhere();
        if (way == "Close") game.Press("Close");
        else if (way == "Escape") game.Escape();
        else
        {
            game.Kill();
            game.Driver.PassMapSteps();
            if (way == "Kill") game.Press(game.Driver.Stage.Root.Find<MergeEntrance>()!.EntranceBtn);
            else ReturnWithManyBoxes();
        }
        game.Driver.Advance(1);
        Assert.True(Screen != null && GameManager.UI.HasUIForm(Screen.Look.NameOf(nameof(MergeHowToPlayMenu))));
        game.TapAnywhere();
        Assert.Equal(first, Teaching);
        game.Escape();
        Assert.Null(GameManager.Process.CurrentProcessName);
        game.Press(game.Driver.Stage.Root.Find<MergeEntrance>()!.EntranceBtn);
        // On the second visit the board itself is in front and no guide runs, although the first
        // guide was left with Escape.
        Assert.Equal((Screen, None), (Sight.Front, Teaching));

        void ReturnWithManyBoxes()
        {
            // Ten boxes and 20 more reach the 30 at which the board opens by itself after a level.
            MergeManager.PlayerData.AddMergeEnergyBoxNum(20);
            MapTrials.ComeFromLevel();
            game.Run(ProcessType.ActivityAfterStartProcess, MergeManager.Instance.ActivityAfterStartProcess);
        }
    }

    /// <summary>
    /// Ten boxes are still unspent, so leaving the last chance leads to a question. Escape doesn't
    /// answer it and the step keeps running; only GiveUpBoard moves on to the list, and the step
    /// ends once the rewards are collected.
    /// </summary>
    [Fact]
    public void TheBackKeyLeadsThroughTheEndStep()
    {
        using var game = new MergeGame();
        Model.SavedPropDistributedMap = "0#0#20105#0";
        game.Driver.Advance(1);
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        game.Run(ProcessType.ActivityEndProcess, MergeManager.Instance.ActivityEndProcess);
        game.Escape(); // the notice
        game.Escape(); // the last chance
        game.Escape(); // never gives the boxes up
        Assert.Equal(nameof(ProcessType.ShowMergeEndProcess), GameManager.Process.CurrentProcessName);
        game.Press("GiveUpBoard");
        game.Escape(); // the list
        game.CollectRewards();
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    [Fact]
    public void TheBackKeyOnTheBoardOfALastChanceLeadsOnToTheList()
    {
        using var game = new MergeGame();
        Model.SavedPropDistributedMap = "0#0#20105#0";
        // Without boxes there is nothing to give up, so leaving the board leads straight to the
        // list, with no question between.
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        game.Run(ProcessType.ActivityEndProcess, MergeManager.Instance.ActivityEndProcess);
        game.Press("LastChance");
        game.Escape();
        Assert.True(Shows<MergeEndMenu>() && Menu == null);
        Assert.Equal(nameof(ProcessType.ShowMergeEndProcess), GameManager.Process.CurrentProcessName);
    }

    /// <summary>
    /// A board with something to pay, here 20105, holds the next step back until the list is
    /// claimed. An empty board has nothing to list, so the next step runs right after GiveUpBoard.
    /// </summary>
    [Theory]
    [InlineData("0#0#20105#0#")]
    [InlineData("")]
    public void TheMapsNextStepWaitsForAnEndOnABoardThatOpenedByItself(string saved)
    {
        using var game = new MergeGame();
        var (activity, hasGoneOn) = (MergeManager.Instance.Activity!, false);
        Model.SavedPropDistributedMap = saved;
        MergeManager.PlayerData.AddMergeEnergyBoxNum(20);
        MapTrials.ComeFromLevel();
        game.Run(ProcessType.ActivityAfterStartProcess, MergeManager.Instance.ActivityAfterStartProcess);
        GameManager.Process.Register("Next", 0, () => hasGoneOn = true);
        game.Driver.Stage.Clock.Skip(activity.EndTime - game.Driver.Stage.Clock.Now);
        game.Escape(); // to the last chance
        game.Escape(); // to the question
        game.Press("GiveUpBoard");
        if (saved != "")
        {
            Assert.False(hasGoneOn);
            game.Press("ClaimBoard");
            game.CollectRewards();
        }
        Assert.True(hasGoneOn);
    }

    [Fact]
    public void TheCoinOfAPoppedBubbleIsChosenInItsPlace()
    {
        using var game = new MergeGame();
        game.Open("2#2#10102#1#");
        game.Tap(2, 2);
        game.Press("Pop");
        game.Press("ConfirmPop");
        // Using a thing normally takes two taps, one to choose it and one to use it. One is enough
        // here, because the coin takes over the choice from the popped bubble.
        game.Tap(2, 2);
        Assert.Empty(Board.Grid.Props);
    }

    [Fact]
    public void ABoardThatOpenedByItselfInVainRestsForTwoLevels()
    {
        using var game = new MergeGame();
        Model.SavedPropDistributedMap = "";
        MapTrials.ComeFromLevel();
        // 19 more boxes make 29, one short of the 30 that open the board. From 30 on it opens,
        // stays shut for the next two returns and opens again on the fourth call.
        MergeManager.PlayerData.AddMergeEnergyBoxNum(19);
        Assert.False(Opens());
        MergeManager.PlayerData.AddMergeEnergyBoxNum(1);
        Assert.Equal([true, false, false, true], [Opens(), Opens(), Opens(), Opens()]);

        // True needs both a board that opened and a map step that ended after Escape, so a step
        // left hanging fails the test as well.
        bool Opens()
        {
            game.Run(ProcessType.ActivityAfterStartProcess, MergeManager.Instance.ActivityAfterStartProcess);
            if (Menu == null) return false;
            game.Escape();
            return GameManager.Process.CurrentProcessName == null;
        }
    }
}
