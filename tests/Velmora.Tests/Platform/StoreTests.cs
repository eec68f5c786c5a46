namespace Velmora.Tests;

public sealed class StoreTests : IDisposable
{
    readonly BareHost host = new();
    bool canDeliver = true;

    /// <summary>What the store told, faults included.</summary>
    List<string> News => host.Reports;

    public void Dispose() => host.Dispose();

    [Fact]
    public void WhatWasPaidIsDeliveredOnceEvenAfterACrash()
    {
        canDeliver = false;
        Open().Buy("coins", failure => News.Add($"{failure}"));
        host.Pass(1);
        canDeliver = true;
        Open();
        Open();
        Assert.Equal(["ready", "coins not delivered", "ready", "coins", "ready"], News);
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
        Assert.Equal(["ready", "no_ads", "Duplicate", "ProductUnavailable", "Cancelled", "Declined"], News);

        void Buy(string product)
        {
            store.Buy(product, failure => News.Add($"{failure}"));
            host.Pass(1);
        }
    }

    [Fact]
    public void PurchasesThatCannotBeReadAreKept()
    {
        File.WriteAllText(Path.Combine(host.Folder, "purchases.json"), "[ {");
        Open().Buy("coins", _ => { });
        host.Pass(1);
        Assert.Equal("[ {", File.ReadAllText(Assert.Single(Directory.GetFiles(host.Folder, "*.damaged-*"))));
        Assert.Equal("coins", News[^1]);
    }

    /// <summary>A folder in the file's place refuses writing, as a full disk does.</summary>
    [Fact]
    public void WhereNothingCanBeWrittenNothingIsBoughtAndThePlayerIsTold()
    {
        var store = Open();
        var refusal = Directory.CreateDirectory(Path.Combine(host.Folder, "purchases.json.new"));
        store.Buy("no_ads", failure => News.Add($"{failure}"));
        host.Pass(1);
        Assert.Equal(("Unavailable", false), (News[^1], store.Find("no_ads")!.IsOwned));

        refusal.Delete();
        store.Buy("no_ads", failure => News.Add($"{failure}"));
        host.Pass(1);
        Assert.Equal(("no_ads", true), (News[^1], store.Find("no_ads")!.IsOwned));
    }

    LocalStore Open()
    {
        var store = new LocalStore(host.Game, () => true, "purchases.json");
        store.Start(
            [new("coins", ProductKind.Consumable, 0.99), new("no_ads", ProductKind.NonConsumable, 4.99)],
            purchase =>
            {
                News.Add(canDeliver ? purchase.ProductId : $"{purchase.ProductId} not delivered");
                return canDeliver;
            },
            _ => News.Add("ready"));
        host.Pass(1);
        return store;
    }
}
