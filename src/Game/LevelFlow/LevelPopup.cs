namespace Velmora.Game.LevelFlow;

/// <summary>A popup over a level, whose frame tells how hard the level is. The level's clock stands while it shows.</summary>
public abstract class LevelPopup : PopupMenuForm
{
    protected static int Hardness => DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(0));

    /// <summary>False: whoever opened it deals with the clock.</summary>
    protected virtual bool HoldsClock => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        foreach (var window in Children.OfType<PopupWindow>()) window.Velvet = Velvet.Of(Hardness);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        if (HoldsClock) GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.PauseLevelTime));
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        if (HoldsClock) GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.ContinueLevelTime));
        base.OnHide(hideSuccessAction, userData);
    }
}
