/*
 * Draws a stepped fountain as an extension on the canvas, running or dry. WaterSteps paints a back
 * slab, then the bowls from the highest to the lowest, so that each lower bowl stands in front.
 * When it flows, Water lays the streams over the finished bowls; when it is dry, a nest and ivy
 * take their place.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A fountain in terraces: a spout fills the highest bowl, and each bowl the next.</summary>
static class WaterStepsArt
{
    static readonly SKColor[] Stone = Colors("FFF6E0 F4D2B4 B488AC");
    /// <summary>
    /// Middle of the rim and half the width, from the highest bowl to the lowest. The paths in
    /// Water are written to fit these numbers, so a bowl that moves needs its streams moved too.
    /// </summary>
    static readonly (int X, int Y, int Half)[] Bowls = [(24, -128, 44), (-8, -84, 66), (0, -34, 100)];

    /// <summary>(x, y) is the middle of its foot. It is 210 wide and as high.</summary>
    public static void WaterSteps(this SKCanvas canvas, float x, float y, bool isFlowing)
    {
        canvas.GroundShadow(x, y, 104);
        using var place = canvas.At(x, y);
        // The flag is turned round here: a fountain that doesn't flow is the weathered one.
        using (canvas.Weathered(!isFlowing))
        {
            using var slab = Svg("M-16-20V-160Q-12-206 32-208Q76-206 80-160V-20Z");
            canvas.Shape(slab, Stone);
            canvas.ShapeLine(slab, 6, Stone[0]);
            canvas.GrapeBunch(32, -196, 44, VineyardArt.RipeGrape);
            foreach (var (bowlX, bowlY, half) in Bowls) Bowl(canvas, bowlX, bowlY, half, isFlowing);
        }
        if (isFlowing) Water(canvas);
        else
        {
            canvas.Thing("nest-with-eggs", -14, -102, 62);
            canvas.Climber("M96 2Q110-50 76-90Q50-120 84-150", 14, LeafageArt.Ivy);
        }
    }

    static void Bowl(SKCanvas canvas, float x, float y, float half, bool isFull)
    {
        using var place = canvas.At(x, y);
        using var body = Svg($"M{-half} 0Q{-half * 0.9f} 34 {-half * 0.6f} 36H{half * 0.6f}Q{half * 0.9f} 34 {half} 0Z");
        canvas.Shape(body, Stone);
        canvas.Oval(0, 0, half, half * 0.2f, Stone[0]);
        // The surface is 0.88 as wide as the rim, which leaves a lip of stone showing: 12 on each
        // side of the lowest bowl.
        canvas.Oval(0, 1, half * 0.88f, half * 0.15f, isFull ? Hex("3FB0D8") : Hex("8E7694"));
        if (isFull) canvas.Oval(-half * 0.15f, 1, half * 0.6f, half * 0.08f, Hex("A4F0F4"));
    }

    static void Water(SKCanvas canvas)
    {
        foreach (var way in new[]
        {
            "M32-150V-130", "M-16-124Q-34-118-34-84", "M64-122Q76-84 72-36",
            "M-70-80Q-86-70-84-34", "M-40-74Q-46-54-44-32", "M20-74Q26-54 26-32",
        })
        {
            using var stream = Svg(way);
            canvas.ShapeLine(stream, 13, Hex("7FDDF4", 170));
            canvas.ShapeLine(stream, 5, White.WithAlpha(235));
            // The splash sits where the path ends, just above or on the surface of the bowl below.
            canvas.Oval(stream.LastPoint.X, stream.LastPoint.Y + 2, 15, 5, White.WithAlpha(210));
        }
    }
}
