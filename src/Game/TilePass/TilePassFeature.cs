namespace Velmora.Game.TilePass;

/// <summary>The season pass.</summary>
sealed class TilePassFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Season pass",
    [
        new DeveloperButton("Season pass +10", () => TilePassModel.Instance.TotalTargetNum += 10),
        new DeveloperButton("Season pass +100", () => TilePassModel.Instance.TotalTargetNum += 100),
    ]);
}
