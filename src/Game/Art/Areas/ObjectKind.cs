/*
 * Tells for each picture name how large it is drawn, where in an area it belongs and whether it is
 * alive. The names are written in groups of equal size and place, which are spread once into a
 * dictionary for Of to read. A separate set answers IsAlive. The planner sorts by these sizes and
 * picks its way of placing by the place, so a change here moves things in the areas that use the
 * picture.
 */
namespace Velmora.Game.Art;

/// <summary>Where an object belongs.</summary>
enum ObjectPlace { Ground, Table, Sky, NearGround, Water, BehindBush, Horizon }

/// <summary>
/// How large a picture is drawn and where. Sizes keep the order of real life but not its scale:
/// a house is not even three times as large as a dog, or the dog could not be tapped.
/// </summary>
sealed record ObjectKind(float Size, ObjectPlace Place)
{
    /// <summary>
    /// Names are parted by exactly one space, and a string that goes on in the next line must end
    /// with one, or two names melt into one. A name may stand in one group only. The sizes also
    /// decide who chooses first: a house of 490 gets its spot before a dog of 180, though it is
    /// only about 2.7 times as large.
    /// </summary>
    static readonly (float Size, ObjectPlace Place, string Names)[] Groups =
    [
        (490, ObjectPlace.Ground, "castle ferris-wheel japanese-castle hotel hospital school mosque hindu-temple classical-building " +
            "snow-capped-mountain tokyo-tower statue-of-liberty office-building house house-with-garden houses " +
            "convenience-store wedding shinto-shrine derelict-house"),
        (400, ObjectPlace.Ground, "circus-tent"),
        (390, ObjectPlace.Ground, "hut moai dragon"),
        (330, ObjectPlace.Ground, "ambulance bus locomotive railway-car tractor palm-tree rocket tanabata-tree christmas-tree " +
            "mountain-cableway elephant playground-slide umbrella-on-ground camping tent"),
        (300, ObjectPlace.Ground, "fountain carousel-horse taxi cactus camel two-hump-camel couch-and-lamp bathtub coral mirror " +
            "ladder carp-streamer pine-decoration"),
        (260, ObjectPlace.Ground, "horse cow telescope tiger deer peacock dress anchor rock snowman-without-snow " +
            "bicycle leopard gem-stone"),
        (220, ObjectPlace.Ground, "ewe goat pig sled shopping-cart wood fire chair monkey teddy-bear jack-o-lantern snowboarder " +
            "guitar saxophone drum violin sunflower lollipop amphora red-paper-lantern octopus skis trident-emblem"),
        (180, ObjectPlace.Ground,
         "sheaf-of-rice dog guide-dog poodle cat black-cat penguin basket bucket wrapped-gift owl parrot rooster lobster " +
            "turtle ear-of-corn bullseye mushroom"),
        (140, ObjectPlace.Ground, "rabbit chicken chipmunk hedgehog crab lizard mouse scorpion front-facing-baby-chick bird " +
            "hyacinth tulip cherry-blossom hibiscus spiral-shell soccer-ball volleyball ring-buoy fallen-leaf hook fishing-pole"),

        (130, ObjectPlace.Table,
         "bell scarf spoon alembic artist-palette baguette-bread birthday-cake books bouquet candle candy cheese-wedge coconut " +
            "compass cookie cooking croissant crossed-swords crystal-ball cupcake diya-lamp doughnut dumpling globe-with-meridians " +
            "grapes hammer-and-wrench honey-pot hot-beverage ice-skate lipstick magic-wand mantelpiece-clock microphone money-bag " +
            "nesting-dolls old-key oyster performing-arts pick pie popcorn pot-of-food red-apple scroll shield shopping-bags " +
            "shortcake soft-ice-cream steaming-bowl strawberry teacup-without-handle teapot trumpet watermelon world-map yo-yo"),

        (460, ObjectPlace.Sky, "rainbow"),
        (230, ObjectPlace.Sky, "balloon parachute helicopter small-airplane ringed-planet mirror-ball kite"),
        (150, ObjectPlace.Sky, "eagle dove bat snowflake"),
        (95, ObjectPlace.NearGround, "butterfly honeybee"),

        (350, ObjectPlace.Water, "ship ferry"),
        (260, ObjectPlace.Water, "sailboat canoe spouting-whale shark"),
        (190, ObjectPlace.Water, "swan dolphin squid"),
        (140, ObjectPlace.Water, "lotus fish tropical-fish blowfish"),

        // far away, behind everything else
        (430, ObjectPlace.Horizon, "volcano"),

        // only a head is drawn: the animal looks out from behind a bush
        (200, ObjectPlace.BehindBush, "fox unicorn horse-face raccoon polar-bear"),
    ];

    /// <summary>
    /// Static fields are set in the order of the text, so this must stay below Groups. ToDictionary
    /// throws on a name that occurs twice, which then shows at the first use of this type.
    /// </summary>
    static readonly Dictionary<string, ObjectKind> Kinds = Groups
        .SelectMany(group => group.Names.Split(' ').Select(name => (name, new ObjectKind(group.Size, group.Place))))
        .ToDictionary();

    /// <summary>
    /// Decides the waiting look: a living thing is replaced, for example by rings on the water,
    /// while others are drawn worn out or faded. The names must be spelt as in Groups, since a name
    /// missing here simply counts as not alive.
    /// </summary>
    static readonly HashSet<string> Living =
    [
        .. ("elephant camel two-hump-camel horse cow tiger deer peacock leopard dragon ewe goat pig monkey octopus snowboarder " +
            "dog guide-dog poodle cat black-cat penguin owl parrot rooster lobster turtle rabbit chicken chipmunk hedgehog " +
            "crab lizard mouse scorpion front-facing-baby-chick bird " +
            "swan dolphin squid spouting-whale shark fish tropical-fish blowfish eagle dove bat butterfly honeybee " +
            "fox unicorn horse-face raccoon polar-bear").Split(' '),
    ];

    /// <summary>
    /// A name that stands in no group throws a KeyNotFoundException, so a new picture needs its
    /// entry in Groups before an area can use it.
    /// </summary>
    public static ObjectKind Of(string picture) => Kinds[picture];

    /// <summary>People and animals are never shown worn out.</summary>
    public static bool IsAlive(string picture) => Living.Contains(picture);
}
