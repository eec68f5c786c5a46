/*
 * Plays the mine's particle effects at places relative to a parent node. Smoke and Chips go
 * through Play, which registers a style with Effects under a name and then plays it by that name.
 * Fireworks and Rumble add ParticleEffect nodes to the parent directly, and Rumble varies the same
 * Dust and Stones styles for a longer run.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Chips, dust and fireworks. Places are the parent's own.</summary>
static class MineEffects
{
    static readonly ParticleStyle Dust = new()
    {
        Shape = ParticleShape.Dot, Colors = [Hex("FFF1D6", 200), Hex("E6C79A", 200)], Burst = 7, Size = (50, 84), EndSize = 1.6f,
        Speed = (80, 240), Drag = 3, Life = (0.4f, 0.75f), FadeFrom = 0.2f, Area = new(70),
    };

    /// <summary>
    /// Has no colours of its own: Chips and Rumble supply those of the stratum being dug.
    /// </summary>
    static readonly ParticleStyle Stones = new()
    {
        Shape = ParticleShape.Confetti, Burst = 12, Size = (20, 40), Speed = (350, 700), Direction = (30, 150), Gravity = 2200,
        Life = (0.45f, 0.7f), Spin = (-400, 400), FadeFrom = 0.75f,
    };

    static readonly ParticleStyle Sparks = new()
    {
        Shape = ParticleShape.Star, Colors = Colors("FFD23E 5BE38A 5CC4FF FF6B7E FFFFFF"), Burst = 26, Size = (30, 60), Speed = (300, 800),
        Drag = 2, Gravity = 400, Life = (0.9f, 1.5f), Spin = (-200, 200),
    };

    public static void Smoke(Node parent, Vector2 place) => Play("Tile_Mining_Smkoe", Dust, parent, place);

    /// <summary>
    /// The colours go along with each play, since the registered style is shared by all strata.
    /// </summary>
    public static void Chips(Node parent, Vector2 place, Stratum stratum) =>
        Play("FX_Boxbreak_DigTreasure", Stones, parent, place, stratum.Clod);

    public static void Fireworks(Node parent)
    {
        foreach (var place in (Vector2[])[new(-320, 380), new(330, 330), new(0, -260)])
            parent.Add(new ParticleEffect(Sparks) { Position = place });
    }

    /// <summary>Dust wells up from the floor and stones fall from the beam, for as long as the mine moves.</summary>
    public static void Rumble(Node parent, Vector2 size, float seconds, Stratum stratum)
    {
        // A flat strip, 60 narrower than the mine, along which both effects are spread.
        var along = new Vector2(size.X - 60, 20);
        Last(-size.Y / 2, Dust with
        {
            Rate = 36, Size = (80, 130), Speed = (200, 520), Direction = (70, 110), Drag = 1.5f, Life = (0.6f, 1),
        });
        Last(size.Y / 2, Stones with { Rate = 24, Colors = stratum.Clod, Speed = (0, 200), Direction = (250, 290), Life = (0.7f, 1) });

        // Runs one effect for the given seconds at height y, and has it destroy itself when it
        // ends, so repeated rumbles don't pile up nodes under the parent.
        void Last(float y, ParticleStyle style)
        {
            var effect = parent.Add(new ParticleEffect(style with { Seconds = seconds, Area = along }) { Y = y });
            effect.Ended = effect.Destroy;
        }
    }

    static void Play(string name, ParticleStyle style, Node parent, Vector2 place, SKColor[]? colors = null)
    {
        // The style counts only while the name is still unknown; if Effects already has an effect
        // under it, that one plays.
        if (!Effects.Instance.Has(name)) Effects.Instance.Add(name, style);
        Effects.Instance.Play(name, parent, place, colors: colors);
    }
}
