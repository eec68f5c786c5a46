namespace Velmora.Game.UI;

/// <summary>Shakes what it holds, so that it is noticed: some swings, each weaker than the one before, a pause, and again.</summary>
public class ObjectShaker : Node
{
    Vector2 startPosition;
    float startAngle, time;
    bool isShaking;

    /// <summary>How far it swings.</summary>
    public Vector2 PositionShake { get; init; }

    /// <summary>Degrees.</summary>
    public float AngleShake { get; init; }

    public float CycleTime { get; init; } = 0.2f;

    public int CycleCount { get; init; } = 6;

    /// <summary>All swings are equally strong.</summary>
    public bool FixShake { get; init; }

    /// <summary>False: it swings to one side only.</summary>
    public bool BothDir { get; init; } = true;

    public float ShakeBetweenTime { get; init; }

    public bool Loop { get; init; } = true;

    public bool PlayOnAwake { get; init; }

    public void OnInit()
    {
        OnReset();
        isShaking = true;
        time = 0;
        startPosition = Position;
        startAngle = Rotation;
    }

    /// <summary>Stands still where it stood before.</summary>
    public void OnReset()
    {
        if (!isShaking) return;
        isShaking = false;
        (Position, Rotation) = (startPosition, startAngle);
    }

    protected override void OnEnable()
    {
        if (PlayOnAwake) OnInit();
    }

    protected override void OnUpdate()
    {
        if (!isShaking) return;
        time += Stage.Current.Clock.DeltaTime;
        var cycle = (int)(time / CycleTime + 0.001f);
        if (cycle >= CycleCount)
        {
            Swing(0);
            if (!Loop) isShaking = false;
            else if (time >= CycleTime * CycleCount + ShakeBetweenTime) time = 0;
            return;
        }
        var strength = FixShake ? 1 : 1 - (float)cycle / CycleCount;
        Swing(strength * MathF.Sin((time / CycleTime - cycle) * MathF.PI * (BothDir ? 2 : 1)));
    }

    void Swing(float share)
    {
        Position = startPosition + PositionShake * share;
        Rotation = startAngle + AngleShake * share;
    }
}
