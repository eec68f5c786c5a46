using Velmora.Game.Cards;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>A player who wins and gives up real levels, closes the game and comes back on another date.</summary>
public abstract class ContestGame : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("velmora-").FullName;
    private protected LevelGame game = null!;

    protected StageDriver Driver => game.Driver;

    protected static PlayerDataComponent Player => GameManager.PlayerData;

    public void Dispose()
    {
        Close();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static T Entrance<T>() where T : MapButtonForm => MapTopPanelManager.Current!.Entrance<T>()!;

    protected static bool IsOpen<T>() where T : UIForm => GameManager.UI.GetUIForm<T>() is { ActiveInTree: true };

    /// <summary>Starts the game at this level, and passes whatever the map shows.</summary>
    protected void Begin(DateTime now, int level = 48)
    {
        Launch(now);
        game.ReachMap();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        Player.NowLevel = level;
        GameManager.UI.RefreshUIByFirebaseLogin();
        Driver.Advance(1);
    }

    protected void Launch(DateTime now)
    {
        if (game != null) Close();
        game = new(new StageOptions { Now = now, Seed = 1, Data = folder });
    }

    /// <summary>Passes other features' popups until this form is up.</summary>
    protected void Await<T>() where T : UIForm
    {
        Driver.AdvanceUntil(() =>
        {
            if (IsOpen<T>()) return true;
            if (GameManager.Procedure.CurrentProcedure is not ProcedureExecuteProcess) return false;
            var others = GameManager.UI.GetAllLoadedUIForms().Where(form => form.UIType is UIFormType.PopupUI or UIFormType.GuideUI);
            foreach (var form in others.Where(form => form is { Active: true } and not GlobalMaskPanel and not T))
                GameManager.UI.HideUIForm(form);
            return false;
        }, 60, typeof(T).Name);
        Driver.Advance(0.5f);
    }

    protected void Enter<T>() where T : MapButtonForm
    {
        Driver.AdvanceUntil(() => MapTopPanelManager.Current is { ActiveInTree: true, IsArriving: false });
        Driver.AdvanceFrames();
        Driver.Tap(Entrance<T>().EntranceBtn);
        Driver.Advance(1);
    }

    /// <summary>Presses Play in the menu before a level, behind the guides to its boosters.</summary>
    protected void PlayFromMenu()
    {
        for (var seconds = 0; seconds < 8; seconds++)
        {
            Driver.Advance(1);
            foreach (var guide in GameManager.UI.GetAllLoadedUIForms().OfType<GuideMenu>()) GameManager.UI.HideUIForm(guide);
        }
        game.Press("Play");
        game.WaitForLevel();
    }

    /// <summary>From the map or a running level, up to the tap that leaves the page of the won level.</summary>
    protected void WinLevel()
    {
        if (LevelGame.IsOnMap) game.Enter();
        game.Panel.CheckWin(isForce: true);
        game.ReachWellDone();
        game.Press("Home");
    }

    /// <summary>Enters a level and turns its warnings until it is given up. Answers the pages.</summary>
    protected List<Type> GiveUpLevel()
    {
        if (LevelGame.IsOnMap) game.Enter();
        GameManager.UI.ShowUIForm(nameof(GameLoseLifePanel));
        Driver.Advance(1);
        List<Type> pages = [];
        while (GameManager.UI.GetUIForm<GameLoseLifePanel>()?.Find<FailPages>()?.Current is { } page)
        {
            pages.Add(page.GetType());
            game.Press("Quit");
        }
        return pages;
    }

    protected void Collect() => Driver.AdvanceUntil(() =>
    {
        if (RewardManager.Instance.IsShowing) Driver.Stage.Input.PressKey(Key.Escape);
        Driver.CollectCards();
        return !RewardManager.Instance.IsShowing;
    });

    void Close()
    {
        // see NamesTests
        var errors = Driver.Errors.ToList();
        game.Dispose();
        Assert.Empty(errors);
    }
}
