using Velmora.Game.Map;

namespace Velmora.Game.Cards;

/// <summary>The album on the map: it counts down to the season's start or end, and calls when a set can be claimed.</summary>
public sealed class CardSetEntrance() : EntranceUIForm("Cards[Entrance]", Skin.Violet), IMapEntrance
{
    /// <summary>The player is led here by the step that starts the season: it ends when they leave the album.</summary>
    bool isGuided;

    public static CardSetEntrance? Current => MapTopPanelManager.Current?.Entrance<CardSetEntrance>();

    public override bool IsOnMap =>
        CardSeason.IsWithinReach
        && Cards is { ShowedPreviewPanel: true, ShowedEndPanel: false }
        && (CardSeason.IsRunning || CardSeason.IsInPreview);

    static CardModel Cards => CardModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        GameManager.Event.Subscribe(CardChangeEventArgs.EventId, OnCardChange);
        Refresh();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        Refresh();
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CardChangeEventArgs.EventId, OnCardChange);
        base.OnRelease();
    }

    public override void OnButtonClick()
    {
        if (CardSeason.IsRunning && Cards.ShowedStartPanel)
            CardSeason.Show<CardSetMainMenu>(shown: album => album.SetHideAction(EndGuide), failed: EndGuide);
        else CardSeason.Show<CardSetStartPanel>();
    }

    public void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        ShowTime(CardSeason.IsRunning ? Cards.CardEndTime : CardSeason.NextStart, Refresh);
        if (CardUtil.Sets.Any(CardPrizes.WaitsForClaim)) ShowCaption("Common.Claim");
        SetWarningSign(CardStore.CanAffordAChest || CardUtil.Sets.Any(CardUtil.HasNew));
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

    void OnCardChange(object? sender, GameEventArgs args) => Refresh();
}
