/*
 * Paints a pier that runs in from the near left and winds up around a pavilion. The way is first
 * worked out on a flat plan, where X is how far aside and Y how far off, and cut into evenly
 * spaced points. Each pair of neighbours becomes a board, which is projected onto the picture and
 * painted from far to near, with its posts and lamps. The pavilion comes last, over all boards.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A pier that has curled up like a snail.</summary>
static class CurledPierArt
{
    /// <summary>It starts at the player, and ends at a pavilion in the middle of its curl.</summary>
    public static void CurledPier(this SKCanvas canvas, float horizon)
    {
        const float half = 0.1f;
        SKPoint[] way = [.. WayOfThePier(0.032f)];
        var chance = new Random(6);
        // Boards get their numbers along the way before they are sorted by distance, so posts and
        // lamps stay evenly spaced while near boards still cover far ones. The seed is fixed, but
        // the colours are drawn in sorted order.
        foreach (var (number, from, to) in way.Zip(way.Skip(1)).Select((pair, i) => (i, pair.First, pair.Second)).OrderByDescending(board => board.First.Y))
        {
            var ahead = to - from;
            // Across is ahead turned by a right angle and cut to half the width. The board ends
            // after nine tenths of the step, which leaves the gap to the next.
            SKPoint across = new(ahead.Y / ahead.Length * half, -ahead.X / ahead.Length * half), end = new(from.X + ahead.X * 0.9f, from.Y + ahead.Y * 0.9f);
            var size = 1 / from.Y;
            using var board = Polygon(Seen(from - across), Seen(from + across), Seen(end + across), Seen(end - across));
            if (number % 9 == 0) foreach (var post in (SKPoint[])[Seen(from - across), Seen(from + across)]) canvas.Straight(post.X, post.Y + 24 * size, post.X, post.Y + 110 * size, 22 * size, Hex("3C1C5C"));
            using (canvas.At(0, 26 * size)) canvas.RoundedShape(board, 8 * size, Hex("4C2468"));
            var color = Hex("F09C60").Mix(Hex("C8606C"), chance.Between(0, 0.6f));
            canvas.RoundedShape(board, 3 * size, color.Lighter(0.2f), color);
            // Numbers 9, 27, 45 and so on are also multiples of 9, so each lamp stands over a
            // post.
            if (number % 18 == 9) PierLamp(canvas, Seen(from + across), size);
        }
        // This is the centre of the spiral in WayOfThePier; the two must move together.
        var hub = Seen(new(0, 2.12f));
        Pavilion(canvas, hub.X, hub.Y + 16, 1.25f);

        // Dividing by the distance gives the perspective: at 2.12 a point lies 377 below the
        // horizon, at 0.4 it lies 2000 below. Y must stay above zero, and the way keeps it at 0.4
        // or more.
        SKPoint Seen(SKPoint onWater) => new(540 + onWater.X * 800 / onWater.Y, horizon + 800 / onWater.Y);
    }

    /// <summary>Seen from above, so many steps apart: how far aside, and how far away.</summary>
    static IEnumerable<SKPoint> WayOfThePier(float step)
    {
        const float turns = 1.85f, fine = 0.0005f;
        SKPoint last = At(0);
        // Starting with a full step yields the first point at once.
        var walked = step;
        for (var way = 0f; way <= 2; way += fine)
        {
            var spot = At(way);
            walked += SKPoint.Distance(last, spot);
            last = spot;
            if (walked < step) continue;
            // The rest is carried over, so small overshoots don't add up along the way.
            walked -= step;
            yield return spot;
        }

        static SKPoint At(float way)
        {
            // The approach ends at (0, 1.09), heading right, just where the spiral begins with
            // radius 1.03 around (0, 2.12). From there it makes 1.85 turns while the radius
            // shrinks to 0.25.
            if (way < 1) return new(-0.4f + 0.4f * way * way, 0.4f + 0.69f * way * (2 - way));
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.5f - 2 * turns * (way - 1)));
            var radius = 1.03f - 0.78f * (way - 1);
            return new(radius * cos, 2.12f - radius * sin);
        }
    }

    static void PierLamp(SKCanvas canvas, SKPoint foot, float size)
    {
        using var place = canvas.At(foot.X, foot.Y, scale: size * 1.3f);
        canvas.Rod(0, 4, 0, -118, 9, Hex("6C3484"));
        canvas.Glow(0, -136, 90, Hex("FFF0A8", 230), Hex("FFC860", 90), Hex("FFC860", 0));
        canvas.Ball(0, -136, 19, White, Hex("FFD060"));
    }

    /// <summary>Where the band plays.</summary>
    static void Pavilion(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Oval(0, 6, 96, 32, Hex("3C1C5C"));
        canvas.Oval(0, -4, 96, 32, Hex("F4A468"));
        canvas.Glow(0, -50, 130, Hex("FFF0A0", 240), Hex("FFC860", 120), Hex("FFC860", 0));
        foreach (var (post, foot) in ((int, int)[])[(-72, -6), (-30, 12), (30, 12), (72, -6)]) canvas.Rod(post, foot, post, -104, 8, Hex("FFF2DC"));
        canvas.Across("M-92-96Q-60-120-30-172Q-10-190 0-214Q10-190 30-172Q60-120 92-96Q0-66-92-96Z", "FF9A84 F8606A C83C70 7C2C74");
        canvas.Across("M-36-84Q-14-120 0-200Q14-120 36-84Q0-78-36-84Z", "FFF6E0 FFE0C0 E8A8A8");
        canvas.Ball(0, -214, 9, White, GoldThread);
    }
}
