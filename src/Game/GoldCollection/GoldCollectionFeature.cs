namespace Velmora.Game.GoldCollection;

/// <summary>Gold tiles, collected for prizes.</summary>
sealed class GoldCollectionFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Gold",
    [
        new DeveloperButton("Gold +100", () => GoldCollectionModel.Instance.TotalCollectNum += 100),
    ]);
}
