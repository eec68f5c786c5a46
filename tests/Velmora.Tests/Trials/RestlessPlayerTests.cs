using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>
/// Someone plays who taps anywhere, turns away, pulls at the window, loses the connection, and changes the language and the date all the
/// time.
/// </summary>
public sealed class RestlessPlayerTests
{
    const float Patience = 600;

    static readonly (int Width, int Height)[] windows = [(540, 960), (400, 1600), (1600, 500), (50, 50), (1, 1), (3, 900), (1080, 1920)];

    /// <summary>VELMORA_STEPS sets how long; a thousand are about five minutes of play. Where it has been is in out/trials.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(3, true)]
    public void NothingBreaksTheGameOrStopsIt(int seed, bool isVeteran)
    {
        var options = new StageOptions { Data = "", Now = Veteran.BusyDay, Seed = seed };
        using var player = isVeteran ? Veteran.Start(options) : new Wanderer(options, Habits.Lavish);
        var (driver, random) = (player.Driver, new Rng(seed));
        using var picture = SKSurface.Create(new SKImageInfo(1600, 1920));
        SortedDictionary<string, int> stepsIn = [];
        List<string> faults = [];
        var (state, since) = ("", 0.0);
        for (var steps = Trial.Length("VELMORA_STEPS", 600); steps > 0; steps--)
        {
            // a level takes a hundred taps, any other screen a few
            if (random.Chance(player.Front is DavoZuzadPanel ? 0.96 : 0.7)) player.Step();
            else Disturb(driver, random, picture.Canvas);

            var tiles = GameManager.UI.GetUIForm<DavoZuzadPanel>()?.SurplusNum;
            var now = $"{GameManager.Procedure.CurrentProcedure} {Belongings.Read() with { Time = default }} {tiles}";
            if (now != state) (state, since) = (now, driver.Stage.Clock.Time);
            stepsIn[Trial.RoomOf(player.Front)] = stepsIn.GetValueOrDefault(Trial.RoomOf(player.Front)) + 1;
            faults.AddRange(Trial.TakeFaults(player));
            if (driver.Stage.Clock.Time < since + Patience) continue;
            faults.Add($"Nothing goes on any more: {Trial.Whereabouts(player)}");
            break;
        }
        Trial.Report($"restless-{seed}", [.. stepsIn.Select(room => $"{room.Key}\t{room.Value}"), "", .. faults]);
        Expect.Nothing(faults);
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
                Outside.Network = new LocalNetwork { IsReachable = random.Chance(0.5) };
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
