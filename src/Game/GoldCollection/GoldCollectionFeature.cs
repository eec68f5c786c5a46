/*
 * Joins the gold collection to the rest of the game: its lose page, map button, pictures and
 * developer buttons are handed over here, and Gold is the short way to the manager that holds the
 * rules.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.GoldCollection;

/// <summary>Gold tiles, collected for prizes: see <see cref="GoldCollectionTaskManager"/>.</summary>
sealed class GoldCollectionFeature : Feature, ILevelGuest
{
    /// <summary>Starts with the first visit to the map.</summary>
    public static GoldCollectionTaskManager Gold => GameManager.Task.GoldCollectionTaskManager;

    /// <summary>
    /// The gold buttons go through Collect, so each press also replaces LevelCollectNum.
    /// </summary>
    public override DeveloperSection DeveloperRows => new("Gold",
    [
        DeveloperTools.Opener("Open gold rush", () => GameManager.UI.ShowUIForm(nameof(GoldCollectionMenu))),
        new DeveloperButton("Gold +5", () => Gold.Collect(5)),
        new DeveloperButton("Gold +100", () => Gold.Collect(100)),
    ]);

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new GoldCollectionLosePanel()];

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new GoldCollectionEntrance()];

    public override void AddPictures() => GoldRushArt.Register();
}
