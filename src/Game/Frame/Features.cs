/*
 * Holds one instance of each listed feature class in a single read-only list. The instances are
 * made together when the class is first used and then stay for the life of the process.
 */
namespace Velmora.Game.Frame;

/// <summary>The rooms of the house, one line each.</summary>
public static class Features
{
    /// <summary>
    /// Constructors run here from top to bottom, and one that throws makes the whole list
    /// unavailable. Since the instances outlive any single game, nothing taken from one game's
    /// stage may be stored in them.
    /// </summary>
    public static readonly IReadOnlyList<Feature> All =
    [
        new Puzzle.PuzzleFeature(),
        new LevelFlow.LevelFlowFeature(),
        new RewardsFeature(),
        new Map.MapFeature(),
        new Decoration.DecorationFeature(),
        new Ads.AdsFeature(),
        new Shop.ShopFeature(),
        new Objectives.ObjectivesFeature(),
        new TilePass.TilePassFeature(),
        new Turntable.TurntableFeature(),
        new LoginGift.LoginGiftFeature(),
        new Cards.CardsFeature(),
        new CalendarChallenge.CalendarChallengeFeature(),
        new FrogJump.FrogJumpFeature(),
        new Beanstalk.BeanstalkFeature(),
        new EndlessChest.EndlessChestFeature(),
        new GoldCollection.GoldCollectionFeature(),
        new League.LeagueFeature(),
        new Duel.DuelFeature(),
        new BalloonRace.BalloonRaceFeature(),
        new Glacier.GlacierFeature(),
        new Kitchen.KitchenFeature(),
        new Kitchen.HarvestKitchenFeature(),
        new Merge.MergeFeature(),
        new Dig.DigFeature(),
    ];
}
