using System.Text.Json;

namespace Velmora.Platform;

/// <summary>A list that is kept in the user's data folder and written anew as a whole.</summary>
sealed class ListFile<T>(GameHost host, string name)
{
    readonly string file = Path.Combine(host.Folder, name);

    public List<T> Read()
    {
        if (!File.Exists(file)) return [];
        try
        {
            return JsonSerializer.Deserialize<List<T>>(File.ReadAllText(file)) ?? [];
        }
        catch (JsonException e)
        {
            host.SetAside(file, e.Message);
            return [];
        }
    }

    /// <summary>False where the disk refuses it.</summary>
    public bool TryWrite(IEnumerable<T> items)
    {
        try
        {
            Directory.CreateDirectory(host.Folder);
            File.WriteAllText(file + ".new", JsonSerializer.Serialize(items));
            File.Move(file + ".new", file, overwrite: true);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            host.Report($"{file} can't be written: {e.Message}");
            return false;
        }
    }
}
