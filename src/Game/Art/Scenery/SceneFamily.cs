using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>What fills the sky and the air of a landscape.</summary>
[Flags]
enum SceneAir
{
    None = 0, Sun = 1, LowSun = 2, Moon = 4, Stars = 8, Clouds = 16, CloudBanks = 32, Sea = 64, Underwater = 128,
    Snowfall = 256, Leaves = 512, Petals = 1024, Fireflies = 2048,
}

/// <summary>
/// The colours and pictures of one kind of landscape. A picture's name may end in a tint: "tree@pink".
/// </summary>
record SceneFamily(string Name)
{
    public required SKColor[] Sky { get; init; }      // top, middle, horizon
    public required SKColor[] Ridges { get; init; }   // far, middle
    public required SKColor[] Ground { get; init; }   // lit, shaded
    public required SKColor Path { get; init; }
    public required SKColor Water { get; init; }
    public required SKColor[] Petals { get; init; }   // the first is the accent: berries, cloths, rugs
    public SceneAir Air { get; init; }
    public bool HasGrass { get; init; } = true;
    public bool IsRoom { get; init; }

    /// <summary>Large and single on the far ridge; the second one is smaller.</summary>
    public string[] Landmarks { get; init; } = [];

    /// <summary>In the air (or the sea) above the far ridge.</summary>
    public string[] Hovering { get; init; } = [];

    /// <summary>Repeated in small groups on the far ridge, then on the middle one.</summary>
    public string[] FarCrowd { get; init; } = ["evergreen-tree"];
    public string[] MiddleCrowd { get; init; } = ["deciduous-tree"];

    /// <summary>Beside a level's board: large left, large right, small left, small right.</summary>
    public required string[] Near { get; init; }

    public IEnumerable<string> Things => [.. Landmarks, .. Hovering, .. FarCrowd, .. MiddleCrowd, .. Near];

    public SKColor Accent => Petals[0];

    /// <summary>The colour that distance takes on.</summary>
    public SKColor Haze => Sky[1].Mix(Sky[2], 0.5f);

    public SKColor Leaves => Ground[0].Mix(Ground[1], 0.4f);

    public bool IsDark => (Air & (SceneAir.Moon | SceneAir.Stars | SceneAir.Fireflies)) != 0;

    public SceneFamily WithAccent(SKColor accent) => this with { Petals = [accent, White, Petals[2]] };
}
