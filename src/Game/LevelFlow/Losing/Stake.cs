namespace Velmora.Game.LevelFlow;

/// <summary>Something that giving up takes away or leaves unwon, as it stands among others on one page.</summary>
/// <param name="Picture">It has about <see cref="Side"/> by <see cref="Side"/>, around its middle.</param>
/// <param name="Name">The term of what it is, or of the feature that it belongs to: one or two words.</param>
/// <param name="Amount">How much of it, if that can be counted.</param>
public sealed record Stake(Node Picture, string Name, string Amount = "")
{
    public const float Side = 200;

    public Stake(string picture, string name, string amount = "")
        : this(new Sprite(picture, Side, Side), name, amount) { }

    /// <summary>The player doesn't have it yet: the level would have brought it.</summary>
    public bool IsMissedOnly { get; private init; }

    /// <summary>Nothing is at stake where the next try brings just as much.</summary>
    public static IEnumerable<Stake> Missed(int count, string picture, string name) =>
        count > 0 ? [new(picture, name, $"x{count}") { IsMissedOnly = true }] : [];
}
