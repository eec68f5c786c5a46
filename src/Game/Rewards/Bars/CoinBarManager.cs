using System.Globalization;

namespace Velmora.Game.Rewards;

/// <summary>
/// The player's coins, for any screen. While it is on screen, coins fly into it and it counts up under them: pending coins can be
/// spent at once, but are only shown when they have landed.
/// </summary>
public class CoinBarManager : ResourceBar, ICoinFlyReceiver
{
    const int LongestPlainNumber = 9999;
    const float LongestGapInARow = 0.5f;

    int currentCoinNum, startCoinNum, targetCoinNum, landedInARow;
    double landedAt;
    float timer;

    /// <param name="opensShop">It wears a plus, and a tap leads to more coins.</param>
    public CoinBarManager(float width = 250, bool opensShop = true) : base(width, "TotalItemAtlas[Coin]", 100)
    {
        Name = "CoinBar";
        CanBuy = opensShop;
        if (opensShop) this.OpenOnTap("CoinBarButton", () => GameManager.Purchase.OpenShop());
    }

    public Vector2 CoinFlyTargetPos => Icon.WorldPosition;

    public int ShownNum { get; set; }

    /// <summary>"9999", then "12.3k".</summary>
    public static string Write(int coins) => coins <= LongestPlainNumber
        ? coins.ToString(CultureInfo.InvariantCulture)
        : string.Create(CultureInfo.InvariantCulture, $"{coins / 100 / 10.0:0.0}k"); // never rounded up: it would promise too much

    public virtual void Show() { }

    /// <summary>Every coin rings as it lands.</summary>
    public virtual void OnCoinFlyHit()
    {
        this.Punch();
        var now = Stage.Current.Clock.Time;
        landedInARow = now - landedAt < LongestGapInARow ? landedInARow + 1 : 0;
        landedAt = now;
        GameManager.Sound.PlayRising(nameof(SoundType.SFX_GetCoin), landedInARow);
    }

    public virtual void OnCoinFlyEnd()
    {
        RefreshCoinText();
        this.Punch();
    }

    /// <summary>Shows the stock at once.</summary>
    public void RefreshCoinText()
    {
        var stock = ShownNum != 0 ? ShownNum : Math.Max(GameManager.PlayerData.GetCurItemNum(TotalItemData.Coin), 0);
        currentCoinNum = startCoinNum = targetCoinNum = stock;
        Text = Write(stock);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RewardManager.Instance.RegisterCoinFlyReceiver(this);
        GameManager.Event.Subscribe(CoinNumChangeEventArgs.EventId, OnCoinNumChange);
        RefreshCoinText();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        RewardManager.Instance.UnregisterCoinFlyReceiver(this);
        GameManager.Event.Unsubscribe(CoinNumChangeEventArgs.EventId, OnCoinNumChange);
        ShownNum = 0;
    }

    /// <summary>The count gets faster and faster, so that it keeps up with any number.</summary>
    protected override void OnUpdate()
    {
        if (currentCoinNum == targetCoinNum) return;
        timer += Stage.Current.Clock.DeltaTime;
        var step = Math.Max((int)((targetCoinNum - startCoinNum) * Math.Min(timer, 1)), 1);
        currentCoinNum = Math.Min(currentCoinNum + step, targetCoinNum);
        Text = Write(currentCoinNum);
    }

    void OnCoinNumChange(object? sender, GameEventArgs args)
    {
        var news = (CoinNumChangeEventArgs)args;
        if (news is { ChangeNum: <= 0, CoinFlyReceiver: null })
        {
            RefreshCoinText();
            return;
        }
        var most = ShownNum != 0 ? ShownNum : GameManager.PlayerData.CoinNum;
        (startCoinNum, targetCoinNum, timer) = (currentCoinNum, Math.Min(most, targetCoinNum + news.ChangeNum), 0);
    }
}
