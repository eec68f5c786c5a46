/*
 * Walks through signing in, saving, choosing between two games and deleting an account, with taps
 * on the real forms and waits for the texts they show. A phone is started for every test; some
 * start a tablet on the phone's data folder, where both find the same accounts and cloud
 * documents. GameManager is static and speaks for the device started last, so values set through
 * it after the tablet's start are the tablet's. Failures come from DocumentStore.Trouble, or from
 * folders and a database trigger that stand in the way of a write.
 */
using Microsoft.Data.Sqlite;

namespace Velmora.Tests;

/// <summary>The account's dialogs, as a player walks through them.</summary>
public sealed class AccountDialogTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so every test gets a freshly started phone.
    /// </summary>
    readonly StageDriver phone = Start();
    StageDriver? tablet;

    public void Dispose()
    {
        tablet?.Dispose();
        // The tablet may have been the current device, so the phone has to take over the static
        // game state before it is disposed.
        phone.Stage.MakeCurrent();
        phone.Dispose();
    }

    [Fact]
    public void ASecondDeviceIsAskedWhichGameToKeep()
    {
        GameManager.PlayerData.NowLevel = 120;
        SignIn(phone, isNew: true);
        phone.AdvanceUntil(() => phone.Shows("Your progress is saved!"), 5, "the first save");

        // Shares the phone's accounts and documents, so signing in finds the game at level 120
        // that the phone has saved.
        tablet = Start(phone.Stage.DataFolder);
        GameManager.PlayerData.NowLevel = 3;
        SignIn(tablet, isNew: false);
        tablet.AdvanceUntil(() => tablet.Shows("Which game do you want to keep?"), 5, "the question");
        tablet.Advance(4);
        // Escape is no answer: the level stays at 3, and the question is still there to be tapped.
        tablet.Escape();
        Assert.Equal(3, GameManager.PlayerData.NowLevel);
        tablet.Tap(tablet.Find("Account.Cloud").Find("Keep")!);
        tablet.AdvanceUntil(() => tablet.Shows("Level 120"), 5, "the level on the map");
        Assert.False(GameManager.UI.HasUIForm(nameof(SyncAccountDataPanel)));
        Assert.Equal(120, GameManager.PlayerData.NowLevel);

        // With the cloud's game chosen the two agree again, so the next save goes through without
        // a question.
        Show(tablet, nameof(ConnectAccountPanel));
        tablet.Tap("GameSync_Btn");
        tablet.AdvanceUntil(() => tablet.Shows("Your progress is saved!"), 5, "the save");
    }

    /// <summary>Two uploads that nobody has asked for find another device's game while the player is busy.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheQuestionWaitsForTheFreeMapAndComesOnceUnlessItWasAnswered(bool isAnsweredMeanwhile)
    {
        SignIn(phone, isNew: true);
        phone.AdvanceUntil(() => phone.Shows("Your progress is saved!"), 5, "the first save");
        // An open panel keeps the player busy, so the question has to wait until it is hidden.
        Show(phone, nameof(ConnectAccountPanel));
        SaveOnTablet();
        for (var uploads = 0; uploads < 2; uploads++)
        {
            FirebaseServiceUtil.SaveToServiceInOneDoc();
            phone.Advance(1);
        }
        // Calling useDevice answers in favour of this device before the question was ever shown,
        // so it must not come up afterwards.
        if (isAnsweredMeanwhile) FirebaseServiceUtil.GetDataFromServiceInOneDoc((_, _, _, useDevice) => useDevice(), null);
        phone.Advance(1);
        Assert.False(IsAsked());

        GameManager.UI.HideUIForm(nameof(ConnectAccountPanel));
        phone.Advance(2);
        Assert.Equal(!isAnsweredMeanwhile, IsAsked());
        if (isAnsweredMeanwhile) return;
        phone.Tap(phone.Find("Account.This device").Find("Keep")!);
        phone.Advance(2);
        // Two uploads met the other game, yet one answer settles both.
        Assert.False(IsAsked());
    }

    /// <summary>On a slow line the answer takes longer than the way into a level.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NoQuestionComesOverALevelThoughThePlayerHasAskedForTheirGame(bool isSave)
    {
        SignIn(phone, isNew: true);
        phone.AdvanceUntil(() => phone.Shows("Your progress is saved!"), 5, "the first save");
        SaveOnTablet();
        new LevelGame(phone).Enter();
        // The player asks either by saving with a callback or through the panel's button. Both
        // answers arrive inside the level and have to wait for the map.
        if (isSave)
        {
            FirebaseServiceUtil.SaveToServiceInOneDoc(_ => { });
        }
        else
        {
            Show(phone, nameof(SuccessSaveDataPanel));
            phone.Tap("Continue_Btn");
        }
        phone.Advance(2);
        Assert.False(IsAsked());

        ProcedureUtil.ProcedureGameToMap();
        phone.AdvanceUntil(IsAsked, what: "the question");
    }

    [Fact]
    public void WhoAsksForTheirSavedGameTwiceOnASlowLineIsAnsweredOnce()
    {
        // The silence begins after the sign-in and just before the first search, so only the
        // search is left without an answer.
        SignIn(phone, isNew: true, () => Outside.DocumentStore.Trouble = DocumentTrouble.Silence);
        phone.Advance(4);
        phone.Tap("Continue_Btn");
        phone.AdvanceUntil(() => phone.Shows("Connection lost"), 10, "the bad news");
        phone.Advance(1);
        phone.Escape();
        // The second tap came about four seconds after the first, so an answer of its own would
        // follow about that much later. Six seconds in all are enough to see it.
        phone.Advance(5);
        Assert.False(phone.Shows("Connection lost"));
    }

    [Fact]
    public void WhoeverHasSavedAGameIsKnownByItsFace()
    {
        GameManager.PlayerData.HeadPortrait = 4;
        SignIn(phone, isNew: true);
        phone.AdvanceUntil(() => phone.Shows("Your progress is saved!"), 5, "the first save");

        tablet = Start(phone.Stage.DataFolder);
        ChooseAccount(tablet);
        // Read from the list of accounts, before the tablet has signed in or fetched a game.
        Assert.Equal("HeadPortrait_4", tablet.Find("Account").Find<Sprite>()!.Key);
    }

    [Fact]
    public void AGameThatCouldNotBeReadIsLookedForAgainAndNotOverwritten()
    {
        GameManager.PlayerData.NowLevel = 120;
        SignIn(phone, isNew: true);
        phone.AdvanceUntil(() => phone.Shows("Your progress is saved!"), 5, "the first save");

        tablet = Start(phone.Stage.DataFolder);
        // Refuses the tablet's first look at the cloud, where the phone's level 120 lies.
        SignIn(tablet, isNew: false, () => Outside.DocumentStore.Trouble = DocumentTrouble.Refusal);
        tablet.AdvanceUntil(() => tablet.Shows("Connection lost"), 5, "the bad news");
        Outside.DocumentStore.Trouble = DocumentTrouble.None;
        tablet.Advance(0.5f);
        tablet.Tap("Play_Btn");
        // The question can only come if the phone's game is still in the cloud: the failed read
        // didn't lead to an upload over it.
        tablet.AdvanceUntil(() => tablet.Shows("Which game do you want to keep?"), 5, "the question");
    }

    [Fact]
    public void WhoChangesTheirMindIsNotSignedIn()
    {
        Show(phone, nameof(SignInPanel));
        phone.Tap("Google_Btn");
        phone.AdvanceUntil(() => phone.Shows("Who is playing?"), 5, "the accounts");
        phone.Advance(0.5f);
        phone.Escape();
        phone.AdvanceUntil(() => phone.Shows("Not signed in"), 5, "the answer");
        // Leaving the list of accounts gives an answer of its own and must not leave a user's ID
        // behind.
        Assert.True(string.IsNullOrEmpty(GameManager.PlayerData.UserID));
    }

    [Fact]
    public void WhoCannotBecomeAnAccountOnAFullDiskIsToldAndMayTryAgain()
    {
        // A folder with the name of the new accounts file makes writing that file fail, much as a
        // full disk would. Deleting it lets the second try succeed.
        var obstacle = Directory.CreateDirectory(Path.Combine(phone.Stage.DataFolder, "accounts.json.new"));
        ChooseAccount(phone);
        phone.Tap("NewAccount");
        phone.AdvanceUntil(() => phone.Shows("can't be saved"), 5, "the bad news");
        obstacle.Delete();
        phone.Advance(1);
        phone.Escape();
        phone.Advance(1);
        phone.Tap("NewAccount");
        phone.AdvanceUntil(() => phone.Shows("You are signed in."), 5, "the welcome");
    }

    [Fact]
    public void OnAFullDiskSaveNowDoesNotBlameTheConnection()
    {
        SignIn(phone, isNew: true);
        // Lets the first save finish, so that the trigger below meets only the save the player
        // asks for.
        phone.Advance(4);
        // Without pooling the connection really closes at the end of the block and doesn't hold on
        // to the database file.
        using (var database = new SqliteConnection($"Data Source={Path.Combine(phone.Stage.DataFolder, "documents.db")};Pooling=False"))
        {
            database.Open();
            // The trigger fails each insert into the document table, so the store itself reports
            // the error while the connection is in order.
            using var refusal = new SqliteCommand(
                "CREATE TRIGGER refusal BEFORE INSERT ON document BEGIN SELECT RAISE(FAIL, 'disk is full'); END", database);
            refusal.ExecuteNonQuery();
        }
        Show(phone, nameof(ConnectAccountPanel));
        phone.Tap("GameSync_Btn");
        phone.AdvanceUntil(() => phone.Shows("can't be saved"), 5, "the bad news");
    }

    [Fact]
    public void AnAccountIsOnlyErasedOnceTheCloudHasForgottenIt()
    {
        GameManager.PlayerData.NowLevel = 120;
        SignIn(phone, isNew: true);
        phone.Advance(2);
        Outside.DocumentStore.Trouble = DocumentTrouble.Refusal;
        Show(phone, nameof(DeleteAccountPanel));
        phone.Tap("Continue_Btn");
        phone.Advance(1);
        phone.Tap("Claim_InputField");
        // The trailing space keeps the button locked; Backspace leaves the exact word, and the
        // button can be tapped.
        phone.Type("CONFIRM ");
        Assert.False(phone.Find("Ok_Btn").Interactable);
        phone.Press(Key.Backspace);
        phone.Tap("Ok_Btn");
        phone.Advance(1);
        phone.Tap("Continue_Btn");
        phone.AdvanceUntil(() => phone.Shows("Nothing was lost"), 5, "the failure");
        // The cloud refused to forget the account, so the game on the device has to be untouched.
        Assert.Equal(120, LevelModel.Instance.GetLocalModel().Level);

        Outside.DocumentStore.Trouble = DocumentTrouble.None;
        phone.Advance(3);
        phone.Tap("Continue_Btn");
        phone.AdvanceUntil(() => ((NoDesktop)phone.Stage.Desktop).HasQuit, 5, "the end");
        GameManager.PlayerData.NowLevel = 121; // whatever the closing game still writes
        phone.Stage.SayQuitting();
        phone.Advance(1);
        // Closes the settings before the same folder is opened again, so that the count comes from
        // what is on the disk.
        phone.Stage.Settings.Dispose();
        using var next = SettingsStore.Open(phone.Stage.DataFolder);
        // No setting and no account remains, which also shows that the late level 121 wasn't
        // written.
        Assert.Equal((0, 0), (next.Count, ((LocalSignIn)Outside.SignIn).Accounts.Count));
    }

    /// <summary>
    /// The first two rows are neighbours: a single coin more takes the size from 60 to 50.
    /// </summary>
    [Theory]
    [InlineData(99_999, 60)]
    [InlineData(100_000, 50)]
    [InlineData(1_000_000, 42)]
    [InlineData(10_000_000, 36)]
    public void LargeFortunesAreWrittenSmaller(int coins, float size) => Assert.Equal(size, LocalDataPanelManager.FontSizeFor(coins));

    [Fact]
    public void SaveNowSaysWhatKeptItFromSaving()
    {
        SignIn(phone, isNew: true);
        phone.Advance(4);
        var path = FirebaseServiceUtil.AllModelDocumentPath(GameManager.PlayerData.UserID!);
        // Puts a document in the cloud that holds a level and nothing else. Saving has to report
        // it as unreadable, not as a lost connection.
        Outside.Documents.Commit([DocumentChange.Set(path, new Dictionary<string, object> { ["LevelModel.Level"] = 9 })]);
        Show(phone, nameof(ConnectAccountPanel));
        phone.Tap("GameSync_Btn");
        phone.AdvanceUntil(() => phone.Shows("We couldn't read your saved game"), 5, "the bad news");

        phone.Advance(3);
        Outside.DocumentStore.Trouble = DocumentTrouble.Refusal;
        phone.Tap("GameSync_Btn");
        phone.AdvanceUntil(() => phone.Shows("Connection lost"), 5, "the other bad news");
        // A lost connection during a save offers a plain OK on this button.
        Assert.Equal("Common.OK", ((CandyButton)phone.Find("Play_Btn")).Face.Text);
    }

    [Fact]
    public void AnAccountWithoutANameIsNotOffered()
    {
        // Of a nameless entry, a null and a complete one, only the last can be offered, so tapping
        // the account signs in with ID 2.
        File.WriteAllText(Path.Combine(phone.Stage.DataFolder, "accounts.json"), """[{"Id":"1"},null,{"Id":"2","Name":"Ann"}]""");
        SignIn(phone, isNew: false);
        Assert.Equal("2", GameManager.PlayerData.UserID);
    }

    [Fact]
    public void APlayerWhoseGameCannotBeSavedIsToldOnce()
    {
        // A folder stands where the lock file belongs, so the settings in this data folder can't
        // be opened for writing. Parent turns the created path back into the data folder.
        var folder = Directory.CreateDirectory(Path.Combine(phone.Stage.DataFolder, "other", "settings.lock")).Parent!.FullName;
        tablet = Start(folder);
        tablet.AdvanceUntil(() => tablet.Shows("can't be saved"), 5, "the warning");
        tablet.Advance(1);
        tablet.Escape();
        // Gives the game something new to save; the failure that follows must not bring the
        // warning back.
        GameManager.PlayerData.NowLevel = 2;
        tablet.Advance(10);
        Assert.False(tablet.Shows("can't be saved"));
    }

    [Fact]
    public void ADiskThatFailsInALevelIsToldOfBeforeTheNextAndTriedUntilItWorks()
    {
        using var game = new LevelGame();
        game.Enter();
        var file = Path.Combine(game.Driver.Stage.DataFolder, "settings");
        // closed files have to be written afresh, and there a folder stands in the way
        game.Driver.Stage.Settings.Dispose();
        var obstacle = Directory.CreateDirectory($"{file}.copy.new");
        game.Win();
        game.ReachWellDone();
        game.Press("Home");
        game.Driver.AdvanceUntil(() => game.Driver.Shows("can't be saved"), 30, "the warning");
        // The failed write is logged once, however often it has been tried by now.
        Assert.Single(game.Driver.Errors);

        // Changed while the disk still fails. Once the obstacle is gone, the name has to reach the
        // file within four seconds without the player doing anything.
        GameManager.PlayerData.PlayerName = "Annabel";
        game.Driver.Advance(1);
        obstacle.Delete();
        game.Driver.Advance(4);
        Assert.Contains("Annabel", File.ReadAllText(file));
    }

    static bool IsAsked() => GameManager.UI.HasUIForm(nameof(SyncAccountDataPanel));

    /// <summary>
    /// Merges a foreign upload mark into the saved game, so the phone takes it for another device's
    /// work while the other fields stay. The path needs the user's ID, so sign in first.
    /// </summary>
    static void SaveOnTablet() => Outside.Documents.Commit(
    [
        DocumentChange.Merge(
            FirebaseServiceUtil.AllModelDocumentPath(GameManager.PlayerData.UserID!),
            new Dictionary<string, object> { ["SaveData.Upload"] = "the tablet's" }),
    ]);

    /// <summary>
    /// A fixed time and seed make runs repeatable. The new device becomes the current one, and the
    /// method returns only once its map is reached.
    /// </summary>
    static StageDriver Start(string data = "")
    {
        var device = new StageDriver(new StageOptions { Now = new DateTime(2026, 5, 4, 10, 0, 0), Seed = 1, Data = data });
        GameManager.StartGame();
        device.AdvanceUntil(() => LevelGame.IsOnMap, what: "the map");
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide(); // the map leaves the player alone
        return device;
    }

    static void Show(StageDriver device, string form)
    {
        GameManager.UI.ShowUIForm(form);
        device.Advance(1);
    }

    /// <summary>
    /// Stops at the open list of accounts; the extra half second lets it settle before a test taps
    /// or leaves it.
    /// </summary>
    static void ChooseAccount(StageDriver device)
    {
        Show(device, nameof(SignInPanel));
        device.Tap("Google_Btn");
        device.AdvanceUntil(() => device.Shows("Who is playing?"), 5, "the accounts");
        device.Advance(0.5f);
    }

    /// <summary>As a new account, or with the one that is known on this machine; up to the search for its saved game.</summary>
    static void SignIn(StageDriver device, bool isNew, Action? beforeSearch = null)
    {
        ChooseAccount(device);
        device.Tap(isNew ? "NewAccount" : "Account");
        device.AdvanceUntil(() => device.Shows("You are signed in."), 5, "the welcome");
        device.Advance(1);
        // Runs between the welcome and the tap that starts the search, so trouble set here strikes
        // the search and not the sign-in.
        beforeSearch?.Invoke();
        device.Tap("Continue_Btn");
    }
}
