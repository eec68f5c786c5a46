/*
 * Kills the game at different moments of a purchase and checks that each paid product arrives
 * exactly once. A store wrapped in WatchedStore reports the moments, and at the chosen one the
 * files on disk are copied. The kill puts that copy back, as if the game had died right there, and
 * the next start has to deliver what is still owed.
 */
using Velmora.Game.Shop;
using static Velmora.Tests.ShopGame;

namespace Velmora.Tests;

public class KilledPurchaseTests
{
    enum Moment { Asked, Paid, Saved, Done }

    /// <summary>The pig's coins are in no package: only its saved order brings them. VELMORA_KILLS says how often.</summary>
    [Fact]
    public void KilledAtAnyMomentTheGameDeliversEveryPaidProductOnce()
    {
        var kills = int.Parse(Environment.GetEnvironmentVariable("VELMORA_KILLS") ?? "8");
        using var game = new ShopGame(before: Watch);
        var expected = Player.CoinNum;
        for (var kill = 0; kill < kills; kill++)
        {
            // Kills 0 to 3 take the pig through the four moments, 4 to 7 the heap of coins, so
            // eight kills cover every pair.
            var (moment, isPig) = ((Moment)(kill % 4), kill / 4 % 2 == 0);
            Dictionary<string, byte[]> disk = [];
            var store = (WatchedStore)Outside.Store;
            store.Reached = reached => disk = reached == moment ? game.ReadDisk() : disk;

            GameManager.Purchase.BuyProduct(
                isPig ? ShopOrders.PiggyBank(ProductNameType.Coffer_Bank_2, 3200) : new(ProductNameType.Coins_5000));
            Answer(game.Driver, "Pay");
            // Done is reported by the test itself, after the answer, and must come before the
            // kill, which needs the copy.
            store.Reached(Moment.Done);
            game.Kill(files: folder =>
            {
                Array.ForEach(Directory.GetFiles(folder), File.Delete);
                foreach (var (name, bytes) in disk) File.WriteAllBytes(Path.Combine(folder, name), bytes);
            }, before: Watch);

            // Killed at Asked, nothing was paid yet, so nothing may arrive. The sum runs on over
            // all kills, so a late second delivery would show in a later round.
            if (moment != Moment.Asked) expected += isPig ? 3200 : 5000;
            Assert.Equal((moment, expected, expected), (moment, Player.CoinNum, Player.GetCurItemNum(TotalItemData.Coin)));
        }
    }

    /// <summary>
    /// Handed to every start, because the cast in the loop needs the wrapper around the store of
    /// the running game.
    /// </summary>
    static void Watch() => Outside.Store = new WatchedStore(Outside.Store);

    sealed class WatchedStore(IStore store) : IStore
    {
        public Action<Moment> Reached { get; set; } = _ => { };

        public void Start(IReadOnlyList<StoreProduct> products, Func<StorePurchase, bool> deliver, Action<bool> answer) =>
            store.Start(products, purchase =>
            {
                Reached(Moment.Paid);
                var isSaved = deliver(purchase);
                Reached(Moment.Saved);
                return isSaved;
            }, answer);

        public StoreOffer? Find(string productId) => store.Find(productId);

        public void Buy(string productId, Action<PurchaseFailure> failed)
        {
            Reached(Moment.Asked);
            store.Buy(productId, failed);
        }
    }
}
