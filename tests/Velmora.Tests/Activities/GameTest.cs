using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>A test that plays the whole game from its map. It fails on any error that the game has logged.</summary>
public abstract class GameTest : IDisposable
{
    protected abstract StageDriver Driver { get; }

    protected static PlayerDataComponent Player => GameManager.PlayerData;

    public void Dispose()
    {
        var errors = Driver.Errors.ToList();
        CloseGame();
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    /// <summary>Nothing of it stays on the disk.</summary>
    protected abstract void CloseGame();

    protected static int Stock(TotalItemData item) => Player.GetItemNum(item);

    protected static T Entrance<T>() where T : MapButtonForm => MapTopPanelManager.Current!.Entrance<T>()!;

    protected static bool IsOpen<T>() where T : UIForm => GameManager.UI.GetUIForm<T>() is { ActiveInTree: true };

    /// <summary>Taps what has this name, and waits for what that starts.</summary>
    protected void Tap(string name, float wait = 0.6f) => Tap(Driver.Find(name), wait);

    protected void Tap(Node node, float wait = 0.6f)
    {
        Driver.Tap(node);
        Driver.Advance(wait);
    }

    protected void Enter<T>() where T : MapButtonForm
    {
        Driver.AdvanceUntil(() => MapTopPanelManager.Current is { ActiveInTree: true, IsArriving: false });
        Driver.AdvanceFrames(); // its column makes room for one that has just come
        Driver.Tap(Entrance<T>().EntranceBtn);
        Driver.Advance(1);
    }
}
