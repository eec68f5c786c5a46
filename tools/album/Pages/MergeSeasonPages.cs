/*
 * Builds the album's merge pages for the themes with a look or a board of their own.
 * SmallBoardPages gives three common pages in the colours of the theme passed to it, and its
 * subclasses either take them as they are or put their own after base.Pages. SweetheartSquarePages
 * stands apart, as its larger board and its thief battle need other scenes. Boards are laid inside
 * the callback given to Open, and the scenes then drag or tap the squares that the board text has
 * filled.
 */
using Velmora.Game.Merge;

namespace Velmora.Album.Pages;

/// <summary>What every small board shows in its own colours.</summary>
public abstract class SmallBoardPages(MergeTheme theme, string name) : MergeThemePages(theme)
{
    /// <summary>
    /// Entries hold row, column, item id and a state number. The board page drags 3#3 onto 2#4,
    /// which both hold 10101, so these two must stay equal for the merge to happen.
    /// </summary>
    const string Busy = "0#0#10112#0$0#1#10111#0$0#2#10110#0$0#3#10104#3$0#4#10106#3$1#0#10107#0$1#1#10108#0$1#2#10109#0$1#3#10104#2"
        + "$1#4#10105#3$2#0#10102#0$2#1#10105#0$2#2#10106#1$2#4#10101#0$3#0#10103#0$3#3#10101#0$4#0#30102#0$4#1#10104#0$4#4#20102#0";

    public override IEnumerable<Page> Pages =>
    [
        new($"merge-{name}-start", driver => Popup(driver, nameof(MergeStartMenu))),
        new($"merge-{name}-rules", driver => Popup(driver, nameof(MergeHowToPlayMenu))) { Seconds = 2 },
        new($"merge-{name}-board", driver =>
        {
            var menu = Open(driver, () => Lay(Busy, stage: 7));
            driver.Drag(PlaceOf(menu, 3, 3), PlaceOf(menu, 2, 4));
        }) { Seconds = 0.45f },
    ];
}

public sealed class PumpkinNightPages() : SmallBoardPages(MergeTheme.Halloween, "pumpkin");

public sealed class MidnightBallPages() : SmallBoardPages(MergeTheme.Cinderella, "ball")
{
    public override IEnumerable<Page> Pages =>
    [
        .. base.Pages,
        new("merge-ball-princess", driver =>
        {
            // Only two equal items lie on the board, side by side, so the drag below can do
            // nothing but merge them.
            var menu = Open(driver, () => Lay("2#1#10108#0$2#2#10108#0", stage: 7));
            driver.Drag(PlaceOf(menu, 2, 1), PlaceOf(menu, 2, 2));
        }),
        new("merge-ball-opening", driver =>
            GameManager.UI.ShowUIForm(Begin(driver).NameOf(nameof(MergeOfferMenu)), userData: () => { })),
    ];
}

public sealed class WinterFeastPages() : SmallBoardPages(MergeTheme.Christmas, "feast")
{
    public override IEnumerable<Page> Pages =>
    [
        .. base.Pages,
        new("merge-feast-ornament", driver =>
        {
            var menu = Open(driver, () => Lay("2#1#10103#0$2#2#10103#0", stage: 2));
            driver.Drag(PlaceOf(menu, 2, 1), PlaceOf(menu, 2, 2));
        }),
        new("merge-feast-tree-bare", driver => Visit(driver, bestLevel: 3, dressed: 0)),
        new("merge-feast-timer-bubble", driver =>
        {
            Visit(driver, bestLevel: 3, dressed: 0);
            var period = MergeManager.Instance.Activity!;
            // Visit has left the Christmas menu open, so it can be looked up here and the bubble
            // added to it.
            var bubble = GameManager.UI.GetUIForm<MergeChristmasMenu>()!.Add(new ChristmasTimerBubble(period.Look));
            bubble.Show(new(330, 570), showAnim: true);
            bubble.Timer.StartCountdown(driver.Stage.Clock.Now.AddHours(2));
        }),
        new("merge-feast-tree-guide", driver => Visit(driver, bestLevel: 8, dressed: 2)),
        new("merge-feast-tree-lights", driver =>
        {
            // Five steps are dressed beforehand, so the tap on Decorate carries out the next one
            // on screen.
            Visit(driver, bestLevel: 12, dressed: 5);
            driver.Tap("Decorate");
        }) { Seconds = 3.6f },
    ];

    /// <summary>
    /// Gets the tree into a given state and then opens it. The stage laid is one below bestLevel,
    /// so 12 gives stage 11. The decorating has to come before the tap on Tree, so that the menu
    /// opens with the tree already dressed.
    /// </summary>
    void Visit(StageDriver driver, int bestLevel, int dressed)
    {
        var menu = Open(driver, () => Lay("", bestLevel - 1));
        // A new ChristmasTree is made for each step on the same activity, so the steps done cannot
        // depend on the tree object.
        for (var stage = 0; stage < dressed; stage++) new ChristmasTree(menu.Activity).Decorate();
        // Skipped for a bare tree, which has no step done yet.
        if (dressed > 0) new TreeBubble(1).Pop();
        driver.Tap("Tree");
        driver.Advance(1);
    }
}

public sealed class SweetheartSquarePages() : MergeThemePages(MergeTheme.LoveGiftBattle)
{
    /// <summary>
    /// There are 42 ids, enough for six rows of seven. The order matters: Throw lays them from row
    /// 5 upwards, so the three 10104 at the front land on 5#0, 5#1 and 5#2, where it taps them.
    /// </summary>
    static readonly int[] Things =
    [
        10104, 10104, 10104, 10101, 10102, 10103, 90102, 50101, 50102, 50103, 50104, 50105, 60101, 60102, 60103, 60104, 60105, 70101,
        70102, 70103, 70104, 70105, 70106, 80101, 80102, 80103, 80104, 80105, 80106, 80107, 80108, 40105, 20103, 30101, 90107,
        20101, 20102, 20104, 40101, 40102, 40103, 90104,
    ];

    public override IEnumerable<Page> Pages =>
    [
        new("merge-square-start", driver => Popup(driver, nameof(MergeStartMenu))),
        new("merge-square-rules", driver => Popup(driver, nameof(MergeHowToPlayMenu))) { Seconds = 2 },
        new("merge-square-board", driver => Open(driver)),
        new("merge-square-guide", driver => Open(driver).Guides.TriggerGuide(GuideTriggerType.Guide_DateMerge3)),
        new("merge-square-bouquets", driver => Throw(driver, stage: 4, bouquets: 3)) { Seconds = 0.85f },
        new("merge-square-flight", driver => Throw(driver, stage: 1, bouquets: 3)) { Seconds = 2.6f },
        new("merge-square-gift", driver => Throw(driver, stage: 1, bouquets: 3)) { Seconds = 5 },
        new("merge-square-success", driver => Show(driver, nameof(MergeEndMenu_Success))),
        new("merge-square-fail", driver => Show(driver, nameof(MergeEndMenu_Fail))),
        new("merge-square-leave", driver =>
            Show(driver, nameof(MergeGiveUpMenu) + "_LoveGiftBattle", () => ThiefBattle.BeginStage(ThiefBattle.Stages + 1))),
        new("merge-square-lose", driver =>
        {
            Begin(driver);
            ShowWarning(driver, new MergeLosePanel());
        }),
    ];

    /// <summary>
    /// The optional step runs between Begin and the form, so it can change the running battle
    /// before the form is shown. The leave page uses it to begin a stage one past the last.
    /// </summary>
    void Show(StageDriver driver, string form, Action? before = null)
    {
        Begin(driver);
        before?.Invoke();
        GameManager.UI.ShowUIForm(form);
    }

    /// <summary>
    /// The number of bouquets can be at most 3, as only the first three squares of row 5 hold the
    /// item that is thrown.
    /// </summary>
    void Throw(StageDriver driver, int stage, int bouquets)
    {
        var menu = Open(driver, () =>
        {
            // The stage is begun before the board is laid, so that beginning it cannot replace the
            // items.
            ThiefBattle.BeginStage(stage);
            // Index 0 goes to row 5, column 0, and index 41 to row 0, column 6.
            Lay(string.Join('$', Things.Select((id, i) => $"{5 - i / 7}#{i % 7}#{id}#0")));
        });
        for (var col = 0; col < bouquets; col++)
        {
            // Taps through the rules instead of the screen, so no position is needed. The short
            // pause below starts the throws 0.1 apart instead of all at once.
            menu.Rules.Tap(menu.Rules.Grid.GetSquare(5, col)!.FilledProp!);
            driver.Advance(0.1f);
        }
    }
}
