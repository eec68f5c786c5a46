/*
 * Builds the particle effects of the kitchens from fixed styles. Air hands back a node that the
 * caller adds to its scene and that goes on emitting, while Merge, Vanish and Fill are single
 * bursts that need no cleaning up by the caller. Merge and Vanish go through Play, which registers
 * a style with the shared Effects under a name; Fill and the second half of Merge lean on
 * RewardEffects.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Kitchen;

/// <summary>Steam, leaves and sparks.</summary>
static class KitchenEffects
{
    static readonly ParticleStyle Steam = new()
    {
        Shape = ParticleShape.Dot, Colors = [White.WithAlpha(80)], Rate = 4, Seconds = float.MaxValue, Area = new(980, 10),
        Size = (10, 18), EndSize = 5, Speed = (40, 80), Direction = (80, 100), Life = (1.6f, 2.4f), FadeFrom = 0.2f,
    };

    static readonly ParticleStyle Leaves = new()
    {
        Shape = ParticleShape.Leaf, Colors = Colors("E2482E FFB224 FF7F3E"), Rate = 2.5f, Seconds = float.MaxValue, Area = new(1080, 10),
        Size = (26, 42), EndSize = 1, Speed = (90, 150), Direction = (245, 285), Spin = (-90, 90), Life = (4, 5.5f), FadeFrom = 0.8f,
    };

    /// <summary>
    /// Equal bounds leave nothing to chance: one ring, 70 wide, standing still for 0.35 seconds.
    /// </summary>
    static readonly ParticleStyle Ring = new()
    {
        Shape = ParticleShape.Ring, Colors = [White], Burst = 1, Size = (70, 70), EndSize = 4, Speed = (0, 0), Life = (0.35f, 0.35f),
        FadeFrom = 0.2f,
    };

    static readonly ParticleStyle Puff = new()
    {
        Shape = ParticleShape.Dot, Colors = Colors("FFFFFF E8E2F0"), Burst = 7, Size = (26, 46), Speed = (120, 260), Drag = 3,
        Life = (0.3f, 0.5f),
    };

    /// <summary>Steam rises from the diner's counter; leaves fall through the orchard.</summary>
    public static Node Air(KitchenKind kind, float counterY) =>
        kind.IsHarvest ? new ParticleEffect(Leaves) { Anchor = Anchors.Top, Y = 30 } : new ParticleEffect(Steam) { Y = counterY };

    /// <summary>Three plates clap together, or a dish lands.</summary>
    public static void Merge(Node parent, Vector2 place)
    {
        Play("KitchenMergeEffect", Ring, parent, place);
        RewardEffects.Pop(parent, place);
    }

    /// <summary>A tile goes that nobody wanted.</summary>
    public static void Vanish(Node parent, Vector2 place) => Play("KitchenVanishEffect", Puff, parent, place);

    /// <summary>A bar has filled: sparks run along it.</summary>
    public static void Fill(Node bar)
    {
        bar.PunchScale(0.08f, 0.3f, swings: 1);
        for (var i = -2; i <= 2; i++)
        {
            // Five spots a fifth of the width apart around the middle: a bar 190 wide gets them at
            // -76, -38, 0, 38 and 76.
            var place = new Vector2(bar.Width / 5 * i, 0);
            // i + 2 runs from 0 to 4, so the sparks start at 0, 0.06 and so on up to 0.24 seconds,
            // from left to right.
            Tween.Delay(0.06f * (i + 2), () => RewardEffects.Hit(bar, place), bar);
        }
    }

    static void Play(string name, ParticleStyle style, Node parent, Vector2 place)
    {
        // The style is read only when the name is new, so each style needs a name of its own.
        if (!Effects.Instance.Has(name)) Effects.Instance.Add(name, style);
        Effects.Instance.Play(name, parent, place);
    }
}
