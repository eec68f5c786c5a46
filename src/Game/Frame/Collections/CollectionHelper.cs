using System.Globalization;

namespace Velmora.Game.Frame;

/// <summary>Safe reads, set-or-add writes and counters over lists, queues and maps.</summary>
public static class CollectionHelper
{
    /// <summary>Empties the list and gives it so many default elements.</summary>
    public static List<T?> Initialize<T>(List<T?> list, int maxSlot)
    {
        list.Clear();
        for (var i = 0; i < maxSlot; i++) list.Add(default);
        return list;
    }

    /// <summary>The element, or the default value outside the list.</summary>
    public static T? Get<T>(IReadOnlyList<T>? list, int index) => list != null && index >= 0 && index < list.Count ? list[index] : default;

    public static bool Has<T>(List<T> list, Predicate<T> predicate) => list.Exists(predicate);

    /// <summary>Puts the data in place of the first element that fits, or at the end.</summary>
    public static List<T> Merge<T>(List<T> list, T data, Predicate<T> predicate)
    {
        var index = list.FindIndex(predicate);
        if (index < 0) list.Add(data);
        else list[index] = data;
        return list;
    }

    public static void Renew<T>(List<T> list, T item)
    {
        if (!list.Contains(item)) list.Add(item);
    }

    /// <summary>Uses the list as slots: it grows to reach the index; a unique value leaves its old slot.</summary>
    public static void Set<T>(List<T> list, int index, T value, T defaultValue, bool isUnique)
    {
        if (isUnique && list.IndexOf(value) is >= 0 and var old) list[old] = defaultValue;
        if (index < 0) return;
        while (list.Count <= index) list.Add(defaultValue);
        list[index] = value;
    }

    /// <summary>The part of the range that lies in the list.</summary>
    public static List<T> TryGetRange<T>(List<T> list, int index, int count)
    {
        var start = Math.Min(index, list.Count);
        return list.GetRange(start, Math.Min(count, list.Count - start));
    }

    /// <summary>The elements that are there, in a list of their own.</summary>
    public static List<T> Filter<T>(List<T?> list) where T : class
    {
        lock (list) return [.. list.OfType<T>()];
    }

    /// <summary>Takes the elements out of the list.</summary>
    public static List<T> Load<T>(List<T?> list) where T : class
    {
        lock (list)
        {
            List<T> taken = [.. list.OfType<T>()];
            list.Clear();
            return taken;
        }
    }

    /// <summary>The oldest item leaves a full queue.</summary>
    public static void Enqueue<T>(Queue<T> queue, T item, int maxSize)
    {
        queue.Enqueue(item);
        if (queue.Count > maxSize) queue.Dequeue();
    }

    public static V Get<K, V>(Dictionary<K, V> map, K key, V defaultValue) where K : notnull =>
        map.TryGetValue(key, out var value) ? value : defaultValue;

    public static bool GetBool<K, V>(Dictionary<K, V> map, K key) where K : notnull =>
        Convert.ToBoolean(map.GetValueOrDefault(key), CultureInfo.InvariantCulture);

    public static int GetInt<K, V>(Dictionary<K, V> map, K key) where K : notnull =>
        Convert.ToInt32(map.GetValueOrDefault(key), CultureInfo.InvariantCulture);

    public static double GetDouble<K, V>(Dictionary<K, V> map, K key) where K : notnull =>
        Convert.ToDouble(map.GetValueOrDefault(key), CultureInfo.InvariantCulture);

    public static void Set<K, V>(Dictionary<K, V> map, K key, V value) where K : notnull => map[key] = value;

    public static void Renew<K, V>(Dictionary<K, V> map, K key, V value) where K : notnull => map[key] = value;

    public static void TryRemove<K, V>(Dictionary<K, V> map, K key) where K : notnull => map.Remove(key);

    /// <summary>Fails on the first key that both hold.</summary>
    public static void Combine<K, V>(Dictionary<K, V> map, Dictionary<K, V> newMap) where K : notnull
    {
        foreach (var (key, value) in newMap) map.Add(key, value);
    }

    public static void Increase<K>(Dictionary<K, int> map, K key, int value) where K : notnull =>
        map[key] = map.GetValueOrDefault(key) + value;

    public static void Increase<K>(Dictionary<K, object> map, K key, int value) where K : notnull => map[key] = GetInt(map, key) + value;

    public static void Add<K, T>(Dictionary<K, List<T>> map, K key, T item, bool isUniqueItem) where K : notnull
    {
        if (!map.TryGetValue(key, out var list)) map[key] = list = [];
        if (!isUniqueItem || !list.Contains(item)) list.Add(item);
    }

    /// <summary>A key whose list is empty afterwards goes too.</summary>
    public static void Remove<K, T>(Dictionary<K, List<T>> map, K key, Predicate<T> predicate) where K : notnull
    {
        if (!map.TryGetValue(key, out var list)) return;
        list.RemoveAll(predicate);
        if (list.Count == 0) map.Remove(key);
    }
}
