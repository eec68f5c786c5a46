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
            Join(driver, wins: 14, PersonRankLevel.Gold);
            League.LastUpRank = League.Rank + 14;
            GameManager.UI.ShowUIForm(nameof(PersonRankMenu));
        }) { Seconds = 1.3f },
        new("league-crystal", driver => Open(driver, nameof(PersonRankMenu), wins: 90, PersonRankLevel.Supreme)) { Seconds = 2 },
        new("league-promoted", driver => Open(driver, nameof(PersonRankFinishedMenu), wins: 40)) { Seconds = 2.6f },
        new("league-rules", driver => Open(driver, nameof(PersonRankRules), wins: 0)) { Seconds = 2 },
        new("league-lose", driver =>
        {
            Join(driver, wins: 3);
            driver.Stage.Root.Add(new Well(FailPages.PageSize.X, FailPages.PageSize.Y) { SortOrder = 9 }).Add(new PersonRankLosePanel());
        }),
        new("league-map", driver =>
        {
            Join(driver, wins: 3);
            MapSteps.Hud!.Entrance<PersonRankEntrance>()!.FlyReward();
            EntranceFlyObjectManager.Instance.ShowEntranceFlyObjectsAnim();
        }) { Seconds = 0.6f },
    ];

    static PersonRankModel League => PersonRankModel.Instance;

    static void Join(StageDriver driver, int wins, PersonRankLevel league = PersonRankLevel.Bronze)
    {
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = 28;
        driver.Stage.Clock.Skip(League.EndTime.AddHours(-9) - driver.Stage.Clock.Now);
        (League.RankLevel, League.HasShownWelcome) = (league, true);
        for (var i = 0; i < wins; i++)
        {
            League.GameWin();
            driver.AdvanceFrames(6);
        }
        GameManager.UI.RefreshUIByFirebaseLogin();
        driver.Advance(1);
        if (wins > 2) (GameManager.PlayerData.PlayerName, GameManager.PlayerData.RecordSetPlayerName) = ("Marigold", true);
    }

    static void Open(StageDriver driver, string form, int wins, PersonRankLevel league = PersonRankLevel.Bronze)
    {
        Join(driver, wins, league);
        GameManager.UI.ShowUIForm(form);
    }
}
