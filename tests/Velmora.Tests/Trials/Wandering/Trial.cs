namespace Velmora.Tests;

/// <summary>What the long trials share: their length, their players side by side, and the place of their reports.</summary>
static class Trial
{
    /// <summary>Ten frames a second are enough for who doesn't look.</summary>
    public const int Stride = 6;

    static readonly string[] Lengths = ["VELMORA_DAYS", "VELMORA_STEPS", "VELMORA_KILLS"];

    public static int Length(string variable, int ordinary) =>
        int.TryParse(Environment.GetEnvironmentVariable(variable), out var wanted) ? wanted : ordinary;

    /// <summary>A game belongs to its thread.</summary>
    public static Task<T[]> SideBySide<T>(int players, Func<int, T> play) => Task.WhenAll(Enumerable.Range(0, players)
        .Select(player => Task.Factory.StartNew(() => play(player), TaskCreationOptions.LongRunning)));

    /// <summary>The short trials of an ordinary run leave the reports of the long ones alone.</summary>
    public static void Report(string name, IEnumerable<string> lines)
    {
        if (!Lengths.Any(variable => Length(variable, 0) > 0)) return;
        var folder = Directory.CreateDirectory(Path.Combine(Assets.FindContent(), "..", "out", "trials"));
        File.WriteAllLines(Path.Combine(folder.FullName, $"{name}.txt"), lines);
    }

    /// <summary>Errors, and steps of the map that had to be ended by force. Each is taken from the log, and told once.</summary>
    public static List<string> TakeFaults(Wanderer player)
    {
        List<string> faults =
        [
            .. player.Driver.Lines.Where(line => line.Level == LogLevel.Error || line.Text.StartsWith("The map's step"))
                .Select(line => $"{line.Text}\n    {Whereabouts(player)}"),
        ];
        player.Driver.Lines.Clear();
        return faults;
    }

    public static string Whereabouts(Wanderer player) =>
        $"{Stage.Current.Clock.Now:s}, level {GameManager.PlayerData.NowLevel}, step {GameManager.Process.CurrentProcessName}, "
            + $"open: {string.Join(' ', GameManager.UI.GetAllLoadedUIForms().Where(form => form.ActiveInTree).Select(form => form.Name))}, "
            + $"after {string.Join(' ', player.Trail)}";

    /// <summary>The feature that a form belongs to.</summary>
    public static string RoomOf(Node? form) => form == null ? "" : RoomOf(form.GetType());

    /// <summary>The two kitchens share a folder.</summary>
    public static string RoomOf(Type form) => form.Name.StartsWith("HarvestKitchen") ? "HarvestKitchen" : form.Namespace!.Split('.')[^1];
}
