/*
 * Tests the rules of the merge game on MergeComponent and MergeManager without a screen. A typical
 * test writes a board as text with Open, makes a move with Drop, Tap or OpenBox, and compares
 * Describe, the saved text or the player's counts. Time and network are changed through
 * Stage.Current and Outside, so endings and lost connections need no waiting. A new MergeComponent
 * in the middle of a test stands for reopening the board, since it reads the saved text again.
 */
using Velmora.Game.Merge;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

public sealed class MergeRulesTests : IDisposable
{
    readonly MergeRulesGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void APeriodBeginsWithTenBoxesAndWinsBringMore()
    {
        // Seven boxes are left when the period starts again, and the count becomes 10, not 17. The
        // wins then bring 3 and, with a first argument of 2, only 1 more: 10 + 3 + 1 = 14.
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(3);
        MergeManager.Instance.StartActivity();
        Assert.Equal((58, 10), (Activity.PeriodId, Boxes));
        MergeManager.Instance.OnLevelWin(0, 0);
        Assert.Equal(3, Model.MergeEnergyBoxLevelCollectNum);
        MergeManager.Instance.OnLevelWin(2, 0);
        MergeManager.Instance.CollectLevelBoxes();
        Assert.Equal((14, 0), (Boxes, Model.MergeEnergyBoxLevelCollectNum));
    }

    [Fact]
    public void AWinPastTheEndThatBroughtNoBoxesNamesNoneOnceTheConnectionIsBack()
    {
        var network = (LocalNetwork)Outside.Network;
        // The clock lands exactly on the end time. The win without a connection leaves no token
        // even when the network is back; the next win, made with a connection, has one.
        Stage.Current.Clock.Skip(Activity.EndTime - Stage.Current.Clock.Now);
        network.IsReachable = false;
        MergeManager.Instance.OnLevelWin(0, 0);
        network.IsReachable = true;
        Assert.Null(new MergeFeature().TokenOf(hardness: 0));
        MergeManager.Instance.OnLevelWin(0, 0);
        Assert.NotNull(new MergeFeature().TokenOf(hardness: 0));
    }

    [Theory]
    [InlineData(-400, true)] // it was begun while the clock was a year ahead
    [InlineData(-3, false)] // or only a little
    public void APeriodOfAnotherYearDoesntKeepTodaysWaiting(int days, bool isOver)
    {
        // The last login is set before the clock goes back, so it lies in the future and IsOver is
        // false in both cases. Once it is a day before the new present, 400 days back counts as
        // over and 3 days back doesn't.
        var login = DateModel.Instance.Data;
        login.LastLoginDate = Dates.Now;
        Stage.Current.Clock.Skip(TimeSpan.FromDays(days));
        Assert.False(Activity.IsOver); // on the first day nobody can tell which clock was wrong
        login.LastLoginDate = Dates.Now.AddDays(-1);
        Assert.Equal(isOver, Activity.IsOver);
        MergeManager.Instance.EndActivity();
        Assert.NotEqual(58, MergeManager.Instance.Activity?.PeriodId);
    }

    [Fact]
    public void WhoLeavesIsRemindedOfTheBoard()
    {
        Outside.Device = new LocalDevice { SystemMemory = 8192, GraphicsMemory = 8192 };
        GameManager.PlayerData.NowLevel = 30;
        GameManager.Notification.Init();
        Stage.Current.SetFocus(false);
        Assert.Contains(((LocalNotifications)Outside.Notifications).Scheduled, reminder => reminder.Data.StartsWith("Merge"));
    }

    [Fact]
    public void AMergeIsWrittenAtOnce()
    {
        // The counter stands at 8, so the merged thing must get 9. Nothing is saved by hand after
        // Drop; the text has to be in the model already.
        Stage.Current.Settings.SetInt("MergeSerialId", 8);
        Open("3#1#10101#0#SID|7_ID|10101$3#2#10101#0#SID|8_ID|10101").Drop((3, 1), (3, 2));
        Assert.Equal("3#2#10102#0#SID|9_ID|10102", Model.SavedPropDistributedMap);
    }

    /// <summary>
    /// The last number of an entry is its cover: 1 is a bubble, 2 a web, and 3 lets nothing merge.
    /// In the final case the merge at 0,1 turns the 3 below it, at 1,1, into a web, while the web
    /// at 0,2 and the diagonal 3 at 1,2 stay.
    /// </summary>
    [Theory]
    [InlineData("0#0#10101#0$0#1#10101#2", "0,1:10102")] // into a web
    [InlineData("0#0#10101#0$0#1#10102#2", "0,0:10101 0,1:10102/2")] // a web makes no room
    [InlineData("0#0#10101#0$0#1#10101#3", "0,0:10101 0,1:10101/3")]
    [InlineData("0#0#10101#0$0#1#10101#1", "0,1:10101 0,2:10101/1")] // a bubble steps aside
    [InlineData("0#0#20105#0$0#1#20105#0", "0,1:20105 0,2:20105")] // the end of a route
    [InlineData("0#0#20101#0$0#1#20101#0$0#2#10103#2$1#1#10104#3$1#2#10105#3", "0,1:20102 0,2:10103/2 1,1:10104/2 1,2:10105/3")]
    public void WhatADropDoes(string saved, string expected)
    {
        var board = Open(saved);
        board.Drop((0, 0), (0, 1));
        Assert.Equal(expected, board.Describe());
    }

    /// <summary>
    /// The weights add up to 0.5, 0.8 and 1. A draw of 0.5 still belongs to the first thing, 0.6 to
    /// the second and 0.95 to the third, and 1.5, beyond the sum, falls back to the first.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 10101)]
    [InlineData(0.6f, 10102)]
    [InlineData(0.95f, 10103)]
    [InlineData(1.5f, 10101)]
    public void TheSupplyDrawsByWeight(float draw, int expected) =>
        Assert.Equal(expected, MergeComponent.PickByWeight([0.5f, 0.3f, 0.2f], draw));

    [Fact]
    public void AFullBoardSpendsNothingSwapsAndStores()
    {
        var board = Open(FullBoard(10107, 10101, 10107));
        Assert.Null(board.OpenBox());
        Assert.Equal(10, Boxes);
        board.Drop((0, 0), (0, 1));
        Assert.StartsWith("0,0:10101 0,1:10107", board.Describe());

        board.Drop((0, 1), (0, 2)); // a first eighth level throws out a star and a coin, and frees one square
        // The thing that finds no square goes to the storage. It can't be withdrawn until the tap
        // on 4,4 uses up a thing and frees a square.
        Assert.Equal(20103, MergeManager.PlayerData.StoredProps[^1].PropId);
        Assert.Null(board.WithdrawProp());
        board.Tap(board.At(4, 4)!);
        Assert.Equal(20103, board.WithdrawProp()!.PropId);
    }

    [Fact]
    public void OnlyTheFirstOfALevelBringsAStar()
    {
        var board = Open("0#0#10110#0$0#1#10110#0$4#0#10110#0$4#1#10110#0");
        board.Drop((0, 0), (0, 1));
        board.Drop((4, 0), (4, 1));
        // Both merges make 10111 and throw out 30101, but only the first adds 40101. The recorded
        // stage is one below the level in the number, so 10111 gives 10.
        Assert.Equal([10111, 10111, 30101, 30101, 40101], board.Grid.Props.Select(prop => prop.PropId).Order());
        Assert.Equal(10, Model.CurrentMaxMergeStage);
    }

    [Fact]
    public void BadEntriesAreSkippedAndAnEmptiedBoardStaysEmpty()
    {
        // In order: too few fields, a row that is no number, an unknown thing, a row and a column
        // off the board, a good entry with an extra field, a second thing for its square, and a
        // thing numbered 0.
        var board = Open("1#1$x#0#10101#0$0#1#77777#0$5#0#10101#0$0#-1#10101#0$2#2#20103#0#junk$2#2#10101#0$3#3#0#0");
        Assert.Equal("2,2:20103", board.Describe());
        var coins = Owned(TotalItemData.Coin);
        board.Tap(board.At(2, 2)!);
        Assert.Equal(coins + 5, Owned(TotalItemData.Coin));
        Assert.Empty(new MergeComponent(Activity).Grid.Props);
        Assert.NotEmpty(Open(null).Grid.Props);
    }

    [Fact]
    public void ABubbleCountsOnWhileTheBoardIsClosed()
    {
        var clock = Stage.Current.Clock;
        Open("0#0#10104#1");
        clock.Skip(TimeSpan.FromDays(-1)); // it was ahead: the bubble waits no longer than any other
        _ = new MergeComponent(Activity);
        clock.Skip(TimeSpan.FromMinutes(2));
        // A bubble lasts five minutes, so 5 - 2 = 3 are left, and the day that the clock went back
        // adds nothing.
        Assert.Equal(3, ((BubbleLogic)new MergeComponent(Activity).At(0, 0)!.AttachmentLogic!).TimeLeft.TotalMinutes, 0.02);

        clock.Skip(TimeSpan.FromMinutes(4));
        var board = new MergeComponent(Activity);
        // Four more minutes make the bubble overdue, yet the reopened board keeps it for about a
        // second before it turns into 20101.
        board.Update();
        Assert.Equal("0,0:10104/1", board.Describe());
        clock.Skip(TimeSpan.FromSeconds(1.1));
        board.Update();
        Assert.Equal("0,0:20101", board.Describe());
    }

    [Fact]
    public void FinalChestsPayRowByRowOnTheBoardAndAtTheEnd()
    {
        var board = Open("0#0#10112#0$0#1#10112#0$0#2#10112#0$0#3#10112#0$0#4#20101#0");
        var coins = Owned(TotalItemData.Coin);
        board.Tap(board.At(0, 0)!);
        Assert.Equal(coins + 500, Owned(TotalItemData.Coin));
        // The tapped chest has already paid its 500 coins, so the settlement goes on with the
        // later pay for the three that are left.
        Assert.Equal([(1, 500), (3, 1), (2, 2)], new Settlement(Activity).Rewards.Select(reward => (reward.type.ID, reward.num)));
    }

    [Fact]
    public void HintsTakeTurnsAndThenPointAtWhatIsLeft()
    {
        var hints = new MergeHints(Open("0#0#10101#0$0#1#10101#0$1#0#10102#2$1#1#10102#0$2#0#10103#2$2#1#10103#2"));
        Assert.Equal([10101, 10102, 10101], Enumerable.Range(0, 3).Select(_ => ((MergeHint)hints.Next()).Target.PropId));
        hints = new(Open("0#0#30101#0"));
        // Without a pair the hint is the supply while there are boxes, and then a thing to tap,
        // but a thing in the storage comes before that.
        Assert.IsType<SupplyHint>(hints.Next());
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        Assert.IsType<TapHint>(hints.Next());
        MergeManager.PlayerData.AddStorePropId(20101);
        Assert.IsType<StorageHint>(hints.Next());
    }

    [Fact]
    public void APaidOfferIsDeliveredWithoutItsPopupAndALateOneLeavesTheNextChainAlone()
    {
        Model.CurMergeOfferLevel = 3;
        var order = Activity.Offers.OrderFor(Activity.Offers.Current!);
        new MergeFeature().OnPurchased(order);
        Assert.Equal((ProductNameType.Halloween_Merge_Offer_1, 30, 4), (order.Product, Boxes, Model.CurMergeOfferLevel));

        (MergeManager.PlayerData.SavedPeriod, Model.CurMergeOfferLevel) = (57, 1);
        // The order was made in period 58. In period 57 it still brings its 20 boxes, 30 + 20 =
        // 50, but the level there must stay 1.
        new MergeFeature().OnPurchased(order);
        Assert.Equal((50, 1), (Boxes, Model.CurMergeOfferLevel));
    }

    [Fact]
    public void BoxesThatArePaidForBetweenTwoPeriodsWaitForTheNext()
    {
        var order = Activity.Offers.OrderFor(Activity.Tables.Offers.GetDataRow(3)!);
        MergeManager.PlayerData.SavedPeriod = 0;
        new MergeFeature().OnPurchased(order);
        MergeManager.Instance.StartActivity();
        // The new period sets the count to 10, and collecting adds the 20 boxes that were paid for
        // before it began.
        MergeManager.Instance.CollectLevelBoxes();
        Assert.Equal(30, Boxes);
    }

    [Fact]
    public void AMergeOrABoxWhoseResultHasNoRowCostsNothing()
    {
        var content = Directory.CreateTempSubdirectory("velmora-rows-");
        File.WriteAllText(Path.Combine(content.CreateSubdirectory("Tables/Rows").FullName, "PropData_StPatricks.tsv"), "\t10102\t\tMain_2");
        // The folder with the short table must come before the usual content to be found first,
        // hence the removal and the second adding. Its table knows only 10102, so a merge into
        // 10103 has no result and the two things end up side by side.
        Stage.Current.Assets.RemoveFolder(Assets.FindContent());
        Stage.Current.Assets.AddFolder(content.FullName);
        Stage.Current.Assets.AddFolder(Assets.FindContent());
        var board = Open("0#0#10102#0$0#1#10102#0");
        board.Drop((0, 0), (0, 1));
        Assert.Equal((null, 10, "0,1:10102 0,2:10102"), (board.OpenBox(), Boxes, board.Describe()));
        content.Delete(recursive: true);
    }

    [Fact]
    public void RemindersInviteAndHurryInTheLastThreeDays()
    {
        Assert.Equal(Enumerable.Repeat(NotificationKey.Merge_1, 14), MergeReminders.Of(Activity, true).Select(reminder => reminder.Key));
        Assert.Empty(MergeReminders.Of(Activity, false));
        Model.RecordEnterActivity();
        var days = MergeReminders.Of(Activity, true).ToLookup(reminder => reminder.Key, reminder => reminder.Time.Day);
        // Once the board has been entered, the 14 invitations give way to 3 reminders of one kind
        // on the last three days and 11 of another.
        Assert.Equal([18, 19, 20], days[NotificationKey.Merge_2]);
        Assert.Equal(11, days[NotificationKey.Merge_3].Count());
    }

    [Fact]
    public void EveryThemeHasThePicturesAndTextsThatItNames()
    {
        var texts = Texts.Read(Stage.Current.Assets, "en");
        foreach (var theme in MergeThemes.MakeAll())
        {
            var look = theme.Look;
            var things = theme.Tables.Props.Concat(theme.Tables.Attachments).Select(row => look.Picture(row.AssetName));
            Expect.Nothing(things.Concat([look.Scene, look.Banner, look.Cloth, look.Emblem, look.Box]).Where(key => !Pictures.Has(key)));
            Expect.Nothing(look.OwnTerms.Select(look.Term).Append(look.Title).Where(term => texts.Find(term) == null));
        }
    }
}
