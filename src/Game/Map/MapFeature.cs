using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Map;

/// <summary>The map's front: bars, buttons and settings.</summary>
sealed class MapFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Map",
    [
        Opener("Rating", () => GameManager.UI.ShowUIForm(nameof(EvaluationMenu))),
    ]);
}
