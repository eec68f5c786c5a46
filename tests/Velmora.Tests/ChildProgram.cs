using System.Diagnostics;

namespace Velmora.Tests;

/// <summary>The tests' own program, started where a test needs a second process to kill or to share files with.</summary>
static class ChildProgram
{
    public static Process Start(params string[] arguments)
    {
        string program = typeof(ChildProgram).Assembly.Location;
        return Process.Start(new ProcessStartInfo("dotnet", [program, .. arguments]) { RedirectStandardOutput = true })!;
    }

    public static int Main(string[] arguments)
    {
        if (arguments is not ["write-settings", var folder]) return 1;
        WriteSettings(folder);
        return 0;
    }

    public static string Payload(int round) => new((char)('a' + round % 26), round * 37 % 5000);

    /// <summary>Saves round after round, and tells each round it has saved.</summary>
    static void WriteSettings(string folder)
    {
        Console.WriteLine("ready");
        using var store = SettingsStore.Open(folder);
        for (int round = store.GetInt("round") + 1; ; round++)
        {
            store.SetString("payload", Payload(round));
            store.SetInt("part" + round % 100, round);
            store.SetInt("round", round);
            if (!store.Flush()) return;
            Console.WriteLine(round);
        }
    }
}
