namespace Velmora.Engine;

/// <summary>
/// Walks the tree and draws it. Holds the surface and, while it walks, the place and opacity that the nodes above have set.
/// One brush serves for the life of the stage, so that a steady frame leaves no garbage.
/// </summary>
public sealed partial class Brush : IDisposable
{
    static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly Dictionary<uint, SKColorFilter> tints = [];

    internal Brush(PictureCache pictures) => Pictures = pictures;

    /// <summary>The surface. A node that draws on it calls <see cref="PlaceCanvas"/> first.</summary>
    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>From the current node's own space to pixels.</summary>
    public Matrix3x2 Matrix { get; private set; }

    /// <summary>Left and right are exchanged here.</summary>
    internal bool IsMirrored => Matrix.GetDeterminant() < 0;

    public float Alpha { get; private set; }

    /// <summary>Pixels in a canvas unit.</summary>
    public float Density { get; private set; }

    /// <summary>Nothing above grows, shrinks or turns what is drawn now.</summary>
    internal bool IsAtOwnSize => Matrix.M12 == 0 && Matrix.M21 == 0 && Matrix.M11 == Density && Matrix.M22 == Density;

    internal PictureCache Pictures { get; }

    /// <summary>Where the frame is to be compared with the last one.</summary>
    internal FrameMarks? Marks { get; set; }

    /// <summary>What is drawn now becomes part of a kept picture.</summary>
    internal bool IsInStill { get; private set; }

    /// <summary>Draws one tree: the node itself and all below it that has no sorting layer of its own.</summary>
    internal void DrawTree(SKCanvas canvas, Node node, Matrix3x2 toPixels, float density, float alpha)
    {
        Canvas = canvas;
        Density = density;
        Matrix = toPixels;
        Alpha = alpha;
        DrawNode(node);
    }

    /// <summary>Draws only what is below the node, onto a surface of its own; <see cref="Resume"/> goes back.</summary>
    internal void DrawBelow(SKCanvas canvas, Node node, Matrix3x2 toPixels, float density)
    {
        var outside = (Marks, IsInStill);
        (Marks, IsInStill) = (null, true);
        Resume(canvas, toPixels, 1, density);
        DrawAll((List<Node>)node.Children);
        (Marks, IsInStill) = outside;
    }

    internal void Resume(SKCanvas canvas, Matrix3x2 matrix, float alpha, float density) =>
        (Canvas, Matrix, Alpha, Density) = (canvas, matrix, alpha, density);

    internal void DrawAll(List<Node> nodes)
    {
        var (matrix, alpha) = (Matrix, Alpha);
        foreach (var node in nodes)
        {
            if (!node.Active || node.SortOrder != null || node.Alpha <= 0) continue;
            Matrix = node.MatrixIn(matrix);
            Alpha = alpha * node.Alpha;
            DrawNode(node);
        }
        (Matrix, Alpha) = (matrix, alpha);
    }

    /// <summary>
    /// Sets the surface to the current node's space, with the origin in the middle of its box and y down. The whole window then
    /// counts as changed: what stays for long says where and how it draws.
    /// </summary>
    public void PlaceCanvas(Node node)
    {
        Marks?.MarkAll();
        Canvas.SetMatrix(SpaceOf(node));
    }

    /// <param name="area">The node draws within this part of its own space,</param>
    /// <param name="looks">and the same as long as this number is the same.</param>
    public void PlaceCanvas(Node node, SKRect area, int looks)
    {
        var space = SpaceOf(node);
        Marks?.Mark(space.MapRect(area), HashCode.Combine(looks, area, Matrix, node.BoxCenter, Alpha));
        Canvas.SetMatrix(space);
    }

    /// <summary>Draws a kept picture, never mirrored; on whole pixels when it rests at its own size.</summary>
    internal void DrawPicture(BakedPicture picture, Vector2 boxCenter, SKColor tint, bool creeps, SKRect? part = null)
    {
        Pictures.Oven.WaitFor(picture.Baking, Canvas);
        paint.Color = SKColors.White.WithAlpha((byte)Math.Clamp(Alpha * 255 + 0.5f, 0, 255));
        paint.ColorFilter = tint == SKColors.White ? null : Tint(tint);
        var matrix = Node.Unmirrored(Matrix, boxCenter.X);
        var corner = new Vector2(boxCenter.X + picture.Area.Left, -boxCenter.Y + picture.Area.Top);
        var looks = HashCode.Combine(picture.Number, corner, matrix, Alpha, tint, creeps, part);
        Marks?.Mark(ToSkia(matrix).MapRect(SKRect.Create(corner.X, corner.Y, picture.Area.Width, picture.Area.Height)), looks);
        var upright = matrix.M12 == 0 && matrix.M21 == 0;
        var isOwnSize = upright && MathF.Abs(matrix.M11 - picture.Scale.X) < 0.001f && MathF.Abs(matrix.M22 - picture.Scale.Y) < 0.001f;
        if (isOwnSize)
        {
            var place = Vector2.Transform(corner, matrix);
            if (!creeps) place = new(MathF.Round(place.X), MathF.Round(place.Y));
            if (!Canvas.TotalMatrix.IsIdentity) Canvas.ResetMatrix();
            if (part is { } cut) DrawCut(picture, place, cut, creeps ? Smooth : Exact);
            else Canvas.DrawImage(picture.Image, place.X, place.Y, creeps ? Smooth : Exact, paint);
            return;
        }

        var shrink = Vector2.One / picture.Scale;
        SaveAndSet(ToSkia(Matrix3x2.CreateScale(shrink) * Matrix3x2.CreateTranslation(corner) * matrix));
        if (part is { } piece) DrawCut(picture, Vector2.Zero, piece, Smooth);
        else Canvas.DrawImage(picture.Image, 0, 0, Smooth, paint);
        Canvas.Restore();
    }

    /// <summary>For drawing that isn't kept: the paint carries the current opacity.</summary>
    public SKPaint PaintFor(SKColor color)
    {
        paint.ColorFilter = null;
        paint.Color = color.WithAlpha((byte)Math.Clamp(color.Alpha * Alpha, 0, 255));
        return paint;
    }

    public void Dispose()
    {
        paint.Dispose();
        foreach (var tint in tints.Values) tint.Dispose();
    }

    SKMatrix SpaceOf(Node node) => ToSkia(Matrix3x2.CreateTranslation(node.BoxCenter.X, -node.BoxCenter.Y) * Matrix);

    /// <summary>
    /// A space that is left set would be played in every band of the frame; this one only where something is drawn in it.
    /// </summary>
    void SaveAndSet(SKMatrix space)
    {
        Canvas.Save();
        Canvas.SetMatrix(space);
    }

    void DrawNode(Node node)
    {
        node.Draw(this);
        if (node.Children.Count > 0) node.DrawChildren(this);
    }

    /// <summary>Draws the part of the picture that the rectangle names in shares of its size.</summary>
    void DrawCut(BakedPicture picture, Vector2 place, SKRect part, SKSamplingOptions sampling)
    {
        float width = picture.Image.Width, height = picture.Image.Height;
        var source = new SKRect(part.Left * width, part.Top * height, part.Right * width, part.Bottom * height);
        var target = SKRect.Create(place.X + source.Left, place.Y + source.Top, source.Width, source.Height);
        Canvas.DrawImage(picture.Image, source, target, sampling, paint);
    }

    SKColorFilter Tint(SKColor color)
    {
        if (tints.TryGetValue((uint)color, out var known)) return known;
        if (tints.Count > 500)
        {
            foreach (var old in tints.Values) old.Dispose();
            tints.Clear();
        }
        return tints[(uint)color] = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }

    internal static SKMatrix ToSkia(Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
