/*
 * Shows the player's lives as hearts with a clock to the next one, and sells a full refill. OnInit
 * sets the price and draws the lives; each update draws them again when the count changes or the
 * clock isn't running. Refill takes the payment or the free turn, queues the lives as a reward,
 * hides the panel and then has the reward shown.
 */
namespace Velmora.Game.Map;

/// <summary>Lives come back with time, or at once: the first time free, then for coins.</summary>
public sealed class LifeShopPanel : PopupMenuForm
{
    const string FreeRefillUsed = "IsFirstBuyLife";
    const int Price = 900;

    readonly Sprite[] hearts;
    readonly RichTextLocalize text;
    readonly ClockBar clock;
    readonly PriceButton refill;
    /// <summary>
    /// No real count is -1, so the first drawing after a reset isn't skipped.
    /// </summary>
    int shownLives = -1;

    public LifeShopPanel()
    {
        hearts =
        [
            .. EngineUtility.GetAveragePosition(new(0, 190), new(126, 0), GameManager.PlayerData.FullLifeNum)
                .Select(place => new Sprite("TotalItemAtlas[Life]", 120, 120) { Position = place }),
        ];
        Children =
        [
            new Backdrop { Clicked = HideSelf },
            new PopupWindow(860, 900, "Life.Title", Velvet.Normal, Skin.Pink)
            {
                Closed = HideSelf,
                Children =
                [
                    new Well(720, 330) { Y = 150 },
                    .. hearts,
                    clock = new ClockBar(66) { Y = 66 },
                    text = new RichTextLocalize("", TextLooks.Reading, 50) { Y = -85, Size = new(700, 120), Reading = true },
                    refill = new PriceButton("Life.Fill") { Name = "Refill", Y = -275 },
                ],
            },
            new OwnedCoins { CoversMapBar = true },
        ];
        refill.Clicked = Refill;
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>
    /// A stored 0 means the free refill is still there; Refill writes 1 once it is taken.
    /// </summary>
    static bool HasFreeRefill => Stage.Current.Settings.GetInt(FreeRefillUsed) == 0;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        refill.Price = HasFreeRefill ? 0 : Price;
        ShowLives();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (!clock.IsStart || shownLives != Player.LifeNum) ShowLives();
    }

    public override void OnReset()
    {
        clock.OnReset();
        shownLives = -1;
        base.OnReset();
    }

    void ShowLives()
    {
        var minutes = Player.GetRecoverLifeTime();
        // With full lives the clock stands still and every update comes here, so an unchanged
        // count with nothing to wait for ends early.
        if (shownLives == Player.LifeNum && minutes <= 0) return;
        shownLives = Player.LifeNum;
        for (var i = 0; i < hearts.Length; i++)
        {
            // With 2 lives the first two hearts are in colour and the others grey and faint.
            hearts[i].Gray = i < shownLives ? 0 : 1;
            hearts[i].Alpha = i < shownLives ? 1 : 0.45f;
        }
        clock.Active = minutes > 0;
        if (clock.Active) clock.StartCountdown(Dates.Now.AddMinutes(minutes));
        // Of 5 lives, 5 give "Life.All", 1 to 4 "Life.Refill" and 0 "Life.None".
        text.Term = shownLives >= Player.FullLifeNum ? "Life.All" : shownLives > 0 ? "Life.Refill" : "Life.None";
        refill.Usable = shownLives < Player.FullLifeNum;
    }

    void Refill()
    {
        // Read once, because the setting changes further down and the later branch must still know
        // how this refill was paid.
        var isFree = HasFreeRefill;
        if (!isFree && !Player.UseItem(TotalItemData.Coin, Price, true))
        {
            GameManager.Firebase.RecordCoinNotEnough(CoinWay.Lives, Player.NowLevel);
            // The panel goes only if it is the one form in its group; the shop opens either way,
            // and nothing has been granted.
            if (UIGroup?.UIFormCount == 1) HideSelf();
            GameManager.Purchase.OpenShop();
            return;
        }
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Life, Player.FullLifeNum);
        if (isFree) Stage.Current.Settings.SetInt(FreeRefillUsed, 1);
        else GameManager.Firebase.RecordMessageByEvent("Lives_Buy");
        // The save is asked for after the lives are queued and the free turn is marked as used.
        GameManager.Task.AddSaveDataTask();
        HideSelf();
        // Set before the rewards are shown, which are then collected without a tap.
        RewardManager.Instance.autoGetRewardDelayTime = 0.4f;
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, null);
    }
}
