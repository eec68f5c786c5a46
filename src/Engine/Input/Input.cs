namespace Velmora.Engine;

/// <summary>
/// Takes what the window or a test reports and gives it to the nodes: the topmost node under the finger decides,
/// then its ancestors are asked. Events wait for the next frame, so that all game code runs in frames.
/// </summary>
public sealed class Input
{
    /// <summary>A finger that moves less than this still taps.</summary>
    const float DragDistance = 24;

    readonly Stage stage;
    readonly Queue<Action> waiting = new();
    Node? pressed, dragged, rightPressed;
    ITextTarget? focus;

    internal Input(Stage stage) => this.stage = stage;

    public Pointer Pointer { get; } = new();

    /// <summary>The back key was pressed in this frame.</summary>
    public bool BackPressed { get; private set; }

    /// <summary>Keys that no text field took in this frame.</summary>
    public event Action<Key>? KeyPressed;

    /// <summary>Held down with the key that was pressed last.</summary>
    public (bool Shift, bool Control) Modifiers { get; private set; }

    /// <summary>Every press, before any node hears of it.</summary>
    public event Action<Pointer>? AnyPress;

    /// <summary>Whether a press counts for the node that would answer it. Until it does, only drags do.</summary>
    public Func<Node, bool> Counts { get; set; } = _ => true;

    /// <summary>Where typed text goes.</summary>
    public ITextTarget? Focus
    {
        get => focus;
        set
        {
            if (focus == value) return;
            var left = focus;
            focus = value;
            left?.OnFocusLost();
            if (value != null) stage.Desktop.StartTyping();
            else stage.Desktop.StopTyping();
        }
    }

    public void Press(Vector2 canvasPoint) => waiting.Enqueue(() => DoPress(canvasPoint));

    public void Move(Vector2 canvasPoint) => waiting.Enqueue(() => DoMove(canvasPoint));

    public void Release(Vector2 canvasPoint) => waiting.Enqueue(() => DoRelease(canvasPoint));

    public void PressRight(Vector2 canvasPoint) => waiting.Enqueue(() =>
    {
        DoMove(canvasPoint);
        rightPressed = Asked<IRightPressable>(HitTest(canvasPoint)) as Node;
        (rightPressed as IRightPressable)?.OnRightPress(Pointer);
    });

    public void ReleaseRight(Vector2 canvasPoint) => waiting.Enqueue(() =>
    {
        DoMove(canvasPoint);
        (rightPressed as IRightPressable)?.OnRightRelease(Pointer);
        rightPressed = null;
    });

    public void Scroll(float turns) => waiting.Enqueue(() => Asked<IScrollable>(HitTest(Pointer.Position))?.OnScroll(turns));

    public void Text(string text) => waiting.Enqueue(() => focus?.OnText(text));

    public void PressKey(Key key, bool shift = false, bool control = false) => waiting.Enqueue(() => DoKey(key, shift, control));

    /// <summary>From pixels of the window to the canvas.</summary>
    public Vector2 FromPixels(float x, float y)
    {
        var fromMiddle = (new Vector2(x, y) - stage.WindowSize / 2) / stage.Density;
        return new(fromMiddle.X, -fromMiddle.Y);
    }

    /// <summary>A tap at this place would press this node: nothing lies over it, and nothing above it is switched off.</summary>
    public bool Reaches(IPressable target, Vector2 canvasPoint) => Asked<IPressable>(HitTest(canvasPoint)) == target;

    /// <summary>The topmost node that takes a tap at this place of the canvas.</summary>
    public Node? HitTest(Vector2 canvasPoint)
    {
        var layers = stage.Layers;
        var rootAsked = false;
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            if (!rootAsked && layers[i].SortOrder <= 0)
            {
                rootAsked = true;
                if (HitIn(stage.Root, canvasPoint) is { } below) return below;
            }
            if (layers[i].SelfAndAncestors().All(node => node.BlocksTaps) && HitIn(layers[i], canvasPoint) is { } hit) return hit;
        }
        return rootAsked ? null : HitIn(stage.Root, canvasPoint);
    }

    internal void Deliver()
    {
        // events that handlers cause wait for the next frame
        for (var count = waiting.Count; count > 0; count--)
        {
            try
            {
                waiting.Dequeue()();
            }
            catch (Exception exception)
            {
                Log.Error("input", exception);
            }
        }
    }

    internal void EndFrame() => BackPressed = false;

    /// <summary>A node that leaves the stage hears of no release any more.</summary>
    internal void Forget(Node node)
    {
        if (pressed == node) pressed = null;
        if (dragged == node) dragged = null;
        if (rightPressed == node) rightPressed = null;
        if (focus == node as ITextTarget && focus != null) Focus = null;
    }

    void DoPress(Vector2 point)
    {
        if (Pointer.IsDown) LetGo();
        Pointer.Position = Pointer.PressedAt = point;
        Pointer.Delta = Vector2.Zero;
        (Pointer.IsDown, Pointer.IsDragging) = (true, false);
        AnyPress?.Invoke(Pointer);

        var hit = HitTest(point);
        if (focus != null && hit != focus as Node) Focus = null;
        pressed = Asked<IPressable>(hit) as Node; // it may still be the start of a drag
        if (pressed != null && !Counts(pressed)) pressed = null;
        dragged = Asked<IDraggable>(hit) as Node;
        if (dragged is IDraggable target && target.OnTouch(Pointer)) pressed = null;
        (pressed as IPressable)?.OnPress(Pointer);
    }

    void DoMove(Vector2 point)
    {
        Pointer.Delta = point - Pointer.Position;
        Pointer.Position = point;
        (rightPressed as IRightPressable)?.OnRightDrag(Pointer);
        if (!Pointer.IsDown || dragged is not IDraggable target) return;
        if (!Pointer.IsDragging)
        {
            if (Vector2.Distance(point, Pointer.PressedAt) < DragDistance) return;
            Pointer.IsDragging = true;
            if (pressed != dragged) Unpress();
            target.OnDragStart(Pointer);
        }
        (dragged as IDraggable)?.OnDrag(Pointer);
    }

    void DoRelease(Vector2 point)
    {
        if (!Pointer.IsDown) return;
        Pointer.Position = point;
        Pointer.IsDown = false;
        var target = pressed;
        pressed = null;
        // asked while it is still as the finger holds it
        var isMeant = target is IPressable held && Reaches(held, point);
        (target as IPressable)?.OnRelease(Pointer);
        if (Pointer.IsDragging) (dragged as IDraggable)?.OnDragEnd(Pointer);
        dragged = null;
        if (isMeant && target is { ActiveInTree: true }) ((IPressable)target).OnClick(Pointer);
    }

    /// <summary>A second finger, or a mouse beside it, takes over: what the first one held would wait for its release for ever.</summary>
    void LetGo()
    {
        Unpress();
        if (Pointer.IsDragging) (dragged as IDraggable)?.OnDragEnd(Pointer);
        dragged = null;
    }

    void Unpress()
    {
        (pressed as IPressable)?.OnRelease(Pointer);
        pressed = null;
    }

    void DoKey(Key key, bool shift, bool control)
    {
        Modifiers = (shift, control);
        if (key == Key.Escape && focus != null) Focus = null;
        else if (key == Key.Escape) BackPressed = true;
        else if (focus != null) focus.OnKey(key, shift, control);
        else KeyPressed?.Invoke(key);
    }

    /// <summary>The node itself or its nearest ancestor that can answer; nobody below a node that doesn't interact.</summary>
    static T? Asked<T>(Node? hit) where T : class
    {
        if (hit == null || hit.SelfAndAncestors().Any(node => !node.Interactable)) return null;
        return hit.SelfAndAncestors().OfType<T>().FirstOrDefault();
    }

    static Node? HitIn(Node node, Vector2 canvasPoint)
    {
        if (!node.ActiveInTree || !node.BlocksTaps) return null;
        var point = node.FromCanvas(canvasPoint);
        if (node.LetsTapsIn(point))
        {
            for (var i = node.Children.Count - 1; i >= 0; i--)
            {
                var child = node.Children[i];
                if (child.SortOrder == null && HitIn(child, canvasPoint) is { } hit) return hit;
            }
        }
        return node.TakesTaps && node.Covers(point) ? node : null;
    }
}
