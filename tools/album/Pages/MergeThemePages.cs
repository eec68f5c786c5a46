/*
 * Brings the merge game into one theme's period and hands the pages its look or its board. Begin
 * moves the clock, reaches the map and starts the activity; Popup shows a form on top of that,
 * while Open shows the board menu and waits for it. Lay, PlaceOf and Tap then work on the board's
 * content and squares.
 */
using Velmora.Game.Ads;
using Velmora.Game.Merge;

namespace Velmora.Album.Pages;

/// <summary>The pages of one theme of the merge game: they begin on the second day of its next period.</summary>
public abstract class MergeThemePages(MergeTheme theme) : AlbumPages
{
    protected static void Lay(string board, int stage = 10) =>
        (MergeModel.Instance.SavedPropDistributedMap, MergeModel.Instance.CurrentMaxMergeStage) = (board, stage);

    protected static Vector2 PlaceOf(MergeMainMenuBase menu, int row, int col) =>
        menu.Board.CanvasPlaceOf(menu.Rules.Grid.GetSquare(row, col)!);

    protected static void Tap(StageDriver driver, MergeMainMenuBase menu, int row, int col)
    {
        driver.Tap(PlaceOf(menu, row, col));
        driver.Advance(0.5f);
    }

    protected MergeLook Begin(StageDriver driver, int level = 21)
    {
        var clock = driver.Stage.Clock;
        // Only the end is compared with the clock, so a period already running matches too; First
        // throws if none is left.
        var period = MergeManager.Schedule.First(row => row.Theme == theme && row.EndTime > clock.Now);
        clock.Skip(period.StartTime.AddHours(34) - clock.Now);
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = level;
        if (MergeManager.Instance.IsUnlocked) MergeManager.Instance.StartActivity();
        driver.FillAdverts();
        return MergeManager.Instance.Activity!.Look;
    }

    protected void Popup(StageDriver driver, string form, int level = 21) => Begin(driver, level).Show(form);

    protected MergeMainMenuBase Open(StageDriver driver, Action? prepare = null)
    {
        var look = Begin(driver);
        // Runs once the activity exists but before its board is shown, so that the menu opens on
        // the state written here.
        prepare?.Invoke();
        driver.Advance(1);
        look.Show(nameof(MergeMainMenu));
        driver.Advance(0.6f);
        return look.OpenBoard!;
    }
}
