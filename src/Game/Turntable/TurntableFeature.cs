/*
 * Plugs the lucky wheel into the game: it supplies the wheel's entrance, registers its pictures,
 * and offers developer buttons.
 */
namespace Velmora.Game.Turntable;

/// <summary>The lucky wheel on its fairground: see <see cref="LuckyWheel"/>.</summary>
sealed class TurntableFeature : Feature
{
    /// <summary>
    /// Each read builds a new section. The last two buttons only write to the player's data, so
    /// they open nothing themselves.
    /// </summary>
    public override DeveloperSection DeveloperRows => new("Lucky wheel",
    [
        DeveloperTools.Opener("Open the wheel", () => GameManager.UI.ShowUIForm(nameof(NormalTurntable))),
        new DeveloperButton("Jackpot next", () => GameManager.PlayerData.TurntableCoinSpinCumulativeNumber = JackpotGuarantee.LongestWait),
        new DeveloperButton(
            "End the cool-down", () => GameManager.PlayerData.TurntableNextAdsSpinReadyTime = Constant.GameConfig.DateTimeMin),
    ]);

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new TurntableEntrance()];

    public override void AddPictures()
    {
        FairgroundArt.Register();
        PrizeWheelArt.Register();
    }
}
