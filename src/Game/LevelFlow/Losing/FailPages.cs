namespace Velmora.Game.LevelFlow;

/// <summary>
/// Shows what the player would lose now: a single warning has its large page, several share one. A lost level first says how it
/// could go on.
/// </summary>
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
        var applying = all.Where(page => page.ShownIn.HasFlag(host) && page.IsShowFailPanel).OrderBy(page => page.PriorityType).ToList();
        var special = applying.FindAll(page => page.IsSpecialPanel);
        foreach (var page in special.Count > 0 ? special : Gather(applying, host)) waiting.Enqueue(page);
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

    IEnumerable<BaseGameFailPanel> Gather(List<BaseGameFailPanel> applying, FailHost host)
    {
        if (applying.Find(page => page is NormalLosePanel) is { } explanation) yield return explanation;
        var warnings = applying.FindAll(page => page is not NormalLosePanel);
        var telling = warnings.FindAll(page => page.Stakes.Any() && !(host == FailHost.Offer && page.GoesWithoutSaying));
        if (telling.Count > 1) yield return panelArea.Add(new StakesPanel(telling) { Active = false });
        else if (telling.Count == 1) yield return telling[0];
        else if (warnings.Find(page => page.GoesWithoutSaying) is { } general) yield return general;
    }

    void ShowNext()
    {
        Current = waiting.Dequeue();
        Current.Active = true;
        Current.ShowFailPanel();
        PageShown?.Invoke();
    }
}
