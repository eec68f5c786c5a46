/*
 * Plays cloud saving for one account on two simulated devices and checks which game survives. The
 * constructor starts the phone and signs it in; BeginTablet adds a second device on the phone's
 * data folder, so that both reach the same documents. GameManager and the model singletons speak
 * for the device made current last, so a test calls On, Save or BeginTablet before it touches that
 * device's game. Save adds its outcome to results, while Fetch returns two summaries and the two
 * actions that settle the choice. Two wrappers around the documents delay transactions, lose their
 * answers or let another device in between.
 */
using System.Diagnostics.CodeAnalysis;
using Microsoft.Data.Sqlite;

namespace Velmora.Tests;

/// <summary>One player with two devices. The second game in a folder has settings of its own and shares the documents.</summary>
public sealed class CloudSaveTests : IDisposable
{
    /// <summary>
    /// Both devices sign in with this account, so their uploads compete for one document.
    /// </summary>
    static readonly Account account = new("ann", "Ann");

    readonly StageDriver phone = new();
    /// <summary>
    /// Outcomes of both devices in the order in which they were answered, so results[^1] belongs to
    /// the latest one.
    /// </summary>
    readonly List<CloudSaveResult> results = [];
    StageDriver? tablet;

    public CloudSaveTests() => Begin(phone);

    public void Dispose()
    {
        // The tablet works in the phone's folder and may still be current, so it goes first and
        // the phone is made current before its own disposal.
        tablet?.Dispose();
        On(phone);
        phone.Dispose();
    }

    [Theory]
    [InlineData(2026)]
    [InlineData(2039)]
    public void ALongGameIsNotOverwrittenByAFreshOne(int year)
    {
        // The clock can only be moved by a span, hence the subtraction. In 2039 a count of Unix
        // seconds no longer fits into a signed 32-bit integer, and the saves must work all the
        // same.
        phone.Stage.Clock.Skip(new DateTime(year, 5, 4, 10, 0, 0) - phone.Stage.Clock.Now);
        GameManager.PlayerData.NowLevel = 120;
        ItemModel.Instance.AddAdditionalItem(TotalItemType.Coin, 500, isSave: true);
        Save(phone);
        phone.Advance(60);
        Save(phone);

        // The tablet's clock stands in 2026 in both rows, so in the 2039 row the cloud's copy lies
        // years in its future and must still count as another game.
        BeginTablet();
        GameManager.PlayerData.NowLevel = 3;
        Save(tablet);
        Assert.Equal([CloudSaveResult.Done, CloudSaveResult.Done, CloudSaveResult.OtherCopy], results);

        var (server, device, useServer, _) = Fetch(tablet);
        // The phone's 1500 coins are the 1000 a new game has, as the tablet shows below, plus the
        // 500 added. The time is that of the second save, 60 seconds after 10:00.
        Assert.Equal(("120", "2", "1500", $"05/04/{year} 10:01"), (server.Level, server.Star, server.Coin, server.LastUploadTime));
        Assert.Equal(("3", "1000"), (device.Level, device.Coin));
        useServer();
        Assert.Equal((120, 1500), (GameManager.PlayerData.NowLevel, ItemModel.Instance.GetItem(TotalItemType.Coin)));
        // Having taken the cloud's copy, the tablet may replace it. That turns the phone, accepted
        // twice before, into the device that does not know the copy.
        Save(tablet);
        Assert.Equal(CloudSaveResult.Done, results[^1]);

        Save(phone);
        Assert.Equal(CloudSaveResult.OtherCopy, results[^1]);
    }

    [Fact]
    public void AnUploadWhoseAnswerIsStillOutIsNoOtherGame()
    {
        // No frames pass after this call, so its answer is still out when Save starts the second
        // upload. The second must recognise the first as this device's own, although no success
        // has been reported yet.
        FirebaseServiceUtil.SaveToServiceInOneDoc(results.Add);
        Save(phone);
        Assert.Equal([CloudSaveResult.Done, CloudSaveResult.Done], results);
    }

    [Fact]
    public void AnUploadStillUnderWayDoesNotSendTheGameThatThePlayerGaveUp()
    {
        var useServer = OfferTheLongGame().UseServer;
        // Holds the tablet's upload back until useServer has replaced level 3 by 120. By then the
        // cloud's copy is known to the tablet, so an upload that had gathered its content at the
        // start would be let in and put level 3 over 120.
        var slow = new SlowDocuments(Outside.Documents);
        Outside.Documents = slow;
        Save(tablet);
        useServer();
        slow.LetThrough!();
        tablet.AdvanceFrames(2);
        Assert.Equal((CloudSaveResult.Done, "120"), (results[^1], Fetch(tablet).Server.Level));
    }

    [Fact]
    public void WhoeverChoosesTheCloudWhileTheDevicesGameIsOnItsWayFindsTheirChoiceThere()
    {
        var (_, _, useServer, useDevice) = OfferTheLongGame();
        // This starts the upload of level 3, and the other choice follows before any frame has
        // passed. The later choice has to win on the device and in the cloud, so both must end at
        // 120.
        useDevice();
        useServer();
        tablet.AdvanceFrames(3);
        Assert.Equal((120, "120"), (GameManager.PlayerData.NowLevel, Fetch(tablet).Server.Level));
    }

    [Fact]
    public void UploadsWhoseAnswersWereLostDontPassForOneAnother()
    {
        GameManager.PlayerData.NowLevel = 5;
        // The phone's uploads reach the cloud but are reported as failed. The tablet adopts the
        // first, at level 5, and the phone then replaces it with level 120. The tablet knows only
        // the first, so its own save must be refused, or it would put level 5 over 120.
        Outside.Documents = new SlowDocuments(Outside.Documents) { LosesAnswers = true };
        Save(phone);
        BeginTablet();
        Fetch(tablet).UseServer();
        On(phone);
        GameManager.PlayerData.NowLevel = 120;
        Save(phone);
        Save(tablet);
        Assert.Equal((CloudSaveResult.OtherCopy, "120"), (results[^1], Fetch(tablet).Server.Level));
    }

    /// <summary>Both decide on the same state of the cloud, in the same second; the phone's upload is then tried again, or lost.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OfTwoDevicesThatSaveAtTheSameMomentTheSecondIsAsked(bool triesAgain)
    {
        Save(phone);
        BeginTablet();
        Fetch(tablet).UseServer();
        On(phone);
        // With the clocks set alike, a time stamp alone could not tell the two uploads apart.
        phone.Stage.Clock.Skip(tablet.Stage.Clock.Now - phone.Stage.Clock.Now);
        // The callback runs within the phone's transaction. It must end by making the phone
        // current again, because the phone's upload goes on afterwards and would otherwise read
        // the tablet's game.
        Outside.Documents = new OvertakenDocuments(Outside.Documents, triesAgain, () =>
        {
            On(tablet);
            GameManager.PlayerData.NowLevel = 7;
            Save(tablet);
            On(phone);
        });
        Save(phone);
        // Without a retry the first save only reports a failure, so a second one is needed to meet
        // the tablet's copy. With a retry, the first save already decides anew on level 7.
        if (!triesAgain) Save(phone);
        Assert.Equal((CloudSaveResult.OtherCopy, "7"), (results[^1], Fetch(phone).Server.Level));
    }

    [Fact]
    public void AnUploadThatArrivedUnheardIsStillKnownAfterOneThatFailed()
    {
        // Kept so that the second wrapper goes around the real documents and not around the one
        // that loses answers.
        var real = Outside.Documents;
        Outside.Documents = new SlowDocuments(real) { LosesAnswers = true };
        Save(phone);
        // The first upload was written but unheard; this one fails and writes nothing. The third
        // finds the first one's copy in the cloud and must still know it, so remembering just the
        // latest attempt would not do.
        Outside.Documents = new OvertakenDocuments(real, triesAgain: false, () => { });
        Save(phone);
        Save(phone);
        Assert.Equal([CloudSaveResult.Unreachable, CloudSaveResult.Unreachable, CloudSaveResult.Done], results);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(10)]
    public void APortraitThatThisGameLacksGivesWayToOneItHas(int portrait)
    {
        // Portraits run from 1 to 9, so the rows lie outside at either end. The doubled dollar
        // sign keeps single braces literal, as the JSON needs. A copy with nothing but these two
        // values is still offered.
        WriteCopy($$"""{"CommonModel.HeadPortrait":{{portrait}},"SaveData.TimeStamp":1790000000}""");
        Fetch(phone).UseServer();
        Assert.InRange(GameManager.PlayerData.HeadPortrait, 1, 9);
    }

    [Fact]
    public void ChoosingTheDeviceReplacesTheCloudsCopy()
    {
        // The tablet has not adopted the phone's copy, so a plain save would be refused as
        // OtherCopy; only this explicit choice may overwrite level 120 with 3.
        OfferTheLongGame().UseDevice();
        tablet.AdvanceFrames(2);
        Assert.Equal("3", Fetch(tablet).Server.Level);
        Assert.Equal(3, GameManager.PlayerData.NowLevel);
    }

    /// <summary>Or yesterday's wins would pay for today's goals, and yesterday's spin would be today's.</summary>
    [Theory]
    [InlineData(0, 20, false)]
    [InlineData(1, 0, true)]
    public void WhatACopyCountsForItsDayEndsWithThatDay(int daysLater, int wins, bool hasFreeSpin)
    {
        GameManager.PlayerData.NowLevel = 120;
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 20);
        PlayerBehaviorModel.Instance.RecordFirstFreeTrun();
        Save(phone);
        phone.Stage.Clock.Skip(TimeSpan.FromDays(daysLater));
        // On the same day the copy brings back its 20 wins and the used spin. A day later both
        // have lapsed: the count is 0 and the spin is free again.
        Fetch(phone).UseServer();
        Assert.Equal(wins, GameManager.Objective.GetObjectiveProgress(new() { Type = ObjectiveType.Pass_Levels }, isAllTime: false));
        Assert.Equal(hasFreeSpin, PlayerBehaviorModel.Instance.IsFirstFreeTurnByDaliy);
    }

    [Fact]
    public void ADamagedCopyIsRefusedWhole()
    {
        Save(phone);
        // The merge changes two values of a good copy, so the list that breaks off is the only
        // damage. Level 500 is readable by itself, and the level staying at 1 below shows that
        // nothing is applied before the whole copy has been read.
        Outside.Documents.Commit([DocumentChange.Merge(FirebaseServiceUtil.AllModelDocumentPath(account.Id), new Dictionary<string, object>
        {
            ["LevelModel.Level"] = 500, ["BGModel.HaveBuyBGIDs"] = "[1, 2",
        })]);
        FirebaseServiceUtil.GetDataFromServiceInOneDoc((_, _, _, _) => Assert.Fail("offered"), results.Add);
        phone.AdvanceFrames(2);
        Assert.Equal([CloudSaveResult.Done, CloudSaveResult.Malformed], results);
        Assert.Contains(phone.Errors, line => line.Contains("BGModel.HaveBuyBGIDs"));
        Assert.Equal(1, GameManager.PlayerData.NowLevel);
    }

    [Fact]
    public void NoCopyAndNoAnswerAreToldApart()
    {
        // An offer would fail the test at once, so only the outcome callback may answer.
        FirebaseServiceUtil.GetDataFromServiceInOneDoc((_, _, _, _) => Assert.Fail("offered"), results.Add);
        phone.AdvanceFrames(2);
        Outside.Network = new LocalNetwork { IsReachable = false };
        FirebaseServiceUtil.GetDataFromServiceInOneDoc((_, _, _, _) => Assert.Fail("offered"), results.Add);
        Save(phone);
        GameManager.Firebase.SignOut();
        Save(phone);
        Assert.Equal([CloudSaveResult.NoCopy, CloudSaveResult.Unreachable, CloudSaveResult.Unreachable, CloudSaveResult.NotReady], results);
        // None of the uploads succeeded, so no time of a last save may have been noted.
        Assert.Equal("", PlayerLoginModel.Instance.Data.RecordLastSaveDataTime);
    }

    [Fact]
    public void SigningInKeepsTheNameThePlayerChose()
    {
        var player = GameManager.PlayerData;
        Assert.Equal(
            (account.Id, LoginType.Google, "Ann", "Ann"), (player.UserID, player.LoginSdkName, player.UserName, player.PlayerName));
        // Differs from the account's name, so the test can see whether the next sign-in overwrites
        // it.
        player.PlayerName = "Queen";
        ((LocalSignIn)Outside.SignIn).Chooser = (_, chosen) => chosen(new Account("bob", "Bob"));

        var answers = new List<bool>();
        GameManager.Firebase.SigninWithGoogle(answers.Add);
        // The state changes with the call itself; the account follows only after the frames below.
        Assert.Equal("SigninWithGoogle", GameManager.CurState);
        phone.AdvanceFrames(2);
        // Only the ID follows the new account; both names stay as they were.
        Assert.Equal(("bob", "Ann", "Queen"), (player.UserID, player.UserName, player.PlayerName));

        Outside.Network = new LocalNetwork { IsReachable = false };
        GameManager.Firebase.SigninWithGoogle(answers.Add);
        GameManager.Firebase.SigninWithFacebook(answers.Add);
        // No frames pass after the last two calls, so without a network the refusal is given at
        // once.
        Assert.Equal([true, false, false], answers);
    }

    [Fact]
    public void WhatADeviceKnewOfAnAccountEndsWithItsSignOut()
    {
        GameManager.PlayerData.NowLevel = 13;
        Save(phone);
        GameManager.Firebase.SignOut();
        GameManager.PlayerData.NowLevel = 3; // another account's game
        // The chooser set in Begin still picks the same account. Although this device wrote the
        // copy itself, signing out ended that knowledge, so level 3 may not replace 13 unasked.
        GameManager.Firebase.SigninWithGoogle(null);
        phone.AdvanceFrames(2);
        Save(phone);
        Assert.Equal((CloudSaveResult.OtherCopy, "13"), (results[^1], Fetch(phone).Server.Level));
    }

    [Fact]
    public void ADeviceThatLostARecordAsksBeforeItUploads()
    {
        GameManager.PlayerData.NowLevel = 120;
        Save(phone);
        // An unclosed brace makes the stored level record unreadable. The models must then be
        // forgotten, or the level 120 still in memory would be used and the loss would go
        // unnoticed.
        phone.Stage.Settings.SetString(LevelModel.Instance.PrefName, "{");
        ModelUtil.ForgetModels();
        Save(phone);
        Assert.Equal((CloudSaveResult.OtherCopy, "120"), (results[^1], Fetch(phone).Server.Level));
    }

    [Fact]
    public void ADeviceWhoseFilesHaveBothLostItsLevelAsksBeforeItUploads()
    {
        GameManager.PlayerData.NowLevel = 120;
        // Both files must hold level 120 by the time they are spoilt, or the replacement below
        // would change nothing.
        phone.AdvanceFrames(2);
        Save(phone);
        // Closes the settings before their files are edited, and leaves them to the next stage, as
        // a second game in the folder would otherwise have settings of its own.
        phone.Stage.Settings.Dispose();
        foreach (var name in new[] { "settings", "settings.copy" })
        {
            var file = Path.Combine(phone.Stage.DataFolder, name);
            File.WriteAllText(file, File.ReadAllText(file).Replace("\"Level\":120", "\"Level\":###"));
        }

        // Plays a restart on the same folder, held in the tablet's field so that Dispose cleans it
        // up. There is no new sign-in: the kept settings still know the account, or the save would
        // end as NotReady.
        tablet = new StageDriver(new StageOptions { Now = phone.Stage.Clock.Now, Seed = 2, Data = phone.Stage.DataFolder });
        GameManager.CreateServices();
        GameManager.Firebase.InitFirebaseApp();
        Save(tablet);
        Assert.Equal((1, CloudSaveResult.OtherCopy), (GameManager.PlayerData.NowLevel, results[^1]));
    }

    /// <summary>
    /// The rows lack the time, have a time that is no number, a level below 1, a level that is no
    /// number, and text that is no JSON at all.
    /// </summary>
    [Theory]
    [InlineData("""{"LevelModel.Level":120}""")]
    [InlineData("""{"LevelModel.Level":120,"SaveData.TimeStamp":"yesterday"}""")]
    [InlineData("""{"LevelModel.Level":0,"SaveData.TimeStamp":1790000000}""")]
    [InlineData("""{"LevelModel.Level":"many","SaveData.TimeStamp":1790000000}""")]
    [InlineData("no JSON")]
    public void AMalformedCopyIsCalledSoAndNeverReplaced(string content)
    {
        WriteCopy(content);
        Save(phone);
        FirebaseServiceUtil.GetDataFromServiceInOneDoc((_, _, _, _) => Assert.Fail("offered"), results.Add);
        phone.AdvanceFrames(2);
        Assert.Equal([CloudSaveResult.Malformed, CloudSaveResult.Malformed], results);
        // Reads the stored text itself, so even a rewrite with the same meaning would show.
        Assert.Equal(content, AskDatabase("SELECT content FROM document"));
    }

    [Fact]
    public void ACopyFromBeyondTheCalendarIsOfferedAllTheSame()
    {
        // Counted in seconds, this time lies tens of thousands of years ahead, past the year 9999
        // where DateTime ends. The copy is still offered, with the same upload time as the
        // device's summary.
        WriteCopy("""{"LevelModel.Level":120,"SaveData.TimeStamp":1790000000000}""");
        var (server, device, _, _) = Fetch(phone);
        Assert.Equal(("120", device.LastUploadTime), (server.Level, server.LastUploadTime));
    }

    [Theory]
    [InlineData(1790000000, CloudSaveResult.Done)]
    [InlineData(1790000001, CloudSaveResult.OtherCopy)]
    public void ACopyWithoutAMarkIsKnownByItsTime(int seen, CloudSaveResult result)
    {
        WriteCopy("""{"LevelModel.Level":120,"SaveData.TimeStamp":1790000000}""");
        // Without a mark the times must match exactly. In the second row the device has seen a
        // time one second later than the copy's, and that is still OtherCopy, so being no newer is
        // not enough.
        foreach (var key in new[] { "SaveData.SeenTimeStamp", "SaveData.SentTimeStamp" }) phone.Stage.Settings.SetString(key, $"{seen}");
        Save(phone);
        Assert.Equal(result, results[^1]);
    }

    void WriteCopy(string content)
    {
        // The update below needs an existing row, so a real upload comes first; its outcome is
        // then cleared so that tests count only their own. The content is put between single
        // quotes and must not contain one.
        Save(phone);
        results.Clear();
        AskDatabase($"UPDATE document SET content = '{content}'");
    }

    object? AskDatabase(string question)
    {
        // Without pooling the connection lets go of the database file on disposal, so the game's
        // own documents are not disturbed by a handle left open.
        using var database = new SqliteConnection($"Data Source={Path.Combine(phone.Stage.DataFolder, "documents.db")};Pooling=False");
        database.Open();
        using var command = new SqliteCommand(question, database);
        return command.ExecuteScalar();
    }

    static void On(StageDriver device) => device.Stage.MakeCurrent();

    [MemberNotNull(nameof(tablet))]
    void BeginTablet()
    {
        // The shared data folder is what makes this a second device of the same player. The clock
        // starts at noon on 4 May 2026, wherever the phone's clock stands.
        tablet = new StageDriver(new StageOptions { Now = new DateTime(2026, 5, 4, 12, 0, 0), Seed = 2, Data = phone.Stage.DataFolder });
        Begin(tablet);
    }

    static void Begin(StageDriver device)
    {
        // The order matters: the device becomes current, its services exist before Firebase
        // starts, and the chooser is set before the sign-in asks it. The frames then deliver the
        // account.
        On(device);
        GameManager.CreateServices();
        GameManager.Firebase.InitFirebaseApp();
        ((LocalSignIn)Outside.SignIn).Chooser = (_, chosen) => chosen(account);
        GameManager.Firebase.SigninWithGoogle(null);
        device.AdvanceFrames(2);
    }

    void Save(StageDriver device)
    {
        On(device);
        FirebaseServiceUtil.SaveToServiceInOneDoc(results.Add);
        device.AdvanceFrames(2);
    }

    /// <summary>
    /// Expects the device to be current already, since unlike Save it does not call On. The offer
    /// arrives during the frames; if none comes, reading its value throws and the test fails there.
    /// </summary>
    static (CloudSaveSummary Server, CloudSaveSummary Device, Action UseServer, Action UseDevice) Fetch(StageDriver device)
    {
        (CloudSaveSummary, CloudSaveSummary, Action, Action)? offer = null;
        FirebaseServiceUtil.GetDataFromServiceInOneDoc(
            (server, own, useServer, useDevice) => offer = (server, own, useServer, useDevice), null);
        device.AdvanceFrames(2);
        return offer!.Value;
    }

    /// <summary>At level 3, the tablet may choose the phone's game at level 120.</summary>
    [MemberNotNull(nameof(tablet))]
    (CloudSaveSummary Server, CloudSaveSummary Device, Action UseServer, Action UseDevice) OfferTheLongGame()
    {
        // Expects the phone to be current, and leaves the tablet current with nothing chosen yet.
        GameManager.PlayerData.NowLevel = 120;
        Save(phone);
        BeginTablet();
        GameManager.PlayerData.NowLevel = 3;
        return Fetch(tablet);
    }

    /// <summary>A transaction waits until it is let through, or goes through at once and seems to fail.</summary>
    sealed class SlowDocuments(IDocuments real) : IDocuments
    {
        public bool LosesAnswers { get; init; }

        /// <summary>
        /// Null until a transaction has been held back; a further one replaces it.
        /// </summary>
        public Action? LetThrough { get; private set; }

        public void Transact(string path, Func<IReadOnlyDictionary<string, object>?, DocumentChange?> decide, Action<bool> answer)
        {
            // The change is really written; only its true answer is dropped and replaced by false.
            if (LosesAnswers) real.Transact(path, decide, _ => answer(false));
            else LetThrough = () => real.Transact(path, decide, answer);
        }

        public void Read(string path, Action<DocumentReading> answer) => real.Read(path, answer);

        public void Commit(IReadOnlyList<DocumentChange> changes, Action<bool>? answer) => real.Commit(changes, answer);

        public IDisposable Listen(string path, Action<IReadOnlyDictionary<string, object>?> changed) => real.Listen(path, changed);
    }
    /// <summary>Another device is faster than the first transaction, which is then decided anew, or fails.</summary>
    sealed class OvertakenDocuments(IDocuments real, bool triesAgain, Action overtake) : IDocuments
    {
        bool isOvertaken;

        public void Transact(string path, Func<IReadOnlyDictionary<string, object>?, DocumentChange?> decide, Action<bool> answer)
        {
            if (isOvertaken)
            {
                real.Transact(path, decide, answer);
                return;
            }
            // Set before anything else runs, so that a transaction started during overtake goes
            // straight through. Only the first one is ever overtaken.
            isOvertaken = true;
            real.Transact(path, known =>
            {
                // The decision must have been to write, or there would be nothing to overtake.
                // Returning null then leaves the document as it is.
                Assert.NotNull(decide(known));
                return null;
            }, _ => { });
            overtake();
            if (triesAgain) real.Transact(path, decide, answer);
            else answer(false);
        }

        public void Read(string path, Action<DocumentReading> answer) => real.Read(path, answer);

        public void Commit(IReadOnlyList<DocumentChange> changes, Action<bool>? answer) => real.Commit(changes, answer);

        public IDisposable Listen(string path, Action<IReadOnlyDictionary<string, object>?> changed) => real.Listen(path, changed);
    }
}
