/*
 * Wraps an OptimizedSwiper of set pages and pays a complete set when its page comes into view.
 * OnInit builds the swiper on the wanted set, and OnRelease destroys it. Both the first page, from
 * OnShow, and each turned page, from the swiper's callback, go through ShowCardSetReward. If that
 * claims a prize, Interactable stays false through the celebration until the reward panel reports
 * back, which also blocks closing.
 */
using System.Collections;

namespace Velmora.Game.Cards;

/// <summary>The album page by page. Its user data is the set to open it on. A complete set is paid when its page is reached.</summary>
public sealed class CardSetBookMenu : CenterForm, ICustomOnEscapeBtnClicked
{
    readonly CardAlbum album = CardAlbum.Current;
    readonly Node book;
    OptimizedSwiper? swiper;

    public CardSetBookMenu() => Children =
    [
        new ScrapbookCloth(album),
        new RichTextLocalize(album.Title, album.Cloth.Text, 60) { Y = 876, Size = new(700, 80) },
        book = new Node { Stretch = true },
        new CloseButton(104) { Name = "CloseBook", Position = new(462, 858), Clicked = OnCloseButtonClick },
        new Veil { While = () => !Interactable },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Interactable = true;
        // Without a set number in the user data the book opens on set 1.
        swiper = book.Add(new OptimizedSwiper(album, userData as int? ?? 1, footY: -872, ShowCardSetReward));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        // The swiper reports only pages it has turned to, so the one it opens on has to be handled
        // here.
        if (swiper?.SetPage is { } page) ShowCardSetReward(page);
    }

    public override void OnRelease()
    {
        book.DestroyChildren();
        swiper = null;
        base.OnRelease();
    }

    public void OnEscapeBtnClicked() => OnCloseButtonClick();

    void OnCloseButtonClick()
    {
        // The escape key comes through here too, so neither way out can cut a payment short.
        if (!Interactable) return;
        // Closing is not a turn, so OnLeavePage doesn't run and the open page must be marked as
        // seen here.
        swiper?.SetPage?.MarkSeen();
        HideSelf();
    }

    void ShowCardSetReward(CardSetPage page)
    {
        page.Run(page.Shine());
        // ClaimSet decides whether there is anything to pay; when it returns false the page only
        // shines.
        if (!CardPrizes.ClaimSet(page.Set)) return;
        Interactable = false;
        Run(ShowPayment(page));
    }

    IEnumerator ShowPayment(CardSetPage page)
    {
        yield return page.Celebrate();
        // Set before the reward panel is asked for, so that the panel can find which set was paid.
        CardModel.Instance.CurrentCardSet = page.Set.CardSetID;
        GameManager.Sound.PlayAudio("Card_Collection_Complete_One_Set");
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.CardSetRewardPanel, autoGetReward: false, () => Interactable = true);
    }
}
