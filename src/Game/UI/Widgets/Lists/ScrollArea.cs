namespace Velmora.Game.UI;

/// <summary>A list of any length, from top to bottom. Only the rows near its window are on stage.</summary>
public partial class ScrollArea : ScrollView
{
    /// <summary>So far past the window's edges rows are kept ready.</summary>
    const float ReadyRange = 400;

    readonly List<ScrollColumn> columns = [];
    Tween? scrolling;
    float shownFrom = float.NaN;
    bool isInit;

    public IReadOnlyList<ScrollColumn> Columns => columns;

    public int Count => columns.Count;

    public float ContentPaddingTop { get; set; }

    public float ContentPaddingBottom { get; set; }

    /// <summary>Moves the middle to which rows are centred; a share of the way that the list can scroll.</summary>
    public float CenterVerticalDelta { get; set; }

    /// <summary>A row has come near the window.</summary>
    public Action<ScrollColumn>? OnSpawnAction { get; set; }

    /// <summary>Lays out the rows and begins with one of them in the middle.</summary>
    public void OnInit(int currentIndex = 0)
    {
        isInit = true;
        Arrange();
        CenterTheTargetColumn(currentIndex);
    }

    /// <summary>Empties the list, and forgets who listened to it.</summary>
    public void OnReset()
    {
        EndMove();
        scrolling?.Kill();
        Stop();
        (isInit, IsShowingAnim) = (false, false);
        (OnSpawnAction, Moved) = (null, null);
        foreach (var column in columns) column.Unspawn();
        columns.Clear();
    }

    public void AddColumnFirst(ScrollColumn column) => Insert(0, column);

    /// <param name="follow">The list moves on so that the new row comes into sight.</param>
    public void AddColumnLast(ScrollColumn column, bool follow = false)
    {
        Insert(Count, column);
        if (follow) ScrollTo(0, 0.2f, Ease.OutQuad);
    }

    /// <summary>False when there is no such row.</summary>
    public bool AddColumnAfter(int index, ScrollColumn column)
    {
        if (!Has(index)) return false;
        Insert(index + 1, column);
        return true;
    }

    /// <summary>The rows below close up, in so many seconds.</summary>
    public bool RemoveColumnByIndex(int index, float lerpTime = 0)
    {
        if (!Has(index)) return false;
        EndMove();
        columns[index].Unspawn();
        columns.RemoveAt(index);
        Arrange(lerpTime);
        return true;
    }

    public bool RemoveColumnByID(string id, float lerpTime = 0) =>
        RemoveColumnByIndex(columns.FindIndex(column => column.ID == id), lerpTime);

    public ScrollColumn? GetColumn(string name) => columns.Find(column => column.ColumnName == name);

    public ScrollColumn[] GetColumns(string name) => [.. columns.Where(column => column.ColumnName == name)];

    public void Refresh()
    {
        foreach (var column in columns) column.Refresh();
    }

    /// <summary>The middle of a row in the content; past the ends of the list, the edges.</summary>
    public Vector2 GetColumnLocalPosition(int index) =>
        new(0, -(index < 0 ? ContentPaddingTop : Has(index) ? columns[index].Center : Content.Height - ContentPaddingBottom));

    /// <summary>The number of the row in the middle of the window, counted from 1.</summary>
    public int GetViewportCenterIndex()
    {
        var middle = Content.Y + Height / 2;
        return Math.Clamp(columns.Count(column => column.Center - column.Height / 2 <= middle), 1, Math.Max(1, Count));
    }

    /// <summary>
    /// Answers the position (1 at the top, 0 at the bottom) at which the row stands in the middle, or as near to it as the list reaches.
    /// 2.5 is half way between two rows.
    /// </summary>
    public float CenterTheTargetColumn(float index, float duration = 0, Ease ease = Ease.OutQuad)
    {
        var range = Content.Height - Height;
        var upper = (int)MathF.Floor(index);
        var y = float.Lerp(GetColumnLocalPosition(upper).Y, GetColumnLocalPosition(upper + 1).Y, index - upper);
        var position = range <= 0 ? 1 : Math.Clamp(1 + CenterVerticalDelta + (y + Height / 2) / range, 0, 1);
        ScrollTo(position, duration, ease);
        return position;
    }

    /// <summary>The row that is nearest to the window's upper edge moves there, so that none begins cut off.</summary>
    public void AlignToRow()
    {
        var range = Content.Height - Height;
        if (range <= 0 || Count == 0) return;
        var top = columns.Select(column => column.Center - column.Height / 2).MinBy(edge => Math.Abs(edge - Content.Y));
        VerticalPosition = Math.Clamp(1 - top / range, 0, 1);
    }

    /// <summary>Finds every row's place. Rows on stage go there at once, or in so many seconds.</summary>
    public void Arrange(float seconds = 0)
    {
        var y = ContentPaddingTop;
        for (var i = 0; i < Count; i++)
        {
            columns[i].Index = i;
            columns[i].Center = y + columns[i].Height / 2;
            y += columns[i].Height;
        }
        Content.Size = new(Width, y + ContentPaddingBottom);
        foreach (var column in columns) Place(column, seconds);
        shownFrom = float.NaN;
        ShowNearRows();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isInit && Content.Y != shownFrom) ShowNearRows();
    }

    protected override void OnResized()
    {
        base.OnResized();
        shownFrom = float.NaN;
    }

    void Insert(int index, ScrollColumn column)
    {
        columns.Insert(index, column);
        if (isInit) Arrange();
    }

    bool Has(int index) => index >= 0 && index < Count;

    void ShowNearRows()
    {
        shownFrom = Content.Y;
        // those that leave first: their nodes go on to those that come
        for (var i = 0; i < Count; i++)
        {
            if (columns[i].Instance != null && !IsNear(columns[i])) columns[i].Unspawn();
        }
        for (var i = 0; i < Count; i++)
        {
            if (columns[i].Instance != null || !IsNear(columns[i])) continue;
            columns[i].Spawn(Content);
            Place(columns[i]);
            OnSpawnAction?.Invoke(columns[i]);
        }
    }

    bool IsNear(ScrollColumn column) => column == moving
        || column.Center + column.Height / 2 > shownFrom - ReadyRange
            && column.Center - column.Height / 2 < shownFrom + Height + ReadyRange;

    void Place(ScrollColumn column, float seconds = 0)
    {
        if (column.Instance is not { } row) return;
        var y = -column.Center - (overtaken.Contains(column) ? wayOfOvertaken : 0);
        if (seconds > 0) row.MoveTo(0, y, seconds);
        else row.Position = new(0, y);
    }

    void ScrollTo(float position, float seconds, Ease ease)
    {
        Stop();
        scrolling?.Kill();
        if (seconds <= 0)
        {
            VerticalPosition = position;
            ShowNearRows();
            return;
        }
        CanDrag = false;
        scrolling = Tween.Value(VerticalPosition, position, seconds, value => VerticalPosition = value, this)
            .SetEase(ease)
            .OnKill(() => CanDrag = true);
    }
}
