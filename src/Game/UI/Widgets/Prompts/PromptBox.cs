namespace Velmora.Game.UI;

/// <summary>Where the bubble stands, seen from the point it speaks of.</summary>
public enum PromptBoxShowDirection { Up, Down, Left, Right }

/// <summary>
/// A bubble that pops up beside a point and points at it. It goes by itself after a while, when its screen hides it, or
/// when the window's size moves that point away.
/// It stays on the canvas, however near the edge the point is.
/// </summary>
public abstract class PromptBox : Node
{
    const float EdgeMargin = 24;

    readonly Bubble bubble = new();
    Vector2 canvas;

    protected PromptBox()
    {
        Active = false;
        Add(bubble);
    }

    /// <summary>While set, nothing is shown.</summary>
    public bool ForbidShow { get; set; }

    /// <summary>From the point to the bubble: half of what stands there, and room for the tail.</summary>
    public float CenterOffset { get; set; } = 110;

    /// <param name="place">On the canvas.</param>
    /// <param name="autoHideTime">In seconds; 0 waits for <see cref="HidePromptBox"/>.</param>
    public void ShowPromptBox(PromptBoxShowDirection direction, Vector2 place, float autoHideTime = 0)
    {
        HidePromptBox();
        if (ForbidShow) return;
        Active = true;
        canvas = Stage.Current.Root.Size;
        (CanvasPosition, Scale) = (place, 1);
        bubble.Size = Arrange();
        Place(direction);

        Scale = 0;
        this.ScaleTo(1.1f, 0.15f).OnComplete(() => this.ScaleTo(1, 0.15f));
        if (autoHideTime > 0) Tween.Delay(autoHideTime, HidePromptBox, this);
    }

    public void HidePromptBox()
    {
        this.KillTweens();
        Active = false;
    }

    protected override void OnUpdate()
    {
        if (Stage.Current.Root.Size != canvas) HidePromptBox();
    }

    /// <summary>The back key closes a page without a tap: its next opening begins without the words of the last.</summary>
    protected override void OnDisable() => HidePromptBox();

    /// <summary>What the bubble holds.</summary>
    protected T Hold<T>(T content) where T : Node => bubble.Add(content);

    /// <summary>Arranges the content around the bubble's middle and answers the size it needs.</summary>
    protected abstract Vector2 Arrange();

    void Place(PromptBoxShowDirection direction)
    {
        var reach = CenterOffset + (direction <= PromptBoxShowDirection.Down ? bubble.Height : bubble.Width) / 2;
        var center = ToCanvas(reach * direction switch
        {
            PromptBoxShowDirection.Up => Vector2.UnitY,
            PromptBoxShowDirection.Down => -Vector2.UnitY,
            PromptBoxShowDirection.Left => -Vector2.UnitX,
            _ => Vector2.UnitX,
        });
        var room = Vector2.Max(Vector2.Zero, (Stage.Current.Root.Size - bubble.Size) / 2 - new Vector2(EdgeMargin));
        bubble.Position = FromCanvas(Vector2.Clamp(center, -room, room));
        bubble.PointAt(direction);
    }

    sealed class Bubble : KitPart
    {
        SKPoint tip;

        public Bubble() => TakesTaps = true;

        public void PointAt(PromptBoxShowDirection direction)
        {
            const float corner = 50;
            var (half, point) = (Size / 2, -Position);
            var along = Vector2.Clamp(point, -half + new Vector2(corner), half - new Vector2(corner));
            Change(ref tip, direction switch
            {
                PromptBoxShowDirection.Up => new(along.X, half.Y + BubbleArt.TailLength),
                PromptBoxShowDirection.Down => new(along.X, -half.Y - BubbleArt.TailLength),
                PromptBoxShowDirection.Left => new(half.X + BubbleArt.TailLength, -along.Y),
                _ => new(-half.X - BubbleArt.TailLength, -along.Y),
            });
        }

        protected override float Reach => 60;

        protected override bool PointsAside => true;

        protected override void Paint(SKCanvas canvas) => canvas.Bubble(Box, tip);
    }
}
