/*
 * Draws the parts of a forest, each by a method that stands alone and shares only the colours.
 * Trunk builds a closed outline, then clips to it for the bark and moss. Leaves, Fern and FarFirs
 * repeat one small outline many times, ordered so that the right ones end on top. Except for the
 * fern, chance is seeded from the position, so the same call repeats its picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What makes a forest: trunks whose crowns are out of sight, leaves in masses, ferns.</summary>
static class ForestArt
{
    static readonly SKColor Moss = Hex("8CCB4A"), Sunlit = Hex("E4FF9C"), Night = Hex("1C1458");

    /// <summary>A trunk with its roots in the ground; width is that of its middle.</summary>
    /// <param name="gnarls">How far its sides bulge, in hundredths of its width.</param>
    public static void Trunk(this SKCanvas canvas, float x, float foot, float width, float height, SKColor bark, float gnarls = 0)
    {
        using var place = canvas.At(x, foot);
        // Only x is scaled: across the trunk, numbers are hundredths of its width, but heights
        // stay in units of the picture. That is why root and tip are worked out from the width.
        canvas.Scale(width / 100, 1);
        float root = width * 0.9f, tip = width * 0.12f;
        canvas.Oval(10, tip, 130, 10 + tip, Shadow.WithAlpha(90), blur: 9);
        // The path climbs the left side, crosses at the top and comes down the right, then closes
        // along the roots. Both sides must follow that direction.
        using var trunk = Svg(
            $"M-128 {tip}Q-64 {-tip}-52 {-root}{Side(-1)}H48{Side(1)}Q66 {-tip} 132 {tip}" +
            $"Q84 {tip * 2} 52 {tip}Q24 {tip * 3}-6 {tip}Q-34 {tip * 2.6f}-56 {tip}Q-90 {tip * 2}-128 {tip}Z");
        canvas.Body(trunk, bark, slant: 0.2f);
        using var clip = canvas.Inside(trunk);
        Bark(canvas, height, bark, new Random((int)x));
        canvas.Oval(-58, -root * 0.2f, 34, root, Moss.WithAlpha(190), blur: 12);

        string Side(int side) // the left one from below, the right one from above
        {
            // Without gnarls, a single curve per side will do.
            if (gnarls == 0) return side < 0 ? $"Q-38 {-height / 2}-48 {-height}" : $"Q38 {-height / 2} 54 {-root}";
            var spots = Enumerable.Range(0, 61).Select(step => step / 60f).Select(up =>
            {
                float y = -float.Lerp(root, height, up), bulge = MathF.Sin(y / 47 + x) + 0.7f * MathF.Sin(y / 21 + x * side);
                // The trunk is 52 to each side at both ends and 43 halfway up. The bulge grows
                // from nothing over the lowest eighth, so that the sides join the roots without a
                // step. x shifts the waves from trunk to trunk, and side makes left and right
                // differ. The invariant format matters: a decimal comma would be read as a
                // separator in the path.
                return FormattableString.Invariant($"L{side * (52 - 36 * up * (1 - up) + gnarls * bulge * MathF.Min(1, up * 8)):0.0} {y:0.0}");
            });
            return string.Concat(side < 0 ? spots : spots.Reverse());
        }
    }

    /// <summary>A mass of leaves that hang down, lit at the top; size is that of one leaf.</summary>
    public static void Leaves(this SKCanvas canvas, float x, float y, float width, float height, float size, SKColor color, bool isDense = true)
    {
        var random = new Random((int)(x + y));
        var shade = color.Mix(Night, 0.55f);
        // Dark backing, so that gaps between the leaves don't show what lies behind.
        if (isDense) canvas.Oval(x, y + size * 0.4f, width * 0.36f, height * 0.32f, shade, blur: size * 0.12f);
        using var leaf = Svg("M0-10C-34 6-30 52 0 90C30 52 34 6 0-10Z");
        // For 300 by 100 and leaves of 30, this makes 110.
        var count = (int)(width * height / (size * size) * 3.3f);
        for (var i = 0; i < count; i++)
        {
            var rise = i / (float)count; // from the lowest to the highest, like shingles
            // Narrows the mass at its foot and top: 0 at both ends, 1 in the middle, 0.59 at a
            // rise of 0.1.
            var reach = 1 - MathF.Pow(2 * rise - 1, 4);
            var aside = random.NextSingle() * 2 - 1;
            // Leaves on the left turn clockwise and those on the right the other way, so their
            // tips point outwards.
            using var place = canvas.At(
                x + aside * reach * width / 2, y + (0.5f - rise) * height, -aside * 50 + random.Next(-24, 25), size / 90 * (0.7f + 0.5f * random.NextSingle()));
            var tone = shade.Mix(color, MathF.Min(1, rise * 0.9f + random.NextSingle() * 0.4f));
            canvas.Shape(leaf, tone, tone.Mix(Sunlit, 0.35f));
        }
    }

    public static void Fern(this SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var leaf = Svg("M0 0C-6-8-5-24 2-32C7-22 6-8 0 0Z");
        // The outermost fronds come first and the upright one last, on top of all. They are also
        // darker and smaller the farther out they lie.
        foreach (var frond in (int[])[-3, 3, -2, 2, -1, 1, 0])
        {
            using var place = canvas.At(x, y, frond * 17, size * (1.1f - 0.1f * Math.Abs(frond)) / 100);
            var tone = color.Mix(Night, 0.13f * Math.Abs(frond));
            for (var rise = 0.1f; rise < 1; rise += 0.075f)
            {
                foreach (var side in (int[])[-1, 1])
                {
                    // Bends the frond more towards its tip: for frond 3 it is 21 degrees halfway
                    // up, which also moves the blade 10.5 aside.
                    var droop = frond * rise * 14;
                    using var blade = canvas.At(droop * rise, -rise * 100, droop + side * 72, 1.2f - rise);
                    canvas.Shape(leaf, tone.Mix(Sunlit, 0.1f + 0.4f * rise));
                }
            }
        }
    }

    /// <summary>A row of firs across the whole picture, whose feet are lost in mist.</summary>
    public static void FarFirs(this SKCanvas canvas, float foot, float height, SKColor color, SKColor mist)
    {
        var random = new Random((int)foot);
        using var fir = Svg("M0-100Q7-76 17-68L10-67Q16-46 27-38L17-37Q24-14 38-4H-38Q-24-14-17-37L-27-38Q-16-46-10-67L-17-68Q-7-76 0-100Z");
        // Starts and ends outside the picture's width of 1080, so the row has no gap at the edges.
        for (var x = -40; x < 1140; x += random.Next(46, 90))
        {
            using var place = canvas.At(x, foot, scale: height * (0.6f + 0.6f * random.NextSingle()) / 100);
            canvas.Shape(fir, color, mist);
        }
        // Must follow the firs, since it is what covers their feet; it reaches as far above the
        // foot line as below.
        canvas.Box(new(0, foot - height * 0.6f, 1080, foot + height * 0.6f), 0, mist.Clear(), mist, mist, mist);
    }

    static void Bark(SKCanvas canvas, float height, SKColor bark, Random random)
    {
        for (var i = 0; i < 44; i++)
        {
            // Grooves may begin near the foot and run past it, so this relies on the clip set by
            // Trunk.
            float x = random.Next(-50, 50), top = -random.Next((int)height), length = random.Next(80, 260);
            using var groove = Svg($"M{x} {top}q{random.Next(-12, 12)} {length / 2} {x * 0.1f} {length}");
            // Two dark grooves to each light one.
            canvas.ShapeLine(groove, 3.5f, i % 3 > 0 ? bark.Mix(Shadow, 0.6f).WithAlpha(90) : bark.Lighter(0.3f).WithAlpha(55));
        }
    }
}
