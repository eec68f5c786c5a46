/*
 * Runs one whole game for a league or duel test and offers short calls for what its player does.
 * The game's singletons answer for whichever stage was made current last. So the methods reach
 * them through Driver or Mine, which both make this game's stage current first, and a test can
 * switch between players from one line to the next. A reference taken from one player should not
 * be mixed with static calls after another has acted.
 */
using Velmora.Game.Duel;
using Velmora.Game.League;

namespace Velmora.Tests;

/// <summary>A player at level 40 on a Saturday noon, when league and duels are open. Several can run side by side.</summary>
sealed class Contestant : IDisposable
{
    public static readonly DateTime Saturday = new(2026, 12, 26, 12, 0, 0);

    /// <param name="folder">Games with the same folder share their documents.</param>
    /// <param name="name">Without one the game goes on as it was saved, and its map isn't reached yet.</param>
    public Contestant(string? name, string folder = "", DateTime? now = null)
    {
        // The first letter is the seed, so Ann (65) and Ben (66) differ while each run of a test
        // repeats itself. An empty name would throw here; only null falls back to 1.
        Game = new(new StageOptions { Now = now ?? Saturday, Seed = name?[0] ?? 1, Data = folder });
        if (name == null) return;
        Game.ReachMap();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        (Player.NowLevel, Player.PlayerName, League.HasShownWelcome) = (40, name, true);
        Player.AddItemNum(TotalItemData.Coin, 9000);
        foreach (var prop in Game.Props) Player.AddItemNum(prop, 30);
        Duel.SetFirstGuide();
        GameManager.UI.RefreshUIByFirebaseLogin();
        Driver.Advance(1);
    }

    public LevelGame Game { get; }

    public StageDriver Driver
    {
        get
        {
            Game.Driver.Stage.MakeCurrent();
            return Game.Driver;
        }
    }

    public PlayerDataComponent Player => Mine(() => GameManager.PlayerData);
    public PersonRankModel League => Mine(() => PersonRankModel.Instance);
    public PkGameModel Duel => Mine(() => PkGameModel.Instance);
    public int Coins => Player.GetItemNum(TotalItemData.Coin);
    public DocumentTrouble Trouble { set => Mine(() => Outside.DocumentStore).Trouble = value; }

    /// <summary>Time passes for all alike.</summary>
    public static void Pass(float seconds, params Contestant[] players)
    {
        // Each tenth gives the players six frames in turn, so one second is ten short rounds and
        // no game runs far ahead of another.
        for (var tenth = 0; tenth < seconds * 10; tenth++)
        {
            foreach (var player in players) player.Driver.AdvanceFrames(6);
        }
    }

    public T? Form<T>() where T : UIForm => Mine(() => GameManager.UI.GetUIForm<T>());

    public void Enter<T>() where T : MapButtonForm
    {
        Driver.Tap(Mine(() => MapSteps.Hud!.Entrance<T>()!.EntranceBtn));
        Driver.Advance(1);
    }

    /// <summary>As the league hears of won levels.</summary>
    public void WinForLeague(int levels = 1)
    {
        for (; levels > 0; levels--)
        {
            Mine(() => GameManager.Task).AddTargetCollection(TaskTarget.LevelPass, 1);
            GameManager.Task.ConfirmTargetCollection();
            Driver.AdvanceFrames(8);
        }
    }

    /// <summary>Opens the duel and pays.</summary>
    public void Search()
    {
        Enter<PkGameEntrance>();
        Game.Press("Start", wait: 0.3f);
    }

    public void FindRival()
    {
        Search();
        Driver.AdvanceUntil(() => Duel.IsActivityOpen, 10);
    }

    public void Skip(TimeSpan time) => Driver.Stage.Clock.Skip(time);

    public void Collect()
    {
        // The limit of 40 rounds, half a second each, keeps a page that won't close from hanging
        // the test.
        for (var i = 0; i < 40 && Mine(() => RewardManager.Instance.IsShowing); i++)
        {
            Driver.Escape();
            Driver.Advance(0.5f);
        }
        Driver.Advance(1);
    }

    public IReadOnlyDictionary<string, object>? Read(string path)
    {
        DocumentReading? answer = null;
        // The reading comes by callback, so frames must run until it is there. A null result means
        // a document without values, not a missing answer.
        Mine(() => Outside.Documents).Read(path, reading => answer = reading);
        Driver.AdvanceUntil(() => answer != null);
        return answer!.Value.Values;
    }

    public void Write(string path, Dictionary<string, object> values) =>
        Mine(() => Outside.DocumentStore).Commit([DocumentChange.Merge(path, values)]);

    public void Dispose()
    {
        // The errors are copied while the stage still exists and judged after the game is
        // disposed, so a failing assertion leaves no game running.
        var errors = Driver.Errors.ToList();
        Game.Dispose();
        Assert.Empty(errors);
    }

    T Mine<T>(Func<T> ask)
    {
        Game.Driver.Stage.MakeCurrent();
        return ask();
    }
}
