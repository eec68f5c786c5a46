namespace Velmora.Platform;

/// <summary>Values that tune the game from afar.</summary>
public interface IRemoteSettings
{
    void Fetch(Action<bool> answer);

    /// <summary>A text, flag, whole number (long) or fraction (double); null where nothing was set.</summary>
    object? Find(string key);
}
