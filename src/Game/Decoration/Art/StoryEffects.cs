/*
 * Builds the particle effects of the story as nodes that the caller adds to the scene. Each method
 * describes its particles in one or more styles, often as changed copies of Stars or Drops, and
 * hands them to Once. Once places the effect, lets taps through and makes it destroy itself when
 * it ends. Directions are in degrees, with 0 to the right and 90 up.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Decoration;

/// <summary>The sparks, puffs and fireworks of the story. Each plays where it is added, and removes itself.</summary>
static class StoryEffects
{
    const float Forever = 1e9f, LargestCloud = 260;

    /// <summary>
    /// Gold must stay above Stars: static fields are set in the order they are written, and Stars
    /// would otherwise take a null.
    /// </summary>
    static readonly SKColor[] Gold = Colors("FFF7B0 FFD23E FFFFFF"), Party = Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FFFFFF");

    /// <summary>
    /// The common look of the sparks. The effects take it by "with", which changes a copy and
    /// leaves this one as it is.
    /// </summary>
    static readonly ParticleStyle Stars = new()
    {
        Shape = ParticleShape.Spark, Colors = Gold, Size = (26, 58), Drag = 2.4f, Life = (0.6f, 1), Spin = (-140, 140),
    };

    public static ParticleEffect Sparkle() => Once(default,
        Stars with { Burst = 22, Speed = (260, 760) },
        new()
        {
            Shape = ParticleShape.Confetti, Colors = Party, Burst = 18, Size = (14, 24), Speed = (300, 700), Direction = (20, 160),
            Gravity = 1100, Life = (0.7f, 1), Spin = (-400, 400),
        },
        new()
        {
            Shape = ParticleShape.Ring, Colors = [White], Burst = 1, Size = (120, 120), EndSize = 3.4f, Speed = (0, 0),
            Life = (0.35f, 0.35f), FadeFrom = 0.2f,
        });

    /// <summary>Of many small clouds where something large comes: a few large ones would hide the land.</summary>
    public static ParticleEffect Puff(Vector2 place, Vector2 size)
    {
        // A cloud is as wide as the place, up to 260, and the count grows instead beyond that. A
        // width of 520 gives 32 clouds of 117 to 182, and a width of 100 gives 16 of 45 to 70. The
        // width must be above 0, as it ends up as a divisor.
        var cloud = MathF.Min(size.X, LargestCloud);
        return Once(place,
            new()
            {
                Shape = ParticleShape.Dot, Colors = Colors("FFFFFF FFF4FA F1E6FF"), Burst = (int)(16 * size.X / cloud), Area = size * 0.5f,
                Size = (cloud * 0.45f, cloud * 0.7f), Speed = (40, 240), Drag = 2, Life = (0.55f, 0.9f), EndSize = 0.5f, FadeFrom = 0.5f,
            },
            Stars with { Burst = 10, Speed = (240, 520) });
    }

    /// <summary>A heap of that size, blown away to the left.</summary>
    public static ParticleEffect Hay(Vector2 size) => Once(default, new ParticleStyle
    {
        Shape = ParticleShape.Confetti, Colors = Colors("E8C468 C89A48 A8864C F4DC90"), Burst = 90, Area = size * 0.6f, Size = (22, 44),
        Speed = (500, 1300), Direction = (115, 185), Gravity = 900, Drag = 1, Life = (0.7f, 1.1f), Spin = (-400, 400), FadeFrom = 0.7f,
    });

    public static ParticleEffect Stardust(Vector2 place) => Once(place,
        Stars with { Burst = 5, Area = new(120, 60), Speed = (40, 260) },
        new()
        {
            Shape = ParticleShape.Dot, Colors = [White.WithAlpha(150)], Burst = 2, Area = new(120, 40), Size = (70, 120), Speed = (20, 110),
            Life = (0.4f, 0.7f), EndSize = 1.5f, FadeFrom = 0.1f,
        });

    /// <summary>The whole land twinkles.</summary>
    public static ParticleEffect LandGlow() => Once(new(0, -100),
        Stars with
        {
            Burst = 24, Rate = 45, Seconds = 1.3f, Area = new(1040, 1400), Speed = (30, 160), Direction = (70, 110), Size = (34, 76),
        });

    /// <summary>
    /// Rings and drops get the same seconds, so both stop coming at once; the drops fly only into
    /// the upper half.
    /// </summary>
    public static ParticleEffect Foam(float seconds) => Once(default,
        new()
        {
            Shape = ParticleShape.Ring, Colors = Colors("FFFFFF BFF1FF FFD6F2"), Rate = 22, Seconds = seconds, Area = new(110, 70),
            Size = (22, 56), Speed = (60, 220), Life = (0.5f, 1), EndSize = 1.3f,
        },
        Drops(seconds) with { Rate = 26, Direction = (0, 180) });

    /// <summary>In an arc, up and to the right.</summary>
    public static ParticleEffect Pour(Vector2 place, float seconds) =>
        Once(place, Drops(seconds) with { Rate = 110, Direction = (46, 62), Speed = (380, 520), Size = (24, 44), Life = (0.5f, 0.7f) });

    /// <summary>
    /// With Forever as its length this one doesn't end by itself in any real session, so whoever
    /// adds it must destroy it.
    /// </summary>
    public static ParticleEffect Smoke(Vector2 place) => Once(place,
        new ParticleStyle
        {
            Shape = ParticleShape.Dot, Colors = [Hex("B9A0D8", 220), Hex("8F7BB0", 200)], Rate = 4, Seconds = Forever, Size = (40, 64),
            Speed = (60, 110), Direction = (70, 110), Life = (1.6f, 2.4f), EndSize = 2.4f, FadeFrom = 0.4f,
        });

    public static ParticleEffect Firework(Vector2 place)
    {
        // One colour is picked for the whole firework and shared by sparks and dots, so a burst
        // looks like one piece. White belongs to Party too, so it may come out all white.
        SKColor[] colors = [Stage.Current.Random.Pick(Party), White];
        return Once(place,
            Stars with { Colors = colors, Burst = 26, Speed = (520, 640), Gravity = 220, Life = (0.8f, 1.1f) },
            new()
            {
                Shape = ParticleShape.Dot, Colors = colors, Burst = 20, Size = (10, 20), Speed = (120, 420), Drag = 2, Gravity = 260,
                Life = (0.7f, 1.2f),
            });
    }

    /// <summary>
    /// Has neither Burst nor Rate: Foam and Pour each add their own Rate.
    /// </summary>
    static ParticleStyle Drops(float seconds) => new()
    {
        Shape = ParticleShape.Dot, Colors = Colors("7FD8FF C8F2FF 4FB7E8"), Seconds = seconds, Size = (12, 26), Speed = (160, 420),
        Gravity = 1300, Life = (0.4f, 0.6f),
    };

    /// <summary>
    /// Ended holds the removal. A caller that assigns Ended anew must destroy the effect itself.
    /// </summary>
    static ParticleEffect Once(Vector2 place, params ParticleStyle[] styles)
    {
        var effect = new ParticleEffect(styles) { Position = place, BlocksTaps = false };
        effect.Ended = effect.Destroy;
        return effect;
    }
}
