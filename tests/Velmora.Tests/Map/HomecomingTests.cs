using Velmora.Game.Cards;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>A keen player on a weekend comes home from won levels: whatever runs gets its tokens.</summary>
public sealed class HomecomingTests : IDisposable
{
    /// <summary>By then the first greetings of all that runs are over, and no prize falls due at the next return.</summary>
    const int FirstWins = 8;

    readonly LevelGame game = new(new StageOptions { Data = "", Now = Veteran.BusyDay, Seed = 1 });

    public HomecomingTests()
    {
        (Player.NowLevel, Player.RecordSetPlayerName) = (130, true);
        game.ReachMap();
        Driver.JoinCardSeason();
        for (var win = 0; win < FirstWins; win++)
        {
            ComeHome();
            game.ReachMap();
        }
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    static MapTopPanelManager Map => MapTopPanelManager.Current!;

    static (string, string) ShownStock => (Map.Find<CoinBarManager>()!.Text, Map.Find<StarBarManager>()!.Text);

    StageDriver Driver => game.Driver;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AllIsHomeSoonAndTapsOnTheWayAreForgotten()
    {
        ComeHome();
        Assert.InRange(Map.Entrances.Count(entrance => entrance is EntranceUIForm { HasTokens: true }), 4, 12);
        for (var time = 0f; time < 1.4f; time += 0.2f)
        {
            Driver.Tap(Map.Find("LevelButton")!.CanvasPosition);
            Driver.Advance(0.2f);
        }
        Driver.Advance(2);
        Assert.Equal((0, null), (EntranceFlyObjectManager.Instance.Count, RewardManager.Instance.RewardPanel));
        Assert.Equal(($"{Player.CoinNum}", $"{Player.StarNum}"), ShownStock);
        Assert.DoesNotContain(Map.Entrances, entrance => entrance is EntranceUIForm { HasTokens: true });
        Assert.Same(Map, Sight.Front);
        Driver.Tap("LevelButton");
        Driver.Advance(0.3f);
        Assert.IsType<LevelPlayMenu>(Sight.Front);
        Expect.NoErrors(Driver);
    }

    /// <summary>Until the map begins to slide in.</summary>
    void ComeHome()
    {
        game.Enter();
        game.Panel.CheckWin(isForce: true);
        game.ReachWellDone();
        game.Press("Home", wait: 0);
        Driver.AdvanceUntil(() => MapTopPanelManager.Current is { ActiveInTree: true });
    }
}
