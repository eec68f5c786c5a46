using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>Who is out of lives turns the clock ahead, and back again. Another clock has lost its time for two days.</summary>
public class WrongClockTests
{
    /// <summary>What has its turn today has it on that day too.</summary>
    const int DaysAhead = 364;

    /// <summary>By then all is over that was begun on that day.</summary>
    const int DaysToForget = 12;

    /// <summary>A day on which nothing begins that each player gets only once.</summary>
    static readonly DateTime LongAgo = new(2026, 8, 8);

    [Fact]
    public async Task OneStartOnAWrongDayShutsNothingAndKeepsNothingRunning()
    {
        var days = Pastime.All.Select(pastime => pastime.RunsOn).Distinct().ToList();
        var faults = await Trial.SideBySide(days.Count, i => Faults(new(2027, 1, days[i], 10, 0, 0)).ToList());
        Expect.Nothing(faults.SelectMany(ofDay => ofDay));
    }

    static IEnumerable<string> Faults(DateTime today)
    {
        var (tomorrow, later) = (today.AddDays(1), today.AddDays(DaysToForget));
        var maps = Play(today.AddDays(DaysAhead), today, tomorrow, LongAgo, LongAgo.AddDays(1), tomorrow.AddHours(1), later);
        if (maps[5] != maps[2]) yield return $"{tomorrow:d}, before and after two starts in {LongAgo:Y}:\n{maps[2]}\n{maps[5]}";
        var usual = Play(tomorrow, later)[1];
        if (maps[6] != usual) yield return $"{later:d}, without and with a start on a later day:\n{usual}\n{maps[6]}";
    }

    /// <summary>A new player starts the game at these times, and joins what opens by itself. Answers what the map offers.</summary>
    static string[] Play(params DateTime[] starts)
    {
        var folder = Directory.CreateTempSubdirectory("velmora-clock-").FullName;
        var maps = starts.Select(now =>
        {
            using var player = new Wanderer(new() { Data = folder, Now = now, Seed = 1 }, Habits.Thrifty with { WinsBetweenVisits = null });
            (player.Driver.Stage.Clock.Stride, player.WantsToPlay, GameManager.PlayerData.NowLevel) = (Trial.Stride, false, 70);
            for (var arrival = 1; arrival <= 3; arrival++)
            {
                if (arrival > 1) MapTrials.BeginReturn();
                do player.Step();
                while (!player.IsIdle);
            }
            return $"day {DateModel.Instance.DaysSinceFirstLogin}, "
                + string.Join(", ", Pastime.All.Where(pastime => pastime.IsOpen).Select(pastime => $"{pastime.Room} {DaysLeft(pastime)}"));
        }).ToArray();
        Directory.Delete(folder, recursive: true);
        return maps;
    }

    static int DaysLeft(Pastime pastime) =>
        MapTopPanelManager.Current!.Entrances.Single(pastime.Entrance.IsInstanceOfType).Find<CountdownTimer>()!.LeftTime.Days;
}
