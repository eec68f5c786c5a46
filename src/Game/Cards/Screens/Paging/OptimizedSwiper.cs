namespace Velmora.Game.Cards;

/// <summary>Turns the pages of the book: the set that is left has been seen, and the one that comes may pay.</summary>
public sealed class OptimizedSwiper(CardAlbum album, int firstSet, float footY, Action<CardSetPage> reached)
    : PageSwiper(CardUtil.Sets.Count(), firstSet - 1, footY, page => new CardSetPage(album, CardModel.Instance.CardSetDict[page + 1]))
{
    public CardSetPage? SetPage => (CardSetPage?)Page;

    protected override float SwipeDuration => 0.6f;

    protected override void OnLeavePage()
    {
        GameManager.Sound.PlayAudio("Card_Collection_Switch_Pages");
        SetPage?.MarkSeen();
    }

    protected override void OnReachPage() => reached(SetPage!);
}
