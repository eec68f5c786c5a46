using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>The player's coins, at the upper edge of a popup that sells something.</summary>
public sealed class OwnedCoins : ResourceBar
{
    public OwnedCoins() : base(300, "TotalItemAtlas[Coin]")
    {
        Anchor = Anchors.Top;
        Position = new(-340, -98);
        CanBuy = false;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        GameManager.Event.Subscribe(CoinNumChangeEventArgs.EventId, Refresh);
        Refresh(this, null);
    }

    protected override void OnDisable() => GameManager.Event.Unsubscribe(CoinNumChangeEventArgs.EventId, Refresh);

    void Refresh(object? sender, GameEventArgs? args) => Text = GameManager.PlayerData.CoinNum.ToString(CultureInfo.InvariantCulture);
}
