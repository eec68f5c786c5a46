using System.Runtime.InteropServices;
using System.Text;

namespace Velmora.Desktop;

/// <summary>
/// Takes the console's place and also keeps in the data folder what the game says there: who starts it with a double click sees no
/// console. The log of the start before is kept beside it.
/// </summary>
sealed class LogFile : TextWriter
{
    /// <summary>A fault that comes back in every frame must not fill the disk.</summary>
    const int MostLines = 20_000;

    readonly TextWriter console = Console.Error;
    readonly TextWriter file = Null;
    int lines;

    LogFile(string folder)
    {
        try
        {
            var path = Path.Combine(Directory.CreateDirectory(folder).FullName, "game.log");
            if (File.Exists(path)) File.Move(path, path + ".old", overwrite: true);
            file = Synchronized(new StreamWriter(path) { AutoFlush = true });
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            TryWrite(console, $"No log is kept: {e.Message}");
        }
        Keep($"{DateTime.Now:yyyy-MM-dd}, {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}");
    }

    public override Encoding Encoding => console.Encoding;

    public static void Begin(string folder)
    {
        var log = new LogFile(folder);
        Console.SetError(log);
        AppDomain.CurrentDomain.UnhandledException += (_, fault) => log.Keep($"{fault.ExceptionObject}"); // .NET tells the console
    }

    public override void Write(char value) => console.Write(value);

    public override void WriteLine(string? value)
    {
        TryWrite(console, value);
        if (lines++ < MostLines) Keep(value);
    }

    void Keep(string? text) => TryWrite(file, $"{DateTime.Now:HH:mm:ss} {text}");

    /// <summary>A full disk the game tells of itself. The console may be a file there too, or a window that was closed.</summary>
    static void TryWrite(TextWriter writer, string? text)
    {
        try
        {
            writer.WriteLine(text);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // the game goes on without
        }
    }
}
