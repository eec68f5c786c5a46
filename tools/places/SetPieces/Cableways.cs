/*
 * Paints the pieces of a cableway, each by its own method, so that a scene can put them together
 * in the order it needs. Except for the rope, which takes its two ends as they are, each piece is
 * laid out 100 wide or high and scaled around an anchor: the rope's point for pylon and cabin, the
 * foot for the stations. Nothing ties the rope to the others, so the caller has to give matching
 * points.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a cable car needs: rope, pylon, station and cabin.</summary>
static class Cableways
{
    static readonly SKColor Steel = Hex("5A4A84");

    /// <summary>Sag is how low its middle hangs.</summary>
    public static void Rope(this SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(from);
        // A quadratic curve passes its middle only halfway to the control point, hence the doubled
        // sag: from (0, 0) to (100, 0) with a sag of 10, the control point is (50, 20) and the
        // rope's middle (50, 10).
        builder.QuadTo(new((from.X + to.X) / 2, (from.Y + to.Y) / 2 + sag * 2), to);
        using var rope = builder.Detach();
        canvas.ShapeLine(rope, 4.5f, Hex("3A2C62"));
    }

    /// <summary>(x, y) is where the rope lies on it.</summary>
    public static void Pylon(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        foreach (var side in (int[])[-1, 1]) canvas.Straight(side * 3, 0, side * 13, 100, 5, Steel.Mix(Shadow, side > 0 ? 0.3f : 0));
        // The legs stand 3 + y / 10 from the middle at depth y, and the rungs use the same slope
        // to meet them: at 20 they start 5 out, at 86 they start 11.6 out.
        for (var rung = 20; rung < 100; rung += 22)
            canvas.Straight(-3 - rung * 0.1f, rung, 3 + rung * 0.1f, rung + 10, 2.6f, Steel.Lighter(0.2f));
        canvas.Box(Around(0, 0, 44, 7), 3, Steel.Lighter(0.35f), Steel);
        canvas.Box(Around(0, -5, 40, 6), 3, Colors("FFFFFF D4D2FA"));
        canvas.SnowHeap(0, 104, 54, 12);
    }

    /// <summary>A cabin that hangs on the rope at (x, y).</summary>
    public static void Cabin(this SKCanvas canvas, float x, float y, float width, bool isLit, SKColor paint)
    {
        // The rope's point is the origin, and the cabin's body only begins 30 percent of its width
        // below it.
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Straight(0, 2, 0, 34, 6, Steel);
        canvas.Box(Around(0, 0, 38, 8), 4, Steel.Lighter(0.3f), Steel);
        canvas.Box(new(-50, 30, 50, 98), 15, paint.Lighter(0.25f), paint, paint.Mix(Shadow, 0.4f));
        // The side windows are narrower than the middle one, as if the cabin's front were rounded.
        foreach (var (middle, half) in ((int, int)[])[(-32, 11), (0, 15), (32, 11)])
            canvas.Box(new(middle - half, 42, middle + half, 70), 6, isLit ? WindowArt.Lit : WindowArt.Dark);
        canvas.Box(new(-50, 77, 50, 83), 2, White.WithAlpha(210));
        canvas.Box(new(-47, 24, 47, 37), 7, Colors("FFFFFF D0CCF8"));
    }

    /// <summary>A station with an open hall at its left, where cabins come in below a wheel.</summary>
    public static void ValleyStation(this SKCanvas canvas, float x, float foot, float width, bool isLit)
    {
        using var place = canvas.At(x, foot, scale: width / 100);
        canvas.Oval(3, 0, 56, 7, Shadow.WithAlpha(100), blur: 4);
        canvas.Box(new(-46, -64, 2, 0), 0, isLit ? Colors("FFD070 FFB45A E88450") : Colors("4E3E74 3A2C62"));
        canvas.Box(new(-46, -64, 2, -50), 0, Shadow.WithAlpha(120), Shadow.Clear());
        // Two ovals 2 apart, the darker one below, give the wheel its thickness. Its middle is 24
        // percent of the width left of x and 46 percent above the foot, which is where a rope
        // should end.
        canvas.Oval(-24, -44, 19, 5.5f, Steel.Mix(Shadow, 0.3f));
        canvas.Oval(-24, -46, 19, 5.5f, Steel.Lighter(0.3f));
        canvas.Straight(-24, -60, -24, -46, 5, Steel);
        // The closed house overlaps the hall from -4 to 2 and hides its right edge, so it has to
        // follow hall and wheel.
        canvas.Box(new(-4, -64, 46, 2), 3, Hex("C07C50"), Hex("7C4648"));
        canvas.Rod(-45, -62, -45, -8, 6, Hex("A8684C"));
        canvas.Box(new(-50, -16, 48, 3), 3, Hex("B4A4D0"), Hex("7E6CA4"));
        canvas.SnowyWindow(22, -38, 24, 22, isLit, Hex("F0C088"));
        using var roof = Svg("M-62-60L-4-92L62-60");
        canvas.RoundedShape(roof, 12, Colors("FFFFFF DCD8FC A9A4E6"));
    }

    /// <summary>The rope runs around the wheel at its left.</summary>
    public static void Station(this SKCanvas canvas, float x, float foot, float width, bool isLit)
    {
        using var place = canvas.At(x, foot, scale: width / 100);
        canvas.Oval(3, 0, 56, 7, Shadow.WithAlpha(100), blur: 4);
        canvas.Box(new(-44, -64, 46, 2), 3, Hex("C07C50"), Hex("7C4648"));
        canvas.Box(new(-44, -16, 46, 3), 3, Hex("B4A4D0"), Hex("7E6CA4"));
        canvas.Box(new(-36, -52, -6, 2), 6, isLit ? WindowArt.Lit : WindowArt.Dark);
        canvas.SnowyWindow(20, -36, 22, 20, isLit, Hex("F0C088"));
        using var roof = Svg("M-60-60L-6-92L62-60");
        canvas.RoundedShape(roof, 12, Colors("FFFFFF DCD8FC A9A4E6"));
        // For a station 200 wide, the wheel's middle is 72 left of x and 96 above the foot.
        canvas.OvalLine(-36, -48, 11, 13, 5, Steel);
    }
}
