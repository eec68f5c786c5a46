namespace Velmora.Engine;

/// <summary>
/// A figure of a few named parts that plays named motions. The parts are its descendants, found by name;
/// something that has to follow a part becomes its child.
/// </summary>
public class Puppet : Node
{
    readonly Dictionary<string, Motion> motions = [];
    readonly Dictionary<string, PartAtRest?> parts = [];
    Motion? playing;
    Action? completed;
    float time;
    bool isLooping;

    public Puppet() => KeepsSides = true;

    public IReadOnlyDictionary<string, Motion> Motions
    {
        get => motions;
        init
        {
            foreach (var (name, motion) in value) motions[name] = motion;
        }
    }

    /// <summary>1 is the motion's own pace, 0 freezes it.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The motion that plays or played last.</summary>
    public string Current { get; private set; } = "";

    public bool IsPlaying => playing != null;

    /// <summary>Hears the events inside a motion.</summary>
    public Action<string>? Heard { get; set; }

    public float LengthOf(string motion) => motions.TryGetValue(motion, out var known) ? known.Seconds : 0;

    /// <summary>A motion that doesn't exist completes at once, so that nobody waits for it.</summary>
    public void Play(string motion, bool loop = false, Action? onComplete = null)
    {
        Current = motion;
        playing = motions.GetValueOrDefault(motion);
        completed = onComplete;
        time = 0;
        isLooping = loop;
        if (playing == null)
        {
            Stage.Current.ReportMissing($"motion of {Name}", motion);
            completed = null;
            onComplete?.Invoke();
            return;
        }
        playing.Apply(this, 0);
        playing.Report(-1, 0, Heard);
    }

    /// <summary>Shows one moment of a motion and stays there.</summary>
    public void Show(string motion, float at)
    {
        Current = motion;
        (playing, completed) = (null, null);
        if (motions.TryGetValue(motion, out var known)) known.Apply(this, MathF.Min(at, known.Seconds));
    }

    public void ShowEnd(string motion) => Show(motion, float.MaxValue);

    public void Stop() => (playing, completed) = (null, null);

    /// <summary>Colours every part.</summary>
    public void TintAll(SKColor color)
    {
        foreach (var part in Descendants().OfType<Painted>()) part.Tint = color;
    }

    internal PartAtRest? RestOf(string part)
    {
        if (parts.TryGetValue(part, out var known)) return known;
        var node = part == "" ? Children.FirstOrDefault() : Find(part);
        return parts[part] = node == null ? null : new(node, node.Position, node.ScaleXY, node.Rotation);
    }

    protected override void OnUpdate()
    {
        if (playing is not { } motion || Speed == 0) return;
        var before = time;
        time += Stage.Current.Clock.DeltaTime * Speed;
        motion.Apply(this, MathF.Min(time, motion.Seconds));
        motion.Report(before, time, Heard);
        if (time < motion.Seconds || playing != motion) return;
        if (isLooping)
        {
            time %= MathF.Max(motion.Seconds, 0.001f);
            return;
        }
        playing = null;
        var action = completed;
        completed = null;
        action?.Invoke();
    }
}
