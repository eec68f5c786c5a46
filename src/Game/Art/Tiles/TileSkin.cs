using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// A set of tiles: the dye of their bodies and the pictures of the 17 ordinary kinds, all different in outline.
/// Its sprites are "TileIcons1[2]": skin 1, kind 2.
/// </summary>
sealed record TileSkin(int Id, SKColor Face, SKColor Side, string[] Pictures)
{
    public const int FirstKind = -3, GoldKind = 17, FireworkKind = 20;

    public static readonly TileSkin Orchard = Of(1, "FFF3DA C98541",
        "strawberry lemon blueberries doughnut mushroom watermelon broccoli cupcake pineapple " +
        "avocado cherries croissant candy teapot lollipop honey-pot carrot");

    public static readonly TileSkin[] All =
    [
        Orchard,
        Of(2, "EAF8DC 5FA848", // garden friends
            "sunflower tulip frog butterfly snail front-facing-baby-chick honeybee lady-beetle rabbit-face " +
            "fox panda penguin turtle cactus maple-leaf owl elephant"),
        Of(3, "E4F1FF 5A8FD6", // travel and toys
            "rocket sailboat automobile balloon teddy-bear soccer-ball guitar camera umbrella " +
            "locomotive game-die crown anchor puzzle-piece drum kite headphone"),
        Of(4, "E0FAF4 2FA89C", // lagoon
            "tropical-fish octopus crab jellyfish coral palm-tree ring-buoy sunglasses thong-sandal " +
            "tropical-drink bucket flamingo diving-mask kiwi-fruit trident-emblem hibiscus spiral-shell"),
        Of(5, "FFEDE2 DB6B4E", // street kitchen
            "hamburger pizza french-fries taco rice-ball cooking pretzel popcorn cucumber " +
            "bacon dango cup-with-straw hot-pepper eggplant shaved-ice sushi ear-of-corn"),
        Of(6, "F0E8FF 7A55C4", // wizard's attic
            "crystal-ball magic-wand gem-stone old-key scroll alembic hourglass-done books shield " +
            "feather bell top-hat telescope dragon-face love-letter unicorn violin"),
        Of(1001, "FFE6C4 B4521C", // pumpkin night
            "jack-o-lantern ghost bat spider black-cat crescent-moon broom candy owl " +
            "alembic green-apple lollipop castle candle headstone vampire-face mushroom"),
        Of(1002, "F4FAFF C8404E", // winter feast
            "christmas-tree snowman wrapped-gift sled bell snowflake santa-face deer gloves " +
            "scarf ice-skate penguin star cookie socks house tangerine"),
    ];

    /// <summary>The picture of an ordinary kind: 2 to 16, 18 and 19.</summary>
    public string PictureOf(int kind) => Pictures[kind < GoldKind ? kind - 2 : kind - 3];

    static TileSkin Of(int id, string faceAndSide, string pictures)
    {
        var colors = Colors(faceAndSide);
        return new(id, colors[0], colors[1], pictures.Split(' '));
    }
}
