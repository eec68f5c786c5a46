namespace Velmora.Engine;

/// <summary>A short timeline over a puppet's parts: what turns, grows, moves and fades when, and what is called on the way.</summary>
public sealed class Motion(float seconds)
{
    readonly List<Track> tracks = [];
    readonly List<(float Time, string Name)> events = [];

    public float Seconds { get; } = seconds;

    /// <summary>Degrees, added to how the part was built.</summary>
    public Motion Turn(string part, params (float Time, float Degrees)[] keys) =>
        Add(part, keys, (node, rest, value) => node.Rotation = rest.Rotation + value);

    /// <summary>Times the size it was built with.</summary>
    public Motion Grow(string part, params (float Time, float Factor)[] keys) =>
        Add(part, keys, (node, rest, value) => node.ScaleXY = rest.Scale * value);

    /// <summary>Wider and flatter, or taller and thinner: the area stays.</summary>
    public Motion Squash(string part, params (float Time, float Width)[] keys) =>
        Add(part, keys, (node, rest, value) => node.ScaleXY = rest.Scale * new Vector2(value, 1 / value));

    public Motion MoveX(string part, params (float Time, float X)[] keys) =>
        Add(part, keys, (node, rest, value) => node.X = rest.Position.X + value);

    public Motion MoveY(string part, params (float Time, float Y)[] keys) =>
        Add(part, keys, (node, rest, value) => node.Y = rest.Position.Y + value);

    public Motion Fade(string part, params (float Time, float Alpha)[] keys) => Add(part, keys, (node, _, value) => node.Alpha = value);

    /// <summary>Reported to the puppet's owner when the timeline passes it.</summary>
    public Motion Event(float time, string name)
    {
        events.Add((time, name));
        return this;
    }

    internal void Apply(Puppet puppet, float time)
    {
        foreach (var track in tracks)
        {
            if (puppet.RestOf(track.Part) is { } rest) track.Set(rest.Node, rest, track.At(time));
        }
    }

    /// <summary>The events after one moment, up to and including another.</summary>
    internal void Report(float after, float until, Action<string>? heard)
    {
        if (heard == null) return;
        foreach (var (time, name) in events)
        {
            if (time > after && time <= until) heard(name);
        }
    }

    Motion Add(string part, (float, float)[] keys, Action<Node, PartAtRest, float> set)
    {
        tracks.Add(new(part, keys, set));
        return this;
    }

    sealed record Track(string Part, (float Time, float Value)[] Keys, Action<Node, PartAtRest, float> Set)
    {
        /// <summary>Soft at every key, as things with weight move.</summary>
        public float At(float time)
        {
            if (time <= Keys[0].Time) return Keys[0].Value;
            for (var i = 1; i < Keys.Length; i++)
            {
                if (time >= Keys[i].Time) continue;
                var share = (time - Keys[i - 1].Time) / (Keys[i].Time - Keys[i - 1].Time);
                return Keys[i - 1].Value + (Keys[i].Value - Keys[i - 1].Value) * Ease.InOutSine.At(share);
            }
            return Keys[^1].Value;
        }
    }
}

/// <summary>A part as it was built, to which movements are added.</summary>
sealed record PartAtRest(Node Node, Vector2 Position, Vector2 Scale, float Rotation);
