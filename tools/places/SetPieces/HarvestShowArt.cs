/*
 * Paints single props for a harvest fair, each by an extension method that can be called without
 * the others. They are built around x = 0, so the caller moves the canvas sideways first; y is the
 * height of the surface the prop stands on, except for the bale, which stands on 0. Each method
 * paints from back to front, and the methods share only the colours.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What one brings to a harvest fair to win something.</summary>
static class HarvestShowArt
{
    static readonly SKColor Plum = Sunlight.Plum, Cream = Hex("FFF3D6");
    static readonly SKColor[] Straw = Colors("FFF0B0 F6C766 C48450");

    /// <summary>It stands on (0, 0), and is a seat, a shelf or a stage.</summary>
    public static void ShowBale(this SKCanvas canvas, float half, float height)
    {
        canvas.GroundShadow(0, 0, half + 8);
        SKRect bale = new(-half, -height, half, 0);
        canvas.Box(bale, 12, Straw[0].Mix(Straw[1], 0.5f), Straw[1], Straw[2]);
        // This clip lasts to the end of the method, so the pale top and the red strings are cut to
        // the rounded corners too.
        using var clip = canvas.Inside(bale, 12);
        // The seed is the half width, so a bale of a given size looks the same at each drawing,
        // while bales of other widths get other straw. Neither half nor height may be negative, or
        // Next throws.
        var chance = new Random((int)half);
        for (var i = 0; i < 70; i++)
        {
            // Strands start between 12 below the foot and 13 - height. For a height of 60 that is
            // 12 down to -47; the clip removes what hangs below the bale.
            float x = chance.Next((int)-half, (int)half), y = 12 - chance.Next((int)height);
            canvas.Straight(x - 8, y + chance.Next(-2, 3), x + 8, y, 1.5f, i % 3 == 0 ? Hex("9A5A3A", 90) : Hex("FFF8CC", 120));
        }
        canvas.Box(new(-half, -height, half, 15 - height), 6, Hex("FFF9D0"), Hex("FFE9A0"));
        foreach (var side in (int[])[-1, 1]) canvas.Straight(side * half * 0.5f, -height, side * half * 0.5f, 0, 4, Hex("E8564A"));
    }

    /// <summary>Fullness 1 is a cushion that was shaken this morning.</summary>
    public static void PrizeCushion(this SKCanvas canvas, float y, float fullness)
    {
        using var place = canvas.At(0, y);
        // Only the height is scaled, and about the foot, so a flat cushion stays on its surface.
        // At fullness 0.5 the middle of its top sinks from -47 to -23.5, and the tassels flatten
        // with it.
        canvas.Scale(1, fullness);
        canvas.Body("M-84-4Q-98-20-82-38Q0-56 82-38Q98-20 84-4Q0 8-84-4Z", Hex("F0447A"));
        using var seam = Svg("M-88-20Q0-4 88-20");
        canvas.ShapeLine(seam, 4, Straw[1]);
        foreach (var x in (int[])[-88, 88]) canvas.Ball(x, -20, 9, Straw[0], Hex("D8862C"));
    }

    /// <summary>She is black, and asleep.</summary>
    public static void PrizeCat(this SKCanvas canvas, float y)
    {
        using var place = canvas.At(4, y);
        var fur = Hex("4E3A92");
        canvas.Body("M-52 0Q-66-56-10-70Q58-76 70-28Q74 0 54 4H-40Z", fur);
        using var tail = Svg("M62-14Q82 8 36 4H-8");
        // The tail is one path drawn twice. The thinner, lighter stroke is moved up and to the
        // left, which leaves a dark rim of about 3.5 on the right but 1.5 on the left.
        canvas.ShapeLine(tail, 18, fur.Mix(Plum, 0.5f));
        using (canvas.At(-1, -2)) canvas.ShapeLine(tail, 13, fur.Lighter(0.16f));
        canvas.Body("M-74-70L-72-108L-48-92H-26L-4-108L-2-70Z", fur);
        // This is the shadow of the head on the body, so it must come after the body and before
        // the head.
        canvas.Oval(-36, -52, 42, 33, Plum.WithAlpha(110), blur: 5);
        canvas.Body("M-80-62Q-80-96-38-96T4-62Q4-28-38-28T-80-62Z", fur.Lighter(0.08f));
        using var eyes = Svg("M-64-64Q-54-54-44-64M-32-64Q-22-54-12-64");
        canvas.ShapeLine(eyes, 5, Hex("FFD94A"));
        using var mouth = Svg("M-46-46Q-42-40-38-46Q-34-40-30-46");
        canvas.ShapeLine(mouth, 3, Hex("FFC0D0"));
        canvas.Oval(-38, -50, 5, 3.5f, Hex("FF8FA8"));
    }

    /// <summary>An apple pie with a lattice, or what is left of it.</summary>
    public static void LatticePie(this SKCanvas canvas, float y, bool isEaten)
    {
        using var place = canvas.At(0, y);
        canvas.Body("M-88-46L-64-4Q0 8 64-4L88-46Z", Hex("4F8DF0"));
        canvas.Oval(0, -48, 90, 30, Cream);
        using var filling = new SKPathBuilder();
        filling.AddOval(new(-78, -72, 78, -26));
        using var inside = filling.Detach();
        canvas.Shape(inside, isEaten ? Colors("8A9CC8 C8D4F0") : Colors("FFB04A E8502E"));
        // An eaten pie ends here, as a dish with a bare, bluish inside and neither lattice nor
        // crust.
        if (isEaten) return;
        using (canvas.Inside(inside))
            for (var x = -150; x < 150; x += 34)
            {
                // Nine pairs of crossing strips start outside the filling, and the clip trims
                // them. Since a pair covers the one before it, a strip passes over its neighbours
                // in one half and under them in the other.
                canvas.Rod(x, -80, x + 70, -20, 13, Hex("F8C470"));
                canvas.Rod(x + 70, -80, x, -20, 13, Hex("FFD48A"));
            }
        for (var turn = 0; turn < 360; turn += 15)
        {
            // A point on a circle of radius 1 is stretched to 83 by 26 around (0, -49), the middle
            // of the filling, which puts 24 balls just outside its edge of 78 by 23.
            var rim = OnCircle(0, 0, 1, turn);
            canvas.Ball(rim.X * 83, rim.Y * 26 - 49, 10, Hex("FFE6A8"), Hex("D8803C"));
        }
    }
}
