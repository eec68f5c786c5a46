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

    /// <summary>In so many steps every pastime must have been reached.</summary>
    const int EnoughForAll = 20_000;

    /// <summary>The rarest pastime runs on three days in four weeks: one of the players begins there.</summary>
    static readonly DateTime EndlessChestDay = new(2027, 1, 18, 10, 0, 0);

    static readonly (int Width, int Height)[] windows = [(540, 960), (400, 1600), (1600, 500), (50, 50), (1, 1), (3, 900), (1080, 1920)];

    /// <summary>VELMORA_STEPS sets how long; a thousand are about five minutes of play. Where it has been is in out/trials.</summary>
    [Fact]
    public async Task NothingBreaksTheGameOrStopsIt()
    {
        var steps = Trial.Length("VELMORA_STEPS", 600);
        var players = await Trial.SideBySide(Players, player => Play(steps, seed: player + 1, isVeteran: player > 0));

        List<string> faults = [.. players.SelectMany(player => player.Faults)];
        var met = players.SelectMany(player => player.Disturbed).CountBy(room => room).ToDictionary();
        var rooms = Pastime.All.Select(pastime => pastime.Room).ToList();
        Trial.Report("restless", [.. rooms.Select(room => $"{room}\t{met.GetValueOrDefault(room)}"), "", .. faults]);
        if (steps >= EnoughForAll)
            faults.AddRange(rooms.Where(room => !met.ContainsKey(room)).Select(room => $"Nobody was restless in {room}"));
        Expect.Nothing(faults);
    }

    /// <summary>Answers the pastime of each disturbance that fell on a pastime's own screen.</summary>
    static (List<string> Disturbed, List<string> Faults) Play(int steps, int seed, bool isVeteran)
    {
        var options = new StageOptions { Data = "", Now = seed % 2 == 0 ? EndlessChestDay : Veteran.BusyDay, Seed = seed };
        using var player = isVeteran ? Veteran.Start(options) : new Wanderer(options, Habits.Lavish);
        var (driver, random) = (player.Driver, new Rng(seed));
        using var picture = SKSurface.Create(new SKImageInfo(1600, 1920));
        List<string> disturbed = [], faults = [];
        var (state, since, isSomethingNew) = ("", 0.0, true);
        // who may enter everything plays on until they have, for at most as long again
        var overtime = isVeteran && steps >= EnoughForAll ? steps : 0;
        for (; steps > 0 || (steps > -overtime && disturbed.Distinct().Count() < Pastime.All.Length); steps--)
        {
            // a level takes a hundred taps, any other screen a few
            if (random.Chance(player.Front is DavoZuzadPanel ? 0.96 : 0.7))
            {
                player.Step();
                if (player.IsIdle)
                    isSomethingNew = Array.Exists(Pastime.All, pastime => pastime.IsOpen && !disturbed.Contains(pastime.Room));
            }
            else
            {
                disturbed.AddRange(Pastime.All.Where(pastime => pastime.IsPlayedOn(Sight.Front)).Select(pastime => pastime.Room));
                Disturb(driver, random, picture.Canvas, mayChangeDate: !isSomethingNew || random.Chance(0.02));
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

    /// <param name="mayChangeDate">False: a weekend would be over before the player has found its race.</param>
    static void Disturb(StageDriver driver, Rng random, SKCanvas canvas, bool mayChangeDate)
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
            case 9 when mayChangeDate:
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
