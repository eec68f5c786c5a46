/*
 * Slides between pages that are made on demand and destroyed when out of sight. All movement goes
 * through MoveTo, which sets the fractional place and decides which pages exist. Arrows and drags
 * both end in SwipeToPage, which calls OnLeavePage, changes CurrentPage and glides there, with
 * OnReachPage on arrival. IsSwiping blocks new turns and drags while a glide runs. Subclasses hook
 * in through the two virtual methods and SwipeDuration.
 */
namespace Velmora.Game.Cards;

/// <summary>
/// Pages side by side, turned one at a time by a drag or an arrow, with a dot for each. Only those in sight are on stage, and a turn
/// always ends before the next begins.
/// </summary>
public class PageSwiper : Node, IDraggable
{
    const float PageWidth = 1080, SwipeThreshold = 0.2f, GivesWayAtEnds = 0.25f, DotPitch = 44, ArrowX = 440;

    readonly Func<int, Node> makePage;
    readonly Dictionary<int, Node> pages = [];
    readonly Node content, leftButton, rightButton, mark;
    /// <summary>
    /// The page position in view, with fractions: 2.25 is a quarter of the way from page 2 to page
    /// 3. CurrentPage is the whole page it rests on or glides to.
    /// </summary>
    float place;
    bool isHeld;

    /// <param name="footY">Where dots and arrows stand.</param>
    public PageSwiper(int totalPages, int firstPage, float footY, Func<int, Node> makePage)
    {
        (TotalPages, CurrentPage, this.makePage) = (totalPages, firstPage, makePage);
        (Stretch, TakesTaps) = (true, true);
        Children =
        [
            content = new Clip { Stretch = true },
            .. Enumerable.Range(0, totalPages).Select(page =>
                new Shape(20, 20, Palette.White.WithAlpha(130)) { Radius = 10, Position = new(DotX(page), footY) }),
            mark = new Sprite("Sign[Star]", 50, 50) { Y = footY },
            leftButton = new SymbolButton(Symbol.Back, Skin.Yellow, 112) { Name = "Left", Position = new(-ArrowX, footY), Clicked = PreviousPage },
            rightButton = new SymbolButton(Symbol.Next, Skin.Yellow, 112)
            {
                Name = "Right", Position = new(ArrowX, footY), Clicked = NextPage,
            },
        ];
        // Puts the first page on stage without OnReachPage, so an owner that acts on reached pages
        // must handle this one itself.
        MoveTo(firstPage);
        MarkPage();
    }

    public int TotalPages { get; }

    /// <summary>Counted from 0; during a turn already the page that comes.</summary>
    public int CurrentPage { get; private set; }

    public bool IsSwiping { get; private set; }

    protected virtual float SwipeDuration => 0.3f;

    /// <summary>
    /// Null when the current page isn't on stage, as when a turn has begun but its page is not yet
    /// in sight.
    /// </summary>
    protected Node? Page => pages.GetValueOrDefault(CurrentPage);

    public void PreviousPage() => SwipeToPage(CurrentPage - 1);

    public void NextPage() => SwipeToPage(CurrentPage + 1);

    public void SwipeToPage(int page)
    {
        if (IsSwiping || page < 0 || page >= TotalPages) return;
        // Must come before CurrentPage changes, because Page looks up the page being left by that
        // number.
        OnLeavePage();
        CurrentPage = page;
        Glide(SwipeDuration, () =>
        {
            MarkPage();
            OnReachPage();
        });
    }

    /// <summary>
    /// A drag that begins during a glide stays ignored to its end, even if the glide finishes
    /// first.
    /// </summary>
    public void OnDragStart(Pointer pointer) => isHeld = !IsSwiping;

    public void OnDrag(Pointer pointer)
    {
        if (!isHeld || IsSwiping) return;
        // Measured from where the press began, not step by step: from page 2, a drag of 270 to the
        // left gives 2 + 0.25, so 2.25.
        var dragged = CurrentPage - (FromCanvas(pointer.Position) - FromCanvas(pointer.PressedAt)).X / PageWidth;
        // A drag reaches at most the next page on either side, and past the first or last page
        // only a quarter: with 9 pages, from -0.25 to 8.25.
        MoveTo(Math.Clamp(dragged, Math.Max(CurrentPage - 1, -GivesWayAtEnds), Math.Min(CurrentPage + 1, TotalPages - 1 + GivesWayAtEnds)));
    }

    public void OnDragEnd(Pointer pointer)
    {
        if (!isHeld) return;
        isHeld = false;
        var way = place - CurrentPage;
        // At either end the quarter page is over the threshold too, but SwipeToPage turns down a
        // page that doesn't exist.
        if (MathF.Abs(way) > SwipeThreshold) SwipeToPage(CurrentPage + MathF.Sign(way));
        // No turn has begun, as the drag was too short or there is no page that way, so the
        // current page glides back in half the time.
        if (!IsSwiping) Glide(SwipeDuration / 2);
    }

    protected virtual void OnLeavePage() { }

    protected virtual void OnReachPage() { }

    /// <summary>
    /// Centres the row of dots on 0: with 4 pages they stand at -66, -22, 22 and 66.
    /// </summary>
    float DotX(int page) => (page - (TotalPages - 1) / 2f) * DotPitch;

    void Glide(float seconds, Action? arrived = null)
    {
        // Also set when a page only glides back, so the arrows do nothing until it rests.
        IsSwiping = true;
        Tween.Value(place, CurrentPage, seconds, MoveTo, this).SetEase(Ease.OutCubic).OnComplete(() =>
        {
            // Cleared before arrived runs, so that code called on arrival may start another turn.
            IsSwiping = false;
            MoveTo(CurrentPage);
            arrived?.Invoke();
        });
    }

    void MoveTo(float newPlace)
    {
        place = newPlace;
        for (var page = 0; page < TotalPages; page++)
        {
            // At 2.25 pages 2 and 3 are kept, at exactly 2 only page 2. A neighbour is therefore
            // destroyed on landing and made anew when it next comes into sight, and keeps no state
            // of its own in between.
            if (MathF.Abs(page - place) >= 1)
            {
                if (pages.Remove(page, out var gone)) gone.Destroy();
                continue;
            }
            if (!pages.ContainsKey(page)) pages[page] = content.Add(makePage(page));
            pages[page].X = (page - place) * PageWidth;
        }
    }

    /// <summary>
    /// Runs on arrival and not during the turn, so star and arrows show the old page until the new
    /// one rests. The arrow that leads nowhere is hidden.
    /// </summary>
    void MarkPage() => (mark.X, leftButton.Active, rightButton.Active) = (DotX(CurrentPage), CurrentPage > 0, CurrentPage < TotalPages - 1);
}
