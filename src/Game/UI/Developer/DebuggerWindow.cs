/*
 * Frames the developers' pages and shows one at a time. The constructor lays out a button for each
 * registered page and one to close, then opens the page that LastPage remembers, or the last one
 * registered. Open destroys the page on view and makes the chosen one from its factory, so a page
 * keeps nothing in itself between visits. LastPage is held by the stage and outlives the window.
 */
namespace Velmora.Game.UI;

/// <summary>The opened window: a strip to drag it by, a button for each page, and the page.</summary>
sealed class DebuggerWindow : Node
{
    const float StripHeight = 30, ButtonHeight = 84, Padding = 20;

    readonly List<(string Path, Func<Node> Make)> pages;
    readonly Node toolbar;
    string selected = "";
    Node? page;

    public DebuggerWindow(List<(string Path, Func<Node> Make)> pages, Action close)
    {
        this.pages = pages;
        TakesTaps = true;
        Size = new(Stage.CanvasWidth - 20, Stage.Current.Root.Height * 0.8f);
        Name = "DeveloperWindow";
        // One share more than there are pages, for Close. With four pages and a width of 1040 a
        // share is 200: buttons are 192 wide, with middles at 100, 300, 500, 700 and 900.
        var width = (Width - 2 * Padding) / (pages.Count + 1);
        Children =
        [
            new Shape
            {
                Stretch = true, Colors = [DeveloperLook.Paper], Radius = 28, Stroke = 4, StrokeColor = DeveloperLook.Line, Shadow = 10,
            },
            new DragStrip(this) { Anchor = Anchors.Top, Y = -StripHeight / 2, Size = new(Width, StripHeight) },
            toolbar = new Node
            {
                Anchor = Anchors.TopLeft, Position = new(Padding, -StripHeight - ButtonHeight / 2 - 6), Children =
                [
                    .. pages.Select((one, i) => new DeveloperButton(() => one.Path[(one.Path.LastIndexOf('/') + 1)..], () => Open(one.Path))
                    {
                        Size = new(width - 8, ButtonHeight), X = (i + 0.5f) * width, IsLit = () => selected == one.Path,
                    }),
                    new DeveloperButton(() => "Close", close)
                    {
                        Size = new(width - 8, ButtonHeight), X = (pages.Count + 0.5f) * width, Name = "DeveloperClose",
                    },
                ],
            },
        ];
        Open(Stage.Current.Single<LastPage>().Path ?? pages[^1].Path);
    }

    /// <summary>
    /// The path must be a registered one, as Find otherwise gives a pair without a factory. Of two
    /// pages with the same path the first is made.
    /// </summary>
    void Open(string path)
    {
        Stage.Current.Single<LastPage>().Path = selected = path;
        page?.Destroy();
        page = pages.Find(one => one.Path == path).Make();
        page.Size = new(Width - 2 * Padding, Height - StripHeight - ButtonHeight - 2 * Padding);
        // Moved down by half of what the strip and buttons take, which leaves Padding above and
        // below. In a window 1000 high the page is 846 high with its middle at -57, so it ends 20
        // above the lower edge.
        page.Y = -(StripHeight + ButtonHeight) / 2;
        Add(page);
    }

    /// <summary>The window opens where it was left.</summary>
    sealed class LastPage
    {
        public string? Path { get; set; }
    }

    sealed class DragStrip : Node, IDraggable
    {
        readonly Node window;

        public DragStrip(Node window)
        {
            this.window = window;
            TakesTaps = true;
            Children = [new Shape(160, 8, DeveloperLook.Line) { Radius = 4 }];
        }

        public void OnDrag(Pointer pointer) => window.Position += pointer.Delta;
    }
}
