/*
 * Paints sea creatures from simple formulas rather than chance, so the same arguments give the
 * same picture. Each method sets a frame at its own place, and the drawing inside uses sizes for
 * that frame or fractions of the given radius. The methods keep no state and do not call one
 * another.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Whoever swims past.</summary>
static class SeaLifeArt
{
    /// <summary>A jellyfish that carries a light in its bell, with its middle at (x, y).</summary>
    public static void JellyLantern(this SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var place = canvas.At(x, y, turn: MathF.Sin(x) * 9, scale: size / 100);
        canvas.Glow(0, -14, 120, color.Lighter(0.4f).WithAlpha(170), color.WithAlpha(70), color.Clear());
        for (var i = -3; i <= 3; i++)
        {
            var length = 62 + 16 * MathF.Cos(i * 2 + x);
            // The second curve mirrors the first one's bend, so the arm sways like an S; 0.55 and
            // 0.45 add up to its full length, between 46 and 78.
            using var arm = Svg($"M{i * 10} 0q{7 - i} {length * 0.3f} 0 {length * 0.55f}t{i * 2} {length * 0.45f}");
            canvas.ShapeLine(arm, 6 - MathF.Abs(i), color.Lighter(0.45f).WithAlpha(190));
        }
        using var bell = Svg("M-46 0Q-52-62 0-64Q52-62 46 0Q38 12 30 2Q23 13 15 3Q8 14 0 3Q-8 14-15 3Q-23 13-30 2Q-38 12-46 0Z");
        canvas.Shape(bell, color.Lighter(0.65f), color.Lighter(0.2f).WithAlpha(225), color.WithAlpha(225));
        canvas.Glow(0, -20, 34, Hex("FFFBD0"), Hex("FFE88A", 190), Hex("FFE88A", 0));
        canvas.Oval(-20, -44, 12, 7, White.WithAlpha(200));
    }

    /// <summary>Many small fish that turn together, within an oval around (x, y).</summary>
    public static void Shoal(this SKCanvas canvas, float x, float y, float half, int count, SKColor color)
    {
        using var fish = Svg("M-30 0Q-8-20 18-2L34-14Q28 0 34 14L18 2Q-8 20-30 0Z");
        for (var i = 0; i < count; i++)
        {
            // The root spreads the fish evenly over the area, and 137.5 degrees keeps them out of
            // rows: for four fish the radii are 0.35, 0.61, 0.79 and 0.94 of half.
            var spot = OnCircle(0, 0, half * MathF.Sqrt((i + 0.5f) / count), i * 137.5f);
            using var place = canvas.At(x + spot.X, y + spot.Y * 0.42f, 8 - spot.X / half * 16, half * 0.0026f * (1 + i % 3 * 0.2f));
            canvas.Shape(fish, color.Lighter(0.5f), color);
        }
    }

    /// <summary>A starfish that lies on the ground, seen from the side.</summary>
    public static void SeaStar(this SKCanvas canvas, float x, float y, float radius, SKColor color, float turn = 0)
    {
        using var place = canvas.At(x, y);
        // The squash is set before the turn, so it stays vertical on the canvas and the star lies
        // flat at any angle.
        canvas.Scale(1, 0.7f);
        canvas.RotateDegrees(turn);
        using var star = Star(0, 0, radius, 0.48f);
        using var limp = star.WithRoundCorners(radius * 0.09f);
        using (canvas.At(radius * 0.08f, radius * 0.16f)) canvas.ShapeLine(limp, radius * 0.1f, Shadow.WithAlpha(110), blur: radius * 0.08f);
        canvas.Soft(limp, color, radius * 0.24f);
        for (var arm = 0; arm < 5; arm++)
            for (var dot = 1; dot < 5; dot++)
            {
                var spot = OnCircle(0, 0, radius * 0.17f * dot, arm * 72 - 90);
                // Dots shrink outward, from 0.065 to 0.035 of the radius.
                canvas.Disc(spot.X, spot.Y, radius * (0.075f - dot * 0.01f), color.Lighter(0.55f));
            }
    }
}
