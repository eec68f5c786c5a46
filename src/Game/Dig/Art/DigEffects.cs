/*
 * Supplies the moving effects of the dig: particle styles with a helper that plays them, a
 * flickering torch flame, and two puppets for the strike and the breaking slab. Particle effects
 * are created for one play and destroy themselves. The puppets are kept instead: PlayAt switches
 * one on at a place on the canvas, and the end of its motion switches it off, ready for the next
 * use.
 */
namespace Velmora.Game.Dig;

/// <summary>Dust, sparks and the light of a find.</summary>
static class DigEffects
{
    static readonly SKColor[] Dusty = Palette.Colors("E8D5B0 C9B08A A88E6C");

    public static readonly ParticleStyle Dust = new()
    {
        Shape = ParticleShape.Dot, Colors = Dusty, Burst = 9, Life = (0.35f, 0.65f), Size = (26, 54), Speed = (90, 260),
        Direction = (0, 360), Drag = 0.9f, Area = new(50, 50), EndSize = 1.5f, FadeFrom = 0.1f,
    };

    /// <summary>Trickles from the arch while a door moves.</summary>
    public static readonly ParticleStyle Trickle = new()
    {
        Shape = ParticleShape.Dot, Colors = Dusty, Burst = 12, Rate = 26, Seconds = 2.4f, Life = (0.7f, 1.1f), Size = (7, 22),
        Speed = (20, 120), Direction = (255, 285), Gravity = 760, Area = new(460, 70), EndSize = 0.7f, FadeFrom = 0.6f,
    };

    public static readonly ParticleStyle Glint = new()
    {
        Shape = ParticleShape.Spark, Colors = [SKColors.White, Palette.LampLight], Burst = 9, Life = (0.4f, 0.8f), Size = (30, 64),
        Speed = (120, 340), Direction = (0, 360), Drag = 0.9f, EndSize = 0.2f, FadeFrom = 0.5f,
    };

    /// <summary>
    /// A single particle without speed, and with equal ends to its ranges of life and size, so it
    /// looks the same at each play.
    /// </summary>
    public static readonly ParticleStyle Ring = new()
    {
        Shape = ParticleShape.Ring, Colors = [Palette.LampLight], Burst = 1, Life = (0.4f, 0.4f), Size = (80, 80), Speed = (0, 0),
        EndSize = 3.4f, FadeFrom = 0.2f,
    };

    /// <summary>
    /// Adds one new effect that plays the given styles together, at a place relative to the parent.
    /// The caller needs to keep nothing, as the effect destroys itself when it ends.
    /// </summary>
    public static void Play(Node parent, Vector2 place, params ParticleStyle[] styles)
    {
        var effect = parent.Add(new ParticleEffect(styles) { Position = place });
        effect.Ended = effect.Destroy;
    }
}

/// <summary>A torch's flame; it flickers.</summary>
sealed class TorchFlame : Sprite
{
    float time;

    public TorchFlame(int side) : base("Dig[Flame]")
    {
        (Pivot, Position, FlipX) = (Anchors.Bottom, new(side * TempleArt.TorchX, -TempleArt.TorchY + 2), side < 0);
        // Gives the two sides different starting times, 0 for a side of -1 and 2 for a side of 1,
        // so the flames don't flicker in step.
        time = side + 1;
    }

    protected override void OnUpdate()
    {
        time += Stage.Current.Clock.DeltaTime;
        // Width stays within 0.95 to 1.05 and height within 0.87 to 1.13. The pivot at the bottom
        // keeps the foot in place while the tip moves, and the differing rates hide the rhythm.
        ScaleXY = new(1 + 0.05f * MathF.Sin(time * 11), 1 + 0.09f * MathF.Sin(time * 7) + 0.04f * MathF.Sin(time * 17));
        Rotation = 4 * MathF.Sin(time * 5);
    }
}

/// <summary>Something that plays once over a square, and is used again.</summary>
abstract class SquareEffect : Puppet
{
    /// <summary>
    /// True from PlayAt until the motion completes; an owner can look here for an effect that is
    /// free.
    /// </summary>
    public bool IsUsing => Active;

    protected void PlayAt(Vector2 canvasPlace, string motion)
    {
        (Active, CanvasPosition) = (true, canvasPlace);
        Play(motion, onComplete: () => Active = false);
    }
}

/// <summary>The pickaxe winds up, and comes down on its origin.</summary>
sealed class Pickaxe : SquareEffect
{
    /// <summary>
    /// Seconds from the start until the tool is down. The keys below use the same constant, so code
    /// that waits this long for the hit stays in step with the picture.
    /// </summary>
    public const float HitsAfter = 0.267f;

    public Pickaxe()
    {
        Add(new Sprite(DigPainters.Pickaxe, 210, 210) { Name = "Tool", Pivot = new(0.88f, 0.12f), Position = new(178, 30) });
        // The turn goes back to -52, strikes through to 36 at the hit, then rebounds and settles
        // while the tool fades.
        Motions = new Dictionary<string, Motion>
        {
            ["chuizi"] = new Motion(0.56f)
                .Turn("Tool", (0, -10), (0.17f, -52), (HitsAfter, 36), (0.34f, 24), (0.56f, 28))
                .MoveY("Tool", (0, 0), (0.17f, 44), (HitsAfter, -10), (0.36f, 6))
                .Fade("Tool", (0, 0.3f), (0.06f, 1), (0.42f, 1), (0.56f, 0)),
        };
    }

    public void ShowPickaxeAnim(Vector2 canvasPlace) => PlayAt(canvasPlace, "chuizi");
}

/// <summary>A slab flies apart.</summary>
sealed class Effect_GridBroken : SquareEffect
{
    const int Shards = 6;
    const float Seconds = 0.6f;

    public Effect_GridBroken()
    {
        var motion = new Motion(Seconds);
        for (var i = 0; i < Shards; i++)
        {
            // Spreads the shards evenly about the middle, with aside running from -2.5 to 2.5, and
            // repeats the sizes 38, 51 and 64. Shard 0 thus drifts to -145 and turns by 275, while
            // shard 5 mirrors it.
            var (name, aside, size) = ($"Shard{i}", i - (Shards - 1) / 2f, 38 + i * 7 % 3 * 13);
            Add(new Sprite("Dig[Shard]", size, size) { Name = name, Position = new(aside * 16, i % 2 * 50 - 25), Rotation = i * 70 });
            // The last height key lies 0.15 seconds beyond the motion's length, so a shard is
            // still falling when its fade reaches 0.
            motion.MoveX(name, (0, 0), (0.15f, aside * 30), (Seconds, aside * 58))
                .MoveY(name, (0, 0), (0.17f, 60 + i * 5 % 4 * 24), (Seconds + 0.15f, -190))
                .Turn(name, (0, 0), (Seconds, aside * -110))
                .Fade(name, (0, 1), (0.42f, 1), (Seconds, 0));
        }
        Motions = new Dictionary<string, Motion> { ["breakStone"] = motion };
    }

    public void Show(Vector2 canvasPlace, SKColor stone)
    {
        // Done at each show, because the effect is reused for slabs of other colours.
        TintAll(stone);
        PlayAt(canvasPlace, "breakStone");
    }
}
