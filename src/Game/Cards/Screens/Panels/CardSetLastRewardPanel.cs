/*
 * Shows the unclaimed prizes in a row sized to fit, then settles them and starts the reward show
 * when answered.
 */
namespace Velmora.Game.Cards;

/// <summary>Pays what an ended season still owes.</summary>
public sealed class CardSetLastRewardPanel : SeasonPopup
{
    readonly Well content;

    public CardSetLastRewardPanel()
    {
        content = window.Add(new Well(840, 230) { Y = -300 });
        greenButton.Text = "Common.Claim";
        message.SetTerm("Card.LastRewardText");
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var prizes = CardPrizes.GetUnclaimedRewards();
        content.DestroyChildren();
        // Up to four prizes keep the full 170; five shrink to 690 / 5 = 138.
        content.Add(CardSetRewardSlot.RowOf(prizes, size: MathF.Min(170, 690f / prizes.Count)));
        base.OnInit(group, completeAction, userData);
    }

    protected override void OnButtonClick()
    {
        // StepAside is an argument of the next call, so it runs after Settle but before the show
        // is requested.
        CardPrizes.Settle();
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, StepAside());
    }
}
