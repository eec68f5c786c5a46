/*
 * Explains the season in three pictured rules: drums of fuel, the flight and the riches of the
 * pass. The helpers are static because they run as arguments to the base constructor, where the
 * instance can't be used yet, and each call builds new nodes for its picture.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.TilePass;

public sealed class TilePassRules() : PicturedRules("TilePass.Title", Skin.Blue,
    new(Drums(), "TilePass.Rule fuel"), new(Flight(), "TilePass.Rule flight"), new(Riches(), "TilePass.Rule pass"))
{
    /// <summary>
    /// The tiles are centred by (i - 1) * 120, which puts them at -120, 0 and 120 below the drum.
    /// </summary>
    static Node Drums() => new()
    {
        Children =
        [
            .. Enumerable.Range(0, 3).Select(i => new Sprite("TileIcons1[2]", 116, 118) { Position = new((i - 1) * 120, -76) }),
            new Sprite("TotalItemAtlas[TilePassTarget]", 170, 170) { Y = 62, Rotation = -8 },
        ],
    };

    static Node Flight() => new()
    {
        KeepsSides = true,
        Children =
        [
            new Sprite("Sign[Cloud]", 330, 132) { Y = -84 },
            new Sprite("TotalItemAtlas[Chest1_Open]") { Position = new(104, -14) },
            new Sprite("TilePass[Plane]") { Position = new(-84, 30), Rotation = 74 },
        ],
    };

    static Node Riches() => new()
    {
        Children =
        [
            new Sprite("TotalItemAtlas[Coin3]") { Position = new(-104, -62) },
            new Sprite("TotalItemAtlas[Chest4_Open]") { Position = new(104, -62) },
            new Sprite("TilePass[Crown]", 208, 180) { Y = 44 },
        ],
    };
}
