/*
 * Explains the race on three cards: rising wins, a lost level pops the balloon, and the chests
 * wait at the end. Each picture is built by its own method and handed to the base class with its
 * sentence.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.BalloonRace;

/// <summary>
/// The pictures are arguments to the base constructor, which run before the object exists, so their
/// methods have to be static.
/// </summary>
public sealed class BalloonRiseRules() : PicturedRules("Balloon.Title", Skin.Blue,
    new(Rising(), "Balloon.Rule win"), new(Popped(), "Balloon.Rule loss"), new(Chests(), "Balloon.Rule chest"))
{
    static Node Rising() => new()
    {
        Children =
        [
            new Sprite(BalloonArt.Whole(0), 108, 170) { Position = new(-128, -56) },
            new Sprite(BalloonArt.Whole(1), 108, 170) { Position = new(128, -26) },
            new Sprite(BalloonArt.Whole(BalloonArt.PlayersLane), 165, 260) { Y = 14 },
        ],
    };

    static Node Popped() => new()
    {
        Children =
        [
            new Sprite(BalloonArt.Whole(BalloonArt.PlayersLane), 158, 250) { Position = new(-30, -10), Rotation = 18 },
            new Sprite("Things[collision]", 170, 170) { Position = new(50, 56) },
        ],
    };

    /// <summary>
    /// The chests of stages 1 to 3, with the third one larger in the middle.
    /// </summary>
    static Node Chests() => new()
    {
        Children =
        [
            new Sprite(BalloonArt.Chest(1), 150, 133) { Position = new(-116, 56), Rotation = 8 },
            new Sprite(BalloonArt.Chest(2), 150, 133) { Position = new(116, 56), Rotation = -8 },
            new Sprite(BalloonArt.Chest(3), 208, 184) { Y = -44 },
        ],
    };
}
