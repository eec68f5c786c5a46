namespace Velmora.Engine;

/// <summary>A tail of light behind something that flies. Stands beside what it follows, so that it stays behind.</summary>
public sealed class Trail(Node target, float width, SKColor color) : Node
{
    const int Most = 18;

    /// <summary>Across the tail: how far from its middle, in widths, and how bright.</summary>
    static readonly (float Place, float Light)[] Profile = [(-0.8f, 0), (-0.3f, 1), (0.3f, 1), (0.8f, 0)];

    /// <summary>Two triangles between each place and the next, for every stripe of the profile.</summary>
    static readonly ushort[] Corners =
    [
        .. from place in Enumerable.Range(0, Most - 1)
           from stripe in Enumerable.Range(0, Profile.Length - 1)
           let first = place * Profile.Length + stripe
           from corner in (int[])[first, first + 1, first + Profile.Length, first + 1, first + Profile.Length, first + Profile.Length + 1]
           select (ushort)corner,
    ];

    readonly Vector2[] places = new Vector2[Most];
    readonly SKPoint[] points = new SKPoint[Most * Profile.Length];
    readonly SKColor[] colors = new SKColor[Most * Profile.Length];
    int count, age;

    bool IsFollowing => !target.IsDestroyed && target.ActiveInTree;

    protected override void OnUpdate()
    {
        if (!IsFollowing)
        {
            if (--count <= 0) Destroy();
        }
        else
        {
            Array.Copy(places, 0, places, 1, Most - 1);
            places[0] = FromCanvas(target.CanvasPosition);
            count = Math.Min(count + 1, Most);
        }
        age++;
        Changed();
    }

    /// <summary>One ribbon: single lines would show where they overlap.</summary>
    protected internal override void Draw(Brush brush)
    {
        if (count < 2) return;
        if (IsFollowing) places[0] = FromCanvas(target.CanvasPosition); // it has moved on since
        var (area, side) = (SKRect.Create(places[0].X, -places[0].Y, 0, 0), Vector2.Zero);
        for (var i = 0; i < Most; i++)
        {
            var (place, way, left) = (Place(i), Place(i - 1) - Place(i + 1), Math.Max(count - i, 0) / (float)Most);
            if (way != Vector2.Zero) side = Vector2.Normalize(new(-way.Y, way.X));
            for (var j = 0; j < Profile.Length; j++)
            {
                var point = place + side * Profile[j].Place * (i == 0 ? 0 : width * left);
                points[i * Profile.Length + j] = new(point.X, -point.Y);
                colors[i * Profile.Length + j] = color.WithAlpha((byte)(color.Alpha * Profile[j].Light * left * left));
            }
            area.Union(SKRect.Create(place.X, -place.Y, 0, 0));
        }
        area.Inflate(width, width);
        brush.PlaceCanvas(this, area, age);
        using var ribbon = SKVertices.CreateCopy(SKVertexMode.Triangles, points, null, colors, Corners);
        brush.Canvas.DrawVertices(ribbon, SKBlendMode.Modulate, brush.PaintFor(SKColors.White));
    }

    Vector2 Place(int i) => places[Math.Clamp(i, 0, count - 1)];
}
