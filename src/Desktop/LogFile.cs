using System.Runtime.InteropServices;

namespace Velmora.Desktop;

/// <summary>
/// What the game has said since its start, in the data folder: who starts it with a double click sees no console. The start before
/// is kept beside it.
/// </summary>
sealed class LogFile
{
    /// <summary>A fault that comes back in every frame must not fill the disk.</summary>
    const int MostLines = 20_000;

    readonly StreamWriter? writer;
    int lines;

    public LogFile(string folder)
    {
        try
        {
            var file = Path.Combine(Directory.CreateDirectory(folder).FullName, "game.log");
            if (File.Exists(file)) File.Move(file, file + ".old", overwrite: true);
            writer = new(file) { AutoFlush = true };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"No log is kept: {e.Message}");
        }
        Write($"{DateTime.Now:yyyy-MM-dd}, {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}");
        AppDomain.CurrentDomain.UnhandledException += (_, fault) => Write($"{fault.ExceptionObject}");
    }

    public void Write(string text)
    {
        if (writer == null || lines++ >= MostLines) return;
        try
        {
            writer.WriteLine($"{DateTime.Now:HH:mm:ss} {text}");
        }
        catch (IOException)
        {
            lines = MostLines; // the disk is full: the game says so itself
        }
    }
}
