using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>
/// The power fails just after a payment, a claim or a gift, in one feature after another, and the game starts again on what the disk
/// holds. The <see cref="Auditor"/> sees to it that goods, price and mark change together; here the disk must hold them all.
/// </summary>
public class PowerCutTests
{
    const int Players = 3, LongestDelay = 12, MostSteps = 20_000;

    /// <summary>VELMORA_KILLS sets how often; where the cuts fell is in out/trials.</summary>
    [Fact]
    public async Task EveryFeatureKeepsWhatWasPaidAndGranted()
    {
        var kills = Trial.Length("VELMORA_KILLS", 2 * Players);
        var players = await Trial.SideBySide(Players, player => Play((kills + Players - 1) / Players, seed: player));

        List<string> faults = [.. players.SelectMany(player => player.Faults)];
        var rooms = players.SelectMany(player => player.Rooms).CountBy(room => room).OrderBy(room => room.Key);
        Trial.Report("power-cuts", [.. rooms.Select(room => $"{room.Key}\t{room.Value}"), "", .. faults]);
        Expect.Nothing(faults);
    }

    static (List<string> Rooms, List<string> Faults) Play(int kills, int seed)
    {
        var home = Directory.CreateTempSubdirectory("velmora-cuts-").FullName;
        var (random, now) = (new Rng(seed), Veteran.BusyDay.AddDays(40 * seed));
        List<string> rooms = [], faults = [];
        for (var start = 0; start < kills; start++)
        {
            var (folder, next) = (Path.Combine(home, $"{start}"), Path.Combine(home, $"{start + 1}"));
            using (var player = Veteran.Start(new StageOptions { Data = folder, Now = now, Seed = random.Next(int.MaxValue) }))
            {
                player.Driver.Stage.Clock.Stride = Trial.Stride;
                rooms.Add(PlayUntilDeal(player, faults, room => random.Chance(1.0 / (1 + Surplus(rooms, room)))));
                player.Driver.AdvanceFrames(random.Next(2) * random.Next(LongestDelay));
                faults.AddRange([.. Cut(player, next), .. Trial.TakeFaults(player)]);
                now = Stage.Current.Clock.Now.AddHours(random.Next(2) * random.Next(12));
            }
            Directory.Delete(folder, recursive: true);
        }
        Directory.Delete(home, recursive: true);
        return (rooms, faults);
    }

    /// <summary>The rooms that have had more than their share of cuts are spared the more often.</summary>
    static int Surplus(List<string> rooms, string room) => 4 * Math.Max(0, rooms.Count(other => other == room) - rooms.Count / 25);

    /// <summary>Stops in the middle of a step, in the very frame of the deal, and answers in which room.</summary>
    static string PlayUntilDeal(Wanderer player, List<string> faults, Func<string, bool> isCutIn)
    {
        var auditor = new Auditor();
        player.Driver.Stepped += Watch;
        try
        {
            for (var steps = 0; steps < MostSteps; steps++) player.Step();
            faults.Add($"No deal is made any more: {Trial.Whereabouts(player)}");
        }
        catch (OperationCanceledException)
        {
            // the moment has come
        }
        player.Driver.Stepped -= Watch;
        faults.AddRange(auditor.Faults);
        return Room();

        // on the map it is the step that pays
        string Room() => Sight.Front is MapTopPanelManager && GameManager.Process.CurrentProcessName is { } step ? $"Step {step}"
            : player.Front is { } form ? Trial.RoomOf(form) : "Between two screens";

        void Watch()
        {
            if (auditor.Look(player) && isCutIn(Room())) throw new OperationCanceledException();
        }
    }

    /// <summary>Copies the disk as it is. What the game knew a frame ago, and still knows, must be on it.</summary>
    static List<string> Cut(Wanderer player, string copy)
    {
        var before = Snapshot.Take();
        player.Driver.AdvanceFrames();
        var known = Snapshot.Take().Intersect(before).ToList();
        Directory.CreateDirectory(copy);
        foreach (var file in Directory.GetFiles(Stage.Current.DataFolder).Where(file => !file.EndsWith(".lock") && !file.EndsWith("-shm")))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));

        var found = Snapshot.Read(copy);
        return
        [
            .. from entry in known
            let value = found.GetValueOrDefault(entry.Key, "")
            where value != entry.Value
            select $"{entry.Key}: {Snapshot.Difference(entry.Value, value)}\n    {Trial.Whereabouts(player)}",
        ];
    }
}
