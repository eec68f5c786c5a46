namespace Velmora.Game.League;

/// <summary>
/// The group, from the best down to the button at the lower edge: a taller screen shows more rows. While the player's row is out of
/// sight, a copy of it is pinned to that edge.
/// </summary>
public sealed class LeagueList : Node
{
    const float Top = 180, AboveEdge = 210, Breadth = 1030, Frame = 26, Offstage = 1100, SecondsBetweenRows = 0.1f;
    const int RowsHeard = 5;

    readonly Plaque? plaque;
    readonly ScrollArea scrollArea;
    readonly PersonRankPanelManager myRankPanel;
    readonly ItemPromptBox promptBox;
    readonly TextPromptBox textPromptBox;
    ScrollColumn? myScrollColumn;
    int ownIndex;

    public LeagueList()
    {
        Stretch = true;
        Children =
        [
            plaque = new Plaque(Breadth, 0) { Radius = 60 },
            scrollArea = new ScrollArea { Radius = 36, ContentPaddingTop = 6, ContentPaddingBottom = 6 },
            promptBox = new ItemPromptBox { CenterOffset = 30 },
            textPromptBox = new TextPromptBox { CenterOffset = 10 },
        ];
        // inside the list, so that a drag or the wheel on it moves the others
        myRankPanel = scrollArea.Add(new PersonRankPanelManager { Name = "PinnedRow", Scale = 1.03f, TakesTaps = true, Active = false });
    }

    public bool IsShowingAnim => scrollArea.IsShowingAnim;

    static PersonRankModel League => PersonRankModel.Instance;

    /// <param name="shownRank">Where the player's row stands until it climbs; by default where it belongs.</param>
    public void SetPanels(int? shownRank = null)
    {
        Clear();
        var members = League.RankDatas;
        ownIndex = members.FindIndex(League.IsSelf);
        var own = members[ownIndex];
        var start = Math.Clamp(shownRank - 1 ?? ownIndex, 0, members.Count - 1);
        members.RemoveAt(ownIndex);
        members.Insert(start, own);

        foreach (var member in members) scrollArea.AddColumnLast(new LeaderBoardRankScrollColumn(member));
        myScrollColumn = scrollArea.Columns[start];
        myRankPanel.InitPanel(own, ownIndex + 1);
        scrollArea.OnInit(start == ownIndex ? 0 : start);
    }

    public void Clear()
    {
        this.KillTweens();
        myRankPanel.KillTweens(complete: true);
        scrollArea.OnReset();
        (myScrollColumn, scrollArea.CanDrag) = (null, true);
        HidePrompts();
    }

    /// <summary>The player's row climbs to its place if it has to; else the rows slide in.</summary>
    /// <param name="climbed">It has arrived there.</param>
    /// <returns>True: it climbs.</returns>
    public bool Present(Action? climbed = null)
    {
        if (myScrollColumn == null) return false;
        var climbs = myScrollColumn.Index != ownIndex;
        if (climbs) Climb(myScrollColumn, climbed);
        else SlideIn();
        return climbs;
    }

    /// <summary>The last row climbs to the top: the longest move there is. No rank changes by it.</summary>
    public void ExchangePanel() => scrollArea.DoPanelMove(scrollArea.Columns.Count - 1, 0);

    protected override void OnEnable()
    {
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        Stage.Current.Input.AnyPress += HidePrompts;
    }

    protected override void OnDisable()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        Stage.Current.Input.AnyPress -= HidePrompts;
    }

    protected override void OnResized()
    {
        if (plaque == null) return; // the first size comes before the children
        var height = Top + Height / 2 - AboveEdge;
        plaque.Y = scrollArea.Y = Top - height / 2;
        plaque.Height = height;
        scrollArea.Size = new(Breadth - 16, height - 2 * Frame);
    }

    protected override void OnUpdate()
    {
        if (myScrollColumn == null || IsShowingAnim)
        {
            myRankPanel.Active = false;
            return;
        }
        var y = scrollArea.Height / 2 + scrollArea.Content.Y + scrollArea.GetColumnLocalPosition(myScrollColumn.Index).Y;
        var edge = (scrollArea.Height - PersonRankPanelManager.Pitch) / 2;
        myRankPanel.Active = MathF.Abs(y) > edge;
        myRankPanel.Y = MathF.CopySign(edge, y);
    }

    void Climb(ScrollColumn own, Action? climbed)
    {
        var rises = own.Index > ownIndex;
        scrollArea.DoPanelMove(own.Index, ownIndex, () =>
        {
            if (rises && own.Instance is { } row) RewardEffects.Fountain(this, FromCanvas(row.CanvasPosition));
            climbed?.Invoke();
        });
    }

    void SlideIn()
    {
        (scrollArea.IsShowingAnim, scrollArea.CanDrag) = (true, false);
        var show = Tween.Sequence(this);
        foreach (var (i, row) in scrollArea.Columns.Select(column => column.Instance).OfType<Node>().Index())
        {
            var start = i * SecondsBetweenRows;
            row.X = Offstage;
            show.Insert(start, row.MoveXTo(-20, 0.5f).SetEase(Ease.InCubic))
                .Insert(start + 0.5f, row.MoveXTo(0, 0.2f).SetEase(Ease.InOutCubic));
            if (i < RowsHeard) show.CallAt(start + 0.2f, () => GameManager.Sound.PlayAudio("SFX_League_List_Insert"));
        }
        show.OnComplete(() =>
        {
            (scrollArea.IsShowingAnim, scrollArea.CanDrag, myRankPanel.X) = (false, true, Offstage);
            myRankPanel.MoveXTo(0, 0.3f);
        });
    }

    void OnCommonEvent(object? sender, GameEventArgs e)
    {
        if (e is CommonEventArgs { Type: CommonEventType.ShowPersonRankRewardPromptBox, UserDatas: [int rank, _, Vector2 chest] })
        {
            promptBox.Init([.. League.RewardsOf(rank).Select(reward => new ItemData(reward.Key, reward.Value))]);
            promptBox.ShowPromptBox(PromptBoxShowDirection.Down, chest);
        }
        else if (e is CommonEventArgs { Type: CommonEventType.ShowPersonRankTextPromptBox, UserDatas: [_, Vector2 arrow] })
        {
            textPromptBox.SetText("PersonRank.PromotionZone", $"{League.UpRange}");
            textPromptBox.ShowPromptBox(PromptBoxShowDirection.Down, arrow);
        }
    }

    void HidePrompts(Pointer? pointer = null)
    {
        promptBox.HidePromptBox();
        textPromptBox.HidePromptBox();
    }
}
