using System.Runtime.InteropServices;

namespace Velmora.Desktop;

/// <summary>
/// A player has one game. Whoever starts it again, because its window is slow to come or lies behind others, gets that window: a second
/// game would begin anew, as if all were lost.
/// </summary>
sealed class OnlyGame : IDisposable
{
    const int MillisecondsBetweenLooks = 200, Patience = 10_000;
    const uint AnyProcess = uint.MaxValue;

    readonly string folder;
    readonly FileStream? claim; // null: nothing can be written there
    long nextLook;

    OnlyGame(string folder, FileStream? claim) => (this.folder, this.claim) = (folder, claim);

    /// <summary>Null: another game runs, and was called to the front. If it doesn't answer, the exit code is set.</summary>
    public static OnlyGame? Begin(string folder)
    {
        var call = CallIn(folder);
        var isCalled = false;
        try
        {
            Directory.CreateDirectory(folder);
            for (var end = Environment.TickCount64 + Patience; Environment.TickCount64 < end; Thread.Sleep(50))
            {
                // the other may have been closing, and heard nothing
                if (TryClaim(Path.Combine(folder, "game.lock")) is { } claim) return new(folder, claim);
                if (!isCalled) Call(call);
                else if (!File.Exists(call)) return null;
                isCalled = true;
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return new(folder, null);
        }
        Console.Error.WriteLine("Velmora! is running already, maybe on another computer, and doesn't answer.");
        Environment.ExitCode = 1;
        return null;
    }

    /// <summary>Somebody has started the game again. May be asked all the time.</summary>
    public bool IsCalled()
    {
        if (Environment.TickCount64 < nextLook) return false;
        nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
        try
        {
            var call = CallIn(folder);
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

    /// <summary>Where computers share the folder, a window on another desk is of no use. Some change their name with the network.</summary>
    static string CallIn(string folder) => Path.Combine(folder, $"game.call-{Environment.MachineName}");

    /// <summary>Several may do so at once. On Windows only the program that the player has just started may hand on the keyboard.</summary>
    static void Call(string call)
    {
        if (OperatingSystem.IsWindows()) AllowSetForegroundWindow(AnyProcess);
        File.OpenHandle(call, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete).Dispose();
    }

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

    [DllImport("user32")]
    static extern bool AllowSetForegroundWindow(uint process);
}
