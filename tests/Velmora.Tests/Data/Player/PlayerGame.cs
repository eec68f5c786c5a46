namespace Velmora.Tests;

/// <summary>A game on a player's own data, which can be killed and started again.</summary>
public sealed class PlayerGame : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("velmora-player-").FullName;
    readonly string content;
    StageDriver driver;
    int starts;

    public PlayerGame(DateTime? now = null)
    {
        content = Directory.CreateDirectory(Path.Combine(home, "content", "Tables")).Parent!.FullName;
        driver = Open(now ?? new(2026, 5, 4, 10, 0, 0));
    }

    public DateTime Now => driver.Stage.Clock.Now;

    public SettingsStore Settings => driver.Stage.Settings;

    public IEnumerable<string> Errors => driver.Errors;

    /// <summary>The first start of the game, as far as the player's data goes.</summary>
    public PlayerGame Begin()
    {
        GameManager.CreateServices();
        GameManager.PlayerData.Init();
        Advance(2);
        return this;
    }

    public void Advance(float seconds) => driver.Advance(seconds);

    public void Frame() => driver.AdvanceFrames();

    /// <summary>Puts the game away for a time.</summary>
    public void Skip(TimeSpan time) => driver.Stage.Clock.Skip(time);

    /// <summary>Ends the game as a power cut does, and starts it on what the disk holds.</summary>
    public void Kill()
    {
        var left = DataFolder;
        var copy = Path.Combine(home, $"data{++starts}");
        Directory.CreateDirectory(copy);
        foreach (var file in Directory.GetFiles(left).Where(file => !file.EndsWith(".lock")))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        var now = Now;
        driver.Dispose();
        driver = Open(now);
        GameManager.CreateServices();
    }

    public T Table<T>(string json) where T : class, new()
    {
        File.WriteAllText(Path.Combine(content, "Tables", typeof(T).Name + ".json"), json);
        return (GameManager.DataTable.GetDataTable<T>() ?? GameManager.DataTable.CreateDataTable<T>()).ReadNow();
    }

    public void Dispose()
    {
        driver.Dispose();
        Directory.Delete(home, recursive: true);
    }

    string DataFolder => Path.Combine(home, $"data{starts}");

    StageDriver Open(DateTime now) => new(new StageOptions { Now = now, Seed = 1, Content = content, Data = DataFolder });
}
