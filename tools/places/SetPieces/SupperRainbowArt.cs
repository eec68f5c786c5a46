using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A ring as large as the land: its upper half is a rainbow, its lower half a table for everybody, and the rainbow runs on as the table's runner.
/// Across it, 0 is the outer edge and 1 the inner one. Along the table, one goes from its right end (0) over the side near the player (90) to its left end (180).
/// </summary>
static class SupperRainbowArt
{
    /// <summary>Where the rainbow stands on the table, and where its legs begin to bend.</summary>
    public const float Foot = 900, Shoulder = 640;

    const float Middle = 540;

    public static readonly SKColor[] Bands = Colors("FF5468 FF9440 FFD640 5FD870 38B8F4 9468F0");

    static readonly SKColor Cloth = Hex("FFF8EA"), Fold = Hex("E0B0D0");

    /// <summary>Before supper it has run out of colours.</summary>
    public static void SupperRainbow(this SKCanvas canvas, bool isPale)
    {
        foreach (var (i, band) in Bands.Index())
        {
            using var strip = Polygon([.. Arch(i / 6f - 0.01f), .. Arch((i + 1) / 6f + 0.01f).Reverse()]);
            if (isPale) canvas.Shape(strip, Hex(i % 2 == 0 ? "7C88BC" : "626EA6"));
            else canvas.Shape(strip, band.Lighter(0.3f), band.Lighter(0.1f), band.Lighter(0.06f));
        }
        if (isPale) return;
        using var shine = Polyline([.. Arch(0.2f).Skip(14).Take(34)]);
        canvas.ShapeLine(shine, 9, White.WithAlpha(170), blur: 2.5f);
    }

    /// <summary>From its left foot over the sky to its right one.</summary>
    static IEnumerable<SKPoint> Arch(float across)
    {
        yield return Table(180, across);
        const int steps = 90;
        for (var i = 0; i <= steps; i++) yield return OnCircle(Middle, Shoulder, float.Lerp(375, 280, across), 180 + i * 180f / steps);
        yield return Table(0, across);
    }

    /// <summary>A spot on the table.</summary>
    public static SKPoint Table(float along, float across)
    {
        var (sin, cos) = MathF.SinCos(along * MathF.PI / 180);
        return new(
            Middle + cos * float.Lerp(375 + 250 * sin * sin, 280 + 130 * sin * sin, across),
            Foot + sin * float.Lerp(424, 250, across));
    }

    /// <summary>A strip along the whole table.</summary>
    /// <param name="down">How far it hangs over the outer edge.</param>
    /// <param name="wave">Of its hem.</param>
    public static SKPath TableStrip(float outer, float inner, float down = 0, float wave = 0)
    {
        IEnumerable<SKPoint> Edge(float across) => Enumerable.Range(0, 181).Select(along => Table(along, across));
        return Polygon([.. Edge(outer).Select((spot, along) => new SKPoint(spot.X, spot.Y + Hem(spot, along))), .. Edge(inner).Reverse()]);

        float Hem(SKPoint spot, int along) =>
            (down + wave * MathF.Abs(MathF.Sin(along * MathF.PI / 8))) * MathF.Sqrt(MathF.Max(0, (spot.Y - Foot) / 424));
    }

    public static void SupperTable(this SKCanvas canvas)
    {
        using SKPath shadow = TableStrip(0, 1, down: 150), hanging = TableStrip(0, 1, down: 96, wave: 11), top = TableStrip(0, 1);
        canvas.ShapeLine(shadow, 30, Sunlight.Plum.WithAlpha(110), blur: 16);
        canvas.Shape(hanging, Fold.Lighter(0.5f), Fold.Lighter(0.25f), Fold);
        using (canvas.Inside(hanging))
            for (var along = 8; along < 176; along += 8)
            {
                var spot = Table(along, 0);
                var drop = 100 * MathF.Sqrt((spot.Y - Foot) / 424);
                using var fold = Svg($"M{spot.X - 5} {spot.Y + 4}L{spot.X - 17} {spot.Y + drop}H{spot.X + 11}Z");
                canvas.Shape(fold, Fold.Mix(Sunlight.Plum, 0.1f).WithAlpha(20), Fold.Mix(Sunlight.Plum, 0.3f).WithAlpha(130));
            }
        canvas.Shape(top, Cloth, Cloth.Mix(Hex("FFD9B0"), 0.5f));
        canvas.ShapeLine(top, 4, White.WithAlpha(210));
    }

    /// <summary>As broad as the table where the rainbow comes down, and then it leaves room for the plates.</summary>
    public static void RainbowRunner(this SKCanvas canvas, bool isPale)
    {
        foreach (var (i, band) in Bands.Index())
        {
            using var strip = Polygon([.. Edge(i / 6f), .. Edge((i + 1) / 6f).Reverse()]);
            canvas.Shape(strip, isPale ? Hex(i % 2 == 0 ? "A8B5CF" : "8592B6") : band.Lighter(0.06f)); // the rain makes it as dark as the bow
        }

        static IEnumerable<SKPoint> Edge(float across) => Enumerable.Range(0, 91).Select(i =>
        {
            var bend = Math.Clamp(MathF.Min(i * 2, 180 - i * 2) / 40f, 0, 1);
            bend = bend * bend * (3 - 2 * bend);
            return Table(i * 2, float.Lerp(across, 0.3f + 0.4f * across, bend));
        });
    }

    /// <summary>The fainter one around it, whose colours run the other way.</summary>
    public static void SecondRainbow(this SKCanvas canvas, float x, float y, float radius, float width)
    {
        using var place = canvas.At(x, y);
        foreach (var (i, band) in Bands.Index())
        {
            var (far, color) = (radius + i * width, band.Lighter(0.2f).WithAlpha(90));
            using var line = Strokes.Line(width * 1.4f, White);
            line.Shader = Gradients.Down(-far, 0, [color, color, color.Clear()]);
            canvas.DrawArc(new(-far, -far, far, far), 180, 180, false, line);
        }
    }

    /// <summary>A guest on a stool, 200 high, who turns his back on us for the soup, his spoon in the air. The stool stands on (0, 0).</summary>
    /// <param name="ears">How long they are.</param>
    public static void GuestFromBehind(this SKCanvas canvas, SKColor coat, SKColor fur, int ears)
    {
        canvas.GroundShadow(0, 0, 62);
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 26, -40, side * 36, -3, 11, Hex("B06A50"));
        canvas.SoftOval(0, -42, 54, 15, Hex("F0A870"), 5);
        canvas.Soft("M-50-46Q-64-116-30-132H30Q64-116 50-46Q0-32-50-46Z", coat, 13);
        foreach (var side in (int[])[-1, 1])
            if (ears > 40) canvas.Soft($"M{side * 8}-186Q{side * 8} {-190 - ears} {side * 26} {-188 - ears}Q{side * 44} {-190 - ears} {side * 34}-180Z", fur, 7);
            else canvas.SoftOval(side * 36, -194, ears, ears, fur, 6);
        var spoon = MathF.Sign(ears - 40);
        canvas.Rod(spoon * 74, -132, spoon * 80, -190, 7, Hex("FFC548"));
        canvas.SoftOval(spoon * 82, -204, 13, 18, Hex("FFD86A"), 4);
        canvas.Limb($"M{spoon * 42}-96Q{spoon * 76}-96 {spoon * 74}-138", 22, coat);
        canvas.SoftOval(spoon * 74, -144, 13, 13, fur, 5);
        canvas.Limb($"M{spoon * -42}-98Q{spoon * -60}-84 {spoon * -50}-66", 21, coat);
        canvas.SoftOval(0, -60, ears > 40 ? 17 : 11, ears > 40 ? 16 : 10, fur, 5);
        canvas.SoftOval(0, -164, 50, 44, fur, 13);
        canvas.Soft("M-36-128Q0-112 36-128L38-116Q0-98-38-116Z", Bands[ears % 6], 5);
    }
}
