/*
 * Ties the balloon race to the rest of the game. It offers the race's banner, lose page and map
 * button, passes each level's outcome on to the score or the model, and registers the pictures. It
 * holds no state of its own; the race lives in BalloonRiseModel.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.BalloonRace;

/// <summary>The weekend's race of five balloons: see <see cref="BalloonRiseActivityManager"/>.</summary>
sealed class BalloonRaceFeature : Feature, ILevelGuest
{
    /// <summary>
    /// The rival is the one at index 0, and its time is in seconds: ten minutes are passed as 600.
    /// </summary>
    public override DeveloperSection DeveloperRows => new("Balloon race",
    [
        Row("Race: a win", BalloonRaceScore.RecordWin),
        Row("Race: a loss", BalloonRiseModel.Instance.GameLose),
        Row("Race: five minutes pass", () => Stage.Current.Clock.Skip(TimeSpan.FromMinutes(5))),
        Row("Race: a rival plays ten minutes", () => BalloonRiseModel.Instance.SimulateRobotTimeAdd(0, 10 * TimeSpan.SecondsPerMinute)),
    ]);

    /// <summary>
    /// Worked out at each read, so it becomes null once the network or the race is gone.
    /// </summary>
    public LevelBannerOffer? Banner => GameManager.Network.IsOnline && BalloonRiseActivityManager.Instance.CheckIsOpen
        ? new(LevelBannerType.BalloonRiseBanner, () => new LevelBanner_BalloonRise(BalloonRaceSteps.RefreshEntrance))
        : null;

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new BalloonRiseFailPanel()];

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new BalloonRiseEntrance()];

    public override void OnLevelWon() => BalloonRaceScore.RecordWin();

    public override void OnLevelLost() => BalloonRiseModel.Instance.GameLose();

    public override void AddPictures()
    {
        BalloonArt.Register();
        MorningSkyArt.Register();
    }

    /// <summary>
    /// Joined delegates run in order: the entrance refreshes after the act and shows its result.
    /// </summary>
    static DeveloperButton Row(string caption, Action act) => new(caption, act + BalloonRaceSteps.RefreshEntrance);
}
