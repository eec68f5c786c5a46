namespace Velmora.Game.Dig;

/// <summary>Shows a <see cref="DigStage"/>: the pit, the gems that are still in it, the slabs, and the pickaxe counter above.</summary>
public sealed class DigBoard : Node
{
    public const float Cell = 122;

    const float BarHidden = -120, ShortRoom = 820;

    /// <summary>For boards of six to ten rows on a screen of 9:16.</summary>
    static readonly float[] CrowdedScales = [0.95f, 0.85f, 0.75f, 0.7f, 0.65f];

    readonly Node topBar, pit;
    readonly ResourceBar counter;
    readonly Dictionary<DigSquare, DigGrid> grids = [];
    readonly List<DigGem> gems = [];

    public DigBoard(DigStage stage, Func<DigSquare, DigGrid> makeGrid)
    {
        Stage = stage;
        Children =
        [
            topBar = new() { Children = [counter = new(230, DigPainters.Pickaxe, 112) { CanBuy = false }] },
            pit = new() { Children = [new Pit(new Vector2(stage.Columns, stage.Rows) * Cell, TemplePlan.Of(stage.Number)), GemRoot, GridRoot] },
        ];
        FitWindow();
        foreach (var gem in stage.Gems.Where(gem => !stage.IsFree(gem)))
        {
            var middle = GetGridLocalPos(gem.Row + (gem.Data.Height - 1) / 2f, gem.Col + (gem.Data.Width - 1) / 2f);
            gems.Add(GemRoot.Add(new DigGem(gem) { Position = middle }));
        }
        foreach (var square in stage.Squares.Where(square => !stage.IsDug(square)))
        {
            grids[square] = GridRoot.Add(makeGrid(square));
            grids[square].Position = GetGridLocalPos(square.Row, square.Col);
        }
    }

    /// <summary>The middle of the room between the ledge and the lower edge.</summary>
    public static float RestingY => Room > ShortRoom ? -135 - Room / 2 : -495;

    public DigStage Stage { get; }

    public Node GemRoot { get; } = new();

    public Node GridRoot { get; } = new();

    /// <summary>Where flying pickaxes land.</summary>
    public Node PickaxeTrans => counter.Icon;

    public bool HasCounter { set => topBar.Active = value; }

    /// <summary>The slabs that are still to be seen.</summary>
    public IEnumerable<DigGrid> Slabs => grids.Values.Where(grid => grid.Active);

    /// <summary>The height that a pit may take; a taller window gives it more.</summary>
    static float Room => ShortRoom + Math.Clamp(Engine.Stage.Current.Root.Height - Engine.Stage.CanvasHeight, 0, 400) / 2;

    /// <summary>How a board of so many rows is scaled and lowered on a column of this size.</summary>
    public static (float Scale, float Offset) Fit(int rows, Vector2 screen)
    {
        if (screen.Y / screen.X > 1.7777778f) return (rows == 10 ? 0.9f : 1, 0);
        return rows is >= 6 and <= 10 ? (CrowdedScales[rows - 6], -50) : (1, 0);
    }

    /// <summary>Null where it is dug.</summary>
    public DigGrid? GridAt(DigSquare square) => Stage.IsDug(square) ? null : grids.GetValueOrDefault(square);

    public DigGem ViewOf(BuriedGem gem) => gems.First(view => view.Gem == gem);

    /// <summary>Takes the size that the window has room for.</summary>
    public void FitWindow()
    {
        var (scale, offset) = Fit(Stage.Rows, Engine.Stage.Current.Root.Size);
        var height = Stage.Rows * Cell + 2 * PitArt.Rim;
        (pit.Y, pit.Scale) = (offset, MathF.Min(scale, Room / height));
        counter.Y = offset + height / 2 * pit.Scale + 44;
    }

    public void RefreshPickaxeNum() => counter.Text = $"{HiddenTempleManager.PlayerData.PickaxeNum}";

    public void PunchPickaxe()
    {
        PickaxeTrans.KillTweens();
        PickaxeTrans.ScaleTo(1.3f, 0.15f).SetEase(Ease.OutCubic).OnComplete(() => PickaxeTrans.ScaleTo(1, 0.25f).SetEase(Ease.OutBack));
    }

    /// <summary>The counter ducks behind the pit.</summary>
    public void LowerTopBar() => BounceTopBar(BarHidden);

    public void OnShowNextDigBoardStart() => topBar.Y = BarHidden;

    public void OnShowNextDigBoardComplete() => BounceTopBar(0);

    void BounceTopBar(float y)
    {
        topBar.KillTweens();
        topBar.MoveYTo(6, 0.2f).OnComplete(() => topBar.MoveYTo(y, 0.2f));
    }

    Vector2 GetGridLocalPos(float row, float col) => new Vector2(col - (Stage.Columns - 1) / 2f, (Stage.Rows - 1) / 2f - row) * Cell;

    sealed class Pit : KitPart
    {
        readonly TemplePlan plan;

        public Pit(Vector2 size, TemplePlan plan) => (this.plan, Size) = (plan, size);

        protected override float Reach => PitArt.Rim + 34;

        protected override object LookKey => plan;

        protected override void Paint(SKCanvas canvas) => PitArt.Pit(canvas, Box, plan);
    }
}
