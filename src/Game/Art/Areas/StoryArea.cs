using static Velmora.Game.Palette;

namespace Velmora.Game;

/// <summary>One area of the story: a landscape, an accent colour and the eight things to restore, the main one first.</summary>
record StoryArea(int Number, string Name, SceneFamily Family, string[] Objects)
{
    /// <summary>Undersea, the whole picture is water: there things swim in the open.</summary>
    public bool IsUndersea => Family.Air.HasFlag(SceneAir.Underwater);

    public bool NeedsWater => !IsUndersea && Objects.Any(name => ObjectKind.Of(name).Place == ObjectPlace.Water);
}

static class StoryAreas
{
    // name | landscape | accent | objects
    const string Table = """
        Garden House     | Meadow        | FF6F9E | house-with-garden ferris-wheel carousel-horse fountain swan circus-tent playground-slide rabbit
        Honey Farm       | Meadow        | FFC23E | house tractor cow honey-pot ewe sunflower rooster honeybee
        Sunny Pier       | Seaside       | FF6F4E | sailboat beach-with-umbrella ferris-wheel crab spiral-shell soft-ice-cream canoe dolphin
        Fox Woods        | Forest night  | FFC23E | hut tent owl fire mushroom wood fox hedgehog
        Maple Lane       | Autumn        | FF6F4E | houses jack-o-lantern chipmunk fountain fallen-leaf locomotive horse-face hedgehog
        Snowy Inn        | Snow          | FF6F9E | hotel snowman-without-snow sled ice-skate penguin christmas-tree mountain-cableway deer
        Candy Mill       | Candy         | 5FB0FF | castle lollipop cupcake doughnut soft-ice-cream birthday-cake carousel-horse unicorn
        Oasis Bazaar     | Desert        | 3FCFA8 | mosque tent camel amphora palm-tree basket diya-lamp lizard
        Coral Court      | Undersea      | FF6F4E | classical-building octopus turtle spiral-shell coral anchor tropical-fish crab
        Blossom Shrine   | Blossom       | FF6F9E | shinto-shrine japanese-castle carp-streamer red-paper-lantern teacup-without-handle cherry-blossom tanabata-tree cat
        Lavender Hill    | Lavender dusk | FFC23E | wedding bicycle ewe fountain hyacinth basket hut butterfly
        Crystal Mine     | Crystal cave  | 3FCFA8 | derelict-house gem-stone crystal-ball pick shopping-cart mushroom rock bat
        Cloud Harbour    | Sky islands   | FFC23E | castle balloon dove fountain helicopter rainbow kite eagle
        Night Market     | City lights   | FFC23E | circus-tent steaming-bowl red-paper-lantern bullseye dumpling ferris-wheel shopping-bags black-cat
        Parrot Jungle    | Jungle        | FF6F4E | hut palm-tree parrot moai monkey coconut canoe leopard
        Grand Library    | Cosy room     | B583FF | books ladder couch-and-lamp globe-with-meridians mantelpiece-clock diya-lamp scroll cat
        Old Kitchen      | Cosy room     | 3FCFA8 | cooking teapot shortcake basket baguette-bread pot-of-food chair mouse
        Toy Workshop     | Cosy room     | FF6F9E | teddy-bear locomotive yo-yo drum nesting-dolls wrapped-gift hammer-and-wrench dog
        Vet's Meadow     | Meadow        | 5FB0FF | hospital ambulance dog horse cat guide-dog goat front-facing-baby-chick
        Lighthouse Bay   | Seaside       | B583FF | tokyo-tower ferry anchor fishing-pole hook lobster ring-buoy spouting-whale
        Star Camp        | Forest night  | 5FB0FF | telescope tent rocket fire canoe ringed-planet camping raccoon
        Cider Yard       | Autumn        | B583FF | house red-apple tractor bucket pig fallen-leaf shopping-cart chicken
        Ski Village      | Snow          | FFC23E | snow-capped-mountain skis mountain-cableway snowboarder hot-beverage sled house polar-bear
        Bonbon Fair      | Candy         | FF6F4E | circus-tent carousel-horse candy ferris-wheel popcorn balloon lollipop poodle
        Canyon Rail      | Desert        | FF6F9E | locomotive cactus horse rock shopping-cart derelict-house railway-car scorpion
        Pearl Reef       | Undersea      | B583FF | castle dolphin oyster blowfish squid spiral-shell trident-emblem tropical-fish
        Tea Garden       | Blossom       | FFC23E | hut teapot lotus fountain red-paper-lantern cherry-blossom tanabata-tree swan
        Grape Terrace    | Lavender dusk | 5FB0FF | castle grapes basket cheese-wedge bicycle chair fountain dog
        Wizard Tower     | Crystal cave  | FF6F9E | castle crystal-ball magic-wand scroll candle dragon alembic owl
        Balloon Port     | Sky islands   | 5FB0FF | balloon parachute small-airplane house carp-streamer fountain rainbow bird
        Jazz Corner      | City lights   | 5FB0FF | saxophone guitar drum ferris-wheel microphone taxi performing-arts cat
        Temple Trail     | Jungle        | B583FF | hindu-temple moai elephant hibiscus tiger amphora canoe peacock
        Music Hall       | Cosy room     | FFC23E | violin trumpet drum saxophone microphone guitar mirror-ball dog
        Beauty Salon     | Cosy room     | 5FB0FF | mirror lipstick couch-and-lamp bouquet dress candle bathtub poodle
        Strawberry Field | Meadow        | FF6F4E | house strawberry tractor basket rabbit tulip bucket honeybee
        Sandcastle Cove  | Seaside       | 3FCFA8 | castle umbrella-on-ground spiral-shell kite volleyball crab watermelon turtle
        Owl School       | Forest night  | FF6F4E | school bus books telescope soccer-ball red-apple artist-palette owl
        Pumpkin Fair     | Autumn        | 3FCFA8 | circus-tent jack-o-lantern candle ear-of-corn ferris-wheel horse pie black-cat
        Ice Palace       | Snow          | 5FB0FF | castle ice-skate gem-stone fountain wrapped-gift deer snowflake penguin
        Bakery Square    | Candy         | B583FF | convenience-store croissant birthday-cake cookie hot-beverage bicycle fountain bird
        Pharaoh Dig      | Desert        | FFC23E | moai amphora pick two-hump-camel tent world-map money-bag scorpion
        Sunken Ship      | Undersea      | 3FCFA8 | ship anchor money-bag octopus old-key coral compass shark
        Koi Palace       | Blossom       | 5FB0FF | japanese-castle carp-streamer fountain lotus red-paper-lantern pine-decoration shinto-shrine fish
        Sunset Stables   | Lavender dusk | FF6F4E | house horse basket tractor wood fountain sunflower dog
        Dragon Gate      | Crystal cave  | FFC23E | japanese-castle dragon fire gem-stone crossed-swords shield old-key bat
        Rainbow Fair     | Sky islands   | FF6F4E | ferris-wheel rainbow carousel-horse circus-tent lollipop balloon fountain unicorn
        Harbour Lights   | City lights   | FF6F4E | statue-of-liberty ship red-paper-lantern office-building taxi fountain ferris-wheel dog
        """;

    public static readonly StoryArea[] All = [.. Table.Split('\n').Select(Read)];

    static StoryArea Read(string line, int index)
    {
        var parts = line.Split('|', StringSplitOptions.TrimEntries);
        var objects = parts[3].Split(' ');
        var family = SceneFamilies.Named(parts[1]).WithAccent(Hex(parts[2]));
        // what stands in the area is not shown again in the distance
        string[] distant = [.. family.Landmarks.Except(objects).DefaultIfEmpty("mountain")];
        return new(index + 1, parts[0], family with { Landmarks = [distant[0], distant[^1]] }, objects);
    }
}
