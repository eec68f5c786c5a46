/*
 * Turns a landscape's kind of air into a particle effect over most of the canvas. Style builds
 * each look on Drifting, directly or through Falling, and overrides what differs. Of has to stop
 * None beforehand, since Style's last arm would give it bubbles.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>What drifts through a landscape: snow, leaves, petals, fireflies, bubbles. Each piece appears tiny, so none pops up.</summary>
static class AreaAir
{
    /// <summary>
    /// In seconds, about 31 years: the effect outlasts any session.
    /// </summary>
    const float Forever = 1e9f;

    /// <summary>Null where the air is still.</summary>
    public static ParticleEffect? Of(SceneAir air) => air == SceneAir.None ? null : new ParticleEffect(Style(air)) { Name = "Air", BlocksTaps = false };

    static ParticleStyle Style(SceneAir air) => air switch
    {
        SceneAir.Snowfall => Falling(ParticleShape.Dot, "FFFFFF F2FAFF", rate: 5),
        SceneAir.Leaves => Falling(ParticleShape.Leaf, "FF8A3E E8503E FFC23E", rate: 2),
        SceneAir.Petals => Falling(ParticleShape.Leaf, "FFA8CC FFD6E6", rate: 2.5f),
        SceneAir.Fireflies => Drifting(ParticleShape.Dot, "FFF3A0 FFFCD8", rate: 3) with { Speed = (8, 34), Size = (3, 5) },
        _ => Drifting(ParticleShape.Ring, "FFFFFF D8FFFB", rate: 2) with { Speed = (50, 110), Direction = (80, 100), Size = (5, 12) },
    };

    /// <summary>
    /// Directions of 245 to 285 lie around 270, straight down, as the bubbles' 80 to 100 lie around
    /// 90, straight up.
    /// </summary>
    static ParticleStyle Falling(ParticleShape shape, string colors, float rate) =>
        Drifting(shape, colors, rate) with { Speed = (50, 120), Direction = (245, 285), Spin = (-70, 70), Size = (5, 10) };

    /// <summary>
    /// Sets no speed or size, so whoever builds on it adds both.
    /// </summary>
    static ParticleStyle Drifting(ParticleShape shape, string colors, float rate) => new()
    {
        Shape = shape, Colors = Colors(colors), Rate = rate, Seconds = Forever, Life = (5, 8),
        Area = new(Stage.CanvasWidth, Stage.CanvasHeight * 0.9f), EndSize = 4, FadeFrom = 0.6f,
    };
}
