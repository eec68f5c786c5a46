/*
 * Builds things of wet sand from a few parts: bucket towers, dripped spires, windows, flags, and
 * the lanterns and shell strings made with them. Sand outlines are filled by SandWall, which gives
 * them one light from the left and a scatter of grains, and Courses adds the grooves. Towers,
 * flags and lanterns scale the canvas so that their own drawing uses a width or height of 100.
 * Random seeds come from size or position, so the same arguments give the same picture each time.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a bucket, wet sand and a little patience make.</summary>
static class SandTowerArt
{
    /// <summary>
    /// From light to dark; these three are also the palette of the other castle drawings.
    /// </summary>
    public static readonly SKColor Lit = Hex("FFEDB4"), Sand = Hex("F8BC62"), Shaded = Hex("BC5A50");

    /// <summary>Out of a bucket: narrower at its top, with battlements around it. (x, foot) is the middle of its foot.</summary>
    public static void SandTower(this SKCanvas canvas, float x, float foot, float width, float height)
    {
        // In here the foot is 100 wide, whatever the real width. A tower 160 wide and 236 high
        // gets scale 1.6 and its top at -147.5. Width divides, so it has to be above zero.
        using var place = canvas.At(x, foot, scale: width / 100);
        var top = -height * 100 / width;
        using var body = Svg($"M-50 0L-43 {top}H43L50 0Q0 18-50 0Z");
        SandWall(canvas, body);
        Courses(canvas, body, 52, top + 34);
        // The rear battlements go before the floor of the top and the collar, the front ones after
        // them. That order makes the top look hollow.
        Battlements(canvas, top, isFront: false);
        canvas.Oval(0, top, 43, 8, Sand.Mix(Shaded, 0.45f));
        using var collar = Svg($"M-48 {top}Q0 {top + 16} 48 {top}V{top + 14}Q0 {top + 32}-48 {top + 14}Z");
        canvas.Oval(4, top + 25, 42, 9, Shaded.WithAlpha(110), blur: 4);
        SandWall(canvas, collar);
        Battlements(canvas, top, isFront: true);
    }

    /// <summary>One bucket on the other: where they meet, a groove runs around the wall.</summary>
    public static void Courses(this SKCanvas canvas, SKPath body, float half, float top)
    {
        // The grooves are wider than the wall at its top, and the clip cuts them to its outline.
        // It ends with the method.
        using var clip = canvas.Inside(body);
        // Grooves lie 30 apart and stop above the foot. A top of -76 gives three, at -76, -46 and
        // -16; a top of -8 or more gives none, as for the lowest tier in Layers.
        for (var y = top; y < -8; y += 30)
        {
            using var groove = Svg($"M{-half} {y}Q0 {y + 14} {half} {y}");
            canvas.ShapeLine(groove, 3, Shaded.WithAlpha(70));
            using (canvas.At(0, 3)) canvas.ShapeLine(groove, 2, Lit.WithAlpha(130));
        }
    }

    static void Battlements(SKCanvas canvas, float top, bool isFront)
    {
        // Five battlements on each half: 14 to 166 degrees in front, 194 to 346 behind.
        for (var turn = isFront ? 14 : 194; turn < (isFront ? 180 : 360); turn += 38)
        {
            var spot = OnCircle(0, top, 44, turn);
            // Blocks at the sides are turned away, so they shrink from a half width of 10 at 90
            // degrees to about 5.5 at 14. The factor 0.18 flattens the circle to fit the oval,
            // which is 8 deep. Share runs from 0 at the left to 1 at the right and drives the
            // shade.
            float half = 4 + 6 * MathF.Abs(MathF.Sin(turn * MathF.PI / 180)), y = top + (spot.Y - top) * 0.18f, share = (spot.X + 44) / 88;
            var color = Lit.Mix(Sand, MathF.Min(1, share * 1.6f)).Mix(Shaded, MathF.Max(0, share - 0.4f) + (isFront ? 0 : 0.25f));
            canvas.Box(new(spot.X - half, y - 18, spot.X + half, y + 4), 4, color.Lighter(0.3f), color);
        }
    }

    /// <summary>Any shape of wet sand, lit from the left, with its grains.</summary>
    public static void SandWall(this SKCanvas canvas, SKPath shape)
    {
        var box = shape.Bounds;
        using (var paint = new SKPaint { IsAntialias = true })
        {
            // The gradient covers the bounds of the path, not its outline, and slopes down by 15
            // percent of the height. The shape's left edge is therefore the brightest, whatever
            // its size.
            paint.Shader = SKShader.CreateLinearGradient(
                new(box.Left, box.Top), new(box.Right, box.Top + box.Height * 0.15f),
                [Sand.Lighter(0.35f), Lit, Sand, Sand.Mix(Shaded, 0.45f), Shaded], [0, 0.18f, 0.5f, 0.8f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPath(shape, paint);
        }
        using var clip = canvas.Inside(shape);
        // Seeded by size, so two walls of equal bounds carry the same grains.
        var random = new Random((int)(box.Width * 7 + box.Height));
        // One grain for each 160 square units of the bounds: 100 by 112 gives 70. Those that fall
        // outside the shape are lost to the clip, and empty bounds give none.
        for (var i = 0; i < box.Width * box.Height / 160; i++)
        {
            float x = random.Between(box.Left, box.Right), y = random.Between(box.Top, box.Bottom), half = random.Between(0.7f, 1.7f);
            canvas.Oval(x, y, half, half * 0.8f, i % 3 == 0 ? White.WithAlpha(130) : Shaded.WithAlpha(70));
        }
    }

    /// <summary>Wet sand that ran through a hand, drop on drop.</summary>
    public static void DripSpire(this SKCanvas canvas, float x, float foot, float width, float height)
    {
        var random = new Random((int)(x + height));
        // Fourteen rows from the foot up, each narrower than the last. Near the tip fewer balls
        // fill a row, so the step from side to side grows in the upper half. The middle balls hang
        // lower than the outer ones, which rounds the front.
        for (var up = 0f; up < 1; up += 0.075f)
        {
            var half = width / 2 * (1 - up * 0.88f);
            for (var side = -1f; side <= 1; side += up < 0.5f ? 0.4f : 0.66f)
                canvas.Ball(
                    x + side * half * 0.76f, foot - height * up + (1 - side * side) * half * 0.3f + random.Between(-3, 3),
                    half * 0.26f + width * random.Between(0.05f, 0.08f), Lit.Mix(Sand, 0.3f + side * 0.3f), Sand.Mix(Shaded, 0.5f + side * 0.35f));
        }
    }

    public static void SandWindow(this SKCanvas canvas, float x, float sill, float width, float height, bool isLit)
    {
        // The arch is a half circle of radius width / 2 on straight sides, so height should be at
        // least that. At 30 by 38 the sides are 23 high.
        using var arch = Svg($"M{x - width / 2} {sill}V{sill - height + width / 2}a{width / 2} {width / 2} 0 0 1 {width} 0V{sill}Z");
        // The fill covers the inner half of this line, so the visible frame is 0.15 of the width.
        canvas.ShapeLine(arch, width * 0.3f, Lit.Lighter(0.3f));
        canvas.Shape(arch, isLit ? Colors("FFFBD0 FFD65A FF9A3C") : Colors("6A3A66 8E4E68"));
    }

    /// <summary>A small flag on a stick.</summary>
    public static void SandPennant(this SKCanvas canvas, float x, float foot, float size, SKColor color)
    {
        // Size is the length of the stick; the cloth blows to the right.
        using var place = canvas.At(x, foot, scale: size / 100);
        canvas.Rod(0, 0, 0, -100, 6, Hex("FFE0A8"));
        using var cloth = Svg("M3-98Q30-108 50-92T92-82Q60-66 44-58T3-50Z");
        canvas.Shape(cloth, color.Lighter(0.35f), color, color.Mix(Sunlight.Plum, 0.2f));
    }

    /// <summary>A small castle with a candle in it. Every guest builds another one: there are five shapes.</summary>
    public static void SandLantern(this SKCanvas canvas, float x, float foot, float width, int shape, SKColor pennant)
    {
        using var place = canvas.At(x, foot, scale: width / 100);
        canvas.GroundShadow(0, 0, 70);
        // The chosen method draws the castle and returns the height at which its flag is planted,
        // in units of a lantern 100 wide, with up negative. It has to run before the window and
        // the glow, which lie on top. Any number outside 0 to 3 gives the igloo.
        var top = shape switch { 0 => Bucketful(canvas), 1 => Gatehouse(canvas), 2 => Layers(canvas), 3 => Drips(canvas), _ => Igloo(canvas) };
        canvas.SandWindow(0, shape == 2 ? -10 : -14, 30, shape is 2 or 4 ? 38 : 50, isLit: true);
        canvas.Glow(0, -40, 100, Hex("FFE07A", 150));
        canvas.SandPennant(0, top, 60, pennant);
    }

    static float Bucketful(SKCanvas canvas)
    {
        canvas.SandTower(0, 0, 100, 110);
        return -110;
    }

    static float Gatehouse(SKCanvas canvas)
    {
        // The wall dips to about -71 in the middle, and the flag stands there at -72, between the
        // two towers.
        using var wall = Svg("M-60 0V-76Q0-66 60-76V0Q0 14-60 0Z");
        SandWall(canvas, wall);
        canvas.SandTower(-62, 4, 54, 120);
        canvas.SandTower(62, 4, 54, 92);
        return -72;
    }

    static float Layers(SKCanvas canvas)
    {
        canvas.SandTower(0, 0, 140, 56);
        canvas.SandTower(0, -56, 92, 48);
        canvas.SandTower(0, -104, 54, 44);
        return -148;
    }

    static float Drips(SKCanvas canvas)
    {
        canvas.DripSpire(-52, 2, 56, 84);
        canvas.DripSpire(50, 2, 60, 104);
        // The middle spire is last and so stands in front. Its tip, 176 above a foot at 6, is the
        // -170 returned.
        canvas.DripSpire(0, 6, 96, 176);
        return -170;
    }

    static float Igloo(SKCanvas canvas)
    {
        using var dome = Svg("M-70 0Q-74-100 0-102Q74-100 70 0Q0 18-70 0Z");
        SandWall(canvas, dome);
        foreach (var (x, y, turn) in ((int, int, int)[])[(-46, -44, -30), (46, -44, 30), (-24, -78, -16), (24, -78, 16)])
            using (canvas.At(x, y, turn)) canvas.Scallop(0, 0, 28, Hex("FF9CA8"));
        return -98;
    }

    /// <summary>Shells and glass from the sea on a line, with light in them.</summary>
    public static void ShellString(this SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        var glass = Colors("35D0C4 FF7C6C FFD25A B58CF0");
        // A quadratic curve passes halfway to its control point, so doubling sag makes the line
        // hang by just that much in the middle.
        using var line = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + sag * 2} {to.X} {to.Y}");
        using (canvas.At(6, 34)) canvas.ShapeLine(line, 46, Hex("8A3A50", 130), blur: 13); // or it would sink into the rock
        canvas.ShapeLine(line, 7, Hex("FFF8E4"));
        using var length = new SKPathMeasure(line);
        // Lights hang every 62 units along the curve, starting at 26. Even ones are glowing glass
        // balls; odd ones are shells, turned by 180 degrees to hang down. With four colours, the
        // balls take the first and third, the shells the other two.
        for (var i = 0; i * 62 < length.Length - 24; i++)
        {
            length.GetPosition(26 + i * 62, out var spot);
            var color = glass[i % glass.Length];
            if (i % 2 == 0) canvas.Glow(spot.X, spot.Y + 24, 64, color.Lighter(0.4f).WithAlpha(190));
            if (i % 2 == 0) canvas.Ball(spot.X, spot.Y + 23, 20, White, color);
            else using (canvas.At(spot.X, spot.Y, 180)) canvas.Scallop(0, 0, 46, color);
        }
    }
}
