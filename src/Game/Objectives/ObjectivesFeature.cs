/*
 * Plugs the objectives into the game: the map entrance, the pictures, the developer's buttons and
 * the banner before a level.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Objectives;

/// <summary>Daily and all-time goals, as notes on a cork board: see <see cref="ObjectiveComponent"/>.</summary>
sealed class ObjectivesFeature : Feature, ILevelGuest
{
    public override DeveloperSection DeveloperRows => new("Objectives",
    [
        DeveloperTools.Opener("Open objectives", () => GameManager.UI.ShowUIForm(nameof(ObjectivePanel))),
        new DeveloperButton("Count 5 wins", () => GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 5)),
        new DeveloperButton("Count 500 tiles", () => GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Clear_Tiles, 500)),
    ]);

    /// <summary>
    /// No banner while the objectives are locked or nothing is on offer. The banner is made later
    /// and picks again for itself, so it can show a different goal from the one found here.
    /// </summary>
    public LevelBannerOffer? Banner =>
        LevelBanner_Objective.Pick() == null ? null : new(LevelBannerType.ObjectiveLevelBanner, () => new LevelBanner_Objective());

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new ObjectiveEntrance()];

    public override void AddPictures()
    {
        ObjectivePainters.Register();
        CorkBoardArt.Register();
    }
}
