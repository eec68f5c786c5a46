/*
 * Paints a tractor from plain shapes around a point on the ground, shining or worn as one flag
 * says. OldTractor is the way in: it lays the shadow, then the body, then both wheels over it, so
 * that later shapes hide the ends of earlier ones. Nothing is kept between calls; what passes from
 * step to step is the transform of the canvas.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class OldTractorArt
{
    /// <summary>A round old tractor on (0, 0), 240 wide: red and shining, or a wreck of rust that has lost a wheel and its roof.</summary>
    public static void OldTractor(this SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(4, -2, 122, 12, Shadow.WithAlpha(110), blur: 6);
        // Turning about (52, -50), close to the big wheel's hub at (56, -54), tilts the worn body
        // by 12 degrees without pulling it off that wheel. The translation then brings the
        // coordinates back to the ground point.
        using (canvas.At(52, -50, isWorn ? -12 : 0))
        {
            canvas.Translate(-52, 50);
            Bodywork(canvas, isWorn);
        }
        Wheel(canvas, 56, -54, 54, isWorn);
        // No scope in this method closes the scale, so it has to follow the big wheel, which still
        // stands upright. The small wheel becomes an oval 68 wide and about 24 high.
        if (isWorn) canvas.Scale(1, 0.36f); // it lies in the grass
        Wheel(canvas, -76, isWorn ? 6 : -34, 34, isWorn);
    }

    static void Bodywork(SKCanvas canvas, bool isWorn)
    {
        var paint = isWorn ? Colors("B48670 8C5C50 64424A") : Colors("FF8A6A EE3E50 B0244E");
        foreach (var x in new[] { 4, 80 }) canvas.Straight(x, -84, x + 2, isWorn && x > 50 ? -128 : isWorn ? -172 : -152, 8, isWorn ? Hex("6E4C50") : Hex("FFE9C0"));
        canvas.Box(new(40, -122, 54, -76), 6, Hex("6A3E48"));
        canvas.Straight(8, -96, 26, -118, 6, Hex("5A3040"));
        canvas.Straight(-50, -108, -50, -152, 11, isWorn ? Hex("6E4C50") : Hex("8A6A80"));
        using var hood = Svg("M-112-60V-96Q-110-118-84-118H-8Q6-118 10-100L18-78H96V-44H-100Q-112-46-112-60Z");
        canvas.Shape(hood, paint);
        using var fender = Svg("M-8-66A64 64 0 0 1 116-76L104-72A52 52 0 0 0 4-62Z");
        canvas.RoundedShape(fender, 4, paint);
        canvas.Box(new(-100, -112, -4, -103), 5, White.WithAlpha((byte)(isWorn ? 30 : 130)));
        for (var x = -78; x < -20; x += 15) canvas.Straight(x, -88, x, -68, 6, paint[2]);
        canvas.Disc(-106, -88, 18, paint[2]);
        canvas.Disc(-108, -88, 12, isWorn ? Hex("4E3A48") : Hex("FFF3A8"));
        if (isWorn)
        {
            foreach (var (x, y, size) in new[] { (-70, -98, 13), (-14, -72, 17), (-92, -62, 11) }) canvas.Oval(x, y, size, size * 0.6f, Hex("D08A50", 150), blur: 2);
            return;
        }
        canvas.Glow(-112, -88, 42, Hex("FFF3A8", 190));
        using SKPath roof = Svg("M-26-148Q-28-160-14-166Q40-184 92-166Q106-160 104-148Z"), sheen = Svg("M-8-162Q40-176 82-163");
        canvas.Box(new(-14, -152, 94, -143), 3, Hex("A8562E"));
        canvas.RoundedShape(roof, 4, Colors("FFF0A0 FFC23E E88A26"));
        canvas.ShapeLine(sheen, 4, White.WithAlpha(150));
    }

    static void Wheel(SKCanvas canvas, float x, float y, float radius, bool isWorn)
    {
        using var place = canvas.At(x, y);
        // Fifteen treads, 24 degrees apart, reach from the hub to the full radius. The disc at
        // 0.93 then covers all but their tips, which is 3.8 units on a radius of 54.
        for (var turn = 0; turn < 360; turn += 24)
        {
            using var tread = canvas.At(0, 0, turn);
            canvas.Box(new(-radius * 0.1f, -radius, radius * 0.1f, 0), 3, Hex("44304E"));
        }
        canvas.Disc(0, 0, radius * 0.93f, isWorn ? Colors("7A6470 54404E") : Colors("6A5078 3A2648"));
        canvas.Disc(0, 0, radius * 0.56f, isWorn ? Colors("9A7464 6E4C50") : Colors("FFEE9A F7A82E"));
        canvas.Disc(0, 0, radius * 0.2f, isWorn ? Hex("54404E") : Hex("E8484E"));
    }
}
