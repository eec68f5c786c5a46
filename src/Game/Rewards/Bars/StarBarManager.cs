/*
 * Shows the player's stars and lets flying ones count up as they land. A hit adds one to the
 * number on display, while the end of the flight, a change event or enabling the bar sets it
 * straight to the stock. ShowStars is the one place that writes the number, which keeps the field
 * and the text in step.
 */
using System.Globalization;

namespace Velmora.Game.Rewards;

/// <summary>The player's stars. A tap tells how to earn more.</summary>
public sealed class StarBarManager : ResourceBar, IItemFlyReceiver
{
    /// <summary>The page about stars was opened out of curiosity, not for a price.</summary>
    const int NoPrice = -1;

    /// <summary>
    /// The number on display, which can lag behind the stock while stars are in flight.
    /// </summary>
    int shown;

    public StarBarManager(float width = 200) : base(width, "TotalItemAtlas[Star]", 104)
    {
        Name = "StarBar";
        CanBuy = false;
        this.OpenOnTap("StarBarButton", () => GameManager.UI.ShowUIForm("EarnMoreStarPanel", userData: NoPrice));
    }

    public ReceiverType ReceiverType => ReceiverType.Star;

    public Node GetReceiverSceneObject => this;

    static int Stock => Math.Max(GameManager.PlayerData.GetCurItemNum(TotalItemData.Star), 0);

    public Vector2 GetItemTargetPos(TotalItemData type) => Icon.WorldPosition;

    public void Refresh() => ShowStars(Stock);

    public void OnFlyHit(TotalItemData type)
    {
        // Never beyond the stock: with 5 shown and 7 owned, three hits give 6, 7 and 7.
        ShowStars(Math.Min(shown + 1, Stock));
        this.Punch();
    }

    public void OnFlyEnd(TotalItemData type)
    {
        Refresh();
        this.Punch();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        GameManager.Event.Subscribe(StarNumRefreshEventArgs.EventId, OnStarNumRefresh);
        // Catches up with changes that came while the bar was not subscribed.
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        GameManager.Event.Unsubscribe(StarNumRefreshEventArgs.EventId, OnStarNumRefresh);
    }

    void OnStarNumRefresh(object? sender, GameEventArgs args) => Refresh();

    void ShowStars(int stars) => (shown, Text) = (stars, stars.ToString(CultureInfo.InvariantCulture));
}
