using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Dig;

/// <summary>The dig for gems.</summary>
sealed class DigFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Dig",
    [
        Giver("+10 pickaxes", 10, TotalItemData.Pickaxe),
    ]);
}
