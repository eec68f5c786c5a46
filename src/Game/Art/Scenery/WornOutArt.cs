/*
 * Ages the picture of an object with a dulling colour filter, moss and cracks, and boards.
 * MossAndCracks blends with SrcATop, so it must run while the canvas layer holds the object alone;
 * on a canvas that is already painted, the marks would cover the background too. Planks draws
 * normally and may stick out past the object.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>How an object looks before the player restores it. Never used for people and animals.</summary>
static class WornOutArt
{
    public static readonly SKColorFilter Fading = ColorChange.Mute(0.30f, 0.80f, 0.76f, 0.72f);

    public static void MossAndCracks(SKCanvas canvas, SKRect box)
    {
        // Clamping keeps the upper half at alpha 0, so moss grows only from the middle down.
        StandingArt.Over(canvas, box, SKShader.CreateLinearGradient(
            new(0, box.MidY), new(0, box.Bottom), [Hex("5C6B3A", 0), Hex("4F6B3E", 190)], SKShaderTileMode.Clamp));

        const int count = 5;
        // Seeding from the width keeps the cracks in place between redraws; widths 200.0 and 200.9
        // both give seed 200.
        var random = new Random((int)box.Width);
        using var paint = Strokes.Line(MathF.Max(2.4f, box.Width * 0.011f), Hex("2C2333", 190));
        paint.BlendMode = SKBlendMode.SrcATop;
        for (var i = 0; i < count; i++)
        {
            using var crack = Crack(box, random);
            canvas.DrawPath(crack, paint);
        }
    }

    /// <summary>Two boards nailed across, drawn over the object.</summary>
    public static void Planks(SKCanvas canvas, float x, float y, float width, float size)
    {
        Plank(canvas, x - width * 0.1f, y - size * 0.24f, size * 0.42f, 13);
        Plank(canvas, x + width * 0.08f, y - size * 0.2f, size * 0.38f, -20);
    }

    static SKPath Crack(SKRect box, Random random)
    {
        float x = box.Left + box.Width * (0.15f + 0.7f * random.NextSingle());
        float y = box.Top + box.Height * (0.1f + 0.5f * random.NextSingle());
        List<SKPoint> points = [new(x, y)];
        for (var i = 0; i < 4; i++)
        {
            // Each step goes down but wavers sideways: in a box 200 wide, by at most 11 to either
            // side and 6 to 16 down.
            x += box.Width * 0.11f * (random.NextSingle() - 0.5f);
            y += box.Width * (0.03f + 0.05f * random.NextSingle());
            points.Add(new(x, y));
        }
        return Polyline([.. points]);
    }

    static void Plank(SKCanvas canvas, float x, float y, float length, float turn)
    {
        // The board is drawn 100 units long and scaled as a whole, grain and nails included: a
        // size of 300 makes the first one 126 long.
        using var place = canvas.At(x, y, turn, length / 100);
        var board = Around(0, 0, 100, 15);
        canvas.BoxShadow(board, 2, 3, 3, 90);
        canvas.Box(board, 2, Hex("5E3A22"));
        canvas.Box(board.Inset(1.4f), 1.5f, Colors("C08A56 94602F"));
        canvas.Straight(-40, -1.5f, 20, -2, 1, Hex("7A4A26", 160)); // grain
        canvas.Straight(-10, 3, 42, 2.4f, 1, Hex("7A4A26", 160));
        canvas.Disc(-43, 0, 2.2f, Hex("E9E4EE")); // nails
        canvas.Disc(43, 0, 2.2f, Hex("E9E4EE"));
    }
}
