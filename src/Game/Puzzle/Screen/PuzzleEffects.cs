/*
 * Keeps the puzzle's particle recipes by name and starts them through the shared Effects engine.
 * Play hands a recipe to the engine when its name is first wanted, then has the engine run it at a
 * place within a parent node. Burst takes the same path for a tile, with the colours of its
 * picture. TileBurst is made of three styles, the others of one.
 */
namespace Velmora.Game.Puzzle;

/// <summary>The sparks, splinters and confetti of the puzzle.</summary>
public static class PuzzleEffects
{
    /// <summary>
    /// Must stand above Styles: static fields are set in the order of the text, and Ribbon would
    /// otherwise take a null.
    /// </summary>
    static readonly SKColor[] Party = [.. Palette.Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FFFFFF")];

    static readonly Dictionary<string, ParticleStyle[]> Styles = new()
    {
        ["TileBurst"] =
        [
            new()
            {
                // Neither the sparks nor the dots name colours here, as Burst brings those of the
                // tile; the ring has a white of its own.
                Shape = ParticleShape.Spark, Burst = 10, Size = (24, 50), Speed = (260, 680), Gravity = 500, Drag = 2, Life = (0.35f, 0.5f),
                Spin = (-180, 180),
            },
            new()
            {
                Shape = ParticleShape.Dot, Burst = 6, Size = (14, 30), Speed = (200, 560), Gravity = 500, Drag = 2, Life = (0.3f, 0.45f),
            },
            new()
            {
                Shape = ParticleShape.Ring, Burst = 1, Size = (60, 60), EndSize = 2.6f, Speed = (0, 0), Life = (0.2f, 0.2f),
                FadeFrom = 0.2f, Colors = [SKColors.White.WithAlpha(200)],
            },
        ],
        ["IceBreak"] =
        [
            new()
            {
                Shape = ParticleShape.Spark, Burst = 14, Size = (14, 34), Speed = (200, 460), Gravity = 900, Life = (0.35f, 0.6f),
                Spin = (-300, 300), Colors = [.. Palette.Colors("E6FBFF 6CCBF5 FFFFFF")],
            },
        ],
        ["GoldBreak"] =
        [
            new()
            {
                Shape = ParticleShape.Spark, Burst = 9, Size = (12, 26), Speed = (140, 360), Gravity = 900, Life = (0.35f, 0.55f),
                Spin = (-240, 240), Colors = [.. Palette.Colors("FFF7B0 FFC23E E48A10")],
            },
        ],
        ["GlueDrops"] =
        [
            new()
            {
                Shape = ParticleShape.Dot, Burst = 10, Size = (10, 24), Speed = (120, 380), Gravity = 1100, Life = (0.35f, 0.6f),
                Colors = [.. Palette.Colors("D6FF7A 7BDD4E 3DB14B")],
            },
        ],
        ["SlotSpark"] =
        [
            new()
            {
                Shape = ParticleShape.Star, Burst = 16, Size = (16, 40), Speed = (140, 420), Drag = 2, Life = (0.5f, 0.8f),
                Spin = (-120, 120), Colors = [.. Palette.Colors("FFF7B0 FFD23E FFFFFF")],
            },
        ],
        ["Thumb"] =
        [
            new()
            {
                // Directions from 30 to 150 make a fan of 120 degrees centred on 90.
                Shape = ParticleShape.Star, Burst = 7, Size = (18, 30), Speed = (120, 300), Direction = (30, 150), Gravity = 300,
                Life = (0.5f, 0.7f), Colors = [.. Palette.Colors("FFF7B0 FFD23E")],
            },
        ],
        ["Ribbon"] =
        [
            new()
            {
                // A rate of 70 for 0.8 seconds gives about 56 pieces in a stream, not one burst.
                // The last may live 2.1 seconds, so all is over some 2.9 seconds after the start.
                Shape = ParticleShape.Confetti, Rate = 70, Seconds = 0.8f, Area = new(1000, 10), Size = (14, 26), Speed = (60, 220),
                Direction = (250, 290), Gravity = 260, Drag = 0.8f, Life = (1.4f, 2.1f), Spin = (-320, 320), EndSize = 0.8f,
                FadeFrom = 0.75f, Colors = Party,
            },
        ],
    };

    public static void Play(string name, Node parent, Vector2 place, SKColor[]? colors = null)
    {
        var effects = Effects.Instance;
        // The engine is asked first, so a recipe is not added twice, and one it already has under
        // that name stays in use. A name without a recipe here still goes on to the engine.
        if (!effects.Has(name) && Styles.TryGetValue(name, out var style)) effects.Add(name, style);
        effects.Play(name, parent, place, colors: colors);
    }

    /// <summary>A tile bursts in the colours of its picture.</summary>
    public static void Burst(Node parent, Vector2 place, SKColor[] colors) => Play("TileBurst", parent, place, colors);
}
