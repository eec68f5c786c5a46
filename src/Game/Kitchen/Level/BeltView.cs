namespace Velmora.Game.Kitchen;

/// <summary>A tile on its plate. It answers the press itself, not the release: the belt doesn't wait.</summary>
public sealed class KitchenTileItem : Sprite, ITile
{
    readonly Action<FoodTile> tapped;

    public KitchenTileItem(KitchenKind kind, FoodTile tile, Action<FoodTile> tapped) : base(kind.Tile(tile.Kind)) =>
        (Tile, this.tapped, TakesTaps) = (tile, tapped, true);

    public FoodTile Tile { get; }

    /// <summary>Where it lies on the belt, or is falling to.</summary>
    internal float RestY { get; set; }

    public void OnPress(Pointer pointer) => tapped(Tile);
}

/// <summary>Shows the <see cref="Belt"/> between the two counters. All tiles ride on one node, and only that moves.</summary>
public sealed class BeltView : Clip
{
    public const float BeltWidth = 960;

    /// <summary>Where the belt's height 0 lies on the screen.</summary>
    public const float ZeroY = -165;

    const float TopY = 300, FallSeconds = 0.25f;

    readonly KitchenKind kind;
    readonly Belt belt;
    readonly Action<FoodTile> tapped;
    readonly Dictionary<FoodTile, KitchenTileItem> views = [];
    readonly Node slats, riders;
    readonly Sprite cordon, topFail;

    /// <summary>The height of the lowest row on the riding node: it sinks by a row with each new one.</summary>
    float bottomOnRiders;

    /// <summary>How much higher the picture still stands than a belt that has sunk.</summary>
    float lag;

    public BeltView(KitchenKind kind, KitchenPlay play, Action<FoodTile> tapped)
    {
        (this.kind, belt, this.tapped) = (kind, play.Belt, tapped);
        Size = new(BeltWidth, TopY - (ZeroY + Belt.Mouth));
        Y = TopY - Height / 2;
        Add(new Node
        {
            Y = ZeroY - Y,
            Children =
            [
                slats = new Node
                {
                    Children = [.. Enumerable.Range(-4, 8).Select(row => new Sprite(kind.Part("Belt")) { Y = row * Belt.RowHeight })],
                },
                new Sprite("KitchenCommon[FailureLine]") { Y = Belt.FailureLine + Belt.RowHeight / 2 },
                riders = new Node(),
                cordon = new Sprite("KitchenCommon[WarningLine]") { Y = Belt.WarningLine + Belt.RowHeight / 2, Active = false },
                topFail = new Sprite("KitchenCommon[TopFail]") { Y = TopY - ZeroY - 110, Active = false },
            ],
        });
        bottomOnRiders = belt.Bottom;
        belt.Changed += OnRowsChanged;
        play.Sank += Sink;
        play.WarningChanged += () => SetCordonAnim(play.IsWarning);
        Arrange();
    }

    public KitchenTileItem? ViewOf(FoodTile tile) => views.GetValueOrDefault(tile);

    /// <summary>The tile is the bar's from now on, and those above it fall.</summary>
    public KitchenTileItem Release(FoodTile tile)
    {
        views.Remove(tile, out var view);
        Arrange();
        return view!;
    }

    public void ShowFailure(bool isShown)
    {
        topFail.KillTweens();
        (topFail.Active, topFail.Alpha) = (isShown, 0);
        if (isShown) topFail.FadeTo(1, 1);
    }

    /// <summary>After the rules have moved.</summary>
    public void Follow()
    {
        riders.Y = belt.Bottom - bottomOnRiders + lag;
        slats.Y = riders.Y - MathF.Floor(riders.Y / Belt.RowHeight) * Belt.RowHeight;
    }

    void OnRowsChanged(int joined)
    {
        bottomOnRiders -= joined * Belt.RowHeight;
        foreach (var gone in views.Keys.Except(belt.Columns.SelectMany(column => column)).ToList())
        {
            views.Remove(gone, out var view);
            view!.TakesTaps = false;
            view.ScaleTo(0, KitchenPlay.SinkSeconds).SetEase(Ease.InCubic).OnComplete(view.Destroy);
        }
        Arrange();
    }

    void Arrange()
    {
        foreach (var (x, column) in belt.Columns.Index())
        {
            foreach (var (row, tile) in column.Index())
            {
                var place = new Vector2((x - Belt.Width / 2) * Belt.RowHeight, bottomOnRiders + row * Belt.RowHeight);
                if (views.TryGetValue(tile, out var view)) Fall(view, place.Y);
                else views[tile] = riders.Add(new KitchenTileItem(kind, tile, tapped) { Position = place, RestY = place.Y });
            }
        }
    }

    static void Fall(KitchenTileItem view, float y)
    {
        if (view.RestY - y < 1) return;
        view.RestY = y;
        view.KillTweens();
        view.MoveYTo(y, (view.Y - y) / Belt.RowHeight * FallSeconds).SetEase(Ease.InCubic);
    }

    void Sink(float way)
    {
        riders.KillTweens();
        Tween.Value(lag += way, 0, KitchenPlay.SinkSeconds, value => lag = value, riders).SetEase(Ease.InOutSine);
    }

    void SetCordonAnim(bool isOn)
    {
        cordon.KillTweens();
        (cordon.Active, cordon.Alpha) = (isOn, 0.3f);
        if (isOn) cordon.FadeTo(1, 0.5f).SetLoops(-1, yoyo: true);
    }
}
