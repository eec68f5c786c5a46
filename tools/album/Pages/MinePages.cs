/*
 * Lists the pages of the digging theme and builds the mine that each one needs. OpenAt lays fixed
 * finds together with real map rows at a given depth, and OpenFull packs the grid with pieces.
 * Both do so in the callback of the inherited Open, so the state is in place before the board
 * appears, and both end in GoDown, which sets the depth and the stage progress.
 */
using Velmora.Game.Merge;

namespace Velmora.Album.Pages;

/// <summary>Fossil Mine: its three strata, its large moments and its popups.</summary>
public sealed class MinePages() : MergeThemePages(MergeTheme.DigTreasure)
{
    /// <summary>
    /// Squares are joined by $ and each begins row#col#prop#attachment, so 0#1#70104#0 puts prop
    /// 70104 at row 0, column 1, with attachment 0.
    /// </summary>
    const string Finds = "0#0#10109#0$0#1#70104#0$0#2#90103#0$0#3#30101#0#IsLock|0$0#5#110101#0$1#0#10106#0$1#1#80104#0$1#2#60103#0"
        + "$1#4#100701#0$1#5#10103#0$2#0#10105#1$2#2#70102#0$2#3#120103#0$2#5#60104#0$3#1#10104#2$3#2#90101#0$3#4#100601#0$3#5#20103#0";

    public override IEnumerable<Page> Pages =>
    [
        new("mine-start", driver => Popup(driver, nameof(MergeStartMenu))),
        new("mine-rules", driver => Popup(driver, nameof(MergeHowToPlayMenu))) { Seconds = 2 },
        new("mine-guide", driver => Open(driver).Introduce()),
        new("mine-dig", driver =>
        {
            var menu = Open(driver);
            Tap(driver, menu, 2, 2);
            Tap(driver, menu, 2, 1);
            // The driver's own tap is used here because the Tap helper would let another half
            // second pass, more than this page's whole 0.33 seconds.
            driver.Tap(PlaceOf(menu, 2, 4));
        }) { Seconds = 0.33f },
        new("mine-advice", driver => Tap(driver, OpenAt(driver, 0), 2, 2)),
        new("mine-hard", driver => Tap(driver, OpenAt(driver, 0), 4, 1)) { Seconds = 0.1f },
        new("mine-clay", driver => Tap(driver, OpenAt(driver, 40), 0, 3)) { Seconds = 0.1f },
        new("mine-rock", driver =>
        {
            var menu = OpenAt(driver, 61);
            Tap(driver, menu, 0, 1);
            driver.Tap(PlaceOf(menu, 0, 1));
        }) { Seconds = 0.4f },
        new("mine-open", driver => Begin(driver).Show(nameof(MergeMainMenu))),
        new("mine-scroll", driver => OpenFull(driver, layers: 0, stored: 0)) { Seconds = 0.9f },
        new("mine-scroll-deep", driver => OpenFull(driver, layers: 300, stored: 900)) { Seconds = 0.9f },
        new("mine-cheer", driver => OpenFull(driver, layers: 58, stored: 0)) { Seconds = 3.3f },
        new("mine-stage-paid", driver => Open(driver, () => MineStages.Points = 40)) { Seconds = 1.6f },
        new("mine-last-fossil", driver =>
        {
            // Prop 10111 lies at (2,2) and at (2,3), so the drag drops one on its equal.
            var menu = Open(driver, () => Lay("2#2#10111#0$2#3#10111#0$4#0#50101#0"));
            driver.Drag(PlaceOf(menu, 2, 2), PlaceOf(menu, 2, 3));
        }),
        new("mine-final-chest", driver =>
        {
            var menu = Open(driver, () => Lay("2#2#10112#0$4#0#50101#0"));
            Tap(driver, menu, 2, 2);
            Tap(driver, menu, 2, 2);
        }) { Seconds = 2 },
        new("mine-stages", driver => Press(driver, "Stages")),
        new("mine-collection", driver => Press(driver, "Collection")),
        new("mine-more", driver => Press(driver, "Pickaxes")),
        new("mine-complete", driver => Popup(driver, "MergeCompleteMenu")),
    ];

    /// <summary>Finds above, and below them the map's own rows for that depth.</summary>
    MergeMainMenuBase OpenAt(StageDriver driver, int layers) => Open(driver, () =>
    {
        var map = MergeManager.Instance.Activity!.Tables.StartingBoard;
        // Takes four rows from Mine.WorkingRow on: board row r is filled from map row layers + r,
        // so depth 40 reads 40 rows further down. The map must have these rows, since the result
        // of RowAt is used without a null check.
        var rock = Enumerable.Range(Mine.WorkingRow, 4).SelectMany(row => Mine.RowAt(map, layers + row)!.Squares
            .Select((square, col) => $"{row}#{col}#{square.PropId}#{square.AttachmentId}"));
        Lay(string.Join('$', rock.Prepend(Finds)), stage: 8);
        GoDown(layers);
        foreach (var found in (int[])[70101, 70102, 70103, 70104, 90101, 90102, 80101, 60101, 60102, 100101, 100201])
            MineCollection.Add(found);
        MergeManager.PlayerData.AddStorePropId(10107);
    });

    /// <summary>No clod is left, and every square is taken.</summary>
    void OpenFull(StageDriver driver, int layers, int stored) => Open(driver, () =>
    {
        int[] families = [10101, 70101, 10105, 90101, 80101, 60101];
        // Index i becomes row i / 6 and column i % 6, eight rows of six. The column picks the
        // family and (i / 6 + i) % 4 the step in it: i = 1 gives 70102 and i = 7, just below,
        // gives 70101. Neighbours therefore always differ.
        Lay(string.Join('$', Enumerable.Range(0, 48).Select(i => $"{i / 6}#{i % 6}#{families[i % 6] + (i / 6 + i) % 4}#0")));
        GoDown(layers);
        // The families take turns, so 900 stored props are 150 of each family's first id.
        for (var i = 0; i < stored; i++) MergeManager.PlayerData.AddStorePropId(families[i % 6]);
    });

    void Press(StageDriver driver, string button)
    {
        // Open has already let 0.6 seconds pass since the board was shown, so the button can be
        // tapped at once.
        OpenAt(driver, 40);
        driver.Tap(button);
    }

    static void GoDown(int layers)
    {
        (MineDepth.Layers, MineStages.Number, MineStages.Points) = (layers, 6, 290);
        // Comes after the new depth is written, so that the mark is taken with that depth in
        // place.
        MineDepth.TakeMark();
        Stage.Current.Settings.SetInt(MergeGuideMenu.KeyOf(MergeTheme.DigTreasure, GuideTriggerType.Guide_DigDialog7), 1);
    }
}
