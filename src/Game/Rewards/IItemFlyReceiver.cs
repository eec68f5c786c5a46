namespace Velmora.Game.Rewards;

/// <summary>What may fly to a receiver.</summary>
[Flags]
public enum ReceiverType
{
    None = 0,
    Common = 1,
    Coin = 2,
    Star = 4,
    Gold = 8,
    Boost1 = 16,
    Boost2 = 32,
    Boost3 = 64,
    Pickaxe = 128,
    MergeEnergyBox = 256,
}

/// <summary>A screen that shows where an item goes and counts it when it lands.</summary>
public interface IItemFlyReceiver
{
    ReceiverType ReceiverType { get; }

    Node GetReceiverSceneObject { get; }

    /// <summary>One piece landed.</summary>
    void OnFlyHit(TotalItemData type) { }

    /// <summary>All pieces have landed.</summary>
    void OnFlyEnd(TotalItemData type);

    /// <summary>In world units.</summary>
    Vector2 GetItemTargetPos(TotalItemData type);
}
