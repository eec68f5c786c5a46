using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>One light for all that is drawn by hand: warm from the upper left, plum at the lower right.</summary>
static class Sunlight
{
    public static readonly SKColor Plum = Hex("4A1F63");

    static readonly SKColorFilter Sleep = ColorChange.Mute(0.42f, 0.80f, 0.76f, 0.86f);

    /// <summary>What sleeps has lost most of its colour, but not its light.</summary>
    public static void Sunlit(this SKCanvas canvas, SKRect box, bool isAsleep, Action draw)
    {
        using var paint = new SKPaint { ColorFilter = isAsleep ? Sleep : null };
        canvas.SaveLayer(paint);
        draw();
        StandingArt.Over(canvas, box, SKShader.CreateLinearGradient(
            new(box.Left, box.Top), new(box.Right, box.Bottom),
            [Hex("FFF2B0", 90), Hex("FFF2B0", 0), Plum.WithAlpha(105)], SKShaderTileMode.Clamp));
        canvas.Restore();
    }

    /// <summary>The shadow of something that touches the ground at (x, y).</summary>
    public static void GroundShadow(this SKCanvas canvas, float x, float y, float halfWidth) =>
        canvas.Oval(x + halfWidth * 0.12f, y, halfWidth, 4 + halfWidth * 0.1f, Plum.WithAlpha(110), blur: 4 + halfWidth * 0.05f);
}
