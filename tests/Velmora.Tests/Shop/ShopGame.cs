using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>The whole game on a date, with a customer who can be killed and comes back.</summary>
sealed class ShopGame : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("velmora-shop-").FullName;
    int starts;

    public ShopGame(DateTime? now = null, int level = 1, Action? before = null)
    {
        Driver = Open(now ?? new(2026, 5, 4, 10, 0, 0));
        GameManager.PlayerData.NowLevel = level;
        before?.Invoke();
        Start();
    }

    public StageDriver Driver { get; private set; }

    public static PlayerDataComponent Player => GameManager.PlayerData;

    public static LocalStore Store => (LocalStore)Outside.Store;

    string DataFolder => Path.Combine(home, $"data{starts}");

    public static bool IsOpen(string form) => GameManager.UI.GetUIForm(form) is { ActiveInTree: true };

    public T Show<T>(string? name = null, object? userData = null) where T : UIForm
    {
        name ??= typeof(T).Name;
        GameManager.UI.ShowUIForm(name, userData: userData);
        Driver.Advance(1);
        return (T)GameManager.UI.GetUIForm(name)!;
    }

    /// <summary>Taps a button that sells, says yes to the store, and collects what it brings.</summary>
    public void Buy(Node button) => Buy(Driver, button);

    public static void Buy(StageDriver driver, Node button)
    {
        driver.Tap(button);
        Answer(driver, "Pay");
        Collect(driver);
    }

    public static void Answer(StageDriver driver, string button)
    {
        driver.AdvanceUntil(() => IsOpen(nameof(StoreSheet)), 5, "the store's question");
        driver.Advance(0.4f);
        driver.Tap(button);
        driver.Advance(0.3f);
    }

    /// <summary>Taps through the rewards that are shown.</summary>
    public static void Collect(StageDriver driver)
    {
        driver.Advance(0.3f);
        for (var i = 0; i < 40 && RewardManager.Instance.IsShowing; i++)
        {
            driver.Escape();
            driver.Advance(0.5f);
        }
        driver.Advance(0.6f);
    }

    /// <summary>Ends the game as a power cut does, and starts it on what the disk holds.</summary>
    /// <param name="files">Changes what the disk holds.</param>
    public void Kill(TimeSpan away = default, Action<string>? files = null)
    {
        var (left, now) = (DataFolder, Driver.Stage.Clock.Now);
        starts++;
        Directory.CreateDirectory(DataFolder);
        foreach (var file in Directory.GetFiles(left).Where(file => !file.EndsWith(".lock")))
            File.Copy(file, Path.Combine(DataFolder, Path.GetFileName(file)));
        Driver.Dispose();
        files?.Invoke(DataFolder);
        Driver = Open(now + away);
        Start();
    }

    public void Dispose()
    {
        Driver.Dispose();
        Directory.Delete(home, recursive: true);
    }

    StageDriver Open(DateTime now) => new(new StageOptions { Now = now, Seed = 1, Data = DataFolder });

    /// <summary>To the map, past whatever else it wants to show.</summary>
    void Start()
    {
        GameManager.StartGame();
        Driver.AdvanceUntil(() => GameManager.Procedure.CurrentProcedure is MapProcedure, 60, "the map");
        for (var i = 0; i < 200 && !(LevelGame.IsOnMap && GameManager.Process.Count == 0); i++)
        {
            Driver.Advance(0.5f);
            if (RewardManager.Instance.IsShowing) Collect(Driver);
            foreach (var group in new[] { UIFormType.PopupUI, UIFormType.GuideUI })
                GameManager.UI.HideUIForm(GameManager.UI.GetUIGroup(group)?.CurrentUIForm);
        }
    }
}
