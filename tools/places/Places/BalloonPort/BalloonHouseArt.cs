/*
 * Paints the balloon house around its doorstep, so a caller places it with one point and one worn
 * flag. BalloonHouse first paints the ropes and the kitchen basket, which stay upright, then opens
 * a frame 146 higher that holds whatever hangs on the balloon. In that frame the painting order is
 * the depth: beams, cloth, windows, face, balcony, patches. The worn flag tilts that frame, lowers
 * the cloth, closes the eyes, and swaps the beams for patches.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The sun, which is a balloon that somebody lives in: bedrooms under its cloth, the kitchen in its basket.</summary>
static class BalloonHouseArt
{
    static readonly SKColor Cream = Hex("FFF0D4"), Wood = Hex("B4664A");

    static readonly Face Expression = new(Hex("F08A2C")) { EyesApart = 22, Smile = 14, MouthY = 25, Brows = Hex("D0603C"), HasLashes = true, Cheeks = Hex("FF5C60", 130) };

    /// <summary>(x, y) is the middle of its doorstep; it is 460 wide and 490 high.</summary>
    public static void BalloonHouse(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        using var faded = canvas.Weathered(isWorn);
        foreach (var side in (int[])[-1, 1])
        {
            // The lower ends stop at -118 so that the kitchen's rim, painted later at -122, covers
            // them.
            canvas.Rod(side * 72, -118, side * 52, -160, 5, Wood);
            canvas.Rod(side * 26, -118, side * 20, -160, 5, Wood);
        }
        Kitchen(canvas, isLit: !isWorn);
        using (canvas.At(0, -146, turn: isWorn ? 5 : 0))
        {
            if (!isWorn) Beams(canvas);
            // This inner frame ends the stretching with the cloth. Without it the windows, face
            // and balcony would be drawn twice as wide.
            using (canvas.At(0, 0))
            {
                canvas.Scale(2, isWorn ? 1.24f : 1.36f);
                canvas.BalloonCloth(Colors("FF7A5C FFB03C FFC84A FFD860 FFE070"), isLit: !isWorn);
            }
            Bedrooms(canvas, isLit: !isWorn);
            // The with expression makes a changed copy, so the shared Expression stays as it is.
            // The face sinks by 28 when worn, because the cloth is lower then.
            using (canvas.At(0, isWorn ? -186 : -214, scale: 2.7f)) canvas.Features(Expression with { IsAsleep = isWorn, Laugh = isWorn ? 0 : 14 });
            using (canvas.At(0, 52, scale: 0.84f)) Balcony(canvas);
            if (isWorn) Patches(canvas);
        }
    }

    /// <summary>Of cloth, sewn on all around.</summary>
    static void Beams(SKCanvas canvas)
    {
        // Thirteen beams run from lower left over the top to lower right, as -90 points up. The
        // step is odd, so even and odd angles alternate, and with them the two colours.
        for (var turn = -204; turn <= 24; turn += 19)
        {
            SKPoint left = OnEllipse(turn - 7.5f, 0.97f), right = OnEllipse(turn + 7.5f, 0.97f), tip = OnEllipse(turn, 1.12f);
            using var beam = Polygon(left, tip, right);
            canvas.RoundedShape(beam, 8, turn % 2 == 0 ? Colors("FFE680 FFB43E") : Colors("FFB070 FF7A5C"));
        }

        static SKPoint OnEllipse(float turn, float share) => new(208 * share * MathF.Cos(turn * MathF.PI / 180), -176 + 146 * share * MathF.Sin(turn * MathF.PI / 180));
    }

    static void Bedrooms(SKCanvas canvas, bool isLit)
    {
        foreach (var x in (int[])[-156, 156]) canvas.CottageWindow(x, -150, 30, 56, isLit, Wood);
    }

    /// <summary>All around the balloon, where it is widest.</summary>
    static void Balcony(SKCanvas canvas)
    {
        using var floor = Svg("M-196-160Q0-104 196-160L186-138Q0-82-186-138Z");
        using var rail = Svg("M-198-194Q0-138 198-194");
        canvas.Body(floor, Wood.Lighter(0.25f));
        for (var post = -8; post <= 8; post++)
        {
            // The sine crowds the posts towards the sides, as on a round railing: 36 apart in the
            // middle, about 7 at the ends. The foot follows the curved floor from -131 up to about
            // -160.
            float x = 196 * MathF.Sin(post * MathF.PI / 17), foot = -131 - 29 * x * x / 38400;
            canvas.Rod(x, foot, x, foot - 34, 6, Cream);
        }
        canvas.BentRod(rail, 10, Cream);
        foreach (var x in (int[])[-146, -72, 0, 72, 146])
        {
            var y = -138 - x * x / 740f;
            canvas.FlowerBed(new(x - 24, y), new(x + 24, y), 26, Hex("4FB08A"), Colors("FF6F9C FFFFFF FFD24E"));
        }
    }

    static void Kitchen(SKCanvas canvas, bool isLit)
    {
        using var hull = Svg("M-84-122H84L66-16Q0 4-66-16Z");
        canvas.Body(hull, Hex("E0A05E"));
        // Odd rows start 9 further right, half a step, which gives a woven look. The strokes run
        // past the basket and are cut off by its outline.
        using (canvas.Inside(hull))
            for (var row = 0; row < 9; row++)
                for (var x = -88 + row % 2 * 9; x < 90; x += 18)
                    canvas.Straight(x, -112 + row * 13, x + 8, -111 + row * 13, 4, Hex("FFE2A4", 130));
        canvas.Rod(-86, -122, 86, -122, 13, Wood);
        canvas.CottageWindow(-50, -62, 24, 36, isLit, Wood);
        canvas.CottageWindow(50, -62, 24, 36, isLit, Wood);
        canvas.Body("M-22-8V-70Q-22-98 0-98Q22-98 22-70V-8Q0-2-22-8Z", Cream);
        canvas.Body("M-16-9V-68Q-16-91 0-91Q16-91 16-68V-9Q0-4-16-9Z", Hex("2FA6B8"));
        canvas.Disc(9, -46, 3.4f, Hex("FFD860"));
    }

    static void Patches(SKCanvas canvas)
    {
        foreach (var (x, y, turn, color) in ((int, int, int, string)[])
            [(-4, -262, -8, "9CB8E0"), (30, -30, 8, "E8A8B8")])
            using (canvas.At(x, y, turn))
            {
                canvas.Box(Around(0, 0, 44, 38), 6, Hex(color));
                using var seam = Svg("M-17-14H17V14H-17Z");
                canvas.Stitch(seam, 3, Cream);
            }
    }
}
