namespace Velmora.Game.Activities;

/// <summary>Of its children only those near the window are on stage, however many there are above and below.</summary>
public class NearWindow(float reach) : Node
{
    protected override void OnUpdate()
    {
        var limit = Stage.Current.VisibleSize.Y / 2 + reach;
        for (var i = 0; i < Children.Count; i++) Children[i].Active = MathF.Abs(Children[i].CanvasPosition.Y) < limit;
    }
}

/// <summary>A landscape several screens high, kept as strips. The node's place is the middle of its lower edge.</summary>
public sealed class TallScene : NearWindow
{
    public const float StripHeight = 1024;
    const float Overlap = 8;

    public TallScene(string key, int strips) : base(StripHeight * 0.7f)
    {
        KeepsSides = true;
        for (var i = 0; i < strips; i++) Add(new Sprite($"{key}{i}") { Y = (i + 0.5f) * StripHeight, Active = false });
    }

    /// <summary>The painter draws the whole of it, from its upper left corner.</summary>
    public static void Register(string key, int strips, Action<SKCanvas> paint)
    {
        foreach (var strip in Enumerable.Range(0, strips))
        {
            ScenePictures.Add($"{key}{strip}", Stage.CanvasWidth, StripHeight + Overlap, canvas =>
            {
                canvas.ClipRect(Outlines.Around(0, 0, Stage.CanvasWidth, StripHeight + Overlap));
                canvas.Translate(-Stage.CanvasWidth / 2, -(strips - strip - 0.5f) * StripHeight);
                paint(canvas);
            });
        }
    }
}

/// <summary>
/// A full-screen window onto something that is climbed. Heights count from its foot. Where its size changes, it looks again at what it was
/// last told to show: the climber would else be below its edge, or behind a button.
/// </summary>
public sealed class ClimbView : ScrollView
{
    float sight;
    Tween? pan;

    public ClimbView()
    {
        Stretch = true;
        Ground = Content.Add(new Node { Anchor = Anchors.Bottom, KeepsSides = true });
    }

    /// <summary>Holds what is climbed.</summary>
    public Node Ground { get; }

    public float TotalHeight { get => Content.Height; set => Content.Size = new(Stage.CanvasWidth, value); }

    /// <summary>Brings a height into the middle of the window, or as near to it as the ends allow.</summary>
    public void LookAt(float height, float seconds = 0, Ease ease = Ease.OutQuad)
    {
        sight = height;
        pan?.Kill();
        Stop();
        var goal = Math.Clamp((height - Height / 2) / MathF.Max(1, TotalHeight - Height), 0, 1);
        if (seconds <= 0) VerticalPosition = goal;
        else pan = Tween.Value(VerticalPosition, goal, seconds, position => VerticalPosition = position, this).SetEase(ease);
    }

    protected override void OnResized() => LookAt(sight);
}
