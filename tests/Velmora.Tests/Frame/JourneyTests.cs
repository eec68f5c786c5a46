/*
 * Plays through the game's main path: launch, map, level and back, together with the quit
 * question, the first guide and screens that fail to open. Each test calls GameManager.StartGame
 * and then moves time with the driver, because procedures change only as frames pass. Reach waits
 * until a procedure is current and no skip is pending; afterwards the tests look at which forms
 * exist and what can be tapped.
 */
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>The whole game from its first frame, without a window.</summary>
public sealed class JourneyTests : IDisposable
{
    readonly StageDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void WhoIsQuickerThanTheFirstGuideIsNotLedToAButtonThatHasGone()
    {
        using var driver = new StageDriver();
        GameManager.StartGame();
        // The tap has to fall after the top panel has arrived and before the guide opens. Waiting
        // for a fixed time could miss that gap.
        driver.AdvanceUntil(() => MapTopPanelManager.Current is { ActiveInTree: true, IsArriving: false } && LevelGame.IsOnMap);
        driver.Tap("Help_Btn");
        driver.Advance(2);
        Assert.True(GameManager.UI.HasUIForm("DecorationOperationPanel"));
        Assert.False(GameManager.UI.HasUIForm(nameof(CommonGuideMenu)));
    }

    [Fact]
    public void FromTheLaunchToTheMapIntoALevelAndBack()
    {
        GameManager.StartGame();
        // StartGame only prepares the start; the first frame enters the launch procedure.
        Assert.Null(GameManager.Procedure.CurrentProcedure);
        driver.AdvanceFrames(1);
        Assert.IsType<ProcedureLaunch>(GameManager.Procedure.CurrentProcedure);
        Reach<ProcedureMap>();
        Assert.Equal(SceneChangeType.MenuToMap, GameManager.Scene.SceneChangeType);

        var player = GameManager.PlayerData;
        Assert.Equal((1000, 2, 5, 1), (player.CoinNum, player.StarNum, player.LifeNum, player.NowLevel));
        driver.Tap("LevelButton");
        Reach<ProcedureGame>();
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm("DavoZuzadPanel"));
        Assert.False(GameManager.UI.HasUIForm("MapTopPanelManager"));
        // Entering the level has cost one of the five lives.
        Assert.Equal(4, player.LifeNum);

        ProcedureUtil.ProcedureGameToMap();
        Reach<ProcedureMap>();
        Assert.Equal(SceneChangeType.GameToMap, GameManager.Scene.SceneChangeType);
        Assert.False(GameManager.UI.HasUIForm("DavoZuzadPanel"));
        // The result is not used: the lookup itself is the check that the map's button is back.
        driver.Find("LevelButton");
    }

    [Fact]
    public void OnTheMapEscapeAsksWhetherToQuitAndTakesTheQuestionBack()
    {
        GameManager.StartGame();
        Reach<ProcedureMap>();
        driver.Escape();
        driver.Advance(0.5f);
        driver.Find("TopSureQuitPanel");
        driver.Escape();
        driver.Advance(0.5f);
        Assert.False(GameManager.UI.HasUIForm("TopSureQuitPanel"));
        driver.Find("LevelButton");
    }

    [Fact]
    public void OnTheWayIntoALevelEscapeAsksNothing()
    {
        GameManager.StartGame();
        Reach<ProcedureMap>();
        ProcedureUtil.ProcedureMapToGame();
        // Escape is pressed before each frame until the level's form exists, so no moment of the
        // change goes untried.
        while (!GameManager.UI.HasUIForm(ProcedureGame.Level))
        {
            driver.Escape();
            driver.AdvanceFrames();
        }
        // A question that was asked late would need time to appear, so the popup group is examined
        // half a second later.
        driver.Advance(0.5f);
        Assert.Null(GameManager.UI.GetUIGroup(UIFormType.PopupUI)!.CurrentUIForm);
    }

    [Fact]
    public void WhetherToQuitCanBeAnsweredAtAnyMomentUntilTheGameGoesOn()
    {
        GameManager.StartGame();
        Reach<ProcedureMap>();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        // The mask and a full-size node that takes taps now cover the map. The quit question has
        // to lie above both, or the tap on Stay would not reach it.
        GameManager.UI.ShowUIForm(nameof(GlobalMaskPanel));
        driver.Stage.Root.Add(new Node { Size = new(1080, 1920), TakesTaps = true, SortOrder = 1 }); // as a guide lifts a thing
        Ask();
        driver.Tap("Stay");
        driver.Advance(0.5f);
        Assert.False(GameManager.UI.HasUIForm("TopSureQuitPanel"));
        // No free spot on the level button means that the cover is still there: answering the
        // question removed the question alone.
        Assert.Null(Sight.SpotOf(driver.Find("LevelButton")));

        Ask();
        // The connection panel pushes the question aside, and closing that panel must not bring it
        // back.
        GameManager.UI.ShowUIForm(nameof(ConnectionLostPanel));
        driver.Advance(0.5f);
        GameManager.UI.HideUIForm(nameof(ConnectionLostPanel));
        Assert.False(GameManager.UI.HasUIForm("TopSureQuitPanel"));

        void Ask()
        {
            driver.Escape();
            driver.Advance(0.5f);
            driver.Find("TopSureQuitPanel");
        }
    }

    /// <summary>
    /// Fails while the form is being initialised. The test below also uses a factory that throws,
    /// so both moments of failure are covered.
    /// </summary>
    sealed class BrokenWorld : UIForm
    {
        public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null) =>
            throw new InvalidOperationException();
    }

    [Fact]
    public void ABrokenScreenLeavesThePlayerOnTheMap()
    {
        // Both replacements must be in the catalog before StartGame, since the map asks for its
        // background on the way in.
        FormCatalog.Instance.Add("MapDecorationBGPanel", () => new BrokenWorld());
        FormCatalog.Instance.Add("DavoZuzadPanel", () => throw new InvalidOperationException());
        GameManager.StartGame();
        Reach<ProcedureMap>();
        driver.Tap("LevelButton");
        Reach<ProcedureGame>();
        // Nothing is called between these two waits: the game itself leads the player back when
        // the level's form cannot be built.
        Reach<ProcedureMap>();
        driver.Find("LevelButton");
    }

    /// <summary>The map is reached when its steps are over.</summary>
    void Reach<T>() where T : ProcedureBase =>
        driver.AdvanceUntil(
            () => GameManager.Procedure is { CurrentProcedure: T, ProcedureSkipType: ProcedureSkipType.None }, 120, typeof(T).Name);
}
