using System.Diagnostics;
using System.Globalization;

namespace Velmora.Tests;

/// <summary>The tests' own program, started where a test needs a second process to kill or to share files with.</summary>
static class ChildProgram
{
    public static Process Start(params string[] arguments)
    {
        string program = typeof(ChildProgram).Assembly.Location;
        return Process.Start(new ProcessStartInfo("dotnet", [program, .. arguments])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        })!;
    }

    public static int Main(string[] arguments)
    {
        switch (arguments)
        {
            case ["write-settings", var folder]: WriteSettings(folder); return 0;
            case ["play", var folder, var now, var seed]: Play(folder, now, seed); return 0;
            default: return 1;
        }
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

    /// <summary>Plays on, and tells all that the player owns.</summary>
    static void Play(string folder, string now, string seed)
    {
        using var player = new Wanderer(new StageOptions
        {
            Data = folder, Now = DateTime.Parse(now, CultureInfo.InvariantCulture), Seed = int.Parse(seed, CultureInfo.InvariantCulture),
        }, Habits.Incurious);
        player.Driver.Stage.Root.Add(new Witness());
        // whoever started it may have ended without a word
        for (var end = Environment.TickCount64 + 300_000; Environment.TickCount64 < end;) player.Step();
    }
}
