/*
 * Provides the particle effects of the merge board in three ways. Play looks up a named style and
 * hands it to the shared Effects, Flutter moves a few sprites by tweens, and Fountain returns a
 * new effect in a theme's shape and colours for the caller to place. Scatter and Ring make the
 * base styles, which the table adjusts for each name.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The sparkles, splinters and leaves of the merge board.</summary>
static class MergeEffects
{
    /// <summary>
    /// Has to stay above Styles: static fields are initialised in the order of the text, and the
    /// table below would otherwise pick up null.
    /// </summary>
    static readonly SKColor[] Gold = Colors("FFF7B0 FFD23E FFFFFF");

    /// <summary>
    /// An entry may hold several styles that are played together, such as stars with a ring.
    /// FX_Boxbreak and FX_Petals set no colours here, and a caller of Play can pass some.
    /// </summary>
    static readonly Dictionary<string, ParticleStyle[]> Styles = new()
    {
        ["FX_ItemGenerate"] = [Scatter(ParticleShape.Spark, 7, 260) with { Colors = Gold }],
        ["PropMergeEffect"] = [Scatter(ParticleShape.Star, 10, 520) with { Colors = Gold }, Ring(Hex("FFD23E"))],
        ["FX_Boxbreak"] = [Scatter(ParticleShape.Confetti, 18, 560) with { Gravity = 1100, Drag = 1 }],
        ["FX_Petals"] = [Scatter(ParticleShape.Leaf, 14, 760) with { Size = (26, 48), Gravity = 500, Life = (0.6f, 1) }],
        ["FX_BubbleBreak"] = [Scatter(ParticleShape.Dot, 12, 420) with { Colors = Colors("BFF0FF 7FC8FF FFFFFF") }, Ring(Hex("9FDCFF"))],
    };

    public static void Play(string name, Node parent, Vector2 canvasPlace, SKColor[]? colors = null)
    {
        var effects = Effects.Instance;
        // A style is registered the first time its name is played. A name known neither to Effects
        // nor to the table throws here.
        if (!effects.Has(name)) effects.Add(name, Styles[name]);
        effects.Play(name, parent, parent.FromCanvas(canvasPlace), colors: colors);
    }

    /// <summary>A few of a picture flap up and away from a place of the parent.</summary>
    public static void Flutter(string picture, Node parent, Vector2 place)
    {
        const float seconds = 1.1f;
        // Five fliers fan out evenly: the middle one rises 380, its neighbours 290 at 120 to the
        // side, and the outer ones 200 at 240 to the side.
        for (var i = -2; i <= 2; i++)
        {
            var flier = parent.Add(new Sprite(picture, 84, 84) { Position = place, Rotation = -i * 14 });
            var goal = place + new Vector2(i * 120, 380 - Math.Abs(i) * 90);
            // Squeezing the width back and forth looks like beating wings. The loop has no end of
            // its own and stops only when the flier is destroyed.
            flier.ScaleTo(new Vector2(0.6f, 1), 0.09f).SetLoops(-1, yoyo: true);
            flier.CurveTo(goal, seconds, place + new Vector2(i * 130, 30));
            // Fade and flight both take 1.1 seconds, so the flier is removed as it arrives.
            // InQuart keeps it visible for long: halfway through it has lost only about 6 percent.
            flier.FadeTo(0, seconds).SetEase(Ease.InQuart).OnComplete(flier.Destroy);
        }
    }

    /// <summary>Bursts out behind a new thing, and then keeps drifting.</summary>
    public static ParticleEffect Fountain(MergeLook look) => new(new ParticleStyle
    {
        Shape = look.ConfettiShape, Colors = look.Confetti, Burst = 40, Rate = 12, Seconds = 60, Size = (36, 72), Speed = (500, 1500),
        Drag = 1.3f, Gravity = 240, Life = (1.4f, 2.4f), Spin = (-200, 200), EndSize = 0.8f, FadeFrom = 0.7f,
    });

    /// <summary>
    /// The speed given is the upper limit and half of it the lower, so 260 spreads the particles
    /// between 130 and 260.
    /// </summary>
    static ParticleStyle Scatter(ParticleShape shape, int count, float speed) => new()
    {
        Shape = shape, Burst = count, Size = (18, 40), Speed = (speed / 2, speed), Drag = 2.5f, Life = (0.4f, 0.7f), Spin = (-200, 200),
    };

    /// <summary>
    /// A single particle without speed, which stays where it starts and changes only in size and
    /// opacity.
    /// </summary>
    static ParticleStyle Ring(SKColor color) => new()
    {
        Shape = ParticleShape.Ring, Burst = 1, Size = (90, 90), EndSize = 3, Speed = (0, 0), Life = (0.3f, 0.3f), FadeFrom = 0.2f,
        Colors = [color],
    };
}
