/*
 * Shows the way to the goals panel only while objectives are unlocked, and opens that panel on a
 * click. Refresh adds up what can be claimed on both lists.
 */
namespace Velmora.Game.Objectives;

/// <summary>The way to the cork board; its badge counts the rewards that wait there.</summary>
public sealed class ObjectiveEntrance : EntranceUIForm
{
    public ObjectiveEntrance() : base("Objective.Title", "ObjectiveBoard[Entrance]", CorkBoardArt.Teal) => UIType = UIFormType.RightUI;

    public override bool IsOnMap => GameManager.Objective.CheckObjectiveUnlock();

    protected override CommonEventType[] CommonNews => [CommonEventType.Objective];

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(ObjectivePanel));

    public override void Refresh()
    {
        var goals = GameManager.Objective;
        Active = IsOnMap;
        // A locked entrance is hidden, so its badge is left as it was.
        if (!Active) return;
        var waiting = goals.CountCompleted(isAllTime: false) + goals.CountCompleted(isAllTime: true);
        SetWarningSign(waiting > 0, waiting);
    }
}
