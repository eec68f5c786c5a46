namespace Velmora.Game.Cards;

/// <summary>No frame at all: the packs appear in the middle and are opened. It can only collect by itself.</summary>
public sealed class CardTransparentRewardPanel : TransparentRewardPanel
{
    public CardTransparentRewardPanel() => CustomRewardArea = Add(new CardTransparentRewardArea());

    public override RewardArea CustomRewardArea { get; }
}

public sealed class CardTransparentRewardArea : RewardArea
{
    public override void OnShow(Action? callback)
    {
        foreach (var reward in LaidOut) reward.OnShow();
        callback?.Invoke();
    }
}

/// <summary>The parrot brings the first pack of a season.</summary>
public sealed class StartCardPackRewardPanel : RewardPanel
{
    readonly Node gift;

    public StartCardPackRewardPanel()
    {
        var album = CardAlbum.Current;
        titleText.Term = "Card.WelcomeGift";
        var parrot = new ParrotFigure(190) { Position = new(290, 80) };
        gift = Add(new Ribbon(640, 130, album.Accent, album.Title) { Y = -420, Active = false, Children = [parrot] });
        parrot.Land();
    }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowBackdrop(fadeSeconds: 0.2f);
        PopIn(titleText);
        PopIn(gift, delay: 0.2f);
        After(0.6f, () => ShowItems(rewardArea, onShowComplete));
    }

    /// <summary>The pack is opened at once, while the panel leaves.</summary>
    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        PopOut(gift, quickHide);
        base.OnHide(quickHide, null);
        onHideComplete?.Invoke();
    }
}
