using System.Globalization;

namespace Velmora.Game.Data;

/// <summary>A list of ids that is kept as a text of its own: "12_7_30".</summary>
public static class StoredIds
{
    /// <summary>Each id once; what is no number is skipped.</summary>
    public static List<int> Read(string key)
    {
        List<int> ids = [];
        foreach (var part in Stage.Current.Settings.GetString(key).Split('_'))
            if (int.TryParse(part, CultureInfo.InvariantCulture, out var id) && !ids.Contains(id)) ids.Add(id);
        return ids;
    }

    public static void Write(string key, IEnumerable<int> ids)
    {
        Stage.Current.Settings.SetString(key, string.Join('_', ids));
        GameManager.Task.AddSaveDataTask();
    }
}
