/*
 * Shows the merge game's box crossed out when a level is about to be lost, once for quitting and
 * once for the offer to continue. The second panel inherits the condition and the picture, and
 * changes only its priority and the host it appears in.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Merge;

/// <summary>Who gives the level up gets none of its boxes.</summary>
public class MergeLosePanel : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.MergeLosePanel;

    public override FailHost ShownIn => FailHost.Quit;

    /// <summary>
    /// Stays away when winning would bring no boxes or when leaving the level costs nothing, since
    /// there is then no loss to show.
    /// </summary>
    public override bool IsShowFailPanel => MergeManager.Instance.CheckLevelWinCanGetTarget() && !LevelExit.CostsNothing;

    public override void ShowFailPanel()
    {
        // Needs a running activity, as the box and the wording come from its look. The glow is
        // added before the box so that it lies behind it.
        var look = MergeManager.Instance.Activity!.Look;
        Add(new Sprite("Sign[Glow]", 420, 420) { Y = PictureY - 20 });
        PopIn(Add(new Sprite(look.Box, 280, 280) { Y = PictureY }));
        CrossOut();
        Add(Caption(look.Term("Merge.Lose")));
    }
}

/// <summary>The same in the offer to continue.</summary>
public sealed class MergeLevelLoseMenu : MergeLosePanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.MergeLevelLosePanel;

    public override FailHost ShownIn => FailHost.Offer;
}
