/*
 * Bursts of particles for moments in the reward show, each started by one call with a parent and a
 * place. The methods describe their look in a ParticleStyle and hand it to Play, which registers
 * it under a name at first use and from then on plays it by that name. Drift is only a style, for
 * a caller to run itself.
 */
namespace Velmora.Game.Rewards;

/// <summary>The sparkle around prizes.</summary>
public static class RewardEffects
{
    /// <summary>
    /// Must stay above Drift: static fields are set in the order of the text, and Drift would
    /// otherwise take a null for its colours.
    /// </summary>
    static readonly SKColor[] Gold = Palette.Colors("FFF7B0 FFD23E FFFFFF");
    static readonly SKColor[] Party = Palette.Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FFFFFF");

    /// <summary>Sparks that rise through a panel for as long as it is open.</summary>
    public static readonly ParticleStyle Drift = new()
    {
        Shape = ParticleShape.Spark, Colors = Gold, Burst = 8, Rate = 9, Seconds = float.MaxValue, Area = new(900, 1000),
        Size = (8, 14), EndSize = 4, Speed = (20, 70), Direction = (70, 110), Life = (1.2f, 2.2f), Spin = (-40, 40), FadeFrom = 0.5f,
    };

    /// <summary>Something appears.</summary>
    public static void Pop(Node parent, Vector2 place) => Play("RewardPop", parent, place, new ParticleStyle
    {
        Shape = ParticleShape.Star, Colors = Gold, Burst = 10, Size = (18, 40), Speed = (320, 620), Drag = 2.6f, Life = (0.4f, 0.7f),
        Spin = (-160, 160),
    });

    /// <summary>Something lands on a bar or a button.</summary>
    public static void Hit(Node parent, Vector2 place) => Play("RewardHit", parent, place, new ParticleStyle
    {
        Shape = ParticleShape.Spark, Colors = Gold, Burst = 7, Size = (18, 38), Speed = (160, 340), Drag = 2.4f, Life = (0.25f, 0.45f),
    });

    /// <summary>A chest opens: a fountain of stars and confetti.</summary>
    public static void Fountain(Node parent, Vector2 place)
    {
        var stars = new ParticleStyle
        {
            Shape = ParticleShape.Star, Colors = Gold, Burst = 18, Size = (24, 52), Speed = (700, 1500), Direction = (50, 130),
            Gravity = 1300, Drag = 1, Life = (0.8f, 1.3f), Spin = (-240, 240), Area = new(160, 10), FadeFrom = 0.7f,
        };
        // The confetti keeps the speed, direction, gravity, drag, spin and area of the stars, so
        // both rise as one fountain; a change to those values above changes both.
        Play("RewardFountain", parent, place, stars, stars with
        {
            Shape = ParticleShape.Confetti, Colors = Party, Burst = 36, Size = (16, 28), Life = (1.2f, 1.8f),
        });
    }

    /// <summary>A shell breaks into pieces of its colours.</summary>
    public static void Shatter(Node parent, Vector2 place, params SKColor[] colors) =>
        Play("RewardShatter", parent, place, new ParticleStyle
        {
            Shape = ParticleShape.Confetti, Burst = 26, Size = (34, 70), Speed = (500, 1200), Direction = (10, 170),
            Gravity = 2400, Life = (0.7f, 1.1f), Spin = (-420, 420), Area = new(200, 160), FadeFrom = 0.75f,
        }, colors: colors);

    /// <summary>
    /// Colours go along with each call because the style does not: Shatter can break shells of
    /// different colours under one name, while the other effects pass null and have colours in
    /// their styles.
    /// </summary>
    static void Play(string name, Node parent, Vector2 place, ParticleStyle style, ParticleStyle? second = null, SKColor[]? colors = null)
    {
        var effects = Effects.Instance;
        // Only the first call under a name has its style registered, and later ones are ignored. A
        // style that should vary from call to call would need a name for each variant.
        if (!effects.Has(name)) effects.Add(name, second == null ? [style] : [style, second]);
        effects.Play(name, parent, place, colors: colors);
    }
}
