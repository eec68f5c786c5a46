namespace Velmora.Game.TilePass;

/// <summary>The season pass: won levels fuel a little plane, and each stage of its flight pays. See <see cref="SeasonPass"/>.</summary>
sealed class TilePassFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Season pass",
    [
        new DeveloperButton("Season pass +10", () => TilePassModel.Instance.TotalTargetNum += 10),
        new DeveloperButton("Season pass +100", () => TilePassModel.Instance.TotalTargetNum += 100),
        new DeveloperButton("End the season now", () => TilePassModel.Instance.EndTime = Dates.Now),
        DeveloperTools.Opener("Open the pass", () => GameManager.UI.ShowUIForm(nameof(TilePassMainMenu))),
    ]);

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new TilePassEntrance()];

    public override void AddPictures()
    {
        SkyRouteArt.Register();
        TilePassPainters.Register();
    }

    public override void OnPurchased(PurchaseOrder order) => PassProducts.Deliver(order);
}
