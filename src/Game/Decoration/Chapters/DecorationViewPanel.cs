/*
 * Runs the list of chapters: a column for "coming soon" on top, then the areas from last to first.
 * OnInit decides whether an unlock is due, and OnShow then plays it as a timed coroutine or sends
 * the player to the finished area's chest. InAnim is the common lock: while it is set, closing,
 * visiting and decorating do nothing. Download news reaches a chapter's panel through EntryOf, and
 * the panels call back into GoDecorate, Visit and Downloads.
 */
using System.Collections;

namespace Velmora.Game.Decoration;

/// <summary>
/// All chapters as a quilt, the newest on top. From here the player goes to decorate or to visit a place,
/// and here a finished chapter is sewn on and the next one opens.
/// </summary>
public sealed class DecorationViewPanel : CenterForm, ICustomOnEscapeBtnClicked
{
    const int ComingSoon = StoryProgress.LastArea + 1;
    const float ColumnHeight = 800, ScrollSeconds = 0.5f;

    readonly ScrollArea scrollArea;
    readonly CloseButton closeBtn;

    public DecorationViewPanel()
    {
        Children =
        [
            new SceneCover(),
            new Quilt(),
            scrollArea = new ScrollArea { Stretch = true, ContentPaddingTop = 220, ContentPaddingBottom = 60 },
            new Shape(1100, 260, Palette.Ink, Palette.Ink.WithAlpha(200), Palette.Ink.Clear())
            {
                Anchor = Anchors.Top, Pivot = Anchors.Top,
            },
            new Ribbon(560, 128, Skin.Pink, "Decoration.Chapters") { Anchor = Anchors.Top, Y = -98 },
            closeBtn = new CloseButton(112)
            {
                Name = "closeBtn", Anchor = Anchors.Top, Position = new(456, -98), Clicked = OnEscapeBtnClicked,
            },
        ];
        Downloads = new(area => EntryOf(area)?.Refresh());
    }

    /// <summary>A chapter is being unlocked, or the player is on the way to one: taps are ignored.</summary>
    public bool InAnim { get; private set; }

    /// <summary>The chapter that is complete but still looks as before, until it has been sewn on; 0 for none.</summary>
    public int FinishingArea { get; private set; }

    public ChapterDownloads Downloads { get; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The area is read before BeginUnlock, so it is the chapter just completed. FinishingArea
        // must be set before the columns are filled, because the panels ask for it when they
        // choose their look.
        var area = StoryProgress.NewestArea;
        InAnim = StoryProgress.BeginUnlock();
        FinishingArea = InAnim ? area : 0;
        closeBtn.Active = scrollArea.CanDrag = !InAnim;
        Downloads.Listen();

        scrollArea.AddColumnLast(new ComingSoonColumn());
        for (var id = StoryProgress.LastArea; id >= 1; id--) scrollArea.AddColumnLast(new DecorationScrollPanel(this, id));
        // Once the last reward is taken there is no chapter left to continue, so the list opens at
        // "coming soon", column 0.
        var isAllTold = !InAnim && DecorationModel.Instance.GetTargetAreaGetReward(StoryProgress.LastArea);
        scrollArea.OnInit(IndexOf(isAllTold ? ComingSoon : area));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        if (FinishingArea > 0) Run(UnlockNewArea(FinishingArea));
        else if (StoryProgress.IsRewardDue && !DecorationModel.Instance.inAreaCompleteAnim) Tween.Delay(0, CompleteFirst, this);
    }

    public override void OnRelease()
    {
        // Undoes the Listen of OnInit; otherwise the events would go on calling a released list.
        Downloads.StopListening();
        scrollArea.OnReset();
        base.OnRelease();
    }

    public override void OnLanguageChanged()
    {
        base.OnLanguageChanged();
        scrollArea.Refresh(); // the dates
    }

    public void OnEscapeBtnClicked()
    {
        if (!InAnim) HideSelf();
    }

    public void GoDecorate(int area)
    {
        // The area is chosen before the form opens, and a leftover visit is cleared. An open
        // decoration form is hidden first, then shown again for the new area. The list closes only
        // once that form has appeared.
        var model = DecorationModel.Instance;
        if (InAnim) return;
        model.SetDecorationOperatingAreaID(area);
        if (model.TempDecoratingOperatingAreaID > 0) model.ClearTempDecoratingOperatingAreaID();
        GameManager.UI.HideUIForm(nameof(DecorationOperationPanel));
        GoTo(nameof(DecorationOperationPanel), arrived: HideSelf);
    }

    public void Visit(int area)
    {
        if (InAnim) return;
        // A visit sets only the temporary area, so the one being decorated stays chosen, and the
        // list stays open underneath.
        DecorationModel.Instance.SetTempDecoratingOperatingAreaID(area);
        GoTo(nameof(DecorationViewFinishedAreaPanel), arrived: null);
    }

    /// <summary>
    /// Columns count down: "coming soon" is 0, the last area 1 and area 1 sits at LastArea.
    /// </summary>
    static int IndexOf(int area) => ComingSoon - area;

    /// <summary>
    /// Null when the column has no panel at present or the number is no area. The -1 of an unknown
    /// download gives LastArea + 2, past the last column, so such news is dropped.
    /// </summary>
    DecorationPanel? EntryOf(int area) => scrollArea.Columns.ElementAtOrDefault(IndexOf(area))?.Instance as DecorationPanel;

    /// <summary>The chest of a finished area comes before the next one.</summary>
    void CompleteFirst()
    {
        // The flag keeps OnShow from starting this twice. It is taken back if the menu can't be
        // shown, or the reward would not be offered again.
        DecorationModel.Instance.inAreaCompleteAnim = true;
        HideSelf();
        GameManager.UI.ShowUIForm(
            nameof(DecorationAreaCompleteMenu), showFailAction: () => DecorationModel.Instance.inAreaCompleteAnim = false);
    }

    void GoTo(string form, Action? arrived)
    {
        InAnim = true; // at once: the back key may come in the next frame
        Run(Open());

        IEnumerator Open()
        {
            // the map hears of the new area in the next frame
            yield return null;
            yield return null;
            // Both outcomes release InAnim; after a failure the list would otherwise ignore taps
            // for good. It is released before arrived, which may close the list.
            GameManager.UI.ShowUIForm(form, _ =>
            {
                InAnim = false;
                arrived?.Invoke();
            }, () => InAnim = false);
        }
    }

    /// <summary>
    /// Plays the whole unlock in about 4 seconds: sew on the finished chapter, scroll to the next,
    /// open it, then give control back.
    /// </summary>
    IEnumerator UnlockNewArea(int finished)
    {
        yield return Wait.Seconds(0.1f);
        // Cleared before the animation, whose Refresh must already see the chapter as finished.
        FinishingArea = 0;
        EntryOf(finished)?.PlayLastChapterFinishAnim();
        yield return Wait.Seconds(DecorationPanel.FinishSeconds);

        scrollArea.CenterTheTargetColumn(IndexOf(finished + 1), ScrollSeconds);
        yield return Wait.Seconds(ScrollSeconds);
        // Saved only when the next chapter is in view, and before its animation, which reads the
        // new state. After the last area the target is "coming soon", for which EntryOf gives
        // null.
        StoryProgress.Unlock(finished + 1);
        EntryOf(finished + 1)?.PlayRecentChapterUnlockAnim();
        scrollArea.CanDrag = false;
        yield return Wait.Seconds(1);

        // The button shows a little earlier than it works: InAnim blocks it for another 0.3
        // seconds, in which the padlock finishes its fall.
        closeBtn.Active = true;
        yield return Wait.Seconds(0.3f);
        InAnim = false;
        scrollArea.CanDrag = true;
    }

    sealed class DecorationScrollPanel(DecorationViewPanel browser, int area) : ScrollColumn<DecorationPanel>(ColumnHeight)
    {
        /// <summary>
        /// Binds the panel to this column's area whenever the column shows it, which also wipes
        /// what an earlier chapter left behind.
        /// </summary>
        protected override void Show(DecorationPanel row) => row.InitializePanel(browser, area);
    }

    sealed class ComingSoonColumn() : ScrollColumn<DecorationPanelComingSoon>(ColumnHeight)
    {
        protected override void Show(DecorationPanelComingSoon row) { }
    }

    sealed class Quilt : Cloth
    {
        protected override object LookKey => typeof(Quilt);

        protected override void Paint(SKCanvas canvas) => canvas.Quilting(Box);
    }
}
