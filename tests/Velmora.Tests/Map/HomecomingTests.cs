using Velmora.Game.Cards;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.Merge;

namespace Velmora.Tests;

/// <summary>A keen player on a weekend comes home from won levels: whatever runs gets its tokens.</summary>
public sealed class HomecomingTests : IDisposable
{
    /// <summary>By then the first greetings of all that runs are over, and no prize falls due at the next return.</summary>
    const int FirstWins = 9;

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
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10); // with thirty its board opens by itself
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    static MapTopPanelManager Map => MapTopPanelManager.Current!;

    static (string, string) ShownStock => (Map.Find<CoinBarManager>()!.Text, Map.Find<StarBarManager>()!.Text);

    StageDriver Driver => game.Driver;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 3.2f)]
    [InlineData(1, 0.8f)]
    [InlineData(2, 0.8f)]
    public void AllIsHomeSoonAndAtOnceByATapThatOpensNothing(int taps, float within)
    {
        ComeHome();
        Assert.InRange(Map.Entrances.Count(entrance => entrance is EntranceUIForm { HasTokens: true }), 4, 12);
        Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GlobalMaskPanel)));
        for (var tap = 0; tap < taps; tap++)
        {
            Driver.Tap(new Vector2(0, 100));
            Driver.Advance(0.1f);
        }
        Driver.Advance(within - taps * 0.1f);
        Assert.Equal((0, null), (EntranceFlyObjectManager.Instance.Count, RewardManager.Instance.RewardPanel));
        Assert.Equal(($"{Player.CoinNum}", $"{Player.StarNum}"), ShownStock);
        Assert.DoesNotContain(Map.Entrances, entrance => entrance is EntranceUIForm { HasTokens: true });
        Assert.Same(Map, Sight.Front);
        Driver.Tap(Map.Find("LevelButton")!.CanvasPosition);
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
