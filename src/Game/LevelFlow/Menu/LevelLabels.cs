/*
 * Builds the two badges that LevelPlayMenu puts in its head: the hardness label before a level and
 * the loss label before a retry. Both put their children together once, in the constructor, and
 * keep no state, so another level needs a new label.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>Says how hard a level is, and how many stars it brings.</summary>
sealed class DifficultyLabel : Node
{
    public DifficultyLabel(int hardness)
    {
        // Whatever is neither Normal nor Hard falls to the last arm, so a further hardness would
        // show the volcano too.
        var (term, picture) = hardness switch
        {
            LevelHardness.Normal => ("Level.Normal", "Things[four-leaf-clover]"),
            LevelHardness.Hard => ("FirstTry.Hard Level", "Things[fire]"),
            _ => ("FirstTry.Super Hard Level", "Things[volcano]"),
        };
        Children =
        [
            new ButtonFace(420, 96, Velvet.Of(hardness).Ribbon, term) { Radius = 48, FontSize = 46 },
            new Sprite(picture, 104, 104) { Position = new(-240, 8) },
            new Sprite("TotalItemAtlas[Star]", 96, 96) { Position = new(250, 4) },
            new RichText(TextLooks.Gold, 56, $"x{LevelHardness.Multiplier(hardness)}") { X = 332 },
        ];
    }
}

/// <summary>Says that the level is lost.</summary>
sealed class LevelFailLabel : Node
{
    public LevelFailLabel()
    {
        var heart = new Sprite("Things[broken-heart]", 130, 130) { Position = new(-235, 4), Rotation = 10 };
        Children = [new ButtonFace(440, 96, Skin.Red, "Level.Failed") { X = 40, Radius = 48, FontSize = 46 }, heart];
        heart.PunchRotation(16, 0.9f).SetDelay(0.3f);
    }
}
