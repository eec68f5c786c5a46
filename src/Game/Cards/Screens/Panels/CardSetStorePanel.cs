/*
 * Lays out one offer per chest and a coin offer for a pack, and keeps their look in step with the
 * player's stars and the daily limit through Refresh. Refresh runs on showing, after a purchase,
 * and when the countdown to midnight ends. The buttons stay clickable when grey, so BuyChest and
 * BuyPack do their own checks and answer a refusal with a hint, the shop or closing. A successful
 * purchase refreshes the store first and then starts a reward show.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Cards;

/// <summary>Sells three chests for stars, and once a day a pack for coins.</summary>
public sealed class CardSetStorePanel : PopupMenuForm
{
    /// <summary>
    /// Filled by MakeChestOffer while the window is built, then read by Refresh for the skins and
    /// by BuyChest to place its hint.
    /// </summary>
    readonly Dictionary<CardStarReward, CandyButton> starButtons = [];
    readonly PopupWindow window;
    readonly CandyButton coinButton;
    readonly RichTextLocalize starNum, limitText, refreshText;
    readonly CountdownTimer countdownTimer;
    readonly ItemPromptBox itemPromptBox = new() { CenterOffset = 100 };

    public CardSetStorePanel()
    {
        var album = CardAlbum.Current;
        Children =
        [
            new Backdrop(),
            window = album.Window(1440, "Card.Store"),
            new CoinBarManager { Anchor = Anchors.Top, Position = OwnedCoins.PlaceOnMap },
            itemPromptBox,
            new PressWatcher(itemPromptBox.HidePromptBox),
        ];
        window.Closed = HideSelf;
        window.Add(new Plaque(620, 110)
        {
            Y = 530, Radius = 55,
            Children =
            [
                new Sprite("Cards[Star]", 140, 140) { X = -280 },
                starNum = new RichTextLocalize("Card.YourStars", TextLooks.Gold, 56) { X = 40, Size = new(480, 80) },
            ],
        });
        window.Add(new RichTextLocalize("Card.Rule3", TextLooks.Reading, 42) { Y = 400, Size = new(840, 110), Reading = true });
        // The offers are centred for three chests, at x = -296, 0 and 296.
        foreach (var (i, chest) in CardStore.Chests.Index()) window.Add(MakeChestOffer(chest)).Position = new((i - 1) * 296, 80);
        // The limit text and the refresh text share one position; Refresh activates just one of
        // them. The countdown timer has zero alpha and merely drives the refresh text.
        window.Add(new Card(870, 420, Skin.Yellow)
        {
            Y = -430,
            Children =
            [
                new Sprite("Sign[Rays]", 420, 420) { X = -260 },
                new PackFigure(CardUtil.Packs.Count) { X = -260, Scale = 0.7f, Rotation = 8 },
                new RichTextLocalize("Card.NewCardPromise", Skin.Yellow.Text, 52) { Position = new(150, 118), Size = new(500, 130) },
                limitText = new RichTextLocalize("Card.OnceADay", TextLooks.Reading, 40) { Position = new(150, 16), Size = new(500, 56) },
                refreshText = new RichTextLocalize("Card.BackIn", TextLooks.Reading, 40) { Position = new(150, 16), Size = new(500, 56) },
                countdownTimer = new CountdownTimer { Alpha = 0 },
                coinButton = new CandyButton(420, 140, Skin.Green, $"{CardStore.CoinNum}")
                {
                    Name = "BuyPack", IsFinal = true, Icon = "TotalItemAtlas[Coin]", Position = new(150, -104), Clicked = BuyPack,
                },
            ],
        });
    }

    static RewardManager Rewards => RewardManager.Instance;

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        Refresh();
        base.OnShow(showSuccessAction, userData);
    }

    /// <summary>
    /// Appears at the height of the pressed button but in the middle of the screen's width.
    /// </summary>
    static void Hint(string term, Node button) => GameManager.UI.ShowWeakHint(term, new Vector2(0, button.CanvasPosition.Y));

    Card MakeChestOffer(CardStarReward chest)
    {
        var look = CardPainters.StarChest(chest.ID);
        // The chest's picture grows with its id: id 1 gives a scale of 0.38, id 3 gives 0.46.
        var picture = new DelayButton
        {
            Name = $"Chest{chest.ID}", Y = 76, Size = new(250, 260),
            Children = [new Sprite("Sign[Glow]", 280, 280), new ChestFigure(look) { Y = 8, Scale = 0.34f + 0.04f * chest.ID }],
        };
        // Assigned after construction because the handler needs the finished picture's position.
        // The box is filled with the chest's prizes before it is shown there.
        picture.Clicked = () =>
        {
            itemPromptBox.Init(CardPrizes.Of(chest));
            itemPromptBox.ShowPromptBox(PromptBoxShowDirection.Up, picture.CanvasPosition);
        };
        starButtons[chest] = new CandyButton(240, 120, Skin.Green, $"{chest.StarNum}")
        {
            Name = $"BuyChest{chest.ID}", IsFinal = true, Icon = "Cards[Star]", Y = -150, Clicked = () => BuyChest(chest),
        };
        return new(278, 490, look.Dye)
        {
            Children = [picture, new Badge("?", 54, Skin.Blue) { Position = new(96, 200) }, starButtons[chest]],
        };
    }

    void Refresh()
    {
        starNum.ShowNumbers(CardModel.Instance.ExtraStarNum);
        // Grey is a look, not a lock: a press still reaches BuyChest, which explains what is
        // missing.
        foreach (var (chest, button) in starButtons) button.Skin = CardStore.CanAfford(chest) ? Skin.Green : Skin.Grey;

        var isForSale = CardModel.Instance.CanUseCoinForPack;
        (limitText.Active, refreshText.Active, coinButton.Skin) = (isForSale, !isForSale, isForSale ? Skin.Green : Skin.Grey);
        // The timer is reset even when the pack is for sale, and started again just when it is
        // not.
        countdownTimer.OnReset();
        if (isForSale) return;
        (countdownTimer.CountdownOver, countdownTimer.Ticked) = (Refresh, ShowTimeLeft);
        // At midnight Refresh runs again and reads CanUseCoinForPack afresh, so an open store can
        // offer the pack without being reopened.
        countdownTimer.StartCountdown(Dates.Midnight);
        // Fills in the time at once instead of waiting for the first tick.
        ShowTimeLeft();
    }

    void ShowTimeLeft() => refreshText.SetParameterValue("0", CountdownTimer.Write(countdownTimer.LeftTime));

    void BuyChest(CardStarReward chest)
    {
        // A press during a running reward show is ignored before anything is paid.
        if (Rewards.IsShowing) return;
        if (!CardStore.BuyChest(chest))
        {
            Hint("Card.NotEnoughStars", starButtons[chest]);
            return;
        }
        // The purchase has gone through, so the star count and the skins are brought up to date
        // before the show begins.
        Refresh();
        // The reward panel is built looking like chest 1 and learns the real chest through
        // ChestType, which can be set only once the panel exists; hence the creation callback. The
        // cast relies on the panel type requested here.
        Rewards.ShowNeedGetRewards(
            RewardPanelType.CardStarChestRewardPanel, autoGetReward: false, onGetRewardComplete: null,
            onCreatePanelSuccess: () => ((CardStarChestRewardPanel)Rewards.RewardPanel!).ChestType = chest.ID);
    }

    void BuyPack()
    {
        // The checks run from the outside in: a running show, the season, the daily limit, and
        // last BuyPack itself, whose refusal opens the shop.
        if (Rewards.IsShowing) return;
        if (!CardSeason.IsRunning) HideSelf(); // the season ended while the store was open: no pack can be opened now
        else if (!CardModel.Instance.CanUseCoinForPack) Hint("Card.Refreshing", coinButton);
        else if (!CardStore.BuyPack()) GameManager.Purchase.OpenShop();
        else
        {
            Refresh();
            // The transparent panel collects by itself, so the usual delay before collecting is
            // set to zero for it.
            Rewards.autoGetRewardDelayTime = 0;
            Rewards.ShowNeedGetRewards(RewardPanelType.CardTransparentRewardPanel, autoGetReward: true, onGetRewardComplete: null);
        }
    }
}
