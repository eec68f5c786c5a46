/*
 * Builds the particle effects for cards. Twinkle hands its effect to the caller, who must add it
 * to a node and remove it, as it has no practical end; Sparks and Confetti go through Play, which
 * adds a single burst that removes itself.
 */
namespace Velmora.Game.Cards;

/// <summary>The sparks and the confetti around cards.</summary>
static class CardEffects
{
    static readonly SKColor[] Gold = Palette.Colors("FFFFFF FFF0A0 FFD23E");

    /// <summary>Twinkles over a new card for as long as it is new.</summary>
    public static ParticleEffect Twinkle() => new(new ParticleStyle
    {
        Shape = ParticleShape.Spark, Colors = Gold, Rate = 5, Seconds = float.MaxValue, Area = new(260, 340), Speed = (0, 24),
        Size = (30, 60), Life = (0.6f, 1),
    });

    /// <summary>A new card lands.</summary>
    public static void Sparks(Node parent) => Play(parent, Vector2.Zero, new()
    {
        Shape = ParticleShape.Spark, Colors = Gold, Burst = 18, Area = new(220, 300), Speed = (300, 750), Drag = 0.9f, Size = (36, 80),
        Life = (0.5f, 0.9f),
    });

    /// <summary>
    /// The place is in the parent's own coordinates, since the effect becomes its child.
    /// </summary>
    public static void Confetti(Node parent, Vector2 place) => Play(parent, place, new()
    {
        Shape = ParticleShape.Confetti, Colors = Palette.Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FFFFFF"), Burst = 44,
        Speed = (500, 1500), Direction = (10, 170), Gravity = 1500, Drag = 0.7f, Spin = (-500, 500), Size = (24, 44), Life = (1, 1.7f),
        EndSize = 0.8f,
    });

    static void Play(Node parent, Vector2 place, ParticleStyle style)
    {
        var effect = parent.Add(new ParticleEffect(style) { Position = place });
        // Without this, spent bursts would pile up under the parent.
        effect.Ended = effect.Destroy;
    }
}
