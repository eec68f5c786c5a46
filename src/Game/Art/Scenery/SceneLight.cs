using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>An hour of the day, or the glow of a dark place: dyes a landscape's sky strongly and its ground a little.</summary>
sealed record SceneLight(string Name, SKColor[] Sky, float SkyShare, SKColor Ground, float GroundShare)
{
    static readonly SceneLight[] All =
    [
        new("day", Colors("4E7BF5 7FD0FF E9FFF0"), 0, White, 0),
        // a warm light must all but replace a blue sky: half of each is grey
        new("morning", Colors("3F74F2 C79CFF FFC2CE"), 0.85f, Hex("FFE6DC"), 0.04f),
        new("golden", Colors("E8588E FFA648 FFE27A"), 0.92f, Hex("F5B030"), 0.12f) { Air = SceneAir.LowSun },
        new("dusk", Colors("4338A0 BC6CD0 FFB4A4"), 0.78f, Hex("6A55B0"), 0.32f) { Air = SceneAir.LowSun, Tint = "evening" },
        new("night", Colors("0E1644 2B3C94 7C94E4"), 0.90f, Hex("243A84"), 0.52f)
        {
            Air = SceneAir.Moon | SceneAir.Stars | SceneAir.Fireflies, Tint = "night",
        },

        new("plain", Colors("000000 000000 000000"), 0, White, 0),
        new("teal", Colors("08283E 16708E 7CE4DC"), 0.62f, Hex("2A8E96"), 0.26f),
        new("rose", Colors("2E0E48 8A2E8E FFA0C8"), 0.60f, Hex("A04E96"), 0.26f),
        new("green", Colors("0A2C2E 1E7A5C B4F0A8"), 0.58f, Hex("3A8E62"), 0.26f),
        new("amber", Colors("2C1640 A0526A FFCF84"), 0.60f, Hex("B87A52"), 0.28f),
    ];

    /// <summary>Takes the place of the sun that the landscape had.</summary>
    SceneAir Air { get; init; }

    /// <summary>For the trees, which are pictures.</summary>
    string Tint { get; init; } = "";

    public static SceneLight Named(string name) => All.Single(light => light.Name == name);

    public SceneFamily On(SceneFamily family)
    {
        if (SkyShare == 0) return family;
        const SceneAir lights = SceneAir.Sun | SceneAir.LowSun | SceneAir.Moon;
        var air = Air == 0 ? family.Air : family.Air & ~lights | Air;
        if (Air.HasFlag(SceneAir.Moon)) air &= ~SceneAir.Clouds;
        // a wall takes the light far less than the sky does
        var skyShare = family.IsRoom ? SkyShare * 0.3f : SkyShare;
        return family with
        {
            Sky = [.. family.Sky.Zip(Sky, (own, light) => own.Mix(light, skyShare))],
            Ridges = [.. family.Ridges.Select(color => color.Mix(Sky[1], GroundShare).Mix(Ground, GroundShare))],
            Ground = [.. family.Ground.Select(color => color.Mix(Ground, GroundShare))],
            Water = family.Water.Mix(Sky[1], GroundShare),
            // a room changes its rug and its wallpaper
            Petals = family.IsRoom ? [Ground.Lighter(0.1f), .. family.Petals[1..]] : family.Petals,
            Air = family.IsRoom ? family.Air : air,
            FarCrowd = Tinted(family.FarCrowd),
            MiddleCrowd = Tinted(family.MiddleCrowd),
            Near = [.. Tinted(family.Near[..2]), .. family.Near[2..]],
        };
    }

    string[] Tinted(string[] things) =>
        Tint == "" ? things : [.. things.Select(thing => thing.EndsWith("@night") ? thing : $"{thing}@{Tint}")];
}
