namespace Velmora.Engine;

/// <summary>
/// Place and size. Whoever builds a screen thinks with y up; the matrices below are those of the drawing surface, with y down.
/// </summary>
public partial class Node
{
    /// <summary>How many canvas units one world unit has.</summary>
    public const float WorldUnit = 960;

    Vector2 position, extent, pivot = Anchors.Center, anchorMin = Anchors.Center, anchorMax = Anchors.Center;
    Vector2 scale = Vector2.One;
    float rotation;
    Matrix3x2 local;
    bool localStale = true;

    /// <summary>The distance from the anchor, a point of the parent's box.</summary>
    public Vector2 Position
    {
        get => position;
        set
        {
            if (position == value) return;
            position = value;
            PlaceChanged();
        }
    }

    public float X
    {
        get => position.X;
        set => Position = new(value, position.Y);
    }

    public float Y
    {
        get => position.Y;
        set => Position = new(position.X, value);
    }

    public Vector2 Size
    {
        get => extent + (anchorMax - anchorMin) * ParentSize;
        set
        {
            var next = value - (anchorMax - anchorMin) * ParentSize;
            if (extent == next) return;
            extent = next;
            SizeChanged();
        }
    }

    public float Width
    {
        get => Size.X;
        set => Size = new(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new(Size.X, value);
    }

    /// <summary>The point of the parent's box from which the position counts.</summary>
    public Vector2 Anchor
    {
        get => anchorMin;
        set
        {
            anchorMin = anchorMax = value;
            SizeChanged();
        }
    }

    /// <summary>The point of the own box that stands at the position and around which the node turns and grows.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value) return;
            pivot = value;
            SizeChanged();
        }
    }

    /// <summary>Takes the parent's size, less the margins.</summary>
    public bool Stretch
    {
        get => anchorMin != anchorMax;
        set => SetStretch(value ? Vector2.Zero : Anchors.Center, value ? Vector2.One : Anchors.Center);
    }

    /// <summary>What a stretched node leaves free on every side.</summary>
    public float Margin
    {
        set
        {
            extent = new(-2 * value);
            SizeChanged();
        }
    }

    public float Scale
    {
        get => scale.X;
        set => ScaleXY = new(value);
    }

    public Vector2 ScaleXY
    {
        get => scale;
        set
        {
            if (scale == value) return;
            scale = value;
            PlaceChanged();
        }
    }

    public float ScaleX
    {
        get => scale.X;
        set => ScaleXY = new(value, scale.Y);
    }

    public float ScaleY
    {
        get => scale.Y;
        set => ScaleXY = new(scale.X, value);
    }

    /// <summary>
    /// Where a <see cref="ScaleX"/> below 0 exchanges left and right, as for languages that are read from the right, this node and
    /// all below it stand as they were built: scenes, figures made of parts, rows of digits.
    /// </summary>
    public bool KeepsSides { get; init; }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation
    {
        get => rotation;
        set
        {
            if (rotation == value) return;
            rotation = value;
            PlaceChanged();
        }
    }

    /// <summary>Where the pivot stands on the canvas: origin in its middle, y up.</summary>
    public Vector2 CanvasPosition
    {
        get => ToCanvas(Vector2.Zero);
        set
        {
            if (Parent == null) Position = value;
            else Position += Parent.FromCanvas(value) - Parent.FromCanvas(CanvasPosition);
        }
    }

    /// <summary>The same place in world units.</summary>
    public Vector2 WorldPosition
    {
        get => CanvasPosition / WorldUnit;
        set => CanvasPosition = value * WorldUnit;
    }

    /// <summary>From this node's own space (origin at its pivot, y up) to the canvas.</summary>
    public Vector2 ToCanvas(Vector2 point)
    {
        var place = Vector2.Transform(new Vector2(point.X, -point.Y), Matrix);
        return new(place.X, -place.Y);
    }

    public Vector2 FromCanvas(Vector2 point)
    {
        if (!Matrix3x2.Invert(Matrix, out var back)) return Vector2.Zero;
        var place = Vector2.Transform(new Vector2(point.X, -point.Y), back);
        return new(place.X, -place.Y);
    }

    /// <summary>The middle of the own box, in the own space.</summary>
    public Vector2 BoxCenter => (Anchors.Center - pivot) * Size;

    /// <summary>Is the point, in the own space, inside the box? Masks with holes answer point by point.</summary>
    public virtual bool Covers(Vector2 point)
    {
        var distance = Vector2.Abs(point - BoxCenter) * 2;
        return distance.X <= Size.X && distance.Y <= Size.Y;
    }

    /// <summary>From the own space to the canvas, both with y down.</summary>
    internal Matrix3x2 Matrix => Parent == null ? Local : MatrixIn(Parent.Matrix);

    internal Matrix3x2 MatrixIn(Matrix3x2 parent) => KeepsSides ? Unmirrored(Local * parent, BoxCenter.X) : Local * parent;

    /// <summary>The same place, with left and right as they were built.</summary>
    internal static Matrix3x2 Unmirrored(Matrix3x2 matrix, float middle) =>
        matrix.GetDeterminant() < 0 ? Matrix3x2.CreateScale(-1, 1, new(middle, 0)) * matrix : matrix;

    internal Matrix3x2 Local
    {
        get
        {
            if (localStale) local = MakeLocal();
            return local;
        }
    }

    protected virtual void OnResized() { }

    Vector2 ParentSize => Parent?.Size ?? Vector2.Zero;

    Matrix3x2 MakeLocal()
    {
        localStale = false;
        var place = position;
        if (Parent is { } parent) place += (anchorMin + (anchorMax - anchorMin) * pivot - parent.pivot) * parent.Size;
        if (rotation == 0) return new(scale.X, 0, 0, scale.Y, place.X, -place.Y);

        var (sin, cos) = MathF.SinCos(-rotation * MathF.PI / 180);
        return new(scale.X * cos, scale.X * sin, -scale.Y * sin, scale.Y * cos, place.X, -place.Y);
    }

    void SetStretch(Vector2 min, Vector2 max)
    {
        anchorMin = min;
        anchorMax = max;
        SizeChanged();
    }

    void PlaceChanged()
    {
        localStale = true;
        Changed();
    }

    void SizeChanged()
    {
        PlaceChanged();
        foreach (var child in children) child.ParentResized();
        OnResized();
    }

    void ParentResized()
    {
        localStale = true;
        if (anchorMin != anchorMax) SizeChanged();
    }

    /// <summary>Sets position, turn and scale so that the node stands where the matrix says.</summary>
    void TakePlace(Matrix3x2 wanted)
    {
        if (Parent == null || !Matrix3x2.Invert(Parent.Matrix, out var back)) return;
        var inside = Unmirrored(wanted * back, BoxCenter.X);
        var turn = MathF.Atan2(inside.M12, inside.M11);
        rotation = -turn * 180 / MathF.PI;
        scale = new(new Vector2(inside.M11, inside.M12).Length(), new Vector2(inside.M21, inside.M22).Length());
        position = Vector2.Zero;
        var origin = MakeLocal();
        position = new(inside.M31 - origin.M31, origin.M32 - inside.M32);
        PlaceChanged();
    }
}
