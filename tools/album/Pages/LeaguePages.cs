/*
 * Builds the album's league pages, pairing a page name with a scene that drives the game into the
 * state to be shown. The scenes come down to Join, which reaches the map, moves the clock into a
 * league term and wins levels. Open then shows a form, Finish lets the term run out, and Scroll
 * fills the list and keeps it moving. The state sits in the PersonRankModel singleton and in
 * GameManager, so a scene changes it after Join and before the form is shown.
 */
using Velmora.Game.League;
using Velmora.Game.LevelFlow;

namespace Velmora.Album.Pages;

/// <summary>A term in the league, from its welcome to its result.</summary>
public sealed class LeaguePages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("league-welcome", driver => Open(driver, nameof(PersonRankWelcomeMenu), wins: 0)),
        new("league-name", driver => Open(driver, nameof(PersonRankMenu), wins: 2)) { Seconds = 2 },
        new("league-list", driver =>
        {
            Open(driver, nameof(PersonRankMenu), wins: 3, PersonRankLevel.Silver);
            driver.Advance(2);
            driver.Tap(driver.Stage.Root.Find<ScrollArea>()!.Columns[1].Instance!.Find("Reward")!);
        }),
        new("league-climb", driver =>
        {
            // Join is called here instead of Open because LastUpRank is worked out from the rank
            // that the wins gave, and must be set before the form is shown.
            Join(driver, wins: 14, PersonRankLevel.Gold);
            League.LastUpRank = League.Rank + 14;
            GameManager.UI.ShowUIForm(nameof(PersonRankMenu));
        }) { Seconds = 1.3f },
        new("league-crystal", driver => Open(driver, nameof(PersonRankMenu), wins: 90, PersonRankLevel.Supreme)) { Seconds = 2 },
        new("league-tall", driver => Open(driver, nameof(PersonRankMenu), wins: 14, PersonRankLevel.Gold)) { Seconds = 2, Size = (1080, 2640) },
        new("league-scroll", Scroll),
        new("league-promoted", driver => Finish(driver, wins: 60)) { Seconds = 2.6f },
        new("league-stayed", driver => Finish(driver, wins: 2)) { Seconds = 2.6f },
        new("league-paid", driver =>
        {
            Finish(driver, wins: 2);
            driver.Advance(1);
            driver.Tap("Claim");
            driver.Advance(1.5f);
            driver.Escape();
        }) { Seconds = 0.9f },
        new("league-rules", driver => Open(driver, nameof(PersonRankRules), wins: 0)) { Seconds = 2 },
        new("league-lose", driver =>
        {
            Join(driver, wins: 3);
            ShowWarning(driver, new PersonRankLosePanel());
        }),
        new("league-map", driver =>
        {
            Join(driver, wins: 3);
            MapSteps.Hud!.Entrance<PersonRankEntrance>()!.FlyReward();
            EntranceFlyObjectManager.Instance.ShowEntranceFlyObjectsAnim();
        }) { Seconds = 0.6f },
    ];

    static PersonRankModel League => PersonRankModel.Instance;

    static void Finish(StageDriver driver, int wins)
    {
        // Join leaves the clock 70 hours before the end of the term and the skip below takes the
        // same 70, so the two numbers must change together.
        Join(driver, wins, hoursLeft: 70);
        driver.Stage.Clock.Skip(TimeSpan.FromHours(70)); // the others catch up with the whole term
        MapSteps.Hud!.Entrance<PersonRankEntrance>()!.OnButtonClick();
    }

    static void Join(StageDriver driver, int wins, PersonRankLevel league = PersonRankLevel.Bronze, int hoursLeft = 9)
    {
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = 28;
        var clock = driver.Stage.Clock;
        // Skip takes a span, so the current time is subtracted from the target. With hoursLeft at
        // 9 the clock lands nine hours before the end of the term that follows RankTerm.
        clock.Skip(new LeagueTerm(League.RankTerm + 1).End.AddHours(-hoursLeft) - clock.Now);
        PersonRankActivityManager.Current.CheckActivityTime();
        (League.RankLevel, League.HasShownWelcome) = (league, true);
        for (var i = 0; i < wins; i++)
        {
            League.GameWin();
            driver.AdvanceFrames(6);
        }
        GameManager.UI.RefreshUIByFirebaseLogin();
        driver.Advance(1);
        // Scenes with two wins or fewer get no name here, which sets league-name with its two wins
        // apart from league-list with three.
        if (wins > 2) (GameManager.PlayerData.PlayerName, GameManager.PlayerData.RecordSetPlayerName) = ("Marigold", true);
    }

    /// <summary>A full group, four more real players in it, which runs past without end.</summary>
    static void Scroll(StageDriver driver)
    {
        Join(driver, wins: 14);
        // The index spreads the values: Ann gets 150, "0" and 2, while Dag gets 600, "3" and 5.
        foreach (var (i, name) in ((string[])["Ann", "Ben", "Cleo", "Dag"]).Index())
            League.Data.RankDatas.Add(new(name, 150 * (i + 1), $"{i}", i + 2));
        GameManager.UI.ShowUIForm(nameof(PersonRankMenu));
        driver.Advance(2);
        var list = driver.Stage.Root.Find<ScrollArea>()!;
        Tween.Value(1, 0, 4, position => list.VerticalPosition = position, list).SetEase(Ease.Linear).SetLoops(-1);
    }

    static void Open(StageDriver driver, string form, int wins, PersonRankLevel league = PersonRankLevel.Bronze)
    {
        Join(driver, wins, league);
        GameManager.UI.ShowUIForm(form);
    }
}
