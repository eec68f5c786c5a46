/*
 * Paints the vault, window and floor of a glass hall in one-point perspective, and a loose
 * feather. The hall parts put the origin on the eye; vault and floor then multiply a point of the
 * far end by a nearness above 1 to bring it towards the viewer. For vault and floor to meet, both
 * need the same eye, radius and floor. Window and feather read the glass colours by fixed index,
 * up to 2, so the array must hold at least three.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A long hall of iron and glass, seen along its middle: all that leads away from the viewer runs towards the eye.</summary>
static class PeacockGlassArt
{
    /// <summary>The vault between the far end and the viewer. Radius and floor (below the eye) are those of the far end.</summary>
    public static void GlassVault(this SKCanvas canvas, SKPoint eye, float radius, float floor, SKColor iron)
    {
        using var end = Arch(radius, floor);
        using var place = canvas.At(eye.X, eye.Y);
        // The clip below must end with this block, because the hoops and the frame of the far end
        // are painted without it.
        using (new SKAutoCanvasRestore(canvas))
        {
            // Cuts the far end out, so that panes, rays and ribs leave whatever is already painted
            // there untouched.
            canvas.ClipPath(end, SKClipOperation.Difference, antialias: true);
            canvas.Glow(0, 0, radius * 3.4f, iron.WithAlpha(40), iron.WithAlpha(70), iron.Mix(Shadow, 0.35f).WithAlpha(190));
            canvas.Rays(0, 0, radius * 4, 18, White.WithAlpha(70));
            // Ten ribs over half a turn. Each starts at the eye, but the clip hides it up to the
            // far arch.
            for (var turn = 0; turn <= 180; turn += 20)
            {
                var far = OnCircle(0, 0, radius * 4, 180 + turn);
                canvas.Straight(0, 0, far.X, far.Y, 8, iron);
            }
        }
        // Dividing sets the hoops closer together with distance. The values are 2.5, 1.92, 1.48
        // and 1.14, so there are four, and their thickness shrinks alike from 32.5 to about 15.
        for (var nearness = 2.5f; nearness > 1.1f; nearness /= 1.3f)
        {
            using var hoop = Arch(radius * nearness, floor * nearness);
            canvas.Rod(hoop, 13 * nearness, iron.Lighter(0.05f));
        }
        canvas.Rod(end, 26, iron);
        canvas.ShapeLine(end, 4, GoldThread);
    }

    /// <summary>A half-round window like a peacock's tail: the eyes of its feathers are coloured glass.</summary>
    public static void PeacockWindow(this SKCanvas canvas, SKPoint eye, float radius, SKColor iron, SKColor[] glass)
    {
        const float step = 20;
        using var place = canvas.At(eye.X, eye.Y, scale: radius / 100);
        using var feather = Svg("M0 0L-14-80A14.2 14.2 0 0 1 14-80Z");
        using var drop = Svg("M0-42C-5-56-10-66-10-78A10 10 0 0 1 10-78C10-66 5-56 0-42Z");
        // Nine feathers fill the half circle. One is 14 wide to each side at a height of 80, just
        // under 10 degrees, so at 20 degrees apart they meet without a gap.
        for (var turn = -80f; turn <= 80; turn += step)
        {
            using var turned = canvas.At(0, 0, turn);
            // Colours 0 and 1 take turns, and both outermost feathers get 0. Colour 2 is kept for
            // the eyes.
            var color = glass[(int)((turn + 80) / step) % 2];
            canvas.Shape(feather, White.WithAlpha(90), White.WithAlpha(0));
            canvas.Shape(drop, color.WithAlpha(240), color.Lighter(0.3f).WithAlpha(215));
            canvas.Disc(0, -78, 5.6f, glass[2], glass[2].Lighter(0.4f));
            canvas.Disc(0, -78, 2.6f, White, GoldThread);
            canvas.ShapeLine(drop, 0.9f, GoldThread);
            canvas.Straight(0, -42, 0, -20, 0.9f, iron);
            canvas.ShapeLine(feather, 1.6f, iron);
            canvas.Straight(-5, -86, -7.4f, -80, 1.1f, White.WithAlpha(190));
        }
    }

    /// <summary>Glazed tiles like scales, from the far end to the viewer; the colours run the same way.</summary>
    public static void ScaleTiles(this SKCanvas canvas, SKPoint eye, float radius, float floor, SKColor far, SKColor near)
    {
        const float nearest = 5.2f;
        using var place = canvas.At(eye.X, eye.Y);
        using var ground = Svg($"M{-radius} {floor}H{radius}L{radius * 6} {floor * 6}H{-radius * 6}Z");
        // The rows are wider than the hall; this clip trims them to the floor, which is drawn out
        // to 6, beyond the nearest row at 5.2.
        using var clip = canvas.Inside(ground);
        using var tile = Svg("M-50-50V0Q-48 42 0 56Q48 42 50 0V-50Z");
        using var rim = Svg("M-50 0Q-48 42 0 56Q48 42 50 0");
        var row = 0;
        // The nearest of the 17 rows comes first, so the round lower edge of each farther row lies
        // on the one before, like scales.
        for (var nearness = nearest; nearness > 0.9f; nearness /= 1.11f, row++)
        {
            var size = nearness * 0.8f;
            // Runs from about 0.91 in the nearest row to 0.12 in the farthest. The loop ends above
            // 0.9, which keeps the root from a negative number.
            var color = far.Mix(near, MathF.Sqrt((nearness - 0.9f) / nearest));
            for (var column = -8; column <= 8; column++)
            {
                // Odd rows are shifted by half a tile, so that joints don't line up.
                using var one = canvas.At((column + row % 2 * 0.5f) * 100 * size, floor * nearness, scale: size);
                canvas.Shape(tile, color.Mix(Shadow, 0.16f), color.Mix(Shadow, 0.1f), color.Lighter(0.12f));
                canvas.ShapeLine(rim, 1.8f, GoldThread.WithAlpha(130));
                using var heart = canvas.At(0, 6, scale: 0.6f);
                canvas.Shape(tile, color.Lighter(0.1f).Clear(), color.Lighter(0.2f).WithAlpha(60), color.Lighter(0.35f).WithAlpha(150));
            }
        }
    }

    /// <summary>One that a guest has lost. It grows upwards from its quill.</summary>
    public static void PeacockFeather(this SKCanvas canvas, float length, SKColor green, SKColor[] glass)
    {
        // There is no position to pass: the quill starts at the caller's origin, so move and turn
        // the canvas first.
        using var place = canvas.At(0, 0, scale: length / 100);
        canvas.Oval(3, -84, 15, 19, Shadow.WithAlpha(110), blur: 3);
        using var quill = Svg("M0 0Q7-40 0-84");
        using (canvas.At(1.6f, 1)) canvas.ShapeLine(quill, 3, Shadow.WithAlpha(90), blur: 1.4f);
        for (var up = 14f; up < 82; up += 1.3f) // its barbs, the longer the nearer to the eye
        {
            // x follows the curve of the quill, 3.5 at half height, so barbs start on it. The
            // reach grows from 8.3 at the bottom to 16 near 60, then falls to 14.5 at 80.
            var (x, reach) = (7 * 2 * (up / 84) * (1 - up / 84), 4 + 12 * MathF.Sin(up / 96 * 2.5f));
            foreach (var side in (int[])[-1, 1])
            {
                // Invariant formatting keeps the decimal point that SVG needs, whatever the
                // culture. The remainder by 3 makes the tips uneven.
                using var barb = Svg(FormattableString.Invariant($"M{x} {-up}Q{x + side * reach * 0.7f} {-up - 2} {x + side * reach} {-up - 9 - up % 3}"));
                canvas.ShapeLine(barb, 1.5f, green.Mix(GoldThread, 0.15f + up % 4 * 0.12f).WithAlpha(230));
            }
        }
        canvas.ShapeLine(quill, 1.5f, Hex("FFF4D8"));
        using var eye = Svg("M0 30C-8 20-17 6-17-5A17 17 0 0 1 17-5C17 6 8 20 0 30Z"); // a drop, like in the window
        // One outline in four sizes, the largest first, as each covers the middle of the last.
        foreach (var (y, size, color) in ((float, float, SKColor)[])
            [(-86, 0.84f, GoldThread), (-86, 0.77f, green.Lighter(0.25f)), (-87, 0.58f, glass[0]), (-88.5f, 0.36f, glass[2])])
        {
            using var ring = canvas.At(0, y, scale: size);
            canvas.Shape(eye, color.Lighter(0.18f), color);
        }
        canvas.Disc(0, -90, 2.4f, Hex("FFF4D8"));
        canvas.Oval(-7, -97, 2, 4, White.WithAlpha(130), blur: 1.2f);
    }

    /// <summary>
    /// Built around the origin, with the half circle above 0 and straight walls down to the floor.
    /// Radius 100 and floor 50 give walls from y 50 to 0 at x -100 and 100. The caller disposes of
    /// the path.
    /// </summary>
    static SKPath Arch(float radius, float floor) => Svg($"M{-radius} {floor}V0A{radius} {radius} 0 0 1 {radius} 0V{floor}");
}
