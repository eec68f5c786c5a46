namespace Velmora.Game.Frame;

/// <summary>A map of maps, read by a pair of keys.</summary>
public sealed class MultiKeyDictionary<K1, K2, V> : Dictionary<K1, Dictionary<K2, V>> where K1 : notnull where K2 : notnull
{
    /// <summary>The default value when only the second key is missing.</summary>
    public V? this[K1 key1, K2 key2] => this[key1].GetValueOrDefault(key2);

    public bool IsContain(K1 key1, K2 key2, out V? value)
    {
        value = default;
        return TryGetValue(key1, out var inner) && inner.TryGetValue(key2, out value);
    }

    /// <summary>The map of the first key must be there already.</summary>
    public void Add(K1 key1, K2 key2, V value) => this[key1].Add(key2, value);
}
