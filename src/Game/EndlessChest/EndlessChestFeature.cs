namespace Velmora.Game.EndlessChest;

/// <summary>For three days a chain of chests, some free and some sold: see <see cref="ChestChain"/>.</summary>
sealed class EndlessChestFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Endless chest",
    [
        DeveloperTools.Opener("Open endless chest", () => GameManager.UI.ShowUIForm(nameof(EndlessChestPanel))),
        new NumberChooser(place => $"Chain at chest {place}", 17, 1, place => EndlessChestModel.Instance.RecordGetRewardChestId(place - 1)),
    ]);

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new EndlessChestEntrance()];

    public override void AddPictures() => VaultArt.Register();

    public override IEnumerable<ItemData> GoodsOf(PurchaseOrder order) =>
        order.Purpose == ChestChain.Purpose ? ChestChain.ContentOf(order.Number) : [];

    public override void OnPurchased(PurchaseOrder order)
    {
        if (order.Purpose == ChestChain.Purpose) ChestChain.OpenBought(order.Number);
    }
}
