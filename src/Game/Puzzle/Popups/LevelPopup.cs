namespace Velmora.Game;

/// <summary>A popup over a level, whose frame tells how hard the level is.</summary>
public abstract class LevelPopup : PopupMenuForm
{
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var player = GameManager.PlayerData;
        var velvet = ProcedureUtil.IsCalendarLevel ? Velvet.Normal : Velvet.Of(DTLevelUtil.GetLevelHard(player.RealLevel(player.NowLevel)));
        foreach (var window in Children.OfType<PopupWindow>()) window.Velvet = velvet;
        base.OnInit(group, completeAction, userData);
    }
}
