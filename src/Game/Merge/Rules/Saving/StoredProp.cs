/*
 * Turns a stored thing into text and back; an entry whose first piece is no number reads as null.
 */
namespace Velmora.Game.Merge;

/// <summary>A thing in the storage: "20103", or with what it remembers "20103#ID|20103".</summary>
public sealed record StoredProp(int PropId, PropSavedData? SavedData = null)
{
    public static StoredProp? Read(string entry)
    {
        // Dropping empty pieces lets "20103#", written when the data holds no pairs, read back
        // with null SavedData.
        var fields = entry.Split('#', StringSplitOptions.RemoveEmptyEntries);
        if (fields.Length == 0 || !int.TryParse(fields[0], out var propId)) return null;
        return new(propId, fields.Length > 1 ? PropSavedData.Load(fields[1]) : null);
    }

    public string Write() => SavedData == null ? $"{PropId}" : $"{PropId}#{SavedData.Save()}";
}
