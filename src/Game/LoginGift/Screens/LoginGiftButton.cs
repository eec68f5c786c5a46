namespace Velmora.Game.LoginGift;

/// <summary>On the map while today's gift waits; back at midnight.</summary>
public sealed class LoginGiftButton : EntranceUIForm
{
    public LoginGiftButton() : base("DailyBonus.OnMap", "Things[wrapped-gift]", Skin.Red) => UIType = UIFormType.RightUI;

    public override EntranceRank Rank => EntranceRank.Passing;

    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockLoginGiftLevel && GiftCycle.IsWaiting;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        ShowCaption("Common.Claim");
        SetWarningSign(true);
    }

    /// <summary>It looks for itself, also while it is hidden: the day may turn at any moment.</summary>
    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        Active = IsOnMap;
    }

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(LoginGiftPanel));
}
