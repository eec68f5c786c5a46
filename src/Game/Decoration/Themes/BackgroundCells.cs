/*
 * Shows one background per card and answers a tap according to its offer. A subclass's Init works
 * out the offer and hands it to Show, which stores id and offer and dresses the card; OnClicked
 * later picks from the stored offer between explaining the lock, offering to buy and choosing.
 * Choose writes the player's background index and leaves tick and frame to the next Show. The
 * groups of the list place their cells with Fill.
 */
using System.Globalization;

namespace Velmora.Game.Decoration;

/// <summary>A background as a small card. What a tap does depends on whether the player has it, may buy it, or can't have it yet.</summary>
public abstract class BackgroundCell : DelayButton
{
    const int PerRow = 5;
    /// <summary>
    /// A card is 168 + 12 = 180 wide, so a pitch of 188 leaves a gap of 8.
    /// </summary>
    const float Pitch = 188, ShownWidth = 168, ShownHeight = 216;

    readonly Shape frame;
    readonly Sprite picture, padlock, tick, redPoint;
    readonly Node priceTag;
    readonly RichText price;
    int id;
    Offer offer;

    protected BackgroundCell()
    {
        Size = new(ShownWidth + 12, ShownHeight + 12);
        BtnAnimType = BtnAnimType.None;
        Clicked = OnClicked;
        Children =
        [
            frame = new Shape(Width, Height) { Radius = 22, Shadow = 5 },
            picture = new Sprite { Size = new(ShownWidth, ShownHeight) },
            padlock = new Sprite("Sign[Lock]", 84, 84),
            tick = new Sprite("Sign[Tick]", 76, 76) { Position = new(54, -86) },
            redPoint = new Sprite("Sign[Dot]", 44, 44) { Position = new(74, 100) },
            priceTag = new ButtonFace(164, 62, Skin.Green)
            {
                Y = -98,
                Children =
                [
                    new Sprite("Sign[Coin]", 44, 44) { Position = new(-50, 4) },
                    price = new RichText(Skin.Green.Text, 36) { Position = new(22, 4), Size = new(100, 46), Wrap = false },
                ],
            },
        ];
    }

    /// <summary>Fills rows of five, from the parent's place downwards.</summary>
    public static void Fill<T>(Node parent, int count, float rowHeight, Action<int, T> bind) where T : BackgroundCell, new() =>
        EngineUtility.AddChild(parent, () => new T(), count, (i, cell) =>
        {
            // Columns are centred on the parent and rows count downwards. With a rowHeight of 300,
            // cell 7 is in column 2 of row 1, at (0, -450).
            cell.Position = new((i % PerRow - (PerRow - 1) / 2f) * Pitch, -(i / PerRow + 0.5f) * rowHeight);
            bind(i, cell);
        });

    public override void OnPress(Pointer pointer)
    {
        if (offer != Offer.Locked) this.ScaleTo(1.04f, 0.1f);
        else padlock.Rattle();
    }

    protected void Show(int backgroundId, Offer newOffer, int coins = 0, bool isGrey = false)
    {
        // Compared before the fields are overwritten: the tick jumps when this same background
        // comes into use, not when the cell is given another one.
        var isJustChosen = backgroundId == id && newOffer == Offer.InUse && offer != Offer.InUse;
        (id, offer) = (backgroundId, newOffer);
        Name = $"BG{id}";
        picture.Key = ThemeRules.SmallPicture(id);
        picture.Gray = isGrey ? 1 : 0;
        frame.Colors = offer == Offer.InUse ? [Skin.Green.Top, Skin.Green.Bottom] : [SKColors.White];
        (padlock.Active, priceTag.Active, tick.Active) = (offer == Offer.Locked, offer == Offer.ForSale, offer == Offer.InUse);
        price.Text = coins.ToString(CultureInfo.InvariantCulture);
        redPoint.Active = GameManager.PlayerData.IsShowBGRedPointById(id);
        if (isJustChosen) tick.PunchScale(0.5f, 0.4f, swings: 2);
    }

    protected abstract void ExplainLock();

    /// <summary>
    /// Does nothing unless overridden; BGStoryCell leaves it so.
    /// </summary>
    protected virtual void OfferToBuy() { }

    /// <summary>
    /// Every offer other than Locked and ForSale leads to Choose, the background already in use
    /// included.
    /// </summary>
    void OnClicked()
    {
        if (offer == Offer.Locked) ExplainLock();
        else if (offer == Offer.ForSale) OfferToBuy();
        else Choose();
    }

    void Choose()
    {
        // The red point goes before the index is set, so a redraw that follows the new index
        // already finds it gone.
        if (redPoint.Active) GameManager.PlayerData.RemoveShowBGRedPoint(id);
        redPoint.Active = false;
        GameManager.PlayerData.BGImageIndex = id;
    }
}

/// <summary>A background of a theme or an event.</summary>
public sealed class BGImageCell : BackgroundCell
{
    static readonly Vector2 HintPlace = new(0, 144);

    BGItemData data = new();

    public void Init(BGItemData row)
    {
        // Kept for later taps: the lock's hint and the buying panel both read it.
        data = row;
        Show(row.ID, ThemeRules.OfferOf(row), row.BGPrice);
    }

    /// <summary>
    /// The row's own tip wins over the general one; both are given the unlock level as their
    /// parameter.
    /// </summary>
    protected override void ExplainLock() => GameManager.UI.ShowWeakHint(
        data.UnlockTips != "" ? data.UnlockTips : "Theme.Unlock at Level {0}",
        HintPlace,
        data.BGUnlockLevel.ToString(CultureInfo.InvariantCulture));

    protected override void OfferToBuy() => GameManager.UI.ShowUIForm(nameof(BuyBGPanel), userData: data);
}

/// <summary>A place of the story as a background: the player's once its chapter is finished.</summary>
public sealed class BGStoryCell : BackgroundCell
{
    int storyId;

    public void Init(int area)
    {
        storyId = area;
        var offer = ThemeRules.OfferOfStory(area);
        // The card's id is the area shifted by StoryIds, while storyId keeps the bare area for the
        // hint.
        Show(ThemeRules.StoryIds + area, offer, isGrey: offer == Offer.Locked);
    }

    protected override void ExplainLock() =>
        GameManager.UI.ShowWeakHint(
            "Common.Complete Chapter {0} of Story to unlock", Vector2.Zero, storyId.ToString(CultureInfo.InvariantCulture));
}
