using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A ship's chain on the sea floor, with links as long as a person.</summary>
static class AnchorChainArt
{
    /// <summary>It grows with its nearness: a link is as long as the share of its height below the horizon.</summary>
    public static void AnchorChain(this SKCanvas canvas, SKPath way, float horizon, float share, SKColor iron)
    {
        using var measure = new SKPathMeasure(way);
        var isFlat = true;
        for (var walked = 0f; measure.GetPositionAndTangent(walked, out var spot, out var along); isFlat = !isFlat)
        {
            var length = (spot.Y - horizon) * share;
            if (walked + length > measure.Length) break;
            using var place = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(along.Y, along.X)), length / 100);
            Link(canvas, isFlat, iron);
            walked += length * 0.74f;
        }
    }

    static void Link(SKCanvas canvas, bool isFlat, SKColor iron)
    {
        canvas.Oval(6, 12, 62, isFlat ? 34 : 16, Shadow.WithAlpha(90), blur: 9);
        if (!isFlat)
        {
            canvas.Rod(-42, 0, 42, 0, 24, iron);
            return;
        }
        foreach (var (width, color) in ((float, SKColor)[])[(22, iron.Mix(Shadow, 0.4f)), (15, iron), (5, iron.Lighter(0.45f))])
            canvas.BoxLine(Outlines.Around(0, 0, 96, 56), 28, width, color);
    }
}
