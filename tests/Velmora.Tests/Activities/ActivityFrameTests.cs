/*
 * Tests how the activity component picks, starts and ends one activity at a time. Schedule feeds
 * it rows as JSON, and Trial stands in for real activities by passing start and end back to the
 * component under its own id. The component is reached through the static GameManager, so each
 * test builds its own PlayerGame first and disposes of it afterwards.
 */
using Velmora.Game.Activities;

namespace Velmora.Tests;

public sealed class ActivityFrameTests : IDisposable
{
    /// <summary>
    /// Ten minutes before midnight, so a row that ends on May 5 at 00:00 is still open but nearly
    /// over.
    /// </summary>
    readonly PlayerGame game = new(new DateTime(2026, 5, 4, 23, 50, 0));

    static ActivityComponent Frame => GameManager.Activity;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ALateStartRunsItsWholeTimeAndItsRowNeverStartsAgain()
    {
        Schedule((7, 1, "2026/05/05 00:00:00"));
        Assert.Equal(7, Frame.StartActivity(1));
        // The row's Time of 1440 minutes counts from the start, not its EndTime: begun at 23:50,
        // the run lasts until 23:50 the next day.
        Assert.Equal(game.Now.AddHours(24), Frame.GetCurActivityEndTime());
        Assert.True(Frame.CheckActivityHasStarted(1, 7));

        // Ending an activity that isn't the current one must leave the current one running.
        Frame.EndActivity(2);
        Assert.Equal(1, Frame.GetCurActivityID());
        Frame.EndActivity(1);
        // Row 7 is still within its dates, but it has been used and there is no other, so the
        // answer is 0.
        Assert.Equal(0, Frame.StartActivity(1));
    }

    [Fact]
    public void EachHasItsTurnBeforeOneComesAgain()
    {
        // Two rows for each activity: ids 3 and 6 go to activity 1, 1 and 4 to activity 2, 2 and 5
        // to activity 3. The fourth turn thus still finds an unused row.
        Schedule([.. Enumerable.Range(1, 6).Select(id => (id, id % 3 + 1, "2027/01/01 00:00:00"))]);
        Frame.Managers = [new Trial(1), new Trial(2), new Trial(3)];
        Frame.Initialize();

        List<int> turns = [];
        List<string> stored = [];
        for (var i = 0; i < 4; i++)
        {
            Frame.ActivityStartProcess();
            turns.Add(Frame.GetCurActivityID());
            Frame.ActivityEndProcess();
            stored.Add(game.Settings.GetString("OpenedActivitiesKQ"));
        }
        // The order is drawn by chance, so the first three turns are compared sorted.
        Assert.Equal([1, 2, 3], turns[..3].Order());
        // The stored list grows by one id at each end, joined by underscores, and is emptied when
        // the third activity completes the round.
        Assert.Equal([$"{turns[0]}", $"{turns[0]}_{turns[1]}", ""], stored[..3]);
        // The new round must start something, but not the activity that ended last.
        Assert.DoesNotContain(turns[3], (int[])[0, turns[2]]);
    }

    [Fact]
    public void OneThatEndedLatelyIsDrawnUntestedBeforeTheOneThatHasJustEnded()
    {
        Schedule((1, 1, "2027/01/01 00:00:00"), (2, 1, "2027/01/01 00:00:00"));
        Frame.Managers = [new Trial(1), new Trial(2)];
        Frame.Initialize();
        // Activity 2 counts as having had its turn, which leaves only activity 1 for the first
        // start.
        Frame.AddOpenedActivities(2);
        Frame.ActivityStartProcess();
        Frame.ActivityEndProcess();
        Frame.ActivityStartProcess(); // the other one, which has no window
        // Activity 2 is drawn though it has no row, so nothing runs, while the period id still
        // shows row 1 of the last run.
        Assert.Equal((0, 1), (Frame.GetCurActivityID(), Frame.GetCurPeriodID()));

        Frame.ClearOpenedActivities();
        Frame.ActivityStartProcess();
        // With the list cleared activity 1 may be drawn again, and it takes row 2 because row 1 is
        // used up.
        Assert.Equal((1, 2), (Frame.GetCurActivityID(), Frame.GetCurPeriodID()));
    }

    [Fact]
    public void ABrokenActivityIsLoggedAndOneThatHasLeftFreesTheSlot()
    {
        var sound = new Trial(2);
        Frame.Managers = [new Trial(1) { IsBroken = true }, sound];
        // No manager has the id 99, so initializing must set the current activity back to 0.
        Frame.SetCurActivityID(99);
        Assert.False(Frame.CheckInitializationComplete());
        Frame.Initialize();
        Frame.OnLevelWin(0, 0);
        // The two errors are the broken trial's throws, one in OnInitialize and one in OnLevelWin.
        // The sound trial comes after it in the list and still gets its win.
        Assert.Equal((true, 0, 1, 2), (Frame.CheckInitializationComplete(), Frame.GetCurActivityID(), sound.Wins, game.Errors.Count()));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void AnActivityThatKnowsNothingOfItsRunFreesTheSlot(bool hasLostItsRecord, int running)
    {
        Schedule((1, 1, "2027/01/01 00:00:00"));
        Frame.Managers = [new Trial(1) { HasLostItsRecord = hasLostItsRecord }, new Trial(2)];
        // Activity 1 is marked as running before the start; whether it stays so depends on what
        // its manager answers in CheckActivityHasStarted.
        Frame.SetCurActivityID(1);
        Frame.Initialize();
        Assert.Equal(running, Frame.GetCurActivityID());
    }

    [Fact]
    public void ARowWithAnUnreadableDateIsPassedOver()
    {
        // The unreadable row comes first, so the search has to go on past it to reach row 2.
        Schedule((1, 1, "soon"), (2, 1, "2027/01/01 00:00:00"));
        Assert.Equal(2, Frame.StartActivity(1));
    }

    void Schedule(params (int Id, int Activity, string End)[] rows)
    {
        // With two dollar signs only doubled braces are filled in, and the single ones stay as
        // JSON.
        var texts = rows.Select(row =>
            $$"""{"ID":{{row.Id}},"ActivityID":{{row.Activity}},"StartTime":"2026/05/01 00:00:00","EndTime":"{{row.End}}","Time":1440}""");
        game.Table<DTActivityRoutineEventScheduleData>($$"""{"ScheduleDatas":[{{string.Join(',', texts)}}]}""");
    }

    sealed class Trial(int id) : ActivityManagerBase
    {
        public bool IsBroken { get; init; }
        public bool HasLostItsRecord { get; init; }
        public int Wins { get; private set; }
        public override int ActivityID => id;
        public override bool CheckActivityCanStart() => Frame.CheckActivityCanStart(id);
        /// <summary>
        /// A lost record makes the trial deny a run that the component still holds as current.
        /// </summary>
        public override bool CheckActivityHasStarted() => !HasLostItsRecord && Frame.GetCurActivityID() == id;
        public override void ActivityPreEndProcess() { }
        public override void ActivityEndProcess() => Frame.EndActivity(id);
        public override void ActivityStartProcess() => Frame.StartActivity(id);
        public override void ActivityAfterStartProcess() { }
        public override void OnLevelWin(int levelFailTime, int hardIndex) => Wins += IsBroken ? throw new InvalidOperationException() : 1;
        public override void OnLevelLose() { }

        protected override void OnInitialize()
        {
            if (IsBroken) throw new InvalidOperationException();
        }
    }
}
