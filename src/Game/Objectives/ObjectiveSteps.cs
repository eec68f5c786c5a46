using System.Collections;
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Objectives;

/// <summary>The objectives on the map.</summary>
static class ObjectiveSteps
{
    const ProcessType Step = ProcessType.ShowObjectiveGuide;

    /// <summary>Once, when they have opened. Who follows the arrow is left in peace until the board is closed.</summary>
    public static void GuideToBoard()
    {
        if (PlayerBehaviorModel.Instance.HasShownObjectiveGuide()
            || Hud?.Entrance<ObjectiveEntrance>() is not { ActiveInTree: true } entrance)
        {
            End(Step);
            return;
        }
        PlayerBehaviorModel.Instance.RecordObjectiveGuide();
        CommonGuideMenu.Show(new Guide("Objective.Tap here to the Task system", entrance)
        {
            Arrow = PromptBoxShowDirection.Right,
            Ended = () => GameManager.Instance.Run(EndAfterBoard()),
        });
    }

    static IEnumerator EndAfterBoard()
    {
        const string board = nameof(ObjectivePanel);
        yield return Wait.Until(() => !GameManager.UI.IsLoadingUIForm(board) && !GameManager.UI.HasUIForm(board));
        End(Step);
    }
}
