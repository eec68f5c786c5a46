using Velmora.Game.Cards;

namespace Velmora.Tests;

/// <summary>A player on the map, whose test chooses which steps run there: other features' popups stay out of its way.</summary>
public abstract class MapGame : GameTest
{
    private protected readonly LevelGame game;

    protected MapGame(int level)
    {
        game = new(level);
        GameManager.UI.RefreshUIByFirebaseLogin();
        Driver.Advance(1);
    }

    protected override StageDriver Driver => game.Driver;

    protected override void CloseGame() => game.Dispose();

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
