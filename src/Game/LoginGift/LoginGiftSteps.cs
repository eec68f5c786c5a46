/*
 * Opens the gift panel as a step of the map, or ends the step when nothing is due.
 */
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.LoginGift;

/// <summary>The day's gift on the map.</summary>
static class LoginGiftSteps
{
    public static void OfferLoginGift()
    {
        if (GameManager.PlayerData.NowLevel < Constant.GameConfig.UnlockLoginGiftLevel
            || GameManager.DataNode.GetData("IsShowedLoginGift", false)
            || !GameManager.PlayerData.NeedShowLoginGiftByToday())
        {
            End(ProcessType.ShowDaliyGift);
            return;
        }
        // Set before showing, so a gift left unclaimed isn't offered again while the flag stands.
        GameManager.DataNode.SetData("IsShowedLoginGift", true);
        Show(ProcessType.ShowDaliyGift, "LoginGiftPanel");
    }
}
