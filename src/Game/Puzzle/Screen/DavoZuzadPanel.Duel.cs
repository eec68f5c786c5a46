using Velmora.Game.Duel;

namespace Velmora.Game.Puzzle;

/// <summary>A level that is played in a duel: its greeting, and the points that a win brings.</summary>
public sealed partial class DavoZuzadPanel
{
    static bool IsDuel => PkGameModel.Instance.IsDuelLevel;

    void ShowPkStart()
    {
        if (IsDuel) After(1, () => top.Add(new PkStartGameRewardPanel()));
    }

    /// <summary>Shows the points of the duel, if there is one, and goes on.</summary>
    static void ShowPkWinPanel(Action finish)
    {
        if (!IsDuel)
        {
            finish();
            return;
        }
        var duel = PkGameModel.Instance;
        var points = duel.PkItemFlyNum;
        var taunt = duel.TauntAfter(points);
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Pk, points);
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.PkGameRewardPanel, autoGetReward: false,
            () => GameManager.Task.AddDelayTriggerTask(taunt != Taunt.None ? 1.8f : 1, finish),
            () => GameManager.UI.ShowUIForm(nameof(PkGameShowPkScorePanel), userData: taunt));
    }
}
