namespace Velmora.Platform;

/// <summary>Reads documents that strangers wrote.</summary>
public static class DocumentFields
{
    extension(IReadOnlyDictionary<string, object>? values)
    {
        /// <summary>A value that is missing counts as the fallback. False: it is there, but of another kind.</summary>
        public bool TryRead<T>(string key, T fallback, out T value)
        {
            var found = values?.GetValueOrDefault(key);
            value = found is T fitting ? fitting : fallback;
            return found is null or T;
        }

        /// <summary>0 unless it is a whole number.</summary>
        public long Whole(string key) => values?.GetValueOrDefault(key) as long? ?? 0;

        public IReadOnlyDictionary<string, object>? Map(string key) =>
            values?.GetValueOrDefault(key) as IReadOnlyDictionary<string, object>;
    }
}
