using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>A test that plays the whole game from its map. It fails on any error that the game has logged.</summary>
public abstract class GameTest : IDisposable
{
    protected abstract StageDriver Driver { get; }

    /// <summary>What ends with the test.</summary>
    protected abstract IDisposable Running { get; }

    protected static PlayerDataComponent Player => GameManager.PlayerData;

    public void Dispose()
    {
        var errors = Driver.Errors.ToList();
        Running.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    protected static int Stock(TotalItemData item) => Player.GetItemNum(item);

    protected static T Entrance<T>() where T : MapButtonForm => MapTopPanelManager.Current!.Entrance<T>()!;

    protected static bool IsOpen<T>() where T : UIForm => GameManager.UI.GetUIForm<T>() is { ActiveInTree: true };

    protected void Enter<T>() where T : MapButtonForm
    {
        Driver.AdvanceUntil(() => MapTopPanelManager.Current is { ActiveInTree: true, IsArriving: false });
        Driver.AdvanceFrames(); // its column makes room for one that has just come
        Driver.Tap(Entrance<T>().EntranceBtn);
        Driver.Advance(1);
    }
}
