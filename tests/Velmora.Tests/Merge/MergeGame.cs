/*
 * Runs the game on a folder of its own and offers the taps and drags that the merge tests are
 * written in. The constructor brings it to the map on a day of the wanted theme; Open then enters
 * the board, and the static members read whichever board is open, so most of them fail before
 * that. Actions go through Then, which gives the game a second to react. Kill replaces Game by a
 * new one on copied settings, so callers should ask for Game and Driver afresh.
 */
using Velmora.Game.Merge;

namespace Velmora.Tests;

/// <summary>The whole game in a period of the merge game, played through real taps.</summary>
sealed class MergeGame : IDisposable
{
    /// <summary>
    /// Holds the folder "0" of the first game and "1", "2" and so on for each start after a Kill;
    /// Dispose deletes them together.
    /// </summary>
    readonly string home = Directory.CreateTempSubdirectory("velmora-merge-").FullName;
    int starts;

    /// <param name="isStarted">The period has begun, and its guides were seen.</param>
    public MergeGame(bool isStarted = true, int level = 21, MergeTheme theme = MergeTheme.StPatricks)
    {
        Game = Start(MergeRulesGame.DayOf(theme));
        GameManager.PlayerData.NowLevel = level;
        if (!isStarted) return;
        MergeManager.Instance.StartActivity();
        // The keys hold theme and guide, so guides are marked as seen for this theme alone.
        foreach (var guide in Enum.GetValues<GuideTriggerType>()) Stage.Current.Settings.SetInt(MergeGuideMenu.KeyOf(theme, guide), 1);
    }

    public LevelGame Game { get; private set; }

    public StageDriver Driver => Game.Driver;

    /// <summary>The open board of any theme.</summary>
    public static MergeMainMenuBase? Screen => GameManager.UI.GetAllLoadedUIForms().OfType<MergeMainMenuBase>().FirstOrDefault();

    public static MergeMainMenu? Menu => Screen as MergeMainMenu;

    public static MergeComponent Board => Screen!.Rules;

    /// <summary>
    /// None when no guide is speaking, but a board has to be open.
    /// </summary>
    public static GuideTriggerType Teaching => Screen!.Guides.CurGuide?.Type ?? GuideTriggerType.None;

    public static bool Shows<T>() where T : UIForm => GameManager.UI.GetUIGroup(UIFormType.PopupUI)!.CurrentUIForm is T;

    public static Vector2 PlaceOf(int row, int col) => Screen!.Board.CanvasPlaceOf(Board.Grid.GetSquare(row, col)!);

    /// <summary>
    /// The saved board has to be in the model before the entrance is pressed, as the board is built
    /// from it. With null a new period's rules come up and are tapped away.
    /// </summary>
    public void Open(string? saved)
    {
        MergeModel.Instance.SavedPropDistributedMap = saved;
        Driver.Advance(0.5f);
        Press(Driver.Stage.Root.Find<MergeEntrance>()!.EntranceBtn);
        if (saved != null) return;
        Driver.Advance(1);
        TapAnywhere(); // the rules of a new period
    }

    /// <summary>One of the phases of an arrival on the map, as a step of the queue.</summary>
    public void Run(ProcessType phase, Action act)
    {
        // The step ends itself right after act, so that the queue can go on to the steps behind
        // it.
        GameManager.Process.Register(phase, 40, () =>
        {
            act();
            GameManager.Process.EndProcess(phase);
        });
        GameManager.Process.ExecuteProcess();
        Driver.Advance(1);
    }

    public void Press(string name) => Press(Driver.Find(name));

    public void Press(Node button) => Then(() => Driver.Tap(button));

    public void Tap(int row, int col) => Then(() => Driver.Tap(PlaceOf(row, col)));

    public void TapAnywhere() => Then(() => Driver.Tap(new Vector2(0, -300)));

    public void Escape() => Then(Driver.Escape);

    public void Drag((int Row, int Col) from, (int Row, int Col) to) =>
        Then(() => Driver.Drag(PlaceOf(from.Row, from.Col), PlaceOf(to.Row, to.Col)));

    public void CollectRewards() => Driver.AdvanceUntil(() =>
    {
        // One Escape in thirty frames gives the panel time to answer before the next.
        if (Driver.Stage.Clock.Frame % 30 == 0 && RewardManager.Instance.RewardPanel != null) Driver.Escape();
        return !RewardManager.Instance.IsShowing;
    }, 20, "the rewards");

    public static void ForgetGuides(params GuideTriggerType[] guides)
    {
        foreach (var guide in guides) Stage.Current.Settings.Delete(MergeGuideMenu.KeyOf(MergeManager.Instance.Theme, guide));
    }

    /// <summary>Ends the game as a power cut does, and starts it on what the disk holds.</summary>
    public void Kill()
    {
        var (left, now) = (Driver.Stage.DataFolder, Driver.Stage.Clock.Now);
        // The copy is made while the game still runs, so whatever it writes on its way out is
        // missing from the new start. Lock files stay behind, as they belong to the running game.
        var copy = Directory.CreateDirectory(Path.Combine(home, $"{++starts}")).FullName;
        foreach (var file in Directory.GetFiles(left, "settings*").Where(file => !file.EndsWith(".lock")))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        Game.Dispose();
        Game = new(new StageOptions { Now = now, Seed = 1, Data = copy });
        Driver.AdvanceUntil(() => GameManager.Scene.SceneType == SceneType.Map, 60, "the map");
    }

    public void Dispose()
    {
        // Errors are taken before the game ends and judged last, so that the folder is deleted
        // even when they fail the test.
        var errors = Driver.Errors.ToList();
        Game.Dispose();
        Directory.Delete(home, recursive: true);
        Expect.Nothing(errors);
    }

    LevelGame Start(DateTime now)
    {
        var game = new LevelGame(new StageOptions { Now = now, Seed = 1, Data = Path.Combine(home, "0") });
        game.ReachMap();
        return game;
    }

    void Then(Action act)
    {
        act();
        Driver.Advance(1);
    }
}
