namespace Velmora.Desktop;

/// <summary>
/// A player has one game. Whoever starts it again, because its window is slow to come or lies behind others, gets that window: a second
/// game would begin anew, as if all were lost.
/// </summary>
sealed class OnlyGame : IDisposable
{
    const int MillisecondsBetweenLooks = 200, Patience = 10_000;

    readonly string call;
    readonly FileStream? claim; // null: nothing can be written there
    long nextLook;

    OnlyGame(string call, FileStream? claim) => (this.call, this.claim) = (call, claim);

    /// <summary>Null: another game runs, and was called to the front.</summary>
    public static OnlyGame? Begin(string folder)
    {
        var call = Path.Combine(folder, "game.call");
        try
        {
            Directory.CreateDirectory(folder);
            var isCalled = false;
            for (var end = Environment.TickCount64 + Patience; Environment.TickCount64 < end; Thread.Sleep(50))
            {
                if (TryClaim(Path.Combine(folder, "game.lock")) is { } claim)
                {
                    File.Delete(call); // the game before was closing, and heard nothing
                    return new(call, claim);
                }
                if (!isCalled) File.Create(call).Dispose();
                else if (!File.Exists(call)) return null;
                isCalled = true;
            }
            Console.Error.WriteLine("Velmora! is running already, but doesn't answer.");
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return new(call, null);
        }
    }

    /// <summary>Somebody has started the game again. May be asked all the time.</summary>
    public bool IsCalled()
    {
        if (Environment.TickCount64 < nextLook) return false;
        nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
        try
        {
            if (!File.Exists(call)) return false;
            File.Delete(call);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Dispose() => claim?.Dispose();

    static FileStream? TryClaim(string path)
    {
        try
        {
            return new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (File.Exists(path))
        {
            return null;
        }
    }
}
