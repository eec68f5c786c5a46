/*
 * Draws the front half of a broad collar as half rings around one middle. BroadCollar sets place,
 * size and tilt, then lays down the shadow, the hem, and plates and stones from the outside in.
 * The radii it passes have to meet: the inner radius of one ring is the outer radius of the next,
 * as with 640, 572, 300 and 236. Plate makes its ring from one wide stroke, while Stones and
 * Onions turn the canvas step by step and draw the same outline again.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A king's collar as large as a threshing floor: rings of gold with stones between them.</summary>
static class BroadCollarArt
{
    const float Flatness = 0.52f;

    static readonly SKColor Gold = Hex("FFC85C"), Lapis = Hex("2A58D8"), Turquoise = Hex("1CC0B4"), Coral = Hex("F0544C"), Linen = Hex("FFF4DC");

    /// <summary>Its near half. (x, y) is the middle, where the neck belongs.</summary>
    public static void BroadCollar(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        // Flattening comes before any turning, so rings and stones are squashed together like
        // things that lie on the ground: radius 834 reaches only 434 down at size 1.
        canvas.Scale(1, Flatness);
        using (canvas.At(0, 26)) canvas.Arc(600, 0, 180, 560, Sunlight.Plum.WithAlpha(70));
        // The hem goes before the outer plate, whose edge at 834 then covers the onions' necks,
        // which begin at 826.
        Onions(canvas, 834);
        Plate(canvas, 640, 834);
        Stones(canvas, 572, 640, 5, Turquoise, Hex("FF9A3C"));
        Plate(canvas, 300, 572);
        Stones(canvas, 236, 300, 10, Coral, Lapis);
        Plate(canvas, 130, 236);
    }

    /// <summary>Beaten gold, wide enough to stand on. Like all metal it shines in some places and is dark beside them.</summary>
    static void Plate(SKCanvas canvas, float inner, float outer)
    {
        float middle = (inner + outer) / 2, width = outer - inner;
        using var ring = Svg($"M{middle} 0A{middle} {middle} 0 0 1 {-middle} 0");
        using (var metal = Strokes.Line(width, Gold))
        {
            SKColor dark = Hex("F09A44"), lit = Hex("FFEFA8");
            metal.StrokeCap = SKStrokeCap.Butt;
            // The 14 colours need 14 offsets. These count a full turn clockwise from the right, so
            // the half ring ends at 0.5, and the broad light from 0.23 to 0.26 lies at 83 to 94
            // degrees, right in front.
            metal.Shader = SKShader.CreateSweepGradient(new(0, 0),
                [dark, Gold, lit, Gold, dark, Gold, lit, lit, Gold, dark, Gold, lit, Gold, dark],
                [0, 0.05f, 0.09f, 0.12f, 0.16f, 0.19f, 0.23f, 0.26f, 0.3f, 0.35f, 0.39f, 0.42f, 0.45f, 0.5f]);
            canvas.DrawPath(ring, metal);
        }
        foreach (var edge in (float[])[inner + 22, outer - 24])
        {
            canvas.Arc(edge, 0, 180, 4, Hex("C8743C", 150));
            canvas.Arc(edge + 4, 0, 180, 3, White.WithAlpha(150));
        }
        canvas.Arc(inner + 5, 0, 180, 10, Hex("FFF6D0"));
        canvas.Arc(outer - 5, 0, 180, 10, Hex("C87838"));
        canvas.Arc(outer - 11, 0, 180, 6, Hex("FFF0B8"));
    }

    /// <summary>Petals of two stones in turn, and a pearl between them.</summary>
    static void Stones(SKCanvas canvas, float inner, float outer, float step, SKColor one, SKColor other)
    {
        // Half is half the arc that one step cuts from the outer radius: 640 * 5 * pi / 360 is
        // about 28.
        float height = outer - inner, half = outer * step * MathF.PI / 360;
        canvas.Arc((inner + outer) / 2, 0, 180, height, one.Mix(Shadow, 0.45f));
        var number = 0;
        for (var turn = -90f; turn <= 90; turn += step)
        {
            using var place = canvas.At(0, 0, turn);
            var color = number++ % 2 == 0 ? one : other;
            using var petal = Svg($"M{-half * 0.86f} {inner + 5}H{half * 0.86f}Q{half * 0.9f} {outer - height * 0.4f} 0 {outer - 6}Q{-half * 0.9f} {outer - height * 0.4f} {-half * 0.86f} {inner + 5}Z");
            canvas.Shape(petal, color.Lighter(0.4f), color, color.Mix(Shadow, 0.2f));
            canvas.Oval(-half * 0.3f, inner + height * 0.28f, half * 0.16f, height * 0.12f, White.WithAlpha(170));
            // The petals advance clockwise, towards -x here, so a pearl at +half sits on the seam
            // with the petal before it and the next petal does not cover it.
            canvas.Ball(half, outer - 15, 9, Linen, Hex("E0A060"));
        }
    }

    /// <summary>Others have lotus buds along the hem.</summary>
    static void Onions(SKCanvas canvas, float radius)
    {
        SKColor[] dyes = [Coral, Linen, Turquoise, Linen];
        var number = 0;
        // This makes 44 onions and stops 4 degrees short of the cut ends. Where they are widest,
        // about 866 from the middle, 4 degrees give 60 of room and an onion with its outline takes
        // 59, so a smaller step would make them overlap.
        for (var turn = -86f; turn <= 86; turn += 4)
        {
            using var place = canvas.At(0, 0, turn);
            canvas.Translate(0, radius);
            using var onion = Svg("M-6-8H6Q8 8 24 22Q32 48 0 64Q-32 48-24 22Q-8 8-6-8Z");
            var color = dyes[number++ % dyes.Length];
            canvas.ShapeLine(onion, 8, Hex("B86838"));
            canvas.Shape(onion, color.Lighter(0.3f), color, color.Mix(Hex("B86838"), 0.3f));
        }
    }
}
