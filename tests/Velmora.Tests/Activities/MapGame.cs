using Velmora.Game.Cards;
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>A player on the map, whose test chooses which steps run there: other features' popups stay out of its way.</summary>
public abstract class MapGame : IDisposable
{
    private protected readonly LevelGame game;

    protected MapGame(int level)
    {
        game = new(level);
        GameManager.UI.RefreshUIByFirebaseLogin();
        Driver.Advance(1);
    }

    protected StageDriver Driver => game.Driver;

    protected static PlayerDataComponent Player => GameManager.PlayerData;

    public void Dispose()
    {
        var errors = Driver.Errors.ToList();
        game.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    protected static T Entrance<T>() where T : MapButtonForm => MapTopPanelManager.Current!.Entrance<T>()!;

    protected static bool IsOpen<T>() where T : UIForm => GameManager.UI.GetUIForm<T>() is { ActiveInTree: true };

    protected void Enter<T>() where T : MapButtonForm
    {
        Driver.AdvanceUntil(() => MapTopPanelManager.Current is { ActiveInTree: true, IsArriving: false });
        Driver.AdvanceFrames(); // its column makes room for one that has just come
        Driver.Tap(Entrance<T>().EntranceBtn);
        Driver.Advance(1);
    }

    protected void RunStep(ProcessType step, Action body)
    {
        GameManager.Process.Register(step, 1, body);
        GameManager.Process.ExecuteProcess();
        Driver.Advance(1);
    }

    /// <summary>Collects the rewards that are being shown, and waits until they have landed.</summary>
    protected void Collect()
    {
        for (var i = 0; i < 120 && RewardManager.Instance.IsShowing; i++)
        {
            Driver.Escape();
            Driver.CollectCards();
            Driver.Advance(0.5f);
        }
        Assert.False(RewardManager.Instance.IsShowing);
    }

    protected void SkipDays(int days)
    {
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(days));
        Driver.Advance(2);
    }
}
