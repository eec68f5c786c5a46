/*
 * Sells the coins saved in the piggy bank and plays how it has filled since it was last seen.
 * OnInit sets the marks, prepares the order and tweens the fill from the recorded value to the
 * current one. Each step of that tween runs ShowFill, which unlocks the buy button and hands a
 * newly reached status to ShowStatus, and this starts the pig's loop of jumps. The fill's tween
 * belongs to the menu and the loop to the pig, so OnReset has to stop both.
 */
namespace Velmora.Game.Shop;

/// <summary>The pig in its vault: it fills from where it was seen last, and is for sale from its second mark.</summary>
public sealed class PiggyBankMenu : OfferMenu
{
    const float BarWidth = 740, BarY = -300, FillSeconds = 1, SecondsBetweenJumps = 2;

    readonly Pig pig;
    readonly ProgressBar bar;
    readonly Badge[] marks;
    readonly RichText coinText;
    readonly RichTextLocalize message;
    readonly CommonBuyButton buy;
    readonly Sticker discount;
    int status;

    public PiggyBankMenu()
    {
        // Made before the tree, which spreads them into its children. OnInit pairs them with the
        // model's numbers by Zip, which stops at the shorter side, so a fourth number would get no
        // badge.
        marks = [.. Enumerable.Range(0, 3).Select(_ => new Badge("", 54, Skin.Blue) { Y = BarY - 64 })];
        Children =
        [
            new Backdrop(),
            new Sprite("Shop[Vault]")
            {
                Y = -30, TakesTaps = true,
                Children =
                [
                    new Ribbon(700, 150, Skin.Pink, "PiggyBank.Title") { Y = 736 },
                    new Sprite("Shop[Cushion]") { Y = -104 },
                    pig = new Pig { Y = 200 },
                    discount = new Sticker("Pack.Off") { Position = new(330, 470) },
                    bar = new ProgressBar(BarWidth, 84, Skin.Yellow) { Y = BarY + 14 },
                    coinText = new RichText(TextLooks.Gold, 62) { Y = BarY + 16 },
                    .. marks,
                    buy = new CommonBuyButton(520, 150) { Y = -494, Tapped = ReportTap }, // above where a won level's way home was
                    message = new RichTextLocalize("", TextLook.White, 44) { Y = -640, Size = new(820, 116), Reading = true },
                    new CloseButton { Anchor = Anchors.TopRight, Position = new(-50, -44), Clicked = HideSelf },
                ],
            },
        ];
    }

    static PiggyBankModel Bank => PiggyBankModel.Instance;

    /// <summary>
    /// The last number of the level's list counts as a full bank, so the list can't be empty and
    /// has to end with its largest.
    /// </summary>
    static int Capacity => Bank.PiggyBankDataByCurLevel[^1];

    /// <summary>What a full bank saves against the shop's smallest heaps, rounded down.</summary>
    static int PercentOff
    {
        get
        {
            const ProductNameType heap = ProductNameType.Coins_1000;
            // What a full bank's coins would cost as heaps. If a heap of 1000 cost 2.00, a bank of
            // 5000 would be worth 10.00, and at a price of 2.50 it would save 75 percent. A heap
            // without a price makes the worth 0, which the next line answers with no discount
            // instead of a division by zero.
            var worth = PriceOf(heap) * Capacity / Math.Max(1, Package.CoinsOf(heap));
            return worth > 0 ? (int)(100 * (1 - PriceOf(Bank.PiggyBankProductNameType) / worth)) : 0;
        }
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // A mark's place is its share of the bar, counted from the bar's middle: half the capacity
        // stands at 0, and the full capacity at 370, the right end.
        foreach (var (mark, coins) in marks.Zip(Bank.PiggyBankDataByCurLevel))
            (mark.Text, mark.X) = ($"{coins}", BarWidth * ((float)coins / Capacity - 0.5f));
        discount.Active = Bank.IsPiggyBankFull && PercentOff > 0;
        discount.Label.SetParameterValue("percent", $"{PercentOff}");
        var order = ShopOrders.PiggyBank(Bank.PiggyBankProductNameType, Bank.Data.PigTotalCoins);
        buy.Init(order, OnBought);

        // The bank may hold less than when it was last seen; the smaller value then keeps the bar
        // from running backwards. It is read before the next line records the new value, or there
        // would be no difference left to play.
        var lastFill = MathF.Min(Bank.Data.RecordLastBankSliderValue, Bank.CurSliderNum);
        Bank.RecordLastSliderValue();
        // Zero lies below Pig.Empty, so the first ShowFill already finds a new status and sets the
        // message and the first jump.
        status = 0;
        // ShowFill only switches the button on, so each opening has to begin with it off.
        buy.Usable = false;
        ShowFill(lastFill);
        // The closing call reads the fill once more, so that a change during the tween is shown as
        // well.
        Tween.Value(lastFill, Bank.CurSliderNum, FillSeconds, ShowFill, this).OnComplete(() => ShowFill(Bank.CurSliderNum));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        this.KillTweens();
        pig.KillTweens();
        pig.Stop();
        base.OnReset();
    }

    static double PriceOf(ProductNameType product) =>
        GameManager.DataTable.Get<DTProductID>().ProductIDDatas.Find(row => row.ProductName == product.ToString())?.Price ?? 0;

    static void ReportTap() => GameManager.Firebase.RecordMessageByEvent("Bank_Buy_Click", ("Stage", Bank.Data.PigLevel));

    void OnBought()
    {
        // A fill still running would go on calling ShowFill, which could make the button usable
        // again while the menu closes.
        this.KillTweens();
        ShowGoodsAndClose(RewardPanelType.RoyalChestRewardPanel, autoGetReward: true);
    }

    void ShowFill(float fill)
    {
        pig.Fill = bar.Share = fill;
        // The number is worked out from the moving share, so that it climbs with the bar. The cap
        // keeps rounding from showing more coins than are saved.
        coinText.Text = $"{Math.Min((int)MathF.Round(Capacity * fill), Bank.Data.PigTotalCoins)}";
        // The button wakes when the moving bar passes the buying mark, not at the opening, and not
        // while a purchase is under way.
        if (Bank.IsCanBuy && fill >= Bank.ActiveBuyBtnSliderValue && !GameManager.Purchase.IsPurchasing) buy.Usable = true;
        var reached = Bank.GetBankStatusBySliderValue(fill);
        if (reached > status) ShowStatus(reached);
    }

    void ShowStatus(int reached)
    {
        status = reached;
        if (status > Pig.Empty) GameManager.Sound.PlayAudio("SFX_Bonus_Bank_Pop");
        // A status of Filling that can't be bought yet falls through to the last text, the advice
        // to play on.
        message.Term = status == Pig.Full ? "PiggyBank.The Bonus Bank is full! Hurry and buy it at a great price!"
            : status == Pig.Filling && Bank.IsCanBuy ? "PiggyBank.Buy the Bonus Bank now or save more coins!"
            : "PiggyBank.Play levels to save coins in the Bonus Bank and grab them at a great price!";
        Jump();
    }

    void Jump()
    {
        // The wait for the next jump belongs to the pig too, so this also cancels the one left by
        // the previous status. Without it each new status would add a second loop of jumps.
        pig.KillTweens();
        pig.Play(status == Pig.Empty ? "idle_Jump" : $"idle_Jump{status}", onComplete: () => Tween.Delay(SecondsBetweenJumps, Jump, pig));
    }
}
