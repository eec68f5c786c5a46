namespace Velmora.Engine;

/// <summary>
/// A window onto a larger content, moved by the finger or the wheel. It glides on after a flick and gives way elastically at its ends.
/// Put what scrolls into <see cref="Content"/>; its box says how far it goes.
/// </summary>
public class ScrollView : Clip, IDraggable, IScrollable
{
    const float Friction = 0.135f; // the share of speed that is left after a second
    const float SpringSeconds = 0.1f;
    const float SlowestGlide = 8, CatchSpeed = 300;
    const float WheelStep = 180;

    Vector2 velocity, movedInFrame;
    bool isHeld;

    public ScrollView()
    {
        TakesTaps = true;
        Content = Add(new Node { Name = "Content", Anchor = Anchors.TopLeft, Pivot = Anchors.TopLeft });
    }

    public Node Content { get; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>False: the finger can't move it, code still can.</summary>
    public bool CanDrag { get; set; } = true;

    /// <summary>Reports every change of place.</summary>
    public Action? Moved { get; set; }

    /// <summary>1 while the content's top is at the window's top, 0 at the bottom.</summary>
    public float VerticalPosition
    {
        get => Range.Y <= 0 ? 1 : 1 - Content.Y / Range.Y;
        set => Place(new(Content.X, (1 - value) * MathF.Max(0, Range.Y)));
    }

    /// <summary>0 while the content's left edge is at the window's, 1 at the right end.</summary>
    public float HorizontalPosition
    {
        get => Range.X <= 0 ? 0 : -Content.X / Range.X;
        set => Place(new(-value * MathF.Max(0, Range.X), Content.Y));
    }

    public bool IsGliding => velocity != Vector2.Zero || Overshoot() != Vector2.Zero;

    /// <summary>How much of the content the window can't show.</summary>
    Vector2 Range => Content.Size - Size;

    public void Stop() => velocity = Vector2.Zero;

    /// <summary>A touch stops what glides past, and isn't meant for the row that happens to be there.</summary>
    public bool OnTouch(Pointer pointer)
    {
        var isCaught = velocity.Length() > CatchSpeed;
        Stop();
        return isCaught;
    }

    public void OnDragStart(Pointer pointer)
    {
        isHeld = CanDrag;
        Stop();
    }

    public void OnDrag(Pointer pointer)
    {
        if (!isHeld) return;
        var move = Allowed(FromCanvas(pointer.Position) - FromCanvas(pointer.Position - pointer.Delta));
        var over = Overshoot();
        // the further past the end, the harder it pulls
        if (over.X * move.X > 0) move.X *= Give(over.X, Width);
        if (over.Y * move.Y > 0) move.Y *= Give(over.Y, Height);
        Place(Content.Position + move);
        movedInFrame += move;
    }

    public void OnDragEnd(Pointer pointer) => isHeld = false;

    public void OnScroll(float turns)
    {
        if (!CanDrag) return;
        Stop();
        var place = Content.Position + Allowed(new(turns * WheelStep, -turns * WheelStep));
        Place(new(Math.Clamp(place.X, -MathF.Max(0, Range.X), 0), Math.Clamp(place.Y, 0, MathF.Max(0, Range.Y))));
    }

    protected override void OnDisable() => (isHeld, velocity) = (false, Vector2.Zero);

    protected override void OnUpdate()
    {
        if (isHeld)
        {
            // by frames: a mouse moves several times in one, and a finger that rests doesn't flick
            velocity = Vector2.Lerp(velocity, movedInFrame / Stage.Current.Clock.UnscaledDeltaTime, 0.5f);
            movedInFrame = Vector2.Zero;
            return;
        }
        if (!IsGliding) return;
        var over = Overshoot();
        var (place, time) = (Content.Position, Stage.Current.Clock.UnscaledDeltaTime);
        Glide(ref place.X, ref velocity.X, over.X, time);
        Glide(ref place.Y, ref velocity.Y, over.Y, time);
        Place(place);
    }

    static void Glide(ref float place, ref float speed, float over, float time)
    {
        if (over != 0)
        {
            speed = 0;
            place -= MathF.Abs(over) < 0.5f ? over : over * time / SpringSeconds;
            return;
        }
        speed *= MathF.Pow(Friction, time);
        if (MathF.Abs(speed) < SlowestGlide) speed = 0;
        place += speed * time;
    }

    static float Give(float over, float size) => 0.5f / (1 + MathF.Abs(over) * 4 / MathF.Max(1, size));

    Vector2 Allowed(Vector2 move) => new(Horizontal ? move.X : 0, Vertical ? move.Y : 0);

    /// <summary>How far the content stands past its ends.</summary>
    Vector2 Overshoot()
    {
        var range = Vector2.Max(Range, Vector2.Zero);
        return new(Content.X - Math.Clamp(Content.X, -range.X, 0), Content.Y - Math.Clamp(Content.Y, 0, range.Y));
    }

    void Place(Vector2 place)
    {
        if (Content.Position == place) return;
        Content.Position = place;
        Moved?.Invoke();
    }
}
