/*
 * Runs the shop's window from opening to reward. OnInit, OnRefocus and Unfold each call
 * RefreshShopBars, which gets the rows from ShopShelves, finds or makes a bar for each and has
 * Arrange place them and slide them in. madeBars keeps the bars between refreshes, while shopBars
 * holds those listed now. A purchase sets hasBought and isPurchaseCounted before it hides the
 * window, because OnHide reads them to choose its report and to decide whether the level's time
 * goes on.
 */
namespace Velmora.Game.Shop;

/// <summary>From where the shop was opened, where that is counted.</summary>
public enum ShopSource { None, BuyContinue, BuyProps }

/// <summary>The shop, a market stall: two bundles and the coins at first, everything after "More".</summary>
public sealed class ShopMenuManager : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const float AwningHeight = 212, Gap = 20, ShelfRoom = 44, BarDelay = 0.04f;
    const int NearlyAContinue = 800, ContinuePrice = 900;

    readonly Dictionary<ProductNameType, ShopBar> madeBars = [];
    readonly List<ShopBar> shopBars = [];
    readonly ScrollView list;
    readonly Node shelves;
    readonly ShopAdsBar adsBar;
    readonly CandyButton moreButton;
    ShopSource source;
    bool hasBought, isPurchaseCounted;

    public ShopMenuManager()
    {
        Children =
        [
            new Backdrop(),
            new StallWall(),
            list = new ScrollView { Stretch = true },
            new Sprite("Shop[Awning]") { Anchor = Anchors.Top, Y = -110, TakesTaps = true },
            new Ribbon(330, 124, Skin.Yellow, "Shop.Title") { Anchor = Anchors.Top, Position = new(70, -96), Tail = 56 },
            new OwnedCoins(),
            new CloseButton { Anchor = Anchors.TopRight, Position = new(-84, -98), Clicked = OnClose },
        ];
        shelves = list.Content.Add(new Node { Anchor = Anchors.Top });
        adsBar = list.Content.Add(new ShopAdsBar { Anchor = Anchors.Top });
        moreButton = list.Content.Add(new CandyButton(460, 104, Skin.Blue, "Shop.More")
        {
            Name = "More", Anchor = Anchors.Top, Clicked = Unfold,
        });
    }

    public bool IsUnfold { get; private set; }

    /// <summary>In the order in which they stand.</summary>
    public IReadOnlyList<ShopBar> Bars => shopBars;

    /// <summary>The bars slide in; the stall stands still.</summary>
    protected override Node Body => moreButton;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (source, IsUnfold) = (userData as ShopSource? ?? ShopSource.None, false);
        hasBought = isPurchaseCounted = false;
        // The source has to be set by now, since Record reports nothing while it is None.
        Record("Shop_Open");
        RefreshShopBars();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        Record(isPurchaseCounted ? "IAP_Succeed" : "Shop_Close");
        // After a purchase this isn't sent; OnBought sends ShopBuyGetRewardComplete instead, once
        // the rewards have been shown.
        if (!hasBought) Tell(CommonEventType.ContinueLevelTime);
        base.OnHide(hideSuccessAction, userData);
    }

    /// <summary>
    /// What is for sale may have changed while another form was in front, for instance once the
    /// adverts are removed. IsUnfold is kept, so an opened list stays open.
    /// </summary>
    public override void OnRefocus() => RefreshShopBars();

    public override void OnClose()
    {
        HideSelf();
        // Reports a player who leaves just short of a continue: 800 to 899 coins count, 900 don't.
        if (GameManager.PlayerData.CoinNum is >= NearlyAContinue and < ContinuePrice)
            GameManager.Firebase.RecordMessageByEvent("ShopMenuClose_Coin_800_900");
    }

    public void OnEscapeBtnClicked() => OnClose();

    void Unfold()
    {
        IsUnfold = true;
        RefreshShopBars();
    }

    void RefreshShopBars()
    {
        // Every listed bar is hidden first and BarOf wakes those still for sale, so a bar whose
        // row has gone stays out of sight.
        foreach (var bar in shopBars) bar.Active = false;
        shopBars.Clear();
        shopBars.AddRange(ShopShelves.GetShopPackagesData(IsUnfold).Select(BarOf));
        adsBar.Active = !GameManager.PlayerData.IsRemoveAds;
        moreButton.Active = !IsUnfold;
        Arrange();
        list.VerticalPosition = 1;
    }

    /// <summary>A bar is made once, and waits out of sight while it isn't listed.</summary>
    ShopBar BarOf(ShopPackageData row)
    {
        if (!madeBars.TryGetValue(row.Type, out var bar)) madeBars[row.Type] = bar = list.Content.Add(ShopBar.Of(row));
        bar.Anchor = Anchors.Top;
        bar.Active = true;
        // Bars made earlier are armed again too. The callback carries the bar itself, because its
        // class decides the report and the reward panel.
        bar.BuyButton.Init(row.Type, () => OnBought(bar));
        return bar;
    }

    /// <summary>From the top down, as many bars side by side as a shelf has room for.</summary>
    void Arrange()
    {
        // Here top counts downwards from the upper edge as a positive number, and begins at 232,
        // below the awning.
        var top = AwningHeight + Gap;
        if (adsBar.Active) top = PlaceAt(adsBar, top) + Gap * 1.5f;
        List<float> boards = [];
        var left = 0f;
        for (var i = 0; i < shopBars.Count; i++)
        {
            var bar = shopBars[i];
            var foot = PlaceAt(bar, top);
            // X runs from the middle of the shelf to the middle of the bar. Three coin bars of 320
            // have left at 0, 340 and 680, which gives -340, 0 and 340; a bar of full width gives
            // 0.
            SlideIn(bar, left + (bar.Width - ShopBar.FullWidth) / 2, i * BarDelay);
            left += bar.Width + Gap;
            // The shelf goes on while the next bar fits. After two coin bars left is 680, and 680
            // + 320 is just 1000, so a third joins them; after it left is 1020 and the shelf ends.
            // The last bar ends its shelf in any case.
            if (i + 1 < shopBars.Count && left + shopBars[i + 1].Width <= ShopBar.FullWidth) continue;
            // The foot of the shelf's last bar sets the board and the next shelf's top, so bars
            // side by side need the same height.
            boards.Add(foot);
            (top, left) = (foot + ShelfRoom, 0);
        }
        EngineUtility.AddChild(shelves, () => new Sprite("Shop[Shelf]"), boards.Count, (i, board) => board.Y = -boards[i] - 20);
        if (moreButton.Active) top = PlaceAt(moreButton, top) + Gap;
        // Comes last, because the height to scroll is known only when everything has been placed.
        list.Content.Size = new(Stage.CanvasWidth, top + Gap);
    }

    /// <summary>Answers how far down its foot is.</summary>
    static float PlaceAt(Node node, float top)
    {
        // Y is negative downwards and belongs to the node's middle: a bar 320 high placed at 232
        // gets Y -392, and its foot is at 552.
        node.Y = -top - node.Height / 2;
        return top + node.Height;
    }

    static void SlideIn(ShopBar bar, float x, float delay)
    {
        // A refresh may come while the bars still slide, and two tweens would then pull at the
        // same X.
        bar.KillTweens();
        (bar.X, bar.Alpha) = (x + 1010, 0);
        // The bar runs 40 past its place and comes back. It stays invisible until its delay is
        // over, which is 0.12 seconds for the fourth bar, so that it isn't seen waiting at the
        // side.
        Tween.Sequence(bar).Interval(delay).Call(() => bar.Alpha = 1).Append(bar.MoveXTo(x - 40, 0.2f)).Append(bar.MoveXTo(x, 0.2f));
    }

    void OnBought(ShopBar bar)
    {
        hasBought = true;
        isPurchaseCounted = bar is not ShopPackageBar; // to the reports, who buys a bundle has always just closed the shop
        HideSelf();
        // The event is sent from the callback and not at once, so that listeners hear of the
        // purchase only when its rewards are done.
        RewardManager.Instance.ShowNeedGetRewards(bar.RewardPanel, false, () => Tell(CommonEventType.ShopBuyGetRewardComplete));
    }

    void Record(string name)
    {
        if (source == ShopSource.None) return;
        // the reports have always known the second source with a space before it
        GameManager.Firebase.RecordMessageByEvent(name, ("Source", source == ShopSource.BuyContinue ? "BuyContinue" : " BuyProps"));
    }

    void Tell(CommonEventType news) => GameManager.Event.Fire(this, CommonEventArgs.Create(news));

    /// <summary>Upright boards, as high as the window.</summary>
    sealed class StallWall : Cloth
    {
        protected override object LookKey => typeof(StallWall);

        protected override void Paint(SKCanvas canvas) => canvas.Boards(Box);
    }
}
