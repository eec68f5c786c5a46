/*
 * Plays the weekly league through from the first win to the prize, and checks the rules behind it.
 * LeagueTests drives whole games: Ann starts on a Saturday noon in term 327, wins are reported
 * through Contestant, and the clock is skipped to reach the term's end 51 hours later. Friends get
 * the same data folder, so what one writes the other reads. LeagueRuleTests mostly asks the terms
 * and groups directly, without a player, and checks how the simulated people gather trophies. The
 * expected scores rest on the streak: the first win gives 1, the first four together 13, and each
 * one after that 10.
 */
using Velmora.Game.League;
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Tests;

public sealed class LeagueTests : IDisposable
{
    /// <summary>
    /// The group a player joins in who takes the next free place on Saturday noon. Tests that write
    /// to it beforehand or read it back depend on that start time and on the Bronze level.
    /// </summary>
    const string Group = "PersonRank/00000327/Bronze/Group00000169";

    readonly Contestant ann = new("Ann");

    public void Dispose() => ann.Dispose();

    [Fact]
    public void TwoGamesMeetBehindThePeopleAndWriteEveryFourthWin()
    {
        // The same data folder makes Ben a second player of the same league instead of one in a
        // world of his own.
        using var ben = new Contestant("Ben", ann.Driver.Stage.DataFolder);
        Assert.Equal((327, new DateTime(2026, 12, 28, 15, 0, 0)), (ann.League.RankTerm, ann.League.EndTime));
        ann.WinForLeague(6);
        ben.WinForLeague();
        // Places 1 to 45 belong to the simulated people, so the first two players get 46 and 47.
        Assert.Equal(("0327_0169_46", "0327_0169_47"), (ann.League.SerialNum, ben.League.SerialNum));
        // Ann has 13 + 10 + 10 = 33 after six wins, but Ben reads 23, her score after five. Her
        // entry dates from the first win and was renewed four wins later; the sixth is still kept
        // back.
        Assert.Equal((33, 23), (ann.League.Score, ben.League.RankDatas.Single(member => member.SerialNum.EndsWith("46")).Score));
        Assert.Equal(47, ben.League.RankDatas.Count);
        Assert.Equal(45, ben.League.RankDatas.Where(member => member.SerialNum[^2..].CompareTo("46") < 0).DistinctBy(m => m.Name).Count());

        // A loss ends the streak but takes no trophies: the next win gives 1 again, not 10, and 33
        // becomes 34.
        ann.League.GameLose();
        ann.WinForLeague();
        Assert.Equal(34, ann.League.Score);
    }

    /// <summary>Both have wins that were kept back. One closes the game or puts its window away, the other stays on the map.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FriendsEndTheTermOnOneList(bool isPutAway)
    {
        using var ben = new Contestant("Ben", ann.Driver.Stage.DataFolder);
        ann.WinForLeague(7);
        ben.WinForLeague(8);
        // Ben's last wins are not yet in his entry, and his game may get no later chance to write
        // them. Pausing or quitting therefore has to do it, before the clock moves past the end.
        if (isPutAway) ben.Driver.Stage.SetPaused(true);
        else ben.Driver.Stage.SayQuitting();
        foreach (var player in (Contestant[])[ann, ben])
        {
            // 52 hours lead from Saturday noon to one hour after the end on Monday at 15:00.
            player.Skip(TimeSpan.FromHours(52));
            player.Enter<PersonRankEntrance>();
        }
        // Sets are compared, so the lists must agree in each member and score, but not in the
        // order of members.
        Assert.Equal(ann.League.RankDatas.ToHashSet(), ben.League.RankDatas.ToHashSet());
        Assert.Equal((43, 53), (ann.League.Score, ben.League.Score));
    }

    [Fact]
    public void FriendsWhoPlayToTheTermsEndSeeOneListToo()
    {
        using var ben = new Contestant("Ben", ann.Driver.Stage.DataFolder);
        Contestant[] both = [ann, ben];
        foreach (var player in both) player.WinForLeague();
        // This stops two minutes before the end. The three wins that follow are one too few for
        // the regular write, so the final scores have to reach the other player in another way.
        // The later skip of three minutes then crosses the end.
        foreach (var player in both) player.Skip(TimeSpan.FromMinutes(51 * 60 - 2));
        Contestant.Pass(1, both);
        foreach (var player in both) player.WinForLeague(3);
        foreach (var player in both) player.Skip(TimeSpan.FromMinutes(3));
        foreach (var player in both) player.Enter<PersonRankEntrance>();
        Assert.Equal(ann.League.RankDatas.ToHashSet(), ben.League.RankDatas.ToHashSet());
        Assert.Equal((13, 13), (ann.League.Score, ben.League.Score));
    }

    [Fact]
    public void ALonePlayerNamesThemselvesClimbsAndIsPromotedOnMonday()
    {
        ann.WinForLeague();
        ann.Enter<PersonRankEntrance>();
        // The assertion at the top of the second round shows that "Zo" was refused although Enter
        // was pressed. The letters stay in the field, so "e" completes them to "Zoe".
        foreach (var letters in (string[])["Zo", "e"])
        {
            Assert.Equal("Ann", ann.Player.PlayerName);
            ann.Driver.Type(letters);
            ann.Driver.Press(Key.Enter);
            ann.Driver.Advance(0.5f);
        }
        Assert.True(ann.Driver.Shows("Zoe"));
        var rows = ann.Form<PersonRankMenu>()!.Find<ScrollArea>()!;
        ann.Driver.Drag(ann.Driver.Find("PinnedRow").CanvasPosition, Vector2.Zero);
        Assert.True(rows.VerticalPosition < 1);
        ann.Driver.Escape();
        ann.Driver.Advance(0.5f);

        ann.WinForLeague(90);
        // The climb starts from the rank that was shown last. Setting it to the bottom of the 46
        // gives the list a way to go, whatever was shown before.
        ann.League.LastUpRank = 46;
        ann.Enter<PersonRankEntrance>();
        var list = ann.Form<PersonRankMenu>()!.Find<LeagueList>()!;
        ann.Driver.Escape(); // it waits for the climb
        Assert.Equal((true, 46), (list.IsShowingAnim, ann.League.LastUpRank));
        ann.Driver.AdvanceUntil(() => !list.IsShowingAnim, 10);
        ann.Driver.AdvanceFrames();
        Assert.Equal(1, ann.League.LastUpRank);
        Assert.True(list.Find<ScrollArea>()!.Columns[0].Instance!.Find<NamePanelManager>()!.Text == "Zoe");
        ann.Game.Press("Close");

        ann.Skip(TimeSpan.FromHours(52));
        var coins = ann.Coins;
        ann.Enter<PersonRankEntrance>();
        // The prize has to be read while the finished term still stands; once it is claimed, rank
        // and score belong to the next term.
        var prize = ann.League.RewardsOf(ann.League.Rank)[TotalItemData.Coin];
        ann.Driver.Escape();
        ann.Driver.Advance(0.5f);
        Assert.Equal(
            (coins + prize, PersonRankLevel.Silver, 328, 0), (ann.Coins, ann.League.RankLevel, ann.League.RankTerm, ann.League.Score));
        // The rewards lie between the result and the welcome. Collects presses them away on each
        // check and always answers false, so that only the welcome page ends the wait.
        ann.Driver.AdvanceUntil(() => ann.Form<PersonRankWelcomeMenu>() != null || Collects());
        ann.WinForLeague();
        Assert.Equal("0328_0013_46", ann.League.SerialNum);

        bool Collects()
        {
            if (RewardManager.Instance.RewardPanel is { } panel) panel.OnBackKey();
            return false;
        }
    }

    [Fact]
    public void AClimbWaitsBehindAnotherPageAndThenFreesTheButtons()
    {
        // With the name marked as set, the menu doesn't ask for it, and no further page comes
        // between the climb and the Close button.
        ann.Player.RecordSetPlayerName = true;
        ann.WinForLeague(20);
        ann.League.LastUpRank = 40;
        GameManager.UI.ShowUIForm(nameof(PersonRankMenu));
        GameManager.UI.ShowUIForm(nameof(PersonRankRules));
        ann.Driver.Advance(2);
        ann.Driver.Escape();
        // While the rules lie on top the climb has to wait. LastUpRank reaches the real rank only
        // when it has been played, so this would run into its limit if the covered list had given
        // up.
        ann.Driver.AdvanceUntil(() => ann.League.LastUpRank == ann.League.Rank, 10, "the climb");
        ann.Game.Press("Close");
        Assert.Null(ann.Form<PersonRankMenu>());
    }

    [Fact]
    public void AWinShowsAtOnceWhoHasOvertakenThePlayerMeanwhile()
    {
        ann.WinForLeague(6);
        RewardSteps.FlyTokens();
        ann.Driver.Advance(4);
        var rank = ann.League.Rank;
        ann.Skip(TimeSpan.FromHours(8));
        ann.WinForLeague();
        // A higher number is a worse rank. One win is worth less here than what the people gained
        // in eight hours.
        Assert.True(ann.League.Rank > rank);
        // The rank is recounted from the stored group, to show that the win used fresh scores and
        // not the list from before the skip.
        Assert.Equal(ann.Read(Group)!.Values.Count(IsAhead) + 1, ann.League.Rank);

        // A tie counts against the player, so equal scores put the other one ahead. Fields that
        // can't be read as a member are passed over.
        bool IsAhead(object field) =>
            PersonRankData.TryRead(field, out var member) && !ann.League.IsSelf(member) && member.Score >= ann.League.Score;
    }

    [Fact]
    public void TheButtonOnTheMapShowsTheRankAfterTheTermsEndToo()
    {
        ann.WinForLeague(20);
        ann.Skip(TimeSpan.FromHours(52)); // the trophies of the last win have no time left to fly
        ann.Driver.Advance(2);
        Assert.Equal(PersonRankState.Finished, ann.League.TaskState);
        var rank = ann.League.Rank;
        Assert.Equal($"{rank}", MapSteps.Hud!.Entrance<PersonRankEntrance>()!.Find<Badge>("Rank")!.Text);
        ann.Enter<PersonRankEntrance>();
        Assert.Equal((true, rank), (ann.Form<PersonRankFinishedMenu>() != null, ann.League.Rank)); // as the result says
    }

    [Fact]
    public void AQuickBackKeyDoesNotPutOffTheQuestionForTheName()
    {
        ann.WinForLeague();
        GameManager.UI.ShowUIForm(nameof(PersonRankMenu));
        // Escape comes while the menu has only just opened. The question for the name must still
        // follow, or the player could slip past it.
        ann.Driver.Advance(0.2f);
        ann.Driver.Escape();
        ann.Driver.Advance(1);
        Assert.NotNull(ann.Form<PersonRankName>());
    }

    [Theory]
    [InlineData(DocumentTrouble.None, true)]
    [InlineData(DocumentTrouble.Refusal, false)]
    [InlineData(DocumentTrouble.Silence, false)]
    public void TheResultComesFromTheLastScoresIfTheyCanBeHad(DocumentTrouble trouble, bool hasFallen)
    {
        ann.WinForLeague(20);
        var rank = ann.League.Rank;
        // Nine days later the people's final scores are far above those Ann saw last. If they can
        // be read she falls; if the store refuses or stays silent, her last known rank must stand.
        ann.Skip(TimeSpan.FromDays(9));
        ann.Trouble = trouble;
        ann.Enter<PersonRankEntrance>();
        // The result has to come within three seconds in each case, so a silent store may delay it
        // but not block it.
        ann.Driver.AdvanceUntil(() => ann.Form<PersonRankFinishedMenu>() != null, 3);
        Assert.Equal(hasFallen, ann.League.Rank > rank);
    }

    [Fact]
    public void AResultThatIsLongInComingDoesNotCallThePlayerBack()
    {
        ann.WinForLeague();
        ann.Skip(TimeSpan.FromHours(52));
        ann.Trouble = DocumentTrouble.Silence;
        GameManager.Process.Register(ProcessType.PersonRankFinish, 20, LeagueSteps.ShowLeagueResult);
        GameManager.Process.ExecuteProcess();
        // The player goes on to the level menu while the result still waits for its answer. When
        // the wait ends, the result must stay away, and its process must end too, or the ones
        // after it would never get their turn.
        ann.Driver.Tap("LevelButton");
        ann.Driver.Advance(5);
        Assert.Equal((true, null), (ann.Form<LevelPlayMenu>() != null, ann.Form<PersonRankFinishedMenu>()));
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    [Fact]
    public void TheMapWaitsFromTheResultThroughItsRewardsToTheNextWelcome()
    {
        ann.WinForLeague();
        ann.Skip(TimeSpan.FromHours(52));
        GameManager.Process.Register(ProcessType.PersonRankFinish, 20, LeagueSteps.ShowLeagueResult);
        GameManager.Process.Register(ProcessType.PersonRankStart, 2, LeagueSteps.WelcomeToLeague);
        GameManager.Process.ExecuteProcess();
        ann.Game.Press("Claim", wait: 2);
        var entrance = MapSteps.Hud!.Entrance<PersonRankEntrance>()!;
        // The entrance stays hidden while the rewards are being collected and returns with the
        // welcome to the next term.
        Assert.False(entrance.Active);
        ann.Driver.Escape();
        ann.Driver.AdvanceUntil(() => ann.Form<PersonRankWelcomeMenu>() != null);
        Assert.True(entrance.Active);
        // The welcome is still part of the result's process, so the map waits for both. One win
        // was not enough to leave Bronze.
        Assert.Equal(
            (nameof(ProcessType.PersonRankFinish), PersonRankLevel.Bronze),
            (GameManager.Process.CurrentProcessName, ann.League.RankLevel));
        ann.Game.Press("Close");
        Assert.Null(GameManager.Process.CurrentProcessName); // the day's own welcome would be the same page again
    }

    [Theory]
    [InlineData(1, 0.7f)]
    [InlineData(4, 1.3f)]
    public void TheStreakFallsStepByStepBeforeTheNextWarning(int streak, float seconds)
    {
        ann.WinForLeague(streak);
        var page = ann.Driver.Stage.Root.Add(new PersonRankLosePanel());
        var hasFallen = false;
        page.CloseFailPanel(() => hasFallen = true);
        ann.Driver.Advance(seconds - 0.1f);
        Assert.False(hasFallen);
        ann.Driver.Advance(0.2f);
        Assert.True(hasFallen);
    }

    [Fact]
    public void ALevelOfTheCalendarWarnsOfNoStreakForItCostsNone()
    {
        ann.WinForLeague(3);
        // This date marks the level as one of the calendar. It has to be set before the level is
        // entered and lost.
        GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2026, 12, 1));
        ann.Game.Enter();
        ann.Game.Panel.CheckLose(isForce: true);
        ann.Driver.AdvanceUntil(() => ann.Form<ShopBuyItemPanel>() != null);
        Assert.False(ann.Game.Panel.IsTimeLimitLevel); // its page would hide all others
        var pages = ann.Form<ShopBuyItemPanel>()!.Descendants().OfType<BaseGameFailPanel>();
        Assert.IsType<NormalLosePanel>(Assert.Single(pages, page => page.IsShowFailPanel));
    }

    [Fact]
    public void WhoGotNoPlaceHasNoResult()
    {
        ann.Trouble = DocumentTrouble.Refusal;
        ann.WinForLeague();
        RewardSteps.FlyTokens();
        ann.Driver.Advance(4);
        // Without a place there are no trophies to fly and no term to finish, although a level was
        // won.
        Assert.Equal((false, PersonRankState.None), (ann.League.NeedToFlyMedal, ann.League.TaskState));

        ann.Skip(TimeSpan.FromDays(3));
        ann.Driver.Advance(2);
        // Three days later the next term has begun. The lost win must leave neither a result to
        // show nor a change of level.
        Assert.Equal(
            (PersonRankState.None, PersonRankLevel.Bronze, 328), (ann.League.TaskState, ann.League.RankLevel, ann.League.RankTerm));
    }

    [Fact]
    public void WhoseFirstEntryWasLostIsNotAloneInTheEnd()
    {
        // GameWin is called directly because WinForLeague would run eight frames at once. The
        // store has to fail in just that gap, after the place was taken and before the entry is
        // written.
        ann.League.GameWin();
        ann.Trouble = DocumentTrouble.Refusal; // the place is taken, the entry isn't written yet
        ann.Driver.AdvanceFrames(8);
        RewardSteps.FlyTokens();
        ann.Driver.Advance(4);
        // Ann knows only herself at this point, which makes her first of one.
        Assert.Equal((PersonRankState.Playing, 1), (ann.League.TaskState, ann.League.Rank));

        ann.Trouble = DocumentTrouble.None;
        ann.Skip(TimeSpan.FromHours(52));
        ann.Enter<PersonRankEntrance>();
        // Once the store answers again, the 45 people are found after all, and a single trophy
        // puts her behind them.
        Assert.Equal((true, 46), (ann.Form<PersonRankFinishedMenu>() != null, ann.League.Rank));
    }

    [Fact]
    public void AWelcomeThatOutlastsItsTermOpensTheNext()
    {
        ann.Enter<PersonRankEntrance>();
        // The term ends while its welcome is still open. Closing the page must enter the player
        // into term 328, not the one it was opened for.
        ann.Skip(TimeSpan.FromHours(52));
        ann.Driver.Advance(1);
        ann.Game.Press("Close");
        ann.WinForLeague();
        Assert.Equal("0328_0013_46", ann.League.SerialNum);
    }

    [Fact]
    public void WithoutThePeopleAPlayerIsAlone()
    {
        // Reading straight from the store leaves out the simulated people. Group and place then
        // start at 1, and the duel has to do with a rival without a name.
        Outside.Documents = Outside.DocumentStore;
        ann.WinForLeague();
        ann.Search();
        ann.Driver.AdvanceUntil(() => ann.Duel.IsActivityOpen, 20);
        Assert.Equal(("0327_0001_01", 1, "???"), (ann.League.SerialNum, ann.League.RankDatas.Count, ann.Duel.Rival.PlayerName));
    }

    [Fact]
    public void StrangersCannotBreakTheList()
    {
        ann.Player.RecordSetPlayerName = true;
        ann.WinForLeague();
        // Ann holds place 46, so these fields look like later players. Only 49 can be shown: 47 is
        // no member, 48 has a score that is no number, and 50 is hidden, although its 9001 would
        // lead.
        ann.Write(Group, new()
        {
            ["47"] = "no member",
            ["48"] = new Dictionary<string, object> { ["Name"] = "Eve", ["Score"] = "many" },
            ["49"] = new Dictionary<string, object>
            {
                ["Name"] = "<color=#FF0000>\n" + new string('W', 500), ["Score"] = 9000L, ["HeadId"] = 77L,
            },
            ["50"] = new Dictionary<string, object> { ["Name"] = "Hidden", ["Score"] = 9001L, ["IsNoShowInGroup"] = 1L },
        });
        ann.WinForLeague();
        ann.Enter<PersonRankEntrance>();
        Assert.Equal(47, ann.League.RankDatas.Count);
        // The line break is dropped and the name cut to 20 characters, 15 of the tag and five W,
        // before the dots. The unknown head 77 becomes 0.
        Assert.Equal(("<color=#FF0000>WWWWW...", 0), (ann.League.RankDatas[0].Name, ann.League.RankDatas[0].HeadId));
    }

    [Theory]
    [InlineData(169 * 50, 170)] // the last group is full
    [InlineData(46, 169)] // and here somebody has been in it since yesterday
    [InlineData(165 * 50 - 4, 165)]
    [InlineData(60000, 1201)] // more than the term has times to come
    public void WhoComesTooLateForAGroupBeginsANewOne(long taken, int group)
    {
        ann.Write("PersonRank/00000327", new() { ["Bronze"] = taken });
        ann.WinForLeague();
        // 8246 taken places make Ann number 8247. The first 164 groups hold 8200, so she is the
        // 47th in group 165. Whoever took place 46 has no entry, which is why the list still
        // counts 46: the people and her.
        Assert.Equal(
            ($"0327_{group:D4}_{(group == 165 ? 47 : 46)}", 46), (ann.League.SerialNum, ann.League.RankDatas.Count));
    }

    [Fact]
    public void AGroupBegunWithoutPeopleStaysSo()
    {
        // The group already has an entry on place 1, which would otherwise belong to one of the
        // people. Reading must then give back just what was stored and add nobody.
        ann.Write(Group, new() { ["1"] = new PersonRankData("Real", 3, "0327_0169_01", 1).Write() });
        Assert.Single(ann.Read(Group)!);
    }

    [Fact]
    public void WhatARunningTermHasShownStaysTrue()
    {
        ann.WinForLeague();
        var leader = ann.League.RankDatas[0];
        // The field's key is the place without a leading zero, so a serial ending in 07 is stored
        // under 7. The score written here must win over whatever the people's own course would
        // give an hour later.
        ann.Write(Group, new() { [$"{int.Parse(leader.SerialNum[^2..])}"] = (leader with { Score = 831 }).Write() });
        ann.Skip(TimeSpan.FromHours(1));
        ann.WinForLeague();
        Assert.Equal((leader.Name, 831), (ann.League.RankDatas[0].Name, ann.League.RankDatas[0].Score));
    }
}

public sealed class LeagueRuleTests
{
    [Theory]
    [InlineData("", true)]
    [InlineData(""", "SimulatedPeople": false""", false)]
    public void AServersSettingCanLeaveThePeopleOut(string wish, bool hasPeople)
    {
        using var driver = new StageDriver(new() { Data = "" });
        // The file is written once the stage has its folder and before Outside.Documents is asked.
        // The wish begins with its own comma, so the text stays valid JSON with or without it.
        File.WriteAllText(
            Path.Combine(driver.Stage.DataFolder, ServerSetting.FileName),
            $$"""{ "Host": "127.0.0.1", "Port": 1, "Database": "velmora", "Login": "ann"{{wish}} }""");
        Assert.Equal(hasPeople, Outside.Documents is SimulatedPeople);
    }

    [Theory]
    [InlineData("2023-11-13 14:59:59", 1, "2023-11-13 15:00")]
    [InlineData("2023-11-13 15:00:00", 2, "2023-11-17 15:00")]
    [InlineData("2023-11-17 15:00:00", 3, "2023-11-20 15:00")]
    public void TermsFollowEachOtherForPlayersAndPeopleAlike(string time, int number, string end)
    {
        var term = LeagueTerm.At(DateTime.Parse(time));
        var group = LeagueGroup.At(LeaguePlace.Of(number, 1).GroupPath(PersonRankLevel.Gold))!;
        Assert.Equal((number, DateTime.Parse(end)), (term.Number, term.End));
        // Players and people reckon their terms in separate types. If the two drifted apart, the
        // people would stop too early or go on after the result.
        Assert.Equal((term.Start, term.End), (group.Term.Start, group.Term.Start.AddDays(group.Term.Days)));
    }

    [Theory]
    [InlineData(72, 8, 18, 26)]
    [InlineData(72, 25, 8, 13)]
    [InlineData(72, 60, 1, 4)]
    [InlineData(19, 8, 18, 26)]
    [InlineData(19, 25, 8, 13)]
    [InlineData(19, 60, 1, 4)]
    [InlineData(1, 8, 8, 16)]
    public void WheneverPlayersJoinTheyMayHopeForAPrize(int hoursLeft, int levelsADay, int bestRank, int worstRank)
    {
        const double firstTries = 0.72, levelsASitting = 6;
        // The fixed seed gives the same tries in each run, so the bounds can be narrow without the
        // test failing by chance.
        var chance = new Random(1);
        List<int> ranks = [];
        // Steps of two keep to the odd numbers, the three-day terms over the weekend. From 301 to
        // 499 that makes 100 of them, and the median is taken from their ranks.
        for (var number = 301; number < 500; number += 2)
        {
            var term = new WakingTerm(number);
            var (end, joins) = (term.Start.AddDays(term.Days), term.Start.AddDays(term.Days).AddHours(-hoursLeft));
            var group = GroupAt(term, joins);
            var (trophies, streak) = (0, 0);
            // Only waking time counts towards the levels, but a player finishes at least one
            // sitting. With an hour left, eight levels a day would come to less than six, so six
            // are played.
            for (var level = 0; level < Math.Max(levelsASitting, levelsADay * ((term.Length - term.At(joins)) / WakingTerm.Day)); level++)
            {
                // A level that needs more than one try is still won, but breaks the streak first
                // and so gives only the lowest number. From the fifth win in a row on the highest
                // one is used.
                if (chance.NextDouble() > firstTries) streak = 0;
                trophies += PersonRankModel.MultipleNum[Math.Min(streak++, 4)];
            }
            ranks.Add(1 + group.Members(["Ada"]).Count(member => group.TrophiesOf(member, end) >= trophies));
        }
        Assert.InRange(ranks.Order().ElementAt(ranks.Count / 2), bestRank, worstRank);
    }

    [Fact]
    public void ThePeopleBeginWithATrophyLoseNoneSleepAndStopAtTheEnd()
    {
        var term = new WakingTerm(327);
        var group = GroupAt(term, term.Start);
        foreach (var member in group.Members(["Ada"]))
        {
            int[] byHour = [.. Enumerable.Range(0, 100).Select(hour => group.TrophiesOf(member, term.Start.AddHours(hour)))];
            Assert.Equal(byHour.Order(), byHour);
            // The term lasts 72 hours, so the scores at hour 72 and hour 99 must be equal.
            Assert.Equal((1, byHour[72]), (byHour[0], byHour[^1]));
            // The term starts at 15:00, so hour 9 is midnight and hour 16 is seven in the morning.
            Assert.Equal(byHour[9], byHour[16]); // from midnight to seven
        }
    }

    [Theory]
    [InlineData(72)]
    [InlineData(0.1)]
    public void NobodyWinsFasterThanAnEagerPlayer(double hoursLeft)
    {
        var term = new WakingTerm(327);
        var joins = term.Start.AddDays(term.Days).AddHours(-hoursLeft);
        var group = GroupAt(term, joins);
        foreach (var member in group.Members(["Ada"]))
        {
            int[] byLevel =
            [
                .. Enumerable.Range(-10, (int)(hoursLeft * 20) + 10)
                    .Select(level => group.TrophiesOf(member, joins.AddMinutes(3 * level + 2.9))),
            ];
            // Between two samples nobody may gain more than one win at the full streak, which is
            // the best a player could do in one level.
            Assert.InRange(byLevel.Zip(byLevel.Skip(1), (before, after) => after - before).Max(), 0, PersonRankModel.MultipleNum[^1]);
        }
    }

    /// <summary>
    /// Gives the group that a player would get who joins at this time: the one with the first place
    /// not yet gone. The two callers that join later than the start rely on it to meet people who
    /// suit the time left.
    /// </summary>
    static LeagueGroup GroupAt(WakingTerm term, DateTime joins) =>
        LeagueGroup.At(LeaguePlace.Of(term.Number, LeagueGroup.PlacesGone(term, 0, joins) + 1).GroupPath(PersonRankLevel.Bronze))!;
}
