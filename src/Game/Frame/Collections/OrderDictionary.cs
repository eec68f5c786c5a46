namespace Velmora.Game.Frame;

/// <summary>A small map that remembers in which order its keys came.</summary>
public sealed class OrderDictionary<K, V> where K : notnull
{
    /// <summary>Oldest first.</summary>
    public List<K> Keys { get; }

    public Dictionary<K, V> Values { get; }

    public OrderDictionary() : this(null) { }

    /// <param name="values">Taken as it is, not copied.</param>
    public OrderDictionary(Dictionary<K, V>? values)
    {
        Values = values ?? [];
        Keys = [.. Values.Keys];
    }

    /// <summary>Writing a key that is there keeps its place.</summary>
    public V this[K key]
    {
        get => Values[key];
        set
        {
            if (!ContainsKey(key)) Keys.Add(key);
            Values[key] = value;
        }
    }

    public bool ContainsKey(K key) => Values.ContainsKey(key);

    public void Add(K key, V value)
    {
        if (ContainsKey(key)) throw new ArgumentException($"OrderDictionary Contain Key:{key}");
        this[key] = value;
    }

    public void Remove(K key)
    {
        if (Values.Remove(key)) Keys.Remove(key);
    }

    public void Clear()
    {
        Keys.Clear();
        Values.Clear();
    }

    public Dictionary<K, V> ToDictionary() => Keys.ToDictionary(key => key, key => Values[key]);

    /// <summary>The key that came last, of those still here.</summary>
    public K? GetLastKey() => Keys.Count > 0 ? Keys[^1] : default;

    public V? GetLastValue() => Keys.Count > 0 ? Values[Keys[^1]] : default;
}
