namespace Velmora.Game.Rewards;

/// <summary>
/// Where an item flies to, and whom it tells when it lands. Receivers are looked up each time: they may change during a flight.
/// </summary>
static class FlyTargets
{
    /// <summary>Off the screen, for what nobody receives: where the bars would be, and where the buttons would.</summary>
    static readonly Vector2 NoBar = new(-1, 1), NoButton = new(0, -2);

    static RewardManager Manager => RewardManager.Instance;

    public static bool IsLife(this TotalItemData item) => item.TotalItemType is TotalItemType.Life or TotalItemType.InfiniteLife;

    /// <summary>Tells the receiver that something is coming, and answers its place in world units.</summary>
    public static Vector2 Prepare(TotalItemData item)
    {
        if (item == TotalItemData.Coin)
        {
            Manager.CoinFlyReceiver?.Show();
            return Manager.CoinFlyReceiver?.CoinFlyTargetPos ?? NoBar;
        }
        if (!item.IsLife()) return Manager.GetReceiverByItemType(item)?.GetItemTargetPos(item) ?? NoButton;
        Manager.LifeFlyReceiver?.Show();
        return Manager.LifeFlyReceiver?.LifeFlyTargetPos ?? NoBar;
    }

    /// <summary>One of several pieces has landed.</summary>
    public static void Hit(TotalItemData item) => EngineUtility.InvokeSafely(() => Manager.GetReceiverByItemType(item)?.OnFlyHit(item));

    /// <summary>All of the item has landed.</summary>
    public static void Arrive(TotalItemData item) => EngineUtility.InvokeSafely(() =>
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        if (!item.IsLife())
        {
            Manager.GetReceiverByItemType(item)?.OnFlyEnd(item);
            return;
        }
        if (Manager.LifeFlyReceiver is not { } bar) return;
        bar.OnLifeFlyHit();
        GameManager.Event.Fire(Manager, LifeNumChangeEventArgs.Create(1, bar));
        bar.OnLifeFlyEnd();
        EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
    });
}
