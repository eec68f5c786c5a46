/*
 * Shows one of two goal lists as a scrolling column of notes and keeps it in step with the
 * objective manager. ShowTab throws the old notes away and starts afresh; objective events and
 * language changes go through Refresh, which keeps the notes that still apply, pins new ones and
 * has Arrange place them all. A claimed note holds up this rebuilding until it calls CloseGap,
 * which drops it and refreshes again.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Objectives;

/// <summary>The cork board: today's goals on one tab, the all-time ones on the other.</summary>
public sealed class ObjectivePanel : CenterForm
{
    const float Pitch = 256, TopGap = 26, SlipRoom = 130, SlideStagger = 0.04f;

    /// <summary>
    /// The notes from top to bottom. A folding note has already left this list, though it still
    /// hangs in the scroll content.
    /// </summary>
    readonly List<ObjectiveColumn> notes = [];
    readonly Tab dailyTab, allTimeTab;
    readonly ScrollView list;
    readonly Node slip, openingSlip, allDone;
    readonly ClockBar midnight;
    bool isAllTime;

    public ObjectivePanel()
    {
        Children =
        [
            Scenes.Show("ObjectiveBoard"),
            new Ribbon(600, 140, CorkBoardArt.Teal, "Objective.Title") { Y = 852 },
            new CloseButton { Name = "Close", Position = new(466, 878), Clicked = HideSelf },
            dailyTab = new Tab("Objective.Daily") { Name = "Daily", X = -192, Clicked = () => ShowTab(allTime: false) },
            allTimeTab = new Tab("Objective.AllTime") { Name = "AllTime", X = 192, Clicked = () => ShowTab(allTime: true) },
            list = new ScrollView { Y = -167, Size = new(976, 1478), Radius = 34 },
            allDone = new Node
            {
                Y = -160,
                Children =
                [
                    new Sprite("Sign[Rays]", 760, 760) { Y = 90 },
                    new Sprite("ThingsLarge[trophy]", 380, 380) { Y = 90 },
                    new RichTextLocalize("Objective.All done", TextLooks.Gold, 72) { Y = -220, Size = new(820, 180) },
                ],
            },
        ];
        slip = list.Content.Add(new Sprite("ObjectiveBoard[Slip]")
        {
            Anchor = Anchors.Top, Y = -86,
            Children =
            [
                new RichTextLocalize("Objective.Day ends in", TextLooks.Reading, 44) { X = -134, Size = new(370, 84), Reading = true },
                midnight = new ClockBar(60) { X = 196 },
            ],
        });
        openingSlip = list.Content.Add(new Sprite("ObjectiveBoard[Slip]") { Anchor = Anchors.Top, Y = slip.Y - SlipRoom });
        var opening = openingSlip.Add(new RichTextLocalize("Objective.Opening day", TextLooks.Reading, 40) { Size = new(640, 92), Reading = true });
        opening.SetParameterValue("level", $"{Constant.Objective.UnlockLevel}");
    }

    static ObjectiveComponent Goals => GameManager.Objective;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        Goals.RefreshDailyObjective(); // the set may have turned since: the tab is chosen by what is on the board now
        var hasMoreToOffer = Goals.CountCompleted(isAllTime: true) > 0 || Goals.CurDailyObjectiveIds.Count == 0;
        // The all-time tab opens first only if no daily reward waits and it has something better
        // to show. With no daily reward and two all-time ones it opens; with none on either side
        // the daily tab does, unless it has no goals.
        ShowTab(allTime: Goals.CountCompleted(isAllTime: false) == 0 && Goals.CurAllTimeObjectiveIds.Count > 0 && hasMoreToOffer);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnRelease();
    }

    public override void OnLanguageChanged()
    {
        // Each unsealed note reads its title anew here.
        Refresh();
        base.OnLanguageChanged();
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is CommonEventArgs { Type: CommonEventType.Objective }) Refresh();
    }

    void ShowTab(bool allTime)
    {
        // Must be set before Refresh, which reads it to choose the goals and passes it on to new
        // notes.
        isAllTime = allTime;
        (dailyTab.IsOpen, allTimeTab.IsOpen, slip.Active) = (!allTime, allTime, !allTime);
        if (allTime) Goals.RefreshAllTimeObjective(isObjectiveClaim: false);
        else Goals.RefreshDailyObjective();
        // Goes through the content instead of the notes list, so that a note still folding away is
        // removed too. The copy keeps the loop independent of the children it destroys.
        foreach (var note in list.Content.Children.OfType<ObjectiveColumn>().ToList()) note.Destroy();
        notes.Clear();
        GameManager.Sound.PlayUISound("SFX_League_List_Insert");
        Refresh();
        list.Stop();
        // Comes after Refresh, which may change the content's height.
        list.VerticalPosition = 1;
    }

    /// <summary>Brings the board in line with what is offered. Notes that stay keep their order.</summary>
    void Refresh()
    {
        (dailyTab.Waiting, allTimeTab.Waiting) = (Goals.CountCompleted(isAllTime: false), Goals.CountCompleted(isAllTime: true));
        openingSlip.Active = !isAllTime && Goals.IsOpeningDay;
        midnight.StartCountdown(Dates.Midnight);
        foreach (var note in notes) note.Refresh();
        // While a claimed note is being stamped, the others update but none is added, removed or
        // moved. If two are sealed, the work waits until the second has called CloseGap.
        if (notes.Exists(note => note.IsSealed)) return;

        var offered = Goals.GetSortedObjectives(isAllTime);
        foreach (var note in notes.Where(note => !offered.Contains(note.Goal))) note.Destroy();
        notes.RemoveAll(note => note.IsDestroyed);
        // The list makes Pin run once for each goal; a lazy query would pin new notes each time it
        // was read.
        var fresh = offered.Except(notes.Select(note => note.Goal)).Select(Pin).ToList();
        var done = fresh.FindAll(note => Goals.CheckObjectiveCompleted(note.Goal.ID, isAllTime));
        // New notes that can be claimed go to the top, the other new ones to the end. With A and B
        // on the board, a finished C and an open D give C, A, B, D.
        notes.InsertRange(0, done);
        notes.AddRange(fresh.Except(done));
        Arrange(fresh);
    }

    ObjectiveColumn Pin(ObjectiveData goal) => list.Content.Add(new ObjectiveColumn(goal, isAllTime) { Screen = this, Folding = CloseGap });

    void CloseGap(ObjectiveColumn note)
    {
        // Has to leave the list first, or its seal would make Refresh stop early.
        notes.Remove(note);
        Refresh();
    }

    void Arrange(List<ObjectiveColumn> fresh)
    {
        // Each visible slip pushes the notes down by 130: they start at 26 on the all-time tab, at
        // 156 under the daily slip and at 286 with the opening-day slip as well.
        var top = TopGap + SlipRoom * list.Content.Children.Count(part => part.Active && (part == slip || part == openingSlip));
        foreach (var (i, note) in notes.Index())
        {
            // The middle of the row, below the content's top edge: with one slip the first note
            // lies at -284, the second at -540.
            var y = -top - (i + 0.5f) * Pitch;
            // A new note takes its row at once, because SlideIn only moves it sideways; the others
            // glide to theirs.
            if (fresh.Contains(note)) note.Y = y;
            else note.MoveYTo(y, 0.35f).SetEase(Ease.InOutQuad);
        }
        foreach (var (i, note) in fresh.Index()) note.SlideIn(i * SlideStagger);
        // Never shorter than the view. Six notes under one slip need 156 + 1536 + 26 = 1718, more
        // than the list's 1478, so they scroll; five need 1462 and don't.
        list.Content.Size = new(list.Width, MathF.Max(list.Height, top + notes.Count * Pitch + TopGap));
        // Not reached while a claimed note is still in the list, so the trophy waits until the
        // last one starts to fold.
        allDone.Active = notes.Count == 0;
    }

    sealed class Tab : CandyButton
    {
        readonly Badge mark;

        public Tab(string text) : base(364, 116, Skin.Yellow, text)
        {
            Y = 652;
            mark = Add(new Badge { Position = new(160, 50) });
        }

        public bool IsOpen { set => Skin = value ? Skin.Yellow : CorkBoardArt.ShadedTeal; }

        public int Waiting { set => mark.Count = value; }
    }
}
