using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Land that floats in the sky.</summary>
static class SkyIslandArt
{
    /// <summary>
    /// (x, y) is the middle of its meadow; depth 1 makes its rock 0.7 times as deep as it is wide.
    /// Haze is the colour of the distance; its alpha says how far away the island is.
    /// </summary>
    public static void SkyIsland(
        this SKCanvas canvas, float x, float y, float width, float depth, SKColor grass, SKColor rock, SKColor haze)
    {
        var box = new SKRect(-120, -40, 120, 160);
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.SaveLayer(box, null);
        Cliff(canvas, depth, rock);
        Turf(canvas, grass);
        using var distance = SKShader.CreateColor(haze);
        StandingArt.Over(canvas, box, distance);
        canvas.Restore();
    }

    static void Cliff(SKCanvas canvas, float depth, SKColor rock)
    {
        using var place = canvas.At(0, 0);
        canvas.Scale(1, depth);
        using var whole = Svg(
            "M-98 0C-94 26-74 24-66 48C-54 56-52 78-38 84C-30 104-14 108-4 142C8 112 22 110 30 86C50 78 50 54 70 46C78 26 96 22 98 0Z");
        using var lit = Svg("M-70 0L-44 52L-30 14ZM-24 6L-18 92L0 40ZM14 4L10 70L30 30ZM-92 0L-72 40L-66 8Z");
        using var shaded = Svg("M0 30L-4 150L26 84ZM34 10L36 90L64 44ZM-40 30L-42 92L-22 60ZM72 4L68 52L96 10Z");
        canvas.Body(whole, rock);
        using var clip = canvas.Inside(whole);
        canvas.Shape(lit, Hex("FFF0D8", 120), Hex("FFF0D8", 10));
        canvas.Shape(shaded, Sunlight.Plum.WithAlpha(80), Sunlight.Plum.WithAlpha(20));
    }

    /// <summary>A meadow whose rim hangs over the rock.</summary>
    static void Turf(SKCanvas canvas, SKColor grass)
    {
        using var rim = Svg(
            "M-104-4C-104-24 104-24 104-4Q106 18 92 12Q84 32 70 14Q58 20 50 15Q36 42 24 16Q8 24-2 17Q-14 34-26 16Q-40 20-50 14Q-62 38-74 13"
            + "Q-90 24-96 10Q-106 8-104-4Z");
        canvas.Shape(rim, grass.Lighter(0.1f), grass.Mix(Sunlight.Plum, 0.32f));
        canvas.Body("M-103-5C-100-25 100-25 103-5C100 13-100 13-103-5Z", grass.Lighter(0.18f));
    }
}
