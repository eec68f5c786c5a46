namespace Velmora.Tests;

public sealed class StoreTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("velmora-").FullName;
    readonly Queue<Action> posted = [];
    readonly List<string> news = [];
    bool canDeliver = true;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void WhatWasPaidIsDeliveredOnceEvenAfterACrash()
    {
        canDeliver = false;
        Open().Buy("coins", failure => news.Add($"{failure}"));
        Pass();
        canDeliver = true;
        Open();
        Open();
        Assert.Equal(["ready", "coins not delivered", "ready", "coins", "ready"], news);
    }

    [Fact]
    public void FailuresNameTheirReason()
    {
        var store = Open();
        Buy("no_ads");
        Assert.True(store.Find("no_ads")!.IsOwned);
        Buy("no_ads");
        Buy("unknown");
        store.Asker = (_, answer) => answer(false);
        Buy("coins");
        store.Failure = PurchaseFailure.Declined;
        Buy("coins");
        Assert.Equal(["ready", "no_ads", "Duplicate", "ProductUnavailable", "Cancelled", "Declined"], news);

        void Buy(string product)
        {
            store.Buy(product, failure => news.Add($"{failure}"));
            Pass();
        }
    }

    [Fact]
    public void PurchasesThatCannotBeReadAreKept()
    {
        File.WriteAllText(Path.Combine(folder, "purchases.json"), "[ {");
        Open().Buy("coins", _ => { });
        Pass();
        Assert.Equal("[ {", File.ReadAllText(Assert.Single(Directory.GetFiles(folder, "*.damaged-*"))));
        Assert.Equal("coins", news[^1]);
    }

    LocalStore Open()
    {
        var store = new LocalStore(new GameHost(posted.Enqueue, () => 0, () => default, folder, news.Add), () => true, "purchases.json");
        store.Start(
            [new("coins", ProductKind.Consumable, 0.99), new("no_ads", ProductKind.NonConsumable, 4.99)],
            purchase =>
            {
                news.Add(canDeliver ? purchase.ProductId : $"{purchase.ProductId} not delivered");
                return canDeliver;
            },
            _ => news.Add("ready"));
        Pass();
        return store;
    }

    void Pass()
    {
        while (posted.TryDequeue(out var action)) action();
    }
}
