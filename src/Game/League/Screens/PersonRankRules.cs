/*
 * Puts together the league's rules page from four small pictures with a caption each, and leaves
 * the page itself to PicturedRules. The picture methods are static because they run as arguments
 * of the base constructor, when there is no instance to use yet.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.League;

public sealed class PersonRankRules() : PicturedRules(
    "PersonRank.League", Skin.Violet,
    new PicturedRule(TilesAndCup(), "PersonRank.RuleTrophies"),
    new PicturedRule(Streak(), "PersonRank.RuleStreak"),
    new PicturedRule(Podium(), "PersonRank.RuleRewards"),
    new PicturedRule(Promotion(), "PersonRank.RulePromotion"))
{
    static Node TilesAndCup() => new()
    {
        Children =
        [
            new Sprite(Metal.Gold.Cup, 230, 230) { Position = new(70, 20) }, new TileFan { Position = new(-80, -60), Scale = 0.7f },
        ],
    };

    /// <summary>
    /// These multiples are plain text and not read from PersonRankModel.MultipleNum, so a change to
    /// that table has to be repeated here.
    /// </summary>
    static Node Streak() => new()
    {
        Children =
        [
            new ButtonFace(120, 90, Skin.Violet, "x1") { Position = new(-130, -80) },
            new ButtonFace(130, 96, Skin.Violet, "x4") { Position = new(-30, -20) },
            new ButtonFace(180, 124, Skin.Green, "x10") { Position = new(96, 64) },
        ],
    };

    /// <summary>
    /// The big chest comes last among the children so that it lies over the inner edges of the two
    /// beside it.
    /// </summary>
    static Node Podium() => new()
    {
        Children =
        [
            new Sprite("LeaderBoard[Chest2]", 140, 140) { Position = new(-125, -50) },
            new Sprite("LeaderBoard[Chest3]", 140, 140) { Position = new(125, -50) },
            new Sprite("LeaderBoard[Chest1]", 200, 200) { Y = 20 },
        ],
    };

    /// <summary>
    /// Bronze to silver is a fixed example, whatever league the player is in.
    /// </summary>
    static Node Promotion() => new()
    {
        Children =
        [
            new Sprite(Metal.Bronze.Medal, 150, 150) { Position = new(-110, -50) },
            new Sprite(Metal.Silver.Medal, 210, 210) { Position = new(90, 30) },
            new Sprite("LeaderBoard[Up]", 90, 90) { Position = new(-80, 80), Rotation = -45 },
        ],
    };
}
