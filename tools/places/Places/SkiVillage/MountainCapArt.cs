/*
 * Draws a giant cap and a matching mitten, both knitted from the same list of wool colours. Each
 * fills its outline, clips to it, lays rows of V-shaped stitches and then adds a radial shade,
 * light at the upper left and violet far out. The cap delegates its rows to Stitches, then Brim
 * covers their lower end and Bobble goes on last. The mitten builds its rows itself, since they
 * run across the hand instead of round a dome.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A knitted cap with a bobble, in the size of mountains.</summary>
static class MountainCapArt
{
    const int Rows = 13;
    /// <summary>
    /// One colour for each of the Rows, from the brim up on the cap and from the cuff to the
    /// fingertips on the mitten. The first is also the ground beneath the stitches. Keep the length
    /// and Rows equal, or the row lookups go wrong.
    /// </summary>
    static readonly SKColor[] Wool = Colors("F2503C F2503C F2503C FFF3E0 FFC23E FFF3E0 F2503C F2503C F2503C FFF3E0 2EB8B0 FFF3E0 F2503C");

    /// <summary>(x, y) is the middle of its brim, which is 280 wide.</summary>
    public static void MountainCap(this SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Oval(14, 26, 140, 26, Hex("2450C4", 130), blur: 12);
        using var dome = Svg("M-124 6Q-118-92-42-126Q0-142 42-126Q118-92 124 6Q0 46-124 6Z");
        canvas.Shape(dome, Wool[0]);
        using (canvas.Inside(dome))
            for (var row = 0; row < Rows; row++) Stitches(canvas, 30 - row * 14.5f, Wool[row]);
        StandingArt.Over(canvas, dome.Bounds, SKShader.CreateRadialGradient(
            new(-46, -84), 210, [Hex("FFF6C0", 120), Hex("FFF6C0", 0), Hex("5A1A78", 170)], [0, 0.42f, 1], SKShaderTileMode.Clamp));
        Brim(canvas);
        Bobble(canvas, 4, -146);
    }

    /// <summary>Of the same wool, and as large: it lies in the snow, with its fingertips to the right.</summary>
    public static void MountainMitten(this SKCanvas canvas, float x, float y, float turn, float scale)
    {
        using var place = canvas.At(x, y, turn, scale);
        // Follows the turn, so it flattens the mitten across its own width, whichever way it
        // points.
        canvas.Scale(1, 0.8f);
        canvas.Oval(20, 66, 210, 62, Hex("2450C4", 120), blur: 16);
        // Hand and thumb are two outlines that run the same way round, so a winding fill keeps
        // their overlap solid.
        using var hand = Svg("M-130-84C-60-98 40-104 110-90C206-70 206 66 110 84C40 98-60 92-130 80ZM-70-70C-50-130 0-190 46-176C88-160 70-110 40-74Z");
        canvas.Shape(hand, Wool[0]);
        using (canvas.Inside(hand))
        {
            for (var row = 0; row < 24; row++)
            {
                // Integer division stretches 13 colours over 24 rows: rows 0 and 1 take colour 0,
                // row 2 takes 1, and row 23 takes 299 / 24 = 12, the last.
                var wool = Wool[row * Rows / 24];
                using var stitches = new SKPathBuilder();
                for (var across = -190; across < 110; across += 15)
                {
                    var along = -126 + row * 13.5f;
                    stitches.MoveTo(along - 9, across - 7);
                    stitches.LineTo(along + 3, across);
                    stitches.LineTo(along - 9, across + 7);
                }
                using var line = stitches.Detach();
                canvas.ShapeLine(line, 9, wool.Mix(Hex("7A1A50"), 0.34f));
                using (canvas.At(-0.8f, -1.2f)) canvas.ShapeLine(line, 5, wool.Lighter(0.12f));
            }
            StandingArt.Over(canvas, hand.Bounds, SKShader.CreateRadialGradient(
                new(10, -70), 230, [Hex("FFF6C0", 110), Hex("FFF6C0", 0), Hex("5A1A78", 170)], [0, 0.42f, 1], SKShaderTileMode.Clamp));
        }
        // Ribs 17 wide at steps of 16 overlap slightly, and they hide the hand's cut edge at -130.
        // Only those below the middle darken, up to 88 / 220 = 0.4.
        for (var rib = -88; rib <= 88; rib += 16)
            canvas.Rod(-178, rib, -124, rib, 17, Hex("FFF6E6").Mix(Hex("8A6AC0"), Math.Max(0, rib) / 220f));
    }

    /// <summary>
    /// Gathers a whole row in one path and strokes it twice: wide and dark, then narrow and light,
    /// moved up and left so that a dark edge remains at the lower right.
    /// </summary>
    static void Stitches(SKCanvas canvas, float y, SKColor wool)
    {
        using var stitches = new SKPathBuilder();
        for (var turn = -84; turn <= 84; turn += 7) // they are narrower where the cap bends away
        {
            // Projects an angle on a round cap to a flat x: a step from 0 to 7 degrees covers
            // about 15, from 77 to 84 only about 2.5.
            float Across(float angle) => MathF.Sin(angle * MathF.PI / 180) * 126;
            var sag = 26 * MathF.Cos(turn * MathF.PI / 180);
            stitches.MoveTo(Across(turn - 3), y + sag - 9);
            stitches.LineTo(Across(turn), y + sag + 3);
            stitches.LineTo(Across(turn + 3), y + sag - 9);
        }
        using var row = stitches.Detach();
        canvas.ShapeLine(row, 9, wool.Mix(Hex("7A1A50"), 0.34f));
        using (canvas.At(-0.8f, -1.2f)) canvas.ShapeLine(row, 5, wool.Lighter(0.12f));
    }

    static void Brim(SKCanvas canvas)
    {
        using var edge = Svg("M-126 8Q0 56 126 8");
        using (canvas.At(2, 9)) canvas.ShapeLine(edge, 40, Hex("4A2080", 90), blur: 5);
        // The ground for the ribs. They are 14 wide in the middle but stand about 18 apart, so
        // this colour shows in the grooves.
        canvas.ShapeLine(edge, 40, Hex("D8B4C8"));
        for (var turn = -86; turn <= 86; turn += 8)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // Follows the curve of the band below: both reach y = 32 in the middle.
            float x = sin * 132, y = 6 + cos * 26;
            canvas.Rod(x, y - 14, x + sin * 3, y + 15, 5 + 9 * cos, Hex("FFF6E6").Mix(Hex("8A6AC0"), Math.Max(0, sin) * 0.4f));
        }
    }

    static void Bobble(SKCanvas canvas, float x, float y)
    {
        canvas.Ball(x, y, 34, Hex("FFF8EA"), Hex("C8A0D0"));
        // The fixed seed gives the same bobble on each drawing; adding or reordering random calls
        // changes all the threads after them.
        var random = new Random(2);
        for (var i = 0; i < 190; i++)
        {
            // The square root spreads the threads evenly over the disc; a plain random radius
            // would crowd them in the middle.
            var (turn, away) = (random.Next(360), MathF.Sqrt(random.NextSingle()) * 34);
            var spot = OnCircle(x, y, away, turn);
            using var thread = canvas.At(spot.X, spot.Y, turn + 90);
            canvas.Straight(0, 0, 9, 0, 3.4f, Hex("FFFFFF").Mix(Hex("B88AC8"), Math.Clamp((spot.X - x + spot.Y - y) / 70 + random.Between(0, 0.3f), 0, 0.8f)));
        }
    }
}
