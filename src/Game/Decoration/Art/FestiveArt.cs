/*
 * Paints the party decoration over a story area: three garlands across the top, then up to 110
 * small things scattered on the ground. Festive chooses between lights and daytime cloth once and
 * hands that choice to Garland and Strew. Both move the canvas to each spot, and the small
 * painters draw around that origin. The scatter is seeded with the area's number, so an area gets
 * the same pattern each time.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Decoration;

/// <summary>What adorns a land once all of it is awake: bunting by day, lights by night, and flowers or confetti on the ground.</summary>
static class FestiveArt
{
    static readonly SKColor[] Party = Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FF8A4E");

    /// <summary>On the area's own canvas, from (0, 0) to (1080, 1920).</summary>
    public static void Festive(this SKCanvas canvas, StoryArea area)
    {
        var hasLights = area.Family.IsDark || area.IsUndersea;
        Garland(canvas, new(-20, 200), new(1100, 330), hasLights);
        Garland(canvas, new(-20, 360), new(1100, 190), hasLights);
        Garland(canvas, new(-20, 560), new(1100, 560), hasLights);
        Strew(canvas, area, hasLights);
    }

    static void Garland(SKCanvas canvas, SKPoint from, SKPoint to, bool hasLights)
    {
        // The pitch is a least spacing: a span of 1120 gives 1120 / 66 = 16 gaps, so the knots
        // stand 70 apart and the last one meets the end exactly.
        const float pitch = 66, sag = 90;
        var count = (int)((to.X - from.X) / pitch);
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => At(i / (float)count))];
        using var thread = Polyline(knots);
        canvas.ShapeLine(thread, 8, Bronze);
        canvas.ShapeLine(thread, 4, GoldThread);
        // The end knots stay bare, because the slope is taken from the neighbours on both sides.
        for (var i = 1; i < count; i++)
        {
            var slope = MathF.Atan2(knots[i + 1].Y - knots[i - 1].Y, knots[i + 1].X - knots[i - 1].X);
            using var place = canvas.At(knots[i].X, knots[i].Y, turn: float.RadiansToDegrees(slope));
            if (hasLights) Light(canvas, 0, 20, 15, Party[i % Party.Length]);
            else Pennant(canvas, Party[i % Party.Length]);
        }

        // 4 * share * (1 - share) is 0 at both ends and 1 in the middle, so the first garland
        // hangs at 265 + 90 = 355 halfway.
        SKPoint At(float share) => new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share));
    }

    static void Pennant(SKCanvas canvas, SKColor color)
    {
        using var cloth = Svg("M-25 0H25L0 62Z");
        canvas.RoundedShape(cloth, 9, color.Darker(0.3f));
        canvas.RoundedShape(cloth, 3, color.Lighter(0.35f), color);
        canvas.Disc(0, 18, 6, White.WithAlpha(210));
    }

    static void Light(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 3.4f, color.Lighter(0.4f).WithAlpha(170), color.Clear());
        canvas.Disc(x, y, radius, color.Lighter(0.8f), color);
    }

    static void Strew(SKCanvas canvas, StoryArea area, bool hasLights)
    {
        const int count = 110, top = 880, bottom = 1900;
        var random = new Random(area.Number);
        using var water = Svg(area.NeedsWater ? AreaLayouts.For(area).Water : "");
        for (var i = 0; i < count; i++)
        {
            // Whole-number division steps y from 880 down to 1890, so the nearer, larger things
            // are painted over the farther ones.
            float x = random.Next(1080), y = top + (bottom - top) * i / count;
            // Water and lane are looked up at the flipped x of a mirrored area, while the drawing
            // stays at x.
            var layoutX = area.IsMirrored ? 1080 - x : x;
            if (water.Contains(layoutX, y)) continue;
            var color = Party[random.Next(Party.Length)];
            using var place = canvas.At(x, y, scale: 0.7f + 0.7f * i / count);
            if (hasLights) Light(canvas, 0, 0, 6, color);
            else if (area.Family.HasGrass && !IsOnLane(area, layoutX, y)) Flower(canvas, color, area.Family.Leaves);
            else Confetti(canvas, color, random.Next(180));
        }
    }

    /// <summary>
    /// Finds the stretch of lane that spans y, which needs points in order of growing Y, and
    /// compares the distance from its middle. Beyond the lane's ends both points are equal
    /// defaults, hence false. Widths of 100 and 200 give 150 / 2 + 10 = 85 as the limit halfway.
    /// </summary>
    static bool IsOnLane(StoryArea area, float x, float y)
    {
        var lane = AreaLayouts.For(area).Lane;
        var (from, to) = lane.Zip(lane.Skip(1)).FirstOrDefault(stretch => stretch.First.Y <= y && y < stretch.Second.Y);
        if (from == to) return false;
        var share = (y - from.Y) / (to.Y - from.Y);
        return MathF.Abs(x - float.Lerp(from.X, to.X, share)) < float.Lerp(from.Width, to.Width, share) / 2 + 10;
    }

    static void Flower(SKCanvas canvas, SKColor color, SKColor leaves)
    {
        canvas.Straight(0, 0, 0, 20, 4, leaves.Darker(0.25f));
        canvas.Oval(8, 15, 8, 4, leaves.Darker(0.1f));
        for (var petal = 0; petal < 5; petal++)
        {
            var middle = OnCircle(0, -2, 9, petal * 72 - 90);
            canvas.Disc(middle.X, middle.Y, 7.5f, color.Lighter(0.45f), color);
        }
        canvas.Disc(0, -2, 5.5f, Hex("FFF7B0"), Hex("FFC23E"));
    }

    static void Confetti(SKCanvas canvas, SKColor color, float turn)
    {
        using var place = canvas.At(0, 0, turn);
        canvas.Box(Around(0, 0, 22, 11), 4, color.Lighter(0.25f), color);
    }
}
