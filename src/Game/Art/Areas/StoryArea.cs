/*
 * Holds the story's areas as a text table and turns them into records that the drawing code reads.
 * Two lines of the table make one area: Read takes the landscape and accent from the first and the
 * objects and emblem from the second. The place of an area in the table gives its number, which in
 * turn decides whether it is mirrored. StoryObjects reads the same table for the picture names
 * alone, so both depend on its form.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>How an area of the story looks: a landscape, an accent colour and the things to restore, in the order of the story.</summary>
sealed record StoryArea(int Number, SceneFamily Family, string[] Objects, string Emblem)
{
    /// <summary>Undersea, the whole picture is water: there things swim in the open.</summary>
    public bool IsUndersea => Family.Air.HasFlag(SceneAir.Underwater);

    /// <summary>Every second area is turned round, so that neighbours differ.</summary>
    public bool IsMirrored => Number % 2 == 0;

    /// <summary>
    /// On land a single swan or ship among the objects is enough. Undersea the answer is false even
    /// with fish, because there the planner lets them hover in the open and needs no outline of a
    /// pond or shore to keep them in. The undersea test comes first and spares the look through the
    /// objects.
    /// </summary>
    public bool NeedsWater => !IsUndersea && Objects.Any(name => ObjectKind.Of(name).Place == ObjectPlace.Water);
}

/// <summary>
/// The order within the table carries meaning. The number of an area is its place from 1, so one
/// put in the middle renumbers those after it and swaps which of them are mirrored. The order of
/// the objects gives their position ids: in Garden House the house-with-garden is 1 and the swan 6.
/// Each object needs an entry in ObjectKind, and each object line exactly one star.
/// </summary>
static class StoryAreas
{
    // name | landscape | accent, and below it the pictures of the objects; the one with a star is the area's emblem
    internal const string Table = """
        Garden House     | Meadow        | FF6F9E
            house-with-garden* ferris-wheel fountain playground-slide carousel-horse swan rabbit circus-tent
        Honey Farm       | Meadow        | FFC23E
            house sunflower honeybee honey-pot cow* ewe tractor rooster
        Sunny Pier       | Seaside       | FF6F4E
            umbrella-on-ground* spiral-shell soft-ice-cream crab canoe ferris-wheel dolphin sailboat
        Fox Woods        | Forest night  | FFC23E
            fire wood owl mushroom tent hut* hedgehog fox
        Maple Lane       | Autumn        | FF6F4E
            houses fallen-leaf fountain chipmunk jack-o-lantern* horse-face hedgehog locomotive
        Snowy Inn        | Snow          | FF6F9E
            hotel* sled penguin christmas-tree snowman-without-snow ice-skate deer mountain-cableway
        Candy Mill       | Candy         | 5FB0FF
            castle birthday-cake doughnut lollipop* cupcake soft-ice-cream carousel-horse unicorn
        Oasis Bazaar     | Desert        | 3FCFA8
            palm-tree tent basket amphora camel diya-lamp lizard mosque*
        Coral Court      | Undersea      | FF6F4E
            classical-building* anchor octopus coral turtle spiral-shell tropical-fish crab
        Blossom Shrine   | Blossom       | FF6F9E
            cherry-blossom teacup-without-handle red-paper-lantern japanese-castle tanabata-tree carp-streamer cat shinto-shrine* bell
        Lavender Hill    | Lavender dusk | FFC23E
            hyacinth ewe bicycle fountain hut basket butterfly wedding*
        Crystal Mine     | Crystal cave  | 3FCFA8
            derelict-house shopping-cart pick rock mushroom crystal-ball gem-stone* bat
        Cloud Harbour    | Sky islands   | FFC23E
            castle balloon kite fountain dove helicopter* eagle rainbow
        Night Market     | City lights   | FFC23E
            red-paper-lantern* circus-tent steaming-bowl black-cat dumpling shopping-bags bullseye ferris-wheel
        Parrot Jungle    | Jungle        | FF6F4E
            hut canoe palm-tree coconut parrot monkey hibiscus moai leopard bucket volcano*
        Grand Library    | Cosy room     | B583FF
            books* ladder diya-lamp cat couch-and-lamp globe-with-meridians mantelpiece-clock scroll
        Old Kitchen      | Cosy room     | 3FCFA8
            chair cooking basket baguette-bread mouse teapot* pot-of-food shortcake
        Toy Workshop     | Cosy room     | FF6F9E
            hammer-and-wrench yo-yo drum nesting-dolls teddy-bear* locomotive dog wrapped-gift
        Vet's Meadow     | Meadow        | 5FB0FF
            hospital* front-facing-baby-chick guide-dog horse cat dog ambulance goat
        Lighthouse Bay   | Seaside       | B583FF
            anchor hook fishing-pole ring-buoy lobster ferry spouting-whale tokyo-tower*
        Star Camp        | Forest night  | 5FB0FF
            telescope camping tent raccoon fire canoe rocket* ringed-planet
        Cider Yard       | Autumn        | B583FF
            house red-apple* bucket pig shopping-cart tractor fallen-leaf chicken
        Ski Village      | Snow          | FFC23E
            snow-capped-mountain house skis sled mountain-cableway* hot-beverage snowboarder polar-bear
        Bonbon Fair      | Candy         | FF6F4E
            circus-tent* candy poodle popcorn lollipop balloon carousel-horse ferris-wheel
        Canyon Rail      | Desert        | FF6F9E
            derelict-house cactus* rock shopping-cart scorpion horse railway-car locomotive
        Pearl Reef       | Undersea      | B583FF
            castle spiral-shell blowfish oyster trident-emblem* squid tropical-fish dolphin
        Tea Garden       | Blossom       | FFC23E
            hut teapot lotus* red-paper-lantern fountain cherry-blossom tanabata-tree swan
        Grape Terrace    | Lavender dusk | 5FB0FF
            grapes* castle basket cheese-wedge bicycle dog fountain chair
        Wizard Tower     | Crystal cave  | FF6F9E
            castle candle scroll alembic magic-wand owl crystal-ball* dragon
        Balloon Port     | Sky islands   | 5FB0FF
            house balloon* carp-streamer small-airplane fountain parachute bird rainbow
        Jazz Corner      | City lights   | 5FB0FF
            drum guitar saxophone* taxi cat performing-arts microphone ferris-wheel
        Temple Trail     | Jungle        | B583FF
            hindu-temple* hibiscus amphora moai elephant canoe tiger peacock
        Music Hall       | Cosy room     | FFC23E
            drum trumpet guitar saxophone microphone violin* dog mirror-ball
        Beauty Salon     | Cosy room     | 5FB0FF
            couch-and-lamp poodle mirror bathtub* candle lipstick bouquet dress
        Strawberry Field | Meadow        | FF6F4E
            house strawberry* basket rabbit tulip bucket tractor honeybee
        Sandcastle Cove  | Seaside       | 3FCFA8
            umbrella-on-ground spiral-shell watermelon crab castle* volleyball kite turtle
        Owl School       | Forest night  | FF6F4E
            school* bus books artist-palette soccer-ball red-apple telescope owl
        Pumpkin Fair     | Autumn        | 3FCFA8
            circus-tent ear-of-corn* candle jack-o-lantern horse black-cat pie ferris-wheel
        Ice Palace       | Snow          | 5FB0FF
            castle snowflake penguin gem-stone ice-skate* deer wrapped-gift fountain
        Bakery Square    | Candy         | B583FF
            convenience-store croissant* hot-beverage cookie bicycle fountain birthday-cake bird
        Pharaoh Dig      | Desert        | FFC23E
            tent pick two-hump-camel amphora moai* money-bag scorpion world-map
        Sunken Ship      | Undersea      | 3FCFA8
            ship* coral compass old-key anchor shark octopus money-bag
        Koi Palace       | Blossom       | 5FB0FF
            fountain lotus shinto-shrine pine-decoration red-paper-lantern carp-streamer fish japanese-castle*
        Sunset Stables   | Lavender dusk | FF6F4E
            house horse* basket sunflower fountain tractor wood dog sheaf-of-rice
        Dragon Gate      | Crystal cave  | FFC23E
            japanese-castle bat gem-stone crossed-swords old-key shield fire teacup-without-handle dragon*
        Rainbow Fair     | Sky islands   | FF6F4E
            circus-tent fountain pot-of-food spoon balloon carousel-horse lollipop unicorn wrapped-gift ferris-wheel rainbow*
        Harbour Lights   | City lights   | FF6F4E
            red-paper-lantern fountain taxi office-building dog ferris-wheel ship statue-of-liberty* scarf
        """;

    /// <summary>
    /// Trimming takes off the indentation of the object lines and any carriage return. Chunk pairs
    /// the lines strictly by count, so a blank or missing line would shift every area after it. A
    /// row that cannot be read throws while this field is being set, so the error appears at the
    /// first use of the areas and not at the faulty row.
    /// </summary>
    public static readonly StoryArea[] All = [.. Table.Split('\n', StringSplitOptions.TrimEntries).Chunk(2).Select(Read)];

    /// <summary>
    /// The index comes from Select and starts at 0, so Garden House becomes number 1 and stays as
    /// drawn, while Honey Farm becomes 2 and is mirrored.
    /// </summary>
    static StoryArea Read(string[] row, int index)
    {
        // For Garden House this gives three parts: the name, "Meadow" and "FF6F9E". The second
        // must be known to SceneFamilies and the third is read as a hex colour; the name does not
        // go into the record. The objects below are split at single spaces, so a double space
        // would make an empty name.
        var parts = row[0].Split('|', StringSplitOptions.TrimEntries);
        var marked = row[1].Split(' ');
        string[] objects = [.. marked.Select(name => name.TrimEnd('*'))];
        var family = SceneFamilies.Named(parts[1]).WithAccent(Hex(parts[2]));
        // what stands in the area is not shown again in the distance
        string[] distant = [.. family.Landmarks.Except(objects).DefaultIfEmpty("mountain")];
        // Takes the first and the last landmark that is left, so a single one fills both places,
        // and "mountain" does so when the objects have used up all of them. The copy made by
        // "with" leaves the family itself unchanged for other areas of the same landscape. Single
        // throws if a row has no star or more than one.
        return new(
            index + 1,
            family with { Landmarks = [distant[0], distant[^1]] },
            objects,
            marked.Single(name => name.EndsWith('*')).TrimEnd('*'));
    }
}

/// <summary>The pictures of all objects, without the work of reading the areas.</summary>
static class StoryObjects
{
    /// <summary>
    /// Table is a constant, so reading it does not set off the building of All. The star has to go,
    /// or "castle*" and "castle" would count as two pictures; names that occur in several areas,
    /// such as ferris-wheel, fall together in the set. Each call splits the table anew and returns
    /// a new set, so keep the result when asking for many names.
    /// </summary>
    public static HashSet<string> Names =>
        [
            .. StoryAreas.Table
                .Split('\n', StringSplitOptions.TrimEntries)
                .Chunk(2)
                .SelectMany(row => row[1].Split(' '))
                .Select(name => name.TrimEnd('*')),
        ];
}
