/*
 * Plays named particle effects at a place inside a node. Play is the way in: it returns at once on
 * devices that turn particles off, hands the styles of a name to Effects when that name isn't
 * known there yet, and then starts the effect. Sparks and Ring build the basic styles, which the
 * table varies for each name.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>The sparks, fireworks and confetti around a level. Devices that can't bear them go without.</summary>
static class Celebration
{
    public static readonly SKColor[] Party = Palette.Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FFFFFF");

    /// <summary>
    /// Has to stand above Styles, as Party does: static fields are set in the order of the text,
    /// and Sparks reads Gold while the table is built. Below it, the sparks would get null for
    /// their colours.
    /// </summary>
    static readonly SKColor[] Gold = Palette.Colors("FFF7B0 FFD23E FFFFFF");

    static readonly Dictionary<string, ParticleStyle[]> Styles = new()
    {
        ["LevelSparks"] = [Sparks(ParticleShape.Star, 18, speed: 520) with { Area = new(320, 80) }],
        ["CountSparks"] = [Sparks(ParticleShape.Spark, 14, speed: 520)],
        ["StarLanding"] = [Sparks(ParticleShape.Star, 26, speed: 1400) with { Size = (26, 64) }, Ring(300, 3.4f)],
        ["Firework"] =
        [
            Sparks(ParticleShape.Spark, 26, speed: 760) with { Speed = (620, 760), Gravity = 260, Size = (34, 54) },
            Sparks(ParticleShape.Dot, 18, speed: 420) with { Gravity = 260, Size = (14, 24) },
        ],
        ["FallingConfetti"] =
        [
            new()
            {
                Shape = ParticleShape.Confetti, Burst = 50, Rate = 14, Seconds = 5, Area = new(1080, 300), Size = (22, 40),
                Speed = (80, 420),
                Direction = (240, 300), Gravity = 340, Drag = 0.8f, Life = (3, 4.4f), Spin = (-320, 320), FadeFrom = 0.75f, Colors = Party,
            },
        ],
    };

    public static void Play(string name, Node parent, Vector2 place, SKColor[]? colors = null)
    {
        if (SystemInfoManager.CheckIsSpecialDeviceTurnOffParticleEffect()) return;
        // A name that is missing both here and in Styles throws on the lookup.
        if (!Effects.Instance.Has(name)) Effects.Instance.Add(name, Styles[name]);
        Effects.Instance.Play(name, parent, place, colors: colors);
    }

    /// <summary>
    /// The slowest spark gets a third of the speed: 1400 gives a range from about 467 to 1400.
    /// </summary>
    static ParticleStyle Sparks(ParticleShape shape, int count, float speed) => new()
    {
        Shape = shape, Burst = count, Size = (20, 46), Speed = (speed / 3, speed), Drag = 2.2f, Life = (0.6f, 1), Spin = (-160, 160),
        Colors = Gold,
    };

    static ParticleStyle Ring(float size, float growth) => new()
    {
        Shape = ParticleShape.Ring, Burst = 1, Size = (size, size), EndSize = growth, Speed = (0, 0), Life = (0.35f, 0.35f),
        FadeFrom = 0.1f, Colors = [Palette.LampLight],
    };
}
