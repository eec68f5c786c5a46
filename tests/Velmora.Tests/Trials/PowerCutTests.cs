namespace Velmora.Tests;

/// <summary>
/// The power fails just after a payment, a claim, an opening or a settlement, in one feature after another, and the game starts again
/// on what the disk holds. The <see cref="Auditor"/> sees to it that goods, price and mark change together; the disk must hold them all.
/// </summary>
public class PowerCutTests
{
    const int Players = 3, LongestDelay = 12, MostSteps = 200_000;

    /// <summary>From so many cuts on, every room must have had a quarter of its share, and some of them at a deal.</summary>
    const int EnoughToSpread = 1000, FewestDeals = 2;

    /// <summary>The calendar must turn, or no term and no weekend would ever end.</summary>
    static readonly TimeSpan Pause = TimeSpan.FromHours(8);
    const int LevelsInASitting = 12;

    static readonly string[] Rooms = [.. Pastime.All.Select(pastime => pastime.Room), .. Pastime.OtherRooms];

    /// <summary>VELMORA_KILLS sets how often; where the cuts fell is in out/trials.</summary>
    [Fact]
    public async Task EveryFeatureKeepsWhatWasPaidAndGranted()
    {
        var kills = Trial.Length("VELMORA_KILLS", 2 * Players);
        var players = await Trial.SideBySide(Players, player => Play((kills + Players - 1) / Players, seed: player));

        List<string> faults = [.. players.SelectMany(player => player.Faults)];
        var cuts = players.SelectMany(player => player.Cuts).ToLookup(cut => cut.Room);
        var tally = Rooms.Union(cuts.Select(room => room.Key))
            .Select(room => (Room: room, Cuts: cuts[room].Count(), Deals: cuts[room].Count(cut => cut.IsDeal))).ToList();
        var lines = tally.Select(room => $"{room.Room}\t{room.Cuts}\t{room.Deals}");
        Trial.Report("power-cuts", ["room\tcuts\tat a deal", .. lines, "", .. faults]);
        if (kills >= EnoughToSpread)
        {
            faults.AddRange(tally.Take(Rooms.Length).Where(room => room.Cuts < kills / Rooms.Length / 4 || room.Deals < FewestDeals)
                .Select(room => $"Too few cuts: {room}"));
        }
        Expect.Nothing(faults);
    }

    static (List<Moment> Cuts, List<string> Faults) Play(int kills, int seed)
    {
        var home = Directory.CreateTempSubdirectory("velmora-cuts-").FullName;
        var (random, now) = (new Rng(seed), Veteran.BusyDay.AddDays(40 * seed));
        List<Moment> cuts = [];
        List<string> faults = [];
        for (var start = 0; start < kills; start++)
        {
            var (folder, next) = (Path.Combine(home, $"{start}"), Path.Combine(home, $"{start + 1}"));
            using (var player = Veteran.Start(new StageOptions { Data = folder, Now = now, Seed = random.Next(int.MaxValue) }))
            {
                player.Driver.Stage.Clock.Stride = Trial.Stride;
                cuts.Add(PlayUntil(player, faults, moment => IsDue(moment, cuts) && random.Chance(0.7)));
                player.Driver.AdvanceFrames(random.Next(2) * random.Next(LongestDelay));
                faults.AddRange([.. Cut(player, next), .. Trial.TakeFaults(player)]);
                now = Stage.Current.Clock.Now.AddHours(random.Chance(0.15) ? random.Next(48) : 0);
            }
            Directory.Delete(folder, recursive: true);
        }
        Directory.Delete(home, recursive: true);
        return (cuts, faults);
    }

    /// <summary>
    /// A room that is well ahead of its share is spared, so that play goes on until the rare ones have their turn. Most of the share is
    /// kept for deals.
    /// </summary>
    static bool IsDue(Moment moment, List<Moment> cuts)
    {
        var share = 1 + 1.15 * cuts.Count / Rooms.Length;
        return cuts.Count(cut => cut.Room == moment.Room) < share && (moment.IsDeal || cuts.Count(cut => cut == moment) < share / 3);
    }

    /// <summary>Stops in the middle of a step, in the very frame of the moment.</summary>
    static Moment PlayUntil(Wanderer player, List<string> faults, Func<Moment, bool> isCutAt)
    {
        var (auditor, level) = (new Auditor(), GameManager.PlayerData.NowLevel);
        var moment = new Moment("", IsDeal: false);
        player.Driver.Stepped += Watch;
        try
        {
            for (var steps = 0; steps < MostSteps; steps++)
            {
                player.Step();
                if (!player.IsIdle || GameManager.PlayerData.NowLevel / LevelsInASitting == level / LevelsInASitting) continue;
                Stage.Current.Clock.Skip(Pause);
                level = GameManager.PlayerData.NowLevel;
            }
            faults.Add($"No deal is made any more: {Trial.Whereabouts(player)}");
        }
        catch (OperationCanceledException)
        {
            // the moment has come
        }
        player.Driver.Stepped -= Watch;
        faults.AddRange(auditor.Faults);
        return moment;

        void Watch()
        {
            var isDeal = auditor.Look(player);
            if (!isDeal && !auditor.HasNewMark) return;
            moment = new(auditor.HasSold ? "Shop" : Pastime.RoomInCharge, isDeal);
            if ((isDeal || Rooms.Contains(moment.Room)) && isCutAt(moment)) throw new OperationCanceledException();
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

    /// <param name="IsDeal">Something was paid or granted; else a record has changed: a round was opened, advanced or settled.</param>
    sealed record Moment(string Room, bool IsDeal);
}
