/*
 * Lists the landscapes as plain data and finds one by its name; the drawing is done elsewhere. An
 * entry is a SceneFamily record whose colours, air flags and picture names are fixed when the
 * table is built. Named hands out an entry, and SceneLight.On can then turn it into a copy dyed
 * for an hour of the day, leaving the entry itself as it was. Readers pick colours and pictures
 * out of the arrays by position, so the length and order of each array matter as much as its
 * values. Two entries must not share a name, or looking that name up throws.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The 16 landscapes, for story areas and level backgrounds alike.</summary>
static class SceneFamilies
{
    /// <summary>
    /// What an entry leaves out falls back to the defaults in SceneFamily: grass grows, there is
    /// nothing hovering and no landmark, the far crowd is evergreen trees and the middle crowd
    /// deciduous trees. Meadow relies on both crowds. Cosy room sets neither as well, so its Things
    /// still yields those two trees before its four Near pictures. IsDark is worked out from Moon,
    /// Stars or Fireflies in Air and not from the colours, so Crystal cave counts as dark while
    /// Lavender dusk, with its night trees, does not. Changing an Air value can therefore change
    /// more than what is drawn in the sky.
    /// </summary>
    public static readonly SceneFamily[] All =
    [
        new("Meadow")
        {
            // Keep three sky and three petal colours: Haze reads Sky[2], WithAccent reads
            // Petals[2], and a shorter array makes them throw, while the Zip in SceneLight.On
            // would silently drop a fourth sky colour. Near needs its trees first, because On
            // tints just the first two. Traced for Meadow under the "night" light: Sun | Clouds is
            // 17, taking out the sun and moon bits leaves 16, adding Moon, Stars and Fireflies
            // gives 2076, and dropping Clouds leaves 2060. Near becomes "deciduous-tree@night"
            // twice, with the sunflower and the tulip unchanged.
            Sky = Colors("4E7BF5 7FD0FF E9FFF0"), Ridges = Colors("A8D9EC A6E48A"), Ground = Colors("93DE66 3FAE62"),
            Path = Hex("FBE3B0"), Water = Hex("4FB7E8"), Petals = Colors("FF8FB8 FFFFFF FFD65A"),
            Air = SceneAir.Sun | SceneAir.Clouds,
            Landmarks = ["castle", "deciduous-tree"],
            Near = ["deciduous-tree", "deciduous-tree", "sunflower", "tulip"],
        },
        new("Seaside")
        {
            Sky = Colors("2F9BEF 7FDDF7 FFF6D8"), Ridges = Colors("8FE0E6 FFE9B8"), Ground = Colors("FFE7AE EFB96A"),
            Path = Hex("FFF8E4"), Water = Hex("2FC4E0"), Petals = Colors("FF7F6E FFFFFF FFB84A"),
            Air = SceneAir.Sun | SceneAir.Clouds | SceneAir.Sea,
            HasGrass = false, Landmarks = ["sailboat", "desert-island"], MiddleCrowd = ["palm-tree"],
            Near = ["palm-tree", "palm-tree", "spiral-shell", "hibiscus"],
        },
        new("Forest night")
        {
            Sky = Colors("1A2360 3A55A8 86B6E0"), Ridges = Colors("4A6FB0 3C8C8C"), Ground = Colors("4FAE7A 1B5458"),
            Path = Hex("C8C0E8"), Water = Hex("3A7AD0"), Petals = Colors("FFD86A B8E8FF C79BFF"),
            Air = SceneAir.Moon | SceneAir.Stars | SceneAir.Fireflies,
            Landmarks = ["mountain", "camping"], FarCrowd = ["evergreen-tree@night"], MiddleCrowd = ["evergreen-tree@night"],
            Near = ["evergreen-tree@night", "evergreen-tree@night", "mushroom", "owl"],
        },
        new("Snow")
        {
            Sky = Colors("5F9AF0 B5DCFF FFF4FA"), Ridges = Colors("C4DFF6 DDF0FF"), Ground = Colors("FFFFFF A4CBEF"),
            Path = Hex("E6D6F2"), Water = Hex("7FC8F4"), Petals = Colors("FF9AB0 FFFFFF BFE6FF"),
            Air = SceneAir.Sun | SceneAir.Clouds | SceneAir.Snowfall,
            HasGrass = false, Landmarks = ["snow-capped-mountain", "hut"], FarCrowd = ["evergreen-tree@snow"],
            MiddleCrowd = ["evergreen-tree@snow"],
            Near = ["evergreen-tree@snow", "evergreen-tree@snow", "snowman", "christmas-tree"],
        },
        new("Desert")
        {
            Sky = Colors("4FA8E8 FFD9A0 FFF3D0"), Ridges = Colors("F0B98A EBA35E"), Ground = Colors("FFCF7A DE8638"),
            Path = Hex("FFF0C4"), Water = Hex("3FC4D0"), Petals = Colors("FF6F4E FFF0C4 3FB59A"),
            Air = SceneAir.Sun | SceneAir.Clouds,
            HasGrass = false, Landmarks = ["mountain", "two-hump-camel"], FarCrowd = ["cactus"], MiddleCrowd = ["palm-tree", "cactus"],
            Near = ["cactus", "palm-tree", "amphora", "cactus"],
        },
        new("Candy")
        {
            Sky = Colors("FF8AC8 FFC8E8 FFF6DC"), Ridges = Colors("F7B4DE BDEBDA"), Ground = Colors("FFB9D6 E8689E"),
            Path = Hex("FFF8E8"), Water = Hex("8A5AE0"), Petals = Colors("7AD8F0 FFFFFF FFE45C"),
            Air = SceneAir.Sun | SceneAir.Clouds,
            HasGrass = false, Landmarks = ["castle", "soft-ice-cream"], FarCrowd = ["deciduous-tree@pink"],
            MiddleCrowd = ["deciduous-tree@pink", "lollipop"],
            Near = ["lollipop", "deciduous-tree@pink", "cupcake", "candy"],
        },
        new("Undersea")
        {
            Sky = Colors("0C3F9A 1C98D4 7FEBE0"), Ridges = Colors("2F86C0 2FA0A8"), Ground = Colors("F5DFA0 C08E4E"),
            Path = Hex("FFF3D0"), Water = Hex("1FB0D8"), Petals = Colors("FF8A6E FFD65A FF9AD8"),
            Air = SceneAir.Underwater,
            HasGrass = false, Landmarks = ["mountain", "rock"], Hovering = ["whale", "tropical-fish"],
            FarCrowd = ["coral"], MiddleCrowd = ["coral"],
            Near = ["coral", "coral", "octopus", "spiral-shell"],
        },
        new("Lavender dusk")
        {
            Sky = Colors("5545C0 C48AE8 FFC8B0"), Ridges = Colors("A88AE0 9A7AD0"), Ground = Colors("B0C87A 5F7E6E"),
            Path = Hex("F8DCC0"), Water = Hex("8A8AE8"), Petals = Colors("B583FF E0B8FF FFB84A"),
            Air = SceneAir.LowSun | SceneAir.Clouds,
            Landmarks = ["mountain", "church"], FarCrowd = ["evergreen-tree@night"], MiddleCrowd = ["deciduous-tree@night", "hyacinth"],
            Near = ["deciduous-tree@night", "deciduous-tree@night", "hyacinth", "hyacinth"],
        },
        new("Autumn")
        {
            Sky = Colors("5A98D8 FFD8A0 FFF3D8"), Ridges = Colors("E8B48A EE9E52"), Ground = Colors("E8B44A A0622A"),
            Path = Hex("FFE8C0"), Water = Hex("5AA8D0"), Petals = Colors("D8443E FFD24A FF7F3E"),
            Air = SceneAir.LowSun | SceneAir.Clouds | SceneAir.Leaves,
            Landmarks = ["mountain", "hut"], FarCrowd = ["deciduous-tree@autumn"], MiddleCrowd = ["deciduous-tree@autumn"],
            Near = ["deciduous-tree@autumn", "deciduous-tree@autumn", "jack-o-lantern", "maple-leaf"],
        },
        new("Crystal cave")
        {
            Sky = Colors("160E40 4A2E98 A070E8"), Ridges = Colors("5A3EA8 4E56B8"), Ground = Colors("7A6AC8 33286E"),
            Path = Hex("C8B8F0"), Water = Hex("3FD0E0"), Petals = Colors("5FE8E0 FF9AF0 FFF0A0"),
            Air = SceneAir.Stars | SceneAir.Fireflies,
            HasGrass = false, Landmarks = ["mountain", "gem-stone"], FarCrowd = ["rock"], MiddleCrowd = ["rock", "mushroom"],
            Near = ["gem-stone", "rock", "crystal-ball", "mushroom"],
        },
        new("Sky islands")
        {
            Sky = Colors("3F8CF8 A8DCFF FFFFFF"), Ridges = Colors("E4F2FF CFE8FF"), Ground = Colors("9AE07A 4FAE7A"),
            Path = Hex("FFF0C8"), Water = Hex("8FD8FF"), Petals = Colors("FFC83E FFFFFF FF9AC4"),
            Air = SceneAir.Sun | SceneAir.Clouds | SceneAir.CloudBanks,
            Landmarks = ["castle", "hut"], Hovering = ["balloon", "balloon"],
            Near = ["deciduous-tree", "evergreen-tree", "tulip", "sunflower"],
        },
        new("Blossom")
        {
            Sky = Colors("7FB0F8 FFD0E0 FFF5F0"), Ridges = Colors("E8C0E0 C8E4A8"), Ground = Colors("A8D87A 5FA86A"),
            Path = Hex("FFF0E0"), Water = Hex("7FC8E8"), Petals = Colors("FF8FB8 FFFFFF FFB3D0"),
            Air = SceneAir.Sun | SceneAir.Clouds | SceneAir.Petals,
            Landmarks = ["mount-fuji", "japanese-castle"], FarCrowd = ["deciduous-tree@pink"], MiddleCrowd = ["deciduous-tree@pink"],
            Near = ["deciduous-tree@pink", "deciduous-tree@pink", "pine-decoration", "cherry-blossom"],
        },
        new("City lights")
        {
            Sky = Colors("14144E 5034A0 FF9A8A"), Ridges = Colors("3E3A88 4A4AA0"), Ground = Colors("8A90C8 42478A"),
            Path = Hex("D8D8F0"), Water = Hex("4A6AE0"), Petals = Colors("FFD24A FF8AC0 7FE0FF"),
            Air = SceneAir.Moon | SceneAir.Stars,
            Landmarks = ["tokyo-tower", "ferris-wheel"], FarCrowd = ["office-building"], MiddleCrowd = ["deciduous-tree@night"],
            Near = ["deciduous-tree@night", "deciduous-tree@night", "red-paper-lantern", "potted-plant"],
        },
        new("Jungle")
        {
            Sky = Colors("1FA0C8 8FE8D0 F6FFDC"), Ridges = Colors("7ACFB0 3FB07A"), Ground = Colors("6FCF4E 187448"),
            Path = Hex("F0D8A0"), Water = Hex("2FB8C8"), Petals = Colors("FF6F4E FFD24A FF9AD8"),
            Air = SceneAir.Sun | SceneAir.Clouds,
            Landmarks = ["volcano", "moai"], FarCrowd = ["palm-tree"], MiddleCrowd = ["palm-tree"],
            Near = ["palm-tree", "palm-tree", "hibiscus", "parrot"],
        },
        new("Cosy room")
        {
            Sky = Colors("F7C9A8 FBDDBE FFEED6"), Ridges = Colors("E0A070 C88A58"), Ground = Colors("EDB878 B0703A"),
            Path = Hex("F06F8E"), Water = Hex("7FC8E8"), Petals = Colors("8A5AD0 FFFFFF FFD65A"),
            HasGrass = false, IsRoom = true,
            Near = ["potted-plant", "teddy-bear", "books", "basket"],
        },
        new("Outer space")
        {
            Sky = Colors("0A0A38 3A1E8A D060C0"), Ridges = Colors("6A3EB8 7A4AC0"), Ground = Colors("B08AE8 5A3EA8"),
            Path = Hex("E8D8FF"), Water = Hex("5FB8F0"), Petals = Colors("5FE8E0 FFE45C FF9AE0"),
            Air = SceneAir.Stars,
            HasGrass = false, Landmarks = ["mountain", "rocket"], Hovering = ["flying-saucer", "ringed-planet"],
            FarCrowd = ["rock"], MiddleCrowd = ["rock"],
            Near = ["rocket", "rock", "rock", "alien"],
        },
    ];

    /// <summary>
    /// Single walks the whole table, even past a match, to make sure there is no second one. It
    /// throws InvalidOperationException when nothing matches, which includes null, and the
    /// comparison is case-sensitive: "Snow" is found, "snow" throws. A new name for an entry must
    /// therefore reach its callers too. The result is the shared entry and not a copy, and its
    /// arrays can be written to, so setting Sky[0] on it would recolour that landscape for later
    /// callers as well. Derive a variant using "with" and new arrays, as SceneLight.On and
    /// WithAccent do.
    /// </summary>
    public static SceneFamily Named(string name) => All.Single(family => family.Name == name);
}
