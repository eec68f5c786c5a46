namespace Velmora.Game.Objectives;

/// <summary>The way to the cork board; its badge counts the rewards that wait there.</summary>
public sealed class ObjectiveEntrance : EntranceUIForm
{
    public ObjectiveEntrance() : base("ObjectiveBoard[Entrance]", CorkBoardArt.Teal) => UIType = UIFormType.RightUI;

    public override bool IsOnMap => GameManager.Objective.CheckObjectiveUnlock();

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        ShowCaption("Objective.Title");
        Refresh();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        Refresh();
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnRelease();
    }

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(ObjectivePanel));

    public void Refresh()
    {
        var goals = GameManager.Objective;
        Active = IsOnMap;
        if (!Active) return;
        var waiting = goals.CountCompleted(isAllTime: false) + goals.CountCompleted(isAllTime: true);
        SetWarningSign(waiting > 0, waiting);
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is CommonEventArgs { Type: CommonEventType.Objective }) Refresh();
    }
}
