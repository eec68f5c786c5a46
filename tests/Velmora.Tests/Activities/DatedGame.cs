using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>The whole game on the date of an activity, with a player who can be killed and comes back.</summary>
public abstract partial class DatedGame : GameTest
{
    private protected readonly ShopGame game;

    protected DatedGame(DateTime now, int level, Action? before = null) => game = new(now, level, before);

    protected override StageDriver Driver => game.Driver;

    protected override void CloseGame() => game.Dispose();

    protected static void SetCoins(int coins)
    {
        Player.UseItem(TotalItemData.Coin, Player.CoinNum);
        Player.AddItemNum(TotalItemData.Coin, coins);
    }

    protected void WaitFor(string form) => Driver.AdvanceUntil(() => ShopGame.IsOpen(form), 20, form);

    /// <summary>Closes what other steps of the map show before it, at the next arrivals too.</summary>
    protected void PassPopupsUntil(string form)
    {
        const int mostArrivals = 4;
        game.WaitsFor = form;
        for (var arrivals = 1; !ShopGame.IsOpen(form); arrivals++)
        {
            if (arrivals > 1) Arrive();
            game.PassPopups(() => ShopGame.IsOpen(form) || arrivals < mostArrivals && ShopGame.IsAtRest);
        }
        game.WaitsFor = null;
    }

    protected void Collect() => ShopGame.Collect(Driver);

    protected DavoZuzadPanel WaitForLevel()
    {
        WaitFor(nameof(DavoZuzadPanel));
        Driver.Advance(3);
        return GameManager.UI.GetUIForm<DavoZuzadPanel>()!;
    }

    /// <summary>The map's steps, as after a level.</summary>
    protected static void Arrive()
    {
        MapTrials.ComeFromLevel();
        MapSteps.Instance.Register();
        GameManager.Process.ExecuteProcess();
    }
}
