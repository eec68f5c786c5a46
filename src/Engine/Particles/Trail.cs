namespace Velmora.Engine;

/// <summary>A tail of light behind something that flies. Stands beside what it follows, so that it stays behind.</summary>
public sealed class Trail(Node target, float width, SKColor color) : Node
{
    const int Most = 18;

    readonly Vector2[] places = new Vector2[Most];
    int count;

    protected override void OnUpdate()
    {
        if (target.IsDestroyed || !target.ActiveInTree)
        {
            if (--count <= 0) Destroy();
        }
        else
        {
            Array.Copy(places, 0, places, 1, Most - 1);
            places[0] = FromCanvas(target.CanvasPosition);
            count = Math.Min(count + 1, Most);
        }
        Changed();
    }

    protected internal override void Draw(Brush brush)
    {
        if (count < 2) return;
        brush.PlaceCanvas(this);
        for (var i = 1; i < count; i++)
        {
            var left = 1 - i / (float)Most;
            var paint = brush.PaintFor(color.WithAlpha((byte)(color.Alpha * left * left)));
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeCap = SKStrokeCap.Round;
            paint.StrokeWidth = width * left;
            brush.Canvas.DrawLine(places[i - 1].X, -places[i - 1].Y, places[i].X, -places[i].Y, paint);
            paint.Style = SKPaintStyle.Fill;
        }
    }
}
