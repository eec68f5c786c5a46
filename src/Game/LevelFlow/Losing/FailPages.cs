namespace Velmora.Game.LevelFlow;

/// <summary>Walks the player through the warning pages that apply now, one for each feature that would lose something.</summary>
public sealed class FailPages : Node
{
    public static readonly Vector2 PageSize = new(800, 500);

    readonly Node panelArea;
    readonly Queue<BaseGameFailPanel> waiting = [];

    public FailPages()
    {
        Size = PageSize;
        Children = [new Well(PageSize.X, PageSize.Y), panelArea = new Node { Size = PageSize }];
    }

    /// <summary>Null once the last page is left.</summary>
    public BaseGameFailPanel? Current { get; private set; }

    /// <summary>The term for the host's ribbon.</summary>
    public string Title => Current?.Title ?? "";

    public bool HasNext => waiting.Count > 0;

    /// <summary>Leads from page to page. On the last one it gives the level up, and so waits until that can be read.</summary>
    public DelayButton? WayOut { get; set; }

    /// <summary>A page is on its way out: the host's buttons should wait.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Another page has come, perhaps with another <see cref="Title"/>.</summary>
    public Action? PageShown { get; set; }

    /// <summary>Collects the pages and shows the first. One always applies: the general warning, or that of the life.</summary>
    public void Open(FailHost host)
    {
        panelArea.DestroyChildren();
        waiting.Clear();
        IsLeaving = false;
        BaseGameFailPanel[] all =
        [
            new NormalLosePanel(), new StarAndPickaxeLosePanel(), new TimeLimitLosePanel(),
            .. LevelGuests.All.SelectMany(guest => guest.MakeLosePages()),
        ];
        foreach (var page in all) page.Active = false;
        foreach (var page in all) panelArea.Add(page);
        var applying = all.Where(page => page.ShownIn.HasFlag(host) && page.IsShowFailPanel).ToList();
        if (applying.Exists(page => page.IsSpecialPanel)) applying.RemoveAll(page => !page.IsSpecialPanel);
        foreach (var page in applying.OrderBy(page => page.PriorityType)) waiting.Enqueue(page);
        ShowNext();
    }

    /// <summary>Leaves the page on screen for the next one. No page is left twice, and the end is reached once.</summary>
    public void Next(Action noneLeft)
    {
        if (IsLeaving || Current is not { } page) return;
        IsLeaving = true;
        page.CloseFailPanel(() =>
        {
            if (Current != page) return; // the host has been opened anew meanwhile
            (IsLeaving, page.Active, Current) = (false, false, null);
            if (waiting.Count > 0) ShowNext();
            else noneLeft();
        });
    }

    void ShowNext()
    {
        Current = waiting.Dequeue();
        Current.Active = true;
        Current.ShowFailPanel();
        if (WayOut is { } button)
        {
            button.IsFinal = !HasNext;
            button.Renew();
        }
        PageShown?.Invoke();
    }
}
