/*
 * Shows the lives on the heart, and beside it either a label for full lives or a countdown.
 * Everything passes through Refresh, which reads the player's data anew and hands the minutes to
 * wait to ShowTime. It runs when the bar is enabled, when the number of lives changes, when flying
 * lives have arrived and when the countdown ends, so a finished countdown starts the next one. The
 * bar is registered and subscribed only while it is enabled.
 */
using System.Globalization;

namespace Velmora.Game.Rewards;

/// <summary>The player's lives on a heart, and beside it the time until the next one, or until the endless ones end.</summary>
public class LifeBar : ResourceBar, ILifeFlyReceiver
{
    readonly RichText lifeText;
    readonly RichTextLocalize fullText;
    readonly CountdownTimer countdownTimer;

    /// <param name="opensShop">While lives are missing it wears a plus, and a tap leads to a refill.</param>
    public LifeBar(float width = 240, bool opensShop = true) : base(width, "TotalItemAtlas[Life]", 100)
    {
        Name = "LifeBar";
        OpensShop = opensShop;
        var look = Skin.Violet.Text with { Outline = 0.15f };
        // A child of the icon, so it swells with the heart at each punch.
        lifeText = Icon.Add(new RichText(Skin.Red.Text) { Name = "LifeCount", Y = 3 });
        fullText = Add(new RichTextLocalize("Common.Full", look, 42) { Wrap = false });
        countdownTimer = Add(new CountdownTimer(look, 42) { Wrap = false });
        if (opensShop) this.OpenOnTap("LifeBarButton", OpenShop);
    }

    public Vector2 LifeFlyTargetPos => Icon.WorldPosition;

    bool OpensShop { get; }

    public virtual void Show() { }

    public virtual void OnLifeFlyHit() => this.Punch();

    public virtual void OnLifeFlyEnd() => Refresh();

    public void Refresh()
    {
        var player = GameManager.PlayerData;
        var toNextLife = player.GetRecoverLifeTime(); // first: it adds the lives that are due
        var endless = player.GetInfiniteLifeTime();
        var (lives, isEndless) = (player.LifeNum, endless > 0);
        Icon.Key = isEndless ? "TotalItemAtlas[InfiniteLife]" : "TotalItemAtlas[Life]";
        (lifeText.Active, lifeText.FontSize) = (!isEndless, lives < 10 ? 54 : 44);
        lifeText.Text = lives.ToString(CultureInfo.InvariantCulture);
        // Also decides whether a tap does anything, since OpenShop asks for it.
        CanBuy = OpensShop && !isEndless && lives < player.FullLifeNum;
        // Endless lives come first, then the wait for the next life; 0 stands for full.
        ShowTime(isEndless ? endless : lives < player.FullLifeNum ? toNextLife : 0);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RewardManager.Instance.RegisterLifeFlyReceiver(this);
        GameManager.Event.Subscribe(LifeNumChangeEventArgs.EventId, OnLifeNumChange);
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        RewardManager.Instance.UnregisterLifeFlyReceiver(this);
        GameManager.Event.Unsubscribe(LifeNumChangeEventArgs.EventId, OnLifeNumChange);
    }

    void OnLifeNumChange(object? sender, GameEventArgs args) => Refresh();

    /// <summary>
    /// Zero or less shows the label, anything above it the countdown. Both share one place, and
    /// only one is active at a time.
    /// </summary>
    void ShowTime(float minutes)
    {
        fullText.Position = countdownTimer.Position = AmountPlace;
        fullText.Size = countdownTimer.Size = AmountRoom;
        (fullText.Active, countdownTimer.Active) = (minutes <= 0, minutes > 0);
        // Done before the return, so that an earlier countdown is also reset when the lives are
        // full.
        countdownTimer.OnReset();
        if (minutes <= 0) return;
        countdownTimer.CountDownTextUseDay = false;
        var wait = TimeSpan.FromMinutes(minutes);
        countdownTimer.CountdownOver = Refresh;
        countdownTimer.Ticked = () =>
        {
            // Time left can only shrink from wait. With 30 minutes to wait, a clock set back by an
            // hour leaves 90, and Refresh then works out a new end.
            if (countdownTimer.LeftTime > wait) Refresh(); // the clock was set back
        };
        countdownTimer.StartCountdown(Dates.Now + wait);
    }

    void OpenShop()
    {
        // The button covers the bar even when nothing can be bought, so a tap with full or endless
        // lives ends here.
        if (CanBuy) GameManager.UI.ShowUIForm("LifeShopPanel");
    }
}
