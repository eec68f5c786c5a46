/*
 * Paints lagoon things seen from straight above: a thatched roof, a plank walk, a turtle and a
 * canoe. The methods do not call one another; they share the colour Depth, half transparent, for
 * shadows on the water. Each works from back to front, so the order of calls decides what covers
 * what. Roof, turtle and canoe open a local space with At and draw in fixed units, while PlankWay
 * follows a path in the caller's coordinates.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Warm islands as birds know them.</summary>
static class LagoonFromAboveArt
{
    static readonly SKColor Depth = Hex("0C5C8C");

    /// <summary>A round roof of palm leaves, with a ribbon and its shadow on the water.</summary>
    public static void ThatchFromAbove(this SKCanvas canvas, float x, float y, float radius, SKColor ribbon)
    {
        canvas.Oval(x + radius * 0.3f, y + radius * 0.36f, radius, radius, Depth.WithAlpha(130), blur: radius * 0.08f);
        using var place = canvas.At(x, y, scale: radius / 100);
        canvas.Disc(0, 0, 98, Hex("A8643C"));
        // Seeded from the place, so a roof at the same spot looks the same each time; another
        // random draw in the loop would rearrange all later leaves.
        var chance = new Random((int)(x + y));
        // Rings run from the rim inwards, each over the inner ends of the one before: ring 0 spans
        // 66 to about 100, ring 1 spans 44 to about 76. The angle step grows from 5 to 8 degrees
        // as the rings shrink.
        for (var ring = 0; ring < 4; ring++)
            for (var turn = 0; turn < 360; turn += 5 + ring)
            {
                SKPoint inner = OnCircle(0, 0, 66 - ring * 22, turn), outer = OnCircle(0, 0, 100 - ring * 24 + chance.Next(-4, 5), turn + chance.Next(-2, 3));
                // Light falls from the upper left: a tip at (-70, -70) gets about 0.98, one at
                // (70, 70) about 0.02.
                var light = 0.5f - outer.X / 330 - outer.Y / 260;
                canvas.Straight(inner.X, inner.Y, outer.X, outer.Y, 7, Hex("B4683C").Mix(Hex("FFE0A0"), Math.Clamp(light + chance.Between(-0.12f, 0.12f), 0, 1)));
            }
        canvas.OvalLine(0, 0, 46, 46, 10, ribbon);
        canvas.Ball(0, 0, 17, ribbon.Lighter(0.5f), ribbon.Mix(Shadow, 0.2f));
    }

    /// <summary>A way of planks on posts.</summary>
    public static void PlankWay(this SKCanvas canvas, SKPath way, float width)
    {
        using (canvas.At(width * 0.6f, width * 0.8f)) canvas.ShapeLine(way, width, Depth.WithAlpha(120), blur: width * 0.2f);
        canvas.ShapeLine(way, width, Hex("9C5C44"));
        using var planks = Strokes.Line(width * 0.88f, Hex("F4C088"));
        // Round caps would lengthen each dash by 0.44 of the width at both ends and close the gaps
        // of 0.07.
        planks.StrokeCap = SKStrokeCap.Butt;
        planks.PathEffect = SKPathEffect.CreateDash([width * 0.26f, width * 0.07f], 0);
        canvas.DrawPath(way, planks);
    }

    /// <summary>200 long, and heads upwards; her shadow lies on the ground of the lagoon.</summary>
    public static void TurtleFromAbove(this SKCanvas canvas, float x, float y, float size, float turn, SKColor shell)
    {
        SKColor skin = Hex("A8E070"), seam = shell.Mix(Shadow, 0.5f);
        // The shadow has its own space because its offset is measured before the turn; it falls to
        // the lower right whichever way she heads.
        using (var below = canvas.At(x + 40 * size, y + 52 * size, turn, size)) canvas.Oval(0, 0, 74, 92, Depth.WithAlpha(130), blur: 16);
        using var place = canvas.At(x, y, turn, size);
        canvas.Twice(() =>
        {
            canvas.Soft("M34-52Q84-80 116-26Q124-6 108-10Q76-32 44-14Z", skin);
            canvas.Soft("M34 46Q70 62 70 94Q62 104 50 92Q38 74 20 68Z", skin);
        });
        canvas.Soft("M-8 70L0 100L8 70Z", skin, 3);
        canvas.Soft("M-22-66Q-30-112 0-116T22-66Z", skin);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Disc(side * 13, -95, 8.5f, White);
            canvas.Disc(side * 13, -98, 5.5f, Hex("2A1840"));
        }
        using var back = Svg("M0-82C46-82 68-44 66-4C64 46 30 82 0 84C-30 82-64 46-66-4C-68-44-46-82 0-82Z");
        canvas.Soft(back, shell, 12);
        // The seams run past the shell's edge, to y -90 and 90, so they need this clip.
        using var inside = canvas.Inside(back);
        canvas.Curve("M0-50L28-32V6L0 26L-28 6V-32ZM0-50V-90M28-32L70-56M28 6L74 24M0 26V90M-28 6L-74 24M-28-32L-70-56", 5, seam.WithAlpha(150));
        canvas.Oval(-20, -44, 26, 13, White.WithAlpha(110), blur: 7);
    }

    /// <summary>A canoe with its float, 260 long, that heads upwards.</summary>
    public static void OutriggerFromAbove(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size);
        using SKPath hull = Svg("M0-130Q26-60 22 40Q16 104 0 130Q-16 104-22 40Q-26-60 0-130Z"), inside = Svg("M0-96Q14-40 12 40Q8 80 0 96Q-8 80-12 40Q-14-40 0-96Z"), wake = Svg("M-14 130Q-34 200-70 270M14 130Q34 200 70 270");
        canvas.ShapeLine(wake, 8, White.WithAlpha(120), blur: 4);
        using (canvas.At(16, 22)) canvas.Shape(hull, Depth.WithAlpha(110));
        // The spars start on the middle line; the hull, painted later, hides their inner ends, and
        // the float covers the outer ones.
        foreach (var spar in (int[])[-40, 46]) canvas.Rod(0, spar, 84, spar, 7, Hex("E8A868"));
        canvas.Rod(84, -74, 84, 80, 13, Hex("FFE0B0"));
        canvas.Shape(hull, color.Lighter(0.35f), color, color.Mix(Shadow, 0.3f));
        canvas.Shape(inside, Hex("6C3448"), Hex("A8643C"));
        foreach (var seat in (int[])[-30, 30]) canvas.Rod(-10, seat, 10, seat, 9, Hex("F4C088"));
    }
}
