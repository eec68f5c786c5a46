/*
 * Turns a text table into the scene families behind the levels. On first use the static fields
 * split the table into themes, ReadTheme splits a theme into scenes, and Make puts a scene's
 * pictures into a copy of the named family and sends it through its light. The result is one flat
 * array in table order, which BackgroundPainters reads by index. The calendar's scene takes the
 * same way through Make.
 */
namespace Velmora.Game.Art;

/// <summary>
/// The scenes behind the board, "BG_1" to "BG_100": twenty themes of five. Each takes a landscape into another light
/// and gives it landmarks of its own and two things at the front.
/// </summary>
static class LevelScenes
{
    /// <summary>
    /// Does not follow from the table, so both must change together. BackgroundPainters registers
    /// this many ids and looks up the scene only when it draws, so a table that is too short would
    /// fail at that moment, and surplus scenes would get no id.
    /// </summary>
    public const int Count = 100;

    // a landscape, then its five scenes: light, two landmarks, two things at the front
    const string Table = """
        Meadow
        day castle deciduous-tree sunflower tulip
        morning house-with-garden church rabbit ewe
        golden hut tent basket front-facing-baby-chick
        dusk circus-tent balloon hedgehog mushroom
        night castle camping owl fox

        Seaside
        day sailboat desert-island spiral-shell hibiscus
        morning ferry desert-island crab bucket
        golden ship sailboat turtle coconut
        dusk desert-island sailboat lobster ring-buoy
        night tokyo-tower ship octopus spiral-shell

        Autumn
        day mountain hut jack-o-lantern maple-leaf
        morning houses church chipmunk mushroom
        golden house castle ear-of-corn red-apple
        dusk circus-tent hut black-cat candle
        night derelict-house mountain owl jack-o-lantern

        Candy
        day castle soft-ice-cream cupcake candy
        morning convenience-store circus-tent doughnut lollipop
        golden ferris-wheel birthday-cake shortcake popcorn
        dusk castle carousel-horse unicorn cookie
        night ferris-wheel castle cupcake lollipop

        Blossom
        day mount-fuji japanese-castle pine-decoration cherry-blossom
        morning shinto-shrine mount-fuji teapot swan
        golden japanese-castle hut red-paper-lantern cat
        dusk shinto-shrine japanese-castle red-paper-lantern lotus
        night mount-fuji shinto-shrine panda cherry-blossom

        Snow
        day snow-capped-mountain hut snowman christmas-tree
        morning hotel mountain-cableway penguin sled
        golden house snow-capped-mountain deer skis
        dusk castle hut polar-bear ice-skate
        night snow-capped-mountain hotel snowman wrapped-gift

        Forest night
        plain mountain camping mushroom owl
        teal hut tent frog lotus
        rose castle hut hedgehog mushroom
        green derelict-house mountain fox snail
        amber camping telescope raccoon candle

        Desert
        day mountain two-hump-camel amphora cactus
        morning mosque tent lizard basket
        golden classical-building mountain camel amphora
        dusk mosque two-hump-camel diya-lamp scorpion
        night moai tent snake cactus

        Undersea
        plain mountain rock octopus spiral-shell
        teal castle anchor turtle crab
        rose classical-building mountain tropical-fish spiral-shell
        green ship rock lobster money-bag
        amber castle coral crown oyster

        Lavender dusk
        plain mountain church hyacinth hyacinth
        rose castle wedding rabbit basket
        amber house hut bicycle grapes
        teal castle mountain ewe hyacinth
        green church hut butterfly sunflower

        Sky islands
        day castle hut tulip sunflower
        morning house-with-garden balloon dove tulip
        golden hindu-temple castle kite bird
        dusk castle ferris-wheel unicorn star
        night hut castle owl crescent-moon

        City lights
        plain tokyo-tower ferris-wheel red-paper-lantern potted-plant
        teal statue-of-liberty office-building bicycle potted-plant
        rose circus-tent ferris-wheel popcorn black-cat
        green office-building tokyo-tower saxophone guitar
        amber ferris-wheel hotel taxi red-paper-lantern

        Jungle
        day volcano moai hibiscus parrot
        morning hindu-temple hut monkey coconut
        golden moai hindu-temple elephant pineapple
        dusk hindu-temple volcano tiger hibiscus
        night hut moai leopard frog

        Crystal cave
        plain mountain gem-stone crystal-ball mushroom
        teal castle gem-stone old-key rock
        rose gem-stone mountain unicorn crystal-ball
        green derelict-house gem-stone dragon-face alembic
        amber castle crystal-ball candle money-bag

        Cosy room
        plain window framed-picture books basket
        teal window mantelpiece-clock cat yarn
        rose framed-picture window teddy-bear wrapped-gift
        green window framed-picture teapot croissant
        amber mantelpiece-clock window guitar headphone

        Outer space
        plain mountain rocket rock alien
        teal rocket telescope robot rock
        rose castle rocket star alien-monster
        green derelict-house mountain alien gem-stone
        amber satellite-antenna rocket astronaut rock

        Seaside
        day beach-with-umbrella desert-island umbrella-on-ground volleyball
        morning hut sailboat hibiscus coconut
        golden castle desert-island kite watermelon
        dusk ferris-wheel ship soft-ice-cream flamingo
        night desert-island ferry turtle diya-lamp

        Snow
        day christmas-tree house wrapped-gift snowman
        morning castle church deer bell
        golden hotel christmas-tree hot-beverage sled
        dusk ferris-wheel house candle wrapped-gift
        night castle christmas-tree star penguin

        Autumn
        day house hut ear-of-corn pie
        morning circus-tent mountain basket red-apple
        golden church houses grapes maple-leaf
        dusk ferris-wheel circus-tent jack-o-lantern popcorn
        night castle derelict-house ghost bat

        Meadow
        day ferris-wheel balloon lollipop balloon
        morning castle carousel-horse unicorn tulip
        golden circus-tent ferris-wheel popcorn teddy-bear
        dusk castle circus-tent star butterfly
        night ferris-wheel castle unicorn sparkler
        """;

    /// <summary>
    /// Line endings are made equal first, because the literal takes them from the source file and
    /// "\n\n" would not match Windows ones. The line between two themes must be empty, or they
    /// merge into one. Position decides the id: "night tokyo-tower ship" is the fifth scene of the
    /// second theme, so it has index 9 and becomes "BG_10". A line inserted higher up shifts all
    /// ids after it, and with them the seeds of the drawings.
    /// </summary>
    public static readonly SceneFamily[] All = [.. Table.ReplaceLineEndings("\n").Split("\n\n").SelectMany(ReadTheme)];

    /// <summary>Behind the challenges of the calendar.</summary>
    public static readonly SceneFamily Calendar = Make(SceneFamilies.Named("Sky islands"), "golden castle balloon trophy wrapped-gift");

    static IEnumerable<SceneFamily> ReadTheme(string paragraph)
    {
        // The first line must be a name that SceneFamilies knows; the others are scenes.
        var lines = paragraph.Split('\n');
        // A theme may come up again further down, as Seaside and Snow do. Both blocks then start
        // from the same family and differ by their lights and pictures.
        return lines.Skip(1).Select(scene => Make(SceneFamilies.Named(lines[0]), scene));
    }

    static SceneFamily Make(SceneFamily family, string scene)
    {
        // Five words are needed, and more are ignored. Spaces part the words, so picture names are
        // joined by hyphens. A shorter line breaks the static initialiser, and with it every use
        // of All or Calendar, not just the one scene.
        var words = scene.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // For "day castle deciduous-tree sunflower tulip" the landmarks become castle and
        // deciduous-tree, and Near keeps the theme's first two pictures and ends with sunflower
        // and tulip. The family must therefore bring at least two of its own. The with expression
        // makes a copy, so the next scene of the theme starts from the unchanged family.
        return SceneLight.Named(words[0])
            .On(family with { Landmarks = [words[1], words[2]], Near = [family.Near[0], family.Near[1], words[3], words[4]] });
    }
}
