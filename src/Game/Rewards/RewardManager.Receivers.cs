/*
 * Keeps a list of receivers for coins, lives and items, each in order of registration, and
 * searches it from the end. Screens register and unregister themselves or are registered by
 * others, and a lookup gives null when nothing fits.
 */
namespace Velmora.Game.Rewards;

// who takes in what flies: always the newest that is fit for it
partial class RewardManager
{
    readonly List<ICoinFlyReceiver> coinFlyReceivers = [];
    readonly List<ILifeFlyReceiver> lifeFlyReceivers = [];
    readonly List<IItemFlyReceiver> itemFlyReceivers = [];

    /// <summary>
    /// A receiver that is a Node must be active in the tree; one that is not a Node passes as it
    /// is.
    /// </summary>
    public ICoinFlyReceiver? CoinFlyReceiver => coinFlyReceivers.FindLast(receiver => receiver is not Node { ActiveInTree: false });

    public ILifeFlyReceiver? LifeFlyReceiver => lifeFlyReceivers.LastOrDefault();

    public IItemFlyReceiver? ItemFlyReceiver => itemFlyReceivers.FindLast(receiver => receiver.GetReceiverSceneObject.ActiveInTree);

    public void RegisterCoinFlyReceiver(ICoinFlyReceiver receiver) => Register(coinFlyReceivers, receiver);

    public void RegisterLifeFlyReceiver(ILifeFlyReceiver receiver) => Register(lifeFlyReceivers, receiver);

    public void RegisterItemFlyReceiver(IItemFlyReceiver receiver) => Register(itemFlyReceivers, receiver);

    public void UnregisterCoinFlyReceiver(ICoinFlyReceiver receiver) => coinFlyReceivers.Remove(receiver);

    public void UnregisterLifeFlyReceiver(ILifeFlyReceiver receiver) => lifeFlyReceivers.Remove(receiver);

    public void UnregisterItemFlyReceiver(IItemFlyReceiver receiver) => itemFlyReceivers.Remove(receiver);

    /// <summary>
    /// One shared flag is enough: a receiver with Common and Coin (3) matches Common (1), since 3
    /// &amp; 1 is 1. None matches nothing. Only flags count here, not whether the receiver is
    /// active.
    /// </summary>
    public IItemFlyReceiver? GetLastReceiverByType(ReceiverType flags) =>
        itemFlyReceivers.FindLast(receiver => (receiver.ReceiverType & flags) != 0);

    /// <summary>Stars go to a star bar or nowhere; other items to the place of their own, or to the screen that takes everything.</summary>
    public IItemFlyReceiver? GetReceiverByItemType(TotalItemData item)
    {
        var own = item.TotalItemType switch
        {
            TotalItemType.Star => ReceiverType.Star,
            TotalItemType.Prop_AddOneStep or TotalItemType.InfiniteAddOneStepBoost => ReceiverType.Boost2,
            TotalItemType.FireworkBoost or TotalItemType.InfiniteFireworkBoost => ReceiverType.Boost3,
            TotalItemType.Pickaxe => ReceiverType.Pickaxe,
            TotalItemType.MergeEnergyBox => ReceiverType.MergeEnergyBox,
            _ => ReceiverType.Common,
        };
        // With no Pickaxe receiver registered, a pickaxe goes to the newest Common one, while a
        // star gets null.
        return GetLastReceiverByType(own) ?? (own == ReceiverType.Star ? null : GetLastReceiverByType(ReceiverType.Common));
    }

    static void Register<T>(List<T> receivers, T receiver)
    {
        // Registering again keeps the old place in the list; to become the newest, a receiver must
        // be unregistered first.
        if (!receivers.Contains(receiver)) receivers.Add(receiver);
    }
}
