/*
 * Draws the things that are shown at the harvest fair: a bale to put them on, a cushion, a cat and
 * a pie. The methods don't call one another; a caller stacks them by drawing the lower thing first
 * and passing a y for the next. They move, scale or clip the canvas only within a scope that ends
 * with the method, so the caller's own placing is kept.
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
        using var clip = canvas.Inside(bale, 12);
        // Seeded by the width, so a bale keeps its straws from one drawing to the next, and two
        // bales of the same size look alike.
        var chance = new Random((int)half);
        for (var i = 0; i < 70; i++)
        {
            // Half and height must not be negative here, or Random.Next throws. For a height of
            // 46, y runs from 12 down to -33; what lies below 0 is cut off by the clip.
            float x = chance.Next((int)-half, (int)half), y = 12 - chance.Next((int)height);
            canvas.Straight(x - 8, y + chance.Next(-2, 3), x + 8, y, 1.5f, i % 3 == 0 ? Hex("9A5A3A", 90) : Hex("FFF8CC", 120));
        }
        // The upper side is a strip of 15, painted over the straws that got there. The twine
        // follows and so runs across it, at 39 to both sides for a half of 78.
        canvas.Box(new(-half, -height, half, 15 - height), 6, Hex("FFF9D0"), Hex("FFE9A0"));
        foreach (var side in (int[])[-1, 1]) canvas.Straight(side * half * 0.5f, -height, side * half * 0.5f, 0, 4, Hex("E8564A"));
    }

    /// <summary>Fullness 1 is a cushion that was shaken this morning.</summary>
    public static void PrizeCushion(this SKCanvas canvas, float y, float fullness)
    {
        using var place = canvas.At(0, y);
        // Scaling happens after the move, so the cushion sinks towards y and its foot stays where
        // it is. With 0.6 the middle of its upper edge drops from about 47 above y to 28.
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
        SKColor fur = Hex("54409E"), rosy = Hex("FF9CB8");
        canvas.Soft("M-58 4Q-70-46-16-66Q44-88 78-44Q96-10 72 4Z", fur, 12);
        foreach (var x in (int[])[-62, -32]) canvas.SoftOval(x, 0, 17, 9, fur.Lighter(0.3f), 4);
        canvas.Limb("M74-12Q94 10 54 4T8 0", 18, fur.Lighter(0.12f));
        canvas.SoftOval(8, 0, 11, 9, fur.Lighter(0.45f), 3);
        // The shadow of the head falls on body and tail, so both have to be there already.
        canvas.Oval(-34, -46, 44, 34, Plum.WithAlpha(110), blur: 6);
        foreach (var side in (int[])[-1, 1])
        {
            // The ears are mirrored about x = -38, the middle of the head: their tips are at -76
            // and 0. The head is painted later and covers their lower ends.
            canvas.Soft($"M{side * 10 - 38}-84L{side * 38 - 38}-114L{side * 42 - 38}-62Z", fur, 5);
            canvas.Soft($"M{side * 19 - 38}-84L{side * 34 - 38}-102L{side * 36 - 38}-72Z", rosy, 2);
        }
        canvas.Soft("M-84-56Q-84-94-38-94T8-56Q8-22-38-22T-84-56Z", fur.Lighter(0.06f), 11);
        canvas.Oval(-38, -38, 22, 13, fur.Lighter(0.4f), blur: 3);
        using SKPath eyes = Svg("M-68-60Q-58-49-48-60M-28-60Q-18-49-8-60"), mouth = Svg("M-47-40Q-42-33-38-40Q-34-33-29-40"),
            whiskers = Svg("M-72-42L-94-46M-72-36L-92-34M-4-42L18-46M-4-36L16-34");
        canvas.ShapeLine(eyes, 5.5f, Hex("FFD94A"));
        canvas.ShapeLine(mouth, 3, Hex("2E1C5C"));
        canvas.ShapeLine(whiskers, 2, White.WithAlpha(170));
        foreach (var x in (int[])[-68, -8]) canvas.Oval(x, -44, 9, 6, rosy.WithAlpha(150), blur: 3);
        canvas.Oval(-38, -45, 6, 4, rosy);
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
        canvas.Shape(inside, isEaten ? Colors("8A9CC8 C8D4F0") : Colors("FFF4B8 F0C050"));
        // Saves the canvas, because the clip for an eaten pie is set without a scope of its own
        // and has to be gone when the method returns.
        using var piece = new SKAutoCanvasRestore(canvas);
        if (isEaten) // by half
        {
            foreach (var (x, crumb, size) in ((int, int, int)[])[(-44, -54, 6), (-28, -38, 4), (-58, -42, 4), (-30, -60, 4)]) canvas.Ball(x, crumb, size, Hex("FFD48A"), Hex("C8783C"));
            using SKPath cut = Svg("M-22-80L4-10H30V-80Z"), half = Svg("M-8-110L20 0H130V-110Z");
            // The cut side of the filling. At y = -48 it begins near x = -10 and the crust that is
            // left near 8, so a band of about 18 stays visible between them.
            using (canvas.Inside(inside)) canvas.Shape(cut, Hex("F0A050"), Hex("C8602E"));
            // From here to the end only the right part can be painted, so the lattice and the rim
            // below need no case for an eaten pie.
            canvas.ClipPath(half, antialias: true);
            canvas.Shape(inside, Colors("FFF4B8 F0C050"));
        }
        // The strips slant by 70 and start far outside at the left, so that both directions reach
        // the whole filling; the clip trims their ends.
        using (canvas.Inside(inside))
            for (var x = -150; x < 150; x += 34)
            {
                canvas.Rod(x, -80, x + 70, -20, 13, Hex("F8C470"));
                canvas.Rod(x + 70, -80, x, -20, 13, Hex("FFD48A"));
            }
        // 24 beads of dough, one for every 15 degrees, hide the ends of the lattice. They stand on
        // an oval that is a little wider than the filling.
        for (var turn = 0; turn < 360; turn += 15)
        {
            var rim = OnCircle(0, 0, 1, turn);
            canvas.Ball(rim.X * 83, rim.Y * 26 - 49, 10, Hex("FFE6A8"), Hex("D8803C"));
        }
        if (!isEaten) canvas.Thing("red-apple", 0, -76, 62, shadow: 4); // nobody shall take it for pumpkin
    }
}
