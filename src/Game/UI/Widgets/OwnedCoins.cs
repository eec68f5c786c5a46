using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>The player's coins, at the upper edge of a popup that sells something.</summary>
public sealed class OwnedCoins : ResourceBar
{
    const float CornerWidth = 300;

    /// <summary>Where the map has its own bar.</summary>
    public static readonly Vector2 PlaceOnMap = new(-243, -98);

    /// <summary>Where a level has its sign: nobody who lives in its background stands behind it.</summary>
    public static readonly Vector2 PlaceOfSign = new(0, -98);

    static readonly Vector2 PlaceInCorner = new(-340, -98);

    public OwnedCoins() : base(CornerWidth, "TotalItemAtlas[Coin]", 100)
    {
        Anchor = Anchors.Top;
        Position = PlaceInCorner;
        CanBuy = false;
    }

    /// <summary>For a popup that dims the map or a level: the map's bar would show through beside it.</summary>
    public bool CoversMapBar { get; init; }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (CoversMapBar)
        {
            (Position, Width) = GameManager.Procedure.CurrentProcedure is MapProcedure
                ? (PlaceOnMap + new Vector2(3, 0), 256) // a little longer than the map's, whose plus stands out
                : (PlaceInCorner, CornerWidth);
        }
        GameManager.Event.Subscribe(CoinNumChangeEventArgs.EventId, Refresh);
        Refresh(this, null);
    }

    protected override void OnDisable() => GameManager.Event.Unsubscribe(CoinNumChangeEventArgs.EventId, Refresh);

    void Refresh(object? sender, GameEventArgs? args) => Text = GameManager.PlayerData.CoinNum.ToString(CultureInfo.InvariantCulture);
}
