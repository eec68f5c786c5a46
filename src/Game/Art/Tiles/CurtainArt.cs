/*
 * Draws a velvet curtain over a tile, either whole at a given opening or as separate pieces, a
 * half and the rod with its pelmet, for callers that move the halves themselves. The pieces share
 * the same bounds and rounded clip, so they line up with the whole. DrawCurtain moves to its own
 * place, while the other two draw around the canvas's current origin.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class CurtainArt
{
    const float HalfWidth = 60, Top = -60, Bottom = 52;

    /// <summary>Drawn over a tile. Open runs from 0 to 1.</summary>
    public static void DrawCurtain(this SKCanvas canvas, float x, float y, float open)
    {
        using var place = canvas.At(x, y);
        using (canvas.Inside(new SKRect(-HalfWidth, Top, HalfWidth, Bottom), 22))
        {
            foreach (var side in new[] { -1, 1 })
            {
                using var half = canvas.At(0, 0);
                // A scale of -1 mirrors the left half into the right one.
                canvas.Scale(side, 1);
                // Closed, each half is 60 wide and they meet in the middle; fully open, 20.4 of
                // each stays at the side.
                HalfCurtain(canvas, HalfWidth * (1 - open * 0.66f));
            }
            Pelmet(canvas);
        }
        // The knobs reach 73 from the middle, beyond the clip's 60, so the rod has to wait until
        // the clip has ended.
        Rod(canvas);
    }

    /// <summary>The left half alone: squeezed towards its edge it opens, mirrored it is the right one.</summary>
    public static void DrawHalfCurtain(this SKCanvas canvas)
    {
        using var clip = canvas.Inside(new SKRect(-HalfWidth, Top, HalfWidth, Bottom), 22);
        HalfCurtain(canvas, HalfWidth);
    }

    /// <summary>What stays when the curtain opens.</summary>
    public static void DrawCurtainRod(this SKCanvas canvas)
    {
        using (canvas.Inside(new SKRect(-HalfWidth, Top, HalfWidth, Bottom), 22)) Pelmet(canvas);
        Rod(canvas);
    }

    /// <summary>The left half, hanging from the left edge.</summary>
    static void HalfCurtain(SKCanvas canvas, float width)
    {
        const int folds = 4;
        var fold = width / folds;
        for (var i = 0; i < folds; i++)
        {
            var left = -HalfWidth + i * fold;
            using var velvet = new SKPaint();
            velvet.Shader = SKShader.CreateLinearGradient(
                new(left, 0), new(left + fold, 0), Colors("8E1740 FF6F7E C92A52 7A1038"), [0, 0.4f, 0.75f, 1], SKShaderTileMode.Clamp);
            // The extra 0.6 overlaps the next fold, so no hairline gap shows between them.
            canvas.DrawRect(left, Top, fold + 0.6f, Bottom - Top, velvet);
        }
        canvas.Box(new(-HalfWidth, 40, -HalfWidth + width, Bottom), 0, Colors("FFE772 F0941A"));
        canvas.Straight(-HalfWidth + width, Top, -HalfWidth + width, Bottom, 4, Shadow.WithAlpha(70));
    }

    static void Pelmet(SKCanvas canvas)
    {
        for (var i = 0; i < 5; i++)
        {
            using var paint = Strokes.Fill(-62, -30, Colors("FF8A92 B01E48"));
            canvas.DrawOval(Around(-48 + i * 24, -58, 30, 46), paint);
        }
    }

    static void Rod(SKCanvas canvas)
    {
        canvas.Straight(-58, -62, 58, -62, 11, Hex("A85408"));
        canvas.Straight(-58, -63, 58, -63, 6, Hex("FFD65A"));
        foreach (var x in new[] { -64, 64 })
        {
            canvas.Disc(x, -62, 9, Hex("A85408"));
            canvas.Disc(x, -63, 6.5f, Hex("FFE772"));
        }
    }
}
