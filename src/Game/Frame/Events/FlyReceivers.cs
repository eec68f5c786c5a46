namespace Velmora.Game.Frame;

/// <summary>Shows the number of coins, and takes in the ones that fly to it.</summary>
public interface ICoinFlyReceiver
{
    /// <summary>In world units.</summary>
    Vector2 CoinFlyTargetPos { get; }

    /// <summary>Shown in place of the real count while it isn't 0.</summary>
    int ShownNum { get; set; }

    /// <summary>Coins are about to start towards it.</summary>
    void Show();

    void OnCoinFlyHit();

    /// <summary>The last coin has arrived.</summary>
    void OnCoinFlyEnd();
}

/// <summary>Shows the lives, and takes in the ones that fly to it.</summary>
public interface ILifeFlyReceiver
{
    /// <summary>In world units.</summary>
    Vector2 LifeFlyTargetPos { get; }

    void Show();

    void OnLifeFlyHit();

    void OnLifeFlyEnd();
}
