using Velmora.Game.Cards;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>A keen player on a weekend comes home from won levels: whatever runs gets its tokens.</summary>
public sealed class HomecomingTests : IDisposable
{
    /// <summary>By then the first greetings of all that runs are over, and no prize falls due at the next return.</summary>
    const int FirstWins = 6;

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

    /// <summary>Also while the map is still sliding in. Over a button it presses that one too, once the player can have aimed at it.</summary>
    [Theory]
    [InlineData(0.1f, "LevelButton")]
    [InlineData(0.3f, "Help_Btn")]
    [InlineData(2, "LevelButton", true)]
    [InlineData(2, "LevelButton", true, true)]
    [InlineData(2.5f, "Left_Root")]
    public void ATapBringsAllHomeAtOnce(float after, string over, bool isAimed = false, bool isDouble = false)
    {
        ComeHome();
        Assert.InRange(Map.Entrances.Count(entrance => entrance is EntranceUIForm { HasTokens: true }), 4, 12);
        Driver.Advance(after);
        var place = Map.Find(over)!.CanvasPosition;
        Driver.Tap(place);
        if (isDouble)
        {
            Driver.Advance(0.06f);
            Driver.Tap(place);
        }
        Driver.Stage.Input.Move(new(0, 300)); // a mouse doesn't wait where it has clicked
        Driver.Advance(0.7f);

        Assert.Equal((0, null), (EntranceFlyObjectManager.Instance.Count, RewardManager.Instance.RewardPanel));
        Assert.Equal(($"{Player.CoinNum}", $"{Player.StarNum}"), ShownStock);
        Assert.DoesNotContain(Map.Entrances, entrance => entrance is EntranceUIForm { HasTokens: true });
        Assert.Equal(isAimed, Sight.Front is LevelPlayMenu);
        if (isAimed) return;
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
