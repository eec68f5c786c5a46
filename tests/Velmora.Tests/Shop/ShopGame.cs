/*
 * Runs the whole game for a test on a temporary folder and leads it to a quiet map. The
 * constructor opens a stage, sets the level, runs the caller's hook and then starts the game; Kill
 * repeats this on a copy of the saved files. Starting ends in PassPopups, which closes forms until
 * the map rests or a wanted form is up. The static helpers work on whichever game is current,
 * because they go through GameManager and Outside.
 */
using Velmora.Game.Beanstalk;
using Velmora.Game.EndlessChest;
using Velmora.Game.Map;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>The whole game on a date, with a customer who can be killed and comes back.</summary>
sealed class ShopGame : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("velmora-shop-").FullName;
    /// <summary>
    /// Counts the kills and names the data folder: data0 at first, data1 after one Kill. Changing
    /// it redirects DataFolder at once.
    /// </summary>
    int starts;

    public ShopGame(DateTime? now = null, int level = 1, Action? before = null)
    {
        // The stage has to be open before the level is set, and the hook runs last before the
        // start so that it can change what the start will find.
        Driver = Open(now ?? new(2026, 5, 4, 10, 0, 0));
        GameManager.PlayerData.NowLevel = level;
        before?.Invoke();
        Start();
    }

    /// <summary>
    /// Kill replaces the driver, so read this property again after a kill instead of keeping the
    /// old one.
    /// </summary>
    public StageDriver Driver { get; private set; }

    /// <summary>A form that is left alone while the others are closed.</summary>
    public string? WaitsFor { get; set; }

    public static PlayerDataComponent Player => GameManager.PlayerData;

    public static LocalStore Store => (LocalStore)Outside.Store;

    /// <summary>
    /// Rest needs all of these together: on the map, no step queued, no reward showing, and no
    /// popup or guide form.
    /// </summary>
    public static bool IsAtRest => LevelGame.IsOnMap && GameManager.Process.Count == 0 && !RewardManager.Instance.IsShowing
        && !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)) && !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI));

    bool IsAwaitedFormUp => WaitsFor != null && GameManager.UI.HasUIForm(WaitsFor);

    string DataFolder => Path.Combine(home, $"data{starts}");

    public static bool IsOpen(string form) => GameManager.UI.GetUIForm(form) is { ActiveInTree: true };

    public T Show<T>(string? name = null, object? userData = null) where T : UIForm
    {
        // Without a name the form is looked up by its class name, so T must then be the form's own
        // class.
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
        // The sheet opens some time after the request, so it is awaited before the button is
        // tapped; the short advances leave time for it to settle and to close.
        driver.AdvanceUntil(() => IsOpen(nameof(StoreSheet)), 5, "the store's question");
        driver.Advance(0.4f);
        driver.Tap(button);
        driver.Advance(0.3f);
    }

    /// <summary>Taps through the rewards that are shown.</summary>
    public static void Collect(StageDriver driver)
    {
        driver.Advance(0.3f);
        // At most 40 escapes, so rewards that never end can't hang the test. If none are showing,
        // only the two pauses pass.
        for (var i = 0; i < 40 && RewardManager.Instance.IsShowing; i++)
        {
            driver.Escape();
            driver.Advance(0.5f);
        }
        driver.Advance(0.6f);
    }

    /// <summary>
    /// Lock files are left out, so a restarted game does not find the lock of the one before.
    /// </summary>
    public Dictionary<string, byte[]> ReadDisk() =>
        Directory.GetFiles(DataFolder)
            .Where(file => !file.EndsWith(".lock"))
            .ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

    /// <summary>Ends the game as a power cut does, and starts it on what the disk holds.</summary>
    /// <param name="files">Changes what the disk holds.</param>
    /// <param name="untilShown">The start goes only as far as the first rewards.</param>
    public void Kill(TimeSpan away = default, Action<string>? files = null, Action? before = null, bool untilShown = false)
    {
        // Files and clock are read before the driver is disposed, so whatever disposal might still
        // write is missing from the copy. This must also come before the counter changes, as
        // ReadDisk looks in the current folder.
        var (disk, now) = (ReadDisk(), Driver.Stage.Clock.Now);
        Driver.Dispose();
        starts++;
        Directory.CreateDirectory(DataFolder);
        foreach (var (name, bytes) in disk) File.WriteAllBytes(Path.Combine(DataFolder, name), bytes);
        files?.Invoke(DataFolder);
        Driver = Open(now + away);
        before?.Invoke();
        Start(untilShown);
    }

    /// <summary>Closes whatever else the map wants to show.</summary>
    public void PassPopups(Func<bool> until)
    {
        // Up to 200 rounds of 0.5 each, or 100 in all. The condition is tested after the advance,
        // so at least one round passes.
        for (var i = 0; i < 200; i++)
        {
            Driver.Advance(0.5f);
            if (until()) return;
            if (RewardManager.Instance.IsShowing) Driver.Escape();
            foreach (var group in new[] { UIFormType.PopupUI, UIFormType.GuideUI })
                if (!IsAwaitedFormUp && GameManager.UI.GetUIGroup(group)?.CurrentUIForm is { Active: true } front) GameManager.UI.HideUIForm(front);
            // Pages that come up without being asked are left by the back key rather than hidden.
            // The map's own panel is exempt, and so is everything here while the awaited form is
            // up.
            var page = GameManager.UI.GetUIGroup(UIFormType.CenterUI)?.CurrentUIForm;
            var opensByItself = page is ClimbBeanstalkMenu or EndlessChestPanel
                || GameManager.Process.CurrentProcessName is nameof(ProcessType.AutoShowMergeProcess)
                    or nameof(ProcessType.ShowTilePassPanel);
            if (opensByItself && page is not MapTopPanelManager && !IsAwaitedFormUp) Driver.Escape();
        }
        Assert.Fail($"The map never came to rest: its step is {GameManager.Process.CurrentProcessName}, and open are "
            + string.Join(", ", GameManager.UI.GetAllLoadedUIForms().Select(form => form.Name)));
    }

    public void ComeToRest() => PassPopups(() => IsAtRest);

    public void Dispose()
    {
        // The driver goes first, since the folder it works in lies inside the one being deleted.
        Driver.Dispose();
        Directory.Delete(home, recursive: true);
    }

    /// <summary>
    /// The seed is the same at each opening, so that runs can be repeated.
    /// </summary>
    StageDriver Open(DateTime now) => new(new StageOptions { Now = now, Seed = 1, Data = DataFolder });

    void Start(bool untilShown = false)
    {
        GameManager.StartGame();
        Driver.AdvanceUntil(() => GameManager.Procedure.CurrentProcedure is MapProcedure, 60, "the map");
        // With untilShown the first reward ends the start and stays on screen; otherwise rest or
        // the awaited form does.
        PassPopups(() => untilShown ? RewardManager.Instance.IsShowing : IsAtRest || IsAwaitedFormUp);
        Driver.Advance(0.5f);
    }
}
