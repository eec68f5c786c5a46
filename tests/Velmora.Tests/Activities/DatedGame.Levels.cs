using Velmora.Game.LevelFlow;

namespace Velmora.Tests;

// for activities that levels feed: the player wins and gives up real ones
partial class DatedGame
{
    private protected LevelGame Levels => new(Driver);

    /// <summary>Closes the game and comes back at another time, perhaps further on.</summary>
    /// <param name="until">The form at which the start stops; else it passes whatever the map shows.</param>
    protected void Return(DateTime now, int? level = null, string? until = null)
    {
        Driver.AdvanceFrames();
        Assert.Empty(Driver.Errors);
        game.WaitsFor = until;
        game.Kill(now - Dates.Now, before: () => Player.NowLevel = level ?? Player.NowLevel);
        if (until != null) PassPopupsUntil(until);
    }

    /// <summary>Presses Play in the menu before a level, behind the guides to its boosters.</summary>
    protected void PlayFromMenu()
    {
        for (var seconds = 0; seconds < 8; seconds++)
        {
            Driver.Advance(1);
            foreach (var guide in GameManager.UI.GetAllLoadedUIForms().OfType<GuideMenu>()) GameManager.UI.HideUIForm(guide);
        }
        Levels.Press("Play");
        Levels.WaitForLevel();
    }

    /// <summary>From the map or a running level, up to the tap that leaves the page of the won level.</summary>
    protected void WinLevel()
    {
        if (LevelGame.IsOnMap) Levels.Enter();
        Levels.Panel.CheckWin(isForce: true);
        Levels.ReachWellDone();
        Levels.Press("Home");
    }

    /// <summary>Enters a level and turns its warnings until it is given up. Answers the pages.</summary>
    protected List<Type> GiveUpLevel()
    {
        if (LevelGame.IsOnMap) Levels.Enter();
        GameManager.UI.ShowUIForm(nameof(GameLoseLifePanel));
        Driver.Advance(1);
        List<Type> pages = [];
        while (GameManager.UI.GetUIForm<GameLoseLifePanel>()?.Find<FailPages>()?.Current is { } page)
        {
            pages.Add(page.GetType());
            Levels.Press("Quit");
        }
        return pages;
    }
}
