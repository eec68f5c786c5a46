/*
 * Holds a preview with a clock and a start block with the album's prizes, and OnInit shows one of
 * them depending on whether the season is running. The button closes the preview, or claims the
 * welcome pack and hands over to the reward show, which is given LeadToAlbum as its next step.
 */
namespace Velmora.Game.Cards;

/// <summary>Announces a season on the day before it, and once it runs gives the welcome pack.</summary>
public sealed class CardSetStartPanel : SeasonPopup
{
    readonly ClockBar clockBar;
    readonly Node preview, start;

    public CardSetStartPanel()
    {
        preview = window.Add(new Well(800, 230)
        {
            Y = -300,
            Children = [new BookFigure(album) { X = -250, Scale = 0.9f, Rotation = 6 }, clockBar = new ClockBar(90) { X = 120 }],
        });
        start = window.Add(new Well(800, 230)
        {
            Y = -300,
            Children =
            [
                new RichTextLocalize("Card.GrandPrize", album.Accent.Text, 48) { Y = 100, Size = new(700, 64) },
                new Node { Y = -14, Children = [CardSetRewardSlot.RowOf(CardPrizes.OfAlbum, 132)] },
            ],
        });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (start.Active, preview.Active) = (CardSeason.IsRunning, !CardSeason.IsRunning);
        greenButton.Text = start.Active ? "Card.Ready" : "Common.OK";
        message.SetTerm(start.Active ? "Card.StartText" : "Card.PreviewText");
        clockBar.OnReset();
        if (preview.Active)
        {
            // A preview left open until the season starts closes itself; it does not turn into the
            // start block.
            clockBar.CountdownOver = HideSelf;
            clockBar.StartCountdown(CardSeason.NextStart);
        }
        base.OnInit(group, completeAction, userData);
    }

    protected override void OnButtonClick()
    {
        // The order matters: in the preview the left side is already true, so no claim is
        // attempted. A claim that returns false just closes the panel.
        if (preview.Active || !CardPrizes.ClaimWelcomePack())
        {
            HideSelf();
            return;
        }
        StepAside();
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.StartCardPackRewardPanel, autoGetReward: false, LeadToAlbum);
    }

    static void LeadToAlbum()
    {
        // Without an entrance to carry the guide, the map step is ended here.
        if (CardSetEntrance.Current is { } entrance) entrance.ShowGuide();
        else MapSteps.End(ProcessType.ShowCardSetStartPanel);
    }
}
