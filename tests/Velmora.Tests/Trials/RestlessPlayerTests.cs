using Velmora.Game.Map;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>
/// Someone plays who taps anywhere, turns away, pulls at the window, loses the connection, and changes the language and the date all the
/// time.
/// </summary>
public sealed class RestlessPlayerTests
{
    const int Players = 3;
    const float Patience = 600;

    /// <summary>The league lets nobody in before a won level: a hundred taps, or a few hundred for who loses first.</summary>
    const int LongestWay = 2000;

    static readonly (int Width, int Height)[] windows = [(540, 960), (400, 1600), (1600, 500), (50, 50), (1, 1), (3, 900), (1080, 1920)];

    /// <summary>VELMORA_STEPS sets how long; a thousand are about five minutes of play. Where it has been is in out/trials.</summary>
    [Fact]
    public async Task NothingBreaksTheGameOrStopsIt()
    {
        var steps = Trial.Length("VELMORA_STEPS", 600);
        var players = await Trial.SideBySide(Players, player => PlayEverywhere(steps, player));

        List<string> faults = [.. players.SelectMany(player => player.Faults)];
        var met = players.SelectMany(player => player.Disturbed).CountBy(room => room).ToDictionary();
        var rooms = Pastime.All.Select(pastime => pastime.Room).ToList();
        Trial.Report("restless", [.. rooms.Select(room => $"{room}\t{met.GetValueOrDefault(room)}"), "", .. faults]);
        faults.AddRange(rooms.Where(room => !met.ContainsKey(room)).Select(room => $"Nobody was restless in {room}"));
        Expect.Nothing(faults);
    }

    /// <summary>Wherever chance leads, and then shortly on the own day of every third pastime: chance alone might miss it.</summary>
    static (List<string> Disturbed, List<string> Faults) PlayEverywhere(int steps, int number)
    {
        var (disturbed, faults) = Play(steps, seed: number + 1, isVeteran: number > 0, Veteran.BusyDay);
        for (var i = number; i < Pastime.All.Length; i += Players)
        {
            var pastime = Pastime.All[i];
            var visit = Play(steps / Pastime.All.Length, seed: i + 1, isVeteran: true, new(2027, 1, pastime.RunsOn, 10, 0, 0), pastime);
            disturbed.AddRange(visit.Disturbed);
            faults.AddRange(visit.Faults);
        }
        return (disturbed, faults);
    }

    /// <summary>Answers the pastime of each disturbance that fell on a pastime's own screen.</summary>
    /// <param name="first">The player goes there at once, and is restless there.</param>
    static (List<string> Disturbed, List<string> Faults) Play(int steps, int seed, bool isVeteran, DateTime day, Pastime? first = null)
    {
        var options = new StageOptions { Data = "", Now = day, Seed = seed };
        using var player = isVeteran ? Veteran.Start(options) : new Wanderer(options, Habits.Lavish);
        var (driver, random) = (player.Driver, new Rng(seed));
        using var picture = SKSurface.Create(new SKImageInfo(1600, 1920));
        List<string> disturbed = [], faults = [];
        var (state, since) = ("", 0.0);
        if (first != null) GoTo(first, player);
        for (; steps > 0; steps--)
        {
            // a level takes a hundred taps, any other screen a few
            if (first == null && random.Chance(player.Front is DavoZuzadPanel ? 0.96 : 0.7))
            {
                player.Step();
            }
            else
            {
                first = null;
                disturbed.AddRange(Pastime.All.Where(pastime => pastime.IsPlayedOn(Sight.Front)).Select(pastime => pastime.Room));
                Disturb(driver, random, picture.Canvas);
            }

            var tiles = GameManager.UI.GetUIForm<DavoZuzadPanel>()?.SurplusNum;
            var now = $"{GameManager.Procedure.CurrentProcedure} {Belongings.Read() with { Time = default }} {tiles}";
            if (now != state) (state, since) = (now, driver.Stage.Clock.Time);
            faults.AddRange(Trial.TakeFaults(player));
            if (driver.Stage.Clock.Time < since + Patience) continue;
            faults.Add($"Nothing goes on any more: {Trial.Whereabouts(player)}");
            break;
        }
        return (disturbed, faults);
    }

    static void GoTo(Pastime pastime, Wanderer player)
    {
        player.Driver.PassMapSteps();
        pastime.AwaitOpening(player.Driver);
        player.WantsToPlay = false;
        for (var taps = 0; taps < LongestWay && !pastime.IsPlayedOn(Sight.Front); taps++)
        {
            var entrance = MapTopPanelManager.Current?.Entrances.Single(pastime.Entrance.IsInstanceOfType);
            if (entrance != null && Sight.SpotOf(entrance.EntranceBtn) is { } place) player.Driver.Tap(place);
            else player.Step(); // some greet first
            player.Driver.Advance(1);
        }
        player.WantsToPlay = true;
    }

    static void Disturb(StageDriver driver, Rng random, SKCanvas canvas)
    {
        var stage = driver.Stage;
        switch (random.Next(14))
        {
            case 0 or 1 or 2 or 3:
                driver.Tap(Anywhere());
                break;
            case 4:
                var place = Anywhere();
                for (var tap = 0; tap < 2; tap++)
                {
                    stage.Input.Press(place);
                    stage.Input.Release(place);
                }
                break;
            case 5:
                driver.Drag(Anywhere(), Anywhere());
                break;
            case 6:
                driver.Escape();
                break;
            case 7:
                stage.SetFocus(false);
                driver.Advance(random.Float());
                stage.SetFocus(true);
                break;
            case 8:
                stage.SetPaused(true);
                stage.Clock.Skip(TimeSpan.FromMinutes(random.Next(100)));
                stage.SetPaused(false);
                break;
            case 9:
                stage.Clock.Skip(TimeSpan.FromHours(random.Next(-30, 60)));
                break;
            case 10:
                var (width, height) = random.Pick(windows);
                stage.Resize(width, height);
                stage.Draw(canvas);
                break;
            case 11:
                Outside.Network = new LocalNetwork { IsReachable = random.Chance(0.7) };
                break;
            case 12:
                stage.SayMemoryLow();
                break;
            case 13:
                GameManager.Localization.Language = random.Pick(Enum.GetValues<Language>()
                    .Where(GameManager.Localization.CheckLanguageSupport)
                    .ToList());
                break;
        }

        Vector2 Anywhere() => new(random.Float(-540, 540), random.Float(-960, 960));
    }
}
