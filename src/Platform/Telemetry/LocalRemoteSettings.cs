/*
 * Serves settings from a dictionary that Fetch fills from a JSON file. The file is read within the
 * call, while the answer goes through the host's queue. Find only looks at what the last
 * successful read left, so before the first Fetch it gives null for every key.
 */
using System.Text.Json;

namespace Velmora.Platform;

/// <summary>Reads remote-settings.json in the user's data folder: one object with values by name, comments allowed.</summary>
public sealed class LocalRemoteSettings(GameHost host) : IRemoteSettings
{
    /// <summary>
    /// A name that occurs twice makes the parse throw, so the whole file is refused and reported.
    /// </summary>
    static readonly JsonDocumentOptions relaxed = new()
    {
        CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false,
    };

    Dictionary<string, object> values = [];

    public string File { get; } = Path.Combine(host.Folder, "remote-settings.json");

    public void Fetch(Action<bool> answer)
    {
        bool isRead = TryRead();
        host.Post(() => answer(isRead));
    }

    public object? Find(string key) => values.GetValueOrDefault(key);

    bool TryRead()
    {
        // A missing file counts as success, and values read earlier stay in force.
        if (!System.IO.File.Exists(File)) return true;
        try
        {
            using var document = JsonDocument.Parse(System.IO.File.ReadAllText(File), relaxed);
            // Assigned only once the whole document has been converted, so a broken file leaves
            // the former values untouched.
            values = DocumentText.ReadValues(document.RootElement);
            return true;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException or IOException)
        {
            host.Report($"The remote settings in {File} can't be read: {e.Message}");
            return false;
        }
    }
}
