namespace Velmora.Engine;

public enum ParticleShape { Dot, Spark, Confetti, Star, Ring, Leaf, Flake }

/// <summary>How the particles of an effect look, fly and end. Ranges are drawn evenly.</summary>
public sealed record ParticleStyle
{
    public ParticleShape Shape { get; init; }

    public SKColor[] Colors { get; init; } = [SKColors.White];

    /// <summary>All at once, when the effect starts.</summary>
    public int Burst { get; init; }

    /// <summary>So many a second, while it plays.</summary>
    public float Rate { get; init; }

    /// <summary>How long it goes on making new ones; 0: only the burst.</summary>
    public float Seconds { get; init; }

    public (float From, float To) Life { get; init; } = (0.4f, 0.6f);

    public (float From, float To) Size { get; init; } = (10, 30);

    /// <summary>Canvas units a second.</summary>
    public (float From, float To) Speed { get; init; } = (200, 500);

    /// <summary>Degrees, counter-clockwise from the right.</summary>
    public (float From, float To) Direction { get; init; } = (0, 360);

    /// <summary>Degrees a second.</summary>
    public (float From, float To) Spin { get; init; }

    /// <summary>How fast they fall, faster and faster.</summary>
    public float Gravity { get; init; }

    /// <summary>The share of speed they lose in a second.</summary>
    public float Drag { get; init; }

    /// <summary>Where they begin, around the effect's place.</summary>
    public Vector2 Area { get; init; }

    /// <summary>The size at the end, as a share of that at the start.</summary>
    public float EndSize { get; init; } = 0.3f;

    /// <summary>The share of their life after which they fade.</summary>
    public float FadeFrom { get; init; } = 0.5f;
}
