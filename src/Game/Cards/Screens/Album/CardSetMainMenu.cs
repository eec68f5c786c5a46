/*
 * Shows the season's sets as a scrolling grid of CardSetItem tiles, with total progress, star
 * count and countdown around it. OnInit starts what lasts as long as the album is open: clock,
 * event subscription, hidden banner and music. Close undoes all of that from OnRelease. Each
 * OnShow refreshes the figures, deals out the missing tiles over several frames, and then either
 * pays the album prize or offers the guide. Card change events refresh the tiles that exist and
 * scroll to the one that needs attention.
 */
using System.Collections;

namespace Velmora.Game.Cards;

/// <summary>The album: every set of the season, the prize for all of them, and the ways to the store and the rules.</summary>
public sealed class CardSetMainMenu : CenterForm
{
    const int TilesInRow = 3;
    const float RowHeight = 385, ShelfWidth = 990, ScrollSeconds = 0.5f;

    readonly CardAlbum album = CardAlbum.Current;
    /// <summary>
    /// Its count is also the progress of SetScrollArea: tile n stands for set n + 1, so tiles must
    /// be added in order and cleared together with the shelf.
    /// </summary>
    readonly List<CardSetItem> tiles = [];
    readonly ScrollView shelf;
    readonly ParrotFigure parrot;
    readonly CandyButton tipButton;
    readonly ClockBar clockBar;
    readonly SimpleSlider simpleSlider;
    readonly RichText starNum;
    readonly Node title, starWarningSign, finalTick;
    /// <summary>
    /// True from OnInit until Close, so that a release without a matching OnInit doesn't undo what
    /// was never set up.
    /// </summary>
    bool isOpen;

    public CardSetMainMenu() => Children =
    [
        new ScrapbookCloth(album),
        new Sprite("Sign[Glow]", 900, 420) { Y = 760, Alpha = 0.6f },
        title = new Ribbon(640, 140, album.Accent, album.Title) { Y = 742, Tail = 60 },
        parrot = new ParrotFigure(170) { Position = new(170, 816) },
        new Sprite($"Things[{album.Sticker}]", 110, 110) { Position = new(-300, 812), Rotation = 14 },
        new ScrapbookPaper(1010, 1160) { Y = -206 },
        shelf = new ScrollView { Y = -200, Size = new(ShelfWidth, 1140) },
        new Plaque(980, 250)
        {
            Y = 516, Radius = 52,
            Children =
            [
                new Sprite("Sign[Glow]", 380, 380) { X = -362 },
                new ChestFigure(CardPainters.FinalChest) { Position = new(-362, 8), Scale = 0.4f },
                finalTick = new Sprite("Sign[Tick]", 84, 84) { Position = new(-290, -62) },
                new Node { Position = new(104, 30), Children = [CardSetRewardSlot.RowOf(CardPrizes.OfAlbum, 120)] },
                simpleSlider = new SimpleSlider(670, 48, Skin.Yellow) { Position = new(104, -74) },
            ],
        },
        clockBar = new ClockBar(52) { Y = 650 },
        tipButton = new RulesButton(104) { Position = new(-462, 858), Clicked = () => CardForms.Show<CardSetRulesPanel>() },
        new CloseButton(104) { Name = "CloseAlbum", Position = new(462, 858), Clicked = HideSelf },
        new CandyButton(560, 140, Skin.Yellow, "Card.Store")
        {
            Name = "Store", Position = new(150, -852), Clicked = () => CardForms.Show<CardSetStorePanel>(),
            Children = [starWarningSign = new Badge("!", 60) { Position = new(262, 56) }],
        },
        new Plaque(250, 96)
        {
            Position = new(-290, -856), Radius = 48,
            Children =
            [
                new Sprite("Cards[Star]", 120, 120) { X = -110 }, starNum = new(TextLooks.Gold, 56) { X = 32, Size = new(150, 70) },
            ],
        },
    ];

    static CardModel Cards => CardModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        isOpen = true;
        clockBar.StartCountdown(Cards.CardEndTime);
        // The cast keeps the fraction for the rounding up: 10 sets give 3.33, so 4 rows and a
        // height of 1540. Integer division would lose the last, partly filled row.
        shelf.Content.Size = new(ShelfWidth, MathF.Ceiling(Cards.CardSetDict.Count / (float)TilesInRow) * RowHeight);
        // 1 is the top of the shelf and 0 the bottom, which is why SetScrollPos subtracts from 1.
        shelf.VerticalPosition = 1;
        title.Scale = 0;
        title.PopUp();
        parrot.Land();
        GameManager.Event.Subscribe(CardChangeEventArgs.EventId, OnCardChange);
        GameManager.Ads.HideBanner(nameof(CardSetMainMenu));
        GameManager.Sound.PlayMusic(Cards.BgmName);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>Also each time the book closes.</summary>
    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        Refresh();
        // On a later show this picks up at the first missing tile. With the grid complete it goes
        // straight to the scrolling.
        Run(SetScrollArea());
        // The guide gives way to the final prize, so the two never open together from here.
        // ShowedGuide stays false in that case, and the guide gets its turn on a later show.
        if (CardPrizes.ClaimAlbum()) ShowFinalReward();
        else if (!Cards.ShowedGuide) ShowGuide();
    }

    public override void OnRelease()
    {
        if (isOpen) Close();
        base.OnRelease();
    }

    void Close()
    {
        isOpen = false;
        clockBar.OnReset();
        shelf.KillTweens();
        // The tiles on stage and the list go together: a list that kept its entries would make the
        // next SetScrollArea believe the grid was already built.
        shelf.Content.DestroyChildren();
        tiles.Clear();
        // Pairs with the Subscribe in OnInit, with the same handler. Left subscribed, a closed
        // album would go on refreshing at each card change.
        GameManager.Event.Unsubscribe(CardChangeEventArgs.EventId, OnCardChange);
        GameManager.Ads.ShowBanner(nameof(CardSetMainMenu));
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
    }

    /// <summary>
    /// The guide counts as shown only once it is followed, so a player who leaves it otherwise is
    /// offered it again.
    /// </summary>
    void ShowGuide() => CardSetGuideMenu.Show(new("Card.GuideRules", tipButton) { Followed = () => Cards.ShowedGuide = true });

    /// <summary>The album steps aside as the prizes are collected: they fly to the map's bars.</summary>
    void ShowFinalReward() => RewardManager.Instance.ShowNeedGetRewards(
        RewardPanelType.CardFinalChestRewardPanel, autoGetReward: false, onGetRewardComplete: null, onStartGetReward: HideSelf);

    void OnCardChange(object? sender, GameEventArgs args)
    {
        Refresh();
        SetScrollPos();
    }

    /// <summary>
    /// Can run while tiles are still being dealt: it covers those in the list, and the later ones
    /// refresh themselves in their constructor.
    /// </summary>
    void Refresh()
    {
        simpleSlider.Show(CardUtil.TotalCollectNum, Cards.TotalCardNum);
        starNum.Text = $"{Cards.ExtraStarNum}";
        starWarningSign.Active = CardStore.CanAffordAChest || Cards.CanUseCoinForPack;
        finalTick.Active = Cards.CompletedAll;
        foreach (var tile in tiles) tile.Refresh();
    }

    /// <summary>The tiles that are missing come one a frame.</summary>
    IEnumerator SetScrollArea()
    {
        // The count is read anew each frame, so the loop needs no index of its own.
        while (tiles.Count < Cards.CardSetDict.Count)
        {
            // The fifth tile has a count of 4, hence row 1 and column 1: it stands at x 0 and y
            // -577.5, half a row below the top of its row.
            var (row, column) = Math.DivRem(tiles.Count, TilesInRow);
            // Looks sets up by number, so the keys of CardSetDict must run from 1 without gaps.
            tiles.Add(shelf.Content.Add(new CardSetItem(album, Cards.CardSetDict[tiles.Count + 1])
            {
                Anchor = Anchors.Top, Position = new((column - 1) * 326, -(row + 0.5f) * RowHeight),
            }));
            yield return null;
        }
        // Waits for the last tile, so the shelf doesn't move while the grid is still filling.
        SetScrollPos();
    }

    /// <summary>To the first set that waits to be claimed, else to the first with a new card.</summary>
    void SetScrollPos()
    {
        var target = CardUtil.Sets.FirstOrDefault(CardPrizes.WaitsForClaim) ?? CardUtil.Sets.FirstOrDefault(CardUtil.HasNew);
        if (target == null) return;
        // The integer division turns a set into its row. With 12 sets the content is 1540 high and
        // can travel 400: set 4 is in row 1, so 385 / 400 gives 0.96, while set 7 would give 1.93
        // and is held at 1, the bottom.
        var down = MathF.Min(1, (target.CardSetID - 1) / TilesInRow * RowHeight / (shelf.Content.Height - shelf.Height));
        // A second card change can come within the half second of an earlier scroll, and two
        // tweens would pull the shelf to different places.
        shelf.KillTweens();
        Tween.Value(shelf.VerticalPosition, 1 - down, ScrollSeconds, place => shelf.VerticalPosition = place, shelf).SetEase(Ease.OutQuad);
    }
}
