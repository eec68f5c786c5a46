/*
 * Builds the album's pages for the merge game in its St Patrick's theme, and a sheet of routes for
 * each theme there is. Most scenes begin with Begin, Popup or Open from the base class, and
 * OpenLate opens the menu on a well-filled board. Boards are written as text and laid in a
 * callback passed to Open, so that they are in place when the scene goes on with the menu. Several
 * scenes name squares by row and column, so they depend on what the board text puts there.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Merge;

namespace Velmora.Album.Pages;

/// <summary>The merge game: its board, its popups, and every route of every theme as a row.</summary>
public sealed class MergePages() : MergeThemePages(MergeTheme.StPatricks)
{
    /// <summary>
    /// Entries are split by $ and hold row, column, item id and a state number. 3#3#40103#0 is the
    /// item that merge-guide-special fetches with GetSquare(3, 3). Five squares are not listed:
    /// 2#3, 3#2, 3#4, 4#2 and 4#3. The bubble, chest and discovery scenes count on 2#2, 4#0 and the
    /// equal pair at 2#0 and 2#1, so keep those when changing the board.
    /// </summary>
    const string LateBoard = "0#0#10109#0$0#1#20103#0$0#2#30101#2$0#3#10104#3$0#4#10106#3$1#0#10107#0$1#1#10108#0$1#2#10110#0"
        + "$1#3#10104#2$1#4#10105#3$2#0#10111#0$2#1#10111#0$2#2#10106#1$2#4#20105#0$3#0#10103#0$3#1#10105#0$3#3#40103#0$4#0#30102#0"
        + "$4#1#10106#0$4#4#20102#0";

    /// <summary>Seven items, of which the last but one is a tile skin.</summary>
    static readonly int[] ChestPrizes = [1, 2, 3, 4, 7, 21001, 26];

    public override IEnumerable<Page> Pages =>
    [
        .. MergeThemes.MakeAll().Select(theme => new Page($"merge-routes-{theme.Theme}", driver => ShowRoutes(driver, theme))),
        new("merge-preview", driver => Popup(driver, nameof(MergeStartMenu), level: 12)),
        new("merge-start", driver => Popup(driver, nameof(MergeStartMenu))),
        new("merge-rules", driver => Popup(driver, nameof(MergeHowToPlayMenu))) { Seconds = 2 },
        new("merge-map", driver => Begin(driver)),
        new("merge-guide-box", driver => Open(driver).Introduce()),
        new("merge-guide-drag", driver =>
        {
            Open(driver);
            driver.Tap("Supply");
        }) { Seconds = 1.6f },
        new("merge-guide-goal", driver => Open(driver).Guides.TriggerGuide(GuideTriggerType.Guide_KeepMerging)),
        new("merge-guide-special", driver =>
        {
            var menu = OpenLate(driver);
            menu.Guides.TriggerGuide(GuideTriggerType.Guide_SpecialItems, menu.Rules.Grid.GetSquare(3, 3)!.FilledProp);
        }),
        new("merge-board", driver => OpenLate(driver)),
        new("merge-bubble", driver => Tap(driver, OpenLate(driver), 2, 2)),
        new("merge-bubble-buy", driver =>
        {
            Tap(driver, OpenLate(driver), 2, 2);
            driver.Tap("BuyBubble");
        }),
        new("merge-chest", driver => Tap(driver, OpenLate(driver), 4, 0)),
        new("merge-discovery", driver =>
        {
            var menu = OpenLate(driver);
            // Both squares hold 10111 on the late board, so the drag merges them.
            driver.Drag(PlaceOf(menu, 2, 0), PlaceOf(menu, 2, 1));
        }),
        new("merge-busy", driver =>
        {
            // Fills 25 squares with pairs of equal ids: squares 0 and 1 get 10101, squares 20 and
            // 21 get 10111, and at 22 the remainder starts again from 10101. Squares 7, 11 and 13
            // have state 1.
            var squares = Enumerable.Range(0, 25).Select(i => $"{i / 5}#{i % 5}#{10101 + i / 2 % 11}#{(i is 7 or 11 or 13 ? 1 : 0)}");
            var menu = Open(driver, () => Lay(string.Join('$', squares)));
            driver.Drag(PlaceOf(menu, 0, 0), PlaceOf(menu, 0, 1));
            // Pressed and moved but not released, so the item is still held beside its equal while
            // the first merge plays.
            driver.Stage.Input.Press(PlaceOf(menu, 4, 0));
            driver.Stage.Input.Move(PlaceOf(menu, 4, 1) + new Vector2(40, 60));
        }) { Seconds = 0.45f },
        new("merge-final-chest", driver =>
        {
            var menu = Open(driver, () => Lay("2#2#10112#0"));
            Tap(driver, menu, 2, 2);
            Tap(driver, menu, 2, 2);
            driver.Advance(1.5f);
            driver.Escape();
        }),
        new("merge-chest-panel", driver =>
        {
            Open(driver);
            RewardManager.Instance.AddNeedGetReward(ChestPrizes.Select(id => new ItemData(TotalItemData.FromInt(id), 1)));
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.MergeChestRewardPanel, false, null);
        }) { Seconds = 2.5f },
        new("merge-no-boxes", driver => Open(driver, () => MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10))),
        new("merge-offers", driver => Popup(driver, nameof(MergeOfferMenu))),
        new("merge-offers-late", driver =>
        {
            Begin(driver);
            // Set after Begin and before the menu is shown, so that the menu opens with the later
            // offer.
            MergeModel.Instance.CurMergeOfferLevel = 5;
            MergeManager.Instance.Activity!.Look.Show(nameof(MergeOfferMenu));
        }),
        new("merge-more-boxes", driver => Popup(driver, nameof(MergeGetBoxMenu))),
        new("merge-end", driver => Popup(driver, nameof(MergeEndMenu))),
        new("merge-last-chance", driver => Popup(driver, nameof(MergeLastChanceMenu))),
        new("merge-give-up", driver => Popup(driver, nameof(MergeGiveUpMenu))),
        new("merge-worth", driver =>
        {
            OpenLate(driver);
            MergeManager.Instance.EndActivity();
        }),
        new("merge-worth-claimed", driver =>
        {
            OpenLate(driver);
            MergeManager.Instance.EndActivity();
            driver.Advance(2);
            driver.Tap("ClaimBoard");
        }) { Seconds = 2.5f },
        new("merge-lose", driver =>
        {
            Begin(driver);
            ShowWarning(driver, new MergeLosePanel());
        }),
    ];

    MergeMainMenuBase OpenLate(StageDriver driver) => Open(driver, () =>
    {
        Lay(LateBoard);
        MergeManager.PlayerData.AddStorePropId(40102);
    });

    /// <summary>Each route large, six to a line, and below it whole, small and grey.</summary>
    static void ShowRoutes(StageDriver driver, MergeActivityBase theme)
    {
        GameManager.CreateServices();
        // y is the top of the next line. It starts at 850 and AddLine lowers it, so it also tells
        // how much has been used at the end.
        var (root, tables, y) = (driver.Stage.Root, theme.Tables, 850f);
        root.Add(new Shape(1080, 1920, Skin.Ivory.Top, Skin.Ivory.Bottom));
        var sheet = root.Add(new Node());
        var routes = tables.Routes.Select(route => route.MergeRoute.Select(id => tables.Props.GetDataRow(id)!.AssetName).ToArray());
        // The attachments are added as one last route, so they are drawn in the same way.
        foreach (var names in routes.Append([.. tables.Attachments.Select(cover => cover.AssetName)]))
        {
            // A route of 12 gives two large lines of 192 each, gaps included, and one small line
            // of 102, so it takes 486 in height.
            foreach (var line in names.Chunk(6)) AddLine(line, 176, gray: 0);
            AddLine(names, 86, gray: 1);
        }

        sheet.Scale = MathF.Min(1, 1800 / (850 - y)); // many routes need more than a screen
        // Scaling also pulls the top edge towards zero, and this shift puts it back. At a height
        // of 3600 the scale is 0.5 and Y is 425, so the top is at 850 * 0.5 + 425 = 850 again.
        sheet.Y = 850 * (1 - sheet.Scale);

        void AddLine(string[] names, float side, float gray)
        {
            foreach (var thing in Row(y - side / 2, side, names, name => new Sprite(theme.Look.Picture(name), side, side) { Gray = gray }))
                sheet.Add(thing);
            y -= side + 16;
        }
    }
}
