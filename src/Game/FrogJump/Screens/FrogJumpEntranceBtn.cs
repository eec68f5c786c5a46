namespace Velmora.Game.FrogJump;

/// <summary>On the map until the frog has crossed the pond, and again from midnight. It calls while an advert is ready.</summary>
public sealed class FrogJumpEntranceBtn : EntranceUIForm
{
    /// <summary>What the countdown runs to; null while it says that an advert is being waited for.</summary>
    DateTime? shownEnd;

    public FrogJumpEntranceBtn() : base("Frog.OnMap", "Things[frog]", Skin.Red) => UIType = UIFormType.LeftUI;

    public override bool IsOnMap => FrogLadder.IsOpen;

    protected override bool LooksByItself => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        shownEnd = null;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(FrogJumpMenu));

    public override void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        SetWarningSign(FrogLadder.IsAdvertReady);
        DateTime? end = FrogLadder.IsAdvertReady ? Dates.Midnight : null;
        if (end == null) ShowProgress(FrogLadder.Leaf, FrogLadder.LastLeaf);
        else if (end != shownEnd) ShowTime(end.Value, () => shownEnd = null);
        shownEnd = end;
    }
}
