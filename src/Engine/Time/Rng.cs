namespace Velmora.Engine;

/// <summary>Chance. The same seed gives the same run.</summary>
public sealed class Rng(int seed)
{
    Random random = new(seed);

    public Rng() : this(Environment.TickCount) { }

    public void Seed(int value) => random = new Random(value);

    /// <summary>From 0 up to, but not including, the limit.</summary>
    public int Next(int limit) => random.Next(limit);

    /// <summary>The upper limit is not included.</summary>
    public int Next(int from, int limit) => random.Next(from, limit);

    public float Float() => random.NextSingle();

    public float Float(float from, float to) => from + (to - from) * random.NextSingle();

    public bool Chance(double share) => random.NextDouble() < share;

    public T Pick<T>(IReadOnlyList<T> list) => list[random.Next(list.Count)];

    public void Shuffle<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var other = random.Next(i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
