using Velmora.Game.Map;

namespace Velmora.Game.Ads;

/// <summary>
/// A still playbill along the foot of the screen, below the popups. It is seen only where there is room for it: in a level,
/// and on a page that carries a <see cref="BannerRelatedObject"/>.
/// </summary>
public sealed class BannerStrip : Node, IBannerPlace
{
    public const float RiseSeconds = 0.3f;
    const double RefreshSeconds = 30;

    readonly Func<Spot> nextSpot;
    readonly bool refreshesItself;
    readonly Action<BannerStrip> takenDown;
    readonly UIGroup pages = GameManager.UI.GetUIGroup(UIFormType.CenterUI)!;
    Spot spot;
    Node bill;
    UIForm? page;
    bool hasRoom, hasRisen;
    double shownSeconds;

    public BannerStrip(Func<Spot> nextSpot, bool refreshesItself, Action<BannerStrip> takenDown)
    {
        (this.nextSpot, this.refreshesItself, this.takenDown) = (nextSpot, refreshesItself, takenDown);
        Anchor = Pivot = Anchors.Bottom;
        spot = nextSpot();
        bill = Add(Bill(spot));
        bill.Active = false;
    }

    public bool IsVisible { get; set; }

    public bool IsOnScreen => bill.ActiveInTree;

    /// <summary>The map shows that what it praises has closed.</summary>
    bool IsOutdated => page is MapTopPanelManager && !AdvertTheatre.IsOpen(spot);

    public static Node Bill(Spot spot) => new Invitation(spot)
    {
        Size = new(Stage.CanvasWidth, BannerUnit.Height),
        Pivot = Anchors.Bottom,
        TakesTaps = true,
        Children =
        [
            new Playbill(spot.Skin, 0) { Stretch = true },
            new Sprite(spot.Hero, 100, 100) { X = -470 },
            new RichTextLocalize(spot.Headline, spot.Skin.Text, 44) { X = -65, Y = 18, Size = new(690, 50), Wrap = false },
            new RichTextLocalize(spot.Sentence, spot.Skin.Text, 27) { X = -65, Y = -24, Size = new(690, 34), Wrap = false },
            new Shape(126, 36, Palette.Ink)
            {
                X = 352, Radius = 18,
                Children = [new RichTextLocalize("Advert.Sign", TextLook.White, 24) { Size = new(108, 32), Wrap = false }],
            },
            new Sprite(spot.Props[^1], 88, 88) { X = 472 },
        ],
    };

    public void Dispose()
    {
        takenDown(this);
        Destroy();
    }

    protected override void OnUpdate()
    {
        var secondsBefore = shownSeconds;
        if (IsOnScreen) shownSeconds += Stage.Current.Clock.DeltaTime;
        var isNewSecond = Math.Floor(shownSeconds) > Math.Floor(secondsBefore);
        if (refreshesItself && shownSeconds >= RefreshSeconds || isNewSecond && IsOutdated) ChangeBill();
        if (pages.CurrentUIForm != page) Enter(pages.CurrentUIForm);
        bill.Active = IsVisible && hasRoom && page!.ActiveInTree;
        if (bill.Active && !hasRisen) Rise();
    }

    void Rise()
    {
        hasRisen = true;
        bill.Y = -BannerUnit.Height;
        bill.MoveYTo(0, RiseSeconds);
    }

    void ChangeBill()
    {
        shownSeconds = 0;
        spot = nextSpot();
        bill.Destroy();
        bill = Add(Bill(spot));
    }

    void Enter(UIForm? newPage)
    {
        page = newPage;
        if (IsOutdated) ChangeBill(); // hung over a level, where nobody knew
        hasRoom = page?.UIFormName == ProcedureGame.Level || page?.Find<BannerRelatedObject>() != null;
    }

    sealed class Invitation(Spot spot) : Still, IPressable
    {
        /// <summary>From the map to what is praised, if it can be entered just now. Over a level a finger only came too low.</summary>
        void IPressable.OnClick(Pointer pointer)
        {
            if (MapTopPanelManager.Current is not { ActiveInTree: true, Interactable: true } map || GameManager.Process.Count > 0) return;
            var entrance = map.Entrances.FirstOrDefault(entrance => entrance.Active && entrance.GetType().Name == spot.Entrance);
            TapFeedback.Give(TapFeedback.ClickSound);
            if (entrance is { Interactable: true }) entrance.EntranceBtn.Clicked?.Invoke();
            else if (!this.IsMoving()) this.PunchPosition(new(0, 14), 0.3f, swings: 1); // its time is yet to come
        }
    }
}
