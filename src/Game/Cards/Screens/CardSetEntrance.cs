using Velmora.Game.Map;

namespace Velmora.Game.Cards;

/// <summary>The album on the map: it counts down to the season's start or end, and calls when a set can be claimed.</summary>
public sealed class CardSetEntrance() : EntranceUIForm("Card.OnMap", "Cards[Entrance]", Skin.Violet)
{
    /// <summary>The player is led here by the step that starts the season: it ends when they leave the album.</summary>
    bool isGuided;

    public static CardSetEntrance? Current => MapTopPanelManager.Current?.Entrance<CardSetEntrance>();

    public override bool IsOnMap =>
        CardSeason.IsWithinReach
        && Cards is { ShowedPreviewPanel: true, ShowedEndPanel: false }
        && (CardSeason.IsRunning || CardSeason.IsInPreview);

    protected override int[] News => [CardChangeEventArgs.EventId];

    static CardModel Cards => CardModel.Instance;

    public override void OnButtonClick()
    {
        if (CardSeason.IsRunning && Cards.ShowedStartPanel)
            CardForms.Show<CardSetMainMenu>(shown: album => album.SetHideAction(EndGuide), failed: EndGuide);
        else CardForms.Show<CardSetStartPanel>();
    }

    public override void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        if (CardSeason.IsRunning) ShowTime(Cards.CardEndTime, Refresh, isDeadline: true);
        else ShowTime(CardSeason.NextStart, Refresh);
        if (CardUtil.Sets.Any(CardPrizes.WaitsForClaim)) ShowCaption("Common.Claim");
        var newCards = CardUtil.Sets.Sum(CardUtil.NewIn);
        SetWarningSign(newCards > 0 || CardStore.CanAffordAChest, newCards);
    }

    /// <summary>Ends the step that starts the season, at once where there is nothing to point at.</summary>
    public void ShowGuide()
    {
        isGuided = true;
        if (!ActiveInTree || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)))
        {
            EndGuide();
            return;
        }
        var isFollowed = false;
        CardSetGuideMenu.Show(new("Card.GuideAlbum", this)
        {
            Followed = () => isFollowed = true,
            Ended = () =>
            {
                if (!isFollowed) EndGuide();
            },
        });
    }

    void EndGuide()
    {
        if (isGuided) MapSteps.End(ProcessType.ShowCardSetStartPanel);
        isGuided = false;
    }
}
