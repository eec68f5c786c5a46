/*
 * Adds a crossed-out ticket and a warning to the panels shown when an ordinary level is given up,
 * with one panel for each kitchen.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Kitchen;

/// <summary>Warns who gives up an ordinary level that it brings no tickets.</summary>
public abstract class TicketLosePanel(KitchenManagerBase manager, GameFailPanelPriorityType priority) : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => priority;

    /// <summary>
    /// Both must hold: a win could have brought this kitchen something, and leaving has a cost.
    /// </summary>
    public override bool IsShowFailPanel => manager.CheckLevelWinCanGetTarget() && !LevelExit.CostsNothing;

    public override void ShowFailPanel()
    {
        PopIn(Add(new Sprite(manager.Kind.TicketPicture, 310, 310) { Y = PictureY }));
        CrossOut();
        Add(Caption(manager.Kind.Term("LoseWarning")));
    }
}

public sealed class KitchenLosePanel() : TicketLosePanel(KitchenManager.Instance, GameFailPanelPriorityType.KitchenLosePanel);

public sealed class HarvestKitchenLosePanel()
    : TicketLosePanel(HarvestKitchenManager.Instance, GameFailPanelPriorityType.HarvestKitchenLosePanel);
