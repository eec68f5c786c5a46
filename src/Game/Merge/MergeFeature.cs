using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Merge;

/// <summary>The merge game.</summary>
sealed class MergeFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Merge",
    [
        Giver("+10 energy boxes", 10, TotalItemData.MergeEnergyBox),
    ]);
}
