namespace Velmora.Game.Decoration;

/// <summary>
/// Lets what it holds melt away in round holes that grow together. It only clips: a layer for a whole screen would take longer than
/// a frame.
/// </summary>
sealed class Melting : Node
{
    const float Pitch = 270, LatestStart = 0.55f;

    float share;

    public Tween Melt(float seconds) => Tween.Value(0, 1, seconds, value =>
    {
        share = value;
        Changed();
    }, this).SetEase(Ease.Linear);

    protected override void DrawChildren(Brush brush)
    {
        using var holes = Holes();
        brush.PlaceCanvas(this);
        using var whole = new SKAutoCanvasRestore(brush.Canvas);
        brush.Canvas.ClipPath(holes, SKClipOperation.Difference);
        base.DrawChildren(brush);
    }

    /// <summary>One in each square of a grid, a little aside; those in the middle begin.</summary>
    SKPath Holes()
    {
        var random = new Random(1);
        using var holes = new SKPathBuilder();
        for (var y = -Height / 2; y < Height / 2 + Pitch; y += Pitch)
        {
            for (var x = -Width / 2; x < Width / 2 + Pitch; x += Pitch)
            {
                var middle = new Vector2(x, y) + new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * Pitch * 0.6f;
                var start = LatestStart * middle.Length() / (Size / 2).Length() * (0.6f + 0.4f * random.NextSingle());
                if (share > start) holes.AddCircle(middle.X, middle.Y, Pitch * (share - start) / (1 - start));
            }
        }
        return holes.Detach();
    }
}
