using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Map;

/// <summary>
/// The map's front: <see cref="MapTopPanelManager"/> holds the bars and every feature's entrance, <see cref="MapSettingMenuPanel"/> the
/// settings. The place behind it belongs to the story; what pops up on arrival is listed in <see cref="MapSteps"/>.
/// </summary>
sealed class MapFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Map",
    [
        Opener("Rate us", () => GameManager.UI.ShowUIForm(nameof(RateUsMenu))),
        Opener("Life shop", () => GameManager.UI.ShowUIForm(nameof(LifeShopPanel))),
        Opener("Failed download", () => GameManager.UI.ShowUIForm(nameof(DownloadFailPanel))),
        Opener("Streak tip", () => GameManager.UI.ShowUIForm(nameof(WinningStreakTipMenu))),
        Opener("Rating", () => GameManager.UI.ShowUIForm(nameof(EvaluationMenu))),
    ]);
}
