/*
 * Leads from the map to LoginGiftPanel, and is shown only from the unlocking level on and while
 * GiftCycle has a gift waiting.
 */
namespace Velmora.Game.LoginGift;

/// <summary>On the map while today's gift waits; back at midnight.</summary>
public sealed class LoginGiftButton : EntranceUIForm
{
    public LoginGiftButton() : base("DailyBonus.OnMap", "Things[wrapped-gift]", Skin.Red) => UIType = UIFormType.RightUI;

    public override EntranceRank Rank => EntranceRank.Passing;

    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockLoginGiftLevel && GiftCycle.IsWaiting;

    protected override bool LooksByItself => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        ShowCaption("Common.Claim");
        SetWarningSign(true);
    }

    /// <summary>
    /// Visibility is worked out afresh from IsOnMap, so the button goes at the first refresh after
    /// a claim.
    /// </summary>
    public override void Refresh() => Active = IsOnMap;

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(LoginGiftPanel));
}
