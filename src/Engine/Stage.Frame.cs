namespace Velmora.Engine;

/// <summary>The frame: time passes, nodes update, steps and tweens go on; then, if anything changed, it is drawn.</summary>
public sealed partial class Stage
{
    public const float CanvasWidth = 1080, CanvasHeight = 1920;

    readonly List<Node?> updating = [];
    readonly List<Node> layers = [];
    readonly List<Steps> running = [];
    readonly Brush brush;
    long changes;

    /// <summary>The window's size in pixels.</summary>
    public Vector2 WindowSize { get; private set; } = new(CanvasWidth, CanvasHeight);

    /// <summary>Pixels in a canvas unit.</summary>
    public float Density { get; private set; } = 1;

    /// <summary>What the window shows, in canvas units: the canvas, and what a wider window adds at its sides.</summary>
    public Vector2 VisibleSize => WindowSize / Density;

    /// <summary>False while the picture on screen is still true.</summary>
    public bool NeedsDraw { get; set; } = true;

    /// <summary>Only slow things move: the window may leave frames undrawn. It holds for the frame in which it is set.</summary>
    public bool IsDozing { get; set; }

    /// <summary>Something leaves, or is on its way: this frame isn't drawn, and the next one shows what follows. It holds as above.</summary>
    public bool HoldsPicture { get; set; }

    /// <summary>The window's size changed, and with it perhaps the canvas.</summary>
    public event Action? Resized;

    /// <summary>A window taller than 9:16 gains height; a wider one keeps the height and shows the canvas in its middle.</summary>
    public void Resize(int width, int height)
    {
        if (width < 1 || height < 1 || WindowSize == new Vector2(width, height)) return;
        WindowSize = new(width, height);
        Density = MathF.Min(width / CanvasWidth, height / CanvasHeight);
        Root.Size = new(CanvasWidth, MathF.Max(CanvasHeight, MathF.Round(height / Density)));
        NeedsDraw = true;
        Resized?.Invoke();
    }

    /// <summary>One sixtieth of a second, or as long as the clock's stride says.</summary>
    public void Step()
    {
        current = this;
        IsDozing = HoldsPicture = false;
        Clock.Tick();
        for (var count = posted.Count; count > 0 && posted.TryDequeue(out var action); count--) Guard(action, "posted action");
        Input.Deliver();
        UpdateNodes();
        AdvanceSteps();
        tweens.Advance(Clock);
        Input.EndFrame();
    }

    /// <summary>Draws the tree and its sorting layers, lowest first.</summary>
    public void Draw(SKCanvas canvas) => Draw(canvas, marks: null);

    /// <param name="marks">Given where the canvas only records.</param>
    internal void Draw(SKCanvas canvas, FrameMarks? marks)
    {
        current = this;
        brush.Marks = marks;
        if (marks != null) Pictures.Oven.BeginFrame(canvas);
        marks?.Mark(SKRect.Create(WindowSize.X, WindowSize.Y), Background.GetHashCode());
        NeedsDraw = false;
        canvas.Clear(Background);
        var toPixels = Matrix3x2.CreateTranslation(VisibleSize / 2) * Matrix3x2.CreateScale(Density);
        var rootDrawn = false;
        SortLayers();
        foreach (var layer in layers)
        {
            if (!rootDrawn && layer.SortOrder > 0)
            {
                rootDrawn = true;
                brush.DrawTree(canvas, Root, Root.Local * toPixels, Density, Root.Alpha);
            }
            var alpha = 1f;
            for (var node = layer; node != null; node = node.Parent) alpha *= node.Alpha;
            if (alpha > 0) brush.DrawTree(canvas, layer, layer.Matrix * toPixels, Density, alpha);
        }
        if (!rootDrawn) brush.DrawTree(canvas, Root, Root.Local * toPixels, Density, Root.Alpha);
        canvas.ResetMatrix();
        Pictures.Oven.FinishFrame();
    }

    /// <summary>
    /// Steps that have the pictures of a scene baked aside, one a frame, before anybody sees it: the same ones cost nothing when it is
    /// shown.
    /// </summary>
    public System.Collections.IEnumerator PreparePictures(Node scene)
    {
        var isWatched = brush.Density > 0; // a driven game that nobody looks at needs no pictures
        foreach (var painted in isWatched ? scene.Descendants().Prepend(scene).OfType<Painted>().ToArray() : [])
        {
            Pictures.Oven.BeginFrame(recorder: null);
            painted.Prepare(brush, Density);
            Pictures.Oven.FinishFrame();
            yield return null;
        }
        scene.Destroy();
    }

    /// <summary>What a window wider than the canvas shows where nothing is drawn.</summary>
    public SKColor Background { get; set; } = new(0x2A, 0x10, 0x40);

    /// <summary>The sorting layers in the order they are drawn; the tree itself stands before the first one above 0.</summary>
    internal IReadOnlyList<Node> Layers => layers;

    internal void PaintAllAgain()
    {
        Pictures.ForgetAll();
        foreach (var painted in Root.Descendants().OfType<Painted>()) painted.Repaint();
    }

    internal long NextChange() => ++changes;

    internal void Begin(Steps steps) => running.Add(steps);

    internal void NodeEnabled(Node node)
    {
        if (node.UpdatesItself) updating.Add(node);
        if (node.SortOrder != null) layers.Add(node);
    }

    internal void NodeDisabled(Node node)
    {
        // the list may be under way: leave a gap, the next update closes it
        if (node.UpdatesItself && updating.IndexOf(node) is >= 0 and var place) updating[place] = null;
        if (node.SortOrder != null) layers.Remove(node);
        Input.Forget(node);
    }

    internal void NodeLayerChanged(Node node, bool hasLayer)
    {
        if (!hasLayer) layers.Remove(node);
        else if (!layers.Contains(node)) layers.Add(node);
    }

    void UpdateNodes()
    {
        for (var i = 0; i < updating.Count; i++) updating[i]?.Update();
        updating.RemoveAll(static node => node == null);
    }

    void AdvanceSteps()
    {
        for (var i = 0; i < running.Count; i++) running[i].Advance(Clock);
        running.RemoveAll(static steps => !steps.IsRunning);
    }

    /// <summary>By number; equal numbers in the order of the tree. There are few, and they are nearly sorted.</summary>
    void SortLayers()
    {
        for (var i = 1; i < layers.Count; i++)
        {
            var layer = layers[i];
            var place = i;
            while (place > 0 && ComesAfter(layers[place - 1], layer)) layers[place] = layers[--place];
            layers[place] = layer;
        }
    }

    static bool ComesAfter(Node first, Node second)
    {
        if (first.SortOrder != second.SortOrder) return first.SortOrder > second.SortOrder;
        int firstDepth = Depth(first), secondDepth = Depth(second);
        Node a = first, b = second;
        for (var i = firstDepth; i > secondDepth; i--) a = a.Parent!;
        for (var i = secondDepth; i > firstDepth; i--) b = b.Parent!;
        if (a == b) return firstDepth > secondDepth;
        while (a.Parent != b.Parent) (a, b) = (a.Parent!, b.Parent!);
        return a.SiblingIndex > b.SiblingIndex;
    }

    static int Depth(Node node)
    {
        var depth = 0;
        for (var parent = node.Parent; parent != null; parent = parent.Parent) depth++;
        return depth;
    }

    static void Guard(Action action, string what)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Error(what, exception);
        }
    }
}
