using Velmora.Game.Cards;

namespace Velmora.Tests;

/// <summary>
/// A feature from its first greeting to its last, by taps on the real screens. With VELMORA_TOUR=1 every level is played tile by tile,
/// and what the player sees on the way is saved below out/tours.
/// </summary>
public abstract class Tour(DateTime now, int level, Action? before = null) : DatedGame(now, level, before)
{
    int pictures;

    static bool IsThorough => Environment.GetEnvironmentVariable("VELMORA_TOUR") == "1";

    protected void See(string sight)
    {
        if (!IsThorough) return;
        var folder = Directory.CreateDirectory(Path.Combine(Assets.FindContent(), "..", "out", "tours", GetType().Name));
        Driver.SavePicture(Path.Combine(folder.FullName, $"{++pictures:00}-{sight}.png"));
    }

    /// <summary>Passes what else the map shows before it.</summary>
    protected void Meet(string form, float wait = 1)
    {
        PassPopupsUntil(form);
        Driver.Advance(wait);
        See(form);
    }

    protected void FollowGuideTo<T>() where T : MapButtonForm
    {
        Driver.Tap(Entrance<T>().EntranceBtn.CanvasPosition);
        Driver.Advance(2);
    }

    /// <summary>Waits for rewards, opens the packs among them, and collects all.</summary>
    protected void Receive(string sight, float wait = 3)
    {
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing, 30, sight);
        Driver.Advance(wait);
        See(sight);
        for (var i = 0; i < 200 && RewardManager.Instance.IsShowing; i++)
        {
            if (GameManager.UI.GetUIForm<GetCardPackPanel>() is { WaitsForTap: true }) See($"{sight}-cards");
            Driver.Tap(Vector2.Zero);
            Driver.Advance(0.5f);
        }
        Assert.False(RewardManager.Instance.IsShowing);
        Driver.Advance(0.5f);
    }

    protected void WinBoard(bool byTiles = false)
    {
        if (!byTiles && !IsThorough)
        {
            Levels.Panel.CheckWin(isForce: true);
            return;
        }
        Player.AddItemNum(TotalItemData.Coin, 20_000); // to go on where it went wrong
        Levels.Win();
    }

    /// <summary>From the map or a running level, back to the map.</summary>
    protected void WinAndGoHome(bool byTiles = false)
    {
        if (LevelGame.IsOnMap) Levels.Enter();
        WinBoard(byTiles);
        Levels.ReachWellDone();
        See("well-done");
        Levels.Press("Home");
    }
}
